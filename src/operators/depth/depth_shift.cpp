// Moves the pixels by their depth, as a step to the side or another lens would.

#include "operators/depth/depth_map.h"

// Two views from beside each other, one in red, the other in green and blue, for glasses with such colours.
OPERATOR(3dstereo, .geometry = 5, .onlyCPU = true, .readsDisplaced = true)
{
    const float strength = 0.015f * call.slider(0) * float(call.width), focus = call.slider(1);
    const float halftone = call.slider(2), grey = call.slider(3);
    const Table brighter = powerTable(2 / 3.0f);
    return perDepthPixel(call, [=, &call](Pixel p, DepthCell cell) {
        const float shift = (cell.height - focus) * strength;
        const auto view = [&](float x) {
            const Colour c = call.sourceAt(x, float(p.y));
            return mix(c, greyOf(c), grey);
        };
        const Colour left = view(float(p.x) - shift), right = view(float(p.x) + shift);
        const float luminance = left.g + 0.299f * (left.r - left.g) + 0.114f * (left.b - left.g);
        return Colour{mix(left.r, brighter(luminance), halftone), right.g, right.b};
    });
}

// Zooms each depth by its own factor about a point: the scene seems taken with another focal length from elsewhere.
OPERATOR(3dfocallength, .geometry = 4, .onlyCPU = true, .readsDisplaced = true)
{
    const float strength = (call.slider(0) - 0.5f) * 0.12f * float(call.width), focus = 1 - call.slider(1);
    const Point pivot = call.position(2);
    return perDepthPixel(call, [=, &call](Pixel p, DepthCell cell) {
        const float zoom = strength * (0.5f - (cell.height - focus));
        const float x = float(p.x) - zoom * (float(p.x) / float(call.width) - pivot.x);
        const float y = float(p.y) - zoom * (float(p.y) / float(call.height) - pivot.y);
        return call.sourceAt(x, y);
    });
}
