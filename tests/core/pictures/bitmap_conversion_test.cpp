/*
 * Checks the conversions between FreeImage bitmaps and the core's pictures, which have 16 bits for
 * each of three channels. Bitmaps with coloured corners are brought into the core and from there
 * to the screen and into three kinds of bitmap, which shows swapped channels and mirrored rows.
 * Further tests cover the scaling of float pictures, the refusal of unsuitable bitmaps and the
 * adding up of frames. Where it matters, the target is first filled with 4711, so that a value
 * left unwritten can be told from a result.
 */
#include "core/pictures/bitmap_conversion.h"
#include "core/start_up.h"

#include "core/params.h"
#include "core/pictures/display_rendering.h"
#include "core/settings.h"

#include <algorithm>
#include <cmath>
#include <FreeImage.h>
#include <gtest/gtest.h>
#include <limits>
#include <memory>
#include <vector>

namespace {

using Bitmap = std::unique_ptr<FIBITMAP, decltype(&FreeImage_Unload)>;

// The bitmap is released with its owner, even when an ASSERT leaves the test early. The bits
// matter for FIT_BITMAP, as the other types have a fixed size.
Bitmap allocate(FREE_IMAGE_TYPE type, int width, int height, int bits = 0)
{
    return {FreeImage_AllocateT(type, width, height, bits), FreeImage_Unload};
}

// At 24 bits a row has 15 bytes and is padded to 16, so code that takes the rows for one unbroken
// block goes wrong from the second row on.
constexpr int width = 5, height = 3; // an odd width: rows of bitmaps are padded

struct Pixel
{
    int x, y, red, green, blue; // y counts from the top, as in the core
};
// Four different colours: any mirroring, or an exchange of red and blue, changes at least one
// corner.
constexpr Pixel corners[] = {{0, 0, 255, 0, 0}, {4, 0, 0, 255, 0}, {0, 2, 0, 0, 255}, {4, 2, 255, 255, 0}};

// Sets the corners through the library's own functions or its pixel structures.
Bitmap cornered(FREE_IMAGE_TYPE type, int bits)
{
    Bitmap bitmap = allocate(type, width, height, bits);
    for (const Pixel& p : corners) {
        // The library counts its rows from the bottom, so y = 0 is row 2 here.
        BYTE* line = FreeImage_GetScanLine(bitmap.get(), height - 1 - p.y);
        // The scale brings 255 to the range of the type: 255 * 256 = 65280 for 16 bits, 255 / 255
        // = 1 for floats. Alpha isn't set.
        const auto set = [&](auto* row, auto scale) {
            row[p.x].red = p.red * scale;
            row[p.x].green = p.green * scale;
            row[p.x].blue = p.blue * scale;
        };
        RGBQUAD colour{BYTE(p.blue), BYTE(p.green), BYTE(p.red), 255};
        switch (type) {
        case FIT_RGB16:
            set(reinterpret_cast<FIRGB16*>(line), 256);
            break;
        case FIT_RGBA16:
            set(reinterpret_cast<FIRGBA16*>(line), 256);
            break;
        case FIT_RGBF:
            set(reinterpret_cast<FIRGBF*>(line), 1 / 255.0f);
            break;
        case FIT_RGBAF:
            set(reinterpret_cast<FIRGBAF*>(line), 1 / 255.0f);
            break;
        default:
            FreeImage_SetPixelColor(bitmap.get(), p.x, height - 1 - p.y, &colour);
        }
    }
    return bitmap;
}

} // namespace

TEST(BitmapConversion, CornersStayInTheirPlaceThereAndBack)
{
    MP_UI_Init("", 8);
    MP_UI_SetAbort(1); // a photo loaded after a cancelled calculation must not be black
    // White comes out as 65280 where 255 was multiplied by 256, but as 65535 from a float of 1.
    // Both have to become 255 on the screen.
    const struct
    {
        FREE_IMAGE_TYPE type;
        int bits, white;
    } types[] = {{FIT_BITMAP, 24, 65280}, {FIT_BITMAP, 32, 65280}, {FIT_RGB16, 48, 65280},
                 {FIT_RGBA16, 64, 65280}, {FIT_RGBF, 96, 65535},   {FIT_RGBAF, 128, 65535}};
    for (const auto& type : types) {
        SCOPED_TRACE(type.bits);
        std::vector<uint16_t> picture(width * height * 3, 4711);
        ASSERT_EQ(MP_SUCCESS,
                  convertBitmapToRGB16(width, height, cornered(type.type, type.bits).get(), &picture[0]));
        std::vector<uint32_t> screen(width * height);
        ASSERT_EQ(MP_SUCCESS, MP_UI_convertRGB48ToARGB32(width, height, &picture[0], &screen[0]));

        const Bitmap back24 = allocate(FIT_BITMAP, width, height, 24), back48 = allocate(FIT_RGB16, width, height),
                     backFloat = allocate(FIT_RGBF, width, height);
        ASSERT_EQ(MP_SUCCESS, MP_convertRGB16ToBitmap24(width, height, back24.get(), &picture[0]));
        ASSERT_EQ(MP_SUCCESS, MP_convertRGB16ToBitmap48(width, height, back48.get(), &picture[0]));
        ASSERT_EQ(MP_SUCCESS, MP_convertRGB16ToBitmapFloat(width, height, backFloat.get(), &picture[0]));
        for (const Pixel& p : corners) {
            // Corner (4, 2) starts at value (2 * 5 + 4) * 3 = 42.
            const uint16_t* pixel = &picture[(p.y * width + p.x) * 3];
            EXPECT_EQ(p.red ? type.white : 0, pixel[0]);
            EXPECT_EQ(p.green ? type.white : 0, pixel[1]);
            EXPECT_EQ(p.blue ? type.white : 0, pixel[2]);
            EXPECT_EQ(0xff000000 | p.red << 16 | p.green << 8 | p.blue, screen[p.y * width + p.x]);

            RGBQUAD colour;
            FreeImage_GetPixelColor(back24.get(), p.x, height - 1 - p.y, &colour);
            EXPECT_TRUE(colour.rgbRed == p.red && colour.rgbGreen == p.green && colour.rgbBlue == p.blue);
            const auto* row48 = reinterpret_cast<FIRGB16*>(FreeImage_GetScanLine(back48.get(), height - 1 - p.y));
            EXPECT_EQ(pixel[0], row48[p.x].red);
            EXPECT_EQ(pixel[2], row48[p.x].blue);
            const auto* rowFloat =
                reinterpret_cast<FIRGBF*>(FreeImage_GetScanLine(backFloat.get(), height - 1 - p.y));
            // Float bitmaps hold linear light, so the value is raised to the power of 2.2: 65280
            // becomes about 0.9915, not 0.9961.
            EXPECT_NEAR(std::pow(pixel[1] / 65535.0, 2.2), rowFloat[p.x].green, 1e-5);
        }
    }
    // The flag belongs to the whole program and would stay set for the tests that follow.
    MP_UI_SetAbort(0);
}

TEST(BitmapConversion, FloatPicturesFillTheRange)
{
    MP_UI_Init("", 8);
    constexpr float nan = std::numeric_limits<float>::quiet_NaN(), inf = std::numeric_limits<float>::infinity();
    // The curve expected for a value's share of the range. Up to a range of 1 the exponent is 1 /
    // 2.2, which lifts 0.25 to about 34900. Wider ranges brighten the dark parts more: with 1000
    // the divisor grows to about 4.27, and a share of 0.01 gives about 22300 instead of 8100.
    const auto bent = [](double share, double range) {
        return int(std::pow(share, 1 / (2.2 + (range > 1 ? std::log(std::log(range) + 1) : 0))) * 65535);
    };
    // Values are stretched between the darkest and the brightest finite one: 0.3 is half way from
    // 0.2 to 0.4. Negative numbers and NaN count as 0, infinity as the brightest. Without any
    // range the result is black.
    const struct
    {
        const char* name;
        float values[3];
        int expected[3];
    } cases[] = {
        {"0..1", {0, 0.25f, 1}, {0, bent(0.25, 1), 65535}},
        {"brightest and darkest value", {0.2f, 0.3f, 0.4f}, {0, bent(0.5, 0.2), 65535}},
        {"up to 1000", {0, 10, 1000}, {0, bent(0.01, 1000), 65535}},
        {"negative", {-5, 0.5f, 1}, {0, bent(0.5, 1), 65535}},
        {"not a number", {nan, 0, 1}, {0, 0, 65535}},
        {"infinite", {0, 2, inf}, {0, 65535, 65535}},
        {"even and bright", {100000, 100000, 100000}, {0, 0, 0}},
        {"nothing finite", {nan, inf, inf}, {0, 0, 0}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // The same three numbers serve as three grey pixels and as the channels of one pixel. Both
        // have to give the same values, so the range is taken over the channels together, not for
        // each one.
        const Bitmap grey = allocate(FIT_FLOAT, 3, 1), colour = allocate(FIT_RGBF, 1, 1);
        uint16_t fromGrey[9], fromColour[3];
        std::copy_n(c.values, 3, reinterpret_cast<float*>(FreeImage_GetScanLine(grey.get(), 0)));
        std::copy_n(c.values, 3, reinterpret_cast<float*>(FreeImage_GetScanLine(colour.get(), 0)));
        ASSERT_EQ(MP_SUCCESS, convertBitmapToRGB16(3, 1, grey.get(), fromGrey));
        ASSERT_EQ(MP_SUCCESS, MP_convertBitmapFloatToRGB16(1, 1, colour.get(), fromColour));
        for (int i = 0; i < 3; ++i) {
            EXPECT_NEAR(c.expected[i], fromColour[i], 2);
            EXPECT_EQ(fromColour[i], fromGrey[i * 3]);
            EXPECT_EQ(fromColour[i], fromGrey[i * 3 + 2]);
        }
    }
}

TEST(BitmapConversion, OtherBitmapsAreRefusedAndNothingIsWritten)
{
    uint16_t picture[12];
    std::fill_n(picture, 12, 4711);
    const Bitmap palette = allocate(FIT_BITMAP, 2, 2, 8), rgb = allocate(FIT_BITMAP, 2, 2, 24),
                 rgb16 = allocate(FIT_RGB16, 2, 2);
    EXPECT_EQ(MP_NORESOLUTION, MP_convertBitmap24ToRGB16(2, 2, palette.get(), picture));
    EXPECT_EQ(MP_NORESOLUTION, MP_convertBitmap24ToRGB16(2, 2, rgb16.get(), picture));
    EXPECT_EQ(MP_NORESOLUTION, MP_convertBitmap48ToRGB16(2, 2, rgb.get(), picture));
    // 1 x 4 has as many pixels as 2 x 2, yet it is refused: the sides have to match, not just the
    // amount.
    EXPECT_EQ(MP_NORESOLUTION, MP_convertBitmap24ToRGB16(1, 4, rgb.get(), picture));
    EXPECT_EQ(MP_ZEROPOINTER, MP_convertBitmap24ToRGB16(2, 2, nullptr, picture));
    EXPECT_EQ(MP_NORESOLUTION, MP_convertRGB16ToBitmapFloat(2, 2, rgb.get(), picture));
    // Covers the refused calls above together, as they share one target.
    for (const uint16_t value : picture)
        EXPECT_EQ(4711, value);
}

TEST(BitmapConversion, FramesAddUpWithoutClipping)
{
    std::vector<int32_t> sum(7 * 5 * 3);
    const std::vector<uint16_t> frame(sum.size(), 65535);
    for (int i = 0; i < 3; ++i)
        ASSERT_EQ(MP_SUCCESS, MP_accumulateFrames(7, 5, sum.data(), frame.data()));
    // 3 * 65535 = 196605 is too much for 16 bits. The 32-bit sums, which have to start at zero,
    // have room for 32768 such frames.
    EXPECT_EQ(std::vector<int32_t>(sum.size(), 3 * 65535), sum);
}
