/*
 * Builds rich text from the lines that have something to show; untranslated keys turn empty and
 * are removed, so a missing title leaves no blank line.
 */
#include "ui/kit/tool_tip.h"

#include <QStringList>

static QString unlessKey(const QString& text)
{
    return text.startsWith("tooltip ", Qt::CaseInsensitive) ? QString() : text;
}

QString toolTip(const QString& title, const QString& text)
{
    QStringList lines = {unlessKey(title), unlessKey(text)};
    if (!lines[0].isEmpty())
        lines[0] = "<b>" + lines[0] + "</b>";
    lines.removeAll({});
    return lines.isEmpty() ? QString() : "<qt>" + lines.join("<br>") + "</qt>"; // plain text would be one long line
}
