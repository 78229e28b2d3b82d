#pragma once

// Neighbours in a series look almost alike, even where its ends have little in common: one is hardly blurrier than
// the other, and little is lost in black or white from one exposure to the next. So each photo is laid on its
// neighbour, by the light of both. Out of focus, light spreads to all sides and keeps its middle.

#include "fusion/alignment/picture_fit.h"

#include <cstdint>
#include <memory>

// A small picture of a photo's light.
struct SmallLight
{
    int w, h;        // of the photo
    int side;        // of the squares that a value stands for
    Plane light;     // 0..1, the mean of a square
    Plane brightest; // of its pixels and their channels
    double mean;

    SmallLight(const uint16_t* photo, int w, int h);
};

// One side of a series, from the master outwards. The moves from neighbour to neighbour add up.
class NeighbourChain
{
public:
    // `farthest` is the largest shift from one photo to the next, in pixels.
    NeighbourChain(std::shared_ptr<const SmallLight> master, Moves moves, double farthest);

    // Where the photo shows what the master shows. There is no answer when it has too little in common with the
    // last one that could be placed. With another exposure, a photo that doesn't tell more lies as its neighbour.
    std::optional<Placement> add(const uint16_t* photo, int w, int h);

private:
    struct Placed
    {
        std::shared_ptr<const SmallLight> light;
        Placement place;
    };
    Placed m_Last, m_BeforeLast;
    Moves m_Moves;
    double m_fFarthest;
};
