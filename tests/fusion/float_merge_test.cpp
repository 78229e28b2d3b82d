/*
 * Fuses small stacks into a float bitmap and compares it with values worked out in plain doubles:
 * a weighted mean per channel, a stretch between the darkest and the brightest pixel mean, then
 * the power of 2.2. The tests allocate the bitmap, attach it to the stack's data before the call
 * and unload it themselves.
 */
#include "core/progress.h"
#include "core/start_up.h"
#include "fusion/merge/float_merge.h"
#include "stack.h"

#include <cmath>
#include <FreeImage.h>
#include <gtest/gtest.h>

TEST(FloatMerge, StretchesTheMixAndMakesItLinear)
{
    MP_UI_Init("", 8);
    const int width = 300, height = 200;
    Stack stack(width, height);
    stack.add(grain(width, height, 1, 5000, 30000), 40000);
    stack.add(grain(width, height, 2, 10000, 40000), 20000);
    stack.add(grain(width, height, 3), 0);
    for (int x = 0; x < width; ++x)
        stack.manual[2][x] = -300; // less than no weight is the least
    stack.weights[0][7] = stack.weights[1][7] = 0;

    FIBITMAP* const bitmap = FreeImage_AllocateT(FIT_RGBF, width, height);
    stack.record().floatBitmap = bitmap;
    MP_UI_ResetProgress();
    EXPECT_EQ(0, MP_fuseExposuresToFloat(*stack.data, 0, height, -1));
    EXPECT_FLOAT_EQ(0.8f, MP_UI_GetProgress());

    std::vector<double> mix(stack.result.size());
    double low = 1e5, high = 0;
    for (size_t i = 0; i < mix.size(); i += 3) {
        // The zeroed weights of pixel 7 count as 32, like the third photo everywhere, so each
        // share is 32 of 96. Elsewhere the first photo gets 40000 of 60032.
        const double first = i / 3 == 7 ? 32 : 40000, second = i / 3 == 7 ? 32 : 20000; // without weights: the mean
        for (size_t c = i; c < i + 3; ++c)
            mix[c] = (stack.photos[0][c] * first + stack.photos[1][c] * second + stack.photos[2][c] * 32.0) /
                     (first + second + 32) / 65535;
        const double mean = (mix[i] + mix[i + 1] + mix[i + 2]) / 3;
        low = std::min(low, mean);
        high = std::max(high, mean);
    }
    for (int y = 0; y < height; ++y) {
        // FreeImage keeps the bottom row first, so row y of the stack is scan line height - 1 - y.
        const float* row = reinterpret_cast<float*>(FreeImage_GetScanLine(bitmap, height - 1 - y));
        // A single channel can lie below the lowest pixel mean. It is cut to 0, because a negative
        // base with the exponent 2.2 gives NaN.
        for (int i = 0; i < 3 * width; ++i)
            ASSERT_NEAR(std::pow(std::max(mix[size_t(y) * width * 3 + i] - low, 0.0) / (high - low), 2.2), row[i],
                        1e-4)
                << i << ' ' << y;
    }
    FreeImage_Unload(bitmap);
}

TEST(FloatMerge, EvenPicturesAndBitmapsThatDontFit)
{
    MP_UI_Init("", 8);
    Stack stack(4, 3);
    // In an even picture the lowest and the highest mean are equal, which leaves no range to
    // stretch. The expected value is the plain power of 0.5.
    stack.add(evenPicture(4, 3, 32768, 32768, 32768), 65535);
    EXPECT_EQ(0, MP_fuseExposuresToFloat(stack.record(), 0, 3, -1)); // nobody asked for floats

    FIBITMAP* const bitmap = FreeImage_AllocateT(FIT_RGBF, 4, 3);
    stack.data->floatBitmap = bitmap;
    EXPECT_EQ(0, MP_fuseExposuresToFloat(*stack.data, 0, 3, -1));
    const float* pixels = reinterpret_cast<float*>(FreeImage_GetScanLine(bitmap, 1));
    EXPECT_NEAR(std::pow(0.5, 2.2), pixels[4], 1e-4);

    stack.data->height = 2;
    EXPECT_EQ(-1, MP_fuseExposuresToFloat(*stack.data, 0, 2, -1));
    FreeImage_Unload(bitmap);
}
