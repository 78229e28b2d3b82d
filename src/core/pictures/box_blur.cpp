/*
 * Blurs planes and RGB pictures with a sliding box, in one or more passes. The public functions
 * only pick a Mean type, the channels and the edge rule; the work lies in one template, blur,
 * which cuts the picture into parts and runs blurRow over the rows, then nextRow down the columns.
 * A part of columns reads rows from all parts of the row step, so that step must be finished
 * first. As it writes only to a buffer between, src and dst may be the same, and only then does
 * more than one pass run.
 */
#include "core/pictures/box_blur.h"

#include "core/row_bands.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/vectorised.h"

#include <algorithm>
#include <cmath>

// Each pass averages along the rows into a picture between, then down its columns. A running sum gains the sample
// that enters the window and loses the one that leaves it, so the radius costs nothing. Down the columns many sums
// run side by side in vectors; along a row the channels of a pixel do.

namespace {

// How the sum of a window becomes a mean. Whole numbers are rounded, so that an even plane stays as it is at any
// radius.
template <typename T> struct FixedPoint
{
    using Value = T;
    using Sum = std::conditional_t<std::is_signed_v<T>, int32_t, uint32_t>;
    float scale;

    explicit FixedPoint(int radius) : scale(1 / (2 * float(radius))) {}
    T along(Sum sum) const
    {
        const float mean = float(sum) * scale;
        // The cast cuts towards 0, so the half takes the sign of the mean: -2.6 becomes -3.1, then
        // -3.
        return T(int(mean + (std::is_signed_v<T> ? std::copysign(0.5f, mean) : 0.5f)));
    }
    T down(Sum sum) const { return along(sum); }
};

// Negative values still count along the rows; only the result is limited to 0. Rounding errors
// stay in a running sum until its end, and a double keeps them small.
struct FloatPlane
{
    using Value = float;
    using Sum = double;
    float scale;

    explicit FloatPlane(int radius) : scale(1 / (2 * float(radius))) {}
    float along(Sum sum) const { return float(sum) * scale; }
    float down(Sum sum) const { return std::max(float(sum) * scale, 0.0f); }
};

// Leaves the row sums undivided and divides once by the samples of the whole box. With radius 2,
// an even plane of 1 gives 4 along the row, 16 down the column, and 16 / 16 = 1. Negative values
// stay.
struct FloatColour
{
    using Value = float;
    using Sum = double;
    float scale;

    explicit FloatColour(int radius) : scale(1 / (2 * float(radius)) / (2 * float(radius))) {}
    float along(Sum sum) const { return float(sum); }
    float down(Sum sum) const { return float(sum) * scale; }
};

enum class Edges { Repeated, Wrapped, Panorama }; // a panorama wraps its columns and repeats its rows
enum class Write { All, RedAndBlue };

template <Edges edges> int inside(int i, int size)
{
    if constexpr (edges == Edges::Repeated)
        return std::clamp(i, 0, size - 1);
    // The remainder keeps the sign: with size 5, -1 stays -1 and then becomes 4, the last index.
    i %= size;
    return i < 0 ? i + size : i;
}

// `row` has room for the radius on both sides.
template <typename Mean, int channels, Edges edges>
void blurRow(const Mean& mean, const typename Mean::Value* __restrict from, typename Mean::Value* __restrict to,
             typename Mean::Value* __restrict row, int width, int radius)
{
    // The padding spares the running sum all tests for edges. With width 5 and radius 2, a b c d e
    // becomes a a a b c d e e e when repeated, and d e a b c d e a b when wrapped.
    for (int i = 0; i < radius; ++i)
        for (int k = 0; k < channels; ++k) {
            row[i * channels + k] = from[inside<edges>(i - radius, width) * channels + k];
            row[(radius + width + i) * channels + k] = from[inside<edges>(width + i, width) * channels + k];
        }
    std::copy_n(from, width * channels, row + radius * channels);

    typename Mean::Sum sum[channels] = {};
    // Starts one step early, with the samples from -radius to radius - 1. The loop below shifts
    // the window before it writes, so pixel x gets the samples x - radius + 1 to x + radius: for
    // radius 2, the four from x - 1 to x + 2.
    for (int i = 0; i < 2 * radius; ++i)
        for (int k = 0; k < channels; ++k)
            sum[k] += row[i * channels + k];
    const auto* __restrict entering = row + 2 * radius * channels;
    for (int i = 0; i < width * channels; i += channels)
        for (int k = 0; k < channels; ++k) {
            sum[k] += entering[i + k];
            sum[k] -= row[i + k];
            to[i + k] = mean.along(sum[k]);
        }
}

template <typename Sum, typename T>
VECTORISED void addRow(Sum* __restrict sums, const T* __restrict row, int times, int count)
{
    for (int i = 0; i < count; ++i)
        sums[i] += Sum(row[i]) * Sum(times);
}

template <typename Mean, Write write>
VECTORISED void
nextRow(const Mean& mean, typename Mean::Sum* __restrict sums, const typename Mean::Value* __restrict entering,
        const typename Mean::Value* __restrict leaving, typename Mean::Value* __restrict to, int count)
{
    const Mean scale = mean;
    if constexpr (write == Write::All)
        for (int i = 0; i < count; ++i) {
            sums[i] += entering[i];
            sums[i] -= leaving[i];
            to[i] = scale.down(sums[i]);
        }
    else
        for (int i = 0; i < count; i += 3)
            for (int k : {i, i + 2}) {
                // Green is left out, so dst keeps the green it had.
                sums[k] += entering[k];
                sums[k] -= leaving[k];
                to[k] = scale.down(sums[k]);
            }
}

template <typename Mean, int channels, Edges edges = Edges::Repeated, Write write = Write::All>
int blur(int radius, int passes, int width, int height, const typename Mean::Value* src, typename Mean::Value* dst)
{
    using Value = typename Mean::Value;
    using Sum = typename Mean::Sum;
    constexpr Edges topAndBottom = edges == Edges::Wrapped ? Edges::Wrapped : Edges::Repeated;
    // Only the width limits the radius; a window higher than the picture is left to the edge rule.
    radius = std::min(radius, width - 1);
    // Nothing to blur counts as success, and dst is not written then, even if it is another buffer
    // than src.
    if (radius < 1 || passes < 1 || height < 1)
        return MP_SUCCESS;
    if (src != dst)
        passes = 1; // each pass would start from the source again

    const size_t rowLength = size_t(width) * channels, paddedLength = rowLength + 2 * size_t(radius) * channels;
    // One part for about 16384 values, so small pictures are not split, and at most four a thread.
    // Columns are split more coarsely: a width of 1000 allows at most 4 parts.
    const int parts = int(std::clamp<size_t>(rowLength * height / 16384, 1, 4 * MP_UI_GetThreadCount()));
    const int columnParts = std::min({parts, MP_UI_GetThreadCount(), 1 + width / 256});
    // Each part ends where the next begins: 10 rows in 4 parts start at 0, 2, 5 and 7.
    const auto partOf = [](int part, int parts, int size) { return int(int64_t(size) * part / parts); };
    try {
        // All buffers are taken before the first write to dst, so failing here leaves it as it
        // was. Each part of rows has its own padded row; parts of columns use separate ranges of
        // columnSums.
        const Scratch<Value> between(rowLength * height), paddedRows(paddedLength * parts);
        const Scratch<Sum> columnSums(rowLength);
        const Mean mean(radius);

        for (int pass = 0; pass < passes; ++pass) {
            forEach(parts, [&](int part) {
                for (int y = partOf(part, parts, height); y < partOf(part + 1, parts, height); ++y)
                    blurRow<Mean, channels, edges>(mean, src + y * rowLength, &between[y * rowLength],
                                                   &paddedRows[part * paddedLength], width, radius);
            });
            forEach(columnParts, [&](int part) {
                // Parts begin at whole pixels, on which the steps of 3 in nextRow rely.
                const size_t first = size_t(partOf(part, columnParts, width)) * channels;
                const int count = int(size_t(partOf(part + 1, columnParts, width)) * channels - first);
                const auto row = [&](int y) {
                    return &between[inside<topAndBottom>(y, height) * rowLength + first];
                };
                Sum* const sums = &columnSums[first];
                std::fill_n(sums, count, Sum(0));
                // The window above the first row; rows beyond the edges count as often as they are repeated.
                const bool repeats = topAndBottom == Edges::Repeated;
                // With radius 5 and height 3, rows 0 to 2 are added once, row 0 five times more
                // for those above, and the last row, to which row(height) is clamped, twice more:
                // 10 rows, the full window. When wrapped, row() finds the place of each index.
                for (int y = repeats ? 0 : -radius; y < (repeats ? std::min(radius, height) : radius); ++y)
                    addRow(sums, row(y), 1, count);
                if (repeats) {
                    addRow(sums, row(0), radius, count);
                    addRow(sums, row(height), std::max(radius - height, 0), count);
                }
                for (int y = 0; y < height; ++y)
                    nextRow<Mean, write>(mean, sums, row(y + radius), row(y - radius), dst + y * rowLength + first,
                                         count);
            });
        }
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }
    return MP_SUCCESS;
}

// Radius and passes from an operator's record.
template <typename Mean, Edges edges = Edges::Repeated>
int blur(const MP_Params* params, int width, int height, const typename Mean::Value* src, typename Mean::Value* dst)
{
    const float passes = params->p[1][0];
    // Negated, so that NaN ends here as well.
    if (!(passes >= 1))
        return MP_SUCCESS;
    // The control is the radius of all passes together: 10 in 3 passes gives 3 each. The limits
    // keep both casts within int, and a negative radius or NaN becomes 0.
    const float radius = std::min(params->p[0][0] / passes, float(width));
    return blur<Mean, 1, edges>(radius >= 1 ? int(radius) : 0, int(std::min(passes, 1e6f)), width, height, src,
                                dst);
}

// Whole-number division: 2 in 3 passes gives 0, and blur then does nothing.
int share(int radius, int passes)
{
    return passes > 0 ? radius / passes : 0;
}

} // namespace

// After the Mean type, an edge rule or nothing selects the blur that reads the record; a channel
// count selects the one that takes radius and passes.
int MP_boxBlurPlaneS16(int width, int height, const int16_t* src, int16_t* dst, int, int, const MP_Params* params)
{
    return blur<FixedPoint<int16_t>>(params, width, height, src, dst);
}
int MP_boxBlurPlaneS16Wrapped(int width, int height, const int16_t* src, int16_t* dst, int, int,
                              const MP_Params* params)
{
    return blur<FixedPoint<int16_t>, Edges::Wrapped>(params, width, height, src, dst);
}
int MP_boxBlurPlaneU16(int width, int height, const uint16_t* src, uint16_t* dst, int, int, const MP_Params* params)
{
    return blur<FixedPoint<uint16_t>>(params, width, height, src, dst);
}

int MP_boxBlurPlaneS16Parallel(int radius, int passes, int width, int height, const int16_t* src, int16_t* dst, int,
                               int)
{
    return blur<FixedPoint<int16_t>, 1>(share(radius, passes), passes, width, height, src, dst);
}
int MP_boxBlurPlaneU16Parallel(int radius, int passes, int width, int height, const uint16_t* src, uint16_t* dst,
                               int, int)
{
    return blur<FixedPoint<uint16_t>, 1>(share(radius, passes), passes, width, height, src, dst);
}
int MP_boxBlurRGB16Parallel(int radius, int passes, int width, int height, const uint16_t* src, uint16_t* dst, int,
                            int)
{
    return blur<FixedPoint<uint16_t>, 3>(share(radius, passes), passes, width, height, src, dst);
}
int MP_boxBlurVector16Parallel(int radius, int passes, int width, int height, const uint16_t* src, uint16_t* dst,
                               int, int)
{
    return blur<FixedPoint<uint16_t>, 3, Edges::Repeated, Write::RedAndBlue>(share(radius, passes), passes, width,
                                                                             height, src, dst);
}
int MP_boxBlurPlaneF32(int radius, int passes, int width, int height, const float* src, float* dst, int, int)
{
    return blur<FloatPlane, 1>(share(radius, passes), passes, width, height, src, dst);
}
int MP_boxBlurFloatRGBParallel(int radius, int passes, int width, int height, const float* src, float* dst, int,
                               int)
{
    return blur<FloatColour, 3>(share(radius, passes), passes, width, height, src, dst);
}

int boxBlurPanorama(int radius, int passes, int width, int height, const int16_t* src, int16_t* dst)
{
    return blur<FixedPoint<int16_t>, 1, Edges::Panorama>(share(radius, passes), passes, width, height, src, dst);
}
int boxBlurPanorama(int radius, int passes, int width, int height, const uint16_t* src, uint16_t* dst, int channels)
{
    // Both instantiations have the same function type, so the choice can wait until run time. Any
    // count but 3 is treated as one channel.
    const auto blurThem = channels == 3 ? blur<FixedPoint<uint16_t>, 3, Edges::Panorama, Write::All>
                                        : blur<FixedPoint<uint16_t>, 1, Edges::Panorama, Write::All>;
    return blurThem(share(radius, passes), passes, width, height, src, dst);
}
