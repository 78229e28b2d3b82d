#pragma once

#include <QString>

// The program's tool tips: a bold title above an optional text. Both are already translated.
QString toolTip(const QString& title, const QString& text = {});
