// Curves over the luminance. They multiply all three channels alike, so that hue and saturation stay.

#include "core/spline.h"
#include "operators/frame/operator_call.h"

static bool isDiagonal(const MP_Params& params)
{
    const float* curve = params.p[0];
    for (int point = 0; point < 6; ++point)
        if (!(std::fabs(curve[2 * point] - curve[2 * point + 1]) <= 0.001f))
            return false;
    return true;
}

OPERATOR(GradationLagrange, .curve = 0, .geometry = 2, .pixelLuminance = 0.25f, .neutral = isDiagonal)
{
    const Table gain = call.curveGain(0);
    const bool liftsBlack = call.params.p[0][1] > 0;
    if (!liftsBlack)
        return call.perPixel([=](Pixel p) { return clamp01(p.colour * gain(p.luminance)); });

    // Towards black the gain grows without bounds, and with it the colours of the noise. There the luminance is
    // lifted to the curve, and the colour around it grows no further.
    constexpr float mostGain = 4;
    const Table curve = call.curve(0);
    return call.perPixel([=](Pixel p) {
        const float lift = std::max(curve(p.luminance) - mostGain * p.luminance, 0.0f);
        return clamp01(p.colour * std::min(gain(p.luminance), mostGain) + lift);
    });
}

// A curve whose eight inner points are sliders.
OPERATOR(AdjustLuminance, .geometry = 9, .onlyCPU = true, .pixelLuminance = 0.25f)
{
    std::vector<float> heights{0};
    for (int row = 0; row < 8; ++row)
        heights.push_back(call.slider(row));
    heights.push_back(1);

    const Table gain = keptTable(heights, [&](float* entries) {
        float places[10];
        for (int i = 0; i < 10; ++i)
            places[i] = float(i) / 9;
        MP_calcSplineCoefficients(0, 1, 65535, entries, 10, places, heights.data());
        makeGain(entries);
    });
    return call.perPixel([=](Pixel p) { return clamp01(p.colour * gain(p.luminance)); });
}

// A curve for each channel; all three are read at the luminance.
OPERATOR(ColorGradation, .curve = 0, .geometry = 4, .onlyCPU = true)
{
    const Table red = call.curveGain(0), green = call.curveGain(1), blue = call.curveGain(2);
    return call.perPixel([=](Pixel p) {
        return clamp01(p.colour * Colour{red(p.luminance), green(p.luminance), blue(p.luminance)});
    });
}

// Few steps of brightness.
OPERATOR(Posterize, .geometry = 2)
{
    const Table gain = stepGain(stepWidth(call.slider(0), 0.3f));
    return call.perPixel([=](Pixel p) { return clamp01(p.colour * gain(p.luminance)); });
}
