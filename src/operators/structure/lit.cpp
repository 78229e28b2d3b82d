// The photo on a surface that a lamp shines on from one side. Red and blue of the texture are its slopes.

#include "operators/frame/texture.h"

namespace {

class Lamp
{
public:
    explicit Lamp(Point place) : m_x(place.x - 0.5f), m_y(place.y - 0.5f), m_square(m_x * m_x + m_y * m_y + 1) {}

    // The cosine between its light and the normal (x, y, z) of the surface; 0 in the shade.
    float on(float x, float y, float z) const
    {
        return std::max(x * m_x + y * m_y + z, 0.0f) / std::sqrt((x * x + y * y + z * z) * m_square);
    }

private:
    float m_x, m_y, m_square;
};

// A shiny surface bends the picture, and its heights are paler. height(texel, colour) is -1..1.
template <typename Height>
int shine(const OperatorCall& call, const TextureMap& surface, float embossing, float blur, Lamp lamp,
          const Height& height)
{
    const float depth = 0.4f * embossing, reach = blur * call.params.previewscalingfactor * depth;
    const float gloss = std::sqrt(clamp01(embossing)), paling = std::sqrt(clamp01(depth));
    return perTexel(call, surface, [=, &call](Pixel p, Colour texel) {
        const float x = 8 - 16 * texel.r, y = 8 - 16 * texel.b, light = lamp.on(x, y, 1);
        const Colour seen = call.sourceAt(float(p.x) - reach * x, float(p.y) + reach * y);
        const float level = height(texel, seen);
        return mix(seen, Colour{1, 1, 1}, level * paling) * (mix(1, level, depth) + light * light * gloss);
    });
}

} // namespace

OPERATOR(StructureMetal, .geometry = 6, .onlyCPU = true, .readsDisplaced = true)
{
    const TextureMap sheet = TextureMap::tiled(call, call.texture(0, 25, 7), 1.5f * call.slider(1) + 1);
    return shine(call, sheet, call.slider(2), 16 * call.slider(3), Lamp(call.position(4)),
                 [](Colour texel, Colour) { return 2 * texel.g - 1; });
}

// What is bright in the picture lies high.
OPERATOR(StructureWave, .geometry = 5, .onlyCPU = true, .readsDisplaced = true)
{
    const TextureMap water = TextureMap::stretched(call, call.texture(0, 400, 4), TextureMap::Again);
    return shine(call, water, call.slider(1), 256 * call.slider(2), Lamp(call.position(3)),
                 [](Colour, Colour seen) { return 2 * sum(seen) * 0.33333f - 1; });
}

OPERATOR(StructurePuzzle, .geometry = 5, .onlyCPU = true)
{
    const TextureMap pieces =
        TextureMap::stretched(call, call.texture(0, 33, 7), TextureMap::Again, 3 * call.slider(1) + 1);
    const Table shade = powerTable(4 * call.slider(2));
    const Lamp lamp(call.position(3));
    return perTexel(call, pieces, [=](Pixel p, Colour texel) {
        return p.colour * (1.2f * shade(lamp.on(texel.r - 0.5f, texel.b - 0.5f, 2)));
    });
}
