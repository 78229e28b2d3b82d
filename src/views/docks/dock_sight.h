#pragma once

#include <QDockWidget>

// Open, and not behind another tab: such a dock counts as visible too, but lies outside the window.
inline bool isInSight(const QDockWidget& dock)
{
    return dock.isVisible() && (dock.isFloating() || dock.geometry().right() >= 0);
}
