#pragma once

#include "core/params.h"

// Turns a photo about a point, and shifts it, so that it lies on the master; results and arguments as for
// MP_alignZoom.
int MP_alignRotate(int pass, void* scratch, const uint16_t* master, uint16_t* image, int w, int h,
                   int interpolation, float quality, float, float, float* startScore, float* endScore, int* left,
                   int* top, int* right, int* bottom, const uint8_t* reference);

// Share of samples in which the photo's map, turned clockwise by `angle` radians about (cx, cy), equals the
// reference. Below `threshold` the search may end early with less.
float MP_compareLevelMapsRotated(const uint8_t* reference, const uint8_t* map, int w, int h, float angle, float cx,
                                 float cy, float threshold);
