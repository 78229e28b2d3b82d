#pragma once

// The brightness by which photos of one scene are compared, and how often each occurs.

#include "core/luminance_weights.h"

#include <array>

constexpr int brightnessSteps = 16384;

// Brightness of a pixel as a whole number, 0..16383.
struct Brightness
{
    uint32_t red, green, blue;

    Brightness()
    {
        const LuminanceWeights weights = luminanceWeights();
        red = uint32_t(weights.red * brightnessSteps);
        green = uint32_t(weights.green * brightnessSteps);
        blue = uint32_t(weights.blue * brightnessSteps);
    }
    uint16_t operator()(const uint16_t* pixel) const
    {
        return uint16_t((red * pixel[0] + green * pixel[1] + blue * pixel[2]) >> 16);
    }
};

// The light (0..1) that a photo stands for with this brightness.
float lightOf(int brightness);

using Histogram = std::array<uint32_t, brightnessSteps>;

// Counts the pixels of a grid of about 400 x 400 points. Returns how many there are.
int64_t countBrightness(const uint16_t* image, int w, int h, Brightness brightness, Histogram& histogram);
