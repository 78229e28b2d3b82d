// Neutral colours, and fewer of them.

#include "operators/frame/operator_call.h"

static bool isGrey(const MP_Params& params, int row)
{
    const float* c = &params.p[row][2];
    return std::fabs(c[0] - c[1]) <= 0.001f && std::fabs(c[0] - c[2]) <= 0.001f && std::fabs(c[1] - c[2]) <= 0.001f;
}

// Makes a colour neutral that the user picked from a white object.
OPERATOR(
    Whitebalance, .geometry = 2, .neutral = [](const MP_Params& p) { return isGrey(p, 0) && isZero(p, 1); })
{
    const Colour white = call.colour(0);
    const float grey = sum(white) / 3;
    const auto gainOf = [=](float channel) {
        return grey > 0 ? grey / std::max(channel, grey / 4) : 1;
    }; // at most 4
    const Colour gain{gainOf(white.r), gainOf(white.g), gainOf(white.b)};
    return call.perPixel([=](Pixel p) { return p.colour * gain; });
}

// Film whose silver was left in: strong contrast and pale colours.
OPERATOR(BleachBypass, .curve = 2, .geometry = 4)
{
    const float dark = std::pow(0.2f, call.slider(0) + 1), dim = std::pow(0.4f, call.slider(0) + 1);
    const float contrast[] = {0, 0, 0.2f, dark, 0.4f, dim, 0.6f, 1 - dim, 0.8f, 1 - dark, 1, 1};
    const Table gain = curveGainOf(contrast), mask = call.curve(2);
    const float paleness = call.slider(1);
    const Colour weights = call.weights();
    return call.perPixel([=](Pixel p) {
        const Colour c = clamp01(p.colour * gain(p.luminance));
        const float light = dot(c, weights);
        return mix(p.colour, mix(c, {light, light, light}, paleness), mask(p.luminance));
    });
}
