// The picture seen by way of something that bends its light.

#include "operators/frame/texture.h"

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

// A pane of hammered glass: its dents shift the view and catch the light.
OPERATOR(GlasStruct, .geometry = 4, .onlyCPU = true, .readsDisplaced = true)
{
    const Texture glass(2);
    const auto centred = [tiles = call.slider(0) * 2.5f + 0.1f](int pixels, int size) {
        const float step = tiles / float(pixels) * float(size), middle = 0.5f * float(pixels) * step;
        return [=](int i) { return float(i) * step - middle; };
    };
    const TextureMap pane(call, glass, TextureMap::Again, centred(call.width, glass.width()),
                          centred(call.height, glass.height()));
    const float refraction = call.slider(1);
    const float reachX = 0.05f * float(call.width) * refraction, reachY = 0.05f * float(call.height) * refraction;
    const float lampX = call.position(2).x - 0.5f, lampY = call.position(2).y - 0.5f;
    return perTexel(call, pane, [=, &call](Pixel p, Colour dent) {
        const float nx = 2 - 4 * dent.r, ny = 2 - 4 * dent.b;
        const float facing = std::max(nx * lampX + ny * lampY + 1, 0.0f) /
                             std::sqrt((nx * nx + ny * ny + 1) * (lampX * lampX + lampY * lampY + 1));
        const Colour seen =
            call.sourceAt(float(p.x) + (dent.r - 0.5f) * reachX, float(p.y) + (dent.g - 0.5f) * reachY);
        return seen * ((facing - 0.5f) * refraction * refraction + 1);
    });
}
