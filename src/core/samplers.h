#pragma once

// Reads pictures between their pixels. Positions are in pixels, with the centres at whole numbers; weights have 14
// bits. "Seemless" samplers take the picture as one tile of an endless pattern, the others repeat its edge.

#include "core/params.h"

// 16-bit pictures
void MP_tex2D16intBilinear(float x, float y, int w, int h, const uint16_t* image, float* r, float* g, float* b);
void MP_tex2D16intBilinearInt(float x, float y, int w, int h, const uint16_t* image, int* r, int* g, int* b);
void MP_tex2D16intBilinearShort(float x, float y, int w, int h, const uint16_t* image, uint16_t* r, uint16_t* g,
                                uint16_t* b);
int MP_tex2D16intBilinearChannel(float x, float y, int w, int h, const uint16_t* image);   // green
void MP_tex2D16intPoint(float x, float y, int w, int h, const uint16_t* image, int* r, int* g, int* b);
void MP_tex2D16intSeemless(float x, float y, int w, int h, const uint16_t* image, float* r, float* g, float* b);
void MP_tex2D16intBilinearSeemless(float x, float y, int w, int h, const uint16_t* image, float* r, float* g, float* b);
void MP_tex2D16intBilinearSeemlessInt(float x, float y, int w, int h, const uint16_t* image, int* r, int* g, int* b);
float MP_tex2D16intBilinearSeemlessChannel(float x, float y, int w, int h, const uint16_t* image);   // green

// 8-bit textures; a value counts 256 times as much
void MP_tex2D8intBilinear(float x, float y, int w, int h, const uint8_t* image, float* r, float* g, float* b);
void MP_tex2D8intBilinear2(float x, float y, int w, int h, const uint8_t* image, float* r, float* g);
int MP_tex2D8intBilinearChannel(float x, float y, int w, int h, const uint8_t* image);   // green
void MP_tex2D8intPoint(float x, float y, int w, int h, const uint8_t* image, int* r, int* g, int* b);
void MP_tex2D8intBilinearSeemless(float x, float y, int w, int h, const uint8_t* image, float* r, float* g, float* b);
float MP_tex2D8intBilinearSeemlessChannel(float x, float y, int w, int h, const uint8_t* image);   // green
void MP_tex2D8intBilinearSeemlessPair(float x, float y, int w, int h, const uint8_t* first, const uint8_t* second,
                                      float* r, float* g, float* b, float* secondRedAndBlue);

// With the interpolation that the user chose (MP_zoomTable). The row samplers read at (x0 + i * step, y).
void MP_sampleRowZoomTable(float x0, float step, float y, int w, int h, const uint16_t* src, uint16_t* dst);
void MP_sampleRowZoomTableInside(float x0, float step, float y, int w, int h, const uint16_t* src, uint16_t* dst);
void MP_samplePixelZoomTable(float x, float y, int w, int h, const uint16_t* src, uint16_t* dst);
