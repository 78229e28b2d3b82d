#pragma once

// Velvet behind an insect, paper under a ring: much of such a photo is plain ground. Bands that hold equal shares
// of the pixels then run through the ground's noise, in which no two photos agree. So photos before a plain ground
// have a level map of their own: the whole ground is one band, and the others tell apart what stands out from it.

#include <cstdint>

// How much of the photo (0..1) stands out from its plain ground; 0 if it has none, or shows nothing else.
double shareBeforePlainGround(const uint16_t* image, int w, int h);

// Blurred like the map by which other photos are compared. `temp` is a second map; its content is lost.
void calcGroundLevelMap(const uint16_t* image, int w, int h, uint8_t* map, uint8_t* temp);
