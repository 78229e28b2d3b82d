#pragma once

// Photos that look almost alike are laid on one another by their light: out of focus, it spreads to all sides and
// keeps its middle.

#include "fusion/alignment/picture_fit.h"

#include <cstdint>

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

// How one photo is laid on another.
struct PairSearch
{
    Moves moves;
    int farthest;           // the largest shift, in pixels
    bool isBracket = false; // the series spans more than a stop
};

// Where a photo lies on another one.
struct PairPlace : Placement
{
    bool isGuess; // as the other one, since two exposures have too little in common to tell more

    PairPlace(const Placement& place, bool guess = false) : Placement(place), isGuess(guess) {}
};

// Where the photo shows what the other one shows. There is no answer when they show something else.
std::optional<PairPlace> placeOn(const SmallLight& placed, const SmallLight& photo, const PairSearch& search);
