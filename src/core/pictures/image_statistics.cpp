/*
 * Measures brightness and colour: mean and extreme luminance, mean colour, and the mean of a
 * screen picture's border. For 16-bit pictures each row gives its own partial result through
 * measureRows and the caller merges them afterwards, so the row functions share nothing they write
 * to. Their means come from every fourth pixel of every fourth row, except the full average, which
 * looks at each pixel as the extremes do. Sizes given as floats are cut to whole pixels.
 */
#include "core/pictures/image_statistics.h"

#include "core/float_math.h"
#include "core/optional_result.h"
#include "core/pictures/measure_rows.h"
#include "core/vectorised.h"
#include "core/whole_luminance.h"

#include <limits>

namespace {

// Sums over some pixels of a picture.
struct ChannelSums
{
    // 64 bits, because 32769 pixels of 65535 would already overflow an int.
    int64_t red = 0, green = 0, blue = 0;

    ChannelSums& operator+=(const ChannelSums& other)
    {
        red += other.red;
        green += other.green;
        blue += other.blue;
        return *this;
    }
};

ChannelSums sumPixels(const uint16_t* pixel, int width, int step)
{
    ChannelSums sums;
    for (int x = 0; x < width; x += step, pixel += step * 3)
        sums += {pixel[0], pixel[1], pixel[2]};
    return sums;
}

// Every `step`-th pixel of every `step`-th row.
ChannelSums sumPicture(const uint16_t* picture, int width, int height, int step)
{
    const auto rows = measureRows(everyNth(height, step), width / step, [=](int i) {
        return sumPixels(picture + size_t(i) * step * width * 3, width, step);
    });
    ChannelSums total;
    for (const ChannelSums& row : rows)
        total += row;
    return total;
}

struct Extremes
{
    // min starts at the top of the int range, so that the first pixel sets it.
    int min = std::numeric_limits<int>::max(), max = 0;
};

VECTORISED
Extremes rowExtremes(const uint16_t* pixel, int width, ChannelWeights weights)
{
    Extremes result;
    for (int x = 0; x < width; ++x) {
        const int luminance = weights.exact({pixel[x * 3], pixel[x * 3 + 1], pixel[x * 3 + 2]});
        result.min = luminance < result.min ? luminance : result.min;
        result.max = luminance > result.max ? luminance : result.max;
    }
    return result;
}

} // namespace

float averageLuminance(const uint16_t* picture, int width, int height, const LuminanceWeights& weights)
{
    if (!isPicture(picture, width, height))
        return 0;
    // The weights as 256ths, with the rest cut off; the shift by 8 in the loop takes the factor
    // out again. A product with a weight of 1 is at most 256 * 65535, under 17 million, and fits
    // an int.
    const int red = int(weights.red * 256), green = int(weights.green * 256), blue = int(weights.blue * 256);
    const auto rows = measureRows(everyNth(height, 4), width / 4, [=](int i) {
        int64_t sum = 0;
        const uint16_t* pixel = picture + size_t(i) * 4 * width * 3;
        for (int x = 0; x < width; x += 4, pixel += 12)
            sum += (red * pixel[0] + green * pixel[1] + blue * pixel[2]) >> 8;
        return sum;
    });
    int64_t total = 0;
    for (const int64_t sum : rows)
        total += sum;
    double samples = double(width / 4) * (height / 4);
    // With a side under 4 the count above is 0; then the pixels really visited are counted, one
    // for a 3 x 3 picture.
    if (samples < 1)
        samples = double(everyNth(width, 4)) * everyNth(height, 4);
    return MP_clampf(float(total / 65536.0 / samples), 0, 1);
}

float MP_UI_GetAverageLuminance(float width, float height, const uint16_t* picture)
{
    return averageLuminance(picture, int(width), int(height), luminanceWeights());
}

float MP_getAverageLuminanceFull(float width, float height, const uint16_t* picture)
{
    if (!isPicture(picture, width, height))
        return 0;
    const LuminanceWeights weights = luminanceWeights();
    // Step 1 visits each pixel. The weights are applied once to the three sums, in double, instead
    // of pixel by pixel in whole numbers.
    const ChannelSums sums = sumPicture(picture, int(width), int(height), 1);
    const double total =
        double(weights.red) * sums.red + double(weights.green) * sums.green + double(weights.blue) * sums.blue;
    return MP_clampf(float(total / 65535 / (double(int(width)) * int(height))), 0, 1);
}

void MP_getMinMaxLuminance(float width, float height, const uint16_t* picture, float* min, float* max)
{
    const ChannelWeights weights(luminanceWeights());
    Extremes total;
    // Without a picture nothing is merged and the starting values go out: min as about 2, max as
    // 0.
    if (isPicture(picture, width, height))
        for (const Extremes& row : measureRows(int(height), int(width), [=](int y) {
                 return rowExtremes(picture + size_t(y) * int(width) * 3, int(width), weights);
             })) {
            total.min = std::min(total.min, row.min);
            total.max = std::max(total.max, row.max);
        }
    // Full white with weights that add up to 16384. At 1073725440 it still fits the int of
    // Extremes.
    constexpr double white = 65535.0 * 16384;
    tell(min, total.min / white);
    tell(max, total.max / white);
}

void MP_calcMeanColor(float width, float height, const uint16_t* picture, float* red, float* green, float* blue)
{
    ChannelSums sums;
    // Stays at 65535 without a picture, so that the zero sums give black instead of a division by
    // 0. Otherwise it is multiplied by the number of sampled pixels, and one division gives the
    // mean in 0..1.
    double white = 65535;
    if (isPicture(picture, width, height)) {
        sums = sumPicture(picture, int(width), int(height), 4);
        white *= double(everyNth(int(width), 4)) * everyNth(int(height), 4);
    }
    tell(red, sums.red / white);
    tell(green, sums.green / white);
    tell(blue, sums.blue / white);
}

void MP_UI_GetBorderMeanColor(int width, int height, const uint32_t* argb, uint8_t* red, uint8_t* green,
                              uint8_t* blue)
{
    // Divided by the one sample, the preset comes out as 46 in each channel.
    int64_t sums[3] = {46, 46, 46}, samples = 1; // the frame of a missing picture
    if (argb && width > 0 && height > 0) {
        // A 25th of each side, at most 10: 1000 pixels give 10, 100 give 4 and 20 give none. If
        // only one side gives none, its pair of edges is skipped.
        int borderX = std::min(width / 25, 10), borderY = std::min(height / 25, 10);
        // With both sides under 25 pixels one line all round is taken, or samples would stay 0 and
        // the division at the end would fail.
        if (borderX == 0 && borderY == 0)
            borderX = borderY = 1;
        std::fill_n(sums, 3, 0);
        samples = 0;
        const auto add = [&](int x, int y) {
            const uint32_t pixel = argb[size_t(y) * width + x];
            sums[0] += pixel >> 16 & 255;
            sums[1] += pixel >> 8 & 255;
            sums[2] += pixel & 255;
            ++samples;
        };
        // Works inwards from the top and bottom edges together, taking every fourth pixel along a
        // line. Pixels in the corners can be added again by the loop over the left and right
        // edges.
        for (int i = 0; i < borderY; ++i)
            for (int x = 0; x < width; x += 4) {
                add(x, i);
                add(x, height - 1 - i);
            }
        for (int i = 0; i < borderX; ++i)
            for (int y = 0; y < height; y += 4) {
                add(i, y);
                add(width - 1 - i, y);
            }
    }
    tell(red, sums[0] / samples);
    tell(green, sums[1] / samples);
    tell(blue, sums[2] / samples);
}
