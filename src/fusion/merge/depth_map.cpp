/*
 * Writes for each pixel a grey value that tells which photo of the stack has the highest score
 * there.
 */
#include "core/vectorised.h"
#include "fusion/merge/photo_stack.h"

// The photo with the highest score, the first one among equals.
VECTORISED static void findNearest(const PhotoStack& photos, size_t at, int count, int* __restrict nearest)
{
    alignas(64) int best[runLength];
    // Runs backwards and lets an equal score win, which leaves the first photo among equals. The
    // last photo is taken without a comparison, as `best` holds nothing yet.
    for (int k = photos.size() - 1; k >= 0; --k) {
        const uint16_t* weights = photos[k].weights + at;
        const int16_t* manual = photos[k].manual + at;
        const bool isFirst = k == photos.size() - 1;
        for (int i = 0; i < count; ++i) {
            // Manual weights count twice: the largest, 32767, adds 65534 and so outweighs nearly
            // the full range of the weights.
            const int score = weights[i] + 2 * manual[i];
            const bool better = isFirst || score >= best[i];
            best[i] = better ? score : best[i];
            nearest[i] = better ? k : nearest[i];
        }
    }
}

void MP_createDepthMapRows(const SeriesFusionData& data, int first, int end, int invert)
{
    const PhotoStack photos(data);
    const int last = photos.size() - 1;
    if (!data.result || !data.depthMap || last < 0)
        return;
    uint16_t depth[maxFusedPhotos];
    for (int k = 0; k <= last; ++k) {
        // Three photos get 65535, 32767 and 0. A single one gets 0, and the lower limit of 1
        // avoids a division by 0.
        const int value = int((last - k) * double(65535 / float(std::max(last, 1))));
        depth[k] = uint16_t(invert ? 65535 - value : value);
    }
    forBlocks(data, first, end, [&](size_t at, int count) {
        int nearest[runLength];
        findNearest(photos, at, count, nearest);
        for (int i = 0; i < count; ++i)
            data.depthMap[at + i] = depth[nearest[i]];
    });
}
