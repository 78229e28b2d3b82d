/*
 * Gathers the paths of files from an argument text or from dropped data and opens them once the
 * window is idle. add() puts them in one queue and starts a timer; openWhenIdle() looks at the
 * window on each tick, and open() sorts the whole queue into a project, photos and refused files.
 */
#include "mainwindow/incoming_files.h"

#include "mainwindow/documents.h"
#include "mainwindow/main_window.h"
#include "mainwindow/photo_import.h"
#include "ui/user_paths.h"
#include "ui/windows/message_box.h"

#include <QFileInfo>
#include <QMimeData>
#include <QUrl>

static bool isProject(const QString& path)
{
    return QFileInfo(path).suffix().compare(QLatin1String(projectSuffix), Qt::CaseInsensitive) == 0;
}

IncomingFiles::IncomingFiles(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    m_Timer.setInterval(100);
    connect(&m_Timer, &QTimer::timeout, this, &IncomingFiles::openWhenIdle);
}

QStringList IncomingFiles::filesOf(const QString& arguments)
{
    QStringList files = arguments.split('\n', Qt::SkipEmptyParts);
    files.removeAll("-rawdevelopment"); // photos are always developed
    return files;
}

QStringList IncomingFiles::filesOf(const QMimeData& data)
{
    QStringList files;
    for (const QUrl& url : data.urls())
        if (url.isLocalFile())
            files << url.toLocalFile();
    return files;
}

void IncomingFiles::add(const QStringList& files)
{
    if (files.isEmpty())
        return;
    // Files that come while others still wait join them and are opened in the same go.
    m_Waiting += files;
    m_Timer.start();
    emit arrived();
}

void IncomingFiles::addHandedOver(const QStringList& files)
{
    if (std::any_of(files.begin(), files.end(), isProject))
        countUse("m_iDragDropLoadProject");
    else if (!files.isEmpty())
        countUse(files.size() == 1 ? "m_iDragDropLoadImage" : "m_iDragDropLoadSeries");
    add(files);
}

void IncomingFiles::openWhenIdle()
{
    if (m_Window.isBusy())
        return;
    // The queue is emptied before open() runs, because its message box has an event loop of its
    // own. Files that arrive meanwhile land in the fresh list and start the timer again.
    m_Timer.stop();
    open(std::exchange(m_Waiting, {}));
}

void IncomingFiles::open(const QStringList& files)
{
    QStringList photos, refused;
    QString project;
    for (const QString& path : files) {
        const QFileInfo file(path);
        // isFile() is also false for folders and for paths that don't exist, so both end up in the
        // message.
        if (!file.isFile() || file.suffix().toLower() == "lif")
            refused << path;
        else if (isProject(path))
            project = path;
        else
            photos << path;
    }
    if (!refused.isEmpty()) {
        HDRMessageBox box(&m_Window, QMessageBox::Information, tr("Dateien öffnen"),
                          tr("Lumetra öffnet Fotos und Projekte. Das konnte nicht geöffnet werden:") + "\n\n" +
                              refused.join('\n'),
                          {}, tr("OK"));
        box.setTextFormat(Qt::PlainText);
        box.exec();
    }
    // A project goes before photos: when both came, only the project is opened.
    if (!project.isEmpty())
        m_Window.m_pDocuments->openProject(project);
    else if (!photos.isEmpty())
        m_Window.m_pPhotoImport->loadPhotos(photos);
}
