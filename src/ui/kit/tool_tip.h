#pragma once

#include <QString>

// The program's tool tips: a bold title above an optional text. Both are already translated. A widget has a
// function of the same name, so write setToolTip(::toolTip(...)) there. A key that has no translation yet ("tooltip
// ...") shows nothing.
QString toolTip(const QString& title, const QString& text = {});
