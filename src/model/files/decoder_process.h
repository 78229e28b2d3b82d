#pragma once

// All pictures but JPEG are read by lumetra_decoder, the small program beside ours. What a file does to its decoder
// costs only this photo.

#include "decoder/reading.h"

// From any thread. Throws an UnusablePhoto when there is nothing to read, or the decoder has failed.
DecoderAnswer readApart(const QString& path, Reading reading, bool turns = false);

// What the camera wrote. Both throw an UnusablePhoto when that can't be read, which doesn't mean that there is
// none.
PhotoMetadata metadataOfFile(const QString& path);
// As a photo carries it: all before the pixels of a JPEG, or what `toBytes` made of the file's.
PhotoMetadata metadataOf(const QByteArray& cameraBytes);
