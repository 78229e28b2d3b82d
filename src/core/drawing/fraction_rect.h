#pragma once

// A part of a picture or a label: its four sides as shares of the width and the height, 0..1.
struct FractionRect
{
    float left = 0, top = 0, right = 1, bottom = 1;
    bool operator==(const FractionRect&) const = default;
};
