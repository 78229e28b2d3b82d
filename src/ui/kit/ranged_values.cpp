/*
 * Clamps, wraps, rounds and scales numbers, and builds the versions for points, rectangles and
 * sizes from those for single numbers. relativeValue() and valueAt() are a pair: one turns a value
 * into a position, the other brings it back.
 */
#include "ui/kit/ranged_values.h"

#include <algorithm>
#include <cmath>
#include <limits>

QPoint clampPointInto(QPoint p, QPoint lo, QPoint hi)
{
    return {clampInt(p.x(), lo.x(), hi.x()), clampInt(p.y(), lo.y(), hi.y())};
}

QPointF clampPointFInto(QPointF p, QPointF lo, QPointF hi)
{
    const auto clamped = [](qreal v, qreal from, qreal to) { return v < from ? from : v > to ? to : v; };
    return {clamped(p.x(), lo.x(), hi.x()), clamped(p.y(), lo.y(), hi.y())};
}

void clampRectInto(QRect& r, QRect bounds)
{
    // QRect counts both corners as inside, so a rectangle from 150 to 160 in bounds of 0 to 99
    // becomes 99 to 99, one pixel wide and still valid.
    r = QRect(clampPointInto(r.topLeft(), bounds.topLeft(), bounds.bottomRight()),
              clampPointInto(r.bottomRight(), bounds.topLeft(), bounds.bottomRight()));
}

bool rectContainsOffset(QRect r, QPoint offset)
{
    return r.isValid() && offset.x() < r.width() && offset.y() < r.height();
}

int wrapIntoRange(int v, int lo, int hi)
{
    if (lo > hi)
        return clampInt(v, lo, hi);
    // 64 bits hold the count even for the full int range. The remainder takes the sign of v - lo:
    // for -1 in 0 to 359 it is -1, and adding the count of 360 gives 359.
    const qint64 count = qint64(hi) - lo + 1, offset = (qint64(v) - lo) % count;
    return int(lo + (offset < 0 ? offset + count : offset));
}

float wrapFraction(float a, float b, float c)
{
    if (a <= 0 || b <= 0)
        return 0;
    float ratio = a / b;
    // With c = 0.75 and a / b = 0.5 the sum is 1.25, which wraps to 0.25; without c, a ratio above
    // 1 stops at 1.
    if (c > 0)
        ratio = (c + ratio) - std::floor(c + ratio);
    return clampFloat(ratio, 0, 1);
}

int roundHalfAway(float x)
{
    return int(x < 0 ? x - 0.5f : x + 0.5f);
}

QPoint pointFToPoint(QPointF p, bool rounding)
{
    return rounding ? QPoint(roundHalfAway(float(p.x())), roundHalfAway(float(p.y())))
                    : QPoint(int(p.x()), int(p.y()));
}

bool nearlyEqual(float a, float b)
{
    return std::abs(a - b) < 10 * std::numeric_limits<float>::epsilon();
}

float logBase(float a, float b)
{
    return a > 1 && b >= 1 ? std::log(b) / std::log(a) : 0;
}

float relativeValue(int min, int max, int v)
{
    return max > min ? clampFloat(float(v - min) / float(max - min), 0, 1) : 0;
}

int valueAt(int min, int max, float position)
{
    // One more than the range is wide: truncation then returns every value to itself, but for the last values of
    // wide ranges, where a float is too coarse. There the value of just this position is taken.
    const double width = double(max) - min;
    const float inside = position > 0 ? std::min(position, 1.0f) : 0.0f;
    // In 0 to 100, position 0.29 is exactly that of 29 and is taken as such. Position 0.295
    // belongs to no value, so 101 * 0.295 = 29.8 is cut to 29.
    const double nearest = std::round(width * inside);
    const bool isValue = width > 0 && float(nearest / width) == inside;
    return clampInt(min + int(isValue ? nearest : (width + 1) * inside), min, max);
}

QSizeF cropSizeToAspect(QSizeF s, QSizeF target)
{
    // An empty size has no proportions, and a height of zero would be a divisor below.
    if (s.isEmpty() || target.isEmpty())
        return s;
    // 400 x 300 cut to a square has 1.33 against 1, so the width shrinks to 300.
    const float ratio = float(s.width() / s.height()), wanted = float(target.width() / target.height());
    if (wanted < ratio)
        s.setWidth(wanted * s.height());
    else if (wanted > ratio)
        s.setHeight(s.width() / wanted);
    return s;
}

QSize cropSizeToAspectInt(QSize s, QSize target)
{
    return cropSizeToAspect(s, target).toSize();
}
