#include "ui/tool_tip.h"

QString toolTip(const QString& title, const QString& text)
{
    return "<H4><p>" + title + "</p></H4><p>" + text + "</p>";
}
