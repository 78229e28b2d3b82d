#pragma once

// Particles that move over the picture in steps, while what they pass pulls at them.

#include "operators/streaks/gradient_field.h"

// Positions as whole numbers with 15 bits after the point. They are made with a scale one short of that, so a
// streak that starts on a whole pixel begins one to the left and above.
struct FixedPositions
{
    using Length = int32_t;
    static Length of(double pixels) { return Length(pixels * 32767); }
    static Length pull(float pixels) { return 2 + of(pixels); }
    static int pixel(Length position) { return position >> 15; }
};

struct FloatPositions
{
    using Length = float;
    static Length of(double pixels) { return float(pixels); }
    static Length pull(float pixels) { return pixels; }
    static int pixel(Length position) { return int(position); }
};

// Calls work(FixedPositions{}), or for pictures too long for those work(FloatPositions{}).
template <typename Work> auto withPositions(const OperatorCall& call, const Work& work)
{
    return call.width < 32767 && call.height < 32767 ? work(FixedPositions{}) : work(FloatPositions{});
}

template <typename Positions> struct Step
{
    typename Positions::Length x, y;

    void operator+=(Step other)
    {
        x += other.x;
        y += other.y;
    }
};

// Particles that start side by side go their ways together, a step at a time: they pass the same memory, and while
// one waits for what pulls at it, the others get on. Each carries a load of the operator's own.
template <typename Positions, typename Load> class Swarm
{
public:
    explicit Swarm(const OperatorCall& call) : m_width(unsigned(call.width)), m_height(unsigned(call.height)) {}

    // From (x, y) with the first step (dx, dy), for so many steps or until the picture ends.
    void add(float x, float y, float dx, float dy, int steps, const Load& load)
    {
        m_particles.push_back(
            {{Positions::of(x), Positions::of(y)}, {Positions::of(dx), Positions::of(dy)}, steps, load});
    }

    // visit(load, x, y, step) sees each pixel on each way, and may change the next step.
    template <typename Visit> void trace(const Visit& visit)
    {
        const unsigned width = m_width, height = m_height;
        Particle *const first = m_particles.data(), *end = first + m_particles.size();
        while (end > first)
            for (Particle* particle = first; particle < end;) {
                const int x = Positions::pixel(particle->at.x), y = Positions::pixel(particle->at.y);
                if (unsigned(x) >= width || unsigned(y) >= height || --particle->steps < 0) [[unlikely]] {
                    *particle = *--end;
                    continue;
                }
                visit(particle->load, x, y, particle->step);
                particle->at += particle->step;
                ++particle;
            }
    }

private:
    struct Particle
    {
        Step<Positions> at, step;
        int steps;
        Load load;
    };
    unsigned m_width, m_height;
    std::vector<Particle> m_particles;
};

// What a gradient channel pulls by at this cohesion, in pixels for each step
inline float pullOf(uint16_t channel, float cohesion)
{
    return float(channel - Gradient::level) * cohesion / 65535;
}

// The pulls of all pixels; `lift` pulls upwards.
template <typename Positions>
Field<Step<Positions>> pullField(const OperatorCall& call, const Field<Gradient>& gradient, float across,
                                 float down, float lift = 0)
{
    return {call, [&](int x, int y) {
                return Step<Positions>{Positions::pull(pullOf(gradient(x, y).across, across)),
                                       Positions::pull(pullOf(gradient(x, y).down, down) - lift)};
            }};
}

// How a streak dies away.
struct Fading
{
    // `length` and `strength` are 0..1. It ends when next to nothing is left, but after `most` steps at the latest.
    Fading(const OperatorCall& call, float length, float strength, int most)
        : start(0.001f + 0.006f * 2 * strength / streakScale(call)),
          decay(0.989f + 0.01f * std::sqrt(length) * streakScale(call))
    {
        for (float left = start; left >= 0.0001f && steps < most; left *= decay)
            ++steps;
    }

    // The length of a streak whose start pixel asks for `wanted` steps; below 1 there is none.
    float length(float wanted) const { return std::min(wanted, float(steps)); }

    float start, decay;
    int steps = 0;
};

// Streaks grow with this measure of the picture's size.
inline float streakSize(const OperatorCall& call)
{
    return std::sqrt(std::sqrt(float(call.width) * float(call.height)));
}
