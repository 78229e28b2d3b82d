#include "postprocessing/presets/small_stack.h"

#include "core/pictures/resampling.h"
#include "model/photo/exposure_pictures.h"
#include "model/series/exposure_series.h"
#include "postprocessing/chain/finishing_settings.h"

#include <algorithm>

static SmallStack small;

void forgetSmallStack()
{
    small = {};
}

const SmallStack& smallStack(QSize box)
{
    const PictureView stack = g_pExposureSeries ? g_pExposureSeries->preview() : PictureView{};
    if (!stack.pixels) {
        forgetSmallStack();
        return small;
    }
    int width = box.width(), height = box.height();
    fitSizeToAspect(width, height, stack.width, stack.height);
    const QSize size(std::max(width, 1), std::max(height, 1));
    if (small.source == stack.pixels && small.size == size)
        return small;
    small = {newPixels(size_t(size.width()) * size_t(size.height()) * 3), size, {}, stack.pixels};
    if (small.pixels) {
        resizePicture(stack.width, stack.height, stack.pixels, size.width(), size.height(), small.pixels.get());
        small.weights =
            chosenWeights(finishingSettings().luminance, small.pixels.get(), size.width(), size.height());
    }
    return small;
}
