#pragma once

#include <QWidget>
#include <vector>

class HDRPresetGroupBox;
class PresetList;
class QComboBox;
class QGridLayout;
class QLineEdit;
class QPushButton;
class QSettings;

// Decides which tiles of the list are shown: those of one category, or those whose name or tag has the searched
// text.
class PresetFilter : public QWidget
{
    Q_OBJECT

public:
    PresetFilter(PresetList& list, QLayout* middleRow); // which it shows between categories and search

    QString category() const { return m_Filters[size_t(m_iFilter)].category; } // empty: all
    void resetSearchFilter();

    // --- The list has changed ---
    void takeList();                             // once it is filled
    void reveal(const HDRPresetGroupBox* added); // leaves a category that may hide it
    void presetRemoved();
    void favouriteClicked();
    void updateSearchTagList();

    void saveCategory(QSettings& project) const;
    void loadCategory(const QSettings& project); // after the selection

signals:
    void selectionHidden(); // by another category: none of the shown presets is selected

private:
    enum FilterIndex { AllPresets, UserPresets, Favourites = 6 };
    struct Filter
    {
        QString label, category;
        QPushButton* button;
    };

    void buildFilters(QGridLayout* grid);
    void buildSearch(QGridLayout* grid);
    bool matches(const HDRPresetGroupBox* tile, int filter) const;
    bool isEmpty(int filter) const;
    void updateCounts();
    bool showFilter(int filter); // true: the selected preset is among those shown
    void chooseFilter(int filter);
    void searchChanged();
    void searchTagChosen(int index);
    void setAllVisibleStates();

    PresetList& m_List;
    std::vector<Filter> m_Filters;
    int m_iFilter = AllPresets;
    QLineEdit* m_pSearch;
    QComboBox* m_pSearchTags;
    QStringList m_SearchTerms; // of each entry of that list
};
