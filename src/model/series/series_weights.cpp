// What a whole photo counts in the stack, and how bright it is.

#include "core/log.h"
#include "core/pictures/image_statistics.h"
#include "core/progress.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "fusion/alignment/brightness_search.h"
#include "fusion/alignment/level_map.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <optional>
#include <QCoreApplication>

namespace {

// Tells how far the other photos show the same as the master.
class Congruence
{
public:
    // The master's map is made once and kept for all comparisons. The buffers have the size of its
    // preview, so photos compared later must have previews of the same size.
    explicit Congruence(const CExposure& master)
        : m_Size(master.preview().size()), m_Reference(m_Size), m_Map(m_Size), m_Temp(m_Size)
    {
        fill(master, m_Reference);
    }

    // Const, yet it overwrites m_Map and m_Temp with each call, so one object can't serve several
    // threads at once.
    float operator()(const CExposure& photo) const // 0..1
    {
        fill(photo, m_Map);
        return MP_calcMapMatchRatio(m_Reference.data(), m_Map.data(), photo.m_iPreviewWidth,
                                    photo.m_iPreviewHeight);
    }

private:
    void fill(const CExposure& photo, const Scratch<uint8_t>& map) const
    {
        const auto [pixels, width, height] = photo.preview();
        calcBlurredLevelMap(pixels, width, height, map.data(), m_Temp.data());
    }

    // Must stay declared before the buffers: members are initialised in this order, and the
    // buffers take their length from it.
    size_t m_Size;
    Scratch<uint8_t> m_Reference, m_Map, m_Temp;
};

// What the log calls the presets that measure the photos.
struct MeasuringPreset
{
    const char *title, *timing;
};
// The table is indexed by preset minus this value, so its rows have to keep the order of the
// presets.
constexpr int firstMeasuring = CExposureSeries::ByLuminance;
constexpr MeasuringPreset measuringPresets[] = {{"Global Luminance HDR Weights", "CalcGlobalHDRWeightsLuminance()"},
                                                {"Global HDR Weights", "CalcGlobalHDRWeightsCongruence()"},
                                                {"Global HDR Weights", "CalcGlobalHDRWeights()"}};

// A photo whose brightness is to be brought to the master's.
struct Surveyed
{
    CExposure* photo;
    float luminance;
};

// Needs at least one photo, since minmax of an empty range is undefined. The caller makes sure of
// that by finding the master first.
void logRange(const std::vector<Surveyed>& photos)
{
    const auto [darkest, brightest] = std::ranges::minmax(photos, {}, &Surveyed::luminance);
    const float low = darkest.luminance, high = brightest.luminance;
    logStep("Bilder:%zu Min: %g Max:%g", photos.size(), low, high);
    // These widened limits are only logged. A range of 0.3 to 0.35 would be shown as about 0.13 to
    // 0.53.
    if (high - low < 0.1f)
        logStep("Belichtungsdistanz vergrößern Min: %g Max:%g", std::pow(low, 5 / 3.f), std::pow(high, 0.6f));
}

} // namespace

void CExposureSeries::applyWeightPreset(int preset)
try {
    if (preset < EqualWeights || preset > DarkDominant || !m_pMaster)
        return;
    const double start = MP_getTime();
    // For a preset before firstMeasuring the difference is negative and wraps to a huge size_t, so
    // the one comparison below rules out both ends.
    const size_t place = size_t(preset - firstMeasuring);
    const MeasuringPreset* const logged = place < std::size(measuringPresets) ? &measuringPresets[place] : nullptr;
    if (logged)
        logSection("%s", logged->title);
    // Built only for the two presets that compare photos. The lambda likeness dereferences it
    // unchecked and may be called in those cases alone.
    std::optional<Congruence> congruence;
    if (preset == ByCongruence || preset == ByLuminanceAndCongruence)
        congruence.emplace(*m_pMaster);

    const auto weightOf = [&](const CExposure& photo) {
        const bool isCompared = !photo.m_bSynthetic && !photo.m_bMaster;
        // Squaring pushes down poor matches more than good ones: 0.9 becomes 0.81, 0.5 only 0.25.
        const auto likeness = [&] { return std::pow((*congruence)(photo), 2.f); };
        const auto luminance = [&] { return meanLuminance(photo.preview()); };
        switch (preset) {
        case ByLuminance: // a little darker than the middle counts most
            // The peak is at 0.4 with sqrt(1.2), about 1.1. Black still gets about 0.63, white
            // about 0.
            return std::sqrt((0.6f - std::abs(0.4f - luminance())) * 2);
        case ByCongruence:
            return isCompared ? likeness() : 1;
        case ByLuminanceAndCongruence:
            // The second factor runs from 0.5 for a middle luminance to 1 for black or white; 0.25
            // gives about 0.92. It can at most halve the likeness.
            return isCompared ? likeness() * (std::pow(2 * std::abs(0.5f - luminance()), 0.25f) * 0.5f + 0.5f) : 1;
        case MasterDominant:
            // The others share a weight of 1: with five photos each of the four gets 0.25.
            return photo.m_bMaster ? 1 : 1 / float(m_Exposures.size() - 1);
        case BrightDominant:
            return std::sqrt(luminance());
        case DarkDominant:
            return std::sqrt(1 - luminance());
        default:
            return 1.f;
        }
    };
    // All weights are worked out before the first is stored. Running out of memory on the way
    // therefore can't leave a mix of old and new ones.
    std::vector<float> weights;
    for (const auto& photo : m_Exposures)
        weights.push_back(weightOf(*photo));
    for (size_t i = 0; i < weights.size(); ++i) {
        m_Exposures[i]->m_fGlobalWeight = weights[i];
        logStep("GlobalWeight of Pic %zu is %g", i, weights[i]);
    }
    if (logged)
        logTime(start, logged->timing);
} catch (const std::bad_alloc&) {
    // the weights stay as they were
}

void CExposureSeries::clearManualWeightMaps()
{
    for (const auto& exposure : m_Exposures) {
        // Full size and preview are reset together, so that the two maps keep telling the same.
        exposure->m_pManualWeightMap.reset(exposure->full().size());
        exposure->m_pPreviewManualWeightMap.reset(exposure->preview().size());
    }
}

// Brings the photos to the master's brightness by changing their pixels in place. Null means all
// photos; otherwise only the given one is changed.
void CExposureSeries::OptimizeLatitude(const CExposure* onlyExposure)
{
    const double start = MP_getTime();
    logSection("OptimizeLatitude -> Exponent: %g", MP_UI_GetHDROptimizeExponent());
    registerProgressPhase(PhaseOptimize, false);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Belichtungsoptimierung"));
    progressMessage(PhaseOptimize, tr("Berechne Belichtungsreihen Optimierung"), ProgressInfo, 0);
    progressText(PhaseOptimize, tr("Belichtungen werden ermittelt"), ProgressInfo);

    std::vector<Surveyed> photos;
    for (size_t i = 0; i < m_Exposures.size(); ++i) {
        CExposure& photo = *m_Exposures[i];
        // The master is surveyed even when a single photo is asked for, because its luminance is
        // the target.
        if (!photo.m_bSynthetic && photo.m_pPreview && (photo.m_bMaster || !onlyExposure || &photo == onlyExposure))
            photos.push_back({&photo, MP_getAverageLuminanceFull(float(m_iPreviewWidth), float(m_iPreviewHeight),
                                                                 photo.m_pPreview.get())});
        progressValue(PhaseOptimize, 0.1f * float(i + 1) / float(m_Exposures.size()));
    }

    // Without a master among the surveyed photos there is no target, and no pixel is changed.
    if (const auto master = std::ranges::find(photos, m_pMaster, &Surveyed::photo); master != photos.end()) {
        logRange(photos);
        const float target = master->luminance;
        // The target is copied first, since erasing makes the iterator invalid. It also has to
        // happen before jobs are added: they refer to elements of this vector, which must not move
        // until runAll is through.
        photos.erase(master);
        std::atomic<int> done = 0;
        CThreadGroup group(m_iPreviewWidth, m_iPreviewHeight, 7);
        for (const Surveyed& surveyed : photos)
            group.addJob([&] {
                CExposure& photo = *surveyed.photo;
                logStep("%s: %6.4f dlum: %6.4f", qUtf8Printable(photo.m_sFileName), surveyed.luminance, target);
                MP_findReExposureFactor(m_iWidth, m_iHeight, m_iPreviewWidth, m_iPreviewHeight, surveyed.luminance,
                                        target, photo.m_pImage.get(), photo.m_pPreview.get(),
                                        photo.m_pPreview.get());
                photo.updatePreview(); // as a reopened project makes it
                // Measured again on the changed picture, so that the AvgLuminance saved with the
                // project fits it.
                photo.m_fAvgLuminance = meanLuminance(photo.full());
                // The counter is atomic because jobs finish in any order. With four photos, the
                // second one done shows 0.1 + 0.7 * 2 / 4 = 0.45.
                progressValue(PhaseOptimize, 0.1f + 0.7f * float(++done) / float(photos.size()));
            });
        group.runAll();
    }
    progressMessage(PhaseOptimize, tr("Belichtungsreihen Optimierung abgeschlossen"), ProgressInfo, 1);
    logStep("%6.2f ms OptimizeLatitude Full", MP_getElapsedSince(start));
}
