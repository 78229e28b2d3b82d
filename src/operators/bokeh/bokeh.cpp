// Highlights in the shape of the lens's aperture, over the whole picture.

#include "operators/bokeh/shaped_blur.h"

// Blurs the copy by the same diameter everywhere, less where the operator's shapes limit it.
static void blurEvenly(ShapedBlur& blur, float diameter)
{
    blur.blur(diameter, 0.9f, [&](int y, ShapedBlur::Spot* spots) {
        for (int x = 0; x < blur.width; ++x) {
            const float opacity = blur.mask(x, y);
            spots[x] = {diameter * opacity * opacity, opacity};
        }
    });
}

static float diameterOf(const OperatorCall& call, const ShapedBlur& blur, const Texture& shape)
{
    return blur.reduction * call.slider(1) * call.previewScale() * 5 * float(shape.width());
}

OPERATOR(BokehBlur, .radius = 256, .geometry = 7, .onlyCPU = true)
{
    const Texture shape = call.texture(0, textures::bokehBlur);
    ShapedBlur blur(call, shape, 1 - call.slider(2), call.slider(5), 2 * call.slider(3));
    const float diameter = diameterOf(call, blur, shape), paleness = 1 - 2 * call.slider(4);
    blurEvenly(blur, diameter);
    return call.perPixel([&, diameter, paleness](Pixel p) {
        const float opacity = call.mask(p.x, p.y);
        return mix(p.colour, blur.effect(p, diameter * opacity * opacity, paleness), opacity);
    });
}

// Adds the shapes to the sharp picture as light.
OPERATOR(BokehLight, .radius = 256, .geometry = 7, .onlyCPU = true)
{
    const Texture shape = call.texture(0, textures::bokehLight);
    const float strength = call.slider(3), paleness = 1 - 2 * call.slider(4);
    ShapedBlur blur(call, shape, 1 - call.slider(2), call.slider(5), 4 * strength);
    blurEvenly(blur, diameterOf(call, blur, shape));
    const Table glow = powerTable(9 * strength + 1);
    return call.perPixel([&, strength, paleness](Pixel p) {
        const Colour c = p.colour, shapes = mix(c, paler(blur.at(p.x, p.y), paleness), call.mask(p.x, p.y));
        const Colour lit = shapes * (glow(c) + 1) + c * (1 - shapes);
        return clamp01(mix(c, lit, strength));
    });
}
