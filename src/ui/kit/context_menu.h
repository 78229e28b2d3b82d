#pragma once

#include <functional>
#include <QMenu>

// The menu of the right button. It deletes itself when it closes, and only then its entry acts: whoever calculates
// or asks handles events, which would delete the menu while it still handles the click.
class ContextMenu : public QMenu
{
public:
    explicit ContextMenu(QWidget* owner);

    QAction* add(const QString& icon, const QString& text, const std::function<void()>& act);
};
