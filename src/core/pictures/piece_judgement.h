#pragma once

// Judges how much a piece of a picture would show where it covers a flaw. Places with similar surroundings aren't
// enough: they say nothing of what they enclose, a hole, a blot, or a smooth spot amid grain.

#include "core/colour.h"
#include "core/pictures/similar_places.h"

class PieceJudgement
{
public:
    PieceJudgement(const ColourPlanes& planes, const uint16_t* picture); // reads it once; throws std::bad_alloc

    // A few pixels: their mean, and how much of what differs from it is grain.
    struct Cell
    {
        Colour colour;
        float grain;
    };
    struct Flaw
    {
        StencilPixel centre;
        float radius; // pixels
        Ring ring;
        std::vector<Cell> around;
        float grain = 0; // the mean of those
    };
    Flaw flawAt(StencilPixel centre, float radius) const;

    // Of the piece around that pixel, once it has taken on the light of the flaw's surroundings. 0: none
    float misfit(const Flaw& flaw, StencilPixel source) const;

private:
    template <typename Work> void forCells(StencilPixel centre, float from, float to, const Work& work) const;
    float misfitInside(const Flaw& flaw, StencilPixel source, const struct LightChange& light) const;

    const ColourPlanes& m_Planes;
    Scratch<Cell> m_Cells;
};
