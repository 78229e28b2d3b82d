/*
 * Blends an upper colour into a lower one by a numbered mode, for single colours or for runs of
 * pixels in planes. withMode() turns the number into a rule and hands it to a generic lambda, so
 * the loop in blendRun() is compiled once per rule and the switch is passed once a run, not once a
 * pixel. Rules may leave the range 0..1; blendRun() and MP_calcLayerMethodOpacity() clamp after
 * mixing in the opacity. A run's result replaces the upper planes, and the lower ones are only
 * read.
 */
#include "core/layer_blend.h"

#include "core/vectorised.h"

#include <cmath>

namespace {

constexpr float tiny = 0.001f; // keeps divisions away from zero

// The factor is slightly below a third, so white gives 0.999.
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

// A lower value up to 0.5 burns the upper one, a higher value dodges it; around 0.5 it stays
// nearly as it was. The result can lie far outside 0..1: a = 0 and b = 0 give -999.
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
    // A negative value would make the root NaN. With b = 0.25, a = 0 gives b squared, 0.0625, a =
    // 0.5 leaves b, and a = 1 gives its root, 0.5.
    b = b > 0 ? b : 0;
    return b + (2 * a - 1) * (a <= 0.5f ? b - b * b : std::sqrt(b) - b);
}
// Limits b to the range from 2a - 1 to 2a: with a = 0.75, an upper 0.2 becomes 0.5.
float pinLight(float a, float b)
{
    return b < 2 * a - 1 ? 2 * a - 1 : b > 2 * a ? 2 * a : b;
}
float squareDivide(float a, float b)
{
    return a < b ? a * a / (b + tiny) : b * b / (a + tiny);
}

// clang-format off
enum Mode { // presets hold these numbers
    // Numbers follow from the position, so an entry put in between would shift the modes that
    // presets mean. The assertion below ties the last one to layerBlendModes.
    Normal, Lighten, Darken, Multiply, Average, Length, DoubleDistance, Difference, Negation, Screen, Exclusion,
    SquareDivide, SoftLight, HardLight, ColourDodge, ColourBurn, LinearDodge, LinearBurn, LinearLight, VividLight,
    PinLight, HardMix, Reflect, Glow, Phoenix, Divide, Cubic, Euclidean, ColourExpand, ColourCompress, Overlay,
    InverseAdd, ShadowsDominate, MidtonesDominate, HighlightsDominate, GreysDominate, ColoursDominate, RedChannel,
    GreenChannel, BlueChannel, NoRed, NoGreen, NoBlue
};
// clang-format on
static_assert(NoBlue == layerBlendModes);

// A mode that treats the channels alike.
template <typename Rule> auto perChannel(Rule rule)
{
    return [=](Colour a, Colour b) { return Colour{rule(a.r, b.r), rule(a.g, b.g), rule(a.b, b.b)}; };
}

// Hands the rule of a mode to `use`: the colour from the lower one (a) and the upper one (b).
template <typename Use> auto withMode(int mode, Use use)
{
// Both macros return, so no case falls through. `use` has to return the same type for every rule,
// since withMode() deduces a single one.
#define CHANNEL(formula) return use(perChannel([](float a, float b) -> float { return formula; }))
#define COLOUR(formula) return use([](Colour a, Colour b) -> Colour { return formula; })
    switch (mode) {
    case Lighten:
        CHANNEL(a > b ? a : b);
    case Darken:
        CHANNEL(a < b ? a : b);
    case Multiply:
        CHANNEL(a * b);
    case Average:
        CHANNEL((a + b) * 0.5f);
    case Length:
        CHANNEL(std::sqrt(a * b * (a + b) * 0.5f));
    case DoubleDistance:
        CHANNEL(a + 2 * (b - a));
    case Difference:
        CHANNEL(std::abs(b - a));
    case Negation:
        // Peaks at 1 where a + b is 1 and falls again beyond: 0.7 and 0.8 give 0.5.
        CHANNEL(1 - std::abs(1 - b - a));
    case Screen:
        CHANNEL(1 - (1 - a) * (1 - b));
    case Exclusion:
        CHANNEL(a + b - 2 * a * b);
    case SquareDivide:
        CHANNEL(squareDivide(a, b));
    case SoftLight:
        CHANNEL(softLight(a, b));
    case HardLight:
        CHANNEL(hardLight(a, b));
    case ColourDodge:
        CHANNEL(b / (1 - a + tiny));
    case ColourBurn:
        CHANNEL(1 - (1 - b) / (a + tiny));
    case LinearDodge:
        CHANNEL(a + b);
    case LinearBurn:
        CHANNEL(a + b - 1);
    case LinearLight:
        CHANNEL(b + 2 * a - 1);
    case VividLight:
        CHANNEL(vividLight(a, b));
    case PinLight:
        CHANNEL(pinLight(a, b));
    case HardMix:
        // Apart from the shift by `tiny`, this asks whether a + b reaches 1: 0.4 and 0.7 give
        // 0.625, hence 1.
        CHANNEL(vividLight(a, b) < 0.5f ? 0 : 1);
    case Reflect:
        CHANNEL(b * b / (1 - a + tiny));
    case Glow:
        // An upper value above 1 would otherwise make the divisor zero or negative.
        CHANNEL(a * a / ((b < 1 ? 1 - b : 0) + tiny));
    case Phoenix:
        CHANNEL(1 - std::abs(a - b));
    case Divide:
        CHANNEL(b / (a + tiny));
    case Cubic:
        CHANNEL(std::sqrt(a * a * a + b * b * b));
    case Euclidean:
        CHANNEL(std::sqrt((a * a + b * b) * 0.5f));
    case ColourExpand:
        COLOUR(b - 0.5f * (grey(b) - a));
    case ColourCompress:
        COLOUR(b + 0.5f * (grey(b) - a));
    case Overlay:
        // The mean of the upper colour picks one formula for all three channels, where HardLight
        // decides for each channel by the lower value.
        COLOUR(sum(b) * 0.33333f < 0.5f ? 2 * a * b : 1 - 2 * (1 - a) * (1 - b));
    case InverseAdd:
        CHANNEL(a + b * (1 - b));
    case ShadowsDominate:
        COLOUR(mix(a, b, 1 - grey(a)));
    case MidtonesDominate:
        // The upper colour's share is 1 at a lower grey of 0.5 and falls to 0 towards black and
        // white; at 0.25 it is 0.5.
        COLOUR(mix(a, b, 1 - std::abs(0.5f - grey(a)) * 2));
    case HighlightsDominate:
        COLOUR(mix(a, b, grey(a)));
    case GreysDominate:
        return use([](Colour a, Colour b) {
            // The fourth power makes the upper colour fade quickly as the lower one gains colour:
            // pure red has a colourfulness of about 0.44, which leaves a share of about 0.1.
            const float square = (1 - colourfulness(a)) * (1 - colourfulness(a));
            return mix(a, b, square * square);
        });
    case ColoursDominate:
        COLOUR(mix(a, b, std::sqrt(std::sqrt(colourfulness(a)))));
    case RedChannel:
        // The extra parentheses keep the commas within the braces from splitting the macro's
        // argument.
        COLOUR((Colour{b.r, a.g, a.b}));
    case GreenChannel:
        COLOUR((Colour{a.r, b.g, a.b}));
    case BlueChannel:
        COLOUR((Colour{a.r, a.g, b.b}));
    case NoRed:
        COLOUR((Colour{a.r, b.g, b.b}));
    case NoGreen:
        COLOUR((Colour{b.r, a.g, b.b}));
    case NoBlue:
        COLOUR((Colour{b.r, b.g, a.b}));
    default:
        // Normal comes here, and so does any number without a case.
        return use([](Colour, Colour b) { return b; });
    }
#undef CHANNEL
#undef COLOUR
}

template <typename Rule>
VECTORISED void blendRun(const ColourPlanes& below, const ColourPlanes& above, int count, float opacity, Rule rule)
{
    // __restrict and ivdep promise the compiler that the planes don't overlap; with overlapping
    // ones the vectorised loop could read values already replaced.
    const float* __restrict ar = below.r, * __restrict ag = below.g, * __restrict ab = below.b;
    float* __restrict br = above.r, * __restrict bg = above.g, * __restrict bb = above.b;
#pragma GCC ivdep
    for (int i = 0; i < count; ++i) {
        const Colour a = {ar[i], ag[i], ab[i]};
        Colour c = rule(a, Colour{br[i], bg[i], bb[i]});
        // Clamping has to come last: LinearDodge of 0.8 and 0.6 is 1.4, which at half opacity
        // mixes to 1.1 and ends at 1, while clamping first would give 0.9.
        c = clamp01(opacity < 1 ? mix(a, c, opacity) : c);
        br[i] = c.r, bg[i] = c.g, bb[i] = c.b;
    }
}

} // namespace

// Returns the rule's result unclamped, so channels may lie outside 0..1.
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
