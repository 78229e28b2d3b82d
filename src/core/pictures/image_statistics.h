#pragma once

// Means and extremes of whole pictures. Every out-pointer may be null.

#include "core/luminance_weights.h"

#include <cstdint>

// Mean luminance 0..1; 0 without a picture.
float averageLuminance(const uint16_t* picture, int width, int height,
                       const LuminanceWeights& weights);                              // every 4th pixel
float MP_UI_GetAverageLuminance(float width, float height, const uint16_t* picture);  // the same
float MP_getAverageLuminanceFull(float width, float height, const uint16_t* picture); // all pixels

void MP_getMinMaxLuminance(float width, float height, const uint16_t* picture, float* min, float* max);
void MP_calcMeanColor(float width, float height, const uint16_t* picture, float* red, float* green, float* blue);

// Mean colour along the edges of a picture on the screen: a frame in this colour goes with it.
void MP_UI_GetBorderMeanColor(int width, int height, const uint32_t* argb, uint8_t* red, uint8_t* green,
                              uint8_t* blue);
