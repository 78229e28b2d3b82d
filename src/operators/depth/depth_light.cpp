#include "operators/depth/depth_map.h"

// A lamp over the relief. Ground that faces it shines, the more the closer it is; beyond its radius a quarter of the
// light is left.
OPERATOR(3dlight, .geometry = 6, .onlyCPU = true)
{
    const float radius = 2 * call.slider(0) + 0.001f, lampDepth = 1.1f * call.slider(1) - 0.1f, gloss = call.slider(2);
    const Point lamp = call.position(3);
    const Colour light = call.colour(4);
    const float pixelWidth = 1 / float(call.width), pixelHeight = 1 / float(call.height);

    // Ground that faces away counts up to twice as much as ground beside the light.
    const Table shine = call.table([](double x, float gloss) { return std::pow(2 * x, 1 + gloss); }, gloss);
    return perDepthPixel(call, [=](Pixel p, DepthCell cell) {
        const float dx = float(p.x) * pixelWidth - lamp.x, dy = float(p.y) * pixelHeight - lamp.y;
        const float dz = 1 - cell.height - lampDepth;
        const float nx = 2 * cell.right - 1, ny = 2 * cell.down - 1, nz = gloss - 1.5f;
        const float distance = std::sqrt(dx * dx + dy * dy + dz * dz);
        const float lengths = std::sqrt(nx * nx + ny * ny + nz * nz) * distance;
        const float angle = (nx * dx + ny * dy + nz * dz) / (lengths > 0 ? lengths : 1);
        const float shade = gloss * shine((1 - angle) * 0.5f) + 1 - gloss;
        const float nearness = std::max(1 - distance / radius, 0.0f);
        return p.colour * (light * (shade * nearness) + 0.25f);
    });
}
