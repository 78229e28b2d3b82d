#pragma once

#include <cstdint>

// The brush of weight_brush.h as it is shown at the mouse: width x height pixels 0xAARRGGBB, valid until the next
// call with other values. Null below 2 x 2 pixels. For the thread of the windows.
const uint32_t* MP_UI_calcBrushCursor(int width, int height, int red, int green, int blue, float opacity);
