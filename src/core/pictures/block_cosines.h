#pragma once

// The discrete cosine transform of a picture's blocks of 8 x 8 pixels, as JPEG has it, but with 16 bits. A
// coefficient c is stored as c + 32767.

#include <cstdint>

// From R, G, B to one plane a channel, and back. Pixels beside the full blocks are copied. `grouped`: the
// coefficients of one frequency stand side by side, not those of one block.
void encodeCosines(const uint16_t* picture, uint16_t* planes, int width, int height, bool grouped);
void decodeCosines(const uint16_t* planes, uint16_t* picture, int width, int height, bool grouped);

// The transform of one plane. Only full blocks are written.
void MP_forwardBlockDCT(const uint16_t* plane, uint16_t* coefficients, int width, int height);
void MP_inverseBlockDCT(const uint16_t* coefficients, uint16_t* plane, int width, int height);
