#pragma once

// From an image file to its pixels.

#include "model/exposure.h"

// Null when the file can't be read. Photos that know how the camera was held come upright; `autoRotate` covers
// those files that are not turned anyway. `previewLuminance` receives the brightness of the picture that the camera
// stored in a RAW file, or -1.
Bitmap LoadImageToFiBitmap(const QString& path, bool autoRotate, float* previewLuminance);
