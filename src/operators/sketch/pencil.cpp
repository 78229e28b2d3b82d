/*
 * The mean contrast between a pixel and its window becomes the pressure of a line, which is mixed
 * over white. Both operators share this path and differ just in the lead: black, or the pixel's
 * own colour.
 */
#include "operators/frame/operator_call.h"

// Lines on white paper wherever a pixel differs from those around it. lead(colour) is what they are drawn with.
template <typename Lead> static int drawLines(const OperatorCall& call, const Lead& lead)
{
    struct Neighbours
    {
        float contrast, count;
    };
    const Table contrast = powerTable(1 - (call.slider(0) * 0.16f + 0.74f) + 0.001f);
    const Table pressure = powerTable((1 - call.slider(1)) * 0.5f + 0.4f), mask = call.curve(2);
    return call.perPixel(
        call.window(std::max(call.scaledRadius(25), 2), Window::flat, Window::everyPixel), call.luminancePlane(),
        [=](Neighbours& n, float centre, float neighbour, Offset) {
            n.contrast += contrast(std::fabs(centre - neighbour));
            n.count += 1;
        },
        [=](Pixel p, Neighbours n) {
            // Stretches mean contrast from 0.4..1 to 0..1, so 0.7 gives about 0.5 before the
            // pressure curve.
            const float line = pressure((n.contrast / n.count - 0.4f) * 1.66666f);
            // The curve, read at the pixel's luminance, decides how far the drawing replaces the
            // photo.
            return clamp01(mix(p.colour, mix(1, lead(p.colour), line), mask(p.luminance)));
        });
}

OPERATOR(PencilPaint, .radius = ofPicture(25), .leastRadius = 2, .curve = 2, .geometry = 4)
{
    return drawLines(call, [](Colour) { return Colour{}; });
}

OPERATOR(ColorPencilPaint, .radius = ofPicture(25), .leastRadius = 2, .curve = 2, .geometry = 4)
{
    return drawLines(call, [](Colour own) { return own; });
}
