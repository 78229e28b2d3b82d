#pragma once

// Photos and results as pictures for the screen.

#include <cstdint>
#include <QPixmap>

// The box becomes the largest one inside it with the shape of the source; or the size of the source when the box is
// larger in one direction, or when there is none (false).
bool fitSizeToAspect(int& boxWidth, int& boxHeight, int sourceWidth, int sourceHeight);

// With `setBorder`, the frame around pictures takes the colour of this one's border.
QPixmap renderRGB48ToPixmap(const uint16_t* picture, int sourceWidth, int sourceHeight, int width, int height,
                            bool setBorder = false, bool gamma = false);

// What a histogram shows.
struct HistogramSwitches
{
    bool luminance = true, red = true, green = true, blue = true, cumulative = false;
};

// No larger than the picture. Without a size it is as large as that, and the frame around pictures turns grey.
QPixmap renderHistogramPixmap(const uint16_t* picture, int sourceWidth, int sourceHeight, int width, int height,
                              const HistogramSwitches& shown);

QRgb pictureBorderColour();
void setPictureBorderColour(QRgb colour);
