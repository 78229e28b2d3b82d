/*
 * Mixes the photos of a series into one 16-bit picture, weighting each photo pixel by pixel. Work
 * goes block by block: a first pass over the photos sums their weights and notes the heaviest, the
 * sum is turned into a fixed-point inverse, and a second pass adds every photo's share. What
 * integer rounding leaves over goes to the heaviest photo. The temporary arrays belong to one
 * block, so blocks can run in parallel.
 */
#include "fusion/merge/merge.h"

#include "core/tone_tables.h"
#include "core/vectorised.h"
#include "fusion/merge/photo_stack.h"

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
        // An unpainted pixel has the manual value 0, which is entry 32768 of the curve, so the
        // whole block shares one addend and needs no table look-ups.
        const int unpainted = 2 * manualCurve[32768];
        for (int i = 0; i < count; ++i)
            weights[i] = photo.weights[at + i] + unpainted;
    }
}

// A share is weight / sum. In whole numbers, one division serves for all photos of a pixel: the inverse of the sum
// is multiplied by each weight, both halved so that the product fits.
constexpr int shareBits = 13; // the shares of a pixel add up to 1 << shareBits

VECTORISED static void addShares(const uint16_t* __restrict picture, const int* __restrict weights,
                                 const int* __restrict inverse, int count, int* __restrict missing,
                                 int* __restrict mix)
{
    alignas(64) int share[3 * runLength];
    for (int i = 0; i < count; ++i) {
        // Weights 30000 and 10000 have the sum 40000 and the inverse 13421, which gives shares of
        // 6143 and 2047; the missing 2 of 8192 go to the first photo. The product stays within 1
        // << 28.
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
        // This must come before `most` is raised. Each weight is at least leastShare and `most`
        // starts at 0, so the first photo sets `heaviest`, which needs no start value; on a tie
        // the earlier photo stays.
        heaviest[i] = weight > most[i] ? photo : heaviest[i];
        most[i] = std::max(most[i], weight);
    }
}

VECTORISED static void invert(const int* __restrict sum, int count, int* __restrict inverse)
{
    for (int i = 0; i < count; ++i)
        inverse[i] = int(double(1 << 30) / sum[i]) >> 1;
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
        // Read a second time, as the shares need the sum over all photos and keeping every photo's
        // weights would take a far larger buffer.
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
