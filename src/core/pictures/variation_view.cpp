/*
 * Makes a grey map of local contrast. The brightness of the source is copied to a plane of its own
 * and blurred; then each pixel's variation goes through a tone curve and is mixed into the
 * picture, whose range is stretched at the end. The plane must be finished before the rows start,
 * since each row also reads its neighbours above and below.
 */
#include "core/pictures/variation_view.h"

#include "core/colour.h"
#include "core/dispatcher.h"
#include "core/operator_params.h"
#include "core/pictures/box_blur.h"
#include "core/pictures/image_statistics.h"
#include "core/row_bands.h"
#include "core/scratch.h"
#include "core/vectorised.h"

#include <algorithm>
#include <cmath>

namespace {

// The root of the mean squared difference between a pixel and its eight neighbours.
VECTORISED void measureVariation(const int16_t* above, const int16_t* row, const int16_t* below, int width,
                                 uint16_t* __restrict variation)
{
    const auto at = [&](int left, int x, int right) {
        // Brightness is at most 32767 here, so even the largest square fits into an int.
        const auto squared = [centre = row[x]](int16_t other) {
            return float((centre - other) * (centre - other));
        };
        const float sum = squared(above[left]) + squared(above[x]) + squared(above[right]) + squared(row[left]) +
                          squared(row[right]) + squared(below[left]) + squared(below[x]) + squared(below[right]);
        // A difference of 100 to all eight neighbours gives 200 of 65535.
        return uint16_t(clamp01(std::sqrt(sum / (8 * 32767.f * 32767.f))) * 65535);
    };
    // At the edges the pixel's own column stands in for the one beyond; with width 1 all three are
    // column 0.
    variation[0] = at(0, 0, std::min(1, width - 1));
    for (int x = 1; x < width - 1; ++x)
        variation[x] = at(x - 1, x, x + 1);
    variation[width - 1] = at(std::max(width - 2, 0), width - 1, width - 1);
}

void stretchToBlackAndWhite(int width, int height, uint16_t* picture)
{
    MP_Params params = operatorParams();
    MP_getMinMaxLuminance(float(width), float(height), picture, &params.lummin, &params.lummax);
    params.p[0][1] = 100; // opacity
    MP_calcPixelCPU({"MP_calcPixelautomaticbwpoint", width, height, picture, picture, params});
}

} // namespace

void MP_StencilShowVariation(float intensity, int width, int height, const uint16_t* source, uint16_t* picture)
try {
    if (!source || !picture || width < 1 || height < 1)
        return;
    intensity = clamp01(intensity);
    const size_t w = size_t(width);
    const Scratch<int16_t> brightness(w * size_t(height));
    const Scratch<uint16_t> variation(brightness.size()), tones(65536);
    forEachPixel(width, height, [&](size_t i) {
        // White adds up to 262140, which the shift brings to 32767, the most that an int16_t
        // holds.
        brightness[i] = int16_t((source[3 * i] + 2 * source[3 * i + 1] + source[3 * i + 2]) >> 3);
    });
    // Nothing has been written to the picture yet, so it stays whole if this fails.
    if (MP_boxBlurPlaneS16Parallel(6, 2, width, height, brightness.data(), brightness.data()) != MP_SUCCESS)
        return;
    // The exponent runs from 1.6 down to 0.6: a variation of 200 becomes 6 at intensity 0, but
    // 2028 at 1.
    for (size_t i = 0; i < tones.size(); ++i)
        tones[i] = uint16_t(std::pow(float(i) / 65535, 1.6f - intensity) * 65535);

    // 245 of 256 at intensity 0; at 1 it is 256, and nothing of the picture is left.
    const int share = int((0.04 * intensity + 0.96) * 256); // the rest shows where in the picture one is
    const auto rowAt = [&](int y) { return &brightness[size_t(std::clamp(y, 0, height - 1)) * w]; };
    forEachRow(width, height, [&](int y) {
        const size_t row = size_t(y) * w;
        measureVariation(rowAt(y - 1), rowAt(y), rowAt(y + 1), width, &variation[row]);
        for (size_t i = row; i < row + w; ++i)
            for (size_t c = 3 * i; c < 3 * i + 3; ++c)
                picture[c] = uint16_t((picture[c] * (256 - share) + tones[variation[i]] * share) >> 8);
    });
    stretchToBlackAndWhite(width, height, picture);
} catch (const std::bad_alloc&) {
}
