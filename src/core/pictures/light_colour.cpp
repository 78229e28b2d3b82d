/*
 * Turns a temperature, or a picture's mean colour when the temperature is negative, into one
 * squared factor for each channel.
 */
#include "core/pictures/light_colour.h"

#include "core/float_math.h"
#include "core/optional_result.h"
#include "core/pictures/image_statistics.h"

// Curves fitted to the 8-bit colours of a black body.
void MP_calcColorTemperatureGains(float kelvin, float* red, float* green, float* blue)
{
    const float a = std::pow(kelvin, -1.5f), l = std::log(kelvin);
    const auto gain = [](float value) {
        // Cut to 0..255 before squaring, so a curve that leaves the range can't yield a factor
        // above 1. Blue at 6500 comes to about 256.2, which is cut to 255 and gives 1.
        const float share = MP_clampf(value, 0, 255) / 255;
        return share * share;
    };
    tell(red, gain(kelvin >= 800 ? 56100000 * a + 148 : 36.09f * l - 2204));
    tell(green, gain(kelvin > 6500 ? 35200000 * a + 184 : 100.04f * l - 623.6f));
    tell(blue, gain(194.18f * l - 1448.6f));
}

void MP_GetWhiteValue(float kelvin, float width, float height, const uint16_t* picture, float* red, float* green,
                      float* blue)
{
    if (kelvin >= 0)
        return MP_calcColorTemperatureGains(kelvin, red, green, blue);
    float means[3];
    MP_calcMeanColor(width, height, picture, &means[0], &means[1], &means[2]);
    tell(red, means[0] * means[0]);
    tell(green, means[1] * means[1]);
    tell(blue, means[2] * means[2]);
}
