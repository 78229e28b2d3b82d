/*
 * Holds the photos of a series and lets in only those that fit together. The first photo sets the
 * size, the preview size and the geometry, and later ones must have the same resolution. Files are
 * checked before their pixels are converted, so a refused one costs little. A series in the role
 * of the document is also reachable through the global pointer for as long as it lives.
 */
#include "model/exposure_series.h"

#include "core/progress.h"
#include "core/settings.h"
#include "model/progress_phases.h"
#include "ui/main_window_interface.h"

#include <algorithm>
#include <QCoreApplication>

CExposureSeries* g_pExposureSeries = nullptr;

static QString tr(const char* text)
{
    return QCoreApplication::translate("CExposureSeries", text);
}

CExposureSeries::CExposureSeries(Role role) : IProject(role == Document), m_bDocument(role == Document)
{
    if (m_bDocument)
        g_pExposureSeries = this;
}

CExposureSeries::~CExposureSeries()
{
    // Another document may have taken the pointer over since; then it must stay.
    if (g_pExposureSeries == this)
        g_pExposureSeries = nullptr;
}

CExposure& CExposureSeries::at(int i) const
{
    // An index outside is moved to the nearest photo, so -1 gives the first. The series must not
    // be empty.
    return *m_Exposures[std::clamp(i, 0, int(m_Exposures.size()) - 1)];
}

int CExposureSeries::getActiveCount() const
{
    return int(std::ranges::count_if(m_Exposures, [](const auto& e) { return e->m_bActive; }));
}

// --- Adding ---

bool CExposureSeries::addExposure(SExposureFile file)
{
    // The result says whether the series is full, not whether the file was added: true tells the
    // caller that more files are pointless, false comes after a refusal as well as after a success
    // with room left.
    if (isFull()) {
        progressText(PhaseNone, tr("Die maximale Anzahl ladbarer Bilddateien ist erreicht."), ProgressWarning);
        return true;
    }
    auto exposure = std::make_unique<CExposure>();
    if (!exposure->setImageFile(file.path, file.bitmap.get()))
        return false;

    const auto refuse = [&](const char* reason) {
        reportPhoto(PhaseLoad, exposure->m_sFileName, tr(reason), ProgressError);
        return false;
    };
    if (m_Exposures.empty()) {
        if (exposure->m_iWidth < 200 || exposure->m_iHeight < 200)
            return refuse("Die geladene Bilddatei hat eine zu geringe Auflösung.");
    } else if (exposure->m_iWidth != m_iWidth || exposure->m_iHeight != m_iHeight)
        return refuse("Die geladene Bilddatei hat nicht die passene Auflösung.");

    if (!exposure->takeBitmap(std::move(file.bitmap), file.targetLuminance, m_Import, m_Luminance))
        return false;
    return appendExposure(exposure), isFull();
}

bool CExposureSeries::appendExposure(std::unique_ptr<CExposure>& exposure)
{
    // The pointer is moved only at the end, so after false the photo still belongs to the caller.
    if (isFull())
        return false;
    // Has to happen before the photo is appended, while the empty series still shows that it is
    // the first.
    if (m_Exposures.empty()) {
        m_iWidth = exposure->m_iWidth;
        m_iHeight = exposure->m_iHeight;
        m_iPreviewWidth = exposure->m_iPreviewWidth;
        m_iPreviewHeight = exposure->m_iPreviewHeight;
        m_Geometry = {m_iWidth, m_iHeight, {}};
    }
    m_Exposures.push_back(std::move(exposure));
    return true;
}

void CExposureSeries::swapExposures(int i, int j)
{
    std::swap(m_Exposures[i], m_Exposures[j]);
}
