/*
 * Builds small TIFF, raw and JPEG files byte by byte, so that tests control each tag. directory()
 * is the common core: it lays out a list of tags for a given position, since places inside such a
 * file are counted from the TIFF header. exifBlock() and writeTiff() call it twice, first to
 * measure and then with the real places filled in. addExif() puts a finished block into a JPEG
 * that already exists.
 */
#include "model/photo_files.h"

#include "core/pictures/bitmap_conversion.h"
#include "support/whole_files.h"

#include <algorithm>
#include <FreeImage.h>
#include <QFile>
#include <QtEndian>

namespace {

// The type of the value decides how many bytes are written, so callers cast to the width that the
// format wants; a wrong one would shift everything behind it.
template <typename T> void append(QByteArray& bytes, T value)
{
    value = qToLittleEndian(value);
    bytes.append(reinterpret_cast<const char*>(&value), sizeof(value));
}

// The tags as a directory that lies at `start`; longer values follow it.
QByteArray directory(std::vector<ExifTag> tags, size_t start)
{
    // TIFF wants entries in ascending order of their ids. The list is a copy, so the caller's
    // order stays as it was.
    std::ranges::sort(tags, {}, &ExifTag::id);
    // Two bytes for the number of entries, 12 for each entry and 4 for the place of the next
    // directory: two tags at 8 end at 8 + 2 + 24 + 4 = 38, where the longer values begin.
    const size_t end = start + 2 + tags.size() * 12 + 4;
    QByteArray entries, longer;
    append(entries, uint16_t(tags.size()));
    for (const ExifTag& tag : tags) {
        QByteArray value = tag.type == ExifTag::Text ? tag.text + '\0' : QByteArray();
        for (const uint32_t number : tag.numbers)
            if (tag.type == ExifTag::Byte)
                append(value, uint8_t(number));
            else if (tag.type == ExifTag::Short)
                append(value, uint16_t(number));
            else
                append(value, number);
        // Counts values, not bytes: "Maker" has 6 with its closing zero, and six numbers make
        // three fractions.
        const size_t count = tag.type == ExifTag::Text       ? value.size()
                             : tag.type == ExifTag::Fraction ? tag.numbers.size() / 2
                                                             : tag.numbers.size();
        append(entries, tag.id);
        append(entries, uint16_t(tag.type));
        append(entries, uint32_t(count));
        // Up to four bytes stand in the entry itself, padded with zeros at the end. Anything
        // longer goes behind the directory, and the entry holds its place instead.
        if (value.size() <= 4)
            entries += value.leftJustified(4, '\0');
        else {
            append(entries, uint32_t(end + longer.size()));
            longer += value;
        }
    }
    append(entries, uint32_t(0)); // there is no further one
    return entries + longer;
}

// Little-endian mark, the number 42 and the place of the first directory, 8, which is right behind
// this header. The length is given because of the zero bytes.
const QByteArray tiffHeader("II*\0\x08\0\0\0", 8);

} // namespace

QByteArray exifBlock(const ExifData& exif)
{
    const size_t start = tiffHeader.size();
    std::vector<ExifTag> main = exif.main;
    const size_t ownTags = main.size();
    main.push_back({0x8769, ExifTag::Long, {}, {0}});
    main.push_back({0x8825, ExifTag::Long, {}, {0}});
    const size_t advancedAt = start + directory(main, start).size();
    const QByteArray advanced = directory(exif.advanced, advancedAt);
    const size_t positionAt = advancedAt + advanced.size();
    // The index still fits because directory() sorted only its copy. Without any tags of its own,
    // main takes 30 bytes, so advanced lies at 38 and, being 6 bytes long when empty, puts
    // position at 44. The six bytes of "Exif" in front are not counted.
    main[ownTags].numbers = {uint32_t(advancedAt)};
    main[ownTags + 1].numbers = {uint32_t(positionAt)};
    return QByteArray("Exif\0\0", 6) + tiffHeader + directory(main, start) + advanced +
           directory(exif.position, positionAt);
}

void writeJpeg(const QString& path, const Picture& picture, const ExifData& exif)
{
    FIBITMAP* bitmap = FreeImage_Allocate(picture.width, picture.height, 24);
    MP_convertRGB16ToBitmap24(picture.width, picture.height, bitmap, picture.pixels.data());
    FreeImage_Save(FIF_JPEG, bitmap, QFile::encodeName(path), JPEG_QUALITYSUPERB | JPEG_SUBSAMPLING_444);
    FreeImage_Unload(bitmap);

    addExif(path, exifBlock(exif));
}

void addExif(const QString& path, const QByteArray& block)
{
    // The length is written with its high byte first, unlike the numbers in the block, and
    // includes its own two bytes but not the mark. A block of 56 bytes gives 58. The block may
    // have at most 65533 bytes, or the length no longer fits.
    QByteArray segment("\xff\xe1");
    segment += char((block.size() + 2) >> 8);
    segment += char((block.size() + 2) & 255);
    // Position 2 is right behind the start mark, ahead of all other segments.
    writeFile(path, contentOf(path).insert(2, segment + block));
}

void writeTiff(const QString& path, std::vector<ExifTag> tags, const QByteArray& pixels,
               const std::vector<ExifTag>& second)
{
    const size_t start = tiffHeader.size();
    // The list must not be empty, and its last tag has to be the one for the pixels, whatever its
    // id. The reference stays valid, since nothing is added to the list.
    ExifTag& place = tags.back();
    place.numbers = {0};
    const size_t end = start + directory(tags, start).size();
    for (ExifTag& tag : tags)
        if (tag.id == 330) // where the directory of another picture is
            tag.numbers = {uint32_t(end + pixels.size())};
    place.numbers = {uint32_t(end)};
    // An empty second directory still adds 6 bytes behind the pixels, which nothing points to
    // unless there is a tag 330.
    writeFile(path, tiffHeader + directory(tags, start) + pixels + directory(second, end + pixels.size()));
}

void writeRaw(const QString& path, const Picture& picture)
{
    const uint32_t width = picture.width, height = picture.height;
    // Tag 273 stands last, out of order, because writeTiff() fills in the last one; directory()
    // sorts it into place.
    std::vector<ExifTag> tags = {
        {254, ExifTag::Long, {}, {0}}, // the picture itself, not a smaller one
        {256, ExifTag::Long, {}, {width}},
        {257, ExifTag::Long, {}, {height}},
        {258, ExifTag::Short, {}, {16}},    // bits
        {259, ExifTag::Short, {}, {1}},     // not compressed
        {262, ExifTag::Short, {}, {32803}}, // one colour a pixel
        {271, ExifTag::Text, "Maker"},
        {272, ExifTag::Text, "Model"},
        {274, ExifTag::Short, {}, {6}}, // orientation
        {277, ExifTag::Short, {}, {1}},
        {278, ExifTag::Long, {}, {height}},
        {279, ExifTag::Long, {}, {width * height * 2}},
        {33421, ExifTag::Short, {}, {2, 2}},
        {33422, ExifTag::Byte, {}, {0, 1, 1, 2}}, // red green, green blue
        {50706, ExifTag::Byte, {}, {1, 4, 0, 0}}, // version
        {50708, ExifTag::Text, "Maker Model"},
        {50728, ExifTag::Fraction, {}, {1, 1, 1, 1, 1, 1}}, // neutral colour
        {273, ExifTag::Long, {}},
    };
    // Keeps one of the three colours of each pixel: y % 2 + x % 2 is 0 for red, 1 for green and 2
    // for blue, matching the pattern in tag 33422. At x = 3, y = 1 it is 2, so blue.
    QByteArray pixels;
    for (uint32_t y = 0; y < height; ++y)
        for (uint32_t x = 0; x < width; ++x)
            append(pixels, picture.pixels[(size_t(y) * width + x) * 3 + y % 2 + x % 2]);
    writeTiff(path, tags, pixels);
}

void writeGreyTiff(const QString& path, int width, int height, uint16_t grey)
{
    // The braces below do not accept an int where a uint32_t is wanted. The size in bytes, w * h *
    // 2, has to fit into 32 bits.
    const uint32_t w = width, h = height;
    QByteArray pixels;
    for (uint32_t i = 0; i < w * h; ++i)
        append(pixels, grey);
    writeTiff(path,
              {{256, ExifTag::Long, {}, {w}},
               {257, ExifTag::Long, {}, {h}},
               {258, ExifTag::Short, {}, {16}},
               {259, ExifTag::Short, {}, {1}},
               {262, ExifTag::Short, {}, {1}},
               {271, ExifTag::Text, "Maker"},
               {272, ExifTag::Text, "Model"},
               {277, ExifTag::Short, {}, {1}},
               {278, ExifTag::Long, {}, {h}},
               {279, ExifTag::Long, {}, {w * h * 2}},
               {273, ExifTag::Long, {}}},
              pixels);
}

void cutOff(const QString& path, double share)
{
    // Read completely before the same path is written again. The share lies between 0 and 1, and
    // the size is rounded down: half of 1001 bytes is 500.
    const QByteArray bytes = contentOf(path);
    writeFile(path, bytes.first(qsizetype(double(bytes.size()) * share)));
}
