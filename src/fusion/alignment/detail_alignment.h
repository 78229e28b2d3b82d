#pragma once

#include "core/params.h"

// Bends a photo so that its details lie on those of the master, for scenes that look different from photo to photo:
// leaves in the wind, a hand-held camera close to its subject. Results as in AlignResult.
//
// One control point every `spacing` pixels is matched on its own. `quality` (0..1) says how large its surroundings
// are, `radius` how far it may move, `acceptance` which share of the surroundings has to agree.
int MP_alignDetail(void* scratch, const uint16_t* master, uint16_t* image, int w, int h, int interpolation,
                   float quality, float radius, int spacing, float acceptance, float* startScore, float* endScore,
                   const uint8_t* reference);

// The same for the finest details.
int MP_alignMicroDetail(void* scratch, const uint16_t* master, uint16_t* image, int w, int h, int interpolation,
                        float* startScore, float* endScore, const uint8_t* reference);
