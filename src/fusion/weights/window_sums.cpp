/*
 * Adds up values over a window around each pixel and counts the pixels that the window holds
 * inside the picture. The constructor splits the window into rectangles, setRow() stores running
 * sums along each row, and finish() adds them up downwards. Only then does read() give right sums,
 * from differences between table corners. The sizes depend on the window and the picture alone and
 * need neither step.
 */
#include "fusion/weights/window_sums.h"

#include "core/row_bands.h"
#include "core/vectorised.h"
#include "operators/frame/effect_layer.h"

#include <algorithm>

WindowSizes::WindowSizes(const Window& window, int width, int height)
    : m_width(width), m_height(height), m_radius(window.radius()), m_sizes(width)
{
    // Neighbouring rows of equal width join one rectangle: half widths 1, 2, 2, 2, 1 become the
    // rows -2 to -2, -1 to 1 and 2 to 2.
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
        // Cuts the rectangle to the rows that exist. One from -3 to 3 around a pixel in row 1 of a
        // tall picture keeps 4 - (-1) = 5 rows.
        const int rows = std::min(part.bottom, below) - std::max(part.top, -above);
        if (rows > 0)
            for (int i = 0; i < count; ++i)
                sizes[i] += float(
                    rows * (std::min(x + i + part.halfWidth + 1, m_width) - std::max(x + i - part.halfWidth, 0)));
    }
}

void WindowSizes::read(int x, int y, int count, float* sizes) const
{
    // Away from the upper and lower edges the size depends on the column alone, so one stored row
    // serves them all.
    if (y >= m_radius && y + m_radius < m_height)
        std::copy_n(m_sizes.data() + x, count, sizes);
    else
        this->count(x, count, y, m_height - y, sizes);
}

float WindowSizes::largest() const
{
    float pixels = 0;
    for (const Rectangle& part : m_window)
        pixels += float((part.bottom - part.top) * (2 * part.halfWidth + 1));
    return pixels;
}

template <typename Sum>
WindowSums<Sum>::WindowSums(const Window& window, int width, int height, float largest)
    : WindowSizes(window, width, height), m_reach(window.reach()), m_stride(size_t(width) + 1 + 2 * m_reach),
      // The largest sum fits into 31 bits together with what rounding each value adds to it.
      m_scale(std::is_integral_v<Sum> ? 2.1e9f / (largest * WindowSizes::largest()) : 1),
      m_table(m_stride * (size_t(height) + 1))
{
    // The table has an extra row of zeros on top, so that windows touching the upper edge need no
    // special case.
    std::fill_n(m_table.data(), m_stride, Sum(0));
}

template <typename Sum> void WindowSums<Sum>::setRow(int y, const float* values)
{
    // Scaled values 2, 5, 1 are stored as 0, 2, 7, 8. The zeros to the left and the repeated 8 to
    // the right let windows reach past the side edges without a test.
    Sum* const sums = corner(0, y + 1);
    std::fill_n(sums - m_reach, m_reach + 1, Sum(0));
    Sum sum = 0;
    for (int x = 0; x < m_width; ++x) {
        if constexpr (std::is_integral_v<Sum>)
            sum += Sum(int(values[x] * m_scale + 0.5f));
        else
            sum += values[x];
        sums[x + 1] = sum;
    }
    std::fill_n(sums + m_width + 1, m_reach, sum);
}

template <typename Sum> VECTORISED static void addRow(const Sum* __restrict above, Sum* __restrict row, int count)
{
    for (int x = 0; x < count; ++x)
        row[x] += above[x];
}

template <typename Sum> void WindowSums<Sum>::finish()
{
    // Splits the table by columns, because each row needs the finished one above it. A second call
    // would add the rows up again and spoil the sums.
    forRows(
        int(m_stride),
        [&](int first, int end) {
            for (int y = 1; y < m_height; ++y)
                addRow(m_table.data() + y * m_stride + first, m_table.data() + (y + 1) * m_stride + first,
                       end - first);
        },
        m_height, 256);
}

namespace {

// Rows of the table above and below a rectangle.
template <typename Sum> struct Band
{
    // Unsigned differences stay right after an overflow: 3 - 4294967290 gives 9.
    const Sum *top, *bottom;
    Sum sum(int left, int right) const { return (bottom[right] - top[right]) - (bottom[left] - top[left]); }
};

template <typename Sum>
VECTORISED void addBands(const Band<Sum>& above, const Band<Sum>& below, int halfWidth, int count,
                         Sum* __restrict sums)
{
    for (int i = 0; i < count; ++i)
        sums[i] += above.sum(i - halfWidth, i + halfWidth + 1) + below.sum(i - halfWidth, i + halfWidth + 1);
}

} // namespace

template <typename Sum> void WindowSums<Sum>::read(int x, int y, int count, float* sums, float* sizes) const
{
    // Clamping makes rows outside the picture empty, as top and bottom then meet. For the
    // rectangle from -2 to -1 (not included) the mirrored band is 2 to 3; for the middle one, -1
    // to 2, it is 2 to 2 and adds nothing.
    const auto band = [&](int top, int bottom) {
        return Band<Sum>{corner(x, std::clamp(y + top, 0, m_height)),
                         corner(x, std::clamp(y + bottom, 0, m_height))};
    };
    alignas(64) Sum scaled[runLength] = {};
    // The lower half of the window mirrors the upper one; the rectangle in the middle has no counterpart.
    for (const Rectangle& part : m_window)
        if (part.top <= 0)
            addBands(band(part.top, part.bottom), band(std::max(part.bottom, 1 - part.bottom), 1 - part.top),
                     part.halfWidth, count, scaled);
    for (int i = 0; i < count; ++i)
        sums[i] = std::is_integral_v<Sum> ? float(int(scaled[i])) / m_scale : float(scaled[i]);
    WindowSizes::read(x, y, count, sizes);
}

// The member templates are defined here, so other types for Sum would need a line of their own.
template class WindowSums<uint32_t>;
template class WindowSums<double>;
