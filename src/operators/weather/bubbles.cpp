// Bubbles come from an emitter. Their pictures are stamped onto the photo as light.

#include "operators/frame/canvas.h"
#include "operators/frame/random.h"
#include "operators/frame/texture.h"

namespace {

// `x` is the centre column and may lie outside the picture. `rows` is 2 * radius + 1, so halving
// it gives the radius back.
struct Bubble
{
    int top, rows, x;
    int picture;
};

// Takes 11 bits, 0 to 2047, so both 0 and 1 can occur.
float share(Random& random)
{
    return float(random.next() & 0x7ff) / 2047;
}

// It starts slowly, stops drifting sideways and rises ever faster, for a random time.
Point risen(Point at, Random& random)
{
    // Both are shares of the picture's size per step. As the drift shrinks by 1 % a step, it sums
    // to less than 100 times its first value, a tenth of the width at most; the growing rise lifts
    // a bubble by more than three heights in 255 steps.
    float drift = (share(random) - 0.5f) * 0.002f, rise = (share(random) + 0.1f) * 0.001f;
    for (int steps = random.next() & 0xff; steps > 0; --steps) {
        at = {at.x + drift, at.y - rise};
        drift *= 0.99f;
        rise += 0.0001f;
    }
    return at;
}

// What tells the two operators apart. With its slider at 1, a spread of 1 scatters bubbles up to
// half the picture's size to either side of the emitter.
struct Kind
{
    uint32_t seed;
    float spread, size;
    bool rises, isUpsideDown;
};

// light(Channels texel) is what a texel adds at full intensity.
template <typename Light> int drawBubbles(const OperatorCall& call, const Kind& kind, const Light& light)
{
    std::vector<Texture> pictures;
    for (int i = 0; i < textures::bubbles.count; ++i)
        pictures.emplace_back(textures::bubbles[i]);

    const float size = fromOnePercent(call.slider(1)), spread = call.slider(3) * kind.spread;
    // The draws below follow a fixed order from a fixed seed: adding, dropping or swapping one
    // changes the bubbles that come after it.
    Random random{kind.seed};
    std::vector<Bubble> bubbles;
    for (int i = int(fromOnePercent(call.slider(0)) * 1000); i > 0; --i) {
        Point at = call.position(4);
        at.x += (share(random) - 0.5f) * spread;
        at.y += (share(random) - 0.5f) * spread;
        if (kind.rises)
            at = risen(at, random);
        const int radius = int(float(random.next() & 0xff) / 256 * size * call.previewScale() *
                               float(pictures[0].width()) * kind.size);
        // Drawn even if the radius is 0 and the bubble is dropped, so the size slider doesn't move
        // the other bubbles.
        const int picture = random.next() % textures::bubbles.count;
        if (radius > 0)
            bubbles.push_back(
                {int(at.y * float(call.height)) - radius, 2 * radius + 1, int(at.x * float(call.width)), picture});
    }

    // 14 bits after the point: at full intensity a channel of 65535 adds 65531, and the product
    // still fits an int.
    const int intensity = int(call.slider(2) * 16383);
    const bool wraps = call.isPanorama();
    const Canvas canvas(call, Canvas::Photo);
    canvas.draw(bubbles, [&](const Bubble& bubble, int first, int end) {
        const Texture& texture = pictures[bubble.picture];
        const int radius = bubble.rows / 2;
        // Scales an offset from the bubble's centre to a texel, and needs a radius above 0. With
        // 64 texels and radius 10, offset 5 gives 15 + 32 = 47.
        const auto texelAt = [=](int offset, int texels) {
            return int(float(offset) * (float(texels / 2 - 1) / float(radius))) + texels / 2;
        };
        // A panorama keeps the full width, as its columns wrap round. Otherwise the offsets are
        // cut to the picture; for a bubble wholly beside it, left exceeds right and nothing is
        // drawn.
        const int left = wraps ? -radius : std::max(-radius, -bubble.x);
        const int right = wraps ? radius : std::min(radius, call.width - 1 - bubble.x);
        for (int y = first; y < end; ++y) {
            const int upright = texelAt(y - bubble.top - radius, texture.height());
            const int row = kind.isUpsideDown ? texture.height() - 1 - upright : upright;
            for (int dx = left; dx <= right; ++dx) {
                const Channels added = light(texture.texel(texelAt(dx, texture.width()), row));
                uint16_t* pixel = canvas.pixel(sampling::wrapped(bubble.x + dx, call.width), y);
                brighten(pixel[0], added.r * intensity >> 14);
                brighten(pixel[1], added.g * intensity >> 14);
                brighten(pixel[2], added.b * intensity >> 14);
            }
        }
    });
    return canvas.blendOver();
}

} // namespace

OPERATOR(AirBubbles, .geometry = 6, .onlyCPU = true)
{
    return drawBubbles(call, {.seed = 0x12345678, .spread = 0.5f, .size = 1, .rises = true, .isUpsideDown = false},
                       [](Channels texel) {
                           // Texels up to 128 add nothing, as a dark but not quite black surround
                           // would show as a square on the photo.
                           const int grey = roughLuminance(texel);
                           return grey > 128 ? Channels{grey, grey, grey} : Channels{};
                       });
}

OPERATOR(SoapBubbles, .geometry = 6, .onlyCPU = true)
{
    return drawBubbles(call, {.seed = 0x86315279, .spread = 1, .size = 2, .rises = false, .isUpsideDown = true},
                       [](Channels texel) { return texel; });
}
