#pragma once

// From an image file to its pixels. What the image-file library has to say about a damaged file becomes a warning
// with the file's name. No file can crash or hang the program: the rarer formats are decoded by lumetra_decoder.
// All of this may be called from any thread.

#include "model/photo/exposure.h"

int formatOfContent(const QString& path); // as the image-file library counts formats
bool isDecodable(const QString& path);    // tries it, and reports nothing
QString unreadableText();                 // says of a file that it couldn't be loaded

// Whether it can be read, by its content or else by its name. Reported when not.
bool checkImageFile(const QString& path);

// The photo without its pixels: its size and what the camera wrote down. Null when it can't be read.
Bitmap loadImageHeader(const QString& path);

// Null when the file can't be read or is too large, which has been reported. Photos that know how the camera was
// held come upright; `autoRotate` covers those kinds of files that the library leaves lying. `previewLuminance`
// receives the brightness of the picture that the camera stored in a RAW file, or -1.
Bitmap LoadImageToFiBitmap(const QString& path, bool autoRotate, const LuminanceSettings& luminance,
                           float* previewLuminance = nullptr);

// A photo as fast as it can be had, for a look at it: up to a megapixel, turned as LoadImageToFiBitmap turns it.
struct SmallPhoto
{
    QString path;
    Bitmap bitmap = {};
    QSize fullSize = {};
    QString obstacle = {}; // why there is no bitmap
};
SmallPhoto loadSmallPhoto(const QString& path, bool autoRotate); // reports nothing

// The 16-bit picture of a bitmap of any kind, from top to bottom. The program's luminance weights follow from it.
bool convertBitmapToRGB48(FIBITMAP* bitmap, uint16_t* picture, const LuminanceSettings& luminance);
