#include "decoder/orientation.h"

#include "decoder/exif_block.h"

#include <cstdint>
#include <FreeImage.h>

// The tag's number itself: its text stands in a buffer that all threads share.
int orientationOf(FIBITMAP* bitmap)
{
    FITAG* tag = nullptr;
    if (!bitmap || !FreeImage_GetMetadata(FIMD_EXIF_MAIN, bitmap, "Orientation", &tag) ||
        FreeImage_GetTagType(tag) != FIDT_SHORT)
        return 0;
    return *static_cast<const uint16_t*>(FreeImage_GetTagValue(tag));
}

int orientationOf(FIBITMAP* bitmap, const QString& path)
{
    const int known = orientationOf(bitmap);
    return known ? known : orientationOfTiff(path);
}

QSize upright(QSize size, int orientation)
{
    return orientation >= 5 && orientation <= 8 ? size.transposed() : size;
}

Bitmap upright(Bitmap bitmap, int orientation)
{
    double angle = 0; // to the left when positive
    switch (orientation) {
    case 3: // the top of the scene lies at the bottom
        angle = 180;
        break;
    case 6: // at the right side
        angle = -90;
        break;
    case 8: // at the left side
        angle = 90;
        break;
    default:
        return bitmap;
    }
    Bitmap turned(FreeImage_Rotate(bitmap.get(), angle));
    return turned ? std::move(turned) : std::move(bitmap);
}

Bitmap autoRotateByExif(Bitmap bitmap, const QString& path)
{
    const int orientation = orientationOf(bitmap.get(), path);
    return upright(std::move(bitmap), orientation);
}
