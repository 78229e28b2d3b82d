#include "operators/depth/depth_map.h"

// Fog that gets thicker towards the back and hides all that lies beyond a depth.
OPERATOR(3ddepthfog, .geometry = 4, .onlyCPU = true)
{
    const float dense = (1 - call.slider(0)) * 1.5f - 0.5f, intensity = call.slider(1);
    const Colour fog = call.colour(2);
    return perDepthPixel(call, [=](Pixel p, DepthCell cell) {
        return mix(p.colour, fog, clamp01(1 - (cell.height - dense)) * intensity);
    });
}
