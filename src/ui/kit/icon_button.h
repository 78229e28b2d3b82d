#pragma once

#include <QString>

class QPushButton;

// A square button that shows an icon of the theme. The tool tip is already translated.
QPushButton* iconButton(const char* icon, const QString& tip, bool checkable = false, int size = 34);
