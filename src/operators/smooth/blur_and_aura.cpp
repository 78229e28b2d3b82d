// Blurs whose radius is a share of the picture, so that a preview looks like the whole.

#include "core/pictures/box_blur.h"
#include "core/pictures/image_statistics.h"
#include "operators/frame/stretch.h"

static Scratch<uint16_t> blurred(const OperatorCall& call)
{
    Scratch<uint16_t> picture = call.copyOfInput();
    const float radius = std::pow(call.slider(0), 1.3f) * call.shorterSide() * 0.48f;
    // Only in place does each pass blur what the one before has left.
    if (MP_boxBlurRGB16Parallel(int(radius), 4, call.width, call.height, picture.data(), picture.data()) !=
        MP_SUCCESS)
        throw std::bad_alloc();
    return picture;
}

OPERATOR(GaussSmooth, .geometry = 2, .wholeImage = true, .onlyCPU = true)
{
    return call.blendOver(blurred(call).data());
}

// A darkened picture under its own glow. What comes of it is stretched to the full range of tones.
OPERATOR(GaussAura, .geometry = 4, .wholeImage = true, .onlyCPU = true)
{
    const float strength = call.slider(1);
    const Table darken = powerTable(call.slider(2) * 3 + 1);
    const Scratch<uint16_t> picture = blurred(call);
    call.pass(call.input, picture.data(), call.layer(), 0.7f).perPixel(picture.data(), [=](Pixel p, Colour glow) {
        const Colour dark = darken(p.colour);
        return clamp01(dark + (glow - glow * dark) * strength);
    });
    float black = 0, white = 1;
    MP_getMinMaxLuminance(float(call.width), float(call.height), picture.data(), &black, &white);
    return stretchTones(call.pass(picture.data(), call.output, LayerMode()), black, white);
}
