#pragma once

#include "model/files/project_participants.h"
#include "postprocessing/presets/preset_library.h"
#include "ui/windows/dock_base.h"

#include <QTimer>

class CPostProcessing;
class HDRPresetGroupBox;
class QComboBox;
class QGridLayout;
class QLineEdit;
class QPushButton;

// Shows every preset as the picture would look with it. The user finds one by category or search and applies it by
// a click; whoever calculates the picture is connected to updatePostProcessing.
class HDRPresetsDockWidget : public HDRDockWidget, public IProject
{
    Q_OBJECT

public:
    explicit HDRPresetsDockWidget(const QString& title, QWidget* parent = nullptr, Qt::WindowFlags flags = {});
    ~HDRPresetsDockWidget() override;
    void getHelpText(QString& html) override;

    HDRPresetGroupBox* getSelectedPreset() const; // the one that is applied; null when there is none
    HDRPresetGroupBox* findPreset(const CPostProcessing* chain) const; // that owns it; null when none does
    HDRPresetGroupBox* getPreset(int index) const { return m_Tiles.at(size_t(index)); }
    int presetCount() const { return int(m_Tiles.size()); }
    void resetSearchFilter();

    // Copies the files into the library and applies the last one. The report says what became of each.
    QString importPresets(const QStringList& paths);

    // --- Previews are made one after the other while the program has nothing else to do ---
    void recalculateAll(); // the stacked picture or a setting changed: applies the selected preset and renews all
    void renewPreviews();  // of the same stacked picture
    void stopPreviews();   // until the next recalculateAll
    void setPaused(bool paused);
    void clearPreviews();

    // --- Project: the look, also when its preset is changed, missing or from another computer ---
    bool saveToProject(QSettings* settings, const QString& dataFolder) override;
    bool loadFromProject(QSettings* settings, const QString& dataFolder) override;
    void reloadAllPresets(); // as their files are

public slots:
    void createNewPresetFromFilePath(const QString& path); // shows and applies a new file of the library
    void combineButtonClicked();

signals:
    void updatePostProcessing(CPostProcessing* chain, HDRPresetGroupBox* tile);
    void updatePostProcessing(CPostProcessing* chain, HDRPresetGroupBox* tile, bool preview); // its preview alone
    void presetRemoved(CPostProcessing* chain); // which ends with the next event
    void combineClicked();

protected:
    void showEvent(QShowEvent* event) override;
    void hideEvent(QHideEvent* event) override;
    void resizeEvent(QResizeEvent* event) override;

private:
    enum FilterIndex { AllPresets, UserPresets, Favourites = 6 };
    struct Filter
    {
        QString label, category;
        QPushButton* button;
    };

    void buildFilters(QGridLayout* grid);
    QWidget* buildPanel();

    HDRPresetGroupBox* addPreset(const QString& path, const FavouritePresets& favourites = {});
    void select(const HDRPresetGroupBox* chosen); // null: none
    void apply(HDRPresetGroupBox* tile);
    void showNewPreset(HDRPresetGroupBox* tile);
    void copyPreset(HDRPresetGroupBox* tile, const QString& name);
    void deletePreset(HDRPresetGroupBox* tile);
    void importClicked();
    void exportClicked();
    QString dialogFolder() const;

    bool matches(const HDRPresetGroupBox* tile, int filter) const;
    void updateFilters(); // counts, and which of them find something
    void chooseFilter(int filter, bool select = true);
    void favouriteClicked();
    void updateSearchTagList();
    void searchChanged();
    void searchTagChosen(int index);
    void setAllVisibleStates();
    void layoutPresets();
    HDRPresetGroupBox* firstChoice() const;
    void selectFirstVisible();
    void scrollToSelected();

    void createOnePreview();
    void updatePreviewTimer();

    HDRPresetGroupBox* findPreset(const QString& fileName, int timeStamp) const;
    HDRPresetGroupBox* importStored(const CPostProcessing& chain);

    std::vector<Filter> m_Filters;
    int m_iFilter = AllPresets;
    QLineEdit* m_pSearch;
    QComboBox* m_pSearchTags;
    QStringList m_SearchTerms; // of each entry of that list

    std::vector<HDRPresetGroupBox*> m_Tiles; // in the order of the library, then as they were added
    QScrollArea* m_pTileArea;
    QGridLayout* m_pTileGrid;

    QTimer m_PreviewTimer;
    bool m_bPreviewsWanted = false, m_bPaused = false;
    QPoint m_PendingScroll{-1, -1}; // from a project, until its picture is shown
};

extern HDRPresetsDockWidget* g_pPresetsDockWidget; // null without one
