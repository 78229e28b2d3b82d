/*
 * Boils a photo down to single numbers for noise, sharpness, contrast, colourfulness and
 * brightness. The estimates sum sampled pixels row by row through measureRows, add up the row
 * results afterwards and divide by a sample count. Noise, sharpness and contrast share
 * maskedDeviation and differ in mask, step and count; contrast runs the noise mask over a reduced
 * copy. Finished results pass through report, which prints and returns them.
 */
#include "core/pictures/image_estimates.h"

#include "core/log.h"
#include "core/pictures/measure_rows.h"
#include "core/pictures/resampling.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "core/vectorised.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

namespace {

// A 3 x 3 filter that answers to what differs from its surroundings.
struct Mask
{
    // The centre weight, four times the side and four times the corner add up to 0 in both masks
    // below, so an even area gives no answer whatever its brightness.
    int centre, side, corner;
};
constexpr Mask noiseMask{4, -2, 1}; // blind to edges and slopes (Immerkaer, 1996)
constexpr Mask detailMask{8, -1, -1};

VECTORISED
int64_t maskRow(const Mask& mask, const uint16_t* row, int width, int step)
{
    const ptrdiff_t below = ptrdiff_t(width) * 3;
    const auto grey = [](const uint16_t* p) { return p[0] + p[1] + p[2]; };
    int64_t sum = 0;
    // The outermost columns are left out, as their neighbours would lie outside the row.
    for (int x = 1; x < width - 1; x += step) {
        const uint16_t* p = row + ptrdiff_t(x) * 3;
        const int sides = grey(p - 3) + grey(p + 3) + grey(p - below) + grey(p + below);
        const int corners = grey(p - below - 3) + grey(p - below + 3) + grey(p + below - 3) + grey(p + below + 3);
        sum += std::abs(mask.centre * grey(p) + mask.side * sides + mask.corner * corners);
    }
    return sum;
}

// Mean answer of the mask as a standard deviation 0..1; `columns` and `rows` is how many pixels count as looked at.
double maskedDeviation(const Mask& mask, int width, int height, const uint16_t* picture, int step, int columns,
                       int rows)
{
    // Pictures too small for the caller's count end here, before a pixel is read or the count
    // divides.
    if (!picture || columns < 1 || rows < 1)
        return 0;
    int64_t total = 0;
    // Starts at row 1 and counts from height - 2, since the mask also reads the rows above and
    // below.
    for (const int64_t row : measureRows(everyNth(height - 2, step), width / step * 9, [&](int i) {
             return maskRow(mask, picture + (1 + size_t(i) * step) * width * 3, width, step);
         }))
        total += row;
    // For normally distributed noise the mean absolute value times sqrt(pi / 2) is the standard
    // deviation. 6 is the factor by which noiseMask magnifies it, sqrt(4 * 4 + 4 * 2 * 2 + 4 * 1 *
    // 1), and 0.33333 / 65535 brings the sum of three channels to 0..1.
    return std::sqrt(M_PI / 2) * total * 0.33333 / 65535 / (double(columns) * rows * 6);
}

float report(const char* what, double start, double result)
{
    if (!MP_UI_GetAnimationRunning())
        logLine("%11.4f ms Estimate %s - %f", MP_getElapsedSince(start), what, result);
    return float(result);
}

} // namespace

float MP_estimateDeNoise(int width, int height, const uint16_t* picture, int step)
{
    const double start = MP_getTime();
    step = std::max(1, step);
    // Scaled by 10 only after the report, so the printed number is a tenth of the returned one.
    return 10 * report("DeNoise", start,
                       maskedDeviation(noiseMask, width, height, picture, step, (width - 2) / step - 2,
                                       (height - 2) / step - 2));
}

float MP_estimateSharpen(int width, int height, int step, const uint16_t* picture)
{
    const double start = MP_getTime();
    return report("Sharpen", start,
                  maskedDeviation(detailMask, width, height, picture, std::max(1, step), (width - 2) / 3 - 2,
                                  (height - 2) / 3 - 2));
}

float MP_estimateContrast(int width, int height, const uint16_t* picture)
{
    const double start = MP_getTime();
    if (!isPicture(picture, width, height))
        return report("Contrast", start, 0);
    float smallWidth = width, smallHeight = height;
    // Both sides shrink by 5 % a round, which keeps the proportions: 4000 x 3000 ends after 34
    // rounds at 699 x 524. Pictures of up to 400000 pixels keep their size.
    while (smallWidth * smallHeight > 400000) {
        smallWidth *= 0.95f;
        smallHeight *= 0.95f;
    }
    // A very long and narrow picture could otherwise shrink to a side of 0.
    const int w = std::max(1, int(smallWidth)), h = std::max(1, int(smallHeight));
    try {
        const Scratch<uint16_t> reduced(size_t(w) * h * 3);
        if (resizePicture(width, height, picture, w, h, reduced.data()) == MP_SUCCESS)
            return report("Contrast", start, maskedDeviation(noiseMask, w, h, reduced.data(), 1, w - 4, h - 4));
    } catch (const std::bad_alloc&) {
    }
    // Reached without memory or when the resizing fails: a small fixed contrast, and no line is
    // printed.
    return 0.01f;
}

float MP_estimateColor(int width, int height, const uint16_t* picture)
{
    const double start = MP_getTime();
    if (!isPicture(picture, width, height))
        return report("Color", start, 0);
    double total = 0;
    for (const double row : measureRows(everyNth(height, 3), width, [=](int i) {
             double sum = 0;
             const uint16_t* p = picture + size_t(i) * 3 * width * 3;
             for (int x = 0; x < width; x += 3, p += 9) {
                 const float mean = (p[0] + p[1] + p[2]) * 0.33333f;
                 const int grey = int(mean);
                 // Distance of the channels from their grey, relative to the brightness: 300, 200
                 // and 100 have the grey 199 and give (101 + 1 + 99) / 200, about 1. The addend
                 // keeps black from dividing by 0.
                 sum += (std::abs(grey - p[0]) + std::abs(grey - p[1]) + std::abs(grey - p[2])) / (mean + 0.001f);
             }
             return sum;
         }))
        total += row;
    int64_t samples = int64_t(width) * height / 9;
    // Fewer than nine pixels would count as none, so the sampled positions are counted instead.
    if (samples < 1)
        samples = int64_t(everyNth(width, 3)) * everyNth(height, 3);
    return report("Color", start, total * 0.33333 / samples);
}

float MP_estimateGamma(int width, int height, const uint16_t* picture)
{
    const double start = MP_getTime();
    if (!isPicture(picture, width, height))
        return report("Gamma", start, 0);
    int64_t total = 0;
    for (const int64_t row : measureRows(everyNth(height, 2), width / 2, [=](int i) {
             int64_t sum = 0;
             const uint16_t* p = picture + size_t(i) * 2 * width * 3;
             for (int x = 0; x < width; x += 2, p += 6)
                 sum += p[0] + p[1] + p[2];
             return sum;
         }))
        total += row;
    int64_t samples = int64_t(height) * (width / 2) / 2;
    // For a picture one pixel wide, width / 2 is 0; the positions of the grid are counted instead.
    if (samples < 1)
        samples = int64_t(everyNth(width, 2)) * everyNth(height, 2);
    return report("Gamma", start, total * 0.33333 / 65535 / samples);
}
