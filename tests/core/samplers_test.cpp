/*
 * Samples a small picture and its 8-bit counterpart at chosen positions and compares the results
 * with values worked out by hand. As red is linear in x and y, an interpolated value follows
 * straight from the position, while green as its opposite and the constant blue reveal a mixed-up
 * channel. One table of positions serves the clamping, wrapping and nearest-pixel samplers of both
 * depths; rows drawn with the zoom table have their own cases.
 */
#include "core/samplers.h"
#include "core/value_tables.h"

#include <gtest/gtest.h>
#include <limits>
#include <vector>

namespace {

constexpr int w = 4, h = 3;
constexpr float nan = std::numeric_limits<float>::quiet_NaN(), inf = std::numeric_limits<float>::infinity();

// Red grows by 1000 a column and 10000 a row, green is the opposite, blue 500 everywhere. The texture has a 100th.
struct Picture
{
    std::vector<uint16_t> pixels;
    std::vector<uint8_t> texture;

    Picture()
    {
        // Red reaches at most 23000 and green 25000, so a hundredth of either still fits a byte.
        for (int y = 0; y < h; ++y)
            for (int x = 0; x < w; ++x)
                for (int value : {1000 * x + 10000 * y, 25000 - 1000 * x - 10000 * y, 500}) {
                    pixels.push_back(uint16_t(value));
                    texture.push_back(uint8_t(value / 100));
                }
    }
} const picture;

const struct
{
    float x, y;
    int clamped, wrapped; // red between the pixels
    int clampedNearest, wrappedNearest;
} positions[] = {
    {1, 1, 11000, 11000, 11000, 11000},
    {1.5f, 0.25f, 4000, 4000, 1000, 1000},
    {3.5f, 0, 3000, 1500, 3000, 3000},
    {-0.25f, 0, 0, 750, 0, 0},
    {-2, -1, 0, 22000, 0, 22000},
    {9, 7.5f, 23000, 16000, 23000, 11000},
    {0, 2.5f, 20000, 10000, 20000, 20000},
    {nan, 1, 10000, 10000, 10000, 10000},
    {inf, -inf, 0, 0, 0, 0},
    {1e12f, 1, 13000, 10000, 13000, 10000},
};

} // namespace

TEST(Samplers, Pictures)
{
    const uint16_t* image = picture.pixels.data();
    for (const auto& at : positions) {
        SCOPED_TRACE(testing::Message() << at.x << ' ' << at.y);
        int r, g, b;
        MP_tex2D16intBilinearInt(at.x, at.y, w, h, image, &r, &g, &b);
        EXPECT_EQ(r, at.clamped);
        EXPECT_EQ(g, 25000 - at.clamped);
        EXPECT_EQ(b, 500);
        // Given the start of the picture, the samplers of one channel return green.
        EXPECT_EQ(MP_tex2D16intBilinearChannel(at.x, at.y, w, h, image), g);
        uint16_t shorts[3];
        MP_tex2D16intBilinearShort(at.x, at.y, w, h, image, shorts, shorts + 1, shorts + 2);
        EXPECT_EQ(shorts[0], r);
        float red, green, blue;
        MP_tex2D16intBilinear(at.x, at.y, w, h, image, &red, &green, &blue);
        EXPECT_FLOAT_EQ(red, at.clamped / 65535.0f);
        EXPECT_FLOAT_EQ(blue, 500 / 65535.0f);

        MP_tex2D16intBilinearSeemlessInt(at.x, at.y, w, h, image, &r, &g, &b);
        EXPECT_EQ(r, at.wrapped);
        MP_tex2D16intBilinearSeemless(at.x, at.y, w, h, image, &red, &green, &blue);
        EXPECT_FLOAT_EQ(red, at.wrapped / 65535.0f);
        EXPECT_EQ(MP_tex2D16intBilinearSeemlessChannel(at.x, at.y, w, h, image), green);

        MP_tex2D16intPoint(at.x, at.y, w, h, image, &r, &g, &b);
        EXPECT_EQ(r, at.clampedNearest);
        MP_tex2D16intSeemless(at.x, at.y, w, h, image, &red, &green, &blue);
        EXPECT_FLOAT_EQ(red, at.wrappedNearest / 65535.0f);
    }
}

TEST(Samplers, Textures)
{
    const uint8_t* image = picture.texture.data();
    for (const auto& at : positions) {
        SCOPED_TRACE(testing::Message() << at.x << ' ' << at.y);
        float red, green, blue;
        MP_tex2D8intBilinear(at.x, at.y, w, h, image, &red, &green, &blue);
        // A byte is widened by 256: red 11000 is stored as 110 and read as 28160, which is 11000 *
        // 2.56.
        EXPECT_FLOAT_EQ(red, at.clamped * 2.56f / 65535);
        EXPECT_FLOAT_EQ(blue, 5 * 256 / 65535.0f);
        EXPECT_FLOAT_EQ(MP_tex2D8intBilinearChannel(at.x, at.y, w, h, image) / 65535.0f, green);
        float red2, green2;
        MP_tex2D8intBilinear2(at.x, at.y, w, h, image, &red2, &green2);
        EXPECT_EQ(red2, red);
        EXPECT_EQ(green2, green);

        MP_tex2D8intBilinearSeemless(at.x, at.y, w, h, image, &red, &green, &blue);
        EXPECT_FLOAT_EQ(red, at.wrapped * 2.56f / 65535);
        EXPECT_EQ(MP_tex2D8intBilinearSeemlessChannel(at.x, at.y, w, h, image), green);
        float first[3], second[3] = {-1, -1, -1};
        MP_tex2D8intBilinearSeemlessPair(at.x, at.y, w, h, image, image, first, first + 1, first + 2, second);
        EXPECT_EQ(first[1], green);
        EXPECT_EQ(second[0], red);
        // The second texture gets only its red and blue written; the green slot stays as it was.
        EXPECT_EQ(second[1], -1);
        EXPECT_EQ(second[2], blue);

        int r, g, b;
        MP_tex2D8intPoint(at.x, at.y, w, h, image, &r, &g, &b);
        EXPECT_EQ(r, at.clampedNearest / 100 * 256);
    }
}

TEST(Samplers, RowsWithTheChosenInterpolation)
{
    const auto redOf = [](const std::vector<uint16_t>& row) {
        return std::vector<int>{row[0], row[3], row[6], row[9]};
    };
    // The four pixels lie at x = -1.25, 0.25, 1.75 and 3.25, on y = 1.5. Interpolated between rows
    // 1 and 2, red is 15000 + 1000 * x, so 0.25 would give 15250; with the table's integer weights
    // it comes out as 15248.
    const struct
    {
        int interpolation;
        std::vector<int> whole, inside;
    } cases[] = {
        {0, {10000, 10000, 11000, 13000}, {7, 10000, 11000, 13000}},
        {1, {14999, 15248, 16748, 17999}, {7, 15248, 16748, 17999}},
    };
    for (const auto& each : cases) {
        MP_UI_CalcZoomTable(each.interpolation);
        std::vector<uint16_t> row(3 * w, 7);
        MP_sampleRowZoomTable(-1.25f, 1.5f, 1.5f, w, h, picture.pixels.data(), row.data());
        EXPECT_EQ(redOf(row), each.whole);
        row.assign(3 * w, 7);
        // The first pixel lies left of the picture. This variant skips it, so the 7 from the
        // filling remains.
        MP_sampleRowZoomTableInside(-1.25f, 1.5f, 1.5f, w, h, picture.pixels.data(), row.data());
        EXPECT_EQ(redOf(row), each.inside);
        MP_samplePixelZoomTable(1.75f, 1.5f, w, h, picture.pixels.data(), row.data());
        EXPECT_EQ(row[0], each.whole[2]);
    }
    MP_UI_CalcZoomTable(1);
}
