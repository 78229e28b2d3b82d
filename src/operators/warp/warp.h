#pragma once

// Operators that show every pixel from another place of the picture. What lies outside of it is black.

#include "core/polar_map.h"
#include "core/samplers.h"
#include "operators/frame/operator_call.h"

using Position = PolarMap::Position;

// place(x, y) tells where in the source the pixel looks.
template <typename Place> int warp(const OperatorCall& call, const Place& place)
{
    const uint16_t* const source = call.source();
    return call.perStoredRun([&](int x, int y, int count, uint16_t* pixels) {
        for (int i = 0; i < count; ++i, pixels += 3) {
            const Position at = place(float(x + i), float(y));
            if (at.isInside(call.width, call.height))
                MP_tex2D16intBilinearShort(at.x, at.y, call.width, call.height, source, &pixels[0], &pixels[1], &pixels[2]);
            else
                std::fill_n(pixels, 3, uint16_t(0));
        }
    });
}

// The same for a map without twist, which takes the pixels of a row to even steps along a line.
int warpAlongLines(const OperatorCall& call, const PolarMap& map);
