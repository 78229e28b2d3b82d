#pragma once

#include "core/params.h"

// Re-exposes a photo and its preview so that their mean luminance comes as close as possible to `target`; `current`
// is that of the preview now. 0, or an error code when nothing was changed.
int MP_findReExposureFactor(int w, int h, int previewW, int previewH, float current, float target, uint16_t* image,
                            const uint16_t*, uint16_t* preview);
