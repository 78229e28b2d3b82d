/*
 * Shows the source in place of the seen picture for as long as the preview asks for it.
 * m_SwappedPicture keeps what was seen; null means that nothing is swapped. The pixmap goes
 * straight to the preview without shownPictureChanged, so the docks stay with the seen picture.
 */
#include "mainwindow/viewing/source_swap.h"

#include "mainwindow/document/documents.h"
#include "mainwindow/main_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/series/exposure_series.h"
#include "views/preview/image_preview.h"

#include <QLabel>
#include <utility>

SourceSwap::SourceSwap(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pPreview, &HDRImagePreview::OnSwapImage, this, &SourceSwap::swapImage);
    connect(window.m_pDocuments, &Documents::documentReset, this, [this] { m_SwappedPicture = {}; });
    connect(window.m_pDisplay, &PictureDisplay::shownPictureChanged, this, [this] {
        // A new picture of the stage makes the kept one obsolete.
        if (!m_Window.m_pDisplay->showsPhoto())
            m_SwappedPicture = {};
    });
}

// What was seen comes back: the picture of the stage, or a photo that the user looks at.
void SourceSwap::swapImage(bool source)
{
    HDRImagePreview& preview = *m_Window.m_pPreview;
    if (!source) {
        if (!m_SwappedPicture.isNull())
            preview.setPixmap(std::exchange(m_SwappedPicture, {}));
        return;
    }
    // While stacking, the source is the current photo, afterwards the stack.
    const IExposure* picture = g_pExposureSeries;
    if (m_Window.stage() == Stage::Stacking)
        picture = m_Window.m_pDisplay->currentPhoto();
    if (!picture)
        return;
    // A second request in a row must not store the source as the seen picture.
    if (m_SwappedPicture.isNull())
        m_SwappedPicture = preview.label()->pixmap();
    const PictureView size = picture->current();
    preview.setPixmap(picture->getPixmap(size.width, size.height)); // the frame keeps its colour
}
