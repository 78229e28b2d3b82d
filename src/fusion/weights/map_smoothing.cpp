// Smooths the weights of a photo, so that neighbouring pixels of different photos pass into each other softly.

#include "core/pictures/box_blur.h"
#include "core/settings.h"
#include "operators/frame/operator_call.h"

// Row 0 holds the radius of all passes together, row 1 their number.
OPERATOR(HDRlinBlurHorVer, .radius = {1, Extent::Length}, .onlyCPU = true)
{
    const float passes = std::min(call.slider(1), 1000.0f);
    const float radius = std::min(call.slider(0) / passes, float(call.width - 1));
    if (!(passes >= 1 && radius >= 1))
        return MP_SUCCESS;
    const int channels = call.bppIn == 6 && call.bppOut == 6 ? 3 : 1; // pictures have three, maps one
    const int reach = int(radius) * int(passes);
    if (MP_UI_GetPanoramaMode())
        return boxBlurPanorama(reach, int(passes), call.width, call.height, call.input, call.output, channels);
    const auto blur = channels == 3 ? MP_boxBlurRGB16Parallel : MP_boxBlurPlaneU16Parallel;
    return blur(reach, int(passes), call.width, call.height, call.input, call.output, 2 * channels, 2 * channels);
}
