#include "operators/warp/warp.h"

// Shows the picture through water: two crossed waves bend it, and light plays on the surface where the curve allows
// it. The counter of animations moves the waves.
OPERATOR(WaveDistort, .curve = 5, .geometry = 7, .wholeImage = true, .readsDisplaced = true)
{
    const float width = float(call.width), height = float(call.height), time = call.params.anim_count;
    const float across = call.slider(0) * 6 * float(M_PI) / width, down = call.slider(1) * 6 * float(M_PI) / height;
    const float swayX = call.slider(2) * 0.1f * width, swayY = call.slider(3) * 0.1f * height;
    const float zoom = 1 / (call.slider(4) + 1);
    const Table reflection = call.curve(5);

    const auto bent = [=](float x, float y, float timeX, float timeY, float dense) {
        const float toX = x + std::sin((x + y + timeX) * dense * across) * swayX * (dense > 1 ? 1.5f : 1);
        const float toY = y + std::cos((y - x - timeY) * dense * down) * swayY * (dense > 1 ? 1.5f : 1);
        return Position{((toX / width - 0.5f) * zoom + 0.5f) * width,
                        ((toY / height - 0.5f) * zoom + 0.5f) * height};
    };
    return call.perPixel([=, &call](Pixel p) {
        const float x = float(p.x), y = float(p.y);
        const Position at = bent(x, y, 5 * time, 6.7f * time, 1);
        if (!at.isInside(call.width, call.height))
            return Colour{0, 0, 0};
        const Colour c = call.sourceAt(at.x, at.y);

        // Light bends the surface once more before it is reflected.
        const float luminance = dot(c, call.weights());
        const float litX = x + luminance * width * 0.1f, litY = y - luminance * height * 0.1f;
        const Position lit = bent(litX, litY, 2.1f * time, 2.5f * time, 3);
        const float wave = std::sin((lit.x + lit.y - 1.3f * time) * 1.7f * across) +
                           std::cos((lit.y - lit.x + 1.9f * time) * 2.1f * down);
        const float calm = 1 - std::fabs(wave) * 0.5f;
        return c * (1 + (square(square(calm)) * 0.5f + 0.001f) * reflection(luminance));
    });
}
