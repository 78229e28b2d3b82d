#pragma once

// A bitmap on its way from one process to another: size and kind, colour table, profile, metadata, pixels.

#include <cstddef>

class QDataStream;
struct FIBITMAP;

void writeBitmap(QDataStream& stream, FIBITMAP* bitmap, bool withPixels);

// Null when the stream is cut off, makes no sense, or announces more pixels than `mostPixels`. A bitmap that was
// written without pixels comes as a black one of its size, with one bit a pixel.
FIBITMAP* readBitmap(QDataStream& stream, size_t mostPixels);
