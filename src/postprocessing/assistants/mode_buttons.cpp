/*
 * Offers two buttons of which one is checked, and announces the choice by modeChosen. Clicks and
 * project loading both go through setMode, which keeps m_Mode and the buttons in step.
 */
#include "postprocessing/assistants/mode_buttons.h"

#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/dock/project_values.h"

ModeButtons::ModeButtons() : DockGroup(Always)
{
    setMaximumWidth(widest);
    QHBoxLayout* const row = addFullRow(column());
    m_pFinish = checkable(addTextButton(row, tr("Finalisieren"), tr("tooltip Finalisieren Button"), 26), true);
    m_pExpert = checkable(addTextButton(row, tr("Experte"), tr("tooltip Expertenmodus Button"), 26));
    m_pFinish->setObjectName("finishMode");
    m_pExpert->setObjectName("expertMode");
    connect(m_pFinish, &QPushButton::clicked, this, [this] { setMode(Finish); });
    connect(m_pExpert, &QPushButton::clicked, this, [this] { setMode(Expert); });
}

void ModeButtons::setMode(Mode mode)
{
    m_Mode = mode;
    m_pFinish->setChecked(mode == Finish);
    m_pExpert->setChecked(mode == Expert);
    emit modeChosen();
}

// The mode is the user's habit, and isn't saved. Some projects name one all the same.
void ModeButtons::load(const QSettings& project)
{
    // Without this key the present mode counts: Finish is set again and announced, while Expert
    // stays unless the second key says so. If neither key is on, nothing is set or announced.
    if (storedSwitch(project, "SplittedModeFinishChecked").value_or(m_Mode == Finish))
        setMode(Finish);
    else if (storedSwitch(project, "SplittedModeExpertChecked").value_or(false))
        setMode(Expert);
}
