#pragma once

// What de-ghosting compares: for each pixel of a photo whether it is dark or bright, whatever the exposure was.

#include <cstdint>

namespace GhostMap {
enum Code : uint8_t { Dark, Bright, Undecided }; // pixels in between say nothing
}

// Dark and bright by the median of the whole picture, or of each pixel's surroundings. `lower` and `upper` receive
// the thresholds as shares of the brightness range; each may be null.
void MP_calcDeGhostMTB(const uint16_t* image, uint8_t* map, int width, int height, float* lower, float* upper);
void MP_calcDeGhostLevelMap(const uint16_t* image, uint8_t* map, int width, int height, float* lower, float* upper);
