/*
 * Computes what is shown about a fusion: how far the exposures reach, the weighting curve as a
 * drawing, and the mean brightness in false colours. The exposure ratio works on a range that
 * setExposureRange stores under a mutex, not on the series it is handed. The curve's parameters
 * come from one function, and the drawing uses its end values to stretch the curve over the full
 * height. The false colours go to the record's result buffer, replacing what is there.
 */
#include "fusion/merge/merge_views.h"

#include "core/colour.h"
#include "core/drawing/display_pixels.h"
#include "core/optional_result.h"
#include "core/params.h"
#include "core/vectorised.h"
#include "fusion/merge/merge.h"
#include "fusion/merge/photo_stack.h"

#include <array>
#include <cmath>
#include <mutex>

// ---- Exposure ratio

static std::mutex rangeMutex;
static ExposureRange exposureRange;

void setExposureRange(const ExposureRange& range)
{
    const std::lock_guard lock(rangeMutex);
    exposureRange = range;
}

float MP_calcExposureRatio(const SeriesFusionData&, float* low, float* high)
{
    std::unique_lock lock(rangeMutex);
    // Copied under the lock, so that the three values belong to the same call of setExposureRange.
    const ExposureRange range = exposureRange;
    lock.unlock();
    const float ratio = std::pow((range.reference - range.lowest) / (range.highest - range.lowest), 1.39f);
    tell(low, ratio);
    tell(high, 1);
    // A range of 0 to 1 with the reference 0.5 gives the ratio 0.38 and returns 2.62. The initial
    // range gives 0 and so returns 1; the comparison is false for NaN too.
    return ratio > 0 ? 1 / ratio : 1;
}

// ---- Weighting curve

static float sigmoid(float x, float steepness, float offset)
{
    return 1 / (offset * std::exp(-steepness * x) + 1);
}

void MP_calcWeightCurveParams(float value, float& steepness, float& offset, float& low, float& high)
{
    // From 0.1 at the middle of the slider to 0.8 at both ends. As it stays above 0 for 0..1,
    // `high` is larger than `low` and their difference can be a divisor.
    steepness = std::abs(value - 0.5f) * 2 * 0.7f + 0.1f;
    offset = 1.732f - 1.722f * value;
    low = sigmoid(-5, steepness, offset);
    high = sigmoid(5, steepness, offset);
}

int MP_UI_drawWeightCurve(uint32_t* image, int width, int height, int stride, float value)
{
    if (!image)
        return MP_ZEROPOINTER;
    constexpr uint32_t gridColour = displayGrey(128);
    const auto pixel = [&](int x, int y) -> uint32_t& { return image[ptrdiff_t(y) * stride + x]; };
    for (int y = 0; y < height; ++y)
        std::fill_n(image + ptrdiff_t(y) * stride, std::max(width, 0), backgroundPixel());
    // The scales below divide by width - 1, so smaller images keep the plain background.
    if (width < 2 || height < 2)
        return MP_SUCCESS;

    for (int i = 0; i <= 4; ++i) {
        const int row = int(float(height - 1) - float(height - 1) * float(i) * 0.25f);
        const int column = int(float(width - 1) * float(i) * 0.25f);
        for (int x = 0; x < width; x += 2)
            pixel(x, row) = gridColour;
        for (int y = 0; y < height; y += 2)
            pixel(column, y) = gridColour;
    }
    float steepness, offset, low, high;
    MP_calcWeightCurveParams(value, steepness, offset, low, high);
    for (int x = 0; x < width; ++x) {
        const float position = float(x) / float(width - 1) * 10 - 5;
        const float share = clamp01((sigmoid(position, steepness, offset) - low) / (high - low));
        const int grey = int(float(x) / float(width) * 255);
        // A share of 0 starts at `height` and paints nothing; a share of 1 starts at row 0 and
        // fills the column.
        for (int y = height - int(share * float(height)); y < height; ++y)
            pixel(x, y) = displayGrey(grey);
    }
    return MP_SUCCESS;
}

// ---- Mean brightness

static std::array<uint16_t, 3> falseColour(int level)
{
    constexpr Colour colours[] = {{1, 0, 1}, {0, 0, 1}, {0, 1, 1}, {0, 1, 0}, {1, 1, 0}, {1, 0, 0}};
    const float position = float(level) / 256 * 5;
    // Levels stay below 256, so the step is at most 4 and step + 1 still lies in the table. Level
    // 128 gives 2.5, halfway between cyan and green.
    const int step = int(position);
    const float share = position - float(step);
    const Colour colour = share * colours[step + 1] + (1 - share) * colours[step];
    return {uint16_t(colour.r * 65535), uint16_t(colour.g * 65535), uint16_t(colour.b * 65535)};
}

void MP_calcFalseColorMeanRows(const SeriesFusionData& data, int first, int end)
{
    const int photos =
        int(std::count_if(std::begin(data.images), std::end(data.images), [](auto* p) { return p; }));
    if (!data.result || photos == 0)
        return;
    std::array<std::array<uint16_t, 3>, 256> colours;
    for (int level = 0; level < 256; ++level)
        colours[level] = falseColour(level);

    forBlocks(data, first, end, [&](size_t at, int count) {
        int sum[runLength] = {};
        for (const uint16_t* image : data.images)
            for (int i = 0; image && i < count; ++i)
                sum[i] += image[3 * (at + i)] + image[3 * (at + i) + 1] + image[3 * (at + i) + 2];
        for (int i = 0; i < count; ++i) {
            // Dividing by the photos becomes a multiplication. Three photos of 40000 give 120000,
            // then 468 * 21845 >> 16 = 155. Dropping 8 bits first keeps the product within an int,
            // even with 500 photos.
            const int level = std::min(((sum[i] / 3) >> 8) * (65536 / photos) >> 16, 255);
            std::copy_n(colours[level].data(), 3, data.result + 3 * (at + i));
        }
    });
}
