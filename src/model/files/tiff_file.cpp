/*
 * Reads simple TIFFs row by row through libtiff, and mends files that have just been written.
 * PlainTiff opens a file and judges its kind; the two readers ask it before they touch a pixel,
 * and fall back to an empty result when the kind is another. Rows are reduced to their colours,
 * then widened to three 16-bit values per pixel. The two functions for written files work on a
 * descriptor that stays with the caller, through a duplicate of it.
 */
#include "model/files/tiff_file.h"

#include "core/drive_reading.h"
#include "decoder/orientation.h"
#include "model/files/file_messages.h"

#include <algorithm>
#include <array>
#include <cstdarg>
#include <cstdio>
#include <functional>
#include <QFile>
#include <QFileInfo>
#include <tiffio.h>
#include <unistd.h>

namespace {

struct Closer
{
    void operator()(TIFF* file) const { TIFFClose(file); }
    void operator()(TIFFOpenOptions* options) const { TIFFOpenOptionsFree(options); }
};

int hearError(TIFF*, void*, const char*, const char* format, va_list values)
{
    // A longer message is cut to 199 characters and still ends with a zero.
    std::array<char, 200> text;
    std::vsnprintf(text.data(), text.size(), format, values);
    FileMessages::receive(FIF_TIFF, text.data());
    return 1; // and nobody else hears it
}

std::unique_ptr<TIFFOpenOptions, Closer> newOptions()
{
    std::unique_ptr<TIFFOpenOptions, Closer> options(TIFFOpenOptionsAlloc());
    TIFFOpenOptionsSetErrorHandlerExtR(options.get(), hearError, nullptr);
    // Warnings are dropped: the 1 keeps them from the codec's global handler too.
    TIFFOpenOptionsSetWarningHandlerExtR(
        options.get(), [](TIFF*, void*, const char*, const char*, va_list) { return 1; }, nullptr);
    return options;
}

// What has just been written. The codec closes what it opens, and reads from where that stands.
std::unique_ptr<TIFF, Closer> openAgain(int file)
{
    // A duplicate shares its position with the caller's descriptor, so this moves that one as
    // well.
    const int own = dup(file);
    lseek(own, 0, SEEK_SET);
    std::unique_ptr<TIFF, Closer> tiff(TIFFFdOpenExt(own, "", "r+", newOptions().get()));
    // On success TIFFClose closes the duplicate. When opening fails, it is still ours to close.
    if (!tiff)
        close(own);
    return tiff;
}

// Holds no file when the name or the codec refuses it. The two tests allow for that; size(),
// bits(), readRow() and the others use the file unchecked, so ask the tests first.
class PlainTiff
{
public:
    // Most RAW files are TIFFs too, with a thumbnail in the first place. Only the name tells.
    explicit PlainTiff(const QString& path)
    {
        const QFileInfo file(path);
        if (!file.suffix().startsWith("tif", Qt::CaseInsensitive) || !file.isFile())
            return;
        // Not mapped into memory: another program may cut the file.
        m_File.reset(TIFFOpenExt(QFile::encodeName(path), "rm", newOptions().get()));
    }

    explicit operator bool() const { return m_File && isPlain(); }
    // Another kind, of which the image-file library would make another picture.
    bool isMisread() const
    {
        if (!m_File || isPlain())
            return false;
        // CMYK in strips is let through to the other way; in tiles it is refused.
        if (photometric() == PHOTOMETRIC_SEPARATED)
            return TIFFIsTiled(m_File.get()) != 0;
        // Grey from white to black gets here only when isPlain() has turned it down, for instance
        // because of its tiles or its compression.
        return bits() == 16 && (photometric() == PHOTOMETRIC_MINISWHITE || photometric() == PHOTOMETRIC_CIELAB ||
                                (photometric() == PHOTOMETRIC_MINISBLACK && channels() > 1));
    }

    QSize size() const
    {
        return {int(number<uint32_t>(TIFFTAG_IMAGEWIDTH)), int(number<uint32_t>(TIFFTAG_IMAGELENGTH))};
    }
    int bits() const { return number<uint16_t>(TIFFTAG_BITSPERSAMPLE); }
    int colours() const { return photometric() == PHOTOMETRIC_RGB ? 3 : 1; }
    int orientation() const { return number<uint16_t>(TIFFTAG_ORIENTATION); }

    // More channels may follow the colours: transparency, and what somebody has selected. They are left out, but a
    // row needs room for them.
    size_t rowBytes() const { return size_t(TIFFScanlineSize64(m_File.get())); }
    // `row` needs room for rowBytes(), not just for the colours. Compressed rows are decoded one
    // after the other, so ask for them from top to bottom.
    void readRow(int y, void* row) const
    {
        if (isReadingStopped() || TIFFReadScanline(m_File.get(), row, uint32_t(y)) != 1)
            throw UnusablePhoto{incompleteText()};
        auto* const bytes = static_cast<uint8_t*>(row);
        const size_t width = size_t(size().width()), pixel = rowBytes() / width;
        const size_t kept = size_t(colours()) * bits() / 8;
        // Closes the gaps in place. RGB of 8 bits with transparency has pixel = 4 and kept = 3:
        // the second pixel moves from byte 4 to byte 3. Going forward never overwrites what is
        // still to be moved, as the target lies before its source.
        for (size_t x = 1; x < width && kept < pixel; ++x)
            std::copy_n(bytes + x * pixel, kept, bytes + x * kept);
        // Here 0 means white. Inverting the bytes does for both depths: it gives 255 - v for 8
        // bits and 65535 - v for 16.
        if (photometric() == PHOTOMETRIC_MINISWHITE)
            std::transform(bytes, bytes + width * kept, bytes, std::bit_not<uint8_t>());
    }

private:
    // Takes the codec's default for a missing tag, and 0 when there is none. The codec writes
    // through the pointer without knowing its type, so `Number` must have the width that the tag
    // is stored in.
    template <typename Number> Number number(uint32_t tag) const
    {
        Number value = 0;
        return TIFFGetFieldDefaulted(m_File.get(), tag, &value) == 1 ? value : Number(0);
    }

    int photometric() const // -1: the file doesn't say it
    {
        // There is no 0 for a missing tag here, because 0 is PHOTOMETRIC_MINISWHITE.
        uint16_t kind = 0;
        return TIFFGetField(m_File.get(), TIFFTAG_PHOTOMETRIC, &kind) == 1 ? kind : -1;
    }
    int channels() const { return number<uint16_t>(TIFFTAG_SAMPLESPERPIXEL); }

    bool isPlain() const
    {
        constexpr int mostChannels = 16; // a small file could ask for thousands
        constexpr uint16_t compressions[] = {COMPRESSION_NONE, COMPRESSION_LZW, COMPRESSION_PACKBITS,
                                             COMPRESSION_ADOBE_DEFLATE, COMPRESSION_DEFLATE};
        // What readRow() relies on: a width above zero, whole bytes, and rows that divide evenly
        // into pixels. 100 pixels of RGB with transparency in 16 bits must give 100 * 4 * 16 / 8 =
        // 800 bytes. A size beyond the range of int has become negative, and isEmpty() refuses it.
        return !TIFFIsTiled(m_File.get()) && (bits() == 8 || bits() == 16) &&
               number<uint16_t>(TIFFTAG_SAMPLEFORMAT) == SAMPLEFORMAT_UINT &&
               number<uint16_t>(TIFFTAG_PLANARCONFIG) == PLANARCONFIG_CONTIG &&
               std::ranges::count(compressions, number<uint16_t>(TIFFTAG_COMPRESSION)) > 0 && photometric() >= 0 &&
               photometric() <= PHOTOMETRIC_RGB && channels() >= colours() && channels() <= mostChannels &&
               !size().isEmpty() && rowBytes() == size_t(size().width()) * channels() * bits() / 8;
    }

    std::unique_ptr<TIFF, Closer> m_File;
};

} // namespace

PhotoHeader readPlainTiffHeader(const QString& path)
{
    const PlainTiff file(path);
    // The depth counts the colours alone: RGB of 16 bits gives 48, with or without transparency.
    return file ? PhotoHeader{file.size(), file.colours() * file.bits()} : PhotoHeader();
}

PhotoPixels readPlainTiff(const QString& path, bool autoRotate)
{
    const PlainTiff file(path);
    // Must come before the test for a plain file: these kinds aren't plain either, and an empty
    // result would send them the other way.
    if (file.isMisread())
        throw UnusablePhoto{IExposure::tr("Diese Art von TIFF, zum Beispiel mit Lab- oder CMYK-Farben, kann nicht "
                                          "gelesen werden. Speichern Sie das Foto als RGB ohne weitere Kanäle.")};
    if (!file)
        return {};
    const QSize size = file.size();
    const size_t width = size_t(size.width()), values = width * size.height() * 3;
    // Turning needs the picture, its bitmap and the turned bitmap. For 6000 x 4000 pixels that is
    // 3 * 144 MB instead of 144 MB.
    const int orientation = autoRotate ? file.orientation() : 1, copies = orientation > 1 ? 3 : 1;
    checkRoomFor(double(values) / 3, double(values) * 2 * copies + double(file.rowBytes()));
    PixelBuffer picture = newPixels(values);
    if (!picture)
        throw std::bad_alloc();

    const bool isDeep = file.bits() == 16, isGrey = file.colours() == 1;
    // Such rows are laid out like the picture already and are read straight into it.
    const bool isReady = isDeep && !isGrey && file.rowBytes() == width * 6;
    // Counted in values of two bytes. The 1 makes room for an odd number of bytes: a row of 303
    // needs 152 values.
    std::vector<uint16_t> row(std::max(width * 3, file.rowBytes() / 2 + 1));
    const auto* const bytes = reinterpret_cast<const uint8_t*>(row.data());
    uint16_t* out = picture.get();
    for (int y = 0; y < size.height(); ++y, out += width * 3) {
        if (isReady) {
            file.readRow(y, out);
            continue;
        }
        file.readRow(y, row.data());
        for (size_t i = 0; i < width * 3; ++i) {
            // Each grey value is used three times: i = 3, 4 and 5 all take the second one. Values
            // of 8 bits go into the upper byte, so the low one stays zero and bitmapOf() finds
            // that 24 bits are enough.
            const size_t from = isGrey ? i / 3 : i;
            out[i] = isDeep ? row[from] : uint16_t(bytes[from] << 8);
        }
    }
    PhotoPixels photo(std::move(picture), size);
    return orientation > 1 ? PhotoPixels(upright(bitmapOf(std::move(photo)), orientation)) : std::move(photo);
}

bool isWholeTiff(int file)
{
    const auto tiff = openAgain(file);
    // A strip of which no bytes are recorded was never written.
    for (uint32_t strip = 0; tiff && strip < TIFFNumberOfStrips(tiff.get()); ++strip)
        if (TIFFGetStrileByteCount(tiff.get(), strip) == 0)
            return false;
    return tiff != nullptr;
}

// The padding adds one to four zeros, never none: 10 bytes become 12, and 12 become 16.
bool setIptcOfTiff(int file, QByteArray block)
{
    // Programs that count in fours expect whole ones, and some stop only at a zero.
    block.append(4 - block.size() % 4, '\0');
    const auto tiff = openAgain(file);
    if (!tiff)
        return false;
    // Some versions of the codec count bytes, others numbers of four.
    const int unit = TIFFDataWidth(TIFFFieldDataType(TIFFFieldWithTag(tiff.get(), TIFFTAG_RICHTIFFIPTC)));
    // The padded length divides without a remainder: 16 bytes count as 16 or as 4. The tag reaches
    // the file only with the rewritten directory.
    return TIFFSetField(tiff.get(), TIFFTAG_RICHTIFFIPTC, uint32_t(block.size() / unit), block.constData()) == 1 &&
           TIFFRewriteDirectory(tiff.get()) == 1;
}
