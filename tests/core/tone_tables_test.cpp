/*
 * Checks the tables that tone mapping looks values up in, and the functions that apply them to a
 * colour, against results worked out by hand. The last test runs the pre-filter over a whole
 * picture. Its luminance flags and the staged scratch failure hold for the whole program, so both
 * are set back to 0 at the end.
 */
#include "core/scratch.h"
#include "core/settings.h"
#include "core/tone_tables.h"

#include <gtest/gtest.h>

static void expectNear(Colour is, Colour expected)
{
    EXPECT_NEAR(is.r, expected.r, 1e-5f);
    EXPECT_NEAR(is.g, expected.g, 1e-5f);
    EXPECT_NEAR(is.b, expected.b, 1e-5f);
}

TEST(ToneTables, EdgeProtection)
{
    const ToneTable table = MP_buildEdgeProtectTable(2, 0.5f);
    EXPECT_EQ((*table)[0], 1);
    // Index 32768 is half way, and the first argument is the exponent: 1 - 0.5 * 0.5 * 0.5 =
    // 0.875.
    EXPECT_NEAR((*table)[32768], 0.875f, 1e-5f);
    EXPECT_EQ((*table)[65535], 0.5f);
    EXPECT_EQ(MP_buildEdgeProtectTable(2, 0.5f), table); // kept
    // So slight a strength gets no table, and a caller has to reckon with the null pointer.
    EXPECT_EQ(MP_buildEdgeProtectTable(2, 0.0005f), nullptr);
}

TEST(ToneTables, ToneCompression)
{
    const Colour colour = {0.25f, 0.5f, 1.2f};
    ToneTable table = MP_buildToneCompressionTable(0.5f);
    expectNear(MP_calcTMtonecompression(table->data(), colour, 0.4f, 0.5f), colour); // too dark to be compressed
    table = MP_buildToneCompressionTable(1);                                         // squares
    expectNear(MP_calcTMtonecompression(table->data(), colour, 0, 1), colour);
    // Half of each value and half of its square: 0.25 gives 0.125 + 0.03125 = 0.15625. For 1.2 the
    // square is held at 1, hence 1.1.
    expectNear(MP_calcTMtonecompression(table->data(), colour, 0.5f, 1), {0.15625f, 0.375f, 1.1f});
}

TEST(ToneTables, DampsBrightnessAndKeepsExtremes)
{
    const Colour source = {0.2f, 0.4f, 0.6f}, result = {1, 0.5f, 0};
    const auto damped = [&](float lum0) {
        return MP_calcTMdarkcompressionDampbrightness(source, result, 0.25f, 0.5f, 0.25f, 0.7f, lum0);
    };
    expectNear(damped(0), source);
    expectNear(damped(1), source);
    expectNear(damped(0.5f), source * 0.35f + result * 0.65f); // 1 - 0.5 * 0.7
}

TEST(ToneTables, SignedCurve)
{
    // Index 32768 stands for 0. Strength 1 doubles the 8192 steps from there to index 40960 and
    // has reached the limit by 60000. At strength 0.25 the lower end is half the limit, yet half
    // way up the value is 11190 and not 8191, so the curve isn't straight.
    const struct
    {
        float strength;
        int index, value;
    } cases[] = {{0.5f, 0, -32767}, {0.5f, 32768, 0},  {0.5f, 65535, 32766},
                 {1, 40960, 16383}, {1, 60000, 32767}, {0.25f, 0, -16383},
                 {0, 0, 0},         {0, 65535, 0},     {0.25f, 49152, 11190}};
    for (const auto& each : cases)
        EXPECT_EQ((*MP_buildSignedCurveTable(each.strength))[each.index], each.value)
            << each.strength << each.index;
}

TEST(ToneTables, PreFilterLeavesTheColoursAlone)
{
    // An even picture stays even, but for what the blur loses, so the shares show.
    const int width = 60, height = 40;
    // The shares are weighted channels over their sum. Weights of 1, 2 and 1 on a colour of 0.25,
    // 0.5 and 0.25 give 0.25, 1 and 0.25 over 1.5, as in the second case.
    const struct
    {
        int flags;
        Colour shares;
    } cases[] = {{0x1100, {0.25f, 0.5f, 0.25f}},
                 {0x1221, {1 / 6.0f, 4 / 6.0f, 1 / 6.0f}},
                 {0x1d00, {1 / 18.0f, 16 / 18.0f, 1 / 18.0f}}};
    std::vector<uint16_t> picture, result(width * height * 3);
    for (int i = 0; i < width * height; ++i)
        picture.insert(picture.end(), {16384, 32768, 16384});
    for (const auto& each : cases) {
        MP_UI_SetLuminanceFlags(each.flags);
        EXPECT_EQ(MP_calcPreFilterImage(1, picture.data(), result.data(), width, height), 0);
        EXPECT_NEAR(result[0] / 32767.0f, each.shares.r, 0.01f) << each.flags;
        EXPECT_NEAR(result[1] / 32767.0f, each.shares.g, 0.01f) << each.flags;
        EXPECT_NEAR(result[2] / 32767.0f, each.shares.b, 0.01f) << each.flags;
    }

    // Two passes with a radius of 1 each reach from -2 to +2 pixels of an edge.
    for (int i = 30 * 3; i < width * 3; i += 3)
        picture[i] = 65535;
    for (int y = 1; y < height; ++y)
        std::copy_n(picture.begin(), width * 3, picture.begin() + y * width * 3);
    MP_UI_SetLuminanceFlags(0x1221);
    MP_calcPreFilterImage(1, picture.data(), result.data(), width, height);
    EXPECT_EQ(result[27 * 3], result[0]);
    EXPECT_GT(result[28 * 3], result[0]);
    EXPECT_LT(result[29 * 3], result[40 * 3]);
    EXPECT_EQ(result[30 * 3], result[40 * 3]);

    // With its first scratch request refused, the filter must return -1 and not let the exception
    // out.
    failScratchRequest(1);
    EXPECT_EQ(MP_calcPreFilterImage(1, picture.data(), result.data(), width, height), -1);
    failScratchRequest(0);
    MP_UI_SetLuminanceFlags(0);
}
