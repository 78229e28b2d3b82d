#pragma once

// The shapes that limit one operator, as the user edits them. GeometryMask says what they mean for a pixel.

#include "core/params.h"

#include <array>

using GeometryValues = std::array<float, MP_MAX_PARAMETERSETS>; // an operator's geometry row

// All values are 0..1; sizes and the centre are fractions of the picture, and may go beyond it (farthestShape).
struct CGeometry
{
    enum Direction { Unused, Additive, Subtractive };

    Direction direction = Unused;
    float halfWidth = 0, halfHeight = 0;
    float sharpness = 0; // of the edge
    float shape = 0;     // from a diamond over an ellipse to nearly a rectangle
    float opacity = 0;
    float x = 0, y = 0;

    bool isUsed() const { return direction != Unused; }
    void invert();
    void store(GeometryValues& values, int slot) const;
};

class GeometrySet
{
public:
    static constexpr int slotCount = MP_MAX_GEOMETRYSETS;

    GeometrySet() = default;
    explicit GeometrySet(const GeometryValues& values);
    GeometryValues values() const;

    const CGeometry& operator[](int slot) const { return m_Shapes[size_t(slot)]; }
    int count() const; // of the slots in use, between which there may be gaps
    bool isFull() const { return count() == slotCount; }

    int selectedIndex() const { return m_iSelected; } // -1: none
    CGeometry* selected() { return m_iSelected < 0 ? nullptr : &m_Shapes[size_t(m_iSelected)]; }
    void select(int slot) { m_iSelected = slot; }
    void selectOther(bool forward);

    // A new shape lies in the middle of the picture and is selected.
    void add(CGeometry::Direction direction);
    void duplicateSelected();

    void deleteSelected();
    void invertSelected();
    void invertAll();

private:
    void insert(CGeometry shape);
    int lastUsed() const; // -1: none

    std::array<CGeometry, slotCount> m_Shapes{};
    int m_iSelected = -1;
};
