/*
 * Follows a decoded bitmap on its way into a photo: colour matrices, conversion of each pixel
 * format to 48 bits, the operators chosen by the import settings, reloading from the file and
 * matching a target brightness. The operator test records runs through observeOperators and
 * compares their names and order. The reload test changes a whole series first and then replaces
 * the file on disk, so both the pixels and the metadata have to follow or stay.
 */
#include "core/dispatcher.h"
#include "model/files/image_decoding.h"
#include "model/photo/colour_spaces.h"
#include "model/photo_files.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"

#include <array>
#include <FreeImage.h>
#include <gtest/gtest.h>
#include <QTemporaryDir>

namespace {

using Buffer = std::array<uint16_t, 12>;

// White, red / green, black
Bitmap fourColours()
{
    // Row 1 is the upper one, as the library counts from the bottom, and an RGBQUAD starts with
    // blue. The fourth pixel is not set and keeps the black of a new bitmap.
    Bitmap bitmap(FreeImage_Allocate(2, 2, 24));
    RGBQUAD white{255, 255, 255, 0}, red{0, 0, 255, 0}, green{0, 255, 0, 0};
    FreeImage_SetPixelColor(bitmap.get(), 0, 1, &white);
    FreeImage_SetPixelColor(bitmap.get(), 1, 1, &red);
    FreeImage_SetPixelColor(bitmap.get(), 0, 0, &green);
    return bitmap;
}

} // namespace

TEST(ExposurePreparation, WhiteStaysWhiteInEveryColourSpace)
{
    float toXyz[9], toRgb[9];
    rgbToXyz(0, toXyz);
    // One channel of toRgb * toXyz * rgb. It refers to toRgb, so xyzToRgb has to fill that matrix
    // before each use.
    const auto converted = [&](int channel, std::array<float, 3> rgb) {
        float value = 0;
        for (int i = 0; i < 3; ++i)
            for (int j = 0; j < 3; ++j)
                value += toRgb[channel * 3 + i] * toXyz[i * 3 + j] * rgb[size_t(j)];
        return value;
    };
    for (int space = 0; space < ColourSpaceCount; ++space) {
        xyzToRgb(space, toRgb);
        for (int channel = 0; channel < 3; ++channel)
            EXPECT_NEAR(converted(channel, {1, 1, 1}), 1, 0.001) << space;
    }
    xyzToRgb(2, toRgb); // ProPhoto RGB has another white
    // White alone would also pass with matrices that mix the colours wrongly but whose rows still
    // add up to 1, so a pure green is checked as well.
    const float green[] = {0.3300f, 0.8735f, 0.1177f};
    for (int channel = 0; channel < 3; ++channel)
        EXPECT_NEAR(converted(channel, {0, 1, 0}), green[channel], 0.001);
}

TEST(ExposurePreparation, EveryKindOfPixelArrivesOrIsRefused)
{
    // Eight bits move up by eight, so 255 becomes 65280. Red and green turn into greys by their
    // share in brightness: 0.2126 * 255 = 54 and 0.7152 * 255 = 182.
    constexpr uint16_t full = 65280, r = 54 << 8, g = 182 << 8;
    constexpr Buffer colours{full, full, full, full, 0, 0, 0, full, 0, 0, 0, 0};
    constexpr Buffer greys{full, full, full, r, r, r, g, g, g, 0, 0, 0};
    // A float of 1 reaches the full 65535, unlike the shifted 255 of the integer formats.
    constexpr Buffer floats{65535, 65535, 65535, 65535, 0, 0, 0, 65535, 0, 0, 0, 0};
    // The threshold of 128 lies between the grey of red, 54, and that of green, 182, so red turns
    // black and green turns white.
    constexpr Buffer blackAndWhite{full, full, full, 0, 0, 0, full, full, full, 0, 0, 0};
    // All zeros, like the buffer before the call: a refused bitmap must leave it untouched.
    constexpr Buffer refused{};
    const auto to = [](FREE_IMAGE_TYPE type) {
        return [=](FIBITMAP* b) { return FreeImage_ConvertToType(b, type); };
    };
    const auto grey = [&](FREE_IMAGE_TYPE type) {
        // The grey step belongs to a temporary Bitmap and is freed once the second conversion has
        // returned.
        return
            [=](FIBITMAP* b) { return FreeImage_ConvertToType(Bitmap(FreeImage_ConvertTo8Bits(b)).get(), type); };
    };
    const struct
    {
        const char* name;
        // Must return a new bitmap, because the caller takes ownership of it while fourColours()
        // frees its own. That is why 24 bits needs a clone.
        std::function<FIBITMAP*(FIBITMAP*)> convert;
        Buffer expected;
    } cases[] = {
        {"1 bit", [](FIBITMAP* b) { return FreeImage_Threshold(b, 128); }, blackAndWhite},
        {"palette", [](FIBITMAP* b) { return FreeImage_ColorQuantize(b, FIQ_WUQUANT); }, colours},
        {"grey", FreeImage_ConvertTo8Bits, greys},
        {"15 bits", FreeImage_ConvertTo16Bits555, colours},
        {"16 bits", FreeImage_ConvertTo16Bits565, colours},
        {"24 bits", FreeImage_Clone, colours},
        {"32 bits", FreeImage_ConvertTo32Bits, colours},
        {"16-bit grey", to(FIT_UINT16), greys},
        {"48 bits", to(FIT_RGB16), colours},
        {"64 bits", to(FIT_RGBA16), colours},
        {"float RGB", to(FIT_RGBF), floats},
        {"float RGBA", to(FIT_RGBAF), floats},
        {"signed", grey(FIT_INT16), refused},
        {"32-bit grey", grey(FIT_UINT32), refused},
        {"double", grey(FIT_DOUBLE), refused},
        {"complex", grey(FIT_COMPLEX), refused},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        const Bitmap bitmap(c.convert(fourColours().get()));
        ASSERT_TRUE(bitmap);
        Buffer buffer{};
        EXPECT_EQ(c.expected != refused, convertBitmapToRGB48(bitmap.get(), buffer.data(), {}));
        EXPECT_EQ(c.expected, buffer);
    }
}

TEST(ExposurePreparation, RunsWhatTheImportSettingsAskFor)
{
    // The colour space alone runs an operator of its own, but together with dark areas a single
    // CombinedPrePass does both. The order in the list counts too.
    const struct
    {
        const char* name;
        void (*choose)(ImportSettings&);
        QStringList operators; // with the value of the first control
    } cases[] = {
        {"nothing", [](ImportSettings&) {}, {}},
        {"quick denoising", [](ImportSettings& i) { i.denoise = 0; }, {"CombinedPrePass 0.7"}},
        {"thorough denoising", [](ImportSettings& i) { i.denoise = 1; }, {"DeNoiseLumHD 0"}},
        {"white balance", [](ImportSettings& i) { i.whiteBalance = true; }, {"CombinedPrePass -1"}},
        {"colour space", [](ImportSettings& i) { i.colourSpace = 1; }, {"ColorSpaceConversion -1"}},
        {"hot pixels", [](ImportSettings& i) { i.hotPixels = true; }, {"DeNoiseMedian 1"}},
        {"highlights",
         [](ImportSettings& i) { i.highlights = true; },
         {"bwpoint 0", "LightShadow 1", "LightShadow 1", "bwpoint 1"}},
        {"dark areas, colour space",
         [](ImportSettings& i) { i.darkAreas = true, i.colourSpace = 2; },
         {"CombinedPrePass -1"}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // These two are fixed for all cases, so that the expected lists don't depend on their
        // defaults.
        ImportSettings import;
        import.denoiseDark = false;
        import.denoiseSharpness = 0.49f;
        c.choose(import);
        QStringList operators;
        observeOperators([&](const OperatorRun& run) {
            operators << QString("%1 %2").arg(QString(run.name).remove("MP_calcPixel")).arg(run.params.p[0][0]);
            return std::optional<int>(MP_SUCCESS);
        });
        CExposure photo;
        Bitmap bitmap = toBitmap(uniformPicture(200, 200, 30000, 20000, 10000));
        ASSERT_TRUE(photo.setImageFile("a.jpg", sizeOf(bitmap.get())));
        EXPECT_TRUE(photo.takeBitmap(std::move(bitmap), -1, import, {}));
        // The observer refers to the local list, so it has to be removed before the list goes out
        // of scope.
        observeOperators({});
        EXPECT_EQ(c.operators, operators);
    }
}

// A photo that became synthetic finds back to its file, through all that happened to the series since.
TEST(ExposurePreparation, ReloadedPhotosCatchUpWithTheSeries)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("photo.jpg");
    const Picture picture = testPhoto(320, 240);
    writeJpeg(path, picture);
    CExposureSeries series;
    // Without these automatic corrections, the changes to compare come from the explicit calls
    // below.
    series.m_Import = {.evenExposure = false, .shift = false, .zoom = false};
    series.loadImages({path, path, path});
    ASSERT_EQ(3u, series.m_Exposures.size());
    // The crop and the turn are not in the file. Reloading has to repeat them from the geometry of
    // the series to get the same pixels back.
    ASSERT_EQ(0, series.Resize(10, 20, 300, 220, true));
    ASSERT_EQ(0, series.RotateLeft());

    CExposure& photo = *series.m_Exposures[0];
    const Picture before = toPicture(photo.full()), small = toPicture(photo.preview());
    ASSERT_TRUE(photo.makeSynthetic(*series.m_pMaster, 0.8f));
    // If the synthetic photo looked like the old one, the comparisons after reloading would prove
    // nothing.
    EXPECT_GT(largestDifference(small, toPicture(photo.preview())), 0);
    const auto reload = [&] { return photo.reload(series.m_Import, series.m_Luminance, series.m_Geometry); };
    EXPECT_TRUE(reload());
    EXPECT_FALSE(photo.m_bSynthetic);
    EXPECT_EQ(0.5f, photo.m_fExposureValue);
    EXPECT_EQ(0, largestDifference(before, toPicture(photo.full())));
    EXPECT_EQ(0, largestDifference(small, toPicture(photo.preview())));

    // The file has been replaced meanwhile.
    ASSERT_EQ("", photo.getModel());
    // The same path now holds a picture in portrait format, which doesn't match the photo that was
    // loaded.
    writeJpeg(path, testPhoto(240, 320));
    EXPECT_FALSE(reload()) << "a photo is not bent to another shape";
    // The same pixels again but with a model name, which shows that the tags are read anew as
    // well.
    writeJpeg(path, picture, {{{0x110, ExifTag::Text, "Model", {}}}, {}, {}});
    EXPECT_TRUE(reload());
    EXPECT_EQ("Model", photo.getModel());

    ShownMessages messages;
    CExposure single;
    Bitmap bitmap = toBitmap(picture);
    ASSERT_TRUE(single.setImageFile(path, sizeOf(bitmap.get())) &&
                single.takeBitmap(std::move(bitmap), -1, {}, {}));
    ASSERT_EQ("Model", single.getModel());
    // The new file has another width and no model. That the pixels and the name "Model" remain
    // shows that a failed reload keeps the old photo complete.
    writeJpeg(path, testPhoto(300, 240));
    EXPECT_FALSE(single.reload({}, {}));
    EXPECT_EQ(1, messages.count("photo.jpg: Die neu geladene Bilddatei hat nicht die passene Auflösung"));
    EXPECT_EQ(0, largestDifference(picture, toPicture(single.full())));
    EXPECT_EQ("Model", single.getModel());
}

// The camera's own rendering tells how bright a RAW file is meant to be.
TEST(ExposurePreparation, BrightnessMovesTowardsItsTarget)
{
    const Picture picture = testPhoto(320, 240);
    float decoded = 0;
    // -1 has to come first, because it asks for no target and gives the brightness from which the
    // other two start.
    for (const float target : {-1.f, 0.2f, 0.7f}) {
        CExposure photo;
        Bitmap bitmap = toBitmap(picture);
        ASSERT_TRUE(photo.setImageFile("a.dng", sizeOf(bitmap.get())));
        ASSERT_TRUE(photo.takeBitmap(std::move(bitmap), target, {}, {}));
        EXPECT_EQ(0.5f, photo.m_fExposureValue);
        // Without a target the pixels must arrive unchanged. With one, less than 0.7 of the gap
        // may remain: from 0.4 towards 0.7 the result would have to come closer than 0.21.
        if (target < 0) {
            decoded = photo.m_fAvgLuminance;
            EXPECT_EQ(0, largestDifference(picture, toPicture(photo.full())));
        } else
            EXPECT_LT(std::abs(photo.m_fAvgLuminance - target), 0.7f * std::abs(decoded - target));
    }
}
