#pragma once

// A plane that is made to be blurred strongly: the soft light that falls on a picture. 15 bits are enough for it.

#include "operators/frame/operator_call.h"

class SoftPlane
{
public:
    // fill(y, row) writes the values of a row, -32767..32767.
    template <typename Fill>
    SoftPlane(int width, int height, const Fill& fill)
        : m_width(width), m_height(height), m_values(size_t(width) * height)
    {
        forEachRow(width, height, [&](int y) { fill(y, &m_values[size_t(y) * width]); });
    }

    // The radius is that of all passes together. In a panorama the plane may go on beyond its edges.
    void blur(int radius, int passes, bool wraps);
    // In two passes, over this share of the longer side
    void blurOver(float share, bool wraps)
    {
        blur(2 * int(float(std::max(m_width, m_height)) * share * 0.5f), 2, wraps);
    }

    float operator()(int x, int y) const { return float(m_values[size_t(y) * m_width + x]) * (1 / 32767.0f); }

private:
    int m_width, m_height;
    Scratch<int16_t> m_values;
};

// What multiplies a value under soft light, as in the blend mode "overlay". Strength 0 changes nothing.
inline float overlayGain(float value, float soft, float strength)
{
    const float overlaid = value < 0.5f ? 2 * value * soft : 1 - 2 * (1 - value) * (1 - soft);
    return std::max(mix(1, overlaid / (value + 0.001f), strength), 0.0f);
}
