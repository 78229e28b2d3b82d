// Curves over the luminance. They multiply all three channels alike, so that hue and saturation stay.

#include "operators/frame/operator_call.h"

static bool isDiagonal(const float* curve)
{
    for (int point = 0; point < 6; ++point)
        if (!(std::fabs(curve[2 * point] - curve[2 * point + 1]) <= 0.001f))
            return false;
    return true;
}

OPERATOR(GradationLagrange, .curve = 0, .geometry = 2, .pixelLuminance = 0.25f,
         .neutral = [](const MP_Params& p) { return isDiagonal(p.p[0]) && isZero(p, 1); })
{
    const Table gain = call.curveGain(0);
    return call.perPixel([=](Pixel p) { return clamp01(p.colour * gain(p.luminance)); });
}
