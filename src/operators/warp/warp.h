#pragma once

// Operators that show every pixel from another place of the picture. What lies outside of it is black.

#include "core/polar_map.h"
#include "core/samplers.h"
#include "operators/frame/operator_call.h"

using Position = PolarMap::Position;

// A turn about the point in a row of the record. The picture stays a trace larger than it was, which keeps its last
// row and column inside.
inline PolarMap mapAbout(const OperatorCall& call, int centreRow, float angle, float zoom)
{
    const Point centre = call.position(centreRow);
    return {.centreX = centre.x * float(call.width),
            .centreY = centre.y * float(call.height),
            .angle = angle,
            .scale = 0.9995f / zoom};
}

// Radians for every pixel of distance; more in a preview, so that it looks like the full picture.
inline float twistOf(const OperatorCall& call, int row)
{
    return (0.5f - call.slider(row)) * 0.01f / call.previewScale();
}

// place(x, y) tells where in the source the pixel looks.
template <typename Place> int warp(const OperatorCall& call, const Place& place)
{
    const uint16_t* const source = call.source();
    return call.perStoredRun([&](int x, int y, int count, uint16_t* pixels) {
        for (int i = 0; i < count; ++i, pixels += 3) {
            const Position at = place(float(x + i), float(y));
            if (at.isInside(call.width, call.height))
                MP_tex2D16intBilinearShort(at.x, at.y, call.width, call.height, source, &pixels[0], &pixels[1],
                                           &pixels[2]);
            else
                std::fill_n(pixels, 3, uint16_t(0));
        }
    });
}

// The same for a map without twist, which takes the pixels of a row to even steps along a line.
int warpAlongLines(const OperatorCall& call, const PolarMap& map);
