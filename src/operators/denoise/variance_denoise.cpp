/*
 * Moves each pixel by the mean difference of its window, scaled down by the kept share and by the
 * curve at its luminance.
 */
#include "operators/frame/similar_mean.h"

// Smooths even areas and keeps what is textured.
OPERATOR(DeNoiseVariance, .radius = ofSlider(50), .curve = 2, .geometry = 4)
{
    // Runs from 0.001 at slider 0 to 1 at slider 1.
    const Table keep = powerTable(call.slider(1) * 0.999f + 0.001f);
    const Table mask = call.curve(2);
    return call.perPixel(call.window(call.radius(0, 50), Window::bell, Window::everyPixel), call.tonePlane(),
                         addSimilar(0.05f, keep), [=](Pixel p, SimilarMean mean) {
                             return p.colour + mean.difference() * ((1 - mean.kept()) * mask(p.luminance));
                         });
}
