/*
 * Turns the toning settings into sepia calls that tint the picture by brightness. colourToning()
 * makes one step, or none without a valid style. When that step runs, toningCalls() derives a tone
 * and its opposite from the hue, normalizes both and scales the chosen style's strengths by the
 * opacity.
 */
#include "postprocessing/run/colour_toning.h"

#include "core/colour.h"

static void store(Colour colour, float* red, float* green, float* blue)
{
    if (red)
        *red = colour.r;
    if (green)
        *green = colour.g;
    if (blue)
        *blue = colour.b;
}

static Colour toneOf(float hue)
{
    constexpr Colour sectors[] = {{1, 0.1f, 0.1f}, {1, 1, 0.1f},    {0.1f, 1, 0.1f},
                                  {0.1f, 1, 1},    {0.1f, 0.1f, 1}, {1, 0.1f, 1}}; // red, yellow .. magenta
    // Hue 0.25 gives 1.5: sector 1, so yellow and green are mixed at 0.5. The remainders by 6 let
    // magenta run back into red and make hue 1 the same as hue 0.
    const int sector = int(hue * 6);
    return mix(sectors[sector % 6], sectors[(sector + 1) % 6], hue * 6 - float(sector));
}

void getColorTonePair(float hue, float* red, float* green, float* blue, float* oppositeRed, float* oppositeGreen,
                      float* oppositeBlue)
{
    // Hues go round in a circle: 0.75 gives 1.25, which becomes 0.25.
    const float opposite = hue + 0.5f;
    store(toneOf(hue), red, green, blue);
    store(toneOf(opposite > 1 ? opposite - 1 : opposite), oppositeRed, oppositeGreen, oppositeBlue);
}

void powerNormalizeColor(float red, float green, float blue, float saturation, float* newRed, float* newGreen,
                         float* newBlue)
{
    // At saturation 0 the power of 0.01 lifts even a channel of 0.1 to about 0.98, so the colour
    // is nearly grey. The lower bound of the length below keeps black from being divided by 0.
    const float power = saturation + 0.01f;
    const Colour colour{std::pow(red, power), std::pow(green, power), std::pow(blue, power)};
    store(colour / std::max(std::sqrt(dot(colour, colour)), 0.001f), newRed, newGreen, newBlue);
}

static std::vector<StepCall> toningCalls(const FinishingSettings& settings, float scaling)
{
    Colour tone, opposite;
    getColorTonePair(settings.toneHue, &tone.r, &tone.g, &tone.b, &opposite.r, &opposite.g, &opposite.b);
    for (Colour* colour : {&tone, &opposite}) {
        auto& [red, green, blue] = *colour;
        powerNormalizeColor(red, green, blue, settings.toneSaturation, &red, &green, &blue);
    }

    // How much of each colour the tones get, from shadows to lights.
    struct Style
    {
        std::array<float, 6> opposite, tone;
    };
    constexpr std::array<float, 6> none{};
    constexpr Style styles[] = {
        {none, {1, 1, 1, 1, 1, 1}},
        {none, {1, 0.9f, 0.7f, 0.3f, 0.1f, 0}},
        {none, {0, 0.1f, 0.3f, 0.7f, 0.9f, 1}},
        {none, {0, 0.5f, 0.9f, 0.9f, 0.5f, 0}},
        {{1, 0.9f, 0.7f, 0.3f, 0.1f, 0}, {0, 0.35f, 0.6f, 0.75f, 0.9f, 1}},
        {{1, 0.6f, 0.2f, 0.05f, 0.02f, 0}, {0, 0.05f, 0.1f, 0.3f, 0.8f, 1}},
        {{1, 0.9f, 0.65f, 0.36f, 0.09f, 0}, {0, 0.09f, 0.36f, 0.65f, 0.9f, 1}},
        {{1, 0.8f, 0.1f, 0.1f, 0.8f, 1}, {0, 0.14f, 0.85f, 0.85f, 0.14f, 0}},
    };
    // The types count from 1. colourToning() lets only 1 to 8 through, which are the rows of this
    // table.
    const Style& style = styles[settings.toneType - 1];
    std::vector<StepCall> calls;
    const auto add = [&](std::array<float, 6> strengths, Colour colour) {
        if (strengths == none)
            return;
        for (float& strength : strengths)
            strength *= settings.toneOpacity;
        calls.emplace_back("MP_calcPixelSepia", scaling,
                           controls::Sepia{curveOfHeights(strengths), {0, 0, colour.r, colour.g, colour.b}});
    };
    // The opposite goes first, so the main tone works on a picture that already has it. The first
    // four styles have no opposite and make a single call.
    add(style.opposite, opposite);
    add(style.tone, tone);
    return calls;
}

std::vector<ChainStep> colourToning(const FinishingSettings& settings, float scaling)
{
    if (settings.toneType < 1 || settings.toneType > 8)
        return {};
    // The scaling isn't part of this, because the run's first fingerprint covers it. The step runs
    // later, so it holds copies of the settings and the scaling.
    const size_t inputs =
        fingerprint(size_t(settings.toneType), {settings.toneHue, settings.toneOpacity, settings.toneSaturation});
    return {{dockText("Farbtonungen"), nullptr, {}, inputs, [=](RunPicture&) {
                 return toningCalls(settings, scaling);
             }}};
}
