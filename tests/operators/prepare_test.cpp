#include "support/test_pictures.h"

#include <cmath>
#include <gtest/gtest.h>

TEST(ReExposePicture, ThereAndBackKeepsTheLevels)
{
    Picture ramp = uniformPicture(256, 86, 0, 0, 0);
    for (size_t i = 0; i < ramp.pixels.size(); ++i)
        ramp.pixels[i] = uint16_t(std::min<size_t>(i, 65535));

    EXPECT_EQ(0, largestDifference(ramp, runOperator("ReExposePicture", ramp, {{0.3f}, {0.3f}})));
    const Picture bright = runOperator("ReExposePicture", ramp, {{0.5f}, {1}});
    EXPECT_NEAR(65535 * std::pow(30000 / 65535.0, 0.40613), bright.pixels[30000], 1);
    EXPECT_LE(largestDifference(ramp, runOperator("ReExposePicture", bright, {{1}, {0.5f}})), 1);
}
