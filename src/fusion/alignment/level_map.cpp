/*
 * Sorts pixels into brightness bands whose limits come from the photo's own histogram, blurs the
 * band numbers, and counts where two such maps agree. buildLevelMap() takes the limits from the
 * sparse grid of countBrightness(), and mapRow() then applies them to all pixels. The ratio
 * functions take finished maps, so a reference must have been built with the same bands and the
 * same blur as the map held against it.
 */
#include "fusion/alignment/level_map.h"

#include "core/row_bands.h"
#include "core/vectorised.h"
#include "fusion/alignment/brightness.h"

#include <algorithm>
#include <array>
#include <atomic>
#include <span>

namespace {

// The band of a pixel is the number of cuts that its brightness reaches.
VECTORISED void mapRow(const uint16_t* __restrict image, uint8_t* __restrict map, int w, Brightness brightness,
                       std::span<const int16_t> cuts)
{
    // Brightness goes up to 16383, so 16 bits with a sign are enough.
    int16_t value[runLength], band[runLength];
    for (int x0 = 0; x0 < w; x0 += runLength) {
        const int count = std::min(runLength, w - x0);
        const uint16_t* pixel = image + ptrdiff_t(x0) * 3;
        for (int i = 0; i < count; ++i)
            value[i] = int16_t(brightness(pixel + 3 * i));
        // With cuts at 100, 400 and 700, a brightness of 400 reaches two of them and falls in band
        // 2.
        std::fill_n(band, runLength, int16_t(0));
        for (const int16_t cut : cuts)
            for (int i = 0; i < runLength; ++i)
                band[i] = int16_t(band[i] + (value[i] >= cut));
        for (int i = 0; i < count; ++i)
            map[x0 + i] = uint8_t(band[i]);
    }
}

// A band ends where the given percentages of the pixels are reached.
void buildLevelMap(std::span<const int> percentages, const uint16_t* image, uint8_t* map, int w, int h, float* q17,
                   float* q50, float* q83)
{
    // A null picture or map counts as an empty one: no pixel is mapped, and the quantiles asked
    // for end at the top step.
    if (!image || !map)
        w = h = 0;
    w = std::max(w, 0);
    h = std::max(h, 0);
    const Brightness brightness;
    Histogram histogram{};
    const int64_t counted = countBrightness(image, w, h, brightness, histogram);

    // Room for the longest list of percentages, that of MP_calcLevelMap12().
    int16_t cuts[11];
    int step = 0, bands = 0;
    long long darker = histogram[0]; // pixels up to this step
    for (const int percentage : percentages) {
        // The step goes on from the last cut, so the percentages must rise. Of 160000 counted
        // pixels 17 % are 27200, and the search halts at the first step with more than that at or
        // below it. In a photo of a single brightness no cut lies above it, so every pixel gets
        // the highest band.
        while (step < brightnessSteps - 1 && darker <= counted * percentage / 100)
            darker += histogram[++step];
        const float quantile = step * (1.f / (brightnessSteps - 1));
        cuts[bands++] = int16_t(quantile * double(brightnessSteps - 1));
        for (const auto& [wanted, result] : {std::pair(17, q17), std::pair(50, q50), std::pair(83, q83)})
            if (percentage == wanted && result)
                *result = quantile;
    }
    forEachRow(w, h, [&](int y) {
        mapRow(image + ptrdiff_t(y) * w * 3, map + ptrdiff_t(y) * w, w, brightness, {cuts, size_t(bands)});
    });
}

VECTORISED void meanOfFour(const uint8_t* __restrict a, const uint8_t* __restrict b, const uint8_t* __restrict c,
                           const uint8_t* __restrict d, uint8_t* __restrict out, int count)
{
    for (int i = 0; i < count; ++i)
        out[i] = uint8_t((a[i] + b[i] + c[i] + d[i]) >> 2);
}

VECTORISED int countEqual(const uint8_t* __restrict a, const uint8_t* __restrict b, int count)
{
    int equal = 0;
    for (int i = 0; i < count; ++i)
        equal += a[i] == b[i];
    return equal;
}

} // namespace

void MP_calcLevelMap(const uint16_t* image, uint8_t* map, int w, int h, float* q17, float* q50, float* q83)
{
    buildLevelMap(std::array{17, 33, 50, 66, 83}, image, map, w, h, q17, q50, q83);
}

void MP_calcLevelMap4(const uint16_t* image, uint8_t* map, int w, int h, float* q17, float* q50, float* q83)
{
    buildLevelMap(std::array{17, 50, 83}, image, map, w, h, q17, q50, q83);
}

void MP_calcLevelMap12(const uint16_t* image, uint8_t* map, int w, int h, float* q17, float* q50, float* q83)
{
    buildLevelMap(std::array{8, 17, 25, 33, 42, 50, 58, 66, 74, 83, 92}, image, map, w, h, q17, q50, q83);
}

void MP_blurLevelMap(int radius, int w, int h, uint8_t* map, uint8_t* temp)
{
    // A picture one pixel wide ends up with radius 0 and stays unblurred.
    radius = std::min(radius, w - 1);
    if (radius <= 0 || h <= 0 || !map || !temp)
        return;
    // Dividing by the number of values is done as a multiplication in 20-bit fixed point. For
    // radius 2 the share is 262144, and a sum of 13 gives 3, just as meanOfFour() gets by its
    // shift.
    const auto mean = [radius, share = (1u << 20) / (2u * radius)](auto valueAt) {
        uint32_t sum = 0;
        for (int i = 1 - radius; i <= radius; ++i)
            sum += valueAt(i);
        return uint8_t(sum * uint64_t(share) >> 20);
    };
    const bool fast = radius == 2 && w > 4; // what every caller asks for

    forEachRow(w, h, [&](int y) {
        const uint8_t* in = map + ptrdiff_t(y) * w;
        uint8_t* out = temp + ptrdiff_t(y) * w;
        const auto inRow = [&](int x) { return mean([&](int i) { return in[std::clamp(x + i, 0, w - 1)]; }); };
        int x = 0;
        if (fast) {
            out[0] = inRow(0);
            // The window reaches from one before to two behind, so only columns 1 to w - 3 have
            // all four values. Column 0 and the last two need the clamping of inRow().
            meanOfFour(in, in + 1, in + 2, in + 3, out + 1, w - 3);
            x = w - 2;
        }
        for (; x < w; ++x)
            out[x] = inRow(x);
    });
    // This pass may start only when the first has filled `temp`, because each row is built from
    // rows above and below it.
    forEachRow(w, h, [&](int y) {
        uint8_t* out = map + ptrdiff_t(y) * w;
        const auto row = [&](int i) { return temp + ptrdiff_t(std::clamp(y + i, 0, h - 1)) * w; };
        if (fast)
            meanOfFour(row(-1), row(0), row(1), row(2), out, w);
        else
            for (int x = 0; x < w; ++x)
                out[x] = mean([&](int i) { return row(i)[x]; });
    });
}

void calcBlurredLevelMap(const uint16_t* image, int w, int h, uint8_t* map, uint8_t* temp)
{
    MP_calcLevelMap(image, map, w, h);
    MP_blurLevelMap(levelMapBlur, w, h, map, temp);
}

float MP_calcMapMatchRatio(const uint8_t* reference, const uint8_t* map, int w, int h)
{
    if (!reference || !map || w < 1 || h < 1)
        return 0;
    // Each band counts for itself and adds its sum once, so threads seldom meet here.
    std::atomic<long long> equal = 0;
    forRows((h + 3) / 4,
            [&](int first, int end) {
                int count = 0;
                for (int row = first; row < end; ++row)
                    for (ptrdiff_t at = ptrdiff_t(row) * 4 * w, last = at + w; at < last; at += 4)
                        count += reference[at] == map[at];
                equal += count;
            },
            w / 4);
    return float(equal / (double(w) * h / 16));
}

float MP_calcMapMatchRatioFull(const uint8_t* reference, const uint8_t* map, int w, int h)
{
    if (!reference || !map || w < 1 || h < 1)
        return 0;
    std::atomic<long long> equal = 0;
    forEachRow(w, h, [&](int y) { equal += countEqual(reference + ptrdiff_t(y) * w, map + ptrdiff_t(y) * w, w); });
    return float(equal / (double(w) * h));
}

float MP_compareLevelMaps(const uint8_t* reference, uint8_t* temp, uint8_t* map, const uint16_t* image, int w,
                          int h)
{
    // Only the image's map is built here; `reference` has to be blurred already. Afterwards `map`
    // holds the image's blurred map.
    calcBlurredLevelMap(image, w, h, map, temp);
    return MP_calcMapMatchRatioFull(reference, map, w, h);
}
