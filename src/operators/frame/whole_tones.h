#pragma once

#include "operators/frame/operator_call.h"

// Like OperatorCall::tonePlane, but with the luminance of luminancePlane: whole channel values / 65535. For rules
// that ask whether two pixels are equally bright.
inline TonePlane wholeTonePlane(const OperatorCall& call)
{
    TonePlane tones = call.tonePlane();
    const Plane light = call.luminancePlane();
    std::copy_n(light.row(0), call.pixelCount(), tones.row(0, Tone::luminancePlane));
    return tones;
}
