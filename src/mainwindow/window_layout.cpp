/*
 * Keeps the main window's arrangement in an ini file and can bring back the built-in one. On
 * restoring, the live window is first recorded as the default and only then changed by what the
 * file says; a reset goes back to that record. For optional docks the checked state of the action
 * is the user's wish, and the dock follows it only while it has a use. Both restoring and
 * resetting end with the window showing its stage again, which settles what is visible.
 */
#include "mainwindow/window_layout.h"

#include "core/ini_file.h"
#include "mainwindow/actions.h"
#include "mainwindow/main_window.h"
#include "ui/user_paths.h"
#include "views/docks/dock_sight.h"

#include <QAction>
#include <QDockWidget>
#include <QLayout>
#include <QScreen>

static QString layoutFile()
{
    return userDataPath() + "window.ini";
}

WindowLayout::WindowLayout(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pActions->resetWindow, &QAction::triggered, this, &WindowLayout::reset);
}

void WindowLayout::addOptionalDock(QDockWidget* dock, QAction* action, std::function<bool()> hasUse)
{
    dock->hide();
    // QAction emits triggered for the user's clicks but not for setChecked, so restore and reset
    // can set the checks without opening or closing a dock here.
    connect(action, &QAction::triggered, dock, &QWidget::setVisible);
    m_OptionalDocks.push_back({dock, action, std::move(hasUse)});
}

void WindowLayout::updateOptionalDocks()
{
    for (const auto& [dock, action, hasUse] : m_OptionalDocks) {
        action->setEnabled(hasUse());
        // The action stays checked when the use ends, so the dock comes back by itself as soon as
        // there is one again.
        dock->setVisible(hasUse() && action->isChecked());
    }
}

void WindowLayout::noteFrontDocks()
{
    QStringList front;
    for (QDockWidget* const dock : m_Window.findChildren<QDockWidget*>())
        if (isInSight(*dock) && !m_Window.tabifiedDockWidgets(dock).isEmpty())
            front << dock->objectName();
    if (!front.isEmpty()) // else none is open now
        m_FrontDocks = front;
}

void WindowLayout::raiseFrontDocks()
{
    for (const QString& name : m_FrontDocks)
        if (auto* const dock = m_Window.findChild<QDockWidget*>(name)) {
            dock->lower(); // or nothing would happen if it was the last to be raised
            dock->raise();
        }
}

void WindowLayout::restore()
{
    resizeToDefault();
    // Must be taken before restoreState, or a reset would lead back to the user's last
    // arrangement.
    m_DefaultState = m_Window.saveState();
    const QSettings file(layoutFile(), QSettings::IniFormat);
    // Without a stored geometry, as on the first run, this fails and the window starts maximized.
    if (!m_Window.restoreGeometry(file.value("geometry").toByteArray()))
        m_Window.setWindowState(Qt::WindowMaximized);
    m_Window.restoreState(file.value("state").toByteArray());
    m_Window.m_pActions->frameColor->setChecked(file.value("frameColor").toBool());
    m_Window.m_pActions->help->setChecked(file.value("help").toBool());
    m_FrontDocks = file.value("frontDocks").toStringList();
    for (const OptionalDock& each : m_OptionalDocks)
        each.action->setChecked(file.value(each.dock->objectName()).toBool());
    m_Window.showStage(m_Window.stage()); // the stored state also hides docks
}

void WindowLayout::save()
{
    // Updates the list from the tabs in sight; if there are none, the one noted earlier is
    // written.
    noteFrontDocks();
    writeSettingsFile(layoutFile(), [this](QSettings& file) {
        file.setValue("geometry", m_Window.saveGeometry());
        file.setValue("state", m_Window.saveState());
        file.setValue("frameColor", m_Window.m_pActions->frameColor->isChecked());
        file.setValue("help", m_Window.m_pActions->help->isChecked());
        file.setValue("frontDocks", m_FrontDocks);
        for (const OptionalDock& each : m_OptionalDocks)
            file.setValue(each.dock->objectName(), each.action->isChecked());
    });
}

void WindowLayout::reset()
{
    countUse("m_iWindowsResetted");
    // Leaves the maximized state first, so that the default size applies to the window as it is
    // then shown.
    m_Window.showNormal();
    resizeToDefault();
    m_Window.restoreState(m_DefaultState);
    for (const OptionalDock& each : m_OptionalDocks)
        each.action->setChecked(false);
    m_Window.m_pActions->help->setChecked(false);
    emit wasReset();
    m_Window.showStage(m_Window.stage());
}

void WindowLayout::resizeToDefault()
{
    // With 1366 x 728 available, 1346 x 668 remain, and the window becomes 1200 x 668.
    constexpr QSize frame(20, 60); // with the title, and a bar of the desktop
    m_Window.resize(QSize(1200, 800).boundedTo(m_Window.screen()->availableSize() - frame));
}
