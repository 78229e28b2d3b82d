#pragma once

// The colour spaces into which photos can be converted while they are loaded. Matrices are 3 x 3, row by row.

enum { ColourSpaceCount = 16 }; // in the order of the import dialog; 0 is sRGB, which photos come in

void rgbToXyz(int space, float matrix[9]);
void xyzToRgb(int space, float matrix[9]);
