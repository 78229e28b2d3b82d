/*
 * Decides what has to be calculated when the user changes the series, the operators, the stage or
 * the size, and keeps track of what is still valid. A change goes through fillSettings into the
 * series, which recalculate stacks; takeStack notes how far the new stack can be used and, in the
 * finishing stage, has the presets dock hand over the selected chain, which ends in runChain.
 * m_Freshness holds what is up to date and m_Finished the chain's picture, so both have to be
 * reset together. With real time off, most changes are only marked until a refresh.
 */
#include "mainwindow/calculation/calculation.h"

#include "core/progress.h"
#include "mainwindow/actions.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/editing/retouching.h"
#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/import_options.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "ui/options/program_options.h"
#include "ui/program_state.h"
#include "views/preview/image_preview.h"

#include <QAction>
#include <QCoreApplication>
#include <QScopedValueRollback>
#include <utility>

// --- What the user does ---

Calculation::Calculation(HDRMainWindow& window) : QObject(&window), m_Window(window), m_Display(*window.m_pDisplay)
{
    // The docks, the preview, the actions and the display of the window must exist by now; they
    // are used at once.
    window.onUser(window.m_pOperators, &HDROperatorDockWidget::operatorUpdated, [this] { operatorUpdated(false); });
    window.onUser(window.m_pOperators, &HDROperatorDockWidget::operatorUpdatedForced,
                  [this] { operatorUpdated(true); });

    HDRPresetsDockWidget* const presets = window.m_pPresets;
    window.onUser(presets,
                  qOverload<CPostProcessing*, HDRPresetGroupBox*>(&HDRPresetsDockWidget::updatePostProcessing),
                  [this](CPostProcessing* chain, HDRPresetGroupBox* tile) { updatePostProcessing(chain, tile); });
    window.onUser(
        presets, qOverload<CPostProcessing*, HDRPresetGroupBox*, bool>(&HDRPresetsDockWidget::updatePostProcessing),
        [this](CPostProcessing* chain, HDRPresetGroupBox* tile, bool preview) {
            updatePostProcessing(chain, tile, preview);
        });
    connect(presets, &HDRPresetsDockWidget::presetRemoved, this, &Calculation::presetRemoved);
    window.onUser(window.m_pPostProcessing, &HDRPostProcessingDockWidget::updateCurrentPostProcessing,
                  [this] { updateCurrentPostProcessing(); });
    window.onUser(window.m_pPostProcessing, &HDRPostProcessingDockWidget::projectChanged, [&window] {
        if (g_pExposureSeries)
            window.noteDocumentModified();
    });
    window.onUser(window.m_pPostProcessing, &HDRPostProcessingDockWidget::choiceChanged, [&window] {
        if (g_pExposureSeries)
            window.m_pDocuments->setModified(true);
    });

    HDRImagePreview* const preview = window.m_pPreview;
    window.onUser(preview, &HDRImagePreview::previewModeToggled, [this](bool on) { setPreviewMode(on); });
    window.onUser(preview, &HDRImagePreview::showHeatmapClicked, [this] { showHeatmapClicked(); });

    const WindowActions& actions = *window.m_pActions;
    // QAction::triggered comes only from the user, not from setChecked, so code can set the check
    // marks without starting a calculation.
    connect(actions.showStack, &QAction::triggered, this, &Calculation::showStack);
    connect(actions.showFinish, &QAction::triggered, this, &Calculation::showFinish);
    connect(actions.refresh, &QAction::triggered, this, &Calculation::refresh);
    connect(&m_Freshness, &Freshness::outdatedChanged, actions.refresh, &QAction::setEnabled);
    connect(actions.realTime, &QAction::triggered, this, [this](bool on) {
        getProgramState()->m_bRealTimeMode = on;
        if (on && isOutdated())
            refresh();
    });
}

void Calculation::change(const std::function<void()>& edit, bool force)
{
    if (!g_pExposureSeries)
        return;
    // The state has to be stored before the edit, as checkChanged later looks for differences from
    // it.
    g_pExposureSeries->storeCalcState();
    const auto size = [] { return QSize(g_pExposureSeries->m_iWidth, g_pExposureSeries->m_iHeight); };
    const QSize before = size();
    edit();
    fillSettings();
    const bool hasNewSize = size() != before; // no old result is left to show
    if (!g_pExposureSeries->checkChanged(true) && !force && !hasNewSize)
        return;
    // A new size is calculated even while real time is off: cropping 6000 x 4000 to 3000 x 2000
    // runs at once, whereas another kernel is only marked as outdated.
    if ((hasNewSize || getProgramState()->m_bRealTimeMode) && recalculate())
        return;
    markOutdated();          // also when there was no memory: a refresh can try it again
    m_Display.showPicture(); // the photos and their weights may look different
}

void Calculation::operatorUpdated(bool force)
{
    if (!g_pExposureSeries)
        return;
    m_Window.enterDock(m_Window.m_pOperators);
    change([] {}, force); // the dock's settings are the change
}

void Calculation::showStack()
{
    m_Window.showStage(Stage::Stacking);
    m_Display.showPicture();
}

void Calculation::showFinish()
{
    m_Window.showStage(Stage::Finishing);
    const UnchangedDocument unchanged;
    // A current stack needs only the chain. After a successful recalculate the preset is already
    // applied, by takeStack; if that failed, it is applied here to what there is.
    if (m_Freshness.stack() == Freshness::Stack::Current || !recalculate(true))
        applyPreset();
}

void Calculation::refresh()
{
    // Handlers that run during the calculation see real time as on, and the user's choice comes
    // back on every way out.
    const QScopedValueRollback realTime(getProgramState()->m_bRealTimeMode, true);
    recalculate(true);
}

void Calculation::setPreviewMode(bool on)
{
    // A reference into the program state: recalculate and takeStack read the mode there, so it
    // must be switched before they run and switched back if they fail.
    bool& mode = getProgramState()->m_bPreviewMode;
    const auto switchTo = [&](bool previews) {
        mode = previews;
        m_Window.m_pPreview->setPreviewModeChecked(previews);
    };
    const bool isNew = on != mode;
    switchTo(on);
    if (!isNew || !g_pExposureSeries)
        return;
    const UnchangedDocument unchanged;
    const CalculationScope scope(phases()); // at its end, what belongs to the size that isn't shown gives way
    if (recalculate())
        m_Window.m_pPreview->actualSizeClicked();
    else
        switchTo(!on); // there is no memory for the other size
}

void Calculation::showHeatmapClicked()
{
    const UnchangedDocument unchanged;
    recalculate();
    m_Window.m_pOperators->setDepthMapControlsVisible(MP_UI_GetShowHeatmap());
}

// --- The stack ---

void Calculation::fillSettings()
{
    CExposureSeries& series = *g_pExposureSeries;
    const HDRImagePreview& preview = *m_Window.m_pPreview;
    series.m_sKernel = m_Window.m_pOperators->getCurrentKernel();
    series.m_fParameters = m_Window.m_pOperators->getParameters();
    series.m_Stacking = m_Window.m_pOperators->stackingSettings();
    // In device pixels: a frame of 800 x 600 at a ratio of 1.5 gives 1200 x 900.
    series.m_Stacking.previewArea = preview.frameSize() * preview.devicePixelRatioF();
    // Read before m_Import is replaced, which would lose it.
    const int loadedSpace = series.m_Import.colourSpace;
    series.m_Import = importSettings(importOptions());
    if (!series.m_Exposures.empty()) // their colours are what they are
        series.m_Import.colourSpace = loadedSpace;
    series.m_Luminance = luminanceSettings(programOptions());
    series.m_bPainting = m_Window.m_pActions->editWeightMaps->isChecked();

    // The chain has to measure luminance the way the stack does.
    editFinishingSettings([&](FinishingSettings& finishing) { finishing.luminance = series.m_Luminance; });
}

int Calculation::phases() const
{
    return CalculationScope::stackPhases +
           (m_Window.stage() == Stage::Finishing ? CalculationScope::chainPhases : 0);
}

// By the time this returns, takeStack has also brought the chain up to date in the finishing
// stage. A chain with an incomplete look still counts as success here, though runChain itself
// returns false for it.
bool Calculation::recalculate(bool bothSizes)
{
    CExposureSeries* const series = g_pExposureSeries;
    if (!series)
        return false;
    if (!getProgramState()->m_bPreviewMode && !MP_UI_GetShowHeatmap())
        m_Freshness.forgetCopy(); // the window shows the same picture soon, and there may be room for only one
    fillSettings();
    const bool isFinishing = m_Window.stage() == Stage::Finishing;
    const CalculationScope scope(phases());
    const bool needsBoth = isFinishing || bothSizes;
    if (!series->calculateResult(true, !needsBoth))
        return false;
    takeStack(needsBoth);
    return !isFinishing || !hasChain() || m_Freshness.look() >= Freshness::Look::Incomplete;
}

void Calculation::photosChanged(bool bothSizes)
{
    if (recalculate(bothSizes))
        return;
    markOutdated(); // a refresh can try it again
    m_Display.showPicture();
}

void Calculation::takeStack(bool bothSizes)
{
    using enum Freshness::Stack;
    // Has to be read before stackMade replaces the state. The preview-size result of a current
    // stack stays valid if the document is unchanged, even when only the full size was calculated
    // now.
    const bool hasPreviewSize = bothSizes || getProgramState()->m_bPreviewMode ||
                                (UnchangedDocument::isActive() && m_Freshness.stack() == Current);
    if (!g_pExposureSeries->hasAllSteps() || !g_pExposureSeries->m_pDepthMap)
        m_Freshness.stackMade(Outdated);
    else
        m_Freshness.stackMade(hasPreviewSize && !MP_UI_GetShowHeatmap() ? Current : ShownOnly);
    if (m_Window.stage() == Stage::Finishing)
        applyPreset();
    else
        m_Display.showPicture();
}

void Calculation::markOutdated()
{
    m_Window.noteDocumentModified();
    m_Freshness.changeWaits();
}

void Calculation::reset()
{
    m_Freshness.reset();
    m_Finished.clear();
}

// --- The chain ---

// The presets dock selects the preset, if none is, and hands its chain over.
void Calculation::applyPreset()
{
    bool isShown = false;
    // The context object of the connection: when it goes at the end of this function, the
    // connection goes too, and nothing writes to isShown any more.
    const QObject listener;
    connect(&m_Display, &PictureDisplay::shownPictureChanged, &listener, [&] { isShown = true; });
    m_Window.m_pPresets->recalculateAll();
    // The dock may have had nothing to run, and then nobody has shown the picture yet.
    if (!isShown)
        m_Display.showPicture();
}

void Calculation::updatePostProcessing(CPostProcessing* chain, HDRPresetGroupBox* tile)
{
    if (!chain || !g_pExposureSeries)
        return;
    const CalculationScope scope(CalculationScope::chainPhases);
    // While real time is off, a click on a tile is an explicit request, so its preview and its
    // chain are calculated regardless of what is current.
    if (!getProgramState()->m_bRealTimeMode)
        chain->m_bForceUpdate = true;
    updatePostProcessing(chain, tile, false);
}

void Calculation::updatePostProcessing(CPostProcessing* chain, HDRPresetGroupBox* tile, bool preview)
{
    if (!chain || !g_pExposureSeries)
        return;
    // The request is used up here, so that the next call doesn't repeat it. Forced, both the tile
    // and the picture are calculated; with preview alone, just the tile; with neither, just the
    // picture, and only if it isn't current.
    const bool isForced = std::exchange(chain->m_bForceUpdate, false);
    if (isForced || preview)
        tile->calculatePreview();
    if (preview && !isForced)
        return;
    m_Window.m_pPostProcessing->setCurrentPostProcessing(chain);
    m_Window.markActiveDock(); // whose title has changed
    // A result of another chain is no use, even if that one was up to date.
    if (isForced || !m_Freshness.isResultOf(chain))
        m_Freshness.chainChanged();
    if (!m_Freshness.isChainCurrent())
        runChain();
    m_Display.showPicture();
}

// Takes the cheapest way that is enough: a mark while real time is off, the stack and the chain if
// the luminance options differ from those the series was filled with, otherwise the chain alone.
void Calculation::updateCurrentPostProcessing()
{
    if (!hasChain() || !g_pExposureSeries)
        return;
    if (!getProgramState()->m_bRealTimeMode)
        markOutdated();
    else if (g_pExposureSeries->m_Luminance != luminanceSettings(programOptions()))
        recalculate(true); // the weights of the stack measure luminance too
    else if (chain()->m_bDirty || !m_Freshness.isChainCurrent()) {
        runChain();
        // While an animation runs, the tile's small picture is left as it is, and only the large
        // one follows.
        if (!MP_UI_GetAnimationRunning())
            m_Window.m_pPresets->getSelectedPreset()->calculatePreview();
        m_Display.showPicture();
    }
    chain()->m_bEdited = false;
}

void Calculation::presetRemoved(const CPostProcessing* chain)
{
    // If another preset is still applied and the result isn't from the removed one, nothing on
    // screen depends on it.
    if (hasChain() && !m_Freshness.isResultOf(chain))
        return;
    m_Window.m_pPostProcessing->setCurrentPostProcessing(this->chain());
    m_Freshness.chainResultFreed();
    m_Finished.clear(); // its look goes with it
    if (g_pExposureSeries) {
        m_Window.noteDocumentModified();
        m_Display.showPicture();
    }
}

// The tile owns the chain, so the pointer is good only as long as the tile keeps it.
CPostProcessing* Calculation::chain() const
{
    const HDRPresetGroupBox* const tile = m_Window.m_pPresets->getSelectedPreset();
    return tile ? tile->m_pPostProcessing.get() : nullptr;
}

// Needs a series; callers check for it.
bool Calculation::runChain()
{
    const CExposureSeries& series = *g_pExposureSeries;
    if (!hasChain())
        return false;
    const CalculationScope scope(CalculationScope::chainPhases);
    fillSettings();
    for (const int phase : {PhaseFinish, PhaseAutoDenoise, PhaseAutoOptimizer})
        registerProgressPhase(phase, false);
    progressText(PhaseFinish, tr("Berechne Post Processing"), ProgressInfo);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Tonemapping"));

    m_Window.noteDocumentModified();
    m_Display.applyPendingPreviewFit();
    // Read after fillSettings, which has just put the luminance into these settings. The copy is
    // local, so chooseSources is in force for this run only.
    FinishingSettings finishing = finishingSettings();
    if (m_Freshness.isNewLook(*chain()))
        finishing.chooseSources = [this](const PictureView& look) {
            return m_Window.m_pRetouching->chooseSources(look);
        };
    using enum FinishedPicture::Renewal;
    const auto renewal = m_Finished.renew(*chain(), series.current(), &series, finishing);
    // A failed run and an incomplete one are noted differently, but both return false: only a
    // complete picture counts as finished.
    if (renewal == Failed)
        m_Freshness.chainFailed();
    else
        m_Freshness.chainRan(*chain(), renewal == Complete);
    return renewal == Complete;
}
