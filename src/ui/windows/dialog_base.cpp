/*
 * Gives dialogs their frame, their place, a help panel and a rule for Enter. Derived classes fill
 * a horizontal layout from left to right with addColumn() and createInfoPanel(). On showing, the
 * dialog takes over the help panel's state from the main window, prepares its buttons and places
 * itself; done() hands the help text and the switch back. Work with the main window is skipped
 * when there is none.
 */
#include "ui/windows/dialog_base.h"

#include "ui/kit/help_browser.h"
#include "ui/kit/key_guard.h"
#include "ui/kit/press_keys.h"
#include "ui/kit/release_guard.h"
#include "ui/kit/spoken_names.h"
#include "ui/kit/tool_tip.h"
#include "ui/kit/wheel_guard.h"
#include "ui/main_window_interface.h"
#include "ui/theme.h"

#include <algorithm>
#include <QHBoxLayout>
#include <QPushButton>
#include <QScreen>
#include <QShowEvent>

HDRInfoDialog::HDRInfoDialog(QWidget* parent) : QDialog(parent), m_pMainLayout(new QHBoxLayout)
{
    // CustomizeWindowHint drops the usual title bar buttons, so those wanted are listed. This
    // stands in the constructor because setWindowFlags hides a window that is already shown.
    setWindowFlags(Qt::Dialog | Qt::MSWindowsFixedSizeDialogHint | Qt::WindowTitleHint | Qt::CustomizeWindowHint |
                   Qt::WindowCloseButtonHint);
    setWindowModality(Qt::WindowModal);
    setSizePolicy(QSizePolicy::Minimum, QSizePolicy::Minimum);
    setLayout(m_pMainLayout);
    m_pMainLayout->setAlignment(Qt::AlignLeft | Qt::AlignTop);
    // The layout dictates the window's size, so the user can't resize it and it follows when the
    // help panel comes or goes.
    m_pMainLayout->setSizeConstraint(QLayout::SetFixedSize);
    keepWheelForScrolling();
    keepKeysForShortcuts();
    noticeLostReleases();
    nameControlsByToolTips();
}

QVBoxLayout* HDRInfoDialog::addColumn()
{
    auto* column = new QVBoxLayout;
    column->setAlignment(Qt::AlignTop | Qt::AlignHCenter);
    m_pMainLayout->addLayout(column);
    return column;
}

void HDRInfoDialog::createInfoPanel()
{
    auto* separator = new QWidget(this);
    separator->setFixedWidth(2);
    separator->setStyleSheet("border: 2px solid black;");
    m_pMainLayout->addWidget(separator);

    auto* column = new QVBoxLayout;
    column->setAlignment(Qt::AlignLeft | Qt::AlignTop);
    m_pMainLayout->addLayout(column);

    m_pInfoButton = new QPushButton(themeIcon("help"), {}, this);
    m_pInfoButton->setFixedSize(34, 34);
    m_pInfoButton->setCheckable(true);
    // The "::" is needed, or the name would find QWidget::toolTip().
    m_pInfoButton->setToolTip(::toolTip(tr("Informationen")));
    // Connected to clicked, not toggled, so that setChecked() in takeOverInfoPanel() doesn't run
    // the slot.
    connect(m_pInfoButton, &QPushButton::clicked, this, &HDRInfoDialog::infoButtonClicked);
    column->addWidget(m_pInfoButton);

    m_pInfoPanel = new HelpBrowser(this);
    m_pInfoPanel->setFixedWidth(300);
    column->addWidget(m_pInfoPanel);
}

void HDRInfoDialog::infoButtonClicked()
{
    // The button has already changed its state when clicked arrives. Button and panel are used
    // unchecked, so createInfoPanel() must have run.
    const bool shown = m_pInfoButton->isChecked();
    m_pInfoPanel->setVisible(shown);
    if (g_pMainWindow)
        g_pMainWindow->showInfoClickedExternal(shown);
    emit showInfo(shown);
    adjustSize();
    // Its buttons stay within reach on a small screen.
    const QRect desktop = screen()->availableGeometry(), frame = frameGeometry();
    // If the frame ends at 2000 and the screen at 1919, the window moves 81 pixels to the left,
    // but not past the screen's left edge.
    if (const int beyond = frame.right() - desktop.right(); beyond > 0)
        move(std::max(frame.left() - beyond, desktop.left()), frame.top());
}

void HDRInfoDialog::showHelp(const QString& html)
{
    if (m_pInfoPanel)
        m_pInfoPanel->setHtml(html);
    if (!g_pMainWindow)
        return;
    // Taken only the first time, so several calls still lead back to the text from before this
    // window.
    if (!m_FormerHelp)
        m_FormerHelp = g_pMainWindow->helpText();
    g_pMainWindow->setHelpText(html);
}

void HDRInfoDialog::takeOverInfoPanel()
{
    if (!m_pInfoPanel || !g_pMainWindow)
        return;
    const bool shown = g_pMainWindow->isInfoShown();
    m_pInfoButton->setChecked(shown);
    if (!m_FormerHelp) // else it has its own
        m_pInfoPanel->setHtml(g_pMainWindow->infoHtml());
    m_pInfoPanel->setVisible(shown);
    g_pMainWindow->hideInfoDock();
}

void HDRInfoDialog::showEvent(QShowEvent* event)
{
    if (event->spontaneous()) // back from the task bar
        return QDialog::showEvent(event);
    takeOverInfoPanel();
    // Buttons made after this point get neither the filter nor the changed default. Showing the
    // dialog again does no harm, as Qt doesn't install the same filter twice.
    for (QPushButton* const button : findChildren<QPushButton*>()) {
        button->setAutoDefault(false); // or the focus would make it the default, also after a click
        button->installEventFilter(this);
        if (button->isDefault())
            button->setFocus();
    }
    // After the help panel has been shown or hidden, since that decides the width.
    centerOnMainWindow();
    QDialog::showEvent(event);
}

// Enter presses the button that the keyboard has moved to. A click also takes the focus along, but says nothing
// about what Enter is to do.
bool HDRInfoDialog::eventFilter(QObject* watched, QEvent* event)
{
    if (event->type() == QEvent::FocusIn && qobject_cast<QPushButton*>(watched)) {
        const Qt::FocusReason reason = static_cast<QFocusEvent*>(event)->reason();
        // If the user clicks a button, changes to another program and comes back, the flag still
        // says that it was clicked.
        if (reason != Qt::ActiveWindowFocusReason && reason != Qt::PopupFocusReason) // these only bring it back
            m_bButtonWasClicked = reason == Qt::MouseFocusReason;
    }
    return QDialog::eventFilter(watched, event);
}

void HDRInfoDialog::keyPressEvent(QKeyEvent* event)
{
    auto* const button = qobject_cast<QPushButton*>(focusWidget());
    // After a click, Enter goes to QDialog instead, which presses the default button.
    if (button && !m_bButtonWasClicked && isEnter(*event))
        button->click();
    else
        QDialog::keyPressEvent(event);
}

void HDRInfoDialog::done(int result)
{
    // accept() and reject() both end in done(), so the former text returns however the dialog is
    // closed.
    if (m_FormerHelp && g_pMainWindow)
        g_pMainWindow->setHelpText(*m_FormerHelp);
    // Forgotten, so that the next showing remembers the text of its own time.
    m_FormerHelp.reset();
    if (m_pInfoPanel && g_pMainWindow)
        g_pMainWindow->setShowInfoChecked(m_pInfoButton->isChecked());
    // Before QDialog::done(), which hides the window.
    m_Place.follow(*this);
    QDialog::done(result);
}

void HDRInfoDialog::centerOnMainWindow(bool center)
{
    // The size must be final before the place is worked out; with center false, this is all that
    // happens.
    adjustSize();
    if (center)
        m_Place.open(*this);
}
