#include "model/files/image_decoding.h"

#include "core/log.h"
#include "core/machine_room.h"
#include "core/params.h"
#include "core/pictures/bitmap_conversion.h"
#include "core/pictures/image_statistics.h"
#include "core/stopwatch.h"
#include "decoder/bitmap_stream.h"
#include "decoder/file_reading.h"
#include "model/files/exif_block.h"
#include "model/files/file_messages.h"
#include "model/files/orientation.h"
#include "model/progress_phases.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <FreeImage.h>
#include <QCoreApplication>
#include <QDataStream>
#include <QFile>
#include <QFileInfo>
#include <QProcess>
#include <QStringList>

namespace {

FREE_IMAGE_FORMAT formatOf(const QByteArray& path)
{
    auto format = FREE_IMAGE_FORMAT(formatOfContent(QFile::decodeName(path)));
    if (format == FIF_UNKNOWN)
        format = FreeImage_GetFIFFromFilename(path);
    return format != FIF_UNKNOWN && FreeImage_FIFSupportsReading(format) ? format : FIF_UNKNOWN;
}

// The decoders that bear damaged files, and those of cameras. PBM to PPM are one.
bool isDecodedHere(FREE_IMAGE_FORMAT format)
{
    constexpr FREE_IMAGE_FORMAT sturdy[] = {FIF_JPEG, FIF_TIFF,   FIF_PNG, FIF_JP2,   FIF_HDR,
                                            FIF_PFM,  FIF_EXR,    FIF_RAW, FIF_PBM,   FIF_PBMRAW,
                                            FIF_PGM,  FIF_PGMRAW, FIF_PPM, FIF_PPMRAW};
    return std::ranges::count(sturdy, format) > 0;
}

// By the small program beside ours, whose crash costs only this photo.
Bitmap loadApart(FREE_IMAGE_FORMAT format, const QByteArray& path, int flags)
{
    const QFileInfo file(QFile::decodeName(path));
    const int seconds = 20 + int(std::min<qint64>(file.size() >> 21, 1000)); // two megabytes a second
    float megabytes = 0;
    MP_UI_GetMemoryBudget(nullptr, &megabytes);

    QProcess decoder;
    decoder.setStandardErrorFile(QProcess::nullDevice());
    decoder.start(programPath() + "lumetra_decoder",
                  {QString::number(format), QString::number(flags), QString::number(seconds),
                   QString::number(int(megabytes / 2)), // the picture will be here as well
                   file.absoluteFilePath()},
                  QIODevice::ReadOnly);
    if (!decoder.waitForFinished((seconds + 1) * 1000)) {
        FileMessages::receive(format, qPrintable(decoder.errorString()));
        decoder.kill();
        decoder.waitForFinished();
        return {};
    }
    if (decoder.exitStatus() != QProcess::NormalExit || decoder.exitCode() != 0)
        return {};
    QDataStream stream(&decoder);
    QStringList messages;
    stream >> messages;
    for (const QString& text : messages)
        FileMessages::receive(format, qPrintable(text));
    return Bitmap(readBitmap(stream, maxImagePixels));
}

Bitmap load(FREE_IMAGE_FORMAT format, const QByteArray& path, int flags)
{
    if (!isDecodedHere(format))
        return loadApart(format, path, flags);
    // The library follows the directory of camera data without looking where the data ends.
    QByteArray jpeg = format == FIF_JPEG ? withoutCutExif(QFile::decodeName(path)) : QByteArray();
    if (jpeg.isEmpty())
        return Bitmap(decodeFile(format, path, flags));
    FIMEMORY* const memory = FreeImage_OpenMemory(reinterpret_cast<BYTE*>(jpeg.data()), DWORD(jpeg.size()));
    Bitmap bitmap(FreeImage_LoadFromMemory(format, memory, flags));
    FreeImage_CloseMemory(memory);
    return bitmap;
}

double pixelsOf(FIBITMAP* bitmap)
{
    return double(FreeImage_GetWidth(bitmap)) * FreeImage_GetHeight(bitmap);
}

void report(const QString& path, const QString& text)
{
    reportPhoto(PhaseLoad, fileNameOfPath(path), text, ProgressError);
}

// A small file can announce a picture that no machine holds. Empty when there is no such obstacle.
QString obstacleTo(const QByteArray& path, FREE_IMAGE_FORMAT format)
{
    if (!FreeImage_FIFSupportsNoPixels(format) || !isDecodedHere(format)) // the other program has its limits
        return {};
    const Bitmap header = load(format, path, FIF_LOAD_NOPIXELS);
    if (!header)
        return {}; // the decoder will say why
    const double pixels = pixelsOf(header.get());
    if (pixels > double(maxImagePixels))
        return IExposure::tr("Bilddatei übersteigt die Maximalgröße der 32-Bit Version.");
    if (!isMemoryAvailable(pixels * FreeImage_GetBPP(header.get()) / 8))
        return IExposure::tr("Es steht nicht genug Arbeitsspeicher zur Verfügung.");
    return {};
}

// The camera's own rendering says how bright the photo is meant to be. Measured with weights of its own: another
// thread may be changing those of the program.
float measurePreview(const QByteArray& path, const LuminanceSettings& luminance)
{
    const Bitmap preview = load(FIF_RAW, path, RAW_PREVIEW);
    if (!preview)
        return -1;
    const int width = int(FreeImage_GetWidth(preview.get())), height = int(FreeImage_GetHeight(preview.get()));
    const PixelBuffer picture = newPixels(size_t(width) * height * 3);
    if (!picture || convertBitmapToRGB16(width, height, preview.get(), picture.get()) != MP_SUCCESS)
        return -1;
    return averageLuminance(picture.get(), width, height, chosenWeights(luminance, picture.get(), width, height));
}

// --- Small photos ---

constexpr int smallSide = 600;

// Given a size, the decoder leaves out the fine detail and most of its work.
void loadSmallJpeg(SmallPhoto& photo)
{
    const QByteArray name = QFile::encodeName(photo.path);
    if (const Bitmap header = load(FIF_JPEG, name, FIF_LOAD_NOPIXELS)) {
        photo.fullSize = upright(sizeOf(header.get()), orientationOf(header.get()));
        photo.bitmap =
            load(FIF_JPEG, name, JPEG_FAST | JPEG_EXIFROTATE | smallSide << 16); // the size stands above the flags
    }
}

// The library turns the camera's own rendering if that knows the orientation itself. Where there is none, it
// develops the sensor's data, and turns that.
void loadCameraPreview(SmallPhoto& photo)
{
    const QByteArray name = QFile::encodeName(photo.path);
    const Bitmap header = load(FIF_RAW, name, FIF_LOAD_NOPIXELS);
    Bitmap preview = header ? load(FIF_RAW, name, RAW_PREVIEW) : nullptr;
    if (!preview)
        return;
    const int orientation = orientationOf(preview.get(), photo.path);
    photo.fullSize = upright(sizeOf(header.get()), orientation);
    const bool isTurned = orientationOf(preview.get()) || sizeOf(preview.get()) == photo.fullSize;
    photo.bitmap = isTurned ? std::move(preview) : upright(std::move(preview), orientation);
}

void shrink(Bitmap& bitmap)
{
    if (pixelsOf(bitmap.get()) <= 1e6)
        return;
    const QSize size = sizeOf(bitmap.get()).scaled(smallSide, smallSide, Qt::KeepAspectRatio).expandedTo({1, 1});
    Bitmap small(FreeImage_Rescale(bitmap.get(), size.width(), size.height(), FILTER_BOX));
    if (!small)
        return;
    FreeImage_CloneMetadata(small.get(), bitmap.get());
    bitmap = std::move(small);
}

} // namespace

int formatOfContent(const QString& path)
{
    // To the library a grey TIFF that names a camera looks like what a sensor saw.
    const FREE_IMAGE_FORMAT format = FreeImage_GetFileType(QFile::encodeName(path), 0);
    const bool isNamedTiff = QFileInfo(path).suffix().startsWith("tif", Qt::CaseInsensitive);
    return format == FIF_RAW && isNamedTiff ? FIF_TIFF : format;
}

QString unreadableText()
{
    return IExposure::tr("Datei konnte nicht geladen werden.");
}

bool isDecodable(const QString& path)
{
    FileMessages messages(path);
    const QByteArray name = QFile::encodeName(path);
    const FREE_IMAGE_FORMAT format = formatOf(name);
    const bool isWhole = format != FIF_UNKNOWN && obstacleTo(name, format).isEmpty() && load(format, name, 0);
    messages.forget();
    return isWhole;
}

bool checkImageFile(const QString& path)
{
    if (formatOf(QFile::encodeName(path)) != FIF_UNKNOWN)
        return true;
    report(path, QCoreApplication::translate("CLoadThread", "Datei ist kein Bild"));
    return false;
}

Bitmap loadImageHeader(const QString& path)
{
    const QByteArray name = QFile::encodeName(path);
    const FREE_IMAGE_FORMAT format = formatOf(name);
    return format == FIF_UNKNOWN ? nullptr : load(format, name, FIF_LOAD_NOPIXELS);
}

Bitmap LoadImageToFiBitmap(const QString& path, bool autoRotate, const LuminanceSettings& luminance,
                           float* previewLuminance)
{
    if (previewLuminance)
        *previewLuminance = -1;
    FileMessages messages(path);
    const QByteArray name = QFile::encodeName(path);
    const FREE_IMAGE_FORMAT format = formatOf(name);
    if (!checkImageFile(path))
        return {};
    if (const QString obstacle = obstacleTo(name, format); !obstacle.isEmpty()) {
        report(path, obstacle);
        return {};
    }
    if (format == FIF_RAW && previewLuminance)
        *previewLuminance = measurePreview(name, luminance);

    const double start = MP_getTime();
    Bitmap bitmap = load(format, name, format == FIF_JPEG ? JPEG_ACCURATE | JPEG_EXIFROTATE : 0);
    logLine("%6.2f ms Load: %s", MP_getElapsedSince(start), name.constData());
    if (!bitmap) {
        messages.reportLoss(unreadableText());
        return bitmap;
    }
    if (messages.isEndMissing())
        messages.reportLoss(IExposure::tr("Die Datei ist unvollständig, ein Teil des Fotos fehlt."));
    if (format == FIF_JPEG || format == FIF_RAW)
        forgetOrientation(bitmap.get()); // the decoder has turned it
    else if (autoRotate)
        bitmap = autoRotateByExif(std::move(bitmap), path);
    return bitmap;
}

SmallPhoto loadSmallPhoto(const QString& path, bool autoRotate)
{
    FileMessages messages(path);
    const QByteArray name = QFile::encodeName(path);
    const FREE_IMAGE_FORMAT format = formatOf(name);
    SmallPhoto photo{path};
    photo.obstacle = format == FIF_UNKNOWN ? QCoreApplication::translate("CLoadThread", "Datei ist kein Bild")
                                           : obstacleTo(name, format);
    if (photo.obstacle.isEmpty()) {
        if (format == FIF_JPEG)
            loadSmallJpeg(photo);
        else if (format == FIF_RAW)
            loadCameraPreview(photo);
        else if ((photo.bitmap = load(format, name, 0))) {
            if (autoRotate)
                photo.bitmap = autoRotateByExif(std::move(photo.bitmap), path);
            photo.fullSize = sizeOf(photo.bitmap.get());
        }
        if (photo.bitmap)
            shrink(photo.bitmap);
        else
            photo.obstacle = unreadableText();
    }
    messages.forget();
    return photo;
}

bool convertBitmapToRGB48(FIBITMAP* bitmap, uint16_t* picture, const LuminanceSettings& luminance)
{
    const int width = int(FreeImage_GetWidth(bitmap)), height = int(FreeImage_GetHeight(bitmap));
    if (convertBitmapToRGB16(width, height, bitmap, picture) != MP_SUCCESS)
        return false;
    applyLuminance(luminance, picture, width, height);
    return true;
}
