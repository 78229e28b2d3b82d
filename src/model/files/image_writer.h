#pragma once

// From a finished picture to its file. The old file of that name survives until the new one is whole.

#include "model/photo/exposure.h"

#include <vector>

class CExposureSeries;

struct PictureFormat
{
    enum Depth { Bits8, Bits16, Float };

    const char* filter; // of file dialogs; options keep it, and users read it translated
    const char* extension;
    int library; // as the image-file library counts formats
    Depth depth;

    QString shownFilter() const;
};
const std::vector<PictureFormat>& pictureFormats(); // the first four also hold depth maps

// The user's choices for formats that have any. Compressions are places in the lists of the options.
struct PictureFileOptions
{
    int jpegQuality = 95;
    bool jpegOptimized = false, jpegProgressive = false;
    int tiffCompression = 3; // none, Packbits, Deflate, LZW
    int pngCompression = 2;  // none, fast, normal, best
    bool pngInterlaced = false;
};
PictureFileOptions chosenFileOptions(); // in the GUI thread

// What the camera wrote into the photo that a picture was made from. It goes along.
struct PictureOrigin
{
    PhotoMetadata metadata = {};
    bool keepProfile = true; // the photo's colours were not converted
};
PictureOrigin originOf(const CExposureSeries& series); // its master

// The pixels as the format wants them. Null without memory.
Bitmap bitmapOfPicture(const PictureFormat& format, int width, int height, const uint16_t* picture);
Bitmap bitmapOfDepthMap(const PictureFormat& format, int width, int height, const uint16_t* depthMap);
// A stack for formats with floats, fused anew by the weights of its last calculation in full size. It has the finer
// steps that the 16-bit result has lost.
Bitmap bitmapOfStack(const CExposureSeries& series);

// False when it can't be written, and then nothing has changed. A large picture takes seconds: called from the GUI
// thread, windows are painted meanwhile, but take no input.
bool writePicture(const QString& path, const PictureFormat& format, Bitmap bitmap,
                  const PictureFileOptions& options = {}, const PictureOrigin& origin = {});
