/*
 * Sets up a one-line search input whose style sheet is built from the theme's codes, once for rest
 * and once for hovering.
 */
#include "postprocessing/dock/search_field.h"

#include "ui/theme.h"

SearchField::SearchField()
{
    setTextMargins(20, 1, 5, 1); // beside the glass
    setMaxLength(100);
    setContextMenuPolicy(Qt::NoContextMenu);
    followTheme(this, [this] { followStyle(); });
}

void SearchField::followStyle()
{
    // %1 changes the border colour, %2 and %3 the upper and lower end of the gradient. Hovering
    // raises them from nothing, 5 and 4 to +1, 6 and 5.
    const QString look = "border: 1px solid #STYLE_BORDERCOLOR%1; border-radius: STYLE_BORDERRADIUS-3; "
                         "background: qlineargradient(x1: 0, y1: 0, x2: 0, y2: 1, stop:0 #STYLE_BACKGROUND+%2, "
                         "stop:1 #STYLE_BACKGROUND+%3); background-image: url(:/FilterSearch.png); "
                         "background-repeat: no-repeat; background-position: left center; "
                         "color: #STYLE_TEXTCOLOR; font-weight: bold;";
    setStyleSheet(applyStyleCode("QLineEdit { " + look.arg("", "5", "4") + " } QLineEdit::hover { " +
                                 look.arg("+1", "6", "5") + " }"));
}
