#pragma once

// Colours by hue, saturation and value. Without branches, so that loops over pixels become vectors.

#include "core/colour.h"

struct Hsv
{
    float hue;        // 0..6 around the circle: red 0, yellow 1, green 2, cyan 3, blue 4, violet 5
    float saturation; // 0 for greys, which have no hue
    float value;      // the largest channel
};

inline Hsv hsvOf(Colour c)
{
    const float value = std::max(c.r, std::max(c.g, c.b));
    const float spread = value - std::min(c.r, std::min(c.g, c.b));
    const float scale = spread > 0 ? 1 / spread : 0;
    const float hue = value == c.r   ? (c.g - c.b) * scale
                      : value == c.g ? 2 + (c.b - c.r) * scale
                                     : 4 + (c.r - c.g) * scale;
    return {hue < 0 ? hue + 6 : hue, spread / (value > 0 ? value : 1), value};
}

inline Colour colourOf(Hsv c)
{
    // Each channel is full for a third of the circle around its own hue, and takes a sixth to come and go.
    const Colour pure = clamp01({std::fabs(c.hue - 3) - 1, 2 - std::fabs(c.hue - 2), 2 - std::fabs(c.hue - 4)});
    return (1 - (1 - pure) * c.saturation) * c.value;
}

// Any hue back onto the circle.
inline float wrapHue(float hue)
{
    return hue - 6 * std::floor(hue * (1 / 6.0f));
}

// The saturation of a colour after a change: greys stay grey, and all others keep a trace of their hue.
inline float changedSaturation(float before, float after)
{
    return before > 0 ? std::clamp(after, 0.001f, 1.0f) : 0;
}
