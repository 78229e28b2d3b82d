/*
 * Converts between a point on the colour disc and its RGB colour. MP_UI_wheelToRGB calculates the
 * colour directly; MP_UI_rgbToWheel goes the other way by trying points through it and keeping the
 * one with the smallest squared difference.
 */
#include "core/drawing/colour_wheel.h"

#include <algorithm>
#include <cmath>

void MP_UI_wheelToRGB(float x, float y, float* red, float* green, float* blue)
{
    const float down = (y - 0.5f) * 2, right = (x - 0.5f) * 2;
    // With s as saturation and v as brightness the centre is white and the rim black; halfway up
    // (x 0.5, y 0.25) red is 0.5, green and blue are 0.25.
    const float s = std::sqrt(down * down + right * right), v = 1 - s;
    if (v < 0) {
        *red = *green = *blue = 0;
        return;
    }
    float hue = std::atan2(down, right) * 180 / 3.1415927f + 90;
    if (hue < 0)
        hue += 360;
    else if (hue >= 360)
        hue -= 360;
    const int sector = int(hue / 60);
    const float f = hue / 60 - float(sector);
    const float p = v * (1 - s), q = v * (1 - s * f), t = v * (1 - s * (1 - f));
    const float colours[6][3] = {{v, t, p}, {q, v, p}, {p, v, t}, {p, q, v}, {t, p, v}, {v, p, q}};
    // A tiny negative hue plus 360 can round to 360, which makes sector 6; the limit keeps the
    // index inside the table.
    const float* colour = colours[std::min(sector, 5)];
    *red = colour[0];
    *green = colour[1];
    *blue = colour[2];
}

void MP_UI_rgbToWheel(float red, float green, float blue, float* x, float* y)
{
    // A coarse grid first, then every point around its best one.
    int bestX = 128, bestY = 128;
    float bestError = 1e8f;
    const auto search = [&](int left, int right, int top, int bottom, int step) {
        for (int row = std::max(top, 0); row <= std::min(bottom, 255); row += step)
            for (int column = std::max(left, 0); column <= std::min(right, 255); column += step) {
                float r, g, b;
                MP_UI_wheelToRGB(float(column) / 256, float(row) / 256, &r, &g, &b);
                const float error = (r - red) * (r - red) + (g - green) * (g - green) + (b - blue) * (b - blue);
                // Ties keep the first point found, so black gives 0, 0, a corner outside the disc.
                if (error < bestError) {
                    bestError = error;
                    bestX = column;
                    bestY = row;
                }
            }
    };
    search(0, 255, 0, 255, 4);
    search(bestX - 4, bestX + 4, bestY - 4, bestY + 4, 1);
    *x = float(bestX) / 256;
    *y = float(bestY) / 256;
}
