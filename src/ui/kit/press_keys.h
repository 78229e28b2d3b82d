#pragma once

#include <QKeyEvent>

inline bool isEnter(const QKeyEvent& event)
{
    return event.key() == Qt::Key_Return || event.key() == Qt::Key_Enter;
}

// What presses a button that has the keyboard; a key that is held presses once.
inline bool isPress(const QKeyEvent& event)
{
    return (isEnter(event) || event.key() == Qt::Key_Space) && !event.isAutoRepeat();
}
