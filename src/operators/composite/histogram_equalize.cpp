#include "operators/frame/operator_call.h"

#include <array>

// Bends the tone curve towards the one that would make all luminances equally frequent. Every third pixel of every
// third row is counted.
OPERATOR(HistogramEqualize, .geometry = 2, .onlyCPU = true)
{
    constexpr int levels = 16384, first = 10, end = 16375; // clipped shadows and highlights don't count
    const ChannelWeights luminance = call.channelWeights(levels - 1);
    std::array<uint32_t, levels> counts{};
    for (int y = 0; y < call.height; y += 3)
        for (int x = 0; x < call.width; x += 3)
            ++counts[luminance(call.inputAt(x, y)) >> 2];
    std::array<double, levels> darker{}; // how many pixels are at most this bright
    for (int i = first; i < end; ++i)
        darker[i] = darker[i - 1] + counts[i];

    float* const curve = call.params.p[0]; // in the place of the slider
    const float strength = call.slider(0);
    const auto setPoint = [&](int i, float share) {
        const int level = i * levels / 5;
        const float x = float(i) / 5, all = float(darker[end - 1]);
        const float even = all > 0 ? float(darker[level]) / all : float(level) / (levels - 1);
        curve[2 * i] = x;
        curve[2 * i + 1] = x + share * strength * (even - x);
    };
    setPoint(1, 0.35f);
    setPoint(2, 0.7f);
    setPoint(3, 0.7f);
    setPoint(4, 0.35f);
    curve[0] = curve[1] = 0;
    curve[10] = curve[11] = 1;

    // The layer and the shapes stand in the same rows there.
    return findOperator("MP_calcPixelGradationLagrange")
        ->routine(call.width, call.height, call.input, call.output, call.bppIn, call.bppOut, &call.params);
}
