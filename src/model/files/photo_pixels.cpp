/*
 * Converts a photo into whichever of its two forms the caller needs, a bitmap or a 16-bit picture.
 * Pixels that already have that form are moved out without a conversion.
 */
#include "model/files/photo_pixels.h"

#include "core/params.h"
#include "core/pictures/bitmap_conversion.h"

#include <algorithm>
#include <FreeImage.h>

Bitmap bitmapOf(PhotoPixels pixels)
{
    if (!pixels.picture)
        return std::move(pixels.bitmap);
    const int width = pixels.size.width(), height = pixels.size.height();
    const uint16_t* const values = pixels.picture.get();
    // One low byte that isn't zero calls for 48 bits: 0x1200 survives in 8 bits as 0x12, but
    // 0x1234 would lose its 0x34.
    const bool isDeep =
        std::any_of(values, values + size_t(width) * height * 3, [](int each) { return each & 0xff; });
    Bitmap bitmap(FreeImage_AllocateT(isDeep ? FIT_RGB16 : FIT_BITMAP, width, height, 24));
    const auto convert = isDeep ? MP_convertRGB16ToBitmap48 : MP_convertRGB16ToBitmap24;
    if (convert(width, height, bitmap.get(), values) != MP_SUCCESS)
        bitmap.reset();
    return bitmap;
}

PixelBuffer pictureOf(PhotoPixels pixels)
{
    if (pixels.picture)
        return std::move(pixels.picture);
    const int width = pixels.size.width(), height = pixels.size.height();
    PixelBuffer picture = newPixels(size_t(width) * height * 3);
    if (convertBitmapToRGB16(width, height, pixels.bitmap.get(), picture.get()) != MP_SUCCESS)
        picture.reset();
    return picture;
}
