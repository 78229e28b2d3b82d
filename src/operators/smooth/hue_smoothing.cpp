// Smooths what has the hue of a chosen colour, such as the sky, and leaves the rest.

#include "core/float_math.h"
#include "operators/frame/similar_mean.h"

static int smoothHue(const OperatorCall& call)
{
    const Table keep = powerTable((call.slider(1) * 0.999f + 0.001f) * 2);
    const Table match = powerTable(24);
    const Colour target = call.colour(2);
    const Vector3 hue = MP_normalize3(target.r + 0.001f, target.g + 0.001f, target.b + 0.001f);
    return call.perPixel(call.window(call.radius(0, 500)), call.tonePlane(), addSimilar(0.05f, keep),
                         [=](Pixel p, SimilarMean mean) {
                             const Colour around = clamp01(p.colour + mean.difference()) + 1e-8f;   // also for black
                             const float length =
                                 std::sqrt(around.r * around.r + around.g * around.g + around.b * around.b);
                             const float distance = std::abs(around.r / length - hue.x) +
                                                    std::abs(around.g / length - hue.y) +
                                                    std::abs(around.b / length - hue.z);
                             return p.colour + mean.difference() * ((1 - mean.kept()) * match(1 - distance / 3));
                         });
}

OPERATOR(SkySmooth, .radius = ofSlider(500), .geometry = 4) { return smoothHue(call); }
OPERATOR(ColorSmooth, .radius = ofSlider(500), .geometry = 4) { return smoothHue(call); }
