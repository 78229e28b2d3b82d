#pragma once

// Pictures as the photos of a series, for programs that link the model.

#include "core/pictures/bitmap_conversion.h"
#include "model/files/image_decoding.h"
#include "model/series/exposure_series.h"
#include "sample_series/scene.h"

#include <FreeImage.h>

inline Bitmap toBitmap(const Picture& picture)
{
    Bitmap bitmap(FreeImage_AllocateT(FIT_RGB16, picture.width, picture.height));
    MP_convertRGB16ToBitmap48(picture.width, picture.height, bitmap.get(), picture.pixels.data());
    return bitmap;
}

// As if loaded from files, but neither prepared nor aligned. The one in the middle is the master.
inline void addPictures(CExposureSeries& series, const std::vector<Picture>& pictures)
{
    for (const Picture& picture : pictures)
        series.addExposure(
            {"photo" + QString::number(series.m_Exposures.size() + 1) + ".tif", toBitmap(picture), -1});
    series.chooseMaster();
}

inline Picture toPicture(const PictureView& view)
{
    return {view.width, view.height, {view.pixels, view.pixels + view.size() * 3}};
}

inline PictureView viewOf(Picture& picture)
{
    return {picture.pixels.data(), picture.width, picture.height};
}

// Focus stacking as the program offers it first.
inline void chooseFocusStacking(CExposureSeries& series)
{
    series.m_sKernel = "MP_calcPixelHDRfocusstackmse";
    series.m_fParameters = {};
    series.m_fParameters[0][0] = 0.75f;
    series.m_fParameters[4][0] = 0.25f;
}

inline Picture toPicture(PhotoPixels pixels)
{
    const QSize size = pixels.size;
    const PixelBuffer picture = pixels ? pictureOf(std::move(pixels)) : nullptr;
    return picture ? toPicture(PictureView{picture.get(), size.width(), size.height()}) : Picture();
}

inline Picture readPicture(const QString& path) // empty: not readable
{
    return toPicture(loadPhoto(path, false, {}).pixels);
}
