// From a list of files to a stacked series: how many of them fit into memory, and in what size.

#include "core/heap.h"
#include "core/log.h"
#include "core/machine_room.h"
#include "core/progress.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/files/image_decoding.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/image_jobs.h"
#include "ui/program_state.h"
#include "ui/usage_statistics.h"

#include <cmath>
#include <condition_variable>
#include <FreeImage.h>
#include <mutex>
#include <QCoreApplication>

namespace {

// Percent of a side, for a percentage of the number of pixels.
int sidePercent(const ImportSettings& import)
{
    return int(std::sqrt(import.scalePercent * 0.01) * 100);
}

// The size in which a photo joins a series. `scale`: of the sides, in place of the chosen one.
QSize scaledSize(QSize size, const ImportSettings& import, float scale)
{
    const int percent = scale > 0 ? int(scale * 100) : sidePercent(import);
    float width = std::max(float(int64_t(percent) * size.width() / 100), 1.f);
    float height = std::max(float(int64_t(percent) * size.height() / 100), 1.f);
    if (const float shorter = std::min(width, height); shorter < smallestPhotoSide) {
        const float enlarge = (smallestPhotoSide + 0.25f) / shorter; // stays that when its fraction is cut off
        width *= enlarge;
        height *= enlarge;
    }
    while (double(width) * height > double(maxImagePixels)) {
        width *= 0.995f;
        height *= 0.995f;
    }
    return {int(width), int(height)};
}

// Of the first that can be read, to which the others are scaled.
QSize sizeOfFirst(const QStringList& paths)
{
    const auto size = readAside([paths] {
        for (const QString& path : paths)
            if (const PhotoHeader header = loadImageHeader(path); !header.size.isEmpty())
                return header.size;
        return QSize();
    });
    return size.value_or(QSize());
}

// Photos of about the size and shape of the first are scaled to exactly that.
struct Likeness
{
    Likeness(QSize first, QSize photo, float scale)
    {
        const auto shapeOf = [](QSize size) { return float(size.width()) / float(size.height()); };
        const auto pixelsOf = [](QSize size) { return float(size.width()) * float(size.height()); };
        if (first.isValid()) {
            sizes = pixelsOf(first) / (scale * scale * pixelsOf(photo));
            firstShape = shapeOf(first);
            shape = shapeOf(photo);
        }
        logStep("Size Fixed: %d,%d - Actual: %d,%d", first.width(), first.height(), photo.width(), photo.height());
        logStep("  Quotient: %g -> Scale: %g -> Aspect fixed: %g - Actual: %g", sizes, scale, firstShape, shape);
    }

    bool isClose() const { return sizes >= 0.5f && sizes <= 2 && std::abs(firstShape - shape) < 0.25f; }
    bool isStretched() const { return isClose() && std::abs(firstShape - shape) > 0.01f * shape; }

    float sizes = 1, firstShape = 1, shape = 1;
};

// Leaves out a share of the files, at even distances.
QStringList thinnedOut(const QStringList& paths, float share)
{
    const qsizetype count = paths.size(), leftOut = qRound(share * float(count));
    QStringList kept;
    for (qsizetype i = 0; i < count; ++i)
        if ((i + 1) * leftOut / count == i * leftOut / count && !paths[i].isEmpty())
            kept << paths[i];
    return kept;
}

// Scales the photos of one loading, several at a time. The first that can be read decides on their common size.
class Scaler
{
public:
    Scaler(const ImportSettings& import, float reduction) : m_Import(import), m_fReduction(reduction) {}

    void scale(SExposureFile& photo, qsizetype number)
    {
        const QSize common = commonSize(photo.pixels.size, number);
        if (!photo.pixels || common.isEmpty() || MP_UI_GetAbort())
            return;
        const Likeness likeness(common, photo.pixels.size, factor());
        const QSize target = likeness.isClose() ? common : QSize();
        photo.isStretched = likeness.isStretched();
        photo.pixels = CExposureSeries::rescaleBitmap(std::move(photo.pixels), m_Import, m_fReduction,
                                                      target.width(), target.height());
    }

    // No other photo is waited for any more.
    void end()
    {
        const std::lock_guard lock(m_Mutex);
        m_bEnded = true;
        m_Decided.notify_all();
    }

private:
    float factor() const { return m_fReduction > 0 ? m_fReduction : float(sidePercent(m_Import)) / 100; }

    // Waits until the photo can be read that comes first.
    QSize commonSize(QSize photo, qsizetype number)
    {
        std::unique_lock lock(m_Mutex);
        m_Decided.wait(lock, [&] { return m_Common.isValid() || m_iFirst == number || m_bEnded; });
        if (!m_Common.isValid() && !m_bEnded) {
            if (!photo.isEmpty())
                m_Common = scaledSize(photo, m_Import, m_fReduction);
            else
                ++m_iFirst;
            m_Decided.notify_all();
        }
        return m_Common;
    }

    const ImportSettings m_Import;
    const float m_fReduction;
    std::mutex m_Mutex;
    std::condition_variable m_Decided;
    qsizetype m_iFirst = 0; // that may be readable
    QSize m_Common;
    bool m_bEnded = false;
};

} // namespace

SeriesRoom roomFor(const QStringList& paths, const ImportSettings& import, double freed)
{
    SeriesRoom room{int(paths.size()), int(paths.size())};
    const QSize full = room.photos > 1 ? sizeOfFirst(paths) : QSize();
    if (full.isEmpty())
        return room;
    float total, megabytes;
    MP_UI_GetMemoryBudget(&total, &megabytes);
    const double available = megabytes * bytesPerMegabyte + freed - memoryReserve;

    // Ghosts are removed by weights of their own. Aligning and stacking work on several photos at once.
    const QSize size = scaledSize(full, import, -1);
    const double pixels = double(size.width()) * size.height();
    const double photo = photoBytes(size) + (import.deGhost ? 2 * pixels : 0), working = 32 * pixels;
    const double needed = room.photos * photo + working;
    logStep("Total (MB): %g - Available: %g - Needed: %g", total, available / bytesPerMegabyte,
            needed / bytesPerMegabyte);
    if (needed <= available)
        return room;

    room.fitting = std::clamp(int((available - working) / photo), 1, room.photos - 1);
    room.fewer.leftOut = 1 - float(room.fitting) / float(room.photos);
    // Smaller than need be: what follows the loading takes memory, too.
    const double share = std::pow(std::max(available, 0.0) / needed, 0.7);
    room.shrunk.scale = std::max(float(sidePercent(import)) / 100 * float(share), 0.01f);
    room.shrunkSize = scaledSize(full, import, room.shrunk.scale);
    return room;
}

SeriesLoading CExposureSeries::loadImages(const QStringList& paths)
{
    return loadImages(paths, roomFor(paths, m_Import).shrunk);
}

SeriesLoading CExposureSeries::loadImages(const QStringList& paths, const SeriesReduction& reduction)
{
    if (paths.isEmpty())
        return {};
    forgetFormerAbort();
    registerProgressPhase(PhaseLoad, false);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Ladevorgang"));
    if (!isMemoryLeft(0))
        return {};

    const QStringList chosen = thinnedOut(paths, reduction.leftOut);
    const int count = int(chosen.size());
    CImageLoader loader(m_Import.autoRotate, m_Luminance);
    for (const QString& path : chosen)
        loader.addFile(path);

    registerProgressPhase(PhasePrepare, false);
    const size_t before = m_Exposures.size();
    int handled = 0;
    const auto scaler = std::make_shared<Scaler>(m_Import, reduction.scale);
    QStringList stretched;
    const auto take = [&](SExposureFile photo) {
        setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Bildvorbereitung"));
        progressValue(PhasePrepare, float(++handled) / float(count));
        if (!photo.pixels)
            return true;
        progressText(PhasePrepare, fileNameOfPath(photo.path) + shownColon() + tr("Bild wird vorbereitet"),
                     ProgressInfo);
        if (photo.isStretched) {
            stretched << fileNameOfPath(photo.path);
            reportPhoto(PhasePrepare, stretched.last(),
                        tr("Das Foto wurde auf das Seitenverhältnis des ersten verzerrt."), ProgressWarning);
        }
        // The photos so far stay, and there is no point in trying the others.
        const bool isMemoryShort = m_Exposures.size() - before >= size_t(reduction.most) ||
                                   (!m_Exposures.empty() && !isMemoryLeft(full().size() * 4));
        if (!isMemoryShort)
            addExposure(std::move(photo));
        const bool isLast = isMemoryShort || isFull();
        if (isLast && !isMemoryShort)
            progressText(PhasePrepare, tr("Die maximale Anzahl ladbarer Bilddateien ist erreicht."),
                         ProgressWarning);
        QStringList missing;
        for (const QString& path : isLast ? chosen.mid(isMemoryShort ? handled - 1 : handled) : QStringList())
            missing << fileNameOfPath(path);
        if (!missing.isEmpty())
            progressText(PhasePrepare,
                         tr("Es konnten nicht alle Bilder geladen werden.") + ' ' + missing.join(", "),
                         ProgressError);
        return !isLast;
    };
    loader.loadAll(take, [scaler](SExposureFile& photo, qsizetype i) { scaler->scale(photo, i); });
    scaler->end();

    if (MP_UI_GetAbort())
        return {};
    chooseMaster();
    if (m_Exposures.size() == before)
        return {};
    prepareSeries(nullptr, true);
    countUse("m_iLargestImageLoaded", m_iWidth * m_iHeight);
    releaseIdleMemory(); // the gaps that loading and aligning have left would add to what the stack needs
    return {calculateResult(false, true), reduction.scale > 0, stretched};
}

PhotoPixels CExposureSeries::rescaleBitmap(PhotoPixels pixels, const ImportSettings& import, float scale,
                                           int targetWidth, int targetHeight)
{
    if (!pixels)
        return pixels;
    const QSize size = pixels.size, target(targetWidth, targetHeight);
    const QSize wanted = target.isEmpty() ? scaledSize(size, import, scale) : target;
    if (size == wanted)
        return pixels;
    Bitmap bitmap = bitmapOf(std::move(pixels));
    if (!isMemoryAvailable(double(wanted.width()) * wanted.height() * FreeImage_GetBPP(bitmap.get()) / 8))
        return bitmap;

    constexpr FREE_IMAGE_FILTER filters[] = {FILTER_BOX,     FILTER_BILINEAR,   FILTER_BSPLINE,
                                             FILTER_BICUBIC, FILTER_CATMULLROM, FILTER_LANCZOS3};
    const bool isKnown = import.scaleFilter >= 0 && import.scaleFilter < int(std::size(filters));
    const double start = MP_getTime();
    logStep("ReScaling Image: %d,%d -> %d,%d", size.width(), size.height(), wanted.width(), wanted.height());
    Bitmap scaled(FreeImage_Rescale(bitmap.get(), wanted.width(), wanted.height(),
                                    isKnown ? filters[import.scaleFilter] : FILTER_BILINEAR));
    logStep("ReScaling finsihed - %11.4f ms", MP_getElapsedSince(start));
    return scaled ? std::move(scaled) : std::move(bitmap);
}

void CExposureSeries::prepareSeries(CExposure* onlyExposure, bool atLoad)
{
    applyLuminance(m_Luminance, nullptr, 0, 0);
    const ImportSettings& import = m_Import;
    const bool align = import.shift || import.rotate || import.zoom || import.detail || import.microDetail;
    if (align)
        alignSeries(onlyExposure, atLoad);
    if (import.evenExposure)
        OptimizeLatitude(onlyExposure);
    if (align || import.evenExposure || import.darkAreas || import.highlights)
        updateSyntheticExposures();
    if (import.deGhost && !onlyExposure)
        automaticDeGhosting(import.deGhostStrength);
}
