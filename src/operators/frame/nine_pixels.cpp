/*
 * Gathers statistics over squares of 3 x 3 pixels, a run at a time. NineLuminances first turns the
 * whole input into a plane of luminances, from which load() takes centre, lowest, highest and
 * mean; the median and the sum work on interleaved channels instead. All three combine each column
 * of three values first and then three neighbouring columns, so that a column's result serves up
 * to three pixels.
 */
#include "operators/frame/nine_pixels.h"

#include "core/vectorised.h"

VECTORISED static void luminances(const uint16_t* __restrict pixels, int count, ChannelWeights weights,
                                  uint16_t* __restrict luminance)
{
    for (int i = 0; i < count; ++i)
        luminance[i] = uint16_t(weights(pixels + 3 * i));
}

NineLuminances::NineLuminances(const OperatorCall& call, int one, Edge edge)
    : m_width(call.width), m_height(call.height), m_wraps(call.isPanorama()), m_edge(edge),
      m_plane(call.pixelCount())
{
    const ChannelWeights weights = call.channelWeights(one);
    forEachRow(m_width, m_height,
               [&](int y) { luminances(call.inputAt(0, y), m_width, weights, &m_plane[call.indexOf(0, y)]); });
}

// ---- Three above one another, then three beside each other

// By value, unlike std::min and std::max: so the loops become vectors.
template <typename T> static T lower(T a, T b)
{
    return b < a ? b : a;
}
template <typename T> static T higher(T a, T b)
{
    return a < b ? b : a;
}

VECTORISED static void statistics(const NineRows<1>& rows, int count, ValueRun<Nine>& __restrict nine)
{
    constexpr int length = runLength + 2;
    uint16_t lowest[length], highest[length];
    int sum[length];
    const uint16_t *above = rows.above, *middle = rows.middle, *below = rows.below;
    // The rows begin one pixel to the left of the run: entry i + 1 belongs to pixel i, which is
    // why there are two columns more than pixels.
    for (int i = 0; i < count + 2; ++i) {
        const uint16_t a = above[i], b = middle[i], c = below[i];
        lowest[i] = lower(lower(a, b), c);
        highest[i] = higher(higher(a, b), c);
        sum[i] = a + b + c;
    }
    for (int i = 0; i < count; ++i)
        nine.set(i, {.centre = float(int(middle[i + 1])),
                     .lowest = float(int(lower(lower(lowest[i], lowest[i + 1]), lowest[i + 2]))),
                     .highest = float(int(higher(higher(highest[i], highest[i + 1]), highest[i + 2]))),
                     .mean = float(sum[i] + sum[i + 1] + sum[i + 2]) / 9});
}

// Divides by the number of pixels found, not by 9: a corner has 4 where nothing wraps. Columns
// wrap in a panorama, rows do not.
float NineLuminances::meanInside(int x, int y) const
{
    int sum = 0, count = 0;
    for (int row = std::max(y - 1, 0); row <= std::min(y + 1, m_height - 1); ++row)
        for (int column = x - 1; column <= x + 1; ++column)
            if (m_wraps || (column >= 0 && column < m_width)) {
                // Adding the width first keeps the remainder from being negative: in a width of
                // 100, column -1 becomes 99 and column 100 becomes 0.
                sum += m_plane[size_t(row) * m_width + (column + m_width) % m_width];
                ++count;
            }
    return float(sum) / float(count);
}

void NineLuminances::load(int x, int y, int count, ValueRun<Nine>& nine) const
{
    statistics(rows(x, y, count), count, nine);
    if (m_edge == LeftOut)
        for (int i = 0; i < count; ++i)
            if (y == 0 || y == m_height - 1 || x + i == 0 || x + i == m_width - 1) {
                // Only the mean is replaced; centre, lowest and highest stay as statistics() found
                // them.
                Nine atEdge = nine.at(i);
                atEdge.mean = meanInside(x + i, y);
                nine.set(i, atEdge);
            }
}

VECTORISED void medianOfNine(const NineRows<3>& rows, int count, uint16_t* __restrict median)
{
    constexpr int length = NineRows<3>::length;
    uint16_t low[length], middle[length], high[length];
    const uint16_t *above = rows.above, *centre = rows.middle, *below = rows.below;
    // Sorts each column of three without branches: 9, 2, 5 gives first 2 and second 9, thus low 2,
    // middle 5 and high 9.
    for (int i = 0; i < (count + 2) * 3; ++i) {
        const uint16_t a = above[i], b = centre[i], c = below[i];
        const uint16_t first = lower(a, b), second = higher(a, b);
        low[i] = lower(first, c);
        middle[i] = higher(first, lower(second, c));
        high[i] = higher(second, c);
    }
    // The highest low, the middle middle and the lowest high stand around the median of all nine.
    for (int i = 0; i < count * 3; ++i) {
        // Steps of 3 reach the same channel of the next pixel. For the columns 1 2 3, 4 5 6 and 7
        // 8 9, a is 7, b is 5 and c is 3, whose median 5 is that of all nine.
        const uint16_t a = higher(higher(low[i], low[i + 3]), low[i + 6]);
        const uint16_t c = lower(lower(high[i], high[i + 3]), high[i + 6]);
        const uint16_t first = lower(middle[i], middle[i + 3]), second = higher(middle[i], middle[i + 3]);
        const uint16_t b = higher(first, lower(second, middle[i + 6]));
        const uint16_t least = lower(a, b), most = higher(a, b);
        median[i] = higher(least, lower(most, c));
    }
}

VECTORISED void sumOfNine(const NineRows<3>& rows, int count, int* __restrict sum)
{
    // Sums need int: nine values of 65535 make 589815, far beyond 16 bits.
    int columns[NineRows<3>::length];
    const uint16_t *above = rows.above, *middle = rows.middle, *below = rows.below;
    for (int i = 0; i < (count + 2) * 3; ++i)
        columns[i] = above[i] + middle[i] + below[i];
    for (int i = 0; i < count * 3; ++i)
        sum[i] = columns[i] + columns[i + 3] + columns[i + 6];
}
