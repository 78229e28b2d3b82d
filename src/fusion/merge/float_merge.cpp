/*
 * Merges the photos into a float bitmap by their weights, then stretches the brightness to begin
 * at 0 and applies the display gamma. The first run over the rows writes the mix straight into the
 * bitmap and gathers its range; the second one changes these values in place. It can start only
 * when the first is done, since it needs the range of all rows from `first` to `end`. mixBlock
 * does the mixing for a short run of pixels, so its buffers fit on the stack.
 */
#include "fusion/merge/float_merge.h"

#include "core/progress_share.h"
#include "core/settings.h"
#include "core/tone_tables.h"
#include "core/vectorised.h"
#include "fusion/merge/photo_stack.h"

#include <cmath>
#include <FreeImage.h>
#include <mutex>

namespace {

struct Range
{
    // Starts with low above high, so the first value sets both, and a range without values fails
    // the test for high > low.
    float low = 100000, high = 0;

    void add(float value)
    {
        low = std::min(low, value);
        high = std::max(high, value);
    }
};

VECTORISED void addPhoto(const uint16_t* __restrict picture, const float* __restrict weights,
                         const float* __restrict inverse, int count, float* __restrict mix)
{
    for (int i = 0; i < count; ++i)
        for (int c = 0; c < 3; ++c)
            mix[3 * i + c] += float(picture[3 * i + c]) / 65535 * (inverse[i] * weights[i]);
}

void mixBlock(const PhotoStack& photos, size_t at, int count, const int16_t* manualCurve, float* mix)
{
    int whole[runLength];
    float weights[runLength], inverse[runLength] = {};
    const auto read = [&](int photo) {
        readWeights(photos[photo], at, count, manualCurve, whole);
        // The lower limit keeps a pixel that has no weight in any photo from a sum of 0, by which
        // it would be divided.
        for (int i = 0; i < count; ++i)
            weights[i] = float(std::max(whole[i], leastShare)) / 65535;
    };
    // The weights are read twice, first for their sum and then for the mix, so that only one
    // photo's weights are held at a time.
    for (int k = 0; k < photos.size(); ++k) {
        read(k);
        for (int i = 0; i < count; ++i)
            inverse[i] += weights[i];
    }
    // Makes the shares add up to 1: weights of 0.2 and 0.6 give 1.25, and so shares of 0.25 and
    // 0.75.
    for (int i = 0; i < count; ++i)
        inverse[i] = 1 / inverse[i];
    std::fill_n(mix, 3 * count, 0.0f);
    for (int k = 0; k < photos.size(); ++k) {
        read(k);
        addPhoto(photos[k].picture + 3 * at, weights, inverse, count, mix);
    }
}

} // namespace

// Does nothing and returns 0 without a bitmap; -1 means a bitmap of another type or size, or one
// without pixels.
int MP_fuseExposuresToFloat(const SeriesFusionData& data, int first, int end, int progressId)
{
    FIBITMAP* const bitmap = data.floatBitmap;
    if (!bitmap)
        return 0;
    if (FreeImage_GetImageType(bitmap) != FIT_RGBF || !FreeImage_GetBits(bitmap) ||
        int(FreeImage_GetWidth(bitmap)) != data.width || int(FreeImage_GetHeight(bitmap)) != data.height)
        return -1;
    first = std::max(first, 0);
    end = std::min(end, data.height);
    // Bitmaps begin with their lowest row.
    const auto bitmapRow = [&](int y) {
        return reinterpret_cast<float*>(FreeImage_GetScanLine(bitmap, data.height - 1 - y));
    };
    // work(y) for all rows; `from` is the progress at the first one.
    const auto forAllRows = [&](float from, const auto& work) {
        constexpr int stripe = 128;
        for (int y = first; y < end;) {
            reportCoreProgress(progressId, from + float(y) / float(data.height) * 0.4f);
            // Stripes end at multiples of 128, wherever the work begins: from row 100 the first
            // one ends before row 128. Progress is reported between them, outside the parallel
            // part.
            const int stop = std::min(y / stripe * stripe + stripe, end);
            forEachRow(data.width, stop - y, [&](int row) { work(y + row); });
            y = stop;
        }
    };

    const PhotoStack photos(data);
    const auto manualCurve = MP_signedCurveTable();
    Range range;
    std::mutex mutex;
    forAllRows(0, [&](int y) {
        float* const row = bitmapRow(y);
        // Each row gathers its own range and takes the lock just once, at its end.
        Range ofRow;
        for (int x = 0; x < data.width; x += runLength) {
            const int count = std::min(runLength, data.width - x);
            float* const mix = row + 3 * size_t(x);
            mixBlock(photos, size_t(y) * data.width + x, count, manualCurve->data(), mix);
            // The range is that of the mean of the three colours, so a single colour may lie
            // outside it.
            for (int i = 0; i < 3 * count; i += 3)
                ofRow.add((mix[i] + mix[i + 1] + mix[i + 2]) / 3);
        }
        const std::lock_guard lock(mutex);
        range.add(ofRow.low);
        range.add(ofRow.high);
    });
    reportCoreProgress(progressId, 0.25f);

    // An even picture has no range to stretch.
    if (!(range.high > range.low))
        range = {0, 1};
    const float scale = 1 / (range.high - range.low), gamma = MP_UI_GetDisplayGamma();
    forAllRows(0.4f, [&](int y) {
        float* const row = bitmapRow(y);
        // A colour below the lowest mean would be negative here, and pow gives NaN for that with a
        // broken exponent. Colours above the highest mean are not cut and end up above 1.
        for (int i = 0; i < 3 * data.width; ++i)
            row[i] = std::pow(std::max((row[i] - range.low) * scale, 0.0f), gamma);
    });
    reportCoreProgress(progressId, 0.8f);
    return 0;
}
