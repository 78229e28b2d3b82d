#pragma once

#include "ui/kit/view_rectangles.h"

#include <QLine>

// The line that parts before from after. It sweeps across a picture at right angles to itself.
class SplitLine
{
public:
    enum Direction { Vertical, Horizontal, Rising, Falling };

    CIntRect area; // of the picture; all four sides belong to it
    Direction direction = Vertical;
    float split = 0.5f; // 0..1 along the sweep: from the left, a horizontal line from the bottom

    QLine line() const; // from border to border, and never close to the ends of the sweep
    QPoint midpoint() const;
    float distanceTo(QPoint point) const; // positive towards the start of the sweep
    void moveThrough(QPoint point);

    bool operator==(const SplitLine&) const = default;

private:
    QLineF centredLine() const;
    float sweep() const;     // its length
    float travelled() const; // of the sweep
};
