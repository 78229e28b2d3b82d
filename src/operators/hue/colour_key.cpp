// Grey pictures in which one hue keeps its colour, and the reverse.

#include "operators/frame/hsv.h"
#include "operators/frame/operator_call.h"
#include "operators/frame/vividness.h"

// share(distance from the key's hue) of a pixel is its strengthened colour, the rest its luminance on the grey
// curve.
template <typename Share> static int keepColour(const OperatorCall& call, const Share& share)
{
    const Table grey = call.curve(0), curve = vividnessCurve(3);
    const Colour key = hueOf(call.colour(1));
    return call.perPixel([=](Pixel p) {
        const float light = grey(p.luminance), distance = sum(absolute(key - hueOf(p.colour))) * 0.333333f;
        return mix(light, clamp01(vivid(curve, p.colour)), share(distance));
    });
}

OPERATOR(SinCity, .curve = 0, .geometry = 3)
{
    return keepColour(call, [](float distance) { return square(square(square(1 - distance))); });
}

OPERATOR(InvSinCity, .curve = 0, .geometry = 3)
{
    return keepColour(
        call, [](float distance) { return 1 - square(square(1 - std::max(distance * 1.2f - 0.2f, 0.0f))); });
}
