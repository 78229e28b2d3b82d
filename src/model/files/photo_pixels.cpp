#include "model/files/photo_pixels.h"

#include "core/params.h"
#include "core/pictures/bitmap_conversion.h"

#include <FreeImage.h>

Bitmap bitmapOf(PhotoPixels pixels)
{
    if (!pixels.picture)
        return std::move(pixels.bitmap);
    const int width = pixels.size.width(), height = pixels.size.height();
    Bitmap bitmap(FreeImage_Allocate(width, height, 24));
    if (MP_convertRGB16ToBitmap24(width, height, bitmap.get(), pixels.picture.get()) != MP_SUCCESS)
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
