/*
 * Scales a rectangle of a 16-bit picture to a destination of another size, in three channels or
 * one. The exported functions pack their arguments into a ZoomArea and choose the threads;
 * resample() checks the area and then picks a method: a plain copy, a mix of four neighbours, or
 * the mean of a box when shrinking to half or less. Each destination row is written without regard
 * to the others, so runRows() may spread them over threads.
 */
#include "core/resampling.h"

#include "core/row_bands.h"
#include "core/scratch.h"
#include "core/zoom_area.h"

#include <algorithm>
#include <cstring>

namespace {

enum class Threads { Caller, All };

// `work` is the number of pixels that one destination row has to look at.
void runRows(Threads threads, const ZoomArea& area, float work, const RowBand& band)
{
    // The cap comes before the conversion, because a float beyond the range of int has no defined
    // result there.
    if (threads == Threads::All)
        forRows(int(area.height), band, int(std::min(work, 1e9f)));
    else
        band(0, int(area.height));
}

// copyRect() clamps nothing, so the rectangle must lie wholly inside the source as well as keep
// its size.
bool isPlainCopy(const ZoomArea& a)
{
    return a.width == a.right - a.left && a.height == a.bottom - a.top && a.left >= 0 && a.top >= 0 &&
           a.right <= a.sourceWidth && a.bottom <= a.sourceHeight;
}

void copyRect(const ZoomArea& a, Threads threads, const uint16_t* src, uint16_t* dst)
{
    runRows(threads, a, a.width, [=](int first, int end) {
        for (size_t row = first; row < size_t(end); ++row)
            std::memcpy(dst + row * size_t(a.stride) * 3,
                        src + ((size_t(a.top) + row) * size_t(a.sourceWidth) + size_t(a.left)) * 3,
                        size_t(a.width) * 6);
    });
}

// The two neighbours of a position between pixels, and the weight of the second: 16384 is all.
struct Between {
    ptrdiff_t low, high;
    int weight;
};

Between between(float position, int size)
{
    // The upper bound is size, not size - 1: for 99.5 in a row of 100 both neighbours become 99,
    // so the weight of 8192 changes nothing.
    position = std::clamp(position, 0.0f, float(size));
    const int whole = int(position);
    return {std::min(whole, size - 1), std::min(whole + 1, size - 1), int((position - whole) * 16384)};
}

template <int channels>
void resampleBilinear(const ZoomArea& a, Threads threads, const uint16_t* src, uint16_t* dst)
{
    const int width = int(a.width), sourceWidth = int(a.sourceWidth), sourceHeight = int(a.sourceHeight);
    const float stepX = a.stepX(), stepY = a.stepY();
    // Worked out once for all rows, and already multiplied by the channels so that the inner loop
    // only adds c.
    const Scratch<Between> columns(width);
    for (int i = 0; i < width; ++i) {
        const Between b = between(a.left + stepX * i, sourceWidth);
        columns[i] = {b.low * channels, b.high * channels, b.weight};
    }
    runRows(threads, a, a.width, [&](int first, int end) {
        for (int row = first; row < end; ++row) {
            const Between y = between(a.top + stepY * row, sourceHeight);
            const uint16_t* upper = src + y.low * sourceWidth * channels;
            const uint16_t* lower = src + y.high * sourceWidth * channels;
            uint16_t* out = dst + size_t(row) * size_t(a.stride) * channels;
            for (int i = 0; i < width; ++i, out += channels) {
                const Between& x = columns[i];
                for (int c = 0; c < channels; ++c) {
                    // The two weights add up to 16384, so the sum is at most 65535 * 16384, which
                    // still fits a signed 32-bit int.
                    const int left = (y.weight * lower[x.low + c] + (16384 - y.weight) * upper[x.low + c]) >> 14;
                    const int right = (y.weight * lower[x.high + c] + (16384 - y.weight) * upper[x.high + c]) >> 14;
                    out[c] = uint16_t((x.weight * right + (16384 - x.weight) * left) >> 14);
                }
            }
        }
    });
}

// The source pixels that fall onto one destination row or column.
struct Range {
    int first, end;
};

Range averaged(float start, float step, int i, int size)
{
    // From start 10 with step 3.5, i = 2 gives centre 10 + 7 = 17 and half 1, so pixels 16 and 17
    // are averaged. A step of at least 2 keeps half at 1 or more, so only the clamping can leave
    // the range empty.
    const double centre = std::trunc(start) + std::trunc(step * i), half = std::trunc(step * 0.5f);
    return {int(std::clamp<double>(centre - half, 0, size)), int(std::clamp<double>(centre + half, 0, size))};
}

void resampleBox(const ZoomArea& a, Threads threads, const uint16_t* src, uint16_t* dst)
{
    const int width = int(a.width), sourceWidth = int(a.sourceWidth), sourceHeight = int(a.sourceHeight);
    const float stepX = a.stepX(), stepY = a.stepY();
    runRows(threads, a, a.width * stepX * stepY, [=](int first, int end) {
        for (int row = first; row < end; ++row) {
            const Range rows = averaged(a.top, stepY, row, sourceHeight);
            uint16_t* out = dst + size_t(row) * size_t(a.stride) * 3;
            for (int i = 0; i < width; ++i, out += 3) {
                const Range columns = averaged(a.left, stepX, i, sourceWidth);
                // In 32 bits, 32769 pixels of full white would already overflow a signed sum.
                int64_t red = 0, green = 0, blue = 0;
                for (int y = rows.first; y < rows.end; ++y) {
                    const uint16_t* in = src + (size_t(y) * sourceWidth + columns.first) * 3;
                    for (int x = columns.first; x < columns.end; ++x, in += 3) {
                        red += in[0];
                        green += in[1];
                        blue += in[2];
                    }
                }
                // With the half, cutting the fraction gives the exact mean, although 1 / n is rounded.
                const double n = double(rows.end - rows.first) * (columns.end - columns.first);
                // A box wholly beside the source is empty and gives 0 instead of a division by
                // zero.
                const double share = n > 0 ? 1.0 / n : 0;
                out[0] = uint16_t((red + 0.5) * share);
                out[1] = uint16_t((green + 0.5) * share);
                out[2] = uint16_t((blue + 0.5) * share);
            }
        }
    });
}

template <int channels> int resample(const ZoomArea& area, Threads threads, const uint16_t* src, uint16_t* dst)
{
    if (const int code = area.check(src, dst))
        return code;
    // What a band throws on a helper thread is rethrown here by forRows(), so this catch covers it
    // too.
    try {
        // Shrinking strongly in only one direction stays bilinear: with steps 3 and 1.5, half
        // would be 0 along the second and every box empty. A single channel is bilinear at any
        // step.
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

}  // namespace

int MP_UI_zoomPreviewPicture(float dstW, float dstH, float dstStride, float srcW, float srcH, float x0, float y0,
                             float x1, float y1, const uint16_t* src, uint16_t* dst)
{
    return resample<3>({dstW, dstH, dstStride, srcW, srcH, x0, y0, x1, y1}, Threads::Caller, src, dst);
}

int MP_resampleRectParallel(float dstW, float dstH, float dstStride, float srcW, float srcH, float x0, float y0,
                            float x1, float y1, const uint16_t* src, uint16_t* dst)
{
    return resample<3>({dstW, dstH, dstStride, srcW, srcH, x0, y0, x1, y1}, Threads::All, src, dst);
}

int MP_resamplePlaneParallel(float dstW, float dstH, float dstStride, float srcW, float srcH, float x0, float y0,
                             float x1, float y1, const uint16_t* src, uint16_t* dst)
{
    return resample<1>({dstW, dstH, dstStride, srcW, srcH, x0, y0, x1, y1}, Threads::All, src, dst);
}
