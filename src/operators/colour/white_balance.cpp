/*
 * Scales the channels so that a picked colour becomes grey at its own mean.
 */
#include "operators/frame/operator_call.h"

static bool isGrey(const MP_Params& params)
{
    const float* c = &params.p[0][2];
    return std::fabs(c[0] - c[1]) <= 0.001f && std::fabs(c[0] - c[2]) <= 0.001f && std::fabs(c[1] - c[2]) <= 0.001f;
}

// Makes a colour neutral that the user picked from a white object.
OPERATOR(Whitebalance, .geometry = 2, .neutral = isGrey)
{
    const Colour white = call.colour(0);
    const float grey = sum(white) / 3;
    constexpr float mostGain = 4;
    // A pick of 0.9, 0.6, 0.3 has mean 0.6 and gains 0.67, 1 and 2. A channel of 0 gets 4, not a
    // division by zero.
    const auto gainOf = [=](float channel) { return grey > 0 ? grey / std::max(channel, grey / mostGain) : 1; };
    const Colour gain{gainOf(white.r), gainOf(white.g), gainOf(white.b)};
    return call.perPixel([=](Pixel p) { return p.colour * gain; });
}
