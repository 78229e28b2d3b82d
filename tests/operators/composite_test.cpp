#include "core/dispatcher.h"
#include "core/settings.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>

// The values 1..10000, each once. One of a thousand may be lost at the dark end and a quarter of that at the bright end.
TEST(WeighedBlackAndWhite, CutOffTheRarestValues)
{
    Picture ramp = uniformPicture(100, 100, 0, 0, 0);
    ramp.width = 40, ramp.height = 250;
    for (size_t i = 0; i < ramp.pixels.size(); ++i)
        ramp.pixels[i] = uint16_t(i / 3 + 1);
    MP_UI_SetTimingLog(0);
    MP_Params params = operatorParams({{0}, {0, 100}});
    Picture result = ramp;
    EXPECT_EQ(0, OpenCLManager::instance()->executeKernel("MP_calcPixelWeighedBW", ramp.width, ramp.height, ramp.pixels.data(),
                                                          result.pixels.data(), 6, 6, &params));
    const float black = 10 / 65535.0f, white = 9998 / 65535.0f;
    EXPECT_FLOAT_EQ(black, params.lummin);
    EXPECT_FLOAT_EQ(white, params.lummax);
    for (const int value : {1, 10, 11, 5000, 9997, 9998, 10000})
        EXPECT_NEAR(std::clamp((value - 10) / 9988.0, 0.0, 1.0) * 65535, result.pixels[(value - 1) * 3], 1) << value;

    EXPECT_EQ(0, largestDifference(uniformPicture(9, 5, 65535, 65535, 65535),
                                   runOperator("WeighedBW", uniformPicture(9, 5, 700, 700, 700), {{0}, {0, 100}})));
    const Picture black9 = uniformPicture(9, 5, 0, 0, 0);
    EXPECT_EQ(0, largestDifference(black9, runOperator("WeighedBW", black9, {{0}, {0, 100}})));
}

// The whole range of greys: the black and white points have little to do.
TEST(DynamicLuminance, BendsTheMiddleTones)
{
    Picture ramp = uniformPicture(256, 256, 0, 0, 0);
    for (size_t i = 0; i < ramp.pixels.size(); ++i)
        ramp.pixels[i] = uint16_t(i / 3);
    const auto level = [&](float intensity, float compression, double x) {
        return runOperator("DynamicLuminance", ramp, {{intensity}, {compression}, {0, 100}}).pixels[size_t(x * 65535) * 3] / 65535.0;
    };
    for (const double x : {0.2, 0.4, 0.6, 0.8})
        EXPECT_NEAR(x, level(0.5f, 0.7f, x), 0.01);
    EXPECT_NEAR(0.61, level(1, 0, 0.4), 0.01);
    EXPECT_NEAR(0.16, level(0, 0, 0.4), 0.01);
    EXPECT_NEAR(0.45, level(0, 1, 0.8), 0.01);
}
