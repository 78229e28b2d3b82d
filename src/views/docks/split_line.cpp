/*
 * Places a straight line across a rectangle and turns a pointer position back into its place. The
 * state is split: line() takes the line through the centre, shifts it by travelled() minus half
 * the sweep and cuts it at the borders. moveThrough() goes the other way and sets split, while
 * midpoint() and distanceTo() work from the cut line.
 */
#include "views/docks/split_line.h"

#include "ui/kit/ranged_values.h"

#include <cfloat>
#include <cmath>

QLineF SplitLine::centredLine() const
{
    const QRectF box = area.toRect();
    switch (direction) {
    case Vertical:
        return {box.center().x(), box.top(), box.center().x(), box.bottom()};
    case Horizontal:
        return {box.left(), box.center().y(), box.right(), box.center().y()};
    case Rising:
        return {box.topRight(), box.bottomLeft()};
    default:
        return {box.topLeft(), box.bottomRight()};
    }
}

float SplitLine::sweep() const
{
    const float width = float(area.width()), height = float(area.height());
    if (!area.isValid())
        return 0;
    // A diagonal sweeps twice the distance from a corner to the centred line: 300 by 400 gives
    // 240000 / 500 = 480.
    return direction == Vertical     ? width
           : direction == Horizontal ? height
                                     : 2 * width * height / std::hypot(width, height);
}

float SplitLine::travelled() const
{
    const float length = sweep(), margin = direction == Vertical || direction == Horizontal ? 10 : 20;
    // With a length of 100 and a margin of 10, a split of 0 gives 10 and a split of 1 gives 90. If
    // the margins leave no room, the line stays in the middle.
    return 2 * margin < length ? clampFloat(length * split, margin, length - margin) : length / 2;
}

QLine SplitLine::line() const
{
    if (!area.isValid())
        return {};
    const QLineF centred = centredLine();
    // A unit vector towards the end of the sweep: (1, 0) for a vertical line, (0, -1) and so
    // upwards for a horizontal one.
    const QPointF across = QPointF(centred.dy(), -centred.dx()) / centred.length();
    const QLineF moved = centred.translated(across * (travelled() - sweep() / 2));
    const QLine whole(pointFToPoint(moved.p1(), true), pointFToPoint(moved.p2(), true));

    const float slope = whole.dx() ? float(whole.dy()) / float(whole.dx()) : 0;
    const float inverse = whole.dy() ? float(whole.dx()) / float(whole.dy()) : 0;
    // Moves an overshooting end back along the line: with slope 0.5 and the right side at 100,
    // (130, 50) becomes (100, 35). For a vertical line the slope of 0 leaves y alone.
    const auto slidInside = [&](QPoint end) {
        const auto toColumn = [&](int x) { end = {x, end.y() + int(slope * float(x - end.x()))}; };
        const auto toRow = [&](int y) { end = {end.x() + int(inverse * float(y - end.y())), y}; };
        toColumn(std::max(end.x(), area.left()));
        toRow(std::max(end.y(), area.top()));
        toColumn(std::min(end.x(), area.right()));
        toRow(std::min(end.y(), area.bottom()));
        return end;
    };
    return {slidInside(whole.p1()), slidInside(whole.p2())};
}

QPoint SplitLine::midpoint() const
{
    return pointFToPoint(QLineF(line()).center(), true);
}

float SplitLine::distanceTo(QPoint point) const
{
    const QLineF ends = line();
    const QPointF offset = point - ends.p1();
    // Without a valid area the line has no length, and FLT_MAX takes the place of a division by
    // zero.
    return ends.length() > 0 ? float((offset.y() * ends.dx() - offset.x() * ends.dy()) / ends.length()) : FLT_MAX;
}

// Measured from the centre: near a corner the visible line is too short to tell its direction.
void SplitLine::moveThrough(QPoint point)
{
    if (!area.isValid())
        return;
    const QLineF centred = centredLine();
    const QPointF offset = point - centred.center();
    // The sign is opposite to that of distanceTo(). For a vertical line in a width of 200, a point
    // 50 right of the centre gives 0.5 + 50 / 200 = 0.75.
    const double beyondCentre = (offset.x() * centred.dy() - offset.y() * centred.dx()) / centred.length();
    split = clampFloat(0.5f + float(beyondCentre) / sweep(), 0, 1);
}
