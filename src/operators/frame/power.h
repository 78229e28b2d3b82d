#pragma once

// Powers of what each pixel has of its own, where no table helps: exact to about one part in a million, and plain
// arithmetic, so that loops become vectors.

#include <algorithm>
#include <bit>
#include <cstdint>

inline float powerOfTwo(float exponent)
{
    const float t = std::min(std::max(-126.0f, exponent), 126.0f); // also when it is not a number
    const int32_t steps = int32_t(t + 128.5f) - 128;
    const float x = (t - float(steps)) * 0.693147181f;
    const float series =
        1 + x * (1 + x * (1 / 2.0f + x * (1 / 6.0f + x * (1 / 24.0f + x * (1 / 120.0f + x * (1 / 720.0f))))));
    return series * std::bit_cast<float>((steps + 127) << 23);
}

// base^exponent; 0 stays 0, and what is below becomes 0.
inline float power(float base, float exponent)
{
    // base = 2^whole * rest with a rest near 1, whose logarithm is a short series.
    const int32_t bits = std::bit_cast<int32_t>(base) & 0x7fffffff, whole = (bits - 0x3f3504f3) >> 23;
    const float rest = std::bit_cast<float>(bits - (whole << 23));
    const float s = (rest - 1) / (rest + 1), s2 = s * s;
    const float logarithm =
        float(whole) +
        s * (2.88539008f + s2 * (0.961796694f + s2 * (0.577078016f + s2 * (0.412198583f + s2 * 0.32059890f))));
    const float result = powerOfTwo(exponent * logarithm);
    return base > 0 ? result : 0;
}
