/*
 * Frees bitmaps, each before the memory under its pixels, and measures them.
 */
#include "decoder/bitmap.h"

#include <FreeImage.h>

void BitmapDeleter::operator()(FIBITMAP* bitmap)
{
    FreeImage_Unload(bitmap);
    pixels.reset();
}

QSize sizeOf(FIBITMAP* bitmap)
{
    return {int(FreeImage_GetWidth(bitmap)), int(FreeImage_GetHeight(bitmap))};
}
