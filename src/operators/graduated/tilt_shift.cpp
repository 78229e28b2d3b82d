#include "operators/frame/operator_call.h"
#include "operators/frame/vividness.h"

// A tilted lens: sharp along a line and ever more blurred away from it, with the strong colours of a model.
OPERATOR(TiltShift, .radius = ofSlider(500), .geometry = 5, .wholeImage = true)
{
    const Line focus = call.line(3);
    const Table blurring = powerTable(call.slider(1) * 3.99f + 0.001f);
    const Table colours = vividnessCurve(vividnessExponent(call.slider(2)));
    Window window = call.window(call.radius(0, 500), Window::flat);
    window.stopAtEdges();

    struct Sums
    {
        Colour difference;
        float count;
    };
    return call.perPixel(
        window, call.tonePlane(),
        [](Sums& s, Tone centre, Tone neighbour, Offset) {
            s.difference += neighbour.colour - centre.colour;
            s.count += 1;
        },
        [=](Pixel p, Sums s) {
            // The pixel goes the same share of the way to the mean three times.
            const float kept = 1 - blurring(2 * focus.distance(p.x, p.y));
            const Colour blurred = p.colour + s.difference * ((1 - kept * kept * kept) / s.count);
            return clamp01(vivid(colours, blurred));
        });
}
