#pragma once

#include "fusion/alignment/alignment_frame.h"

// Moves a photo by whole pixels so that it lies on the master. The covered part is not cut at the picture's edges.
AlignOutcome MP_alignShift(const AlignJob& job);

// How far it looks, in pixels to each side.
int largestShift(int w, int h, float radius);
