// Crops, turns and mirrors of all photos at once. Weights and result follow with the next calculation.

#include "core/log.h"
#include "core/machine_room.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/photo/border_detail.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"

#include <algorithm>
#include <optional>

int CExposureSeries::Resize(int left, int top, int right, int bottom, bool rebuildPreviews)
{
    const GeometryChange crop{GeometryChange::Crop, left, top, right, bottom};
    if (!crop.cropsWithin(m_iWidth, m_iHeight))
        return MP_NORESOLUTION;
    const WholeChange whole;
    const double start = MP_getTime();
    MP_freeTempBuffer();
    CThreadGroup group(m_iWidth, m_iHeight, 6);
    for (const auto& exposure : m_Exposures)
        group.addJob([=, &exposure] { exposure->crop(left, top, right, bottom, rebuildPreviews); });
    group.runAll();

    const QSize before(m_iWidth, m_iHeight);
    m_iWidth = right - left;
    m_iHeight = bottom - top;
    fitPreviewSize(MP_UI_GetPreviewSize());
    m_pImage.reset(); // the next calculation takes what it needs
    m_pPreview.reset();
    if (rebuildPreviews)
        updateSyntheticExposures(); // in preview mode they have no full size from which a preview could come
    noteChange(crop, before);
    logStep("CExposureSeries::Resize: %g ms", MP_getElapsedSince(start));
    return MP_SUCCESS;
}

// A turned picture is drawn beside the old one. The memory for that is taken first, so that all photos turn or
// none. Mostly there is room for all of them. Then windows stay painted until they take the places of the old ones.
int CExposureSeries::turnAll(GeometryChange::Kind kind)
{
    const double start = MP_getTime();
    MP_freeTempBuffer();
    const size_t values = full().size() * 3, count = m_Exposures.size();
    std::vector<PixelBuffer> spares;
    while (spares.size() < count && isMemoryAvailable(double(values) * 2 * double(spares.size() + 1)))
        if (PixelBuffer spare = newPixels(values))
            spares.push_back(std::move(spare));
        else
            break;
    if (spares.empty() && count > 0) {
        reportShortMemory(PhaseNone);
        return MP_OUTOFMEMORY;
    }

    std::optional<WholeChange> whole;
    if (spares.size() < count) {
        showProgress();
        whole.emplace();
    }
    for (size_t first = 0; first < count; first += spares.size()) {
        const auto forPhotos = [&](const auto& step) {
            CThreadGroup group(m_iWidth, m_iHeight, 0, int(spares.size()));
            for (size_t i = first; i < std::min(first + spares.size(), count); ++i)
                group.addJob([&, i] { step(*m_Exposures[i], spares[i - first]); });
            group.runAll();
        };
        forPhotos([=](const CExposure& photo, PixelBuffer& spare) { photo.drawTurned(kind, spare.get()); });
        if (!whole)
            whole.emplace();
        forPhotos([=](CExposure& photo, PixelBuffer& spare) { photo.takeTurned(kind, spare); });
    }
    spares.clear();

    const QSize before(m_iWidth, m_iHeight);
    if (GeometryChange::swapsSides(kind)) {
        std::swap(m_iWidth, m_iHeight);
        std::swap(m_iPreviewWidth, m_iPreviewHeight);
    }
    updateSyntheticExposures(); // as after a crop
    noteChange({kind}, before);
    constexpr const char* names[] = {"Mirror", "Flip", "RotateLeft", "RotateRight"};
    logTime(start, names[kind - GeometryChange::Mirror]);
    return MP_SUCCESS;
}

void CExposureSeries::noteChange(const GeometryChange& change, QSize before)
{
    m_Geometry.changes.push_back(change);
    if (m_GeometryListener)
        m_GeometryListener(change, before);
}

Borders CExposureSeries::findUnusedAreas() const
{
    Borders unused;
    const size_t count = m_Exposures.size();
    for (size_t i = 0; i < count; ++i) {
        const CExposure& exposure = *m_Exposures[i];
        if (exposure.m_pImage && (exposure.m_bMaster || i == count / 4 || i == count * 3 / 4)) {
            const Borders found = measureBorderDetail(exposure.full(), 1, unused);
            logStep("T: %d B: %d L: %d R: %d", found.top, found.bottom, found.left, found.right);
            unused = {std::min(unused.left, found.left), std::min(unused.right, found.right),
                      std::min(unused.top, found.top), std::min(unused.bottom, found.bottom)};
        }
    }
    // Most of it stays: a subject needs some room.
    const auto cut = [](int percent) { return std::max(int(0.4f * float(percent)) - 5, 0); };
    return {cut(unused.left), cut(unused.right), cut(unused.top), cut(unused.bottom)};
}
