// Lamps over the relief that a depth map gives the picture.

#include "operators/depth/depth_map.h"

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

namespace {

// What lies between a lamp and the ground. The lamp is an area of thirteen points, and from each of them the way is
// followed through the relief.
class Shadows
{
public:
    Shadows(const OperatorCall& call, const DepthMap& map, Point lamp, int stepLength)
        : m_width(map.width), m_height(map.height), m_stepLength(stepLength),
          m_side(float(std::max(call.width, call.height))), m_columns(float(map.width) / float(call.width)),
          m_rows(float(map.height) / float(call.height)), m_heights(size_t(map.width) * map.height)
    {
        for (size_t i = 0; i < m_heights.size(); ++i) {
            m_heights[i] = map.cells[3 * i + 1];
            m_highest = std::max(m_highest, m_heights[i]);
        }
        constexpr int offsets[points][2]{{0, -2}, {-1, -1}, {0, -1}, {1, -1}, {-2, 0}, {-1, 0}, {0, 0},
                                         {1, 0},  {2, 0},   {-1, 1}, {0, 1},  {1, 1},  {0, 2}};
        for (int i = 0; i < points; ++i) {
            m_x[i] = (lamp.x + 0.045f * float(offsets[i][0])) * float(map.width);
            m_y[i] = (lamp.y + 0.045f * float(offsets[i][1])) * float(map.height);
        }
    }

    int heightAt(float x, float y) const { return m_heights[cell(x, y)]; }

    // The share of the samples that lie below the relief, on the way from a pixel at one depth to the lamp at
    // another.
    float at(int x, int y, float length, float depth, float lampDepth) const
    {
        const int pixels = int(length * m_side), steps = (pixels + m_stepLength - 1) / m_stepLength;
        int below = 0;
        for (int i = steps - 1; i >= 0; --i) {
            const float t = 1 - float(i * m_stepLength) / (length * m_side);
            const int way = 65600 - int((mix(depth, lampDepth, t) - 0.01f) * 65535); // a little above the ground
            if (way < m_highest)
                below += pointsBelow(float(x) * m_columns, float(y) * m_rows, t, way);
            else if (lampDepth <= depth)
                break; // from here on the way only rises
        }
        return steps > 0 ? float(below) / float(points * steps) : 0;
    }

private:
    static constexpr int points = 13;

    int cell(float x, float y) const
    {
        return std::min(std::max(int(y), 0), m_height - 1) * m_width + std::min(std::max(int(x), 0), m_width - 1);
    }
    int pointsBelow(float x, float y, float t, int way) const
    {
        int below = 0;
        for (int i = 0; i < points; ++i)
            below += m_heights[cell(mix(x, m_x[i], t), mix(y, m_y[i], t))] > way ? 1 : 0;
        return below;
    }

    int m_width, m_height, m_stepLength, m_highest = 0;
    float m_side, m_columns, m_rows;
    float m_x[points], m_y[points];
    Scratch<int> m_heights;
};

} // namespace

// The same with shadows. The background keeps its own light.
OPERATOR(3draytrace, .geometry = 9, .onlyCPU = true)
{
    const DepthMap map(call);
    if (!map.exists())
        return MP_OUTOFMEMORY;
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
