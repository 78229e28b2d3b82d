/*
 * Joins the list, its filter and the previews into one dock and carries out what concerns more
 * than one tile. A click on a tile arrives in apply, which selects it and emits
 * updatePostProcessing for whoever calculates the picture. New, copied and imported presets first
 * become files of the library, and showNewPresets then turns these into tiles and applies the
 * last. The chain belongs to its tile and is passed on as a bare pointer, so presetRemoved has to
 * go out before a deleted tile is gone.
 */
#include "postprocessing/presets/presets_dock.h"

#include "postprocessing/chain/placed_values.h"
#include "postprocessing/presets/preset_exchange.h"
#include "postprocessing/presets/preset_filter.h"
#include "postprocessing/presets/preset_list.h"
#include "postprocessing/presets/preset_previews.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_in_project.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/tool_tip.h"
#include "ui/main_window_interface.h"
#include "ui/program_links.h"
#include "ui/usage_statistics.h"
#include "ui/windows/message_box.h"

#include <algorithm>
#include <QBoxLayout>
#include <QComboBox>
#include <QPushButton>

HDRPresetsDockWidget* g_pPresetsDockWidget = nullptr;

// --- Building ---

HDRPresetsDockWidget::HDRPresetsDockWidget(const QString& title, QWidget* parent, Qt::WindowFlags flags)
    : HDRDockWidget(title, parent, flags), m_pList(new PresetList)
{
    g_pPresetsDockWidget = this;
    setMinimumHeight(300);
    m_pScrollArea->setFrameShape(QFrame::NoFrame);
    m_pScrollArea->setWidgetResizable(true); // the tiles scroll, not the whole dock
    m_pScrollArea->setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    m_pContentWidget->setMinimumWidth(0);
    m_pContentWidget->setMaximumWidth(QWIDGETSIZE_MAX);
    m_pLayout->setContentsMargins(5, 8, 5, 5);

    // Connected before the first addPreset below, otherwise those tiles would have no connection
    // to the dock. connectTile needs m_pFilter, which exists by the time a tile is added.
    connect(m_pList, &PresetList::presetAdded, this, &HDRPresetsDockWidget::connectTile);
    m_pFilter = new PresetFilter(*m_pList, buildFileButtons());
    connect(m_pFilter, &PresetFilter::selectionHidden, this, &HDRPresetsDockWidget::selectFirstVisible);
    // Keeps references to the list and the filter, so it is made after both.
    m_pPreviews = std::make_unique<PresetPreviews>(*m_pList, *m_pFilter);
    m_pLayout->addWidget(m_pFilter, 0, Qt::AlignLeft);
    m_pLayout->addWidget(m_pList, 1);

    // One object serves all tiles of the loop.
    const FavouritePresets favourites;
    for (const QString& path : presetPaths())
        m_pList->addPreset(path, favourites);
    m_pFilter->takeList();

    // A docked window has exactly dockColumnWidth, as minimum and maximum are the same. A floating
    // one can be made wider and then shows several tiles side by side. The row width 0 gives one
    // column, since the list puts at least one tile in a row.
    connect(this, &QDockWidget::topLevelChanged, this, [this](bool floating) {
        setMinimumWidth(dockColumnWidth);
        setMaximumWidth(floating ? QWIDGETSIZE_MAX : dockColumnWidth);
        m_pList->setRowWidth(floating ? width() : 0);
    });
}

HDRPresetsDockWidget::~HDRPresetsDockWidget()
{
    g_pPresetsDockWidget = nullptr;
}

void HDRPresetsDockWidget::getHelpText(QString& html)
{
    html = tr("HDRPresetsDockWidget lumetra") + tr("HDRPresetsDockWidget PresetImportExport") + "</br>";
}

QLayout* HDRPresetsDockWidget::buildFileButtons()
{
    const auto addButton = [&](const QString& text, const QString& toolTip, auto&& slot) {
        auto* const button = new QPushButton(text);
        button->setToolTip(::toolTip(toolTip));
        button->setFixedSize(109, 28);
        connect(button, &QPushButton::clicked, this, slot);
        return button;
    };
    auto* const row = new QHBoxLayout;
    row->addWidget(
        addButton(tr("Preset Import"), tr("Tooltip Preset Import"), &HDRPresetsDockWidget::importClicked));
    // Between the two there is room for one.
    if (programLinks().homepage.isEmpty()) {
        auto* const combine =
            iconButton("PresetCombine", tr("Zwei Voreinstellungen zu einer neuen kombinieren"), false, 32);
        connect(combine, &QPushButton::clicked, this, &HDRPresetsDockWidget::combineButtonClicked);
        row->addWidget(combine);
    } else {
        auto* const shop = iconButton("ShopPage", tr("Tooltip Shop"), false, 32);
        // The main window is looked up at the click, not when the button is made, and may be null.
        connect(shop, &QPushButton::clicked, this, [] {
            if (g_pMainWindow)
                g_pMainWindow->homepage();
        });
        row->addWidget(shop);
    }
    row->addWidget(
        addButton(tr("Preset Export"), tr("Tooltip Preset Export"), &HDRPresetsDockWidget::exportClicked));
    return row;
}

void HDRPresetsDockWidget::connectTile(HDRPresetGroupBox* tile)
{
    connect(tile, &HDRPresetGroupBox::labelClicked, this, &HDRPresetsDockWidget::apply);
    connect(tile, &HDRPresetGroupBox::favouritePresetClicked, m_pFilter, &PresetFilter::favouriteClicked);
    connect(tile, &HDRPresetGroupBox::copyPresetClicked, this, &HDRPresetsDockWidget::copyPreset);
    connect(tile, &HDRPresetGroupBox::deletePresetClicked, this, &HDRPresetsDockWidget::deletePreset);
}

void HDRPresetsDockWidget::resizeEvent(QResizeEvent* event)
{
    HDRDockWidget::resizeEvent(event);
    // While docked, the row width stays at the 0 that was set when docking.
    if (isFloating())
        m_pList->setRowWidth(width());
}

// --- Finding and applying ---

int HDRPresetsDockWidget::presetCount() const
{
    return int(m_pList->tiles().size());
}

HDRPresetGroupBox* HDRPresetsDockWidget::getPreset(int index) const
{
    // An index outside the list throws std::out_of_range. This includes -1, which becomes a huge
    // number as size_t.
    return m_pList->tiles().at(size_t(index));
}

HDRPresetGroupBox* HDRPresetsDockWidget::getSelectedPreset() const
{
    return m_pList->selected();
}

HDRPresetGroupBox* HDRPresetsDockWidget::findPreset(const CPostProcessing* chain) const
{
    // Compares addresses, not contents: a copy of a chain belongs to no tile.
    const auto owner = std::ranges::find_if(m_pList->tiles(), [chain](const HDRPresetGroupBox* tile) {
        return tile->m_pPostProcessing.get() == chain;
    });
    return owner == m_pList->tiles().end() ? nullptr : *owner;
}

void HDRPresetsDockWidget::listPresetsIn(QComboBox& list) const
{
    list.clear();
    // Invalid presets are left out but keep their number, so a row of the box is not an index for
    // getPreset. With three presets of which the second is invalid, the rows 0 and 1 carry the
    // data 0 and 2.
    for (int i = 0; i < presetCount(); ++i)
        if (const HDRPresetGroupBox& tile = *getPreset(i); !tile.m_bInvalid)
            list.addItem(tile.m_pPostProcessing->getFullDisplayName(), i);
}

void HDRPresetsDockWidget::resetSearchFilter()
{
    m_pFilter->resetSearchFilter();
}

void HDRPresetsDockWidget::apply(HDRPresetGroupBox* tile)
{
    // Selected before the signal, so that receivers which ask for getSelectedPreset already get
    // this tile.
    m_pList->select(tile);
    emit updatePostProcessing(tile->m_pPostProcessing.get(), tile);
}

void HDRPresetsDockWidget::selectFirstVisible()
{
    HDRPresetGroupBox* const tile = m_pList->firstChoice();
    // A tile that the filter hides is applied only if nothing is selected at all. If a search
    // hides every tile, the preset applied so far stays.
    if (!tile || (!tile->m_bVisibleState && getSelectedPreset()))
        return;
    apply(tile);
    m_pList->scrollToSelected();
}

void HDRPresetsDockWidget::recalculateAll()
{
    // First of all, so that no preview is made from the small stack of the former picture.
    m_pPreviews->forgetStack();
    // Only selects. The signals below do the applying, which apply would do a second time.
    if (!getSelectedPreset())
        m_pList->select(m_pList->firstChoice());
    if (HDRPresetGroupBox* const tile = getSelectedPreset()) {
        CPostProcessing* const chain = tile->m_pPostProcessing.get();
        emit updatePostProcessing(chain, tile, true);
        // The signal before this line was for the preview of this tile, so it counts as done and
        // the timer goes on with the others.
        tile->m_bPreviewCalculated = true;
        emit updatePostProcessing(chain, tile, false);
    }
    // Needed in any case, as forgetStack has stopped the previews.
    m_pPreviews->start();
    m_pList->applyPendingScroll();
}

void HDRPresetsDockWidget::renewPreviews()
{
    m_pPreviews->renew();
}

void HDRPresetsDockWidget::stopPreviews()
{
    m_pPreviews->stop();
}

void HDRPresetsDockWidget::setPaused(bool paused)
{
    m_pPreviews->setPaused(paused);
}

void HDRPresetsDockWidget::clearPreviews()
{
    m_pPreviews->clear();
}

// --- Presets come and go ---

void HDRPresetsDockWidget::showNewPresets(const QStringList& paths)
{
    // Stays null for an empty list of paths; then nothing is applied and the present selection
    // remains.
    HDRPresetGroupBox* last = nullptr;
    for (const QString& path : paths)
        last = m_pList->addPreset(path);
    // Three imported files give three new tiles but only one calculation, that of the third.
    if (last) { // each application calculates the whole picture
        m_pFilter->reveal(last);
        // Goes the way of the reset button, but without its question: the file is read, the update
        // is forced, and labelClicked leads to apply.
        last->reloadClicked(true, false);
        m_pList->scrollToEnd();
    }
    m_pFilter->updateSearchTagList();
}

void HDRPresetsDockWidget::createNewPresetFromFilePath(const QString& path)
{
    showNewPresets({path});
}

void HDRPresetsDockWidget::copyPreset(HDRPresetGroupBox* tile, const QString& name)
{
    // Copies the chain as it is in memory, with changes that aren't saved yet. The original tile
    // keeps these changes and still counts as changed.
    CPostProcessing copy = *tile->m_pPostProcessing;
    // Has to come before writePreset, or the copy would be written to the file of the original.
    copy.setFilePath(newPresetPath());
    copy.setDisplayName(name);
    copy.setCategory(CPostProcessing::userCategory);
    copy.setTimeStampNow();
    if (!copy.writePreset(false))
        return showPresetNotSaved(this);
    countUse("m_iPresetCreated");
    // The new tile reads the file just written; the local copy ends here.
    createNewPresetFromFilePath(copy.getFilePath());
}

void HDRPresetsDockWidget::combineButtonClicked()
{
    countUse("m_iPresetCombinerOpened");
    emit combineClicked();
}

void HDRPresetsDockWidget::deletePreset(HDRPresetGroupBox* tile)
{
    // The file goes first. If it can't be removed, the tile, the favourites and the selection stay
    // as they are.
    const QString path = tile->m_pPostProcessing->getFilePath();
    if (!removePreset(path))
        return showPresetFailure(this, tr("Die Voreinstellung konnte nicht gelöscht werden."));
    countUse("m_iPresetDeleted");
    // Otherwise the path would stay among the favourites without a preset.
    if (tile->isFavourite())
        FavouritePresets().set(path, false);

    // Asked before the tile leaves the list.
    const bool wasSelected = tile->isSelected();
    m_pList->remove(tile);
    // The tile and its chain still exist here, because remove lets them end only with the next
    // event. Receivers have to let go of the pointer during this signal.
    emit presetRemoved(tile->m_pPostProcessing.get());
    m_pFilter->presetRemoved();
    // The filter may have led to a new selection in the line before, and a second one would
    // calculate the picture again.
    if (wasSelected && !getSelectedPreset())
        selectFirstVisible();
}

QString HDRPresetsDockWidget::importPresets(const QStringList& paths)
{
    // The report covers all files chosen, while only the copies made in the library become tiles.
    const auto [copies, report] = importPresetFiles(paths);
    showNewPresets(copies);
    return report;
}

void HDRPresetsDockWidget::importClicked()
{
    const QStringList paths = choosePresetFiles(this);
    if (paths.isEmpty())
        return;
    // The import runs while the arguments are evaluated, so the new presets are already in the
    // list and the last one is applied when the box opens.
    HDRMessageBox(this, QMessageBox::Information, tr("Preset Import Messagetitle"), importPresets(paths), {},
                  tr("Ok"))
        .exec();
}

void HDRPresetsDockWidget::exportClicked()
{
    // Hands over the chain in memory. Without a selection the button does nothing.
    if (const HDRPresetGroupBox* const tile = getSelectedPreset())
        exportPreset(this, *tile->m_pPostProcessing);
}

void HDRPresetsDockWidget::followPhotos(const GeometryChange& change, QSize before)
{
    // The condition comes before follow on purpose, since follow works on the operators
    // themselves: a tile that doesn't qualify must not reach it. A tile is marked as changed only
    // if follow returns true, so a preset without anything to move doesn't ask to be saved.
    for (HDRPresetGroupBox* const tile : m_pList->tiles())
        if ((tile->isChanged() || (tile->isSelected() && tile->m_bUserPreset)) &&
            follow(tile->m_pPostProcessing->m_vOperators, change, before))
            tile->setChanged(true);
}

// --- Project ---

bool HDRPresetsDockWidget::saveToProject(QSettings* settings, const QString& dataFolder)
{
    m_pFilter->saveCategory(*settings);
    return savePresets(*m_pList, settings, dataFolder);
}

bool HDRPresetsDockWidget::loadFromProject(QSettings* settings, const QString& dataFolder)
{
    // Loading may add tiles, and only then does the search list need to be built again.
    const int before = presetCount();
    loadPresets(*m_pList, settings, dataFolder);
    if (presetCount() != before)
        m_pFilter->updateSearchTagList();
    // Comes after the tiles, so that the category is applied to the complete list.
    m_pFilter->loadCategory(*settings);
    return true;
}

void HDRPresetsDockWidget::reloadAllPresets()
{
    QStringList unreadable;
    // reload has to stand first, as it must run for every tile. Success clears the changed state.
    // On failure the chain stays as it was, and only a tile with unsaved changes is reported,
    // because these should have been dropped and are still there.
    for (HDRPresetGroupBox* const tile : m_pList->tiles())
        if (!tile->reload() && tile->isChanged())
            unreadable << tile->m_pPostProcessing->getFullDisplayName();
    // One message names them all, rather than one box for each preset.
    if (!unreadable.isEmpty())
        showPresetFailure(this,
                          tr("Die Voreinstellung konnte nicht gelesen werden.") + "\n\n" + unreadable.join('\n'));
}
