/*
 * Runs kernel calls on a picture that stays on the graphics card between them. m_vOnCard lists the
 * calls whose results the buffer lacks, so the buffer plus this list always describes the current
 * picture. When the card fails, the list is repeated on the processor, starting from the buffer,
 * and later calls stay there.
 */
#include "postprocessing/run/run_picture.h"

#include "core/dispatcher.h"
#include "core/log.h"
#include "core/settings.h"
#include "postprocessing/run/chain_step.h"

#include <utility>

RunPicture::RunPicture(const PictureView& picture, const uint16_t* original)
    : m_Picture(picture), m_pOriginal(original)
{
}

RunPicture::~RunPicture()
{
    OpenCLManager::instance()->fetchPicture(m_Picture.pixels); // also after an exception the card is free again
}

const PictureView& RunPicture::fetch()
{
    // After this the buffer is up to date either way, so the list can be emptied and the next call
    // uploads again.
    if (OpenCLManager::instance()->fetchPicture(m_Picture.pixels) == MP_OPENCLERROR)
        repeatOnProcessor();
    m_vOnCard.clear();
    return m_Picture;
}

bool RunPicture::run(StepCall call)
{
    // The extremes are read from the pixels, so such a call brings the picture back first.
    if (call.readsExtremes)
        measureExtremes(fetch(), call.params);
    int result = execute(call);
    if (result == MP_OPENCLERROR) {
        // The earlier calls have to be made up for before this one is tried again, as it builds on
        // them.
        repeatOnProcessor();
        result = execute(call);
    }
    if (OpenCLManager::instance()->holdsPicture(m_Picture.pixels))
        m_vOnCard.push_back(call);
    else
        m_vOnCard.clear();
    // There is no copy of the original where it had no room.
    m_bMemoryShort |= result == MP_OUTOFMEMORY || result == MP_ZEROPOINTER;
    return result == MP_SUCCESS;
}

// No call asks for its result: the next one fetches it if that runs on the processor.
int RunPicture::execute(StepCall& call)
{
    // Both settings go back to their former values when the call returns.
    const ScopedSetting luminance(MP_UI_GetLuminanceFlags, MP_UI_SetLuminanceFlags,
                                  call.plainLuminance ? 0 : MP_UI_GetLuminanceFlags());
    std::optional<ScopedSetting<int>> onProcessor;
    if (m_bCardFailed)
        onProcessor.emplace(MP_UI_GetCalcForceMode, MP_UI_SetCalcForceMode, MP_CALCMODE_CPU);
    const auto& [pixels, width, height] = m_Picture;
    // An empty list means that the buffer has the latest picture, and the card must get it from
    // there.
    const bool upload = m_vOnCard.empty();
    return OpenCLManager::instance()->executeKernel(
        {call.kernel, width, height, call.readsOriginal ? m_pOriginal : pixels, pixels, call.params, call.progress},
        upload, false);
}

void RunPicture::repeatOnProcessor()
{
    logLine("The graphics card has lost the picture: calculating again on the processor");
    m_bCardFailed = true;
    // The list is emptied before the repeat, since its results now go to the buffer. One failure
    // leaves m_bIntact false for good.
    for (StepCall& call : std::exchange(m_vOnCard, {}))
        m_bIntact &= execute(call) == MP_SUCCESS;
}
