#include "operators/frame/operator_call.h"

// Colour fringes of lenses: a pixel that differs in colour, but not in luminance, from what lies around turns grey.
OPERATOR(ChromaticAberration, .radius = ofSlider(30), .geometry = 3)
{
    const Window window = call.window(call.radius(0, 30), Window::flat, Window::everyPixel);
    const float strength = call.slider(1) * 20;
    struct Sums
    {
        float weight, difference;
    };
    return call.perPixel(
        window, call.tonePlane(),
        [](Sums& s, const Tone& centre, const Tone& neighbour, Offset) {
            const Colour d = neighbour.colour - centre.colour;
            const float w = 1 / (std::abs(neighbour.luminance - centre.luminance) + 0.05f);
            s.weight += w;
            s.difference += w * sum(absolute(d));
        },
        [=](Pixel p, Sums s) {
            const float fringe = clamp01((s.difference / s.weight * 0.3333f - 0.02f) * strength);
            return mix(p.colour, p.luminance, fringe);
        });
}
