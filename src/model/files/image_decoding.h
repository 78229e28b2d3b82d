#pragma once

// From an image file to its pixels. JPEG and plain TIFF are decoded here, all else by lumetra_decoder: no
// file can crash or hang the program. A photo of which a part is missing counts as unreadable. All of this may be
// called from any thread.

#include "model/files/photo_pixels.h"
#include "model/files/unusable_photo.h"
#include "model/photo/exposure.h"

bool isDecodable(const QString& path); // tries it, and reports nothing

// Whether it can be read, by its content or else by its name. Reported when not.
bool checkImageFile(const QString& path);

// The photo without its pixels. The size is empty when it can't be read.
struct PhotoHeader
{
    QSize size = {};
    int bits = 0; // of a pixel
};
PhotoHeader loadImageHeader(const QString& path);

// Tells the shot from all others, also in a burst; pictures that were made from it have inherited it. Only JPEG
// files know it, and it is empty when they don't.
QByteArray shotOfFile(const QString& path);

// A decoded photo on its way into a series.
struct SExposureFile
{
    QString path;
    PhotoPixels pixels = {};    // none when the file can't be read or is too large; that has been reported
    float targetLuminance = -1; // the brightness of the picture that the camera stored in a RAW file
    bool isRaw = false;
    std::optional<QByteArray> cameraBytes = {}; // none: they couldn't be read
    bool isStretched = false;                   // to the shape of the others
};
// Photos that know how the camera was held come upright; `autoRotate` covers those kinds of files whose decoders
// leave them lying.
SExposureFile loadPhoto(const QString& path, bool autoRotate, const LuminanceSettings& luminance);

// A photo as fast as it can be had, for a look at it: up to a megapixel, turned as loadPhoto turns it.
struct SmallPhoto
{
    QString path;
    PhotoPixels pixels = {};
    QSize fullSize = {};
    QString obstacle = {}; // why there are no pixels
    int64_t captureTime = -1;
    QByteArray shot = {}; // as shotOfFile tells it
};
SmallPhoto loadSmallPhoto(const QString& path, bool autoRotate); // reports nothing

// The 16-bit picture of a bitmap of any kind, from top to bottom. The program's luminance weights follow from it.
bool convertBitmapToRGB48(FIBITMAP* bitmap, uint16_t* picture, const LuminanceSettings& luminance);
