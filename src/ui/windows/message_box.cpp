/*
 * Builds message boxes with one or two buttons, wide enough for their title, and wraps them in
 * functions that wait for the answer. Questions count as confirmed only after a click on yes.
 */
#include "ui/windows/message_box.h"

#include "ui/main_window_interface.h"

#include <QGridLayout>
#include <QPushButton>

int widthOfTitle(const QWidget& window)
{
    // A title of 200 pixels in the window's font asks for 200 * 5 / 4 + 100 = 350.
    return window.fontMetrics().horizontalAdvance(window.windowTitle()) * 5 / 4 + 100;
}

// A short text would leave the title cut.
static void makeRoomForTitle(QMessageBox& box)
{
    auto* const grid = static_cast<QGridLayout*>(box.layout());
    // An extra row across all columns, without height, so it only widens the box.
    grid->addItem(new QSpacerItem(widthOfTitle(box), 0), grid->rowCount(), 0, 1, grid->columnCount());
}

HDRMessageBox::HDRMessageBox(QWidget* parent, Icon icon, const QString& title, const QString& text,
                             const QString& yesText, const QString& noText)
    : QMessageBox(parent)
{
    setWindowFlags(Qt::Dialog | Qt::MSWindowsFixedSizeDialogHint);
    setIcon(icon);
    setWindowTitle(title);
    setText(text);
    setStyleSheet("QPushButton{min-width:50px; min-height: 20px}");
    if (!yesText.isEmpty())
        m_pYesButton = addButton(yesText, YesRole);
    // Return therefore answers no, unless setDefaultToYes() is called later.
    setDefaultButton(addButton(noText, NoRole));
    makeRoomForTitle(*this);
}

void HDRMessageBox::setDefaultToYes()
{
    setDefaultButton(m_pYesButton);
}

bool HDRMessageBox::isYesClicked() const
{
    // Without a yes button the pointer is null, and so may clickedButton() be; comparing alone
    // could then give true.
    return m_pYesButton && clickedButton() == m_pYesButton;
}

void showMessage(QWidget* parent, const QString& title, const QString& text, QMessageBox::Icon icon)
{
    HDRMessageBox box(parent, icon, title, text, {}, "OK");
    box.setTextFormat(Qt::PlainText);
    box.exec();
}

void showWarning(QWidget* parent, const QString& title, const QString& text)
{
    showMessage(parent, title, text, QMessageBox::Warning);
}

bool isConfirmed(QWidget* parent, const QString& title, const QString& question)
{
    HDRMessageBox box(parent, QMessageBox::Question, title, question, HDRMessageBox::tr("Ja"),
                      HDRMessageBox::tr("Nein"));
    box.setTextFormat(Qt::PlainText);
    box.exec();
    return box.isYesClicked();
}

bool passesSafetyQuestion(QWidget* parent, const QString& title, const QString& question)
{
    // Without a main window nothing is asked either, and the answer is true.
    return !g_pMainWindow || !g_pMainWindow->asksSafetyQuestions() || isConfirmed(parent, title, question);
}
