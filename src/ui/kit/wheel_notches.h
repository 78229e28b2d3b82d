#pragma once

// Counts the turns of a mouse wheel in whole notches. A touchpad or a fine wheel sends many small angles.
class WheelNotches
{
public:
    int after(int angle) // those that this angle completes; upwards is positive
    {
        constexpr int notch = 120;
        const int turned = m_iRest + angle;
        m_iRest = turned % notch;
        return turned / notch;
    }

private:
    int m_iRest = 0;
};
