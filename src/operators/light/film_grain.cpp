#include "core/random_numbers.h"
#include "operators/frame/soft_plane.h"

// Film grain: noise that is the same for every channel, as strong and coarse as suits the size of the picture. It
// follows from the place of a pixel and the program's seed alone, so a picture always gets the same grain.
OPERATOR(AddGrain, .curve = 2, .geometry = 4, .onlyCPU = true, .neutral = whenZero<0>)
{
    const float size = call.longerSide();
    const int amplitude = int(std::clamp(size * call.slider(0) * 32766 / 4000 + 1, 1.0f, 32767.0f));
    const uint32_t seed = uint32_t(MP_getRandomSeed()) * 12727479u;
    SoftPlane grain(call.width, call.height, [&](int row, int16_t* values) {
        const uint32_t y = uint32_t(row), width = uint32_t(call.width);
        for (uint32_t x = 0; x < width; ++x) {
            const uint32_t u = 236 + 7 * y + x * (y + 17), v = 246 + 13 * y + x * (y + 11);
            const int noise = int((u * v * 51379u - seed) >> 16 & 0x7fff);
            values[x] = int16_t((noise * 2 * amplitude >> 15) - amplitude);
        }
    });
    const float radius = std::max(size * call.slider(1) * 0.05f * 0.48f - 1, 1.0f);
    grain.blur(int(radius), radius >= 3 ? 3 : radius >= 2 ? 2 : 1, call.isPanorama());

    const Table mask = call.curve(2);
    return call.perPixel([=, &grain](Pixel p) {
        return mix(p.colour, clamp01(p.colour + grain(p.x, p.y) * (32767 / 65535.0f)), mask(p.luminance));
    });
}
