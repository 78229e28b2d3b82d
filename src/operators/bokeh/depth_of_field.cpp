#include "operators/bokeh/shaped_blur.h"
#include "operators/depth/depth_map.h"

// Blurs the picture the more the farther the scene is from a plane in focus.
OPERATOR(3ddof, .geometry = 9, .onlyCPU = true)
{
    const DepthMap depth(call);
    if (!depth.exists())
        return MP_OUTOFMEMORY;
    const TexturePicture shape = texture(chosenSlot(550, 32, call.slider(0)));
    const float reduction = std::clamp(0.2f * call.slider(7) + 0.3f, 0.01f, 1.0f);
    ShapedBlur blur(call, shape, 1 - call.slider(4), reduction, 2 * call.slider(5));

    const float largest = 8 * call.slider(3) * call.params.previewscalingfactor * reduction * float(shape.width);
    const Table diameter =
        call.table([](double height, float focus, float range,
                      float largest) { return largest * std::pow(std::fabs(height - focus), range); },
                   1 - call.slider(1), call.slider(2) + 0.5f, largest);

    const DepthMap depthOfCopy(call.params, blur.width, blur.height);
    const GeometryMask mask(blur.width, blur.height, call.params.p[9], call.params.panoramamode == 1);
    blur.blur(largest, 0.9f, [&](int y, ShapedBlur::Spot* spots) {
        const DepthMap::Row row = depthOfCopy.row(y);
        for (int x = 0; x < blur.width; ++x)
            spots[x] = {diameter[row.height(x)] * (mask.isActive() ? mask(x, y) : 1)};
    });

    const float paleness = 1 - 2 * call.slider(6);
    return perDepthPixel(call, [&, paleness](Pixel p, DepthCell cell) {
        const float opacity = call.mask(p.x, p.y);
        return mix(p.colour, blur.effect(p, diameter(cell.height) * opacity, paleness), opacity);
    });
}
