/*
 * Interpolates whole numbers and colours; the results never leave the span between both ends.
 */
#include "ui/kit/interpolation.h"

#include "ui/kit/ranged_values.h"

#include <algorithm>

int lerpInt(int a, int b, float t)
{
    const auto [lo, hi] = std::minmax({a, b});
    // Counting from the lower end makes both directions round alike: 10 to 0 at 0.25 is 7.5, so 8,
    // as is 0 to 10 at 0.75.
    return clampInt(lo + roundHalfAway(float(hi - lo) * (b >= a ? t : 1 - t)), lo, hi);
}

int triangleLerp(int a, int b, float t)
{
    const float there = t < 0 || t > 1 ? 0 : t <= 0.5f ? 2 * t : 1 - (t - 0.5f) * 2;
    return lerpInt(a, b, there);
}

// Follows the triangle: c2 is reached at t = 0.5, and t = 1 gives c1 again.
QColor lerpColor(QColor c1, QColor c2, float t)
{
    return {triangleLerp(c1.red(), c2.red(), t), triangleLerp(c1.green(), c2.green(), t),
            triangleLerp(c1.blue(), c2.blue(), t), triangleLerp(c1.alpha(), c2.alpha(), t)};
}
