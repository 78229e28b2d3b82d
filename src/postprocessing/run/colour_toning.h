#pragma once

// Tints the finished picture like an old print, in one colour or in a colour and its complement.

#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/run/chain_step.h"

// The colour of a hue 0..1 and the one opposite. Every pointer may be null.
void getColorTonePair(float hue, float* red, float* green, float* blue, float* oppositeRed, float* oppositeGreen,
                      float* oppositeBlue);
// A colour of length 1 between grey (0) and its full tone (1). The results may be the arguments; pointers may be
// null.
void powerNormalizeColor(float red, float green, float blue, float saturation, float* newRed, float* newGreen,
                         float* newBlue);

std::vector<ChainStep> colourToning(const FinishingSettings& settings, float scaling);
