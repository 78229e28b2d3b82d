#pragma once

#include <cstdint>

// Turns a picture about a centre, given as shares of its width and height. An angle of 0.5 leaves it as it is, 1
// more is a whole turn; a twist of 0.5 is none, 0 turns by 0.005 radians for every pixel of distance; zoom 0 keeps
// the size. What lies outside is black, or with `wrap` the picture again. `src` and `dst` may be the same.
//
// MP_SUCCESS, or a code when nothing was written.
int MP_rotateTwirlParallel(int width, int height, const uint16_t* src, uint16_t* dst, float angle, float twist,
                           float zoom, float centerX, float centerY, int wrap);
