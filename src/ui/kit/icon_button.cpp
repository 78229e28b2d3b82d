/*
 * Makes buttons with a theme icon and a tool tip. In iconButton the icon's name is also the object
 * name, by which a style sheet or findChild can reach the button. Without a parent, the caller has
 * to give it one.
 */
#include "ui/kit/icon_button.h"

#include "ui/kit/tool_tip.h"
#include "ui/theme.h"

GUI::CPushButton* iconButton(const char* icon, const QString& tip, bool checkable, int size, QWidget* parent)
{
    auto* const button = new GUI::CPushButton(parent);
    button->setObjectName(icon);
    button->setIcon(themeIcon(icon));
    button->setFixedSize(size, size);
    button->setToolTip(toolTip(tip));
    button->setCheckable(checkable);
    return button;
}

QPushButton* tinyIconButton(const char* icon, const QString& tip, QWidget* parent)
{
    auto* const button = new QPushButton(themeIcon(icon), {}, parent);
    button->setMaximumSize(18, 18);
    button->setToolTip(toolTip(tip));
    return button;
}
