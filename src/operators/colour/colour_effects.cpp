// Colours that are made stronger, or mixed with others.

#include "operators/frame/operator_call.h"
#include "operators/frame/vividness.h"

OPERATOR(ColorIntensity, .curve = 1, .geometry = 3,
         .neutral = [](const MP_Params& p) { return isMiddle(p, 0) && isZero(p, 2); })
{
    const Table curve = vividnessCurve(vividnessExponent(call.slider(0)));
    const Table mask = call.curve(1);
    return call.perPixel([=](Pixel p) {
        const Colour c = p.colour * 0.999f + 0.001f;   // there is always some light to spread over the channels
        return mix(c, clamp01(vivid(curve, c)), mask(p.luminance * 0.999f + 0.001f));
    });
}

// Turns the colours towards a tone and keeps their luminance. The second step also reaches the hues far from the tone.
OPERATOR(ColorMix, .geometry = 3, .neutral = [](const MP_Params& p) { return p.p[0][0] <= 0 && isZero(p, 2); })
{
    const float strength = call.slider(0);
    const Colour tone = call.colour(1), weights = call.weights();
    return call.perPixel([=](Pixel p) {
        const auto step = [=](Colour from) {
            const float length = std::sqrt(dot(from + tone, from + tone));
            const Colour direction = length > 0 ? (from + tone) / length : Colour {0.57735f, 0.57735f, 0.57735f};
            return mix(p.colour, direction * (dot(from, weights) / (dot(direction, weights) + 0.001f)), strength);
        };
        return step(step(p.colour));
    });
}
