/*
 * Decodes one file into a bitmap with FreeImage.
 */
#include "model/image_decoding.h"

#include <FreeImage.h>
#include <QFile>

Bitmap LoadImageToFiBitmap(const QString& path, bool, float* previewLuminance)
{
    const QByteArray name = QFile::encodeName(path);
    // Set before the early return, so the caller never reads a stale value.
    if (previewLuminance)
        *previewLuminance = -1;
    FREE_IMAGE_FORMAT format = FreeImage_GetFileType(name, 0);
    // The content decides the format; the name only helps when that fails.
    if (format == FIF_UNKNOWN)
        format = FreeImage_GetFIFFromFilename(name);
    if (format == FIF_UNKNOWN || !FreeImage_FIFSupportsReading(format))
        return {};
    return Bitmap(FreeImage_Load(format, name, format == FIF_JPEG ? JPEG_ACCURATE | JPEG_EXIFROTATE : 0));
}
