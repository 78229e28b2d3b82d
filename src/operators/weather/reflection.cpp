#include "operators/frame/operator_call.h"

#include <numbers>

// Water below the horizon mirrors what lies above it. Its waves grow towards the viewer.
OPERATOR(Reflection, .geometry = 5, .onlyCPU = true, .readsDisplaced = true)
{
    const float strength = call.slider(0), flatness = call.slider(1) * 2 - 0.5f, waves = call.slider(2);
    const float height = float(call.height), horizon = call.position(3).y * height;
    std::vector<float> mirrored(call.height); // the row that each shows; -1: none
    for (int y = 0; y < call.height; ++y) {
        const double phase = double(y) / call.height * std::numbers::pi_v<float> * waves;
        const float below = float(y) - horizon;
        const float ripple = float(std::sin(phase * 67.73521f)) + float(std::cos(phase * 91.56325f));
        const float row = horizon - below * (1 + flatness) + waves * 0.05f * ripple * below;
        mirrored[y] = below >= 0 && row < height ? row : -1;
    }
    return call.perPixel([&](Pixel p) {
        const float row = mirrored[p.y];
        return row < 0 ? p.colour : mix(p.colour, call.sourceAt(float(p.x), row), strength);
    });
}
