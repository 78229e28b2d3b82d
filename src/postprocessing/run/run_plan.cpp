/*
 * Lays out the steps of a run in their order, without running them: denoising, the other
 * optimizers, the chain's entries, colour toning, stencils and, on request, the colour space. The
 * film look comes either before the other optimizers or after the entries. Steps carry a
 * fingerprint of their inputs, by which a later run can tell what has changed. firstEntry and
 * stencilStep mark the places where keeping the picture may pay.
 */
#include "postprocessing/run/run_plan.h"

#include "core/log.h"
#include "core/luminance_weights.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "core/tone_tables.h"
#include "model/photo/picture_memory.h"
#include "model/progress_phases.h"
#include "postprocessing/run/colour_toning.h"
#include "postprocessing/run/entry_passes.h"
#include "postprocessing/run/film_look.h"
#include "postprocessing/run/optimizer.h"

#include <algorithm>

namespace {

size_t entryFingerprint(const SPPOperator& entry, size_t seed)
{
    seed = qHash(entry.sKernel, seed);
    seed = fingerprint(seed, {entry.iprecalcSmooth, int(entry.bReadBWPoint), int(entry.bCalcBW)});
    // Each result seeds the next, so the same values in another order give another fingerprint.
    for (const SPPParameter& parameter : entry.vParameters)
        seed = fingerprint(seed, std::span<const float>(parameter.pfValues));
    return seed;
}

// One for each entry that is switched on.
std::vector<ChainStep> entrySteps(const CPostProcessing& chain, const DepthMapView& depth, float scaling,
                                  bool preview)
{
    std::vector<ChainStep> steps;
    const auto active = std::ranges::count_if(chain.m_vOperators, &SPPOperator::bActive);
    // This hashes the whole depth map, so it is left out for previews and where no entry would use
    // it.
    const size_t depthState = preview || !active ? 0 : pictureFingerprint(depth.pixels, depth.width, depth.height);
    // Four active entries get 0.25 each. The maximum avoids a division by 0 when none is active.
    const float share = 1.f / float(std::max<std::ptrdiff_t>(active, 1));
    float done = 0;
    for (const SPPOperator& entry : chain.m_vOperators) {
        if (!entry.bActive)
            continue;
        const ProgressShare progress{preview ? -1 : PhaseFinish, done, share};
        // The depth state seeds the fingerprint of each active entry, so a new depth map renews
        // them all. Only the first entry has a log title, which stands for the whole group.
        steps.push_back({entry.sName, done == 0 ? "Post-Processing" : nullptr, progress,
                         entryFingerprint(entry, depthState), [=](RunPicture& picture) {
                             // The parameters are made when the step runs, because the extremes
                             // must be those of the picture that the earlier steps have left.
                             MP_Params params = operatorParams(scaling);
                             params.depthmap = depth.pixels;
                             params.depthmapwidth = depth.width;
                             params.depthmapheight = depth.height;
                             if (entry.bReadBWPoint)
                                 measureExtremes(picture.fetch(), params);
                             return entryPasses(entry, params, progress, preview);
                         }});
        done += share;
    }
    return steps;
}

// A batch works on other scenes, where the stencils would copy patches about.
ChainStep stencilPainting(const FinishingSettings& settings)
{
    // Without stencils the step still exists but does nothing. It returns before the fetch, so the
    // picture isn't brought back from the card for it.
    const SStencilList stencils =
        MP_UI_GetStencilActive() && !MP_UI_GetBatchMode() ? settings.stencils : SStencilList();
    ChainStep step;
    step.paint = [=, choose = settings.chooseSources](RunPicture& working) {
        if (stencils.empty())
            return;
        const PictureView& picture = working.fetch();
        const double start = MP_getTime();
        // Where there is a chooser, it picks the stencils anew for the picture as it is now.
        // Source and target are the same buffer.
        MP_StencilApply(choose ? choose(picture) : stencils, picture.width, picture.height, picture.pixels,
                        picture.pixels);
        logTime(start, "Stencil-Paint()");
    };
    // Position and radius both count: moving a stencil or its source changes the fingerprint.
    for (const SStencil& s : stencils)
        step.inputs = fingerprint(step.inputs, {s.dstx, s.dsty, s.srcx, s.srcy, double(s.radius)});
    return step;
}

// How much red, green and blue count in the luminance: of each pixel, or of the whole picture.
void paintColourSpace(const PictureView& picture)
{
    const size_t values = picture.size() * 3;
    // With fixed weights all pixels would show the same shares, so the whole picture gets one
    // colour; a weight of 0.5 becomes 32767.
    if (MP_UI_GetLuminanceFlags() < 1) {
        const auto [red, green, blue] = luminanceWeights();
        const uint16_t colour[] = {uint16_t(red * 65535), uint16_t(green * 65535), uint16_t(blue * 65535)};
        for (size_t i = 0; i < values; ++i)
            picture.pixels[i] = colour[i % 3];
        return;
    }
    // The shares go to a buffer of their own, so without memory or after a failure the picture
    // stays as it was.
    const PixelBuffer shares = newPixels(values);
    if (shares &&
        MP_calcPreFilterImage(1, picture.pixels, shares.get(), picture.width, picture.height) == MP_SUCCESS)
        for (size_t i = 0; i < values; ++i)
            picture.pixels[i] = uint16_t(shares[i] * 2);
}

} // namespace

RunPlan planRun(const CPostProcessing& chain, const FinishingSettings& settings, const DepthMapView& depth,
                float scaling, bool preview)
{
    RunPlan plan;
    const auto add = [&](std::vector<ChainStep> steps) {
        std::ranges::move(steps, std::back_inserter(plan.steps));
    };
    // Previews and the structure display do without all optimizers, not only the denoising.
    const bool optimizes = !preview && !settings.showStructure;
    // Denoising comes before the film in both cases, so it doesn't work on film grain. A film that
    // comes first does affect what the other optimizers measure.
    const bool filmFirst = MP_UI_GetFilmTypePrePost() == 0;
    if (optimizes)
        add(denoiseOptimizer(settings, scaling));
    if (filmFirst)
        add(filmLook(settings, scaling));
    if (optimizes)
        add(otherOptimizers(settings, scaling));
    // Taken before the entries are added, so it is the index of the first one. If nothing comes
    // before them it is 0, and no picture is kept there.
    plan.firstEntry = plan.steps.size();

    add(entrySteps(chain, depth, scaling, preview));
    if (!filmFirst)
        add(filmLook(settings, scaling));
    add(colourToning(settings, scaling));
    // The stencil step is added next and gets this index, whether or not there are stencils.
    plan.stencilStep = plan.steps.size();
    plan.steps.push_back(stencilPainting(settings));
    // This replaces the picture by its colour shares, so it has to be the last step.
    if (settings.showColourSpace && !MP_UI_GetBatchMode())
        plan.steps.push_back({.inputs = 1, .paint = paintColourSpace});
    return plan;
}
