/*
 * Keeps a fixed array of shape slots with one selection and converts it from and to a flat array
 * of floats. The constructor limits what it reads, and values() writes the same layout back. New
 * shapes go into the first unused slot, and deletion closes the gap. A selection of -1 means none,
 * which the editing methods accept without doing anything.
 */
#include "views/geometry/geometry_set.h"

#include "core/geometry_shape.h"

#include <algorithm>
#include <cmath>

void CGeometry::invert()
{
    if (isUsed())
        direction = direction == Additive ? Subtractive : Additive;
}

void CGeometry::store(GeometryValues& values, int slot) const
{
    // The order must match the indices 0 to 7 that the GeometrySet constructor reads.
    std::ranges::copy(std::array{float(direction), halfWidth, halfHeight, sharpness, shape, opacity, x, y},
                      &values[size_t(slot) * ValuesOfShape]);
}

GeometrySet::GeometrySet(const GeometryValues& values)
{
    const float* stored = values.data();
    for (CGeometry& shape : m_Shapes) {
        const auto at = [stored](int i, float low = 0, float high = 1) {
            // NaN and infinity become 0, which lies within each range used below; clamp alone
            // would let NaN through.
            return std::isfinite(stored[i]) ? std::clamp(stored[i], low, high) : 0;
        };
        const auto size = [at](int i) { return at(i, 0, farthestShape); };
        const auto centre = [at](int i) { return at(i, -farthestShape, farthestShape); };
        const float number = std::round(stored[0]);
        // Tested before the cast: 1.4 has been rounded to 1 and counts, while 3 or NaN makes the
        // slot unused.
        const auto direction = number == 1 || number == 2 ? CGeometry::Direction(int(number)) : CGeometry::Unused;
        shape = {direction, size(1), size(2), at(3), at(4), at(5), centre(6), centre(7)};
        stored += ValuesOfShape;
    }
}

GeometryValues GeometrySet::values() const
{
    GeometryValues values;
    for (int slot = 0; slot < slotCount; ++slot)
        (*this)[slot].store(values, slot);
    return values;
}

int GeometrySet::count() const
{
    return int(std::ranges::count_if(m_Shapes, &CGeometry::isUsed));
}

int GeometrySet::lastUsed() const
{
    // Counted from the back: with slot 2 as the last used one the distance to rend() is 3, less 1
    // gives 2. With no used slot it is -1.
    return int(m_Shapes.rend() - std::ranges::find_if(m_Shapes.rbegin(), m_Shapes.rend(), &CGeometry::isUsed)) - 1;
}

void GeometrySet::selectOther(bool forward)
{
    int next = m_iSelected + (forward ? 1 : -1);
    // Wraps around: with slots 0 to 2 used, forward from 2 leads to 0 and backward from 0 to 2.
    if (next < 0 || next > lastUsed())
        next = forward ? 0 : lastUsed();
    if (next >= 0 && (*this)[next].isUsed())
        m_iSelected = next;
}

// Taken by value, so a duplicate is a copy before any slot is written. When all slots are used,
// shapes and selection stay as they are.
void GeometrySet::insert(CGeometry shape)
{
    const auto free = std::ranges::find_if_not(m_Shapes, &CGeometry::isUsed);
    if (free == m_Shapes.end())
        return;
    // A duplicate also goes to the centre and not to the place of its original.
    shape.x = shape.y = 0.5f;
    *free = shape;
    m_iSelected = int(free - m_Shapes.begin());
}

void GeometrySet::add(CGeometry::Direction direction)
{
    insert({.direction = direction,
            .halfWidth = 0.25f,
            .halfHeight = 0.25f,
            .sharpness = 0.5f,
            .shape = 0.5f,
            .opacity = 1});
}

void GeometrySet::duplicateSelected()
{
    if (selected())
        insert(*selected());
}

void GeometrySet::deleteSelected()
{
    if (!selected())
        return;
    std::shift_left(m_Shapes.begin() + m_iSelected, m_Shapes.end(), 1);
    // The shift leaves the last slot with its old content, which would otherwise remain as a
    // second copy in a full set.
    m_Shapes.back() = {};
    // The selection goes to the last shape: deleting B from A, B, C, D leaves A, C, D with D
    // selected. Once the set is empty it is -1.
    m_iSelected = lastUsed();
}

void GeometrySet::invertSelected()
{
    if (selected())
        selected()->invert();
}

void GeometrySet::invertAll()
{
    // Runs over unused slots too, which invert() leaves unused.
    std::ranges::for_each(m_Shapes, &CGeometry::invert);
}
