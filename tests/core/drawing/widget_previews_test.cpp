/*
 * Checks the small preview pictures by looking at single pixels of 32-bit buffers that the tests
 * allocate themselves. The drawn result is compared with a picture in text, with fixed colours or
 * with a second drawing of the same strip. Return values count as well: the strip reports the
 * temperature under its mark, the colour field the colour at its position.
 */
#include "core/drawing/widget_previews.h"

#include <gtest/gtest.h>
#include <string>
#include <vector>

namespace {

// The upper left quarter of the shape, where no line of the cross runs: '#' inside, '.' outside.
std::string kernelQuarter(float exponent)
{
    constexpr int size = 16;
    std::vector<uint32_t> pixels(size * size);
    EXPECT_EQ(MP_UI_drawKernelShape(pixels.data(), size, size, size, exponent), 0);
    std::string rows;
    for (int row = 0; row < size / 2; ++row, rows += '\n')
        for (int column = 0; column < size / 2; ++column)
            rows += pixels[size_t(row * size + column)] == 0xffffffff ? '#' : '.';
    return rows;
}

TEST(WidgetPreviews, KernelGoesFromRectangleOverEllipseToDiamond)
{
    // Row 0 stays empty even with an exponent near 0, while column 0 is filled from row 1 on. With
    // the two larger exponents column 0 is empty too.
    EXPECT_EQ(kernelQuarter(0.01f), "........\n########\n########\n########\n"
                                    "########\n########\n########\n########\n");
    EXPECT_EQ(kernelQuarter(1), "........\n.....###\n...#####\n..######\n"
                                "..######\n.#######\n.#######\n.#######\n");
    // The edge is a straight diagonal: row 1 starts at column 7, row 7 at column 1.
    EXPECT_EQ(kernelQuarter(2), "........\n.......#\n......##\n.....###\n"
                                "....####\n...#####\n..######\n.#######\n");
}

TEST(WidgetPreviews, LuminanceStaysGrey)
{
    constexpr int size = 20, centre = size / 2 * size + size / 2;
    std::vector<uint32_t> pixels(size * size);
    for (const float weight : {1 / 3.0f, 1.0f}) { // the weights sum to 1, and to 3
        MP_UI_drawLuminancePlane(pixels.data(), size, size, size, weight, weight, weight);
        // The product repeats the lowest byte in the three channels, 0x7f becoming 0x7f7f7f, so a
        // channel that runs over into the next one shows.
        for (const uint32_t pixel : pixels)
            EXPECT_EQ(pixel & 0xffffff, (pixel & 0xff) * 0x010101);
        EXPECT_EQ(pixels[0], 0xff000000);
        EXPECT_GE(pixels[centre] & 0xff, 0xfeu);
    }
}

TEST(WidgetPreviews, StripMarksTheTemperature)
{
    constexpr int width = 100;
    std::vector<uint32_t> plain(width), marked(width);
    // A mark at -0.06 would lie six columns left of the strip, too far away to touch it, so this
    // is the strip without a mark.
    MP_UI_drawTemperatureStrip(plain.data(), width, 1, width, 1000, 16500, -0.06f);
    // Half way is 1000 + 0.5 * 15500 = 8750 kelvin. A mark of 1 belongs to the last column, 99, as
    // there is no column 100.
    const struct
    {
        float mark;
        int column;
        float kelvin;
    } cases[] = {{0, 0, 1000}, {0.5f, 50, 8750}, {1, 99, 16500}};
    for (const auto& test : cases) {
        const float kelvin = MP_UI_drawTemperatureStrip(marked.data(), width, 1, width, 1000, 16500, test.mark);
        EXPECT_EQ(kelvin, test.kelvin);
        for (int column = 0; column < width; ++column) {
            const size_t i = size_t(column);
            // The mark at column 50 changes columns 48 to 52, the one at 99 just 97 to 99. The
            // buffer isn't cleared between the cases, so each call has to paint over the former
            // mark.
            EXPECT_EQ(marked[i] != plain[i], std::abs(column - test.column) <= 2) << test.mark << ' ' << column;
        }
    }
    EXPECT_EQ(MP_UI_drawTemperatureStrip(nullptr, width, 1, width, 1000, 16500, 0), -2);
}

} // namespace

TEST(WidgetPreviews, StyleFieldAndPowerCurveHaveTheirPixels)
{
    std::vector<uint32_t> dark(60 * 20), light(dark), curve(dark);
    EXPECT_EQ(MP_UI_drawStyleColorField(dark.data(), 60, 20, 60, 0.5f, 0.5f, 0), 0x4d6464); // cyan, half faded
    EXPECT_EQ(MP_UI_drawStyleColorField(light.data(), 60, 20, 60, 2, 2, 1), 0x5f5f5f);
    MP_UI_drawPowerCurve(curve.data(), 60, 20, 60, 2);
    // Position 0.5, 0.5 is pixel (30, 10), and two probes lie close beside it. On the curve, 0.5
    // squared is 0.25, or 5 of 20 rows from the bottom: row 15 is brighter than row 14.
    const struct
    {
        const std::vector<uint32_t>& picture;
        int x, y;
        uint32_t colour;
    } cases[] = {
        {dark, 0, 0, 0x633535},    {dark, 5, 0, 0x634c35},   {dark, 40, 0, 0x353563},  {light, 20, 0, 0x66bd66},
        {light, 0, 10, 0xbf9393},  {dark, 32, 12, 0xe5e5e5}, {dark, 33, 10, 0x191919}, {curve, 30, 14, 0x2e2e2e},
        {curve, 30, 15, 0x7f7f7f}, {curve, 0, 19, 0x2e2e2e},
    };
    for (const auto& c : cases)
        EXPECT_EQ(c.picture[size_t(c.y * 60 + c.x)], 0xff000000 | c.colour) << c.x << ", " << c.y;

    float x = 0, y = 0;
    // The way back from colour to position: each channel is one above the 0x4d6464 found at 0.5,
    // 0.5, so a near colour must do.
    MP_UI_findStyleColorPosition(400, 100, 0x4e6565, 0, &x, &y);
    EXPECT_NEAR(x, 0.5f, 0.01f);
    EXPECT_NEAR(y, 0.5f, 0.02f);
}
