#pragma once

#include <QMessageBox>

// A question or a message with buttons in its own words. Without a text for yes there is only the no button, which
// then just closes the message.
class HDRMessageBox : public QMessageBox
{
    Q_OBJECT

public:
    HDRMessageBox(QWidget* parent, Icon icon, const QString& title, const QString& text, const QString& yesText,
                  const QString& noText);

    void setDefaultToYes(); // no is the default otherwise
    bool isYesClicked() const;

private:
    QPushButton* m_pYesButton = nullptr;
};

// Window managers write the title larger than the text of the window, and between their buttons.
int widthOfTitle(const QWidget& window);

// The text of both is plain, so it may quote a path or another program.
void showMessage(QWidget* parent, const QString& title, const QString& text,
                 QMessageBox::Icon icon = QMessageBox::Information);
void showWarning(QWidget* parent, const QString& title, const QString& text);

// Asks before something is lost or changed.
bool isConfirmed(QWidget* parent, const QString& title, const QString& question);
// The same, but true without a question where the user has switched such questions off.
bool passesSafetyQuestion(QWidget* parent, const QString& title, const QString& question);
