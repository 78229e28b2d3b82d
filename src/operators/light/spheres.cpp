#include "operators/frame/operator_call.h"

namespace {

struct Sphere
{
    float x, y, radius;           // more than its cell for bright ones: neighbours grow into each other
    int left, top, right, bottom; // where it ends at the latest
    Colour colour;
};

} // namespace

// The picture as a grid of shining spheres, each as large as its part of the picture is bright.
OPERATOR(Bubble, .geometry = 4, .onlyCPU = true)
{
    const int width = call.width, height = call.height;
    const float size = clamp01(call.slider(0)) * float(std::min(width, height)) * 0.05f + 3,
                structure = call.slider(1);
    const int cell = int(size + 0.05f), columns = (width + cell - 1) / cell, rows = (height + cell - 1) / cell;
    const uint16_t* source = call.source();

    const Scratch<Sphere> spheres(size_t(columns) * rows);
    forRows(
        rows,
        [&](int first, int end) {
            for (int i = first * columns; i < end * columns; ++i) {
                const int left = i % columns * cell, top = i / columns * cell;
                const int right = std::min(left + cell, width), bottom = std::min(top + cell, height);
                uint64_t total[3]{};
                for (int y = top; y < bottom; ++y)
                    for (int x = left; x < right; ++x)
                        for (int k = 0; k < 3; ++k)
                            total[k] += source[(size_t(y) * width + x) * 3 + k];
                const Colour mean = Colour{float(total[0]), float(total[1]), float(total[2])} /
                                    (float(right - left) * float(bottom - top) * 65535);
                const float radius = size * (0.5f + sum(mean)) * 0.3333f, beyond = 0.5f * radius / size;
                const int before = int(float(cell) * beyond), after = int(float(cell) * (1 + beyond));
                spheres[i] = {float((left + right) / 2),
                              float((top + bottom) / 2),
                              radius,
                              left - before,
                              top - before,
                              left + after,
                              top + after,
                              mean};
            }
        },
        width * cell);

    const Point lamp = call.position(2);
    const float lampX = lamp.x - 0.5f, lampY = lamp.y - 0.5f, lampLength = lampX * lampX + lampY * lampY + 1;
    return call.perPixel([=, spheres = spheres.data()](Pixel p) {
        // Of the spheres that reach this pixel, the one whose surface is highest here. None reaches beyond the next
        // cell.
        const Sphere* seen = nullptr;
        float highest = 0;
        for (int row = std::max(p.y / cell - 1, 0); row <= std::min(p.y / cell + 1, rows - 1); ++row)
            for (int column = std::max(p.x / cell - 1, 0); column <= std::min(p.x / cell + 1, columns - 1);
                 ++column) {
                const Sphere& sphere = spheres[row * columns + column];
                const float dx = float(p.x) - sphere.x, dy = float(p.y) - sphere.y, squared = dx * dx + dy * dy;
                const float surface = 1 - std::sqrt(squared) / (sphere.radius + 0.001f);
                const bool reaches = squared < sphere.radius * sphere.radius && p.x >= sphere.left &&
                                     p.x < sphere.right && p.y >= sphere.top && p.y < sphere.bottom;
                if (reaches && surface > highest) {
                    highest = surface;
                    seen = &sphere;
                }
            }
        if (!seen)
            return Colour{0, 0, 0};
        const float nx = (float(p.x) - seen->x) / float(cell), ny = (float(p.y) - seen->y) / float(cell),
                    nz = std::sqrt(highest);
        const float towardsLamp =
            (lampX * nx + lampY * ny + nz) / (std::sqrt(nx * nx + ny * ny + nz * nz) * lampLength);
        const float s2 = towardsLamp * towardsLamp, s4 = s2 * s2, s8 = s4 * s4;
        return mix(seen->colour, p.colour, structure) * (nz + s8 * s8);
    });
}
