#pragma once

#include "core/colour.h"

// The mean of the pixels that a path passes.
struct PathMean
{
    int red = 0, green = 0, blue = 0, count = 0; // for up to 32767 pixels

    void add(int r, int g, int b) { red += r, green += g, blue += b, ++count; }
    void add(const uint16_t* c) { add(c[0], c[1], c[2]); }
    Colour colour() const
    {
        const auto mean = [this](int sum) { return float(double(sum) / count) * (1 / 65535.0f); };
        return {mean(red), mean(green), mean(blue)};
    }
};
