/*
 * Checks the maps that sort pixels into brightness bands by their rank, and what builds on them:
 * blurring, comparing, and counting the buffers that fit into memory. As bands follow the order of
 * the pixels and not their values, a darker shot of a scene still matches its map. The tests own
 * the map and temp buffers, with one byte per pixel.
 */
#include "core/machine_room.h"
#include "core/random_numbers.h"
#include "fusion/alignment/level_map.h"

#include "support/test_pictures.h"

#include <algorithm>
#include <gtest/gtest.h>

namespace {

using Map = std::vector<uint8_t>;

// A grey ramp of 0..99 % brightness, one step a column.
Picture ramp()
{
    Picture picture = uniformPicture(100, 3, 0, 0, 0);
    for (size_t i = 0; i < picture.pixels.size(); ++i)
        picture.pixels[i] = uint16_t(i / 3 % 100 * 655);
    return picture;
}

} // namespace

TEST(LevelMap, BandsHoldTheirShareOfThePixels)
{
    using Builder = decltype(&MP_calcLevelMap);
    const struct
    {
        Builder build;
        std::vector<int> cuts;
    } cases[] = {{MP_calcLevelMap, {17, 33, 50, 66, 83}},
                 {MP_calcLevelMap4, {17, 50, 83}},
                 {MP_calcLevelMap12, {8, 17, 25, 33, 42, 50, 58, 66, 74, 83, 92}}};
    const Picture picture = ramp();
    for (const auto& [build, cuts] : cases) {
        Map map(300);
        float q17, q50, q83;
        build(picture.pixels.data(), map.data(), 100, 3, &q17, &q50, &q83);
        // upper_bound counts the cuts up to and including x, so a cut belongs to the band above
        // it: with six bands, column 16 is in band 0 and column 17 in band 1.
        for (int x = 0; x < 100; ++x)
            EXPECT_EQ(std::upper_bound(cuts.begin(), cuts.end(), x) - cuts.begin(), map[200 + x])
                << cuts.size() + 1 << " bands, column " << x;
        EXPECT_NEAR(0.17, q17, 0.001);
        EXPECT_NEAR(0.50, q50, 0.001);
        EXPECT_NEAR(0.83, q83, 0.001);
    }
}

TEST(LevelMap, EvenPicturesGetTheBrightestBand)
{
    // The cuts all fall on the one grey there is, and a pixel equal to a cut goes above it, hence
    // band 5.
    for (const uint16_t grey : {0, 30000, 65535}) {
        const Picture picture = uniformPicture(7, 5, grey, grey, grey);
        Map map(35);
        float q17, q83;
        MP_calcLevelMap(picture.pixels.data(), map.data(), 7, 5, &q17, nullptr, &q83);
        EXPECT_EQ(Map(35, 5), map);
        EXPECT_EQ(q17, q83);
    }
}

TEST(LevelMap, BlurTakesOneMoreValueBehindThanBefore)
{
    for (const auto& [w, h, radius] :
         {std::tuple(5, 5, 2), {37, 23, 2}, {4, 4, 2}, {37, 23, 5}, {3, 40, 9}, {1, 9, 2}}) {
        Map map(w * h), temp(w * h);
        Random random{1};
        for (uint8_t& value : map)
            value = uint8_t(random.next() % 6);

        // The width limits the radius in both directions. A picture one pixel wide gets r = 0 and
        // stays as it is, even along its 9 rows.
        const int r = std::min(radius, w - 1);
        const auto blurred = [&, w = w, h = h](const Map& in, int dx, int dy) {
            Map out = in;
            for (int y = 0; y < h && r > 0; ++y)
                for (int x = 0; x < w; ++x) {
                    unsigned sum = 0;
                    for (int i = 1 - r; i <= r; ++i)
                        sum += in[std::clamp(y + i * dy, 0, h - 1) * w + std::clamp(x + i * dx, 0, w - 1)];
                    // The reciprocal is rounded down and can cost one level: for r = 5, ten values
                    // of 5 give 50 * 104857 >> 20 = 4. An exact division would give 5 and not
                    // match.
                    out[y * w + x] = uint8_t(sum * ((1 << 20) / (2 * r)) >> 20);
                }
            return out;
        };
        const Map expected = blurred(blurred(map, 1, 0), 0, 1);
        MP_blurLevelMap(radius, w, h, map.data(), temp.data());
        EXPECT_EQ(expected, map) << w << " x " << h << ", radius " << radius;
    }
}

TEST(LevelMap, MatchRatios)
{
    const Map a(25, 3);
    Map b = a;
    // The values fit four samples that stand for 16 pixels each: 4 * 16 / 25 = 2.56, and 3 * 16 /
    // 25 = 1.92 when one differs. So this ratio can exceed 1, while the full one counts 23 of 25
    // pixels.
    EXPECT_FLOAT_EQ(2.56f, MP_calcMapMatchRatio(a.data(), b.data(), 5, 5));
    EXPECT_EQ(1, MP_calcMapMatchRatioFull(a.data(), b.data(), 5, 5));
    b[0] = b[6] = 0;
    EXPECT_FLOAT_EQ(1.92f, MP_calcMapMatchRatio(a.data(), b.data(), 5, 5));
    EXPECT_FLOAT_EQ(0.92f, MP_calcMapMatchRatioFull(a.data(), b.data(), 5, 5));
    EXPECT_EQ(0, MP_calcMapMatchRatio(nullptr, b.data(), 5, 5));
}

TEST(LevelMap, APhotoMatchesItsSceneAtAnyExposure)
{
    Picture picture = ramp();
    Map reference(300), map(300), temp(300);
    MP_calcLevelMap(picture.pixels.data(), reference.data(), 100, 3);
    MP_blurLevelMap(2, 100, 3, reference.data(), temp.data());
    const auto match = [&] {
        return MP_compareLevelMaps(reference.data(), temp.data(), map.data(), picture.pixels.data(), 100, 3);
    };

    // Halving keeps the order of the columns and so their bands. Reversing the array later mirrors
    // the ramp and puts dark columns where bright ones were.
    for (uint16_t& value : picture.pixels)
        value /= 2;
    EXPECT_GT(match(), 0.95f);
    std::ranges::reverse(picture.pixels);
    EXPECT_LT(match(), 0.2f);
}

TEST(LevelMap, BuffersFitIntoTheAvailableMemory)
{
    setMemoryBudget(2048, 100);
    EXPECT_EQ(16, MP_probeBufferCount(100, 100, 8));
    EXPECT_EQ(4, MP_probeBufferCount(1024, 3000, 8));
    EXPECT_EQ(1, MP_probeBufferCount(30000, 17000, 8));
    setMemoryBudget(0, 0);
}
