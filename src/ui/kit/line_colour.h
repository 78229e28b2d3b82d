#pragma once

#include "core/drawing/line_colours.h"

#include <QColor>

enum LineShade { DarkLine, UsualLine, BrightLine };

// The colour in which the image core draws lines in the current style, for those that a widget adds.
inline QColor lineColour(LineShade shade = UsualLine)
{
    return QColor::fromRgb(MP_UI_GetLineColor(shade));
}
