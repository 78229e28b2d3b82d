// The cone of a spotlight is added to the photo.

#include "operators/frame/texture.h"

// The cone on a square with a black rim, its tones raised to a power.
static Texture framedCone(const Texture& cone, float power)
{
    constexpr int side = 1174, end = 1099;
    const Table tones = powerTable(power);
    const int left = end - cone.width(), top = end - cone.height();
    Scratch<uint16_t> square(side * side * 3);
    const auto fillRows = [&](int first, int stop) {
        uint16_t* out = square.data() + first * side * 3;
        for (int y = first; y < stop; ++y)
            for (int x = 0; x < side; ++x) {
                const Channels c =
                    x >= left && x < end && y >= top && y < end ? cone.texel(x - left, y - top) : Channels{};
                for (const int channel : {c.r, c.g, c.b})
                    *out++ = uint16_t(toChannel(tones[channel]));
            }
    };
    forRows(side, fillRows, side);
    return {side, side, std::move(square)};
}

// The cones point to the lower right; an eighth of a turn makes them point down.
OPERATOR(StructureSpot, .geometry = 8, .onlyCPU = true)
{
    const Texture cone =
        framedCone(call.texture(0, 760, 8), 2 * call.slider(4) + 1).turned(1 - (call.slider(2) + 0.125f));
    const float side = (2.99f * call.slider(1) + 0.01f) * float(std::max(call.width, call.height));
    const Colour light = call.colour(6) * call.slider(3);
    call.startMainPassAt(0.4f);
    return perTexel(call, TextureMap::placed(call, cone, call.position(5), side, side),
                    [=](Pixel p, Colour texel) { return clamp01(p.colour + light * texel); });
}
