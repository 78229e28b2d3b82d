#include "core/pictures/bitmap_conversion.h"
#include "model/files/image_decoding.h"
#include "model/photo_files.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"
#include "support/whole_files.h"

#include <FreeImage.h>
#include <gtest/gtest.h>
#include <QFile>
#include <QTemporaryDir>
#include <QtEndian>
#include <sanitizer/lsan_interface.h>

namespace {

class Decoding : public testing::Test
{
protected:
    const QTemporaryDir folder;
    const ShownMessages messages;

    static Bitmap photo()
    {
        const Picture picture = testPhoto(97, 61);
        Bitmap bitmap(FreeImage_Allocate(97, 61, 24));
        MP_convertRGB16ToBitmap24(97, 61, bitmap.get(), picture.pixels.data());
        return bitmap;
    }
    QString saved(FREE_IMAGE_FORMAT format, const Bitmap& bitmap, const char* name) const
    {
        const QString path = folder.filePath(name);
#ifdef __SANITIZE_ADDRESS__ // the library's writer of PSD, which only tests use, loses its table of row lengths
        const __lsan::ScopedDisabler notOurLeak;
#endif
        EXPECT_TRUE(FreeImage_Save(format, bitmap.get(), QFile::encodeName(path))) << name;
        return path;
    }
    static std::vector<uint16_t> pixelsOf(PhotoPixels photo)
    {
        return toPicture(std::move(photo)).pixels;
    }
};

} // namespace

// The image-file library reads our own files in the same way.
TEST_F(Decoding, AllFormatsComeBackWhole)
{
    const auto as = [](FREE_IMAGE_TYPE type) { return Bitmap(FreeImage_ConvertToType(photo().get(), type)); };
    const auto indexed = [] { return Bitmap(FreeImage_ColorQuantize(photo().get(), FIQ_WUQUANT)); };
    const std::pair<FREE_IMAGE_FORMAT, QString> files[] = {
        {FIF_TIFF, saved(FIF_TIFF, photo(), "8.tif")},
        {FIF_TIFF, saved(FIF_TIFF, as(FIT_RGB16), "16.tif")},
        {FIF_TIFF, saved(FIF_TIFF, as(FIT_RGBF), "32.tif")},
        {FIF_TIFF, saved(FIF_TIFF, Bitmap(FreeImage_ConvertTo8Bits(photo().get())), "grey.tif")},
        {FIF_TIFF, saved(FIF_TIFF, indexed(), "indexed.tif")},
        {FIF_TIFF, saved(FIF_TIFF, Bitmap(FreeImage_Threshold(photo().get(), 128)), "1.tif")},
        {FIF_PNG, saved(FIF_PNG, as(FIT_RGB16), "a.png")},
        {FIF_JP2, saved(FIF_JP2, as(FIT_RGB16), "a.jp2")},
        {FIF_HDR, saved(FIF_HDR, as(FIT_RGBF), "a.hdr")},
        {FIF_EXR, saved(FIF_EXR, as(FIT_RGBF), "a.exr")},
        {FIF_PFM, saved(FIF_PFM, as(FIT_RGBF), "a.pfm")},
        {FIF_PPMRAW, saved(FIF_PPMRAW, photo(), "a.ppm")},
        {FIF_PSD, saved(FIF_PSD, photo(), "Käfer.psd")},
        {FIF_GIF, saved(FIF_GIF, indexed(), "-a.gif")},
        {FIF_BMP, saved(FIF_BMP, Bitmap(FreeImage_ConvertTo16Bits565(photo().get())), "a.bmp")},
        {FIF_TARGA, saved(FIF_TARGA, photo(), "a.tga")}};
    for (const auto& [format, path] : files) {
        SCOPED_TRACE(qPrintable(path));
        const Bitmap expected(FreeImage_Load(format, QFile::encodeName(path)));
        if (format == FIF_PFM) // for which the library has the order of its own
            FreeImage_FlipVertical(expected.get());
        PhotoPixels whole = loadPhoto(path, true, {}).pixels;
        ASSERT_TRUE(whole) << messages.all();
        EXPECT_EQ(QSize(97, 61), whole.size);
        EXPECT_EQ(QSize(97, 61), loadImageHeader(path).size);
        EXPECT_EQ(FreeImage_GetBPP(expected.get()), unsigned(loadImageHeader(path).bits));
        EXPECT_EQ(pixelsOf(Bitmap(FreeImage_Clone(expected.get()))), pixelsOf(std::move(whole)));
    }
}

// The first row of a PFM is the lowest, except in what our plug-in for image editors hands over.
TEST_F(Decoding, APfmStandsUpright)
{
    QByteArray rows(2 * 3 * sizeof(float), '\0'); // black, then white
    for (int i = 3; i < 6; ++i)
        qToLittleEndian(1.0f, rows.data() + i * sizeof(float));
    for (const auto& [header, top] : {std::pair("PF\n1 2\n-1.0\n", 65535), {"PF\n1\n2\n-1.0000\n", 0}}) {
        PhotoPixels photo = loadPhoto(writeFile(folder.filePath("a.pfm"), header + rows), true, {}).pixels;
        ASSERT_TRUE(photo) << header;
        EXPECT_EQ(top, pixelsOf(std::move(photo))[0]) << header;
    }
}

TEST_F(Decoding, BmpFilesLoadWithTheLongerHeadersToo)
{
    Bitmap kinds[] = {photo(), Bitmap(FreeImage_ConvertTo16Bits565(photo().get())),
                      Bitmap(FreeImage_ColorQuantize(photo().get(), FIQ_WUQUANT))};
    for (Bitmap& kind : kinds) {
        SCOPED_TRACE(FreeImage_GetBPP(kind.get()));
        QFile file(saved(FIF_BMP, kind, "long.bmp"));
        ASSERT_TRUE(file.open(QIODevice::ReadWrite));
        QByteArray bytes = file.readAll();
        const int header = FreeImage_GetBPP(kind.get()) == 16 ? 52 : 40; // with the masks
        bytes.insert(14 + header, 124 - header, '\0');
        bytes[14] = 124;
        qToLittleEndian(qFromLittleEndian<qint32>(&bytes[10]) + 124 - header, &bytes[10]); // where the pixels begin
        ASSERT_TRUE(file.seek(0) && file.write(bytes) == bytes.size() && file.flush());

        PhotoPixels loaded = loadPhoto(file.fileName(), true, {}).pixels;
        ASSERT_TRUE(loaded) << messages.all();
        EXPECT_EQ(pixelsOf(std::move(kind)), pixelsOf(std::move(loaded)));
    }
}

// Such files crashed the decoder or kept it busy for ever.
TEST_F(Decoding, DamagedFilesCostOnlyThemselves)
{
    const std::pair<QString, int> cut[] = {
        {saved(FIF_EXR, Bitmap(FreeImage_ConvertToRGBF(photo().get())), "cut.exr"), 132},
        {saved(FIF_BMP, photo(), "cut.bmp"), 400},
        {saved(FIF_BMP, Bitmap(FreeImage_ColorQuantize(photo().get(), FIQ_WUQUANT)), "few.bmp"), 2000}};
    for (const auto& [path, size] : cut) {
        ASSERT_TRUE(QFile::resize(path, size));
        EXPECT_FALSE(loadPhoto(path, true, {}).pixels);
        EXPECT_EQ(1, messages.count(fileNameOfPath(path) + ": Die Datei ist unvollständig")) << messages.all();
    }

    int lost = 0;
    for (int at = 12; at < 42; ++at) { // of the header
        QFile file(saved(FIF_PSD, photo(), "disguised.jpg"));
        ASSERT_TRUE(file.open(QIODevice::ReadWrite) && file.seek(at) && file.putChar('\x7f'));
        file.close();
        lost += !loadPhoto(file.fileName(), true, {}).pixels;
    }
    EXPECT_GT(lost, 0);
    EXPECT_EQ(lost, messages.count("disguised.jpg: ")) << messages.all();
}

TEST_F(Decoding, TheReasonOfALossIsSaidInPlainWords)
{
    const auto written = [&](const char* name, const QByteArray& bytes) {
        QFile file(folder.filePath(name));
        EXPECT_TRUE(file.open(QIODevice::WriteOnly) && file.write(bytes) == bytes.size());
        return file.fileName();
    };
    const QString cut = "Die Datei ist unvollständig, ein Teil des Fotos fehlt.";
    const std::pair<QString, QString> cases[] = {
        {written("text.png", "Only the name is that of a picture."), "Datei ist kein Bild"},
        {written("empty.png", {}), "Datei ist kein Bild"},
        {written("cut.png", contentOf(saved(FIF_PNG, photo(), "a.png")).first(3000)), cut},
        {folder.filePath("gone.png"), "Datei konnte nicht geladen werden. Die Datei oder ihr Ordner fehlt."}};
    QStringList expected;
    for (const auto& [path, reason] : cases) {
        EXPECT_FALSE(loadPhoto(path, true, {}).pixels);
        expected << fileNameOfPath(path) + ": " + reason;
    }
    EXPECT_EQ(expected.join('\n').toStdString(), messages.all());
}

TEST_F(Decoding, AGreyTiffThatNamesItsCameraIsNoRawFile)
{
    const QString path = folder.filePath("grey.TIF");
    writeGreyTiff(path, 320, 240, 20000);
    ASSERT_EQ(FIF_RAW, FreeImage_GetFileType(QFile::encodeName(path))); // as the library sees it
    SExposureFile grey = loadPhoto(path, true, {});
    ASSERT_TRUE(grey.pixels);
    EXPECT_EQ(-1, grey.targetLuminance);
    EXPECT_EQ(20000, pixelsOf(std::move(grey.pixels))[5000]);

    // Its directory stands in front, so that half of it still announces a whole photo.
    cutOff(path, 0.5);
    EXPECT_FALSE(loadPhoto(path, true, {}).pixels);
    EXPECT_EQ(1, messages.count("grey.TIF: Die Datei ist unvollständig")) << messages.all();
}

namespace {

std::vector<ExifTag> tiffTags(uint32_t width, uint32_t height, uint32_t colours, std::vector<uint32_t> bits)
{
    return {{256, ExifTag::Long, {}, {width}},    {257, ExifTag::Long, {}, {height}},
            {258, ExifTag::Short, {}, bits},      {259, ExifTag::Short, {}, {1}},
            {262, ExifTag::Short, {}, {colours}}, {277, ExifTag::Short, {}, {uint32_t(bits.size())}}};
}

std::vector<ExifTag> operator+(std::vector<ExifTag> tags, const std::vector<ExifTag>& more)
{
    tags.insert(tags.end(), more.begin(), more.end());
    return tags;
}

} // namespace

// Files that contradict themselves on purpose. Each of them ended the program, or wrote where it liked.
TEST_F(Decoding, CraftedFilesCostOnlyThemselves)
{
    const auto file = [&](const char* name) { return folder.filePath(name); };
    const QByteArray bytes(64 * 64 * 3, 'x');
    const auto strip = [&](uint32_t rows) {
        return std::vector<ExifTag>{{278, ExifTag::Long, {}, {rows}},
                                    {279, ExifTag::Long, {}, {uint32_t(bytes.size())}},
                                    {273, ExifTag::Long, {}}};
    };
    const std::vector<ExifTag> tiles = {{322, ExifTag::Long, {}, {64}},
                                        {323, ExifTag::Long, {}, {64}},
                                        {325, ExifTag::Long, {}, {64 * 64 * 2}},
                                        {324, ExifTag::Long, {}}};
    writeTiff(file("channels.tif"), tiffTags(64, 64, 2, {8, 8}) + tiles, bytes);
    writeTiff(file("sub.tif"),
              tiffTags(64, 64, 2, {8, 8, 8}) + std::vector<ExifTag>{{330, ExifTag::Long, {}, {0}}} + strip(64),
              bytes, tiffTags(65537, 65536, 1, {8}) + strip(65536));
    writeTiff(file("palette.tif"), tiffTags(64, 64, 3, {16}) + strip(64), bytes);
    writeTiff(file("planes.tif"),
              tiffTags(64, 64, 1, {1}) + std::vector<ExifTag>{{284, ExifTag::Short, {}, {2}}} + strip(64), bytes);
    writeFile(file("negative.hdr"), "#?RADIANCE\nFORMAT=32-bit_rle_rgbe\n\n-Y -64 +X 64\n" + bytes);
    const QString exr = saved(FIF_EXR, Bitmap(FreeImage_ConvertToRGBF(photo().get())), "format.exr");
    QByteArray channels = contentOf(exr);
    const qsizetype first = channels.indexOf("chlist") + 11;
    writeFile(
        exr,
        channels.replace(first, 1, "%s%s%s%s").replace(first - 4, 1, QByteArray(1, char(channels[first - 4] + 7))));

    for (const char* const name :
         {"channels.tif", "sub.tif", "palette.tif", "planes.tif", "negative.hdr", "format.exr"}) {
        const bool isLoaded = bool(loadPhoto(file(name), true, {}).pixels);
        EXPECT_NE(isLoaded, messages.count(name) > 0) << name << '\n' << messages.all();
        loadSmallPhoto(file(name), true);
        CExposure photo;
        photo.setFilePath(file(name));
        photo.getExifTags();
    }
}
