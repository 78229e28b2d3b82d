#pragma once

// The optimizers judge a picture by a few measures and improve it accordingly.

#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/run/chain_step.h"

// `scaling`: the picture's size relative to the original.
std::vector<ChainStep> denoiseOptimizer(const FinishingSettings& settings, float scaling);
std::vector<ChainStep> otherOptimizers(const FinishingSettings& settings, float scaling);
