/*
 * Derives shades of the line colour, and a highlight mixed with the background, by splitting a
 * colour into bytes, changing each by a rule and joining them again; a result above 255 would
 * spill into the next channel.
 */
#include "core/drawing/line_colours.h"

#include "core/setting.h"
#include "core/settings.h"

#include <algorithm>

static Setting<unsigned> lineColour = 0x8f8f8f;

template <typename Rule> static unsigned perChannel(unsigned colour, Rule rule)
{
    return rule(colour >> 16 & 255, 16) << 16 | rule(colour >> 8 & 255, 8) << 8 | rule(colour & 255, 0);
}

void MP_UI_SetLineColor(unsigned colour)
{
    lineColour = colour;
}

unsigned MP_UI_GetLineColor(int variant)
{
    return perChannel(lineColour, [=](unsigned c, int) {
        switch (variant) {
        case 0:
            return c / 2;
        case 2:
            return std::min(c * 3 / 2, 255u);
        case 3:
            return std::min(c * 3, 255u);
        default:
            return c;
        }
    });
}

unsigned MP_UI_GetHighlightBlendColor()
{
    const unsigned background = MP_UI_GetBackgroundColor();
    // Over a black background the red 255 gives 70 * 255 / 100 = 178.
    return perChannel(0xff8528,
                      [=](unsigned c, int shift) { return (70 * c + 30 * (background >> shift & 255)) / 100; });
}
