#pragma once

#include "fusion/alignment/alignment_frame.h"

// Turns a photo about a point, and shifts it, so that it lies on the master.
AlignOutcome MP_alignRotate(const AlignJob& job);

CompareMaps MP_compareLevelMapsRotated; // the amount is an angle in radians, clockwise
