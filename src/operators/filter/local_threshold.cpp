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
        return mix(p.colour, Colour{light, light, light}, mask(p.luminance));
    };

    const Window window = call.window(call.radius(0, 500), 0);
    const Plane light = call.luminancePlane();
    return call.forRuns([&](int x, int y, int count, const PixelRun& from, const float* luminance, PixelRun& to) {
        float levelStarts[runLength]; // where each pixel's level begins
        for (int i = 0; i < count; ++i)
            levelStarts[i] = (float(int(luminance[i] * 256) * 256) - 0.5f) / 65535;
        frame::SumRun<Votes> votes;
        call.sumUp(window, light, frame::PlaneRows<float>{{levelStarts}}, add, x, y, count, votes);
        frame::applyRule(rule, x, y, count, from, luminance, votes, to);
    });
}
