#pragma once

// The look of a film: its colours, gradation, sharpness and grain.

#include "postprocessing/chain/chain_step.h"
#include "postprocessing/chain/finishing_settings.h"

std::vector<ChainStep> filmLook(const FinishingSettings& settings, float scaling);
