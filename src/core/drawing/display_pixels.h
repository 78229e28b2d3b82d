#pragma once

// What all renderers for the screen agree on. A display pixel is 0xffRRGGBB.

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <limits>
#include <memory>
#include <vector>

constexpr uint32_t opaqueBlack = 0xff000000;

constexpr uint32_t displayPixel(int red, int green, int blue) // 0..255
{
    return opaqueBlack | uint32_t(red) << 16 | uint32_t(green) << 8 | uint32_t(blue);
}
constexpr uint32_t displayGrey(int value)
{
    return displayPixel(value, value, value);
}
constexpr uint32_t toARGB(int red, int green, int blue) // 16-bit values
{
    return displayPixel(red >> 8, green >> 8, blue >> 8);
}
constexpr uint32_t toARGB(const uint16_t* pixel)
{
    return toARGB(pixel[0], pixel[1], pixel[2]);
}
constexpr uint32_t halfAsBright(uint32_t pixel)
{
    return opaqueBlack | (pixel >> 1 & 0x7f7f7f);
}
constexpr uint32_t averageOf(uint32_t a, uint32_t b)
{
    return halfAsBright(a) + (halfAsBright(b) & 0xffffff);
}

// From a to b by a share in 256ths.
constexpr int fade(int a, int b, int share)
{
    return ((256 - share) * a + share * b) >> 8;
}

// The column or row of a source that the i-th of `size` shows.
inline int nearestOf(int sourceSize, int i, int size)
{
    return std::min(int(float(sourceSize) * (float(i) / float(size))), sourceSize - 1);
}

uint32_t backgroundPixel(); // the theme's background

// What the display gamma makes of every 16-bit value.
using GammaTable = std::shared_ptr<const std::vector<uint16_t>>;
GammaTable displayGammaTable();

// A computed weight plus what was painted over it; either map may be missing.
struct CorrectedWeight
{
    const uint16_t* computed;
    const int16_t* painted;
    const int16_t* curve; // MP_signedCurveTable

    int at(size_t pixel) const
    {
        const int weight = computed ? computed[pixel] : 0;
        return std::clamp(painted ? weight + 2 * curve[painted[pixel] + 32768] : weight, 0, 65535);
    }
};

// Walks from one point towards another in steps of one pixel, and calls plot(x, y) in the middle of each step.
template <typename Plot>
void stepAlongLine(float x0, float y0, float x1, float y1, const Plot& plot,
                   int mostSteps = std::numeric_limits<int>::max())
{
    float length = std::hypot(x1 - x0, y1 - y0);
    if (!(length > 0))
        length = 1;
    const float stepX = (x1 - x0) / length, stepY = (y1 - y0) / length;
    const int steps = length < float(mostSteps) ? int(length) : mostSteps;
    for (int k = 0; k < steps; ++k)
        plot(int(x0 + stepX * (float(k) + 0.5f)), int(y0 + stepY * (float(k) + 0.5f)));
}
