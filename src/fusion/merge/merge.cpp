#include "fusion/merge/merge.h"

#include "core/settings.h"
#include "core/tone_tables.h"
#include "core/vectorised.h"
#include "fusion/merge/photo_stack.h"

// ---- Normalising

namespace {

struct Maps
{
    uint16_t* map[maxFusedPhotos];
    int count = 0;
};

} // namespace

// All photos whose weight is the largest stay; below this weight nothing counts as sharp.
constexpr int leastSharpness = 255;

VECTORISED static void keepSharpest(const Maps& maps, int fallback, size_t at, int count)
{
    alignas(64) uint16_t most[runLength] = {};
    for (int k = 0; k < maps.count; ++k) {
        const uint16_t* weight = maps.map[k] + at;
        for (int i = 0; i < count; ++i)
            most[i] = std::max(most[i], weight[i]);
    }
    for (int k = 0; k < maps.count; ++k) {
        uint16_t* weight = maps.map[k] + at;
        const int least = k == fallback ? 0 : leastSharpness;
        for (int i = 0; i < count; ++i)
            weight[i] = weight[i] == most[i] && weight[i] >= least ? 65535 : 0;
    }
}

VECTORISED static void scaleToFullWeight(const Maps& maps, size_t at, int count)
{
    alignas(64) int sum[runLength] = {}, factor[runLength];
    for (int k = 0; k < maps.count; ++k) {
        const uint16_t* weight = maps.map[k] + at;
        for (int i = 0; i < count; ++i)
            sum[i] += weight[i];
    }
    for (int i = 0; i < count; ++i)
        factor[i] = sum[i] > 0 ? int(16777216.0 / sum[i]) : 0;

    const bool factorCanVanish = maps.count > 256;
    for (int k = 0; k < maps.count; ++k) {
        uint16_t* weight = maps.map[k] + at;
        if (factorCanVanish)
            for (int i = 0; i < count; ++i)
                weight[i] = uint16_t(factor[i] > 0 ? std::min(weight[i] * factor[i] >> 8, 65535)
                                                   : int(weight[i] * 65536.0 / std::max(sum[i], 1)));
        else
            for (int i = 0; i < count; ++i)
                weight[i] = uint16_t(std::min(weight[i] * factor[i] >> 8, 65535));
    }
}

void MP_normalizeWeightMapRows(const SeriesFusionData& data, int first, int end, int invert)
{
    Maps maps;
    for (uint16_t* map : data.weightMaps)
        if (map)
            maps.map[maps.count++] = map;
    if (maps.count < 2)
        return;
    const bool focusStack = MP_UI_GetFocusStackMode();
    forBlocks(data, first, end, [&](size_t at, int count) {
        if (focusStack)
            keepSharpest(maps, invert ? 0 : maps.count - 1, at, count);
        else
            scaleToFullWeight(maps, at, count);
    });
}

// ---- Mixing

VECTORISED static bool isPainted(const int16_t* manual, int count)
{
    int any = 0;
    for (int i = 0; i < count; ++i)
        any |= manual[i];
    return any;
}

VECTORISED void readWeights(const StackedPhoto& photo, size_t at, int count, const int16_t* manualCurve,
                            int* weights)
{
    const int16_t* manual = photo.manual + at;
    if (isPainted(manual, count)) {
        for (int i = 0; i < count; ++i)
            weights[i] = photo.weights[at + i] + 2 * manualCurve[manual[i] + 32768];
    } else {
        const int unpainted = 2 * manualCurve[32768];
        for (int i = 0; i < count; ++i)
            weights[i] = photo.weights[at + i] + unpainted;
    }
}

constexpr int shareBits = 13; // the shares of a pixel add up to 1 << shareBits

VECTORISED static void addShares(const uint16_t* __restrict picture, const int* __restrict weights,
                                 const int* __restrict inverse, int count, int* __restrict missing,
                                 int* __restrict mix)
{
    alignas(64) int share[3 * runLength];
    for (int i = 0; i < count; ++i) {
        const int s = (inverse[i] * (std::max(weights[i], leastShare) >> 1)) >> 15;
        missing[i] -= s;
        share[3 * i] = share[3 * i + 1] = share[3 * i + 2] = s;
    }
    for (int i = 0; i < 3 * count; ++i)
        mix[i] += picture[i] * share[i];
}

VECTORISED static void addWeights(const int* __restrict weights, int photo, int count, int* __restrict sum,
                                  int* __restrict most, int* __restrict heaviest)
{
    for (int i = 0; i < count; ++i) {
        const int weight = std::max(weights[i], leastShare);
        sum[i] += weight;
        heaviest[i] = weight > most[i] ? photo : heaviest[i];
        most[i] = std::max(most[i], weight);
    }
}

VECTORISED static void invert(const int* __restrict sum, int count, int* __restrict inverse)
{
    for (int i = 0; i < count; ++i)
        inverse[i] = int(1073741824.0 / sum[i]) >> 1;
}

static void mixBlock(const PhotoStack& photos, size_t at, int count, const int16_t* manualCurve, uint16_t* result)
{
    alignas(64) int weights[runLength], sum[runLength] = {}, most[runLength] = {}, heaviest[runLength];
    for (int k = 0; k < photos.size(); ++k) {
        readWeights(photos[k], at, count, manualCurve, weights);
        addWeights(weights, k, count, sum, most, heaviest);
    }
    alignas(64) int inverse[runLength], missing[runLength], mix[3 * runLength] = {};
    invert(sum, count, inverse);
    std::fill_n(missing, count, 1 << shareBits);
    for (int k = 0; k < photos.size(); ++k) {
        readWeights(photos[k], at, count, manualCurve, weights);
        addShares(photos[k].picture + 3 * at, weights, inverse, count, missing, mix);
    }
    // The shares were cut down to integers. The heaviest photo gets what is missing, so equal pixels stay as they
    // are.
    for (int i = 0; i < count; ++i) {
        const uint16_t* pixel = photos[heaviest[i]].picture + 3 * (at + i);
        for (int c = 0; c < 3; ++c)
            result[3 * (at + i) + c] = uint16_t((mix[3 * i + c] + pixel[c] * missing[i]) >> shareBits);
    }
}

void MP_fuseExposureRows(const SeriesFusionData& data, int first, int end)
{
    const PhotoStack photos(data);
    if (!data.result || photos.size() == 0)
        return;
    const auto manualCurve = MP_signedCurveTable();
    forBlocks(data, first, end,
              [&](size_t at, int count) { mixBlock(photos, at, count, manualCurve->data(), data.result); });
}

// ---- Scaling of maps

static int64_t wholePixels(float x)
{
    return x > -1e9f && x < 1e9f ? int64_t(x) : 0;
}

void MP_scaleMapRect(float dstWidth, float dstHeight, float dstStride, float srcWidth, float srcHeight, float x0,
                     float y0, float x1, float y1, const int16_t* src, int16_t* dst)
{
    if (!src || !dst || !(dstWidth > 0) || !(dstHeight > 0))
        return;
    const float stepX = (x1 - x0) / dstWidth, stepY = (y1 - y0) / dstHeight;
    const int64_t reachX = wholePixels(stepX * 0.5f), reachY = wholePixels(stepY * 0.5f);
    const int64_t width = wholePixels(srcWidth), height = wholePixels(srcHeight);
    const int columns = int(wholePixels(dstWidth));

    forEachRow(columns, int(wholePixels(dstHeight)), [&](int i) {
        int16_t* row = dst + i * wholePixels(dstStride);
        const int64_t y = wholePixels(y0) + wholePixels(stepY * float(i));
        const int64_t top = std::max<int64_t>(y - reachY, 0), bottom = std::min(y + reachY, height - 1);
        for (int j = 0; j < columns; ++j) {
            const int64_t x = wholePixels(x0) + wholePixels(stepX * float(j));
            const int64_t left = std::max<int64_t>(x - reachX, 0), right = std::min(x + reachX, width - 1);
            int64_t sum = 0;
            for (int64_t sy = top; sy <= bottom; ++sy)
                for (int64_t sx = left; sx <= right; ++sx)
                    sum += src[sy * width + sx];
            const int64_t count = std::max<int64_t>(right - left + 1, 0) * std::max<int64_t>(bottom - top + 1, 0);
            row[j] = count > 0 ? int16_t(float(sum) * (1 / float(count))) : 0;
        }
    });
}
