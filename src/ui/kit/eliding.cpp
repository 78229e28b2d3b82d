/*
 * Shortens a text in its middle, to a number of characters or to a width.
 */
#include "ui/kit/eliding.h"

#include <QFontMetrics>

QString middleElide(const QString& text, const QString& separator, int n)
{
    if (n >= text.size())
        return text;
    // For n = 5 the first 2 and the last 3 remain; the separator isn't counted.
    return n > 1 ? text.left(n / 2) + separator + text.right(n - n / 2) : QString();
}

QString elideTextToWidth(const QString& text, const QString& separator, const QFont& font, int maxWidth)
{
    const QFontMetrics metrics(font);
    const int available = maxWidth - 2 * metrics.averageCharWidth();
    // Starts with the whole text and gives up one character at a time.
    for (int n = available > 0 ? int(text.size()) : 0; n > 1; --n)
        if (const QString candidate = middleElide(text, separator, n);
            metrics.horizontalAdvance(candidate) <= available)
            return candidate;
    return {};
}
