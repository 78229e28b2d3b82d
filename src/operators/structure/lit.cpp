// The photo on a surface that a lamp shines on from one side. Red and blue of the texture are its slopes.

#include "operators/frame/side_lamp.h"
#include "operators/frame/texture.h"

namespace {

// A shiny surface bends the picture, and its heights are paler. height(texel, colour) is -1..1.
template <typename Height>
int shine(const OperatorCall& call, const TextureMap& surface, float embossing, float blur, SideLamp lamp,
          const Height& height)
{
    const float depth = 0.4f * embossing, reach = blur * call.previewScale() * depth;
    const float gloss = std::sqrt(clamp01(embossing)), paling = std::sqrt(clamp01(depth));
    return perTexel(call, surface, [=, &call](Pixel p, Colour texel) {
        const float x = 8 - 16 * texel.r, y = 8 - 16 * texel.b, light = lamp.on(x, y, 1);
        const Colour seen = call.sourceAt(float(p.x) - reach * x, float(p.y) + reach * y);
        const float level = height(texel, seen);
        return mix(seen, 1, level * paling) * (mix(1, level, depth) + light * light * gloss);
    });
}

} // namespace

OPERATOR(StructureMetal, .geometry = 6, .onlyCPU = true, .readsDisplaced = true)
{
    const TextureMap sheet = TextureMap::tiled(call, call.texture(0, textures::metal), 1.5f * call.slider(1) + 1);
    return shine(call, sheet, call.slider(2), 16 * call.slider(3), SideLamp(call.position(4)),
                 [](Colour texel, Colour) { return 2 * texel.g - 1; });
}

// What is bright in the picture lies high.
OPERATOR(StructureWave, .geometry = 5, .onlyCPU = true, .readsDisplaced = true)
{
    const TextureMap water = TextureMap::stretched(call, call.texture(0, textures::waves), TextureMap::Again);
    return shine(call, water, call.slider(1), 256 * call.slider(2), SideLamp(call.position(3)),
                 [](Colour, Colour seen) { return 2 * sum(seen) * 0.33333f - 1; });
}

OPERATOR(StructurePuzzle, .geometry = 5, .onlyCPU = true)
{
    const TextureMap pieces =
        TextureMap::stretched(call, call.texture(0, textures::puzzle), TextureMap::Again, 3 * call.slider(1) + 1);
    const Table shade = powerTable(4 * call.slider(2));
    const SideLamp lamp(call.position(3));
    return perTexel(call, pieces, [=](Pixel p, Colour texel) {
        return p.colour * (1.2f * shade(lamp.on(texel.r - 0.5f, texel.b - 0.5f, 2)));
    });
}
