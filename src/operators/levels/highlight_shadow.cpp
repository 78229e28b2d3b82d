// Bright and dark tones, each treated in its own way.

#include "operators/frame/operator_call.h"
#include "operators/frame/vividness.h"

// Cuts off what is brighter or darker than two luminances, then bends the highlights with one power curve and the
// shadows with another.
OPERATOR(
    LightShadow, .geometry = 5, .pixelLuminance = 0.25f, .neutral = [](const MP_Params& p) {
        return p.p[0][0] >= 0.999f && isZero(p, 1) && isMiddle(p, 2) && isMiddle(p, 3) && isZero(p, 4);
    })
{
    const float brightest = call.slider(0) * 0.5f + 0.5f, darkest = call.slider(1) * 0.5f;
    const auto exponent = [&](int row) { return (1 - call.slider(row)) * 1.9f + 0.05f; };
    const Table highlights = powerTable(exponent(2) * exponent(2));
    const Table shadows = call.table([](double x, float e) { return std::pow(x + 0.001, e); }, exponent(3));
    return call.perPixel([=](Pixel p) {
        const float l = p.luminance;
        const float cut = (l < darkest ? 0.0f : 1.0f) * std::min(brightest / l, 1.0f);
        Colour c = p.colour * cut;
        c = mix(c, {highlights(c.r), highlights(c.g), highlights(c.b)}, l * l);
        c = mix(c, {shadows(c.r), shadows(c.g), shadows(c.b)}, (1 - l) * 0.5f);
        return clamp01(c);
    });
}

// The vividness of the highlights and of the shadows; the middle tones keep theirs.
OPERATOR(
    ColorLightShadow, .geometry = 3, .neutral = [](const MP_Params& p) { return areMiddle(p, 2) && isZero(p, 2); })
{
    const auto curve = [&](int row) { return vividnessCurve(vividnessExponent(call.slider(row) * 0.99f + 0.01f)); };
    const Table highlights = curve(0), shadows = curve(1);
    return call.perPixel([=](Pixel p) {
        const Colour dark = vivid(shadows, p.colour), bright = vivid(highlights, p.colour);
        return clamp01(mix(p.colour, p.luminance < 0.5f ? dark : bright, std::fabs(2 * p.luminance - 1)));
    });
}
