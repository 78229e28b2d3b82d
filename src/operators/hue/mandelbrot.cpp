#include "operators/frame/operator_call.h"

// How many steps of z = z^2 + c it takes until |z| reaches 2; `most` for points that never get there. Many of those
// are found early, since they return to a point where they have been.
static int stepsToEscape(double cx, double cy, int most)
{
    constexpr double same = 1e-8;
    double x = 0, y = 0, seenX = 1, seenY = 1;
    int sinceSeen = 0, patience = 1;
    for (int step = 0; step < most; ++step) {
        if (x * x + y * y >= 4)
            return step;
        const double next = x * x - y * y + cx;
        y = 2 * x * y + cy;
        x = next;
        if (std::fabs(x - seenX) < same && std::fabs(y - seenY) < same)
            return most;
        if (++sinceSeen == patience) {
            sinceSeen = 0;
            ++patience;
            seenX = x;
            seenY = y;
        }
    }
    return most;
}

// The Mandelbrot set in place of the picture. The colour fades to black and back every 512 steps.
OPERATOR(Mandelbrot, .geometry = 6, .wholeImage = true)
{
    const int most = std::clamp(int(9984 * call.slider(0) + 16), 16, 10000);
    const double zoom = std::max((9900 * call.slider(1) + 100) / 100, 1.0f), offset = 2 * call.slider(2);
    const double halfWidth = 1.65 / zoom, halfHeight = 1.3 / zoom;
    const double left = 3.3 * call.position(3).x - 2.3 - halfWidth,
                 top = 2.6 * call.position(3).y - 1.3 - halfHeight;
    const double columnWidth = 2 * halfWidth / call.width, rowHeight = 2 * halfHeight / call.height;
    const Colour colour = call.colour(4) + 0.001f;
    const Colour full = colour / largest(colour);
    return call.perPixel([=](Pixel p) {
        const double y = top + p.y * rowHeight; // the real axis is met exactly
        const int steps = stepsToEscape(left + p.x * columnWidth, std::fabs(y) < rowHeight / 2 ? 0 : y, most);
        const double wave = std::fmod(steps / 256.0 + offset, 2);
        return steps < most ? full * float(std::fabs(1 - wave)) : Colour{0, 0, 0};
    });
}
