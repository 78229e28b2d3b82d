/*
 * Compares the logarithm of each channel with the mean logarithm of its blurred surroundings,
 * weighs the difference by the pixel's colour and stretches the result to 16 bits. The blur is a
 * recursive filter that runs forwards and backwards along the rows, then along the columns, so its
 * cost does not grow with the radius. A channel's plane is filled once and blurred in place, so
 * each scale goes on from what the one before left. calculate() gathers everything in
 * floating-point sums and writes the destination last.
 */
#include "core/pictures/retinex.h"

#include "core/log.h"
#include "core/params.h"
#include "core/row_bands.h"
#include "core/scratch.h"
#include "core/stopwatch.h"
#include "core/vectorised.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int together = 8; // lines that are filtered side by side

// Single precision would not do: at large radii the factors nearly cancel out.
template <int lines>
inline void smooth(const float* input, ptrdiff_t inputStep, float* output, ptrdiff_t outputStep, ptrdiff_t lineStep,
                   double* __restrict buffer, int length, const RecursiveGauss& g)
{
    // Starting from the first value acts as if the line had gone on with it forever, so the border
    // does not darken.
    double one[lines], two[lines], three[lines]; // the values before this one
    for (int k = 0; k < lines; ++k)
        one[k] = two[k] = three[k] = input[k * lineStep];
    const auto next = [&](int k, double value) {
        const double smoothed = g.input * value + (g.first * one[k] + g.second * two[k] + g.third * three[k]);
        three[k] = two[k];
        two[k] = one[k];
        return one[k] = smoothed;
    };
    // The forward pass reads the whole line into the buffer before any output is written. That is
    // why input and output may be the same line.
    for (int i = 0; i < length; ++i, input += inputStep)
        for (int k = 0; k < lines; ++k)
            buffer[ptrdiff_t(i) * lines + k] = next(k, input[k * lineStep]);
    // The way back starts as if the last smoothed value went on beyond the end.
    for (int k = 0; k < lines; ++k)
        two[k] = three[k] = one[k];
    output += length * outputStep;
    for (int i = length - 1; i >= 0; --i) {
        output -= outputStep;
        for (int k = 0; k < lines; ++k)
            output[k * lineStep] = float(next(k, buffer[ptrdiff_t(i) * lines + k]));
    }
}

VECTORISED
void smoothTogether(float* line, ptrdiff_t step, ptrdiff_t lineStep, double* buffer, int length,
                    const RecursiveGauss& g)
{
    // A fixed number of lines, interleaved in the buffer, lets one vector operation advance
    // several of them.
    smooth<together>(line, step, line, step, lineStep, buffer, length, g);
}

// Filters `count` lines of `length` values in place.
void smoothLines(float* plane, int count, ptrdiff_t lineStep, int length, ptrdiff_t step,
                 const RecursiveGauss& gauss)
{
    forRows(
        count,
        [&](int first, int end) {
            const Scratch<double> buffer(size_t(length) * together);
            // Blocks of eight, then the rest singly: 20 lines make two blocks and four single
            // lines. The buffer is large enough for both.
            for (; first + together <= end; first += together)
                smoothTogether(plane + first * lineStep, step, lineStep, buffer.data(), length, gauss);
            for (; first < end; ++first)
                MP_recursiveGaussLine(plane + first * lineStep, step, plane + first * lineStep, step, buffer.data(),
                                      length, gauss);
        },
        length, 2 * together);
}

} // namespace

// The root would become negative for a sigma above about 3.7, so larger ones take the straight
// line. Below 0.5 q stays at what the root gives for 0.5.
RecursiveGauss MP_calcRecursiveGaussCoefs(float sigma)
{
    const double s = sigma, q = s >= 2.5   ? 0.98711 * s - 0.9633
                                : s >= 0.5 ? 3.97156 - 4.14554 * std::sqrt(1 - 0.26891 * s)
                                           : 0.1147705;
    const double q2 = q * q, q3 = q2 * q;
    const double b0 = 1.57825 + 2.44413 * q + 1.4281 * q2 + 0.422205 * q3;
    const double b1 = 2.44413 * q + 2.85619 * q2 + 1.26661 * q3;
    const double b2 = -(1.4281 * q2 + 1.26661 * q3);
    const double b3 = 0.422205 * q3;
    // The four factors add up to 1, so an even area keeps its value.
    return {1 - (b1 + b2 + b3) / b0, b1 / b0, b2 / b0, b3 / b0};
}

void MP_recursiveGaussLine(const float* input, ptrdiff_t inputStep, float* output, ptrdiff_t outputStep,
                           double* buffer, int length, const RecursiveGauss& gauss)
{
    smooth<1>(input, inputStep, output, outputStep, 0, buffer, length, gauss);
}

// For 3 scales up to 240 the result is 2, 82 and 162; for 2 it is 120 and 240, and a single one
// gets half the largest.
void MP_calcRetinexScales(float* scales, int count, int largest)
{
    for (int i = 0; i < count; ++i)
        scales[i] = count > 2 ? i * (float(largest) / count) + 2 : largest * (i + 1) / 2.0f;
}

static int calculate(const uint16_t* source, uint16_t* destination, int width, int height, float dynamic,
                     int scaleCount)
{
    double start = MP_getTime();
    const auto report = [&](const char* phase) {
        logLine("%s: %f ms", phase, MP_getElapsedSince(start));
        start = MP_getTime();
    };
    const size_t pixels = size_t(width) * height;
    const Scratch<float> sums(pixels * 3), plane(pixels);
    std::fill_n(sums.data(), sums.size(), 0.0f);
    report("memset");

    scaleCount = std::clamp(scaleCount, 1, 16);
    float scales[16];
    // The largest radius follows the longer side: 4000 pixels give 200.
    MP_calcRetinexScales(scales, scaleCount, std::clamp(std::max(width, height) / 20, 20, 250));
    for (int channel = 0; channel < 3; ++channel) {
        forEachPixel(width, height, [&](size_t i) { plane[i] = source[i * 3 + channel] / 256.0f + 1; });
        for (int scale = 0; scale < scaleCount; ++scale) {
            const RecursiveGauss gauss = MP_calcRecursiveGaussCoefs(scales[scale]);
            // The two steps change places: values of a row are 1 apart and rows `width`, for
            // columns the other way round.
            smoothLines(plane.data(), height, width, width, 1, gauss);
            smoothLines(plane.data(), width, 1, height, width, gauss);
            // Beside bright areas the filter falls a little below the darkest value.
            forEachPixel(width, height,
                         [&](size_t i) { sums[i * 3 + channel] += std::log(std::max(plane[i], 1.0f)); });
        }
    }
    report("Smooth&Sum");

    forEachPixel(width, height, [&](size_t i) {
        const uint16_t* pixel = source + i * 3;
        // The 3 matches the 1 added to each channel, which also avoids the logarithm of 0. So for
        // any grey `colour` is log(128 / 3), about 3.75.
        const float brightness = std::log(float(pixel[0] + pixel[1] + pixel[2] + 3));
        for (int c = 0; c < 3; ++c) {
            const float value = std::log(pixel[c] + 1.0f), colour = value + std::log(128.0f) - brightness;
            // The sums come from values divided by 256, so an even white area differs from its
            // surroundings by about 5.5, which gives 5.5 * 3.75 or nearly 21.
            sums[i * 3 + c] = (value - sums[i * 3 + c] / scaleCount) * colour;
        }
    });
    report("Saturate");

    // A dynamic of 2 spreads 14..26 over the whole range, so 20 lands in the middle. At 0 both
    // ends meet, and a range of 1 avoids dividing by zero.
    const float low = 20 - 3 * dynamic, high = 20 + 3 * dynamic, range = high != low ? high - low : 1;
    report("Variance");

    // The source is no longer read from here on, so the destination may be the same picture.
    forEachPixel(width, height, [&](size_t i) {
        for (size_t k = i * 3; k < i * 3 + 3; ++k)
            destination[k] = uint16_t(std::clamp(65535 / range * (sums[k] - low), 0.0f, 65535.0f));
    });
    report("Finalize");
    return MP_SUCCESS;
}

int MP_calcMultiScaleRetinex(const uint16_t* source, uint16_t* destination, int width, int height, float dynamic,
                             int scaleCount)
{
    if (!source || !destination)
        return MP_ZEROPOINTER;
    if (!isPictureSize(width, height))
        return MP_NORESOLUTION;
    try {
        return calculate(source, destination, width, height, dynamic, scaleCount);
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }
}
