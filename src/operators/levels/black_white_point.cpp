// Stretches the tones between a black and a white point over the whole range.

#include "operators/frame/operator_call.h"

static int stretch(const OperatorCall& call, Colour black, Colour white)
{
    // Points that meet or have crossed over only shift the tones.
    const auto scale = [](float low, float high) { return high > low ? 1 / (high - low) : 1; };
    const Colour factor {scale(black.r, white.r), scale(black.g, white.g), scale(black.b, white.b)};
    return call.perPixel([=](Pixel p) { return clamp01((p.colour - black) * factor); });
}

static int stretch(const OperatorCall& call, float black, float white)
{
    return stretch(call, {black, black, black}, {white, white, white});
}

// The sliders of both points share the range: neither goes beyond the middle.
static float blackPoint(float slider) { return slider * 0.499f; }
static float whitePoint(float slider) { return slider * 0.499f + 0.501f; }

// With the points that the caller has measured; the automatic one is the same as a layer.
OPERATOR(bwpoint, .onlyCPU = true) { return stretch(call, call.params.lummin, call.params.lummax); }

OPERATOR(automaticbwpoint, .geometry = 1, .onlyCPU = true)
{
    return stretch(call, call.params.lummin, call.params.lummax);
}

OPERATOR(manualbwpoint, .geometry = 3,
         .neutral = [](const MP_Params& p) { return isZero(p, 0) && p.p[1][0] >= 0.999f && isZero(p, 2); })
{
    return stretch(call, blackPoint(call.slider(0)), whitePoint(call.slider(1)));
}

OPERATOR(ManualRGBpoint, .geometry = 7, .onlyCPU = true)
{
    const auto black = [&](int row) { return blackPoint(call.slider(row)); };
    const auto white = [&](int row) { return whitePoint(call.slider(row)); };
    return stretch(call, {black(0), black(2), black(4)}, {white(1), white(3), white(5)});
}

// Cuts the same share of the values off at both ends of each channel.
OPERATOR(WeighedRGB, .geometry = 4, .onlyCPU = true)
{
    const auto points = [&](int row, int Channels::*channel) {
        const double pixels = double(call.width) * call.height;
        const double cutOff = (std::pow(call.slider(row), 1.5) * 0.25 + 0.0001) * pixels;
        const std::vector<uint64_t> counts = call.histogram([=](Channels c) { return c.*channel; });
        int black = 0, white = 0;
        for (uint64_t upTo = counts[0]; white < 65535 && double(upTo) <= pixels - cutOff; upTo += counts[++white])
            if (double(upTo) <= cutOff)
                black = white;
        return std::pair(fromChannel(uint16_t(black)), fromChannel(uint16_t(white)));
    };
    const auto red = points(0, &Channels::r), green = points(1, &Channels::g), blue = points(2, &Channels::b);
    return stretch(call, {red.first, green.first, blue.first}, {red.second, green.second, blue.second});
}
