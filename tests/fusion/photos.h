#pragma once

// Small pictures for the tests of the fusion.

#include "core/settings.h"
#include "support/test_pictures.h"

using Pixels = std::vector<uint16_t>;

inline Pixels evenPicture(int width, int height, uint16_t red, uint16_t green, uint16_t blue)
{
    return uniformPicture(width, height, red, green, blue).pixels;
}

// Grain of random colours between `darkest` and `brightest`.
inline Pixels grain(int width, int height, int seed, int darkest = 0, int brightest = 65535)
{
    Pixels pixels = randomPicture(width, height, seed).pixels;
    for (uint16_t& value : pixels)
        value = uint16_t(darkest + value % (brightest - darkest + 1));
    return pixels;
}
