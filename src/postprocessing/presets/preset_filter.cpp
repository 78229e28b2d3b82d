/*
 * Decides which tiles are visible by setting m_bVisibleState on each and then letting the list lay
 * itself out. A tile has to pass both the category and the search text, but choosing a category
 * clears the search and typing a text goes back to all presets. The same test, matches, gives the
 * numbers on the category buttons and decides which of them can be clicked. Whoever changes the
 * list or its favourites has to report it here, as counts, tags and visibility are not followed
 * automatically.
 */
#include "postprocessing/presets/preset_filter.h"

#include "postprocessing/dock/search_field.h"
#include "postprocessing/presets/preset_list.h"
#include "postprocessing/presets/preset_tile.h"
#include "ui/kit/tool_tip.h"
#include "ui/program_state.h"
#include "ui/theme.h"

#include <algorithm>
#include <QComboBox>
#include <QCoreApplication>
#include <QGridLayout>
#include <QPushButton>
#include <QRegularExpression>
#include <QSettings>
#include <QSignalBlocker>

static QString filterText(const char* text)
{
    return QCoreApplication::translate("HDRPresetsDockWidget", text);
}

// The key holds the position of the filter, so inserting one in the middle would change what
// stored projects mean.
static QString filterKey(size_t i)
{
    return QStringLiteral("Filter/Button%1").arg(i);
}

PresetFilter::PresetFilter(PresetList& list, QLayout* middleRow) : m_List(list)
{
    setStyleSheet("QPushButton:checked { font-weight: bold; }");
    auto* const grid = new QGridLayout(this);
    grid->setContentsMargins(2, 0, 2, 2);
    grid->setSpacing(2);
    buildFilters(grid);

    auto* const separator = new QWidget;
    separator->setFixedHeight(2);
    separator->setStyleSheet("border: 2px solid black;");
    // Seven filters, two to a row, fill rows 0 to 3, so the rows from 5 on are free for the
    // separator, the given row and the search.
    grid->addWidget(separator, 5, 0, 1, 2);
    grid->addLayout(middleRow, 6, 0, 1, 2);
    buildSearch(grid);
}

void PresetFilter::takeList()
{
    updateSearchTagList();
    updateCounts();
    setAllVisibleStates();
}

void PresetFilter::setAllVisibleStates()
{
    const QString text = m_pSearch->text();
    // Every text contains the empty one, so an empty search hides nothing. Otherwise "sun" finds
    // "Sunset" in the name or in the tag.
    for (HDRPresetGroupBox* const tile : m_List.tiles())
        tile->m_bVisibleState =
            matches(tile, m_iFilter) &&
            (tile->m_pPostProcessing->getFullDisplayName().contains(text, Qt::CaseInsensitive) ||
             tile->m_pPostProcessing->getSearchTagText().contains(text, Qt::CaseInsensitive));
    m_List.layoutPresets();
}

// --- Categories ---

void PresetFilter::buildFilters(QGridLayout* grid)
{
    // The order must agree with FilterIndex: all at 0, the user's at 1, favourites at 6. Those two
    // categories at the ends, the first and the last, are tested by index in matches and not by
    // their category text.
    m_Filters = {{filterText("Alle"), "", {}},
                 {filterText("Benutzer"), CPostProcessing::userCategory, {}},
                 {filterText("Natürlich"), "natural", {}},
                 {filterText("Farben"), "color", {}},
                 {filterText("Monochrome"), "monochrome", {}},
                 {filterText("3D"), "3d", {}},
                 {filterText("Favouriten"), "favourites", {}}};
    for (int i = 0; i < int(m_Filters.size()); ++i) {
        auto* const button = m_Filters[size_t(i)].button = new QPushButton;
        button->setCheckable(true);
        button->setAutoExclusive(true);
        // The last button spans both columns: two widths of 126 and the spacing of 2 between them
        // make 254.
        button->setFixedWidth(i == Favourites ? 254 : 126);
        // clicked isn't emitted by setChecked, so the code can check a button without starting
        // another change of category.
        connect(button, &QPushButton::clicked, this, [this, i] { chooseFilter(i); });
        grid->addWidget(button, i / 2, i % 2, 1, i == Favourites ? 2 : 1);
    }
    m_Filters[AllPresets].button->setChecked(true);
    m_Filters[Favourites].button->setIcon(themeIcon("PresetFavourite"));
}

bool PresetFilter::matches(const HDRPresetGroupBox* tile, int filter) const
{
    // An unreadable preset passes no filter, not even the one for all, so it is neither counted
    // nor shown.
    if (tile->m_bInvalid)
        return false;
    if (filter == AllPresets)
        return true;
    if (filter == Favourites)
        return tile->isFavourite();
    return tile->m_pPostProcessing->getCategory() == m_Filters[size_t(filter)].category;
}

// Reads the result of the last updateCounts, which therefore has to run first after a change.
bool PresetFilter::isEmpty(int filter) const
{
    return !m_Filters[size_t(filter)].button->isEnabled();
}

void PresetFilter::updateCounts()
{
    for (int i = 0; i < int(m_Filters.size()); ++i) {
        const auto& [label, category, button] = m_Filters[size_t(i)];
        const auto count =
            std::ranges::count_if(m_List.tiles(), [&](const auto* tile) { return matches(tile, i); });
        button->setText(count > 0 ? label + shownColon() + QString::number(count) : label);
        // The filter for all stays enabled even with no presets, so there is one to fall back to.
        button->setEnabled(count > 0 || i == AllPresets);
    }
}

bool PresetFilter::showFilter(int filter)
{
    // For all presets the search has to stay, because searchChanged comes here with the text just
    // typed. The reset sends no signals, so it doesn't lead back into this method.
    if (filter != AllPresets)
        resetSearchFilter();
    m_iFilter = filter;
    m_Filters[size_t(filter)].button->setChecked(true);
    setAllVisibleStates();
    const HDRPresetGroupBox* const selected = m_List.selected();
    if (!selected || !selected->m_bVisibleState)
        return false;
    m_List.scrollToSelected();
    return true;
}

void PresetFilter::chooseFilter(int filter)
{
    // Reports a hidden selection, which the direct calls of showFilter in reveal and searchChanged
    // don't do.
    if (!showFilter(filter))
        emit selectionHidden();
}

void PresetFilter::reveal(const HDRPresetGroupBox* added)
{
    updateCounts();
    // Here the new tile is laid out with the m_bVisibleState it already has. From another
    // category, say colours, the view moves to the user's presets if the tile belongs there, else
    // to all.
    if (m_iFilter == AllPresets || m_iFilter == UserPresets)
        m_List.layoutPresets();
    else
        showFilter(matches(added, UserPresets) ? UserPresets : AllPresets);
}

void PresetFilter::presetRemoved()
{
    updateCounts();
    // Losing its last preset disables the button of the current category, so the view moves to all
    // presets.
    if (isEmpty(m_iFilter))
        chooseFilter(AllPresets);
    updateSearchTagList();
}

void PresetFilter::favouriteClicked()
{
    updateCounts();
    // Choosing the favourites again looks odd but is needed: a tile that was just unmarked has to
    // disappear.
    if (m_iFilter == Favourites)
        chooseFilter(isEmpty(Favourites) ? AllPresets : Favourites);
}

void PresetFilter::saveCategory(QSettings& project) const
{
    for (size_t i = 0; i < m_Filters.size(); ++i)
        project.setValue(filterKey(i), m_Filters[i].button->isChecked());
}

void PresetFilter::loadCategory(const QSettings& project)
{
    updateCounts();
    std::vector<int> checked;
    for (size_t i = 0; i < m_Filters.size(); ++i)
        if (project.value(filterKey(i)).toBool())
            checked.push_back(int(i));
    // Takes the stored category if exactly one is marked and it has presets now. None, two or an
    // empty one lead to all presets. This needs the counts from above.
    m_iFilter = checked.size() == 1 && !isEmpty(checked[0]) ? checked[0] : AllPresets;
    // The selected preset would be hidden among the favourites if it isn't one, so all are shown.
    if (m_iFilter == Favourites && m_List.selected() && !m_List.selected()->isFavourite())
        m_iFilter = AllPresets;
    m_Filters[size_t(m_iFilter)].button->setChecked(true);
    setAllVisibleStates();
}

// --- Search ---

// The entries of the list beside the search field
enum TagEntry { OwnText, NoText, FirstTag };

void PresetFilter::buildSearch(QGridLayout* grid)
{
    m_pSearch = new SearchField;
    m_pSearch->setToolTip(::toolTip(filterText("Tooltip PP Preset Suchfilter")));
    m_pSearch->setFixedWidth(126);
    connect(m_pSearch, &QLineEdit::textChanged, this, &PresetFilter::searchChanged);
    grid->addWidget(m_pSearch, 7, 0);

    m_pSearchTags = new QComboBox;
    m_pSearchTags->setToolTip(::toolTip(filterText("Tooltip PP Preset SearchTag Combobox")));
    m_pSearchTags->setMaxVisibleItems(20);
    m_pSearchTags->setFixedWidth(126);
    connect(m_pSearchTags, &QComboBox::currentIndexChanged, this, &PresetFilter::searchTagChosen);
    grid->addWidget(m_pSearchTags, 7, 1);
}

void PresetFilter::updateSearchTagList()
{
    // Clearing and filling the box would otherwise call searchTagChosen and overwrite the text in
    // the search field.
    const QSignalBlocker silence(m_pSearchTags);
    // Two empty terms stand for OwnText and NoText, so an index in m_SearchTerms is also the row
    // in the box and real tags start at 2.
    m_SearchTerms = {"", ""};
    m_pSearchTags->clear();
    m_pSearchTags->addItems({filterText("SearchTag Benutzer"), filterText("SearchTag leer")});
    const auto add = [this](const QString& term, const char* icon) {
        if (m_SearchTerms.contains(term))
            return;
        m_SearchTerms << term;
        m_pSearchTags->addItem(themeIcon(icon), term);
    };
    // With Unicode properties, letters such as ü belong to a word; without them "Natürlich" would
    // be split.
    static const QRegularExpression betweenWords("\\W+", QRegularExpression::UseUnicodePropertiesOption);
    for (const HDRPresetGroupBox* const tile : m_List.tiles()) {
        const QString tag = tile->m_pPostProcessing->getSearchTagText();
        if (tag.isEmpty())
            continue;
        // The whole tag comes first, then its words: "Night, City" adds "Night, City", "Night" and
        // "City". A tag of one word is added once, as add skips known terms.
        add(tag, "AddonItem");
        for (const QString& word : tag.split(betweenWords, Qt::SkipEmptyParts))
            add(word, "AddonItemPart");
    }
    m_pSearchTags->setCurrentIndex(NoText);
    m_pSearchTags->setVisible(m_SearchTerms.size() > FirstTag);
}

void PresetFilter::resetSearchFilter()
{
    // With the signals blocked searchChanged doesn't run, so the visibility is updated by hand
    // below.
    const QSignalBlocker silentSearch(m_pSearch), silentTags(m_pSearchTags);
    m_pSearch->clear();
    m_pSearchTags->setCurrentIndex(NoText);
    setAllVisibleStates();
}

void PresetFilter::searchTagChosen(int index)
{
    // The first two rows have empty terms, so choosing one of them empties the field.
    if (index >= 0 && index < m_SearchTerms.size())
        m_pSearch->setText(m_SearchTerms[index]);
}

void PresetFilter::searchChanged()
{
    const QString text = m_pSearch->text();
    {
        const QSignalBlocker silence(m_pSearchTags);
        // Starts behind the two empty terms. An empty text selects NoText, a known term its own
        // row and any other text OwnText. The signals are blocked so that moving the box doesn't
        // write back into the field.
        const int tag = int(m_SearchTerms.indexOf(text, FirstTag));
        m_pSearchTags->setCurrentIndex(text.isEmpty() ? NoText : tag < 0 ? OwnText : tag);
    }
    // showFilter also updates the visibility, so each branch does it once.
    if (!text.isEmpty() && m_iFilter != AllPresets)
        showFilter(AllPresets);
    else
        setAllVisibleStates();
}
