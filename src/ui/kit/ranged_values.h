#pragma once

// Numbers, points and rectangles that stay in their range, and how they are rounded into it.

#include <QRect>

// Ranges hold both bounds. A lower bound above the upper one wins.
inline int clampInt(int v, int lo, int hi)
{
    return v < lo ? lo : v > hi ? hi : v;
}
inline float clampFloat(float v, float lo, float hi)
{
    return lo > v ? lo : hi < v ? hi : v;
}
inline bool inRange(int v, int lo, int hi)
{
    return lo <= v && v <= hi;
}
inline bool inRangeFromZero(int v, int max)
{
    return inRange(v, 0, max);
}
inline bool isOdd(int v)
{
    return v & 1;
}
QPoint clampPointInto(QPoint p, QPoint lo, QPoint hi);
QPointF clampPointFInto(QPointF p, QPointF lo, QPointF hi);
void clampRectInto(QRect& r, QRect bounds);      // a rectangle outside collapses onto the nearer edge
bool rectContainsOffset(QRect r, QPoint offset); // only the right and bottom edges are tested
int wrapIntoRange(int v, int lo, int hi);        // -1 in 0..359 is 359
float wrapFraction(float a, float b, float c);   // a / b in 0..1; with c > 0 the fraction of c + a / b

int roundHalfAway(float x);                     // 2.5 to 3, -2.5 to -3
QPoint pointFToPoint(QPointF p, bool rounding); // without rounding the fraction is cut
bool nearlyEqual(float a, float b);
float logBase(float a, float b); // logarithm of b; 0 unless a > 1 and b >= 1

// Where v lies between min and max, 0 to 1.
float relativeValue(int min, int max, int v);
// The value at such a position. Every value returns from its own position.
int valueAt(int min, int max, float position);
// The size with one side shortened to the other's proportions.
QSizeF cropSizeToAspect(QSizeF s, QSizeF target);
QSize cropSizeToAspectInt(QSize s, QSize target);
