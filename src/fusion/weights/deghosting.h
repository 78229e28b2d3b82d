#pragma once

// Removes what moved between the photos of a series. Each photo is compared with the best one; where the two
// disagree about dark and bright, the photo loses weight, so that the moving thing is taken from the best photo
// alone.
//
// A brightness map holds 0 for dark, 1 for bright and 2 for pixels in between, which say nothing.

#include <cstdint>

// Dark and bright by the median of the whole picture, or of each pixel's surroundings. `lower` and `upper` receive
// the thresholds as shares of the brightness range; each may be null.
void MP_calcDeGhostMTB(const uint16_t* image, uint8_t* map, int width, int height, float* lower, float* upper);
void MP_calcDeGhostLevelMap(const uint16_t* image, uint8_t* map, int width, int height, float* lower, float* upper);

// Compares a photo's preview with the map of the best photo, made as MP_UI_GetDeGhostLocal says, and paints
// negative weights into both manual maps of the photo. 1 when something was painted, 0 when nothing was, -1 without
// memory.
int MP_calcDeGhostWeights(int previewWidth, int previewHeight, int fullWidth, int fullHeight,
                          const uint16_t* previewImage, const uint8_t* reference, int16_t* previewMap,
                          int16_t* fullMap, float sharpness);
