#pragma once

// Small words for pixel rules, beyond those of core/colour.h.

#include "core/whole_luminance.h"

inline float square(float x)
{
    return x * x;
}
inline float largest(Colour c)
{
    return std::max(c.r, std::max(c.g, c.b));
}

// Where a colour is mixed, a number stands for that grey.
inline Colour mix(Colour from, float grey, float share)
{
    return mix(from, Colour{grey, grey, grey}, share);
}
inline Colour mix(float grey, Colour to, float share)
{
    return mix(Colour{grey, grey, grey}, to, share);
}

// ---- Pixels as a picture stores them

inline Channels channelsOf(const uint16_t* pixel)
{
    return {pixel[0], pixel[1], pixel[2]};
}
inline void store(Channels c, uint16_t* pixel)
{
    pixel[0] = uint16_t(c.r);
    pixel[1] = uint16_t(c.g);
    pixel[2] = uint16_t(c.b);
}
inline void store(Colour c, uint16_t* pixel)
{
    store(Channels{toChannel(c.r), toChannel(c.g), toChannel(c.b)}, pixel);
}

// A luminance that asks for no weights: green counts double.
inline int roughLuminance(Channels c)
{
    return (c.r + 2 * c.g + c.b) >> 2;
}
inline int roughLuminance(const uint16_t* pixel)
{
    return roughLuminance(channelsOf(pixel));
}
