#pragma once

#include "ui/kit/push_buttons.h"

// A square button that shows an icon of the theme, and has its name. The tool tip is already translated.
GUI::CPushButton* iconButton(const char* icon, const QString& tip, bool checkable = false, int size = 34,
                             QWidget* parent = nullptr);

// At most 18 pixels wide and high, beside a thumbnail.
QPushButton* tinyIconButton(const char* icon, const QString& tip, QWidget* parent = nullptr);
