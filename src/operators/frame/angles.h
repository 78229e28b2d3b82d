#pragma once

// Angles that each pixel has of its own: exact to a few parts in ten million, and plain arithmetic, so that loops
// become vectors.

#include <algorithm>
#include <cmath>
#include <numbers>

// Like atan2(y, x), -pi..pi
inline float angleOf(float x, float y)
{
    constexpr float pi = std::numbers::pi_v<float>;
    // Mirrored into the first eighth of the circle and measured from its nearer end, where the series is short.
    const float small = std::min(std::fabs(x), std::fabs(y)), large = std::max(std::fabs(x), std::fabs(y));
    const bool isSteep = small > large * 0.41421356f;
    const float t = (isSteep ? small - large : small) / std::max(isSteep ? small + large : large, 1e-30f),
                s = t * t;
    const float series =
        1 - s * (1 / 3.0f -
                 s * (1 / 5.0f -
                      s * (1 / 7.0f - s * (1 / 9.0f - s * (1 / 11.0f - s * (1 / 13.0f - s * (1 / 15.0f)))))));
    const float eighth = t * series + (isSteep ? pi / 4 : 0);
    const float quarter = std::fabs(y) > std::fabs(x) ? pi / 2 - eighth : eighth;
    return std::copysign(x < 0 ? pi - quarter : quarter, y);
}

inline float sineOf(float angle)
{
    constexpr float pi = std::numbers::pi_v<float>;
    // Mirrored into the quarter turns on both sides of 0
    const float turns = angle * (0.5f / pi), rest = turns - float(int(turns + std::copysign(0.5f, turns)));
    const float x = std::copysign(std::min(std::fabs(rest), 0.5f - std::fabs(rest)), rest) * (2 * pi), s = x * x;
    return x * (1 - s * (1 / 6.0f -
                         s * (1 / 120.0f - s * (1 / 5040.0f - s * (1 / 362880.0f - s * (1 / 39916800.0f))))));
}
