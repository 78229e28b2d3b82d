// The picture in the light of another lamp, or of another hour. Whole numbers: factors have 14 bits after the
// point, masks have 15.

#include "core/pictures/image_statistics.h"
#include "operators/frame/operator_call.h"

// What a light lacks is raised, what it has too much of is lowered.
static Channels correction(Colour light)
{
    const int mean = int(sum(light) / 3 * 16384) + 16384;
    return {mean - int(light.r * 16384), mean - int(light.g * 16384), mean - int(light.b * 16384)};
}

static Channels corrected(Channels c, Channels factor)
{
    const auto channel = [](int value, int factor) { return std::clamp((value * factor) >> 14, 0, 65535); };
    return {channel(c.r, factor.r), channel(c.g, factor.g), channel(c.b, factor.b)};
}

// Where the mask is 0, or nothing has changed, values stay as they are.
static Channels masked(Channels from, Channels to, int mask)
{
    const auto channel = [=](int from, int to) { return from + (((to - from) * mask + 16384) >> 15); };
    return {channel(from.r, to.r), channel(from.g, to.g), channel(from.b, to.b)};
}

static bool changesNothing(const MP_Params& params)
{
    return isNear(params, 0, whiteLight);
}

OPERATOR(ColorTemperature, .curve = 1, .geometry = 3, .neutral = changesNothing)
{
    const Channels factor = correction(lightColour(call.slider(0)));
    const ChannelWeights luminance = call.channelWeights();
    const Table mask = call.curve(1);
    return call.perPixel(
        [=](Channels c) { return masked(c, corrected(c, factor), int(mask[luminance(c)] * 32767)); });
}

// Brightness and colour of the daylight from midnight to midnight. The picture's contrast first follows its mean
// luminance, whatever the mask.
OPERATOR(Daytime, .curve = 1, .geometry = 3, .onlyCPU = true)
{
    static constexpr float brightness[] = {0,     0.08f, 0.15f, 0.3f,  0.55f, 0.7f,  0.8f,  0.86f, 0.92f,
                                           0.95f, 0.98f, 1.01f, 1,     0.98f, 0.95f, 0.91f, 0.86f, 0.8f,
                                           0.7f,  0.55f, 0.3f,  0.15f, 0.08f, 0,     0};
    static constexpr float warmth[] = {0.25f, 0.25f, 0.26f,   0.28f,   0.32f, 0.38f, 0.43f, 0.42f, 0.41f,
                                       0.38f, 0.36f, 0.3538f, 0.3538f, 0.36f, 0.38f, 0.41f, 0.43f, 0.45f,
                                       0.35f, 0.31f, 0.28f,   0.26f,   0.25f, 0.25f, 0.25f};
    const float time = clamp01(call.slider(0)) * 24 * 0.9999f;
    const int hour = int(time);
    const auto now = [=](const float* day) { return mix(day[hour], day[hour + 1], time - float(hour)); };

    const Channels factor = correction(lightColour(now(warmth)));
    const float mean = MP_UI_GetAverageLuminance(float(call.width), float(call.height), call.input);
    const Table light = powerTable(brightnessExponent(0.5f * now(brightness))),
                contrast = powerTable((mean - 0.5f) * 1.7f + 1);
    const ChannelWeights luminance = call.channelWeights();
    const Table mask = call.curve(1);
    return call.perPixel([=](Channels c) {
        const auto lookedUp = [](const Table& table, Channels c) {
            return Channels{toChannel(table[c.r]), toChannel(table[c.g]), toChannel(table[c.b])};
        };
        const Channels even = lookedUp(contrast, c);
        return masked(even, lookedUp(light, corrected(even, factor)), int(mask[luminance(even)] * 32767));
    });
}
