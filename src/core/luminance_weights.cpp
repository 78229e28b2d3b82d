/*
 * Keeps one set of channel weights for the program behind a mutex, and derives a set from a
 * picture. The whole struct is copied under the lock, so a reader never gets red from one set and
 * blue from another. The automatic way takes a weighted mean colour, scales it to a sum of 1,
 * spreads the channels apart and stores the result through the same setter.
 */
#include "core/luminance_weights.h"

#include "core/optional_result.h"
#include "core/row_bands.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <mutex>

static std::mutex mutex;
static LuminanceWeights current;

LuminanceWeights luminanceWeights()
{
    const std::lock_guard lock(mutex);
    return current;
}

void setLuminanceWeights(const LuminanceWeights& weights)
{
    const std::lock_guard lock(mutex);
    current = weights;
}

void MP_UI_SetLuminanceWeights(float red, float green, float blue)
{
    const float sum = red + green + blue;
    // A sum that isn't above 0 can't be scaled, so the values are stored as given. Example: 2, 1,
    // 1 becomes 0.5, 0.25, 0.25.
    setLuminanceWeights(sum > 0 ? LuminanceWeights{red / sum, green / sum, blue / sum}
                                : LuminanceWeights{red, green, blue});
}

static void write(const LuminanceWeights& weights, float* red, float* green, float* blue)
{
    tell(red, weights.red);
    tell(green, weights.green);
    tell(blue, weights.blue);
}

void MP_UI_GetLuminanceWeights(float* red, float* green, float* blue)
{
    write(luminanceWeights(), red, green, blue);
}

void MP_UI_GetLuminancePreset(int preset, float* red, float* green, float* blue)
{
    // Any other number writes nothing: the caller's variables keep their values.
    switch (preset) {
    case 1:
        return write({0.3333f, 0.3333f, 0.3333f}, red, green, blue);
    case 2:
        return write({0.2125f, 0.7154f, 0.0721f}, red, green, blue);
    case 3:
        return write({0.299f, 0.587f, 0.114f}, red, green, blue);
    }
}

LuminanceWeights autoLuminanceWeights(const uint16_t* picture, int width, int height, bool parallel)
{
    constexpr LuminanceWeights even{1 / 3.0f, 1 / 3.0f, 1 / 3.0f};
    if (!picture || width < 1 || height < 1)
        return even;

    // Mean colour in which a pixel counts the more, the further it is from black and from white. Sums of integers,
    // so that their order does not matter.
    const int step = parallel ? 2 : 4;
    std::atomic<uint64_t> sums[4] = {};
    const auto sample = [&](int first, int end) {
        uint64_t red = 0, green = 0, blue = 0, weights = 0;
        for (int row = first * step; row < end * step; row += step) {
            const uint16_t* pixel = picture + size_t(row) * width * 3;
            for (int x = 0; x < width; x += step, pixel += step * 3) {
                const unsigned sum = pixel[0] + pixel[1] + pixel[2];
                // Black (0) and white (196605) count nothing. A sum of 30000 weighs 30000, one of
                // 190000 only 6605.
                const uint64_t weight = std::min(sum, 3 * 65535 - sum);
                red += pixel[0] * weight;
                green += pixel[1] * weight;
                blue += pixel[2] * weight;
                weights += weight;
            }
        }
        sums[0] += red;
        sums[1] += green;
        sums[2] += blue;
        sums[3] += weights;
    };
    // Rounded up: height 5 with step 2 gives the 3 rows 0, 2 and 4.
    const int rows = (height - 1) / step + 1;
    if (parallel)
        forRows(rows, sample, width / step);
    else
        sample(0, rows);
    if (sums[3] == 0)
        return even;

    double red = double(sums[0]) / sums[3] / 65535, green = double(sums[1]) / sums[3] / 65535,
           blue = double(sums[2]) / sums[3] / 65535;
    const auto normalise = [&] {
        // The floor prevents a division by zero. Means that add up to 0.0005 come out as 0.5
        // together, which the last check takes as too dark.
        const double sum = std::max(red + green + blue, 0.001);
        red /= sum;
        green /= sum;
        blue /= sum;
    };
    normalise();
    // A power above 1 shrinks a small share more than a large one, so scaling then widens the gap.
    // Equal shares stay equal, hence the limit of rounds.
    for (int round = 0; round < 100 && red > 0.2 && green > 0.2 && blue > 0.2; ++round) { // spread them
        red = std::pow(red, 1.01);
        green = std::pow(green, 1.01);
        blue = std::pow(blue, 1.01);
        normalise();
    }
    if (red + green + blue <= 0.95) // too dark a picture to tell
        return even;
    return {float(red), float(green), float(blue)};
}

void MP_calcAutoLuminanceWeights(const uint16_t* picture, int width, int height, int parallel)
{
    setLuminanceWeights(autoLuminanceWeights(picture, width, height, parallel));
}
