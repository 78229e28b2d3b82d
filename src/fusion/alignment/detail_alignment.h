#pragma once

#include "fusion/alignment/alignment_frame.h"

// Bends a photo so that its details lie on those of the master, for scenes that look different from photo to photo:
// leaves in the wind, a hand-held camera close to its subject.
//
// One control point every `spacing` pixels is matched on its own; `acceptance` is the share of its surroundings
// that has to agree.
AlignOutcome MP_alignDetail(const AlignJob& job, int spacing = 64, float acceptance = 0.9f);

// The same for the finest details, whatever the job says of quality and radius.
AlignOutcome MP_alignMicroDetail(const AlignJob& job);
