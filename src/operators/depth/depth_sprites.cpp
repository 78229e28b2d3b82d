// Leaves, stones or snow are strewn over the scene: nearer ones larger and over the others, each as bright as the
// place where it lies.

#include "operators/depth/snowfall.h"
#include "operators/depth/sprite_atlas.h"
#include "operators/frame/canvas.h"
#include "operators/frame/random.h"
#include "operators/textures/library.h"

namespace {

using Cell = SpriteAtlas::Cell;

struct Splat
{
    int top, rows, left; // a square
    uint16_t height;     // towards the viewer
    uint16_t brightness;
    uint8_t sprite;

    int layer() const { return height >> 9; }
};

// ---- How a sprite comes onto the picture. Weights are in 256ths: `kept` of the pixel, and the rest of the sprite.

Channels mixed(Channels pixel, Channels sprite, int kept, int light)
{
    const auto channel = [=](int p, int s) { return std::min((kept * p >> 8) + s * light, 65535); };
    return {channel(pixel.r, sprite.r), channel(pixel.g, sprite.g), channel(pixel.b, sprite.b)};
}

Channels cover(Channels pixel, Channels sprite, int kept, int brightness)
{
    return mixed(pixel, sprite, kept, (256 - kept) * brightness >> 16);
}

Channels coverBrightly(Channels pixel, Channels sprite, int kept, int brightness)
{
    return mixed(pixel, sprite, kept, 2 * (256 - kept) * brightness >> 16);
}

Channels sparkle(Channels pixel, Channels sprite, int kept, int brightness)
{
    return mixed(pixel, sprite, 256, (256 - kept) * brightness >> 16);
}

// What is dark in the sprite lets the picture through.
Channels glisten(Channels pixel, Channels sprite, int kept, int brightness)
{
    const int light = (3 * brightness >> 1) * (256 - kept) >> 16;
    const int shown = std::min((sprite.r + 2 * sprite.g + sprite.b) * light >> 10, 256);
    const auto channel = [=](int p, int s) {
        return std::min(((256 - shown) * p + shown * (((256 - kept) * s * light + kept * p) >> 8)) >> 8, 65535);
    };
    return {channel(pixel.r, sprite.r), channel(pixel.g, sprite.g), channel(pixel.b, sprite.b)};
}

// Not on pixels whose ground is nearer than `reach`
template <auto style>
FRAME_LOOP void paintRow(const Cell* __restrict cells, const uint16_t* __restrict ground, int reach,
                         int transparency, int brightness, int count, uint16_t* __restrict pixels)
{
    for (int i = 0; i < count; ++i) {
        const int kept = transparency + int(cells[i] >> 24);
        const Channels before{pixels[3 * i], pixels[3 * i + 1], pixels[3 * i + 2]};
        const Channels after = style(
            before, {int(cells[i] >> 16 & 255), int(cells[i] >> 8 & 255), int(cells[i] & 255)}, kept, brightness);
        const bool shows = (kept < 255) & (ground[i] <= reach);
        pixels[3 * i] = uint16_t(shows ? after.r : before.r);
        pixels[3 * i + 1] = uint16_t(shows ? after.g : before.g);
        pixels[3 * i + 2] = uint16_t(shows ? after.b : before.b);
    }
}

// `ground` has the height of each pixel, and hides what lies behind it; without it nothing is hidden.
template <auto style>
int strew(const OperatorCall& call, const Texture& texture, std::vector<Splat> splats, float intensity,
          const uint16_t* ground)
{
    std::ranges::stable_sort(splats, {}, &Splat::layer);
    const SpriteAtlas atlas(texture, splats.empty() ? 0 : std::ranges::max(splats, {}, &Splat::rows).rows);
    const int transparency = int(256 * (1 - clamp01(intensity)));
    const Canvas canvas(call, Canvas::Photo);
    canvas.draw(
        splats,
        [&](const Splat& splat, int first, int end) {
            constexpr int thickness = 1024; // of a sprite: ground that is so little nearer does not hide it
            static constexpr uint16_t farAway[SpriteAtlas::side]{};
            Cell room[SpriteAtlas::side];
            const int left = std::max(splat.left, 0), count = std::min(splat.left + splat.rows, call.width) - left;
            for (int y = first; y < end; ++y)
                paintRow<style>(atlas.row(splat.sprite, splat.rows, y - splat.top, room) + (left - splat.left),
                                ground ? ground + size_t(y) * call.width + left : farAway, splat.height + thickness,
                                transparency, splat.brightness, count, canvas.pixel(left, y));
        },
        0.9f);
    return canvas.blendOver();
}

// ---- Where they lie

// In pixels, for a sprite right in front of the viewer
float fullSize(const OperatorCall& call, float slider)
{
    return std::pow(call.previewScale(), 0.4f) * clamp01(slider) * SpriteAtlas::side;
}

int sizeAt(float fullSize, float nearness)
{
    return std::min(int(fullSize * (0.9f * std::sqrt(nearness) + 0.1f)), SpriteAtlas::side);
}

// Of the photo, in a square of about `span` pixels around a place
int brightnessAround(const OperatorCall& call, int x, int y, int span, int step)
{
    const int left = x - span / 2, top = y - span / 2;
    int total = 0, count = 0;
    for (int row = std::max(top, 0); row < std::min(top + span + 1, call.height); row += step)
        for (int column = std::max(left, 0); column < std::min(left + span + 1, call.width);
             column += step, ++count)
            total += roughLuminance(call.inputAt(column, row));
    return total / std::max(count, 1);
}

Splat splatAt(int x, int y, int size, int height, int brightness, int sprite)
{
    return {y - size / 2, size, x - size / 2, uint16_t(height), uint16_t(brightness), uint8_t(sprite)};
}

// In a band of distances, most densely in its middle. Chance depends on the pixel alone. Fills `ground` on the way.
std::vector<Splat> splatsInBand(const OperatorCall& call, const DepthMap& scene, uint16_t* ground)
{
    std::vector<uint16_t> chances(65536);
    std::ranges::generate(chances, [random = randomOfVariant(0)]() mutable { return uint16_t(random.next()); });
    const float middle = call.slider(1), reach = call.slider(2) + 0.001f, largest = fullSize(call, call.slider(4));
    constexpr float pixelsForNone = 715827904; // the larger the picture, the thinner they lie
    const float thinning = 1 - float(call.width) * float(call.height) / pixelsForNone;
    const float density = std::min(8192 * call.slider(3) * thinning * thinning, 8192.0f);

    std::vector<std::vector<Splat>> rows(call.height);
    forEachRow(call.width, call.height, [&](int y) {
        const DepthMap::Row heights = scene.row(y);
        for (int x = 0; x < call.width; ++x) {
            const int height = ground[call.indexOf(x, y)] = uint16_t(heights.height(x));
            const float distance = 1 - float(height) / 65535, aside = std::fabs(distance - middle);
            if (aside >= reach || int(density * (1 - aside / reach) * (0.75f * distance + 0.25f)) <
                                      chances[uint16_t(5533u * y + 3751u * x - 0x7f00)])
                continue;
            if (const int size = sizeAt(largest, 1 - 0.98f * distance); size > 0)
                rows[y].push_back(splatAt(x, y, size, height, brightnessAround(call, x, y, size / 2, size / 8 + 1),
                                          chances[uint16_t(6533u * y + 2751u * x + 25584)] & 15));
        }
    });
    std::vector<Splat> splats;
    for (const std::vector<Splat>& row : rows)
        splats.insert(splats.end(), row.begin(), row.end());
    return splats;
}

// Many faint sprites add up, the more the larger they are.
float faint(float intensity, float size)
{
    return (0.3f - 0.25f * size) * intensity;
}

} // namespace

OPERATOR(3dstructure, .geometry = 7, .onlyCPU = true)
{
    const DepthMap scene(call);
    const int slot = chosenSlot(textures::strewnSprites.firstSlot, textures::strewnSprites.count, call.slider(0));
    const Texture sprites(slot);
    const Scratch<uint16_t> ground(call.pixelCount());
    std::vector<Splat> splats = splatsInBand(call, scene, ground.data());
    if (slot == textures::warmSparks || slot == textures::coldSparks)
        return strew<sparkle>(call, sprites, std::move(splats), faint(call.slider(5), call.slider(4)),
                              ground.data());
    return (slot == textures::drops ? strew<glisten> : strew<cover>)(call, sprites, std::move(splats),
                                                                     call.slider(5), ground.data());
}

OPERATOR(3dsnowcover, .geometry = 6, .onlyCPU = true)
{
    const DepthMap scene(call);
    const Texture sprites = call.texture(0, textures::snowSprites);
    const float scale = call.previewScale(), largest = fullSize(call, call.slider(2));
    const int whiteness = int(128 * clamp01(call.slider(4)));

    std::vector<Flake> flakes =
        snowfall(scene, call.width, call.height, int(scale * scale * clamp01(call.slider(1)) * 1e6f),
                 [&](float done) { return call.goesOn(0.6f * done); });
    call.startMainPassAt(0.6f);
    std::ranges::sort(flakes, {}, [](const Flake& flake) { return std::pair(flake.y, flake.x); });
    std::vector<Splat> splats(flakes.size());
    const auto settle = [&](int first, int end) {
        for (int i = first; i < end; ++i) {
            const auto [x, y, height, sprite] = flakes[i];
            const int size = sizeAt(largest, float(height >> 9) / 128),
                      around = brightnessAround(call, x, y, size / 4, 1);
            splats[i] =
                splatAt(x, y, size, height, (around * (256 - whiteness) + whiteness * 65535 / 2) >> 8, sprite);
        }
    };
    forRows(int(flakes.size()), settle, 64);
    return strew<coverBrightly>(call, sprites, std::move(splats), faint(call.slider(3), call.slider(2)), nullptr);
}
