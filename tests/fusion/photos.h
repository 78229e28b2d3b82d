#pragma once

// Small pictures for the tests of the fusion.

#include "core/settings.h"

#include <cstdint>
#include <vector>

using Pixels = std::vector<uint16_t>;

inline Pixels evenPicture(int width, int height, uint16_t red, uint16_t green, uint16_t blue)
{
    Pixels pixels;
    for (size_t i = 0; i < size_t(width) * height; ++i)
        pixels.insert(pixels.end(), {red, green, blue});
    return pixels;
}

// Grain of random colours between `darkest` and `brightest`.
inline Pixels grain(int width, int height, int seed, int darkest = 0, int brightest = 65535)
{
    Pixels pixels(size_t(width) * height * 3);
    Random random{uint32_t(seed)};
    for (uint16_t& value : pixels)
        value = uint16_t(darkest + (random.next() * 2 + random.next() % 2) % (brightest - darkest + 1));
    return pixels;
}
