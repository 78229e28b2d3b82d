#include "core/geometry_mask.h"

struct GeometryMask::Shapes {};

GeometryMask::GeometryMask(int, int, const float*, bool) {}
float GeometryMask::operator()(int, int) const { return 1; }
bool GeometryMask::row(int, int, int count, float* opacity) const
{
    for (int i = 0; i < count; ++i)
        opacity[i] = 1;
    return true;
}
void MP_releaseGeometryTables() {}
