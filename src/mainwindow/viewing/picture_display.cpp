/*
 * Decides what the preview shows and tells the rest of the window about it. showPicture and
 * showPhoto set the state first, then the pixmap, and emit shownPictureChanged last, so that
 * listeners can already rely on showsPhoto and currentPhoto.
 */
#include "mainwindow/viewing/picture_display.h"

#include "core/settings.h"
#include "mainwindow/editing/weight_painting.h"
#include "mainwindow/main_window.h"
#include "model/photo/exposure_pictures.h"
#include "model/series/exposure_series.h"
#include "views/photos/exposure_dock.h"
#include "views/preview/image_preview.h"

#include <QLabel>

PictureDisplay::PictureDisplay(HDRMainWindow& window) : QObject(&window), m_Window(window) {}

QPixmap PictureDisplay::picture() const
{
    int width, height;
    // The chain's result goes before the weights, and these before the plain stack. The last needs
    // a loaded series, which showPicture checks.
    if (const quint16* const finished = m_Window.getPostProcessedImage(&width, &height))
        return renderRGB48ToPixmap(finished, width, height, width, height, true);
    const QPixmap weights = m_Window.m_pWeightPainting->overlay();
    return weights.isNull() ? g_pExposureSeries->getPixmap(0, 0) : weights;
}

void PictureDisplay::showPicture()
{
    m_bShowsPhoto = false;
    if (!g_pExposureSeries)
        return;
    m_Window.m_pPreview->setPixmap(picture());
    // Only after setPixmap, as the fit waits for a picture in the preview.
    applyPendingPreviewFit();
    if (m_Window.stage() == Stage::Stacking) {
        m_Window.m_pExposures->setSeries(g_pExposureSeries, true);
        m_Window.m_pExposures->resetLabelHighlights(); // none of the photos is shown
    }
    m_Window.updateActions();
    emit shownPictureChanged();
}

void PictureDisplay::showPhoto(const CExposure* photo, const QPixmap& picture)
{
    m_pLastPhoto = photo;
    m_bShowsPhoto = true;
    m_Window.m_pPreview->setPixmap(picture);
    emit shownPictureChanged();
}

const CExposure* PictureDisplay::currentPhoto() const
{
    // The last photo still counts when the preview has gone back to the stage's picture.
    return m_pLastPhoto ? m_pLastPhoto : g_pExposureSeries ? g_pExposureSeries->m_pMaster : nullptr;
}

void PictureDisplay::forgetPhoto(const CExposure* photo)
{
    if (m_pLastPhoto == photo)
        m_pLastPhoto = nullptr;
}

// It is asked for before there is a picture, too.
void PictureDisplay::applyPendingPreviewFit()
{
    // The wish stays pending until there is a picture and no batch is running, and it is then
    // fulfilled once.
    if (m_bFitPending && !m_Window.m_pPreview->label()->pixmap().isNull() && !MP_UI_GetBatchMode()) {
        m_bFitPending = false;
        m_Window.m_pPreview->fitToScreen();
    }
}

void PictureDisplay::reset()
{
    m_Window.m_pPreview->clear();
    m_bShowsPhoto = m_bFitPending = false;
    m_pLastPhoto = nullptr;
}
