// The two buffers in which all chains leave their results: one for full runs, one for previews.

#include "core/log.h"
#include "core/pictures/picture_sizes.h"
#include "core/pictures/resampling.h"
#include "core/stopwatch.h"
#include "model/photo/exposure_pictures.h"
#include "model/progress_phases.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/run/run_memory.h"

#include <algorithm>

namespace {

constexpr int bytesPerPixel = 3 * sizeof(uint16_t);

// Pixels and size belong together: the size is set only once there are pixels. Without pixels
// there is no result.
struct ResultBuffer
{
    PixelBuffer pixels;
    QSize size;

    PictureView picture() const { return {pixels.get(), size.width(), size.height()}; }
    // A default QSize is -1 by -1, so the size means something only where there are pixels.
    double bytes() const { return pixels ? double(picture().size()) * bytesPerPixel : 0; }
};
ResultBuffer fullResult, previewResult;

ResultBuffer& resultOf(bool preview)
{
    return preview ? previewResult : fullResult;
}

// False: there is no memory.
bool resizeResult(QSize size, bool preview)
{
    ResultBuffer& result = resultOf(preview);
    if (result.pixels && result.size == size)
        return true;
    const size_t pixels = size_t(size.width()) * size_t(size.height());
    // What a full run is about to release counts as free: its old result and the pictures kept
    // from earlier runs. A preview leaves the kept pictures in place, so it counts nothing.
    const double replaced = preview ? 0 : result.bytes() + runMemory().bytes();
    if (!isMemoryAvailable(double(pixels) * bytesPerPixel - replaced))
        return false;
    // The check above has relied on this memory, so it must be free before the allocation.
    if (!preview)
        runMemory().clear();
    // The old buffer goes first, so that the two never need room together. If the allocation then
    // fails, there is no result at all.
    result = {};
    result.pixels = newPixels(pixels * 3);
    if (!result.pixels)
        return false;
    result.size = size;
    return true;
}

} // namespace

bool CPostProcessing::InitBuffer(const uint16_t* source, int sourceWidth, int sourceHeight, int width, int height,
                                 bool preview)
{
    if (!source || sourceWidth < 1 || sourceHeight < 1)
        return false;
    fitSizeToAspect(width, height, sourceWidth, sourceHeight);
    // However narrow the source, either side keeps at least one pixel.
    const QSize size(std::max(width, 1), std::max(height, 1));
    if (!resizeResult(size, preview)) {
        // A preview that finds no memory fails silently; only a full run reports it.
        if (!preview)
            reportShortMemory(PhaseFinish);
        return false;
    }
    const double start = MP_getTime();
    resizePicture(sourceWidth, sourceHeight, source, size.width(), size.height(), resultOf(preview).pixels.get());
    logStep("CPostProcessing::InitBuffer - PreScale: %g", MP_getElapsedSince(start));
    return true;
}

// Works on the buffer that InitBuffer has filled, so InitBuffer with the same `preview` has to
// come first. The full size is passed separately, because the buffer may be smaller.
bool CPostProcessing::Process(int fullWidth, int fullHeight, bool preview)
{
    return Process(resultOf(preview).picture(), {fullWidth, fullHeight}, finishingSettings(), preview);
}

// The buffer keeps ownership. The pointer holds until a full run changes the size or the buffers
// are freed, and is null without a result.
uint16_t* CPostProcessing::getResultBuffer()
{
    return fullResult.pixels.get();
}

// An invalid size, -1 by -1, when there is no result.
QSize CPostProcessing::getResultSize()
{
    return fullResult.size;
}

QPixmap CPostProcessing::getResultPixmap(bool updateBackground, bool preview)
{
    const auto& [pixels, width, height] = resultOf(preview).picture();
    return renderRGB48ToPixmap(pixels, width, height, width, height, updateBackground);
}

QPixmap CPostProcessing::getResultHistogram(int width, int height, const HistogramSwitches& shown)
{
    const PictureView picture = fullResult.picture();
    return renderHistogramPixmap(picture.pixels, picture.width, picture.height, width, height, shown);
}

// The pictures kept for the next full run go too, so that run starts from its first step.
void CPostProcessing::freeResultBuffers()
{
    fullResult = {};
    previewResult = {};
    runMemory().clear();
}
