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

// `turns` around the circle, and more or less saturation (-1..1). A grey counts as a very pale red, so that a white
// light can get a colour.
inline Colour recoloured(Colour c, float turns, float saturation)
{
    const Hsv own = hsvOf(c);
    const float before = own.saturation > 0 ? own.saturation : 0.001f / std::max(own.value, 1e-6f);
    return colourOf(Hsv{wrapHue(own.hue + 6 * turns), std::min(std::max(before + saturation, 0.001f), 1.0f),
                        clamp01(own.value)});
}

// The same for a light: where saturation is added, its bright parts keep their own.
inline Colour shiftedColour(Colour c, float turns, float saturation)
{
    return mix(recoloured(c, turns, saturation), c, saturation > 0 ? sum(c) * 0.33333f : 0);
}

// A colour without its brightness: the direction in which it lies from black. Black itself has none.
inline Colour direction(Colour c)
{
    return c / std::sqrt(dot(c, c));
}

// One value for each of the six hues.
struct HueValues
{
    float red, yellow, green, cyan, blue, violet;

    // That of the nearest hue, or with even changes from one to the next.
    float nearest(float hue) const
    {
        return weighted(hue, [](float distance) { return distance < 0.5f ? 1.0f : 0.0f; });
    }
    float between(float hue) const
    {
        return weighted(hue, [](float distance) { return distance < 1 ? 1 - distance : 0.0f; });
    }

private:
    template <typename Weight> float weighted(float hue, const Weight& weight) const
    {
        return red * weight(std::min(hue, 6 - hue)) + yellow * weight(std::fabs(hue - 1)) +
               green * weight(std::fabs(hue - 2)) + cyan * weight(std::fabs(hue - 3)) +
               blue * weight(std::fabs(hue - 4)) + violet * weight(std::fabs(hue - 5));
    }
};
