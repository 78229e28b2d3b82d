#include "operators/frame/operator_call.h"

static bool isGrey(const MP_Params& params, int row)
{
    const float* c = &params.p[row][2];
    return std::fabs(c[0] - c[1]) <= 0.001f && std::fabs(c[0] - c[2]) <= 0.001f && std::fabs(c[1] - c[2]) <= 0.001f;
}

// Makes a colour neutral that the user picked from a white object.
OPERATOR(Whitebalance, .geometry = 2, .neutral = [](const MP_Params& p) { return isGrey(p, 0) && isZero(p, 1); })
{
    const Colour white = call.colour(0);
    const Colour gain = 1 + sum(white) * 0.33333f - white;
    return call.perPixel([=](Pixel p) { return p.colour * (gain * gain); });
}
