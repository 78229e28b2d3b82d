/*
 * Finds by bisection the exposure at which a preview reaches a wanted mean luminance, then applies
 * that one curve to photo and preview alike. The search works on a shrunken copy, and the pictures
 * are written only after it has succeeded, so a failed allocation there leaves both untouched.
 */
#include "fusion/alignment/brightness_search.h"

#include "core/exposure_curve.h"
#include "core/pictures/image_statistics.h"
#include "core/pictures/resampling.h"
#include "core/row_bands.h"
#include "core/scratch.h"

#include <algorithm>
#include <cmath>

namespace {

// Halves the range of exposures seven times, measured on a small copy of the preview.
float findExposure(int previewW, int previewH, float current, float target, const uint16_t* preview)
{
    const int w = std::max(2, previewW / 4), h = std::max(2, previewH / 4);
    const size_t values = size_t(w) * h * 3;
    const Scratch<uint16_t> small(values), exposed(values);
    if (MP_UI_zoomPreviewPicture(ZoomArea::whole(w, h, previewW, previewH), preview, small.data()) != MP_SUCCESS)
        throw std::bad_alloc();

    const int direction = current < target ? 1 : -1;
    float exposure = exposureAsLoaded, closest = current, luminance = current;
    int distance = 64; // from the exposure as loaded, in steps of 1/128
    // Steps of 32, 16, ... 1, 0 follow the first try at 64, so `distance` stays within 1..127 and
    // there are at most seven tries. Brightening that overshoots at 64 (+0.5) goes on at 32
    // (+0.25). When `current` is within 0.001 of the target, nothing is tried.
    for (int step = 32; std::abs(luminance - target) > 0.001f; step /= 2) {
        const float tried = exposureAsLoaded + direction * distance / 128.f;
        ExposureCurve(exposureAsLoaded, tried).apply(small.data(), exposed.data(), values);
        luminance = MP_getAverageLuminanceFull(float(w), float(h), exposed.data());
        // The last try need not be the nearest, so the closest one is kept.
        if (std::abs(luminance - target) < std::abs(closest - target)) {
            closest = luminance;
            exposure = tried;
        }
        // Half of 0 is 0: without this the loop could go on for ever.
        if (step == 0)
            break;
        distance += luminance >= target ? -direction * step : direction * step;
    }
    return exposure;
}

} // namespace

int MP_findReExposureFactor(int w, int h, int previewW, int previewH, float current, float target, uint16_t* image,
                            const uint16_t*, uint16_t* preview)
try {
    if (!image || !preview)
        return MP_ZEROPOINTER;
    if (w < 1 || h < 1 || previewW < 1 || previewH < 1)
        return MP_NORESOLUTION;
    const ExposureCurve curve(exposureAsLoaded, findExposure(previewW, previewH, current, target, preview));
    const auto expose = [&](uint16_t* picture, int width, int height) {
        forEachRow(width, height, [&](int y) {
            uint16_t* const row = picture + ptrdiff_t(y) * width * 3;
            curve.apply(row, row, size_t(width) * 3);
        });
    };
    if (!curve.isNeutral()) {
        expose(image, w, h);
        expose(preview, previewW, previewH);
    }
    return MP_SUCCESS;
} catch (const std::bad_alloc&) {
    return MP_OUTOFMEMORY;
}
