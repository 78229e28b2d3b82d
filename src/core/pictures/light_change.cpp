/*
 * Solves the weighted least-squares plane from the sums that add() gathers. With positive weights
 * the radius squared, which m_XX and m_YY start from, keeps the divisor above zero.
 */
#include "core/pictures/light_change.h"

LightChange LightComparison::result() const
{
    if (m_Count == 0)
        return {};
    const float x = m_X / m_Count, y = m_Y / m_Count;
    const float xx = m_XX - m_X * x, xy = m_XY - m_X * y, yy = m_YY - m_Y * y;
    const Colour allX = m_AllX - m_All * x, allY = m_AllY - m_All * y;
    LightChange light;
    light.right = (allX * yy - allY * xy) / (xx * yy - xy * xy);
    light.down = (allY * xx - allX * xy) / (xx * yy - xy * xy);
    light.middle = m_All / m_Count - light.right * x - light.down * y;
    return light;
}
