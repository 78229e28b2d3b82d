/*
 * Turns files from a drop or a command line into jobs and opens them one at a time when the
 * program is idle. add() builds the jobs and starts the timer; openWhenIdle() takes the front job
 * and passes it to the method for its kind. The origin stays with the job, because it decides the
 * settings under which the job is opened.
 */
#include "mainwindow/input/incoming_files.h"

#include "core/settings.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/input/batch_windows.h"
#include "mainwindow/input/handover_list.h"
#include "mainwindow/input/photo_import.h"
#include "mainwindow/main_window.h"
#include "mainwindow/output/external_editors.h"
#include "ui/user_paths.h"
#include "ui/windows/message_box.h"

#include <algorithm>
#include <QFileInfo>
#include <QMimeData>
#include <QThread>
#include <QUrl>

static constexpr char developSwitch[] = "-rawdevelopment";

static bool isProject(const QString& path)
{
    return QFileInfo(path).suffix().compare(QLatin1String(projectSuffix), Qt::CaseInsensitive) == 0;
}

IncomingFiles::IncomingFiles(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    m_Timer.setInterval(100);
    connect(&m_Timer, &QTimer::timeout, this, &IncomingFiles::openWhenIdle);
    m_SameChoice.setSingleShot(true);
}

QStringList IncomingFiles::filesOf(const QString& arguments)
{
    QStringList files = arguments.split('\n', Qt::SkipEmptyParts);
    files.removeAll(developSwitch);
    return files;
}

IncomingFiles::Origin IncomingFiles::originOf(const QString& arguments)
{
    // The switch may stand anywhere among the paths; filesOf() takes it out of the same text.
    return arguments.split('\n').contains(developSwitch) ? CommandLineToDevelop : CommandLine;
}

QStringList IncomingFiles::filesOf(const QMimeData& data)
{
    QStringList files;
    for (const QUrl& url : data.urls())
        if (url.isLocalFile())
            files << url.toLocalFile();
    return files;
}

void IncomingFiles::add(const QStringList& files, Origin origin)
{
    if (files.isEmpty())
        return;
    // Files that follow within five seconds of the last call join those that wait, later ones
    // replace them. Each call starts the five seconds anew, so calls at 0, 4 and 8 seconds count
    // as one choice.
    if (!m_SameChoice.isActive())
        m_Waiting.clear();
    m_SameChoice.start(5000);
    // Only a single picture from a command line is treated this way; the same file dropped on the
    // window is an ordinary photo.
    const bool isOfPlugin =
        origin != Dropped && files.size() == 1 && (files[0].endsWith(".ppm") || files[0].endsWith(".pfm"));
    // Lists are queued after the loop so that they don't split a series: a.tif, x.lif, b.tif
    // become one job with both photos and then one with the list.
    QStringList lists;
    for (const QString& path : files)
        if (isHandOverList(path))
            lists << path;
        else if (isOfPlugin)
            m_Waiting.push_back({Job::PluginPicture, origin, {path}});
        else if (areWaiting() && m_Waiting.back().kind == Job::Files)
            m_Waiting.back().files << path;
        else
            m_Waiting.push_back({Job::Files, origin, {path}});
    for (const QString& path : lists)
        m_Waiting.push_back({Job::List, origin, {path}});
    m_Timer.start();
    emit arrived();
}

void IncomingFiles::addHandedOver(const QStringList& files, Origin origin)
{
    const bool isSilent = isDriveSilent(files.value(0), false); // whoever drops files waits for the answer
    // When the drive of the first file is silent, the test ends at isSilent and no file is looked
    // up; no photo is counted then.
    const auto photos = std::ranges::count_if(
        files, [=](const QString& path) { return !isSilent && !isHandOverList(path) && !QFileInfo(path).isDir(); });
    if (std::ranges::any_of(files, isProject))
        countUse("m_iDragDropLoadProject");
    else if (photos > 0)
        countUse(photos == 1 ? "m_iDragDropLoadImage" : "m_iDragDropLoadSeries");
    // Each start moves the deadline, so photos that come by separate starts 200 ms apart gather in
    // one job before it is opened.
    if (origin != Dropped)
        m_MoreMayCome.setRemainingTime(500); // milliseconds after the last of them
    add(files, origin);
}

void IncomingFiles::forget()
{
    m_Waiting.clear();
    m_Timer.stop();
}

void IncomingFiles::openWhenIdle()
{
    // A dialog that has just closed may not have returned yet to whoever waits for its answer about this document.
    const bool isNested = QThread::currentThread()->loopLevel() > 1;
    if (isNested || m_Window.isBusy() || !m_MoreMayCome.hasExpired())
        return;
    // The job leaves the queue before it is opened, since the dialogs of a load run event loops in
    // which add() may change or clear the queue.
    const Job job = std::move(m_Waiting.front());
    m_Waiting.pop_front();
    // With more jobs left the timer goes on, and the next one waits for a later idle tick.
    if (!areWaiting())
        m_Timer.stop();

    const ScopedSetting commandLine(MP_UI_GetCommandLineLoad, MP_UI_SetCommandLineLoad, int(job.origin != Dropped));
    // A job can only switch development on; without the switch the current value stays. Both
    // settings objects live until the method returns and so span the whole load.
    const ScopedSetting develops(MP_UI_GetRawDevelopment, MP_UI_SetRawDevelopment,
                                 int(job.origin == CommandLineToDevelop || MP_UI_GetRawDevelopment()));
    if (job.kind == Job::PluginPicture)
        openPluginPicture(job.files[0]);
    else if (job.kind == Job::List)
        openList(job.files[0]);
    else
        openFiles(job.files);
}

void IncomingFiles::openFiles(const QStringList& files)
{
    // Comes before the file checks below, which would have to wait for the drive.
    if (isDriveSilent(files[0])) {
        m_Window.m_pPhotoImport->loadPhotos(files); // which says so
        return;
    }
    QStringList photos, refused;
    QString project, folder;
    // A folder is only browsed when no file came with it. Together with a.tif it is refused and
    // the photo is loaded; of two folders the first is browsed and the second refused.
    const bool hasFiles = std::ranges::any_of(files, [](const QString& path) { return QFileInfo(path).isFile(); });
    for (const QString& path : files) {
        if (QFileInfo(path).isDir() && !hasFiles && folder.isEmpty())
            folder = QFileInfo(path).absoluteFilePath();
        else if (!QFileInfo(path).isFile())
            refused << path;
        else if (isProject(path))
            project = path;
        else
            photos << path;
    }
    if (!refused.isEmpty())
        tell(tr("Lumetra öffnet Fotos, ein Projekt oder einen Ordner. Das konnte nicht geöffnet werden:"), refused);
    // A project goes before photos, and photos before a folder.
    if (!project.isEmpty())
        m_Window.m_pDocuments->openProject(project);
    else if (!photos.isEmpty())
        m_Window.m_pPhotoImport->loadPhotos(photos);
    else if (!folder.isEmpty())
        m_Window.m_pBatchWindows->browse(folder);
}

void IncomingFiles::openPluginPicture(const QString& path)
{
    if (!QFileInfo(path).isFile())
        openFiles({path}); // which says so
    else if (m_Window.m_pPhotoImport->loadImage(path) == MP_SUCCESS)
        countUse("m_iImagesFromPlugin");
}

// A list opens photos only, never a project or another list.
void IncomingFiles::openList(const QString& path)
{
    const HandOverList list = readHandOverList(path);
    QStringList photos, refused;
    for (const QString& photo : list.paths)
        (QFileInfo(photo).isFile() && !isProject(photo) && !isHandOverList(photo) ? photos : refused) << photo;
    for (const QString& key : list.unreadableKeys)
        refused << tr("%1 (ein Pfad mit Komma muss in Anführungszeichen stehen)").arg(key);
    // Without a usable photo the list itself is named first, followed by its refused entries, and
    // the open document stays.
    if (photos.isEmpty())
        return tell(tr("Diese Liste kann nicht gelesen werden oder nennt kein Foto:"), QStringList(path) + refused);
    if (!refused.isEmpty())
        tell(tr("Diese Fotos der Liste wurden nicht gefunden:"), refused);
    // A cancelled or failed load leaves the source application and the counters as they were.
    if (!m_Window.m_pPhotoImport->loadPhotos(photos))
        return;
    m_Window.m_pExternalEditors->setImportApplication(list.sourceApplication);
    countUse("m_iLIFImports");
    // Counts what is in the series now, which may be fewer photos than the list names.
    countUse("m_iLIFImagesLoaded", int(g_pExposureSeries->m_Exposures.size()));
}

void IncomingFiles::tell(const QString& text, const QStringList& names)
{
    constexpr int mostNames = 20; // the box must fit the screen
    // Of 25 names the first 20 are shown, then "...".
    const QString lines = names.mid(0, mostNames).join('\n') + (names.size() > mostNames ? "\n..." : "");
    HDRMessageBox box(&m_Window, QMessageBox::Information, tr("Dateien öffnen"), text + "\n\n" + lines, {},
                      tr("OK"));
    // Otherwise a file name that looks like markup could be shown as formatted text.
    box.setTextFormat(Qt::PlainText);
    box.exec();
}
