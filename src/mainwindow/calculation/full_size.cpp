#include "mainwindow/calculation/full_size.h"

#include "core/progress.h"
#include "core/scratch.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "postprocessing/chain/chain.h"
#include "ui/program_state.h"

#include <QScopedValueRollback>
#include <utility>

namespace {

// Small picture and depth as the user sees them: a calculation in full size would replace them by its own.
class SeenResult
{
public:
    explicit SeenResult(CExposureSeries& series)
        : m_Series(series), m_Size(series.preview().size()), m_Preview(std::move(series.m_pPreview)),
          m_Depth(std::move(series.m_pDepthMap)), m_iDepthWidth(series.m_iDepthMapWidth),
          m_iDepthHeight(series.m_iDepthMapHeight), m_DepthPixels(std::exchange(series.m_iDepthMapPixels, 0))
    {
    }
    ~SeenResult()
    {
        if (m_Series.preview().size() != m_Size) // the window has another size
            return;
        m_Series.m_pPreview = std::move(m_Preview);
        m_Series.m_pDepthMap = std::move(m_Depth);
        m_Series.m_iDepthMapWidth = m_iDepthWidth;
        m_Series.m_iDepthMapHeight = m_iDepthHeight;
        m_Series.m_iDepthMapPixels = m_DepthPixels;
    }

private:
    CExposureSeries& m_Series;
    const size_t m_Size;
    PixelBuffer m_Preview, m_Depth;
    const int m_iDepthWidth, m_iDepthHeight;
    const size_t m_DepthPixels;
};

// Null pixels unless the stage's picture has the size of the photos.
PictureView shownInFullSize(HDRMainWindow& window)
{
    int width, height;
    const uint16_t* const pixels = window.getResultImage(&width, &height);
    if (width != g_pExposureSeries->m_iWidth || height != g_pExposureSeries->m_iHeight)
        return {nullptr, 0, 0};
    return {const_cast<uint16_t*>(pixels), width, height};
}

void calculateCopy(HDRMainWindow& window)
{
    Calculation& calculation = *window.m_pCalculation;
    Freshness& freshness = calculation.freshness();
    freshness.forgetCopy();
    const CalculationScope scope(CalculationScope::savingPhases);
    const UnchangedDocument unchanged;
    const bool runsChain = window.stage() == Stage::Finishing && calculation.hasChain();
    const bool showsPreview = getProgramState()->m_bPreviewMode; // then the full size is for the file alone
    atFullSize(window, [&] {
        CExposureSeries& series = *g_pExposureSeries;
        if (!series.hasAllSteps())
            return false;
        if (runsChain && !calculation.runChain())
            return false;
        const PictureView picture = shownInFullSize(window);
        if (picture.pixels && showsPreview) {
            const bool isStack = picture.pixels == series.m_pImage.get();
            freshness.keepPixels(window.stage(),
                                 isStack ? std::move(series.m_pImage) : calculation.releaseFinished(),
                                 picture.width, picture.height);
        } else if (picture.pixels && !freshness.keepCopy(window.stage(), picture))
            reportShortMemory(PhaseNone);
        return true;
    });
    if (runsChain && showsPreview)
        calculation.runChain(); // for what the user sees
    if (runsChain && calculation.isOutdated())
        window.m_pDisplay->showPicture(); // the changes that waited are in it now
}

} // namespace

bool atFullSize(HDRMainWindow& window, const std::function<bool()>& work)
{
    Calculation& calculation = *window.m_pCalculation;
    CExposureSeries& series = *g_pExposureSeries;
    const UnchangedDocument unchanged;
    const bool showsDepth = MP_UI_GetShowHeatmap(), showsPreview = getProgramState()->m_bPreviewMode;
    const size_t previewSize = series.preview().size();
    bool isDone;
    {
        const SeenResult seen(series);
        // A file of the finished picture doesn't need them. The chain needs the room.
        const QScopedValueRollback weights(series.m_bKeepsFullWeights,
                                           !showsPreview || window.stage() == Stage::Stacking);
        const QScopedValueRollback previews(getProgramState()->m_bPreviewMode, false);
        const ScopedSetting depth(MP_UI_GetShowHeatmap, MP_UI_SetShowHeatmap, 0);
        calculation.fillSettings();
        if (showsPreview)
            series.m_bPainting = false; // no stroke will follow in this size
        isDone = series.calculateResult(true, true) && work();
    }
    if (showsPreview)
        MP_freeTempBuffer(); // which has the full size, too
    const bool hasNewPreviews = series.preview().size() != previewSize;
    if (showsPreview ? hasNewPreviews : showsDepth)
        calculation.recalculate();
    return isDone;
}

PictureView fullSizePicture(HDRMainWindow& window)
{
    if (!g_pExposureSeries)
        return {nullptr, 0, 0};
    Calculation& calculation = *window.m_pCalculation;
    const CPostProcessing* const chain = window.stage() == Stage::Finishing ? calculation.chain() : nullptr;
    const bool isCurrent = !calculation.isOutdated() && !(chain && chain->m_bDirty); // or else an edit waits
    if (!getProgramState()->m_bPreviewMode && !MP_UI_GetShowHeatmap() && isCurrent)
        if (const PictureView shown = shownInFullSize(window); shown.pixels)
            return shown;
    if (!calculation.freshness().copyOf(window.stage()).pixels)
        calculateCopy(window);
    return calculation.freshness().copyOf(window.stage());
}

void releaseFullSize(HDRMainWindow& window)
{
    // A batch switches to previews for itself, whatever the window shows.
    if (!g_pExposureSeries || !getProgramState()->m_bPreviewMode || MP_UI_GetBatchMode())
        return;
    CExposureSeries& series = *g_pExposureSeries;
    series.releaseFullWeights();
    releasePages(series.m_pImage); // the stack
    Calculation& calculation = *window.m_pCalculation;
    if (calculation.finished().view().size() > series.preview().size())
        calculation.releaseFinished();
    // The saved picture may be wanted again, for another file. It goes where the hungriest step has no room beside
    // it.
    if (Freshness& freshness = calculation.freshness(); freshness.hasCopy() && !series.hasRoomToDevelop())
        freshness.forgetCopy();
}
