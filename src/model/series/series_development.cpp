// The RAW development of a series: of one picture for the preview, or of all photos for good.

#include "core/log.h"
#include "core/pictures/picture_sizes.h"
#include "core/progress.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "ui/system_reason.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <cerrno>
#include <optional>
#include <QCoreApplication>

// Develops in place if source and picture are the same buffer, as developAllRaw() has it;
// otherwise the source stays untouched. False means a missing buffer or a development that did not
// complete.
bool CExposureSeries::CalcRAWAdjustOnBuffer(const RawDevelopment& development, int width, int height,
                                            const uint16_t* source, uint16_t* picture, ProgressShare progress) const
{
    MP_UI_ResetProgress();
    if (!source || !picture)
        return false;
    const double start = MP_getTime();
    if (source != picture)
        std::copy_n(source, size_t(width) * height * 3, picture);
    const float scaling = MP_calcScalingFactor(m_iWidth, m_iHeight, width, height);
    const bool isComplete = developPicture(development, {picture, width, height}, scaling, m_Luminance, progress);
    MP_UI_SetProgress(1);
    logStep("CalcRAWAdjustOnBuffer: %g ms", MP_getElapsedSince(start));
    return isComplete;
}

namespace {

constexpr double workingBytes = 30; // for a pixel, in the hungriest step
constexpr double originalBytes = 6; // beside it, or on the disk

// The photos as they were: until all are developed, the user may stop, and the program may end.
class Originals
{
public:
    // The callback captures this object, hence no copies of it. The function referred to must
    // outlive it.
    explicit Originals(std::function<void()>& putBack) : m_PutBack(putBack)
    {
        m_PutBack = [this] { exchange(); };
    }
    // A later call can't reach the destroyed object through the callback.
    ~Originals() { m_PutBack = nullptr; }
    Originals(const Originals&) = delete;
    Originals& operator=(const Originals&) = delete;

    // Has to run before the photo is changed. The copy goes to memory if 36 bytes a pixel are
    // available, else to the disk: for 24 million pixels that is 864 MB, of which the copy takes
    // 144 MB.
    bool keep(CExposure& photo) // false without room, which the user is told
    {
        const size_t values = photo.full().size() * 3;
        const bool hasMemory = isMemoryAvailable(double(photo.full().size()) * (workingBytes + originalBytes));
        PixelBuffer copy = hasMemory ? newPixels(values) : newPixelsOnDisk(values);
        if (!copy) {
            // With memory reported as available it was the allocation that failed; otherwise it
            // was the file on the disk, and the message names that folder.
            if (hasMemory)
                reportShortMemory(PhaseDevelop);
            else
                reportPhoto(PhaseDevelop, userDataPath(), shownReason(qt_error_string(ENOSPC)), ProgressError);
            return false;
        }
        std::copy_n(photo.m_pImage.get(), values, copy.get());
        m_Photos.push_back({&photo, std::move(copy), photo.m_fAvgLuminance});
        return true;
    }

    void restore()
    {
        // Relies on the callback being emptied once exchange() has run. After the swap the copies
        // hold the developed pixels, and copying them would undo the return.
        if (!m_PutBack) // they are back already
            return;
        const ScopedSetting always(MP_UI_GetAbort, MP_UI_SetAbort, 0); // also after the user has stopped
        for (const Original& original : m_Photos) {
            CExposure& photo = *original.photo;
            // Copies instead of swapping, so the photo keeps its buffer. The photo whose
            // development just failed is in the list too, since keep() came first.
            std::copy_n(original.picture.get(), photo.full().size() * 3, photo.m_pImage.get());
            photo.m_fAvgLuminance = original.luminance;
            photo.updatePreview();
        }
    }

private:
    // Whoever asks for this can't wait until nobody works on the photos any more. That happens to the copies then.
    void exchange()
    {
        // Asks the running development to stop before the buffers change places.
        MP_UI_SetAbort(1);
        for (auto& [photo, picture, luminance] : m_Photos) {
            // Only the pointers change hands. The buffer being worked on stays alive in this list,
            // so a step still running writes there and not into the restored picture.
            photo->m_pImage.swap(picture);
            photo->m_fAvgLuminance = luminance;
        }
    }

    struct Original
    {
        CExposure* photo;
        PixelBuffer picture;
        float luminance;
    };
    std::vector<Original> m_Photos;
    std::function<void()>& m_PutBack;
};

} // namespace

// Asks for 36 bytes a pixel, more than the 30 that developAllRaw() insists on, because that one
// can put the originals on the disk.
bool CExposureSeries::hasRoomToDevelop() const
{
    return isMemoryAvailable((workingBytes + originalBytes) * double(full().size()));
}

// All or nothing: a failure or a stop at any photo brings back every photo developed so far and
// returns false.
bool CExposureSeries::developAllRaw(const RawDevelopment& development)
{
    registerProgressPhase(PhaseDevelop, false);
    if (!isMemoryAvailable(workingBytes * double(full().size()))) {
        reportShortMemory(PhaseDevelop);
        return false;
    }
    forgetFormerAbort();
    const int count = int(std::ranges::count(m_Exposures, false, &CExposure::m_bSynthetic));
    int done = 0;
    // Optional, so that the originals can be given up before the function ends.
    std::optional<Originals> originals(std::in_place, m_PutBack);
    for (const auto& photo : m_Exposures) {
        if (photo->m_bSynthetic || !photo->m_pImage)
            continue;
        if (!originals->keep(*photo)) {
            // The present photo is still unchanged; this brings back the ones before it.
            originals->restore();
            return false;
        }
        setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "RAW-Entwicklung") +
                         QString(" %1/%2").arg(done + 1).arg(count));
        const double start = MP_getTime();
        const PictureView picture = photo->full();
        // Each photo gets an equal part of the bar: with 4 photos, the third runs from 0.5 to
        // 0.75.
        const ProgressShare share = ProgressShare{PhaseDevelop}.part(float(done) / count, float(done + 1) / count);
        const bool isComplete = CalcRAWAdjustOnBuffer(development, picture.width, picture.height, picture.pixels,
                                                      picture.pixels, share);
        // A stop by the user also leaves the development incomplete, but is no error to report.
        if (!isComplete && !MP_UI_GetAbort())
            reportPhoto(PhaseDevelop, photo->m_sFileName,
                        tr("Der Arbeitsspeicher reicht nicht. Alle Fotos bleiben, wie sie waren."), ProgressError);
        // A stop that arrives after the last step of a photo still counts.
        if (!isComplete || MP_UI_GetAbort()) {
            originals->restore();
            return false;
        }
        // Mean and preview come from the developed pixels, so they follow the development.
        photo->m_fAvgLuminance = meanLuminance(picture);
        photo->updatePreview();
        progressValue(PhaseDevelop, float(++done) / float(count));
        logStep("RAW-Adjust %d/%d: %g ms", done, count, MP_getElapsedSince(start));
    }
    // From here on the development is final: the copies are freed and the callback is empty.
    originals.reset();
    noteChange({.kind = GeometryChange::Develop, .development = development}, {m_iWidth, m_iHeight});
    // Synthetic exposures were left out of the loop and are updated only now, when all the photos
    // are final.
    updateSyntheticExposures();
    return true;
}

// Goes by the changes noted for the series, not by the pixels; one development among them is
// enough.
bool CExposureSeries::isDeveloped() const
{
    return std::ranges::count(m_Geometry.changes, GeometryChange::Develop, &GeometryChange::kind) > 0;
}
