/*
 * Checks operators that change tone and colour against fixed expected numbers. The large tables go
 * to checkPixelRules, one line per rule: operator, rows of controls, pixel before, pixel after
 * and, where the default does not suit, a tolerance, with 0 for an exact match. Where a result
 * depends on the tones of the whole picture, on the row or on a second picture, a test builds that
 * picture itself and looks at single pixels of the result. The curves and colours at the top are
 * shared by the tables, so changing one changes the expected values of many lines.
 */
#include "pixel_rule.h"

#include "core/dispatcher.h"

#include <gtest/gtest.h>

// Curves are six points, each an input followed by its output. This one darkens below the middle
// and brightens above it, and is symmetric about (0.5, 0.5).
static const std::vector<float> sCurve{0, 0, 0.2f, 0.1f, 0.4f, 0.35f, 0.6f, 0.65f, 0.8f, 0.9f, 1, 1};
// Output equals input, so an operator given this curve must return the pixel unchanged.
static const std::vector<float> diagonal{0, 0, 0.2f, 0.2f, 0.4f, 0.4f, 0.6f, 0.6f, 0.8f, 0.8f, 1, 1};
// Lifts black and ends at white. It makes the ratio of output to input very large for dark pixels,
// which tests the limit on that ratio: a blue of 514 may exceed the other channels by no more than
// 4 * 514 = 2056, hence 8622 beside 6566.
static const std::vector<float> liftedBlack{0, 0.1f, 0.2f, 0.28f, 0.4f, 0.46f, 0.6f, 0.64f, 0.8f, 0.82f, 1, 1};
// The position in which controls such as those of BasicTools, LightShadow and ColorIntensity
// change nothing.
static const std::vector<float> mid{0.5f};

static constexpr std::array<uint16_t, 3> black{0, 0, 0}, white{65535, 65535, 65535}, grey{30000, 30000, 30000},
    red{65535, 0, 0}, brown{40000, 20000, 10000}, blue{10000, 20000, 50000}, yellow{60000, 60000, 6000};

TEST(Levels, FollowTheirRules)
{
    // Several rules scale all three channels by one factor to keep the hue: the s-curve takes
    // brown to 32133, 16066 and 8033, each 0.803 of its input. ManualRGBpoint treats channels
    // separately, so red with points 0.2 and 0.6 gives the 47758 of manualbwpoint while green,
    // with 0 and 1, stays at 20000. WeighedRGB stretches even a lone 1 to 65535 but leaves 0
    // alone, which guards the case of a channel without any light.
    checkPixelRules({
        {"manualbwpoint", {{0}, {1}}, brown, brown, 0},
        {"manualbwpoint", {{0.2f}, {0.6f}}, brown, {47758, 19211, 4938}},
        {"GradationLagrange", {diagonal}, brown, brown, 0},
        {"GradationLagrange", {sCurve}, brown, {32133, 16066, 8033}},
        {"GradationLagrange", {sCurve}, grey, {28590, 28590, 28590}},
        {"GradationLagrange", {evenCurve}, brown, {65535, 56173, 28086}}, // each channel is limited by itself
        {"GradationLagrange", {sCurve}, black, black},
        {"GradationLagrange", {liftedBlack}, black, {7107, 7107, 7107}},          // the first point lies at -0.01
        {"GradationLagrange", {liftedBlack}, {0, 0, 514}, {6566, 6566, 8622}, 4}, // the blue grows fourfold, no
                                                                                  // more
        {"GradationLagrange", {liftedBlack}, grey, {33553, 33553, 33553}, 4},
        {"BasicTools", {mid, mid, mid, evenCurve}, brown, brown, 0},
        {"BasicTools", {{0.6f}, {0.7f}, {0.3f}, evenCurve}, brown, {57408, 17392, 5974}},
        {"BasicTools", {{0.6f}, {0.7f}, {0.3f}, emptyCurve}, brown, brown},
        {"BasicTools", {mid, mid, {1}, evenCurve}, black, black},
        {"LightShadow", {{1}, {0}, mid, mid}, brown, brown, 0},
        {"LightShadow", {{1}, {0}, {0.7f}, {0.8f}}, brown, {45744, 28810, 19120}},
        {"LightShadow", {{0}, {0}, mid, mid}, white, {32767, 32767, 32767}},
        {"LightShadow", {{1}, {0.9f}, mid, mid}, blue, {19, 19, 19}},
        {"ColorLightShadow", {{0.9f}, {0.8f}}, brown, {46988, 15785, 7226}},
        {"ColorLightShadow", {{0.9f}, {0.8f}}, yellow, {60845, 60845, 4309}},
        {"ColorLightShadow", {{0.9f}, {0.8f}}, grey, grey},
        {"ManualRGBpoint", {{0.2f}, {0.6f}, {0}, {1}, {0.1f}, {0.2f}}, brown, {47758, 20000, 12216}},
        {"AdjustLuminance",
         {{0.1f}, {0.2f}, {0.3f}, {0.4f}, {0.6f}, {0.7f}, {0.8f}, {0.9f}},
         brown,
         {35516, 17758, 8879}},
        {"ColorGradation", {sCurve, diagonal, evenCurve}, brown, {32133, 19984, 28086}, 4},
        {"Posterize", {{0.48f}}, brown, {35667, 17833, 8916}},
        {"Posterize", {{0.48f}}, black, black},
        {"WeighedRGB", {{0}, {0}, {0}}, {30000, 0, 1}, {65535, 0, 65535}},
    });
}

// A ramp from black to 50000, with a few values above.
TEST(Levels, TakeTheirPointsFromThePicture)
{
    Picture ramp = uniformPicture(1000, 10, 0, 0, 0);
    // The value is five times the pixel's index, so an index can be read as a rank among the 10000
    // pixels. The last column holds 60000 in each of the ten rows; these are the outliers that the
    // operators have to cut off.
    for (size_t i = 0; i < ramp.pixels.size(); ++i)
        ramp.pixels[i] = i / 3 % 1000 == 999 ? 60000 : uint16_t(i / 3 * 5);
    // Returns the red of the pixel with this index, counted along the rows, as a share of full
    // white.
    const auto level = [&](const char* name, const Rows& rows, size_t pixel) {
        return runOperator(name, ramp, rows).pixels[pixel * 3] / 65535.0;
    };
    const Rows weighed{{0.05f}, {0.05f}, {0.05f}, {0, 100}}; // cuts off 29 of 10000
    EXPECT_EQ(0, level("WeighedRGB", weighed, 27));
    // From the top, the 29 cut off are the ten outliers and nineteen pixels of the ramp, so white
    // begins near index 9980. Halfway between 29 and 9980 lies about 5005. Without cutting the
    // outliers, this pixel would come out darker.
    EXPECT_NEAR(0.5, level("WeighedRGB", weighed, 5005), 0.002);
    EXPECT_EQ(1, level("WeighedRGB", weighed, 9990));

    // With 10000 ranked pixels the 2 % point is near index 200 and the median near 5000. Index
    // 9920 lies just above the 99 % point and must already be white.
    const Rows percentiles{{0.5f}, {0.5f}, {0.9f}, {0, 100}}; // 2, 50 and 99 of 100
    EXPECT_EQ(0, level("percentbwpoint", percentiles, 200));
    EXPECT_NEAR(0.5, level("percentbwpoint", percentiles, 5000), 0.01);
    EXPECT_NEAR(1, level("percentbwpoint", percentiles, 9920), 0.01);
}

TEST(Colours, FollowTheirRules)
{
    // The last three values of each are the red, green and blue of the chosen colour.
    const std::vector<float> gold{0, 0, 0.9f, 0.7f, 0.3f}, warmWhite{0, 0, 1, 0.9f, 0.8f};
    // Whitebalance multiplies each channel by the mean of the chosen white over that white's
    // channel. For {0.9, 0.6, 0} the mean is 0.5: red gives 40000 * 0.5 / 0.9 = 22222, and blue,
    // where the divisor is 0, is held to a factor of 4. A white of zeros changes nothing. RedEyes
    // moves red towards the mean of green and blue, (20000 + 10000) / 2 = 15000. The second
    // ColorSpaceConversion matrix leads to 80000 and -40000, which are clamped to 65535 and 0.
    checkPixelRules({
        {"Greyscale", {{0.8f}, mid, mid, mid, mid, mid}, red, {34948, 34948, 34948}},
        {"Greyscale", {{0.8f}, {0.3f}, mid, mid, mid, mid}, brown, {27997, 27997, 27997}},
        {"Greyscale", {{0.8f}, {0.3f}, mid, mid, mid, {0.2f}}, {60000, 10000, 20000}, {38996, 38996, 38996}},
        {"Greyscale", {{1}, {1}, {1}, {1}, {1}, {1}}, grey, {29997, 29997, 29997}},
        {"ColorFilter", {{0.1f}, {0.2f}, {0.3f}}, brown, {44362, 26617, 17744}},
        {"ColorFilter", {{1}, {0.2f}, {1}}, blue, {17142, 17142, 17142}}, // the circle ends where it began
        {"ColorFilter", {{0.1f}, {0.2f}, {0.3f}}, black, black},
        {"ColorIntensity", {mid, evenCurve}, brown, brown, 0},
        {"ColorIntensity", {{0.5625f}, evenCurve}, brown, {48657, 16396, 5072}},
        {"ColorIntensity", {{0.2f}, evenCurve}, brown, {30550, 22858, 16717}},
        {"ColorIntensity", {{0.2f}, emptyCurve}, brown, {40025, 20045, 10055}},
        {"ColorMix", {{0}, gold}, brown, brown, 0},
        {"ColorMix", {mid, gold}, brown, {37366, 22151, 10382}},
        {"ColorMix", {{1}, gold}, blue, {33512, 27926, 18278}},
        {"ColorTemperature", {{0.35385185f}, evenCurve}, brown, brown, 0},
        {"ColorTemperature", {{0.1f}, evenCurve}, brown, {19791, 21913, 14093}, 4},
        {"ColorTemperature", {{0.9f}, evenCurve}, brown, {48706, 21467, 7086}, 4},
        {"ColorTemperature", {{0.1f}, emptyCurve}, brown, brown, 0},
        {"Whitebalance", {warmWhite}, {65535, 58982, 52428}, {58982, 58982, 58982}},
        {"Whitebalance", {{0, 0, 0.9f, 0.6f, 0}}, brown, {22222, 16667, 40000}}, // at most fourfold
        {"Whitebalance", {{0, 0, 0, 0, 0}}, brown, brown, 0},
        {"ColorBalance", {{0.7f}, mid, {0.4f}}, brown, {46351, 22506, 10000}},
        {"ColorBalance", {{1}, mid, mid}, {100, 100, 100}, {63444, 2518, 2518}},
        {"ColorBalance", {{1}, mid, mid}, black, black},
        {"ColorSpaceConversion",
         {{}, {}, {}, {0, 0, 1, 0, 1, 0, 1, 0, 0}, {1, 0, 0, 0, 1, 0, 0, 0, 1}},
         brown,
         {10000, 20000, 40000},
         0},
        {"ColorSpaceConversion",
         {{}, {}, {}, {1, 0, 0, 0, 1, 0, 0, 0, 1}, {2, 0, 0, -1, 0, 0, 0, 0, 1}},
         brown,
         {65535, 0, 10000},
         0},
        {"ColorSolarize", {{0.2f}}, brown, {46642, 23321, 11660}},
        {"ColorSolarize", {mid}, white, {32833, 32833, 32833}},
        {"ColorSolarize", {mid}, black, black},
        {"RedEyes", {{0.8f}}, brown, {15000, 20000, 10000}},
        {"RedEyes", {{1}}, red, black},
        {"ColorTint", {{0.3f}, glowCurve}, brown, {47200, 32840, 25660}},
        {"OriginalBlend", {{1}, evenCurve}, brown, brown},
        {"Daytime", {{0.65f}, evenCurve}, brown, {44421, 22297, 9788}, 4},
        {"Daytime", {{0}, evenCurve}, brown, {6162, 1989, 457}, 4},
        {"BleachBypass", {{0.25f}, mid, evenCurve}, brown, {23071, 15786, 12143}},
        {"ColorExchange", {{0.3f}, mid, {0.2f}}, brown, {22000, 25200, 22800}},
        {"ColorExchange", {{1}, {1}, {1}}, brown, {10000, 20000, 40000}},
    });
}

// The kernel is called directly because source and destination have to hold different pictures:
// the unchanged photo goes in as source, and the edited one is both read and overwritten.
TEST(Colours, OriginalComesBackIntoTheChangedPicture)
{
    const Picture original = uniformPicture(5, 4, 40000, 20000, 10000);
    Picture picture = uniformPicture(5, 4, 20000, 20000, 30000);
    // A control of 0.75 mixes the two half and half: red (40000 + 20000) / 2 = 30000, blue (10000
    // + 30000) / 2 = 20000.
    MP_Params params = operatorParams({{0.75f}, evenCurve, {0, 100}});
    EXPECT_EQ(0, OpenCLManager::instance()->executeKernel(
                     {"MP_calcPixelOriginalBlend", 5, 4, original.pixels.data(), picture.pixels.data(), params}));
    EXPECT_LE(largestDifference(picture, uniformPicture(5, 4, 30000, 20000, 20000)), 1);
}

TEST(Colours, WaterTakesTheRedFirst)
{
    // One column of four rows is enough, because the effect depends on the row.
    const Picture deep = runOperator("UnderWater", uniformPicture(1, 4, 40000, 20000, 10000), {{0.3f}, {0, 100}});
    const uint16_t top[]{22000, 18500, 10000}, bottom[]{13000, 14000, 10000};
    for (int c = 0; c < 3; ++c) {
        // The bottom row begins at value 9, three rows of three channels further on. From top to
        // bottom red loses 9000 and green 4500, while blue keeps its 10000.
        EXPECT_NEAR(top[c], deep.pixels[c], 4);
        EXPECT_NEAR(bottom[c], deep.pixels[9 + c], 4);
    }
}

TEST(Hues, FollowTheirRules)
{
    // This gold has a different blue from the one in the table of colours, so expected values
    // cannot be moved between the two tables.
    const std::vector<float> gold{0, 0, 0.9f, 0.7f, 0.4f}, plum{0, 0, 0.43f, 0.2f, 0.2f};
    // Grey and black have no hue, so they test what a hue control does without one: HueShift
    // leaves grey alone, and in HSL only the lightness acts, adding 0.2 * 65535 = 13107 to both.
    // SinCity and InvSinCity are opposites: with plum the first keeps brown coloured and turns
    // blue nearly grey, while the second makes brown fully grey and keeps blue.
    checkPixelRules({
        {"Negative", {}, brown, {25535, 45535, 55535}, 0},
        {"Sepia", {evenCurve, gold}, brown, {28777, 24110, 17110}},
        {"Sepia", {evenCurve, {0, 0, 0.9f, 0.8f, 0.6f}}, white, {65535, 65535, 54612}},
        {"Sepia", {emptyCurve, gold}, brown, brown, 0},
        {"HueExpose", {mid, mid, mid, mid, mid, mid}, black, black, 0},
        {"HueExpose", {{0.8f}, {0.2f}, mid, mid, mid, mid}, brown, {57267, 28633, 14316}},
        {"HueExpose", {mid, {0.8f}, mid, mid, mid, mid}, yellow, {65535, 65535, 9549}},
        {"HueExpose", {mid, mid, mid, mid, {0.1f}, mid}, blue, {3340, 6681, 16703}},
        {"HueExpose", {{1}, {1}, {1}, {1}, {1}, {1}}, grey, {29934, 29934, 29934}},
        {"ColorPalette", {{0.9f}, mid, mid, mid, mid, mid, mid, mid}, brown, {40000, 14293, 1440}},
        {"ColorPalette", {mid, mid, mid, mid, mid, {0.2f}, mid, mid}, blue, {26937, 32703, 50000}},
        {"ColorPalette", {{1}, {1}, {1}, {1}, {1}, {1}, {1}, {1}}, white, white, 0},
        {"ColorSpectrum", {{0.9f}, mid, mid, mid, mid, mid, mid, mid}, brown, {31903, 11400, 1148}},
        {"GammaColor", {{0.7f}, mid, {0.3f}}, brown, {48685, 20000, 4731}},
        {"SigmoidColor", {mid, mid, {0.3f}, {1}, {0.8f}, {0}}, brown, {43162, 6364, 16619}},
        {"SigmoidColor", {mid, mid, {0.3f}, {1}, {0.8f}, {0}}, white, white},
        {"HueShift", {{0.8f}, {0.2f}, mid, mid, mid, mid}, brown, {22115, 31922, 10000}},
        {"HueShift", {mid, mid, mid, mid, {0.1f}, mid}, blue, {33182, 45874, 15500}},
        {"HueShift",
         {{0.9f}, {0.9f}, {0.9f}, {0.9f}, {0.9f}, {0.9f}},
         {50000, 10000, 40000},
         {39291, 27340, 26994}},
        {"HueShift", {{0.9f}, {0.9f}, {0.9f}, {0.9f}, {0.9f}, {0.9f}}, grey, grey},
        {"HSL", {{0.6f}, {0.6f}, {0.6f}, evenCurve}, brown, {53107, 49743, 2655}},
        {"HSL", {{0.9f}, {0.9f}, {0.6f}, evenCurve}, grey, {43107, 43107, 43107}},
        {"HSL", {{0.9f}, {0.9f}, {0.6f}, evenCurve}, black, {13107, 13107, 13107}},
        {"Psycho", {{0.6f}, {0.6f}, {0.25f}, evenCurve}, brown, {31408, 2000, 40000}},
        {"Popart", {{0}, mid, mid, {0}, mid}, brown, {7071, 8485, 28284}},
        {"SinCity", {diagonal, plum}, brown, {40475, 16867, 12628}, 4},
        {"SinCity", {diagonal, plum}, blue, {26235, 26341, 27326}, 4},
        {"InvSinCity", {diagonal, plum}, brown, {23315, 23315, 23315}, 4},
        {"InvSinCity", {diagonal, plum}, blue, {8016, 12605, 55045}, 4},
    });
}

TEST(Hues, MandelbrotSetLiesInTheMiddle)
{
    // The input is an even 9, so a pixel the operator failed to write would show up as neither
    // black nor one of the expected colours.
    const Picture set = runOperator("Mandelbrot", uniformPicture(50, 50, 9, 9, 9),
                                    {{0.0241f}, {0}, {0.25f}, {0.5f, 0.5f}, {0, 0, 0.5f, 0.7f, 0.7f}, {0, 100}});
    // Copies the three channels, so that whole colours can be compared at once.
    const auto colour = [&](int x, int y) {
        const uint16_t* pixel = &set.pixels[(y * 50 + x) * 3];
        return std::vector(pixel, pixel + 3);
    };
    EXPECT_EQ((std::vector<uint16_t>{0, 0, 0}), colour(25, 25));
    EXPECT_EQ((std::vector<uint16_t>{23235, 32511, 32511}), colour(0, 0)); // leaves after one step
    // The set is symmetric about the real axis, which runs through row 25 here; rows 10 and 40 are
    // equally far from it.
    EXPECT_EQ(colour(20, 10), colour(20, 40));
}
