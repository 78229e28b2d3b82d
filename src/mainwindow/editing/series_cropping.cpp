/*
 * Shows the two crop windows and applies or stores what they yield. A crop of the series is cut
 * out of the photos at once, after which both windows are reset and the presets follow. The crop
 * of the result stays in its window, where saving a project reads it and loading puts it back.
 * photosReshaped may be called only after a change of shape has been recorded, as it reads the
 * last entry of the geometry's changes.
 */
#include "mainwindow/editing/series_cropping.h"

#include "core/params.h"
#include "core/settings.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/main_window.h"
#include "model/series/exposure_series.h"
#include "postprocessing/presets/presets_dock.h"

#include <QAction>

SeriesCropping::SeriesCropping(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pActions->cropSeries, &QAction::triggered, this, &SeriesCropping::cropClicked);
    connect(window.m_pDocuments, &Documents::documentReset, this, &SeriesCropping::resetWindows);
}

std::optional<SCropData> SeriesCropping::chooseCrop(CCropWindow::Mode mode)
{
    const auto refresh = [this] {
        const UnchangedDocument unchanged;
        m_Window.m_pCalculation->refresh();
    };
    const bool showsDepth = MP_UI_GetShowHeatmap();
    std::optional<SCropData> crop;
    {
        // The frame is laid over the picture that it will cut.
        const ScopedSetting photo(MP_UI_GetShowHeatmap, MP_UI_SetShowHeatmap, 0);
        // With the depth map on, the preview shows the map, so the picture is calculated without
        // it first. With the map off, a picture that is up to date can stay.
        if (showsDepth || m_Window.m_pCalculation->isOutdated())
            refresh();
        crop = cropWindow(mode).execCrop();
    }
    // The scope above has put the setting back by now, so this brings the depth map into the
    // preview again.
    if (showsDepth)
        refresh();
    return crop;
}

CCropWindow& SeriesCropping::cropWindow(CCropWindow::Mode mode)
{
    // This refers to the entry in the array, so the new window is kept there for the next call.
    // The mode serves as the index.
    CCropWindow*& window = m_pWindows[mode];
    if (!window) {
        window = new CCropWindow(&m_Window, mode);
        // The crop of the series changes nothing until it is applied, so only the other window
        // marks the document.
        if (mode == CCropWindow::ResultMode)
            connect(window, &CCropWindow::edited, this, [this] { m_Window.m_pDocuments->setModified(true); });
    }
    return *window;
}

bool SeriesCropping::saveToProject(QSettings* settings, const QString&)
{
    if (const CCropWindow* const window = m_pWindows[CCropWindow::ResultMode])
        window->chosen().save(*settings);
    return true;
}

bool SeriesCropping::loadFromProject(QSettings* settings, const QString&)
{
    // A crop that equals the default needs no window, so none is built for it.
    if (const SCropData crop = SCropData::load(*settings); crop != SCropData())
        cropWindow(CCropWindow::ResultMode).choose(crop);
    return true;
}

void SeriesCropping::resetWindows()
{
    for (CCropWindow* const window : m_pWindows)
        if (window)
            window->Reset();
}

void SeriesCropping::photosReshaped(QSize before)
{
    resetWindows();
    m_Window.m_pPresets->followPhotos(g_pExposureSeries->m_Geometry.changes.back(), before);
}

void SeriesCropping::cropClicked()
{
    if (!g_pExposureSeries || m_Window.isBusy())
        return;
    countUse("m_iOriginalImageCropOpened");
    Calculation& calculation = *m_Window.m_pCalculation;
    const bool wasFinishing = m_Window.stage() == Stage::Finishing;
    calculation.showStack(); // the chain may have moved the picture
    const std::optional<SCropData> crop = chooseCrop(CCropWindow::SeriesMode);
    if (wasFinishing)
        calculation.showFinish(); // or the next saved picture would lack its look
    if (crop)
        CropExposureSeriesFromCropData(*crop);
}

void SeriesCropping::CropExposureSeriesFromCropData(const SCropData& crop)
{
    CExposureSeries& series = *g_pExposureSeries;
    const QSize before(series.m_iWidth, series.m_iHeight);
    const QRect kept = croppedPixels(crop, before);
    const CalculationScope scope(m_Window.m_pCalculation->phases());
    // Resize gets the edge beyond the last pixel, while QRect::right() is the last pixel itself: a
    // rectangle that starts at 10 and is 100 wide has right() 109, and 110 is passed.
    if (series.Resize(kept.left(), kept.top(), kept.right() + 1, kept.bottom() + 1, true) != MP_SUCCESS)
        return;
    photosReshaped(before);
    m_Window.m_pCalculation->photosChanged();
}
