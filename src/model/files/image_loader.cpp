/*
 * Loads photos in background jobs, as many at once as processors and memory allow, and gives them
 * to the caller in list order. loadAll() puts jobs into a queue of futures, waits for the front
 * one, refills the queue and only then calls take(). A file that can't be read still yields a
 * result with just its path, so it keeps its place. checkImageFiles() stands apart and filters a
 * list of paths.
 */
#include "model/files/image_loader.h"

#include "core/log.h"
#include "core/progress.h"
#include "core/settings.h"
#include "model/files/image_decoding.h"
#include "model/progress_phases.h"
#include "model/series/image_jobs.h"
#include "ui/program_state.h"

#include <algorithm>
#include <deque>
#include <QCoreApplication>
#include <QFileInfo>

SExposureFile CImageLoader::load(const QString& path) const
{
    try {
        return loadPhoto(path, m_bAutoRotate, m_Luminance);
    } catch (const std::bad_alloc&) {
        reportShortMemory(PhaseLoad);
    } catch (const std::exception& error) { // the others may be waiting for this photo
        logLine("%s: %s", qPrintable(path), error.what());
        reportPhoto(PhaseLoad, fileNameOfPath(path), unreadableText(), ProgressError);
    }
    return {path};
}

// While a photo is decoded and scaled, the decoder's own copy and the scaled one stand beside it.
static double workingBytes(const QString& path)
{
    const PhotoHeader photo = loadImageHeader(path);
    // 6000 by 4000 pixels at 48 bits are 144 MB, so 432 MB are reckoned. Starting with 3.0 keeps
    // the product out of int arithmetic.
    return 3.0 * photo.size.width() * photo.size.height() * photo.bits / 8;
}

void CImageLoader::loadAll(const std::function<bool(SExposureFile)>& take, const Prepare& prepare)
{
    registerProgressPhase(PhaseLoad, false);
    progressText(PhaseLoad, tr("Ladevorgang"), ProgressInfo);
    setProgressTitle(QCoreApplication::translate("ProgressWindowTitle", "Bilder laden"));

    const qsizetype count = m_Paths.size();
    struct Largest // photo so far. Those in smaller files are hardly larger.
    {
        qint64 file = -1;
        double workingBytes = 0; // 0: none is known
    } largest;

    std::deque<std::future<SExposureFile>> decoding; // in the order of the list
    qsizetype next = 0, measured = 0;
    const auto measure = [&](const QStringList& paths) {
        const auto read = readAside([paths, largest] {
            // Only a file more than a tenth larger than the last one measured has its header read:
            // after 20 MB the mark is 22 MB, and a file of 21 MB is passed over.
            Largest known = largest;
            for (const QString& path : paths)
                if (const qint64 file = QFileInfo(path).size(); file > known.file)
                    known = {file + file / 10, std::max(known.workingBytes, workingBytes(path))};
            return known;
        });
        largest = read.value_or(largest);
        return read.has_value();
    };
    const auto hasRoom = [&] {
        const size_t waiting = decoding.size();
        if (count == 1 || waiting >= size_t(MP_UI_GetThreadCount()))
            return waiting == 0;
        // Without a value from measure() nothing is started. If the queue is empty too, the loop
        // below ends.
        if (measured <= next && !measure(m_Paths.mid(measured, next + 1 - measured)))
            return false;
        measured = std::max(measured, next + 1);
        // An empty queue takes a photo of any size, or loading would stand still. With two
        // waiting, room for three of the largest is asked for.
        return waiting == 0 ||
               (largest.workingBytes > 0 && isMemoryAvailable(double(waiting + 1) * largest.workingBytes));
    };
    const auto startAll = [&] {
        for (; next < count && hasRoom(); ++next) {
            progressText(PhaseLoad, tr("Lade Bild") + shownColon() + fileNameOfPath(m_Paths[next]), ProgressInfo);
            // The job holds copies of the loader, prepare and the index, since it may outlast this
            // call.
            decoding.push_back(readFromDrive([loader = *this, prepare, i = next] {
                SExposureFile photo = loader.load(loader.m_Paths[i]);
                if (prepare)
                    prepare(photo, i);
                return photo;
            }));
        }
    };

    bool goesOn = true;
    for (startAll(); !decoding.empty() && waitForDrive(decoding.front());) {
        SExposureFile photo = decoding.front().get();
        decoding.pop_front();
        if (!goesOn || MP_UI_GetAbort())
            continue; // until those have ended that are at work
        startAll();
        // Counts the photos that have left the queue: with 6 started and 4 still queued, 2 are
        // done.
        progressValue(PhaseLoad, float(next - qsizetype(decoding.size())) / float(count));
        goesOn = take(std::move(photo));
    }
}

QStringList checkImageFiles(const QStringList& paths)
{
    QStringList images;
    for (const QString& path : paths) {
        progressText(PhaseLoad, CImageLoader::tr("Prüfe Datei") + shownColon() + fileNameOfPath(path),
                     ProgressInfo);
        if (checkImageFile(path))
            images << path;
    }
    return images;
}
