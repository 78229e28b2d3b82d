#pragma once

// A picture becomes a file with the user's crop and subtitle. No widgets: workers may call it too.

#include "model/files/crop_data.h"
#include "model/files/image_writer.h"

// True when the file was written; else an older one stays. The picture itself is never changed.
//
// `stack` is the series whose full-size result the picture is, untouched. Formats with floats then get its finer
// fusion, unless there is a subtitle.
bool saveImageWithCrop(const QString& path, const PictureFormat& format, const PictureView& picture,
                       const SCropData& crop = {}, const PictureFileOptions& options = {},
                       const PictureOrigin& origin = {}, const CExposureSeries* stack = nullptr);

// In the format that the extension names. False when it names none.
bool saveImageWithCrop(const QString& path, const PictureView& picture, const SCropData& crop = {},
                       const PictureFileOptions& options = {}, const PictureOrigin& origin = {});
