#pragma once

#include <cstdint>

// Darkens a 16-bit picture around text. `mask` is a 16-bit RGB picture of the text and lies at (areaL, areaT). The
// text's box and the area, beyond which nothing changes, are in pixels of `image`; right and bottom are exclusive.
void MP_UI_paintTextShadow(uint16_t* image, const uint16_t* mask, int imageW, int maskW, int maskH, int textL,
                           int textR, int textT, int textB, int areaL, int areaR, int areaT, int areaB);
