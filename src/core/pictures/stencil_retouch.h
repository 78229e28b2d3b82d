#pragma once

// Retouching with stencils: each covers a round piece of the picture, its target, with another piece of the same
// picture, its source.

#include "core/scratch.h"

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

// Copies each source onto its target, with a soft edge and in the light that falls there; one with a centre beside
// the picture is left out. When both pictures are the same, a stencil reads what those before it have painted.
void MP_StencilApply(std::span<const SStencil> stencils, int width, int height, uint16_t* target,
                     const uint16_t* source);

constexpr int MP_NOMATCH = -3; // beside MP_RESULT: there is no room for a source

// A picture, laid out for many searches.
class StencilSearch
{
public:
    StencilSearch(int width, int height, const uint16_t* picture); // copies it; throws std::bad_alloc

    int width() const { return m_iWidth; }
    int height() const { return m_iHeight; }

    // The source for stencils[index]: the place whose surroundings are most like those of the target, clear of all
    // targets, and not smooth if those have grain. Returns an MP_RESULT or MP_NOMATCH; the place is -1, -1 unless
    // it was found.
    // With keepsGood it is the present source, unless another place differs less than half as much.
    int findBestMatch(std::span<const SStencil> stencils, size_t index, float* x, float* y,
                      bool keepsGood = false) const;

private:
    int m_iWidth, m_iHeight;
    Scratch<uint16_t> m_Planes; // all red values, then the green and the blue ones
    Scratch<uint16_t> m_Grain;  // by how much each pixel is brighter or darker than those around it
};

// One search. With a quality below 1 it looks at a smaller copy, down to a quarter of the pixels.
int MP_StencilFindBestMatch(float quality, std::span<const SStencil> stencils, size_t index, int width, int height,
                            const uint16_t* picture, float* x, float* y);
