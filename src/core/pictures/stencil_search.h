#pragma once

// Finds the piece of a picture that covers a flaw without being seen.

#include "core/colour.h"
#include "core/pictures/stencil_retouch.h"
#include "core/scratch.h"

constexpr int MP_NOMATCH = -3; // beside MP_RESULT: there is no room for a source

// A picture, laid out for many searches.
class StencilSearch
{
public:
    StencilSearch(int width, int height, const uint16_t* picture); // copies it; throws std::bad_alloc

    int width() const { return m_iWidth; }
    int height() const { return m_iHeight; }

    // The source for stencils[index]: a place whose surroundings are like those of the target but for the light,
    // with nothing in it that would catch the eye there, and clear of all targets. Returns an MP_RESULT or
    // MP_NOMATCH; the place is -1, -1 unless it was found. With keepsGood it is the present source, unless another
    // place is clearly better.
    int findBestMatch(std::span<const SStencil> stencils, size_t index, float* x, float* y,
                      bool keepsGood = false) const;

private:
    // A few pixels: their mean, how much they differ from it, and how much of that is grain.
    struct Cell
    {
        Colour colour;
        float contrast, grain;
    };
    struct Target;

    template <typename Work> void forCells(StencilPixel centre, float from, float to, const Work& work) const;
    Target targetOf(const SStencil& stencil) const;
    float misfit(const Target& target, StencilPixel source) const;

    int m_iWidth, m_iHeight;
    Scratch<int16_t> m_Planes; // all red values, then the green and the blue ones
    Scratch<Cell> m_Cells;
};

// One search. With a quality below 1 it looks at a smaller copy, down to a quarter of the pixels.
int MP_StencilFindBestMatch(float quality, std::span<const SStencil> stencils, size_t index, int width, int height,
                            const uint16_t* picture, float* x, float* y);
