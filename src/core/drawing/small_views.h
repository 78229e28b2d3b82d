#pragma once

// A frame of the sequence player, the radar of the post-processing dock, and the shadow of a subtitle. The
// renderers fill display pixels and answer MP_SUCCESS, or MP_ZEROPOINTER when a buffer is missing.

#include <cstdint>

enum WeightDisplay { WeightsAsTransparency, WeightsAsBrightness, WeightsBothWays };

// Photo A faded into photo B by `blend` (with `blendOn` other than 1: the nearer of the two), showing its weights
// by the share `overlay`. `mode` is a WeightDisplay; both ways means transparency left, brightness right.
int MP_UI_renderSequenceFrame(int srcW, int srcH, const uint16_t* imageA, const uint16_t* weightA,
                              const int16_t* manualA, const uint16_t* imageB, const uint16_t* weightB,
                              const int16_t* manualB, int dstW, int dstH, uint32_t* dst, float blend, float overlay,
                              int mode, int blendOn);

enum RadarMode { RadarShowsAfter, RadarShowsDifference };

// The radar: the pixels around (cx, cy), 0..1, unscaled. Its left half shows `before`, the right one what `mode`
// says. `highlight` adds a dashed border. Below 2 pixels it is background only.
int MP_UI_renderSplitThumbnail(uint32_t* dst, int width, int height, int stride, float cx, float cy, int srcW,
                               int srcH, const uint16_t* before, const uint16_t* after, int mode, int highlight);
int MP_UI_fillThumbnailBackground(uint32_t* dst, int width, int height, int stride); // the radar without a picture

// Darkens a 16-bit picture around text. `mask` is a 16-bit RGB picture of the text and lies at (areaL, areaT). The
// text's box and the area, beyond which nothing changes, are in pixels of `image`; right and bottom are exclusive.
void MP_UI_paintTextShadow(uint16_t* image, const uint16_t* mask, int imageW, int maskW, int maskH, int textL,
                           int textR, int textT, int textB, int areaL, int areaR, int areaT, int areaB);
