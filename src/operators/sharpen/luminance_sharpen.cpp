// Stretches the luminance within the range of the nine pixels around; the colour keeps its hue.

#include "operators/frame/nine_pixels.h"

static float isLit(const Nine& nine)
{
    return float(nine.centre >= 1);
}

OPERATOR(Sharpen, .radius = 1, .curve = 1, .geometry = 3, .neutral = whenZero<0>)
{
    const float strength = call.slider(0);
    const Table mask = call.curve(1);
    return perPixel(call, NineLuminances(call), [=](Pixel p, Nine nine) {
        // The pixel's place between half the lowest luminance and half the highest plus a half.
        const float low = nine.lowest * 0.5f, high = nine.highest * 0.5f + 32768;
        // Conditions are factors of 0 or 1: branches would keep the loop from becoming vectors.
        const float gain = isLit(nine) * (nine.centre - low) * 65535 / ((high - low) * std::max(nine.centre, 1.0f));
        const float contour = std::min((nine.highest - nine.lowest) * (20 / 65535.0f), 1.0f);
        return p.colour + p.colour * ((gain - 1) * contour * strength * mask(p.luminance));
    });
}

// A step of the film looks, which run it up to 21 times in a row. Row 1 says how far the nine pixels count against
// the pixel itself.
OPERATOR(SubSharpen, .radius = 1, .geometry = 2, .onlyCPU = true, .layer = false)
{
    const float strength = call.slider(0), range = call.slider(1);
    return perPixel(call, NineLuminances(call), [=](Pixel p, Nine nine) {
        const float low = mix(nine.centre, nine.lowest, range) * 0.5f;
        const float high = mix(nine.centre, nine.highest, range) * 0.5f + 32767.5f;
        const float gain = (nine.centre - low) * 65535 / ((high - low) * std::max(nine.centre, 1.0f)) - 1;
        const float moves = isLit(nine) * float(nine.highest > nine.lowest);
        return p.colour + p.colour * (gain * strength * moves);
    });
}
