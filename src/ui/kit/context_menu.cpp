/*
 * Builds a menu whose entries act through queued calls, with the owner as receiver: if it is
 * deleted first, the action is dropped.
 */
#include "ui/kit/context_menu.h"

#include "ui/theme.h"

ContextMenu::ContextMenu(QWidget* owner) : QMenu(owner)
{
    setAttribute(Qt::WA_DeleteOnClose);
}

QAction* ContextMenu::add(const QString& icon, const QString& text, const std::function<void()>& act)
{
    QAction* const entry = addAction(themeIcon(icon), text);
    connect(entry, &QAction::triggered, parentWidget(), act, Qt::QueuedConnection);
    return entry;
}
