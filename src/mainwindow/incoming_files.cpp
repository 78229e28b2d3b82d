#include "mainwindow/incoming_files.h"

#include "mainwindow/documents.h"
#include "mainwindow/main_window.h"
#include "mainwindow/photo_import.h"
#include "ui/message_box.h"

#include <QFileInfo>
#include <QMimeData>
#include <QUrl>

static bool isProject(const QString& path)
{
    return path.endsWith(".lumetraProject", Qt::CaseInsensitive);
}

IncomingFiles::IncomingFiles(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    m_Timer.setInterval(100);
    connect(&m_Timer, &QTimer::timeout, this, &IncomingFiles::openWhenIdle);
}

QStringList IncomingFiles::filesOf(const QMimeData& data)
{
    QStringList files;
    for (const QUrl& url : data.urls())
        if (url.isLocalFile())
            files << url.toLocalFile();
    return files;
}

void IncomingFiles::add(const QStringList& arguments)
{
    for (const QString& argument : arguments)
        if (!argument.isEmpty() && argument != "-rawdevelopment") // photos are always developed
            m_Waiting << argument;
    if (!m_Waiting.isEmpty())
        m_Timer.start();
}

void IncomingFiles::addHandedOver(QStringList arguments)
{
    arguments.removeAll("");
    if (std::any_of(arguments.begin(), arguments.end(), isProject))
        countUse("m_iDragDropLoadProject");
    else if (!arguments.isEmpty())
        countUse(arguments.size() == 1 ? "m_iDragDropLoadImage" : "m_iDragDropLoadSeries");
    add(arguments);
}

void IncomingFiles::openWhenIdle()
{
    if (m_Window.isBusy())
        return;
    m_Timer.stop();
    open(std::exchange(m_Waiting, {}));
}

void IncomingFiles::open(const QStringList& arguments)
{
    QStringList photos, refused;
    QString project;
    for (const QString& argument : arguments) {
        const QFileInfo file(argument);
        if (!file.isFile() || file.suffix().toLower() == "lif")
            refused << argument;
        else if (isProject(argument))
            project = argument;
        else
            photos << argument;
    }
    if (!refused.isEmpty()) {
        HDRMessageBox box(&m_Window, QMessageBox::Information, tr("Dateien öffnen"),
                          tr("Lumetra öffnet Fotos und Projekte. Das konnte nicht geöffnet werden:") + "\n\n" +
                              refused.join('\n'),
                          {}, tr("OK"));
        box.setTextFormat(Qt::PlainText);
        box.exec();
    }
    if (!project.isEmpty())
        m_Window.m_pDocuments->openProject(project);
    else if (!photos.isEmpty())
        m_Window.m_pPhotoImport->loadPhotos(photos);
}
