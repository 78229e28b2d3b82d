#pragma once

#include <cstddef>
#include <cstdint>

// A picture as it lies in memory: 16-bit R, G, B.
struct PictureView
{
    uint16_t* pixels;
    int width, height;
    size_t size() const { return size_t(width) * height; } // in pixels
};

struct RowRange
{
    int first = 0, end = 0; // the last one is end - 1
    bool isEmpty() const { return first >= end; }
};
