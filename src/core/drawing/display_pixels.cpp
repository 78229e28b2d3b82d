/*
 * Supplies the screen renderers with the opaque background pixel and the table for the current
 * display gamma.
 */
#include "core/drawing/display_pixels.h"

#include "core/kept_tables.h"
#include "core/settings.h"
#include "core/tone_tables.h"

uint32_t backgroundPixel()
{
    return opaqueBlack | MP_UI_GetBackgroundColor();
}

GammaTable displayGammaTable()
{
    static KeptTables<float, std::vector<uint16_t>> kept(2);
    const float gamma = MP_UI_GetDisplayGamma();
    return kept.get(gamma, [=] {
        // With a gamma of 2, entry 32768 becomes about 16384.
        return tableOfChannels<uint16_t>([=](int i) { return float(std::pow(i / 65535.0, gamma)) * 65535; });
    });
}
