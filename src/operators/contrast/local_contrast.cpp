#include "operators/contrast/contrast_curve.h"
#include "operators/frame/similar_mean.h"

// Pushes a pixel's luminance away from the mean around it, in which similar luminances count most, so that edges
// get no halos. The colour keeps its hue. Negative strength smooths.
OPERATOR(LocalContrast, .radius = ofSlider(500), .curve = 2, .geometry = 4, .pixelLuminance = ofSlider(1),
         .neutral = whenAtPercent<1, 25>)
{
    const Table push = contrastCurve(), mask = call.curve(2);
    const float strength = (call.slider(1) - 0.25f) * 5;
    return call.perPixel(call.window(call.radius(0, 500)), call.luminancePlane(), addSimilarLight(0.01f),
                         [=](Pixel p, SimilarLight mean) {
                             const float d = -mean.difference();
                             const float light = p.luminance + withSign(push, d) * strength;
                             const Colour c = p.colour * (light / (p.luminance + 0.001f));
                             return mix(p.colour, clamp01(c), mask(p.luminance));
                         });
}
