/*
 * Draws 16-bit pictures, histograms and weight maps into 32-bit images for the screen. The drawing
 * functions settle a size, get an image from newImage, which may be smaller than asked for or
 * null, let the image core fill its pixels and hand it to toPixmap. They share one border colour:
 * some calls measure it from the finished image, others set it to a neutral grey, and the last of
 * them decides what pictureBorderColour returns.
 */
#include "model/photo/exposure_pictures.h"

#include "core/drawing/histogram_graph.h"
#include "core/heap.h"
#include "core/log.h"
#include "core/pictures/display_rendering.h"
#include "core/pictures/image_statistics.h"
#include "core/pictures/picture_sizes.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/photo/exposure.h"
#include "model/photo/picture_memory.h"
#include "ui/kit/display_pixels.h"
#include "ui/options/program_options.h"
#include "ui/pixmap_service.h"

#include <algorithm>
#include <atomic>
#include <memory>

static constexpr QRgb neutralBorder = qRgb(46, 46, 46);
// Atomic, so that one thread can set it while another reads it.
static std::atomic<QRgb> borderColour = neutralBorder;

QRgb pictureBorderColour()
{
    return borderColour;
}

void setPictureBorderColour(QRgb colour)
{
    borderColour = colour;
}

// Photos and their stack are seen through the display gamma only while the user works on them.
static bool showsDisplayGamma()
{
    return MP_UI_GetExposureEditMode() && programOptions().gammaView;
}

// Smaller than asked for where the screen's pictures end.
static QImage newImage(int width, int height)
{
    // May shrink both sides, so callers must take the size from the image they get and not from
    // what they asked for.
    MP_UI_LimitImageSize(width, height, &width, &height);
    if (width < 1 || height < 1)
        return {};
    // Two 16-bit values make one 32-bit pixel: 1920 x 1080 needs 4,147,200 values, or 8,294,400
    // bytes.
    const size_t values = size_t(width) * size_t(height) * 2;
    if (values * sizeof(uint16_t) >= largeBlock && !isMemoryAvailable(double(values) * sizeof(uint16_t)))
        MP_freeTempBuffer(); // what the operators have left makes way for the picture that they have made
    // In the large pages of photos: in full size, touching small ones takes longer than drawing.
    auto pages = std::make_unique<PixelBuffer>(newPixels(values));
    auto* const bytes = reinterpret_cast<uchar*>(pages->get());
    if (!bytes)
        return {};
    // QImage doesn't own bytes that it is given. So the PixelBuffer itself goes on the heap, with
    // the byte count that munmap needs, and Qt passes it to this function when the last copy of
    // the image is gone.
    const auto release = [](void* owner) { delete static_cast<PixelBuffer*>(owner); };
    return QImage(bytes, width, height, QImage::Format_ARGB32, release, pages.release());
}

static QPixmap toPixmap(QImage image, bool setBorder)
{
    if (setBorder) {
        uint8_t red, green, blue;
        // Measured on the drawn pixels, so the frame matches what is shown, display gamma
        // included.
        MP_UI_GetBorderMeanColor(image.width(), image.height(), pixelsOf(image), &red, &green, &blue);
        borderColour = qRgb(red, green, blue);
    }
    return pixmapOf(std::move(image));
}

bool fitSizeToAspect(int& boxWidth, int& boxHeight, int sourceWidth, int sourceHeight)
{
    // Noted before the box changes. One positive side is enough to count as given, though the box
    // then still gets the size of the source.
    const bool boxGiven = boxWidth > 0 || boxHeight > 0;
    // A source of 4000 x 2000 in a box of 1000 x 1000 is the wider shape, so the height becomes
    // 2000 * 0.25 = 500. The fractions are cut off, so a very narrow source can end with a side of
    // 0, for which newImage returns a null image.
    if (boxWidth <= 0 || boxHeight <= 0 || sourceWidth < boxWidth || sourceHeight < boxHeight) {
        boxWidth = sourceWidth;
        boxHeight = sourceHeight;
    } else if (float(boxWidth) / float(boxHeight) >= float(sourceWidth) / float(sourceHeight))
        boxWidth = int(float(sourceWidth) * (float(boxHeight) / float(sourceHeight)));
    else
        boxHeight = int(float(sourceHeight) * (float(boxWidth) / float(sourceWidth)));
    return boxGiven;
}

QPixmap renderRGB48ToPixmap(const uint16_t* picture, int sourceWidth, int sourceHeight, int width, int height,
                            bool setBorder, bool gamma)
{
    QImage image = newImage(width, height);
    if (!picture || image.isNull())
        return {};
    MP_UI_zoomToARGB(ZoomArea::whole(image.width(), image.height(), sourceWidth, sourceHeight), picture,
                     pixelsOf(image), gamma);
    return toPixmap(std::move(image), setBorder);
}

QPixmap renderHistogramPixmap(const uint16_t* picture, int sourceWidth, int sourceHeight, int width, int height,
                              const HistogramSwitches& shown)
{
    if (!picture)
        return {};
    const double start = MP_getTime();
    // Both sides must be positive here, unlike in fitSizeToAspect.
    const bool boxGiven = width > 0 && height > 0;
    QImage image = boxGiven ? newImage(std::min(width, sourceWidth), std::min(height, sourceHeight))
                            : newImage(sourceWidth, sourceHeight);
    if (MP_UI_calcHistogram(picture, pixelsOf(image), image.width(), sourceWidth, sourceHeight, image.width(),
                            image.height(), shown.luminance, shown.red, shown.green, shown.blue, shown.cumulative,
                            1) != MP_SUCCESS)
        return {};
    if (MP_UI_GetTimingLog())
        logLine("%11.4f ms MP_UI_calcHistogram", MP_getElapsedSince(start));
    // Reached only after a successful calculation, so a failed histogram leaves the frame as it
    // was.
    if (!boxGiven)
        borderColour = neutralBorder;
    return toPixmap(std::move(image), false);
}

bool IExposure::fitToSize(int& width, int& height) const
{
    const PictureView size = current();
    return fitSizeToAspect(width, height, size.width, size.height);
}

QPixmap IExposure::getPixmap(int width, int height) const
{
    const bool boxGiven = fitToSize(width, height);
    // Tested after the fitting: with a current picture of 2400 x 1200, a box of 300 x 300 has
    // become 300 x 150, and the preview is drawn.
    const PictureView picture = width < 200 || height < 200 ? preview() : current();
    return renderRGB48ToPixmap(picture.pixels, picture.width, picture.height, width, height, !boxGiven,
                               showsDisplayGamma());
}

// Always of the size that is worked on: the other one may be old, and a histogram reads few pixels of either.
QPixmap IExposure::getHistogramPixmap(int width, int height, const HistogramSwitches& shown) const
{
    const PictureView picture = current();
    return renderHistogramPixmap(picture.pixels, picture.width, picture.height, width, height, shown);
}

QPixmap IExposure::getWeightOverlayPixmap(int width, int height, float opacity, const CExposure* red,
                                          const CExposure* green, const CExposure* blue) const
{
    fitToSize(width, height);
    const PictureView picture = current();
    QImage image = newImage(width, height);
    if (!picture.pixels || image.isNull())
        return {};
    // A channel without a photo gets an empty layer. The others hold plain pointers into their
    // photos, which must stay alive until the overlay is drawn.
    const auto layer = [](const CExposure* photo) {
        return photo ? WeightLayer{photo->currentWeightMap(), photo->currentManualWeightMap().get()}
                     : WeightLayer();
    };
    MP_UI_renderWeightOverlay(ZoomArea::whole(image.width(), image.height(), picture.width, picture.height),
                              picture.pixels, opacity, {layer(red), layer(green), layer(blue)}, pixelsOf(image),
                              showsDisplayGamma());
    // The grey is set here, and toPixmap gets false so that it doesn't measure the colours of the
    // overlay instead.
    borderColour = neutralBorder;
    return toPixmap(std::move(image), false);
}

QPixmap CExposure::getMapPixmap(int width, int height) const
{
    const bool boxGiven = fitToSize(width, height);
    const PictureView size = current();
    QImage image = newImage(width, height);
    if (!currentWeightMap() || image.isNull())
        return {};
    // Both maps are read with the size of current(), although its pixels are not drawn.
    MP_UI_renderWeightMap(ZoomArea::whole(image.width(), image.height(), size.width, size.height),
                          currentWeightMap(), currentManualWeightMap().get(), pixelsOf(image));
    return toPixmap(std::move(image), !boxGiven);
}
