// A photo's way through the program: written as a file, read, brought into the core, halved and shown.

#include "core/pictures/bitmap_conversion.h"
#include "core/pictures/display_rendering.h"
#include "core/pictures/resampling.h"
#include "support/test_pictures.h"

#include <cstdlib>
#include <FreeImage.h>
#include <gtest/gtest.h>
#include <QTemporaryDir>

// The photo goes through the same halving and display twice, once directly and once by way of a
// file, so a difference between the two results comes from the file and its conversions.
TEST(FromFileToScreen, EveryKindOfFileShowsTheSamePhoto)
{
    // Both sides are odd, so the half sizes are rounded down to 160 and 120.
    const Picture photo = testPhoto(321, 241, 2);
    const int width = photo.width, height = photo.height, half = width / 2, halfHeight = height / 2;
    const auto shown = [&](const Picture& picture) {
        std::vector<uint16_t> small(size_t(half) * halfHeight * 3);
        std::vector<uint32_t> screen(size_t(half) * halfHeight);
        EXPECT_EQ(MP_SUCCESS, resizePicture(width, height, picture.pixels.data(), half, halfHeight, small.data()));
        EXPECT_EQ(MP_SUCCESS, MP_UI_zoomToARGB(ZoomArea::whole(half, halfHeight, half, halfHeight), small.data(),
                                               screen.data(), 0));
        Picture result = uniformPicture(half, halfHeight, 0, 0, 0);
        // Takes red, green and blue out of bits 16, 8 and 0 and puts each into the upper byte of a
        // 16-bit value: 0xff336699 becomes 0x3300, 0x6600, 0x9900.
        for (size_t i = 0; i < screen.size(); ++i)
            for (int c = 0; c < 3; ++c)
                result.pixels[i * 3 + c] = uint16_t((screen[i] >> (16 - 8 * c) & 255) << 8);
        return result;
    };
    const Picture expected = shown(photo);

    // The fill function has to suit the bitmap type in the same row, and the type has to be one
    // that the format can store. Only the TIFF must come back without a visible difference.
    const struct
    {
        const char* name;
        FREE_IMAGE_TYPE type;
        FREE_IMAGE_FORMAT format;
        int flags;
        int (*fill)(int, int, FIBITMAP*, const uint16_t*);
        int tolerance; // mean difference of a channel, in levels of 8 bits
    } files[] = {{"photo.jpg", FIT_BITMAP, FIF_JPEG, 95, MP_convertRGB16ToBitmap24, 3},
                 {"photo.tif", FIT_RGB16, FIF_TIFF, 0, MP_convertRGB16ToBitmap48, 0},
                 {"photo.exr", FIT_RGBF, FIF_EXR, EXR_FLOAT, MP_convertRGB16ToBitmapFloat, 1}};
    QTemporaryDir folder;
    std::vector<SheetEntry> sheet{{"as it was", expected}};
    for (const auto& file : files) {
        SCOPED_TRACE(file.name);
        const QByteArray path = folder.filePath(file.name).toLocal8Bit();
        // The 24 bits matter for FIT_BITMAP alone; the other types bring their own pixel size.
        FIBITMAP* bitmap = FreeImage_AllocateT(file.type, width, height, 24);
        ASSERT_EQ(MP_SUCCESS, file.fill(width, height, bitmap, photo.pixels.data()));
        ASSERT_TRUE(FreeImage_Save(file.format, bitmap, path, file.flags));
        FreeImage_Unload(bitmap);

        // The bitmap in memory was released first, so what follows rests on the file alone.
        bitmap = FreeImage_Load(file.format, path);
        Picture loaded = uniformPicture(width, height, 0, 0, 0);
        ASSERT_EQ(MP_SUCCESS, convertBitmapToRGB16(width, height, bitmap, loaded.pixels.data()));
        FreeImage_Unload(bitmap);
        const Picture result = shown(loaded);
        sheet.push_back({file.name, result});

        long sum = 0;
        // The shift turns a difference back into levels of 8 bits. With 160 * 120 * 3 = 57600
        // values, a tolerance of 3 allows a sum of 172800.
        for (size_t i = 0; i < result.pixels.size(); ++i)
            sum += std::abs(result.pixels[i] - expected.pixels[i]) >> 8;
        EXPECT_LE(sum, long(file.tolerance * result.pixels.size()));
    }
    // The check of the tolerance doesn't end the test, so the sheet is written for a look at the
    // pictures even if one is too far off.
    savePictureSheet("from_file_to_screen", sheet, 2);
}
