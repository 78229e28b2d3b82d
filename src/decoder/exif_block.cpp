/*
 * Finds, reads and overwrites values in the camera's block without taking it apart. exifDirectory
 * finds the first directory, directoryNamedAt follows a written place to another, and valuesOf
 * tells where a tag's values stand, which serves reading and correcting alike. Directories are
 * checked against the block's end before their entries are searched. Corrections keep the block's
 * length, so places found earlier stay right. The same search serves the start of a TIFF, and
 * whole JPEGs are walked through for blocks that are cut off.
 */
#include "decoder/exif_block.h"

#include <QCryptographicHash>
#include <QFile>
#include <QList>
#include <QtEndian>

namespace {

constexpr qsizetype header = 6; // places in the block count from behind it

// Doesn't check that the number lies inside the block; callers do that first. The wide result lets
// them add to a 32-bit place without overflow.
template <typename Number> qsizetype numberAt(QByteArrayView block, qsizetype at, bool isLittle)
{
    const char* const bytes = block.data() + at;
    return isLittle ? qFromLittleEndian<Number>(bytes) : qFromBigEndian<Number>(bytes);
}

// Where the value of a tag stands; several times in a damaged directory.
QList<qsizetype> valuesOf(qsizetype tag, QByteArrayView block, const ExifDirectory& directory)
{
    // An entry holds the tag in 2 bytes, the type in 2, the count in 4 and the value in 4. From a
    // place in the returned list, the count is therefore 4 bytes back and the type 6.
    constexpr qsizetype valueInEntry = 8;
    QList<qsizetype> places;
    for (qsizetype at = directory.start; at < directory.end(); at += ExifDirectory::entrySize)
        if (numberAt<quint16>(block, at, directory.isLittle) == tag)
            places << at + valueInEntry;
    return places;
}

QList<qsizetype> orientationsIn(QByteArrayView block, const ExifDirectory& directory)
{
    constexpr qsizetype orientation = 0x0112;
    return valuesOf(orientation, block, directory);
}

// A time always takes 20 bytes, and stands elsewhere.
QByteArray timeIn(QByteArrayView block, const std::optional<ExifDirectory>& directory, qsizetype tag)
{
    constexpr qsizetype length = 19;
    const auto places = directory ? valuesOf(tag, block, *directory) : QList<qsizetype>();
    // The entry holds only the place of the text. 0 stands for not found, which no real place can
    // be, as `header` is added to it.
    const qsizetype at = places.isEmpty() ? 0 : header + numberAt<quint32>(block, places[0], directory->isLittle);
    return at > 0 && at + length <= block.size() ? block.sliced(at, length).toByteArray() : QByteArray();
}

// The directory whose place is written at `at`, whole or not; none when there is no place or it lies outside.
std::optional<ExifDirectory> directoryNamedAt(QByteArrayView block, qsizetype at)
{
    if (at + 4 > block.size())
        return {};
    // The byte order is written once, at the start of the header, and holds for the whole block.
    const bool isLittle = block[header] == 'I';
    // A written place of 8 means byte 14 of the block: the number of entries stands there, and the
    // entries begin at 16. A written 0 means that there is no directory.
    const qsizetype place = header + numberAt<quint32>(block, at, isLittle);
    if (place == header || place + 2 > block.size())
        return {};
    return ExifDirectory{place + 2, int(numberAt<quint16>(block, place, isLittle)), isLittle};
}

// What the camera wrote about the exposure.
std::optional<ExifDirectory> detailsIn(QByteArrayView block, const std::optional<ExifDirectory>& photo)
{
    constexpr qsizetype details = 0x8769;
    const auto places = photo ? valuesOf(details, block, *photo) : QList<qsizetype>();
    const auto directory = places.isEmpty() ? std::nullopt : directoryNamedAt(block, places[0]);
    return directory && directory->end() <= block.size() ? directory : std::nullopt;
}

// The digits behind the second in which the photo was taken. Up to four bytes stand in the entry itself.
QByteArray fractionOfSecond(QByteArrayView block)
{
    constexpr qsizetype taken = 0x9291, mostDigits = 9;
    const auto details = detailsIn(block, exifDirectory(block));
    const auto places = details ? valuesOf(taken, block, *details) : QList<qsizetype>();
    if (places.isEmpty())
        return {};
    // Text has one byte for each counted character, so the count is also the length in bytes.
    const qsizetype length = numberAt<quint32>(block, places[0] - 4, details->isLittle);
    const qsizetype at = length <= 4 ? places[0] : header + numberAt<quint32>(block, places[0], details->isLittle);
    // Nine digits and the zero that ends the text make ten bytes at most; anything longer counts
    // as unknown.
    return at + length <= block.size() && length <= mostDigits + 1 ? block.sliced(at, length).toByteArray()
                                                                   : QByteArray();
}

// Whether the photo's directory and that of its thumbnail, if there is one, are there to their ends.
bool isWhole(QByteArrayView block)
{
    // A directory only passes exifDirectory with the four bytes behind it, so the thumbnail's
    // place can be read there.
    const auto photo = exifDirectory(block);
    const auto thumbnail = photo ? directoryNamedAt(block, photo->end()) : std::nullopt;
    return photo && (!thumbnail || thumbnail->end() <= block.size());
}

// Where they begin. A JPEG is a row of segments: 0xff, a mark, and mostly the length of what follows.
QList<qint64> cutExifBlocks(QFile& jpeg)
{
    constexpr uchar pixels = 0xda, camera = 0xe1;
    // Marks such as 0xd8, the start of the picture, stand alone. What follows them is no length
    // and must not be skipped over.
    const auto hasLength = [](uchar mark) { return mark > 1 && mark < 0xff && (mark < 0xd0 || mark > 0xd8); };
    QList<qint64> found;
    for (qint64 at = 0; jpeg.seek(at);) {
        const QByteArray start = jpeg.read(4);
        if (start.size() < 4)
            break;
        if (uchar(start[0]) != 0xff || !hasLength(uchar(start[1]))) {
            // Goes on byte by byte until a segment begins: after 0xff 0xd8 at the file's start,
            // the tries at 0 and 1 fail, and the one at 2 finds the first segment.
            ++at;
            continue;
        }
        if (uchar(start[1]) == pixels)
            break;
        // Counts its own two bytes but not the mark. With a length of 100 at place 2, the content
        // is the 98 bytes from 6 on, and the next segment begins at 104.
        const int length = qFromBigEndian<quint16>(start.data() + 2);
        if (uchar(start[1]) == camera) {
            // The lower bound is for lengths of 0 and 1, which would ask for a negative number of
            // bytes.
            const QByteArray block = jpeg.read(qMax(length - 2, 0));
            if (block.startsWith("Exif") && !isWhole(block))
                found << at + 4;
        }
        at += 2 + length;
    }
    return found;
}

} // namespace

std::optional<ExifDirectory> exifDirectory(QByteArrayView block)
{
    // The place of the first directory stands in the header behind 2 bytes for the byte order and
    // 2 for a fixed number. The 4 bytes demanded at the end hold the place of the next directory,
    // which correctExif overwrites.
    const auto directory = directoryNamedAt(block, header + 4);
    return directory && directory->end() + 4 <= block.size() ? directory : std::nullopt;
}

QByteArray captureTimeOfExif(QByteArrayView block)
{
    constexpr qsizetype fileWritten = 0x0132, taken = 0x9003;
    const auto photo = exifDirectory(block);
    const QByteArray time = timeIn(block, detailsIn(block, photo), taken);
    return time.isEmpty() ? timeIn(block, photo, fileWritten) : time;
}

QByteArray shotOfExif(QByteArrayView block)
{
    const QByteArray fraction = fractionOfSecond(block);
    // A fraction of zeros doesn't tell the shots of a burst apart, so it counts like a missing
    // one.
    if (std::ranges::any_of(fraction, [](char digit) { return digit >= '1' && digit <= '9'; }))
        return captureTimeOfExif(block) + '.' + fraction;
    // Otherwise the block's own content is the mark. What correctExif changes in a saved picture
    // is first changed here in the same way, so that the photo and pictures with its block get the
    // same hash.
    QByteArray inherited = block.toByteArray();
    correctExif(inherited, {0, 0}); // pictures have sizes of their own
    return inherited.isEmpty() ? inherited : QCryptographicHash::hash(inherited, QCryptographicHash::Md5);
}

int orientationOfExif(QByteArrayView block)
{
    const auto directory = exifDirectory(block);
    const auto places = directory ? orientationsIn(block, *directory) : QList<qsizetype>();
    return places.isEmpty() ? 0 : int(numberAt<quint16>(block, places.first(), directory->isLittle));
}

int orientationOfTiff(const QString& path)
{
    QFile file(path);
    const QByteArray start = file.open(QIODevice::ReadOnly) ? file.read(8) : QByteArray();
    if (start.size() < 8 || (!start.startsWith("II") && !start.startsWith("MM")))
        return 0;
    // The directory often stands behind the pixels.
    const bool isLittle = start[0] == 'I';
    // Places in a TIFF count from the file's first byte, so `header` isn't added here.
    file.seek(numberAt<quint32>(start, 4, isLittle));
    const QByteArray count = file.read(2);
    const int length = count.size() < 2 ? 0 : numberAt<quint16>(count, 0, isLittle) * ExifDirectory::entrySize;
    const QByteArray entries = file.read(length);
    // Counts the entries that were really read: if the file ends after 30 bytes of them, 2 are
    // searched.
    const auto places = orientationsIn(entries, {0, int(entries.size() / ExifDirectory::entrySize), isLittle});
    return places.isEmpty() ? 0 : int(numberAt<quint16>(entries, places.first(), isLittle));
}

void correctExif(QByteArray& block, QSize size)
{
    const auto directory = exifDirectory(block);
    if (!directory)
        return;
    // The type of `number` decides how many bytes are overwritten, hence the casts at the calls.
    const auto write = [&](qsizetype at, auto number) {
        directory->isLittle ? qToLittleEndian(number, block.data() + at) : qToBigEndian(number, block.data() + at);
    };
    constexpr quint16 upright = 1;
    for (const qsizetype at : orientationsIn(block, *directory))
        write(at, upright);
    // Keeps the type that the entry announces and writes 4 or 2 bytes to match. Entries of other
    // types stay as they are, and without a directory nothing happens.
    const auto writeSize = [&](const std::optional<ExifDirectory>& place, quint16 tag, int length) {
        constexpr qsizetype shortNumber = 3, longNumber = 4;
        for (const qsizetype at : place ? valuesOf(tag, block, *place) : QList<qsizetype>())
            if (const qsizetype type = numberAt<quint16>(block, at - 6, place->isLittle); type == longNumber)
                write(at, quint32(length));
            else if (type == shortNumber)
                write(at, quint16(length));
    };
    const auto details = detailsIn(block, directory);
    // The size stands in two places, under different tags: in the first directory and in the
    // details about the exposure.
    for (const auto& [place, width, height] : {std::tuple(directory, 0x0100, 0x0101), {details, 0xa002, 0xa003}}) {
        writeSize(place, width, size.width());
        writeSize(place, height, size.height());
    }
    // The thumbnail's bytes stay in the block, but nothing leads to them any more.
    write(directory->end(), quint32(0)); // no directory follows
}

QByteArray withoutCutExif(const QString& path)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return {};
    const QList<qint64> blocks = cutExifBlocks(file);
    // Reading on begins at the start again, since the search has moved the file's position.
    if (blocks.isEmpty() || !file.seek(0))
        return {};
    QByteArray jpeg = file.readAll();
    // "Exif" becomes "-xif", which readers don't recognise as camera data. No byte is removed, so
    // the lengths of the segments still hold.
    for (const qint64 block : blocks)
        if (block < jpeg.size())
            jpeg[block] = '-';
    return jpeg;
}
