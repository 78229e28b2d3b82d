#include "operators/depth/depth_map.h"
#include "operators/frame/slope.h"

// Turns a depth map, with its heights in the green channel, into a relief that light can fall on: red becomes the
// slope to the right, blue the slope downwards. Level ground is in the middle of the range, rising ground below.
OPERATOR(3duv, .radius = ofSlider(50), .onlyCPU = true)
{
    const Plane heights = heightsOf(call);
    const Slopes slopes(slopeWindow(call, call.radius(0, 50)), SlopeWeight::Hyperbolic, heights);
    return perSlopePixel(call, slopes, SlopeCentre::Heights, [](Pixel p, Slope s) {
        return clamp01({0.5f + 10 * s.across, p.colour.g, 0.5f + 10 * s.down});
    });
}
