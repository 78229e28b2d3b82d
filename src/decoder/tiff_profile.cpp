/*
 * Reads the colour profile straight from the codec and copies it out while the file is open.
 */
#include "decoder/tiff_profile.h"

#include <cstdarg>
#include <memory>
#include <QFile>
#include <tiffio.h>

// What TIFFGetField() does, which lumetra_decoder has replaced for the image-file library.
static bool getField(TIFF* file, uint32_t tag, ...)
{
    va_list values;
    va_start(values, tag);
    const bool isThere = TIFFVGetField(file, tag, values) == 1;
    va_end(values);
    return isThere;
}

QByteArray profileOfTiff(const QString& path)
{
    constexpr uint32_t mostBytes = 4 << 20; // as in a PNG
    const std::unique_ptr<TIFF, void (*)(TIFF*)> file(TIFFOpen(QFile::encodeName(path), "rm"), TIFFClose);
    uint32_t size = 0;
    const char* profile = nullptr;
    const bool isThere = file && getField(file.get(), TIFFTAG_ICCPROFILE, &size, &profile);
    // The bytes belong to the codec until TIFFClose, which runs only after this copy is made. A
    // profile above 4 MiB counts as none.
    return isThere && size <= mostBytes ? QByteArray(profile, size) : QByteArray();
}
