/*
 * Puts the highlight after the template, so that its colour wins where both set the same property
 * with equal selectors.
 */
#include "ui/kit/value_marks.h"

#include "ui/kit/restyling.h"

namespace GUI {

void ColourTag::apply(QWidget* widget, bool differs, const QString& highlight) const
{
    QString style = styleTemplate;
    if (enabled && differs)
        style += QString(highlight).replace("COLOR_TAG", colour.name());
    restyle(widget, style);
}

} // namespace GUI
