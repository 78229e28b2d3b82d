// Stretches the tones between a black and a white point over the whole range.

#include "operators/frame/stretch.h"

// The sliders of both points share the range: neither goes beyond the middle.
static float blackPoint(float slider)
{
    return slider * 0.499f;
}
static float whitePoint(float slider)
{
    return slider * 0.499f + 0.501f;
}

// With the points that the caller has measured; the automatic one is the same as a layer.
OPERATOR(bwpoint, .onlyCPU = true)
{
    return stretchTones(call, call.params.lummin, call.params.lummax);
}

OPERATOR(automaticbwpoint, .geometry = 1, .onlyCPU = true)
{
    return stretchTones(call, call.params.lummin, call.params.lummax);
}

static bool changesNothing(const MP_Params& params)
{
    return isZero(params, 0) && params.p[1][0] >= 0.999f;
}

OPERATOR(manualbwpoint, .geometry = 3, .neutral = changesNothing)
{
    return stretchTones(call, blackPoint(call.slider(0)), whitePoint(call.slider(1)));
}

OPERATOR(ManualRGBpoint, .geometry = 7, .onlyCPU = true)
{
    const auto black = [&](int row) { return blackPoint(call.slider(row)); };
    const auto white = [&](int row) { return whitePoint(call.slider(row)); };
    return stretchTones(call, {black(0), black(2), black(4)}, {white(1), white(3), white(5)});
}

// Cuts the same share of the values off at both ends of each channel.
OPERATOR(WeighedRGB, .geometry = 4, .onlyCPU = true)
{
    const auto points = [&](int row, int Channels::*channel) {
        const double pixels = double(call.width) * call.height;
        const double cutOff = (std::pow(call.slider(row), 1.5) * 0.25 + 0.0001) * pixels;
        return tonePoints(call.histogram([=](Channels c) { return c.*channel; }), cutOff, pixels - cutOff);
    };
    const auto red = points(0, &Channels::r), green = points(1, &Channels::g), blue = points(2, &Channels::b);
    return stretchTones(call, {red.black, green.black, blue.black}, {red.white, green.white, blue.white});
}
