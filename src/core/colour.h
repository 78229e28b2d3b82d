#pragma once

// A colour as the operators calculate with it: three floats, 0..1 for what a picture can hold.

#include <algorithm>
#include <cmath>
#include <cstdint>

struct Colour
{
    float r, g, b;
};

inline Colour operator+(Colour a, Colour b)
{
    return {a.r + b.r, a.g + b.g, a.b + b.b};
}
inline Colour operator-(Colour a, Colour b)
{
    return {a.r - b.r, a.g - b.g, a.b - b.b};
}
inline Colour operator*(Colour a, Colour b)
{
    return {a.r * b.r, a.g * b.g, a.b * b.b};
}
inline Colour operator/(Colour a, Colour b)
{
    return {a.r / b.r, a.g / b.g, a.b / b.b};
}
inline Colour operator+(Colour a, float s)
{
    return {a.r + s, a.g + s, a.b + s};
}
inline Colour operator+(float s, Colour a)
{
    return a + s;
}
inline Colour operator-(Colour a, float s)
{
    return {a.r - s, a.g - s, a.b - s};
}
inline Colour operator*(Colour a, float s)
{
    return {a.r * s, a.g * s, a.b * s};
}
inline Colour operator*(float s, Colour a)
{
    return a * s;
}
inline Colour operator/(Colour a, float s)
{
    return {a.r / s, a.g / s, a.b / s};
}
inline Colour operator-(float s, Colour a)
{
    return {s - a.r, s - a.g, s - a.b};
}

inline Colour& operator+=(Colour& a, Colour b)
{
    return a = a + b;
}
inline Colour& operator*=(Colour& a, float s)
{
    return a = a * s;
}

inline float sum(Colour c)
{
    return c.r + c.g + c.b;
}
inline float dot(Colour a, Colour b)
{
    return sum(a * b);
}
inline Colour absolute(Colour c)
{
    return {std::fabs(c.r), std::fabs(c.g), std::fabs(c.b)};
}

// The mean of the channels. That of a grey is exactly its own value.
inline float greyOf(Colour c)
{
    return c.g + ((c.r - c.g) + (c.b - c.g)) / 3;
}

// From a to b by the share t. Equal values stay exactly equal, whatever t is.
inline float mix(float a, float b, float t)
{
    return a + (b - a) * t;
}
inline Colour mix(Colour a, Colour b, float t)
{
    return a + (b - a) * t;
}
inline Colour mix(Colour a, Colour b, Colour t)
{
    return a + (b - a) * t;
}

// The same for 16-bit values, by a share of 0..wholeShare. The fraction is cut off.
constexpr int wholeShare = 1 << 14;
constexpr int mixWhole(int a, int b, int share)
{
    return ((wholeShare - share) * a + share * b) >> 14;
}

// Written without branches, so that loops stay vectors. What is not a number becomes 0.
inline float clamp01(float x)
{
    x = x > 0 ? x : 0;
    return x < 1 ? x : 1;
}
inline Colour clamp01(Colour c)
{
    return {clamp01(c.r), clamp01(c.g), clamp01(c.b)};
}

// 16-bit channel values there and back: fractions are cut off. The small addition lets a value return unchanged
// also after calculations that change nothing but its last bits, like the mean of equal pixels. Without it, that
// mean is one lower for every fourth value, which shows in the skies of photos from 8-bit files.
inline float fromChannel(uint16_t value)
{
    return float(value) * (1 / 65535.0f);
}
inline Colour colourOf(const uint16_t* pixel)
{
    return {fromChannel(pixel[0]), fromChannel(pixel[1]), fromChannel(pixel[2])};
}
inline int toChannel(float x)
{
    return int(clamp01(x) * 65535.0f + 1 / 64.0f);
}
