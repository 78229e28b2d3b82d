// What a lens does with the distance from its centre.

#include "core/samplers.h"
#include "operators/frame/power.h"
#include "operators/light/distance.h"

// Brightens or darkens the centre and the edges, each in its own way.
OPERATOR(CenterLight, .geometry = 5, .wholeImage = true)
{
    const float centre = call.signedSlider(0), edges = 1 - call.slider(1) * 2;
    const Distance distance(call, call.position(3), call.slider(2));
    return call.perPixel([=](Pixel p) {
        const float r = std::sqrt(distance.squared(p.x, p.y)), outside = 1 + clamp01(2 * r - 1) * edges;
        const float gamma = r < 0.5f ? 1 - clamp01(1 - 2 * r) * centre : outside * outside * outside;
        return Colour{power(p.colour.r, gamma), power(p.colour.g, gamma), power(p.colour.b, gamma)};
    });
}

// Barrel or pincushion distortion: the picture as it looks on a sphere, from outside or from inside.
OPERATOR(LensCorrection, .geometry = 3, .wholeImage = true, .readsDisplaced = true)
{
    const float bend = call.signedSlider(0), amount = std::fabs(bend);
    const float height = 10 - 9.5f * std::pow(amount, 0.125f); // of the eye above the picture
    const float zoom = 1 + 0.4f * amount * amount * amount * amount;
    const Distance distance(call, call.position(1));
    const int width = call.width, rows = call.height;
    const float middleX = float(width) / 2, middleY = float(rows) / 2;
    return call.perPixel([=, &call](Pixel p) {
        const float slant = std::sqrt(distance.squared(p.x, p.y) + height * height);
        const float scale = bend > 0 ? height / slant * zoom : bend < 0 ? slant / height / zoom : 1;
        const float x = middleX + (float(p.x) - middleX) * scale, y = middleY + (float(p.y) - middleY) * scale;
        const bool isInside = x >= 0 && x <= float(width - 1) && y >= 0 && y <= float(rows - 1);
        return isInside ? call.sourceAt(x, y) : Colour{0, 0, 0};
    });
}

// Enlarges each channel by another amount, which gives coloured fringes towards the edges.
OPERATOR(ChromaticMove, .geometry = 6, .wholeImage = true)
{
    const float diffraction = std::pow(call.slider(0) + 0.001f, 0.125f) * 8;
    const auto height = [&](int row) { return 10 - diffraction + call.slider(row) * 2 / diffraction; };
    const Colour heights{height(1), height(2), height(3)};
    const Distance distance(call, call.position(4));
    const int width = call.width, rows = call.height;
    const float middleX = float(width) / 2, middleY = float(rows) / 2;
    const uint16_t* source = call.source();
    return call.perPixel([=](Pixel p) {
        const float squared = distance.squared(p.x, p.y);
        const auto channel = [&](int k, float height) {
            const float scale = height / std::sqrt(squared + height * height);
            const float x = middleX + (float(p.x) - middleX) * scale, y = middleY + (float(p.y) - middleY) * scale;
            return fromChannel(uint16_t(sampling::clampedCorners(x, y, width, rows, source)[k]));
        };
        return Colour{channel(0, heights.r), channel(1, heights.g), channel(2, heights.b)};
    });
}
