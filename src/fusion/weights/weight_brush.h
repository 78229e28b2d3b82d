#pragma once

// Brushes that change the manual weights of a photo: a signed map in which 0 leaves the calculated weight alone.
// The shape is the one of MP_UI_SetBrushType.

#include <cstdint>
#include <span>

enum BrushType {
    BrushTypeCircle,
    BrushTypeSquareSoft,
    BrushTypeSquareHard,
    BrushTypeRaute, // diamond
    BrushTypeBlock1,
    BrushTypeBlock2,
    BrushTypeDreieck1, // triangle
    BrushTypeDreieck2,
    BrushTypeStab1, // bar
    BrushTypeStab2
};

// Adds one dab with a strength of -1 to 1. Weights stop at -32767 and 32767.
void MP_paintBrushToWeightMap(int width, int height, float cx, float cy, int16_t* map, float radius,
                              float strength);
void MP_clearBrushInWeightMap(int width, int height, float cx, float cy, int16_t* map, float radius);
// Blends the weights under the brush with their surroundings.
void MP_smoothBrushArea(int width, int height, float cx, float cy, int16_t* map, float radius);

struct Dab
{
    float x, y, radius, strength;
};
// Many round dabs at once, whatever the brush of the user is. Their strengths have the same sign: what is saturated
// then stays so, in whichever order they come.
void paintCircles(std::span<const Dab> dabs, int width, int height, int16_t* map);
