// Bright and dark tones, each treated in its own way.

#include "operators/frame/operator_call.h"
#include "operators/frame/vividness.h"

static bool changesNothing(const MP_Params& params)
{
    return params.p[0][0] >= 0.999f && isZero(params, 1) && isMiddle(params, 2) && isMiddle(params, 3);
}

// Cuts off what is brighter or darker than two luminances, then bends the highlights with one power curve and the
// shadows with another.
OPERATOR(LightShadow, .geometry = 5, .pixelLuminance = 0.25f, .neutral = changesNothing)
{
    const float brightest = call.slider(0) * 0.5f + 0.5f, darkest = call.slider(1) * 0.5f;
    const auto exponent = [&](int row) { return (1 - call.slider(row)) * 1.9f + 0.05f; };
    const Table highlights = powerTable(exponent(2) * exponent(2));
    const Table shadows = call.table([](double x, float e) { return std::pow(x + 0.001, e); }, exponent(3));
    return call.perPixel([=](Pixel p) {
        const float l = p.luminance;
        const float cut = (l < darkest ? 0.0f : 1.0f) * std::min(brightest / l, 1.0f);
        Colour c = p.colour * cut;
        c = mix(c, highlights(c), l * l);
        c = mix(c, shadows(c), (1 - l) * 0.5f);
        return clamp01(c);
    });
}

// The vividness of the highlights and of the shadows; the middle tones keep theirs.
OPERATOR(ColorLightShadow, .geometry = 3, .neutral = whenCentred<2>)
{
    const auto curve = [&](int row) { return vividnessCurve(vividnessExponent(fromOnePercent(call.slider(row)))); };
    const Table highlights = curve(0), shadows = curve(1);
    return call.perPixel([=](Pixel p) {
        const Colour dark = vivid(shadows, p.colour), bright = vivid(highlights, p.colour);
        return clamp01(mix(p.colour, p.luminance < 0.5f ? dark : bright, std::fabs(2 * p.luminance - 1)));
    });
}
