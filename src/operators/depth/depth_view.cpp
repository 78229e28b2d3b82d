#include "operators/depth/depth_map.h"

// Shows the depth map itself: the heights as greys, or the slopes as colours.
OPERATOR(3dshowz, .geometry = 2, .onlyCPU = true)
{
    const float slopes = call.slider(0);
    return perDepthPixel(call, [=](Pixel, DepthCell cell) {
        return mix(cell.height, Colour{cell.right, 0.5f, cell.down}, slopes);
    });
}
