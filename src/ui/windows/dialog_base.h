#pragma once

#include "ui/windows/window_place.h"

#include <optional>
#include <QDialog>

class HelpBrowser;
class QHBoxLayout;
class QPushButton;
class QVBoxLayout;

// The base of the program's own windows: as large as its contents, over the middle of the main window or
// where the user has moved it. A window that ends its construction with createInfoPanel() has the help text at its
// side, in place of the main window's help panel, and shares its switch. Enter presses the button that the keyboard
// is on, else the one with setDefault.
class HDRInfoDialog : public QDialog
{
    Q_OBJECT

public:
    explicit HDRInfoDialog(QWidget* parent);

public slots:
    void done(int result) override;
    void infoButtonClicked();

signals:
    void showInfo(bool shown);

protected:
    void showEvent(QShowEvent* event) override;
    void keyPressEvent(QKeyEvent* event) override;
    bool eventFilter(QObject* watched, QEvent* event) override;

    QVBoxLayout* addColumn(); // of contents; it keeps them at its top, in the middle
    void createInfoPanel();
    void showHelp(const QString& html); // until the window closes; then the former text returns
    void takeOverInfoPanel();           // from the main window, with the state of its switch
    void centerOnMainWindow(bool center = true);

    QHBoxLayout* m_pMainLayout; // the window's contents

private:
    QPushButton* m_pInfoButton = nullptr;
    HelpBrowser* m_pInfoPanel = nullptr;
    std::optional<QString> m_FormerHelp;
    WindowPlace m_Place;
    bool m_bButtonWasClicked = false; // that is how the focus came to it
};
