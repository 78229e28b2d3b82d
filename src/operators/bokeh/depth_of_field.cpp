/*
 * Turns the distance of each depth from the focus into a diameter, blurs the reduced copy with it,
 * then mixes the result into the picture at full size. Both passes share the table of diameters,
 * but each reads a depth map of its own size.
 */
#include "operators/bokeh/shaped_blur.h"
#include "operators/depth/depth_map.h"

// Blurs the picture the more the farther the scene is from a plane in focus.
OPERATOR(3ddof, .geometry = 9, .onlyCPU = true)
{
    const DepthMap depth(call);
    const Texture shape = call.texture(0, textures::depthOfField);
    ShapedBlur blur(call, shape, 1 - call.slider(4), call.slider(7), 2 * call.slider(5));

    const float largest = 8 * call.slider(3) * call.previewScale() * blur.reduction * float(shape.width());
    // With slider 2 at 0.5 the exponent is 1, so a height 0.25 away from the focus gets a quarter
    // of the largest diameter.
    const Table diameter =
        call.table([](double height, float focus, float range,
                      float largest) { return largest * std::pow(std::fabs(height - focus), range); },
                   1 - call.slider(1), call.slider(2) + 0.5f, largest);

    const DepthMap depthOfCopy(call.params, blur.width, blur.height);
    blur.blur(largest, 0.9f, [&](int y, ShapedBlur::Spot* spots) {
        const DepthMap::Row row = depthOfCopy.row(y);
        for (int x = 0; x < blur.width; ++x)
            spots[x] = {diameter[row.height(x)] * blur.mask(x, y)};
    });

    const float paleness = 1 - 2 * call.slider(6);
    return perDepthPixel(call, [&, paleness](Pixel p, DepthCell cell) {
        const float opacity = call.mask(p.x, p.y);
        return mix(p.colour, blur.effect(p, diameter(cell.height) * opacity, paleness), opacity);
    });
}
