#pragma once

// Photos and results as pictures for the screen.

#include <cstdint>
#include <QPixmap>

// The box becomes the largest one inside it with the shape of the source; or the size of the source when the box is
// larger in one direction, or when there is none (false).
bool fitSizeToAspect(int& boxWidth, int& boxHeight, int sourceWidth, int sourceHeight);

// With `setBorder`, the frame around pictures takes the colour of this one's border.
QPixmap renderRGB48ToPixmap(const uint16_t* picture, int sourceWidth, int sourceHeight, int width, int height,
                            bool setBorder = false);

QRgb pictureBorderColour();
