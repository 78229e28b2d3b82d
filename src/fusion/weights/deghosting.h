#pragma once

// Removes what moved between the photos of a series. Each photo is compared with the best one; where the two
// disagree about dark and bright, the photo loses weight, so that the moving thing is taken from the best photo
// alone.

#include "fusion/weights/ghost_maps.h"

#include <cstdint>

// Compares a photo's preview with the map of the best photo, made as MP_UI_GetDeGhostLocal says, and paints
// negative weights into both manual maps of the photo. 1 when something was painted, 0 when nothing was, -1 without
// memory.
int MP_calcDeGhostWeights(int previewWidth, int previewHeight, int fullWidth, int fullHeight,
                          const uint16_t* previewImage, const uint8_t* reference, int16_t* previewMap,
                          int16_t* fullMap, float sharpness);
