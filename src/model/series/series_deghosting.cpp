// Something moved while the series was taken: where a photo disagrees with the master it loses weight, and the
// master shows the place alone.

#include "core/log.h"
#include "core/pictures/box_blur.h"
#include "core/progress.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "fusion/weights/deghosting.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"

#include <algorithm>
#include <functional>
#include <QCoreApplication>

// False: the photo shows no ghost.
static bool markGhosts(CExposure& photo, const uint8_t* reference, float strength)
{
    // Both references name members of the photo, so edits and resets below change the photo
    // itself.
    ManualWeightMap &full = photo.m_pManualWeightMap, &small = photo.m_pPreviewManualWeightMap;
    // Asked before edit() is called. Marks that were there earlier must survive a photo without
    // ghosts, so only maps that came in blank are reset below.
    const bool wasBlank = full.isBlank() && small.isBlank();
    int16_t *const weights = full.edit(), *const smallWeights = small.edit();
    // A map that can't be edited ends the same way as a result other than 1: the photo counts as
    // free of ghosts.
    if (weights && smallWeights &&
        MP_calcDeGhostWeights(photo.m_iPreviewWidth, photo.m_iPreviewHeight, photo.m_iWidth, photo.m_iHeight,
                              photo.m_pPreview.get(), reference, smallWeights, weights, strength) == 1)
        return true;
    if (wasBlank) { // gives the memory back
        full.reset(full.size());
        small.reset(small.size());
    }
    return false;
}

// The marks pass softly into their surroundings, the softer the weaker the correction.
static void softenMarks(CExposure& photo, float strength)
{
    MP_Params params;
    // The radius grows with the longer side and shrinks with the strength. At 6000 x 4000 pixels,
    // strength 0.5 gives 2880 * 0.26 - 1, about 748, while strength 1 gives 2880 * 0.02 - 1, about
    // 57.
    params.p[0][0] = 0.48f * float(std::max(photo.m_iWidth, photo.m_iHeight)) * (0.5f - 0.48f * strength) - 1;
    params.p[1][0] = 2;
    const auto blur = MP_UI_GetDeGhostPanorama() == 1 ? MP_boxBlurPlaneS16Wrapped : MP_boxBlurPlaneS16;
    // Source and target are the same map, so the blur runs in place.
    if (int16_t* weights = photo.m_pManualWeightMap.edit())
        blur(photo.m_iWidth, photo.m_iHeight, weights, weights, 2, 2, &params);
}

// Marks the ghosts, and returns the photos that have any.
static std::vector<CExposure*> findGhosts(const CExposureSeries& series, float strength)
{
    double mark = MP_getTime();
    const auto& photos = series.m_Exposures;
    const auto master = std::ranges::find(photos, series.m_pMaster, &std::unique_ptr<CExposure>::get);
    logStep("Find best exposure:\nBest Exposure is %td: 0", master - photos.begin());
    const PictureView best = series.m_pMaster->preview();
    // The jobs below read this one buffer at the same time and none writes to it. It has to
    // outlive runAll().
    const Scratch<uint8_t> reference(best.size());
    const auto buildMap = MP_UI_GetDeGhostLocal() ? MP_calcDeGhostLevelMap : MP_calcDeGhostMTB;
    buildMap(best.pixels, reference.data(), best.width, best.height, nullptr, nullptr);
    mark = logTime(mark, "Reference MTB");
    progressValue(PhaseDeGhost, 0.2f);

    // One slot for each photo: every job writes only its own, so no lock is needed, and the order
    // of the series is kept.
    std::vector<CExposure*> marked(photos.size());
    CThreadGroup group(series.m_iWidth, series.m_iHeight, 3);
    for (size_t i = 0; i < photos.size(); ++i)
        if (!photos[i]->m_bSynthetic && !photos[i]->m_bMaster)
            group.addJob([&, i] {
                if (markGhosts(*photos[i], reference.data(), strength))
                    marked[i] = photos[i].get();
            });
    // The jobs hold references to locals of this function, and their results are read right after
    // this.
    group.runAll();
    logTime(mark, "CalcDeGhostWeights()");
    // Slots still null belong to the master, to synthetic photos and to those without ghosts.
    std::erase(marked, nullptr);
    return marked;
}

// Finds the ghosts first, then softens the full-size marks of the photos found and brings their
// preview maps up to date. Photos without ghosts get no further work.
void CExposureSeries::automaticDeGhosting(float strength)
{
    registerProgressPhase(PhaseDeGhost, false);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Geisterbildkorrektur"));
    progressMessage(PhaseDeGhost, tr("Ermittle Geisterbilder"), ProgressInfo, 0);
    // Without a master or its preview there is nothing to compare with. The phase is still closed
    // at 1.
    if (!m_pMaster || !m_pMaster->m_pPreview)
        return progressValue(PhaseDeGhost, 1);
    logSection("Automatic De-Ghosting");
    MP_freeTempBuffer();
    CreateLuminanceRGBFromMaster();
    MP_UI_SetPreviewScalingFactor(previewScalingFactor());
    // Must be set before findGhosts(), which reads it back to choose how the reference is built.
    MP_UI_SetDeGhostLocal(m_Import.deGhostLocal);
    MP_UI_SetDeGhostLocalMethod(0);
    logStep("DeGhostLocalMethod: %d", MP_UI_GetDeGhostLocalMethod());

    try {
        const std::vector<CExposure*> marked = findGhosts(*this, strength);
        progressMessage(PhaseDeGhost, tr("Glätte Geisterbildbereiche"), ProgressInfo, 0.7f);
        const auto forMarked = [&](const PictureView& size, const char* step, const auto& job) {
            const double start = MP_getTime();
            CThreadGroup group(size.width, size.height, 2);
            for (CExposure* const photo : marked)
                group.addJob([&, photo] { job(*photo); });
            group.runAll();
            logTime(start, step);
        };
        // This pass ends for all marked photos before the preview pass starts.
        forMarked(full(), "CalcDeGhostBlur()-Fullsize", [&](CExposure& photo) { softenMarks(photo, strength); });
        forMarked(preview(), "CalcDeGhostBlur()-Preview", std::mem_fn(&CExposure::updatePreviewManualWeights));
    } catch (const std::bad_alloc&) {
        // the other photos stay as they are
    }
    progressValue(PhaseDeGhost, 1);
}
