// Pictures at another exposure.

#include "core/exposure_curve.h"
#include "operators/frame/operator_call.h"

// From the exposure value in row 0 to that in row 1.
OPERATOR(ReExposePicture)
{
    const ExposureCurve curve(call.slider(0), call.slider(1));
    forRows(
        call.height,
        [&](int first, int end) {
            const size_t at = size_t(first) * call.width * 3;
            curve.apply(call.input + at, call.output + at, size_t(end - first) * call.width * 3);
        },
        call.width);
    return MP_SUCCESS;
}

// Over- or underexposes by a power of the luminance, which keeps the hue, and a constant.
OPERATOR(SyntheticExposePicture)
{
    const float exposure = (call.slider(0) - 0.5f) * 2; // -1..1
    const bool brighter = exposure > 0;
    const float exponent = brighter ? 1 / (2 * exposure + 1) : 1 - 2 * exposure;
    const float offset = exposure * (brighter ? 0.5f : 0.125f);
    const Table gain = call.table([](float light, float power) { return std::pow(light, power); }, exponent - 1);
    return call.perPixel([=](Pixel p) { return p.colour * gain(p.luminance + 0.001f) + offset; });
}
