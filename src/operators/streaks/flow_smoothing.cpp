// Smoothing along the flow: each pixel becomes the mean of a path that starts on it at rest and is pulled by the
// slopes. The shapes make the paths shorter.

#include "operators/streaks/tracing.h"

namespace {

struct PathSums
{
    int channels[3], pixels;
};

// `sideways` strengthens the pull across; `lift` pulls upwards everywhere.
template <typename Positions> int smoothAlongFlow(const OperatorCall& call, float sideways, float lift)
{
    StepTimer timer;
    const float cohesion = call.signedSlider(2);
    const float length = std::max(std::trunc(streakScale(call) * call.slider(1) * 100), 1.0f);
    const auto pulls =
        pullField<Positions>(call, gradientField(call, call.input, timer), sideways * cohesion, cohesion, lift);

    const size_t width = size_t(call.width);
    const Scratch<uint16_t> smoothed(width * call.height * 3);
    call.step(call.input, smoothed.data(), 0.95f).perStoredRun([&](int left, int y, int count, uint16_t* mean) {
        PathSums sums[runLength] = {};
        Swarm<Positions, PathSums*> paths(call);
        for (int i = 0; i < count; ++i)
            paths.add(float(left + i) + 0.5f, float(y) + 0.5f, 0, 0,
                      std::max(int(length * call.mask(left + i, y)), 1), &sums[i]);
        paths.trace([&](PathSums* path, int u, int v, auto& step) {
            for (int c = 0; c < 3; ++c)
                path->channels[c] += call.input[(v * width + u) * 3 + c];
            ++path->pixels;
            step += pulls(u, v);
        });
        for (int i = 0; i < 3 * count; ++i)
            mean[i] = uint16_t(sums[i / 3].channels[i % 3] / std::max(sums[i / 3].pixels, 1));
    });
    timer.log("calc streaks");

    const int result = call.blendOver(smoothed.data());
    timer.log("merge");
    return result;
}

} // namespace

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
