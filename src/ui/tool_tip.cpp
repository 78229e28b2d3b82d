/*
 * Builds rich text from a heading and a paragraph; a text that begins with "tooltip ", in capitals
 * or not, counts as empty.
 */
#include "ui/tool_tip.h"

static QString unlessKey(const QString& text)
{
    return text.startsWith("tooltip ", Qt::CaseInsensitive) ? QString() : text;
}

QString toolTip(const QString& title, const QString& text)
{
    const QString heading = unlessKey(title), rest = unlessKey(text);
    if (heading.isEmpty() && rest.isEmpty())
        return {};
    return "<H4><p>" + heading + "</p></H4><p>" + rest + "</p>";
}
