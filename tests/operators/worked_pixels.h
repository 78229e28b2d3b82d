#pragma once

// A few pixels of what an operator makes of testPhoto(160, 120), worked out apart from the program. The photo
// counts as a preview of scale 0.8, the luminance weighs red, green and blue 0.299, 0.587 and 0.114, and the depth
// map is testDepthMap(160, 120). All other settings are those of a fresh core.

#include "support/test_pictures.h"

struct WorkedPixels
{
    const char* name; // without MP_calcPixel
    Rows controls;    // the rows before blend mode and shapes; each off its default and unlike the others

    struct Pixel
    {
        int x, y;
        int red, green, blue;
    };
    std::vector<Pixel> pixels;
    int tolerance = 2; // units of 65535

    // These slots hold randomPicture(width, height, slot), or its high bytes, however the library would draw them.
    struct Textures
    {
        int firstSlot, width, height, bits;
        int count = 1;
    };
    std::vector<Textures> textures = {};
};

void checkWorkedPixels(const std::vector<WorkedPixels>& table);
