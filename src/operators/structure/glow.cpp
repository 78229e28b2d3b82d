// A picture of light shines on the photo: first sharp, and then again as its own aura.

#include "core/control_rows.h"
#include "core/pictures/box_blur.h"
#include "operators/frame/hsv.h"
#include "operators/frame/random.h"
#include "operators/frame/texture.h"

namespace {

struct Glow
{
    float intensity;       // the higher, the more the flare keeps to the photo's own highlights
    float hue, saturation; // sliders
    Table mask;
};

struct Pass
{
    float strength;
    float blur = 0; // what the light gets before it, as a share of the picture's shorter side
};

// `light` has the picture's size. Only the first pass has the caller's blend mode.
int shine(const OperatorCall& call, Scratch<uint16_t> light, const Glow& glow, const std::vector<Pass>& passes)
{
    const Scratch<uint16_t> lit(light.size());
    const Table flare = powerTable(1 + 1.2f * glow.intensity), mask = glow.mask;
    const float turns = glow.hue - 0.5f, saturation = 2 * glow.saturation - 1;
    call.startMainPassAt(0.25f);
    for (size_t i = 0; i < passes.size(); ++i) {
        const int radius = int(call.shorterSide() * passes[i].blur);
        if (i > 0 && MP_boxBlurRGB16Parallel(radius, 4, call.width, call.height, light.data(), light.data()))
            return MP_OUTOFMEMORY;
        const size_t left = passes.size() - i;
        const OperatorCall pass =
            call.pass(i == 0 ? call.input : lit.data(), left == 1 ? call.output : lit.data(),
                      {i == 0 ? call.layer().blend : 0, call.layer().opacity}, 1 / float(left));
        pass.perPixel(light.data(), [=, strength = passes[i].strength](Pixel p, Colour texel) {
            const Colour c = p.colour, added = shiftedColour(texel, turns, saturation) * strength;
            return clamp01(c + added * (1 - c + flare(c)) * mask(p.luminance));
        });
    }
    return MP_SUCCESS;
}

// The texture's width is `size` times the picture's longer side.
TextureMap placedAt(const OperatorCall& call, const Texture& texture, Point centre, float size)
{
    const float width = size * call.longerSide();
    return TextureMap::placed(call, texture, centre, width,
                              width * float(texture.height()) / float(texture.width()));
}

// Light that has come in over the edges of the film.
int strayLight(const OperatorCall& call, TextureSlots choice)
{
    const float size = 1 + 0.5f * call.slider(1), strength = call.slider(3), aura = 3 * call.slider(4);
    const TextureMap map =
        TextureMap::placed(call, call.texture(0, choice).turned(0.5f - call.slider(2)), {0.5f, 0.5f},
                           size * float(call.width), size * float(call.height), TextureMap::Edge);
    return shine(call, map.picture(), {strength, call.slider(5), call.slider(6), call.curve(7)},
                 {{strength}, {aura, 0.15f * aura}});
}

// For each texel how far the sparks tremble, to the right in red and downwards in green: 16384 is not at all.
Texture trembling(int width, int height, int variant)
{
    Random random = randomOfVariant(variant, 15);
    Scratch<uint16_t> field(size_t(width) * height * 3);
    const auto next = [&] {
        const int amount = (random.next() & 0x3fff) * variant / 1000;
        return uint16_t(16384 + (random.next() & 1 ? -amount : amount));
    };
    for (size_t i = 0; i < field.size(); i += 3) {
        field[i] = next();
        field[i + 1] = next();
        field[i + 2] = 0;
    }
    return {width, height, std::move(field)};
}

Scratch<uint16_t> tremblingSparks(const OperatorCall& call, const Texture& sparks, int variant, Point centre,
                                  float size)
{
    const TextureMap map = placedAt(call, trembling(sparks.width(), sparks.height(), variant), centre, size);
    Scratch<uint16_t> picture = map.picture(); // each pixel's trembling makes way for the spark that it leads to
    const auto isInside = [](float at, int size) { return at > 0 && at < float(size - 1); };
    const auto texelsAside = [](uint16_t trembling) { return float(trembling) / 3276.7f; }; // 0..10
    forEachRow(call.width, call.height, [&](int y) {
        uint16_t* pixel = &picture[call.indexOf(0, y) * 3];
        for (int x = 0; x < call.width; ++x, pixel += 3) {
            if (!map.shows(x, y))
                continue;
            const float u = map.column(x) + texelsAside(pixel[0]) - 5, v = map.row(y) + texelsAside(pixel[1]) - 5;
            store(isInside(u, sparks.width()) && isInside(v, sparks.height()) ? sparks.at(u, v) : Channels{},
                  pixel);
        }
    });
    return picture;
}

} // namespace

OPERATOR(StructureGlow, .curve = 7, .geometry = 9, .onlyCPU = true)
{
    const Texture glow = call.texture(0, textures::glows).turned(1 - call.slider(2));
    const float strength = call.slider(3);
    return shine(call, placedAt(call, glow, call.position(6), 1.99f * call.slider(1) + 0.01f).picture(),
                 {strength, call.slider(4), call.slider(5), call.curve(7)}, {{strength}, {strength, 0.48f}});
}

OPERATOR(LightBorder, .curve = 7, .geometry = 9, .onlyCPU = true)
{
    return strayLight(call, textures::edgeLights);
}

OPERATOR(FaultExposure, .curve = 7, .geometry = 9, .onlyCPU = true)
{
    return strayLight(call, textures::burns);
}

OPERATOR(StructureFirework, .geometry = 9, .onlyCPU = true)
{
    const Texture sparks = call.texture(0, textures::fireworks).turned(1 - call.slider(2));
    const float size = 0.29f * call.slider(1) + 0.01f, strength = 1.9f * call.slider(3);
    return shine(call, tremblingSparks(call, sparks, int(clamp01(call.slider(6)) * 1000), call.position(7), size),
                 {strength, call.slider(4), call.slider(5), curveOf(evenCurve.data())},
                 {{strength}, {strength, 0.02f}, {strength, 0.06f}});
}
