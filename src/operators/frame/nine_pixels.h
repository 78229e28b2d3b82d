#pragma once

// Filters that look at a pixel and its eight neighbours. Beyond the picture's edge the edge repeats; the columns of a
// panorama go on at the other side. What three pixels above one another have in common is found once and shared by the
// three pixels beside each other.

#include "operators/frame/operator_call.h"

// Three rows of a picture around a run of pixels, with one more pixel at each end.
template <int channels> struct NineRows {
    static constexpr int length = (runLength + 2) * channels;
    alignas(64) uint16_t above[length], middle[length], below[length];

    NineRows(const uint16_t* picture, int width, int height, bool wraps, int x, int y, int count)
    {
        const auto copy = [&](int row, uint16_t* to) {
            const uint16_t* from = picture + size_t(std::clamp(row, 0, height - 1)) * width * channels;
            const int before = x > 0 ? x - 1 : wraps ? width - 1 : 0;
            const int after = x + count < width ? x + count : wraps ? 0 : width - 1;
            std::memcpy(to, from + before * channels, channels * 2);
            std::memcpy(to + channels, from + x * channels, size_t(count) * channels * 2);
            std::memcpy(to + (count + 1) * channels, from + after * channels, channels * 2);
        };
        copy(y - 1, above);
        copy(y, middle);
        copy(y + 1, below);
    }
};

// ---- Filters by luminance

struct Nine {
    float centre, lowest, highest, mean;   // luminances, 0..65535
};

class NineLuminances
{
public:
    enum Edge { Repeated, LeftOut };   // what the mean takes for pixels beyond the edge

    // The luminance has weights in units of 1 / one.
    explicit NineLuminances(const OperatorCall& call, int one = 16384, Edge edge = Repeated);

    void load(int x, int y, int count, frame::SumRun<Nine>& nine) const;

private:
    int m_width, m_height;
    bool m_wraps;
    Edge m_edge;
    Scratch<uint16_t> m_plane;
};

// rule(Pixel, Nine) gives the new colour.
template <typename Rule> int perPixel(const OperatorCall& call, const NineLuminances& light, const Rule& rule)
{
    return call.forRuns([&](int x, int y, int count, const PixelRun& from, const float* luminance, PixelRun& to) {
        frame::SumRun<Nine> nine;
        light.load(x, y, count, nine);
        frame::applyRule(rule, x, y, count, from, luminance, nine, to);
    });
}

// ---- Filters by colour

// The median of each channel; `rows` are read, `median` gets count * 3 values.
void medianOfNine(const NineRows<3>& rows, int count, uint16_t* median);
// The sum of each channel.
void sumOfNine(const NineRows<3>& rows, int count, int* sum);
