// Contrasts of the colours: each channel against its own mean around the pixel, in which similar luminances count
// most.

#include "operators/contrast/contrast_curve.h"
#include "operators/frame/similar_mean.h"
#include "operators/frame/vividness.h"

OPERATOR(ColorContrast, .radius = ofSlider(500), .curve = 2, .geometry = 4, .neutral = whenAtPercent<1, 25>)
{
    // Zero at a slider of 0.25, -2 at 0 and 6 at 1, so strength / 7 below stays under 1.
    const float strength = (call.slider(1) - 0.25f) * 8;
    const Table push = contrastCurve(), mask = call.curve(2);
    return call.perPixel(
        call.window(call.radius(0, 500)), call.tonePlane(), addSimilar(0.01f), [=](Pixel p, SimilarMean mean) {
            // The difference is the mean minus the pixel, hence the sum is the mean itself and
            // subtracting the push leads away from it.
            const Colour difference = mean.difference(), around = p.colour + difference;
            const Colour light = mix(p.luminance, around, strength / 7) - withSign(push, difference) * strength;
            return mix(p.colour, clamp01(p.colour * light / (p.luminance + 0.001f)), mask(p.luminance));
        });
}

// Takes away the veil that scattered light lays over a picture.
OPERATOR(VeilingGlare, .radius = ofSlider(500), .curve = 2, .geometry = 4)
{
    const float strength = call.slider(1);
    // The exponent falls from 1 to 0.5 as the slider rises, which favours small differences: at
    // full strength 0.04 counts as 0.2.
    const Table push = powerTable(1 - strength / 2);
    const Table mask = call.curve(2);
    return call.perPixel(call.window(call.radius(0, 500)), call.tonePlane(), addSimilar(0.01f),
                         [=](Pixel p, SimilarMean mean) {
                             const Colour pushed = p.colour - withSign(push, mean.difference()) * strength;
                             return mix(p.colour, clamp01(pushed), mask(p.luminance));
                         });
}

// Draws light or dark lines along contours.
OPERATOR(LocalContour, .radius = ofSlider(500), .curve = 2, .geometry = 4, .neutral = whenAtPercent<1, 50>)
{
    // From -30 for dark lines to 30 for light ones, with rest in the middle.
    const float strength = (call.slider(1) - 0.5f) * 3 * 20;
    const Table mask = call.curve(2);
    return call.perPixel(call.window(call.radius(0, 500)), call.luminancePlane(), addSimilarLight(0.01f),
                         [=](Pixel p, SimilarLight mean) {
                             // Without the sign of the difference both sides of a contour move the
                             // same way. A colour of 0.5 with strength 30 and difference 0.02
                             // gains 0.15.
                             const Colour c =
                                 p.colour + p.colour * p.colour * (strength * std::fabs(mean.difference()));
                             return mix(p.colour, clamp01(c), mask(p.luminance));
                         });
}

// Takes colour out of bright and vivid pixels in small steps that keep their luminance, then evens the channels.
OPERATOR(BalanceChroma, .curve = 2, .geometry = 4)
{
    const float strength = call.slider(0) * 0.1f;
    // From 1 to 20 steps. The 0.1 keeps a product just below a whole number from losing a step.
    const int steps = std::clamp(int(call.slider(1) * 19 + 0.1f) + 1, 1, 20);
    const Table vividness = vividnessCurve((0.125f + 1.5f * strength * float(steps) / 20) * 10),
                mask = call.curve(2);
    const Colour weights = call.weights();
    return call.perPixel([=](Pixel p) {
        const float share = std::min(15 * p.luminance, 1.0f); // dark pixels change little
        Colour c = p.colour;
        for (int i = 0; i < steps; ++i) {
            const float luminance = dot(c, weights);
            // The small addend keeps the divisor above zero for black.
            const Colour squares = c * c + 0.001f;
            // The channels' squares set the direction, so the strongest channel loses most. The
            // step's length is strength times the root of 1 - luminance: 0.05 for strength 0.1 and
            // luminance 0.75, and nothing at white.
            Colour paler =
                c - squares * (strength * std::sqrt(std::max(1 - luminance, 0.0f) / dot(squares, squares)));
            // The floor prevents negative channels and a zero divisor in the next line, which
            // scales the paler colour back to its former luminance.
            paler = {std::max(paler.r, 0.001f), std::max(paler.g, 0.001f), std::max(paler.b, 0.001f)};
            c = clamp01(mix(c, paler * (luminance / dot(paler, weights)), share));
        }
        return mix(p.colour, clamp01(vivid(vividness, c)), mask(p.luminance));
    });
}
