#pragma once

#include <QWidget>

// For a style sheet that is set again and again: Qt polishes the widget anew for each one, even for the same.
inline void restyle(QWidget* widget, const QString& sheet)
{
    if (sheet != widget->styleSheet())
        widget->setStyleSheet(sheet);
}
