#include "core/image_statistics.h"
#include "operators/frame/operator_call.h"

// What a light of this temperature lacks is raised, what it has too much of is lowered.
static Channels correction(float kelvin)
{
    float red, green, blue;   // of the light
    MP_calcColorTemperatureGains(kelvin, &red, &green, &blue);
    const int mean = int((red + green + blue) / 3 * 16384) + 16384;
    return {mean - int(red * 16384), mean - int(green * 16384), mean - int(blue * 16384)};
}

// Whole numbers: factors have 14 bits after the point, the mask has 15.
OPERATOR(ColorTemperature, .curve = 1, .geometry = 3,
         .neutral = [](const MP_Params& p) { return isNear(p, 0, 0.35385185f) && isZero(p, 2); })
{
    const Channels factor = correction(call.slider(0) * 15500 + 1000);
    const ChannelWeights luminance = call.channelWeights();
    const Table mask = call.curve(1);
    return call.perPixel([=](Channels c) {
        const int m = int(mask[luminance(c)] * 32767);
        const auto channel = [=](int value, int factor) {
            const int lit = std::clamp((factor * value) >> 14, 0, 65535);
            return ((32767 - m) * value + m * lit) >> 15;
        };
        return Channels {channel(c.r, factor.r), channel(c.g, factor.g), channel(c.b, factor.b)};
    });
}
