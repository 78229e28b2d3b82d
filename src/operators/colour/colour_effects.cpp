// Colours that are made stronger, or changed into others.

#include "operators/frame/operator_call.h"
#include "operators/frame/vividness.h"

OPERATOR(ColorIntensity, .curve = 1, .geometry = 3, .neutral = whenCentred<1>)
{
    const Table curve = vividnessCurve(vividnessExponent(call.slider(0)));
    const Table mask = call.curve(1);
    return call.perPixel([=](Pixel p) {
        const Colour c = p.colour * 0.999f + 0.001f; // there is always some light to spread over the channels
        return mix(c, clamp01(vivid(curve, c)), mask(p.luminance * 0.999f + 0.001f));
    });
}

static bool changesNothing(const MP_Params& params)
{
    return params.p[0][0] <= 0;
}

// Turns the colours towards a tone and keeps their luminance. The second step also reaches the hues far from the
// tone.
OPERATOR(ColorMix, .geometry = 3, .neutral = changesNothing)
{
    static constexpr Colour towardsWhite{0.57735f, 0.57735f, 0.57735f};
    const float strength = call.slider(0);
    const Colour tone = call.colour(1), weights = call.weights();
    return call.perPixel([=](Pixel p) {
        const auto step = [=](Colour from) {
            const float length = std::sqrt(dot(from + tone, from + tone));
            const Colour direction = length > 0 ? (from + tone) / length : towardsWhite;
            return mix(p.colour, direction * (dot(from, weights) / (dot(direction, weights) + 0.001f)), strength);
        };
        return step(step(p.colour));
    });
}

// Water takes the red first, then the green, at last the blue. The lower edge of the picture lies a little deeper.
OPERATOR(UnderWater, .geometry = 2, .wholeImage = true)
{
    const float depth = call.slider(0), slope = 0.2f / float(call.height);
    return call.perPixel([=](Pixel p) {
        const float y = float(p.y) * slope + depth;
        return p.colour * (1 - clamp01(1.5f * Colour{y, y - 0.25f, y - 0.5f}));
    });
}

// Brightness grows with the luminance, and falls again once it has reached the top.
OPERATOR(ColorSolarize, .geometry = 2)
{
    const float strength = 5 * call.slider(0) + 0.999f;
    return call.perPixel([=](Pixel p) {
        const float height = strength * p.luminance, wave = height - 2 * std::floor(height / 2);
        return p.colour * (height > 0 ? (wave > 1 ? 2 - wave : wave) / largest(p.colour) : 1);
    });
}

// Where red is many times as strong as green and blue, it falls to their mean.
OPERATOR(RedEyes, .geometry = 2, .neutral = whenZero<0>)
{
    const float threshold = 5 * (1 - call.slider(0));
    return call.perPixel([=](Pixel p) {
        const float mean = (p.colour.g + p.colour.b) / 2;
        const float redness = p.colour.r / std::max(mean, 0.001f / 65535);
        return Colour{mix(p.colour.r, mean, clamp01((redness - threshold) * 0.75f)), p.colour.g, p.colour.b};
    });
}

// Bleaches towards white.
OPERATOR(ColorTint, .curve = 1, .geometry = 3, .neutral = whenZero<0>)
{
    const float strength = call.slider(0);
    const Table mask = call.curve(1);
    return call.perPixel([=](Pixel p) { return mix(p.colour, 1, strength * mask(p.luminance)); });
}
