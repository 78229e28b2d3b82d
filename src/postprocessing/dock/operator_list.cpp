/*
 * A list of operators with tinted rows that reports Enter and requests for a menu as signals with
 * a row number. It knows neither what the rows mean nor what a menu should contain; the receivers
 * decide that. Row numbers count hidden rows too, so they can serve as an index into the owner's
 * data.
 */
#include "postprocessing/dock/operator_list.h"

#include "postprocessing/chain/operator_catalogue.h"
#include "ui/kit/context_menu.h"
#include "ui/kit/press_keys.h"
#include "ui/main_window_interface.h"

#include <QAccessible>
#include <QCoreApplication>
#include <QPainter>
#include <QScrollBar>
#include <QStyledItemDelegate>

namespace {

// The style sheet's rule for rows leaves out the colour that a row has of its own.
class ColouredRows : public QStyledItemDelegate
{
public:
    using QStyledItemDelegate::QStyledItemDelegate;

    void paint(QPainter* painter, const QStyleOptionViewItem& option, const QModelIndex& index) const override
    {
        // Painted first, so that text, icon and selection lie on top of the tint.
        painter->fillRect(option.rect, index.data(Qt::BackgroundRole).value<QBrush>());
        QStyledItemDelegate::paint(painter, option, index);
    }
};

} // namespace

OperatorList::OperatorList()
{
    setItemDelegate(new ColouredRows(this));
    setIconSize({16, 16});
    setFixedWidth(230);
    setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    // Keeps a right click on the scroll bar from opening the bar's own menu or that of the list.
    verticalScrollBar()->setContextMenuPolicy(Qt::PreventContextMenu);
    setContextMenuPolicy(Qt::CustomContextMenu);
    connect(this, &QWidget::customContextMenuRequested, this, [this](const QPoint& place) {
        auto* const menu = new ContextMenu(this);
        // The receiver fills the menu during this call, before it pops up. The row is -1 if there
        // is no entry at that place.
        emit menuRequested(menu, row(itemAt(place)));
        menu->popup(viewport()->mapToGlobal(place));
    });
    connect(this, &QListWidget::itemClicked, this, [] {
        if (g_pMainWindow)
            g_pMainWindow->highlightPostProcessingDockWidget();
    });
}

// Qt makes the first row the one that Enter takes, but doesn't show that.
void OperatorList::focusInEvent(QFocusEvent* event)
{
    QListWidget::focusInEvent(event);
    if (currentItem() && event->reason() != Qt::MouseFocusReason)
        currentItem()->setSelected(true);
}

void OperatorList::keyPressEvent(QKeyEvent* event)
{
    // Enter isn't passed on even when it has no effect, as on a hidden row. Holding the key down
    // chooses an entry once, not repeatedly.
    if (!isEnter(*event))
        QListWidget::keyPressEvent(event);
    else if (currentItem() && !currentItem()->isHidden() && !event->isAutoRepeat())
        emit enterPressed(currentRow());
}

// Qt would tell a screen reader how many shown rows lie above this one, but ask for it among all rows.
void OperatorList::currentChanged(const QModelIndex& current, const QModelIndex& former)
{
    // Deliberately skips QListView's own version, which would send the event with the other row
    // number.
    QAbstractItemView::currentChanged(current, former);
    if (!current.isValid() || !hasFocus())
        return;
    QAccessibleEvent event(this, QAccessible::Focus);
    event.setChild(current.row());
    QAccessible::updateAccessibility(&event);
}

void OperatorList::setOperator(QListWidgetItem* item, const QString& name, int type)
{
    // Indexed by type, so the order must match the operator types, with the grey at the end for
    // UnknownOperatorType. The type must lie within that range.
    static constexpr QRgb colours[UnknownOperatorType + 1] = {0xff7f39, 0xf8ff39, 0x76ff39, 0x39ffd3,
                                                              0x3963ff, 0xbb39ff, 0xff39b2, 0x808080};
    constexpr int opacity = 28;
    QColor colour(colours[type]);
    // The table has no alpha, so it is set here; 28 of 255 is about 11 % and leaves the text
    // readable.
    colour.setAlpha(opacity);
    item->setText(name);
    item->setBackground(colour);
}

QString OperatorList::description(const QString& kernel)
{
    // If there is no translation, the key itself comes back, such as "tooltip X" for a kernel X.
    return QCoreApplication::translate("PPOperators.xml", ("tooltip " + kernel).toUtf8().constData());
}
