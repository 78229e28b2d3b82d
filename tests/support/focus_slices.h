#pragma once

// A focus series small enough for tests: a sharp picture, and photos of it of which each is sharp in one horizontal
// band and blurred elsewhere. The first photo is sharp at the top.

#include "sample_series/scene.h"

struct FocusSlices
{
    Picture sharp;
    std::vector<Picture> photos;

    int bandHeight() const { return sharp.height / int(photos.size()); }
};
FocusSlices focusSlices(int photos = 4, int width = 320, int height = 240);
