// How large the previews of a series are, and their renewal when that changes.

#include "core/exposure_curve.h"
#include "core/log.h"
#include "core/optional_result.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/photo/operator_calls.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"

#include <algorithm>

// The preview fills the window in which it is shown.
static void fitPreviewSizeTo(QSize area, int mode, float width, float height)
{
    while (int(width) >= area.width() - 10 || int(height) >= area.height() - 10) {
        width *= 0.999f;
        height *= 0.999f;
    }
    const float megapixels = float(int(width) / mode) * float(int(height) / mode) / 1'000'000;
    MP_UI_SetPreviewSize(std::clamp(megapixels, 0.3f, 2.5f));
    logStep("%d,%d -> %d,%d", area.width(), area.height(), int(width), int(height));
}

void CExposureSeries::updatePreviews()
{
    if (std::ranges::any_of(m_Exposures, [](const auto& e) { return !e->m_pImage; }))
        return;
    const QSize area = m_Stacking.previewArea;
    if (const int mode = MP_UI_GetPreviewMode(); mode >= 1 && area.width() > 150 && area.height() > 150)
        fitPreviewSizeTo(area, mode, float(m_iWidth), float(m_iHeight));

    const int formerWidth = m_iPreviewWidth, formerHeight = m_iPreviewHeight;
    fitPreviewSize(MP_UI_GetPreviewSize());
    if (m_iPreviewWidth != formerWidth || m_iPreviewHeight != formerHeight) {
        logSection("Previews neu erzeugen: %d,%d -> %d,%d", formerWidth, formerHeight, m_iPreviewWidth,
                   m_iPreviewHeight);
        m_pPreview.reset();
        for (const auto& exposure : m_Exposures)
            exposure->reallocatePreview();
        rebuildPreviews();
    }
}

void CExposureSeries::rebuildPreviews()
{
    const double start = MP_getTime();
    for (const auto& exposure : m_Exposures)
        if (exposure->m_bSynthetic && m_pMaster)
            reExposePicture(m_pMaster->full(), exposure->full(), exposureAsLoaded, exposure->m_fExposureValue);
    CThreadGroup group(m_iWidth, m_iHeight, 0);
    for (const auto& exposure : m_Exposures)
        group.addJob([&] { exposure->updatePreview(); });
    group.runAll();
    logTime(start, "build Preview exposure");
}

// The smallest size that still covers 160 x 120 pixels.
void fitThumbnailSize(int width, int height, int* newWidth, int* newHeight)
{
    float w = float(width), h = float(height);
    if (width > 160) {
        int steps = 0;
        for (; h > 120 && w > 160 && steps < 1'000'000; ++steps) {
            w *= 0.999f;
            h *= 0.999f;
        }
        if (steps > 0) {
            w /= 0.999f;
            h /= 0.999f;
        }
    }
    tell(newWidth, int(w));
    tell(newHeight, int(h));
}
