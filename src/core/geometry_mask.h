#pragma once

// Up to 32 soft-edged shapes that limit an operator to parts of the picture. Additive shapes open areas (without
// any, the whole picture is open), subtractive ones close them.

#include "core/params.h"

#include <memory>

class GeometryMask
{
public:
    GeometryMask() = default; // the whole picture
    // `shapes` is the operator's geometry row: eight values a shape. It is only read.
    GeometryMask(int width, int height, const float* shapes, bool panorama = false);

    bool isActive() const { return m_shapes != nullptr; }
    float operator()(int x, int y) const; // 0 the operator leaves the pixel alone .. 1 it acts fully

    // The opacities of `count` pixels from (x, y) on. False: all are 0.
    bool row(int x, int y, int count, float* opacity) const;

private:
    struct Shapes;
    std::shared_ptr<const Shapes> m_shapes;
};

void MP_releaseGeometryTables(); // forgets the profiles kept for the next mask
