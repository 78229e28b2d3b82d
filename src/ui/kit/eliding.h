#pragma once

// Texts that are too long lose their middle.

#include <QString>

class QFont;

// The first and last characters, n in all, with the separator between them.
QString middleElide(const QString& text, const QString& separator, int n);
QString elideTextToWidth(const QString& text, const QString& separator, const QFont& font, int maxWidth);
