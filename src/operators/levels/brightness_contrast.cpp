#include "operators/frame/operator_call.h"

// Brightness, contrast and gamma of each channel, one after the other. The mask curve says by the luminance how
// much of each step a pixel gets.
OPERATOR(BasicTools, .curve = 3, .geometry = 5, .neutral = whenCentred<3>)
{
    const float brightness = call.signedSlider(0);
    const float contrast = call.slider(1) * 2;
    const Table gamma = powerTable(brightnessExponent(call.slider(2)));
    const Table mask = call.curve(3);
    return call.perPixel([=](Pixel p) {
        const float m = mask(p.luminance);
        const Colour brighter = p.colour + m * brightness;
        const Colour c = mix(p.colour, (brighter - 0.5f) * contrast + 0.5f, m); // the table limits it to 0..1
        return mix(p.colour, gamma(c), m);
    });
}
