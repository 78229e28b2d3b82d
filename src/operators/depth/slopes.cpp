#include "operators/depth/depth_map.h"

// Turns a depth map, with its heights in the green channel, into a relief that light can fall on: red becomes the
// slope to the right, blue the slope downwards. Level ground is in the middle of the range, rising ground below.
OPERATOR(3duv, .radius = ofSlider(50), .onlyCPU = true)
{
    MP_Params everyNeighbour = call.params;
    everyNeighbour.loopstep = 1;
    everyNeighbour.cpu_loopstep_mulitplier = MP_MAX_KERNEL_HEIGHT + 1;
    everyNeighbour.panoramamode = 0;

    struct Sums
    {
        float right, down; // of the differences in height, near ones count more
        float rightWeights, downWeights;
    };
    return call.perPixel(
        Window(std::max(call.radius(0, 50), 1), everyNeighbour), heightsOf(call),
        [](Sums& s, float centre, float neighbour, Offset at) {
            const auto weight = [](int distance) { return distance ? 1 / (std::abs(float(distance)) + 1) : 0; };
            const float across = weight(at.dx), along = weight(at.dy);
            s.right += (centre - neighbour) * (at.dx < 0 ? -across : across);
            s.down += (centre - neighbour) * (at.dy < 0 ? -along : along);
            s.rightWeights += across;
            s.downWeights += along;
        },
        [](Pixel p, Sums s) {
            const auto slope = [](float sum, float weights) {
                return 0.5f + (weights > 0 ? 10 * sum / weights : 0);
            };
            return clamp01({slope(s.right, s.rightWeights), p.colour.g, slope(s.down, s.downWeights)});
        });
}
