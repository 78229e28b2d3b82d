/*
 * Turns pixels into a FreeImage bitmap of the depth that a format wants, and writes that bitmap to
 * a file. The bitmapOf functions make the bitmap and return null when that fails, which
 * writePicture() accepts and answers with false. writePicture() then adapts the pixels once and
 * calls encode(), which tries again with less metadata as long as the encoder refuses the picture.
 * Each try has its own EncodedFile, whose callbacks pass the encoder's bytes to a QSaveFile; only
 * its commit replaces the old file.
 */
#include "model/files/image_writer.h"

#include "core/params.h"
#include "core/pictures/bitmap_conversion.h"
#include "core/progress.h"
#include "core/row_bands.h"
#include "core/settings.h"
#include "fusion/merge/float_merge.h"
#include "fusion/merge/merge.h"
#include "model/files/camera_data.h"
#include "model/files/colour_profile.h"
#include "model/files/tiff_file.h"
#include "model/files/unusable_photo.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"
#include "ui/options/program_options.h"
#include "ui/system_reason.h"

#include <FreeImage.h>
#include <QCoreApplication>
#include <QDataStream>
#include <QFile>
#include <QSaveFile>
#include <QtEndian>

namespace {

// --- The file ---

// Takes what an encoder writes. Encoders don't notice a full disk, or never end when told of it: they hear that
// all is well, and the file is given up afterwards.
class EncodedFile
{
public:
    EncodedFile(const QString& path, const QByteArray& texts) : m_File(path), m_Texts(texts) {} // see iptcBlock()

    bool write(FREE_IMAGE_FORMAT format, FIBITMAP* bitmap, int flags)
    {
        // If opening fails, the file isn't open afterwards, so isRefused() is false and the reason
        // is shown. A refusal by the encoder stays silent here, because encode() may still succeed
        // with less metadata.
        const bool isWritten = m_File.open(QIODevice::WriteOnly) && encode(format, bitmap, flags);
        if (!isWritten && !isRefused()) // whoever wants the picture tells that it failed
            progressText(PhaseNone,
                         m_bTooLarge ? IExposure::tr("Eine TIFF-Datei kann nicht größer als 4 GB werden.")
                                     : whyUnwritten(m_File),
                         ProgressWarning);
        return isWritten;
    }

    // It is the picture that can't be written, not the file.
    bool isRefused() const { return m_File.isOpen() && !m_bEncoded && !m_bFailed; }

private:
    bool encode(FREE_IMAGE_FORMAT format, FIBITMAP* bitmap, int flags)
    {
        // FreeImageIO expects its functions in this order. The type of the second entry picks the
        // static write() among the overloads.
        FreeImageIO calls = {read, write, seek, tell};
        m_bInsertsTexts = format == FIF_JPEG && !m_Texts.isEmpty();
        m_bEncoded = FreeImage_SaveToHandle(format, bitmap, &calls, this, flags);
        // commit() would not notice that the last bytes find no room.
        if (!m_bEncoded || m_bFailed || !m_File.flush())
            return false;
        // Both TIFF steps work on the bare file handle, past the buffer of QSaveFile. They need
        // the flush above to find all the bytes in the file.
        m_bTooLarge = format == FIF_TIFF && !isWholeTiff(m_File.handle());
        const bool holdsTexts = format != FIF_TIFF || m_Texts.isEmpty() || setIptcOfTiff(m_File.handle(), m_Texts);
        // Whatever fails before this leaves the file uncommitted, and QSaveFile then drops its
        // temporary file and keeps the old one.
        return !m_bTooLarge && holdsTexts && m_File.commit();
    }

    void write(QByteArrayView bytes)
    {
        // After the first short write nothing more is written. The flag stays set, so encode()
        // gives up the file even when the encoder reports success.
        if (!m_bFailed)
            m_bFailed = m_File.write(bytes.data(), bytes.size()) != bytes.size();
    }

    // A JPEG begins with its mark and a segment that has to stay the first. Behind it go the texts: the encoder
    // would write them too, but without saying that they are in UTF-8.
    QByteArrayView insertTexts(QByteArrayView bytes)
    {
        constexpr quint16 texts = 0xffed, captionAndKeywords = 0x0404, noName = 0;
        constexpr char program[] = "Photoshop 3.0\0"
                                   "8BIM";
        // The block has to have an even length. The padding byte counts for the segment, but not
        // in the size written for the texts themselves.
        const auto size = quint32(m_Texts.size()), padding = size % 2;
        QByteArray head;
        QDataStream stream(&head, QIODevice::WriteOnly);
        // 28 is what stands in the segment besides the texts: 2 bytes for this length, 18 for the
        // program's mark, 2 each for kind and name, 4 for the size. Texts of 101 bytes get 1 of
        // padding and a length of 130. QDataStream writes big-endian by default, as JPEG needs it.
        stream << texts << quint16(size + padding + 28);
        stream.writeRawData(program, sizeof(program) - 1);
        stream << captionAndKeywords << noName << size;

        // The length of the first segment stands at byte 4, behind two marks of 2 bytes, and
        // counts itself. With a length of 16 the segment ends at byte 20, and the texts go in
        // there. The encoder's first delivery must hold this whole segment.
        const qsizetype first = 4 + qFromBigEndian<quint16>(bytes.data() + 4);
        write(bytes.first(first));
        write(head + m_Texts + QByteArray(padding, '\0'));
        return bytes.sliced(first);
    }

    static EncodedFile& of(fi_handle handle) { return *static_cast<EncodedFile*>(handle); }

    static unsigned DLL_CALLCONV read(void*, unsigned, unsigned, fi_handle) { return 0; }

    static unsigned DLL_CALLCONV write(void* bytes, unsigned size, unsigned count, fi_handle handle)
    {
        EncodedFile& self = of(handle);
        const QByteArrayView all(static_cast<const char*>(bytes), qsizetype(size) * count);
        // Only bytes for the very start of the file can get the texts inserted. The position
        // counts what the encoder has written, without the inserted texts, so tell() gives it the
        // numbers it expects.
        const bool isStart = self.m_Position == 0;
        self.write(isStart && self.m_bInsertsTexts ? self.insertTexts(all) : all);
        self.m_Position += all.size();
        self.m_End = std::max(self.m_End, self.m_Position);
        return count;
    }

    static int DLL_CALLCONV seek(fi_handle handle, long offset, int origin)
    {
        EncodedFile& self = of(handle);
        // m_End is the furthest position reached by writing, not the current one: after 1000 bytes
        // and a step back to 8, SEEK_END with offset 0 leads to 1000 again.
        self.m_Position = offset + (origin == SEEK_CUR ? self.m_Position : origin == SEEK_END ? self.m_End : 0);
        if (!self.m_bFailed)
            self.m_bFailed = !self.m_File.seek(self.m_Position);
        return 0;
    }

    static long DLL_CALLCONV tell(fi_handle handle) { return long(of(handle).m_Position); }

    QSaveFile m_File;
    const QByteArray m_Texts;
    bool m_bInsertsTexts = false;
    qint64 m_Position = 0, m_End = 0;
    // Kept apart because they lead to different ends: the encoder's own answer, bytes that the
    // disk didn't take, and a TIFF beyond its limit. Only a negative answer without lost bytes
    // counts as a refusal.
    bool m_bEncoded = false, m_bFailed = false, m_bTooLarge = false;
};

int flagsOf(const PictureFormat& format, const PictureFileOptions& options)
{
    constexpr int tiff[] = {TIFF_NONE, TIFF_PACKBITS, TIFF_ADOBE_DEFLATE, TIFF_LZW};
    constexpr int png[] = {PNG_Z_NO_COMPRESSION, PNG_Z_BEST_SPEED, PNG_Z_DEFAULT_COMPRESSION,
                           PNG_Z_BEST_COMPRESSION};
    // FreeImage reads the flags of JPEG 2000 as a compression ratio. 1 loses nothing, while 0
    // would choose its own lossy default.
    constexpr int lossless = 1;
    switch (format.library) {
    case FIF_JPEG:
        // The quality shares one number with the flags. It starts at 1 because FreeImage takes 0
        // for its default quality, not for the lowest.
        return std::clamp(options.jpegQuality, 1, 100) | (options.jpegOptimized ? JPEG_OPTIMIZE : 0) |
               (options.jpegProgressive ? JPEG_PROGRESSIVE : 0);
    case FIF_TIFF:
        // The option is a place in the table above. Clamping keeps a stray value inside: 7 gives
        // LZW, -1 no compression.
        return tiff[std::clamp(options.tiffCompression, 0, 3)];
    case FIF_PNG:
        return png[std::clamp(options.pngCompression, 0, 3)] | (options.pngInterlaced ? PNG_INTERLACED : 0);
    case FIF_JP2:
        return lossless;
    case FIF_EXR:
        // Without this flag FreeImage would store halves of 16 bits instead of full floats.
        return EXR_FLOAT;
    default:
        return 0;
    }
}

constexpr int profilePart = -1; // beside the groups of metadata

bool removePart(int part, FIBITMAP* bitmap) // false: there was none
{
    if (part == profilePart) {
        const bool hasProfile = FreeImage_GetICCProfile(bitmap)->size > 0;
        FreeImage_DestroyICCProfile(bitmap);
        return hasProfile;
    }
    const auto group = FREE_IMAGE_MDMODEL(part);
    // With neither key nor tag, FreeImage_SetMetadata() deletes the whole group. An empty group
    // gives false, so that the search in encode() goes on to the next part instead of repeating
    // the same try.
    return FreeImage_GetMetadataCount(group, bitmap) > 0 && FreeImage_SetMetadata(group, bitmap, nullptr, nullptr);
}

// What the camera wrote may be damaged, or more than the format holds. Then it goes part by part until the picture
// can be written.
bool encode(const QString& path, const PictureFormat& format, FIBITMAP* bitmap, const PictureFileOptions& options,
            const PictureOrigin& origin)
{
    takeMetadata(bitmap, format, origin);
    const QByteArray texts = iptcBlock(origin.metadata);
    constexpr int parts[] = {profilePart, FIMD_COMMENTS, FIMD_XMP, FIMD_EXIF_RAW};
    for (const int* part = parts;; ++part) {
        EncodedFile file(path, texts);
        if (file.write(FREE_IMAGE_FORMAT(format.library), bitmap, flagsOf(format, options)))
            return true;
        // Removes the first part that is really there, and the loop then steps past it. With only
        // XMP and Exif present, the tries are: with both, without XMP, without either. After the
        // last part the search finds nothing and the loop ends.
        part = std::find_if(part, std::end(parts), [&](int each) { return removePart(each, bitmap); });
        if (!file.isRefused() || part == std::end(parts))
            return false;
    }
}

// --- Pixels ---

Bitmap newBitmap(FREE_IMAGE_TYPE type, int width, int height, int bits)
{
    // bits counts a whole pixel, all channels together. The product is formed in double, since
    // that of a large picture doesn't fit into an int: 40000 by 30000 at 96 bits are 14.4 GB.
    if (!isMemoryAvailable(double(width) * height * bits / 8))
        return {};
    return Bitmap(FreeImage_AllocateT(type, width, height, bits));
}

Bitmap newBitmap(const PictureFormat& format, int width, int height)
{
    switch (format.depth) {
    case PictureFormat::Bits8:
        return newBitmap(FIT_BITMAP, width, height, 24);
    case PictureFormat::Bits16:
        return newBitmap(FIT_RGB16, width, height, 48);
    default:
        return newBitmap(FIT_RGBF, width, height, 96);
    }
}

// The encoder of JPEG 2000 holds so many times the picture's own size, and doesn't ask whether there is room. The
// others take one at most.
constexpr double jp2EncoderPictures = 5.5;

// What the encoders don't do themselves.
void adapt(FIBITMAP* bitmap, const PictureFormat& format, const PictureOrigin& origin)
{
    if (format.library == FIF_PFM)
        FreeImage_FlipVertical(bitmap); // its first row is the lowest
    const FREE_IMAGE_TYPE type = FreeImage_GetImageType(bitmap);
    const bool isFloat = type == FIT_RGBF;
    // Floats are converted for whichever format they go to, 16-bit values only for JPEG 2000. All
    // other bitmaps keep their numbers.
    if (!isFloat && (format.library != FIF_JP2 || type != FIT_RGB16))
        return;
    // These formats don't say what their colours mean.
    const ToSrgb toSrgb(origin);
    const float gamma = MP_UI_GetDisplayGamma();
    const int width = int(FreeImage_GetWidth(bitmap));
    forEachRow(width, int(FreeImage_GetHeight(bitmap)), [&](int y) {
        uint8_t* const row = FreeImage_GetScanLine(bitmap, y);
        if (isFloat)
            toSrgb.convertLinear(reinterpret_cast<float*>(row), width, gamma);
        else
            toSrgb.convert(reinterpret_cast<uint16_t*>(row), width);
    });
}

} // namespace

const std::vector<PictureFormat>& pictureFormats()
{
    static const std::vector<PictureFormat> formats = {
        {QT_TRANSLATE_NOOP("PictureFormat", "TIF 8-Bit (*.tif)"), "tif", FIF_TIFF, PictureFormat::Bits8},
        {QT_TRANSLATE_NOOP("PictureFormat", "Jpeg 8-Bit (*.jpg)"), "jpg", FIF_JPEG, PictureFormat::Bits8},
        {QT_TRANSLATE_NOOP("PictureFormat", "TIFF 16-Bit (*.tiff)"), "tiff", FIF_TIFF, PictureFormat::Bits16},
        {QT_TRANSLATE_NOOP("PictureFormat", "PNG 16-Bit (*.png)"), "png", FIF_PNG, PictureFormat::Bits16},
        {QT_TRANSLATE_NOOP("PictureFormat", "Jpeg 16-Bit (*.jp2)"), "jp2", FIF_JP2, PictureFormat::Bits16},
        {QT_TRANSLATE_NOOP("PictureFormat", "Radiance RGBE (*.hdr)"), "hdr", FIF_HDR, PictureFormat::Float},
        {QT_TRANSLATE_NOOP("PictureFormat", "Open EXR (*.exr)"), "exr", FIF_EXR, PictureFormat::Float},
        {QT_TRANSLATE_NOOP("PictureFormat", "TIFF 32-Bit (*.tif32)"), "tif32", FIF_TIFF, PictureFormat::Float},
        {QT_TRANSLATE_NOOP("PictureFormat", "Portable Floatmap 32-Bit (*.pfm)"), "pfm", FIF_PFM,
         PictureFormat::Float},
    };
    return formats;
}

QString PictureFormat::shownFilter() const
{
    // The context has to be the one that the entries of pictureFormats() are marked with, or no
    // translation is found.
    return QCoreApplication::translate("PictureFormat", filter);
}

PictureFileOptions chosenFileOptions()
{
    const ProgramOptions& options = programOptions();
    // These go by position and must keep the order of the fields in PictureFileOptions.
    return {options.jpegQuality,     options.jpegOptimize,   options.jpegProgressive,
            options.tiffCompression, options.pngCompression, options.pngInterlace};
}

PictureOrigin originOf(const CExposureSeries& series)
{
    // Set before the master is read, so it holds even when that fails. Without a master, or with
    // an unreadable one, the metadata stays empty and the picture can still be saved.
    PictureOrigin origin{.keepProfile = series.m_Import.colourSpace == 0};
    try {
        if (series.m_pMaster)
            origin.metadata = series.m_pMaster->metadata();
    } catch (const UnusablePhoto&) {
        reportPhoto(PhaseNone, series.m_pMaster->m_sFileName,
                    IExposure::tr("Farbprofil und Kameradaten konnten nicht gelesen werden. Im gespeicherten Bild "
                                  "fehlen sie."),
                    ProgressError);
    }
    return origin;
}

Bitmap bitmapOfPicture(const PictureFormat& format, int width, int height, const uint16_t* picture)
{
    Bitmap bitmap = newBitmap(format, width, height);
    const auto convert = format.depth == PictureFormat::Bits8    ? MP_convertRGB16ToBitmap24
                         : format.depth == PictureFormat::Bits16 ? MP_convertRGB16ToBitmap48
                                                                 : MP_convertRGB16ToBitmapFloat;
    // A half-converted bitmap must not reach a file, so a failure gives null, just as missing
    // memory does.
    if (bitmap && convert(width, height, bitmap.get(), picture) != MP_SUCCESS)
        bitmap.reset();
    return bitmap;
}

// Its second channel is the depth.
Bitmap bitmapOfDepthMap(const PictureFormat& format, int width, int height, const uint16_t* depthMap)
{
    const bool isFine = format.depth == PictureFormat::Bits16;
    Bitmap bitmap = newBitmap(isFine ? FIT_UINT16 : FIT_BITMAP, width, height, isFine ? 16 : 8);
    for (int y = height - 1; bitmap && y >= 0; --y) { // bitmaps begin with their lowest row
        uint8_t* const bytes = FreeImage_GetScanLine(bitmap.get(), height - 1 - y);
        for (int x = 0; x < width; ++x) {
            // Three values stand for each pixel. With a width of 10, the pixel at x = 3, y = 2 has
            // its depth at 3 * 23 + 1 = 70. An 8-bit map keeps the upper byte of it.
            const uint16_t depth = depthMap[3 * (size_t(y) * width + x) + 1];
            if (isFine)
                reinterpret_cast<uint16_t*>(bytes)[x] = depth;
            else
                bytes[x] = uint8_t(depth >> 8);
        }
    }
    return bitmap;
}

Bitmap bitmapOfStack(const CExposureSeries& series)
{
    Bitmap bitmap = newBitmap(FIT_RGBF, series.m_iWidth, series.m_iHeight, 96);
    SeriesFusionData data;
    data.width = series.m_iWidth;
    data.height = series.m_iHeight;
    data.floatBitmap = bitmap.get();
    size_t i = 0;
    for (const auto& photo : series.m_Exposures)
        if (photo->m_bActive) {
            // i counts active photos only, so the three arrays have no gaps: if the second of
            // three photos is inactive, the third takes slot 1. The pointers are borrowed, and the
            // photos must live until the fusion is done.
            data.images[i] = photo->m_pImage.get();
            data.weightMaps[i] = photo->m_pWeightMap.get();
            data.manualMaps[i++] = photo->m_pManualWeightMap.get();
        }
    if (bitmap && MP_fuseExposuresToFloat(data, 0, data.height, -1) != 0)
        bitmap.reset();
    return bitmap;
}

bool writePicture(const QString& path, const PictureFormat& format, Bitmap bitmap,
                  const PictureFileOptions& options, const PictureOrigin& origin)
{
    if (!bitmap)
        return false;
    // Asked before the file is opened. A bitmap of 144 MB needs another 792 MB free.
    if (format.library == FIF_JP2 &&
        !isMemoryAvailable(jp2EncoderPictures * FreeImage_GetMemorySize(bitmap.get()))) {
        reportShortMemory(PhaseNone);
        return false;
    }
    if (format.depth == PictureFormat::Float)
        progressText(PhaseNone,
                     fileNameOfPath(path) + ' ' +
                         IExposure::tr("wird als HDR .%1 gespeichert.").arg(format.extension),
                     ProgressInfo);
    bool isWritten = false;
    runAside([&] {
        // Must run just once for a bitmap, before the tries in encode(): a second run would
        // convert the colours again and turn a PFM back over. The bitmap is this function's own,
        // so the caller's data isn't touched.
        adapt(bitmap.get(), format, origin);
        isWritten = encode(path, format, bitmap.get(), options, origin);
    });
    return isWritten;
}
