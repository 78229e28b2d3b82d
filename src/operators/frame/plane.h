#pragma once

// A picture in separate planes of floats: what neighbourhoods read, so that loops run along contiguous values.

#include "core/colour.h"
#include "core/scratch.h"

#include <array>
#include <bit>

// A value made of floats only (float, Colour, Tone), each float in a plane of its own.
template <typename Value> class Planes
{
public:
    static constexpr int channels = sizeof(Value) / sizeof(float);

    Planes(int width, int height) : m_width(width), m_height(height), m_data(size_t(width) * height * channels) {}

    int width() const { return m_width; }
    int height() const { return m_height; }
    float* row(int y, int channel = 0) const { return m_data.data() + (size_t(channel) * m_height + y) * m_width; }
    Value at(int x, int y) const
    {
        std::array<float, channels> value;
        for (int c = 0; c < channels; ++c)
            value[c] = row(y, c)[x];
        return std::bit_cast<Value>(value);
    }

private:
    int m_width, m_height;
    Scratch<float> m_data;
};

struct Tone
{
    static constexpr int luminancePlane = 3; // after those of the colour

    Colour colour;
    float luminance;
};

using Plane = Planes<float>;
using TonePlane = Planes<Tone>;
