// Points that a lens leaves out of focus.

#include "operators/textures/library.h"
#include "support/plain_depth_of_field.h"

#include <gtest/gtest.h>

// Sliders of 3ddof: Typ, Tiefe, Bereich, Unschärfe, Winkel, Leuchten, Sättigung, Präzision.
static Rows depthOfField(float type, float focus, float blur, float glow = 0.25f)
{
    // The ninth row holds blend mode 0 and opacity 100. Angle, saturation and the others not
    // passed in stay at their middle.
    return {{type}, {focus}, {0.5f}, {blur}, {0.5f}, {glow}, {0.5f}, {0.5f}, {0, 100}};
}

// Measures the box around the lit pixels of the 32 textures from 550 to 581 and saves them on a
// sheet.
TEST(ApertureShapes, FillTheirSquare)
{
    std::vector<SheetEntry> sheet;
    for (int number = 0; number < 32; ++number) {
        const TexturePicture shape = texture(550 + number);
        const Picture picture{
            shape.width, shape.height, {shape.words(), shape.words() + shape.width * shape.height * 3}};
        sheet.push_back({std::to_string(number), picture});
        // The box starts inside out, so a texture without any lit pixel gives a negative size and
        // fails.
        int left = shape.width, right = -1, top = shape.height, bottom = -1;
        for (int i = 0; i < shape.width * shape.height; ++i)
            if (picture.pixels[3 * i] > 0) {
                left = std::min(left, i % shape.width), right = std::max(right, i % shape.width);
                top = std::min(top, i / shape.width), bottom = std::max(bottom, i / shape.width);
            }
        // The longer side must span at least 63 pixels; the other may be shorter, as for a narrow
        // shape.
        EXPECT_GE(std::max(right - left, bottom - top) + 1, 63) << number;
        // Columns 0 to 63 add up to 63, so this sum means centred. The tolerance of 1 admits a
        // shape of 63 pixels, from 0 to 62 or from 1 to 63.
        EXPECT_NEAR(left + right, 63, 1) << number;
        EXPECT_NEAR(top + bottom, 63, 1) << number;
    }
    savePictureSheet("aperture_shapes", sheet, 8);
}

TEST(DepthOfField, LeavesThePlaneInFocusAlone)
{
    // Focus 0 belongs to the map value 65535, here present in green alone. So even full blur
    // changes nothing, while the tests below blur with a map of 0 at the same focus.
    const Picture photo = testPhoto(60, 40), map = uniformPicture(9, 9, 0, 65535, 0);
    EXPECT_EQ(0, largestDifference(photo, runOperator("3ddof", photo, depthOfField(0, 0, 1), nullptr, &map)));
    const Picture relief = testDepthMap(30, 20);
    // Here the depths vary and part of the relief is out of focus, but a blur of 0 must still
    // return the photo exactly.
    EXPECT_EQ(0, largestDifference(photo, runOperator("3ddof", photo, depthOfField(0, 0.4f, 0), nullptr, &relief)));
}

TEST(DepthOfField, PointsBecomeTheShapeUpright)
{
    Picture night = uniformPicture(160, 160, 1, 1, 1);
    // A single white pixel at column 80, row 80 draws the shape of the aperture once.
    std::fill_n(&night.pixels[(80 * 160 + 80) * 3], 3, 65535);
    const Picture map = uniformPicture(1, 1, 0, 0, 0);
    const Picture result = runOperator("3ddof", night, depthOfField(1, 0, 0.2f, 1), nullptr, &map);
    // Counts bright values in all three channels of a row and divides by 3 to get pixels. A blur
    // of 0.2 makes the shape 0.2 * 8 * 64, about 102 pixels high, so around row 80 it ends before
    // rows 26 and 134. Narrow at 52 and wide at 98 means that the tip points up.
    const auto widthAt = [&](int y) { // of a drop from 30 to 130
        const uint16_t* row = &result.pixels[size_t(y) * 160 * 3];
        return std::count_if(row, row + 160 * 3, [](uint16_t value) { return value > 1000; }) / 3;
    };
    EXPECT_EQ(0, widthAt(26));
    EXPECT_NEAR(20, widthAt(52), 6);
    EXPECT_NEAR(60, widthAt(98), 6);
    EXPECT_EQ(0, widthAt(134));
}

// Compares the operator with a simple implementation of the same effect, for several types, depths
// and amounts of glow.
TEST(DepthOfField, AgreesWithAPlainLoop)
{
    Picture picture = randomPicture(150, 110);
    // The left half is black, so light that spreads across the hard edge shows clearly.
    for (int y = 0; y < 110; ++y)
        std::fill_n(&picture.pixels[size_t(y) * 150 * 3], 75 * 3, 0);
    const Picture map = testDepthMap(70, 80);
    // Moves angle and saturation away from the middle, where a mistake in either could go
    // unnoticed.
    Rows turnedAndPale = depthOfField(1, 0.3f, 0.15f);
    turnedAndPale[4] = {0.3f};
    turnedAndPale[6] = {0.2f};
    for (const Rows& rows : {turnedAndPale, depthOfField(0, 0, 0.1f), depthOfField(0.5f, 0.3f, 0.15f),
                             depthOfField(1, 0.5f, 0.15f, 0)}) {
        const Picture result = runOperator("3ddof", picture, rows, nullptr, &map);
        const Picture plain = PlainDepthOfField(picture, map, rows).run();
        // Where a shape crosses the left or the right border its columns may shift by one.
        const int reach = int(rows[3][0] * 8 * 64 / 2) + 3;
        // For a blur of 0.15 half a shape is 38 pixels, so reach is 41: the outer 41 columns on
        // both sides may differ by 1000, the 68 between them by 2.
        for (int i = 0; i < 150 * 110 * 3; ++i)
            ASSERT_NEAR(plain.pixels[i], result.pixels[i],
                        i / 3 % 150 < reach || i / 3 % 150 >= 150 - reach ? 1000 : 2)
                << i;
        EXPECT_GT(largestDifference(picture, result), 10000);
        // Source and target are now the same memory. An operator that read pixels it had already
        // overwritten would give another picture.
        Picture inPlace = picture;
        EXPECT_EQ(0, runOperatorInPlace("3ddof", inPlace, rows, &map));
        EXPECT_EQ(0, largestDifference(result, inPlace));
    }
}

// ---- Over the whole picture: Typ, Unschärfe, Winkel, Leuchten, Sättigung, Präzision

TEST(Bokeh, BlursLikeADistantScene)
{
    const Picture photo = testPhoto(90, 60);
    const std::vector<float> middle{0.5f}, layer{0, 100};
    EXPECT_EQ(0, largestDifference(
                     photo, runOperator("BokehBlur", photo, {{0}, {0}, middle, middle, middle, middle, layer})));
    // Blur and glow are the second and fourth row; the glow of 0.25 equals the default of
    // depthOfField(), which the comparison below needs.
    const Rows strong{{0}, {0.3f}, middle, {0.25f}, middle, middle, layer};
    const Picture blurred = runOperator("BokehBlur", photo, strong);
    EXPECT_GT(largestDifference(photo, blurred), 10000);
    // The same as depth of field where all of the scene is equally far away.
    const Picture far = uniformPicture(1, 1, 0, 0, 0);
    // The two sliders have different scales: 0.3 * 5 * 64 and 0.1875 * 8 * 64 are both 96 pixels.
    // Hence the factor 5 / 8.
    EXPECT_LE(
        largestDifference(blurred, runOperator("3ddof", photo, depthOfField(0, 0, 0.3f * 5 / 8), nullptr, &far)),
        1);
}

TEST(Bokeh, LightIsAddedToTheSharpPicture)
{
    const Picture photo = testPhoto(90, 60);
    const std::vector<float> middle{0.5f}, layer{0, 100};
    // Only the glow is 0; the blur stands at its middle and must not show without light to add.
    EXPECT_EQ(0, largestDifference(
                     photo, runOperator("BokehLight", photo, {{0}, middle, middle, {0}, middle, middle, layer})));
    Picture night = uniformPicture(80, 60, 6000, 6000, 6000);
    // A light of 5 x 5 pixels, columns 38 to 42 and rows 28 to 32.
    for (int y = 28; y < 33; ++y)
        std::fill_n(&night.pixels[(y * 80 + 38) * 3], 5 * 3, 65535);
    const Picture lit = runOperator("BokehLight", night, {{0}, {0.1f}, middle, middle, middle, middle, layer});
    // Column 48 is six pixels beyond the edge of the light and must be brighter than column 70,
    // which is 28 beyond it.
    EXPECT_GT(lit.pixels[(30 * 80 + 48) * 3],
              lit.pixels[(30 * 80 + 70) * 3] + 5000); // in the disc around the light
    // The middle of the light is already at the maximum; adding more must stop there and not wrap
    // round to dark.
    EXPECT_EQ(65535, lit.pixels[(30 * 80 + 40) * 3]);
}

TEST(FocusZone, IsSharpInItsMiddle)
{
    const Picture photo = randomPicture(60, 40);
    // The third row puts the centre at half the width and height, which is pixel 30, 20.
    const Picture result = runOperator("Focus", photo, {{0.02f}, {0.1f}, {0.5f, 0.5f}, {0, 100}});
    const auto change = [&](int x, int y) {
        const size_t i = (size_t(y) * 60 + x) * 3;
        return std::abs(photo.pixels[i] - result.pixels[i]);
    };
    EXPECT_EQ(0, change(30, 20));
    int farther = 0;
    // Row 1 is far from the centre. Some random pixels hardly change when blurred, so the mean of
    // the row is tested and not a single pixel.
    for (int x = 0; x < 60; ++x)
        farther += change(x, 1);
    EXPECT_GT(farther / 60, 5000);
}
