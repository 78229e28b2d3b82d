// Pictures without colours, or as seen through a coloured glass.

#include "operators/frame/hsv.h"
#include "operators/frame/operator_call.h"

// Every hue has a brightness of its own in the grey picture; colours follow it by their saturation.
OPERATOR(Greyscale, .geometry = 7)
{
    const auto brightness = [&](int row) { return 2 * call.slider(row); };
    const HueValues hues{brightness(0), brightness(1), brightness(2), brightness(3), brightness(4), brightness(5)};
    return call.perPixel([=](Pixel p) {
        const Hsv c = hsvOf(p.colour);
        const float grey = sum(p.colour) * 0.3333f * mix(1, hues.between(c.hue), c.saturation);
        return Colour{grey, grey, grey};
    });
}

// The picture gets the light that a coloured filter lets through to black-and-white film.
OPERATOR(ColorFilter, .geometry = 4, .onlyCPU = true)
{
    const float strength = call.slider(1) * 4, saturation = 1 - call.slider(2);
    const Colour glass = mix(0.5f, colourOf({wrapHue(call.slider(0) * 6), 0.9f, 1}), strength);
    const Colour share = glass * (sum(glass) > 0 ? 1 / sum(glass) : 1);
    return call.perPixel([=](Pixel p) {
        const float light = std::min(dot(p.colour, share), 1.0f);
        const float mean = std::max(sum(p.colour) * 0.33333f, 0.001f / 65535);
        return clamp01(p.colour * (light / mean * saturation) + light * (1 - saturation));
    });
}
