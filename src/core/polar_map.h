#pragma once

// Turns, twists and zooms a picture about a centre: from an output pixel to the place in the source that it shows.

#include <cmath>

struct PolarMap
{
    float centreX, centreY;
    float angle;     // radians; a quarter turn shows at the right what was below the centre
    float twist = 0; // radians more for every pixel of distance in the source
    float scale = 1; // distance in the source by that in the output

    struct Position
    {
        float x, y;
        // Also false for what is not a number.
        bool isInside(int width, int height) const { return x >= 0 && x < width && y >= 0 && y < height; }
    };

    Position source(float x, float y) const
    {
        const float dx = x - centreX, dy = y - centreY;
        return turned(dx, dy, twist != 0 ? angle + std::sqrt(dx * dx + dy * dy) * scale * twist : angle);
    }
    // The same at an offset from the centre, for twists of another kind.
    Position turned(float dx, float dy, float by) const
    {
        const float sine = std::sin(by), cosine = std::cos(by);
        return {centreX + (dx * cosine - dy * sine) * scale, centreY + (dx * sine + dy * cosine) * scale};
    }
};
