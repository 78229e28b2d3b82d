// One picture over the whole photo: borders of film, a projection screen, vignettes, flags and figures.

#include "operators/frame/texture.h"

// As a slide on top of the photo: white lets it through.
static int seeThrough(const OperatorCall& call, const TextureMap& slide)
{
    const float strength = clamp01(call.slider(1));
    return perTexel(call, slide, [=](Pixel p, Colour texel) { return mix(p.colour, p.colour * texel, strength); });
}

static TextureMap overAll(const OperatorCall& call, TextureSlots choice)
{
    return TextureMap::stretched(call, call.texture(0, choice), TextureMap::Edge);
}

OPERATOR(StructureFilmframe, .geometry = 3, .onlyCPU = true)
{
    return seeThrough(call, overAll(call, textures::filmFrames));
}

OPERATOR(Motiv, .geometry = 3, .onlyCPU = true)
{
    return seeThrough(call, TextureMap::covering(call, call.texture(0, textures::football)));
}

OPERATOR(HWMotiv, .geometry = 3, .onlyCPU = true)
{
    return seeThrough(call, TextureMap::covering(call, call.texture(0, textures::halloween)));
}

OPERATOR(Flags, .geometry = 3, .onlyCPU = true)
{
    const float strength = call.slider(1);
    return perTexel(call, overAll(call, textures::flags),
                    [=](Pixel p, Colour flag) { return mix(p.colour, flag, strength); });
}

// The photo as a slide on a screen, which is as bright as the texture's red. Where its green recedes, the picture
// is larger and darker.
OPERATOR(StructureProjection, .geometry = 5, .onlyCPU = true, .readsDisplaced = true)
{
    const float exposure = 0.8f * call.slider(1) + 0.1f,
                distance = 2 - std::sqrt(0.1f + 0.9f * clamp01(call.slider(2)));
    const float upright = call.slider(3) > 0.5f ? -1 : 1;
    const float middleX = 0.5f * float(call.width), middleY = 0.5f * float(call.height);
    return perTexel(call, overAll(call, textures::screens), [=, &call](Pixel p, Colour screen) {
        const float scale = upright / (distance + screen.g);
        const Colour slide =
            call.sourceAt(middleX + (float(p.x) - middleX) * scale, middleY + (float(p.y) - middleY) * scale);
        return clamp01((slide * exposure + (1 - exposure) * screen.r) * (1 - 0.5f * screen.g));
    });
}

// Three quarters of the mask show. A power above 1 widens its middle.
OPERATOR(StructureVignette, .geometry = 5, .onlyCPU = true)
{
    const Texture mask = call.texture(0, textures::vignettes);
    const float strength = 4 * call.slider(1) - 2, power = 1 + call.slider(2);
    const auto axis = [=](int pixels, float centre, int size) {
        return [=](int i) {
            const float aside = 2 * float(i) / float(pixels) - 1;
            const float bent = std::copysign(std::pow(std::fabs(aside), power), aside);
            return ((0.5f * bent + 0.5f) * 0.75f + (1 - centre) * 0.25f) * float(size);
        };
    };
    const Point centre = call.position(3);
    const TextureMap map(call, mask, TextureMap::Edge, axis(call.width, centre.x, mask.width()),
                         axis(call.height, centre.y, mask.height()));
    return perTexel(call, map,
                    [=](Pixel p, Colour texel) { return clamp01(p.colour * (1 - strength * (1 - texel.g))); });
}
