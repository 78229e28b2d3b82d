// The stack: each photo gets a map of weights, high where it shows the scene best, and the maps mix the photos into
// one picture.

#include "core/dispatcher.h"
#include "core/log.h"
#include "core/operator_registry.h"
#include "core/progress.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "core/tone_tables.h"
#include "fusion/merge/merge.h"
#include "fusion/weights/detail_votes.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"
#include "ui/main_window_interface.h"
#include "ui/program_state.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <cstring>
#include <QCoreApplication>
#include <QScopedValueRollback>
#include <utility>

namespace {

// The rows of a weight operator. The user sets the first five; for the operator itself, the photo's weight takes
// the place of the denoising.
enum Control { Radius, Halo, Denoising, PhotoWeight = Denoising, Threshold, Smoothing, PhotoExponent };

// One stack, in preview or full size.
class Stacking
{
public:
    Stacking(CExposureSeries& series, const LastStack& last, bool isLast)
        : m_Series(series), m_Last(last), m_bReports(isLast)
    {
        m_Data.width = m_Result.width;
        m_Data.height = m_Result.height;
        m_Data.result = m_Last.picture() ? m_Last.picture() : m_Result.pixels;
        m_Data.previewScale = getProgramState()->m_bPreviewMode ? series.previewScalingFactor() : 1;
        for (const int row : {Radius, Halo, Threshold})
            m_Data.params[row][0] = series.m_fParameters[row][0];

        for (const auto& exposure : series.m_Exposures)
            if (exposure->m_bActive) {
                const size_t i = m_Photos.size();
                m_Photos.push_back(exposure.get());
                m_Data.images[i] = exposure->current().pixels;
                m_Data.weightMaps[i] = exposure->currentWeightMap();
                m_Data.manualMaps[i] = exposure->currentManualWeightMap().get();
                m_Data.synthetic[i] = exposure->m_bSynthetic;
                m_Data.globalWeight[i] = exposure->m_fGlobalWeight;
                m_Data.avgLuminance[i] = exposure->m_fAvgLuminance;
            }
        m_Data.masterImage = series.m_pMaster->current().pixels;
    }

    SeriesFusionData& data() { return m_Data; }
    bool hasAllSteps() const { return !m_bLeftOut; }

    // The first stack of a size writes maps and a result that have taken no memory so far.
    bool hasMemory() const
    {
        const size_t mapBytes = m_Result.size() * sizeof(uint16_t);
        double needed = untouchedBytes(m_Result.pixels, 3 * mapBytes);
        for (size_t i = 0; i < m_Photos.size(); ++i) {
            if (!m_Data.images[i] || !m_Data.weightMaps[i] || !m_Data.manualMaps[i])
                return false;
            needed += untouchedBytes(m_Data.weightMaps[i], mapBytes);
        }
        return needed == 0 || isMemoryAvailable(needed);
    }

    void report(const char* step, float progress) const
    {
        if (m_bReports)
            progressMessage(PhaseStack, CExposureSeries::tr(step), ProgressInfo, progress);
    }

    // --- The steps, in their order ---

    // False: there is no memory, or the user has stopped it.
    bool makeWeights()
    {
        report("Erzeuge Gewichtungsmaps", 0.01f);
        int result = hasMemory() ? weigh() : MP_OUTOFMEMORY;
        if (result == MP_SUCCESS && !MP_UI_GetAbort()) {
            report("Normalisiere Gewichtungsmaps", 0.51f);
            normalize();
            report("Glätte Gewichtungsmaps", 0.55f);
            result = smooth();
        }
        if (result != MP_SUCCESS)
            reportShortMemory(PhaseStack);
        return result == MP_SUCCESS && !MP_UI_GetAbort();
    }

    int weigh()
    {
        const double start = MP_getTime();
        const bool isVote = MP_isDetailRemoveKernel(kernel());
        const int result = isVote ? vote() : weighEach();
        logTime(start, isVote ? "DetailRemove" : "weightmaps");
        return result;
    }

    void normalize()
    {
        const double start = MP_getTime();
        MP_UI_SetFocusStackMode(MP_isSharpnessStackKernel(kernel()));
        MP_freeTempBuffer();
        const bool invert = m_Series.m_Stacking.invertDepth;
        forStrips(0, m_Data.height,
                  [&](int first, int end) { MP_normalizeWeightMapRows(m_Data, first, end, invert); });
        logTime(start, "normalize weightmaps");
    }

    int smooth()
    {
        const double start = MP_getTime();
        MP_Params params = operatorParams(m_Data.previewScale);
        const float longSide = float(std::max(m_Data.width, m_Data.height));
        const float radius = longSide * std::sqrt(control(Smoothing)) * 0.48f - 1;
        params.p[0][0] = MP_isSharpnessStackKernel(kernel()) ? radius * 0.2f : radius;
        params.p[1][0] = float(std::clamp(MP_UI_GetHDRBlurMode(), 0, 3) + 1);

        MP_freeTempBuffer();
        std::vector<int> results(m_Photos.size());
        CThreadGroup group(m_Data.width, m_Data.height, 4, MP_UI_GetThreadCount());
        for (size_t i = 0; i < m_Photos.size(); ++i)
            group.addJob([&, i] {
                MP_Params own = params;
                uint16_t* map = m_Data.weightMaps[i];
                results[i] = OpenCLManager::instance()->executeKernel(
                    {"MP_calcPixelHDRlinBlurHorVer", m_Data.width, m_Data.height, map, map, own, {}, 2, 2});
            });
        group.runAll();
        logTime(start, "HDR Glättung");
        return *std::ranges::min_element(results);
    }

    void fuse()
    {
        const double start = MP_getTime();
        MP_freeTempBuffer();
        const auto [first, end] = m_Last.rows();
        const int middle = (first + end) / 2;
        const auto mix = [this](int first, int end) { MP_fuseExposureRows(m_Data, first, end); };
        forStrips(first, middle, mix);
        reportValue(0.7f);
        forStrips(middle, end, mix);
        m_Last.copyPicture(m_Result.pixels);
        reportValue(0.775f);
        logTime(start, "HDR fusion");
    }

    void denoise()
    {
        if (control(Denoising) < 0.005f)
            return;
        MP_Params params = operatorParams(m_Data.previewScale);
        setRows(params, {{control(Denoising)}, evenCurve, fullOpacity});
        for (int i = 0; i < 2; ++i)
            improve("MP_calcPixelDeNoiseMinMax", params);
    }

    void setBlackAndWhite()
    {
        if (!m_Series.m_Stacking.weighedBlackWhite)
            return;
        MP_Params params = operatorParams(m_Data.previewScale);
        setRow(params, 1, fullOpacity);
        improve("MP_calcPixelWeighedBW", params);
    }

    // A focus stack gets back a little of what aligning and mixing have taken.
    void sharpen()
    {
        if (!MP_isSharpnessStackKernel(kernel()))
            return;
        MP_Params params = operatorParams(m_Data.previewScale);
        setRows(params, {{0.25f}, evenCurve, fullOpacity});
        improve("MP_calcPixelSharpen", params);
    }

private:
    const char* kernel() const { return m_sKernel; }
    float control(Control row) const { return m_Series.m_fParameters[row][0]; }
    // Without memory for it, the step is left out. For all such steps, one message is enough.
    void improve(const char* name, const MP_Params& params)
    {
        if (applyOperator(name, m_Result, params) != MP_SUCCESS && !std::exchange(m_bLeftOut, true))
            reportShortMemory(PhaseStack);
    }
    void reportValue(float progress) const
    {
        if (m_bReports)
            progressValue(PhaseStack, progress);
    }

    // A weight operator sees one photo at a time.
    int weighEach()
    {
        const bool isMean = m_Photos.size() == 1 || !findOperator(kernel());
        const QByteArray name = isMean ? "MP_calcPixelHDRaverage" : m_sKernel;
        MP_Params params = operatorParams(m_Data.previewScale);
        std::memcpy(params.p, m_Data.params, sizeof(params.p));
        const float share = 0.5f / float(m_Photos.size());
        float progress = 0.01f;
        for (size_t i = 0; i < m_Photos.size(); ++i) {
            const CExposure& photo = *m_Photos[i];
            params.p[PhotoWeight][0] = photo.m_fGlobalWeight * 0.75f + 0.25f;
            params.p[PhotoExponent][0] =
                std::max(m_Series.m_pMaster->m_fAvgLuminance / ((photo.m_fAvgLuminance + 1) * 0.5f), 0.1f);
            MP_Params own = params;
            const ProgressShare step{m_bReports ? PhaseStack : -1, progress, share};
            const int result = OpenCLManager::instance()->executeKernel(
                {name, m_Data.width, m_Data.height, m_Data.images[i], m_Data.weightMaps[i], own, step, 6, 2});
            if (result != MP_SUCCESS)
                return result;
            progress += share;
            reportValue(progress);
        }
        return MP_SUCCESS;
    }

    // Or all photos vote on each pixel.
    int vote()
    {
        const int levels = int(control(Halo) * 14 + 2), radius = int(control(Radius) * 5);
        const size_t bytes = m_Result.size() * sizeof(uint16_t);
        for (size_t i = 0; i < m_Photos.size(); ++i)
            std::memset(m_Data.weightMaps[i], int(std::clamp(m_Data.globalWeight[i], 0.f, 1.f) * 255), bytes);
        const std::pair<const char*, decltype(&MP_calcPixelDetailLUM)> votes[] = {
            {"MP_calcPixelDetailCreateLUM", MP_calcPixelDetailCreateLUM},
            {"MP_calcPixelDetailMTB", MP_calcPixelDetailMTB},
            {"MP_calcPixelDetailLUM", MP_calcPixelDetailLUM},
            {"MP_calcPixelDetailRGB", MP_calcPixelDetailRGB}};
        for (const auto& [name, function] : votes)
            if (m_sKernel == name)
                return function(m_Data, levels, radius, int(m_Photos.size()), m_bReports ? PhaseStack : -1, 0.01f,
                                0.5f);
        return MP_SUCCESS;
    }

    CExposureSeries& m_Series;
    const LastStack& m_Last;
    const PictureView m_Result = m_Series.current();
    const QByteArray m_sKernel = m_Series.getOperatorKernel().toLatin1();
    const bool m_bReports;
    bool m_bLeftOut = false; // a step
    SeriesFusionData m_Data;
    std::vector<const CExposure*> m_Photos;
};

// Returns the time at which the stack begins.
double logBeginning()
{
    static std::atomic<double> before = MP_getTime();
    const double now = MP_getTime();
    logSection("%11.4f ms Time since last HDR - MP_buffer_size: %zu", now - before.exchange(now), scratchBytes());
    return now;
}

} // namespace

bool CExposureSeries::checkChanged(bool clearSnapshot)
{
    const bool changed = !m_CalcSnapshot.matches(*this);
    if (clearSnapshot)
        m_CalcSnapshot.clear();
    return changed;
}

void CExposureSeries::releaseFullWeights()
{
    if (!m_LastStack.isPreview())
        m_LastStack = {};
    for (const auto& exposure : m_Exposures)
        releasePages(exposure->m_pWeightMap);
}

bool CExposureSeries::calculateResult(bool force, bool fullOnly)
{
    if (!force && !checkChanged(true))
        return false;
    if (!m_pMaster || getActiveCount() == 0)
        return false;

    const ScopedSetting panorama(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode,
                                 MP_UI_GetDeGhostPanorama() == 1 ? 1 : MP_UI_GetPanoramaMode());
    const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating, 1);
    forgetFormerAbort();
    MP_UI_SetResponseSmoothing(0);
    MP_UI_SetRadianceFlag(0);
    if (g_pMainWindow && m_bDocument)
        g_pMainWindow->noteDocumentModified();

    registerProgressPhase(PhaseStack, false);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Focus-Stack Erzeugung"));
    updatePreviews();
    if (g_pMainWindow && m_bDocument)
        g_pMainWindow->applyPendingPreviewFit();
    MP_buildSignedCurveTable(m_Stacking.manualWeightStrength);

    bool& previewMode = getProgramState()->m_bPreviewMode;
    if (previewMode)
        return calculatePass(true);
    if (!fullOnly) {
        const QScopedValueRollback small(previewMode, true);
        if (!calculatePass(false))
            return false;
    }
    if (!calculatePass(true))
        return false;
    if (fullOnly) // thumbnails show the preview
        resamplePreview();
    return true;
}

// The result is written last, so a failure leaves the one before.
bool CExposureSeries::calculatePass(bool isLast)
{
    const double start = logBeginning();
    const bool isPreview = getProgramState()->m_bPreviewMode;
    m_LastStack.begin(*this);
    for (const auto& exposure : m_Exposures)
        if (exposure->m_bSynthetic && exposure->m_bSyntheticInPreview != isPreview)
            exposure->makeSynthetic(*m_pMaster, exposure->m_fExposureValue);
    if ((!current().pixels || !m_pPreview) && !allocateBuffers())
        return false;
    CreateLuminanceRGBFromMaster();

    Stacking stacking(*this, m_LastStack, isLast);
    const SeriesFusionData& data = stacking.data();
    const double megapixels = double(data.width) * data.height / 1e6;
    logStep("Resolution (%d,%d) - Megapixel: %g - Preview scaling: %g", data.width, data.height, megapixels,
            data.previewScale);
    stacking.report("Berechne HDR-Bild", 0);
    if (!m_LastStack.hasWeights() && !stacking.makeWeights())
        return false;

    stacking.report("Fusioniere Belichtungsreihe", 0.7f);
    stacking.fuse();
    m_fDynamicRangeRatio = 1;
    stacking.report("Entrausche HDR-Bild", 0.85f);
    stacking.denoise();
    stacking.report("Automatischer Schwarz/Weißpunkt", 0.87f);
    stacking.setBlackAndWhite();
    stacking.sharpen();
    m_bHasAllSteps = stacking.hasAllSteps();
    stacking.report("Erstelle Tiefenkarte", 0.9f);
    CreateDepthMap(stacking.data(), isLast);
    m_LastStack.end();
    if (!m_bKeepsFullWeights)
        releaseFullWeights();
    stacking.report("Erstelle Richtungsvektoren", 0.95f);
    const float s = m_Stacking.depthSmoothing;
    PrepareDepthMap(0.28f * (std::pow(s, 3.5f) + s * (1 - s) * (1 - s)));
    const double milliseconds = MP_getElapsedSince(start);
    const double speed = megapixels * 1000 / milliseconds;
    logStep("%11.4f ms HDR calculation time - MP_buffer_size: %zu (%5.2f Megapixel/s)", milliseconds,
            scratchBytes(), speed);
    if (MP_UI_GetShowHeatmap()) {
        const double stacked = MP_getTime();
        showDepth();
        logTime(stacked, "Luminance Map");
    }
    if (isLast)
        progressMessage(PhaseStack,
                        tr("HDR-Berechnung abgeschlossen") + " (" + shownLocale().toString(speed, 'f', 2) + ' ' +
                            tr("Megapixel/s") + ')',
                        ProgressInfo, 1);
    return true;
}
