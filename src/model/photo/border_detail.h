#pragma once

// How far a photo shows nothing at its borders: the out-of-focus background around a subject, or the black edge
// that an earlier program left.

#include "model/photo/picture_view.h"

// In percent of a side.
struct Borders
{
    int left = 50, right = 50, top = 50, bottom = 50;
};

// Looks no further than the limits. A lower sensitivity takes less for detail.
Borders measureBorderDetail(const PictureView& picture, float sensitivity, const Borders& limits);
