// Smooths the weights of a photo, so that neighbouring pixels of different photos pass into each other softly.

#include "core/pictures/box_blur.h"
#include "core/settings.h"
#include "operators/frame/operator_call.h"

// Maps have one value a pixel, pictures three.
static int channelsOf(const OperatorCall& call)
{
    return call.bppIn == 6 && call.bppOut == 6 ? 3 : 1;
}

static int blur(int channels, int radius, int passes, int width, int height, const uint16_t* src, uint16_t* dst)
{
    const auto blurThem = channels == 3 ? MP_boxBlurRGB16Parallel : MP_boxBlurPlaneU16Parallel;
    return blurThem(radius * passes, passes, width, height, src, dst, 2 * channels, 2 * channels);
}

// In a panorama the columns go on at the other edge: the map gets as many of them on both sides as a window
// reaches.
static int blurPanorama(int radius, int passes, const OperatorCall& call)
{
    const int channels = channelsOf(call);
    const size_t width = size_t(call.width) * channels, margin = size_t(radius) * channels,
                 wide = width + 2 * margin;
    const Scratch<uint16_t> map(wide * call.height);
    const auto forEachRow = [&](const auto& work) {
        forRows(
            call.height,
            [&](int first, int end) {
                for (int y = first; y < end; ++y)
                    work(map.data() + y * wide + margin, y * width);
            },
            call.width);
    };
    forEachRow([&](uint16_t* row, size_t at) { std::copy_n(call.input + at, width, row); });
    for (int pass = 0; pass < passes; ++pass) {
        forEachRow([&](uint16_t* row, size_t) {
            std::copy_n(row + width - margin, margin, row - margin);
            std::copy_n(row, margin, row + width);
        });
        if (blur(channels, radius, 1, call.width + 2 * radius, call.height, map.data(), map.data()) != MP_SUCCESS)
            return MP_OUTOFMEMORY;
    }
    forEachRow([&](const uint16_t* row, size_t at) { std::copy_n(row, width, call.output + at); });
    return MP_SUCCESS;
}

// Row 0 holds the radius of all passes together, row 1 their number.
OPERATOR(HDRlinBlurHorVer, .radius = {1, Extent::Length}, .onlyCPU = true)
{
    const float passes = std::min(call.slider(1), 1000.0f);
    const float radius = std::min(call.slider(0) / passes, float(call.width - 1));
    if (!(passes >= 1 && radius >= 1))
        return MP_SUCCESS;
    if (MP_UI_GetPanoramaMode())
        return blurPanorama(int(radius), call.input == call.output ? int(passes) : 1, call);
    return blur(channelsOf(call), int(radius), int(passes), call.width, call.height, call.input, call.output);
}
