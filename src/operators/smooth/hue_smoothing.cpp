// Smooths what has the hue of a chosen colour, such as the sky, and leaves the rest.

#include "operators/frame/hsv.h"
#include "operators/frame/similar_mean.h"

static int smoothHue(const OperatorCall& call)
{
    const Table keep = powerTable((call.slider(1) * 0.999f + 0.001f) * 2);
    const Table match = powerTable(24);
    const Colour hue = hueOf(call.colour(2));
    return call.perPixel(call.window(call.radius(0, 500)), call.tonePlane(), addSimilar(0.05f, keep),
                         [=](Pixel p, SimilarMean mean) {
                             const Colour around = clamp01(p.colour + mean.difference()) + 1e-8f; // also for black
                             const float distance = sum(absolute(direction(around) - hue)) / 3;
                             return p.colour + mean.difference() * ((1 - mean.kept()) * match(1 - distance));
                         });
}

OPERATOR(SkySmooth, .radius = ofSlider(500), .geometry = 4)
{
    return smoothHue(call);
}
OPERATOR(ColorSmooth, .radius = ofSlider(500), .geometry = 4)
{
    return smoothHue(call);
}
