#pragma once

// The block of a JPEG in which the camera writes: "Exif\0\0", a header, and somewhere behind it a directory.

#include <optional>
#include <QByteArray>
#include <QSize>

struct ExifDirectory
{
    static constexpr int entrySize = 12;

    qsizetype start; // of the entries, counted from the block's first byte
    int count;
    bool isLittle; // numbers begin with their lowest byte

    qsizetype end() const { return start + qsizetype(count) * entrySize; } // the place of the next one follows
};

// The first directory; none when the block ends before it does.
std::optional<ExifDirectory> exifDirectory(QByteArrayView block);

// "2012:03:01 01:00:00": when the photo was taken, or else when its file was written. Empty: unknown.
QByteArray captureTimeOfExif(QByteArrayView block);

// Tells this shot from all others, also in a burst. Pictures that were made from it have inherited it. Empty:
// unknown.
QByteArray shotOfExif(QByteArrayView block);

int orientationOfExif(QByteArrayView block); // how the camera was held, 1..8; 0: unknown
// The same by a file that begins as a TIFF does. Most RAW files do.
int orientationOfTiff(const QString& path);

// For a saved picture: tells viewers that it is upright and how large, and hides the thumbnail of the unprocessed
// photo.
void correctExif(QByteArray& block, QSize size);

// The content of a JPEG whose camera data is cut off, with that data made unknown. Empty when all is well.
QByteArray withoutCutExif(const QString& path);
