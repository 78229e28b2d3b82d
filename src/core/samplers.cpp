/*
 * Resamples 16-bit pictures with weights looked up in MP_zoomTable instead of taken straight from
 * the fraction. A row is filled in blocks: the two source rows are first mixed into a small
 * buffer, then each pixel mixes two columns of that buffer, which saves repeating the vertical
 * mix.
 */
#include "core/samplers.h"

#include "core/value_tables.h"
#include "core/vectorised.h"

using namespace sampling;

static Between zoomBetween(float x, int size)
{
    x = limited(x, size);
    const int first = int(x);
    // The fraction 0.5 reads entry 32767; on the last pixel both neighbours are the same.
    return {first, std::min(first + 1, size - 1), MP_zoomTable[int((x - float(first)) * 65535)]};
}

VECTORISED static void mixRows(const uint16_t* __restrict upper, const uint16_t* __restrict lower, int weight,
                               int count, uint16_t* __restrict mixed)
{
    for (int i = 0; i < count; ++i)
        mixed[i] = uint16_t(mixWhole(upper[i], lower[i], weight));
}

// All pixels of a row lie between the same two source rows, which are mixed once, as far as a block of pixels
// reaches.
template <bool insideOnly>
static void sampleRow(float x0, float step, float y, int w, int h, const uint16_t* src, uint16_t* dst)
{
    const auto position = [=](int i) { return x0 + float(i) * step; };
    const Between row = zoomBetween(y, h);
    uint16_t mixed[(runLength + 2) * 3];
    // At step 3 a block has runLength / 3 pixels, so the source columns it spans, with the extra
    // neighbour, fit into mixed.
    const int block = std::abs(step) > 1 ? std::max(int(runLength / std::abs(step)), 1) : runLength;
    for (int first = 0; first < w; first += block) {
        const int end = std::min(first + block, w);
        // Positions run in one direction, so the two ends bound the block; a negative step swaps
        // them.
        const int a = zoomBetween(position(first), w).first, b = zoomBetween(position(end - 1), w).first;
        const int left = std::min(a, b), right = std::min(std::max(a, b) + 1, w - 1);
        mixRows(sampling::pixel(src, left, row.first, w), sampling::pixel(src, left, row.second, w), row.weight,
                (right - left + 1) * 3, mixed);
        for (int i = first; i < end; ++i) {
            const float x = position(i);
            // -0.5 passes and takes the edge column; a position that is not a number fails and
            // leaves dst as it was.
            if (insideOnly && !(x > -1 && x < float(w)))
                continue;
            const Between column = zoomBetween(x, w);
            const uint16_t *p = mixed + (column.first - left) * 3, *q = mixed + (column.second - left) * 3;
            for (int k = 0; k < 3; ++k)
                dst[i * 3 + k] = uint16_t(mixWhole(p[k], q[k], column.weight));
        }
    }
}

void MP_sampleRowZoomTable(float x0, float step, float y, int w, int h, const uint16_t* src, uint16_t* dst)
{
    sampleRow<false>(x0, step, y, w, h, src, dst);
}

void MP_sampleRowZoomTableInside(float x0, float step, float y, int w, int h, const uint16_t* src, uint16_t* dst)
{
    sampleRow<true>(x0, step, y, w, h, src, dst);
}

void MP_samplePixelZoomTable(float x, float y, int w, int h, const uint16_t* src, uint16_t* dst)
{
    write(Corners(zoomBetween(x, w), zoomBetween(y, h), w, src), dst, dst + 1, dst + 2);
}
