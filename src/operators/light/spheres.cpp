// The picture as a grid of shining spheres, each as large as its part of the picture is bright.

#include "operators/frame/operator_call.h"

namespace {

// One per cell, filled by sphereOver and only read after that. Lengths and positions are in pixels
// of the picture.
struct Sphere
{
    float x, y, radius; // more than its cell for bright ones: neighbours grow into each other
    Area bounds;        // where it ends at the latest
    Colour colour;
};

Colour meanOf(const OperatorCall& call, const Area& cell)
{
    // 32 bits would overflow beyond 65537 white pixels, which is a cell of little more than 256 x
    // 256.
    uint64_t total[3]{};
    cell.forPixels([&](int x, int y) {
        for (int k = 0; k < 3; ++k)
            total[k] += call.inputAt(x, y)[k];
    });
    // The cell must not be empty, since its area is part of the divisor. 65535 brings the mean to
    // 0..1.
    return Colour{float(total[0]), float(total[1]), float(total[2])} /
           (float(cell.width()) * float(cell.height()) * 65535);
}

class Spheres
{
public:
    // The members are set up in the order of their declaration, and each needs the ones before it:
    // the cells need the side, the counts need the cells. A row of cells writes only its own slots
    // of m_spheres, so no row depends on another.
    Spheres(const OperatorCall& call, float size)
        : side(int(size + 0.05f)), m_cells(call.area(), side, side), m_columns(m_cells.columns()),
          m_rows(m_cells.rows()), m_spheres(m_cells.count())
    {
        forEachRow(call.width * side, m_rows, [&](int row) {
            for (int i = row * m_columns; i < (row + 1) * m_columns; ++i)
                m_spheres[i] = sphereOver(m_cells[i], meanOf(call, m_cells[i]), size);
        });
    }

    const int side; // of a cell

    // The sphere stays null where none reaches the pixel.
    struct Surface
    {
        const Sphere* sphere = nullptr;
        float height = 0; // 1 over its centre
    };
    // Of the spheres that reach a pixel, the one that is highest there. None reaches beyond the next cell.
    Surface at(int x, int y) const
    {
        Surface highest;
        // The pixel's own cell and its neighbours, cut to the grid so that the index below stays
        // valid.
        const Area near = Area{x / side, y / side, x / side + 1, y / side + 1}.grown(1);
        common(near, {0, 0, m_columns, m_rows}).forPixels([&](int column, int row) {
            const Sphere& sphere = m_spheres[row * m_columns + column];
            const float squared = square(float(x) - sphere.x) + square(float(y) - sphere.y);
            if (squared >= square(sphere.radius) || !sphere.bounds.has(x, y))
                return;
            // The height falls evenly from 1 at the centre to almost 0 at the radius. Of equal
            // heights the first one found stays.
            if (const float height = 1 - std::sqrt(squared) / (sphere.radius + 0.001f); height > highest.height)
                highest = {&sphere, height};
        });
        return highest;
    }

private:
    // The radius runs from a sixth of the size for black to 7/6 of it for white. A white cell of
    // size 20 that starts at 0 gets the radius 23.3 and bounds from -11 to 31, so the bounds cut
    // its sides a little. As `beyond` stays below 1, they end within the next cell, which is what
    // at() relies on.
    Sphere sphereOver(const Area& cell, Colour colour, float size) const
    {
        const float radius = size * (0.5f + sum(colour)) * 0.3333f, beyond = 0.5f * radius / size;
        const int before = int(float(side) * beyond), after = int(float(side) * (1 + beyond));
        return {float((cell.left + cell.right) / 2),
                float((cell.top + cell.bottom) / 2),
                radius,
                {cell.left - before, cell.top - before, cell.left + after, cell.top + after},
                colour};
    }

    const Tiling m_cells;
    const int m_columns, m_rows;
    Scratch<Sphere> m_spheres;
};

} // namespace

OPERATOR(Bubble, .geometry = 4, .onlyCPU = true)
{
    const Spheres spheres(call, clamp01(call.slider(0)) * call.shorterSide() * 0.05f + 3);
    const float structure = call.slider(1), side = float(spheres.side);
    const Point lamp = call.position(2);
    const float lampX = lamp.x - 0.5f, lampY = lamp.y - 0.5f, lampSquare = lampX * lampX + lampY * lampY + 1;
    return call.perPixel([=, &spheres](Pixel p) {
        const auto [sphere, height] = spheres.at(p.x, p.y);
        if (!sphere)
            return Colour{0, 0, 0};
        // The root makes the surface round: it is steep at the rim and flat on top. The height is
        // above 0 here, so the length of the normal is never 0.
        const float nx = (float(p.x) - sphere->x) / side, ny = (float(p.y) - sphere->y) / side,
                    nz = std::sqrt(height);
        const float facing = (lampX * nx + lampY * ny + nz) / (std::sqrt(nx * nx + ny * ny + nz * nz) * lampSquare);
        // The 16th power keeps the highlight small: 0.9 becomes 0.19, and 0.5 almost nothing.
        const float highlight = square(square(square(square(facing))));
        return mix(sphere->colour, p.colour, structure) * (nz + highlight);
    });
}
