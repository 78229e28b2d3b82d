/*
 * Builds a stack of three photos of the same wall, puts a disc into the last one, and checks that
 * the ghost weights cover it and that the fused picture no longer shows it. A level map of the
 * first photo is the reference, the other photos are compared with it, and the weights go to the
 * stack's manual maps, which fusing then uses. Both the local and the global mode run through the
 * same steps. The mode is a global setting, so it has to be set before the weights are calculated.
 */
#include "core/scratch.h"
#include "core/start_up.h"
#include "core/tone_tables.h"
#include "fusion/weights/deghosting.h"
#include "stack.h"

#include <algorithm>
#include <gtest/gtest.h>

namespace {

constexpr int width = 320, height = 240;

// A wall of small stones, with a little noise of its own in each photo.
Pixels wall(int seed)
{
    constexpr int stone = 4;
    // The stones have a fixed seed and are the same in every photo, while the noise depends on the
    // photo's seed.
    const Pixels stones = grain(width / stone, height / stone, 7, 6000, 60000),
                 noise = grain(width, height, seed, 0, 400);
    // The first colour of a stone serves all three channels, so only the noise is coloured. The
    // photo's size is the index of the value about to be added. At most 60000 + 400 is reached,
    // which fits 16 bits.
    Pixels photo;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            for (int c = 0; c < 3; ++c)
                photo.push_back(
                    uint16_t(stones[(size_t(y / stone) * (width / stone) + x / stone) * 3] + noise[photo.size()]));
    return photo;
}

} // namespace

TEST(Deghosting, WhatOnlyOnePhotoShowsDisappears)
{
    MP_UI_Init("", 8);
    MP_buildSignedCurveTable(0.5f);
    for (const bool local : {false, true}) {
        SCOPED_TRACE(testing::Message() << "local " << local);
        MP_UI_SetDeGhostLocal(local);
        Stack stack(width, height);
        for (int seed = 1; seed <= 3; ++seed)
            stack.add(wall(seed), 20000);
        // Kept as a copy to compare the fused result with.
        const Pixels master = stack.photos[0];
        // In the last photo something stands before the wall that is bright where the wall is dark.
        for (int y = 80; y < 120; ++y)
            for (int x = 80; x < 120; ++x)
                for (int c = 0; c < 3; ++c) {
                    // A dark stone of 6000 becomes 59535, while a value near 32768 hardly changes,
                    // so parts of the disc barely stand out.
                    uint16_t& value = stack.photos[2][(size_t(y) * width + x) * 3 + c];
                    if ((x - 100) * (x - 100) + (y - 100) * (y - 100) < 20 * 20)
                        value = uint16_t(65535 - value);
                }

        // The map has to be made by the function that belongs to the mode set above, since the
        // weights function is not told the mode.
        std::vector<uint8_t> reference(width * height);
        (local ? MP_calcDeGhostLevelMap : MP_calcDeGhostMTB)(master.data(), reference.data(), width, height,
                                                             nullptr, nullptr);
        for (int photo = 1; photo < 3; ++photo) {
            std::vector<int16_t> preview(width * height);
            // Returns 1 if anything was painted and 0 if not. Photo 1 differs from the master by
            // noise alone and must give 0.
            const int painted =
                MP_calcDeGhostWeights(width, height, width, height, stack.photos[photo].data(), reference.data(),
                                      preview.data(), stack.manual[photo].data(), 1);
            EXPECT_EQ(photo == 2, painted);
            EXPECT_EQ(preview, stack.manual[photo]); // both have the same size here
        }
        for (int i = 0; i < width * height; ++i) {
            // The disc has a radius of 20. Paint may spread around it, but not further than 100
            // pixels from its centre in either direction.
            const bool isFar = std::abs(i % width - 100) > 100 || std::abs(i / width - 100) > 100;
            ASSERT_TRUE(stack.manual[2][i] == 0 || !isFar) << i % width << ' ' << i / width;
        }

        // As the preview of a photo of twice the size, it paints the same places there.
        const ScopedSetting half(MP_UI_GetPreviewScalingFactor, MP_UI_SetPreviewScalingFactor, 0.5f);
        std::vector<int16_t> small(width * height), large(4 * width * height);
        EXPECT_EQ(1, MP_calcDeGhostWeights(width, height, 2 * width, 2 * height, stack.photos[2].data(),
                                           reference.data(), small.data(), large.data(), 1));
        double painted = 0, difference = 0;
        // Pixel x, y of the small map is compared with 2x, 2y of the large one, whose rows are
        // twice as long. For 100, 50 that is index 50 * 4 * 320 + 200 = 64200. Painted weights are
        // negative, hence the subtraction.
        for (int i = 0; i < width * height; ++i) {
            painted -= small[i];
            difference += std::abs(small[i] - large[i / width * 4 * width + i % width * 2]);
        }
        // Being strict, this also fails when nothing was painted, as 0 is not less than 0.
        EXPECT_LT(difference, 0.05 * painted);

        stack.fuse(false);
        for (int y = 80; y < 120; ++y)
            for (int x = 80; x < 120; ++x)
                ASSERT_NEAR(master[(size_t(y) * width + x) * 3], stack.result[(size_t(y) * width + x) * 3], 800);
    }
}

TEST(Deghosting, TinyAndEmptyPictures)
{
    MP_UI_Init("", 8);
    for (const bool local : {false, true})
        for (const auto& [w, h] : {std::pair(1, 1), {1, 50}, {50, 1}, {3, 2}}) {
            MP_UI_SetDeGhostLocal(local);
            const Pixels photo = grain(w, h, 1);
            // Starts at 9, above the highest level of 2, so a pixel that was left out shows. The
            // limits start at -1 for the same reason.
            std::vector<uint8_t> map(w * h, 9);
            float lower = -1, upper = -1;
            (local ? MP_calcDeGhostLevelMap : MP_calcDeGhostMTB)(photo.data(), map.data(), w, h, &lower, &upper);
            EXPECT_LE(*std::max_element(map.begin(), map.end()), 2);
            EXPECT_LE(0, lower);
            EXPECT_LE(lower, upper);
            std::vector<int16_t> weights(w * h);
            EXPECT_GE(MP_calcDeGhostWeights(w, h, w, h, photo.data(), map.data(), weights.data(), nullptr, 1), 0);

            // A failed scratch request gives -1, which callers can tell from the 0 for a missing
            // photo below.
            failScratchRequest(1);
            EXPECT_EQ(-1, MP_calcDeGhostWeights(w, h, w, h, photo.data(), map.data(), weights.data(), nullptr, 1));
            failScratchRequest(0);
            EXPECT_EQ(0, MP_calcDeGhostWeights(w, h, w, h, nullptr, map.data(), weights.data(), nullptr, 1));
        }
}
