#pragma once

// Box blurs. n is the radius of one pass, the window has 2n samples: n - 1 before a pixel, n after it, so each pass
// moves the content by half a pixel. All return 0, or -1 without memory, and then the destination is untouched.

#include "core/params.h"

// With the radius of all passes together in row 0 of the record and the number of passes in row 1.
int MP_boxBlurPlaneS16(int width, int height, const int16_t* src, int16_t* dst, int bppIn, int bppOut,
                       const MP_Params* params);
int MP_boxBlurPlaneS16Wrapped(int width, int height, const int16_t* src, int16_t* dst, int bppIn, int bppOut,
                              const MP_Params* params);
int MP_boxBlurPlaneU16(int width, int height, const uint16_t* src, uint16_t* dst, int bppIn, int bppOut,
                       const MP_Params* params);

int MP_boxBlurPlaneS16Parallel(int radius, int passes, int width, int height, const int16_t* src, int16_t* dst,
                               int bppIn = 2, int bppOut = 2);
int MP_boxBlurPlaneU16Parallel(int radius, int passes, int width, int height, const uint16_t* src, uint16_t* dst,
                               int bppIn = 2, int bppOut = 2);
int MP_boxBlurRGB16Parallel(int radius, int passes, int width, int height, const uint16_t* src, uint16_t* dst,
                            int bppIn = 6, int bppOut = 6);
int MP_boxBlurVector16Parallel(int radius, int passes, int width, int height, const uint16_t* src, uint16_t* dst,
                               int bppIn = 6, int bppOut = 6); // first and third channel only
int MP_boxBlurPlaneF32(int radius, int passes, int width, int height, const float* src, float* dst, int bppIn = 4,
                       int bppOut = 4);
int MP_boxBlurFloatRGBParallel(int radius, int passes, int width, int height, const float* src, float* dst,
                               int bppIn = 12, int bppOut = 12);

// The columns go on at the other edge; the sky doesn't meet the ground.
int boxBlurPanorama(int radius, int passes, int width, int height, const int16_t* src, int16_t* dst);
int boxBlurPanorama(int radius, int passes, int width, int height, const uint16_t* src, uint16_t* dst,
                    int channels); // 1 or 3
