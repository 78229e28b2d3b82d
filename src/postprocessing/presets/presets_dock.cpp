#include "postprocessing/presets/presets_dock.h"

#include "model/series/exposure_series.h"
#include "postprocessing/dock/search_field.h"
#include "postprocessing/presets/preset_tile.h"
#include "ui/kit/tool_tip.h"
#include "ui/main_window_interface.h"
#include "ui/program_links.h"
#include "ui/theme.h"
#include "ui/usage_statistics.h"
#include "ui/user_paths.h"
#include "ui/windows/message_box.h"

#include <algorithm>
#include <QComboBox>
#include <QFileDialog>
#include <QGridLayout>
#include <QPushButton>
#include <QRegularExpression>
#include <QScrollArea>
#include <QScrollBar>
#include <QSignalBlocker>

HDRPresetsDockWidget* g_pPresetsDockWidget = nullptr;

constexpr int dockWidth = 282;

// --- Building ---

HDRPresetsDockWidget::HDRPresetsDockWidget(const QString& title, QWidget* parent, Qt::WindowFlags flags)
    : HDRDockWidget(title, parent, flags), m_pTileArea(new QScrollArea)
{
    g_pPresetsDockWidget = this;
    setMinimumHeight(300);
    m_pScrollArea->setFrameShape(QFrame::NoFrame);
    m_pScrollArea->setWidgetResizable(true); // the tiles scroll, not the whole dock
    m_pScrollArea->setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    m_pContentWidget->setMinimumWidth(0);
    m_pContentWidget->setMaximumWidth(QWIDGETSIZE_MAX);
    m_pLayout->setContentsMargins(5, 8, 5, 5);
    m_pLayout->addWidget(buildPanel(), 0, Qt::AlignLeft);
    m_pLayout->addWidget(m_pTileArea, 1);

    auto* const tiles = new QWidget;
    m_pTileGrid = new QGridLayout(tiles);
    m_pTileGrid->setAlignment(Qt::AlignLeft | Qt::AlignTop);
    m_pTileGrid->setSizeConstraint(QLayout::SetFixedSize);
    m_pTileGrid->setContentsMargins(2, 2, 2, 2);
    m_pTileGrid->setSpacing(5);
    m_pTileArea->setWidget(tiles);
    m_pTileArea->setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    m_pTileArea->verticalScrollBar()->setContextMenuPolicy(Qt::NoContextMenu);

    const FavouritePresets favourites;
    for (const QString& path : presetPaths())
        addPreset(path, favourites);
    updateSearchTagList();
    updateFilters();
    setAllVisibleStates();

    m_PreviewTimer.setInterval(20);
    connect(&m_PreviewTimer, &QTimer::timeout, this, &HDRPresetsDockWidget::createOnePreview);
    connect(this, &QDockWidget::topLevelChanged, this, [this](bool floating) {
        setMinimumWidth(dockWidth);
        setMaximumWidth(floating ? QWIDGETSIZE_MAX : dockWidth);
        layoutPresets();
    });
}

HDRPresetsDockWidget::~HDRPresetsDockWidget()
{
    CPostProcessing::freeResultBuffers();
    g_pPresetsDockWidget = nullptr;
}

void HDRPresetsDockWidget::getHelpText(QString& html)
{
    html = tr("HDRPresetsDockWidget lumetra") + tr("HDRPresetsDockWidget PresetImportExport") + "</br>";
}

QWidget* HDRPresetsDockWidget::buildPanel()
{
    auto* const panel = new QWidget;
    panel->setStyleSheet("QPushButton:checked { font-weight: bold; }");
    auto* const grid = new QGridLayout(panel);
    grid->setContentsMargins(2, 0, 2, 2);
    grid->setSpacing(2);
    buildFilters(grid);

    auto* const separator = new QWidget;
    separator->setFixedHeight(2);
    separator->setStyleSheet("border: 2px solid black;");
    grid->addWidget(separator, 5, 0, 1, 2);

    const auto addButton = [&](const QString& text, const QString& toolTip, QSize size, auto&& slot) {
        auto* const button = new QPushButton(text);
        button->setToolTip(::toolTip(toolTip));
        button->setFixedSize(size);
        connect(button, &QPushButton::clicked, this, slot);
        return button;
    };
    auto* const row = new QHBoxLayout;
    grid->addLayout(row, 6, 0, 1, 2);
    row->addWidget(addButton(tr("Preset Import"), tr("Tooltip Preset Import"), {109, 28},
                             &HDRPresetsDockWidget::importClicked));
    if (!programLinks().homepage.isEmpty()) {
        auto* const shop = addButton({}, tr("Tooltip Shop"), {32, 32}, [] {
            if (g_pMainWindow)
                g_pMainWindow->homepage();
        });
        shop->setIcon(themeIcon("ShopPage"));
        row->addWidget(shop);
    }
    row->addWidget(addButton(tr("Preset Export"), tr("Tooltip Preset Export"), {109, 28},
                             &HDRPresetsDockWidget::exportClicked));

    m_pSearch = new SearchField;
    m_pSearch->setToolTip(::toolTip(tr("Tooltip PP Preset Suchfilter")));
    m_pSearch->setFixedWidth(126);
    connect(m_pSearch, &QLineEdit::textChanged, this, &HDRPresetsDockWidget::searchChanged);
    grid->addWidget(m_pSearch, 7, 0);

    m_pSearchTags = new QComboBox;
    m_pSearchTags->setToolTip(::toolTip(tr("Tooltip PP Preset SearchTag Combobox")));
    m_pSearchTags->setMaxVisibleItems(20);
    m_pSearchTags->setFixedWidth(126);
    connect(m_pSearchTags, &QComboBox::currentIndexChanged, this, &HDRPresetsDockWidget::searchTagChosen);
    grid->addWidget(m_pSearchTags, 7, 1);
    return panel;
}

void HDRPresetsDockWidget::buildFilters(QGridLayout* grid)
{
    m_Filters = {{tr("Alle"), "", {}},
                 {tr("Benutzer"), "user", {}},
                 {tr("Natürlich"), "natural", {}},
                 {tr("Farben"), "color", {}},
                 {tr("Monochrome"), "monochrome", {}},
                 {tr("3D"), "3d", {}},
                 {tr("Favouriten"), "favourites", {}}};
    for (int i = 0; i < int(m_Filters.size()); ++i) {
        auto* const button = m_Filters[size_t(i)].button = new QPushButton;
        button->setCheckable(true);
        button->setAutoExclusive(true);
        button->setFixedWidth(i == Favourites ? 254 : 126);
        connect(button, &QPushButton::clicked, this, [this, i] { chooseFilter(i); });
        grid->addWidget(button, i / 2, i % 2, 1, i == Favourites ? 2 : 1);
    }
    m_Filters[AllPresets].button->setChecked(true);
    m_Filters[Favourites].button->setIcon(themeIcon("PresetFavourite"));
}

// --- Tiles ---

HDRPresetGroupBox* HDRPresetsDockWidget::addPreset(const QString& path, const FavouritePresets& favourites)
{
    auto* const tile = new HDRPresetGroupBox(m_pTileArea->widget());
    tile->setPreset(path, favourites);
    connect(tile, &HDRPresetGroupBox::labelClicked, this, &HDRPresetsDockWidget::apply);
    connect(tile, &HDRPresetGroupBox::favouritePresetClicked, this, &HDRPresetsDockWidget::favouriteClicked);
    connect(tile, &HDRPresetGroupBox::copyPresetClicked, this, &HDRPresetsDockWidget::copyPreset);
    connect(tile, &HDRPresetGroupBox::deletePresetClicked, this, &HDRPresetsDockWidget::deletePreset);
    m_Tiles.push_back(tile);
    updatePreviewTimer();
    return tile;
}

void HDRPresetsDockWidget::createNewPresetFromFilePath(const QString& path)
{
    showNewPreset(addPreset(path));
    updateSearchTagList();
}

void HDRPresetsDockWidget::showNewPreset(HDRPresetGroupBox* tile)
{
    updateFilters();
    if (m_iFilter == AllPresets || m_iFilter == UserPresets)
        layoutPresets();
    else
        chooseFilter(matches(tile, UserPresets) ? UserPresets : AllPresets, false);
    tile->reloadClicked(true, false);
    m_pTileArea->verticalScrollBar()->setValue(m_pTileArea->verticalScrollBar()->maximum());
}

void HDRPresetsDockWidget::copyPreset(HDRPresetGroupBox* tile, const QString& name)
{
    CPostProcessing copy = *tile->m_pPostProcessing;
    copy.setFilePath(newPresetPath());
    copy.setDisplayName(name);
    copy.setCategory("user");
    copy.setTimeStampNow();
    if (!copy.writePreset(false))
        return showPresetFailure(this, tr("Die Voreinstellung konnte nicht gespeichert werden."));
    countUse("m_iPresetCreated");
    createNewPresetFromFilePath(copy.getFilePath());
}

void HDRPresetsDockWidget::combineButtonClicked()
{
    countUse("m_iPresetCombinerOpened");
    emit combineClicked();
}

void HDRPresetsDockWidget::deletePreset(HDRPresetGroupBox* tile)
{
    const QString path = tile->m_pPostProcessing->getFilePath();
    if (!removePreset(path))
        return showPresetFailure(this, tr("Die Voreinstellung konnte nicht gelöscht werden."));
    countUse("m_iPresetDeleted");
    if (tile->isFavourite())
        FavouritePresets().set(path, false);

    const bool wasSelected = tile->isSelected();
    std::erase(m_Tiles, tile);
    emit presetRemoved(tile->m_pPostProcessing.get());
    tile->hide();
    tile->deleteLater(); // its button is still being clicked
    updateFilters();
    if (!m_Filters[size_t(m_iFilter)].button->isEnabled())
        chooseFilter(AllPresets);
    else {
        layoutPresets();
        if (wasSelected)
            selectFirstVisible();
    }
    updateSearchTagList();
}

HDRPresetGroupBox* HDRPresetsDockWidget::getSelectedPreset() const
{
    const auto selected = std::ranges::find_if(m_Tiles, &HDRPresetGroupBox::isSelected);
    return selected == m_Tiles.end() ? nullptr : *selected;
}

HDRPresetGroupBox* HDRPresetsDockWidget::findPreset(const CPostProcessing* chain) const
{
    const auto owner = std::ranges::find_if(
        m_Tiles, [chain](const HDRPresetGroupBox* tile) { return tile->m_pPostProcessing.get() == chain; });
    return owner == m_Tiles.end() ? nullptr : *owner;
}

void HDRPresetsDockWidget::select(const HDRPresetGroupBox* chosen)
{
    for (HDRPresetGroupBox* const tile : m_Tiles)
        if (tile->isSelected() != (tile == chosen))
            tile->setSelected(tile == chosen);
}

void HDRPresetsDockWidget::apply(HDRPresetGroupBox* tile)
{
    select(tile);
    emit updatePostProcessing(tile->m_pPostProcessing.get(), tile);
}

// --- Files from and to other places ---

QString HDRPresetsDockWidget::dialogFolder() const
{
    const QString chosen = g_pMainWindow ? g_pMainWindow->presetFolder() : QString();
    for (const QString& folder : {chosen, folderOfPhotos()})
        if (!folder.isEmpty())
            return folder;
    return lastDialogPath("lastDialogPath");
}

void HDRPresetsDockWidget::importClicked()
{
    const QStringList paths =
        QFileDialog::getOpenFileNames(this, tr("Presets importieren"), dialogFolder(), "ini (*.ini)");
    if (paths.isEmpty())
        return;
    HDRMessageBox(this, QMessageBox::Information, tr("Preset Import Messagetitle"), importPresets(paths), {},
                  tr("Ok"))
        .exec();
}

QString HDRPresetsDockWidget::importPresets(const QStringList& paths)
{
    enum { Imported, Present, Incompatible, Faulty, OfAddon, NotWritten, Sections };
    const QString headings[Sections] = {tr("Importierte Presets:"),         tr("Bereits vorhandene Presets:"),
                                        tr("Inkompatible Presets:"),        tr("Fehlerhafte Presets:"),
                                        tr("Zu Addons gehörende Presets:"), tr("Nicht gespeicherte Presets:")};
    QString names[Sections];
    std::vector<PresetIdentity> present = presetIdentities();
    HDRPresetGroupBox* last = nullptr;
    for (const QString& path : paths) {
        int section = Faulty;
        switch (checkPresetFile(path, present)) {
        case PresetImportable:
            section = NotWritten;
            if (const QString copy = importPreset(path); !copy.isEmpty()) {
                countUse("m_iPresetsImported");
                section = Imported;
                last = addPreset(copy);
                present.push_back(presetIdentity(copy));
            }
            break;
        case PresetWithoutTimeStamp:
        case PresetWithoutName:
        case PresetWithoutCategory:
            break;
        case PresetIncompatible:
            section = Incompatible;
            break;
        case PresetPresent:
            section = Present;
            break;
        case PresetOfAddon:
            section = OfAddon;
            break;
        }
        names[section] += "<br/> - " + QFileInfo(path).fileName().toHtmlEscaped();
    }
    if (last) // each application calculates the whole picture
        showNewPreset(last);
    updateSearchTagList();

    QStringList report;
    for (int section = 0; section < Sections; ++section)
        if (!names[section].isEmpty())
            report << QStringLiteral("<font color=\"%1\">").arg(section == Imported ? "#5fbf5f" : "#bf5f5f") +
                          headings[section] + names[section] + "</font>";
    return report.join("<br/><br/>");
}

void HDRPresetsDockWidget::exportClicked()
{
    const HDRPresetGroupBox* const tile = getSelectedPreset();
    if (!tile)
        return;
    const QString title = tile->m_pPostProcessing->getFullDisplayName();
    QFileDialog dialog(this, tr("Preset exportieren"), dialogFolder(), "ini (*.ini)");
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    dialog.setDefaultSuffix("ini");
    dialog.selectFile(title.isEmpty() ? tr("MyPreset") : QString(title).replace('/', '-'));
    if (dialog.exec() != QDialog::Accepted)
        return;
    QString path = dialog.selectedFiles().value(0);
    if (QFileInfo(path).suffix() != "ini")
        path = freePath(path, "ini");
    if (tile->m_pPostProcessing->writeToFile(path, true))
        countUse("m_iPresetsExported");
    else
        showPresetFailure(this, tr("Die Voreinstellung konnte nicht gespeichert werden."));
}

// --- Filter and search ---

bool HDRPresetsDockWidget::matches(const HDRPresetGroupBox* tile, int filter) const
{
    if (tile->m_bInvalid || filter == AllPresets)
        return !tile->m_bInvalid;
    if (filter == Favourites)
        return tile->isFavourite();
    return tile->m_pPostProcessing->getCategory() == m_Filters[size_t(filter)].category;
}

void HDRPresetsDockWidget::updateFilters()
{
    for (int i = 0; i < int(m_Filters.size()); ++i) {
        const auto& [label, category, button] = m_Filters[size_t(i)];
        const auto count = std::ranges::count_if(m_Tiles, [&](const auto* tile) { return matches(tile, i); });
        button->setText(count > 0 ? QStringLiteral("%1: %2").arg(label).arg(count) : label);
        button->setEnabled(count > 0 || i == AllPresets);
    }
}

// `select`: when the selected preset is hidden now, the first visible one is applied.
void HDRPresetsDockWidget::chooseFilter(int filter, bool select)
{
    if (filter != AllPresets)
        resetSearchFilter();
    m_iFilter = filter;
    m_Filters[size_t(filter)].button->setChecked(true);
    setAllVisibleStates();
    const HDRPresetGroupBox* const selected = getSelectedPreset();
    if (selected && selected->m_bVisibleState)
        scrollToSelected();
    else if (select)
        selectFirstVisible();
}

void HDRPresetsDockWidget::favouriteClicked()
{
    updateFilters();
    if (m_iFilter == Favourites)
        chooseFilter(m_Filters[Favourites].button->isEnabled() ? Favourites : AllPresets);
}

void HDRPresetsDockWidget::updateSearchTagList()
{
    const QSignalBlocker silence(m_pSearchTags);
    m_SearchTerms = {"", ""};
    m_pSearchTags->clear();
    m_pSearchTags->addItems({tr("SearchTag Benutzer"), tr("SearchTag leer")});
    const auto add = [this](const QString& term, const char* icon) {
        if (m_SearchTerms.contains(term))
            return;
        m_SearchTerms << term;
        m_pSearchTags->addItem(themeIcon(icon), term);
    };
    static const QRegularExpression betweenWords("\\W+", QRegularExpression::UseUnicodePropertiesOption);
    for (const HDRPresetGroupBox* const tile : m_Tiles) {
        const QString tag = tile->m_pPostProcessing->getSearchTagText();
        if (tag.isEmpty())
            continue;
        add(tag, "AddonItem");
        for (const QString& word : tag.split(betweenWords, Qt::SkipEmptyParts))
            add(word, "AddonItemPart");
    }
    m_pSearchTags->setCurrentIndex(1);
}

void HDRPresetsDockWidget::resetSearchFilter()
{
    const QSignalBlocker silentSearch(m_pSearch), silentTags(m_pSearchTags);
    m_pSearch->clear();
    m_pSearchTags->setCurrentIndex(1);
    setAllVisibleStates();
}

void HDRPresetsDockWidget::searchTagChosen(int index)
{
    if (index >= 0 && index < m_SearchTerms.size())
        m_pSearch->setText(m_SearchTerms[index]);
}

void HDRPresetsDockWidget::searchChanged()
{
    const QString text = m_pSearch->text();
    {
        const QSignalBlocker silence(m_pSearchTags);
        m_pSearchTags->setCurrentIndex(text.isEmpty() ? 1 : std::max(0, int(m_SearchTerms.indexOf(text, 2))));
    }
    if (!text.isEmpty() && m_iFilter != AllPresets)
        chooseFilter(AllPresets, false);
    else
        setAllVisibleStates();
}

void HDRPresetsDockWidget::setAllVisibleStates()
{
    const QString text = m_pSearch->text();
    for (HDRPresetGroupBox* const tile : m_Tiles)
        tile->m_bVisibleState =
            matches(tile, m_iFilter) &&
            (tile->m_pPostProcessing->getFullDisplayName().contains(text, Qt::CaseInsensitive) ||
             tile->m_pPostProcessing->getSearchTagText().contains(text, Qt::CaseInsensitive));
    layoutPresets();
}

// One column, or as many as fit into the floating dock.
void HDRPresetsDockWidget::layoutPresets()
{
    if (m_Tiles.empty())
        return;
    const int step = m_Tiles.front()->sizeHint().width() + 8;
    const int columns = isFloating() ? std::max(1, width() / step) : 1;
    int place = 0;
    for (HDRPresetGroupBox* const tile : m_Tiles) {
        m_pTileGrid->removeWidget(tile);
        tile->setVisible(tile->m_bVisibleState);
        if (tile->m_bVisibleState) {
            m_pTileGrid->addWidget(tile, place / columns, place % columns);
            ++place;
        }
    }
    m_pTileGrid->activate(); // so that the area can scroll to a tile at once
}

// When a search finds nothing, the picture still needs a look.
HDRPresetGroupBox* HDRPresetsDockWidget::firstChoice() const
{
    auto first = std::ranges::find_if(m_Tiles, &HDRPresetGroupBox::m_bVisibleState);
    if (first == m_Tiles.end())
        first = std::ranges::find(m_Tiles, false, &HDRPresetGroupBox::m_bInvalid);
    return first == m_Tiles.end() ? nullptr : *first;
}

void HDRPresetsDockWidget::selectFirstVisible()
{
    HDRPresetGroupBox* const tile = firstChoice();
    if (!tile || (!tile->m_bVisibleState && getSelectedPreset()))
        return;
    apply(tile);
    scrollToSelected();
}

void HDRPresetsDockWidget::scrollToSelected()
{
    if (HDRPresetGroupBox* const tile = getSelectedPreset())
        m_pTileArea->ensureWidgetVisible(tile);
}

void HDRPresetsDockWidget::resizeEvent(QResizeEvent* event)
{
    HDRDockWidget::resizeEvent(event);
    if (isFloating())
        layoutPresets();
}
