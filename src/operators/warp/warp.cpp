/*
 * Fills runs of output pixels by walking a straight line through the source. The map's angle and
 * scale become one constant step per pixel, in columns and in rows. The line is clipped against
 * both sizes before a pixel is read, so the inner loop blends neighbours without border checks,
 * and what lies before and after the clipped span turns black.
 */
#include "operators/warp/warp.h"

namespace {

// Positions in whole numbers, with 32 bits after the point: steps add up without error, and where a line enters and
// leaves the picture is known exactly.
constexpr int pointShift = 32;
// Floor, since a plain cast would take a position a hair below zero to 0, which counts as inside.
int64_t fixed(double position)
{
    return int64_t(std::floor(position * (int64_t(1) << pointShift)));
}

struct Steps
{
    int64_t first, step;

    int64_t at(int i) const { return first + i * step; }
    sampling::Between between(int i, int size) const
    {
        const int64_t position = at(i);
        const int whole = int(position >> pointShift);
        // Needs a position inside the picture. The last column or row is its own neighbour. The
        // fraction keeps 14 bits: 2.75 gives 2 and 12288.
        return {whole, std::min(whole + 1, size - 1), int(position >> (pointShift - 14)) & 16383};
    }
};

struct Span
{
    int first, end;
};

// Those of `count` steps that lie within 0..size.
Span inside(Steps steps, int size, int count)
{
    const int64_t border = int64_t(size) << pointShift;
    if (steps.step == 0)
        return {0, steps.first >= 0 && steps.first < border ? count : 0};
    if (steps.step < 0)
        steps = {border - 1 - steps.first, -steps.step}; // seen from the other side
    // Counts the steps that stay below a distance, capped at `count`. With first -10, step 4 and
    // border 20, reach(10) is 3 and reach(30) is 8: steps 3 to 7 stand at 2 to 18.
    const auto reach = [&](int64_t distance) {
        return distance > 0 ? int(std::min<int64_t>((distance - 1) / steps.step + 1, count)) : 0;
    };
    return {reach(-steps.first), reach(border - steps.first)};
}

} // namespace

int warpAlongLines(const OperatorCall& call, const PolarMap& map)
{
    const uint16_t* const source = call.source();
    const int width = call.width, height = call.height;
    const double right = std::cos(double(map.angle)) * map.scale, down = std::sin(double(map.angle)) * map.scale;
    const double farthest =
        (std::fabs(map.centreX) + std::fabs(map.centreY) + width + height) * std::fabs(map.scale);
    // The fraction takes 32 bits more, so 2^30 becomes 2^62, which still fits int64_t. Beyond that
    // the span stays empty.
    const bool isSomewhere = farthest < 1 << 30; // also false for what is not a number

    return call.perStoredRun([&](int x, int y, int count, uint16_t* pixels) {
        const double dx = x - double(map.centreX), dy = y - double(map.centreY);
        Steps columns{}, rows{};
        Span span{0, 0};
        if (isSomewhere) {
            columns = {fixed(map.centreX + dx * right - dy * down), fixed(right)};
            rows = {fixed(map.centreY + dx * down + dy * right), fixed(down)};
            const Span a = inside(columns, width, count), b = inside(rows, height, count);
            span = {std::max(a.first, b.first), std::min(a.end, b.end)};
            // Spans that don't overlap give an end before the start; raised to it, the two black
            // fills cover the run exactly once.
            span.end = std::max(span.first, span.end);
        }
        std::fill_n(pixels, span.first * 3, uint16_t(0));
        for (int i = span.first; i < span.end; ++i) {
            const sampling::Corners colour(columns.between(i, width), rows.between(i, height), width, source);
            sampling::write(colour, &pixels[3 * i], &pixels[3 * i + 1], &pixels[3 * i + 2]);
        }
        std::fill_n(pixels + 3 * span.end, (count - span.end) * 3, uint16_t(0));
    });
}
