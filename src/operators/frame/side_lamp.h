#pragma once

#include "operators/frame/line.h"

#include <algorithm>

// A distant lamp over a textured surface. The middle of its position control puts it straight above.
class SideLamp
{
public:
    explicit SideLamp(Point place) : m_x(place.x - 0.5f), m_y(place.y - 0.5f), m_square(m_x * m_x + m_y * m_y + 1)
    {
    }

    // The cosine between its light and the normal (x, y, z) of the surface; 0 in the shade.
    float on(float x, float y, float z) const
    {
        return std::max(x * m_x + y * m_y + z, 0.0f) / std::sqrt((x * x + y * y + z * z) * m_square);
    }

private:
    float m_x, m_y, m_square;
};
