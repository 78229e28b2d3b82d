// Operators whose picture is a depth map, with its heights in the green channel.

#include "operators/frame/heights.h"
#include "operators/frame/slope.h"

static Plane heightsOf(const OperatorCall& call)
{
    return heightsOf(call, [&](int x, int y) { return fromChannel(call.inputAt(x, y)[1]); });
}

// Smooths the map. The result is grey, also where nothing is smoothed.
OPERATOR(3dsmooth, .radius = ofSlider(500), .geometry = 3, .onlyCPU = true)
{
    const Scratch<uint16_t> grey = call.newPicture();
    for (size_t i = 0; i < grey.size(); ++i)
        grey[i] = call.input[i / 3 * 3 + 1];
    const OperatorCall heights = call.pass(grey.data(), call.output, call.layer());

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

// Turns the map into a relief that light can fall on: red becomes the slope to the right, blue the slope downwards.
// Level ground is in the middle of the range, rising ground below.
OPERATOR(3duv, .radius = ofSlider(50), .onlyCPU = true)
{
    const Plane heights = heightsOf(call);
    const Slopes slopes(slopeWindow(call, call.radius(0, 50)), SlopeWeight::Hyperbolic, heights);
    return perSlopePixel(call, slopes, SlopeCentre::Heights, [](Pixel p, Slope s) {
        return clamp01({0.5f + 10 * s.across, p.colour.g, 0.5f + 10 * s.down});
    });
}
