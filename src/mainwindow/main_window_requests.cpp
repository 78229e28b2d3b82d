// What the lower modules ask of the window through IMainWindow. Most of it is passed on to one of its modules.

#include "core/settings.h"
#include "mainwindow/actions.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/calculation/quick_preview.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/document/undo_store.h"
#include "mainwindow/editing/retouching.h"
#include "mainwindow/editing/variants.h"
#include "mainwindow/main_window.h"
#include "mainwindow/output/external_editors.h"
#include "mainwindow/output/result_saving.h"
#include "mainwindow/viewing/picture_display.h"
#include "mainwindow/window_layout.h"
#include "model/series/exposure_series.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/presets/presets_dock.h"
#include "ui/options/program_options.h"
#include "ui/program_links.h"
#include "ui/windows/help_panel.h"
#include "views/preview/image_preview.h"

#include <QAction>
#include <QThread>

// --- Stencils ---

int HDRMainWindow::getStencilCount()
{
    return m_pRetouching->stencils().getStencilCount();
}

// An index goes straight to the stencil list with no range test here, so i belongs below
// getStencilCount().
SStencil HDRMainWindow::getStencil(int i)
{
    return m_pRetouching->stencils().getStencil(i);
}

void HDRMainWindow::setStencil(unsigned i, const SStencil& stencil)
{
    // Reading goes to the stencil list directly, but a change goes through the retouching module
    // itself, as does the reset below.
    m_pRetouching->setStencil(i, stencil);
}

void HDRMainWindow::resetStencils()
{
    m_pRetouching->resetToDefaults();
}

// Changes nothing in spite of its name: the caller gets the current stencils by value, so editing
// the returned vector does not touch the list.
std::vector<SStencil> HDRMainWindow::applyStencils()
{
    return m_pRetouching->stencils().list();
}

bool HDRMainWindow::openForImage(const quint16* pixels, int width, int height)
{
    return m_pRetouching->openForImage(pixels, width, height);
}

// --- Help ---

bool HDRMainWindow::isInfoShown()
{
    // The switch decides, not the panel: while another window shows the help text, the panel is
    // hidden and this still returns true.
    return m_pActions->help->isChecked();
}

QString HDRMainWindow::infoHtml()
{
    return m_pInfoDock->infoHtml();
}

// Counterpart of setShowInfoChecked, which raises the docks noted here. The note has to come
// before hide(), since hiding the panel can bring another dock to the front. A second call with
// the switch still on leaves the first note as it is.
void HDRMainWindow::hideInfoDock()
{
    if (m_pInfoDock->isVisible() || !isInfoShown()) // else another window has hidden it already
        m_pLayout->noteFrontDocks();
    m_pInfoDock->hide();
}

void HDRMainWindow::setShowInfoChecked(bool checked)
{
    m_pActions->help->setChecked(checked);
    // With the help action disabled the panel stays hidden even for checked == true, so switch and
    // panel may differ.
    m_pInfoDock->setVisible(checked && m_pActions->help->isEnabled());
    // Asks the panel and not `checked`: a widget whose window is not shown stays invisible after
    // setVisible(true).
    if (m_pInfoDock->isVisible())
        m_pLayout->raiseFrontDocks();
}

// The switch in a window that shows the help text itself: the panel stays hidden until that window closes.
void HDRMainWindow::showInfoClickedExternal(bool checked)
{
    countUse("m_iHelpOpened", checked);
    m_pActions->help->setChecked(checked);
}

void HDRMainWindow::setHelpText(const QString& html)
{
    m_pInfoDock->setHelpText(html);
}

QString HDRMainWindow::helpText()
{
    return m_pInfoDock->helpText();
}

// --- Calculations ---

void HDRMainWindow::noteDocumentModified()
{
    // May be called from a worker thread. The call is then queued for the window's thread and
    // returns at once, so the states tested below are those at the time the queued call runs.
    if (QThread::currentThread() != thread()) {
        QMetaObject::invokeMethod(this, &HDRMainWindow::noteDocumentModified, Qt::QueuedConnection);
        return;
    }
    if (MP_UI_GetBatchMode() || g_bProjectLoading || UnchangedDocument::isActive())
        return;
    m_pDocuments->setModified(true);
    m_pCalculation->freshness().forgetCopy();
}

// In the window's thread the fit is done on return. From another thread it is only queued, so the
// caller can't count on it yet.
void HDRMainWindow::applyPendingPreviewFit()
{
    if (QThread::currentThread() == thread())
        m_pDisplay->applyPendingPreviewFit();
    else
        QMetaObject::invokeMethod(this, &HDRMainWindow::applyPendingPreviewFit, Qt::QueuedConnection);
}

void HDRMainWindow::pausePresetPreviews()
{
    // Pauses nest, and only the outermost pair reaches the dock. Pause, pause, resume, resume
    // takes the count through 1, 2, 1, 0: the dock is paused at the first call and released at the
    // last.
    if (m_iPreviewPauses++ == 0)
        m_pPresets->setPaused(true);
}

void HDRMainWindow::resumePresetPreviews()
{
    // Needs an earlier pause. An extra call would take the count to -1, and the next pause would
    // then not see 0 and leave the previews running.
    if (--m_iPreviewPauses == 0)
        m_pPresets->setPaused(false);
}

void HDRMainWindow::withPreviewPicture(const PictureWork& work)
{
    // Has a name so that it lives until `work` has returned; a temporary would be gone before the
    // pixels are fetched. Outside the finishing stage `work` gets null and 0 × 0.
    const QuickPreview preview(*this);
    int width, height;
    const quint16* const pixels = getPostProcessedImage(&width, &height);
    work(pixels, width, height);
}

void HDRMainWindow::chooseVariant(const QStringList& names, const SetVariant& setVariant)
{
    m_pVariants->choose(names, setVariant);
}

void HDRMainWindow::setPreviewMode(bool on)
{
    m_pCalculation->setPreviewMode(on);
}

void HDRMainWindow::highlightPostProcessingDockWidget()
{
    // Does nothing without a series or when the finishing stage is already there.
    if (g_pExposureSeries && m_Stage != Stage::Finishing)
        m_pCalculation->showFinish();
}

void HDRMainWindow::setAnimationInfo(const QString& text)
{
    m_pPreview->setAnimationInfoText(text);
}

// --- Pictures ---

static const quint16* handOver(const PictureView& picture, int* width, int* height)
{
    *width = picture.pixels ? picture.width : 0;
    *height = picture.pixels ? picture.height : 0;
    // Null pixels come with 0 × 0, as the sizes are set by the same test. Both pointers are
    // written without a check and must not be null.
    return picture.pixels;
}

const quint16* HDRMainWindow::getStackImage(int* width, int* height)
{
    return handOver(g_pExposureSeries ? g_pExposureSeries->current() : PictureView{}, width, height);
}

const quint16* HDRMainWindow::getPostProcessedImage(int* width, int* height)
{
    // In the other stages the caller gets null, even if a finished picture is still held.
    const bool isFinishing = g_pExposureSeries && m_Stage == Stage::Finishing;
    return handOver(isFinishing ? m_pCalculation->finished().view() : PictureView{}, width, height);
}

const quint16* HDRMainWindow::getResultImage(int* width, int* height)
{
    // Without a finished picture this call has set both sizes to 0; getStackImage then writes them
    // again, so pixels and sizes belong to the same picture.
    const quint16* const finished = getPostProcessedImage(width, height);
    return finished ? finished : getStackImage(width, height);
}

const quint16* HDRMainWindow::getCurrentExposureImage(int* width, int* height)
{
    const CExposure* const photo = m_pDisplay->currentPhoto();
    return handOver(photo ? photo->current() : PictureView{}, width, height);
}

// --- The document ---

QString HDRMainWindow::getSourceApplication()
{
    return m_pExternalEditors->getSourceApplication();
}

void HDRMainWindow::saveDepthMap()
{
    // Takes the same way as the menu action, with its question for the file.
    m_pResultSaving->saveDepthMapClicked();
}

bool HDRMainWindow::saveProjectToPath(const QString& path)
{
    // Once the window is closed, the documents are not asked any more and the caller gets false.
    return !m_bClosed && m_pDocuments->saveProjectToPath(path);
}

void HDRMainWindow::setUndo()
{
    m_pUndoStore->setUndo();
}

// --- Options and links ---

bool HDRMainWindow::asksSafetyQuestions()
{
    return programOptions().safetyQuestions;
}

QString HDRMainWindow::presetFolder()
{
    return programOptions().getPresetFolder();
}

void HDRMainWindow::homepage()
{
    countUse("m_iHomepageOpened");
    openWebPage(programLinks().homepage);
}
