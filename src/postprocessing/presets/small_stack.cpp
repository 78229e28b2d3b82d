/*
 * Keeps one scaled copy of the series' preview and makes it anew only when the source or the
 * fitted size has changed.
 */
#include "postprocessing/presets/small_stack.h"

#include "core/pictures/resampling.h"
#include "model/photo/exposure_pictures.h"
#include "model/series/exposure_series.h"

#include <algorithm>

namespace {

struct SmallStack
{
    PixelBuffer pixels;
    int width = 0, height = 0;
    const uint16_t* source = nullptr; // from which it was made
} small;

} // namespace

void forgetSmallStack()
{
    small = {};
}

PictureView smallStack(QSize box)
{
    const PictureView stack = g_pExposureSeries ? g_pExposureSeries->preview() : PictureView{};
    if (!stack.pixels) {
        forgetSmallStack();
        return {};
    }
    int width = box.width(), height = box.height();
    fitSizeToAspect(width, height, stack.width, stack.height);
    // A very long or narrow picture could otherwise shrink to a side of 0.
    width = std::max(width, 1);
    height = std::max(height, 1);
    // The source is known by its address alone, so new contents in the same buffer go unnoticed
    // until forgetSmallStack() is called.
    if (small.source != stack.pixels || small.width != width || small.height != height) {
        small = {newPixels(size_t(width) * size_t(height) * 3), width, height, stack.pixels};
        if (small.pixels)
            resizePicture(stack.width, stack.height, stack.pixels, width, height, small.pixels.get());
    }
    return {small.pixels.get(), width, height};
}
