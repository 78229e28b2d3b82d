// The moon and its glow are drawn on black, and then added to the picture as light.

#include "operators/frame/canvas.h"
#include "operators/frame/texture.h"

#include <numbers>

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
    const bool wraps = call.isPanorama();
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
    const Texture surface(textures::moon[0]);
    const float radius = call.longerSide() * call.slider(0) * 0.5f + 1;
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
    return call.perPixel(night.picture(),
                         [=](Pixel p, Colour moon) { return clamp01(p.colour + moon * intensity); });
}
