#pragma once

// Prepares the pictures of the project cache for the zlib compression that follows: similar values come to stand
// side by side, so that the files get small. The picture keeps its size and is changed in place.

#include <cstdint>

// The steps. Which of them are applied is stored with the project.
enum CacheCoding : int {
    SplitBytes = 1,        // low bytes first, then the high bytes, one plane a channel; exact
    HalvedDifferences = 2, // each value as its difference to the left neighbour; loses the lowest bit
    BlockCosines = 4,      // cosine transform of the full 8 x 8 blocks, one plane a channel
    GroupedCosines = 8     // the same, with the coefficients of one frequency side by side
};

// Both return MP_SUCCESS, or a code when nothing was changed. Decoding what was encoded with the same steps gives
// the picture that a later reader of the file gets.
int MP_encodeBlockDCT(uint16_t* picture, int width, int height, int steps);
int MP_decodeBlockDCT(uint16_t* picture, int width, int height, int steps);
