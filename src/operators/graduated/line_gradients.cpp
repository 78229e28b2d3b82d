// Graduated filters: clear along a line, and ever stronger away from it.

#include "operators/frame/operator_call.h"
#include "operators/frame/power.h"

// The intensity gives back the light that the filter takes.
OPERATOR(TiltColor, .geometry = 5, .wholeImage = true)
{
    const float steepness = 4 * call.slider(0), intensity = call.slider(1);
    const Line clear = call.line(2);
    const Colour tint = call.colour(3), weights = call.weights();
    return call.perPixel([=](Pixel p) {
        const Colour tinted = mix(p.colour, tint * p.luminance, clamp01(clear.distance(p.x, p.y) * steepness));
        return clamp01(tinted * mix(1, p.luminance / (dot(tinted, weights) + 0.001f), intensity));
    });
}

OPERATOR(TiltGamma, .geometry = 4, .wholeImage = true, .onlyCPU = true)
{
    const float darkness = (1 - call.slider(0)) * 1.8f + 0.1f, softness = 1 + 2 * call.slider(1);
    const Table gamma = powerTable(darkness > 1 ? darkness * darkness * darkness : darkness);
    const Line clear = call.line(2);
    return call.perPixel([=](Pixel p) {
        return mix(p.colour, gamma(p.colour), clamp01(power(clear.distance(p.x, p.y), softness)));
    });
}
