#include "operators/frame/operator_call.h"

// Black point, middle grey and white point come from the picture: a share of its pixels is darker than each of
// them.
OPERATOR(percentbwpoint, .geometry = 4, .onlyCPU = true)
{
    const float p0 = call.slider(0), p1 = call.slider(1), p2 = call.slider(2);
    const double darkShare = double(p0) * p0 * p0 * p0 * 0.33, middleShare = (1 - p1) * 0.33 + 0.335,
                 brightShare = std::pow(double(p2), 0.25) * 0.33 + 0.67;

    const std::vector<uint64_t> counts = call.histogram(call.channelWeights(16383));
    const uint64_t pixels = uint64_t(call.width) * call.height;
    const auto point = [&](double share) {
        const uint64_t wanted = std::min(uint64_t(double(pixels) * share), pixels);
        uint64_t sum = counts[0];
        int value = 0;
        while (sum < wanted)
            sum += counts[++value];
        return float(value) / 65536;
    };
    const float black = point(darkShare), middle = point(middleShare), white = point(brightShare);

    // An S through the three points: a parabola up to the middle, another one from there.
    const float lower = 1 / (middle - black + 0.001f), upper = 1 / (white - middle + 0.001f);
    return call.perPixel([=](Pixel p) {
        const float l = p.luminance;
        const float rise = (l - black) * lower;
        const float rest = 1 - (l < white ? (l - middle) * upper : l - white + 1);
        const float light = l < black ? 0 : l < middle ? rise * rise * 0.5f : 1 - rest * rest * 0.5f;
        return p.colour * (light / (l + 0.001f));
    });
}
