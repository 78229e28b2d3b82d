#pragma once

#include "fusion/alignment/alignment_frame.h"
#include "fusion/alignment/placement.h"

// The searches try steps that are coarser than a pixel at the picture's edge. This adjusts their result until the
// two blurred level maps lie on one another to a fraction of a pixel: shift and zoom of a zoomed photo, shift and
// turn of a turned one. Where the maps don't tell more, the search's result is returned.
enum class Adjust { Shift, Zoom, Turn };
Placement fineAligned(const uint8_t* reference, const uint8_t* levels, const Placement& found, Adjust what);

// Aligning by a zoom or a turn: `search` returns the best place it knows, or one without zoom and turn when it
// found nothing.
AlignOutcome alignPlaced(const AlignJob& job, Adjust what,
                         const std::function<Placement(const uint8_t* levels)>& search);

// Adjusts a photo to the light of its master, both before a plain ground. That needs neither a search nor level
// maps.
AlignOutcome alignByLight(const AlignJob& job, const uint16_t* master, Adjust what);
