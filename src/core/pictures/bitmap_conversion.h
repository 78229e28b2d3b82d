#pragma once

// The one place that knows the pixel formats of picture files: bitmaps of the image-file library, whose rows run
// from bottom to top, become pictures of the core and go back again.
//
// All return MP_SUCCESS; or a code, and nothing was written: MP_ZEROPOINTER without a picture or for a bitmap
// without pixels, MP_NORESOLUTION for a bitmap of another size or type.

#include <cstdint>

struct FIBITMAP;

// Any of: up to 32 bits, also with a palette; 16-bit grey, RGB and RGBA, float grey, RGB and RGBA. An 8-bit value
// counts 256 times as much. Of a float picture the darkest value becomes 0 and the brightest 65535, through the
// display gamma and the more bent the wider the range is; its negative values are 0 afterwards, also in the bitmap.
int convertBitmapToRGB16(int width, int height, FIBITMAP* bitmap, uint16_t* picture);

// The same for one kind only.
int MP_convertBitmap24ToRGB16(int width, int height, FIBITMAP* bitmap, uint16_t* picture); // also with alpha
int MP_convertBitmap48ToRGB16(int width, int height, FIBITMAP* bitmap, uint16_t* picture);
int MP_convertBitmapFloatToRGB16(int width, int height, FIBITMAP* bitmap, uint16_t* picture);

// Into a bitmap of the same size, for saving: 24 bits (the high bytes), 48 bits, and float RGB in linear light.
int MP_convertRGB16ToBitmap24(int width, int height, FIBITMAP* bitmap, const uint16_t* picture);
int MP_convertRGB16ToBitmap48(int width, int height, FIBITMAP* bitmap, const uint16_t* picture);
int MP_convertRGB16ToBitmapFloat(int width, int height, FIBITMAP* bitmap, const uint16_t* picture);

// Adds a frame to the sum of a stack: width x height x 3 values.
int MP_accumulateFrames(int width, int height, int32_t* sum, const uint16_t* frame);
