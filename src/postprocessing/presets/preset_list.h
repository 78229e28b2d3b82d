#pragma once

#include "postprocessing/presets/preset_library.h"

#include <QScrollArea>

class HDRPresetGroupBox;
class QGridLayout;

// The tiles of the presets, of which at most one is selected. The Tab key stops at one of them, and the arrows go
// on to the others.
class PresetList : public QScrollArea
{
    Q_OBJECT

public:
    PresetList();

    // In the order in which they were added, hidden ones too.
    const std::vector<HDRPresetGroupBox*>& tiles() const { return m_Tiles; }
    HDRPresetGroupBox* addPreset(const QString& path, const FavouritePresets& favourites = {});
    void remove(HDRPresetGroupBox* tile); // it ends with the next event

    HDRPresetGroupBox* selected() const;          // null: none
    void select(const HDRPresetGroupBox* chosen); // likewise
    HDRPresetGroupBox* firstChoice() const;       // when none is selected

    void layoutPresets();        // those whose m_bVisibleState is set
    void setRowWidth(int width); // as many side by side as fit into it, and at least one

    void scrollToSelected();
    void scrollToEnd();
    void setPendingScroll(QPoint position) { m_PendingScroll = position; } // while the list isn't shown yet
    void applyPendingScroll();

signals:
    void presetAdded(HDRPresetGroupBox* tile);

protected:
    void keyPressEvent(QKeyEvent* event) override;

private:
    int columns() const;
    void setTabStop(HDRPresetGroupBox* tile);

    std::vector<HDRPresetGroupBox*> m_Tiles;
    HDRPresetGroupBox* m_pTabStop = nullptr;
    QGridLayout* m_pGrid;
    int m_iRowWidth = 0;
    QPoint m_PendingScroll{-1, -1};
};
