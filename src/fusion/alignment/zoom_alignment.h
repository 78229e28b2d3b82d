#pragma once

#include "fusion/alignment/alignment_frame.h"

// Zooms a photo about a point, and shifts it, so that it lies on the master. A photo with another focus shows a
// little more or less of the scene.
AlignOutcome MP_alignZoom(const AlignJob& job);

CompareMaps MP_compareLevelMapsZoomed;
