/*
 * Keeps a frame's border in the theme's colour: a visible frame follows a theme change at once, a
 * hidden one when it is next shown.
 */
#include "ui/kit/section_frame.h"

#include "ui/kit/restyling.h"
#include "ui/theme.h"

namespace GUI {

CSectionFrame::CSectionFrame(QWidget* parent) : QFrame(parent)
{
    setFrameStyle(QFrame::StyledPanel | QFrame::Sunken);
    // The style sheet selects by this name, which keeps the border off differently named children.
    setObjectName("Frame");
    connect(&Theme::instance(), &Theme::changed, this, [this] {
        if (isVisible())
            followStyle();
    });
}

void CSectionFrame::showEvent(QShowEvent* event)
{
    followStyle();
    QFrame::showEvent(event);
}

void CSectionFrame::followStyle()
{
    restyle(this, applyStyleCode("#Frame { border: 1px solid; border-color: #STYLE_MAINCOLOR-2; }"));
}

} // namespace GUI
