/*
 * Keeps the preset tiles in their order and lays out the visible ones row by row in a scrolling
 * grid. Others set m_bVisibleState on the tiles and then call layoutPresets, which closes the
 * gaps. Apart from the selected tile there is a tab stop, the tile that the arrow keys move from;
 * selecting a tile moves the tab stop to it, but the arrow keys call no selection here.
 */
#include "postprocessing/presets/preset_list.h"

#include "postprocessing/presets/preset_tile.h"

#include <algorithm>
#include <QGridLayout>
#include <QKeyEvent>
#include <QScrollBar>

PresetList::PresetList()
{
    auto* const content = new QWidget;
    m_pGrid = new QGridLayout(content);
    m_pGrid->setAlignment(Qt::AlignLeft | Qt::AlignTop);
    m_pGrid->setSizeConstraint(QLayout::SetFixedSize);
    m_pGrid->setContentsMargins(2, 2, 2, 2);
    m_pGrid->setSpacing(5);
    setWidget(content);
    setFocusPolicy(Qt::NoFocus); // its tiles have the keyboard
    setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    verticalScrollBar()->setContextMenuPolicy(Qt::NoContextMenu);
}

HDRPresetGroupBox* PresetList::addPreset(const QString& path, const FavouritePresets& favourites)
{
    auto* const tile = new HDRPresetGroupBox(widget());
    tile->setPreset(path, favourites);
    m_Tiles.push_back(tile);
    // The tile is in m_Tiles by now, so receivers of the signal can find it. It gets its place in
    // the grid with the next layoutPresets.
    emit presetAdded(tile);
    return tile;
}

void PresetList::remove(HDRPresetGroupBox* tile)
{
    std::erase(m_Tiles, tile);
    // Forgotten before the layout runs, which would otherwise use a tile about to be deleted. The
    // layout then picks a new tab stop if tiles are left.
    if (tile == m_pTabStop)
        m_pTabStop = nullptr;
    tile->hide();
    tile->deleteLater(); // its button is still being clicked
    layoutPresets();
}

HDRPresetGroupBox* PresetList::selected() const
{
    const auto tile = std::ranges::find_if(m_Tiles, &HDRPresetGroupBox::isSelected);
    return tile == m_Tiles.end() ? nullptr : *tile;
}

void PresetList::select(const HDRPresetGroupBox* chosen)
{
    for (HDRPresetGroupBox* const tile : m_Tiles) {
        // Tiles whose state stays the same are left alone. A null argument deselects all and keeps
        // the tab stop.
        if (tile->isSelected() != (tile == chosen))
            tile->setSelected(tile == chosen);
        if (tile == chosen)
            setTabStop(tile);
    }
}

// When a search finds nothing, the picture still needs a look.
HDRPresetGroupBox* PresetList::firstChoice() const
{
    auto first = std::ranges::find_if(m_Tiles, &HDRPresetGroupBox::m_bVisibleState);
    // With nothing visible, the first readable tile is taken even though it is hidden.
    if (first == m_Tiles.end())
        first = std::ranges::find(m_Tiles, false, &HDRPresetGroupBox::m_bInvalid);
    return first == m_Tiles.end() ? nullptr : *first;
}

void PresetList::layoutPresets()
{
    // columns() measures the first tile, so there has to be one.
    if (m_Tiles.empty())
        return;
    const int columns = this->columns();
    int place = 0;
    for (HDRPresetGroupBox* const tile : m_Tiles) {
        m_pGrid->removeWidget(tile);
        tile->setVisible(tile->m_bVisibleState);
        if (tile->m_bVisibleState) {
            // Only visible tiles use up a place: with 3 columns the fifth, at place 4, goes to row
            // 1, column 1.
            m_pGrid->addWidget(tile, place / columns, place % columns);
            ++place;
        }
    }
    m_pGrid->activate(); // so that the area can scroll to a tile at once
    if (!m_pTabStop || !m_pTabStop->m_bVisibleState)
        setTabStop(firstChoice());
}

int PresetList::columns() const
{
    const int step = m_Tiles.front()->sizeHint().width() + 8;
    // A row of 600 with tiles of 192 gives a step of 200 and 3 columns. The minimum of 1 keeps the
    // division in layoutPresets valid before a width is set or when it is too narrow.
    return std::max(1, m_iRowWidth / step);
}

void PresetList::setRowWidth(int width)
{
    m_iRowWidth = width;
    layoutPresets();
}

// --- The keyboard ---

void PresetList::setTabStop(HDRPresetGroupBox* tile)
{
    // Switching off the former tile first also gives the right result when it is the same as the
    // new one.
    if (m_pTabStop)
        m_pTabStop->setTabStop(false);
    m_pTabStop = tile;
    if (tile)
        tile->setTabStop(true);
}

void PresetList::keyPressEvent(QKeyEvent* event)
{
    const int key = event->key();
    const int step = key == Qt::Key_Left    ? -1
                     : key == Qt::Key_Right ? 1
                     : key == Qt::Key_Up    ? -columns()
                     : key == Qt::Key_Down  ? columns()
                                            : 0;
    if (step == 0)
        return QScrollArea::keyPressEvent(event);
    std::vector<HDRPresetGroupBox*> shown;
    std::ranges::copy_if(m_Tiles, std::back_inserter(shown), &HDRPresetGroupBox::m_bVisibleState);
    // Counts among the shown tiles, so hidden ones are skipped. With 3 columns, Left from place 3
    // goes to 2, the end of the row above; with 7 tiles, Down from 5 would be 8 and does nothing.
    const auto place = std::ranges::find(shown, m_pTabStop) - shown.begin() + step;
    if (place < 0 || place >= std::ssize(shown))
        return;
    setTabStop(shown[size_t(place)]);
    m_pTabStop->takeKeyboard();
    ensureWidgetVisible(m_pTabStop);
}

// --- Scrolling ---

void PresetList::scrollToSelected()
{
    if (HDRPresetGroupBox* const tile = selected())
        ensureWidgetVisible(tile);
}

void PresetList::scrollToEnd()
{
    verticalScrollBar()->setValue(verticalScrollBar()->maximum());
}

void PresetList::applyPendingScroll()
{
    // A negative coordinate means that nothing is pending in that direction. Scroll bars limit a
    // value to their present range, so the tiles have to be laid out first.
    if (m_PendingScroll.y() >= 0)
        verticalScrollBar()->setValue(m_PendingScroll.y());
    if (m_PendingScroll.x() >= 0)
        horizontalScrollBar()->setValue(m_PendingScroll.x());
    // Cleared so that a later call doesn't undo the user's own scrolling.
    m_PendingScroll = {-1, -1};
}
