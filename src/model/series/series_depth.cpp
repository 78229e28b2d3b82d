// From the weights of a stack follows how deep each pixel lies: the photo that counts most there was focused on it.

#include "core/log.h"
#include "core/pictures/box_blur.h"
#include "core/row_bands.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "fusion/merge/merge.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"

#include <mutex>

// One value a pixel, at the start of the picture that PrepareDepthMap makes of them. The small map of a first pass
// lies in the place of the large one that follows.
void CExposureSeries::CreateDepthMap(SeriesFusionData& data, bool isLast)
{
    const double start = MP_getTime();
    const size_t size = size_t(data.width) * data.height;
    const bool fits = isLast ? m_iDepthMapPixels == size : m_iDepthMapPixels >= size;
    if (!m_pDepthMap || !fits) {
        m_pDepthMap.reset();
        if (isMemoryAvailable(double(size) *
                              (m_bKeepsFullWeights ? 6 : 2))) // or the weights make room for the rest
            m_pDepthMap = newPixels(size * 3);
        m_iDepthMapPixels = m_pDepthMap ? size : 0;
    }
    m_iDepthMapWidth = m_pDepthMap ? data.width : 0;
    m_iDepthMapHeight = m_pDepthMap ? data.height : 0;
    data.depthMap = m_LastStack.depth() ? m_LastStack.depth() : m_pDepthMap.get();
    const auto [first, end] = m_LastStack.rows();
    forStrips(first, end,
              [&](int first, int end) { MP_createDepthMapRows(data, first, end, m_Stacking.invertDepth); });
    m_LastStack.copyDepth(m_pDepthMap.get());
    logTime(start, "CreateDepthMap");
}

// Smooths the depth, stretches it to the full range and adds the direction in which the scene slopes, for operators
// that light it.
static int prepareDepth(const PictureView& map, float smoothing)
{
    const auto& [pixels, width, height] = map;
    if (!pixels)
        return MP_OUTOFMEMORY;
    uint16_t lowest = 65535, highest = 0;
    try {
        const Scratch<uint16_t> depth(map.size());
        forEachPixel(width, height, [&](size_t i) { depth[i] = pixels[i]; });
        if (smoothing > 0 && MP_boxBlurPlaneU16Parallel(int(float(std::min(width, height)) * smoothing), 2, width,
                                                        height, depth.data(), depth.data()) != MP_SUCCESS)
            return MP_OUTOFMEMORY;

        std::mutex mutex;
        forRows(
            height,
            [&](int first, int end) {
                uint16_t low = 65535, high = 0;
                for (size_t i = size_t(first) * width; i < size_t(end) * width; ++i) {
                    pixels[3 * i] = pixels[3 * i + 1] = pixels[3 * i + 2] = depth[i];
                    low = std::min(low, depth[i]);
                    high = std::max(high, depth[i]);
                }
                const std::lock_guard lock(mutex);
                lowest = std::min(lowest, low);
                highest = std::max(highest, high);
            },
            width);
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }

    const ScopedSetting sampleRate(MP_UI_GetSampleRate, MP_UI_SetSampleRate, 1);
    const ScopedSetting exponent(MP_UI_GetKernelExponent, MP_UI_SetKernelExponent, 2);
    MP_Params params = operatorParams();
    params.lummin = float(lowest) / 65535;
    params.lummax = float(highest) / 65535;
    if (const int result = applyOperator("MP_calcPixelbwpoint", map, params); result != MP_SUCCESS)
        return result;
    setRow(params, 0, {0.1f});
    return applyOperator("MP_calcPixel3duv", map, params);
}

// Without memory for it there is no map: one without slopes would pass for a level scene.
void CExposureSeries::PrepareDepthMap(float smoothing)
{
    const double start = MP_getTime();
    if (prepareDepth({m_pDepthMap.get(), m_iDepthMapWidth, m_iDepthMapHeight}, smoothing) != MP_SUCCESS) {
        m_pDepthMap.reset();
        m_iDepthMapPixels = 0;
        m_iDepthMapWidth = m_iDepthMapHeight = 0;
        progressText(PhaseStack, tr("Für die Tiefenkarte reicht der Arbeitsspeicher nicht."), ProgressError);
    }
    logTime(start, "PrepareDepthMap");
}

// The depth in place of the stacked picture.
void CExposureSeries::showDepth()
{
    const PictureView result = current();
    if (m_iDepthMapWidth != result.width || m_iDepthMapHeight != result.height)
        return;
    forEachPixel(result.width, result.height,
                 [&](size_t i) { std::fill_n(result.pixels + 3 * i, 3, m_pDepthMap[3 * i + 1]); });
}
