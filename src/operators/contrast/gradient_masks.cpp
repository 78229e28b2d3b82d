// Local contrast where the picture has contours, or where it has none.

#include "operators/frame/operator_chain.h"

namespace {

// How steeply the luminance rises across and down: the difference to the neighbours on either side, the near ones
// first.
struct Slope
{
    float across, down, acrossWeight, downWeight;

    float steepness() const
    {
        return std::min(std::fabs(across) * 5 / std::max(acrossWeight, 1e-6f) +
                            std::fabs(down) * 5 / std::max(downWeight, 1e-6f),
                        1.0f);
    }
};

float side(int offset, int radius)
{
    return offset == 0 ? 0 : std::copysign(float(radius) / float(std::abs(offset) + 1), float(offset));
}

// strength: the slider of the local contrast; share(steepness) says how much of it a pixel gets.
template <typename Share> int contrastBySlope(const OperatorCall& call, float strength, const Share& share)
{
    OperatorChain chain(call);
    chain.run("LocalContrast", 0.5f,
              {{0.1f}, {strength}, std::vector<float>(call.params.p[4], call.params.p[4] + 12)});
    if (chain.result() != MP_SUCCESS)
        return chain.result();

    const int radius = std::max(call.radius(0, 50), 1);
    MP_Params flat = call.params;
    flat.panoramamode = 0;
    Window window(radius, flat, 0, 1);
    window.stopAtRadius();
    const float amount = call.slider(2);
    const uint16_t* contrast = chain.picture();
    const size_t width = size_t(call.width);
    return call.perPixel(
        window, call.luminancePlane(),
        [=](Slope& s, float centre, float neighbour, Offset at) {
            const float across = side(at.dx, radius), down = side(at.dy, radius), difference = centre - neighbour;
            s.across += difference * across;
            s.down += difference * down;
            s.acrossWeight += std::fabs(across);
            s.downWeight += std::fabs(down);
        },
        [=](Pixel p, Slope s) {
            return mix(p.colour, colourOf(contrast + (p.y * width + p.x) * 3), amount * share(s.steepness()));
        });
}

// The nearer the slider for contours is to the end where all of the picture changes, the smaller the exponent.
Table shareCurve(float slider)
{
    return powerTable(4 * 0.75f * 0.75f * slider * slider + 0.001f);
}

} // namespace

OPERATOR(GradientHDSharpen, .radius = ofSlider(50), .curve = 4, .geometry = 6, .onlyCPU = true)
{
    const Table share = shareCurve(1 - call.slider(1));
    return contrastBySlope(call, 1, [=](float steepness) { return share(steepness); });
}

OPERATOR(GradientSoften, .radius = ofSlider(50), .curve = 4, .geometry = 6, .onlyCPU = true)
{
    const Table share = shareCurve(call.slider(1));
    return contrastBySlope(call, 0, [=](float steepness) { return share(1 - steepness); });
}
