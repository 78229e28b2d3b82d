#include "operators/frame/texture.h"

// Wisps of fog along a line. With structure, bright things show through it.
OPERATOR(TiltFog, .geometry = 7, .wholeImage = true, .onlyCPU = true)
{
    const TextureMap wisps = TextureMap::stretched(call, call.texture(0, textures::fog), TextureMap::Again);
    const float narrowness = 4 - 4 * call.slider(1), density = call.slider(2), structure = call.slider(3);
    const Line band = call.line(4);
    const Colour fog = call.colour(5);
    return perTexel(call, wisps, [=](Pixel p, Colour wisp) {
        const float away = clamp01(2 * band.distance(p.x, p.y) * narrowness);
        return mix(p.colour, fog, wisp.g * (1 - away * away) * density * (1 - p.luminance * structure));
    });
}
