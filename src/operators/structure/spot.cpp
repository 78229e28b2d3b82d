// The cone of a spotlight is added to the photo.

#include "operators/frame/texture.h"

// The cone on a square with a black rim, its tones raised to a power.
static Texture framedCone(const Texture& cone, float power)
{
    constexpr int rim = 75, end = rim + 1024, side = end + rim;
    const Table tones = powerTable(power);
    const Area inside{end - cone.width(), end - cone.height(), end, end};
    Scratch<uint16_t> square(side * side * 3);
    forEachRow(side, side, [&](int y) {
        for (int x = 0; x < side; ++x) {
            const Channels c = inside.has(x, y) ? cone.texel(x - inside.left, y - inside.top) : Channels{};
            store(Colour{tones[c.r], tones[c.g], tones[c.b]}, &square[(y * side + x) * 3]);
        }
    });
    return {side, side, std::move(square)};
}

// The cones point to the lower right; an eighth of a turn makes them point down.
OPERATOR(StructureSpot, .geometry = 8, .onlyCPU = true)
{
    const Texture cone =
        framedCone(call.texture(0, textures::cones), 2 * call.slider(4) + 1).turned(1 - (call.slider(2) + 0.125f));
    const float side = (2.99f * call.slider(1) + 0.01f) * call.longerSide();
    const Colour light = call.colour(6) * call.slider(3);
    call.startMainPassAt(0.4f);
    return perTexel(call, TextureMap::placed(call, cone, call.position(5), side, side),
                    [=](Pixel p, Colour texel) { return clamp01(p.colour + light * texel); });
}
