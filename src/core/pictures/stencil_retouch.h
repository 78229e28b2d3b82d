#pragma once

// Retouching with stencils: each covers a round piece of the picture, its target, with another piece of the same
// picture, its source.

#include <cstdint>
#include <span>
#include <vector>

// Centres are fractions of width and height, the radius is one of the shorter side: a stencil fits the picture in
// any size.
struct SStencil
{
    bool findbestmatch = true; // the program chooses the source; false: the user has placed it
    float radius = 0.025f;
    float opacity = 1; // is stored, but not painted
    double dstx = 0.5, dsty = 0.5;
    double srcx = 0.5, srcy = 0.5;

    bool operator==(const SStencil&) const = default;
};
using SStencilList = std::vector<SStencil>; // in the order of painting

struct StencilPixel
{
    int x, y;
};
inline bool isInPicture(double x, double y)
{
    return x >= 0 && x <= 1 && y >= 0 && y <= 1;
}
inline StencilPixel pixelAt(double x, double y, int width, int height)
{
    return {int(float(width) * float(x)), int(float(height) * float(y))};
}

// Copies each source onto its target, with a soft edge and in the light that falls there; one with a centre beside
// the picture is left out. When both pictures are the same, a stencil reads what those before it have painted.
void MP_StencilApply(std::span<const SStencil> stencils, int width, int height, uint16_t* target,
                     const uint16_t* source);
