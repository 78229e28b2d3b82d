// Highlights in the shape of the lens's aperture, over the whole picture.

#include "operators/bokeh/shaped_blur.h"

static constexpr int shapesRow = 7;

// Blurs the copy by the same diameter everywhere, less where the operator's shapes limit it.
static void blurEvenly(const OperatorCall& call, ShapedBlur& blur, float diameter)
{
    const GeometryMask mask(blur.width, blur.height, call.params.p[shapesRow], call.params.panoramamode == 1);
    blur.blur(diameter, 0.9f, [&](int y, ShapedBlur::Spot* spots) {
        for (int x = 0; x < blur.width; ++x) {
            const float opacity = mask.isActive() ? mask(x, y) : 1;
            spots[x] = {diameter * opacity * opacity, opacity};
        }
    });
}

static float reductionOf(const OperatorCall& call)
{
    return std::clamp(call.slider(5) * 0.2f + 0.3f, 0.01f, 1.0f);
}
static float diameterOf(const OperatorCall& call, const TexturePicture& shape)
{
    return reductionOf(call) * call.slider(1) * call.params.previewscalingfactor * 5 * float(shape.width);
}

OPERATOR(BokehBlur, .radius = 256, .geometry = shapesRow, .onlyCPU = true)
{
    const TexturePicture shape = texture(chosenSlot(68, 32, call.slider(0)));
    ShapedBlur blur(call, shape, 1 - call.slider(2), reductionOf(call), 2 * call.slider(3));
    const float diameter = diameterOf(call, shape), paleness = 1 - 2 * call.slider(4);
    blurEvenly(call, blur, diameter);
    return call.perPixel([&, diameter, paleness](Pixel p) {
        const float opacity = call.mask(p.x, p.y);
        return mix(p.colour, blur.effect(p, diameter * opacity * opacity, paleness), opacity);
    });
}

// Adds the shapes to the sharp picture as light.
OPERATOR(BokehLight, .radius = 256, .geometry = shapesRow, .onlyCPU = true)
{
    const TexturePicture shape = texture(chosenSlot(660, 18, call.slider(0)));
    const float strength = call.slider(3), paleness = 1 - 2 * call.slider(4);
    ShapedBlur blur(call, shape, 1 - call.slider(2), reductionOf(call), 4 * strength);
    blurEvenly(call, blur, diameterOf(call, shape));
    const Table glow = powerTable(9 * strength + 1);
    return call.perPixel([&, strength, paleness](Pixel p) {
        const Colour c = p.colour, shapes = mix(c, paler(blur.at(p.x, p.y), paleness), call.mask(p.x, p.y));
        const Colour lit = shapes * (Colour{glow(c.r), glow(c.g), glow(c.b)} + 1) + c * (1 - shapes);
        return clamp01(mix(c, lit, strength));
    });
}
