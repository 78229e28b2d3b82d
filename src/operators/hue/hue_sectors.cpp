// Changes colours by the hue they are nearest to: fully at that hue, not at all halfway to the next one.

#include "operators/frame/hsv.h"
#include "operators/frame/operator_call.h"

// Hues are told apart on squared channels, which sets pale colours back.
static Hsv strongHsvOf(Colour c)
{
    return hsvOf(c * c);
}

// 1 at one of the six hues, 0 halfway between two.
static float nearness(float hue)
{
    return std::max(1 - 2 * std::fabs(hue - std::floor(hue + 0.5f)), 0.0f);
}

// Brightens or darkens each of the six hues.
OPERATOR(HueExpose, .geometry = 7, .neutral = whenCentred<6>)
{
    const auto amount = [&](int row) { return call.signedSlider(row); };
    const HueValues amounts{amount(0), amount(1), amount(2), amount(3), amount(4), amount(5)};
    return call.perPixel([=](Pixel p) {
        const Hsv c = strongHsvOf(p.colour);
        const float change = amounts.nearest(c.hue) * c.saturation * std::sqrt(nearness(c.hue));
        return clamp01(p.colour * ((1 + change) * p.luminance / (p.luminance + 0.001f)));
    });
}

// Turns each of the six hues around the circle; weak colours less.
OPERATOR(HueShift, .geometry = 7, .neutral = whenCentred<6>)
{
    const auto shift = [&](int row) { return call.slider(row) * 6 - 3; };
    const HueValues shifts{shift(0), shift(1), shift(2), shift(3), shift(4), shift(5)};
    // Some hues reach further towards their neighbours than others.
    const Table green = powerTable(0.8f), cyanViolet = powerTable(0.6f), weak = powerTable(0.1f);
    return call.perPixel([=](Pixel p) {
        const Hsv c = strongHsvOf(p.colour);
        const float saturation = changedSaturation(c.saturation, c.saturation);
        const float near = nearness(c.hue), wide = cyanViolet(near);
        const HueValues strengths{near, near, green(near), wide, std::sqrt(near), wide};
        const Colour turned = colourOf({wrapHue(c.hue + shifts.nearest(c.hue)), saturation, c.value});
        return mix(p.colour, {std::sqrt(turned.r), std::sqrt(turned.g), std::sqrt(turned.b)},
                   strengths.nearest(c.hue) * weak(saturation));
    });
}
