// Lamps over the relief that a depth map gives the picture.

#include "operators/depth/depth_map.h"
#include "operators/depth/shadows.h"

namespace {

// Ground that faces the lamp shines, the more the closer it is.
class Lamp
{
public:
    Lamp(const OperatorCall& call, float radius, float gloss, Point place, float depth)
        : radius(2 * radius + 0.001f), gloss(gloss), place(place), depth(depth),
          m_pixelWidth(1 / float(call.width)), m_pixelHeight(1 / float(call.height)),
          m_shine(call.table([](double x, float gloss) { return std::pow(2 * x, 1 + gloss); }, gloss))
    {
    }

    const float radius, gloss; // the radius in widths of the picture
    const Point place;
    const float depth; // 0 at the front, 1 at the back

    struct Ray
    {
        float x, y, z, length;
    };
    Ray rayTo(const Pixel& p, const DepthCell& cell) const
    {
        const float x = float(p.x) * m_pixelWidth - place.x, y = float(p.y) * m_pixelHeight - place.y;
        const float z = 1 - cell.height - depth;
        return {x, y, z, std::sqrt(x * x + y * y + z * z)};
    }
    float brightness(const Ray& ray, const DepthCell& cell) const
    {
        const float x = 2 * cell.right - 1, y = 2 * cell.down - 1, z = gloss - 1.5f; // of the ground's normal
        const float lengths = std::sqrt(x * x + y * y + z * z) * ray.length;
        const float angle = (x * ray.x + y * ray.y + z * ray.z) / (lengths > 0 ? lengths : 1);
        // Ground that lies straight across the ray counts up to twice as much as ground along it.
        const float shade = gloss * m_shine((1 - angle) * 0.5f) + 1 - gloss;
        return shade * std::max(1 - ray.length / radius, 0.0f);
    }

private:
    float m_pixelWidth, m_pixelHeight;
    Table m_shine;
};

} // namespace

// Beyond the lamp's radius a quarter of the light is left.
OPERATOR(3dlight, .geometry = 6, .onlyCPU = true)
{
    const Lamp lamp(call, call.slider(0), call.slider(2), call.position(3), 1.1f * call.slider(1) - 0.1f);
    const Colour light = call.colour(4);
    return perDepthPixel(call, [=](Pixel p, DepthCell cell) {
        return p.colour * (light * lamp.brightness(lamp.rayTo(p, cell), cell) + 0.25f);
    });
}

// The same with shadows. The background keeps its own light.
OPERATOR(3draytrace, .geometry = 9, .onlyCPU = true)
{
    const DepthMap map(call);
    const Point place{0.99f * call.position(6).x + 0.005f, 0.99f * call.position(6).y + 0.005f};
    const Shadows shadows(call, map, place, std::max(1, 20 - int(19 * clamp01(call.slider(3)))));
    const float ground = float(shadows.heightAt(place.x * float(map.width), place.y * float(map.height))) / 65535;
    const Lamp lamp(call, call.slider(0), call.slider(2), place, (1.2f - ground) * call.slider(1) - 0.21f);

    const float softness = 0.9f - 0.8f * call.slider(4), kept = 1 - call.slider(5);
    const Colour light = call.colour(7);
    return perDepthPixel(call, [&, softness, kept, light](Pixel p, DepthCell cell) {
        const Lamp::Ray ray = lamp.rayTo(p, cell);
        const float depth = 1 - cell.height, own = depth * depth * kept;
        const float shadow = ray.length <= lamp.radius ? shadows.at(p.x, p.y, ray.length, depth, lamp.depth) : 0;
        const float brightness = lamp.brightness(ray, cell) * (1 - std::pow(shadow, softness));
        return mix(p.colour * (light * brightness + 0.25f), p.colour, own);
    });
}
