/*
 * Builds the shell of a tool panel: the dock holds a scroll area, that holds the content widget,
 * and its vertical layout takes the controls of the derived class. When a dock becomes active, its
 * title is marked and its help text, fetched through getHelpText(), goes to the main window.
 */
#include "ui/windows/dock_base.h"

#include "ui/kit/key_guard.h"
#include "ui/kit/release_guard.h"
#include "ui/kit/spoken_names.h"
#include "ui/kit/wheel_guard.h"
#include "ui/main_window_interface.h"

#include <QScrollArea>
#include <QScrollBar>
#include <QVBoxLayout>

HDRDockWidget::HDRDockWidget(const QString& title, QWidget* parent, Qt::WindowFlags flags)
    : QDockWidget(title, parent, flags), m_Title(title), m_pContentWidget(new QWidget),
      m_pScrollArea(new QScrollArea), m_pLayout(new QVBoxLayout(m_pContentWidget))
{
    setAllowedAreas(Qt::LeftDockWidgetArea | Qt::RightDockWidgetArea);
    setFeatures(DockWidgetMovable | DockWidgetFloatable);
    setFixedWidth(dockColumnWidth);
    // This makes 272 of the dock's 282 pixels. Sideways scrolling is off, so controls have to fit
    // into that width.
    m_pContentWidget->setFixedWidth(dockColumnWidth - 10);
    m_pScrollArea->setWidget(m_pContentWidget);
    m_pScrollArea->setFocusPolicy(Qt::NoFocus); // what is in it has the keyboard
    m_pScrollArea->setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    m_pScrollArea->horizontalScrollBar()->setContextMenuPolicy(Qt::NoContextMenu);
    m_pScrollArea->verticalScrollBar()->setContextMenuPolicy(Qt::NoContextMenu);
    setWidget(m_pScrollArea);
    keepWheelForScrolling();
    keepKeysForShortcuts();
    noticeLostReleases();
    nameControlsByToolTips();
}

void HDRDockWidget::setTitle(const QString& title)
{
    m_Title = title;
    // m_Title stays unmarked, so "Curves" becomes ">> Curves <<" and never gets a second pair.
    setWindowTitle(m_bActive ? ">> " + m_Title + " <<" : m_Title);
}

void HDRDockWidget::setActive(bool active)
{
    m_bActive = active;
    setTitle(m_Title);
    // A dock that is left keeps its help text on display until something replaces it.
    if (!active || !g_pMainWindow)
        return;
    QString html;
    getHelpText(html);
    g_pMainWindow->setHelpText(html);
}

void HDRDockWidget::closeEvent(QCloseEvent* event)
{
    emit closeClicked();
    QDockWidget::closeEvent(event);
}
