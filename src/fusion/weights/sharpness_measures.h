#pragma once

// The ways to tell how sharp a photo is around a pixel. Each says what it `compares`, which `contrast` a pixel has
// with its neighbours, and which `sharpness` follows from the sum of these contrasts over a window of `size`
// pixels.

#include "fusion/weights/weight_map.h"

#include <cmath>

namespace measures {

// A row of one channel with the rows above and below. At -1 and `width` the edge repeats.
struct ThreeRows
{
    const int *above, *row, *below;

    int differences(int i) const
    {
        const int c = row[i];
        return std::abs(above[i] - c) + std::abs(below[i] - c) + std::abs(row[i - 1] - c) +
               std::abs(row[i + 1] - c);
    }
};

// Photos with much contrast pass a full weight: fine, hard texture does, and so do shadows where a measure is
// relative to the brightness. Cut off there, sharp and soft photos would tie, and the stack would be their mean. So
// the upper half of the weights takes in all large values, in their order.
inline float rollOff(float weight)
{
    return weight <= 0.5f ? weight : 1 - 0.25f / weight;
}

template <int largestContrast> struct InWholeNumbers
{
    using Sum = uint32_t;
    static constexpr float largest = largestContrast;
};

enum class Compares { Luminance, ChannelSum, Colours };

// How far the pixel lies from the mean of its window.
struct Lin : InWholeNumbers<65535>
{
    static constexpr Compares compares = Compares::Luminance;
    static float contrast(const ThreeRows* channel, int i) { return float(channel[0].row[i]); }
    static float sharpness(float sum, float size, const uint16_t* pixel, const PixelLuminance& light)
    {
        return std::abs(size * float(light.whole(pixel)) - sum) / (65535 * size);
    }
};

// Colour differences to the four neighbours.
struct Rgb : InWholeNumbers<65535>
{
    static constexpr Compares compares = Compares::Colours;
    static float contrast(const ThreeRows* channel, int i)
    {
        return float((channel[0].differences(i) + channel[1].differences(i) + channel[2].differences(i)) / 12);
    }
    static float sharpness(float sum, float size, const uint16_t* pixel, const PixelLuminance& light)
    {
        return 12 * 0.3333f * sum / (65535 * (light.share(pixel) + 0.001f) * 4 * size);
    }
};

// Deviation of the pixel and its four neighbours from their mean.
struct Var : InWholeNumbers<65535>
{
    static constexpr Compares compares = Compares::Luminance;
    static float contrast(const ThreeRows* channel, int i)
    {
        const ThreeRows& y = channel[0];
        const int values[] = {y.row[i], y.above[i], y.below[i], y.row[i - 1], y.row[i + 1]};
        const int mean = (values[0] + values[1] + values[2] + values[3] + values[4]) / 5;
        int deviation = 0;
        for (const int value : values)
            deviation += std::abs(value - mean);
        return float(deviation / 5);
    }
    static float sharpness(float sum, float size, const uint16_t* pixel, const PixelLuminance& light)
    {
        return sum / (65535 * (light.share(pixel) + 0.001f) * size);
    }
};

// Squared colour differences to the four neighbours.
struct Mse
{
    using Sum = double; // the sum ends in a square root, so that small contrasts matter beside large ones
    static constexpr float largest = 1;
    static constexpr Compares compares = Compares::Colours;
    static float contrast(const ThreeRows* channel, int i)
    {
        float sum = 0;
        for (int c = 0; c < 3; ++c) {
            const ThreeRows& rows = channel[c];
            for (const int neighbour : {rows.above[i], rows.below[i], rows.row[i - 1], rows.row[i + 1]}) {
                const float difference = float(neighbour - rows.row[i]);
                sum += difference * difference;
            }
        }
        return sum;
    }
    static float sharpness(float sum, float size, const uint16_t*, const PixelLuminance&)
    {
        return std::sqrt(std::max(sum, 0.0f)) / (65535 * size);
    }
};

// Cubed differences of brightness to all eight neighbours: strong edges count most.
struct Mce : InWholeNumbers<1>
{
    static constexpr Compares compares = Compares::ChannelSum;
    static float contrast(const ThreeRows* channel, int i)
    {
        const auto [above, row, below] = channel[0];
        const auto cube = [c = row[i]](int neighbour) {
            const float difference = std::abs(float(neighbour - c)) * (0.33333f / 65535);
            return difference * difference * difference;
        };
        const float direct = cube(above[i]) + cube(below[i]) + cube(row[i - 1]) + cube(row[i + 1]);
        const float diagonal = cube(above[i - 1]) + cube(above[i + 1]) + cube(below[i - 1]) + cube(below[i + 1]);
        return std::sqrt((2 * direct + diagonal) * (1 / 12.0f));
    }
    static float sharpness(float sum, float size, const uint16_t*, const PixelLuminance&) { return sum / size; }
};

} // namespace measures
