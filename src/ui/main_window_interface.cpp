/*
 * Supplies the answers that callers get where a window does not override a request, and holds the
 * global pointer to the window. The picture getters share one helper, so that they report a
 * missing picture alike. PresetPreviewPause ties a pause to a scope and ends it at the window
 * where it began.
 */
#include "ui/main_window_interface.h"

#include "core/pictures/stencil_retouch.h"

IMainWindow* g_pMainWindow = nullptr;

namespace {

// The sizes are cleared as well, so a caller that looks only at them finds nothing to read.
// Neither pointer may be null.
const quint16* noPicture(int* width, int* height)
{
    *width = *height = 0;
    return nullptr;
}

} // namespace

QWidget* IMainWindow::widget()
{
    return nullptr;
}
bool IMainWindow::isInfoShown()
{
    return false;
}
QString IMainWindow::infoHtml()
{
    return {};
}
void IMainWindow::hideInfoDock() {}
void IMainWindow::setShowInfoChecked(bool) {}
void IMainWindow::showInfoClickedExternal(bool) {}
void IMainWindow::setHelpText(const QString&) {}
QString IMainWindow::helpText()
{
    return {};
}
bool IMainWindow::saveProjectToPath(const QString&)
{
    return false;
}
void IMainWindow::noteDocumentModified() {}
void IMainWindow::setUndo() {}
void IMainWindow::applyPendingPreviewFit() {}
void IMainWindow::pausePresetPreviews() {}
void IMainWindow::resumePresetPreviews() {}
const quint16* IMainWindow::getStackImage(int* width, int* height)
{
    return noPicture(width, height);
}
const quint16* IMainWindow::getResultImage(int* width, int* height)
{
    return noPicture(width, height);
}
const quint16* IMainWindow::getPostProcessedImage(int* width, int* height)
{
    return noPicture(width, height);
}
const quint16* IMainWindow::getCurrentExposureImage(int* width, int* height)
{
    return noPicture(width, height);
}
int IMainWindow::getStencilCount()
{
    return 0;
}
SStencil IMainWindow::getStencil(int)
{
    // Returned by value, so the complete type is needed here; the header only declares it.
    return {};
}
void IMainWindow::setStencil(unsigned, const SStencil&) {}
void IMainWindow::resetStencils() {}
std::vector<SStencil> IMainWindow::applyStencils()
{
    return {};
}
bool IMainWindow::openForImage(const quint16*, int, int)
{
    return false;
}

void IMainWindow::withPreviewPicture(const PictureWork& work)
{
    // The work still runs once, before this returns, so whoever relies on being called learns that
    // there is no picture.
    work(nullptr, 0, 0);
}
void IMainWindow::chooseVariant(const QStringList&, const SetVariant&) {}
void IMainWindow::saveDepthMap() {}
void IMainWindow::setPreviewMode(bool) {}
void IMainWindow::highlightPostProcessingDockWidget() {}
QString IMainWindow::getSourceApplication()
{
    return {};
}
void IMainWindow::homepage() {}
bool IMainWindow::asksSafetyQuestions()
{
    return false;
}
QString IMainWindow::presetFolder()
{
    return {};
}
void IMainWindow::setAnimationInfo(const QString&) {}

PresetPreviewPause::PresetPreviewPause() : m_pWindow(g_pMainWindow)
{
    if (m_pWindow)
        m_pWindow->pausePresetPreviews();
}

PresetPreviewPause::~PresetPreviewPause()
{
    // The window may have gone or been replaced during the pause. Comparing the pointers does not
    // touch the old one, and a new one must not get a resume without its pause.
    if (m_pWindow && m_pWindow == g_pMainWindow)
        m_pWindow->resumePresetPreviews();
}
