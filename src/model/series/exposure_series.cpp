/*
 * Owns the photos of a series and keeps its master and the synthetic photos made from it in step.
 * addExposure() checks and loads a photo, and appendExposure() lets the first one set the size of
 * the series. m_pMaster only points to one of the owned photos, so setMaster() and takeExposure()
 * must keep it valid. After a removal, chooseMaster() runs before the result is calculated,
 * because a new master changes the synthetic photos.
 */
#include "model/series/exposure_series.h"

#include "core/log.h"
#include "core/progress.h"
#include "core/stopwatch.h"
#include "model/progress_phases.h"
#include "ui/program_state.h"

#include <algorithm>
#include <QScopedValueRollback>

CExposureSeries* g_pExposureSeries = nullptr;

CExposureSeries::CExposureSeries(Role role) : IProject(role == Document), m_bDocument(role == Document)
{
    if (m_bDocument)
        g_pExposureSeries = this;
}

CExposureSeries::~CExposureSeries()
{
    // Other series may come and go while the document lives; they must not clear its pointer.
    if (g_pExposureSeries == this)
        g_pExposureSeries = nullptr;
}

// -1 gives the first photo and a number too large the last. The series must not be empty.
CExposure& CExposureSeries::at(int i) const
{
    return *m_Exposures[std::clamp(i, 0, int(m_Exposures.size()) - 1)];
}

int CExposureSeries::getActiveCount() const
{
    return int(std::ranges::count_if(m_Exposures, [](const auto& e) { return e->m_bActive; }));
}

// --- Adding ---

bool CExposureSeries::addExposure(SExposureFile file)
{
    if (isFull()) {
        progressText(PhaseNone, tr("Die maximale Anzahl ladbarer Bilddateien ist erreicht."), ProgressWarning);
        return false;
    }
    // The photo belongs to this function until it is appended, so each early return also disposes
    // of it.
    auto exposure = std::make_unique<CExposure>();
    if (!exposure->setImageFile(file.path, file.pixels.size))
        return false;

    const auto refuse = [&](const char* reason) {
        reportPhoto(PhaseLoad, exposure->m_sFileName, tr(reason), ProgressError);
        return false;
    };
    // The first photo only needs a smallest side, since it sets the size. Later ones must match
    // that size exactly.
    if (m_Exposures.empty()) {
        if (std::min(exposure->m_iWidth, exposure->m_iHeight) < smallestPhotoSide)
            return refuse("Die geladene Bilddatei hat eine zu geringe Auflösung.");
    } else {
        logStep("Size Match (Series - New Image): %d,%d - %d,%d", m_iWidth, m_iHeight, exposure->m_iWidth,
                exposure->m_iHeight);
        if (exposure->m_iWidth != m_iWidth || exposure->m_iHeight != m_iHeight)
            return refuse("Die geladene Bilddatei hat nicht die passene Auflösung.");
    }

    exposure->m_CameraBytes = std::move(file.cameraBytes);
    if (!exposure->takeBitmap(std::move(file.pixels), file.targetLuminance, m_Import, m_Luminance))
        return false;
    return appendExposure(exposure);
}

// Takes the pointer by reference: when the series is full, the caller keeps the photo; otherwise
// its pointer is empty afterwards.
bool CExposureSeries::appendExposure(std::unique_ptr<CExposure>& exposure)
{
    if (isFull())
        return false;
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

// --- Master and synthetic photos ---

void CExposureSeries::CreateLuminanceRGBFromMaster()
{
    const double start = MP_getTime();
    applyLuminance(m_Luminance, m_pMaster ? m_pMaster->m_pImage.get() : nullptr, m_iWidth, m_iHeight);
    logTime(start, "CreateLuminanceRGBFromMaster");
}

// Each synthetic photo is made again from the present master with its own exposure value.
void CExposureSeries::updateSyntheticExposures()
{
    if (!m_pMaster)
        return;
    for (const auto& exposure : m_Exposures)
        if (exposure->m_bSynthetic)
            exposure->makeSynthetic(*m_pMaster, exposure->m_fExposureValue);
}

// Sets the flags and the pointer together, so they can't disagree. Null leaves the series without
// a master.
void CExposureSeries::setMaster(CExposure* exposure)
{
    for (const auto& each : m_Exposures)
        each->m_bMaster = each.get() == exposure;
    m_pMaster = exposure;
}

void CExposureSeries::chooseMaster()
{
    std::vector<CExposure*> photos;
    for (const auto& exposure : m_Exposures)
        if (!exposure->m_bSynthetic)
            photos.push_back(exposure.get());
    if (photos.empty())
        return;
    // The others are made as bright as it is. So a wholly black one, whose flash has missed, gives way to the next.
    // The dark one of a night bracket doesn't: made brighter, it would leave blotches in the stack.
    const auto isLit = [](const CExposure* photo) { return photo->m_fAvgLuminance > 0; };
    // With an even number, the later of the two middle photos: the third of four. The search goes
    // to the end and then from the start, so five photos are tried in the order 3, 4, 5, 1, 2.
    const auto middle = photos.begin() + ptrdiff_t(photos.size() / 2);
    auto master = std::find_if(middle, photos.end(), isLit);
    // When this search finds nothing either, it ends at `middle`, which is a valid place because
    // `photos` isn't empty.
    if (master == photos.end())
        master = std::find_if(photos.begin(), middle, isLit); // all are black: the middle one
    CExposure* const former = m_pMaster;
    setMaster(*master);
    logStep("Masterindex: %d - Lum: %g", int(master - photos.begin()), m_pMaster->m_fAvgLuminance);
    // The same master again would only repeat the work for the synthetic photos.
    if (m_pMaster != former)
        updateSyntheticExposures();
}

// Hands the photo over to the caller, or null if it isn't in the series. If it was the master,
// there is none until chooseMaster() or setMaster() is called.
std::unique_ptr<CExposure> CExposureSeries::takeExposure(const CExposure* exposure)
{
    const auto place = std::ranges::find(m_Exposures, exposure, &std::unique_ptr<CExposure>::get);
    if (place == m_Exposures.end())
        return {};
    if (exposure == m_pMaster)
        setMaster(nullptr);
    std::unique_ptr<CExposure> taken = std::move(*place);
    m_Exposures.erase(place);
    return taken;
}

void CExposureSeries::removeExposure(CExposure* exposure, bool force)
{
    // takeExposure() removes the photo within this condition, and its result is dropped, so the
    // photo is deleted at once and `exposure` must not be used below. The master goes only with
    // `force`. After the last photo nothing is left to calculate.
    if ((exposure == m_pMaster && !force) || !takeExposure(exposure) || m_Exposures.empty())
        return;
    chooseMaster();
    calculateResult(false, true);
}

// Does one of three things: makes a real photo synthetic, turns a synthetic one back into a real
// one, or, when `exposure` is null, adds a new one at either end.
void CExposureSeries::createSyntheticExposure(CExposure* exposure, float value, bool append, bool recalculate)
{
    if (!m_pMaster || exposure == m_pMaster)
        return;
    if (exposure) {
        // Until the photo is found in the series, its pointer is only compared and not followed.
        if (std::ranges::find(m_Exposures, exposure, &std::unique_ptr<CExposure>::get) == m_Exposures.end())
            return;
        // Must be read before the photo is reloaded, as the function below needs the old value.
        const float former = exposure->m_fExposureValue;
        if (!exposure->m_bSynthetic)
            exposure->makeSynthetic(*m_pMaster, -1);
        else if (exposure->reload(m_Import, m_Luminance, m_Geometry)) {
            // While the photo is being prepared, m_PutBack holds the way back to its synthetic
            // state. The rollback restores the earlier function when the block ends, also through
            // an exception.
            const QScopedValueRollback<std::function<void()>> unfinished(m_PutBack, [=] {
                exposure->m_bSynthetic = true;
                exposure->m_fExposureValue = former;
            });
            prepareSeries(exposure, false);
            // The photo is a real one again, so the middle may have shifted and another photo may
            // become the master.
            chooseMaster();
        } else
            return; // it stays synthetic
    } else {
        auto added = std::make_unique<CExposure>();
        // Whether there is room is asked first, so a full series doesn't compute a photo in vain.
        if (isFull() || !added->makeSynthetic(*m_pMaster, value))
            return;
        m_Exposures.insert(append ? m_Exposures.end() : m_Exposures.begin(), std::move(added));
    }
    if (recalculate && getProgramState()->m_bRealTimeMode)
        calculateResult(false, true);
}
