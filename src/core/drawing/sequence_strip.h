#pragma once

// A series as a strip of film: thumbnails side by side, each of the photo that is shown at that time, between two
// rows of holes.

#include <cstdint>

// `frames` are 16-bit pictures of one size; with `blend` a thumbnail is faded between the two nearest. Fills
// stripW x stripH display pixels and answers MP_SUCCESS, or a code when nothing was drawn.
int MP_UI_drawSequenceStrip(int srcW, int srcH, int stripW, int stripH, int frameCount,
                            const uint16_t* const* frames, uint32_t* dst, int blend);
