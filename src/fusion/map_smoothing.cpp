// Smooths the weights of a photo, so that neighbouring pixels of different photos pass into each other softly.

#include "core/box_blur.h"
#include "core/settings.h"
#include "operators/frame/operator_call.h"

// In a panorama the columns go on at the other edge: the map gets as many of them on both sides as a window
// reaches.
static int blurPanorama(int radius, int passes, const OperatorCall& call)
{
    const size_t width = call.width, wide = width + 2 * size_t(radius);
    const Scratch<uint16_t> map(wide * call.height);
    const auto forEachRow = [&](const auto& work) {
        forRows(
            call.height,
            [&](int first, int end) {
                for (int y = first; y < end; ++y)
                    work(map.data() + y * wide + radius, y * width);
            },
            call.width);
    };
    forEachRow([&](uint16_t* row, size_t at) { std::copy_n(call.input + at, width, row); });
    for (int pass = 0; pass < passes; ++pass) {
        forEachRow([&](uint16_t* row, size_t) {
            std::copy_n(row + width - radius, radius, row - radius);
            std::copy_n(row, radius, row + width);
        });
        if (MP_boxBlurPlaneU16Parallel(radius, 1, int(wide), call.height, map.data(), map.data()) != MP_SUCCESS)
            return MP_OUTOFMEMORY;
    }
    forEachRow([&](const uint16_t* row, size_t at) { std::copy_n(row, width, call.output + at); });
    return MP_SUCCESS;
}

// Row 0 holds the radius of all passes together, row 1 their number. Source and destination are maps.
OPERATOR(HDRlinBlurHorVer, .radius = {1, Extent::Length}, .onlyCPU = true)
{
    const float passes = std::min(call.slider(1), 1000.0f);
    const float radius = std::min(call.slider(0) / passes, float(call.width - 1));
    if (!(passes >= 1 && radius >= 1))
        return MP_SUCCESS;
    if (MP_UI_GetPanoramaMode())
        return blurPanorama(int(radius), call.input == call.output ? int(passes) : 1, call);
    return MP_boxBlurPlaneU16Parallel(int(radius) * int(passes), int(passes), call.width, call.height, call.input,
                                      call.output);
}
