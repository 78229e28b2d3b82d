#pragma once

#include "operators/frame/operator_call.h"

// The distance of a pixel from the centre: in shares of the shorter side, or the more the aspect rises, of each
// side.
class Distance
{
public:
    Distance(const OperatorCall& call, Point centre, float aspect = 0)
        : m_centre(centre), m_width(float(call.width)), m_height(float(call.height)),
          m_stretchX(mix(m_width / std::min(m_width, m_height), 1, aspect)),
          m_stretchY(mix(m_height / std::min(m_width, m_height), 1, aspect))
    {
    }
    float squared(int x, int y) const
    {
        const float dx = (float(x) / m_width - m_centre.x) * m_stretchX;
        const float dy = (float(y) / m_height - m_centre.y) * m_stretchY;
        return dx * dx + dy * dy;
    }

private:
    Point m_centre;
    float m_width, m_height, m_stretchX, m_stretchY;
};
