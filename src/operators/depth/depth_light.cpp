// Lamps over the relief that a depth map gives the picture.

#include "operators/depth/depth_map.h"

namespace {

// Ground that faces the lamp shines, the more the closer it is.
class Lamp
{
public:
    Lamp(const OperatorCall& call, float radius, float gloss, Point place, float depth)
        : radius(2 * radius + 0.001f), gloss(gloss), place(place), depth(depth), m_pixelWidth(1 / float(call.width)),
          m_pixelHeight(1 / float(call.height)),
          m_shine(call.table([](double x, float gloss) { return std::pow(2 * x, 1 + gloss); }, gloss))
    {
    }

    const float radius, gloss;   // the radius in widths of the picture
    const Point place;
    const float depth;           // 0 at the front, 1 at the back

    struct Ray {
        float x, y, z, length;
    };
    Ray rayTo(const Pixel& p, const DepthCell& cell) const
    {
        const float x = float(p.x) * m_pixelWidth - place.x, y = float(p.y) * m_pixelHeight - place.y, z = 1 - cell.height - depth;
        return {x, y, z, std::sqrt(x * x + y * y + z * z)};
    }
    float brightness(const Ray& ray, const DepthCell& cell) const
    {
        const float x = 2 * cell.right - 1, y = 2 * cell.down - 1, z = gloss - 1.5f;   // of the ground's normal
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

}  // namespace

// Beyond the lamp's radius a quarter of the light is left.
OPERATOR(3dlight, .geometry = 6, .onlyCPU = true)
{
    const Lamp lamp(call, call.slider(0), call.slider(2), call.position(3), 1.1f * call.slider(1) - 0.1f);
    const Colour light = call.colour(4);
    return perDepthPixel(call, [=](Pixel p, DepthCell cell) {
        return p.colour * (light * lamp.brightness(lamp.rayTo(p, cell), cell) + 0.25f);
    });
}

// The same with shadows. The lamp is an area of thirteen points, and from each the way to the pixel is followed through
// the relief. The background keeps its own light.
OPERATOR(3draytrace, .geometry = 9, .onlyCPU = true)
{
    const DepthMap map(call);
    if (!map.exists())
        return MP_OUTOFMEMORY;
    const auto inside = [](float position, int size) { return position > 0 ? int(std::min(position, float(size - 1))) : 0; };
    const auto heightAt = [&](float x, float y) {
        return int(map.cells[(size_t(inside(y, map.height)) * map.width + inside(x, map.width)) * 3 + 1]);
    };
    const Point place {0.99f * call.position(6).x + 0.005f, 0.99f * call.position(6).y + 0.005f};
    const float lampX = place.x * float(map.width), lampY = place.y * float(map.height);
    const float ground = fromChannel(uint16_t(heightAt(lampX, lampY)));
    const Lamp lamp(call, call.slider(0), call.slider(2), place, (1.2f - ground) * call.slider(1) - 0.21f);

    constexpr int points[13][2] {{0, -2}, {-1, -1}, {0, -1}, {1, -1}, {-2, 0}, {-1, 0}, {0, 0}, {1, 0}, {2, 0}, {-1, 1}, {0, 1}, {1, 1}, {0, 2}};
    const float spreadX = 0.045f * float(map.width), spreadY = 0.045f * float(map.height);
    int highest = 0;
    for (size_t i = 0; i < size_t(map.width) * map.height; ++i)
        highest = std::max(highest, int(map.cells[3 * i + 1]));

    // The share of the samples along the way that lie above it.
    const int stepLength = std::max(1, 20 - int(19 * clamp01(call.slider(3))));
    const float side = float(std::max(call.width, call.height));
    const auto shadow = [&](const Pixel& p, float depth, float length) {
        const int pixels = int(length * side), steps = (pixels + stepLength - 1) / stepLength;
        const float x = float(p.x) * float(map.width) / float(call.width), y = float(p.y) * float(map.height) / float(call.height);
        int above = 0;
        for (int i = steps - 1; i >= 0; --i) {   // from the pixel to the lamp
            const float t = 1 - float(i * stepLength) / (length * side);
            const int limit = 65600 - int((mix(depth, lamp.depth, t) - 0.01f) * 65535);
            if (limit >= highest) {
                if (lamp.depth <= depth)
                    break;   // from here on the way only rises
                continue;
            }
            for (const auto& [column, row] : points)
                above += heightAt(mix(x, lampX + float(column) * spreadX, t), mix(y, lampY + float(row) * spreadY, t)) > limit;
        }
        return steps > 0 ? float(above) / float(13 * steps) : 0;
    };

    const float softness = 0.9f - 0.8f * call.slider(4), kept = 1 - call.slider(5);
    const Colour light = call.colour(7);
    return perDepthPixel(call, [&, softness, kept, light](Pixel p, DepthCell cell) {
        const Lamp::Ray ray = lamp.rayTo(p, cell);
        const float depth = 1 - cell.height, own = depth * depth * kept;
        float brightness = 0;
        if (ray.length <= lamp.radius)
            brightness = lamp.brightness(ray, cell) * (1 - std::pow(shadow(p, depth, ray.length), softness));
        return mix(p.colour * (light * brightness + 0.25f), p.colour, own);
    });
}
