#pragma once

// The buttons that end a window, in its lower right corner.

#include <initializer_list>
#include <QString>

class QHBoxLayout;
class QPushButton;

QPushButton* dialogButton(const QString& text, const QString& toolTip);
QHBoxLayout* buttonRow(std::initializer_list<QPushButton*> buttons);
