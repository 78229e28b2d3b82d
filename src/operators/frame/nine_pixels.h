#pragma once

// Filters that look at a pixel and its eight neighbours. Beyond the picture's edge the edge repeats; the columns of
// a panorama go on at the other side. What three pixels above one another have in common is found once and shared
// by the three pixels beside each other.

#include "operators/frame/operator_call.h"

// Three rows of a picture around a run of pixels, each with one more pixel at both ends.
template <int channels> class NineRows
{
public:
    static constexpr int length = (runLength + 2) * channels;

    NineRows(const uint16_t* picture, int width, int height, bool wraps, int x, int y, int count)
    {
        const uint16_t** rows[3]{&above, &middle, &below};
        for (int i = 0; i < 3; ++i) {
            const uint16_t* row = picture + size_t(std::clamp(y - 1 + i, 0, height - 1)) * width * channels;
            if (x > 0 && x + count < width) {
                *rows[i] = row + (x - 1) * channels;
                continue;
            }
            uint16_t* copy = m_copies[i];
            *rows[i] = copy;
            const int before = x > 0 ? x - 1 : wraps ? width - 1 : 0;
            const int after = x + count < width ? x + count : wraps ? 0 : width - 1;
            std::memcpy(copy, row + before * channels, channels * 2);
            std::memcpy(copy + channels, row + x * channels, size_t(count) * channels * 2);
            std::memcpy(copy + (count + 1) * channels, row + after * channels, channels * 2);
        }
    }
    NineRows(const NineRows&) = delete;

    const uint16_t *above, *middle, *below;

private:
    uint16_t m_copies[3][length];
};

// ---- Filters by luminance

struct Nine
{
    float centre, lowest, highest, mean; // luminances, 0..65535
};

// 1 where the nine luminances are equal, 0 on an edge. The stronger a smoothing is, 0..1, the higher the edges that
// still count as even.
class Evenness
{
public:
    explicit Evenness(float strength) : m_perValue((1 + (1 - std::pow(strength, 4.0f)) * 10) / 65535) {}
    float operator()(const Nine& nine) const
    {
        return 1 - std::min((nine.highest - nine.lowest) * m_perValue, 1.0f);
    }

private:
    float m_perValue;
};

class NineLuminances
{
public:
    enum Edge { Repeated, LeftOut }; // what the mean takes for pixels beyond the edge

    // The luminance has weights in units of 1 / one.
    explicit NineLuminances(const OperatorCall& call, int one = 16384, Edge edge = Repeated);

    void load(int x, int y, int count, ValueRun<Nine>& nine) const;
    NineRows<1> rows(int x, int y, int count) const
    {
        return NineRows<1>(m_plane.data(), m_width, m_height, m_wraps, x, y, count);
    }

private:
    float meanInside(int x, int y) const;

    int m_width, m_height;
    bool m_wraps;
    Edge m_edge;
    Scratch<uint16_t> m_plane;
};

// rule(Pixel, Nine) gives the new colour.
template <typename Rule> int perPixel(const OperatorCall& call, const NineLuminances& light, const Rule& rule)
{
    return call.perPixelWith<Nine>(
        [&](const InputRun& run, ValueRun<Nine>& nine) { light.load(run.x, run.y, run.count, nine); }, rule);
}

// ---- Filters by colour

// The median of each channel; `rows` are read, `median` gets count * 3 values.
void medianOfNine(const NineRows<3>& rows, int count, uint16_t* median);
// The sum of each channel.
void sumOfNine(const NineRows<3>& rows, int count, int* sum);
