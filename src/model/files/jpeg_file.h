#pragma once

// JPEG photos, which most series consist of. libjpeg-turbo, which is maintained and tested with hostile files,
// decodes them here, row by row into the photo's picture. Of what the camera wrote, only how it was held and the
// time are looked at.
//
// All but isJpeg throw an UnusablePhoto, also when a part of the photo is missing.

#include "model/files/photo_pixels.h"

#include <QByteArray>
#include <QString>

bool isJpeg(const QString& path); // by its first bytes

struct JpegHeader
{
    QSize size;             // upright
    QByteArray captureTime; // "2012:03:01 01:00:00"; empty: unknown
    QByteArray shot;        // see shotOfExif
};
JpegHeader readJpegHeader(const QString& path);

// The photo comes upright. `smallSide`: reduced to a half, a quarter or an eighth, as long as its longer side has
// that many pixels, which leaves out most of the work; 0: as it is. `head` receives the file up to its pixels.
PhotoPixels readJpeg(const QString& path, int smallSide = 0, QByteArray* head = nullptr);
