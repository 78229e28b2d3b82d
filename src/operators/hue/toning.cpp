// Maps the tones of the picture to others.

#include "operators/frame/operator_call.h"

OPERATOR(Negative, .geometry = 1)
{
    return call.perPixel([](Pixel p) { return 1 - p.colour; });
}

// The luminance tinted with one tone. The curve says how far a pixel of each luminance goes there.
OPERATOR(Sepia, .curve = 0, .geometry = 3)
{
    const Table mask = call.curve(0);
    const Colour tone = call.colour(1);
    const Colour tint = tone - sum(tone) / 3 + 1;
    return call.perPixel([=](Pixel p) { return mix(p.colour, tint * p.luminance, mask(p.luminance)); });
}
