#pragma once

#include <cmath>

struct Point
{
    float x, y; // share of width and height
};

// The endless line through two points of a picture.
class Line
{
public:
    Line(Point from, Point to, int width, int height)
        : from(from), to(to), m_width(float(width)), m_height(float(height)), m_along{to.x - from.x, to.y - from.y}
    {
        const float squared = m_along.x * m_along.x + m_along.y * m_along.y;
        m_inverseSquare = squared > 1e-30f ? 1 / squared : 0;
    }

    // Of a pixel, in shares of width and height. Where the two points are one, the distance from it.
    float distance(int x, int y) const
    {
        const float dx = float(x) / m_width - from.x, dy = float(y) / m_height - from.y;
        const float foot = (dx * m_along.x + dy * m_along.y) * m_inverseSquare;
        const float asideX = dx - foot * m_along.x, asideY = dy - foot * m_along.y;
        return std::sqrt(asideX * asideX + asideY * asideY);
    }

    Point from, to;

private:
    float m_width, m_height;
    Point m_along;
    float m_inverseSquare;
};
