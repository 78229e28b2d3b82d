/*
 * Scales a rectangle of a 16-bit picture in one of three ways: it copies rows, mixes the four
 * pixels around a position, or takes the mean of a window. resample() checks the area, chooses the
 * way by the steps between destination pixels, and turns a failed allocation into a code. The two
 * ways that calculate first work out the source columns, which all rows then share for reading.
 * runRows() runs the rows, on the caller's thread or in bands.
 */
#include "core/pictures/resampling.h"

#include "core/row_bands.h"
#include "core/samplers.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/vectorised.h"

#include <algorithm>
#include <cstring>

namespace {

using sampling::Between;
using sampling::clampedBetween;

enum class Threads { Caller, All };

void runRows(Threads threads, const ZoomArea& area, const RowBand& band, int group = 0)
{
    if (threads == Threads::Caller)
        return band(0, int(area.height));
    // The cost of a destination row in source pixels: 1000 pixels at steps of 4 both ways read
    // about 16000. A step below 1 counts as 1, since each destination pixel still has to be
    // written. The cap keeps the conversion to int from overflowing.
    const float sourcePixels = area.width * std::max(area.stepX(), 1.0f) * std::max(area.stepY(), 1.0f);
    forRows(int(area.height), band, int(std::min(sourcePixels, 1e9f)), group);
}

// Equal sizes aren't enough: the part must lie wholly inside the source, because copyRect() can't
// repeat an edge.
bool isPlainCopy(const ZoomArea& a)
{
    return a.width == a.right - a.left && a.height == a.bottom - a.top && a.left >= 0 && a.top >= 0 &&
           a.right <= a.sourceWidth && a.bottom <= a.sourceHeight;
}

void copyRect(const ZoomArea& a, Threads threads, const uint16_t* src, uint16_t* dst)
{
    runRows(threads, a, [=](int first, int end) {
        // Counted in size_t, so that the offsets of large pictures don't overflow an int. A pixel
        // takes 6 bytes, three values of two.
        for (size_t row = first; row < size_t(end); ++row)
            std::memcpy(dst + row * size_t(a.stride) * 3,
                        src + ((size_t(a.top) + row) * size_t(a.sourceWidth) + size_t(a.left)) * 3,
                        size_t(a.width) * 6);
    });
}

template <int channels>
void resampleBilinear(const ZoomArea& a, Threads threads, const uint16_t* src, uint16_t* dst)
{
    const int width = int(a.width), sourceWidth = int(a.sourceWidth);
    // The same for every row, so worked out once.
    const Scratch<Between> columns(width);
    for (int i = 0; i < width; ++i)
        columns[i] = clampedBetween(a.left + a.stepX() * i, sourceWidth);
    runRows(threads, a, [&](int first, int end) {
        for (int row = first; row < end; ++row) {
            const Between y = clampedBetween(a.top + a.stepY() * row, int(a.sourceHeight));
            const uint16_t* upper = src + ptrdiff_t(y.first) * sourceWidth * channels;
            const uint16_t* lower = src + ptrdiff_t(y.second) * sourceWidth * channels;
            uint16_t* out = dst + size_t(row) * size_t(a.stride) * channels;
            for (int i = 0; i < width; ++i, out += channels) {
                const ptrdiff_t left = ptrdiff_t(columns[i].first) * channels;
                const ptrdiff_t right = ptrdiff_t(columns[i].second) * channels;
                // First down the left and the right column with the row's weight, then across with
                // the column's.
                for (int c = 0; c < channels; ++c)
                    out[c] = uint16_t(mixWhole(mixWhole(upper[left + c], lower[left + c], y.weight),
                                               mixWhole(upper[right + c], lower[right + c], y.weight),
                                               columns[i].weight));
            }
        }
    });
}

// The source rows or columns that fall onto one of the destination; at most 65536, so that their sum fits 32 bits.
struct Range
{
    int first, end;
    int count() const { return end - first; }
};

// The window reaches half a step to both sides of the centre, in whole pixels. From start 0 with
// step 4, pixel 2 has its centre at 8 and takes 6..9, while pixel 0 keeps only 0 and 1. Steps from
// 2 to below 4 give two pixels. A window wholly outside the source has both ends cut to the same
// value and is empty.
Range averaged(float start, float step, int i, int size)
{
    const double centre = std::trunc(start) + std::trunc(step * i),
                 half = std::min(std::trunc(step * 0.5f), 32768.0f);
    return {int(std::clamp<double>(centre - half, 0, size)), int(std::clamp<double>(centre + half, 0, size))};
}

// Adds up the rows of a picture, value by value.
VECTORISED
void sumRows(const uint16_t* __restrict picture, size_t rowLength, Range rows, size_t first, size_t end,
             uint32_t* __restrict sums)
{
    // The first two rows are assigned, not added, so the line needs no clearing beforehand. An
    // empty window gives zeros without reading, as its first row may lie just past the picture.
    const uint16_t* top = picture + rows.first * rowLength;
    if (rows.count() < 2)
        for (size_t i = first; i < end; ++i)
            sums[i] = rows.count() ? top[i] : 0;
    else
        for (size_t i = first; i < end; ++i)
            sums[i] = top[i] + top[i + rowLength];
    for (int y = rows.first + 2; y < rows.end; ++y)
        for (size_t i = first; i < end; ++i)
            sums[i] += picture[y * rowLength + i];
}

// The mean of n 16-bit values from their sum, cut to an integer. Up to 32768 values a multiplication is exact.
class Mean
{
public:
    // The factor is 2^47 / n, rounded down, plus 1. Without the 1 a sum of 9 over 3 values would
    // come out as 2 instead of 3. A factor of 0 marks the counts that need a real division. No
    // values at all get the factor 1, which turns their sum of 0 into 0.
    explicit Mean(int64_t n) : m_count(n), m_factor(n > 32768 ? 0 : n > 0 ? (int64_t(1) << 47) / n + 1 : 1) {}
    uint16_t operator()(uint64_t sum) const { return uint16_t(m_factor ? sum * m_factor >> 47 : sum / m_count); }

private:
    uint64_t m_count, m_factor;
};

// Means of windows of a row of sums. `count` is the number of columns of each, 0 when they differ. Windows are
// mostly a few pixels wide: vectors would take longer to prepare than the sums.
template <int count>
[[gnu::optimize("no-tree-vectorize")]] void meanColumns(const uint32_t* line, const Range* columns, int first,
                                                        int end, int rows, uint16_t* out)
{
    for (int i = first; i < end; ++i) {
        const int n = count ? count : columns[i].count();
        const uint32_t* in = line + columns[i].first * 3;
        // 64 bits, because a single value of the line can already come close to 2^32.
        uint64_t red = 0, green = 0, blue = 0;
        for (int x = 0; x < n; ++x, in += 3) {
            red += in[0];
            green += in[1];
            blue += in[2];
        }
        // Multiplied in 64 bits: 65536 rows of 65536 columns make 2^32.
        const Mean mean(int64_t(rows) * n);
        out[i * 3] = mean(red);
        out[i * 3 + 1] = mean(green);
        out[i * 3 + 2] = mean(blue);
    }
}

void resampleBox(const ZoomArea& a, Threads threads, const uint16_t* src, uint16_t* dst)
{
    const int width = int(a.width), height = int(a.height);
    const size_t sourceLength = size_t(a.sourceWidth) * 3;
    const Scratch<Range> columns(width);
    for (int i = 0; i < width; ++i)
        columns[i] = averaged(a.left, a.stepX(), i, int(a.sourceWidth));

    Range pairs{0, 0}; // the windows of two columns: most of them, unless the picture gets much smaller
    // Splits the columns into three runs, of which the middle one has two pixels in each window.
    // Counts of 1, 2, 2, 2, 1 give 1..4; without any pair both ends are `width` and the first run
    // takes everything.
    while (pairs.first < width && columns[pairs.first].count() != 2)
        ++pairs.first;
    for (pairs.end = pairs.first; pairs.end < width && columns[pairs.end].count() == 2;)
        ++pairs.end;

    // First the rows of each window are added, then its columns. Every group of rows has its own line for that.
    const int groups = threads == Threads::All ? std::min(height, 4 * MP_UI_GetThreadCount()) : 1;
    // Rounded up, so that no more groups arise than there are lines: 10 rows in 4 groups make 3 a
    // group, starting at 0, 3, 6 and 9.
    const int group = (height - 1) / groups + 1;
    const Scratch<uint32_t> lines(groups * sourceLength);
    runRows(
        threads, a,
        [&](int first, int end) {
            // Relies on bands that start at multiples of `group`. Otherwise two of them could
            // share a line and mix their sums.
            uint32_t* const line = &lines[first / group * sourceLength];
            for (int row = first; row < end; ++row) {
                const Range rows = averaged(a.top, a.stepY(), row, int(a.sourceHeight));
                // Only the values from the first window's start to the last one's end are added;
                // the rest of the line stays unset and is not read.
                sumRows(src, sourceLength, rows, size_t(columns[0].first) * 3, size_t(columns[width - 1].end) * 3,
                        line);
                uint16_t* out = dst + size_t(row) * size_t(a.stride) * 3;
                meanColumns<0>(line, columns.data(), 0, pairs.first, rows.count(), out);
                meanColumns<2>(line, columns.data(), pairs.first, pairs.end, rows.count(), out);
                meanColumns<0>(line, columns.data(), pairs.end, width, rows.count(), out);
            }
        },
        group);
}

template <int channels> int resample(const ZoomArea& area, Threads threads, const uint16_t* src, uint16_t* dst)
{
    if (const int code = area.check(src, dst))
        return code;
    try {
        // The order matters. Below a step of 2 half a window is cut to 0, so averaged() would find
        // no pixels and the picture would turn black; such steps are read between the pixels.
        if (channels == 3 && isPlainCopy(area))
            copyRect(area, threads, src, dst);
        else if (channels == 1 || area.stepX() < 2 || area.stepY() < 2)
            resampleBilinear<channels>(area, threads, src, dst);
        else
            resampleBox(area, threads, src, dst);
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }
    return MP_SUCCESS;
}

} // namespace

int MP_UI_zoomPreviewPicture(const ZoomArea& area, const uint16_t* src, uint16_t* dst)
{
    return resample<3>(area, Threads::Caller, src, dst);
}

int MP_resampleRectParallel(const ZoomArea& area, const uint16_t* src, uint16_t* dst)
{
    return resample<3>(area, Threads::All, src, dst);
}

int resizePicture(int srcW, int srcH, const uint16_t* src, int dstW, int dstH, uint16_t* dst)
{
    return MP_resampleRectParallel(ZoomArea::whole(dstW, dstH, srcW, srcH), src, dst);
}

int MP_resamplePlaneParallel(const ZoomArea& area, const uint16_t* src, uint16_t* dst)
{
    return resample<1>(area, Threads::All, src, dst);
}
