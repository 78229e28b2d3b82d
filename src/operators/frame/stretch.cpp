#include "operators/frame/stretch.h"

int stretchTones(const OperatorCall& call, Colour black, Colour white)
{
    // Points that meet or have crossed over only shift the tones.
    const auto scale = [](float low, float high) { return high > low ? 1 / (high - low) : 1; };
    const Colour factor{scale(black.r, white.r), scale(black.g, white.g), scale(black.b, white.b)};
    return call.perPixel([=](Pixel p) { return clamp01((p.colour - black) * factor); });
}

int stretchTones(const OperatorCall& call, float black, float white)
{
    return stretchTones(call, {black, black, black}, {white, white, white});
}
