#pragma once

// Small pictures that show in a settings window what a slider does. Each fills width x height pixels 0xAARRGGBB,
// whose rows lie `stride` pixels apart, and answers MP_ZEROPOINTER when there are none.

#include <cstdint>

// The shape of the neighbourhood that operators look at: 1 an ellipse, 2 a diamond, towards 0 the whole rectangle.
int MP_UI_drawKernelShape(uint32_t* pixels, int width, int height, int stride, float exponent);

// The colour wheel, and the grey that luminance weights make of it.
int MP_UI_drawHueSaturationPlane(uint32_t* pixels, int width, int height, int stride);
int MP_UI_drawLuminancePlane(uint32_t* pixels, int width, int height, int stride, float red, float green,
                             float blue);

// The colours of light from one temperature to another, with a mark at a share of the width (none when negative).
// Returns the temperature at the mark, -2 without pixels.
float MP_UI_drawTemperatureStrip(uint32_t* pixels, int width, int height, int stride, float kelvinLeft,
                                 float kelvinRight, float mark);
