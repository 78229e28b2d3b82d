/*
 * Marks in a plane how near the pixels' hues are to a chosen one, blurs the plane and adds it in
 * the chosen colour to the darkened picture.
 */
#include "operators/frame/hsv.h"
#include "operators/frame/soft_plane.h"

// What has nearly the chosen hue glows in it, over a darkened picture.
OPERATOR(NeonLight, .geometry = 5, .onlyCPU = true)
{
    const Colour colour = call.colour(3), hue = hueOf(colour);
    SoftPlane glow(call.width, call.height, [&](int y, int16_t* row) {
        const uint16_t* pixel = call.inputAt(0, y);
        for (int x = 0; x < call.width; ++x, pixel += 3) {
            const Colour distance = absolute(hue - hueOf(colourOf(pixel)));
            // A distance of 0.3 gives 0.5, and 0.0625 after the fourth power; from 0.6 on nothing
            // glows.
            const float near = std::max(0.6f - largest(distance), 0.0f) / 0.6f;
            row[x] = int16_t(near * near * near * near * 32767);
        }
    });
    const float size = call.longerSide(), softness = call.slider(1) * 0.1f + 0.025f;
    glow.blur(int(std::max(size * softness * 0.48f - 1, 2.0f)), 2, call.isPanorama());

    const Colour light = colour * (call.slider(0) * 5);
    const float dimming = call.slider(2);
    const Table dimmed = powerTable(dimming * dimming * 10 + 1);
    // The plane is captured by reference and must be blurred before this.
    return call.perPixel([=, &glow](Pixel p) { return clamp01(dimmed(p.colour) + light * glow(p.x, p.y)); });
}
