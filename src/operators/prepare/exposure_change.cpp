// Pictures at another exposure.

#include "core/exposure_curve.h"
#include "operators/frame/operator_call.h"

// From the exposure value in row 0 to that in row 1.
OPERATOR(ReExposePicture)
{
    const ExposureCurve curve(call.slider(0), call.slider(1));
    forEachRow(call.width, call.height, [&](int y) {
        curve.apply(call.inputAt(0, y), call.output + call.indexOf(0, y) * 3, size_t(call.width) * 3);
    });
    return MP_SUCCESS;
}

// Over- or underexposes by a power of the luminance, which keeps the hue, and a constant.
OPERATOR(SyntheticExposePicture)
{
    const float exposure = call.signedSlider(0); // -1..1
    const bool brighter = exposure > 0;
    const float exponent = brighter ? 1 / (2 * exposure + 1) : 1 - 2 * exposure;
    const float offset = exposure * (brighter ? 0.5f : 0.125f);
    const Table gain = call.table([](float light, float power) { return std::pow(light, power); }, exponent - 1);
    return call.perPixel([=](Pixel p) { return p.colour * gain(p.luminance + 0.001f) + offset; });
}
