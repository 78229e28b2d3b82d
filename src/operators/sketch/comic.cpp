/*
 * Each pixel gathers its window's summed colour and contrast, and a second step turns the two
 * means into paint and ink. The paint's brightness comes from the pixel's own luminance, folded
 * and then cut into steps, while its hue comes from the mean.
 */
#include "operators/frame/power.h"
#include "operators/frame/whole_tones.h"

// Flat, solarised colours in a few steps of brightness, with a line of ink wherever a pixel differs from those
// around it.
OPERATOR(ComicPaint, .radius = ofSlider(50), .geometry = 6)
{
    struct Neighbours
    {
        Colour colours;
        float contrast, count;
    };
    const Table contrast = powerTable(1 - (call.slider(1) * 0.08f + 0.82f) + 0.001f);
    const float solarisation = call.slider(2) * 2 + 1, step = stepWidth(call.slider(3), 0.3f);
    const Colour ink = call.colour(4);
    return call.perPixel(
        Window::fromBorder(std::max(call.radius(0, 50), 1), call.params, Window::flat, Window::everySecond),
        wholeTonePlane(call),
        [=](Neighbours& n, Tone centre, Tone neighbour, Offset) {
            n.colours += neighbour.colour;
            n.contrast += contrast(std::fabs(centre.luminance - neighbour.luminance));
            n.count += 1;
        },
        [=](Pixel p, Neighbours n) {
            const Colour mean = n.colours / n.count;
            const float brightest = largest(mean);
            // A triangle wave: with solarisation 3, luminance 0.5 becomes 1.5 and folds back to
            // 0.5, while 0.6 becomes 1.8 and falls to 0.2.
            const float folded = 1 - std::fabs(std::fmod(p.luminance * solarisation, 2.0f) - 1);
            const Colour flat = folded > 0 && brightest > 0 ? mean * (folded / brightest) : mean;
            const Colour paint{std::log2(flat.r + 1), std::log2(flat.g + 1), std::log2(flat.b + 1)};

            const float paper = 1 - power((n.contrast / n.count - 0.5f) * 2, 0.25f);
            // Scaling by level / luminance darkens to the step below; black is kept out of that
            // division.
            const float level = p.luminance - std::fmod(p.luminance, step);
            return clamp01(mix(ink, paint, paper * paper) * (p.luminance > 0 ? level / p.luminance : 0));
        });
}
