#pragma once

#include "ui/kit/tool_tip.h"
#include "ui/kit/value_widgets.h"
#include "ui/theme.h"

// A square button of the RAW window. Its object name is that of its icon.
inline GUI::CPushButton* iconButton(QWidget* parent, const char* icon, int side, const QString& tip)
{
    auto* const button = new GUI::CPushButton(parent);
    button->setObjectName(icon);
    button->setIcon(themeIcon(icon));
    button->setFixedSize(side, side);
    button->setToolTip(toolTip(tip));
    return button;
}
