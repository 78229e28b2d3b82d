#pragma once

// Plain TIFF photos, as RAW developers write them: interleaved rows of 8 or 16 bits in grey or RGB. The codec reads
// them here, straight into the photo's picture, because the way through lumetra_decoder would take about twice as
// long. Every other kind goes that way.

#include "model/files/image_decoding.h"

PhotoHeader readPlainTiffHeader(const QString& path); // an empty size: another kind

// Nothing for another kind, and for a photo that has to be turned. Throws an UnusablePhoto when a part is missing.
PhotoPixels readPlainTiff(const QString& path, bool autoRotate);

// Gives a finished TIFF, open for reading and writing, the texts of its picture (see iptcBlock()). The image-file
// library can't: it counts them in fours where the codec counts bytes, and three quarters are lost.
bool setIptcOfTiff(int file, const QByteArray& block);
