// Turns and scales the picture about a point. All keep it a trace larger than it was, so that its last row and column
// stay inside.

#include "operators/warp/warp.h"

static PolarMap mapAbout(const OperatorCall& call, int centreRow, float angle, float zoom)
{
    const Point centre = call.position(centreRow);
    return {.centreX = centre.x * float(call.width),
            .centreY = centre.y * float(call.height),
            .angle = angle,
            .scale = 0.9995f / zoom};
}

OPERATOR(Rotate, .geometry = 5, .wholeImage = true)
{
    PolarMap map = mapAbout(call, 3, (0.5f - call.slider(0)) * 2 * float(M_PI), 1 + call.slider(2));
    map.twist = (0.5f - call.slider(1)) * 0.01f / call.params.previewscalingfactor;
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
    return warpAlongLines(call, mapAbout(call, 1, 0, 0.5f + 0.5f * call.slider(0)));
}
