/*
 * Checks values that the rest of the program shares: settings with limits, the calculation mode,
 * picture sizes, lookup tables, random numbers, memory and disk figures and the texture table.
 * They outlive a single test, so the Settings fixture calls MP_UI_Init before and after each of
 * its tests, with the thread count it found, to keep changes from reaching the next one. The
 * progress mark and the memory budget are set back by the tests themselves.
 */
#include "core/colour.h"
#include "core/drawing/line_colours.h"
#include "core/machine_room.h"
#include "core/pictures/picture_sizes.h"
#include "core/progress.h"
#include "core/random_numbers.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "core/texture_table.h"
#include "core/value_tables.h"

#include <cmath>
#include <gtest/gtest.h>

class Settings : public testing::Test
{
protected:
    const int m_threads = MP_UI_GetThreadCount();
    void SetUp() override { MP_UI_Init("", m_threads); }
    void TearDown() override { SetUp(); }
};

TEST(Channels, EveryValueReturns)
{
    for (int value = 0; value < 65536; ++value)
        ASSERT_EQ(toChannel(fromChannel(uint16_t(value))), value);
    // Adding nine equal floats gathers rounding errors; toChannel must still come back to the same
    // integer.
    for (int value = 0; value < 65536; ++value) {
        float sum = 0;
        for (int i = 0; i < 9; ++i)
            sum += fromChannel(uint16_t(value));
        ASSERT_EQ(toChannel(sum / 9), value); // the mean of equal pixels
    }
    EXPECT_EQ(toChannel(-3), 0);
    EXPECT_EQ(toChannel(7), 65535);
    // Converting NaN to an integer is undefined in C++, so it needs a result of its own.
    EXPECT_EQ(toChannel(NAN), 0);
}

TEST_F(Settings, AreBroughtIntoRange)
{
    MP_UI_SetPreviewSize(0.05f);
    EXPECT_EQ(MP_UI_GetPreviewSize(), 0.1f);
    MP_UI_SetDisplayGamma(12);
    EXPECT_EQ(MP_UI_GetDisplayGamma(), 9.99f);
    MP_UI_SetCompressionLevel(-3);
    EXPECT_EQ(MP_UI_GetCompressionLevel(), 0);
    MP_UI_SetResponseSmoothing(40);
    EXPECT_EQ(MP_UI_GetResponseSmoothing(), 31);
    MP_UI_SetLuminanceFlags(0x1221);
    EXPECT_EQ(MP_UI_GetLuminanceFlags(), 0x1221);
    MP_UI_SetLuminanceFlags(0x1021); // nothing to normalise by
    EXPECT_EQ(MP_UI_GetLuminanceFlags(), 0);
}

TEST_F(Settings, ReturnToTheirFormerValue)
{
    MP_UI_SetQuality(0.75f);
    {
        const ScopedSetting coarse(MP_UI_GetQuality, MP_UI_SetQuality, 0.25f);
        EXPECT_EQ(MP_UI_GetQuality(), 0.25f);
    }
    EXPECT_EQ(MP_UI_GetQuality(), 0.75f);
}

TEST_F(Settings, CalculationFallsBackToWhatHasMemory)
{
    const auto modeAfter = [](int mode) {
        MP_UI_SetCalcMode(mode);
        return MP_UI_GetCalcMode();
    };
    // No OpenCL device has memory at this point, so the request for the GPU ends at the plain CPU.
    // As soon as one has, the same request, no mode at all and the unknown mode 7 end there
    // instead.
    EXPECT_EQ(modeAfter(MP_CALCMODE_OPENCL_GPU), MP_CALCMODE_CPU);
    MP_UI_SetMaxMemAllocSize(MP_CALCMODE_OPENCL_CPU, 1e9);
    EXPECT_EQ(modeAfter(MP_CALCMODE_OPENCL_GPU), MP_CALCMODE_OPENCL_CPU);
    EXPECT_EQ(modeAfter(MP_CALCMODE_NONE), MP_CALCMODE_OPENCL_CPU);
    EXPECT_EQ(modeAfter(7), MP_CALCMODE_OPENCL_CPU);
    MP_UI_SetMaxMemAllocSize(MP_CALCMODE_OPENCL_CPU, 0);
    EXPECT_EQ(modeAfter(MP_CALCMODE_CPU), MP_CALCMODE_CPU);
}

TEST_F(Settings, SizesOfPictures)
{
    // Both the width and the area are limited: 30000 by 30000 is halved although a width of 32767
    // is allowed, and 200000 needs a reduction of 8 because 50000 would still be too wide. The
    // picture of 100 by 100 keeps the 2 of the case before it, so the order of the cases counts.
    const struct
    {
        int width, height, limitedWidth, limitedHeight, reduction;
    } cases[] = {{40000, 1000, 20000, 500, 2},
                 {100, 100, 100, 100, 2},
                 {30000, 30000, 15000, 15000, 2},
                 {32767, 16384, 32767, 16384, 1},
                 {200000, 100000, 25000, 12500, 8}};
    for (const auto& each : cases) {
        int width, height;
        MP_UI_LimitImageSize(each.width, each.height, &width, &height);
        EXPECT_EQ(width, each.limitedWidth);
        EXPECT_EQ(height, each.limitedHeight);
        EXPECT_EQ(MP_UI_GetImageReduction(), each.reduction) << each.width;
    }

    float width, height, scale;
    MP_UI_CalcPreviewSize(4000, 3000, 1, &width, &height, &scale);
    EXPECT_EQ(width, 1152);
    EXPECT_EQ(height, 864);
    EXPECT_NEAR(scale, 0.288f, 1e-4f);
    EXPECT_EQ(MP_UI_GetPreviewScalingFactor(), scale);
    // So tiny a size is raised to a scale of about 0.02. The pointer for the scale may be null;
    // the getter has the value all the same.
    MP_UI_CalcPreviewSize(4000, 3000, 1e-6f, &width, &height, nullptr);
    EXPECT_NEAR(MP_UI_GetPreviewScalingFactor(), 0.02f, 0.0011f);
    // The smaller of 100 / 400 and 80 / 200, so that both sides fit.
    EXPECT_EQ(MP_calcScalingFactor(400, 200, 100, 80), 0.25f);
}

TEST_F(Settings, Colours)
{
    EXPECT_EQ(MP_UI_GetLineColor(0), 0x474747u);
    EXPECT_EQ(MP_UI_GetLineColor(1), 0x8f8f8fu);
    EXPECT_EQ(MP_UI_GetLineColor(2), 0xd6d6d6u);
    EXPECT_EQ(MP_UI_GetLineColor(3), 0xffffffu);
    MP_UI_SetBackgroundColor(0x000064);
    EXPECT_EQ(MP_UI_GetHighlightBlendColor(), 0xb25d3au);
}

TEST_F(Settings, Tables)
{
    // Weights are parts of 16384, looked up by a 16-bit fraction: index 32768 is half way and
    // gives 8192. With interpolation 0 even the last index has weight 0, so the neighbouring pixel
    // adds nothing.
    const struct
    {
        int interpolation, index, weight;
    } cases[] = {{0, 65535, 0},    {4, 0, 0},         {4, 32767, 8191},
                 {4, 32768, 8192}, {4, 65535, 16384}, {1, 65535, 16384}};
    for (const auto& each : cases) {
        MP_UI_CalcZoomTable(each.interpolation);
        EXPECT_EQ(MP_zoomTable[each.index], each.weight) << each.interpolation << ' ' << each.index;
    }
    EXPECT_NEAR(MP_expTable[65535], std::exp(-1), 1e-6);
    // The logarithm of 0 is minus infinity, so the table has a small finite value there.
    EXPECT_EQ(MP_log2Table[0], 0.001f);
    EXPECT_EQ(MP_log2Table[65535], 1);
    EXPECT_EQ(MP_clampShort(-70000), -32767);
}

TEST_F(Settings, RandomNumbersRepeat)
{
    MP_setRandomSeed(0);
    EXPECT_EQ(MP_nextRandom(), 38);
    EXPECT_EQ(MP_nextRandom(), 7719);
    MP_setRandomSeed(0);
    // Advancing makes the next number drawn the new seed, here 38 after 0.
    MP_advanceRandomSeed();
    EXPECT_EQ(MP_getRandomSeed(), 38);
    Random own{0};
    EXPECT_EQ(own.next(), 38);
}

TEST_F(Settings, ProgressOnlyRises)
{
    MP_UI_ResetProgress();
    MP_UI_SetProgress(0.5f);
    MP_UI_SetProgress(0.3f);
    EXPECT_EQ(MP_UI_GetProgress(), 0.5f);
    MP_UI_SetProgress(2);
    EXPECT_EQ(MP_UI_GetProgress(), 1);
    MP_UI_ResetProgress();
}

TEST_F(Settings, TheMachine)
{
    float total, available;
    MP_UI_GetMemoryBudget(&total, &available);
    EXPECT_GT(available, 10);
    EXPECT_GT(total, available);
    setMemoryBudget(2048, 1400);
    MP_UI_GetMemoryBudget(&total, &available);
    EXPECT_EQ(total, 2048);
    EXPECT_EQ(available, 1400);
    setMemoryBudget(0, 0);

    double size, free;
    MP_UI_GetDiskSpace("/", &size, &free);
    EXPECT_GT(size, free);
    MP_UI_GetDiskSpace("/no such folder", &size, &free);
    EXPECT_EQ(size, -1);
    EXPECT_EQ(free, -1);
}

TEST_F(Settings, Textures)
{
    // Slots run from 0 to 1023, and requests outside them are ignored. The one accepted below
    // counts 4 * 5 * 3 * 1 = 60.
    MP_UI_AllocTexture(1024, 4, 4, 3, 1);
    MP_UI_AllocTexture(-1, 4, 4, 3, 1);
    EXPECT_EQ(MP_UI_GetTextureMemory(), 0);
    MP_UI_AllocTexture(1023, 4, 5, 3, 1);
    EXPECT_EQ(MP_UI_GetTextureMemory(), 60);
    EXPECT_EQ(MP_getTextureHeight(1023), 5);
    MP_UI_FreeTexture(1023);
    EXPECT_EQ(MP_getTextureData(1023), nullptr);
    EXPECT_EQ(MP_getTextureHeight(1023), -1);
}
