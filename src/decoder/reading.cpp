#include "decoder/reading.h"

#include "decoder/exif_block.h"
#include "decoder/orientation.h"
#include "decoder/png_profile.h"
#include "decoder/tiff_profile.h"

#include <algorithm>
#include <cstdarg>
#include <cstdio>
#include <dlfcn.h>
#include <FreeImage.h>
#include <QFile>
#include <QFileInfo>
#include <QtEndian>

namespace {

// --- The file ---

// The library's decoders ask it for bytes. Some never notice that there are no more.
struct Source
{
    std::FILE* file;
    const bool isBmp; // whose decoder asks for all pixels at once
    int shortReads = 0;
    size_t missed = 0, askedAfterEnd = 0; // bytes

    static Source& of(fi_handle handle) { return *static_cast<Source*>(handle); }

    static unsigned DLL_CALLCONV read(void* bytes, unsigned size, unsigned count, fi_handle handle)
    {
        constexpr int patience = 100;
        constexpr size_t padding = 3; // without which some programs save the last row of a BMP
        Source& source = of(handle);
        const size_t wanted = size_t(size) * count, got = std::fread(bytes, 1, wanted, source.file);
        source.shortReads += got < wanted;
        source.missed += wanted - got;
        source.askedAfterEnd += got == 0 ? wanted : 0;
        if (source.isBmp ? source.missed > padding : source.shortReads > patience)
            throw "Unexpected end of file"; // a plain text is what the decoders throw and catch themselves
        return size > 0 ? unsigned(got / size) : 0;
    }
    static unsigned DLL_CALLCONV write(void*, unsigned, unsigned, fi_handle) { return 0; }
    static int DLL_CALLCONV seek(fi_handle handle, long offset, int origin)
    {
        return std::fseek(of(handle).file, offset, origin);
    }
    static long DLL_CALLCONV tell(fi_handle handle) { return std::ftell(of(handle).file); }
};

struct Closer
{
    void operator()(std::FILE* file) const { std::fclose(file); }
};

// The library knows only the BMP header of 40 bytes. Today's programs write longer ones, which begin in the same
// way. Such a file is returned without the rest of its header; for any other the answer is empty.
QByteArray bmpWithShortHeader(const QString& path)
{
    constexpr int pixelOffsetAt = 10, headerAt = 14, compressionAt = 30, shortHeader = 40;
    constexpr quint32 bitFields = 3, maskBytes = 12; // the channels' masks follow the short header
    QFile file(path);
    QByteArray bytes = file.open(QIODevice::ReadOnly) ? file.peek(headerAt + shortHeader) : QByteArray();
    if (bytes.size() < headerAt + shortHeader)
        return {};
    const auto numberAt = [&](int at) { return qFromLittleEndian<quint32>(bytes.constData() + at); };
    const quint32 header = numberAt(headerAt);
    if (header != 52 && header != 56 && header != 108 && header != 124)
        return {};
    const quint32 kept = shortHeader + (numberAt(compressionAt) == bitFields ? maskBytes : 0);
    qToLittleEndian<quint32>(numberAt(pixelOffsetAt) - (header - kept), bytes.data() + pixelOffsetAt);
    qToLittleEndian<quint32>(shortHeader, bytes.data() + headerAt);
    return bytes + file.readAll().remove(headerAt + kept, header - kept).mid(bytes.size());
}

// The first row of a PFM is the lowest, which the library doesn't know. Only our export plug-in begins at the top.
// Its header has four lines.
bool beginsAtTheTop(const QString& pfm)
{
    QFile file(pfm);
    return file.open(QIODevice::ReadOnly) && file.read(64).split('\n').value(3) == "-1.0000";
}

// --- The library ---

QStringList* messages = nullptr;
int tiffErrors = 0; // The codec tells of strips that are missing or damaged. The library makes do with the others.

void listenToLibrary(QStringList& receiver)
{
    messages = &receiver;
    FreeImage_SetOutputMessage([](FREE_IMAGE_FORMAT, const char* text) {
        if (messages->size() < 20)
            *messages << QString::fromLocal8Bit(text).trimmed();
    });
    using Handler = void (*)(const char*, const char*, va_list);
    const auto setHandler = reinterpret_cast<Handler (*)(Handler)>(dlsym(RTLD_DEFAULT, "TIFFSetErrorHandler"));
    if (setHandler)
        setHandler([](const char*, const char*, va_list) { ++tiffErrors; });
}

FREE_IMAGE_FORMAT formatOf(const QString& path)
{
    const QByteArray name = QFile::encodeName(path);
    FREE_IMAGE_FORMAT format = FreeImage_GetFileType(name, 0);
    // To the library a grey TIFF that names a camera looks like what a sensor saw.
    if (format == FIF_RAW && QFileInfo(path).suffix().startsWith("tif", Qt::CaseInsensitive))
        format = FIF_TIFF;
    if (format == FIF_UNKNOWN)
        format = FreeImage_GetFIFFromFilename(name);
    return format != FIF_UNKNOWN && FreeImage_FIFSupportsReading(format) ? format : FIF_UNKNOWN;
}

struct Loaded
{
    Bitmap bitmap = {};
    bool isCut = false;
};

Loaded load(FREE_IMAGE_FORMAT format, const QString& path, int flags)
{
    QByteArray adapted = format == FIF_BMP    ? bmpWithShortHeader(path)
                         : format == FIF_JPEG ? withoutCutExif(path)
                                              : QByteArray();
    const std::unique_ptr<std::FILE, Closer> file(adapted.isEmpty()
                                                      ? std::fopen(QFile::encodeName(path), "rbe")
                                                      : fmemopen(adapted.data(), size_t(adapted.size()), "rb"));
    if (!file)
        return {};
    Source source{file.get(), format == FIF_BMP};
    FreeImageIO calls = {Source::read, Source::write, Source::seek, Source::tell};
    tiffErrors = 0;
    Bitmap bitmap;
    try {
        bitmap.reset(FreeImage_LoadFromHandle(format, &calls, &source, flags));
    } catch (const std::exception& error) {
        FreeImage_OutputMessageProc(format, "%s", error.what());
    } catch (...) {
        FreeImage_OutputMessageProc(format, "Unknown exception");
    }
    if (format == FIF_PFM && bitmap && !beginsAtTheTop(path))
        FreeImage_FlipVertical(bitmap.get());

    // Most decoders find out themselves. Those of these formats read ahead.
    const bool readsAhead = format == FIF_JPEG || format == FIF_JP2 || format == FIF_J2K;
    const size_t harmless = format == FIF_RAW ? 4096 : 0; // for a RAW file's odd ends
    const size_t missed = bitmap ? source.askedAfterEnd : source.missed;
    return {std::move(bitmap), !readsAhead && format != FIF_TIFF && missed > harmless};
}

// --- The description ---

void describe(DecoderAnswer& answer, FIBITMAP* bitmap, const QString& path)
{
    answer.size = sizeOf(bitmap);
    answer.bits = qint32(FreeImage_GetBPP(bitmap));
    PhotoMetadata& metadata = answer.metadata;
    for (qint32 group = FIMD_COMMENTS; group <= FIMD_EXIF_RAW; ++group) {
        const auto model = FREE_IMAGE_MDMODEL(group);
        if (FreeImage_GetMetadataCount(model, bitmap) == 0) // the search reads behind an empty list
            continue;
        FITAG* tag = nullptr;
        FIMETADATA* const search = FreeImage_FindFirstMetadata(model, bitmap, &tag);
        do {
            PhotoTag& each = metadata.tags.emplaceBack();
            each.group = group;
            each.id = FreeImage_GetTagID(tag);
            each.name = FreeImage_GetTagKey(tag);
            each.meaning = FreeImage_GetTagDescription(tag);
            if (group < FIMD_XMP || group == FIMD_GEOTIFF)
                each.text = QString::fromUtf8(FreeImage_TagToString(model, tag)).trimmed();
            if (isInherited(group))
                each.value =
                    QByteArray(static_cast<const char*>(FreeImage_GetTagValue(tag)), FreeImage_GetTagLength(tag));
        } while (FreeImage_FindNextMetadata(search, &tag));
        FreeImage_FindCloseMetadata(search);
    }
    const FIICCPROFILE* const profile = FreeImage_GetICCProfile(bitmap);
    metadata.profile = metadata.format == FIF_PNG ? profileOfPng(path)
                       : metadata.format == FIF_TIFF
                           ? profileOfTiff(path)
                           : QByteArray(static_cast<const char*>(profile->data), profile->size);
    metadata.dotsX = FreeImage_GetDotsPerMeterX(bitmap);
    metadata.dotsY = FreeImage_GetDotsPerMeterY(bitmap);
}

double pixelBytes(const DecoderAnswer& answer)
{
    return double(answer.size.width()) * answer.size.height() * answer.bits / 8;
}

// The library turns the camera's own rendering if that knows the orientation itself. Where there is none, it
// develops the sensor's data, and turns that.
void readCameraPreview(DecoderAnswer& answer, const QString& path)
{
    Bitmap preview = load(FIF_RAW, path, RAW_PREVIEW).bitmap;
    const int orientation = orientationOf(preview.get(), path);
    answer.size = upright(answer.size, orientation);
    const bool isTurned = orientationOf(preview.get()) || sizeOf(preview.get()) == answer.size;
    answer.bitmap = isTurned ? std::move(preview) : upright(std::move(preview), orientation);
}

} // namespace

DecoderAnswer readPhoto(const QString& path, Reading reading, bool turns, double mostBytes)
{
    DecoderAnswer answer;
    listenToLibrary(answer.messages);
    const FREE_IMAGE_FORMAT format = formatOf(path);
    answer.metadata.format = format;
    if (format == FIF_UNKNOWN)
        return answer;

    int tagErrors = 0;
    if (FreeImage_FIFSupportsNoPixels(format)) {
        const Bitmap header = load(format, path, FIF_LOAD_NOPIXELS).bitmap;
        tagErrors = tiffErrors;
        if (header)
            describe(answer, header.get(), path);
        if (reading == Reading::Header || pixelBytes(answer) > mostBytes)
            return answer;
    }
    if (reading == Reading::Preview && format == FIF_RAW)
        readCameraPreview(answer, path);
    else if (Loaded photo = load(format, path, 0); photo.bitmap) {
        answer.isCut = photo.isCut || tiffErrors > tagErrors;
        if (answer.size.isEmpty())
            describe(answer, photo.bitmap.get(), path);
        answer.bitmap =
            turns && format != FIF_RAW ? autoRotateByExif(std::move(photo.bitmap), path) : std::move(photo.bitmap);
        answer.size = sizeOf(answer.bitmap.get());
    } else if (FreeImage_GetFileType(QFile::encodeName(path), 0) == FIF_UNKNOWN)
        answer.metadata.format = FIF_UNKNOWN; // only its name is that of a picture
    else
        answer.isCut = photo.isCut;
    if (reading == Reading::Header)
        answer.bitmap.reset();
    return answer;
}
