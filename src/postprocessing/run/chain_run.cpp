// A chain runs: the steps of its plan, from the latest picture that the run before has left for it.

#include "core/log.h"
#include "core/luminance_weights.h"
#include "core/operator_registry.h"
#include "core/operator_settings.h"
#include "core/pictures/picture_sizes.h"
#include "core/progress.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/photo/exposure_pictures.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "postprocessing/run/run_memory.h"
#include "postprocessing/run/run_plan.h"
#include "ui/program_state.h"
#include "ui/usage_statistics.h"

#include <algorithm>
#include <QCoreApplication>
#include <utility>

namespace {

// Of all that the operators read beside their own controls.
size_t surroundingsFingerprint(const PictureView& picture, float scaling)
{
    const LuminanceWeights weights = luminanceWeights();
    size_t seed = pictureFingerprint(picture.pixels, picture.width, picture.height);
    seed = fingerprint(seed, {picture.width, picture.height, MP_UI_GetLuminanceFlags()});
    seed = fingerprint(seed, {scaling, weights.red, weights.green, weights.blue});
    return fingerprint(seed, std::span<const float>(operatorSettings()));
}

// The picture before the first step, for operators that compare with it.
Scratch<uint16_t> copyOriginal(const CPostProcessing& chain, const PictureView& picture)
{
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

// A map without slopes stands in for a missing one. But a series whose stack had no memory for it has none to give,
// and the operators that need it fail: only previews make do with a level scene.
DepthMapView depthOf(const CExposureSeries* series, bool preview)
{
    static constexpr uint16_t level[] = {32767, 0, 32767};
    if (!series || (preview && !series->m_pDepthMap))
        return {level, 1, 1};
    return {series->m_pDepthMap.get(), series->m_iDepthMapWidth, series->m_iDepthMapHeight};
}

// Brings the picture as far as the last run has it, and returns the step that comes next. What the skipped
// optimizers proposed then is proposed again.
size_t resume(RunMemory& memory, const RunPlan& plan, const PictureView& picture, float scaling,
              const FinishingSettings::Proposal& propose)
{
    std::vector<size_t> states = {surroundingsFingerprint(picture, scaling)};
    for (const ChainStep& step : plan.steps)
        states.push_back(fingerprint(states.back(), {step.inputs}));
    const bool isPreviewSize = getProgramState()->m_bPreviewMode; // in which the user retouches
    const size_t next =
        memory.resume(std::move(states), plan.firstEntry, isPreviewSize ? plan.stencilStep : 0, picture);
    if (propose)
        for (const auto& [optimizer, amount] : memory.m_Proposals)
            propose(optimizer, amount);
    return next;
}

struct RunManner
{
    bool preview;      // the user is told nothing
    RunMemory* memory; // keeps pictures for the next run; or null
    bool logs;
};

bool runStep(const ChainStep& step, RunPicture& picture, const RunManner& manner)
{
    if (manner.logs && step.logTitle)
        logLine("%s", QByteArray(step.logTitle).append(' ').leftJustified(67, '-').constData());
    if (step.progress.phase >= 0)
        progressMessage(step.progress.phase, step.name, ProgressInfo, step.progress.offset);
    bool succeeded = true;
    if (step.paint)
        step.paint(picture);
    for (const StepCall& call : step.calls ? step.calls(picture) : std::vector<StepCall>())
        succeeded &= picture.run(call);
    if (step.progress.phase >= 0)
        progressValue(step.progress.phase, step.progress.offset + step.progress.scale);
    if (!succeeded) {
        logLine("Failed: %s", qPrintable(step.name));
        if (!manner.preview)
            progressText(
                PhaseFinish,
                QCoreApplication::translate("CPostProcessing", "%1 konnte nicht berechnet werden.").arg(step.name),
                ProgressError);
    }
    return succeeded;
}

// Why steps have failed, and what helps who looks at the picture or saves it. A batch has no previews.
void tellOfShortMemory()
{
    if (getProgramState()->m_bPreviewMode || MP_UI_GetBatchMode())
        reportShortMemory(PhaseFinish);
    else
        progressText(PhaseFinish,
                     QCoreApplication::translate("CPostProcessing",
                                                 "Für die volle Größe reicht der Arbeitsspeicher nicht. Schließen "
                                                 "Sie andere Programme. Zum Ansehen genügt der Vorschaumodus."),
                     ProgressError);
}

// A step that fails doesn't stop the others.
bool runSteps(const RunPlan& plan, size_t next, RunPicture& picture, const RunManner& manner)
{
    bool succeeded = true;
    const auto runUntil = [&](size_t end) {
        for (; next < end && !MP_UI_GetAbort(); ++next) {
            if (manner.memory && succeeded)
                manner.memory->beforeStep(next, picture);
            succeeded &= runStep(plan.steps[next], picture, manner);
        }
    };
    const auto endPhase = [&](int phase) {
        if (!manner.preview)
            progressValue(phase, 1);
    };
    runUntil(plan.firstEntry);
    endPhase(PhaseAutoDenoise);
    endPhase(PhaseAutoOptimizer);
    runUntil(plan.steps.size());
    picture.fetch();
    endPhase(PhaseFinish);
    return succeeded;
}

bool run(const CPostProcessing& chain, const PictureView& picture, const CExposureSeries* series,
         FinishingSettings settings, bool preview, RunMemory* memory = nullptr)
{
    forgetFormerAbort();
    if (!picture.pixels)
        return false;
    const double start = MP_getTime();
    const bool logs = !preview && MP_UI_GetTimingLog() && !MP_UI_GetAnimationRunning();
    if (logs)
        logLine("BEGIN");
    const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating,
                                    preview ? MP_UI_GetCalculating() : 1);
    const bool isTiny = std::min(picture.width, picture.height) < 200; // too small to reach around its edges
    const ScopedSetting panorama(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode,
                                 isTiny ? 0 : MP_UI_GetPanoramaMode());

    const FinishingSettings::Proposal propose = settings.proposal;
    if (memory) // notes them on their way, for runs that skip the optimizers
        settings.proposal = [=](int optimizer, float amount) {
            memory->m_Proposals[optimizer] = amount;
            if (propose)
                propose(optimizer, amount);
        };
    applyLuminance(settings.luminance, picture.pixels, picture.width, picture.height);
    const float scaling =
        series ? MP_calcScalingFactor(series->m_iWidth, series->m_iHeight, picture.width, picture.height) : 1;
    const RunPlan plan = planRun(chain, settings, depthOf(series, preview), scaling, preview);
    const Scratch<uint16_t> original = copyOriginal(chain, picture);

    const size_t first = memory ? resume(*memory, plan, picture, scaling, propose) : 0;
    RunPicture working(picture, original.data());
    const bool succeeded = runSteps(plan, first, working, {.preview = preview, .memory = memory, .logs = logs});
    if (working.isMemoryShort() && !preview)
        tellOfShortMemory();
    if (logs)
        logLine("END");
    logTime(start, "Process()");
    countUse("m_iHighestPPCalcTime", int(MP_getElapsedSince(start)));
    return succeeded && !MP_UI_GetAbort() && working.isIntact();
}

} // namespace

bool CPostProcessing::Process(const PictureView& picture, const CExposureSeries* series,
                              const FinishingSettings& settings, RunMemory* memory) const
{
    return run(*this, picture, series, settings, false, memory);
}

QPixmap CPostProcessing::preview(const PictureView& stack, const CExposureSeries* series,
                                 const FinishingSettings& settings) const
try {
    if (!stack.pixels)
        return {};
    const Scratch<uint16_t> pixels(stack.size() * 3);
    std::copy_n(stack.pixels, pixels.size(), pixels.data());
    run(*this, {pixels.data(), stack.width, stack.height}, series, settings, true);
    return renderRGB48ToPixmap(pixels.data(), stack.width, stack.height, stack.width, stack.height);
} catch (const std::bad_alloc&) {
    return {};
}
