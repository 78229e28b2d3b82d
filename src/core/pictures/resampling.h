#pragma once

// Scales a rectangle of a picture to any size. Equal sizes are copied; a reduction to half or less in both
// directions takes the mean of the pixels that fall together; everything else is read between the pixels.
//
// dstStride is the length of a destination row and srcW that of a source row, in pixels. The rectangle x0, y0
// (first pixel) to x1, y1 (behind the last) may be fractional. Where it leaves the source the edge repeats; a mean
// without any pixel is black. All return MP_SUCCESS, or a code when nothing was written. The serial and the
// parallel form give the same pixels.

#include <cstdint>

int MP_UI_zoomPreviewPicture(float dstW, float dstH, float dstStride, float srcW, float srcH, float x0, float y0,
                             float x1, float y1, const uint16_t* src, uint16_t* dst); // on the caller's thread
int MP_resampleRectParallel(float dstW, float dstH, float dstStride, float srcW, float srcH, float x0, float y0,
                            float x1, float y1, const uint16_t* src, uint16_t* dst);

// The whole picture in another size, on all threads
int resizePicture(int srcW, int srcH, const uint16_t* src, int dstW, int dstH, uint16_t* dst);

// One value a pixel, always read between the pixels.
int MP_resamplePlaneParallel(float dstW, float dstH, float dstStride, float srcW, float srcH, float x0, float y0,
                             float x1, float y1, const uint16_t* src, uint16_t* dst);
