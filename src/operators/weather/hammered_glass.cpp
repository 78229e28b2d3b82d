/*
 * Lays a glass texture over the photo and reads its channels as dents: red and green shift the
 * place a pixel shows, red and blue tilt the surface towards a lamp. Slider 1 rules both, so at 0
 * neither shift nor light remains.
 */
#include "operators/frame/side_lamp.h"
#include "operators/frame/texture.h"

// A pane of hammered glass: its dents shift the view and catch the light.
OPERATOR(GlasStruct, .geometry = 4, .onlyCPU = true, .readsDisplaced = true)
{
    const Texture glass(textures::glass[0]);
    // Spreads 0.1 to 2.6 tiles over the picture, with 0 at its middle: 2.6 tiles of 500 texels on
    // 1000 pixels run from -650 in steps of 1.3.
    const auto centred = [tiles = call.slider(0) * 2.5f + 0.1f](int pixels, int size) {
        const float step = tiles / float(pixels) * float(size), middle = 0.5f * float(pixels) * step;
        return [=](int i) { return float(i) * step - middle; };
    };
    const TextureMap pane(call, glass, TextureMap::Again, centred(call.width, glass.width()),
                          centred(call.height, glass.height()));
    const float refraction = call.slider(1);
    const float reachX = 0.05f * float(call.width) * refraction, reachY = 0.05f * float(call.height) * refraction;
    const SideLamp lamp(call.position(2));
    return perTexel(call, pane, [=, &call](Pixel p, Colour dent) {
        const float facing = lamp.on(2 - 4 * dent.r, 2 - 4 * dent.b, 1);
        const Colour seen =
            call.sourceAt(float(p.x) + (dent.r - 0.5f) * reachX, float(p.y) + (dent.g - 0.5f) * reachY);
        return seen * ((facing - 0.5f) * refraction * refraction + 1);
    });
}
