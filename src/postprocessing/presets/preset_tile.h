#pragma once

#include "postprocessing/chain/chain.h"

#include <memory>
#include <QGroupBox>

class FavouritePresets;
class HDRExposureLabel;
class QPushButton;

// One preset as the user sees it: the current picture seen through it, and buttons for what can be done with it.
// The tile owns the preset's chain. Changes to the chain live in memory until they are saved.
class HDRPresetGroupBox : public QGroupBox
{
    Q_OBJECT

public:
    explicit HDRPresetGroupBox(QWidget* parent);

    const std::unique_ptr<CPostProcessing> m_pPostProcessing = std::make_unique<CPostProcessing>();
    bool m_bUserPreset = false;        // one of the user's own, which can be renamed, saved and deleted
    bool m_bPreviewCalculated = false; // the small one is up to date
    bool m_bVisibleState = true;       // the tile passes filter and search
    bool m_bInvalid = false;           // the preset can't be read, or has an effect that this program doesn't have

    void setPreset(const QString& path, const FavouritePresets& favourites);

    void calculatePreview();
    void clearPreview();

    // For a tile that is only looked at
    void setPreviewSize(QSize size);
    void makeUnselectable();
    void hideAllButtons(); // until the next setPreset

    void setTabStop(bool isStop); // whether the Tab key comes by
    void takeKeyboard();
    void setSelected(bool selected);
    bool isSelected() const;
    void setChanged(bool changed); // the chain differs from its file
    bool isChanged() const;
    bool isFavourite() const;

    bool reload(); // from its file. False: that can't be read, and the chain is as it was
    // Reads the file again and applies the preset. `force`: also when it is the one shown.
    void reloadClicked(bool force, bool ask);

signals:
    void labelClicked(HDRPresetGroupBox* tile);
    void copyPresetClicked(HDRPresetGroupBox* tile, const QString& name);
    void favouritePresetClicked(HDRPresetGroupBox* tile);
    void deletePresetClicked(HDRPresetGroupBox* tile); // the tile may be gone afterwards

protected:
    void changeEvent(QEvent* event) override; // the title fits in every font

private:
    void updateTitle();
    QPushButton* addButton(class QVBoxLayout* column, const char* icon, const QString& toolTip,
                           void (HDRPresetGroupBox::*slot)());
    bool isSure(const QString& title, const QString& question);
    void showFavourite(bool favourite);
    void favouriteClicked();
    void copyClicked();
    void saveClicked();
    void renameClicked();
    void deleteClicked();

    HDRExposureLabel* m_pPreview;
    QPushButton *m_pFavourite, *m_pReset, *m_pSave, *m_pRename, *m_pDelete;
};

// Tells the user that something couldn't be done.
void showPresetFailure(QWidget* parent, const QString& text);
void showPresetNotSaved(QWidget* parent);
