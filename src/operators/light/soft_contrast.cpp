// Soft filters: a pixel's brightness follows from how it compares with its wide surroundings. These are a strongly
// blurred copy of the picture.

#include "operators/frame/soft_plane.h"

// `share`: what the blur reaches, of the longer side
static SoftPlane softLuminance(const OperatorCall& call, float share, bool inverted = false)
{
    const Plane light = call.luminancePlane();
    SoftPlane plane(call.width, call.height, [&](int y, int16_t* row) {
        for (int x = 0; x < call.width; ++x) {
            const int value = toChannel(light.row(y)[x]) >> 1;
            row[x] = int16_t(inverted ? 32767 - value : value);
        }
    });
    plane.blurOver(share, call.isPanorama());
    return plane;
}

// The surroundings lie over the picture as soft light; on the left side of the slider their negative, which evens
// it.
OPERATOR(SoftContrast, .curve = 2, .geometry = 4, .onlyCPU = true, .pixelLuminance = ofSlider(1),
         .neutral = whenAtPercent<1, 50>)
{
    const float strength = call.slider(1) * 8 - 4;
    const SoftPlane around = softLuminance(call, call.slider(0) * 0.25f, strength < 0);
    const Table mask = call.curve(2);
    return call.perPixel([=, &around](Pixel p) {
        const float gain = overlayGain(p.luminance, around(p.x, p.y), std::fabs(strength));
        return mix(p.colour, clamp01(p.colour * gain), mask(p.luminance));
    });
}

// Lifts what is brighter than its surroundings and lowers what is darker.
OPERATOR(SoftDetail, .curve = 2, .geometry = 4, .onlyCPU = true, .pixelLuminance = ofSlider(1),
         .neutral = whenAtPercent<1, 50>)
{
    const float strength = call.signedSlider(1);
    const SoftPlane around = softLuminance(call, call.slider(0) * 0.25f + 0.01f);
    const Table mask = call.curve(2);
    return call.perPixel([=, &around](Pixel p) {
        const float gain = mix(1, std::sqrt(p.luminance / (around(p.x, p.y) + 0.001f)), strength);
        return mix(p.colour, clamp01(p.colour * gain), mask(p.luminance));
    });
}

// A glow: each channel gets the soft light of its own surroundings.
OPERATOR(SoftRGBContrast, .curve = 2, .geometry = 4, .onlyCPU = true, .neutral = whenAtPercent<1, 0>)
{
    const float strength = call.slider(1) * 2;
    const auto softChannel = [&](int channel) {
        SoftPlane plane(call.width, call.height, [&](int y, int16_t* row) {
            const uint16_t* pixel = call.inputAt(0, y) + channel;
            for (int x = 0; x < call.width; ++x, pixel += 3)
                row[x] = int16_t(strength < 0 ? 32767 - (*pixel >> 1) : *pixel >> 1);
        });
        plane.blurOver(call.slider(0) * 0.025f + 0.005f, call.isPanorama());
        return plane;
    };
    const SoftPlane red = softChannel(0), green = softChannel(1), blue = softChannel(2);
    const Table mask = call.curve(2);
    return call.perPixel([=, &red, &green, &blue](Pixel p) {
        const auto gain = [&](float value, const SoftPlane& around) {
            return overlayGain(value, around(p.x, p.y), std::fabs(strength));
        };
        const Colour gains{gain(p.colour.r, red), gain(p.colour.g, green), gain(p.colour.b, blue)};
        return mix(p.colour, clamp01(p.colour * gains), mask(sum(p.colour) * 0.3333f));
    });
}
