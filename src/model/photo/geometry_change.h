#pragma once

#include "model/photo/raw_development.h"

#include <vector>

// A change to all photos of a series: a crop, a turn, or a development, which leaves their size alone. A photo that
// is loaded again catches up with them.
struct GeometryChange
{
    enum Kind { Crop, Mirror, Flip, RotateLeft, RotateRight, Develop } kind; // projects hold these numbers
    int left = 0, top = 0, right = 0, bottom = 0; // of a crop; right and bottom lie behind the last pixel
    RawDevelopment development = {};

    bool cropsWithin(int width, int height) const
    {
        return 0 <= left && left < right && right <= width && 0 <= top && top < bottom && bottom <= height;
    }
    static bool swapsSides(Kind kind) { return kind == RotateLeft || kind == RotateRight; }
};

struct SeriesGeometry
{
    int width = -1, height = -1; // of the photos when they were loaded
    std::vector<GeometryChange> changes;
};
