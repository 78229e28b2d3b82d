#pragma once

// Streaks of light, as Kirlian and Fire draw them: each fades, and turns from its pixel's colour to a tint.

#include "operators/streaks/deposits.h"
#include "operators/streaks/tracing.h"

#include <QString>

using Glow = Deposits<3>;

class GlowingStreak
{
public:
    GlowingStreak(const Fading& fading, Colour colour, Colour tint, float length)
        : m_colour(colour), m_change((tint - colour) / length), m_light(fading.start * Glow::unit),
          m_decay(fading.decay)
    {
    }

    void deposit(int64_t* sums)
    {
        sums[0] += int64_t(m_colour.r * m_light);
        sums[1] += int64_t(m_colour.g * m_light);
        sums[2] += int64_t(m_colour.b * m_light);
        m_light *= m_decay;
        m_colour += m_change;
    }

private:
    Colour m_colour, m_change;
    float m_light, m_decay;
};

// The chosen colour without its brightness
inline Colour tintOf(Colour chosen)
{
    return chosen / std::sqrt(std::max(dot(chosen, chosen), 0.001f));
}

// The glow as a picture of floats. How bright its brightest channel gets follows `strength`, 0..1, squared and
// times `gain`.
inline Scratch<float> normalised(const OperatorCall& call, const Glow& glow, float strength, float gain,
                                 StepTimer& timer)
{
    const float level = gain * strength * strength * (1 + call.previewScale()) + 0.25f;
    const float largest = glow.largest(), factor = largest > 0 ? level / largest : 0;
    Scratch<float> picture = glow.times(factor);
    timer.log("normalize glow - " + QString::number(factor, 'f', 6).toStdString());
    return picture;
}

inline Colour colourOf(const float* pixel)
{
    return {pixel[0], pixel[1], pixel[2]};
}
