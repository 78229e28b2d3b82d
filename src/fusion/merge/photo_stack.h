#pragma once

// The photos of a series that take part in a fusion, one behind the other, read in blocks of pixels.

#include "core/row_bands.h"
#include "core/vectorised.h"
#include "fusion/merge/merge.h"

#include <algorithm>
#include <cstddef>

// No photo vanishes from a mix altogether, so that a pixel without weights is the plain mean.
constexpr int leastShare = 32;

struct StackedPhoto
{
    const uint16_t* picture;
    const uint16_t* weights;
    const int16_t* manual;
};

class PhotoStack
{
public:
    explicit PhotoStack(const SeriesFusionData& data)
    {
        for (int i = 0; i < maxFusedPhotos; ++i)
            if (data.images[i] && data.weightMaps[i] && data.manualMaps[i])
                m_photos[m_count++] = {data.images[i], data.weightMaps[i], data.manualMaps[i]};
    }
    int size() const { return m_count; }
    const StackedPhoto& operator[](int i) const { return m_photos[i]; }

private:
    StackedPhoto m_photos[maxFusedPhotos];
    int m_count = 0;
};

// The weight of a photo in `count` pixels from `at` on: the calculated one and twice what the user painted, as the
// curve of the manual weights corrects it.
void readWeights(const StackedPhoto& photo, size_t at, int count, const int16_t* manualCurve, int* weights);

// block(at, count) for the pixels of the rows first..end-1, on all cores.
template <typename Block> void forBlocks(const SeriesFusionData& data, int first, int end, const Block& block)
{
    first = std::max(first, 0);
    forRows(
        std::min(end, data.height) - first,
        [&](int from, int to) {
            const size_t stop = size_t(first + to) * data.width;
            for (size_t at = size_t(first + from) * data.width; at < stop; at += runLength)
                block(at, int(std::min(stop - at, size_t(runLength))));
        },
        data.width);
}
