/*
 * Fills a list with the catalogue's operators, apart from tone mapping, and hides the rows that
 * fail the search or belong to a category switched off. Rows are created once and then only hidden
 * or shown, so row k of the list stands for m_Operators[k] throughout. Search text and category
 * switches are the inputs of filter(), which has to run after either changes. A double click,
 * Enter or the menu leads to choose(), which announces the kernel and leaves adding it to the
 * receiver.
 */
#include "postprocessing/dock/operator_library.h"

#include "postprocessing/dock/operator_list.h"
#include "postprocessing/dock/search_field.h"
#include "ui/kit/collapsible.h"
#include "ui/kit/context_menu.h"
#include "ui/kit/tool_tip.h"

#include <algorithm>
#include <QSettings>
#include <QVBoxLayout>

namespace {

struct Category
{
    int type;
    // The text is a translation key, the icon a name that still lacks its ending for on or off,
    // and the key a part of the name in the settings.
    const char *text, *icon, *key;
};
// Entry i belongs to m_Categories[i], so both must have the same length. A new category also needs
// a larger array in the header.
constexpr Category categories[] = {
    {EnhanceOperator, QT_TRANSLATE_NOOP("OperatorLibrary", "m_pFilterEnhanceAct"), "FilterListEnhance", "Enhance"},
    {GeometryOperator, QT_TRANSLATE_NOOP("OperatorLibrary", "m_pFilterGeometryAct"), "FilterListGeometry",
     "Geometry"},
    {ExposureOperator, QT_TRANSLATE_NOOP("OperatorLibrary", "m_pFilterExposureAct"), "FilterListLuminance",
     "Exposure"},
    {ColourOperator, QT_TRANSLATE_NOOP("OperatorLibrary", "m_pFilterColorizeAct"), "FilterListColor", "Colorize"},
    {SmoothOperator, QT_TRANSLATE_NOOP("OperatorLibrary", "m_pFilterSmoothAct"), "FilterListSmooth", "Smooth"},
    {ArtworkOperator, QT_TRANSLATE_NOOP("OperatorLibrary", "m_pFilterArtisticAct"), "FilterListArtistic",
     "Artistic"},
};

const QString foldingKey = "PostProcessingDock/PostProcess";

QString keyOf(const Category& category)
{
    // Gives "PostProcessingDock/EnhanceButton" for the first category. Changing a key loses the
    // setting in projects already saved.
    return QStringLiteral("PostProcessingDock/%1Button").arg(category.key);
}

} // namespace

OperatorLibrary::OperatorLibrary(const OperatorCatalogue& catalogue)
    : DockGroup(Expert), m_pSection(new HDRCollapsible(this)), m_pSearch(new SearchField), m_pList(new OperatorList)
{
    m_pSection->setMaximumWidth(widest);
    m_pSection->setToolTip(::toolTip(tr("tooltip Post-Processing Filter groupBox")));
    layout()->addWidget(m_pSection);
    m_pSearch->setToolTip(::toolTip(tr("Tooltip PP Effekt Suchfilter")));
    m_pSection->addWidget(m_pSearch);
    m_pList->setFixedHeight(207);
    m_pList->setAccessibleName(tr("Post-Processing Filter"));
    m_pSection->addWidget(m_pList);

    // Categories in the order in which the definitions begin them, each by name. Tone mapping comes with presets.
    QStringList types;
    for (const OperatorDefinition& definition : catalogue.definitions()) {
        if (definition.type == ToneMappingOperator)
            continue;
        // Only the address is kept, so the catalogue must outlive this section and must not move
        // its definitions.
        m_Operators.push_back(&definition);
        if (!types.contains(definition.typeName))
            types << definition.typeName;
    }
    // Sorts by the pair of category position and lower-case name. If the type names first appear
    // in the order Smooth, Colour, then "Blur" of Smooth gets (0, "blur") and comes before "Alpha"
    // of Colour with (1, "alpha"). Equal pairs keep the order of the catalogue.
    std::ranges::stable_sort(m_Operators, {}, [&](const OperatorDefinition* definition) {
        return std::pair(types.indexOf(definition->typeName), definition->name.toLower());
    });
    // Has to follow the sorting, since the rows take over its order and choose() relies on it.
    for (const OperatorDefinition* const definition : m_Operators) {
        auto* const item = new QListWidgetItem(m_pList);
        OperatorList::setOperator(item, definition->name, definition->type);
        item->setToolTip(::toolTip(OperatorList::description(definition->kernel)));
    }
    connect(m_pSearch, &QLineEdit::textChanged, this, &OperatorLibrary::filter);
    connect(m_pList, &OperatorList::menuRequested, this, &OperatorLibrary::fillMenu);
    connect(m_pList, &QListWidget::itemDoubleClicked, this,
            [this](QListWidgetItem* item) { choose(m_pList->row(item)); });
    connect(m_pList, &OperatorList::enterPressed, this, &OperatorLibrary::choose);
    // Also gives m_Categories its first values and the section its title, so nothing may filter
    // before this.
    showCategories(true);
}

void OperatorLibrary::choose(int row)
{
    // The row must exist; the list's signals give a real one, and the menu offers this only for
    // rows from 0 up.
    emit operatorChosen(m_Operators[size_t(row)]->kernel);
}

void OperatorLibrary::fillMenu(ContextMenu* menu, int row)
{
    // The row is -1 when the click hit no entry; the menu then has just the category commands.
    if (row >= 0) {
        menu->add("KontextMenuTMadd", tr("hinzufügen"), [=, this] { choose(row); });
        menu->addSeparator();
    }
    menu->add("FilterListAllActive", tr("m_pFilterAllAct"), [this] { showCategories(true); });
    menu->add("FilterListAllInActive", tr("m_pFilterNoneAct"), [this] { showCategories(false); });
    menu->addSeparator();
    for (size_t i = 0; i < m_Categories.size(); ++i) {
        // For example "FilterListEnhanceActive" while that category is shown.
        const QString icon = categories[i].icon + QString(m_Categories[i] ? "Active" : "InActive");
        menu->add(icon, tr(categories[i].text), [=, this] {
            m_Categories[i] = !m_Categories[i];
            filter();
        });
    }
}

void OperatorLibrary::showCategories(bool shown)
{
    m_Categories.fill(shown);
    filter();
}

void OperatorLibrary::filter()
{
    const QString text = m_pSearch->text();
    int visible = 0;
    for (size_t row = 0; row < m_Operators.size(); ++row) {
        const OperatorDefinition& definition = *m_Operators[row];
        // An empty search text is contained in every name, so then the categories alone decide.
        bool shown = definition.name.contains(text, Qt::CaseInsensitive);
        // Can only take a row away, not bring back one that the search has ruled out. An operator
        // whose type isn't in the table is not affected by the switches.
        for (size_t i = 0; i < m_Categories.size(); ++i)
            if (definition.type == categories[i].type)
                shown &= m_Categories[i];
        m_pList->item(int(row))->setHidden(!shown);
        visible += shown;
    }
    if (m_pList->currentItem() && m_pList->currentItem()->isHidden())
        m_pList->setCurrentItem(nullptr); // the keyboard begins with the first that is shown
    // With 12 of 80 operators shown, the title ends in " (12/80)".
    m_pSection->setTitle(tr("Post-Processing Filter") +
                         QStringLiteral(" (%1/%2)").arg(visible).arg(m_Operators.size()));
}

void OperatorLibrary::save(QSettings& project) const
{
    saveFolding(project);
    for (size_t i = 0; i < m_Categories.size(); ++i)
        project.setValue(keyOf(categories[i]), m_Categories[i]);
}

void OperatorLibrary::load(const QSettings& project)
{
    // A key that the project lacks reads as false, so the section is folded or the category
    // switched off.
    m_pSection->setExpanded(project.value(foldingKey).toBool());
    for (size_t i = 0; i < m_Categories.size(); ++i)
        m_Categories[i] = project.value(keyOf(categories[i])).toBool();
    // Changing the switches doesn't touch the rows by itself.
    filter();
}

void OperatorLibrary::saveFolding(QSettings& file) const
{
    file.setValue(foldingKey, m_pSection->isExpanded());
}

void OperatorLibrary::loadFolding(const QSettings& file)
{
    // Unlike load(), leaves the section as it is if nothing was stored.
    if (file.contains(foldingKey))
        m_pSection->setExpanded(file.value(foldingKey).toBool());
}
