// Changes colours by the hue they are nearest to: fully at that hue, not at all halfway to the next one.

#include "operators/frame/hsv.h"
#include "operators/frame/operator_call.h"

// Hues are told apart on squared channels, which sets pale colours back.
static Hsv strongHsvOf(Colour c) { return hsvOf(c * c); }

// 1 at one of the six hues, 0 halfway between two.
static float nearness(float hue) { return std::max(1 - 2 * std::fabs(hue - std::floor(hue + 0.5f)), 0.0f); }

// Brightens or darkens each of the six hues.
OPERATOR(HueExpose, .geometry = 7, .neutral = [](const MP_Params& p) { return areMiddle(p, 6) && isZero(p, 6); })
{
    const auto amount = [&](int row) { return call.slider(row) * 2 - 1; };
    const HueValues amounts {amount(0), amount(1), amount(2), amount(3), amount(4), amount(5)};
    return call.perPixel([=](Pixel p) {
        const Hsv c = strongHsvOf(p.colour);
        const float change = amounts.nearest(c.hue) * c.saturation * std::sqrt(nearness(c.hue));
        return clamp01(p.colour * ((1 + change) * p.luminance / (p.luminance + 0.001f)));
    });
}
