#pragma once

// What operators do with hues.

#include "core/hsv.h"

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

// The same, where black counts as a grey
inline Colour hueOf(Colour c)
{
    return direction(c + 0.001f);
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
