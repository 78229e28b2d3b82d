#include "operators/frame/nine_pixels.h"

#define VECTORISED __attribute__((target_clones("avx2", "default")))

VECTORISED static void luminances(const uint16_t* __restrict pixels, int count, unsigned red, unsigned green, unsigned blue,
                                  uint16_t* __restrict luminance)
{
    for (int i = 0; i < count; ++i)
        luminance[i] = uint16_t((pixels[3 * i] * red + pixels[3 * i + 1] * green + pixels[3 * i + 2] * blue) >> 14);
}

NineLuminances::NineLuminances(const OperatorCall& call, int one, Edge edge)
    : m_width(call.width), m_height(call.height), m_wraps(call.params.panoramamode == 1), m_edge(edge),
      m_plane(size_t(call.width) * call.height)
{
    const auto weight = [=](float share) { return unsigned(std::clamp(int(share * float(one)), 0, one)); };
    const unsigned red = weight(call.params.lumr), green = weight(call.params.lumg), blue = weight(call.params.lumb);
    forRows(m_height, [&](int first, int end) {
        const size_t at = size_t(first) * m_width;
        luminances(call.input + at * 3, (end - first) * m_width, red, green, blue, m_plane.data() + at);
    }, m_width);
}

// ---- Three above one another, then three beside each other

template <typename T> static T lower(T a, T b) { return b < a ? b : a; }
template <typename T> static T higher(T a, T b) { return a < b ? b : a; }

// The first and last row count as often as they are part of the mean.
VECTORISED static void statistics(const NineRows<1>& __restrict rows, int count, int above, int below,
                                  frame::SumRun<Nine>& __restrict nine)
{
    constexpr int length = runLength + 2;
    uint16_t lowest[length], highest[length];
    int sum[length];
    for (int i = 0; i < count + 2; ++i) {
        const uint16_t a = rows.above[i], b = rows.middle[i], c = rows.below[i];
        lowest[i] = lower(lower(a, b), c);
        highest[i] = higher(higher(a, b), c);
        sum[i] = a * above + b + c * below;
    }
    const float share = 1 / float(3 * (above + 1 + below));
    for (int i = 0; i < count; ++i) {
        nine.values[0][i] = float(int(rows.middle[i + 1]));
        nine.values[1][i] = float(int(lower(lower(lowest[i], lowest[i + 1]), lowest[i + 2])));
        nine.values[2][i] = float(int(higher(higher(highest[i], highest[i + 1]), highest[i + 2])));
        nine.values[3][i] = float(sum[i] + sum[i + 1] + sum[i + 2]) * share;
    }
}

void NineLuminances::load(int x, int y, int count, frame::SumRun<Nine>& nine) const
{
    const NineRows<1> rows(m_plane.data(), m_width, m_height, m_wraps, x, y, count);
    const bool cut = m_edge == LeftOut;
    const int above = !(cut && y == 0), below = !(cut && y == m_height - 1);
    statistics(rows, count, above, below, nine);
    if (!cut || m_wraps)
        return;

    const auto column = [&](int i) { return rows.above[i] * above + rows.middle[i] + rows.below[i] * below; };
    const auto leaveOut = [&](int i, bool left, bool right) {
        const int sum = column(i) * left + column(i + 1) + column(i + 2) * right;
        nine.values[3][i] = float(sum) / float((left + 1 + right) * (above + 1 + below));
    };
    if (x == 0)
        leaveOut(0, false, m_width > 1);
    if (x + count == m_width && m_width > 1)
        leaveOut(count - 1, true, false);
}

VECTORISED void medianOfNine(const NineRows<3>& __restrict rows, int count, uint16_t* __restrict median)
{
    constexpr int length = NineRows<3>::length;
    uint16_t low[length], middle[length], high[length];
    for (int i = 0; i < (count + 2) * 3; ++i) {
        const uint16_t a = rows.above[i], b = rows.middle[i], c = rows.below[i];
        const uint16_t first = lower(a, b), second = higher(a, b);
        low[i] = lower(first, c);
        middle[i] = higher(first, lower(second, c));
        high[i] = higher(second, c);
    }
    // The highest low, the middle middle and the lowest high stand around the median of all nine.
    for (int i = 0; i < count * 3; ++i) {
        const uint16_t a = higher(higher(low[i], low[i + 3]), low[i + 6]);
        const uint16_t c = lower(lower(high[i], high[i + 3]), high[i + 6]);
        const uint16_t first = lower(middle[i], middle[i + 3]), second = higher(middle[i], middle[i + 3]);
        const uint16_t b = higher(first, lower(second, middle[i + 6]));
        const uint16_t least = lower(a, b), most = higher(a, b);
        median[i] = higher(least, lower(most, c));
    }
}

VECTORISED void sumOfNine(const NineRows<3>& __restrict rows, int count, int* __restrict sum)
{
    int columns[NineRows<3>::length];
    for (int i = 0; i < (count + 2) * 3; ++i)
        columns[i] = rows.above[i] + rows.middle[i] + rows.below[i];
    for (int i = 0; i < count * 3; ++i)
        sum[i] = columns[i] + columns[i + 3] + columns[i + 6];
}
