/*
 * Halves a picture's sides until they fit the limits, and searches for a preview size within a
 * number of megapixels. The last reduction stays in a shared setting, which small pictures leave
 * untouched.
 */
#include "core/pictures/picture_sizes.h"

#include "core/optional_result.h"
#include "core/setting.h"
#include "core/settings.h"

#include <algorithm>
#include <cmath>

static Setting<int> imageReduction = 1;

void MP_UI_LimitImageSize(int width, int height, int* limitedWidth, int* limitedHeight)
{
    const bool isPicture = width >= 200 || height >= 200; // not a thumbnail, which says nothing about the picture
    int reduction = 1;
    // Both sides are halved together, rounding down: 40000 x 3001 becomes 20000 x 1500 with a
    // reduction of 2.
    while (width > 32767 || height > 32767 || int64_t(width) * height > int64_t(maxImagePixels)) {
        width /= 2;
        height /= 2;
        reduction *= 2;
    }
    if (isPicture)
        imageReduction = reduction;
    *limitedWidth = width;
    *limitedHeight = height;
}

void MP_UI_CalcPreviewSize(float width, float height, float megapixels, float* previewWidth, float* previewHeight,
                           float* scale)
{
    float w = width, h = height;
    // Each try scales the full size anew, by a thousandth less. The search ends near 0.02 even if
    // the result is still too large.
    for (float s = 1; w * h > megapixels * 1'000'000 && s >= 0.02f; s -= 0.001f) {
        w = width * s;
        h = height * s;
    }
    const float ratio = width > 0 ? w / width : 1;
    *previewWidth = std::trunc(w);
    *previewHeight = std::trunc(h);
    tell(scale, ratio);
    MP_UI_SetPreviewScalingFactor(ratio);
}

float MP_calcScalingFactor(int width, int height, int targetWidth, int targetHeight)
{
    return float(std::max(targetWidth, targetHeight)) / float(std::max({width, height, 1}));
}

int MP_UI_GetImageReduction()
{
    return imageReduction;
}

void resetImageReduction()
{
    imageReduction = 1;
}
