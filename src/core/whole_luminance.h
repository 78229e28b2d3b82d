#pragma once

#include "core/colour.h"
#include "core/luminance_weights.h"

#include <algorithm>

// For rules on whole numbers: 0..65535, in and out.
struct Channels
{
    int r, g, b;

    Colour colour() const { return Colour{float(r), float(g), float(b)} * (1 / 65535.0f); }
};

// The luminance of whole numbers, with weights of 14 bits.
struct ChannelWeights
{
    // `one`: what the weights add up to, and so a quarter of white.
    explicit ChannelWeights(const LuminanceWeights& shares, int one = 16384)
        : r(weight(shares.red, one)), g(weight(shares.green, one)), b(weight(shares.blue, one))
    {
    }

    int exact(Channels c) const { return c.r * r + c.g * g + c.b * b; } // with the 14 bits behind the point
    int operator()(Channels c) const { return std::min(exact(c) >> 14, 65535); }
    int operator()(const uint16_t* pixel) const { return (*this)({pixel[0], pixel[1], pixel[2]}); }

    int r, g, b;

private:
    static int weight(float share, int one) { return std::clamp(int(share * float(one)), 0, one); }
};
