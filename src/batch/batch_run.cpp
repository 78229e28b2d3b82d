/*
 * Works through the checked series of a job one after another and returns an outcome for each
 * series, in the job's order. Depending on the mode, a series becomes a picture file or its photos
 * move into a folder. Both ways look for a free name with numbered() and report trouble through
 * fail(), and work() turns exceptions into a failure of that one series, so the next can go on. A
 * stop ends the loop, and what has not been reached stays LeftOut.
 */
#include "batch/batch_run.h"

#include "batch/resorting.h"
#include "core/heap.h"
#include "core/random_numbers.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/files/image_decoding.h"
#include "model/progress_phases.h"
#include "ui/program_state.h"
#include "ui/usage_statistics.h"

#include <algorithm>
#include <QDir>

// The title, or else the title with the first counter that makes it usable.
static QString numbered(const QString& title, const auto& isUsable)
{
    // When "Trip" is taken, "Trip_0" is tried next, then "Trip_1".
    QString name = title;
    for (int counter = 0; !isUsable(name); ++counter)
        name = title + '_' + QString::number(counter);
    return name;
}

static BatchRun::Outcome fail(const BatchJob::Series& series, const QString& reason)
{
    reportPhoto(PhaseBatch, series.title, reason, ProgressError);
    return BatchRun::Failed;
}

std::vector<BatchRun::Outcome> BatchRun::run()
{
    registerProgressPhase(PhaseNone, false); // also tells why a picture has found no room
    registerProgressPhase(PhaseBatch, true);
    const int count = int(m_Job.series.size());
    // Unchecked series count for the progress bar, which runs over all of them, but not for the
    // text and the remaining time.
    const int total = checkedSeries();
    std::vector<Outcome> outcomes(m_Job.series.size(), LeftOut);
    const double start = MP_getTime();
    int done = 0;
    MP_UI_SetAnimCount(0);
    for (const auto& [path, omission] : m_Job.omissions.asKeyValueRange())
        reportPhoto(PhaseBatch, fileNameOfPath(path), omission.reason, omission.type);
    for (int i = 0; i < count && !m_bStopped; ++i) {
        m_iSeries = size_t(i);
        if (const BatchJob::Series& series = m_Job.series[size_t(i)]; series.isChecked) {
            outcomes[size_t(i)] = work(series);
            if (StopOffer::isTaken()) // the others would fail, too
                stop();
            ++done;
            // done is at least 1 here, because it has just been raised. With 3 of 10 series done
            // after 60,000 ms, 60,000 * 7 / 3 = 140,000 ms are left. Failed series count as done,
            // though the text names the saved ones.
            const double left = m_bStopped ? 0 : MP_getElapsedSince(start) * (total - done) / done;
            progressText(PhaseBatch, tally(int(std::ranges::count(outcomes, Saved)), total, left), ProgressWarning);
        }
        // Also sent for unchecked series, with LeftOut, so the receiver hears of each index that
        // the loop passes.
        emit seriesPassed(i, outcomes[size_t(i)]);
        progressValue(PhaseBatch, float(i + 1) / float(count));
    }
    return outcomes;
}

int BatchRun::checkedSeries() const
{
    return int(std::ranges::count_if(m_Job.series, &BatchJob::Series::isChecked));
}

QString BatchRun::tally(int saved, int total, double millisecondsLeft)
{
    QString text = QStringLiteral("%1/%2 ").arg(saved).arg(total) + tr("abgeschlossen");
    // 140,000 ms make 140 seconds, spelled as 2 minutes and 20 seconds. Below one second, and
    // after a stop, the text ends with the tally.
    const auto seconds = qint64(millisecondsLeft / 1000);
    if (seconds < 1)
        return text;
    // A part that is zero vanishes: 60 seconds give "1 Minute" without any seconds.
    const auto spell = [](qint64 number, const QString& one, const QString& many) {
        return number == 0 ? QString() : QString::number(number) + ' ' + (number == 1 ? one : many) + ' ';
    };
    return text + " - " + tr("geschätze Restzeit") + shownColon() +
           spell(seconds / 60, tr("Minute"), tr("Minuten")) + spell(seconds % 60, tr("Sekunde"), tr("Sekunden"));
}

BatchRun::Outcome BatchRun::work(const BatchJob::Series& series)
{
    Outcome outcome;
    try {
        // std::bad_alloc is caught before std::exception, from which it derives; the other way
        // round its own message would never appear.
        outcome = m_Job.mode == BatchJob::Resort ? resort(series) : save(series);
    } catch (const std::bad_alloc&) {
        outcome = fail(series, tr("Zu wenig Arbeitsspeicher"));
    } catch (const std::exception& error) {
        outcome = fail(series, tr("Unerwarteter Fehler") + " (" + QString::fromLocal8Bit(error.what()) + ')');
    } catch (...) {
        outcome = fail(series, tr("Unerwarteter Fehler"));
    }
    // By now the photos and bitmaps of this series are destroyed, after an exception as well, so
    // their memory can be given back before the next one.
    releaseIdleMemory();
    return outcome;
}

// --- Pictures ---

BatchRun::Outcome BatchRun::save(const BatchJob::Series& series)
{
    const Recipe& recipe = m_Job.recipe;
    applyLuminance(recipe.finishing.luminance, nullptr, 0, 0);
    MP_advanceRandomSeed(); // each picture has a grain of its own
    MP_UI_SetAnimCount(MP_UI_GetAnimCount() + 1);

    CExposureSeries photos;
    recipe.tell(photos);
    progressText(PhaseBatch, tr("Focus Berechnung") + shownColon() + series.title, ProgressInfo);
    const SeriesLoading loading = photos.loadImages(series.files);
    if (StopOffer::isTaken()) // nothing is known of its photos
        return Failed;
    // A photo that could not be loaded doesn't fail the series by itself. It is noted here, and
    // the checks below decide whether the rest will do.
    for (const QString& file : series.files)
        if (std::ranges::count(photos.m_Exposures, file, &CExposure::m_sFilePath) == 0)
            m_Omissions[file] = {unreadableText()}; // reported with its reason
    if (photos.m_Exposures.empty())
        return fail(series, tr("Belichtungsreihe konnte nicht geladen werden."));
    if (!loading.isStacked || !photos.hasAllSteps())
        return fail(series, tr("Der Stack konnte nicht berechnet werden."));

    // The chain works on these pixels in place, and bitmapOfPicture() reads them afterwards. A
    // FloatStack skips the chain and takes its bitmap from the photos themselves.
    const PictureView picture = photos.full();
    const bool isStack = m_Job.mode == BatchJob::FloatStack;
    if (!isStack) {
        progressText(PhaseBatch, tr("Post Processing") + shownColon() + series.title, ProgressInfo);
        if (recipe.chain && !recipe.chain->Process(picture, &photos, recipe.finishing))
            return fail(series, tr("Die Voreinstellung konnte nicht berechnet werden."));
    }
    Bitmap bitmap = isStack ? bitmapOfStack(photos)
                            : bitmapOfPicture(m_Job.format, picture.width, picture.height, picture.pixels);
    if (!bitmap)
        return fail(series, tr("Zu wenig Arbeitsspeicher"));

    const QDir target(m_Job.target);
    const QString extension = '.' + QString(m_Job.format.extension);
    // The name is tested with its extension: "Trip.tif" in the target leads to "Trip_0.tif", while
    // a "Trip.jpg" there doesn't matter.
    const QString name =
        numbered(series.title,
                 [&](const QString& each) { return !isNameTaken(target.filePath(each + extension)); }) +
        extension;
    const QString path = target.filePath(name);
    progressText(PhaseBatch, tr("Speichere") + ' ' + name, ProgressInfo);
    if (!writePicture(path, m_Job.format, std::move(bitmap), m_Job.fileOptions, originOf(photos)))
        return fail(series, tr("Die Datei konnte nicht geschrieben werden:") + ' ' + path);
    countUse("m_iImagesSaved");
    // The file has been written, so the outcome stays Saved although the smaller size is reported
    // as an error.
    if (loading.isShrunk)
        reportPhoto(PhaseBatch, series.title,
                    tr("Der Arbeitsspeicher reichte nur für %1 x %2 Pixel.").arg(picture.width).arg(picture.height),
                    ProgressError);
    return Saved;
}

// --- Folders ---

// Whether a folder is free for the photos: it holds all of them already, or nothing but some of them.
static bool isFreeFor(const QStringList& photos, const QString& folder)
{
    if (!isNameTaken(folder))
        return true;
    // Canonical paths resolve links, so a folder reached by two names is recognised as the same.
    const QString place = QFileInfo(folder).canonicalFilePath();
    const auto inside = std::ranges::count_if(photos, [&](const QString& photo) {
        return QFileInfo(QFileInfo(photo).path()).canonicalFilePath() == place;
    });
    const auto entries =
        QDir(folder).entryList(QDir::AllEntries | QDir::Hidden | QDir::System | QDir::NoDotAndDotDot);
    // Of three photos, two lie in the folder: with nothing else there, 2 of 2 entries match and it
    // is free; one foreign file makes 3 entries, and it isn't. With all three inside, other files
    // don't matter. An empty folder is free, a plain file of that name never.
    return QFileInfo(folder).isDir() && (inside == photos.size() || inside == entries.size());
}

BatchRun::Outcome BatchRun::resort(const BatchJob::Series& series)
{
    const QDir target(m_Job.target);
    // Photos that were already sorted find their own folder again instead of moving on to
    // "Trip_0".
    const QString name =
        numbered(series.title, [&](const QString& each) { return isFreeFor(series.files, target.filePath(each)); });
    const QDir folder(target.filePath(name));
    target.mkdir(name); // without it, each file is named below
    Outcome outcome = Saved;
    // A photo that can't be moved doesn't hold up the others. Each failure is reported by itself,
    // and one is enough to make the series Failed.
    for (const QString& file : series.files)
        if (const QString reason = moveFile(file, folder.filePath(QFileInfo(file).fileName())); !reason.isEmpty())
            outcome = fail(series, tr("%1 wurde nicht verschoben.").arg(file) + ' ' + reason);
    return outcome;
}
