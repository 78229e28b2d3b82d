#include "operators/frame/operator_call.h"

// Brings back some of the picture as it was before all operators; on the left side of the slider the opposite.
OPERATOR(OriginalBlend, .curve = 1, .geometry = 3, .onlyCPU = true, .needsOriginal = true)
{
    const float strength = call.signedSlider(0);
    const Table mask = call.curve(1);
    return call.perPixel(call.original, [=](Pixel p, Colour original) {
        return mix(p.colour, original, strength * mask(p.luminance));
    });
}
