#include "core/pictures/bitmap_conversion.h"
#include "model/files/image_decoding.h"
#include "model/photo_files.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"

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
        const Picture picture = testPhoto(41, 30);
        Bitmap bitmap(FreeImage_Allocate(41, 30, 24));
        MP_convertRGB16ToBitmap24(41, 30, bitmap.get(), picture.pixels.data());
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
    static std::vector<uint16_t> pixelsOf(const Bitmap& bitmap)
    {
        const int width = int(FreeImage_GetWidth(bitmap.get())), height = int(FreeImage_GetHeight(bitmap.get()));
        std::vector<uint16_t> pixels(size_t(width) * height * 3);
        convertBitmapToRGB16(width, height, bitmap.get(), pixels.data());
        return pixels;
    }
};

} // namespace

TEST_F(Decoding, RareFormatsComeBackFromTheOtherProgramWhole)
{
    QByteArray profile(200, 'p');
    Bitmap described = photo();
    FreeImage_CreateICCProfile(described.get(), profile.data(), long(profile.size()));
    Bitmap indexed(FreeImage_ColorQuantize(photo().get(), FIQ_WUQUANT));
    FreeImage_SetMetadataKeyValue(FIMD_COMMENTS, indexed.get(), "Comment", "Ein Fossil");
    const std::pair<FREE_IMAGE_FORMAT, QString> files[] = {
        {FIF_PSD, saved(FIF_PSD, described, "Käfer.psd")},
        {FIF_GIF, saved(FIF_GIF, indexed, "-a.gif")},
        {FIF_BMP, saved(FIF_BMP, Bitmap(FreeImage_ConvertTo16Bits565(photo().get())), "a.bmp")},
        {FIF_TARGA, saved(FIF_TARGA, photo(), "a.tga")}};
    for (const auto& [format, path] : files) {
        SCOPED_TRACE(qPrintable(path));
        const Bitmap expected(FreeImage_Load(format, QFile::encodeName(path)));
        const Bitmap whole = LoadImageToFiBitmap(path, true, {}), header = loadImageHeader(path);
        ASSERT_TRUE(whole && header) << messages.all();
        EXPECT_EQ(pixelsOf(expected), pixelsOf(whole));
        for (FIBITMAP* const bitmap : {whole.get(), header.get()}) {
            EXPECT_EQ(41u, FreeImage_GetWidth(bitmap));
            EXPECT_EQ(format == FIF_PSD ? 200u : 0u, FreeImage_GetICCProfile(bitmap)->size);
            EXPECT_EQ(format == FIF_GIF ? 1u : 0u, FreeImage_GetMetadataCount(FIMD_COMMENTS, bitmap));
        }
    }
}

TEST_F(Decoding, BmpFilesLoadWithTheLongerHeadersToo)
{
    const Bitmap kinds[] = {photo(), Bitmap(FreeImage_ConvertTo16Bits565(photo().get())),
                            Bitmap(FreeImage_ColorQuantize(photo().get(), FIQ_WUQUANT))};
    for (const Bitmap& kind : kinds) {
        SCOPED_TRACE(FreeImage_GetBPP(kind.get()));
        QFile file(saved(FIF_BMP, kind, "long.bmp"));
        ASSERT_TRUE(file.open(QIODevice::ReadWrite));
        QByteArray bytes = file.readAll();
        const int header = FreeImage_GetBPP(kind.get()) == 16 ? 52 : 40; // with the masks
        bytes.insert(14 + header, 124 - header, '\0');
        bytes[14] = 124;
        qToLittleEndian(qFromLittleEndian<qint32>(&bytes[10]) + 124 - header, &bytes[10]); // where the pixels begin
        ASSERT_TRUE(file.seek(0) && file.write(bytes) == bytes.size() && file.flush());

        const Bitmap loaded = LoadImageToFiBitmap(file.fileName(), true, {});
        ASSERT_TRUE(loaded) << messages.all();
        EXPECT_EQ(pixelsOf(kind), pixelsOf(loaded));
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
        EXPECT_FALSE(LoadImageToFiBitmap(path, true, {}));
        EXPECT_EQ(1, messages.count(fileNameOfPath(path) + ": Datei konnte nicht geladen werden."))
            << messages.all();
    }

    int lost = 0;
    for (int at = 12; at < 42; ++at) { // of the header
        QFile file(saved(FIF_PSD, photo(), "disguised.jpg"));
        ASSERT_TRUE(file.open(QIODevice::ReadWrite) && file.seek(at) && file.putChar('\x7f'));
        file.close();
        lost += !LoadImageToFiBitmap(file.fileName(), true, {});
    }
    EXPECT_GT(lost, 0);
    EXPECT_EQ(lost, messages.count("disguised.jpg: Datei konnte nicht geladen werden.")) << messages.all();
}

TEST_F(Decoding, AGreyTiffThatNamesItsCameraIsNoRawFile)
{
    const QString path = folder.filePath("grey.TIF");
    writeGreyTiff(path, 320, 240, 20000);
    ASSERT_EQ(FIF_RAW, FreeImage_GetFileType(QFile::encodeName(path))); // as the library sees it
    float brightnessToReach = 0;
    const Bitmap grey = LoadImageToFiBitmap(path, true, {}, &brightnessToReach);
    ASSERT_TRUE(grey);
    EXPECT_EQ(-1, brightnessToReach);
    EXPECT_EQ(20000, pixelsOf(grey)[5000]);
}
