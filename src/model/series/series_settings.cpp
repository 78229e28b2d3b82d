#include "model/series/series_settings.h"

LuminanceWeights chosenWeights(const LuminanceSettings& settings, const uint16_t* picture, int width, int height)
{
    if (settings.automatic && picture)
        return autoLuminanceWeights(picture, width, height);
    const float sum = settings.red + settings.green + settings.blue;
    return sum > 0 ? LuminanceWeights{settings.red / sum, settings.green / sum, settings.blue / sum}
                   : LuminanceWeights{};
}

void applyLuminance(const LuminanceSettings& settings, const uint16_t* picture, int width, int height)
{
    setLuminanceWeights(chosenWeights(settings, picture, width, height));
}
