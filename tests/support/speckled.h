#pragma once

#include "support/test_pictures.h"

// Nine by three pixels of a brown with some noise, for values that were worked out for the pixel in the middle,
// (31800, 22600, 16700).
inline Picture speckled()
{
    Picture picture = uniformPicture(9, 3, 30000, 22000, 14000);
    for (int i = 0; i < 27; ++i)
        for (int c = 0; c < 3; ++c)
            picture.pixels[size_t(3 * i + c)] += uint16_t((7 * i * i + 3 * c * i + c) % 11 * 300);
    return picture;
}
inline constexpr size_t middleOfSpeckled = 13;
