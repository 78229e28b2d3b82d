#pragma once

// A frame of the sequence player. It fills display pixels and answers MP_SUCCESS, or MP_ZEROPOINTER when a buffer
// is missing.

#include <cstdint>

enum WeightDisplay { WeightsAsTransparency, WeightsAsBrightness, WeightsBothWays };

// Photo A faded into photo B by `blend` (with `blendOn` other than 1: the nearer of the two), showing its weights
// by the share `overlay`. `mode` is a WeightDisplay; both ways means transparency left, brightness right.
int MP_UI_renderSequenceFrame(int srcW, int srcH, const uint16_t* imageA, const uint16_t* weightA,
                              const int16_t* manualA, const uint16_t* imageB, const uint16_t* weightB,
                              const int16_t* manualB, int dstW, int dstH, uint32_t* dst, float blend, float overlay,
                              int mode, int blendOn);
