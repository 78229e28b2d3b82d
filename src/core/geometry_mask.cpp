#include "core/geometry_mask.h"

#include "core/colour.h"
#include "core/geometry_shape.h"
#include "core/kept_tables.h"
#include "core/row_bands.h"
#include "core/vectorised.h"

#include <array>
#include <vector>

// A shape is a superellipse: |dx|^e + |dy|^e, with distances in half-widths, grows from 0 in its centre to 1 at its
// border. That sum comes from a term for the column and one for the row, and the shape's profile turns it into an
// opacity. So the powers are paid once a column, row and profile, not once a pixel.

namespace {

constexpr int border = 1 << 28; // terms have 28 fractional bits
constexpr int profileShift = 14;
constexpr int profileSize = border >> profileShift;
constexpr float outside = -1; // the profile's last entry, for whatever lies beyond the border

using Profile = std::vector<float>;
using Terms = std::vector<int32_t>;

struct Shape
{
    std::shared_ptr<const Profile> profile;
    Terms columns, rows;
    int firstColumn, endColumn; // the shape lies between them
};

KeptTables<std::array<float, 3>, Profile> profiles(2 * MP_MAX_GEOMETRYSETS);

std::shared_ptr<const Profile> profileOf(float softness, float exponent, float strength)
{
    return profiles.get({softness, exponent, strength}, [=] {
        Profile profile(profileSize + 1);
        const float power = 1 / (exponent * 0.08f + 0.92f);
        forRows(
            profileSize,
            [&](int first, int end) {
                for (int i = first; i < end; ++i) {
                    const float part = float(i) * (16385.0f / border);
                    profile[i] = std::pow(1 - std::pow(part, power), softness) * strength;
                }
            },
            64, 1024);
        profile[profileSize] = outside;
        return profile;
    });
}

// The terms of `size` columns or rows. A panorama's shape also reaches over the edge where left and right meet.
Terms termsOf(int size, float centre, float halfWidth, float exponent, bool wraps)
{
    const float middle = float(size) * centre;
    const float scale = 1 / ((0.001f + 0.999f * halfWidth) * float(size));
    Terms terms(size);
    for (int i = 0; i < size; ++i) {
        float distance = std::abs(float(i) - middle);
        if (wraps)
            distance = std::min({distance, std::abs(float(i - size) - middle), std::abs(float(i + size) - middle)});
        distance *= scale;
        terms[i] = distance <= 1 ? int32_t(border * std::pow(distance, exponent)) : 2 * border;
    }
    return terms;
}

// Between a diamond (1.002), an ellipse (2) and nearly a rectangle (18).
float exponentOf(float roundness)
{
    const float s = 0.001f + 0.999f * roundness;
    return s < 0.5f ? 2 * s + 1 : (s - 0.5f) * 8 * ((s - 0.5f) * 8) + 2;
}

constexpr float additiveKind = 1, subtractiveKind = 2;

Shape shapeOf(const float* set, int width, int height, bool panorama)
{
    const auto finite = [set](int i) { return std::isfinite(set[i]) ? set[i] : 0; };
    const auto share = [&](int i) { return clamp01(finite(i)); };
    const auto half = [&](int i) { return std::clamp(finite(i), 0.0f, farthestShape); };
    const float softness = (1 - share(ShapeEdge)) * 1.999f + 0.001f;
    const float exponent = exponentOf(share(ShapeRoundness));
    Shape shape = {profileOf(softness, exponent, share(ShapeStrength)),
                   termsOf(width, finite(ShapeX), half(ShapeHalfWidth), exponent, panorama),
                   termsOf(height, finite(ShapeY), half(ShapeHalfHeight), exponent, false), 0, width};
    while (shape.endColumn > 0 && shape.columns[shape.endColumn - 1] >= border)
        --shape.endColumn;
    while (shape.firstColumn < shape.endColumn && shape.columns[shape.firstColumn] >= border)
        ++shape.firstColumn;
    return shape;
}

VECTORISED void raise(float* __restrict highest, const int32_t* __restrict columns, int row,
                      const float* __restrict profile, int count)
{
    for (int i = 0; i < count; ++i) {
        const float opacity = profile[std::min(columns[i] + row, border) >> profileShift];
        highest[i] = highest[i] < opacity ? opacity : highest[i];
    }
}

// The highest opacity that any of the shapes gives each pixel, or `outside`. False: no shape reaches them.
bool highestOf(const std::vector<Shape>& shapes, int x, int y, int count, float* highest)
{
    bool reached = false;
    for (const Shape& shape : shapes) {
        const int first = std::max(x, shape.firstColumn), end = std::min(x + count, shape.endColumn);
        if (first >= end || shape.rows[y] >= border)
            continue;
        if (!reached)
            std::fill(highest, highest + count, outside);
        reached = true;
        raise(highest + (first - x), shape.columns.data() + first, shape.rows[y], shape.profile->data(),
              end - first);
    }
    return reached;
}

} // namespace

struct GeometryMask::Shapes
{
    std::vector<Shape> additive, subtractive;

    bool run(int x, int y, int count, float* opacity) const
    {
        if (!highestOf(additive, x, y, count, opacity)) {
            if (!additive.empty())
                return false;
            std::fill(opacity, opacity + count, 1.0f);
        }
        float closed[runLength];
        if (highestOf(subtractive, x, y, count, closed))
            for (int i = 0; i < count; ++i)
                opacity[i] -= closed[i] > 0 ? closed[i] : 0;
        float most = 0;
        for (int i = 0; i < count; ++i) {
            opacity[i] = opacity[i] < 0.0025f ? 0 : opacity[i]; // too faint to be seen
            most = most < opacity[i] ? opacity[i] : most;
        }
        return most > 0;
    }
};

GeometryMask::GeometryMask(int width, int height, const float* sets, bool panorama)
{
    const auto shapes = std::make_shared<Shapes>();
    for (const float* set = sets; set < sets + int(ValuesOfShape) * MP_MAX_GEOMETRYSETS; set += ValuesOfShape)
        if (set[ShapeKind] == additiveKind || set[ShapeKind] == subtractiveKind)
            (set[ShapeKind] == additiveKind ? shapes->additive : shapes->subtractive)
                .push_back(shapeOf(set, width, height, panorama));
    if (!shapes->additive.empty() || !shapes->subtractive.empty())
        m_shapes = shapes;
}

float GeometryMask::operator()(int x, int y) const
{
    float opacity;
    return !m_shapes ? 1 : m_shapes->run(x, y, 1, &opacity) ? opacity : 0;
}

bool GeometryMask::row(int x, int y, int count, float* opacity) const
{
    if (!m_shapes) {
        std::fill(opacity, opacity + count, 1.0f);
        return true;
    }
    bool any = false;
    for (int i = 0; i < count; i += runLength) {
        const int part = std::min(runLength, count - i);
        if (m_shapes->run(x + i, y, part, opacity + i))
            any = true;
        else
            std::fill(opacity + i, opacity + i + part, 0.0f);
    }
    return any;
}

void MP_releaseGeometryTables()
{
    profiles.clear();
}
