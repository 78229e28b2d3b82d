// Smoothing along the flow: each pixel becomes the mean of a path that starts on it at rest and is pulled by the
// slopes. The shapes make the paths shorter.

#include "operators/streaks/tracing.h"

// `sideways` strengthens the pull across; `lift` pulls upwards everywhere.
template <typename Positions> static int smoothAlongFlow(const OperatorCall& call, float sideways, float lift)
{
    StepTimer timer;
    const float cohesion = (call.slider(2) - 0.5f) * 2;
    const float length = std::max(std::trunc(streakScale(call) * call.slider(1) * 100), 1.0f);
    const auto pulls =
        pullField<Positions>(call, gradientField(call, call.input, timer), sideways * cohesion, cohesion, lift);

    const size_t width = size_t(call.width);
    const Scratch<uint16_t> smoothed(width * call.height * 3);
    call.step(call.input, smoothed.data(), 0.95f).perStoredRun([&](int left, int y, int count, uint16_t* mean) {
        for (int x = left; x < left + count; ++x, mean += 3) {
            int sums[3] = {}, samples = 0;
            trace<Positions>(call, float(x) + 0.5f, float(y) + 0.5f, 0, 0,
                             std::max(int(length * call.mask(x, y)), 1), [&](int u, int v, auto& step) {
                                 for (int c = 0; c < 3; ++c)
                                     sums[c] += call.input[(v * width + u) * 3 + c];
                                 ++samples;
                                 step += pulls(u, v);
                             });
            for (int c = 0; c < 3; ++c)
                mean[c] = samples > 0 ? uint16_t(sums[c] / samples) : call.input[(y * width + x) * 3 + c];
        }
    });
    timer.log("calc streaks");

    const int result = call.blendOver(smoothed.data());
    timer.log("merge");
    return result;
}

OPERATOR(SoftKirlian, .radius = ofPicture(25), .geometry = 4, .wholeImage = true, .onlyCPU = true,
         .shapesActInside = true)
{
    return withPositions(call,
                         [&]<typename Positions>(Positions) { return smoothAlongFlow<Positions>(call, 1, 0); });
}

// The picture runs like a liquid.
OPERATOR(FluidKirlian, .radius = ofPicture(25), .geometry = 4, .wholeImage = true, .onlyCPU = true,
         .shapesActInside = true)
{
    return withPositions(call,
                         [&]<typename Positions>(Positions) { return smoothAlongFlow<Positions>(call, 2, 0.15f); });
}
