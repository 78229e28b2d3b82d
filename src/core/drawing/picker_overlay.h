#pragma once

// The small picture in which a user sets a control of an operator by mouse: a point or a line on the photo, a curve
// over the brightnesses of the photo, or a colour on the wheel.

#include <cstdint>

enum PickerShape { NoShape, PositionShape, LineShape, TriangleShape, CurveShape, ColourShape };
enum PositionMarker { CrossMarker, SunMarker, FractalMarker, HorizonMarker };

struct PickerOverlay
{
    PickerShape shape = NoShape;
    // Positions are 0..1 of the width and height. A position has x, y; a line two of them, a triangle three; a
    // curve six, whose y counts upwards; a colour its place on the wheel, then red, green and blue.
    const float* values = nullptr;

    const uint16_t* photo = nullptr; // null: plain background
    int photoWidth = 0, photoHeight = 0;
    uint16_t background = 0x2E00;

    int marker = CrossMarker;  // of a position; any other number leaves the photo bare
    int curveChannel = 0;      // what the curve changes: 1 red, 2 green, 3 blue, else all of them
    bool showDiagonal = false; // the curve that changes nothing
};

// Fills width x height pixels 0xAARRGGBB. MP_ZEROPOINTER: nothing was drawn, for want of memory or of `argb`.
int MP_UI_drawPickerOverlay(const PickerOverlay& overlay, int width, int height, uint32_t* argb);
