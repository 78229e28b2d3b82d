/*
 * Finishes a stacked picture in place, in one of two buffers: the full result or the preview.
 * InitBuffer scales the source into a buffer, Process lets planRun list the steps and carries them
 * out in that order, and the getters read what the buffer then holds. Both buffers and the run
 * memory are shared by all chains, so a second chain overwrites the result of the first. Full runs
 * outside batch mode note a fingerprint per step, with which a later run can go on at a step
 * beyond the first.
 */
#include "postprocessing/chain/chain_run.h"

#include "core/luminance_weights.h"
#include "core/operator_registry.h"
#include "core/pictures/picture_sizes.h"
#include "core/pictures/resampling.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "core/tone_tables.h"
#include "model/photo/exposure_pictures.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/timing_log.h"
#include "postprocessing/chain/colour_toning.h"
#include "postprocessing/chain/entry_passes.h"
#include "postprocessing/chain/film_look.h"
#include "postprocessing/chain/optimizer.h"
#include "postprocessing/chain/run_memory.h"
#include "ui/main_window_interface.h"
#include "ui/program_state.h"
#include "ui/usage_statistics.h"

#include <algorithm>
#include <cstdio>
#include <QCoreApplication>

namespace {

// Pixels and size are set together in InitBuffer and reset together by = {}. A default QSize is -1
// x -1, so whoever asks whether there is a picture has to test the pixels, as Process does.
struct ResultBuffer
{
    PixelBuffer pixels;
    QSize size;

    PictureView picture() const { return {pixels.get(), size.width(), size.height()}; }
    // Three channels of two bytes make 6 bytes a pixel: 6000 x 4000 pixels take 144 MB.
    double bytes() const { return pixels ? double(picture().size()) * 6 : 0; }
};
ResultBuffer fullResult, previewResult;
RunMemory runMemory;

void report(const ProgressShare& progress, float done)
{
    // A negative phase marks work that shows no progress, such as a preview. Otherwise the step's
    // own 0..1 is mapped to its share of the phase: offset 0.5 and scale 0.25 turn 1 into 0.75.
    if (progress.phase >= 0)
        progressValue(progress.phase, progress.offset + progress.scale * done);
}

size_t entryFingerprint(const SPPOperator& entry, size_t seed)
{
    seed = qHash(entry.sKernel, seed);
    seed = fingerprint(seed, {entry.iprecalcSmooth, int(entry.bReadBWPoint), int(entry.bCalcBW)});
    // The whole array counts, also values beyond those that the kind uses. The catalogue sets
    // these to 0 in stored parameters, so leftovers there cannot make equal entries differ.
    for (const SPPParameter& parameter : entry.vParameters)
        seed = fingerprint(seed, std::span<const float>(parameter.pfValues));
    return seed;
}

// Of all that the operators read beside their own controls.
size_t surroundingsFingerprint(const PictureView& picture, float scaling)
{
    // Process takes this as its first state and derives the later ones from it, so a change here
    // outdates each remembered step. A further setting that operators read has to be added here,
    // else a run could resume from a picture made with its old value.
    const LuminanceWeights weights = luminanceWeights();
    const size_t seed = fingerprint(pictureFingerprint(picture.pixels, picture.width, picture.height),
                                    {picture.width, picture.height, MP_UI_GetLuminanceFlags(), MP_UI_GetLoopstep(),
                                     MP_UI_GetPanoramaMode(), MP_UI_GetTM3d(), MP_UI_GetTonemappingMultipleMode()});
    return fingerprint(seed, {scaling, weights.red, weights.green, weights.blue, MP_UI_GetKernelExponent(),
                              MP_UI_GetQuality(), MP_UI_GetSampleRate(), MP_UI_GetTMEdgeProtectExponent(),
                              MP_UI_GetTMEdgeProtectMultiplier(), MP_UI_GetAnimCount()});
}

// The picture before the first step, for operators that compare with it.
Scratch<uint16_t> copyOriginal(const CPostProcessing& chain, const PictureView& picture)
{
    // The copy needs as much memory as the picture itself, so it is made only if an active entry
    // asks for it.
    const bool isNeeded = std::ranges::any_of(chain.m_vOperators, [](const SPPOperator& entry) {
        return entry.bActive && MP_needsOriginal(entry.sKernel.toLatin1());
    });
    if (isNeeded)
        try {
            Scratch<uint16_t> copy(picture.size() * 3);
            copyPicture(picture.pixels, copy.data(), picture.width, picture.height);
            return copy;
        } catch (const std::bad_alloc&) { // those operators then fail and are reported
        }
    return {};
}

// A batch works on other scenes, where the stencils would copy patches about.
ChainStep stencilPainting(const FinishingSettings& settings)
{
    const SStencilList stencils =
        MP_UI_GetStencilActive() && !MP_UI_GetBatchMode() ? settings.stencils : SStencilList();
    // Without stencils the step stays in the run and does nothing, so that stencilStep is a valid
    // index in any case. The list is captured by value and does not depend on the settings
    // afterwards.
    ChainStep step{{}, nullptr, {}, 0, {}, [=](RunPicture& working) {
                       if (stencils.empty())
                           return;
                       const PictureView& picture = working.fetch();
                       const double start = MP_getTime();
                       MP_StencilApply(stencils, picture.width, picture.height, picture.pixels, picture.pixels);
                       logTime(start, "Stencil-Paint()");
                   }};
    // Place, source and radius of each stencil enter in list order, so that moving one makes this
    // step count as changed.
    for (const SStencil& s : stencils)
        step.inputs = fingerprint(step.inputs, {s.dstx, s.dsty, s.srcx, s.srcy, double(s.radius)});
    return step;
}

// How much red, green and blue count in the luminance: of each pixel, or of the whole picture.
void paintColourSpace(const PictureView& picture)
{
    const size_t values = picture.size() * 3;
    // Below 1 the weights are the same everywhere, so the whole picture becomes one flat colour; a
    // weight of 0.5 is stored as 32767.
    if (MP_UI_GetLuminanceFlags() < 1) {
        const auto [red, green, blue] = luminanceWeights();
        const uint16_t colour[] = {uint16_t(red * 65535), uint16_t(green * 65535), uint16_t(blue * 65535)};
        for (size_t i = 0; i < values; ++i)
            picture.pixels[i] = colour[i % 3];
        return;
    }
    // The shares are computed from the picture, so they need a buffer of their own until all are
    // known. If that buffer or the filter fails, the picture stays as it is.
    const PixelBuffer shares = newPixels(values);
    if (shares &&
        MP_calcPreFilterImage(1, picture.pixels, shares.get(), picture.width, picture.height) == MP_SUCCESS)
        for (size_t i = 0; i < values; ++i)
            picture.pixels[i] = uint16_t(shares[i] * 2);
}

// Carries out one step: first its paint function, if it has one, then the calls that it lists. A
// failed call does not keep the later ones from running, but makes the step return false.
bool runStep(const ChainStep& step, RunPicture& picture, bool preview, bool logs)
{
    if (logs && step.logTitle)
        std::puts(QByteArray(step.logTitle).append(' ').leftJustified(67, '-').constData());
    if (step.progress.phase >= 0)
        progressMessage(step.progress.phase, step.name, ProgressInfo, step.progress.offset);
    bool succeeded = true;
    if (step.paint)
        step.paint(picture);
    // The list is asked for only now, after painting, so that it can be based on the picture as
    // this step finds it.
    for (const StepCall& call : step.calls ? step.calls(picture) : std::vector<StepCall>())
        succeeded &= picture.run(call);
    report(step.progress, 1);
    if (!succeeded) {
        std::printf("Failed: %s\n", qPrintable(step.name));
        // Progress messages belong to the full run; a failed preview is only noted on the console.
        if (!preview)
            progressText(
                PhaseFinish,
                QCoreApplication::translate("CPostProcessing", "%1 konnte nicht berechnet werden.").arg(step.name),
                ProgressError);
    }
    return succeeded;
}

} // namespace

// Only lists the steps; the operators' parameters are worked out when a step runs. The order is
// denoising, film look if it goes first, other optimizers, active entries, film look otherwise,
// toning, stencils and the colour space view.
ChainRun planRun(const CPostProcessing& chain, const FinishingSettings& settings, const DepthMapView& depth,
                 float scaling, bool preview)
{
    ChainRun run;
    const auto add = [&](std::vector<ChainStep> steps) { std::ranges::move(steps, std::back_inserter(run.steps)); };
    const bool optimizes = !preview && !settings.showStructure;
    const bool filmFirst = MP_UI_GetFilmTypePrePost() == 0;
    if (optimizes)
        add(denoiseOptimizer(settings, scaling));
    if (filmFirst)
        add(filmLook(settings, scaling));
    if (optimizes)
        add(otherOptimizers(settings, scaling));
    // Process splits the run here to report the optimizers as done. A film look that goes first
    // lies before this index too.
    run.firstEntry = run.steps.size();

    const auto active = std::ranges::count_if(chain.m_vOperators, &SPPOperator::bActive);
    // The depth map seeds the fingerprint of each active entry, so another map outdates them all.
    // Hashing it is spared where no entry is active or, as in previews, nothing is remembered.
    const size_t depthState = preview || !active ? 0 : pictureFingerprint(depth.pixels, depth.width, depth.height);
    // Four active entries get 0.25 each and start at 0, 0.25, 0.5 and 0.75. The lower limit of 1
    // avoids a division by zero.
    const float share = 1.f / float(std::max<std::ptrdiff_t>(active, 1));
    float done = 0;
    for (const SPPOperator& entry : chain.m_vOperators) {
        if (!entry.bActive)
            continue;
        const ProgressShare progress{preview ? -1 : PhaseFinish, done, share};
        // The lambda has its own copy of the entry, but of the depth map only the pointer, so the
        // map must outlive the run. Only the first active entry finds done at 0 and prints the
        // title.
        run.steps.push_back({entry.sName, done == 0 ? "Post-Processing" : nullptr, progress,
                             entryFingerprint(entry, depthState), [=](RunPicture& picture) {
                                 MP_Params params = operatorParams(scaling);
                                 params.depthmap = depth.pixels;
                                 params.depthmapwidth = depth.width;
                                 params.depthmapheight = depth.height;
                                 // Measured when the step runs, so the extremes are those that the
                                 // earlier steps have left, not those of the source.
                                 if (entry.bReadBWPoint)
                                     measureExtremes(picture.fetch(), params);
                                 return entryPasses(entry, params, progress, preview);
                             }});
        done += share;
    }
    if (!filmFirst)
        add(filmLook(settings, scaling));
    add(colourToning(settings, scaling));
    run.stencilStep = run.steps.size();
    run.steps.push_back(stencilPainting(settings));
    // The fixed 1 is enough as its input: the weights and luminance flags that it shows are
    // already in the surroundings' fingerprint.
    if (settings.showColourSpace && !MP_UI_GetBatchMode())
        run.steps.push_back({{}, nullptr, {}, 1, {}, paintColourSpace});
    return run;
}

// Provides a buffer of the source's proportions and fills it with the scaled source. False means
// that there is no source or too little memory.
bool CPostProcessing::InitBuffer(const uint16_t* source, int sourceWidth, int sourceHeight, int width, int height,
                                 bool preview)
{
    if (!source || sourceWidth < 1 || sourceHeight < 1)
        return false;
    fitSizeToAspect(width, height, sourceWidth, sourceHeight);
    const QSize size(std::max(width, 1), std::max(height, 1));
    ResultBuffer& result = preview ? previewResult : fullResult;
    // A buffer of the right size is used again; only its pixels are replaced below.
    if (!result.pixels || result.size != size) {
        const double bytes = double(size.width()) * size.height() * 6;
        // What is freed first counts as available: if 100 MB go and 144 MB are needed, only 44 MB
        // more must be there.
        const double given = preview ? 0 : result.bytes() + runMemory.bytes(); // what the new buffer replaces
        const auto refuse = [preview] {
            if (!preview)
                reportShortMemory(PhaseFinish);
            return false;
        };
        // Asked before anything is freed, so a refusal here leaves the old result and the run
        // memory as they were.
        if (!isMemoryAvailable(bytes - given))
            return refuse();
        if (!preview)
            runMemory.clear();
        // Frees the old pixels before the new ones are allocated, so that both never take memory
        // together. The size follows only after success, so a failure leaves an empty buffer.
        result = {};
        result.pixels = newPixels(size_t(size.width()) * size_t(size.height()) * 3);
        if (!result.pixels)
            return refuse();
        result.size = size;
    }
    const double start = MP_getTime();
    resizePicture(sourceWidth, sourceHeight, source, size.width(), size.height(), result.pixels.get());
    logLine("CPostProcessing::InitBuffer - PreScale: %g", MP_getElapsedSince(start));
    return true;
}

bool CPostProcessing::Process(int fullWidth, int fullHeight, bool preview)
{
    return Process((preview ? previewResult : fullResult).picture(), {fullWidth, fullHeight}, finishingSettings(),
                   preview);
}

// True only if no step failed, no abort was asked for and the working picture reports itself
// intact.
bool CPostProcessing::Process(const PictureView& picture, QSize fullSize, FinishingSettings settings, bool preview)
{
    // An abort left from an earlier run would keep runUntil from starting a single step.
    MP_UI_SetAbort(0);
    if (!picture.pixels)
        return false;
    const double start = MP_getTime();
    const bool logs = !preview && MP_UI_GetTimingLog() && !MP_UI_GetAnimationRunning();
    if (logs)
        std::puts("BEGIN");
    const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating,
                                    preview ? MP_UI_GetCalculating() : 1);
    if (!preview && !MP_UI_GetBatchMode() && g_pMainWindow) {
        g_pMainWindow->applyPendingPreviewFit();
        g_pMainWindow->noteCalculationFinished();
    }
    const bool isTiny = std::min(picture.width, picture.height) < 200; // too small to reach around its edges
    // Has to be set before the fingerprints are made, as the panorama mode is part of them.
    const ScopedSetting panorama(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode,
                                 isTiny ? 0 : MP_UI_GetPanoramaMode());

    // Wraps the receiver so that each amount is also noted, because optimizers that a resumed run
    // skips propose nothing. The steps copy the settings, so this must come before planRun;
    // propose keeps the receiver itself.
    const auto propose = std::exchange(settings.proposal, [tell = settings.proposal](int optimizer, float amount) {
        runMemory.m_Proposals[optimizer] = amount;
        if (tell)
            tell(optimizer, amount);
    });
    // Comes before the original is copied and the fingerprint taken, so both are of the adjusted
    // picture.
    if (!preview)
        applyLuminance(settings.luminance, picture.pixels, picture.width, picture.height);
    static constexpr uint16_t level[] = {32767, 0, 32767};
    DepthMapView depth{level, 1, 1};
    // Only borrowed: the series has to keep its map until the run is over.
    if (m_pExposureSeries && m_pExposureSeries->m_pDepthMap)
        depth = {m_pExposureSeries->m_pDepthMap.get(), m_pExposureSeries->m_iDepthMapWidth,
                 m_pExposureSeries->m_iDepthMapHeight};
    const float scaling = MP_calcScalingFactor(fullSize.width(), fullSize.height(), picture.width, picture.height);
    const ChainRun run = planRun(*this, settings, depth, scaling, preview);
    // Must be taken before resume() and the steps, which are handed these same pixels.
    const Scratch<uint16_t> original = copyOriginal(*this, picture);

    const bool remembers = !preview && !MP_UI_GetBatchMode();
    size_t i = 0;
    if (remembers) {
        // State 0 is the one before any step, and state k the one after k steps. Each includes the
        // one before it, so a change in step 3 alters states 4 and up but leaves 0 to 3 usable.
        std::vector<size_t> states = {surroundingsFingerprint(picture, scaling)};
        for (const ChainStep& step : run.steps)
            states.push_back(fingerprint(states.back(), {step.inputs}));
        const bool isPreviewSize = getProgramState()->m_bPreviewMode; // in which the user retouches
        i = runMemory.resume(std::move(states), run.firstEntry, isPreviewSize ? run.stencilStep : 0, picture);
        if (propose)
            for (const auto& [optimizer, amount] : runMemory.m_Proposals)
                propose(optimizer, amount);
    }

    RunPicture working(picture, original.data());
    bool succeeded = true;
    // Both calls share i, so the second goes on where the first stopped. An abort is looked for
    // between steps.
    const auto runUntil = [&](size_t end) {
        for (; i < end && !MP_UI_GetAbort(); ++i) {
            const ChainStep& step = run.steps[i];
            // After a failure the picture no longer matches its fingerprint, so it must not be
            // remembered; the remaining steps still run.
            if (remembers && succeeded)
                runMemory.beforeStep(i, working);
            if (!runStep(step, working, preview, logs))
                succeeded = false;
        }
    };
    runUntil(run.firstEntry);
    report({preview ? -1 : PhaseAutoDenoise}, 1);
    report({preview ? -1 : PhaseAutoOptimizer}, 1);
    runUntil(run.steps.size());
    // The view is not needed here, but the getters read the buffer itself, so the finished pixels
    // must be in it by now.
    working.fetch();
    report({preview ? -1 : PhaseFinish}, 1);

    const bool isWhole = !MP_UI_GetAbort();
    // An aborted run leaves the chain dirty. One that ran to its end clears the flag, even if a
    // step failed.
    if (!preview && isWhole)
        m_bDirty = false;
    if (logs)
        std::puts("END");
    logTime(start, "Process()");
    countUse("m_iHighestPPCalcTime", int(MP_getElapsedSince(start)));
    return succeeded && isWhole && working.isIntact();
}

// The buffer keeps ownership. The pointer is null before the first InitBuffer and becomes invalid
// when the size changes or the buffers are freed.
uint16_t* CPostProcessing::getResultBuffer()
{
    return fullResult.pixels.get();
}

QSize CPostProcessing::getResultSize()
{
    return fullResult.size;
}

QPixmap CPostProcessing::getResultPixmap(bool updateBackground, bool preview)
{
    const auto& [pixels, width, height] = (preview ? previewResult : fullResult).picture();
    return renderRGB48ToPixmap(pixels, width, height, width, height, updateBackground);
}

QPixmap CPostProcessing::getResultHistogram(int width, int height, const HistogramSwitches& shown)
{
    const PictureView picture = fullResult.picture();
    return renderHistogramPixmap(picture.pixels, picture.width, picture.height, width, height, shown);
}

// Ends the validity of pointers from getResultBuffer(); InitBuffer has to come before the next
// Process.
void CPostProcessing::freeResultBuffers()
{
    fullResult = {};
    previewResult = {};
    runMemory.clear();
}
