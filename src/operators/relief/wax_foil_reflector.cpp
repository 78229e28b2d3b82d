#include "operators/frame/power.h"
#include "operators/relief/shading.h"

// A crisp and deep relief under a low lamp; shade(colour, light) gives the new colour.
template <typename Shade> static int crispRelief(const OperatorCall& call, const Shade& shade)
{
    const Shading shading(Lamp(call.position(2), 1, 0.1f), 10, call.slider(1) * 2 + 0.001f);
    return perReliefPixel(call, call.luminancePlane(), call.radius(0, 50), SlopeWeight::Hyperbolic,
                          [=](Pixel p, Slope s) { return shade(p.colour, shading(s)); });
}

// The picture modelled in wax.
OPERATOR(WaxPaint, .radius = ofSlider(50), .geometry = 4)
{
    return crispRelief(call, [](Colour c, float light) { return c * light; });
}

// A glossy foil over the picture: only its highlights show.
OPERATOR(Plastics, .radius = ofSlider(50), .geometry = 4)
{
    return crispRelief(call, [](Colour c, float light) {
        return Colour{std::max(c.r, light), std::max(c.g, light), std::max(c.b, light)};
    });
}

// The light of a coloured card on what faces it, the more the brighter that is.
OPERATOR(AddReflector, .radius = ofPicture(50), .geometry = 3)
{
    static constexpr float gloss = 8.001f;
    const Lamp lamp(call.position(0), 0.5f, 0.15f);
    const Colour chosen = call.colour(1), card = chosen / (largest(chosen) + 0.001f);
    return perReliefPixel(call, call.luminancePlane(), call.scaledRadius(50), SlopeWeight::Gaussian,
                          [=](Pixel p, Slope s) {
                              const float facing = std::fabs(lamp.facing(s.across, s.down, 0.125f));
                              const float shine = power(facing, gloss) * (gloss * 0.5f + 1);
                              return p.colour + card * (p.luminance * 0.95f * shine * lamp.distance());
                          });
}
