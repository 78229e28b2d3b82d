#include "core/pictures/retinex.h"
#include "operators/frame/operator_call.h"

// The picture with the light of near and far surroundings taken out, mixed in by a curve over the brightness.
OPERATOR(Retinex, .curve = 5, .geometry = 7, .onlyCPU = true, .toneMapping = true)
{
    const int scales = std::clamp(int(call.slider(0) * 9 + 1), 1, 10);
    const Scratch<uint16_t> balanced = call.newPicture();
    const int result = MP_calcMultiScaleRetinex(call.input, balanced.data(), call.width, call.height,
                                                call.slider(2) * 2 + 0.5f, scales);
    if (result != MP_SUCCESS)
        return result;
    const float strength = call.slider(1);
    const Table mask = call.curve(5);
    return call.perPixel(balanced.data(), [=](Pixel p, Colour even) {
        return mix(p.colour, even, strength * mask(sum(p.colour) * 0.33333f));
    });
}
