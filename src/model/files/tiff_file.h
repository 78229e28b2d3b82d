#pragma once

// Plain TIFF photos, as RAW developers write them: interleaved rows of 8 or 16 bits in grey or RGB. The codec reads
// them here, straight into the photo's picture, because the way through lumetra_decoder would take about twice as
// long. Every other kind goes that way, but for those of 16 bits that would become another picture.

#include "model/files/image_decoding.h"

PhotoHeader readPlainTiffHeader(const QString& path); // an empty size: another kind

// Nothing for another kind. Throws an UnusablePhoto when a part is missing, or nobody can read it.
PhotoPixels readPlainTiff(const QString& path, bool autoRotate);

// The image-file library has two faults in writing a TIFF, which are mended while the new file is still open for
// reading and writing. When the file would grow beyond 4 GB, the rest of the picture is missing without a word.
bool isWholeTiff(int file);
// The picture's texts (see iptcBlock()) are cut to a quarter: it counts them in fours, the codec in bytes.
bool setIptcOfTiff(int file, QByteArray block);
