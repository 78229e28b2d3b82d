/*
 * Turns image files into pixels, sizes and capture data. A file is tried as JPEG first, then as
 * plain TIFF, and goes to the separate decoder last. The inner functions throw an UnusablePhoto,
 * and the public ones catch it: loadPhoto reports it, loadSmallPhoto keeps the reason in its
 * result, and the others answer with false or something empty. Functions that decode pixels first
 * create a FileMessages, so that messages of the libraries bear the file's name.
 */
#include "model/files/image_decoding.h"

#include "core/log.h"
#include "core/params.h"
#include "core/pictures/bitmap_conversion.h"
#include "core/pictures/image_statistics.h"
#include "core/stopwatch.h"
#include "decoder/metadata_bytes.h"
#include "model/files/decoder_process.h"
#include "model/files/file_messages.h"
#include "model/files/jpeg_file.h"
#include "model/files/tiff_file.h"
#include "model/progress_phases.h"
#include "ui/system_reason.h"

#include <FreeImage.h>
#include <QFile>

namespace {

// Of any file but a JPEG.
DecoderAnswer readOther(const QString& path, Reading reading, bool autoRotate)
{
    DecoderAnswer answer = readApart(path, reading, autoRotate);
    // The order of the checks decides which reason the user is told: no picture at all, then too
    // little room, then a cut file, and only then the general one.
    if (answer.metadata.format == FIF_UNKNOWN)
        throw UnusablePhoto{notAPictureText()};
    if (!answer.bitmap) {
        const double pixels = double(answer.size.width()) * answer.size.height();
        // Room is looked at only when no pixels came. At 6000 x 4000 with 48 bits that is 24
        // million pixels and 144 million bytes; doubles keep huge sizes from overflowing.
        checkRoomFor(pixels, pixels * answer.bits / 8);
    }
    if (answer.isCut)
        throw UnusablePhoto{incompleteText()};
    if (!answer.bitmap)
        throw UnusablePhoto{unreadableText()};
    return answer;
}

// The pixels are here. Whether the rest is missing counts only when somebody needs it.
std::optional<PhotoMetadata> metadataBeside(const QString& path)
{
    try {
        return metadataOfFile(path);
    } catch (const UnusablePhoto&) {
        return {};
    }
}

SExposureFile read(const QString& path, bool autoRotate)
{
    SExposureFile photo{path};
    if (isJpeg(path))
        photo.pixels = readJpeg(path, 0, &photo.cameraBytes.emplace());
    else if ((photo.pixels = readPlainTiff(path, autoRotate))) {
        // Without metadata the bytes stay unset rather than empty, so that CExposure can tell "not
        // read" from "nothing there".
        if (const auto metadata = metadataBeside(path))
            photo.cameraBytes = toBytes(*metadata);
    } else {
        DecoderAnswer answer = readOther(path, Reading::Whole, autoRotate);
        photo.pixels = std::move(answer.bitmap);
        photo.isRaw = answer.metadata.format == FIF_RAW;
        photo.cameraBytes = toBytes(answer.metadata);
    }
    return photo;
}

// The camera's own rendering says how bright the photo is meant to be. Measured with weights of its own: another
// thread may be changing those of the program.
float measurePreview(const QString& path, const LuminanceSettings& luminance)
try {
    PhotoPixels preview = readApart(path, Reading::Preview).bitmap;
    // Taken before the pixels are moved away in the next line.
    const int width = preview.size.width(), height = preview.size.height();
    const PixelBuffer picture = preview ? pictureOf(std::move(preview)) : nullptr;
    return picture ? averageLuminance(picture.get(), width, height,
                                      chosenWeights(luminance, picture.get(), width, height))
                   : -1;
} catch (const UnusablePhoto&) {
    return -1; // the photo itself is there
}

// What keeps the system from opening the file is more than any decoder can tell.
QString reasonFor(const QString& path, const UnusablePhoto& unusable)
{
    QFile file(path);
    // Opening is tried only for regular files and for paths where nothing exists. A pipe or device
    // is left alone, as opening it might block. The failed attempt also fills in errorString().
    const bool isRefused = (QFileInfo(path).isFile() || !file.exists()) && !file.open(QIODevice::ReadOnly);
    return isRefused ? unreadableText() + ' ' + shownReason(file.errorString()) : unusable.reason;
}

constexpr int smallSide = 600;

void shrink(PhotoPixels& pixels)
{
    // Up to a million pixels stay as they are; scaling them would gain little.
    if (double(pixels.size.width()) * pixels.size.height() <= 1e6)
        return;
    // 6000 x 4000 becomes 600 x 400. A strip of 100000 x 20 would get a height of 0, which
    // expandedTo raises to 1. The size must be worked out before the pixels are moved into the
    // bitmap.
    const QSize size = pixels.size.scaled(smallSide, smallSide, Qt::KeepAspectRatio).expandedTo({1, 1});
    const Bitmap bitmap = bitmapOf(std::move(pixels));
    pixels = Bitmap(FreeImage_Rescale(bitmap.get(), size.width(), size.height(), FILTER_BOX));
}

} // namespace

bool isDecodable(const QString& path)
{
    const FileMessages messages(path);
    try {
        // Decodes the whole photo and drops it, so this costs as much as loading; in return,
        // damage behind the header is found too.
        read(path, false);
        return true;
    } catch (const UnusablePhoto&) {
        return false;
    }
}

bool checkImageFile(const QString& path)
{
    // Mostly the name tells, and no file has to be read for that.
    const FREE_IMAGE_FORMAT named = FreeImage_GetFIFFromFilename(QFile::encodeName(path));
    // A known name is enough here, even if the content turns out to be damaged. Only for other
    // names is the header read.
    bool isPicture = (named != FIF_UNKNOWN && FreeImage_FIFSupportsReading(named)) || isJpeg(path);
    if (!isPicture)
        isPicture = !loadImageHeader(path).size.isEmpty();
    if (!isPicture)
        reportPhoto(PhaseLoad, fileNameOfPath(path), notAPictureText(), ProgressError);
    return isPicture;
}

PhotoHeader loadImageHeader(const QString& path)
{
    constexpr int jpegBits = 24;
    try {
        if (isJpeg(path))
            return {readJpegHeader(path).size, jpegBits};
        // An empty size means that this is no plain TIFF, and the decoder gets its turn.
        if (const PhotoHeader tiff = readPlainTiffHeader(path); !tiff.size.isEmpty())
            return tiff;
        const DecoderAnswer answer = readApart(path, Reading::Header);
        return {answer.size, answer.bits};
    } catch (const UnusablePhoto&) {
        return {};
    }
}

QByteArray shotOfFile(const QString& path)
{
    try {
        return isJpeg(path) ? readJpegHeader(path).shot : QByteArray();
    } catch (const UnusablePhoto&) {
        return {};
    }
}

SExposureFile loadPhoto(const QString& path, bool autoRotate, const LuminanceSettings& luminance)
{
    const FileMessages messages(path);
    const double start = MP_getTime();
    // If read() throws, this stays as it is, and the caller gets the path without pixels.
    SExposureFile photo{path};
    try {
        photo = read(path, autoRotate);
        // Starts the decoder a second time, for the preview inside the RAW file. A failure there
        // gives -1 and leaves the photo usable.
        if (photo.isRaw)
            photo.targetLuminance = measurePreview(path, luminance);
        logLine("%6.2f ms Load: %s", MP_getElapsedSince(start), qPrintable(path));
    } catch (const UnusablePhoto& unusable) {
        reportPhoto(PhaseLoad, fileNameOfPath(path), reasonFor(path, unusable), ProgressError);
    }
    return photo;
}

SmallPhoto loadSmallPhoto(const QString& path, bool autoRotate)
{
    const FileMessages messages(path);
    SmallPhoto photo{path};
    try {
        if (isJpeg(path)) {
            const JpegHeader header = readJpegHeader(path);
            // From the header, because the pixels below may be decoded smaller than the photo is.
            photo.fullSize = header.size;
            photo.captureTime = secondsSince1980(header.captureTime);
            photo.shot = header.shot;
            photo.pixels = readJpeg(path, smallSide);
        } else if ((photo.pixels = readPlainTiff(path, autoRotate))) {
            photo.fullSize = photo.pixels.size;
            // Without metadata an empty one is searched, which finds no date and gives -1.
            photo.captureTime = captureTimeOf(metadataBeside(path).value_or(PhotoMetadata()));
        } else {
            DecoderAnswer answer = readOther(path, Reading::Preview, autoRotate);
            // The pixels are only a preview, but the answer's size is that of the photo.
            photo.fullSize = answer.size;
            photo.captureTime = captureTimeOf(answer.metadata);
            photo.pixels = std::move(answer.bitmap);
        }
        shrink(photo.pixels);
    } catch (const UnusablePhoto& unusable) {
        // Kept for the caller instead of reported, unlike in loadPhoto.
        photo.obstacle = reasonFor(path, unusable);
    }
    return photo;
}

bool convertBitmapToRGB48(FIBITMAP* bitmap, uint16_t* picture, const LuminanceSettings& luminance)
{
    const int width = int(FreeImage_GetWidth(bitmap)), height = int(FreeImage_GetHeight(bitmap));
    if (convertBitmapToRGB16(width, height, bitmap, picture) != MP_SUCCESS)
        return false;
    // Comes after the conversion, since the weights follow from the finished pixels. When the
    // conversion fails they are left as they were.
    applyLuminance(luminance, picture, width, height);
    return true;
}
