#pragma once

// A photo between its file and its series. What was decoded here is a picture of the core already. All others are
// still bitmaps, as deep as their files, so that they can be scaled before their tones are brought to 16 bits.

#include "decoder/bitmap.h"
#include "model/photo/picture_memory.h"

struct PhotoPixels
{
    PhotoPixels() = default;
    PhotoPixels(Bitmap other) : size(sizeOf(other.get())), bitmap(std::move(other)) {}
    PhotoPixels(PixelBuffer jpeg, QSize itsSize) : size(itsSize), picture(std::move(jpeg)) {}
    explicit operator bool() const { return picture || bitmap; }

    QSize size;
    PixelBuffer picture;
    Bitmap bitmap;
};

// A picture comes in 24 bits when they hold all its tones, or else in 48. Null without memory.
Bitmap bitmapOf(PhotoPixels pixels);
// 16-bit values from top to bottom. Null without memory, or for a kind of bitmap that no photo has.
PixelBuffer pictureOf(PhotoPixels pixels);
