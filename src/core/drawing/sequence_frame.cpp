/*
 * Renders one frame by taking the nearest source pixel for each display pixel, fading both photos
 * and their corrected weights by the same share, and then fading the result towards a view of the
 * weights. All values that the pixel rule uses are fixed before the rows start, and a row writes
 * only its own pixels, so rows do not depend on each other.
 */
#include "core/drawing/sequence_frame.h"

#include "core/drawing/display_pixels.h"
#include "core/params.h"
#include "core/row_bands.h"
#include "core/tone_tables.h"

#include <algorithm>

// A 16-bit channel of the checkerboard that shows through where a photo has no weight.
static int checkerboard(uint32_t background, int channel, int x, int y)
{
    // Channel 0 is red, the highest colour byte. A byte of 0x2e becomes 0x2e00, or 0x1700 in the
    // darker squares, which are 8 pixels wide.
    const int value = int(background >> (16 - 8 * channel) & 0xfe) << 8;
    return (x ^ y) & 8 ? value / 2 : value;
}

int MP_UI_renderSequenceFrame(int srcW, int srcH, const uint16_t* imageA, const uint16_t* weightA,
                              const int16_t* manualA, const uint16_t* imageB, const uint16_t* weightB,
                              const int16_t* manualB, int dstW, int dstH, uint32_t* dst, float blend, float overlay,
                              int mode, int blendOn)
{
    if (!imageA || !weightA || !manualA || !imageB || !weightB || !manualB || !dst)
        return MP_ZEROPOINTER;
    if (mode < WeightsAsTransparency || mode > WeightsBothWays || std::min({srcW, srcH, dstW, dstH}) < 1)
        return MP_SUCCESS;

    const int shareOfB = blendOn == 1 ? int(clamp01(blend) * 256) : blend < 0.5f ? 0 : 256;
    const int shareOfWeights = int(clamp01(overlay) * 255);
    const int transparentColumns = mode == WeightsAsTransparency ? dstW : mode == WeightsBothWays ? dstW / 2 : 0;
    const auto curve = MP_signedCurveTable();
    const CorrectedWeight a = {weightA, manualA, curve->data()}, b = {weightB, manualB, curve->data()};
    const uint32_t background = backgroundPixel();
    // From 6000 columns to 1500 the step is 4, so column 10 reads source column 40. The limit of
    // srcW - 1 below keeps a product that was rounded up inside the row.
    const float stepX = float(srcW) / float(dstW);

    const auto pixelAt = [&](int x, int y, size_t source) {
        const int weight = fade(a.at(source), b.at(source), shareOfB) >> 8;
        const auto channel = [&](int c) {
            const int value = fade(imageA[source * 3 + c], imageB[source * 3 + c], shareOfB);
            const int weighted = x < transparentColumns ? fade(checkerboard(background, c, x, y), value, weight)
                                                        : (weight * 3 / 2 * value) >> 8;
            // The limit is needed because the brightness view can exceed 16 bits: at weight 255
            // the factor is 382/256.
            return std::min(fade(value, weighted, shareOfWeights), 65535);
        };
        return toARGB(channel(0), channel(1), channel(2));
    };
    forEachRow(dstW, dstH, [&](int y) {
        const int row = nearestOf(srcH, y, dstH);
        for (int x = 0; x < dstW; ++x)
            dst[ptrdiff_t(y) * dstW + x] =
                pixelAt(x, y, size_t(row) * size_t(srcW) + size_t(std::min(int(stepX * float(x)), srcW - 1)));
    });
    return MP_SUCCESS;
}
