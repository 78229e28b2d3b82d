/*
 * Computes a round brush stroke in a square window around a click and lays it on masks. calcStroke
 * copies the picture under the window, blurs it, turns it into edge strengths and lets either a
 * flood or a bundle of rays fill m_Stroke, which is softened last. The stroke stays in the object,
 * so one calcStroke can serve several calls of addStroke and subtractStroke, and a later call can
 * soften it further. The window buffers are members reused by every stroke, so one brush must not
 * calculate two strokes at once.
 */
#include "core/pictures/selective_brush.h"

#include "core/colour.h"
#include "core/pictures/box_blur.h"
#include "core/row_bands.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <numbers>

namespace {

constexpr int side = SelectiveBrush::side, middle = SelectiveBrush::middle;
constexpr float fullTurn = 2 * std::numbers::pi_v<float>;
constexpr size_t windowPixels = size_t(side) * side;

int squaredFromMiddle(int i, int j)
{
    return (i - middle) * (i - middle) + (j - middle) * (j - middle);
}

bool isInWindow(int i, int j)
{
    return i >= 0 && i < side && j >= 0 && j < side;
}

// The columns (or rows) of the window around `centre` that lie in a picture of this size.
std::pair<int, int> overlap(int centre, int size)
{
    // 64 bits, because a far click plus a large size can leave the range of int. With the centre
    // at 100 and a size of 4000 the result is 412 to 1024. A click far outside gives two equal
    // ends, an empty range.
    const auto inWindow = [](int64_t i) { return int(std::clamp<int64_t>(i, 0, side)); };
    return {inWindow(int64_t(middle) - centre), inWindow(int64_t(middle) - centre + size)};
}

// Rays of several threads meet in a pixel.
void raiseTo(uint16_t& pixel, uint16_t value)
{
    // A failed exchange loads the present value into seen, so the loop ends as soon as another ray
    // has stored as much. The pixel ends with the largest value, whatever the order of the
    // threads.
    const std::atomic_ref shared(pixel);
    for (uint16_t seen = shared.load(std::memory_order_relaxed); seen < value;)
        if (shared.compare_exchange_weak(seen, value, std::memory_order_relaxed))
            return;
}

} // namespace

SelectiveBrush::SelectiveBrush()
    : m_Stroke(windowPixels), m_Window(windowPixels * 3), m_Edges(windowPixels), m_Reached(windowPixels),
      m_Frontier(windowPixels), m_Drain(65536)
{
    std::fill_n(m_Stroke.data(), windowPixels, 0);
}

int SelectiveBrush::calcStroke(int mode, int x, int y, int width, int height, const uint16_t* picture,
                               Settings settings)
{
    if (!picture)
        return MP_ZEROPOINTER;
    const float size = clamp01(settings.size), opacity = clamp01(settings.opacity);
    // At most 510, so the disc and the two pixels findEdges looks beyond it stay inside the
    // window, whose middle is 512.
    const int radius = std::max(1, int(size * 510));
    if (mode == Rays || mode == Flood) {
        const float sensitivity =
            settings.edgeSensitivity >= 0.001f ? std::pow(clamp01(settings.edgeSensitivity), 0.166f) : 0;
        // Full sensitivity gives 20. Without sensitivity it is 65536, above the largest value an
        // edge can have, so nothing stops the stroke but its radius.
        const int threshold =
            sensitivity == 0 ? 65536 : int((1 - sensitivity) * 16384 + (1 - 0.99f * sensitivity) * 2048);

        copyWindow(radius + 2, x, y, width, height, picture);
        // The minimum keeps the count of rows below from turning negative: radius 1 would
        // otherwise start at 513 and ask for -2 rows.
        const int top = std::min(middle, middle + 2 - radius); // noise is no edge
        uint16_t* const rows = &m_Window[size_t(top) * side * 3];
        if (const int result = MP_boxBlurRGB16Parallel(4, 1, side, side - 2 * top, rows, rows))
            return result;
        findEdges(std::max(1, int(size * 509)));

        // Cleared only here, so that another mode, or a blur that failed above, leaves the last
        // stroke in place.
        std::fill_n(m_Stroke.data(), windowPixels, 0);
        if (mode == Flood)
            flood(radius, opacity, threshold);
        else
            shine(radius, opacity, threshold, sensitivity);
    }
    // Grows with the brush: at radius 510 a softness of 1 blurs by 51 and 0.25 by 6.
    const int blur = int(std::pow(clamp01(settings.softness), 1.5f) * float(radius) * 0.1f);
    return MP_boxBlurPlaneU16Parallel(blur, std::min(blur, 2), side, side, m_Stroke.data(), m_Stroke.data());
}

// Only the rows within reach of the middle. Beside the picture it is black.
void SelectiveBrush::copyWindow(int reach, int x, int y, int width, int height, const uint16_t* picture)
{
    const auto [left, right] = overlap(x, width);
    const auto [top, bottom] = overlap(y, height);
    const int firstRow = middle - reach;
    // Radius 510 gives a reach of 512 and would ask for 1025 rows, one more than the window has.
    // Rows further out keep old values, which findEdges does not read.
    forEachRow(side, std::min(2 * reach + 1, side - firstRow), [&](int n) {
        const int j = firstRow + n;
        uint16_t* const row = &m_Window[size_t(j) * side * 3];
        std::fill_n(row, side * 3, 0);
        if (j >= top && j < bottom && left < right)
            std::copy_n(picture + (ptrdiff_t(y + j - middle) * width + x + left - middle) * 3, (right - left) * 3,
                        row + left * 3);
    });
}

// The largest difference of a pixel from those in a small diamond around it. All outside the disc is an edge.
void SelectiveBrush::findEdges(int radius)
{
    // Offsets in whole pixels of the flat window. They need no bounds check because edgeAt runs
    // only inside the disc, at least two pixels from the border.
    static constexpr int diamond[] = {-2 * side, -side - 1, -side,    -side + 1, -2,       -1,
                                      1,         2,         side - 1, side,      side + 1, 2 * side};
    const auto edgeAt = [](const uint16_t* pixel) {
        int largest = 0;
        for (const int offset : diamond)
            for (int c = 0; c < 3; ++c)
                largest = std::max(largest, std::abs(pixel[c] - pixel[offset * 3 + c]));
        return largest;
    };
    forEachRow(side, side, [&](int j) {
        for (int i = 0; i < side; ++i) {
            const size_t at = size_t(j) * side + size_t(i);
            m_Edges[at] = squaredFromMiddle(i, j) > radius * radius ? 65535 : uint16_t(edgeAt(&m_Window[at * 3]));
        }
    });
}

// Fades with the square of the distance.
void SelectiveBrush::flood(int radius, float opacity, int threshold)
{
    const int rim = radius * radius;
    std::fill_n(m_Reached.data(), windowPixels, 0);
    size_t found = 0;
    const auto reach = [&](int at, int distance) {
        m_Reached[size_t(at)] = 1;
        // In double, since the product would overflow an int. Halfway out at radius 100 this is
        // 7500 * 65535 / 10000 = 49151 at full opacity.
        m_Stroke[size_t(at)] = uint16_t(double(rim - distance) * opacity * 65535 / rim);
        m_Frontier[found++] = at;
    };
    // The middle is taken without asking for its edge, so a click right on an edge still marks one
    // pixel.
    reach(middle * side + middle, 0);
    // A breadth-first search with m_Frontier as its queue. Pixels are marked when they enter, so
    // none enters twice and the queue cannot outgrow the window.
    for (size_t next = 0; next < found; ++next)
        for (const int step : {-side, -1, 1, side}) {
            const int at = m_Frontier[next] + step, distance = squaredFromMiddle(at % side, at / side);
            if (distance <= rim && !m_Reached[size_t(at)] && m_Edges[size_t(at)] < threshold)
                reach(at, distance);
        }
}

// Each ray starts with the same energy, and loses it evenly on its way and faster in edges.
void SelectiveBrush::shine(int radius, float opacity, int threshold, float sensitivity)
{
    // The table is rebuilt only for a new sensitivity; the initial -1 matches none. At full
    // sensitivity the power is 0.75, so an excess of a sixteenth of the range takes an eighth of
    // the energy.
    if (std::exchange(m_fDrainSensitivity, sensitivity) != sensitivity)
        for (size_t excess = 0; excess < m_Drain.size(); ++excess)
            m_Drain[excess] = uint16_t(sensitivity * 65535 * std::pow(float(excess) / 65535, 1 - sensitivity / 4));

    // About one ray for each pixel of the circumference, 628 at radius 100. Strength has 14 bits,
    // so its product with the energy stays below 2^31.
    const int rays = int(float(radius) * fullTurn), strength = int(opacity * 16384);
    const auto cast = [&](int ray) {
        const float angle = fullTurn * float(ray) / float(rays);
        const int wayX = -int(std::sin(angle) * float(radius)), wayY = -int(std::cos(angle) * float(radius));
        // At least 1, because short rays can be cut to nothing: at radius 1 the ray at 60 degrees
        // ends at 0, 0 and would divide by zero.
        const float length = std::max(std::hypot(float(wayX), float(wayY)), 1.f);
        const int stepX = int(float(wayX) / length * 65536), stepY = int(float(wayY) / length * 65536);
        const int loss = int(65536 / length);
        int x = middle << 16, y = middle << 16;
        for (int energy = 65535; energy > 0 && isInWindow(x >> 16, y >> 16); x += stepX, y += stepY) {
            const int i = x >> 16, j = y >> 16;
            // Marking a cross instead of one pixel closes gaps between neighbouring rays. It
            // happens before the loss, so an edge is still lit and the shadow starts behind it.
            for (const auto& [di, dj] : {std::pair(0, 0), {-1, 0}, {1, 0}, {0, -1}, {0, 1}})
                if (isInWindow(i + di, j + dj))
                    raiseTo(m_Stroke[size_t((j + dj) * side + i + di)], uint16_t(energy * strength >> 14));
            const int excess = m_Edges[size_t(j * side + i)] - threshold;
            energy -= loss + (excess > 0 ? m_Drain[size_t(excess)] : 0);
        }
    };
    forEachRow(5 * radius, rays, cast);
}

void SelectiveBrush::addStroke(int x, int y, int width, int height, uint16_t* mask) const
{
    applyStroke(65535, x, y, width, height, mask);
}

void SelectiveBrush::subtractStroke(int x, int y, int width, int height, uint16_t* mask) const
{
    applyStroke(0, x, y, width, height, mask);
}

void SelectiveBrush::applyStroke(int goal, int x, int y, int width, int height, uint16_t* mask) const
{
    const auto [left, right] = overlap(x, width);
    const auto [top, bottom] = overlap(y, height);
    if (!mask || left >= right || top >= bottom)
        return;
    forEachRow(side, bottom - top, [&, count = right - left](int n) {
        const int j = top + n;
        const uint16_t* const stroke = &m_Stroke[size_t(j * side + left)];
        uint16_t* const row = mask + ptrdiff_t(y + j - middle) * width + x + left - middle;
        // The largest share is 8191 of 16384, so repeated strokes approach the goal without
        // jumping to it: from 0 to about half, then about three quarters.
        for (int i = 0; i < count; ++i)
            row[i] = uint16_t(mixWhole(row[i], goal, stroke[i] / 8));
    });
}
