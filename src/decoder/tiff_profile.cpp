#include "decoder/tiff_profile.h"

#include <memory>
#include <QFile>
#include <tiffio.h>

QByteArray profileOfTiff(const QString& path)
{
    constexpr uint32_t mostBytes = 4 << 20; // as in a PNG
    const std::unique_ptr<TIFF, void (*)(TIFF*)> file(TIFFOpen(QFile::encodeName(path), "rm"), TIFFClose);
    uint32_t size = 0;
    const char* profile = nullptr;
    const bool isThere = file && TIFFGetField(file.get(), TIFFTAG_ICCPROFILE, &size, &profile) == 1;
    return isThere && size <= mostBytes ? QByteArray(profile, size) : QByteArray();
}
