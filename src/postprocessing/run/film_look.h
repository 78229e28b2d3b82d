#pragma once

// The look of a film: its colours, gradation, sharpness and grain.

#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/run/chain_step.h"

std::vector<ChainStep> filmLook(const FinishingSettings& settings, float scaling);
