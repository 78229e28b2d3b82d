// Stars are drawn on black, which then takes the place of the sky.

#include "operators/frame/canvas.h"
#include "operators/frame/hsv.h"
#include "operators/frame/random.h"

namespace {

struct Star
{
    int top, rows, left;  // of its square
    float shiftX, shiftY; // of its centre, by less than a pixel
    float radius;
    Colour peak; // 0..65535
};

// Tint 0 is blue, 1 white and 2 orange.
Colour starColour(float tint)
{
    const Colour own = tint < 1 ? Colour{0.2f, 0.3f, 0.5f} : Colour{0.5f, 0.3f, 0.2f};
    return clamp01(2 * mix(own, 1, tint < 1 ? tint : 2 - tint)) * 65535;
}

std::vector<Star> scatteredStars(const OperatorCall& call)
{
    const float count = 10000 * (call.slider(0) * call.slider(0));
    const float size = call.slider(1) * call.previewScale();
    Random random = randomOfVariant(0);
    const auto share = [&] { return float(random.next()) / 32767; };
    std::vector<Star> stars;
    for (int i = 0; float(i) < count; ++i) {
        const int x = int(float(call.width) * share()), y = int(float(call.height) * share());
        const float shiftX = share(), shiftY = share();
        random.next(); // not needed, but it keeps each star in its place
        const float radius = float(random.next() & 0x3fff) / 16384 * size * 40 + 0.001f;
        const Colour peak = starColour(float(random.next() & 0x3fff) / 16383 * 2);
        const int reach = int(radius + 1);
        addWrapped(stars, {y - reach, 2 * reach, x - reach, shiftX, shiftY, radius, peak}, call.height);
    }
    return stars;
}

} // namespace

// Night falls on what lies above the horizon and has the colour of the sky, but hardly on bright clouds.
OPERATOR(Stars, .geometry = 6, .onlyCPU = true)
{
    const Canvas night(call, Canvas::Black);
    night.draw(
        scatteredStars(call),
        [&](const Star& star, int first, int end) {
            const int reach = star.rows / 2;
            for (int y = first; y < end; ++y)
                for (int i = 0; i < star.rows; ++i) {
                    const float dx = float(i - reach) + star.shiftX, dy = float(y - star.top - reach) + star.shiftY;
                    const float inside = clamp01(1 - std::sqrt(dx * dx + dy * dy) / star.radius);
                    const Colour light = star.peak * (inside * inside * inside);
                    uint16_t* pixel = night.pixel(sampling::wrapped(star.left + i, call.width), y);
                    pixel[0] = std::max(pixel[0], uint16_t(light.r));
                    pixel[1] = std::max(pixel[1], uint16_t(light.g));
                    pixel[2] = std::max(pixel[2], uint16_t(light.b));
                }
        },
        0.3f);

    const Table likeness = powerTable(call.slider(2) * 46 + 1);
    const float horizon = std::max(call.position(3).y * float(call.height), 0.0f);
    const Colour sky = hueOf(call.colour(4));
    return call.perPixel(night.picture(), [=](Pixel p, Colour stars) {
        const float altitude = float(p.y) < horizon ? (horizon - float(p.y)) / horizon : 0;
        const float isSky = likeness(1 - sum(absolute(sky - hueOf(p.colour))) * 0.33333f);
        return mix(p.colour, stars, (1 - p.luminance * p.luminance) * altitude * isSky);
    });
}
