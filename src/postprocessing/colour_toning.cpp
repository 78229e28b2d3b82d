/*
 * Tints the picture with a hue and, in some styles, with the opposite hue as well. colourToning()
 * checks the style and wraps the work in a step, which calls toningCalls() when it is run. There
 * both colours are derived from the hue, adjusted for saturation and brought to unit length, and
 * each one in use becomes a kernel call with a strength curve over the brightness.
 */
#include "postprocessing/colour_toning.h"

#include <algorithm>
#include <cmath>

using Colour = std::array<float, 3>;

// Null pointers are allowed for channels that the caller doesn't want.
static void store(const Colour& colour, float* red, float* green, float* blue)
{
    float* const places[] = {red, green, blue};
    for (size_t i = 0; i < 3; ++i)
        if (places[i])
            *places[i] = colour[i];
}

static Colour toneOf(float hue)
{
    constexpr Colour sectors[] = {{1, 0.1f, 0.1f}, {1, 1, 0.1f},    {0.1f, 1, 0.1f},
                                  {0.1f, 1, 1},    {0.1f, 0.1f, 1}, {1, 0.1f, 1}}; // red, yellow .. magenta
    const float place = hue * 6;
    // Blends two neighbouring corners of the colour circle. Hue 0.25 gives place 1.5, halfway from
    // yellow to green: 0.55, 1, 0.1. Hue 1 wraps round to red, but a negative hue would give a
    // negative index.
    const int sector = int(place);
    const float f = place - std::floor(place);
    const Colour &from = sectors[sector % 6], &to = sectors[(sector + 1) % 6];
    Colour tone;
    std::ranges::transform(from, to, tone.begin(), [f](float a, float b) { return f * b + (1 - f) * a; });
    return tone;
}

void getColorTonePair(float hue, float* red, float* green, float* blue, float* oppositeRed, float* oppositeGreen,
                      float* oppositeBlue)
{
    // Half a turn further, brought back below 1 where needed: 0.75 gives 1.25 and then 0.25.
    const float opposite = hue + 0.5f;
    store(toneOf(hue), red, green, blue);
    store(toneOf(opposite > 1 ? opposite - 1 : opposite), oppositeRed, oppositeGreen, oppositeBlue);
}

void powerNormalizeColor(float red, float green, float blue, float saturation, float* newRed, float* newGreen,
                         float* newBlue)
{
    Colour colour = {red, green, blue};
    float squares = 0;
    for (float& channel : colour) {
        // The exponent pulls the channels apart. At saturation 0 it is 0.01, which lifts 0.1 to
        // about 0.98 and leaves almost grey; at 1 the colour hardly changes.
        channel = std::pow(channel, saturation + 0.01f);
        squares += channel * channel;
    }
    // The lower limit of the divisor keeps black at 0 instead of dividing by zero.
    for (float& channel : colour)
        channel /= std::max(std::sqrt(squares), 0.001f);
    store(colour, newRed, newGreen, newBlue);
}

static std::vector<StepCall> toningCalls(const FinishingSettings& settings, float scaling)
{
    Colour tone, opposite;
    getColorTonePair(settings.toneHue, &tone[0], &tone[1], &tone[2], &opposite[0], &opposite[1], &opposite[2]);
    for (Colour* colour : {&tone, &opposite}) {
        auto& [red, green, blue] = *colour;
        // Reading and writing the same variables works because the inputs are passed by value.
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
    // Relies on the range check in colourToning(). Types 1 to 4 have no strengths for the opposite
    // colour and yield one call, types 5 to 8 yield two.
    const Style& style = styles[settings.toneType - 1];
    std::vector<StepCall> calls;
    const auto add = [&](std::array<float, 6> strengths, const Colour& colour) {
        // Tested before the opacity is applied, so an opacity of 0 still produces the call.
        if (strengths == none)
            return;
        for (float& strength : strengths)
            strength *= settings.toneOpacity;
        calls.emplace_back("MP_calcPixelSepia", scaling,
                           Rows{curveOfHeights(strengths), {0, 0, colour[0], colour[1], colour[2]}, fullOpacity});
    };
    add(style.opposite, opposite);
    add(style.tone, tone);
    return calls;
}

std::vector<ChainStep> colourToning(const FinishingSettings& settings, float scaling)
{
    if (settings.toneType < 1 || settings.toneType > 8)
        return {};
    const size_t inputs =
        fingerprint(size_t(settings.toneType), {settings.toneHue, settings.toneOpacity, settings.toneSaturation});
    // The step keeps its own copies of the settings and the scaling, so it can run after the
    // caller's are gone.
    return {{dockText("Farbtonungen"), nullptr, {}, inputs, [=](const PictureView&) {
                 return toningCalls(settings, scaling);
             }}};
}
