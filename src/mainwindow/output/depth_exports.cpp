/*
 * Turns the finished picture and its depth map into a web page, a video or a model when the
 * post-processing dock asks for one. Each export first looks for a picture with a depth map, then
 * asks for the place, and hands run() a function that writes the format. run() makes the picture,
 * shows the progress, lets the user stop and tells how it ended. The web page and the model go
 * into a chosen folder, the video into a chosen file; all of them share one remembered folder.
 */
#include "mainwindow/output/depth_exports.h"

#include "core/progress.h"
#include "exports/video_file.h"
#include "exports/vrml_file.h"
#include "exports/web_page.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/dialog_folder.h"
#include "mainwindow/output/result_saving.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "ui/windows/file_dialog.h"
#include "ui/windows/message_box.h"

#include <QDir>

// The window is the parent and deletes this object. Its post-processing dock must exist before,
// since the signals are connected here.
DepthExports::DepthExports(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    using Dock = HDRPostProcessingDockWidget;
    connect(window.m_pPostProcessing, &Dock::webPageWanted, this, &DepthExports::exportWebAnimation);
    connect(window.m_pPostProcessing, &Dock::videoWanted, this, &DepthExports::exportVideo);
    connect(window.m_pPostProcessing, &Dock::modelWanted, this, &DepthExports::exportVrml);
}

void DepthExports::exportWebAnimation(const AnimationSettings& settings)
{
    // An empty folder means no scene or a cancelled dialog; the first has been told by hasScene,
    // the second needs no message. run() calls the function before it returns, so capturing by
    // reference is enough.
    if (const QString folder = hasScene() ? chooseFolder() : QString(); !folder.isEmpty())
        run(tr("Web-Animation"), "m_iWebAnimCreated", [&](auto& scene, auto& progress, QString* page) {
            return writeWebPage(scene, settings, folder, progress, page);
        });
}

void DepthExports::exportVideo(const AnimationSettings& settings)
{
    if (!hasScene())
        return;
    // Tested before the dialog, so that nobody picks a file name for a video that can't be made.
    // An ExportError that holds something carries the text for the user.
    if (const ExportError missing = missingVideoEncoder())
        return warn(*missing);
    // The path is known beforehand here, so the function itself reports it for the final message;
    // the other two writers fill it in.
    if (const QString path = chooseVideoFile(); !path.isEmpty())
        run(tr("Video"), "m_iVideoCreated", [&](auto& scene, auto& progress, QString* video) {
            *video = path;
            return writeVideo(scene, settings, path, progress);
        });
}

void DepthExports::exportVrml(const ReliefSettings& settings)
{
    if (const QString folder = hasScene() ? chooseFolder() : QString(); !folder.isEmpty())
        run(tr("VRML Export"), "m_iVrmlCreated", [&](auto& scene, auto& progress, QString* model) {
            return writeVrml(scene, settings, folder, progress, model);
        });
}

// A first test that keeps the dialogs from opening in vain. run() relies on it for the series and
// tests the depth map again.
bool DepthExports::hasScene()
{
    if (!g_pExposureSeries)
        warn(tr("Es gibt noch kein Bild. Laden Sie zuerst eine Bildserie."));
    else if (!g_pExposureSeries->m_pDepthMap)
        warn(tr("Zu diesem Bild gibt es keine Tiefenkarte. Sie entsteht, wenn eine Bildserie verrechnet wird."));
    else
        return true;
    return false;
}

QString DepthExports::chooseFolder()
{
    const QString folder =
        FileDialog::chooseFolder(&m_Window, tr("Speicherpfad auswählen"), dialogFolder({}, commonFolderKey));
    if (!folder.isEmpty())
        setLastDialogPath(folder, commonFolderKey, false);
    return folder;
}

QString DepthExports::chooseVideoFile()
{
    const QString extension = "mov";
    FileDialog dialog(&m_Window, tr("Video speichern"), dialogFolder({}, commonFolderKey), "Quicktime (*.mov)");
    dialog.setDefaultSuffix(extension);
    // The name is made free together with the extension, then selected without it, as the default
    // suffix puts it back.
    const QString proposed = freePath(dialog.directory().filePath(ResultSaving::proposedName()), extension);
    dialog.selectFile(QFileInfo(proposed).completeBaseName());
    const QString path = dialog.savePath();
    if (path.isEmpty())
        return {};
    setLastDialogPath(path, commonFolderKey, true);
    // The comparison ignores case: "clip.MOV" stays as typed, while "clip.avi" goes through
    // freePath with "mov".
    return QFileInfo(path).suffix().toLower() == extension ? path : freePath(path, extension);
}

void DepthExports::run(const QString& title, const QString& counter, const Export& write)
{
    // Declared outside the block so that the messages below appear after the calculation scope and
    // the stop offer have ended.
    ExportError error;
    QString file;
    bool isStopped;
    {
        // One phase more than for saving a picture: PhaseExport, registered below.
        const CalculationScope scope(CalculationScope::savingPhases + 1);
        const PictureView picture = m_Window.m_pResultSaving->finishedPicture();
        if (!picture.pixels || !g_pExposureSeries->m_pDepthMap)
            return; // the user knows
        const CExposureSeries& series = *g_pExposureSeries;
        const StopOffer offer;
        registerProgressPhase(PhaseExport, true);
        setProgressTitle(title);
        showProgress();
        const PictureWithDepth scene{picture,
                                     {series.m_pDepthMap.get(), series.m_iDepthMapWidth, series.m_iDepthMapHeight},
                                     originOf(series)};
        // The writer calls this with its progress; false tells it that the user wants to stop.
        const auto report = [](float done) {
            progressValue(PhaseExport, done);
            return !StopOffer::isTaken();
        };
        error = write(scene, report, &file);
        // Read while the offer still exists, for use after the block.
        isStopped = StopOffer::isTaken();
    }
    // An error is told even if the user has stopped as well. A stop alone ends silently and is not
    // counted.
    if (error)
        return warn(*error);
    if (isStopped)
        return;
    countUse(counter);
    showMessage(&m_Window, title, tr("Gespeichert in:") + ' ' + file);
}

void DepthExports::warn(const QString& text)
{
    showWarning(&m_Window, tr("Warnung"), text);
}
