/*
 * Keeps up to three pictures of a run and gives the latest fitting one to the next run. resume has
 * to come first: it compares the new states with the former ones, notes where pictures are worth
 * keeping and restores one. beforeStep then relies on those notes and keeps the picture when its
 * step is reached.
 */
#include "postprocessing/run/run_memory.h"

#include "core/row_bands.h"
#include "core/settings.h"
#include "postprocessing/run/run_picture.h"

#include <algorithm>

void copyPicture(const uint16_t* from, uint16_t* to, int width, int height)
{
    const size_t row = size_t(width) * 3;
    forRows(
        height,
        [&](int first, int end) {
            std::copy(from + size_t(first) * row, from + size_t(end) * row, to + size_t(first) * row);
        },
        width);
}

size_t RunMemory::resume(std::vector<size_t> states, size_t firstEntry, size_t stencilStep,
                         const PictureView& picture)
{
    // A state describes the picture before its step, so the edited step is one before the first
    // difference. If 5, 7, 9 become 5, 7, 8, the mismatch is at 2 and step 1 was edited.
    m_iEdited = size_t(std::ranges::mismatch(states, m_States).in1 - states.begin());
    m_iEdited = m_iEdited > 0 ? m_iEdited - 1 : 0; // the step after the last state that is the same
    m_iFirstEntry = firstEntry;
    m_iStencilStep = stencilStep;
    m_States = std::move(states);
    m_Proposals.clear();
    // The search runs from the end, as the latest match saves the most steps. It stops at 1,
    // because the picture before step 0 is the one passed in.
    for (size_t i = m_States.size(); i-- > 1;)
        for (const KeptPicture* kept : {&m_Optimized, &m_BeforeEdited, &m_BeforeStencils})
            if (kept->pixels && kept->state == m_States[i]) {
                copyPicture(kept->pixels.get(), picture.pixels, picture.width, picture.height);
                m_Proposals = kept->proposals;
                return i;
            }
    return 0;
}

void RunMemory::beforeStep(size_t i, RunPicture& picture)
{
    if (i == 0)
        return;
    // Where several of these steps coincide, one copy is enough.
    if (i == m_iFirstEntry)
        keep(m_Optimized, m_States[i], picture);
    else if (i == m_iStencilStep)
        keep(m_BeforeStencils, m_States[i], picture);
    else if (i == m_iEdited)
        keep(m_BeforeEdited, m_States[i], picture);
}

void RunMemory::keep(KeptPicture& kept, size_t state, RunPicture& picture)
{
    const size_t values = picture.size() * 3;
    // Leaving here also avoids a fetch, so the picture can stay on the card.
    if (kept.pixels && kept.state == state)
        return;
    if (kept.values != values || !kept.pixels) {
        kept = {};
        // The copy itself and four more pictures must fit: 5 * 144 MB = 720 MB for 24 million
        // pixels.
        if (!isMemoryAvailable((1 + picturesForSteps) * double(values) * 2))
            return;
        kept = {0, values, newPixels(values)};
    }
    if (!kept.pixels)
        return;
    const auto& [pixels, width, height] = picture.fetch();
    copyPicture(pixels, kept.pixels.get(), width, height);
    // Asked only after the fetch, which may repeat lost calls and find that one fails. State 0
    // marks a picture that is not what its state promises.
    kept.state = picture.isIntact() && !MP_UI_GetAbort() ? state : 0;
    kept.proposals = m_Proposals;
}

double RunMemory::bytes() const
{
    double bytes = 0;
    for (const KeptPicture* kept : {&m_Optimized, &m_BeforeEdited, &m_BeforeStencils})
        bytes += kept->pixels ? double(kept->values) * 2 : 0;
    return bytes;
}
