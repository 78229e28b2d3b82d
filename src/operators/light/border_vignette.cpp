// What happens towards the edges of a picture.

#include "operators/light/distance.h"

// A frame of one colour with a soft inner edge and rounded corners. On all sides it is as wide as on the longer
// one.
OPERATOR(Border, .geometry = 4, .wholeImage = true)
{
    const float roundness = call.slider(0) * 0.25f + 0.1f, frameWidth = call.slider(1) * 0.32f + 0.001f;
    const Colour frame = call.colour(2);

    // How far inside the frame each column and row lies: 0 at its edge, below under it.
    const auto depths = [&](int size, int otherSize) {
        const float covered = frameWidth * float(otherSize) / float(std::min(size, otherSize));
        std::vector<float> depths(size);
        for (int i = 0; i < size; ++i) {
            const float depth = 0.5f - std::fabs(float(size - 1 - i) / float(size) - 0.5f) - covered;
            depths[i] = depth < 0 ? -2 : roundness <= 0.1f ? 1 : std::pow(depth, roundness);
        }
        return depths;
    };
    const std::vector<float> columns = depths(call.width, call.height), rows = depths(call.height, call.width);
    return call.perPixel([frame, column = columns.data(), row = rows.data()](Pixel p) {
        const float depth = clamp01(column[p.x] + row[p.y]);
        return mix(frame, p.colour, square(square(square(depth))));
    });
}

// Darkens or lightens by the angle under which a pixel is seen from above the centre. Far out the tint takes over.
OPERATOR(Vignette, .geometry = 6, .wholeImage = true)
{
    const float strength = (call.slider(0) - 0.5f) * 3.9f, sharpness = call.slider(1) * 5 + 1;
    const float height = 2 - std::fabs(strength);
    const Distance distance(call, call.position(3), call.slider(2));
    const Colour tint = call.colour(4);
    const Table falloff = powerTable(3 * sharpness * sharpness);
    return call.perPixel([=](Pixel p) {
        const float light = falloff(height / std::sqrt(distance.squared(p.x, p.y) + height * height));
        const Colour c = mix(tint * p.luminance, p.colour, clamp01((light - 0.25f) * 2));
        return strength > 0 ? c / light : strength < 0 ? c * light : c;
    });
}
