#include "operators/frame/operator_call.h"

// Flattens a picture into patches of one colour. A pixel takes the mean colour around it when nearly all neighbours
// are darker than itself, or hardly one; on edges it stays.
OPERATOR(Oilpaint, .radius = ofSlider(500), .geometry = 2)
{
    struct Neighbours
    {
        float count, darker;
        Colour difference;
    };
    return call.perPixel(
        call.window(call.radius(0, 500), Window::flat), call.tonePlane(),
        [](Neighbours& s, const Tone& centre, const Tone& neighbour, Offset) {
            // Compared as whole channel values: areas of one colour are full of ties.
            const float own = std::floor(centre.luminance * 65535 + 1 / 64.0f);
            s.count += 1;
            s.darker += 3 * own - sum(neighbour.colour) * 65535 > 0.5f ? 1.0f : 0.0f;
            s.difference += neighbour.colour - centre.colour;
        },
        [](Pixel p, Neighbours s) {
            const bool isEven = s.darker >= float(int(s.count * 0.75f)) || s.darker <= float(int(s.count * 0.25f));
            return p.colour + s.difference * ((isEven ? 1.0f : 0.0f) / s.count);
        });
}
