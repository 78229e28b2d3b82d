#include "postprocessing/dock/post_processing_dock.h"

#include "core/settings.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/dock/active_stack.h"
#include "postprocessing/dock/operator_library.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "ui/user_paths.h"

#include <QScrollArea>
#include <QSettings>
#include <QVBoxLayout>

HDRPostProcessingDockWidget* g_pPostProcessingDock = nullptr;

static QString foldingFile()
{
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

    m_Groups = {
        m_pLibrary = new OperatorLibrary,
        m_pStack = new ActiveStack,
    };
    for (DockGroup* const group : m_Groups) {
        m_pLayout->addWidget(group);
        group->setHidden(group->m_ShownIn == DockGroup::Finish);
        connect(group, &DockGroup::settingsChanged, this, &HDRPostProcessingDockWidget::settingsChanged);
    }
    m_pLayout->addStretch(1);
    connect(m_pLibrary, &OperatorLibrary::operatorChosen, m_pStack, &ActiveStack::addOperator);
    connect(m_pStack, &ActiveStack::edited, this, &HDRPostProcessingDockWidget::chainEdited);
    connect(m_pStack, &ActiveStack::frameReady, this, &HDRPostProcessingDockWidget::updateCurrentPostProcessing);

    m_EditTimer.setSingleShot(true);
    m_EditTimer.callOnTimeout(this, &HDRPostProcessingDockWidget::showEdits);
}

HDRPostProcessingDockWidget::~HDRPostProcessingDockWidget()
{
    g_pPostProcessingDock = nullptr;
}

void HDRPostProcessingDockWidget::setCurrentPostProcessing(CPostProcessing* chain)
{
    if (chain != m_pChain)
        m_EditTimer.stop();
    m_pChain = chain;
    m_pStack->setChain(chain);
    m_Title = tr("Expertenmodus");
    if (chain)
        m_Title += ": " + chain->getDisplayName();
    setActive(false);
}

// The picture waits until all input that has piled up is handled: one run for many steps of a slider.
void HDRPostProcessingDockWidget::chainEdited(bool changesPicture)
{
    HDRPresetGroupBox* const tile = g_pPresetsDockWidget ? g_pPresetsDockWidget->findPreset(m_pChain) : nullptr;
    if (tile)
        tile->setChanged(true);
    if (!changesPicture)
        return;
    m_pChain->m_bDirty = true;
    m_EditTimer.start(0);
}

void HDRPostProcessingDockWidget::settingsChanged(DockGroup::Change change)
{
    if (g_bProjectLoading)
        return;
    emit projectChanged();
    if (change == DockGroup::MarksProject || !m_pChain)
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
    if (MP_UI_GetCalculating() || MP_UI_GetAnimationRunning())
        return m_EditTimer.start(untilNextTry);
    m_pChain->m_bDirty = true; // again: a run that has ended meanwhile didn't know this edit
    emit updateCurrentPostProcessing();
}

void HDRPostProcessingDockWidget::activateAllFilterCategories()
{
    m_pLibrary->showCategories(true);
}

void HDRPostProcessingDockWidget::loadCollapsedStates()
{
    const QSettings file(foldingFile(), QSettings::IniFormat);
    for (DockGroup* const group : m_Groups)
        group->loadFolding(file);
}

void HDRPostProcessingDockWidget::saveCollapsedStates() const
{
    QSettings file(foldingFile(), QSettings::IniFormat);
    for (const DockGroup* const group : m_Groups)
        group->saveFolding(file);
}

void HDRPostProcessingDockWidget::getHelpText(QString& html)
{
    html.clear();
    for (const char* const key : {QT_TR_NOOP("HDRPostProcessingDockWidget lumetra VERSION_PRO"),
                                  QT_TR_NOOP("HDRPostProcessingDockWidget RealtimeAnimMode")})
        if (const QString text = tr(key); text != key)
            html += text;
}

bool HDRPostProcessingDockWidget::saveToProject(QSettings* settings, const QString&)
{
    for (const DockGroup* const group : m_Groups)
        group->save(*settings);
    return true;
}

bool HDRPostProcessingDockWidget::loadFromProject(QSettings* settings, const QString&)
{
    for (DockGroup* const group : m_Groups)
        group->load(*settings);
    return true;
}
