/*
 * Collects the eligible controls in focus order before it links them, because setTabOrder()
 * changes the very chain that the first loop walks.
 */
#include "ui/kit/tab_order.h"

#include <QWidget>
#include <vector>

void continueTabOrder(QWidget& before, const QWidget& group)
{
    std::vector<QWidget*> controls = {&before};
    for (QWidget* next = before.nextInFocusChain(); next != &before; next = next->nextInFocusChain())
        if (group.isAncestorOf(next) && next->focusPolicy() & Qt::TabFocus && !next->focusProxy())
            controls.push_back(next);
    for (size_t i = 1; i < controls.size(); ++i)
        QWidget::setTabOrder(controls[i - 1], controls[i]);
}
