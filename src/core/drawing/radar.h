#pragma once

// The radar of the post-processing dock: a small part of the picture before and after the chain. Both functions
// fill display pixels and answer MP_SUCCESS, or MP_ZEROPOINTER when there are none.

#include <cstdint>

enum RadarMode { RadarShowsAfter, RadarShowsDifference };

// The pixels around (cx, cy), 0..1, unscaled. Its left half shows `before`, the right one what `mode`
// says. `highlight` adds a dashed border. Below 2 pixels it is background only.
int MP_UI_renderSplitThumbnail(uint32_t* dst, int width, int height, int stride, float cx, float cy, int srcW,
                               int srcH, const uint16_t* before, const uint16_t* after, int mode, int highlight);
int MP_UI_fillThumbnailBackground(uint32_t* dst, int width, int height, int stride); // the radar without a picture
