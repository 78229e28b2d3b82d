#pragma once

// A particle that moves over the picture in steps, while what it passes pulls at it.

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
};

// From (x, y) with the first step (dx, dy), for so many steps or until the picture ends. visit(x, y, step) sees
// each pixel and may change the next step.
template <typename Positions, typename Visit>
void trace(const OperatorCall& call, float x, float y, float dx, float dy, int steps, const Visit& visit)
{
    const unsigned width = unsigned(call.width), height = unsigned(call.height);
    Step<Positions> at{Positions::of(x), Positions::of(y)}, step{Positions::of(dx), Positions::of(dy)};
    for (; steps > 0; --steps, at.x += step.x, at.y += step.y) {
        const int column = Positions::pixel(at.x), row = Positions::pixel(at.y);
        if (unsigned(column) >= width || unsigned(row) >= height)
            return;
        visit(column, row, step);
    }
}

template <typename Positions> void operator+=(Step<Positions>& step, Step<Positions> pull)
{
    step.x += pull.x;
    step.y += pull.y;
}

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
