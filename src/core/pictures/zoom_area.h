#pragma once

// What part of a picture is scaled to what size.

#include "core/params.h"

#include <cmath>

struct ZoomArea
{
    float width, height; // of the destination, whole numbers
    float stride;        // length of a destination row, in pixels
    float sourceWidth, sourceHeight;
    float left, top, right, bottom; // what part of the source; may be fractional; right and bottom are exclusive

    static ZoomArea whole(int width, int height, int sourceWidth, int sourceHeight)
    {
        const auto w = float(width), sourceW = float(sourceWidth), sourceH = float(sourceHeight);
        return {w, float(height), w, sourceW, sourceH, 0, 0, sourceW, sourceH};
    }

    float stepX() const { return (right - left) / width; }
    float stepY() const { return (bottom - top) / height; }

    // MP_SUCCESS, or why there is nothing to zoom.
    int check(const void* source, const void* destination) const
    {
        if (!source || !destination)
            return MP_ZEROPOINTER;
        const auto fits = [](float w, float h) {
            return w >= 1 && h >= 1 && double(w) * h <= double(maxImagePixels);
        };
        const bool finite = std::isfinite(left + top + right + bottom) && std::isfinite(stepX() + stepY());
        return finite && stride >= width && fits(stride, height) && fits(sourceWidth, sourceHeight)
                   ? MP_SUCCESS
                   : MP_NORESOLUTION;
    }
};
