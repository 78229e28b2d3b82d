/*
 * Writes the finished picture or the depth map to a file in full size. The two menu actions ask
 * for the file and go on to savePicture or saveDepthMap, which report success or failure through
 * finish(). writeResult is the silent core that savePicture and the external editors share. A
 * CalculationScope surrounds the making and writing of a picture, and the code relies on an open
 * series, which the click handlers test first.
 */
#include "mainwindow/output/result_saving.h"

#include "core/progress.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/calculation/full_size.h"
#include "mainwindow/editing/series_cropping.h"
#include "mainwindow/output/save_dialog.h"
#include "model/files/cropped_saving.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "model/series/result_names.h"
#include "postprocessing/assistants/optimizer_group.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "ui/windows/message_box.h"

#include <QAction>

ResultSaving::ResultSaving(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pActions->saveResult, &QAction::triggered, this, &ResultSaving::saveResultClicked);
    connect(window.m_pActions->saveDepthMap, &QAction::triggered, this, &ResultSaving::saveDepthMapClicked);
}

PictureView ResultSaving::finishedPicture()
{
    return fullSizePicture(m_Window);
}

QString ResultSaving::proposedName()
{
    // Dots become underscores because the dialogs cut off whatever follows the last dot as an
    // extension: "Sea_1.5" would lose its "5", "Sea_1_5" doesn't. Needs an open series.
    return g_pExposureSeries->buildResultFileName(30).replace('.', '_');
}

// A 32-bit file of the stack is mixed anew from the weights. They may have given way since the picture was made.
PictureView ResultSaving::pictureFor(const PictureFormat& format)
{
    // Forgetting the copy has to come before finishedPicture(), which could otherwise return the
    // picture made earlier. Other formats and the finishing stage use the picture as it is.
    if (g_pExposureSeries && m_Window.stage() == Stage::Stacking && format.depth == PictureFormat::Float &&
        !g_pExposureSeries->hasFullWeights())
        m_Window.m_pCalculation->freshness().forgetCopy();
    return finishedPicture();
}

bool ResultSaving::writeResult(const QString& path, const PictureFormat& format, const SCropData& crop)
{
    const CalculationScope scope(CalculationScope::savingPhases);
    const PictureView picture = pictureFor(format);
    // An incomplete picture ends here, before the series is dereferenced.
    if (!picture.pixels)
        return false;
    const CExposureSeries& series = *g_pExposureSeries;
    // The series goes along only for a stack; a finished picture is saved with a null pointer
    // instead.
    const bool isStack = m_Window.stage() == Stage::Stacking;
    return saveImageWithCrop(path, format, picture, crop, chosenFileOptions(), originOf(series),
                             isStack ? &series : nullptr);
}

bool ResultSaving::savePicture(const QString& path, const PictureFormat& format, const SCropData& crop)
{
    // Optional so that it can end before the warning appears. The picture is tested here first to
    // tell two failures apart: an incomplete picture gets a window, a file that can't be written
    // gets the error line of finish().
    std::optional<CalculationScope> scope(CalculationScope::savingPhases);
    if (pictureFor(format).pixels)
        return finish(path, writeResult(path, format, crop));
    scope.reset(); // which has shown what failed
    showWarning(
        &m_Window, tr("Ergebnisbild speichern"),
        tr("Das Bild ist unvollständig und wurde nicht gespeichert. Versuchen Sie es noch einmal, wenn mehr "
           "Arbeitsspeicher frei ist, oder schalten Sie aus, was nicht berechnet werden konnte."));
    return false;
}

bool ResultSaving::saveDepthMap(const QString& path, const PictureFormat& format)
{
    const CalculationScope scope(CalculationScope::savingPhases);
    const CExposureSeries& series = *g_pExposureSeries;
    // Reads the depth map and its sizes only when called, as atFullSize may have them calculated
    // anew before that.
    const auto write = [&] {
        return series.m_pDepthMap &&
               writePicture(path, format,
                            bitmapOfDepthMap(format, series.m_iDepthMapWidth, series.m_iDepthMapHeight,
                                             series.m_pDepthMap.get()),
                            chosenFileOptions());
    };
    // A map of 1500 × 1000 for photos of 6000 × 4000 is not whole and takes the way through
    // atFullSize, as does an outdated one of the right size. Otherwise it is written as it is.
    const bool isWhole = series.m_iDepthMapWidth == series.m_iWidth &&
                         series.m_iDepthMapHeight == series.m_iHeight && !m_Window.m_pCalculation->isOutdated();
    return finish(path, isWhole ? write() : atFullSize(m_Window, write));
}

// Passes isWritten on, so that callers can return it directly. Only successful files are counted.
bool ResultSaving::finish(const QString& path, bool isWritten)
{
    if (isWritten) {
        countUse("m_iImagesSaved");
        progressText(PhaseNone, tr("Speichern erfolgreich"), ProgressInfo);
    } else
        progressText(PhaseNone, tr("Dateifehler:") + " " + path, ProgressError);
    return isWritten;
}

void ResultSaving::saveResultClicked()
{
    m_Window.m_pPostProcessing->group<OptimizerGroup>().saveOptimizerSettings();
    const std::optional<SCropData> crop = m_Window.m_pCropping->chooseCrop(CCropWindow::ResultMode);
    // No crop means that the user has cancelled. The series has to be there too, since
    // proposedName() uses it without a test.
    if (!crop || !g_pExposureSeries)
        return;
    if (const auto file =
            choosePictureFile(&m_Window, tr("Ergebnisbild speichern"), proposedName(), pictureFormats().size()))
        savePicture(file->path, file->format, *crop);
}

void ResultSaving::saveDepthMapClicked()
{
    // Offers only the first entries of pictureFormats(), so the order of that list decides which
    // formats a depth map can have.
    constexpr size_t formatsOfDepthMaps = 4;
    if (!g_pExposureSeries)
        return;
    if (const auto file = choosePictureFile(&m_Window, tr("Tiefenkarte speichern"), proposedName() + depthMapEnding,
                                            formatsOfDepthMaps))
        saveDepthMap(file->path, file->format);
}
