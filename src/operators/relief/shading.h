#pragma once

// The luminance as the height of a surface, under a lamp: what faces the lamp shines.

#include "operators/frame/slope.h"

class Lamp
{
public:
    // The position control moves it by `reach` from one side to the other, at this height above the picture.
    Lamp(Point position, float reach, float height)
        : m_x((position.x - 0.5f) * reach), m_y((position.y - 0.5f) * reach), m_z(height),
          m_distance(std::sqrt(m_x * m_x + m_y * m_y + m_z * m_z))
    {
    }

    float distance() const { return m_distance; }
    // The cosine between the lamp and a surface whose normal is (x, y, z)
    float facing(float x, float y, float z = 1) const
    {
        return (x * m_x + y * m_y + z * m_z) / (std::sqrt(x * x + y * y + z * z) * m_distance);
    }

private:
    float m_x, m_y, m_z, m_distance;
};

// What a slope does to the brightness of a pixel.
class Shading
{
public:
    // `depth` exaggerates the slopes. The higher the gloss, the narrower and the brighter are the highlights.
    Shading(const Lamp& lamp, float depth, float gloss)
        : m_lamp(lamp), m_depth(depth),
          m_shine(tableOf([](double x, float k) { return std::pow(x, double(k)) * (k * 0.5 + 1); }, gloss))
    {
    }

    float operator()(Slope s) const
    {
        return m_shine(std::fabs(m_lamp.facing(s.across * m_depth, s.down * m_depth)));
    }

private:
    Lamp m_lamp;
    float m_depth;
    Table m_shine;
};

// The main pass over a relief of these heights: rule(Pixel, Slope) gives the new colour.
template <typename Rule>
int perReliefPixel(const OperatorCall& call, const Plane& heights, int radius, SlopeWeight weight, const Rule& rule)
{
    const Slopes slopes(slopeWindow(call, radius, true), weight, heights);
    return perSlopePixel(call, slopes, SlopeCentre::Luminance, rule);
}
