/*
 * listPhotos walks through a folder and returns a sorted list, and FolderScan has this done by a
 * worker and then lets several workers read the files. Results come back to the scan's own thread
 * by queued calls, where advance() puts them in order, emits them and starts further files. A stop
 * token belongs to each scan; stop() replaces it, so whatever a former scan still delivers is
 * dropped. The counters and lists are touched in the scan's thread alone and need no lock.
 */
#include "batch/folder_scan.h"

#include "core/log.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <filesystem>
#include <QDirIterator>
#include <QThread>
#include <QTimer>

static bool isReadableFolder(const QFileInfo& folder)
{
    std::error_code error;
    // Opening the folder is the test. With an error code given, a refusal is reported there and
    // not thrown.
    std::filesystem::directory_iterator(folder.filesystemFilePath(), error);
    return !error;
}

// The pictures there are those of undo points.
static bool isInProgramsFolder(const QFileInfo& entry)
{
    // The slash at both ends keeps "/data/app2" from counting as part of "/data/app", while the
    // folder itself does count. Canonical paths see through symbolic links.
    return (entry.canonicalFilePath() + '/').startsWith(QFileInfo(userDataPath()).canonicalFilePath() + '/');
}

QStringList listPhotos(const PhotoFilter& filter, const std::stop_token& stop)
{
    logLine("LoadPath: %s", qPrintable(filter.folder));
    // An empty path would mean the current folder to QDir.
    if (filter.folder.isEmpty())
        return {};
    const QStringList suffixes = photoSuffixes(filter.kinds);
    QStringList photos;
    int files = 0;
    const auto lookInto = [&](const QFileInfo& folder) {
        if (!isReadableFolder(folder) && folder.fileName() != "lost+found") // which each disk has
            photos << folder.absoluteFilePath();
    };
    lookInto(QFileInfo(filter.folder));
    // Who chooses a folder in there gets its pictures; a search that merely passes through leaves
    // them out.
    const bool isAskedFor = isInProgramsFolder(QFileInfo(filter.folder));
    // Folders are listed too, or a tree without files could not be stopped.
    QDirIterator entries(QDir(filter.folder).absolutePath(), QDir::Files | QDir::Dirs | QDir::NoDotAndDotDot,
                         filter.withSubfolders ? QDirIterator::Subdirectories : QDirIterator::NoIteratorFlags);
    while (entries.hasNext() && !stop.stop_requested()) {
        const QFileInfo entry = entries.nextFileInfo();
        // Linked folders aren't entered by the iterator, so whether they can be read doesn't
        // matter.
        if (filter.withSubfolders && entry.isDir() && !entry.isSymLink())
            lookInto(entry);
        if (!entry.isFile())
            continue;
        ++files;
        // The slash before the name stands for its beginning: "/img" finds "IMG_1.jpg" but not
        // "my_img.jpg".
        if (suffixes.contains(entry.suffix().toLower()) &&
            ('/' + entry.fileName()).contains(filter.text, Qt::CaseInsensitive) &&
            (isAskedFor || !isInProgramsFolder(entry)))
            photos << entry.filePath();
    }
    logLine("Batchfiles before Extension Filter: %d", files);
    logLine("Batchfiles after Extension Filter: %d", int(photos.size()));

    // With subfolders the order is descending, as the arguments are swapped. The plain sort before
    // it settles the order of paths that differ just in case, which the stable sort then keeps.
    photos.sort();
    if (filter.withSubfolders)
        std::ranges::stable_sort(photos,
                                 [](const QString& a, const QString& b) { return lessCaseInsensitive(b, a); });
    return photos;
}

static int mostReaders()
{
    return std::min(QThread::idealThreadCount(), 4);
}

FolderScan::FolderScan()
{
    m_pWorkers->setMaxThreadCount(mostReaders());
}

FolderScan::~FolderScan()
{
    // Empties the queue, so the wait below is just for work already begun.
    stop();
    constexpr int mostWork = 2000; // milliseconds
    // Released and not deleted, since the destructor of a QThreadPool waits for its threads
    // without limit.
    if (!m_pWorkers->waitForDone(mostWork))
        m_pWorkers.release(); // some drive has gone, and the program would never end
}

// take(work()) runs in this object's thread, unless the scan was stopped meanwhile.
template <typename Work, typename Take> void FolderScan::inWorker(Work work, Take take)
{
    // Token and counter are captured by value, because stop() puts new ones into the members while
    // old workers still run.
    m_pWorkers->start([=, this, stop = m_Stop.get_token(), busy = m_pBusy] {
        ++*busy;
        // Shared, so that copying the closure below doesn't copy the picture.
        const auto result = std::make_shared<decltype(work())>(work());
        --*busy;
        if (stop.stop_requested()) // this object may be gone
            return;
        // Asked again on arrival: stop() may have been called while the result waited in the event
        // queue.
        const auto arrive = [=] {
            if (!stop.stop_requested())
                take(std::move(*result));
        };
        QMetaObject::invokeMethod(this, arrive, Qt::QueuedConnection);
    });
}

void FolderScan::start(const PhotoFilter& filter, const Reader& read)
{
    // Must come before the token is taken, which would otherwise be the one that is being stopped.
    stop();
    m_bRunning = true;
    inWorker([filter, stop = m_Stop.get_token()] { return listPhotos(filter, stop); },
             [=, this](const QStringList& photos) {
                 emit listed(int(photos.size()));
                 readAll(photos, read);
             });
}

void FolderScan::readAll(const QStringList& photos, const Reader& read)
{
    // Resets the counters and the list, so the new values are set after it. An empty list leads to
    // finished() at once.
    stop();
    m_bRunning = true;
    m_Read = read;
    m_Files = photos;
    advance();
}

void FolderScan::stop()
{
    std::exchange(m_Stop, {}).request_stop();
    m_pWorkers->clear();
    m_pBusy = std::make_shared<std::atomic<int>>(0);
    // Who still hasn't ended then waits for a drive that has gone, and must not keep the others from the next
    // folder.
    constexpr int mostWork = 5000; // milliseconds
    // Makes room for the stuck ones. If 4 threads are active and 3 of them belong to this scan, 1
    // is left over, and the limit becomes 5.
    QTimer::singleShot(mostWork, this, [this, stop = m_Stop.get_token()] {
        if (!stop.stop_requested())
            m_pWorkers->setMaxThreadCount(mostReaders() + m_pWorkers->activeThreadCount() - *m_pBusy);
    });
    m_bRunning = false;
    m_Files.clear();
    m_Early.clear();
    m_iStarted = m_iHandedOver = 0;
}

void FolderScan::advance()
{
    // Ends at the first gap: if 3 and 5 are there but 4 isn't, 5 has to wait. Should a receiver
    // call stop(), the map is empty and the loop ends as well.
    while (auto next = m_Early.extract(m_iHandedOver))
        emit photoRead(next.mapped(), float(++m_iHandedOver) / float(m_Files.size()));

    constexpr int mostAhead = 16; // of a file that takes long
    // If file 5 is slow, files up to 20 are started and then no more, which limits how many
    // pictures wait in memory.
    for (; m_iStarted < m_Files.size() && m_iStarted < m_iHandedOver + mostAhead; ++m_iStarted)
        inWorker(
            [read = m_Read, path = m_Files[m_iStarted]] {
                // A folder in the list is one that listPhotos couldn't read; it passes as a photo
                // with an obstacle and no pixels.
                return QFileInfo(path).isDir()
                           ? SmallPhoto{.path = path, .obstacle = tr("Der Ordner kann nicht gelesen werden.")}
                           : read(path);
            },
            [this, place = m_iStarted](SmallPhoto photo) {
                m_Early.emplace(place, std::move(photo));
                advance();
            });

    // The exchange lets finished() out once per scan, and not at all after stop().
    if (m_iHandedOver == m_Files.size() && std::exchange(m_bRunning, false))
        emit finished();
}
