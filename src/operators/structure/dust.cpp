// Specks and hairs, dark as on a slide or bright as on a print. The texture has sixteen of them, dark on white.

#include "operators/frame/canvas.h"
#include "operators/frame/random.h"
#include "operators/frame/texture.h"

#include <bitset>
#include <span>

namespace {

constexpr int tileSide = 128, clean = 65000; // texels below this are dust

struct Particle
{
    // scatter() places centres, so `top` and `left` may be negative by up to half a side.
    int top, rows, left;
    int tile;
};

// Of each tile, the rows that have dust in them or in the next
std::array<std::bitset<tileSide>, 16> dustyRows(const Texture& tiles)
{
    std::array<std::bitset<tileSide>, 16> dusty;
    for (int y = 0; y < std::min(4 * tileSide, tiles.height()); ++y)
        for (int x = 0; x < std::min(4 * tileSide, tiles.width()); ++x)
            if (tiles.texel(x, y).g < clean)
                dusty[y / tileSide * 4 + x / tileSide].set(y % tileSide);
    // Rows are looked up by the whole part of their height, so a sample at 40.6 asks for row 40
    // and must also learn of dust in 41.
    for (std::bitset<tileSide>& rows : dusty)
        rows |= rows >> 1;
    return dusty;
}

std::vector<Particle> scatter(const OperatorCall& call, int side)
{
    Random random = randomOfVariant(int(clamp01(call.slider(4)) * 1000));
    const auto somewhere = [&](int size, float shift) {
        // The shift moves all specks alike, and what leaves at the far edge comes back at the near
        // one: with a size of 1000, 750 + 500 gives 1250 and so 250. Half a side comes off because
        // this is the centre.
        const int place = int(float(random.next()) / 32767 * float(size) + clamp01(shift) * float(size));
        return (place >= size ? place - size : place) - side / 2;
    };
    std::vector<Particle> particles;
    // From 1 to 128 specks. Each takes two random numbers, so a higher slider adds specks and
    // leaves the earlier ones in place.
    for (int i = 0; i < int(clamp01(call.slider(1)) * 127 + 1); ++i) {
        const int left = somewhere(call.width, call.position(5).x);
        particles.push_back({somewhere(call.height, call.position(5).y), side, left, i % 16});
    }
    return particles;
}

// `strength` is in 1024ths: above 0 the dust takes light away, below 0 it adds some.
void soil(uint16_t* pixel, int texel, int strength)
{
    // With strength 1024, a texel of 32768 gives the factor 512 of 1024, which halves the channel,
    // and a black texel makes it 0. With strength -512, a texel of 32500 adds 16250. The caller
    // passes only texels below `clean`, so the added light stays positive.
    for (uint16_t& c : std::span(pixel, 3))
        c = uint16_t(
            strength >= 0
                ? c * ((texel * strength >> 16) - strength + 1024) >> 10
                : std::min(((c + clean - texel) * -strength >> 10) + ((1024 + strength) * c >> 10), 65535));
}

} // namespace

OPERATOR(StructureDust, .geometry = 7, .onlyCPU = true)
{
    const Texture tiles = call.texture(0, textures::dust);
    const auto dusty = dustyRows(tiles);
    // At most a fifth of the longer side: 6400 pixels with the slider at 0.5 give 640.
    const int side = int(call.longerSide() * clamp01(call.slider(2)) / 640 * tileSide);
    const int strength = int((2 * clamp01(call.slider(3)) - 1) * 1024);
    // Texels for each pixel. A side of 0 must not divide here; the loop across then finds no
    // pixels.
    const float step = float(tileSide) / float(std::max(side, 1));

    const Canvas canvas(call, Canvas::Photo);
    // Each speck soils what the canvas already holds, so overlapping ones add up.
    canvas.draw(scatter(call, side), [&](const Particle& particle, int first, int end) {
        const float tileLeft = float(particle.tile % 4 * tileSide), tileTop = float(particle.tile / 4 * tileSide);
        for (int y = first; y < end; ++y) {
            const float down = float(y - particle.top) * step;
            if (!dusty[particle.tile][std::min(int(down), tileSide - 1)])
                continue;
            for (int x = std::max(particle.left, 0); x < std::min(particle.left + side, call.width); ++x)
                if (const int texel = tiles.at(tileLeft + float(x - particle.left) * step, tileTop + down).g;
                    texel < clean)
                    soil(canvas.pixel(x, y), texel, strength);
        }
    });
    return canvas.blendOver();
}
