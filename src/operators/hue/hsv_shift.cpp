// Moves hue, saturation and brightness of all colours.

#include "operators/frame/hsv.h"
#include "operators/frame/operator_call.h"

// A slider from -180 to 180 degrees
static float turn(const OperatorCall& call, int row)
{
    return (call.slider(row) - 0.5f) * 6;
}

static Colour shifted(Colour colour, float hue, float saturation, float value = 0)
{
    const Hsv c = hsvOf(colour);
    return colourOf({wrapHue(c.hue + hue), changedSaturation(c.saturation, c.saturation + saturation),
                     clamp01(c.value + value)});
}

OPERATOR(HSL, .curve = 3, .geometry = 5, .neutral = whenCentred<3>)
{
    const float hue = turn(call, 0), saturation = call.signedSlider(1), value = call.signedSlider(2);
    const Table mask = call.curve(3);
    return call.perPixel(
        [=](Pixel p) { return mix(p.colour, shifted(p.colour, hue, saturation, value), mask(p.luminance)); });
}

// The hue turns with the luminance: steps of brightness become bands of colour.
OPERATOR(Psycho, .curve = 3, .geometry = 5)
{
    const float hue = turn(call, 0), saturation = call.signedSlider(1), bands = call.slider(2) * 10 * 6;
    const Table mask = call.curve(3);
    return call.perPixel([=](Pixel p) {
        return mix(p.colour, shifted(p.colour, hue + (p.luminance - 0.5f) * bands, saturation), mask(p.luminance));
    });
}

// The picture many times over, each copy in other colours and with few steps of brightness.
OPERATOR(Popart, .geometry = 6, .wholeImage = true)
{
    const int width = call.width, height = call.height;
    const int copies = std::clamp(int(call.slider(0) * 9.01f + 1), 1, 10); // in each direction
    const float hue = turn(call, 1) - 0.4f * 6, saturation = call.signedSlider(2);
    const float distance = (call.slider(3) * 10 + 1) * 0.8f * 6 / float(copies * copies);
    const Table gain = stepGain(stepWidth(call.slider(4), 0.5f));
    const Colour weights = call.weights();
    const uint16_t* source = call.source();
    return call.perPixel([=](Pixel p) {
        const int x = p.x * copies, y = p.y * copies, copy = x / width + copies * (y / height);
        const Colour c = colourOf(source + (size_t(y % height) * width + x % width) * 3);
        return clamp01(shifted(c, hue + float(copy) * distance, saturation) * gain(dot(c, weights)));
    });
}
