#include "operators/frame/operator_call.h"

// Gives back detail that earlier operators smoothed away: where the picture shows structure, a pixel takes the
// luminance it had in the original.
OPERATOR(DeNoiseRecover, .radius = ofSlider(50), .curve = 2, .geometry = 4, .onlyCPU = true, .needsOriginal = true)
{
    const float strength = call.slider(1);
    const Table mask = call.curve(2);
    const Colour weights = call.weights();
    const uint16_t* original = call.original;
    const size_t width = size_t(call.width);
    struct Sums
    {
        float weight, deviation;
    };
    return call.perPixel(
        call.window(call.radius(0, 50), Window::bell, Window::everyFourth), call.luminancePlane(),
        [](Sums& s, float centre, float neighbour, Offset at) {
            s.weight += at.weight;
            s.deviation += at.weight * std::abs(neighbour - centre);
        },
        [=](Pixel p, Sums s) {
            const float light = dot(colourOf(original + (p.y * width + p.x) * 3), weights);
            const float gain = light / std::max(p.luminance, 1e-6f) - 1; // black stays black
            const float structure = strength * std::min(4 * s.deviation / s.weight, 1.0f);
            return mix(p.colour, clamp01(p.colour + p.colour * p.colour * (structure * gain)), mask(p.luminance));
        });
}
