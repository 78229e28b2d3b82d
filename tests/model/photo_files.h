#pragma once

// Photo files as cameras write them, and damaged ones.

#include "sample_series/scene.h"

#include <QByteArray>
#include <QString>
#include <vector>

// What a camera writes down. A fraction is two numbers.
struct ExifTag
{
    enum Type : uint16_t { Byte = 1, Text = 2, Short = 3, Long = 4, Fraction = 5 };
    uint16_t id;
    Type type;
    QByteArray text;
    std::vector<uint32_t> numbers = {};
};
struct ExifData
{
    std::vector<ExifTag> main, advanced, position;
};

void writeJpeg(const QString& path, const Picture& picture, const ExifData& exif = {});
// The directory stands in front, so that a cut file still announces all pixels. Its last tag tells where they
// start, which is filled in here, as is the place of a second directory.
void writeTiff(const QString& path, std::vector<ExifTag> tags, const QByteArray& pixels,
               const std::vector<ExifTag>& second = {});
// What the sensor of a camera saw that was held upright, with the top of the scene at its right side.
void writeRaw(const QString& path, const Picture& picture);
// A grey picture of 16 bits that names the camera it came from.
void writeGreyTiff(const QString& path, int width, int height, uint16_t grey);
QByteArray exifBlock(const ExifData& exif);
void addExif(const QString& path, const QByteArray& block); // to a JPEG; the block begins with "Exif\0\0"
void cutOff(const QString& path, double share);             // keeps so much of the file
