/*
 * Shows a chain as a list with check boxes and passes the selected entry to an editor. Row i of
 * the list stands for entry i of the chain, and the methods here keep the two in step. Most edits
 * change the entries first, rebuild the rows with showChain() and then emit edited(), whose
 * argument tells whether the picture changes. Moving goes the other way: the list reorders itself
 * and rowsMoved() lets the entries follow.
 */
#include "postprocessing/dock/active_stack.h"

#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/blend_mode_box.h"
#include "postprocessing/dock/entry_editor.h"
#include "postprocessing/dock/operator_list.h"
#include "postprocessing/pickers/position_picker.h"
#include "ui/kit/context_menu.h"
#include "ui/kit/tool_tip.h"
#include "ui/program_state.h"
#include "ui/shortcut_config.h"
#include "ui/theme.h"
#include "ui/windows/message_box.h"

#include <algorithm>
#include <QGroupBox>
#include <QMouseEvent>
#include <QPainter>
#include <QShortcut>
#include <QSignalBlocker>
#include <QVBoxLayout>

namespace {

// A double click removes an operator. Two quick clicks on its check box, to compare the picture with and without
// it, stay two clicks. While it is empty, the list tells how to fill it.
class StackList : public OperatorList
{
protected:
    void paintEvent(QPaintEvent* event) override
    {
        OperatorList::paintEvent(event);
        if (count() > 0)
            return;
        QPainter painter(viewport());
        painter.setOpacity(0.6);
        painter.drawText(viewport()->rect(), Qt::AlignCenter, ActiveStack::tr("Filter oben doppelt anklicken"));
    }
    void mouseDoubleClickEvent(QMouseEvent* event) override
    {
        const QPoint place = event->position().toPoint();
        QStyleOptionViewItem option;
        initViewItemOption(&option);
        // The style can locate the check box only if it knows the row's rectangle and that there
        // is a check box at all.
        option.rect = visualRect(indexAt(place));
        option.features |= QStyleOptionViewItem::HasCheckIndicator;
        // Qt sends this event in place of the second press. Handled as a plain press, it doesn't
        // lead to itemDoubleClicked, which would remove the entry.
        if (style()->subElementRect(QStyle::SE_ItemViewItemCheckIndicator, &option, this).contains(place))
            mousePressEvent(event);
        else
            OperatorList::mouseDoubleClickEvent(event);
    }
};

} // namespace

ActiveStack::ActiveStack() : DockGroup(Expert), m_pGroupBox(new QGroupBox), m_pList(new StackList)
{
    m_pGroupBox->setMaximumWidth(widest);
    m_pGroupBox->setToolTip(::toolTip(tr("tooltip gewählte Filter groupBox")));
    auto* const rows = new QVBoxLayout(m_pGroupBox);
    rows->setContentsMargins(11, 5, 11, 11);
    rows->addWidget(m_pList);
    m_pList->setAccessibleName(tr("gewählte Filter"));
    layout()->addWidget(m_pGroupBox);

    // The function is asked anew each time, so the editor follows a change of chain or row without
    // holding a pointer into the vector.
    m_pEditor = new EntryEditor(*this, *m_pList, [this] { return EntryPlace{m_pChain, m_pList->currentRow()}; });
    connect(m_pEditor, &EntryEditor::edited, this, [this](bool changesPicture) {
        if (entry(m_pList->currentRow()))
            showRow(m_pList->currentRow()); // its icon tells of blend mode and shapes
        emit edited(changesPicture);
    });
    connect(m_pEditor, &EntryEditor::frameReady, this, &ActiveStack::frameReady);
    connect(m_pEditor, &EntryEditor::editGeometries, this, &ActiveStack::editGeometries);

    m_pList->setDragDropMode(QListWidget::InternalMove);
    connect(m_pList, &OperatorList::menuRequested, this, &ActiveStack::fillMenu);
    connect(m_pList, &QListWidget::currentRowChanged, m_pEditor, &EntryEditor::showPage);
    // Comes for any change of an item, not just its check box; checkBoxChanged() sorts out the
    // others.
    connect(m_pList, &QListWidget::itemChanged, this,
            [this](QListWidgetItem* item) { checkBoxChanged(m_pList->row(item)); });
    connect(m_pList, &QListWidget::itemDoubleClicked, this,
            [this](QListWidgetItem* item) { removeEntry(m_pList->row(item)); });
    auto* const deletes = new QShortcut(programShortcut("FilterList", "deleteSelected"), m_pList);
    // The key works only while the list itself has the focus, and holding it down removes a single
    // entry.
    deletes->setContext(Qt::WidgetShortcut);
    deletes->setAutoRepeat(false);
    connect(deletes, &QShortcut::activated, this, [this] { removeEntry(m_pList->currentRow()); });
    connect(m_pList->model(), &QAbstractItemModel::rowsMoved, this,
            [this](const QModelIndex&, int first, int last, const QModelIndex&, int destination) {
                rowsMoved(first, last, destination);
            });
    // Has to come after the editor exists, because showChain() ends by showing its page.
    showChain(0);
}

// Without a chain this is a shared empty vector, so that callers can count and loop without a
// check. Nothing may be added to it, which is why addEntry() tests the chain first.
std::vector<SPPOperator>& ActiveStack::entries()
{
    static std::vector<SPPOperator> none;
    return m_pChain ? m_pChain->m_vOperators : none;
}

// Callers rely on null for a row without an entry; switchEntries() even ends its loop on it. The
// pointer is valid only until the vector changes.
SPPOperator* ActiveStack::entry(int row)
{
    return EntryPlace{m_pChain, row}.entry();
}

void ActiveStack::setChain(CPostProcessing* chain)
{
    // Setting the same chain again refreshes the list and keeps the selected row; another chain
    // starts at its first.
    const int row = chain == m_pChain ? m_pList->currentRow() : 0;
    m_pChain = chain;
    showChain(row);
}

// --- Edits ---

void ActiveStack::addOperator(const QString& kernel)
{
    addEntry(OperatorCatalogue::instance().defaultEntry(kernel));
}

void ActiveStack::addEntry(SPPOperator entry)
{
    if (!m_pChain)
        return;
    entries().push_back(std::move(entry));
    showChain(int(entries().size()) - 1);
    emit edited(true);
}

void ActiveStack::copyEntry(int row)
{
    if (!entry(row))
        return;
    // A copy of its own is needed, since adding to the vector may move the entry it came from. The
    // duplicate is switched on even if the original is off.
    SPPOperator copy = *entry(row);
    copy.bActive = true;
    addEntry(std::move(copy));
}

void ActiveStack::resetEntry(int row)
{
    if (!entry(row))
        return;
    // Only the parameters go back to their defaults; the entry keeps its place and its check mark.
    entry(row)->vParameters = OperatorCatalogue::instance().defaultEntry(entry(row)->sKernel).vParameters;
    showChain(row);
    emit edited(entry(row)->bActive);
}

void ActiveStack::removeEntry(int row)
{
    if (!entry(row))
        return;
    if (!passesSafetyQuestion(this, tr("Operator entfernen"),
                              tr("Soll der Operator \"%1\" aus der Liste entfernt werden?").arg(entry(row)->sName)))
        return;
    // Read before the entry is gone: removing one that was switched off doesn't change the
    // picture.
    const bool wasActive = entry(row)->bActive;
    const int selected = m_pList->currentRow();
    entries().erase(entries().begin() + row);
    // The selection stays with its entry: with row 3 selected, removing row 1 selects row 2. If
    // the selected row itself goes, the next one takes its number, and showChain() limits it to
    // the last.
    showChain(selected > row ? selected - 1 : selected);
    emit edited(wasActive);
}

void ActiveStack::removeAll()
{
    if (entries().empty() || !passesSafetyQuestion(this, tr("Alle Operatoren entfernen"),
                                                   tr("Sollen alle Operatoren aus der Liste entfernt werden?")))
        return;
    entries().clear();
    showChain(0);
    emit edited(true);
}

// The destination is the row before which the entry lands, counted before the move, so the end of
// the list is the number of rows. The model's signal then brings the entries along through
// rowsMoved().
void ActiveStack::moveEntry(int row, int destination)
{
    m_pList->setCurrentRow(row);
    m_pList->model()->moveRow({}, row, {}, destination);
}

// The user dragged a row, or the menu moved it: the entries follow.
void ActiveStack::rowsMoved(int first, int last, int destination)
{
    const auto begin = entries().begin();
    // With A B C D, moving row 3 to destination 1 rotates to A D B C, and moving row 1 to
    // destination 4 gives A C D B.
    if (destination < first)
        std::rotate(begin + destination, begin + first, begin + last + 1);
    else
        std::rotate(begin + first, begin + last + 1, begin + destination);
    // After a move down the rows above have closed the gap, so the entry lies one before the
    // destination: at 3 in the second case.
    const SPPOperator* const moved = entry(destination < first ? destination : destination - 1);
    emit edited(moved && moved->bActive);
}

// Asks isOn for each row before that row is changed, so the function may return the entry's
// present state. If no entry differs afterwards, there is neither a redraw nor a signal.
void ActiveStack::switchEntries(const std::function<bool(int row)>& isOn)
{
    bool changed = false;
    for (int row = 0; SPPOperator* const entry = this->entry(row); ++row) {
        const bool wasOn = entry->bActive;
        entry->bActive = isOn(row);
        changed |= entry->bActive != wasOn;
    }
    if (!changed)
        return;
    showChain(m_pList->currentRow());
    emit edited(true);
}

void ActiveStack::checkBoxChanged(int row)
{
    const bool isOn = m_pList->item(row)->checkState() == Qt::Checked;
    // Other changes of an item also end up here, and they leave the check box equal to the entry.
    if (!entry(row) || entry(row)->bActive == isOn)
        return;
    entry(row)->bActive = isOn;
    showChain(m_pList->currentRow());
    emit edited(true);
}

// --- What the user sees ---

void ActiveStack::fillMenu(ContextMenu* menu, int row)
{
    const auto add = [&](const char* icon, const QString& text, const std::function<void()>& edit) {
        menu->add(icon, text, edit);
    };
    const int last = int(entries().size()) - 1;
    const auto addAllOn = [&] {
        add("StacklistAllActive", tr("m_pFilterAllActivateAct"),
            [this] { switchEntries([](int) { return true; }); });
    };
    const auto addAllOff = [&] {
        add("StacklistAllInActive", tr("m_pFilterAllDeactivateAct"),
            [this] { switchEntries([](int) { return false; }); });
    };
    // Without an entry at this row the menu offers only what concerns the whole list. The actions
    // hold copies of the row and of turn, so they don't depend on the locals of this function.
    if (const SPPOperator* const entry = this->entry(row)) {
        const auto turn = [=, this](bool on) {
            switchEntries([=, this](int i) { return i == row ? on : this->entry(i)->bActive; });
        };
        if (entry->bActive)
            add("KontextMenuActive", tr("deaktivieren"), [=] { turn(false); });
        else
            add("KontextMenuInactive", tr("aktivieren"), [=] { turn(true); });
        menu->addSeparator();
        addAllOn();
        // Chosen on row 2 of five, this switches rows 0 to 2 on and rows 3 and 4 off.
        add("StacklistUptothis", tr("m_pFilterAllToggleAct"),
            [=, this] { switchEntries([=](int i) { return i <= row; }); });
        add("StacklistOnlythis", tr("m_pFilterAllSingleAct"),
            [=, this] { switchEntries([=](int i) { return i == row; }); });
        addAllOff();
        menu->addSeparator();
        add("KontextMenuDuplicate", tr("kopieren"), [=, this] { copyEntry(row); });
        add("KontextMenuToDefault", tr("zurücksetzen"), [=, this] { resetEntry(row); });
        menu->addSeparator();
        if (row > 0)
            add("KontextMenuTop", tr("zum Listenanfang"), [=, this] { moveEntry(row, 0); });
        if (row < last)
            add("KontextMenuBottom", tr("zum Listenende"), [=, this] { moveEntry(row, last + 1); });
        menu->addSeparator();
        add("KontextMenuDelete", tr("entfernen"), [=, this] { removeEntry(row); });
    } else {
        addAllOn();
        addAllOff();
        menu->addSeparator();
    }
    add("KontextMenuDeleteAll", tr("alle entfernen"), [this] { removeAll(); });
}

// Brings rows, height, title and editor in line with the chain. Existing items are reused, and
// only the difference in number is added or removed.
void ActiveStack::showChain(int selectedRow)
{
    constexpr int maximumLines = 10;
    const int count = int(entries().size());
    {
        // Filling the rows would otherwise look like the user's own changes. As currentRowChanged
        // is silenced too, the editor is told explicitly at the end.
        const QSignalBlocker silence(m_pList);
        while (m_pList->count() > count)
            delete m_pList->takeItem(count);
        while (m_pList->count() < count)
            m_pList->addItem(QString());
        for (int row = 0; row < count; ++row)
            showRow(row);
        // Limits the row to those that exist: 5 of three rows becomes 2. An empty list gives -1,
        // which selects nothing.
        m_pList->setCurrentRow(std::min(std::max(selectedRow, 0), count - 1));
    }
    // The size hint of an empty list is -1, so the minimum also gives that case a height. Three
    // entries at 20 pixels make 4 * 20 + 2 = 82, and from nine entries on the height stays the
    // same.
    const int lineHeight = std::max(17, m_pList->sizeHintForRow(0));
    m_pList->setFixedHeight(std::min(count + 1, maximumLines) * lineHeight + 2); // an empty line at the end
    m_pGroupBox->setTitle(
        tr("gewählte Filter") +
        QStringLiteral(" (%1/%2)").arg(std::ranges::count_if(entries(), &SPPOperator::bActive)).arg(count));
    m_pEditor->showPage();
}

// Needs a chain and an existing row, which the callers make sure of.
void ActiveStack::showRow(int row)
{
    constexpr const char* icons[] = {// by CPostProcessing::BlendState
                                     "Layer_00_normal", "Layer_01_lighten", "Layer_00_normal+selective",
                                     "Layer_01_lighten+selective", "Layer_xx_impossible"};
    // Higher states share the icon of WithoutBlending, which keeps the index within the table.
    const int state = std::min<int>(m_pChain->getOperatorBlendState(row), CPostProcessing::WithoutBlending);
    const SPPOperator& entry = *this->entry(row);
    const auto blend = std::ranges::find(entry.vParameters, BlendParameter, &SPPParameter::eType);
    const QString mode = blend == entry.vParameters.end()
                             ? QString()
                             : tr("Füllmethode") + shownColon() + blendModeName(int(blend->pfValues[0]));
    // Needed even for a single row: setting the text would emit itemChanged while the check box
    // still shows the former state, and checkBoxChanged() would write that state back into the
    // entry.
    const QSignalBlocker silence(m_pList);
    QListWidgetItem* const item = m_pList->item(row);
    OperatorList::setOperator(item, entry.sName, entry.eType);
    item->setCheckState(entry.bActive ? Qt::Checked : Qt::Unchecked);
    item->setIcon(themeIcon(icons[state]));
    item->setToolTip(::toolTip(mode, OperatorList::description(entry.sKernel)));
}
