#pragma once

// Finds the piece of a picture that covers a flaw without being seen.

#include "core/pictures/piece_judgement.h"

constexpr int MP_NOMATCH = -3; // beside MP_RESULT: there is no room for a source

// A picture, laid out for many searches.
class StencilSearch
{
public:
    StencilSearch(int width, int height, const uint16_t* picture); // copies it; throws std::bad_alloc

    int width() const { return m_Planes.width; }
    int height() const { return m_Planes.height; }

    // The source for stencils[index]: a place whose surroundings are like those of the target but for the light,
    // with nothing in it that would catch the eye there, and clear of all targets. Returns an MP_RESULT or
    // MP_NOMATCH; the place is -1, -1 unless it was found. With keepsGood it is the present source, unless another
    // place is clearly better.
    int findBestMatch(std::span<const SStencil> stencils, size_t index, float* x, float* y,
                      bool keepsGood = false) const;

private:
    const ColourPlanes m_Planes;
    const PieceJudgement m_Judgement;
};

// One search. With a quality below 1 it looks at a smaller copy, down to a quarter of the pixels.
int MP_StencilFindBestMatch(float quality, std::span<const SStencil> stencils, size_t index, int width, int height,
                            const uint16_t* picture, float* x, float* y);
