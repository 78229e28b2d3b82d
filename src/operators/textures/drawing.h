#pragma once

// A texture while its recipe draws it.

#include "core/colour.h"
#include "core/row_bands.h"

#include <vector>

class Drawing
{
public:
    Drawing(int width, int height, uint32_t seed) // black
        : width(width), height(height), seed(seed), m_pixels(size_t(width) * height)
    {
    }

    const int width, height;
    const uint32_t seed;

    Colour& at(int x, int y) { return m_pixels[size_t(y) * width + x]; }

private:
    std::vector<Colour> m_pixels;
};
