/*
 * Changes a signed 16-bit weight map under a brush: adds weight, sets it to 0 or blends it with a
 * blurred copy. A Brush is built first, and without a valid one nothing is changed. It gives each
 * row its covered width; changeRow cuts this to the map and passes it on in blocks, for which
 * profile() supplies the strengths when painting and smoothing. Threads share out whole rows, so
 * no two of them write the same weight.
 */
#include "fusion/weights/weight_brush.h"

#include "core/pictures/box_blur.h"
#include "core/row_bands.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/value_tables.h"
#include "core/vectorised.h"

#include <algorithm>
#include <cmath>
#include <optional>

namespace {

// Where a brush works, and how strongly.
class Brush
{
public:
    // None for a radius that is not above 0 and for positions that are not finite or far away.
    static std::optional<Brush> at(int type, float x, float y, float radius)
    {
        constexpr float far = 1 << 24;
        // Negated ranges also turn away NaN, for which these comparisons are false. What passes
        // converts to int without overflow, and sums such as x + radius + 1 stay far below 2^31.
        if (type < BrushTypeCircle || type > BrushTypeStab2 || !(radius > 0 && radius < far) ||
            !(std::abs(x) < far && std::abs(y) < far))
            return std::nullopt;
        return Brush(type, x, y, radius);
    }

    int x, y, radius;

    // The brush covers the pixels from x - halfWidth to x + halfWidth; negative: none of this row.
    int halfWidth(int dy) const
    {
        const int half = radius / 2, eighth = radius / 8, across = std::abs(dy);
        switch (m_type) {
        case BrushTypeCircle:
            // Needs dy within the radius, or the root would be of a negative number. Radius 5 and
            // dy 3 give sqrt(25 - 9) = 4, so 9 pixels.
            return int(std::sqrt(float(int64_t(radius) * radius - int64_t(dy) * dy)));
        case BrushTypeRaute:
            // Leaves out the rim, where the strength would be 0. A radius cut down to 0 gives -1
            // here, so profile() is not reached and does not divide by 0.
            return radius - across - 1;
        case BrushTypeBlock1:
            return across <= half ? radius : -1;
        case BrushTypeBlock2:
            return half;
        case BrushTypeDreieck1:
            // Rows above -half come out negative by themselves. With radius 8 the half width grows
            // from 0 at dy -4 to 7 at dy 3.
            return dy < half ? dy + half : -1;
        case BrushTypeDreieck2:
            return dy >= -half && dy < half ? half - dy : -1;
        case BrushTypeStab1:
            return across <= eighth ? radius : -1;
        case BrushTypeStab2:
            return eighth;
        default:
            return radius;
        }
    }

    // The strength from column dx on, in multiples of unit(): highest in the middle, or even for the hard brushes.
    VECTORISED void profile(int dx, int dy, int count, float* strength) const
    {
        // The larger of the two scaled distances decides, and the factor 2 or 8 fits the short
        // side. For BrushTypeBlock1 with radius 10, the row dy = 5 fades to 1 - 2 * 5 / 10 = 0, as
        // the column dx = 10 does.
        const auto slope = [&](int along, int across) {
            for (int i = 0; i < count; ++i)
                strength[i] = 1 - float(std::max(along * std::abs(dx + i), across * std::abs(dy))) / m_size;
        };
        switch (m_type) {
        case BrushTypeCircle: {
            // Squared radius minus squared distance saves a root per pixel; callers divide by
            // unit() to get a share.
            const double rest = double(radius) * radius - double(dy) * dy;
            for (int i = 0; i < count; ++i)
                strength[i] = float(rest - double(dx + i) * (dx + i));
            break;
        }
        case BrushTypeSquareSoft:
            return slope(1, 1);
        case BrushTypeRaute:
            for (int i = 0; i < count; ++i)
                strength[i] = 1 - float(std::abs(dx + i) + std::abs(dy)) / float(radius);
            break;
        case BrushTypeBlock1:
            return slope(1, 2);
        case BrushTypeBlock2:
            return slope(2, 1);
        case BrushTypeStab1:
            return slope(1, 8);
        case BrushTypeStab2:
            return slope(8, 1);
        default:
            std::fill_n(strength, count, 1.0f);
        }
    }
    float unit() const { return isCircle() ? m_size * m_size : 1; }
    bool isCircle() const { return m_type == BrushTypeCircle; }

    // How much one dab of full strength adds. Hard brushes build it up in steps.
    float paint() const
    {
        // From 0, a hard dab of strength 1 adds int(32767 * 0.25) = 8191, so the fifth one reaches
        // the limit.
        const bool isHard =
            m_type == BrushTypeSquareHard || m_type == BrushTypeDreieck1 || m_type == BrushTypeDreieck2;
        return m_type == BrushTypeRaute ? 0.5f : isHard ? 0.25f : 1;
    }

private:
    Brush(int type, float x, float y, float radius)
        : x(int(x)), y(int(y)), radius(int(radius)), m_type(type), m_size(radius)
    {
    }

    int m_type;
    float m_size; // the radius with its fraction
};

// change(weights, dx, count) for the part of a row that lies under the brush and in the map, in blocks.
template <typename Change> void changeRow(const Brush& brush, int y, int width, int16_t* row, const Change& change)
{
    // A negative half makes end 0, and as x starts at 0 or above, the loop does not run.
    const int half = brush.halfWidth(y - brush.y);
    const int end = half < 0 ? 0 : std::min(brush.x + half + 1, width);
    for (int x = std::max(brush.x - half, 0); x < end; x += runLength)
        change(row + x, x - brush.x, std::min(runLength, end - x));
}

// change(y) for the rows of the map that the brush can reach, on all cores.
template <typename Change> void forRowsUnder(const Brush& brush, int height, const Change& change)
{
    const int top = std::max(brush.y - brush.radius, 0), bottom = std::min(brush.y + brush.radius + 1, height);
    forEachRow(2 * brush.radius + 1, bottom - top, [&](int row) { change(top + row); });
}

// The sum is formed in int, so it can't wrap before it is clamped. The cast cuts towards 0: a
// change of less than 1 is lost, whatever its sign.
VECTORISED void addSaturated(const float* __restrict profile, float strength, int count,
                             int16_t* __restrict weights)
{
    for (int i = 0; i < count; ++i)
        weights[i] = int16_t(MP_clampShort(weights[i] + int(strength * profile[i])));
}

void paintRow(const Brush& brush, float strength, int y, int width, int16_t* row)
{
    // For a circle of radius 10 and strength 1 this is 327.67. Five pixels from the centre the
    // profile is 100 - 25 = 75, which adds 24575.
    const float most = 32767 * std::clamp(strength, -1.0f, 1.0f) * brush.paint() / brush.unit();
    changeRow(brush, y, width, row, [&](int16_t* weights, int dx, int count) {
        alignas(64) float profile[runLength];
        brush.profile(dx, y - brush.y, count, profile);
        addSaturated(profile, most, count, weights);
    });
}

} // namespace

void MP_paintBrushToWeightMap(int width, int height, float cx, float cy, int16_t* map, float radius, float strength)
{
    const auto brush = Brush::at(MP_UI_GetBrushType(), cx, cy, radius);
    // NaN has to stop here: std::clamp would let it through to a conversion to int, which is
    // undefined. Infinite strengths become -1 or 1.
    if (map && brush && !std::isnan(strength))
        forRowsUnder(*brush, height, [&](int y) { paintRow(*brush, strength, y, width, map + size_t(y) * width); });
}

void paintCircles(std::span<const Dab> dabs, int width, int height, int16_t* map)
{
    if (!map)
        return;
    // Each band of rows goes through all dabs in their order but paints only its own rows, so
    // overlapping dabs need no lock. A dab without a valid brush is passed over.
    const auto paintRows = [&](int first, int end) {
        for (const Dab& dab : dabs)
            if (const auto brush = Brush::at(BrushTypeCircle, dab.x, dab.y, dab.radius))
                for (int y = std::max(first, brush->y - brush->radius);
                     y < std::min(end, brush->y + brush->radius + 1); ++y)
                    paintRow(*brush, dab.strength, y, width, map + size_t(y) * width);
    };
    forRows(height, paintRows, width);
}

void MP_clearBrushInWeightMap(int width, int height, float cx, float cy, int16_t* map, float radius)
{
    const auto brush = Brush::at(MP_UI_GetBrushType(), cx, cy, radius);
    // No profile is used: the whole covered width becomes 0, up to the rim.
    if (map && brush)
        forRowsUnder(*brush, height, [&](int y) {
            changeRow(*brush, y, width, map + size_t(y) * width,
                      [](int16_t* weights, int, int count) { std::fill_n(weights, count, int16_t(0)); });
        });
}

// ---- Smoothing

void MP_smoothBrushArea(int width, int height, float cx, float cy, int16_t* map, float radius)
try {
    const auto brush = Brush::at(MP_UI_GetBrushType(), cx, cy, radius);
    if (!map || !brush)
        return;
    // A copy of the area under the brush, with as much around it as the blur sees.
    constexpr int blur = 35;
    // Both go down to -35 at the map's edges; the copy loop then fills in the pixels that don't
    // exist.
    const int left = std::max(brush->x - brush->radius, 0) - blur,
              top = std::max(brush->y - brush->radius, 0) - blur;
    const int columns = std::min(brush->x + brush->radius, width - 1) + blur - left;
    const int rows = std::min(brush->y + brush->radius, height - 1) + blur - top;
    // True for a brush wholly outside the map, before a negative size could become a huge size_t.
    // With width 1000 and the brush's left rim at 1010, columns is 999 + 35 - 975 = 59.
    if (columns < 2 * blur || rows < 2 * blur)
        return;
    const bool panorama = MP_UI_GetDeGhostPanorama() == 1;
    const Scratch<int16_t> area(size_t(columns) * rows);
    // In a panorama the left and right edges meet: with width 1000, column -35 reads 965. Rows,
    // and columns otherwise, repeat the edge pixel.
    forEachRow(columns, rows, [&](int y) {
        const int16_t* row = map + size_t(std::clamp(top + y, 0, height - 1)) * width;
        for (int x = 0; x < columns; ++x) {
            const int column = left + x;
            area[size_t(y) * columns + x] =
                row[panorama ? (column % width + width) % width : std::clamp(column, 0, width - 1)];
        }
    });
    // The map has only been read so far, so a failed blur leaves it unchanged.
    if (MP_boxBlurPlaneS16Parallel(blur, 1, columns, rows, area.data(), area.data()) != 0)
        return;

    // With a whole radius, a circle replaces the weight in its middle by the smooth value; other
    // brushes go at most half way.
    const float most = (brush->isCircle() ? 1 : 0.5f) / brush->unit();
    forRowsUnder(*brush, height, [&](int y) {
        changeRow(*brush, y, width, map + size_t(y) * width, [&](int16_t* weights, int dx, int count) {
            alignas(64) float profile[runLength];
            brush->profile(dx, y - brush->y, count, profile);
            // Reading from the copy keeps out what other rows have already changed. Subtracting
            // top and left turns map positions into positions in the copy.
            const int16_t* smooth = area.data() + size_t(y - top) * columns + brush->x + dx - left;
            for (int i = 0; i < count; ++i) {
                const float share = most * profile[i];
                weights[i] = int16_t(share * smooth[i] + (1 - share) * weights[i]);
            }
        });
    });
} catch (const std::bad_alloc&) {
}
