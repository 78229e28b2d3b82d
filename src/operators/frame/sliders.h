#pragma once

// What the place of a slider, 0..1, stands for, where several operators have the same kind.

#include "core/colour.h"

// For amounts that must not vanish: 0.01..1.
inline float fromOnePercent(float place)
{
    return place * 0.99f + 0.01f;
}

// An exponent for the channels: 2 on the left darkens, the middle changes nothing, the right end is nearly white.
inline float gammaExponent(float place)
{
    return (1 - place) * 1.99f + 0.005f;
}

// The same, with a left half that darkens as much as the right one brightens.
inline float brightnessExponent(float place)
{
    const float gamma = gammaExponent(place);
    return gamma >= 1 ? gamma * gamma : gamma;
}

// The width of a step of brightness: about `widest` on the left, hardly any on the right.
inline float stepWidth(float place, float widest)
{
    return (widest - place * widest) * 0.99f + 0.005f;
}

// By what a black body's light multiplies the channels, from 1000 to 16500 kelvin.
Colour lightColour(float place);
constexpr float whiteLight = 0.35385185f; // the place at which it leaves colours as they are
