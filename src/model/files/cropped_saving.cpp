/*
 * Cuts the kept part out of a picture, puts the subtitle on it and passes the result to
 * writePicture as a bitmap. The crop is turned into a pixel rectangle once, and then one of two
 * sources supplies the bitmap: a new fusion of the series, or the 16-bit pixels of the finished
 * picture. When neither can be made, short memory is reported and the empty bitmap still goes on
 * to writePicture.
 */
#include "model/files/cropped_saving.h"

#include "model/files/subtitle.h"
#include "model/progress_phases.h"

#include <algorithm>
#include <FreeImage.h>
#include <QFileInfo>

namespace {

bool isWhole(const QRect& part, const PictureView& picture)
{
    return part.size() == QSize(picture.width, picture.height);
}

Bitmap partOfStack(const CExposureSeries& series, const PictureView& picture, const QRect& part)
{
    Bitmap whole = bitmapOfStack(series);
    if (!whole || isWhole(part, picture))
        return whole;
    if (!isMemoryAvailable(double(part.width()) * part.height() * sizeof(FIRGBF)))
        return {};
    // FreeImage_Copy wants right and bottom just past the part, while QRect counts its last pixel:
    // with left 10 and width 100, right() is 109 and 110 must be passed.
    return Bitmap(FreeImage_Copy(whole.get(), part.left(), part.top(), part.right() + 1, part.bottom() + 1));
}

Bitmap partOfPicture(const PictureFormat& format, const PictureView& picture, const QRect& part,
                     const SCropData& subtitle)
{
    if (isWhole(part, picture) && subtitle.text.isEmpty())
        return bitmapOfPicture(format, picture.width, picture.height, picture.pixels);

    const size_t row = size_t(part.width()) * 3, values = row * part.height();
    const PixelBuffer copy = isMemoryAvailable(double(values) * sizeof(uint16_t)) ? newPixels(values) : nullptr;
    if (!copy)
        return {};
    // Offsets count 16-bit values, three to a pixel. In a picture 4000 wide, a part at left 10 and
    // top 2 begins at (2 * 4000 + 10) * 3 = 24030.
    for (int y = 0; y < part.height(); ++y)
        std::copy_n(picture.pixels + (size_t(part.top() + y) * picture.width + part.left()) * 3, row,
                    &copy[y * row]);
    if (!imprintSubtitle({copy.get(), part.width(), part.height()}, subtitle))
        return {};
    return bitmapOfPicture(format, part.width(), part.height(), copy.get());
}

} // namespace

bool saveImageWithCrop(const QString& path, const PictureFormat& format, const PictureView& picture,
                       const SCropData& crop, const PictureFileOptions& options, const PictureOrigin& origin,
                       const CExposureSeries* stack)
{
    if (!picture.pixels || picture.width < 1 || picture.height < 1)
        return false;
    const QRect part = croppedPixels(crop, {picture.width, picture.height});
    // The subtitle is imprinted only on the 16-bit copy, so a text rules out the new fusion.
    const bool fusesAnew = stack && format.depth == PictureFormat::Float && crop.text.isEmpty();
    Bitmap bitmap = fusesAnew ? partOfStack(*stack, picture, part) : partOfPicture(format, picture, part, crop);
    if (!bitmap)
        reportShortMemory(PhaseNone);
    return writePicture(path, format, std::move(bitmap), options, origin);
}

bool saveImageWithCrop(const QString& path, const PictureView& picture, const SCropData& crop,
                       const PictureFileOptions& options, const PictureOrigin& origin)
{
    const QString extension = QFileInfo(path).suffix().toLower();
    for (const PictureFormat& format : pictureFormats())
        if (extension == format.extension)
            return saveImageWithCrop(path, format, picture, crop, options, origin);
    return false;
}
