/*
 * Has the luminance weights worked out from the picture if asked, else takes the given ones, also
 * without a picture.
 */
#include "model/series_settings.h"

#include "core/luminance_weights.h"

void applyLuminance(const LuminanceSettings& settings, const uint16_t* picture, int width, int height)
{
    if (settings.automatic && picture)
        MP_calcAutoLuminanceWeights(picture, width, height, 1);
    else
        MP_UI_SetLuminanceWeights(settings.red, settings.green, settings.blue);
}
