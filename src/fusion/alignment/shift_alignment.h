#pragma once

#include "core/params.h"

// Moves a photo by whole pixels so that it lies on the master; results as in AlignResult. `radius` scales the
// largest shift. The rectangle is the part of the picture that the moved photo covers, not cut at the picture's
// edges.
int MP_alignShift(void* scratch, const uint16_t* master, uint16_t* image, int w, int h, float quality, float radius,
                  float* startScore, float* endScore, int* left, int* top, int* right, int* bottom,
                  const uint8_t* reference);
