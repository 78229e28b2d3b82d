#pragma once

// A camera notes how it was held, as a number from 1 (upright) to 8, and leaves it to the reader to turn the photo.

#include "decoder/bitmap.h"

int orientationOf(FIBITMAP* bitmap); // 0: unknown
// The library is silent about the orientation of TIFF and of some RAW files: there the file itself tells.
int orientationOf(FIBITMAP* bitmap, const QString& path);

QSize upright(QSize size, int orientation);
Bitmap upright(Bitmap bitmap, int orientation); // turns, but doesn't mirror; without memory it stays as it is
Bitmap autoRotateByExif(Bitmap bitmap, const QString& path);
