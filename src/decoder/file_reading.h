#pragma once

#include <FreeImage.h>

// As FreeImage_Load, but it comes to an end: some decoders keep asking a file that was cut off for its next bytes.
// Null when the file can't be decoded.
FIBITMAP* decodeFile(FREE_IMAGE_FORMAT format, const char* path, int flags);
