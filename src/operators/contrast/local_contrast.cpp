#include "operators/contrast/contrast_curve.h"

// Pushes a pixel's luminance away from the mean around it, in which similar luminances count most, so that edges get no
// halos. The colour keeps its hue. Negative strength smooths.
OPERATOR(LocalContrast, .radius = ofSlider(500), .curve = 2, .geometry = 4, .pixelLuminance = ofSlider(1),
         .neutral = [](const MP_Params& p) { return isNear(p, 1, 0.25f) && isZero(p, 3); })
{
    const Window window = call.window(call.radius(0, 500));
    const Plane light = call.luminancePlane();
    const Table mask = call.curve(2);
    const Table push = contrastCurve();
    const float strength = (call.slider(1) - 0.25f) * 5;
    struct Sums {
        float weight, difference;
    };
    return call.perPixel(
        window, light,
        [](Sums& s, float centre, float neighbour, Offset at) {
            const float w = at.weight / (std::abs(centre - neighbour) + 0.01f);
            s.weight += w;
            s.difference += w * (centre - neighbour);
        },
        [=](Pixel p, Sums s) {
            const float d = s.difference / s.weight;
            const float lum = p.luminance + std::copysign(push(std::abs(d)), d) * strength;
            return mix(p.colour, clamp01(p.colour * (lum / (p.luminance + 0.001f))), mask(p.luminance));
        });
}
