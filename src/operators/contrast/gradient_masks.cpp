// Local contrast where the picture has contours, or where it has none.

#include "operators/frame/operator_chain.h"
#include "operators/frame/slope.h"

namespace {

// strength: the slider of the local contrast; share(steepness) says how much of it a pixel gets.
template <typename Share> int contrastBySlope(const OperatorCall& call, float strength, const Share& share)
{
    OperatorChain chain(call);
    chain.run("LocalContrast", 0.5f, {{0.1f}, {strength}, call.control(4)});
    if (chain.result() != MP_SUCCESS)
        return chain.result();

    Window window = slopeWindow(call, call.radius(0, 50));
    window.stopAtRadius();
    const Plane light = call.luminancePlane();
    const float amount = call.slider(2);
    const uint16_t* contrast = chain.picture();
    const size_t width = size_t(call.width);
    return perSlopePixel(
        call, Slopes(window, SlopeWeight::Hyperbolic, light), SlopeCentre::Heights, [=](Pixel p, Slope s) {
            return mix(p.colour, colourOf(contrast + (p.y * width + p.x) * 3), amount * share(s.steepness()));
        });
}

// The nearer the slider for contours is to the end where all of the picture changes, the smaller the exponent.
Table shareCurve(float slider)
{
    return powerTable(4 * 0.75f * 0.75f * slider * slider + 0.001f);
}

} // namespace

OPERATOR(GradientHDSharpen, .radius = ofSlider(50), .curve = 4, .geometry = 6, .onlyCPU = true)
{
    const Table share = shareCurve(1 - call.slider(1));
    return contrastBySlope(call, 1, [=](float steepness) { return share(steepness); });
}

OPERATOR(GradientSoften, .radius = ofSlider(50), .curve = 4, .geometry = 6, .onlyCPU = true)
{
    const Table share = shareCurve(call.slider(1));
    return contrastBySlope(call, 0, [=](float steepness) { return share(1 - steepness); });
}
