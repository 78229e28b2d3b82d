/*
 * Keeps the stencils in step with the user's edits, with turns and crops of the series and with
 * the look of the picture. m_Stencils is the source: after it changes, tellChain puts its list
 * into the finishing settings. A new series has to be passed to follow, or its stencils would not
 * move with the photos. Losses through crops add up in m_iLost until the window is idle and the
 * user can be told.
 */
#include "mainwindow/editing/retouching.h"

#include "core/params.h"
#include "core/pictures/resampling.h"
#include "core/progress.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/main_window.h"
#include "model/photo/picture_memory.h"
#include "model/progress_phases.h"
#include "model/series/exposure_series.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/presets/presets_dock.h"
#include "ui/windows/message_box.h"
#include "views/stencil/stencil_painter.h"

#include <algorithm>
#include <utility>

static QString lossText(int stencils)
{
    return Retouching::tr("Der Zuschnitt hat %n Korrektur(en) entfernt.", nullptr, stencils);
}

Retouching::Retouching(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    connect(window.m_pDocuments, &Documents::documentReset, this, &Retouching::resetToDefaults);
    // The timer repeats, so while the window is busy tellLossWhenIdle looks again every 20 ms.
    m_UntilIdle.setInterval(20);
    m_UntilIdle.callOnTimeout(this, &Retouching::tellLossWhenIdle);
}

void Retouching::setStencil(unsigned i, const SStencil& stencil)
{
    m_Stencils.setStencil(i, stencil);
    tellChain();
}

void Retouching::resetToDefaults()
{
    m_Stencils.clearStencils();
    m_iLost = 0;
    // A loss in the old document is no news in the next one, so a waiting message is dropped
    // together with its count.
    m_UntilIdle.stop();
    tellChain();
    if (m_pPainter)
        m_pPainter->resetToDefaults();
}

bool Retouching::openForImage(const quint16* pixels, int width, int height)
{
    if (!m_pPainter)
        m_pPainter = new CStencilPainter(m_Stencils, &m_Window);
    const PresetPreviewPause pause;
    const SStencilList before = m_Stencils.list();
    const bool wasModified = m_Window.m_pDocuments->isModified();
    // The lambda refers to locals of this call, so the connection must be cut before they go.
    const auto keepsWork = connect(m_pPainter, &CStencilPainter::previewRenewed, this, [&] {
        if (m_Stencils.list() != before) // the program may end before the window does
            m_Window.noteDocumentModified();
        else if (!wasModified) // the user has taken all of it back
            m_Window.m_pDocuments->setModified(false);
    });
    m_pPainter->openForImage(pixels, width, height);
    disconnect(keepsWork);
    // Equal lists mean that nothing has changed on balance, even if the user drew and took it
    // back. Then neither the chain nor the previews need renewing.
    if (m_Stencils.list() == before)
        return false;
    tellChain();
    m_Window.noteDocumentModified();
    m_Window.m_pPresets->renewPreviews();
    return true;
}

void Retouching::follow(CExposureSeries& series)
{
    series.m_GeometryListener = [this](const GeometryChange& change, QSize before) {
        if (g_bProjectLoading)
            return; // its stencils were stored after all of its changes
        const int lost = m_Stencils.follow(change, before);
        tellChain();
        if (lost == 0)
            return;
        // Each crop gets its own line in the log, but the message waits: crops that cost 2 and
        // then 3 stencils while the window is busy end in one message about 5.
        progressText(PhaseNone, lossText(lost), ProgressWarning);
        m_iLost += lost;
        m_UntilIdle.start();
    };
}

const SStencilList& Retouching::chooseSources(const PictureView& look)
{
    // If the program chooses no source itself, there is nothing to search and the resizing is
    // saved.
    if (std::ranges::none_of(m_Stencils.list(), &SStencil::findbestmatch))
        return m_Stencils.list();
    // As in the window, so that the same places seem alike; it also takes less time.
    const int width = std::clamp(g_pExposureSeries->m_iPreviewWidth, 1, look.width);
    // The bounds keep the picture from being enlarged or empty: a look 800 high is searched at 800
    // if the preview height is 1200, and a preview height of 0 gives 1.
    const int height = std::clamp(g_pExposureSeries->m_iPreviewHeight, 1, look.height);
    const PixelBuffer picture = newPixels(size_t(width) * size_t(height) * 3);
    if (!picture || resizePicture(look.width, look.height, look.pixels, width, height, picture.get()) != MP_SUCCESS)
        return m_Stencils.list();
    try {
        const StencilSearch search(width, height, picture.get());
        m_Stencils.setPicture(&search);
        m_Stencils.rematchAll();
    } catch (const std::bad_alloc&) { // then the sources stay
    }
    // The search ended with the block above, so the set must let go of its address before anything
    // is matched again.
    m_Stencils.setPicture(nullptr);
    tellChain();
    return m_Stencils.list();
}

// The progress window shows its log only after an error, and dust that is back is easily missed.
void Retouching::tellLossWhenIdle()
{
    if (m_Window.isBusy())
        return;
    m_UntilIdle.stop();
    // The count is back at zero before the message opens, so crops made later are counted afresh.
    const QString text =
        lossText(std::exchange(m_iLost, 0)) + "\n\n" +
        tr("Eine Korrektur entfällt, wenn ihr Ziel oder ihre Quelle abgeschnitten wird. Prüfen Sie, "
           "ob Flecken wieder zu sehen sind.");
    showWarning(&m_Window, tr("Korrekturen entfernt"), text);
}

void Retouching::tellChain() const
{
    editFinishingSettings([this](FinishingSettings& settings) { settings.stencils = m_Stencils.list(); });
}
