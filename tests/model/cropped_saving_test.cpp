/*
 * Saves pictures cropped, signed or with little memory, reads the files back and compares their
 * pixels. The fixture gives each test a fresh folder and a crop together with the pixels it stands
 * for, and isPart compares two saved files. Tests without the fixture check how fractions become
 * whole pixels and how wide a subtitle is painted. The memory budget and the preview mode outlive
 * a single call, so the tests that change them put them back.
 */
#include "core/machine_room.h"
#include "model/files/cropped_saving.h"

#include "model/files/subtitle.h"
#include "support/focus_slices.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"

#include <cstring>
#include <gtest/gtest.h>
#include <QFile>
#include <QPainter>
#include <QScopedValueRollback>
#include <QTemporaryDir>

namespace {

// The rectangle holds shares of the picture. An aspect of -1 leaves the shape to the rectangle
// alone; a positive one is the width divided by the height that the result must have.
SCropData cropOf(FractionRect rect, float aspect = -1)
{
    SCropData crop;
    crop.cropEnabled = true;
    crop.rect = rect;
    crop.aspect = aspect;
    return crop;
}

// m_Part is m_Crop counted in the pixels of a picture of 320 x 240, so a test that compares with
// m_Part needs a picture of that size.
class CroppedSaving : public testing::Test
{
protected:
    QString file(const QString& name) const { return m_Folder.filePath(name); }

    // Whether the one file holds exactly that part of the other.
    static bool isPart(const QString& cropped, const QString& whole, const PictureFormat& format, QRect part)
    {
        const auto load = [&](const QString& path) {
            Bitmap bitmap(FreeImage_Load(FREE_IMAGE_FORMAT(format.library), QFile::encodeName(path)));
            if (format.library ==
                FIF_PFM) // whose first row is the lowest, but the library takes it for the highest
                FreeImage_FlipVertical(bitmap.get());
            return bitmap;
        };
        // The sizes are compared first, because memcmp below takes its row length from the part
        // and would otherwise read beyond a smaller row.
        const Bitmap small = load(cropped), large = load(whole);
        if (!small || !large ||
            QSize(FreeImage_GetWidth(small.get()), FreeImage_GetHeight(small.get())) != part.size())
            return false;
        const int bytes = int(FreeImage_GetBPP(small.get())) / 8;
        // The library counts rows from the bottom. For m_Part, whose last row is 48 + 96 - 1 =
        // 143, this gives 240 - 1 - 143 = 96, so row 0 of the small picture belongs to row 96 of
        // the large one.
        const int below = int(FreeImage_GetHeight(large.get())) - 1 - part.bottom();
        for (int y = 0; y < part.height(); ++y)
            if (std::memcmp(FreeImage_GetScanLine(small.get(), y),
                            FreeImage_GetScanLine(large.get(), below + y) + part.left() * bytes,
                            size_t(part.width()) * bytes) != 0)
                return false;
        return true;
    }

    const QTemporaryDir m_Folder;
    // The numbers are left, top, right and bottom. 0.1 and 0.6 of 320 are 32 and 192, which makes
    // the part 160 wide; 0.2 and 0.6 of 240 are 48 and 144, which makes it 96 high.
    const SCropData m_Crop = cropOf({0.1f, 0.2f, 0.6f, 0.6f});
    // All four numbers are multiples of 16, so the blocks of the part are also blocks of the whole
    // picture and can be compared exactly.
    const QRect m_Part{32, 48, 160, 96}; // of 320 x 240
};

} // namespace

TEST(CroppedPixels, HaveTheAspectThatTheViewOnlyComesCloseTo)
{
    for (const QSize picture : {QSize(6000, 4000), QSize(4000, 6000), QSize(5987, 3991)})
        for (const float aspect : {1.f, 2.f, 1.5f, 4.f / 3, 16.f / 9, 0.5f, 2.f / 3})
            for (const float scale : {1.f, 0.4f})
                for (const float error : {0.99f, 1.01f}) {
                    // The largest rectangle of nearly the wanted shape, one percent too narrow or
                    // too wide. For 6000 x 4000, aspect 1 and an error of 1.01 it is 4040 x 4000.
                    const QSizeF fit = QSizeF(aspect * error, 1).scaled(picture, Qt::KeepAspectRatio) * scale;
                    const float width = float(fit.width() / picture.width());
                    const float height = float(fit.height() / picture.height());
                    // The crop touches the upper right corner, so a part that grows to reach its
                    // aspect could easily stick out of the picture.
                    const QRect part = croppedPixels(cropOf({1 - width, 0, 1, height}, aspect), picture);
                    SCOPED_TRACE(testing::Message() << picture.width() << " wide, aspect " << aspect);
                    EXPECT_TRUE(QRect({}, picture).contains(part));
                    // One pixel is what rounding to whole pixels may cost. The 4040 x 4000 from
                    // above has to become a square, give or take one pixel.
                    EXPECT_LE(std::abs(part.width() - part.height() * aspect), 1);
                    // One percent is the error put in above, and the rest leaves room for
                    // rounding: 4040 may change by 48.
                    EXPECT_NEAR(part.width(), fit.width(), fit.width() * 0.012);
                    EXPECT_GE(part.right(), picture.width() * 0.99);
                }
    // 0.17 to 0.83 of 6000 is 1020 to 4980, just 3960 wide for a height of 4000. The part grows by
    // 20 on both sides to reach the square and keeps its middle.
    EXPECT_EQ(croppedPixels(cropOf({0.17f, 0, 0.83f, 1}, 1), {6000, 4000}), QRect(1000, 0, 4000, 4000));
    // 24 to 5976 is 5952 wide, but 4000 rows at 1.5 need 6000, so the whole picture is taken.
    EXPECT_EQ(croppedPixels(cropOf({0.004f, 0, 0.996f, 1}, 1.5f), {6000, 4000}), QRect(0, 0, 6000, 4000));
    // An empty crop at the very edge still gives one pixel, and that pixel lies inside the
    // picture.
    EXPECT_EQ(croppedPixels(cropOf({1, 0.5f, 1, 0.5f}), {10, 10}), QRect(9, 5, 1, 1));
}

TEST_F(CroppedSaving, EveryFormatHoldsThatPartOfThePicture)
{
    Picture picture = testPhoto();
    for (const PictureFormat& format : pictureFormats()) {
        SCOPED_TRACE(format.extension);
        const QString whole = file(QString("whole.") + format.extension);
        // The extension is in capitals here and as listed for the whole picture, so the format
        // must be found either way.
        const QString cropped = file(QString("part.") + QString(format.extension).toUpper());
        ASSERT_TRUE(saveImageWithCrop(whole, viewOf(picture)));
        ASSERT_TRUE(saveImageWithCrop(cropped, viewOf(picture), m_Crop));
        EXPECT_TRUE(isPart(cropped, whole, format, m_Part)); // it lies on the blocks of JPEG
    }
    EXPECT_FALSE(saveImageWithCrop(file("part.txt"), viewOf(picture)));
}

TEST_F(CroppedSaving, CropsTheFloatFusionButWritesOnTheResult)
{
    const QScopedValueRollback fullSize(getProgramState()->m_bPreviewMode, false);
    CExposureSeries series;
    addPictures(series, focusSlices(3).photos);
    chooseFocusStacking(series);
    ASSERT_TRUE(series.calculateResult(true, true));
    // The test counts on the float format being the last in the list, which is why its files are
    // called pfm.
    const PictureFormat& floats = pictureFormats().back();
    ASSERT_TRUE(writePicture(file("fused.pfm"), floats, bitmapOfStack(series)));
    // Given the series, the saved part comes from the floats of the stack and not from the
    // finished 16-bit result.
    ASSERT_TRUE(saveImageWithCrop(file("part.pfm"), floats, series.full(), m_Crop, {}, {}, &series));
    EXPECT_TRUE(isPart(file("part.pfm"), file("fused.pfm"), floats, m_Part));

    SCropData signature = m_Crop;
    signature.text = "Fossil";
    ASSERT_TRUE(saveImageWithCrop(file("signed.pfm"), floats, series.full(), signature, {}, {}, &series));
    ASSERT_TRUE(saveImageWithCrop(file("result.pfm"), series.full(), signature));
    // With a text the series makes no difference: the file must equal the one saved from the
    // result without it. Both are already cropped, so the part compared is the entire picture.
    EXPECT_TRUE(isPart(file("signed.pfm"), file("result.pfm"), floats, {{}, m_Part.size()}));
}

TEST_F(CroppedSaving, ASubtitleChangesOnlyItsSurroundings)
{
    // The three channels differ slightly, and all lie far from white and from the colour of the
    // box, so each kind of pixel can be told by its red alone.
    const Picture original = uniformPicture(1000, 500, 50001, 50002, 50003);
    Picture picture = original;
    SCropData subtitle;
    subtitle.text = "Ägyptische Gräser";
    subtitle.size = SCropData::Large;
    subtitle.background = true;
    for (const bool atBottom : {true, false}) {
        subtitle.subtitleAtBottom = atBottom;
        ASSERT_TRUE(saveImageWithCrop(file("signed.tiff"), viewOf(picture), subtitle));
        // The text has to be painted on a copy, because the caller's picture is used again for the
        // second position.
        ASSERT_EQ(picture.pixels, original.pixels);

        const Picture saved = readPicture(file("signed.tiff"));
        const auto red = [&](int x, int y) { return saved.pixels[(size_t(y) * 1000 + x) * 3]; };
        // The box mixes picture and a dark grey half and half. Grey 64 is 64 * 257 = 16448 in 16
        // bits, so the mixture is (50001 + 16448) / 2 = 33224.
        const int onBox = (50001 + 64 * 257) / 2;
        // These grow into the smallest rectangles around the pixels that differ, that are fully
        // white, and that are clearly darker than the box. Joining an empty rectangle changes
        // nothing.
        QRect changed, white, shadow;
        for (int y = 0; y < 500; ++y)
            for (int x = 0; x < 1000; ++x) {
                const QRect pixel(x, y, 1, 1);
                changed |= red(x, y) != 50001 ? pixel : QRect();
                white |= red(x, y) == 65535 ? pixel : QRect();
                shadow |= red(x, y) < onBox - 2000 ? pixel : QRect();
            }
        const QRect box = subtitleBox(subtitle, {0, 0, 1000, 500});
        // The change must fill the box and may reach at most 5 pixels beyond it.
        EXPECT_TRUE(changed.contains(box) && box.adjusted(-5, -5, 5, 5).contains(changed));
        EXPECT_NEAR(red(box.left(), box.bottom()), onBox, 100);
        EXPECT_TRUE(box.contains(white) && shadow.contains(white));
        EXPECT_NEAR(white.center().x(), 500, 3);
        EXPECT_NEAR(atBottom ? 500 - white.bottom() : white.top(), 25, 4);
        EXPECT_NEAR(white.height(), 35, 4); // 25 points are 33 pixels
    }
}

TEST(Subtitle, CoversTheSameShareOfASmallViewAtAnyResolution)
{
    SCropData subtitle;
    subtitle.text = "A fossil in the light of the morning";
    subtitle.size = SCropData::Small;
    // Paints the subtitle on black and returns the share of the width it covers. The leftmost
    // bright pixel in the lowest fifth gives half of it, as the text is centred. If nothing was
    // painted, left stays at the middle and the share is 0.
    const auto share = [&](int width, int dpi) {
        QImage view(width, width * 2 / 3, QImage::Format_RGB32);
        view.setDotsPerMeterX(dpi * 10000 / 254);
        view.setDotsPerMeterY(dpi * 10000 / 254);
        view.fill(Qt::black);
        QPainter painter(&view);
        paintSubtitle(painter, subtitle, view.rect());
        int left = width / 2;
        for (int y = view.height() * 4 / 5; y < view.height(); ++y)
            for (int x = 0; x < left; ++x)
                if (qGreen(view.pixel(x, y)) > 60)
                    left = x;
        return 1 - 2.0 * left / width;
    };
    const double large = share(3000, 96);
    // Without this, three views with no text at all would agree with each other.
    EXPECT_GT(large, 0.2);
    EXPECT_NEAR(share(610, 72), large, 0.005);
    EXPECT_NEAR(share(610, 192), large, 0.005);
}

TEST_F(CroppedSaving, WithoutMemoryTheOldFileStays)
{
    Picture picture = testPhoto();
    ASSERT_TRUE(saveImageWithCrop(file("a.tiff"), viewOf(picture)));
    const ShownMessages messages;
    // Between this and the reset stand EXPECTs and no ASSERT, since an ASSERT would leave the test
    // early and keep the tiny budget for the tests after it.
    setMemoryBudget(1000, 10);
    EXPECT_FALSE(saveImageWithCrop(file("a.tiff"), viewOf(picture), m_Crop));
    setMemoryBudget(0, 0);
    EXPECT_EQ(messages.count("Arbeitsspeicher"), 1);
    // The failed save used the same path, so it must not have touched the file before it knew that
    // there was enough memory.
    EXPECT_EQ(readPicture(file("a.tiff")).pixels, picture.pixels);
}

// Its encoder takes far more than the others, and the system would end the program.
TEST_F(CroppedSaving, AJpeg2000IsSavedOnlyWhereItsEncoderHasRoom)
{
    Picture picture = uniformPicture(1000, 1000, 1, 2, 3); // 6 megabytes
    const ShownMessages messages;
    // Beside the program about 15 remain, enough for a TIFF of this picture but not for JPEG 2000.
    // With 160 below about 45 remain, and the same picture can be saved.
    setMemoryBudget(8000, 130); // the program's own 115
    EXPECT_TRUE(saveImageWithCrop(file("a.tiff"), viewOf(picture)));
    EXPECT_FALSE(saveImageWithCrop(file("a.jp2"), viewOf(picture)));
    EXPECT_EQ(messages.count("Arbeitsspeicher"), 1);
    setMemoryBudget(8000, 160);
    EXPECT_TRUE(saveImageWithCrop(file("a.jp2"), viewOf(picture)));
    setMemoryBudget(0, 0);
}
