// Make a pixel brighter where it is brighter than what is around it, and darker where it is darker. Similar
// luminances count most.

#include "operators/frame/hsv.h"
#include "operators/frame/operator_call.h"

namespace {

// Detail brightens dark pixels more than bright ones, the more so the higher `micro`.
float gain(Colour colour, float detail, float micro, float macroStrength)
{
    // A grey of 0.1 has length 0.173, so at full `micro` its factor is about 28.7, while white, of
    // length 1.73, gets about 2.9. The 0.001 keeps black from dividing by zero.
    return 1 + detail * mix(macroStrength, 5 / (std::sqrt(dot(colour, colour)) + 0.001f), micro);
}

} // namespace

OPERATOR(Enhance, .radius = ofSlider(500), .curve = 3, .geometry = 5)
{
    const float strength = call.slider(1), micro = call.slider(2);
    const Table mask = call.curve(3);
    struct Detail
    {
        float weight, detail;
    };
    return call.perPixel(
        call.window(call.radius(0, 500)), call.luminancePlane(),
        [](Detail& s, float centre, float neighbour, Offset at) {
            // A neighbour's share falls with its difference: at.weight is multiplied by 1000 at no
            // difference, but by about 10 at 0.1. The small addend keeps ties finite.
            const float difference = centre - neighbour, weight = at.weight / (std::fabs(difference) + 0.001f);
            s.weight += weight;
            // The root lifts small differences and keeps their sign: 0.04 adds 0.2 and -0.04 adds
            // -0.2, each times its weight, so dividing by s.weight later gives a signed mean.
            s.detail += weight * std::copysign(std::sqrt(std::fabs(difference)), difference);
        },
        [=](Pixel p, Detail s) {
            return p.colour *
                   mix(1, gain(p.colour, s.detail / s.weight, micro, 1.3f), strength * mask(p.luminance));
        });
}

// Only where the mean colour around a pixel has nearly the chosen hue.
OPERATOR(ColorEnhance, .radius = ofSlider(500), .geometry = 5)
{
    const float micro = call.slider(2);
    // As the slider goes from 0 to 1 the exponent falls from 1 to 0.5, which lifts small
    // differences. The 24th power makes the hue test narrow: a closeness of 0.97 gives about 0.48,
    // but 0.9 gives 0.08.
    const Table curve = powerTable(1 - call.slider(1) * 0.5f), match = powerTable(24);
    const Colour hue = hueOf(call.colour(3));
    struct Detail
    {
        float weight, detail;
        Colour colour;
    };
    return call.perPixel(
        call.window(call.radius(0, 500)), call.tonePlane(),
        [=](Detail& s, const Tone& centre, const Tone& neighbour, Offset at) {
            const float difference = centre.luminance - neighbour.luminance;
            const float weight = at.weight / (std::fabs(difference) + 0.001f);
            s.weight += weight;
            s.detail += weight * withSign(curve, difference);
            s.colour += weight * neighbour.colour;
        },
        [=](Pixel p, Detail s) {
            const Colour around = s.colour / s.weight;
            // The mean is brought to about length 1 first, so that its hue is compared and not its
            // brightness. The 0.001 covers a black mean.
            const Colour distance = absolute(hue - around / (std::sqrt(dot(around, around)) + 0.001f));
            const float share = match(1 - sum(distance) * 0.333333f);
            return p.colour * mix(1, gain(p.colour, s.detail / s.weight, micro, 1), share);
        });
}

// Compares the neighbours with their own mean in place of the pixel, which looks painted.
OPERATOR(ArtworkEnhance, .radius = ofSlider(500), .geometry = 3)
{
    // The exponent runs from 0.501 down to 0.001 and stays above 0. Near the lower end even a tiny
    // difference counts almost fully, so the rounding of the means below matters most there.
    const Table curve = powerTable(0.5f - call.slider(1) * 0.5f + 0.001f);
    const Window window = call.window(call.radius(0, 500), Window::narrowBell);
    const Plane light = call.luminancePlane();
    struct Sums
    {
        float weight, sum;
        float mean() const { return weight > 0 ? sum / weight : 0; }
    };
    const auto addLight = [](Sums& s, float centre, float neighbour, Offset at) {
        const float difference = neighbour - centre, weight = at.weight / (std::fabs(difference) + 0.001f);
        s.weight += weight;
        s.sum += weight * difference;
    };
    const auto addDetail = [=](Sums& s, float mean, float neighbour, Offset at) {
        const float difference = mean - neighbour, weight = at.weight / (std::fabs(difference) + 0.001f);
        s.weight += weight;
        s.sum += weight * withSign(curve, difference);
    };
    const auto findDetail = [&](const InputRun& run, ValueRun<Sums>& sums) {
        const frame::PlaneRows<float> centre = frame::rowsAt(light, run.x, run.y);
        call.sumUp(window, light, centre, addLight, run.x, run.y, run.count, sums);
        float means[runLength]; // whole channel values: an even area has no detail
        // The first sums hold offsets from the centre, so centre plus mean offset is the local
        // mean. They must be read here, before the second pass uses `sums` again.
        for (int i = 0; i < run.count; ++i)
            means[i] = std::round((centre.at(i) + sums.at(i).mean()) * 65535) * (1 / 65535.0f);
        call.sumUp(window, light, {means}, addDetail, run.x, run.y, run.count, sums);
    };
    return call.perPixelWith<Sums>(findDetail, [](Pixel p, Sums detail) { return p.colour * (1 + detail.mean()); });
}
