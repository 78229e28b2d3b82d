/*
 * Scales a rectangle of a signed map by box means: a target pixel steps to its place in the source
 * and averages what lies within half a step around it, clipped to the map.
 */
#include "fusion/weights/map_scaling.h"

#include "core/row_bands.h"

#include <algorithm>

static int64_t wholePixels(float x)
{
    // Converting NaN or a float beyond the integer's range is undefined, so such values become 0.
    return x > -1e9f && x < 1e9f ? int64_t(x) : 0;
}

void MP_scaleMapRect(float dstWidth, float dstHeight, float dstStride, float srcWidth, float srcHeight, float x0,
                     float y0, float x1, float y1, const int16_t* src, int16_t* dst)
{
    if (!src || !dst || !(dstWidth > 0) || !(dstHeight > 0))
        return;
    const float stepX = (x1 - x0) / dstWidth, stepY = (y1 - y0) / dstHeight;
    // A step of 4 gives a reach of 2 and a box of 5 by 5 pixels. Below a step of 2 the reach is 0,
    // and one source pixel is copied.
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
