/*
 * Turns brightness steps into light through a table of the power 2.2, filled on first use, and
 * counts how often each step occurs in a coarse grid of pixels.
 */
#include "fusion/alignment/brightness.h"

#include "core/row_bands.h"

#include <algorithm>
#include <cmath>
#include <cstddef>
#include <mutex>

float lightOf(int brightness)
{
    static const auto lights = [] {
        std::array<float, brightnessSteps> result;
        for (int step = 0; step < brightnessSteps; ++step)
            result[step] = std::pow(float(step) / (brightnessSteps - 1), 2.2f);
        return result;
    }();
    return lights[brightness];
}

int64_t countBrightness(const uint16_t* image, int w, int h, Brightness brightness, Histogram& histogram)
{
    // A side below 800 pixels is counted in full; 4000 pixels give a step of 10.
    const int stepX = std::max(1, w / 400), stepY = std::max(1, h / 400);
    const int rows = (h + stepY - 1) / stepY, columns = (w + stepX - 1) / stepX;
    std::mutex mutex;
    forRows(
        rows,
        [&](int first, int end) {
            Histogram part{};
            for (int row = first; row < end; ++row)
                for (int x = 0; x < w; x += stepX)
                    ++part[brightness(image + (ptrdiff_t(row) * stepY * w + x) * 3)];
            // Each band counts into its own histogram, so the lock is taken once per band. The
            // sums are added to what `histogram` holds, so the caller has to clear it.
            const std::lock_guard lock(mutex);
            for (int i = 0; i < brightnessSteps; ++i)
                histogram[i] += part[i];
        },
        columns, std::max(1, rows / 8));
    return int64_t(rows) * columns;
}
