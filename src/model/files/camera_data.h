#pragma once

#include "model/files/image_writer.h"

// Gives a picture that is about to be saved the metadata and the colour profile of its photo, as far as they are
// still true and the format can hold them.
void takeMetadata(FIBITMAP* bitmap, const PictureFormat& format, const PictureOrigin& origin);

// Its caption, keywords and other texts, as JPEG and TIFF keep them. Empty when it has none.
QByteArray iptcBlock(const PhotoMetadata& photo);
