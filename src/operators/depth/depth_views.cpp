// Pictures of the depth map itself.

#include "operators/depth/depth_map.h"

// The heights as greys, or the slopes as colours.
OPERATOR(3dshowz, .geometry = 2, .onlyCPU = true)
{
    const float slopes = call.slider(0);
    return perDepthPixel(call, [=](Pixel, DepthCell cell) {
        const float z = cell.height;
        return mix(Colour{z, z, z}, {cell.right, 0.5f, cell.down}, slopes);
    });
}

// Smooths a depth map, which has its heights in the green channel. The result is grey, also where nothing is
// smoothed.
OPERATOR(3dsmooth, .radius = ofSlider(500), .geometry = 3, .onlyCPU = true)
{
    const Scratch<uint16_t> grey(size_t(call.width) * call.height * 3);
    for (size_t i = 0; i < grey.size(); ++i)
        grey[i] = call.input[i / 3 * 3 + 1];
    const OperatorCall heights(operatorRecord3dsmooth, call.width, call.height, grey.data(), call.output, 6, 6,
                               &call.params);

    struct Sums
    {
        float weight, difference; // to the centre: level ground stays exactly as it is
    };
    return heights.perPixel(
        heights.window(heights.radius(0, 500)), heightsOf(heights),
        [](Sums& s, float centre, float neighbour, Offset at) {
            s.weight += at.weight;
            s.difference += at.weight * (neighbour - centre);
        },
        [](Pixel p, Sums s) { return p.colour + s.difference / s.weight; });
}
