// The photo on an uneven ground: it slides a little on the slopes, and is brighter on the heights.

#include "operators/frame/texture.h"

// The height in the texture's green channel that leaves a pixel as bright as it was is 1 / gain.
static int emboss(const OperatorCall& call, const TextureMap& ground, float gain)
{
    const float depth = call.slider(2), reach = 20 * call.slider(3) * call.previewScale();
    return perTexel(call, ground, [=, &call](Pixel p, Colour texel) {
        const float shift = (2 * texel.g - 1) * reach;
        return call.sourceAt(float(p.x) - shift, float(p.y) + shift) * mix(1, gain * texel.g, depth);
    });
}

static TextureMap fineTiles(const OperatorCall& call, TextureSlots choice)
{
    return TextureMap::tiled(call, call.texture(0, choice), 5 * call.slider(1) + 1);
}

OPERATOR(StructureCloth, .geometry = 5, .onlyCPU = true, .readsDisplaced = true)
{
    return emboss(call, fineTiles(call, textures::cloth), 1.8f);
}

OPERATOR(StructureLinen, .geometry = 5, .onlyCPU = true, .readsDisplaced = true)
{
    return emboss(call, fineTiles(call, textures::linen), 1.8f);
}

OPERATOR(StructureCrack, .geometry = 5, .onlyCPU = true, .readsDisplaced = true)
{
    return emboss(call, fineTiles(call, textures::cracks), 1.8f);
}

OPERATOR(StructureStone, .geometry = 7, .onlyCPU = true, .readsDisplaced = true)
{
    const Texture stone = call.texture(0, textures::stone).turned(0.5f * call.slider(4) + 0.5f, true);
    const Point place = call.position(5);
    return emboss(
        call, TextureMap::tiled(call, stone, (3 * call.slider(1) + 1) / 2, {place.x - 0.5f, place.y - 0.5f}), 2.5f);
}

// Paper has slopes of its own, in red and blue, and a colour.
OPERATOR(StructurePaper, .geometry = 5, .onlyCPU = true, .readsDisplaced = true)
{
    const float depth = call.slider(2), reach = 30 * depth * call.previewScale();
    const Colour chosen = call.colour(3);
    const Colour tint{std::max(chosen.r, 0.001f), std::max(chosen.g, 0.001f), std::max(chosen.b, 0.001f)};
    const Colour gain = (tint / largest(tint) + 0.5f) * depth;
    return perTexel(call, fineTiles(call, textures::paper), [=, &call](Pixel p, Colour texel) {
        return call.sourceAt(float(p.x) + reach * (2 * texel.r - 1), float(p.y) + reach * (1 - 2 * texel.b)) *
               (gain * texel.g + (1 - depth));
    });
}
