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

struct PairSearch
{
    Moves moves;
    int farthest;   // the largest shift, in pixels
    bool isBracket; // the series spans more than about a stop
};

// Where the photo shows what the other one shows. There is no answer when they have too little in common. With
// another exposure, a photo that doesn't tell more lies as the other one.
std::optional<Placement> placeOn(const SmallLight& placed, const SmallLight& photo, const PairSearch& search);

// One side of a series, from the master outwards. The moves from neighbour to neighbour add up.
class NeighbourChain
{
public:
    NeighbourChain(std::shared_ptr<const SmallLight> master, const PairSearch& search);

    // Where the photo shows what the master shows, by the last one that could be placed.
    std::optional<Placement> add(const uint16_t* photo, int w, int h);

private:
    struct Placed
    {
        std::shared_ptr<const SmallLight> light;
        Placement place;
    };
    Placed m_Last, m_BeforeLast;
    PairSearch m_Search;
};
