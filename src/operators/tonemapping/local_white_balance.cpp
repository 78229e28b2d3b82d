/*
 * Averages the colour around each pixel, with similar luminances weighing more, and turns the
 * squared mean into gains that lower its strongest channel and lift weaker ones.
 */
#include "operators/frame/operator_call.h"

// Takes out the colour of the light around each pixel, as the mean colour there shows it.
OPERATOR(LocalWhitebalance, .radius = ofSlider(500), .geometry = 3, .neutral = whenZero<1>)
{
    const float strength = call.slider(1) * 0.45f;
    Window window = call.window(call.radius(0, 500));
    window.stopAtRadius();
    struct Mean
    {
        float weight;
        Colour colour;
    };
    return call.perPixel(
        window, call.tonePlane(),
        [](Mean& s, const Tone& centre, const Tone& neighbour, Offset at) {
            const float weight = at.weight / (std::fabs(centre.luminance - neighbour.luminance) + 0.001f);
            s.weight += weight;
            s.colour += weight * neighbour.colour;
        },
        [=](Pixel p, Mean s) {
            const Colour mean = s.colour / s.weight, squares = mean * mean;
            const float most = largest(squares);
            const Colour light = squares * (most > 0 ? 1 / most : 1);
            // A mean of (0.8, 0.4, 0.4) gives light (1, 0.25, 0.25) and gains of about (0.5, 1.25,
            // 1.25). A grey or black mean gives about 1, so the pixel stays.
            const Colour gain = 1 + sum(light) * 0.33333f - light;
            return p.colour * mix(1, gain * gain, strength);
        });
}
