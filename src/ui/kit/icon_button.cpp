#include "ui/kit/icon_button.h"

#include "ui/kit/tool_tip.h"
#include "ui/theme.h"

#include <QPushButton>

QPushButton* iconButton(const char* icon, const QString& tip, bool checkable, int size)
{
    auto* const button = new QPushButton(themeIcon(icon), {});
    button->setFixedSize(size, size);
    button->setToolTip(toolTip(tip));
    button->setCheckable(checkable);
    return button;
}
