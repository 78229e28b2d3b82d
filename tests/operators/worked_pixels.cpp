/*
 * Runs operators on a fixed test photo and compares single pixels with values worked out
 * beforehand. For each table row it fills the texture slots, adds full opacity to the controls,
 * runs the operator through the dispatcher and then frees the textures, so that no row sees those
 * of the one before. Seed, preview scale and luminance weights are fixed because the expected
 * numbers depend on them.
 */
#include "worked_pixels.h"
#include "core/random_numbers.h"
#include "core/start_up.h"

#include "core/dispatcher.h"
#include "core/settings.h"
#include "core/texture_table.h"
#include "operators/textures/library.h"

#include <gtest/gtest.h>

static void setTextures(const WorkedPixels::Textures& textures)
{
    for (int slot = textures.firstSlot; slot < textures.firstSlot + textures.count; ++slot) {
        const Picture picture = randomPicture(textures.width, textures.height, uint32_t(slot));
        // The slot has to be allocated before its data can be filled. A pixel takes 6 bytes at 16
        // bits and 3 at 8 bits, where 0xABCD becomes 0xAB.
        MP_UI_AllocTexture(slot, picture.width, picture.height, 3 * textures.bits / 8, ColourTexture);
        if (textures.bits == 16)
            std::ranges::copy(picture.pixels, static_cast<uint16_t*>(MP_getTextureData(slot)));
        else
            std::ranges::transform(picture.pixels, static_cast<uint8_t*>(MP_getTextureData(slot)),
                                   [](uint16_t value) { return uint8_t(value >> 8); });
    }
}

void checkWorkedPixels(const std::vector<WorkedPixels>& table)
{
    MP_UI_Init("", 8);
    MP_UI_SetTimingLog(0);
    MP_setRandomSeed(0x7f3dcb49); // as at the start of the program: the film grain follows it
    const Picture photo = testPhoto(160, 120), depthMap = testDepthMap(160, 120);
    for (const WorkedPixels& row : table) {
        std::ranges::for_each(row.textures, setTextures);
        Rows rows = row.controls;
        rows.push_back(fullOpacity);
        MP_Params params = operatorParams(rows, &depthMap);
        params.previewscalingfactor = 0.8f;
        params.lumr = 0.299f;
        params.lumg = 0.587f;
        params.lumb = 0.114f;

        Picture picture = photo;
        // The operator works in place on a copy, so photo stays intact for the next row.
        uint16_t* const pixels = picture.pixels.data();
        const std::string name = std::string("MP_calcPixel") + row.name;
        EXPECT_EQ(0, OpenCLManager::instance()->executeKernel(
                         {name.c_str(), photo.width, photo.height, pixels, pixels, params}))
            << row.name;
        for (const auto& [x, y, red, green, blue] : row.pixels) {
            const uint16_t* const is = pixels + (y * photo.width + x) * 3;
            EXPECT_LE(std::max({std::abs(is[0] - red), std::abs(is[1] - green), std::abs(is[2] - blue)}),
                      row.tolerance)
                << row.name << " at " << x << ", " << y << " gives (" << is[0] << ", " << is[1] << ", " << is[2]
                << "), not (" << red << ", " << green << ", " << blue << ")";
        }
        FreeAllTextures();
    }
}
