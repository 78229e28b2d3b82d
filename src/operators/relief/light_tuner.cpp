#include "operators/relief/shading.h"

// Moves the light: what faces the lamp becomes brighter, what turns away darker.
OPERATOR(LightTuner, .radius = ofSlider(50), .geometry = 4)
{
    const Shading shading(Lamp(call.position(2), 0.5f, 0.1f), 1, call.slider(1) * 2 + 0.001f);
    return perReliefPixel(call, call.luminancePlane(), call.radius(0, 50), SlopeWeight::Gaussian,
                          [=](Pixel p, Slope s) { return p.colour * shading(s); });
}
