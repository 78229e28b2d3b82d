// Stars and moon, each drawn on black and then brought into the picture.

#include "operators/frame/canvas.h"
#include "operators/frame/hsv.h"
#include "operators/frame/random.h"
#include "operators/frame/texture.h"

#include <numbers>

// ---- Stars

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
    return clamp01(2 * mix(own, Colour{1, 1, 1}, tint < 1 ? tint : 2 - tint)) * 65535;
}

std::vector<Star> scatteredStars(const OperatorCall& call)
{
    const float count = 10000 * (call.slider(0) * call.slider(0));
    const float size = call.slider(1) * call.params.previewscalingfactor;
    Random random = randomOfVariant(0);
    const auto share = [&] { return float(random.next()) / 32767; };
    std::vector<Star> stars;
    for (int i = 0; float(i) < count; ++i) {
        const int x = int(float(call.width) * share()), y = int(float(call.height) * share());
        const float shiftX = share(), shiftY = share();
        random.next();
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
    const Colour sky = direction(call.colour(4) + 0.001f);
    return perTexel(call, night.picture(), [=](Pixel p, Colour stars) {
        const float altitude = float(p.y) < horizon ? (horizon - float(p.y)) / horizon : 0;
        const float isSky = likeness(1 - sum(absolute(sky - direction(p.colour + 0.001f))) * 0.33333f);
        return mix(p.colour, stars, (1 - p.luminance * p.luminance) * altitude * isSky);
    });
}

// ---- Moon

namespace {

struct Ball
{
    int top, rows;
};

// A ball that the sun shines on from the side of the moon's phase. Calls shine(pixel, dx, dy, distance, shade) for
// its lit side: dx and dy reach 1 at the sides of its square, the distance at its rim.
template <typename Shine>
void drawBall(const OperatorCall& call, const Canvas& canvas, float radius, float until, const Shine& shine)
{
    const float phase = call.slider(1) * 2 * std::numbers::pi_v<float>;
    const float sunX = 2 * std::sin(phase), sunY = -0.4f * std::sin(phase), sunZ = 2 * std::cos(phase);
    const float sun = sunX * sunX + sunY * sunY + sunZ * sunZ;
    const int reach = int(radius + 1);
    const int x = int(call.position(5).x * float(call.width)), y = int(call.position(5).y * float(call.height));
    const bool wraps = call.params.panoramamode == 1;
    const int left = wraps ? -reach : std::max(-reach, -x), right = wraps ? reach : std::min(reach, call.width - x);
    canvas.draw(
        std::vector<Ball>{{y - reach, 2 * reach}},
        [&](const Ball&, int first, int end) {
            for (int dy = first - y; dy < end - y; ++dy)
                for (int dx = left; dx < right; ++dx) {
                    const float nx = float(dx) / radius, ny = float(dy) / radius;
                    const float distance = std::sqrt(nx * nx + ny * ny);
                    if (distance >= 1)
                        continue;
                    const float nz = std::sqrt(1 - distance), towards = -(sunX * nx + sunY * ny + sunZ * nz);
                    if (towards <= 0)
                        continue;
                    const float facing = towards / std::sqrt(sun * (nx * nx + ny * ny + nz * nz));
                    shine(canvas.pixel(sampling::wrapped(x + dx, call.width), y + dy), float(dx) / float(reach),
                          float(dy) / float(reach), distance, facing * nz * 0.99f + 0.01f);
                }
        },
        until);
}

void addLight(uint16_t* pixel, Colour light)
{
    brighten(pixel[0], int(light.r));
    brighten(pixel[1], int(light.g));
    brighten(pixel[2], int(light.b));
}

// From white over a light yellow to orange red
Colour moonColour(float redness)
{
    constexpr Colour white{255, 255, 255}, yellow{255, 240, 96}, red{255, 96, 32};
    return (redness < 0.5f ? mix(white, yellow, 2 * redness) : mix(yellow, red, 2 * redness - 1)) / 255;
}

} // namespace

OPERATOR(Moon, .geometry = 7, .onlyCPU = true)
{
    const Texture surface(1);
    const float radius = float(std::max(call.width, call.height)) * call.slider(0) * 0.5f + 1;
    const Colour colour = moonColour(call.slider(3)) * 65535;
    const Canvas night(call, Canvas::Black);
    drawBall(call, night, radius, 0.2f, [&](uint16_t* pixel, float dx, float dy, float, float shade) {
        const Channels ground =
            surface.at((dx * 0.5f + 0.5f) * float(surface.width()), (dy * 0.5f + 0.5f) * float(surface.height()));
        std::fill_n(pixel, 3, 0); // in a panorama a huge moon meets itself
        addLight(pixel, ground.colour() * colour * shade);
    });

    // The glow is a larger ball around it, and strongest at full moon.
    const float glow = call.slider(4) * 3, fullness = 1 - 2 * std::fabs(call.slider(1) - 0.5f);
    drawBall(call, night, (2 * glow + 1) * radius, 0.6f,
             [&](uint16_t* pixel, float, float, float distance, float shade) {
                 addLight(pixel, colour * (fullness * 1.5f * (1 - distance) * shade * glow * 0.25f));
             });

    const float intensity = std::trunc(call.slider(2) * 16384) / 16384;
    return perTexel(call, night.picture(),
                    [=](Pixel p, Colour moon) { return clamp01(p.colour + moon * intensity); });
}
