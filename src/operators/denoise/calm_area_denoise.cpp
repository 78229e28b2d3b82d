// Denoising of areas in which little happens. How much that is, says the mean deviation of the luminance around a
// pixel.

#include "operators/frame/similar_mean.h"

static float deviation(float difference)
{
    return difference;
}

// A colour as bright as the luminance says.
static Colour atLuminance(Colour colour, float luminance, Colour weights)
{
    return clamp01(colour * (luminance / std::max(dot(colour, weights), 1e-6f)));
}

// Clouds of colour: calm areas take the colour around, at their own luminance.
OPERATOR(ColorClouds, .radius = ofSlider(500), .curve = 2, .geometry = 4)
{
    const Table keep = powerTable(0.05f + 1.95f * call.slider(1)), mask = call.curve(2);
    const Colour weights = call.weights();
    return call.perPixel(call.window(call.radius(0, 500)), call.tonePlane(), addSimilar(0.01f, deviation),
                         [=](Pixel p, SimilarMean mean) {
                             const float kept = keep(32 * mean.kept());
                             const Colour mixed = p.colour + mean.difference() * (1 - kept * kept);
                             return mix(p.colour, atLuminance(mixed, p.luminance, weights), mask(p.luminance));
                         });
}

// Steps in smooth gradients.
OPERATOR(DeNoiseBanding, .radius = ofSlider(500), .curve = 2, .geometry = 4)
{
    const Table keep = powerTable(0.05f + 1.45f * call.slider(1)), mask = call.curve(2);
    return call.perPixel(call.window(call.radius(0, 500)), call.tonePlane(), addSimilar(0.01f, deviation),
                         [=](Pixel p, SimilarMean mean) {
                             return p.colour +
                                    mean.difference() * ((1 - keep(32 * mean.kept())) * mask(p.luminance));
                         });
}

// The colour around at the pixel's own luminance.
OPERATOR(DeNoiseColor, .radius = ofSlider(50 / 3.0f), .curve = 2, .geometry = 4)
{
    const float strength = call.slider(1);
    const Table mask = call.curve(2);
    const Colour weights = call.weights();
    return call.perPixel(call.window(call.radius(0, 50 / 3.0f), Window::bell, Window::everyFourth),
                         call.tonePlane(), addSimilar(0.001f, deviation), [=](Pixel p, SimilarMean mean) {
                             const Colour around = atLuminance(p.colour + mean.difference(), p.luminance, weights);
                             return mix(p.colour, around, strength * mask(p.luminance));
                         });
}

// Draws the luminance of calm areas toward the plain mean.
OPERATOR(DeNoiseFlatten, .radius = ofSlider(50), .curve = 2, .geometry = 4)
{
    const Table keep = powerTable(0.01f + 1.49f * call.slider(1)), mask = call.curve(2);
    struct Sums
    {
        float count, difference, deviation;
    };
    return call.perPixel(
        call.window(call.radius(0, 50), Window::flat), call.luminancePlane(),
        [](Sums& s, float centre, float neighbour, Offset) {
            s.count += 1;
            s.difference += neighbour - centre;
            s.deviation += std::abs(neighbour - centre);
        },
        [=](Pixel p, Sums s) {
            const float kept = keep(16 * s.deviation / s.count);
            const float gain = s.difference / s.count / std::max(p.luminance, 1e-6f) * (1 - kept);
            return mix(p.colour, clamp01(p.colour + p.colour * gain), mask(p.luminance));
        });
}
