/*
 * Renews a document's picture by copying the stack into its own buffer and letting the chain work
 * on that copy. makeRoom comes first, and a failure there leaves the former picture alone. The run
 * memory goes along to the chain, so that a later run can start from a kept picture.
 */
#include "postprocessing/run/finished_picture.h"

#include "core/settings.h"
#include "model/progress_phases.h"
#include "postprocessing/chain/chain.h"

#include <utility>

constexpr double pixelBytes = 3 * sizeof(uint16_t);

FinishedPicture::Renewal FinishedPicture::renew(CPostProcessing& chain, const PictureView& stack,
                                                const CExposureSeries* series, const FinishingSettings& settings)
{
    if (!stack.pixels)
        return Renewal::Failed;
    if (!makeRoom(stack.width, stack.height)) {
        reportShortMemory(PhaseFinish);
        return Renewal::Failed;
    }
    // The kept pictures give way when the operators would lack room. For 24 million pixels that is
    // 4 * 6 bytes * 24 million = 576 MB.
    if (spareBytes() > 0 && !isMemoryAvailable(picturesForSteps * pixelBytes * double(stack.size())))
        m_Memory = {};
    copyPicture(stack.pixels, m_Pixels.get(), stack.width, stack.height);
    chain.m_vLastRun = chain.m_vOperators;
    const bool isComplete = chain.Process(view(), series, settings, &m_Memory);
    // After an abort the chain stays as dirty as it was.
    if (!MP_UI_GetAbort())
        chain.m_bDirty = false;
    return isComplete ? Renewal::Complete : Renewal::Incomplete;
}

bool FinishedPicture::makeRoom(int width, int height)
{
    if (m_iWidth == width && m_iHeight == height)
        return true;
    // Only the growth counts, because the former picture and the kept ones are released below.
    // Going from 20 to 24 million pixels asks for 24 MB less the spare bytes.
    const double pixels = double(width) * height - double(view().size());
    if (!isMemoryAvailable(pixels * pixelBytes - spareBytes()))
        return false;
    PixelBuffer room = newPixels(size_t(width) * size_t(height) * 3); // takes no memory before it is written
    if (!room)
        return false;
    // This comes after the allocation, so that a failure loses nothing. It also drops the run
    // memory.
    clear();
    m_Pixels = std::move(room);
    m_iWidth = width;
    m_iHeight = height;
    return true;
}

PixelBuffer FinishedPicture::release()
{
    // The pixels have to move out before clear, which would free them.
    PixelBuffer pixels = std::move(m_Pixels);
    clear();
    return pixels;
}
