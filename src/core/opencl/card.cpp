/*
 * Lends the card to one call at a time: a turn takes it or gives up at once. The mutex guards only
 * the taking and the giving back, not the work between.
 */
#include "core/opencl/card.h"

namespace opencl {

Card::Turn::Turn(Card& card, const uint16_t* src, const uint16_t* dst)
{
    const std::lock_guard lock(card.m_mutex);
    if (card.m_isTaken || (card.m_held && card.m_held->pixels != src && card.m_held->pixels != dst))
        return;
    card.m_isTaken = true;
    held = std::move(card.m_held);
    m_card = &card;
}

Card::Turn::~Turn()
{
    if (!m_card)
        return;
    const std::lock_guard lock(m_card->m_mutex);
    m_card->m_held = std::move(held);
    m_card->m_isTaken = false;
}

bool Card::Turn::fetch()
{
    // Moved out first, so the picture leaves the card even when the download fails.
    const std::unique_ptr<Held> leaving = std::move(held);
    return !leaving || leaving->picture.download(leaving->pixels);
}

bool Card::holds(const uint16_t* pixels) const
{
    const std::lock_guard lock(m_mutex);
    return m_held && m_held->pixels == pixels;
}

} // namespace opencl
