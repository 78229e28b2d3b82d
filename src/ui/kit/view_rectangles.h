#pragma once

// A rectangle on a label, whose sides can be dragged only within their ranges.

#include "core/drawing/fraction_rect.h"

#include <algorithm>
#include <QRect>

struct CIntRange
{
    int value = 0, min = 0, max = 0;

    void setValue(int v) { value = v < min ? min : std::min(v, max); }
    void setRange(int lo, int hi);
    bool operator==(const CIntRange&) const = default;
};

struct CIntPoint
{
    CIntRange x, y;

    void resetToOrigin();
    bool operator==(const CIntPoint&) const = default;
};

// In pixels of a label; all four sides belong to it. Left and right share a range, and so do top and bottom.
struct CIntRect
{
    CIntPoint topLeft, bottomRight;

    // (0, 0, width, height), confined to that.
    static CIntRect covering(QSize size);

    int left() const { return topLeft.x.value; }
    int top() const { return topLeft.y.value; }
    int right() const { return bottomRight.x.value; }
    int bottom() const { return bottomRight.y.value; }
    int width() const { return std::max(right() - left(), 0); }
    int height() const { return std::max(bottom() - top(), 0); }
    bool isValid() const { return width() > 0 && height() > 0; } // else there is nothing to show
    bool contains(int x, int y) const;
    QRect toRect() const { return {left(), top(), width(), height()}; }

    void setLeft(int v) { topLeft.x.setValue(v); }
    void setTop(int v) { topLeft.y.setValue(v); }
    void setRight(int v) { bottomRight.x.setValue(v); }
    void setBottom(int v) { bottomRight.y.setValue(v); }
    void setSides(int left, int top, int right, int bottom);

    void setHorizontalRange(int min, int max);
    void setVerticalRange(int min, int max);
    void setRanges(int minX, int maxX, int minY, int maxY);
    void confineToItself(); // later drags cannot leave what it covers now
    void fill();            // covers its whole ranges
    void reset() { *this = {}; }

    // A part of this rectangle, with the same ranges.
    CIntRect subRect(const FractionRect& part) const;

    bool operator==(const CIntRect&) const = default;
};

// Where a picture lies that is letter-boxed into a label.
CIntRect pictureAreaIn(QSize label, QSize picture);
