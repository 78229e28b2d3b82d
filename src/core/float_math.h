/*
 * Gives the float forms of standard maths, with some comparisons written out, which settles what
 * becomes of NaN.
 */
#pragma once

// Small functions on floats, as the operators use them.

#include <algorithm>
#include <cmath>

inline float MP_fabsf(float x)
{
    return std::fabs(x);
}
inline float MP_logf(float x)
{
    return std::log(x);
}
inline float MP_log2f(float x)
{
    return std::log2(x);
}
inline float MP_logbf(float a, float b)
{
    return std::log(a) / std::log(b);
}
inline float MP_expf(float x)
{
    return std::exp(x);
}
inline float MP_sqrtf(float x)
{
    return std::sqrt(x);
}
inline float MP_powf(float a, float b)
{
    return std::pow(a, b);
}
// With a NaN on either side the comparison is false and a comes back, so the order of the
// arguments matters.
inline float MP_fminf(float a, float b)
{
    return b <= a ? b : a;
}
// A NaN on either side gives b here, the other way round than in MP_fminf.
inline float MP_fmaxf(float a, float b)
{
    return b < a ? a : b;
}
inline int MP_imin(int a, int b)
{
    return std::min(a, b);
}
inline int MP_imax(int a, int b)
{
    return std::max(a, b);
}
inline float MP_signf(float x)
{
    return x > 0 ? 1.0f : x < 0 ? -1.0f : x;
}
inline float MP_clampf(float x, float low, float high)
{
    // NaN fails both comparisons and passes through.
    return x < low ? low : x > high ? high : x;
}

struct Vector3
{
    float x, y, z;
};
inline Vector3 MP_normalize3(float x, float y, float z)
{
    const float length = std::sqrt(x * x + y * y + z * z);
    // A length of zero or NaN gives the diagonal of length 1, so nothing is divided by zero.
    return length > 0 ? Vector3{x / length, y / length, z / length} : Vector3{0.57735f, 0.57735f, 0.57735f};
}
