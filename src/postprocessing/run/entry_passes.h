#pragma once

// What a run does for one entry of a chain. Some operators work better in several passes.

#include "postprocessing/chain/chain_entry.h"
#include "postprocessing/run/chain_step.h"

// `params` comes with everything but the controls. Previews make do with one pass where full runs denoise in more.
std::vector<StepCall> entryPasses(const SPPOperator& entry, MP_Params params, ProgressShare progress, bool preview);
