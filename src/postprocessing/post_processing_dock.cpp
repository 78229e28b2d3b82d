/*
 * Shows the groups of the dock in one scrolling column and passes requests for the whole dock on
 * to them. Project loading and saving, like the folding of the sections, walk m_Groups in order,
 * so each group reads and writes its own values. The folding goes to an ini file in the user's
 * folder, the rest to the settings of the project.
 */
#include "postprocessing/post_processing_dock.h"

#include "postprocessing/chain.h"
#include "postprocessing/dock_group.h"
#include "ui/user_paths.h"

#include <QScrollArea>
#include <QSettings>
#include <QVBoxLayout>

// Null before the dock is built and after it is destroyed.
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
    m_pLayout->setAlignment(Qt::AlignTop | Qt::AlignHCenter);
    m_pLayout->setSpacing(5);
    m_pLayout->setContentsMargins(9, 11, 7, 11);

    for (DockGroup* const group : m_Groups) {
        m_pLayout->addWidget(group);
        // A hidden group still has its place in the layout, so showing it later keeps the order of
        // m_Groups.
        group->setHidden(group->m_ShownIn == DockGroup::Finish);
    }
}

HDRPostProcessingDockWidget::~HDRPostProcessingDockWidget()
{
    g_pPostProcessingDock = nullptr;
}

void HDRPostProcessingDockWidget::setCurrentPostProcessing(CPostProcessing* chain)
{
    m_pChain = chain;
    m_Title = tr("Expertenmodus");
    // Without a chain the title stays the bare word.
    if (chain)
        m_Title += ": " + chain->getDisplayName();
    setActive(false);
}

void HDRPostProcessingDockWidget::activateAllFilterCategories() {}

void HDRPostProcessingDockWidget::loadCollapsedStates()
{
    // A missing file reads as empty settings without an error, so the groups have to cope with
    // absent keys.
    const QSettings file(foldingFile(), QSettings::IniFormat);
    for (DockGroup* const group : m_Groups)
        group->loadFolding(file);
}

void HDRPostProcessingDockWidget::saveCollapsedStates() const
{
    // The values reach the disk at the latest when this object is destroyed at the end of the
    // function.
    QSettings file(foldingFile(), QSettings::IniFormat);
    for (const DockGroup* const group : m_Groups)
        group->saveFolding(file);
}

void HDRPostProcessingDockWidget::getHelpText(QString& html)
{
    html.clear();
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
