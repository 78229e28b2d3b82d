#pragma once

// How vivid colours are: a curve over the channel values draws the channels of a colour apart or together, while
// their sum stays.

#include "operators/frame/tables.h"

// Exponents above 1.25 or so make colours more vivid, smaller ones paler, 0 grey.
inline Table vividnessCurve(float exponent)
{
    return tableOf([](double x, float e) { return std::pow(std::log1p(x) / std::log(2.0), double(e)); }, exponent);
}

// The exponent for the place of a slider: the right half reaches further than the left one.
inline float vividnessExponent(float place)
{
    return 10 * (place < 0.5f ? place * 0.25f : place - 0.375f);
}

// Not limited to 1.
inline Colour vivid(const Table& curve, Colour c)
{
    const Colour drawn = curve(c);
    return drawn * (sum(drawn) > 0 ? sum(c) / sum(drawn) : 1);
}
