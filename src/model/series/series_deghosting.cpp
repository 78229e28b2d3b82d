// Something moved while the series was taken: where a photo disagrees with the master it loses weight, and the
// master shows the place alone.

#include "core/pictures/box_blur.h"
#include "core/progress.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "fusion/alignment/level_map.h"
#include "fusion/weights/deghosting.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"

#include <QCoreApplication>

// The marks pass softly into their surroundings, the softer the weaker the correction.
static void soften(ManualWeightMap& map, int width, int height, float strength)
{
    MP_Params params;
    params.p[0][0] = 0.48f * float(std::max(width, height)) * (0.5f - 0.48f * strength) - 1;
    params.p[1][0] = 2;
    const auto blur = MP_UI_GetDeGhostPanorama() == 1 ? MP_boxBlurPlaneS16Wrapped : MP_boxBlurPlaneS16;
    if (int16_t* weights = map.edit())
        blur(width, height, weights, weights, 2, 2, &params);
}

void CExposureSeries::automaticDeGhosting(float strength)
{
    registerProgressPhase(PhaseDeGhost, false);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Geisterbildkorrektur"));
    progressMessage(PhaseDeGhost, tr("Ermittle Geisterbilder"), ProgressInfo, 0);
    if (!m_pMaster || !m_pMaster->m_pPreview)
        return progressValue(PhaseDeGhost, 1);
    const double start = MP_getTime();
    logSection("Automatic De-Ghosting");
    MP_freeTempBuffer();
    CreateLuminanceRGBFromMaster();
    MP_UI_SetPreviewScalingFactor(previewScalingFactor());
    MP_UI_SetDeGhostLocal(m_Import.deGhostLocal);
    MP_UI_SetDeGhostLocalMethod(0);

    try {
        const Scratch<uint8_t> reference(preview().size());
        const auto buildMap = MP_UI_GetDeGhostLocal() ? MP_calcDeGhostLevelMap : MP_calcDeGhostMTB;
        buildMap(m_pMaster->m_pPreview.get(), reference.data(), m_iPreviewWidth, m_iPreviewHeight, nullptr,
                 nullptr);
        progressValue(PhaseDeGhost, 0.2f);

        CThreadGroup group(MP_probeBufferCount(m_iWidth, m_iHeight, 3));
        for (const auto& exposure : m_Exposures)
            if (!exposure->m_bSynthetic && !exposure->m_bMaster)
                group.addJob([&] { removeGhosts(*exposure, reference.data(), strength); });
        group.runAll();
    } catch (const std::bad_alloc&) {
        // the photos stay as they are
    }
    logTime(start, "Automatic De-Ghosting");
    progressValue(PhaseDeGhost, 1);
}

void CExposureSeries::removeGhosts(CExposure& exposure, const uint8_t* reference, float strength) const
{
    ManualWeightMap &full = exposure.m_pManualWeightMap, &small = exposure.m_pPreviewManualWeightMap;
    const bool wasBlank = full.isBlank() && small.isBlank();
    int16_t *const weights = full.edit(), *const smallWeights = small.edit();
    const bool isMarked =
        weights && smallWeights &&
        MP_calcDeGhostWeights(m_iPreviewWidth, m_iPreviewHeight, m_iWidth, m_iHeight, exposure.m_pPreview.get(),
                              reference, smallWeights, weights, strength) == 1;
    if (isMarked) {
        soften(full, m_iWidth, m_iHeight, strength);
        exposure.updatePreviewManualWeights();
    } else if (wasBlank) { // gives the memory back
        full.reset(full.size());
        small.reset(small.size());
    }
}
