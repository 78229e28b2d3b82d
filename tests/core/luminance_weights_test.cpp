#include "core/luminance_weights.h"

#include "core/settings.h"

#include <gtest/gtest.h>
#include <vector>

static std::vector<uint16_t> uniform(int width, int height, uint16_t red, uint16_t green, uint16_t blue)
{
    std::vector<uint16_t> picture(size_t(width) * height * 3);
    for (size_t i = 0; i < picture.size(); i += 3) {
        picture[i] = red;
        picture[i + 1] = green;
        picture[i + 2] = blue;
    }
    return picture;
}

TEST(LuminanceWeights, FollowTheMidTonesOfAPicture)
{
    const auto of = [](const std::vector<uint16_t>& picture) { return autoLuminanceWeights(picture.data(), 40, 30); };
    constexpr LuminanceWeights even {1 / 3.0f, 1 / 3.0f, 1 / 3.0f};
    EXPECT_EQ(even, autoLuminanceWeights(nullptr, 40, 30));
    EXPECT_EQ(even, of(uniform(40, 30, 0, 0, 0)));
    EXPECT_EQ(even, of(uniform(40, 30, 65535, 65535, 65535)));
    EXPECT_NEAR(1 / 3.0f, of(uniform(40, 30, 30000, 30000, 30000)).green, 1e-6);

    const LuminanceWeights strong = of(uniform(40, 30, 10000, 30000, 10000));   // one colour is below a fifth: kept
    EXPECT_NEAR(0.2f, strong.red, 0.001);
    EXPECT_NEAR(0.6f, strong.green, 0.001);
    const LuminanceWeights weak = of(uniform(40, 30, 10000, 12000, 10000));     // spread until one falls to a fifth
    EXPECT_GT(weak.green, 0.36f);
    EXPECT_NEAR(1, weak.red + weak.green + weak.blue, 1e-6);

    // A white area next to a green one says nothing about colour.
    std::vector<uint16_t> half = uniform(40, 30, 10000, 30000, 10000);
    std::fill(half.begin(), half.begin() + half.size() / 2, 65535);
    EXPECT_EQ(strong, of(half));
}

TEST(LuminanceWeights, AreTheSameWithOneThreadAndWithEight)
{
    std::vector<uint16_t> picture(size_t(301) * 333 * 3);
    Random random {1};
    for (uint16_t& value : picture)
        value = uint16_t(random.next() * 2);
    MP_UI_Init("", 1);
    const LuminanceWeights alone = autoLuminanceWeights(picture.data(), 301, 333);
    MP_UI_Init("", 8);
    EXPECT_EQ(alone, autoLuminanceWeights(picture.data(), 301, 333));
}
