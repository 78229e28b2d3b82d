/*
 * Keeps apart how far the stack, the chain's result and the kept copy still fit the document.
 * Stack and look each change through one setter, which emits outdatedChanged on every call, even
 * if the answer stays the same. A new stack passes through both setters, since the chain's result
 * is then old too.
 */
#include "mainwindow/calculation/freshness.h"

#include "postprocessing/chain/chain.h"

#include <algorithm>

void Freshness::reset()
{
    setStack(Stack::Current);
    chainResultFreed();
    forgetCopy();
}

void Freshness::setStack(Stack state)
{
    m_Stack = state;
    emit outdatedChanged(isOutdated());
}

void Freshness::setLook(Look state)
{
    m_Look = state;
    emit outdatedChanged(isOutdated());
}

bool Freshness::isOutdated() const
{
    // An old look alone doesn't count: after stackMade(Stack::Current) this is false, though the
    // chain hasn't run yet.
    return m_Stack == Stack::Outdated || m_Look == Look::Failed || m_Look == Look::Incomplete;
}

void Freshness::stackMade(Stack state)
{
    setStack(state);
    chainChanged();
}

static QStringList activeOperators(const CPostProcessing& chain)
{
    QStringList names;
    for (const SPPOperator& entry : chain.m_vOperators)
        if (entry.bActive)
            names.append(entry.sKernel);
    return names;
}

bool Freshness::isNewLook(const CPostProcessing& chain) const
{
    return m_pLastChain && (!isResultOf(&chain) || m_LastOperators != activeOperators(chain));
}

void Freshness::chainRan(const CPostProcessing& chain, bool isComplete)
{
    m_pLastChain = &chain;
    m_LastOperators = activeOperators(chain);
    setLook(isComplete ? Look::Current : Look::Incomplete);
}

void Freshness::chainResultFreed()
{
    m_pLastChain = nullptr;
    setLook(Look::Old);
}

PictureView Freshness::copyOf(Stage stage) const
{
    if (stage != m_Copy.stage)
        return {nullptr, 0, 0};
    return {m_Copy.pixels.get(), m_Copy.width, m_Copy.height};
}

bool Freshness::keepCopy(Stage stage, const PictureView& picture)
{
    const size_t values = picture.size() * 3;
    // A picture of 24,000,000 pixels needs 72,000,000 values of two bytes, or 144 MB. Without that
    // room the former copy stays.
    PixelBuffer pixels = isMemoryAvailable(double(values) * sizeof(uint16_t)) ? newPixels(values) : nullptr;
    if (!pixels)
        return false;
    std::copy_n(picture.pixels, values, pixels.get());
    keepPixels(stage, std::move(pixels), picture.width, picture.height);
    return true;
}

void Freshness::keepPixels(Stage stage, PixelBuffer pixels, int width, int height)
{
    m_Copy = {std::move(pixels), width, height, stage};
}
