/*
 * Carries a decoder's answer through a memory file as a block of 64 bytes with the description's
 * size, the padded description and the pixels. readAnswer maps what writeAnswer wrote, checks the
 * sizes, reads the description and lays a bitmap over the mapped pixels, which keeps the mapping
 * alive. toBytes and metadataFrom pack the metadata alone, compressed. Each pair of stream
 * operators must name its fields in the same order, or what follows is read from the wrong place.
 */
#include "decoder/answer.h"

#include "decoder/metadata_bytes.h"

#include <algorithm>
#include <cstring>
#include <fcntl.h>
#include <FreeImage.h>
#include <libdeflate.h>
#include <QDataStream>
#include <QIODevice>
#include <QtEndian>
#include <sys/mman.h>
#include <sys/stat.h>
#include <unistd.h>

// The memory begins with the size of the description, and ends with the pixels' rows from bottom to top.

// Qt's own way to read a list takes memory for as many entries as the stream claims to have.
template <typename Entry> static void writeList(QDataStream& stream, const QList<Entry>& list)
{
    stream << quint32(list.size());
    for (const Entry& entry : list)
        stream << entry;
}
template <typename Entry> static void readList(QDataStream& stream, QList<Entry>& list)
{
    constexpr quint32 most = 1 << 17; // an empty entry takes five times as much memory as it has bytes here
    quint32 count;
    stream >> count;
    // Too high a count marks the stream as corrupt, and so the loop below doesn't start.
    if (count > most)
        stream.setStatus(QDataStream::ReadCorruptData);
    // The first entry that can't be read ends the loop, so a false count costs one entry too many
    // at most. That entry stays in the list; callers look at the stream's status before they use
    // it.
    for (; count > 0 && stream.status() == QDataStream::Ok; --count)
        stream >> list.emplaceBack();
}

static QDataStream& operator<<(QDataStream& stream, const PhotoTag& tag)
{
    return stream << tag.group << tag.id << tag.name << tag.text << tag.meaning << tag.value;
}
static QDataStream& operator>>(QDataStream& stream, PhotoTag& tag)
{
    return stream >> tag.group >> tag.id >> tag.name >> tag.text >> tag.meaning >> tag.value;
}
static QDataStream& operator<<(QDataStream& stream, const PhotoMetadata& metadata)
{
    writeList(stream, metadata.tags);
    return stream << metadata.format << metadata.profile << metadata.dotsX << metadata.dotsY;
}
static QDataStream& operator>>(QDataStream& stream, PhotoMetadata& metadata)
{
    readList(stream, metadata.tags);
    return stream >> metadata.format >> metadata.profile >> metadata.dotsX >> metadata.dotsY;
}

bool isInherited(int group)
{
    return group == FIMD_COMMENTS || group == FIMD_IPTC || group == FIMD_XMP || group == FIMD_EXIF_RAW;
}

QByteArray toBytes(const PhotoMetadata& metadata)
{
    QByteArray bytes;
    QDataStream stream(&bytes, QIODevice::WriteOnly);
    // Must be the version that metadataFrom sets, since Qt's encoding of its types depends on it.
    stream.setVersion(projectStream);
    stream << metadata;
    return qCompress(bytes);
}

PhotoMetadata metadataFrom(const QByteArray& bytes)
{
    // qCompress writes first how long they will be. Qt doesn't hold a stranger to that.
    constexpr quint32 start = 4;
    // Four bytes or fewer leave length 0, which ends in empty metadata below.
    const quint32 length = bytes.size() > start ? qFromBigEndian<quint32>(bytes.constData()) : 0;
    if (length > mostMetadata)
        return {};
    // Memory is taken only now that the announced length is within the limit.
    QByteArray content(length, '\0');
    const std::unique_ptr<libdeflate_decompressor, void (*)(libdeflate_decompressor*)> decompressor(
        libdeflate_alloc_decompressor(), libdeflate_free_decompressor);
    // Without a place to report the real length (the null at the end), libdeflate succeeds only if
    // exactly `length` bytes come out. Less or more counts as failure.
    if (length == 0 || !decompressor ||
        libdeflate_zlib_decompress(decompressor.get(), bytes.constData() + start, size_t(bytes.size()) - start,
                                   content.data(), length, nullptr) != LIBDEFLATE_SUCCESS)
        return {};
    QDataStream stream(content);
    stream.setVersion(projectStream);
    PhotoMetadata metadata;
    stream >> metadata;
    return stream.status() == QDataStream::Ok ? metadata : PhotoMetadata();
}

namespace {

constexpr size_t mostDescription = mostMetadata, mostPixels = (size_t(1) << 29) - 1;
constexpr size_t alignment = 64; // of the pixels: vectors begin where they like to

struct PixelFormat
{
    qint32 type = -1, width = 0, height = 0, bits = 0; // type -1: there are none
    quint32 pitch = 0, red = 0, green = 0, blue = 0, profileFlags = 0;
    QByteArray palette;
};

QDataStream& operator<<(QDataStream& stream, const PixelFormat& f)
{
    return stream << f.type << f.width << f.height << f.bits << f.pitch << f.red << f.green << f.blue
                  << f.profileFlags << f.palette;
}
QDataStream& operator>>(QDataStream& stream, PixelFormat& f)
{
    return stream >> f.type >> f.width >> f.height >> f.bits >> f.pitch >> f.red >> f.green >> f.blue >>
           f.profileFlags >> f.palette;
}
size_t paletteBytes(FIBITMAP* bitmap)
{
    // An 8-bit bitmap has 256 colours of 4 bytes, so 1024 bytes; one without a palette gives 0.
    return FreeImage_GetPalette(bitmap) ? FreeImage_GetColorsUsed(bitmap) * sizeof(RGBQUAD) : 0;
}

PixelFormat formatOf(FIBITMAP* bitmap)
{
    return {FreeImage_GetImageType(bitmap),
            qint32(FreeImage_GetWidth(bitmap)),
            qint32(FreeImage_GetHeight(bitmap)),
            qint32(FreeImage_GetBPP(bitmap)),
            FreeImage_GetPitch(bitmap),
            FreeImage_GetRedMask(bitmap),
            FreeImage_GetGreenMask(bitmap),
            FreeImage_GetBlueMask(bitmap),
            FreeImage_GetICCProfile(bitmap)->flags,
            QByteArray(reinterpret_cast<char*>(FreeImage_GetPalette(bitmap)), qsizetype(paletteBytes(bitmap)))};
}

// A bitmap whose pixels stay where they are.
Bitmap bitmapOver(const std::shared_ptr<void>& pages, size_t start, size_t end, const PixelFormat& f)
{
    // The division can't overflow as a product might, and height is known to be at least 1 by
    // then. With a height of 1000, widths up to 536870 pass. The last test makes sure that the
    // rows end within the mapping.
    if (f.type < FIT_BITMAP || f.type > FIT_RGBAF || f.width < 1 || f.height < 1 ||
        size_t(f.width) > mostPixels / size_t(f.height) || f.pitch % 4 != 0 ||
        size_t(f.pitch) * size_t(f.height) > end - start)
        return {};
    uint8_t* const pixels = static_cast<uint8_t*>(pages.get()) + start;
    // The first FALSE tells the library to use the pixels in place. The deleter holds a share of
    // `pages`, so the mapping outlasts the bitmap. Afterwards the bits of a pixel are asked from
    // the library, which sets them itself for types other than FIT_BITMAP: 3 pixels of 24 bits
    // need 72 bits, and a pitch of 12 bytes offers 96.
    Bitmap bitmap(FreeImage_ConvertFromRawBitsEx(FALSE, pixels, FREE_IMAGE_TYPE(f.type), f.width, f.height,
                                                 int(f.pitch), unsigned(f.bits), f.red, f.green, f.blue, FALSE),
                  BitmapDeleter{pages});
    // The library's own length of a line has only 32 bits.
    if (!bitmap || size_t(f.width) * FreeImage_GetBPP(bitmap.get()) > size_t(f.pitch) * 8)
        return {};
    // The shorter length counts: a palette that is too long is cut, and one that is too short
    // leaves the library's remaining colours.
    if (const size_t size = paletteBytes(bitmap.get()); size > 0)
        std::memcpy(FreeImage_GetPalette(bitmap.get()), f.palette.constData(),
                    std::min(size, size_t(f.palette.size())));
    // The flags matter without a profile too: they tell whether the colours are CMYK.
    FreeImage_GetICCProfile(bitmap.get())->flags = WORD(f.profileFlags);
    return bitmap;
}

bool writeAll(int file, const char* bytes, size_t size)
{
    // The system may take fewer bytes than offered, so the rest is offered again. A result of 0
    // counts as failure, or the loop might not end.
    while (size > 0) {
        const ssize_t written = write(file, bytes, size);
        if (written <= 0)
            return false;
        bytes += written;
        size -= size_t(written);
    }
    return true;
}

} // namespace

bool writeAnswer(int memory, const DecoderAnswer& answer)
{
    // Without a bitmap the type stays -1, which bitmapOver turns into no bitmap on the other side.
    const PixelFormat format = answer.bitmap ? formatOf(answer.bitmap.get()) : PixelFormat();
    QByteArray description;
    QDataStream stream(&description, QIODevice::WriteOnly);
    writeList(stream, answer.messages);
    stream << answer.isCut << answer.size << answer.bits << answer.metadata << format;
    // Fills up to the next multiple of 64, so that the pixels begin on one: 100 bytes get -100 &
    // 63 = 28 more and become 128. A multiple of 64 gets none.
    description.append(-description.size() & (alignment - 1), '\0');
    // Eight numbers, of which the first is the size and the others are 0, so that the description
    // begins at byte 64.
    const uint64_t size[alignment / sizeof(uint64_t)] = {uint64_t(description.size())};
    return writeAll(memory, reinterpret_cast<const char*>(size), sizeof(size)) &&
           writeAll(memory, description.constData(), size_t(description.size())) &&
           (!answer.bitmap ||
            writeAll(memory, reinterpret_cast<const char*>(FreeImage_GetBits(answer.bitmap.get())),
                     size_t(format.pitch) * size_t(format.height)));
}

std::optional<DecoderAnswer> readAnswer(int memory)
{
    constexpr size_t start = alignment;
    struct stat file;
    // The seal comes before the size is asked: from then on the file can't become shorter than
    // `end`, and touching a mapped page doesn't end in a bus error. Memory that refuses the seal
    // gives no answer.
    if (fcntl(memory, F_ADD_SEALS, F_SEAL_SHRINK) != 0 || fstat(memory, &file) != 0 || size_t(file.st_size) < start)
        return {};
    const size_t end = size_t(file.st_size);
    void* const address = mmap(nullptr, end, PROT_READ | PROT_WRITE, MAP_SHARED | MAP_POPULATE, memory, 0);
    if (address == MAP_FAILED)
        return {};
    // Unmaps when the last owner goes: the bitmap if there is one, or else this function, also on
    // its early returns.
    const std::shared_ptr<void> pages(address, [end](void* mapped) { munmap(mapped, end); });

    // Copied out once, so that the checks and the later uses see the same number even if the other
    // process still writes.
    uint64_t size;
    std::memcpy(&size, address, sizeof(size));
    if (size > std::min(end - start, mostDescription) || size % alignment != 0)
        return {};
    // A copy too, so the description can't change while it is read.
    const QByteArray description(static_cast<const char*>(address) + start, qsizetype(size));
    QDataStream stream(description);
    DecoderAnswer answer;
    PixelFormat format;
    readList(stream, answer.messages);
    stream >> answer.isCut >> answer.size >> answer.bits >> answer.metadata >> format;
    if (stream.status() != QDataStream::Ok)
        return {};
    if (answer.size.isEmpty())
        answer.size = {};
    answer.bits = std::clamp(answer.bits, 0, 128);
    // Pixels that fail the checks leave the bitmap null, but the rest of the answer is still
    // returned.
    answer.bitmap = bitmapOver(pages, start + size, end, format);
    return answer;
}
