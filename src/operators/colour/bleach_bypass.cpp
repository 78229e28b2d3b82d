/*
 * Scales each colour by a contrast curve over its luminance, then mixes it with its grey; the mask
 * curve decides how much of this shows.
 */
#include "operators/frame/operator_call.h"

// Film whose silver was left in: strong contrast and pale colours.
OPERATOR(BleachBypass, .curve = 2, .geometry = 4)
{
    // Slider 0 at 0 gives 0.2 and 0.4, a straight curve without added contrast. At 1 they fall to
    // 0.04 and 0.16, and the bright points rise to 0.96 and 0.84.
    const float dark = std::pow(0.2f, call.slider(0) + 1), dim = std::pow(0.4f, call.slider(0) + 1);
    const float contrast[] = {0, 0, 0.2f, dark, 0.4f, dim, 0.6f, 1 - dim, 0.8f, 1 - dark, 1, 1};
    const Table gain = curveGainOf(contrast), mask = call.curve(2);
    const float paleness = call.slider(1);
    const Colour weights = call.weights();
    return call.perPixel([=](Pixel p) {
        const Colour c = clamp01(p.colour * gain(p.luminance));
        return mix(p.colour, mix(c, dot(c, weights), paleness), mask(p.luminance));
    });
}
