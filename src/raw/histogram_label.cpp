/*
 * Draws the histogram of a picture, with brightness and all three colours, into an image of the
 * label's fixed size and shows it.
 */
#include "raw/histogram_label.h"

#include "core/drawing/histogram_graph.h"
#include "core/params.h"
#include "model/photo/exposure.h"
#include "ui/kit/display_pixels.h"

CRawModuleHistogramm::CRawModuleHistogramm(QWidget* parent) : QLabel(parent)
{
    setFixedSize(296, 118);
}

void CRawModuleHistogramm::showImage(const PictureView& picture)
{
    constexpr bool luminance = true, red = true, green = true, blue = true, cumulative = false, fullGrid = true;
    QImage graph(size(), QImage::Format_RGB32);
    const int code = MP_UI_calcHistogram(picture.pixels, pixelsOf(graph), width(), picture.width, picture.height,
                                         width(), height(), luminance, red, green, blue, cumulative, fullGrid);
    // If the calculation fails for a picture that has pixels, the graph shown before stays.
    if (code == MP_SUCCESS || !picture.pixels)
        setPixmap(QPixmap::fromImage(graph));
}
