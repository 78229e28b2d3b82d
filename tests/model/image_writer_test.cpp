#include "core/pictures/bitmap_conversion.h"
#include "core/settings.h"
#include "decoder/exif_block.h"
#include "decoder/orientation.h"
#include "model/files/decoder_process.h"
#include "model/files/image_decoding.h"
#include "model/files/image_writer.h"
#include "model/files/tiff_file.h"
#include "model/photo_files.h"
#include "support/full_disk.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/test_pictures.h"
#include "support/whole_files.h"
#include "ui/program_state.h"

#include <cmath>
#include <gtest/gtest.h>
#include <QColorSpace>
#include <QDataStream>
#include <QDir>
#include <QFile>
#include <QImage>
#include <QScopedValueRollback>
#include <QTemporaryDir>
#include <QtEndian>
#include <QThread>
#include <QTimer>

namespace {

class ImageWriter : public testing::Test
{
protected:
    QString file(const QString& name) const { return m_Folder.filePath(name); }

    Bitmap load(const PictureFormat& format, const QString& path) const
    {
        Bitmap bitmap(FreeImage_Load(FREE_IMAGE_FORMAT(format.library), QFile::encodeName(path)));
        if (format.library == FIF_PFM) // whose first row is the lowest, but the library takes it for the highest
            FreeImage_FlipVertical(bitmap.get());
        return bitmap;
    }

    const QTemporaryDir m_Folder;
    const Picture m_Picture = testPhoto(97, 61);
};

// Of all values, 0..1. Floats are linear.
double meanDifference(PictureFormat::Depth depth, FIBITMAP* bitmap, const Picture& picture)
{
    if (int(FreeImage_GetWidth(bitmap)) != picture.width || int(FreeImage_GetHeight(bitmap)) != picture.height)
        return 1;
    const double gamma = MP_UI_GetDisplayGamma();
    const int length = picture.width * 3;
    double sum = 0;
    for (int y = 0; y < picture.height; ++y) {
        const uint8_t* const row = FreeImage_GetScanLine(bitmap, picture.height - 1 - y);
        for (int i = 0; i < length; ++i) {
            const double value = picture.pixels[size_t(y) * length + i] / 65535.;
            sum += depth == PictureFormat::Bits8 ? std::abs(row[i / 3 * 3 + 2 - i % 3] / 255. - value) // blue first
                   : depth == PictureFormat::Bits16
                       ? std::abs(reinterpret_cast<const uint16_t*>(row)[i] / 65535. - value)
                       : std::abs(reinterpret_cast<const float*>(row)[i] - std::pow(value, gamma));
        }
    }
    return sum / double(picture.pixels.size());
}

TEST_F(ImageWriter, EveryFormatBringsThePictureBack)
{
    ASSERT_EQ(pictureFormats().size(), 9u);
    const struct
    {
        FREE_IMAGE_TYPE type;
        double tolerance; // the mean of all values, 0..1
    } expected[] = {{FIT_BITMAP, 1 / 255.}, {FIT_BITMAP, 0.03}, {FIT_RGB16, 0},   {FIT_RGB16, 0},  {FIT_RGB16, 0},
                    {FIT_RGBF, 0.01},       {FIT_RGBF, 1e-6},   {FIT_RGBF, 1e-6}, {FIT_RGBF, 1e-6}};
    for (size_t i = 0; i < pictureFormats().size(); ++i) {
        const PictureFormat& format = pictureFormats()[i];
        SCOPED_TRACE(format.filter);
        const QString path = file(QString("Käfer 1.") + format.extension);
        ASSERT_TRUE(writePicture(
            path, format, bitmapOfPicture(format, m_Picture.width, m_Picture.height, m_Picture.pixels.data())));
        const Bitmap bitmap = load(format, path);
        ASSERT_TRUE(bitmap);
        ASSERT_EQ(FreeImage_GetImageType(bitmap.get()), expected[i].type);
        EXPECT_LE(meanDifference(format.depth, bitmap.get(), m_Picture), expected[i].tolerance);
    }
}

TEST_F(ImageWriter, OptionsReachTheFile)
{
    const Picture picture = testPhoto(320, 240);
    const auto sizeOf = [&](int format, const PictureFileOptions& options) {
        const PictureFormat& chosen = pictureFormats()[size_t(format)];
        const QString path = file("picture");
        EXPECT_TRUE(writePicture(
            path, chosen, bitmapOfPicture(chosen, picture.width, picture.height, picture.pixels.data()), options));
        return QFileInfo(path).size();
    };
    EXPECT_LT(sizeOf(1, {.jpegQuality = 30}), sizeOf(1, {}) / 2);
    EXPECT_LT(sizeOf(1, {.jpegOptimized = true}), sizeOf(1, {}));
    EXPECT_NE(sizeOf(1, {.jpegProgressive = true}), sizeOf(1, {.jpegOptimized = true}));
    for (const int compression : {1, 2, 3})
        EXPECT_NE(sizeOf(2, {.tiffCompression = compression}), sizeOf(2, {.tiffCompression = 0})) << compression;
    EXPECT_LT(sizeOf(3, {}), sizeOf(3, {.pngCompression = 0}));
    EXPECT_NE(sizeOf(3, {}), sizeOf(3, {.pngInterlaced = true}));
}

TEST_F(ImageWriter, AFullDiskIsToldAndLeavesTheOldFile)
{
    const ShownMessages messages;
    const PhotoMetadata metadata{.tags = {{FIMD_IPTC, 0x25a, "City", {}, {}, "Jena"}}};
    for (const PictureFormat& format : pictureFormats()) {
        SCOPED_TRACE(format.filter);
        const QString path = file(QString("picture.") + format.extension);
        const auto write = [&](const QString& to) {
            return writePicture(to, format,
                                bitmapOfPicture(format, m_Picture.width, m_Picture.height, m_Picture.pixels.data()),
                                {}, {metadata});
        };
        ASSERT_TRUE(write(path));
        const QByteArray before = contentOf(path);
        for (const qint64 size : {qint64(0), before.size() / 2, before.size() - 1}) {
            const FullDisk disk(size);
            EXPECT_FALSE(write(path)) << size;
        }
        EXPECT_EQ(contentOf(path), before);
        EXPECT_FALSE(write(file("missing/picture")));
    }
    EXPECT_EQ(9 * 2, messages.count("Das Laufwerk ist voll.")) << messages.all();
    EXPECT_EQ(9, messages.count("Die Datei oder ihr Ordner fehlt."));
    EXPECT_EQ(QDir(m_Folder.path()).entryList(QDir::Files).size(), 9); // nothing half-written is left
}

// The block that a camera held upright writes: its orientation, and a thumbnail in a second directory.
QByteArray exifOfTurnedCamera(QDataStream::ByteOrder order, const QByteArray& thumbnail)
{
    QByteArray block;
    QDataStream stream(&block, QIODevice::WriteOnly);
    stream.setByteOrder(order);
    const auto entry = [&](quint16 tag, quint16 type, quint32 value) {
        stream << tag << type << quint32(1);
        type == 3 ? stream << quint16(value) << quint16(0) : stream << value;
    };
    constexpr quint32 second = 8 + 2 + 12 + 4, end = second + 2 + 3 * 12 + 4;
    stream.writeRawData("Exif\0\0", 6);
    stream.writeRawData(order == QDataStream::LittleEndian ? "II" : "MM", 2);
    stream << quint16(42) << quint32(8);
    stream << quint16(1);
    entry(0x0112, 3, 6);
    stream << second;
    stream << quint16(3);
    entry(0x0103, 3, 6);
    entry(0x0201, 4, end);
    entry(0x0202, 4, quint32(thumbnail.size()));
    stream << quint32(0);
    return block + thumbnail;
}

TEST_F(ImageWriter, WhatTheCameraWroteGoesAlong)
{
    // A profile of which only the length and the kind of colours are true: JPEG takes it as it is, PNG refuses it.
    QByteArray profile(200, '\0');
    profile[3] = char(profile.size());
    profile.replace(16, 4, "RGB ");
    writeJpeg(file("thumbnail"), testPhoto(32, 24));
    const QByteArray thumbnail = contentOf(file("thumbnail"));
    for (const auto order : {QDataStream::LittleEndian, QDataStream::BigEndian}) {
        const QString photo = file("photo.jpg");
        const PictureFormat &jpeg = pictureFormats()[1], &png = pictureFormats()[3];
        const auto bitmapFor = [&](const PictureFormat& format) {
            return bitmapOfPicture(format, m_Picture.width, m_Picture.height, m_Picture.pixels.data());
        };
        Bitmap bitmap = bitmapFor(jpeg);
        FreeImage_CreateICCProfile(bitmap.get(), profile.data(), long(profile.size()));
        ASSERT_TRUE(writePicture(photo, jpeg, std::move(bitmap)));
        addExif(photo, exifOfTurnedCamera(order, thumbnail));
        ASSERT_TRUE(FreeImage_GetThumbnail(load(jpeg, photo).get()));

        const QString path = file("picture");
        for (const bool keepProfile : {true, false}) {
            ASSERT_TRUE(writePicture(path, jpeg, bitmapFor(jpeg), {}, {metadataOfFile(photo), keepProfile}));
            const Bitmap written = load(jpeg, path);
            EXPECT_EQ(FreeImage_GetICCProfile(written.get())->size, keepProfile ? profile.size() : 0);
            EXPECT_FALSE(FreeImage_GetThumbnail(written.get()));
            FITAG* tag = nullptr;
            ASSERT_TRUE(FreeImage_GetMetadata(FIMD_EXIF_MAIN, written.get(), "Orientation", &tag));
            EXPECT_EQ(*static_cast<const uint16_t*>(FreeImage_GetTagValue(tag)), 1);
            EXPECT_EQ(shotOfFile(photo), shotOfFile(path)); // by which old results are known
            EXPECT_FALSE(shotOfFile(path).isEmpty());
        }
        EXPECT_TRUE(writePicture(path, png, bitmapFor(png), {}, {metadataOfFile(photo)}));
        EXPECT_TRUE(load(png, path));

        // Other formats don't turn the picture either.
        const PictureFormat& tiff = pictureFormats()[2];
        ASSERT_TRUE(writePicture(path, tiff, bitmapFor(tiff), {}, {metadataOfFile(photo)}));
        const Bitmap upright = autoRotateByExif(load(tiff, path), path);
        EXPECT_EQ(int(FreeImage_GetWidth(upright.get())), m_Picture.width);
    }
}

TEST_F(ImageWriter, MisplacedTagsAndTheOrientationInXmpDoNoHarm)
{
    const QString photo = file("photo.jpg");
    writeJpeg(photo, m_Picture, {{{0xa401, ExifTag::Short, {}, {1}}}, {}, {}});
    addExif(photo, QByteArray("http://ns.adobe.com/xap/1.0/") + '\0' +
                       "<x tiff:Orientation=\"6\"><tiff:Orientation>8</tiff:Orientation><y n='6'/></x>");
    for (const PictureFormat& format : {pictureFormats()[1], pictureFormats()[2]}) {
        ASSERT_TRUE(
            writePicture(file("picture"), format,
                         bitmapOfPicture(format, m_Picture.width, m_Picture.height, m_Picture.pixels.data()), {},
                         {metadataOfFile(photo)}));
        EXPECT_TRUE(contentOf(file("picture")).contains("\"1\"><tiff:Orientation>1</tiff:Orientation><y n='6'/>"))
            << format.filter;
    }
}

TEST_F(ImageWriter, DamagedMetadataIsNoObstacle)
{
    const PictureFormat& jpeg = pictureFormats()[1];
    const QByteArray whole = exifOfTurnedCamera(QDataStream::BigEndian, {});
    for (qsizetype length = 0; length < whole.size(); length += 3) {
        const QString photo = file("photo.jpg");
        writeJpeg(photo, m_Picture);
        addExif(photo, whole.first(length));
        EXPECT_TRUE(writePicture(file("picture"), jpeg,
                                 bitmapOfPicture(jpeg, m_Picture.width, m_Picture.height, m_Picture.pixels.data()),
                                 {}, {metadataOfFile(photo)}));
    }
}

// A project says what the camera wrote, whoever made it.
TEST_F(ImageWriter, NoMetadataOfAStrangerIsAnObstacle)
{
    const QByteArray values[] = {"x", QByteArray(100'000, 'x'), "Exif",
                                 QByteArray("Exif\0\0II*\0\xff\xff\xff\xff", 14)};
    for (const PictureFormat& format : pictureFormats())
        for (const QByteArray& value : values) {
            PhotoMetadata metadata{.format = FIF_JPEG,
                                   .tags = {},
                                   .profile = QByteArray(4, '\0') + QByteArray(12, 'x') + "RGB " + value};
            qToBigEndian(quint32(metadata.profile.size()), metadata.profile.data());
            for (qint32 group = -1; group < 14; ++group)
                for (const char* const name :
                     {"Comment", "XMLPacket", "ExifRaw", "Keywords", "ImageWidth", "Make", ""})
                    metadata.tags << PhotoTag{group, quint16(0x100 + group), name, {}, {}, value};
            EXPECT_TRUE(
                writePicture(file("picture"), format,
                             bitmapOfPicture(format, m_Picture.width, m_Picture.height, m_Picture.pixels.data()),
                             {}, {metadata}))
                << format.filter << ' ' << value.size();
        }
}

TEST_F(ImageWriter, CaptionAndKeywordsArriveWhole)
{
    const QByteArray caption = QByteArray("A beetle in the morning dew. ").repeated(20);
    const QList<QByteArray> keywords = {"Käfer", "dew", "morning"};
    const QByteArray tale(32'700, 'x'); // two of them are more than a JPEG holds
    const PhotoMetadata metadata{.format = FIF_JPEG,
                                 .tags = {{FIMD_IPTC, 0x228, "SpecialInstructions", {}, {}, tale},
                                          {FIMD_IPTC, 0x278, "Caption-Abstract", {}, {}, caption},
                                          {FIMD_IPTC, 0x25a, "City", {}, {}, "M\xfcnchen"}, // by an older program
                                          {FIMD_IPTC, 0x219, "Keywords", {}, {}, keywords.join(';')},
                                          {FIMD_IPTC, 0x205, "ObjectName", {}, {}, tale}}};
    for (const PictureFormat& format : pictureFormats())
        for (int compression = 0; compression < 4; ++compression) {
            if (format.library != FIF_TIFF && (format.library != FIF_JPEG || compression > 0))
                continue;
            SCOPED_TRACE(format.filter + std::to_string(compression));
            const QString path = file(QString("picture.") + format.extension);
            ASSERT_TRUE(writePicture(
                path, format, bitmapOfPicture(format, m_Picture.width, m_Picture.height, m_Picture.pixels.data()),
                {.tiffCompression = compression}, {metadata}));
            EXPECT_LT(meanDifference(format.depth, load(format, path).get(), m_Picture), 0.03);
            std::map<QString, QByteArray> texts;
            for (const PhotoTag& tag : metadataOfFile(path).tags)
                texts[tag.name] = tag.value;
            EXPECT_EQ(texts["Caption-Abstract"], caption);
            EXPECT_EQ(texts["City"], "München");
            EXPECT_TRUE(contentOf(path).contains(QByteArrayView("\x1c\x01\x5a\0\3\x1b%G", 8))); // all in UTF-8
            QList<QByteArray> found = texts["Keywords"].split(';');
            std::ranges::sort(found);
            EXPECT_EQ(found, keywords);
            if (format.library == FIF_JPEG) { // some readers take zeros behind the last text for damage
                const QByteArray whole = contentOf(path);
                const qsizetype block = whole.indexOf(QByteArrayView("8BIM\4\4\0\0", 8)) + 12;
                const auto size = qFromBigEndian<quint32>(whole.constData() + block - 4);
                EXPECT_TRUE(whole.sliced(block, size).endsWith("morning"));
                // A text of odd length is followed by a zero, which belongs to the segment.
                const qsizetype segment = whole.indexOf("\xff\xed") + 2;
                EXPECT_EQ(segment + qFromBigEndian<quint16>(whole.constData() + segment), block + size + 1);
            }
        }
}

// With 130,000 of them, the library would take minutes.
TEST_F(ImageWriter, NoPictureGetsMoreTextsThanPngReadersTake)
{
    PhotoMetadata metadata{.format = FIF_JPEG};
    for (int i = 0; i < 1500; ++i)
        metadata.tags << PhotoTag{FIMD_COMMENTS, 0, "Comment " + QString::number(i), {}, {}, "x"};
    const PictureFormat& png = pictureFormats()[3];
    ASSERT_TRUE(writePicture(file("picture"), png,
                             bitmapOfPicture(png, m_Picture.width, m_Picture.height, m_Picture.pixels.data()), {},
                             {metadata}));
    EXPECT_EQ(1000, contentOf(file("picture")).count("Comment "));
}

TEST_F(ImageWriter, ThePicturesOwnSizeStandsInItsCameraData)
{
    const QString photo = file("photo.jpg"), path = file("picture.jpg");
    writeJpeg(photo, m_Picture,
              {{{0x100, ExifTag::Short, {}, {6000}}, {0x101, ExifTag::Long, {}, {4000}}},
               {{0xa002, ExifTag::Long, {}, {6000}}, {0xa003, ExifTag::Short, {}, {4000}}},
               {}});
    const PictureFormat& jpeg = pictureFormats()[1];
    ASSERT_TRUE(writePicture(path, jpeg,
                             bitmapOfPicture(jpeg, m_Picture.width, m_Picture.height, m_Picture.pixels.data()), {},
                             {metadataOfFile(photo)}));
    std::map<QString, QString> texts;
    for (const PhotoTag& tag : metadataOfFile(path).tags)
        texts[tag.name] = tag.text;
    for (const char* const name : {"ImageWidth", "PixelXDimension"})
        EXPECT_TRUE(texts[name].startsWith("97")) << name << ' ' << qPrintable(texts[name]);
    for (const char* const name : {"ImageLength", "PixelYDimension"})
        EXPECT_TRUE(texts[name].startsWith("61")) << name << ' ' << qPrintable(texts[name]);
    EXPECT_EQ(shotOfFile(photo), shotOfFile(path)); // by which old results are known
}

TEST_F(ImageWriter, FilesWithoutAProfileAreInSrgb)
{
    const Picture photo = uniformPicture(97, 61, 20000, 30000, 45000); // in Adobe RGB
    for (const PictureFormat& format : pictureFormats()) {
        if (format.library != FIF_JP2 && format.depth != PictureFormat::Float)
            continue;
        const QString path = file(QString("picture.") + format.extension);
        ASSERT_TRUE(writePicture(path, format, bitmapOfPicture(format, 97, 61, photo.pixels.data()), {},
                                 {{.profile = QColorSpace(QColorSpace::AdobeRgb).iccProfile()}}));
        EXPECT_LT(
            meanDifference(format.depth, load(format, path).get(), uniformPicture(97, 61, 12731, 30185, 45895)),
            format.library == FIF_HDR ? 2e-3 : 3e-4)
            << format.filter;
    }
}

// So end TIFFs that would have to be larger than 4 GB.
TEST_F(ImageWriter, ATiffWithoutItsLastRowsIsNotWhole)
{
    for (const uint32_t lastRow : {3, 0}) {
        writeTiff(file("cut.tif"),
                  {{256, ExifTag::Long, {}, {3}},
                   {257, ExifTag::Long, {}, {2}},
                   {258, ExifTag::Short, {}, {8}},
                   {262, ExifTag::Short, {}, {1}},
                   {273, ExifTag::Long, {}, {8, 8}},
                   {278, ExifTag::Long, {}, {1}},
                   {279, ExifTag::Long, {}, {3, lastRow}},
                   {65000, ExifTag::Long, {}}},
                  "123456");
        QFile cut(file("cut.tif"));
        ASSERT_TRUE(cut.open(QIODevice::ReadWrite));
        EXPECT_EQ(isWholeTiff(cut.handle()), lastRow > 0);
    }
}

// PNG would refuse the profile.
TEST_F(ImageWriter, PaddingBehindAProfileIsLeftOut)
{
    const QByteArray profile = QColorSpace(QColorSpace::AdobeRgb).iccProfile();
    const PictureFormat& png = pictureFormats()[3];
    for (const auto& [given, expected] :
         {std::pair(profile + QByteArray(12, '\0'), profile), std::pair(profile.chopped(4), QByteArray())}) {
        ASSERT_TRUE(writePicture(file("picture"), png,
                                 bitmapOfPicture(png, m_Picture.width, m_Picture.height, m_Picture.pixels.data()),
                                 {}, {{.profile = given}}));
        EXPECT_EQ(metadataOfFile(file("picture")).profile, expected);
    }
}

// A text without a name, or too long for the format, is left out alone.
TEST_F(ImageWriter, OneBadTextCostsNothingElse)
{
    const QByteArray keywords = QByteArray("a;").repeated(15'000); // they take more room in the file
    const PhotoMetadata metadata{.format = FIF_JPEG,
                                 .tags = {{FIMD_COMMENTS, 0, "", {}, {}, "nameless"},
                                          {FIMD_IPTC, 0x219, "Keywords", {}, {}, keywords},
                                          {FIMD_IPTC, 0x25a, "City", {}, {}, "Jena"}},
                                 .profile = QColorSpace(QColorSpace::AdobeRgb).iccProfile()};
    for (const PictureFormat& format : {pictureFormats()[1], pictureFormats()[3]}) {
        SCOPED_TRACE(format.filter);
        ASSERT_TRUE(writePicture(
            file("picture"), format,
            bitmapOfPicture(format, m_Picture.width, m_Picture.height, m_Picture.pixels.data()), {}, {metadata}));
        EXPECT_EQ(QImage(file("picture")).colorSpace(), QColorSpace(QColorSpace::AdobeRgb));
        EXPECT_EQ(metadataOfFile(file("picture")).profile, metadata.profile); // for the next picture
        EXPECT_EQ(contentOf(file("picture")).contains("Jena"),
                  format.library == FIF_JPEG); // PNG has no place for it
    }
}

// The image-file library would read far behind the block.
TEST_F(ImageWriter, CutCameraDataIsFound)
{
    const QByteArray whole = exifOfTurnedCamera(QDataStream::BigEndian, {});
    constexpr qsizetype photo = 6 + 8, next = photo + 2 + 12, thumbnail = next + 4;
    const struct
    {
        const char* what;
        qsizetype at;
        QByteArray bytes;
        bool isCut;
    } cases[] = {{"sound", 0, "E", false},
                 {"many entries", photo, "\xff\xff", true},
                 {"many entries of the thumbnail", thumbnail, "\xff\xff", true},
                 {"thumbnail elsewhere", next, "\xff\xff", false}};
    for (const auto& c : cases) {
        writeJpeg(file("photo.jpg"), m_Picture);
        addExif(file("photo.jpg"), QByteArray(whole).replace(c.at, c.bytes.size(), c.bytes));
        EXPECT_EQ(!withoutCutExif(file("photo.jpg")).isEmpty(), c.isCut) << c.what;
        EXPECT_FALSE(loadImageHeader(file("photo.jpg")).size.isEmpty()) << c.what;
    }
}

TEST_F(ImageWriter, DepthIsWrittenInGrey)
{
    const Picture depth = testDepthMap(50, 40);
    for (size_t i = 0; i < 4; ++i) {
        const PictureFormat& format = pictureFormats()[i];
        ASSERT_TRUE(writePicture(file("depth"), format,
                                 bitmapOfDepthMap(format, depth.width, depth.height, depth.pixels.data())));
        const Bitmap bitmap = load(format, file("depth"));
        ASSERT_TRUE(bitmap);
        Picture back = depth;
        ASSERT_EQ(convertBitmapToRGB16(depth.width, depth.height, bitmap.get(), back.pixels.data()), MP_SUCCESS);
        int worst = 0;
        for (size_t k = 0; k < back.pixels.size(); ++k)
            worst = std::max(worst, std::abs(back.pixels[k] - depth.pixels[k / 3 * 3 + 1]));
        EXPECT_LE(worst, i == 1 ? 6000 : i == 0 ? 255 : 0) << format.filter;
    }
}

TEST_F(ImageWriter, FloatsComeFromThePhotosThemselves)
{
    const QScopedValueRollback fullSize(getProgramState()->m_bPreviewMode, false);
    CExposureSeries series;
    std::vector<Picture> photos = {testPhoto(), randomPicture(320, 240), randomPicture(320, 240, 2)};
    std::fill_n(photos[0].pixels.begin(), 3, 0); // with black and white, nothing is stretched
    std::fill_n(photos[0].pixels.begin() + 3, 3, 65535);
    addPictures(series, photos);
    ASSERT_EQ(series.m_Exposures.size(), 3u);
    series.m_Exposures[2]->m_bActive = false; // but its weights of the last stack are still there
    std::fill_n(series.m_Exposures[2]->m_pWeightMap.get(), photos[0].pixels.size() / 3, 65535);

    const size_t half = photos[0].pixels.size() / 2;
    std::fill_n(series.m_Exposures[0]->m_pWeightMap.get(), half / 3, 65535);
    std::fill_n(series.m_Exposures[1]->m_pWeightMap.get() + half / 3, half / 3, 65535);
    std::copy_n(photos[1].pixels.begin() + half, half, photos[0].pixels.begin() + half);
    const Bitmap stack = bitmapOfStack(series);
    ASSERT_TRUE(stack);
    EXPECT_LT(meanDifference(PictureFormat::Float, stack.get(), photos[0]), 3e-4); // no photo counts less than 32
}

TEST_F(ImageWriter, TheWindowIsPaintedMeanwhile)
{
    const PictureFormat& png = pictureFormats()[3];
    const Picture picture = randomPicture(1000, 800);
    int ticks = 0;
    QTimer timer;
    QObject::connect(&timer, &QTimer::timeout, [&] { ++ticks; });
    timer.start(1);
    EXPECT_TRUE(writePicture(file("picture"), png, bitmapOfPicture(png, 1000, 800, picture.pixels.data())));
    EXPECT_GT(ticks, 0);

    bool isWritten = false;
    const std::unique_ptr<QThread> worker(QThread::create([&] {
        isWritten = writePicture(file("second"), png, bitmapOfPicture(png, 1000, 800, picture.pixels.data()));
    }));
    worker->start();
    worker->wait();
    EXPECT_TRUE(isWritten);
}

} // namespace
