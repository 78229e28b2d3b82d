#pragma once

#include "core/colour.h"

// A source is chosen in one look, and other looks light the two places differently. So a copied piece takes on the
// light of its new surroundings: this is by how much it differs there, in the middle, and with each pixel to the
// right and downwards.
struct LightChange
{
    Colour middle{}, right{}, down{};
    Colour at(float dx, float dy) const { return middle + right * dx + down * dy; }
};

// Finds it: the plane that lies closest to the differences between the pixels around the two places.
class LightComparison
{
public:
    explicit LightComparison(float radius) : m_XX(radius * radius), m_YY(m_XX) {} // a few pixels don't tell a slope

    void add(float dx, float dy, Colour difference, float weight = 1)
    {
        m_Count += weight, m_X += weight * dx, m_Y += weight * dy;
        m_XX += weight * dx * dx, m_XY += weight * dx * dy, m_YY += weight * dy * dy;
        m_All += difference * weight, m_AllX += difference * (weight * dx), m_AllY += difference * (weight * dy);
    }
    LightChange result() const;

private:
    float m_Count = 0, m_X = 0, m_Y = 0, m_XX, m_XY = 0, m_YY;
    Colour m_All{}, m_AllX{}, m_AllY{};
};
