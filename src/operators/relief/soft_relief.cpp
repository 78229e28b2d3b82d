#include "operators/frame/heights.h"
#include "operators/frame/soft_plane.h"
#include "operators/relief/shading.h"

// The luminance, blurred over this share of the longer side
static Plane softHeights(const OperatorCall& call, float share)
{
    const ChannelWeights luminance = call.channelWeights();
    SoftPlane soft(call.width, call.height, [&](int y, int16_t* row) {
        const uint16_t* pixel = call.inputAt(0, y);
        for (int x = 0; x < call.width; ++x, pixel += 3)
            row[x] = int16_t(luminance(pixel) >> 1);
    });
    soft.blurOver(share, call.isPanorama());

    return heightsOf(call, [&](int x, int y) { return soft(x, y) * (32767 / 32768.0f); });
}

// A soft relief, lit from one side and toned like a cast in bronze or clay.
OPERATOR(SoftRelief, .radius = ofSlider(50), .geometry = 7, .onlyCPU = true)
{
    const Shading shading(Lamp(call.position(4), 0.95f, 0.1f), 40, call.slider(1) * 1.5f + 0.001f);
    const float toning = call.slider(3);
    const Colour tint = call.colour(5), weights = call.weights();
    // Draws a colour towards the tint at its own luminance.
    const auto toned = [=](Colour colour, Colour shaded) {
        const Colour tinted = colour + tint;
        const Colour hue = tinted / std::sqrt(std::max(dot(tinted, tinted), 1e-30f));
        return hue * (toning * dot(colour, weights) / (dot(hue, weights) + 0.001f)) + shaded * (1 - toning);
    };
    // The centre is smoothed like its neighbours. Along the picture's edges, where the window is one-sided, its own
    // detail would look like steep slopes.
    const Plane heights = softHeights(call, call.slider(2) * 0.05f + 0.001f);
    const Slopes slopes(slopeWindow(call, call.radius(0, 50), true), SlopeWeight::Hyperbolic, heights);
    return perSlopePixel(call, slopes, SlopeCentre::Heights, [=](Pixel p, Slope s) {
        const Colour shaded = p.colour * shading(s);
        return clamp01(toned(toned(shaded, shaded), shaded));
    });
}
