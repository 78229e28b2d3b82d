#pragma once

// The depth map as a body of triangles. It counts in metres: x to the right and y up from the middle of the
// picture, z towards the viewer from height 0.

#include "exports/export_job.h"
#include "exports/export_settings.h"

#include <array>
#include <vector>

struct ReliefMesh
{
    struct Point
    {
        float x, y, z;
    };
    using Triangle = std::array<int, 3>; // anticlockwise, seen from outside

    float width = 0, height = 0; // of the picture
    int columns = 0, rows = 0;   // the first points are the relief, row by row from the top left
    std::vector<Point> points;
    std::vector<Triangle> triangles;
};

ReliefMesh reliefMesh(const PictureWithDepth& scene, const ReliefSettings& settings); // throws std::bad_alloc
