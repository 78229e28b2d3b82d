// What a whole photo counts in the stack, and how bright it is.

#include "core/pictures/image_statistics.h"
#include "core/progress.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "fusion/alignment/brightness_search.h"
#include "fusion/alignment/level_map.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"

#include <cmath>
#include <QCoreApplication>

namespace {

// Tells how far the other photos show the same as the master.
class Congruence
{
public:
    explicit Congruence(const CExposure& master)
        : m_Size(master.preview().size()), m_Reference(m_Size), m_Map(m_Size), m_Temp(m_Size)
    {
        fill(master, m_Reference);
    }

    float operator()(const CExposure& photo) const // 0..1
    {
        fill(photo, m_Map);
        return MP_calcMapMatchRatio(m_Reference.data(), m_Map.data(), photo.m_iPreviewWidth,
                                    photo.m_iPreviewHeight);
    }

private:
    void fill(const CExposure& photo, const Scratch<uint8_t>& map) const
    {
        MP_calcLevelMap(photo.m_pPreview.get(), map.data(), photo.m_iPreviewWidth, photo.m_iPreviewHeight);
        MP_blurLevelMap(2, photo.m_iPreviewWidth, photo.m_iPreviewHeight, map.data(), m_Temp.data());
    }

    size_t m_Size;
    Scratch<uint8_t> m_Reference, m_Map, m_Temp;
};

} // namespace

void CExposureSeries::applyWeightPreset(int preset)
try {
    if (preset < 1 || preset > 7 || !m_pMaster)
        return;
    std::optional<Congruence> congruence;
    if (preset == 3 || preset == 4)
        congruence.emplace(*m_pMaster);

    std::vector<float> weights;
    for (const auto& exposure : m_Exposures) {
        const CExposure& photo = *exposure;
        const bool isCompared = !photo.m_bSynthetic && !photo.m_bMaster;
        float weight = 1;
        switch (preset) {
        case 2: // a little darker than the middle counts most
            weight = std::sqrt((0.6f - std::abs(0.4f - meanLuminance(photo.preview()))) * 2);
            break;
        case 3:
        case 4:
            if (isCompared)
                weight = std::pow((*congruence)(photo), 2.f);
            if (preset == 4 && isCompared)
                weight *= std::pow(2 * std::abs(0.5f - meanLuminance(photo.preview())), 0.25f) * 0.5f + 0.5f;
            else if (preset == 4)
                weight = 1;
            break;
        case 5:
            weight = photo.m_bMaster ? 1 : 1 / float(m_Exposures.size() - 1);
            break;
        case 6:
            weight = std::sqrt(meanLuminance(photo.preview()));
            break;
        case 7:
            weight = std::sqrt(1 - meanLuminance(photo.preview()));
            break;
        default:
            break;
        }
        weights.push_back(weight);
    }
    for (size_t i = 0; i < weights.size(); ++i) {
        m_Exposures[i]->m_fGlobalWeight = weights[i];
        std::printf("GlobalWeight of Pic %zu is %f\n", i, weights[i]);
    }
} catch (const std::bad_alloc&) {
    // the weights stay as they were
}

void CExposureSeries::clearManualWeightMaps()
{
    for (const auto& exposure : m_Exposures) {
        exposure->m_pManualWeightMap.reset(exposure->full().size());
        exposure->m_pPreviewManualWeightMap.reset(exposure->preview().size());
    }
}

void CExposureSeries::OptimizeLatitude(const CExposure* onlyExposure)
{
    const ScopedSetting quiet(MP_UI_GetTimingLog, MP_UI_SetTimingLog, 0);
    registerProgressPhase(PhaseOptimize, false);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Belichtungsoptimierung"));
    progressMessage(PhaseOptimize, tr("Berechne Belichtungsreihen Optimierung"), ProgressInfo, 0);
    progressText(PhaseOptimize, tr("Belichtungen werden ermittelt"), ProgressInfo);

    const auto exactLuminance = [](const CExposure& exposure) {
        return MP_getAverageLuminanceFull(float(exposure.m_iPreviewWidth), float(exposure.m_iPreviewHeight),
                                          exposure.m_pPreview.get());
    };
    if (m_pMaster && m_pMaster->m_pPreview) {
        const float target = exactLuminance(*m_pMaster);
        CThreadGroup group(MP_probeBufferCount(m_iPreviewWidth, m_iPreviewHeight, 7));
        for (const auto& exposure : m_Exposures)
            if (!exposure->m_bSynthetic && !exposure->m_bMaster && exposure->m_pPreview &&
                (!onlyExposure || exposure.get() == onlyExposure))
                group.addJob([&, target] {
                    uint16_t* const preview = exposure->m_pPreview.get();
                    MP_findReExposureFactor(m_iWidth, m_iHeight, m_iPreviewWidth, m_iPreviewHeight,
                                            exactLuminance(*exposure), target, exposure->m_pImage.get(), preview,
                                            preview);
                    exposure->updatePreview(); // as a reopened project makes it
                    exposure->m_fAvgLuminance = meanLuminance(exposure->full());
                });
        group.runAll();
    }
    progressMessage(PhaseOptimize, tr("Belichtungsreihen Optimierung abgeschlossen"), ProgressInfo, 1);
}
