/*
 * Checks the measured exposure ratio, the weight curve drawn for the user interface and the false
 * colours of mean brightness. Both drawing tests set up the program first and then compare single
 * pixels of a buffer. The exposure range is state outside the tests, so the first one puts it back
 * when it ends.
 */
#include "core/start_up.h"
#include "fusion/merge/merge_views.h"
#include "stack.h"

#include <gtest/gtest.h>

TEST(MergeViews, TheExposureRatioOfAFusionIsOneUntilItIsMeasured)
{
    const Stack stack(1, 1);
    float low = 5, high = 5;
    setExposureRange({});
    EXPECT_FLOAT_EQ(1, MP_calcExposureRatio(*stack.data, &low, &high));
    EXPECT_FLOAT_EQ(0, low);
    EXPECT_FLOAT_EQ(1, high);
    // With a measured range the ratio leaves 1. Either output may be null, as here the upper one.
    setExposureRange({0.1f, 0.9f, 0.5f});
    EXPECT_NEAR(2.621, MP_calcExposureRatio(*stack.data, &low, nullptr), 0.001); // 2^1.39
    setExposureRange({});
}

TEST(MergeViews, TheWeightingCurveRisesOverItsGrid)
{
    MP_UI_Init("", 1);
    // Each row is 9 pixels longer than the picture; these must keep their 7, which shows that
    // nothing is drawn past the width.
    const int width = 101, height = 61, stride = 110;
    for (const float value : {0.0f, 0.5f, 1.0f}) {
        std::vector<uint32_t> image(stride * height, 7);
        EXPECT_EQ(0, MP_UI_drawWeightCurve(image.data(), width, height, stride, value));
        int before = 0;
        for (int x = 0; x < width; ++x) {
            // The grey that fills column x: at x = 50 it is 50 / 101 * 255 = 126, so 0xff7e7e7e.
            // It is counted from the bottom row upwards.
            const uint32_t colour = 0xff000000 + uint32_t(float(x) / width * 255) * 0x010101;
            int filled = 0;
            while (filled < height && image[(height - 1 - filled) * stride + x] == colour)
                ++filled;
            EXPECT_GE(filled, before) << x;
            before = filled;
        }
        EXPECT_EQ(height, before);
        EXPECT_EQ(0xff808080, image[0]);
        EXPECT_EQ(0xff2e2e2e, image[stride + 1]);
        EXPECT_EQ(7u, image[width]);
    }
    uint32_t single = 7;
    EXPECT_EQ(0, MP_UI_drawWeightCurve(&single, 1, 1, 1, 0.5f));
    EXPECT_EQ(0xff2e2e2e, single);
    EXPECT_EQ(-2, MP_UI_drawWeightCurve(nullptr, 9, 9, 9, 0.5f));
}

TEST(MergeViews, MeanBrightnessInFalseColours)
{
    MP_UI_Init("", 8);
    struct
    {
        uint16_t first, second;
        Pixels colour;
    } const cases[] = {{0, 0, {65535, 0, 65535}},
                       {0, 26214, {0, 0, 65535}},
                       {65535, 65535, {65535, 0, 0}},
                       {40000, 38643, {0, 65535, 0}}};
    for (const auto& c : cases) {
        Stack stack(2, 1);
        stack.add(evenPicture(2, 1, c.first, c.first, c.first), 1);
        stack.add(evenPicture(2, 1, c.second, c.second, c.second), 1);
        MP_calcFalseColorMeanRows(stack.record(), 0, 1);
        for (int i = 0; i < 6; ++i)
            EXPECT_NEAR(c.colour[i % 3], stack.result[i], 1500) << c.first << ' ' << i;
    }
}
