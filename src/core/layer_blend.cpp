#include "core/layer_blend.h"

#include "core/vectorised.h"

#include <cmath>

namespace {

constexpr float tiny = 0.001f; // keeps divisions away from zero

float grey(Colour c)
{
    return sum(c) * 0.333f;
}
// How far the channels lie from their mean.
float colourfulness(Colour c)
{
    const float mean = grey(c);
    return (std::abs(mean - c.r) + std::abs(mean - c.g) + std::abs(mean - c.b)) * 0.333f;
}

float vividLight(float a, float b)
{
    return a <= 0.5f ? 1 - (1 - b) / (2 * a + tiny) : b / (2 * (1 - a) + tiny);
}
float hardLight(float a, float b)
{
    return a <= 0.5f ? 2 * a * b : 1 - 2 * (1 - a) * (1 - b);
}
float softLight(float a, float b)
{
    b = b > 0 ? b : 0;
    return b + (2 * a - 1) * (a <= 0.5f ? b - b * b : std::sqrt(b) - b);
}
float pinLight(float a, float b)
{
    return b < 2 * a - 1 ? 2 * a - 1 : b > 2 * a ? 2 * a : b;
}
float squareDivide(float a, float b)
{
    return a < b ? a * a / (b + tiny) : b * b / (a + tiny);
}

// A mode that treats the channels alike.
template <typename Rule> auto perChannel(Rule rule)
{
    return [=](Colour a, Colour b) { return Colour{rule(a.r, b.r), rule(a.g, b.g), rule(a.b, b.b)}; };
}

// Hands the rule of a mode to `use`: the colour from the lower one (a) and the upper one (b).
template <typename Use> auto withMode(int mode, Use use)
{
#define CHANNEL(formula) return use(perChannel([](float a, float b) -> float { return formula; }))
#define COLOUR(formula) return use([](Colour a, Colour b) -> Colour { return formula; })
    switch (mode) {
    case 1:
        CHANNEL(a > b ? a : b); // lighten
    case 2:
        CHANNEL(a < b ? a : b); // darken
    case 3:
        CHANNEL(a * b); // multiply
    case 4:
        CHANNEL((a + b) * 0.5f); // average
    case 5:
        CHANNEL(std::sqrt(a * b * (a + b) * 0.5f)); // length
    case 6:
        CHANNEL(a + 2 * (b - a)); // double distance
    case 7:
        CHANNEL(std::abs(b - a)); // difference
    case 8:
        CHANNEL(1 - std::abs(1 - b - a)); // negation
    case 9:
        CHANNEL(1 - (1 - a) * (1 - b)); // screen
    case 10:
        CHANNEL(a + b - 2 * a * b); // exclusion
    case 11:
        CHANNEL(squareDivide(a, b)); // square divide
    case 12:
        CHANNEL(softLight(a, b)); // soft light
    case 13:
        CHANNEL(hardLight(a, b)); // hard light
    case 14:
        CHANNEL(b / (1 - a + tiny)); // colour dodge
    case 15:
        CHANNEL(1 - (1 - b) / (a + tiny)); // colour burn
    case 16:
        CHANNEL(a + b); // linear dodge
    case 17:
        CHANNEL(a + b - 1); // linear burn
    case 18:
        CHANNEL(b + 2 * a - 1); // linear light
    case 19:
        CHANNEL(vividLight(a, b)); // vivid light
    case 20:
        CHANNEL(pinLight(a, b)); // pin light
    case 21:
        CHANNEL(vividLight(a, b) < 0.5f ? 0 : 1); // hard mix
    case 22:
        CHANNEL(b * b / (1 - a + tiny)); // reflect
    case 23:
        CHANNEL(a * a / ((b < 1 ? 1 - b : 0) + tiny)); // glow
    case 24:
        CHANNEL(1 - std::abs(a - b)); // phoenix
    case 25:
        CHANNEL(b / (a + tiny)); // divide
    case 26:
        CHANNEL(std::sqrt(a * a * a + b * b * b)); // cubic
    case 27:
        CHANNEL(std::sqrt((a * a + b * b) * 0.5f)); // euclidean
    case 28:
        COLOUR(b - 0.5f * (grey(b) - a)); // colour expand
    case 29:
        COLOUR(b + 0.5f * (grey(b) - a)); // colour compress
    case 30:
        COLOUR(sum(b) * 0.33333f < 0.5f ? 2 * a * b : 1 - 2 * (1 - a) * (1 - b)); // overlay
    case 31:
        CHANNEL(a + b * (1 - b)); // inverse add
    case 32:
        COLOUR(mix(a, b, 1 - grey(a))); // shadows dominate
    case 33:
        COLOUR(mix(a, b, 1 - std::abs(0.5f - grey(a)) * 2)); // midtones dominate
    case 34:
        COLOUR(mix(a, b, grey(a))); // highlights dominate
    case 35:                        // greys dominate
        return use([](Colour a, Colour b) {
            const float square = (1 - colourfulness(a)) * (1 - colourfulness(a));
            return mix(a, b, square * square);
        });
    case 36:
        COLOUR(mix(a, b, std::sqrt(std::sqrt(colourfulness(a))))); // colours dominate
    case 37:
        COLOUR((Colour{b.r, a.g, a.b})); // red channel
    case 38:
        COLOUR((Colour{a.r, b.g, a.b})); // green channel
    case 39:
        COLOUR((Colour{a.r, a.g, b.b})); // blue channel
    case 40:
        COLOUR((Colour{a.r, b.g, b.b})); // no red
    case 41:
        COLOUR((Colour{b.r, a.g, b.b})); // no green
    case 42:
        COLOUR((Colour{b.r, b.g, a.b})); // no blue
    default:
        return use([](Colour, Colour b) { return b; }); // normal
    }
#undef CHANNEL
#undef COLOUR
}

template <typename Rule>
VECTORISED void blendRun(const ColourPlanes& below, const ColourPlanes& above, int count, float opacity, Rule rule)
{
    const float* __restrict ar = below.r, * __restrict ag = below.g, * __restrict ab = below.b;
    float* __restrict br = above.r, * __restrict bg = above.g, * __restrict bb = above.b;
#pragma GCC ivdep
    for (int i = 0; i < count; ++i) {
        const Colour a = {ar[i], ag[i], ab[i]};
        Colour c = rule(a, Colour{br[i], bg[i], bb[i]});
        c = clamp01(opacity < 1 ? mix(a, c, opacity) : c);
        br[i] = c.r, bg[i] = c.g, bb[i] = c.b;
    }
}

} // namespace

Colour MP_calcLayerMethodColor(Colour below, Colour above, int mode)
{
    return withMode(mode, [=](auto rule) { return rule(below, above); });
}

Colour MP_calcLayerMethodOpacity(Colour below, Colour above, int mode, float opacity)
{
    const Colour blended = MP_calcLayerMethodColor(below, above, mode);
    return clamp01(opacity < 1 ? mix(below, blended, opacity) : blended);
}

void blendLayer(const ColourPlanes& below, const ColourPlanes& above, int count, int mode, float opacity)
{
    withMode(mode, [&](auto rule) { blendRun(below, above, count, opacity, rule); });
}
