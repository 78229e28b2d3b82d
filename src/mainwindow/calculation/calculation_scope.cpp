#include "mainwindow/calculation/calculation_scope.h"

#include "core/progress.h"
#include "mainwindow/calculation/full_size.h"
#include "mainwindow/main_window.h"
#include "ui/program_state.h"
#include "ui/windows/progress_window.h"

#include <QAbstractSpinBox>
#include <QApplication>

static std::unique_ptr<HDRProgressThread> progressWindow(int phases, bool isBrief)
{
    if (progressReceiver() || MP_UI_GetAnimationRunning())
        return {};
    const bool isSmall = getProgramState()->m_bPreviewMode && MP_UI_GetPreviewSize() <= 1; // megapixels
    return std::make_unique<HDRProgressThread>(phases, isBrief || isSmall ? 500 : 0);
}

// A number that is being typed counts first. The progress window may take the keyboard from its field, and the
// series must not change in the middle of the work.
static PresetPreviewPause pauseAfterTyping()
{
    auto* const field = qobject_cast<QAbstractSpinBox*>(QApplication::focusWidget());
    if (field && !MP_UI_GetCalculating())
        field->interpretText();
    return {};
}

CalculationScope::CalculationScope(int phases, bool isBrief)
    : m_Pause(pauseAfterTyping()), m_bOutermost(!MP_UI_GetCalculating()),
      m_Calculating(MP_UI_GetCalculating, MP_UI_SetCalculating, 1), m_pProgress(progressWindow(phases, isBrief))
{
}

CalculationScope::~CalculationScope()
{
    if (m_bOutermost && g_pMainWindow)
        releaseFullSize(static_cast<HDRMainWindow&>(*g_pMainWindow));
}
