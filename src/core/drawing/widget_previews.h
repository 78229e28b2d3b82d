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

// The area under x to this power, for x from 0 to 1, each column in the grey of its x.
int MP_UI_drawPowerCurve(uint32_t* pixels, int width, int height, int stride, float power);

// The colours that the program itself can have: muted hues from left to right, fading to grey downwards. Returns
// the colour 0xRRGGBB under the marker, which stands at shares of width and height; a middle grey when there is
// none.
int MP_UI_drawStyleColorField(uint32_t* pixels, int width, int height, int stride, float markerX, float markerY,
                              int light);
// Where that field comes nearest to a colour, among the points of a grid.
void MP_UI_findStyleColorPosition(int gridWidth, int gridHeight, int colour, int light, float* x, float* y);
