#pragma once

#include "core/params.h"

// Zooms a photo about a point, and shifts it, so that it lies on the master; results as in AlignResult. A photo
// with another focus shows a little more or less of the scene. The rectangle is the part of the picture that the
// photo then covers; it is written only when the photo was moved.
int MP_alignZoom(int pass, void* scratch, const uint16_t* master, uint16_t* image, int w, int h, int interpolation,
                 float quality, float, float, float* startScore, float* endScore, int* left, int* top, int* right,
                 int* bottom, const uint8_t* reference);

// Share of samples in which the photo's map, zoomed about (cx, cy), equals the reference. Below `threshold` the
// search may end early with less.
float MP_compareLevelMapsZoomed(const uint8_t* reference, const uint8_t* map, int w, int h, float zoom, float cx,
                                float cy, float threshold);
