#include "core/drawing/colour_wheel.h"

#include <gtest/gtest.h>

namespace {

TEST(ColourWheel, HueTurnsAndBrightnessFallsOutwards)
{
    const struct
    {
        float x, y, red, green, blue;
    } cases[] = {
        {0.5f, 0.5f, 1, 1, 1},
        {0.5f, 0, 0, 0, 0},
        {0.5f, 0.25f, 0.5f, 0.25f, 0.25f},
        {0, 0, 0, 0, 0},
        {0.5f, 0.75f, 0.25f, 0.5f, 0.5f}, // cyan lies opposite red
        {0.25f, 0.5f, 0.375f, 0.25f, 0.5f},
        {0.75f, 0.5f, 0.375f, 0.5f, 0.25f},
    };
    for (const auto& test : cases) {
        float red, green, blue;
        MP_UI_wheelToRGB(test.x, test.y, &red, &green, &blue);
        EXPECT_NEAR(red, test.red, 1e-5) << test.x << ' ' << test.y;
        EXPECT_NEAR(green, test.green, 1e-5) << test.x << ' ' << test.y;
        EXPECT_NEAR(blue, test.blue, 1e-5) << test.x << ' ' << test.y;
        if (test.red > 0) { // and back
            float x, y;
            MP_UI_rgbToWheel(red, green, blue, &x, &y);
            EXPECT_NEAR(x, test.x, 0.005);
            EXPECT_NEAR(y, test.y, 0.005);
        }
    }
}

} // namespace
