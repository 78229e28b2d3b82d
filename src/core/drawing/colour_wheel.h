#pragma once

// The disc on which users pick a colour: the hue is the direction, red on top; outwards a colour gains saturation
// and loses brightness. Positions and channels are 0..1, the disc touches the four edges.

void MP_UI_wheelToRGB(float x, float y, float* red, float* green, float* blue); // black outside the disc
void MP_UI_rgbToWheel(float red, float green, float blue, float* x, float* y);  // the closest colour there is
