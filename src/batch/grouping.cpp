/*
 * Photos come in one by one through add(), which rejects unusable ones and looks for the series
 * that matches best, or opens a new one. A photo is owned by exactly one series; insert() and
 * take() are the ways in and out, and corrections by hand are combinations of the two. They keep
 * the photos of a series in order, mark its stack as outdated, and emit a signal once the lists
 * are consistent again. A series that loses its last photo is removed. The cut is just a pointer
 * to a photo that still sits in its series, so it is cleared before that photo leaves.
 */
#include "batch/grouping.h"

#include "core/log.h"
#include "model/photo/batch_exposure.h"
#include "model/series/result_names.h"

#include <algorithm>
#include <limits>
#include <ranges>

QString BatchSeries::title() const
{
    // Needs at least one photo. The ending is that of the first: "IMG_1.CR2" gives "CR2".
    return buildResultFileName(80) + '_' + m_Exposures.front()->m_sFileName.section('.', -1);
}

QStringList BatchSeries::files() const
{
    QStringList paths;
    for (const auto& photo : m_Exposures)
        paths << photo->getFilePath();
    return paths;
}

// Photos that have nothing in common score about 0.4, by chance.
float matchThreshold(float luminance)
{
    // Very dark and very bright photos have less to compare, so less is demanded: 0.55 between 0.2
    // and 0.8, but 0.45 at 0.9 and 0.4 at 0.05.
    return 0.55f - std::max({luminance - 0.8f, 0.2f - luminance, 0.f});
}

// --- Grouping ---

bool Grouping::add(SmallPhoto& small, const LuminanceSettings& luminance)
{
    const auto drop = [&](const QString& reason) {
        logLine("Skipped: %s: %s", qPrintable(small.path), qPrintable(reason));
        return false;
    };
    if (!small.pixels)
        return drop(small.obstacle);
    if (std::min(small.fullSize.width(), small.fullSize.height()) < smallestPhotoSide)
        return drop("too small");
    auto photo = std::make_unique<CExposureBatch>();
    // The assignment inside the call also leaves the reason in small, where the caller can read
    // it. Too small, too dark and too bright are just logged.
    if (!photo->setImageFile(small.path, small.fullSize))
        return drop(small.obstacle = unreadableText());
    photo->m_iCaptureTime = small.captureTime;
    if (!photo->takeBitmap(std::move(small.pixels), -1, {}, luminance))
        return drop(small.obstacle = unreadableText());
    // Comes after takeBitmap, as the photo has no luminance of its own before. 0.01 is still
    // accepted, 0.95 no longer.
    if (photo->m_fAvgLuminance < 0.01f)
        return drop("too dark");
    if (photo->m_fAvgLuminance >= 0.95f)
        return drop("too bright");

    // Kept by path for removeOldResults.
    m_Shots[small.path] = small.shot;
    // Has to be found while this function still owns the photo; null makes insert open a new
    // series.
    BatchSeries* const series = bestSeriesFor(*photo);
    insert(std::move(photo), series);
    return true;
}

bool Grouping::renew(SmallPhoto& small, const LuminanceSettings& luminance)
{
    CExposure* const photo = photoAt(small.path);
    if (!photo)
        return false;
    // Set before the bitmap is taken, because a failure removes the photo and perhaps the series
    // with it. After a success no signal is emitted; the caller learns of it by the result.
    seriesOf(photo)->outdated = BatchSeries::Stack;
    const bool isRead = small.pixels && photo->takeBitmap(std::move(small.pixels), -1, {}, luminance);
    if (!isRead)
        removePhoto(*photo);
    return isRead;
}

static QStringView folderOf(const CExposure& photo)
{
    const QStringView path = photo.m_sFilePath;
    // "/a/b/c.jpg" gives "/a/b/". It is a view into the photo's own path and is valid as long as
    // that is.
    return path.first(path.lastIndexOf('/') + 1);
}

// The same scene in another folder is another try, or a copy, unless the camera began a new folder in the midst of
// a series. Then it went on within seconds, and the later photos are in the later folder.
static bool continuesFromOtherFolder(const CExposureSeries& series, const CExposure& photo)
{
    constexpr int64_t longestPause = 15; // seconds
    int64_t pause = std::numeric_limits<int64_t>::max();
    for (const auto& other : series.m_Exposures) {
        // The same file name in two folders points to a copy, and one such pair rules out the
        // whole series.
        if (other->m_sFileName == photo.m_sFileName)
            return false;
        const int64_t passed = photo.m_iCaptureTime - other->m_iCaptureTime;
        // Positive if the later folder has the later photo. With one at 992 seconds in folder 100
        // and this one at 1000 in folder 101 it is 8; with the folders the other way round it is
        // -8. As the minimum is kept, a single pair in the wrong order is enough to refuse.
        pause = std::min(pause, folderOf(photo) > folderOf(*other) ? passed : -passed);
    }
    return photo.m_iCaptureTime >= 0 && pause >= 0 && pause <= longestPause;
}

BatchSeries* Grouping::bestSeriesFor(const CExposure& photo) const
{
    BatchSeries* best = nullptr;
    float toBeat = matchThreshold(photo.m_fAvgLuminance);
    const auto look = [&](bool inItsFolder) {
        // Newest series first, since a photo most likely continues the latest one. A later
        // candidate must score strictly higher, so a tie goes to the newer series.
        for (const auto& series : m_Series | std::views::reverse) {
            const bool knowsFolder = std::ranges::count(series->m_Exposures, folderOf(photo),
                                                        [](const auto& each) { return folderOf(*each); }) > 0;
            // Full series are passed over. A series of another folder has to pass the test of time
            // and names as well.
            if (knowsFolder != inItsFolder || series->m_Exposures.size() >= CExposureSeries::maxExposures ||
                (!knowsFolder && !continuesFromOtherFolder(*series, photo)))
                continue;
            const float score = series->matchBatchSequence(photo);
            if (score > toBeat) {
                toBeat = score;
                best = series.get();
            }
            if (score >= 0.99f) // no other will be better
                return;
        }
    };
    // Other folders get a chance just when no series of its own folder is good enough, even if
    // they would score higher.
    look(true);
    if (!best)
        look(false);
    return best;
}

void Grouping::insert(std::unique_ptr<CExposure> photo, BatchSeries* series)
{
    const bool isNew = !series;
    if (isNew)
        series = m_Series.emplace_back(std::make_unique<BatchSeries>()).get();
    auto& photos = series->m_Exposures;
    // An index and not an iterator, because appending may move the vector's memory. It is sought
    // before the append, while the photos are still in order.
    const auto place =
        std::ranges::upper_bound(photos, photo->m_sFilePath, std::cref(m_Order), &CExposure::m_sFilePath) -
        photos.begin();
    series->appendExposure(photo);
    // Brings the last photo to its place: a, c, d, b with place 1 becomes a, b, c, d.
    std::rotate(photos.begin() + place, photos.end() - 1, photos.end());
    series->outdated = BatchSeries::Stack;
    if (isNew)
        emit seriesAdded(*series);
    else
        emit seriesChanged(*series);
}

void Grouping::clear()
{
    m_Shots.clear();
    // removeSeries shortens the list each time, and thus every series gets its signal and a cut is
    // cleared on the way.
    while (!m_Series.empty())
        removeSeries(*m_Series.back());
}

void Grouping::releasePictures()
{
    for (const auto& series : m_Series) {
        series->m_pPreview.reset();
        series->m_pDepthMap.reset();
        for (const auto& photo : series->m_Exposures) {
            photo->m_pPreview.reset();
            photo->m_pPreviewWeightMap.reset();
            // A new vector, since clear() would keep the memory.
            photo->m_LevelMap = std::vector<uint8_t>();
        }
    }
}

// --- Corrections ---

BatchSeries* Grouping::seriesOf(const CExposure* photo) const
{
    // Compares addresses, so it finds this very photo and not one with an equal path. Null if no
    // series has it.
    for (const auto& series : m_Series)
        if (std::ranges::count(series->m_Exposures, photo, &std::unique_ptr<CExposure>::get) > 0)
            return series.get();
    return nullptr;
}

CExposure* Grouping::photoAt(const QString& path) const
{
    for (const auto& series : m_Series)
        for (const auto& photo : series->m_Exposures)
            if (photo->m_sFilePath == path)
                return photo.get();
    return nullptr;
}

void Grouping::removeSeries(const BatchSeries& series)
{
    // Asked while the series is still in the list, or seriesOf would no longer find it.
    if (m_pCut && seriesOf(m_pCut) == &series)
        setCut(nullptr);
    const auto place = std::ranges::find(m_Series, &series, &std::unique_ptr<BatchSeries>::get);
    // Keeps the series alive until the signal has been handled, though the list no longer has it.
    // Afterwards the reference passed in is invalid.
    const std::unique_ptr<BatchSeries> removed = std::move(*place);
    m_Series.erase(place);
    emit seriesRemoved(*removed);
}

void Grouping::removeSinglePhotos()
{
    // Backwards, because removing one shifts those behind it, which have already been looked at.
    for (size_t i = m_Series.size(); i-- > 0;)
        if (m_Series[i]->m_Exposures.size() == 1)
            removeSeries(*m_Series[i]);
}

QStringList Grouping::removeOldResults()
{
    QList<QStringList> files;
    for (const auto& series : m_Series)
        files << series->files();
    // Decided on the complete lists first; removing during the search would change what is
    // compared.
    const QStringList results = oldResultsAmong(files, [this](const QString& path) { return m_Shots.value(path); });
    for (const QString& path : results)
        removePhoto(*photoAt(path));
    return results;
}

std::unique_ptr<CExposure> Grouping::take(const CExposure& photo)
{
    if (m_pCut == &photo)
        setCut(nullptr);
    // The photo has to be in a series. The caller owns it from here on.
    BatchSeries& series = *seriesOf(&photo);
    std::unique_ptr<CExposure> taken = series.takeExposure(&photo);
    series.outdated = BatchSeries::Stack;
    // The reference to the series must not be used after this, as it may be gone.
    if (series.m_Exposures.empty())
        removeSeries(series);
    else
        emit seriesChanged(series);
    return taken;
}

void Grouping::removePhoto(const CExposure& photo)
{
    // The returned pointer is dropped, which deletes the photo; references to it end here.
    take(photo);
}

void Grouping::moveToNewSeries(const CExposure& photo)
{
    // A photo that was alone is taken first, so its old series is reported as removed before the
    // new one is added.
    insert(take(photo), nullptr);
}

void Grouping::cut(const CExposure& photo)
{
    setCut(&photo);
}

void Grouping::setCut(const CExposure* photo)
{
    m_pCut = photo;
    emit cutChanged();
}

bool Grouping::canPaste(const BatchSeries& series) const
{
    // Pasting into its own series would be pointless and could delete the target with its last
    // photo. The size has to match exactly in both directions.
    return m_pCut && seriesOf(m_pCut) != &series && series.m_Exposures.size() < CExposureSeries::maxExposures &&
           m_pCut->m_iWidth == series.m_iWidth && m_pCut->m_iHeight == series.m_iHeight;
}

void Grouping::paste(BatchSeries& series)
{
    // take() clears the cut, so a photo is pasted once. The target outlives it even if the source
    // becomes empty, as canPaste has made sure that they differ.
    if (canPaste(series))
        insert(take(*m_pCut), &series);
}
