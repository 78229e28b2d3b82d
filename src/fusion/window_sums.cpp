/*
 * Adds up values and counts pixels under a window of centred rows, cut off at the picture's
 * border. The window is kept as rectangles, and a table of running sums in both directions gives
 * the sum over each from four corners, however large it is. Each row has to go through setRow
 * before finish runs, once; only then does read find true sums.
 */
#include "fusion/window_sums.h"

#include "core/row_bands.h"
#include "core/vectorised.h"

#include <algorithm>

WindowSizes::WindowSizes(const Window& window, int width, int height)
    : m_width(width), m_height(height), m_radius(window.radius()), m_sizes(width)
{
    // Neighbouring rows of equal half width become one rectangle: half widths 1, 2, 2, 2, 1 give
    // three, with rows -2 to -1, -1 to 2 and 2 to 3, the bottom excluded.
    for (int dy = -m_radius; dy <= m_radius; ++dy)
        if (m_window.empty() || m_window.back().halfWidth != window.halfWidth(dy))
            m_window.push_back({dy, dy + 1, window.halfWidth(dy)});
        else
            ++m_window.back().bottom;
    count(0, width, m_radius, m_radius + 1, m_sizes.data());
}

void WindowSizes::count(int x, int count, int above, int below, float* sizes) const
{
    std::fill_n(sizes, count, 0.0f);
    for (const Rectangle& part : m_window) {
        // A rectangle wholly above or below the picture comes out as zero or negative here and
        // must not be subtracted.
        const int rows = std::min(part.bottom, below) - std::max(part.top, -above);
        if (rows > 0)
            for (int i = 0; i < count; ++i)
                sizes[i] += float(
                    rows * (std::min(x + i + part.halfWidth + 1, m_width) - std::max(x + i - part.halfWidth, 0)));
    }
}

void WindowSizes::read(int x, int y, int count, float* sizes) const
{
    // Away from the top and bottom border a size depends on the column alone, so the constructor's
    // counts serve.
    if (y >= m_radius && y + m_radius < m_height)
        std::copy_n(m_sizes.data() + x, count, sizes);
    else
        this->count(x, count, y, m_height - y, sizes);
}

WindowSums::WindowSums(const Window& window, int width, int height)
    : WindowSizes(window, width, height), m_reach(window.reach()), m_stride(size_t(width) + 1 + 2 * m_reach),
      m_table(m_stride * (size_t(height) + 1))
{
    std::fill_n(m_table.data(), m_stride, 0.0);
}

void WindowSums::setRow(int y, const float* values)
{
    // Row y fills table row y + 1, since row 0 is the empty sum above the picture.
    double* sum = corner(0, y + 1);
    std::fill_n(sum - m_reach, m_reach + 1, 0.0);
    for (int x = 0; x < m_width; ++x)
        sum[x + 1] = sum[x] + values[x];
    // The total repeats to the right and zeros stand to the left, so a window may reach past
    // either side by m_reach without a test.
    std::fill_n(sum + m_width + 1, m_reach, sum[m_width]);
}

VECTORISED static void addRow(const double* __restrict above, double* __restrict row, int count)
{
    for (int x = 0; x < count; ++x)
        row[x] += above[x];
}

void WindowSums::finish()
{
    // A table row needs the finished one above it, so the work is split by columns and each band
    // runs downwards.
    forRows(
        int(m_stride),
        [&](int first, int end) {
            for (int y = 1; y < m_height; ++y)
                addRow(m_table.data() + y * m_stride + first, m_table.data() + (y + 1) * m_stride + first,
                       end - first);
        },
        m_height, 256);
}

VECTORISED static void addRectangle(const double* top, const double* bottom, int halfWidth, int count,
                                    double* __restrict sums)
{
    // One row of 1, 2, 3 has the running sums 0, 1, 3, 6. With halfWidth 1 the middle gets 6 - 0 =
    // 6 and the first pixel 3 - 0 = 3, its left corner lying in the margin.
    const double *topRight = top + halfWidth + 1, *bottomRight = bottom + halfWidth + 1;
    const double *topLeft = top - halfWidth, *bottomLeft = bottom - halfWidth;
    for (int i = 0; i < count; ++i)
        sums[i] += (bottomRight[i] - topRight[i]) - (bottomLeft[i] - topLeft[i]);
}

void WindowSums::read(int x, int y, int count, double* sums, float* sizes) const
{
    std::fill_n(sums, count, 0.0);
    for (const Rectangle& part : m_window) {
        const int top = std::max(y + part.top, 0), bottom = std::min(y + part.bottom, m_height);
        if (top < bottom)
            addRectangle(corner(x, top), corner(x, bottom), part.halfWidth, count, sums);
    }
    WindowSizes::read(x, y, count, sizes);
}
