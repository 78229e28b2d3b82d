/*
 * Checks the weights of red, green and blue that are derived from a picture. They follow the
 * colour of its mid tones, sum to 1 and fall back to a third each where there is nothing to go by.
 * The last test checks that the same weights also reach the program's setting.
 */
#include "core/luminance_weights.h"
#include "core/settings.h"
#include "core/start_up.h"

#include "support/test_pictures.h"

#include <algorithm>
#include <gtest/gtest.h>

TEST(LuminanceWeights, FollowTheMidTonesOfAPicture)
{
    const auto of = [](const Picture& picture) { return autoLuminanceWeights(picture.pixels.data(), 40, 30); };
    constexpr LuminanceWeights even{1 / 3.0f, 1 / 3.0f, 1 / 3.0f};
    // No picture, pure black and pure white have no mid tones to measure.
    EXPECT_EQ(even, autoLuminanceWeights(nullptr, 40, 30));
    EXPECT_EQ(even, of(uniformPicture(40, 30, 0, 0, 0)));
    EXPECT_EQ(even, of(uniformPicture(40, 30, 65535, 65535, 65535)));
    EXPECT_NEAR(1 / 3.0f, of(uniformPicture(40, 30, 30000, 30000, 30000)).green, 1e-6);

    // The shares are 10000 / 50000 = 0.2 and 30000 / 50000 = 0.6.
    const LuminanceWeights strong =
        of(uniformPicture(40, 30, 10000, 30000, 10000)); // one colour is below a fifth: kept
    EXPECT_NEAR(0.2f, strong.red, 0.001);
    EXPECT_NEAR(0.6f, strong.green, 0.001);
    const LuminanceWeights weak =
        of(uniformPicture(40, 30, 10000, 12000, 10000)); // spread until one falls to a fifth
    EXPECT_GT(weak.green, 0.36f);
    EXPECT_NEAR(1, weak.red + weak.green + weak.blue, 1e-6);

    // A white area next to a green one says nothing about colour.
    Picture half = uniformPicture(40, 30, 10000, 30000, 10000);
    // 1800 of the 3600 values are the first 600 pixels.
    std::fill_n(half.pixels.begin(), half.pixels.size() / 2, 65535);
    EXPECT_EQ(strong, of(half));
}

TEST(LuminanceWeights, AreTheSameWithOneThreadAndWithEight)
{
    const std::vector<uint16_t> picture = randomPicture(301, 333).pixels;
    MP_UI_Init("", 1);
    const LuminanceWeights alone = autoLuminanceWeights(picture.data(), 301, 333);
    MP_UI_Init("", 8);
    // Compared exactly: dividing the work among threads must not even change the rounding.
    EXPECT_EQ(alone, autoLuminanceWeights(picture.data(), 301, 333));
}

TEST(LuminanceWeights, OfAPictureBecomeThoseOfTheProgram)
{
    // Puts the program's weights back at the end, so that other tests don't meet those of the
    // green picture.
    const ScopedSetting<LuminanceWeights> restored(luminanceWeights,
                                                   [](LuminanceWeights w) { setLuminanceWeights(w); }, {});
    const Picture green = uniformPicture(40, 30, 10000, 30000, 10000);
    for (const int parallel : {0, 1}) {
        // Without this, the second round could pass on the weights left by the first.
        setLuminanceWeights({});
        MP_calcAutoLuminanceWeights(green.pixels.data(), 40, 30, parallel);
        EXPECT_NEAR(0.6f, luminanceWeights().green, 0.001) << parallel;
    }
}
