#pragma once

#include <QWidget>

inline QWidget* toolBarSpace(int width = 0) // 0: as wide as the tool bar has room
{
    auto* const space = new QWidget;
    space->setStyleSheet("QWidget { background: transparent; }");
    if (width > 0)
        space->setFixedWidth(width);
    else
        space->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    return space;
}
