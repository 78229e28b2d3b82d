// Stretches the tones between a black and a white point over the whole range.

#include "operators/frame/operator_call.h"

static int stretch(const OperatorCall& call, Colour black, Colour white)
{
    // Points that meet or have crossed over only shift the tones.
    const auto scale = [](float low, float high) { return high > low ? 1 / (high - low) : 1; };
    const Colour factor {scale(black.r, white.r), scale(black.g, white.g), scale(black.b, white.b)};
    return call.perPixel([=](Pixel p) { return clamp01((p.colour - black) * factor); });
}

static int stretch(const OperatorCall& call, float black, float white)
{
    return stretch(call, {black, black, black}, {white, white, white});
}

// The sliders of both points share the range: neither goes beyond the middle.
static float blackPoint(float slider) { return slider * 0.499f; }
static float whitePoint(float slider) { return slider * 0.499f + 0.501f; }

// With the points that the caller has measured; the automatic one is the same as a layer.
OPERATOR(bwpoint, .onlyCPU = true) { return stretch(call, call.params.lummin, call.params.lummax); }

OPERATOR(automaticbwpoint, .geometry = 1, .onlyCPU = true)
{
    return stretch(call, call.params.lummin, call.params.lummax);
}

OPERATOR(manualbwpoint, .geometry = 3,
         .neutral = [](const MP_Params& p) { return isZero(p, 0) && p.p[1][0] >= 0.999f && isZero(p, 2); })
{
    return stretch(call, blackPoint(call.slider(0)), whitePoint(call.slider(1)));
}
