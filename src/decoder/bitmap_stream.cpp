/*
 * Writes a FreeImage bitmap to a Qt stream and builds a new one from such a stream. The fields of
 * the header come first, then the tags up to an end mark, then, if wanted, the palette and the
 * rows. Nothing in the stream names the fields, so writer and reader must change together. The
 * caller owns the bitmap that readBitmap returns; one that turns out incomplete is unloaded there.
 */
#include "decoder/bitmap_stream.h"

#include <algorithm>
#include <cstring>
#include <FreeImage.h>
#include <QByteArray>
#include <QDataStream>
#include <QIODevice>

namespace {

// Takes the place of a model's number behind the last tag, and lies outside the range of models
// that are written.
constexpr qint32 endOfTags = FIMD_NODATA;

QByteArray bytesOf(const void* data, size_t size)
{
    return data ? QByteArray(static_cast<const char*>(data), qsizetype(size)) : QByteArray();
}

void writeTags(QDataStream& stream, FIBITMAP* bitmap)
{
    for (qint32 model = FIMD_COMMENTS; model <= FIMD_EXIF_RAW; ++model) {
        FITAG* tag = nullptr;
        FIMETADATA* const search = FreeImage_FindFirstMetadata(FREE_IMAGE_MDMODEL(model), bitmap, &tag);
        if (!search)
            continue;
        // The search has already delivered its first tag, so that is written before the next one
        // is asked for.
        do
            stream << model << QByteArray(FreeImage_GetTagKey(tag)) << QByteArray(FreeImage_GetTagDescription(tag))
                   << quint16(FreeImage_GetTagID(tag)) << qint32(FreeImage_GetTagType(tag))
                   << quint32(FreeImage_GetTagCount(tag))
                   << bytesOf(FreeImage_GetTagValue(tag), FreeImage_GetTagLength(tag));
        while (FreeImage_FindNextMetadata(search, &tag));
        FreeImage_FindCloseMetadata(search);
    }
    stream << endOfTags;
}

void readTags(QDataStream& stream, FIBITMAP* bitmap)
{
    for (qint32 model; (stream >> model).status() == QDataStream::Ok && model != endOfTags;) {
        QByteArray key, description, value;
        quint16 id;
        qint32 type;
        quint32 count;
        // Read in full before the tag is judged, so that the stream stands at the next tag even
        // when this one is skipped.
        stream >> key >> description >> id >> type >> count >> value;
        // An entry of a tag takes at least one byte whatever its type, so a count above the
        // value's length can't be true.
        const bool isSound = model >= FIMD_COMMENTS && model <= FIMD_EXIF_RAW && type > FIDT_NOTYPE &&
                             type <= FIDT_IFD8 && count > 0 && count <= value.size();
        FITAG* const tag = isSound ? FreeImage_CreateTag() : nullptr;
        if (!tag)
            continue;
        FreeImage_SetTagKey(tag, key.constData());
        FreeImage_SetTagDescription(tag, description.constData());
        FreeImage_SetTagID(tag, id);
        FreeImage_SetTagType(tag, FREE_IMAGE_MDTYPE(type));
        FreeImage_SetTagCount(tag, count);
        FreeImage_SetTagLength(tag, DWORD(value.size()));
        if (FreeImage_SetTagValue(tag, value.constData())) // not when count and length disagree
            FreeImage_SetMetadata(FREE_IMAGE_MDMODEL(model), bitmap, key.constData(), tag);
        // The bitmap keeps a copy of its own, so this one is deleted whether or not it was
        // accepted.
        FreeImage_DeleteTag(tag);
    }
}

void writePixels(QDataStream& stream, FIBITMAP* bitmap)
{
    stream << bytesOf(FreeImage_GetPalette(bitmap), FreeImage_GetColorsUsed(bitmap) * sizeof(RGBQUAD));
    // Rows go out without the padding at their ends: 3 pixels of 24 bits are 9 bytes, though they
    // take 12 in memory.
    for (unsigned y = 0; y < FreeImage_GetHeight(bitmap); ++y)
        stream.writeRawData(reinterpret_cast<const char*>(FreeImage_GetScanLine(bitmap, int(y))),
                            int(FreeImage_GetLine(bitmap)));
}

bool readPixels(QDataStream& stream, FIBITMAP* bitmap)
{
    QByteArray palette;
    // Read even if the bitmap has no palette, since the rows begin behind it.
    stream >> palette;
    if (RGBQUAD* const colours = FreeImage_GetPalette(bitmap))
        std::memcpy(colours, palette.constData(),
                    std::min(size_t(palette.size()), FreeImage_GetColorsUsed(bitmap) * sizeof(RGBQUAD)));
    // Follows from the width and bits that the bitmap was made with, so both sides come to the
    // same length. A row that comes short fails the whole bitmap.
    const int line = int(FreeImage_GetLine(bitmap));
    for (unsigned y = 0; y < FreeImage_GetHeight(bitmap); ++y)
        if (stream.readRawData(reinterpret_cast<char*>(FreeImage_GetScanLine(bitmap, int(y))), line) != line)
            return false;
    return true;
}

} // namespace

void writeBitmap(QDataStream& stream, FIBITMAP* bitmap, bool withPixels)
{
    const FIICCPROFILE* const profile = FreeImage_GetICCProfile(bitmap);
    stream << withPixels << qint32(FreeImage_GetImageType(bitmap)) << qint32(FreeImage_GetWidth(bitmap))
           << qint32(FreeImage_GetHeight(bitmap)) << qint32(FreeImage_GetBPP(bitmap))
           << quint32(FreeImage_GetRedMask(bitmap)) << quint32(FreeImage_GetGreenMask(bitmap))
           << quint32(FreeImage_GetBlueMask(bitmap)) << quint32(FreeImage_GetDotsPerMeterX(bitmap))
           << quint32(FreeImage_GetDotsPerMeterY(bitmap)) << bytesOf(profile->data, profile->size)
           << quint16(profile->flags);
    writeTags(stream, bitmap);
    if (withPixels)
        writePixels(stream, bitmap);
}

FIBITMAP* readBitmap(QDataStream& stream, size_t mostPixels)
{
    bool withPixels;
    qint32 type, width, height, bits;
    quint32 red, green, blue, dotsX, dotsY;
    QByteArray profile;
    quint16 profileFlags;
    stream >> withPixels >> type >> width >> height >> bits >> red >> green >> blue >> dotsX >> dotsY >> profile >>
        profileFlags;
    // Both sides are at least 1 when they are multiplied, and as 32-bit numbers they can't
    // overflow 64 bits. The limit is checked before memory is taken for the pixels.
    if (stream.status() != QDataStream::Ok || type < FIT_BITMAP || type > FIT_RGBAF || width < 1 || height < 1 ||
        size_t(width) * size_t(height) > mostPixels)
        return nullptr;
    FIBITMAP* const bitmap = withPixels
                                 ? FreeImage_AllocateT(FREE_IMAGE_TYPE(type), width, height, bits, red, green, blue)
                                 : FreeImage_Allocate(width, height, 1);
    if (!bitmap)
        return nullptr;
    FreeImage_SetDotsPerMeterX(bitmap, dotsX);
    FreeImage_SetDotsPerMeterY(bitmap, dotsY);
    if (!profile.isEmpty())
        FreeImage_CreateICCProfile(bitmap, profile.data(), long(profile.size()));
    FreeImage_GetICCProfile(bitmap)->flags = profileFlags;
    readTags(stream, bitmap);
    // The status is asked once more because readTags also ends, without a word, when the stream
    // breaks off.
    if ((!withPixels || readPixels(stream, bitmap)) && stream.status() == QDataStream::Ok)
        return bitmap;
    FreeImage_Unload(bitmap);
    return nullptr;
}
