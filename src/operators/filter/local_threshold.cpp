#include "operators/frame/operator_call.h"

// A pixel becomes white when more than a chosen share of those around it are darker, by 256 levels of luminance,
// and black otherwise. Flat areas become black, unless they are white.
OPERATOR(BlackWhite, .radius = ofSlider(500), .curve = 2, .geometry = 4, .onlyCPU = true)
{
    struct Votes
    {
        float darker, all;
    };
    const auto add = [](Votes& votes, float levelStart, float neighbour, Offset) {
        votes.darker += neighbour < levelStart ? 1.0f : 0.0f;
        votes.all += 1;
    };
    const auto rule = [share = call.slider(1), mask = call.curve(2)](Pixel p, Votes votes) {
        const float light = votes.darker > votes.all * share || toChannel(p.luminance) == 65535 ? 1.0f : 0.0f;
        return mix(p.colour, light, mask(p.luminance));
    };

    const Window window = call.window(call.radius(0, 500), Window::flat);
    const Plane light = call.luminancePlane();
    const auto vote = [&](const InputRun& run, ValueRun<Votes>& votes) {
        float levelStarts[runLength]; // where each pixel's level begins
        for (int i = 0; i < run.count; ++i)
            levelStarts[i] = (float(int(run.luminance[i] * 256) * 256) - 0.5f) / 65535;
        call.sumUp(window, light, frame::PlaneRows<float>{{levelStarts}}, add, run.x, run.y, run.count, votes);
    };
    return call.perPixelWith<Votes>(vote, rule);
}
