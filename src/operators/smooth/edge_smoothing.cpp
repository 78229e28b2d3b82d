// Smoothing that stops at edges.

#include "operators/frame/similar_mean.h"

// Keeps detail in proportion to the contrast around a pixel.
OPERATOR(ImageSmooth, .radius = ofSlider(500), .curve = 2, .geometry = 4, .neutral = whenZero<1>)
{
    const Table keep = powerTable((call.slider(1) * 0.999f + 0.001f) * 2);
    const Table mask = call.curve(2);
    return call.perPixel(call.window(call.radius(0, 500)), call.tonePlane(), addSimilar(0.05f, keep),
                         [=](Pixel p, SimilarMean mean) {
                             return p.colour + mean.difference() * ((1 - mean.kept()) * mask(p.luminance));
                         });
}

// Each channel has a strength of its own.
OPERATOR(ChannelSmooth, .radius = ofSlider(500), .geometry = 5)
{
    const Colour strength{call.slider(1), call.slider(2), call.slider(3)};
    return call.perPixel(call.window(call.radius(0, 500)), call.tonePlane(), addSimilar(0.05f),
                         [=](Pixel p, SimilarMean mean) { return p.colour + mean.difference() * strength; });
}
