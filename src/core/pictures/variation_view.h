#pragma once

#include <cstdint>

// Turns the picture into a grey map of where the brightness of `source` changes: dust that the eye misses in a sky
// stands out as rings. The intensity is 0..1. Without memory the picture stays.
void MP_StencilShowVariation(float intensity, int width, int height, const uint16_t* source, uint16_t* picture);
