// Makes the weights that the photos have in a pixel comparable, before they are smoothed and mixed.

#include "core/settings.h"
#include "core/vectorised.h"
#include "fusion/merge/photo_stack.h"

namespace {

// The weight maps that exist, packed without gaps, so an index here need not be the photo's slot
// in the series. Entries from `count` on are not set.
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
    // A pass of its own, because the weights are overwritten in place and the largest must be
    // known before.
    for (int k = 0; k < maps.count; ++k) {
        uint16_t* weight = maps.map[k] + at;
        // Where all weights are 0 they all equal the largest, but just the fallback passes its
        // limit and gets 65535.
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
    // Weights 300 and 100 give the factor 41943 and become 49151 and 16383. With the sum 0 the
    // factor is 0 and the weights stay 0. A sum of 1 would give 65536, which the cap keeps from
    // wrapping to 0.
    for (int i = 0; i < count; ++i)
        factor[i] = sum[i] > 0 ? int(double(1 << 24) / sum[i]) : 0;

    // The factor becomes 0 once the sum exceeds 1 << 24. 256 maps of 65535 stay just below that,
    // so the slower division is left to longer series.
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
    // A single map keeps its weights as they are.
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
