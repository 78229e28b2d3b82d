/*
 * Frees decoded FreeImage bitmaps and tells their size in whole pixels.
 */
#include "model/files/bitmap.h"

#include <FreeImage.h>

void BitmapDeleter::operator()(FIBITMAP* bitmap) const
{
    FreeImage_Unload(bitmap);
}

QSize sizeOf(FIBITMAP* bitmap)
{
    return {int(FreeImage_GetWidth(bitmap)), int(FreeImage_GetHeight(bitmap))};
}
