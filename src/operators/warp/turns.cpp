// Turns and scales the picture about a point.

#include "operators/warp/warp.h"

OPERATOR(Rotate, .geometry = 5, .wholeImage = true)
{
    // Slider 0 at 0.5 means no turn; 0 and 1 give half a turn either way.
    PolarMap map = mapAbout(call, 3, (0.5f - call.slider(0)) * 2 * float(M_PI), 1 + call.slider(2));
    map.twist = twistOf(call, 1);
    if (map.twist == 0)
        return warpAlongLines(call, map);
    return warp(call, [=](float x, float y) { return map.source(x, y); });
}

// Ten degrees to either side.
OPERATOR(Horizon, .geometry = 4, .wholeImage = true)
{
    return warpAlongLines(call, mapAbout(call, 2, (0.5f - call.slider(0)) * float(M_PI) / 9, 1 + call.slider(1)));
}

OPERATOR(AddFrame, .geometry = 3, .wholeImage = true)
{
    // At slider 0 the zoom is 0.5: the picture shrinks to about half its size amid black. At 1 it
    // fills the frame.
    return warpAlongLines(call, mapAbout(call, 1, 0, 0.5f + 0.5f * call.slider(0)));
}
