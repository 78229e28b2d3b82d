/*
 * Stacks the sections of the dock in one column, shows those that belong to the current mode, and
 * turns their signals into edits of the shown chain. An edit marks the chain dirty and starts a
 * timer; when it fires, showEdits asks for one new picture, or waits while a calculation or an
 * animation is running. Sections are reached by their type among the children of the dock, so they
 * must have been added to the layout before anything looks for them. Their values go into the
 * project, while their folding goes into an ini file of the user.
 */
#include "postprocessing/dock/post_processing_dock.h"

#include "core/ini_file.h"
#include "core/settings.h"
#include "postprocessing/assistants/colour_space_group.h"
#include "postprocessing/assistants/export_buttons.h"
#include "postprocessing/assistants/film_group.h"
#include "postprocessing/assistants/greyscale_group.h"
#include "postprocessing/assistants/info_assistant.h"
#include "postprocessing/assistants/light_effect_group.h"
#include "postprocessing/assistants/magnifier.h"
#include "postprocessing/assistants/mode_buttons.h"
#include "postprocessing/assistants/optimizer_group.h"
#include "postprocessing/assistants/retouch_group.h"
#include "postprocessing/assistants/structure_group.h"
#include "postprocessing/assistants/toning_group.h"
#include "postprocessing/assistants/vrml_group.h"
#include "postprocessing/assistants/web_animation_group.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/dock/active_stack.h"
#include "postprocessing/dock/operator_library.h"
#include "postprocessing/dock/project_values.h"
#include "postprocessing/pickers/position_picker.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "ui/program_state.h"
#include "ui/user_paths.h"

#include <QScrollArea>
#include <QVBoxLayout>

HDRPostProcessingDockWidget* g_pPostProcessingDock = nullptr;

static QString foldingFile()
{
    // The name is appended as it is, so the file lands inside the user's folder only if the path
    // ends with a separator.
    return userDataPath() + "collapsibles.ini";
}

HDRPostProcessingDockWidget::HDRPostProcessingDockWidget(const QString& title, QWidget* parent,
                                                         Qt::WindowFlags flags)
    : HDRDockWidget(title, parent, flags)
{
    g_pPostProcessingDock = this;
    m_pScrollArea->setWidgetResizable(true); // the contents grow and shrink with their sections
    m_pLayout->setSpacing(5);
    m_pLayout->setContentsMargins(9, 11, 7, 11);

    // clang-format off
    m_Groups = {
        new ModeButtons,
        new ExportButtons,
        new Magnifier,
        new InfoAssistant,
        new ColourSpaceGroup,
        new OperatorLibrary,
        new GreyscaleGroup,
        new FilmGroup,
        new LightEffectGroup,
        new StructureGroup,
        new OptimizerGroup,
        new ToningGroup,
        new RetouchGroup,
        new WebAnimationGroup,
        new VrmlGroup,
        m_pStack = new ActiveStack,
    };
    // clang-format on
    for (DockGroup* const group : m_Groups) {
        // Adding a section to the layout also gives it a parent. group<>() searches the children
        // of the dock, so calls to it have to come after this loop.
        m_pLayout->addWidget(group);
        connect(group, &DockGroup::settingsChanged, this, &HDRPostProcessingDockWidget::settingsChanged);
    }
    // Spare height collects below the last section instead of being spread between them.
    m_pLayout->addStretch(1);
    connectAssistants();
    connect(&group<OperatorLibrary>(), &OperatorLibrary::operatorChosen, m_pStack, &ActiveStack::addOperator);
    connect(m_pStack, &ActiveStack::edited, this, &HDRPostProcessingDockWidget::chainEdited);
    connect(m_pStack, &ActiveStack::editGeometries, this, &HDRPostProcessingDockWidget::editGeometries);
    // A frame of the stack goes straight on to the signal, past the timer and past the check in
    // showEdits that holds back edits during an animation.
    connect(m_pStack, &ActiveStack::frameReady, this, &HDRPostProcessingDockWidget::updateCurrentPostProcessing);

    // Starting a single-shot timer that still waits just restarts it, so three edits in a row end
    // in one call of showEdits.
    m_EditTimer.setSingleShot(true);
    m_EditTimer.callOnTimeout(this, &HDRPostProcessingDockWidget::showEdits);
    // Sets the first visibility and title. There is no chain yet, so the title is the mode alone.
    applyMode();
}

HDRPostProcessingDockWidget::~HDRPostProcessingDockWidget()
{
    setFinishingSettings({}); // the assistants go with the dock
    g_pPostProcessingDock = nullptr;
}

void HDRPostProcessingDockWidget::connectAssistants()
{
    ModeButtons* const modes = &group<ModeButtons>();
    InfoAssistant* const info = &group<InfoAssistant>();
    connect(modes, &ModeButtons::modeChosen, this, &HDRPostProcessingDockWidget::applyMode);
    // The assistant just asks. The mode itself is kept by ModeButtons, where applyMode reads it.
    connect(info, &InfoAssistant::finishModeWanted, modes, [=] { modes->setMode(DockGroup::Finish); });
    connect(info, &InfoAssistant::clearClicked, this, [this](InfoAssistant::Function function) {
        // The plain return at the end makes the lambda's return type void, so a function called in
        // one of these cases must return void as well.
        switch (function) {
        case InfoAssistant::ColourFilter:
            return group<GreyscaleGroup>().removeFilter();
        case InfoAssistant::Film:
            return group<FilmGroup>().removeFilm();
        case InfoAssistant::Optimizers:
            return group<OptimizerGroup>().switchAllOff();
        case InfoAssistant::Toning:
            return group<ToningGroup>().chooseTone(0);
        default:
            return;
        }
    });

    const WebAnimationGroup* const animation = &group<WebAnimationGroup>();
    connect(animation, &WebAnimationGroup::webPageWanted, this, &HDRPostProcessingDockWidget::webPageWanted);
    connect(animation, &WebAnimationGroup::videoWanted, this, &HDRPostProcessingDockWidget::videoWanted);
    connect(&group<VrmlGroup>(), &VrmlGroup::modelWanted, this, &HDRPostProcessingDockWidget::modelWanted);
}

void HDRPostProcessingDockWidget::applyMode()
{
    group<InfoAssistant>().updateInfoArea();
    // In Finish mode, for example, a section marked Finish or Always is visible and one marked
    // Expert is hidden.
    const DockGroup::Mode mode = group<ModeButtons>().mode();
    for (DockGroup* const group : m_Groups)
        group->setVisible(group->m_ShownIn == DockGroup::Always || group->m_ShownIn == mode);
    updateTitle();
}

void HDRPostProcessingDockWidget::updateTitle()
{
    const bool isExpert = group<ModeButtons>().mode() == DockGroup::Expert;
    // The two words are looked up in different translation contexts, the dock's own and that of
    // ModeButtons. With the wrong context the translation would not be found.
    const QString mode = isExpert ? tr("Expertenmodus") : ModeButtons::tr("Finalisieren");
    setTitle(m_pChain ? mode + shownColon() + m_pChain->getDisplayName() : mode);
}

void HDRPostProcessingDockWidget::setCurrentPostProcessing(CPostProcessing* chain)
{
    // A picture that still waits belongs to the old chain. Without the stop, showEdits would mark
    // the new chain dirty for it, or reach through a null pointer after the last chain has gone.
    // Setting the same chain again keeps the waiting picture.
    if (chain != m_pChain)
        m_EditTimer.stop();
    m_pChain = chain;
    m_pStack->setChain(chain);
    updateTitle();
}

// The picture waits until all input that has piled up is handled: one run for many steps of a slider.
void HDRPostProcessingDockWidget::chainEdited(bool changesPicture)
{
    // There may be no presets dock, and the chain need not be one of its presets. Then there is no
    // tile to mark.
    HDRPresetGroupBox* const tile = g_pPresetsDockWidget ? g_pPresetsDockWidget->findPreset(m_pChain) : nullptr;
    if (tile)
        tile->setChanged(true);
    emit projectChanged();
    // An edit that leaves the picture alone still has to be stored, so the project was reported
    // first.
    if (!changesPicture)
        return;
    m_pChain->m_bDirty = true;
    m_EditTimer.start(0);
}

void HDRPostProcessingDockWidget::settingsChanged(DockGroup::Change change)
{
    // Controls that take over stored values are not edits by the user. They must neither mark the
    // project as changed nor start a run.
    if (g_bProjectLoading)
        return;
    // MarksProject is the mildest change: it is reported as a choice and costs no calculation. The
    // other kinds renew the picture, and RenewsTiles the previews of the presets as well.
    if (change == DockGroup::MarksProject) {
        emit choiceChanged();
        return;
    }
    emit projectChanged();
    // Without a chain the project has changed all the same, but there is no picture to renew.
    if (!m_pChain)
        return;
    m_pChain->m_bDirty = true;
    m_EditTimer.start(0);
    if (change == DockGroup::RenewsTiles && g_pPresetsDockWidget)
        g_pPresetsDockWidget->renewPreviews();
}

void HDRPostProcessingDockWidget::showEdits()
{
    // A run handles events too, when it reports its progress. One inside another would work on the same picture.
    constexpr int untilNextTry = 20;
    // The timer starts itself again every 20 milliseconds until both have ended, so the edit is
    // delayed and not lost.
    if (MP_UI_GetCalculating() || MP_UI_GetAnimationRunning())
        return m_EditTimer.start(untilNextTry);
    m_pChain->m_bDirty = true; // again: a run that has ended meanwhile didn't know this edit
    emit updateCurrentPostProcessing();
}

void HDRPostProcessingDockWidget::resetDocument()
{
    for (DockGroup* const group : m_Groups)
        group->resetDocument();
}

void HDRPostProcessingDockWidget::loadCollapsedStates()
{
    const QSettings file(foldingFile(), QSettings::IniFormat);
    for (DockGroup* const group : m_Groups)
        group->loadFolding(file);
}

void HDRPostProcessingDockWidget::saveCollapsedStates() const
{
    writeSettingsFile(foldingFile(), [this](QSettings& file) {
        for (const DockGroup* const group : m_Groups)
            group->saveFolding(file);
    });
}

void HDRPostProcessingDockWidget::getHelpText(QString& html)
{
    html.clear();
    // The help texts are translations of these keys. tr returns the key itself when it finds no
    // translation; such a key is skipped, so that the user doesn't read it as help.
    for (const char* const key : {QT_TR_NOOP("HDRPostProcessingDockWidget lumetra VERSION_PRO"),
                                  QT_TR_NOOP("HDRPostProcessingDockWidget 3D-Export"),
                                  QT_TR_NOOP("HDRPostProcessingDockWidget RealtimeAnimMode")})
        if (const QString text = tr(key); text != key)
            html += text;
}

bool HDRPostProcessingDockWidget::saveToProject(QSettings* settings, const QString&)
{
    for (const DockGroup* const group : m_Groups)
        group->save(*settings);
    for (const auto& [name, on] : m_Switches)
        store(*settings, name, on);
    return true;
}

bool HDRPostProcessingDockWidget::loadFromProject(QSettings* settings, const QString&)
{
    for (DockGroup* const group : m_Groups)
        group->load(*settings);
    for (auto& [name, on] : m_Switches)
        on = storedSwitch(*settings, name).value_or(false);
    // This switch has no control that could pass its value on, so it is handed over here. Its
    // spelling is part of the stored key, and with another one the value in existing projects
    // would not be found.
    MP_UI_SetPanoramaMode(m_Switches["ParnoramaMode"]);
    // The stored values may have brought another mode with them, so visibility and title are set
    // again after the sections have loaded.
    applyMode();
    return true;
}
