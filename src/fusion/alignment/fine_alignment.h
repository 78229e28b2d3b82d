#pragma once

#include "fusion/alignment/alignment_frame.h"
#include "fusion/alignment/picture_fit.h"

// Aligning by a zoom or a turn: `search` returns the best place it knows, or one without zoom and turn when it
// found nothing. Its steps are coarser than a pixel at the picture's edge, so the result is adjusted by `moves`
// until the two blurred level maps lie on one another to a fraction of a pixel.
AlignOutcome alignPlaced(const AlignJob& job, Moves moves,
                         const std::function<Placement(const uint8_t* levels)>& search);
