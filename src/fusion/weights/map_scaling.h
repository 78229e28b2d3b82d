#pragma once

#include <cstdint>

// Scales the rectangle x0, y0 (first pixel) to x1, y1 (behind the last) of a signed map: each value is the mean of
// the source pixels around its place, 0 where there are none.
void MP_scaleMapRect(float dstWidth, float dstHeight, float dstStride, float srcWidth, float srcHeight, float x0,
                     float y0, float x1, float y1, const int16_t* src, int16_t* dst);
