#pragma once

#include "core/params.h"

// Where a picture's pixels come from when a photo is zoomed, turned and shifted onto the master: positions are
// taken from the centre of the picture, so that zoom and turn leave the shift alone.
struct Placement
{
    struct Point
    {
        double x, y;
    };

    int w = 0, h = 0;
    double zoom = 1, turn = 0; // turn in radians, clockwise
    double x = 0, y = 0;       // what the picture's centre shows, relative to the photo's centre

    static Placement zoomed(int w, int h, double zoom, double centreX, double centreY);
    static Placement turned(int w, int h, double radians, double centreX, double centreY);

    Point source(double px, double py) const;
    Placement after(const Placement& first) const; // this one's source of the first one's source
};

// Draws the photo as placed. `interpolation` above 0 looks between the pixels as the zoom table says, else the
// nearest pixel is taken. Pixels beyond the photo's edge keep the value that the photo has there.
void drawPlaced(const Placement& placement, const uint16_t* photo, int interpolation, uint16_t* picture);

// The part of the picture that a moved photo covers.
struct CoveredPart
{
    int left, top, right, bottom;
    bool operator==(const CoveredPart&) const = default;
};

// The largest rectangle around the middle in which the placed photo covers each pixel.
CoveredPart coveredPart(const Placement& placement);
