#pragma once

// What the kit's slider, number box and check box remember beside their value.

#include <QColor>
#include <QString>
#include <utility>

class QWidget;

namespace GUI {

// How a widget marks a value that differs from a reference: its own style sheet, followed by one in the mark's
// colour.
struct ColourTag
{
    bool enabled = false; // compare with the reference
    QColor colour = Qt::red;
    QString styleTemplate; // applied at all times

    // Sets the style sheet that belongs to the widget's state; in the highlight COLOR_TAG stands for the colour.
    void apply(QWidget* widget, bool differs, const QString& highlight) const;
};

// The value that was told last, so that each is told once.
struct LastTold
{
    int value;
    bool isNews(int v) { return std::exchange(value, v) != v; }
};

} // namespace GUI
