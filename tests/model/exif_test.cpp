/*
 * Writes tiny JPEG files with chosen Exif tags and checks what is read from them: exposure times,
 * positions, capture times, the identity of a shot and the tables shown to the user. PhotoFile
 * supplies the file and a CExposure that points to it. Other cases use a missing file, a device
 * and a harmful maker's note, where the camera data must stay empty.
 */
#include "model/files/image_decoding.h"
#include "model/photo_files.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>
#include <QTemporaryDir>

namespace {

// The latitude tags count within the GPS group, which has numbers of its own, so they belong in
// the third list of ExifData.
enum Tag : uint16_t {
    Make = 0x10f,
    Model = 0x110,
    DateTime = 0x132,
    DateTimeOriginal = 0x9003,
    SubSecTimeOriginal = 0x9291,
    ExposureTime = 0x829a,
    Speed = 0x8827,
    LatitudeRef = 1,
    Latitude = 2
};

// The folder is declared before the photo, so it exists when the constructor writes the file and
// is removed after the photo is gone.
struct PhotoFile
{
    explicit PhotoFile(const ExifData& exif)
    {
        // The file doesn't exist yet at this point, so its tags have to be read by a later call.
        photo.setFilePath(folder.filePath("photo.jpg"));
        writeJpeg(photo.m_sFilePath, uniformPicture(16, 16, 0, 0, 0), exif);
    }
    QTemporaryDir folder;
    CExposure photo;
};

} // namespace

TEST(Exif, ExposureTimesAreShownAsPhotographersWriteThem)
{
    // Short times become 1/n when n comes out nearly whole: 16667 / 1000000 gives 1 / 0.016667 =
    // 59.999, shown as 1/60. For 3/10 it would be 3.33, so the decimal number stays.
    const struct
    {
        uint32_t numerator, denominator;
        const char* shown;
        double seconds;
    } cases[] = {
        {30, 1, "30 sec", 30},
        {25, 10, "2.5 sec", 2.5},
        {20, 10, "2 sec", 2},
        {13, 10, "1.3 sec", 1.3},
        {1, 1, "1 sec", 1},
        {8, 10, "0.8 sec", 0.8},
        {1, 2, "1/2 sec", 0.5},
        {1, 3, "1/3 sec", 1 / 3.0},
        {3, 10, "0.3 sec", 0.3},
        {1, 8, "1/8 sec", 0.125},
        {1, 13, "1/13 sec", 1 / 13.0},
        {16667, 1000000, "1/60 sec", 0.016667},
        {1, 125, "1/125 sec", 0.008},
        {10, 2500, "1/250 sec", 0.004},
        {1, 8000, "1/8000 sec", 0.000125},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.shown);
        PhotoFile file({{}, {{ExposureTime, ExifTag::Fraction, {}, {c.numerator, c.denominator}}}, {}});
        const QString table = file.photo.getExifTags().at(2).table;
        // The whole cell is searched for, since a bare "2 sec" would also be found in "1/2 sec".
        EXPECT_TRUE(table.contains(QString("<TD width=\"200\">%1</TD>").arg(c.shown))) << qPrintable(table);
        EXPECT_FLOAT_EQ(float(c.seconds), file.photo.camera().exposureTime);
    }
}

TEST(Exif, PositionsBecomeDegrees)
{
    const struct
    {
        // 48 + 8 / 60 + 21.5 / 3600 is 48.139306, and the digits behind that are those of a float.
        // A decimal comma counts like a point, and without a position the letter stands alone.
        const char *text, *degrees;
    } cases[] = {{"48:8:21.50", "N48.13930511"}, {"8:48:21,50", "N8.80597305"}, {"", "N"}};
    CExposure photo;
    for (const auto& c : cases) {
        photo.m_Camera = {.latitudeRef = "N", .latitude = c.text};
        EXPECT_EQ(c.degrees, photo.getGPSLatitude());
    }
}

TEST(Exif, TellsTheShotsOfABurstApart)
{
    const auto shot = [](const char* fraction, uint32_t speed) {
        const ExifData exif = {{},
                               {{Speed, ExifTag::Short, {}, {speed}},
                                {DateTimeOriginal, ExifTag::Text, "2024:01:01 12:00:00"},
                                {SubSecTimeOriginal, ExifTag::Text, fraction}},
                               {}};
        // The temporary PhotoFile lives until the end of this statement, so its folder is still
        // there while the file is read.
        return shotOfFile(PhotoFile(exif).photo.m_sFilePath);
    };
    EXPECT_NE(shot("12", 100), shot("13", 100));
    // These differ in the sixth digit, so the fraction must not be shortened to hundredths.
    EXPECT_NE(shot("123456", 100), shot("123457", 100));
    EXPECT_EQ(shot("12", 100), shot("12", 200)); // written anew by another program
    EXPECT_NE(shot("00", 100), shot("00", 200)); // of a camera that doesn't know it
}

TEST(Exif, CaptureTimesCountFrom1980)
{
    // 1980 to 2011 are 32 years of 365 days and 8 leap days, 11688 in all. The 59 days before 29
    // February 2012 make it 11747.
    constexpr int64_t day = 86400;
    const struct
    {
        const char* text;
        int64_t seconds;
    } cases[] = {
        {"1980:01:01 00:00:07", 7},
        {"2012:02:29 00:00:00", 11747 * day},
        {"2012:03:01 01:00:00", 11748 * day + 3600},
        {"2050:12:31 00:00:00", 25932 * day}, // more than 32 bits hold
        {"2012:13:01 00:00:00", -1},
        {"2011:02:29 00:00:00", -1},
        {"1979:12:31 23:59:59", -1},
        {"2055:01:01 00:00:00", -1},
        {"    :  :     :  :  ", -1},
    };
    for (const auto& c : cases) {
        PhotoFile file({{{DateTime, ExifTag::Text, c.text}}, {}, {}});
        EXPECT_EQ(c.seconds, loadSmallPhoto(file.photo.m_sFilePath, false).captureTime) << c.text;
    }
    // The time of the shot wins over the time of the last change, so the result is 7 seconds and
    // not a day in 2012.
    PhotoFile edited({{{DateTime, ExifTag::Text, "2012:03:01 01:00:00"}},
                      {{DateTimeOriginal, ExifTag::Text, "1980:01:01 00:00:07"}},
                      {}});
    EXPECT_EQ(7, loadSmallPhoto(edited.photo.m_sFilePath, false).captureTime);
}

TEST(Exif, TablesShowWhatTheFileSaysAndNoMore)
{
    PhotoFile file({{{Make, ExifTag::Text, "<b>ACME&"}, {Model, ExifTag::Text, "One"}},
                    {{Speed, ExifTag::Short, {}, {400}}},
                    {{LatitudeRef, ExifTag::Text, "S"}, {Latitude, ExifTag::Fraction, {}, {8, 1, 48, 1, 43, 2}}}});
    // The position is stored as three fractions: 8 degrees, 48 minutes and 43 / 2 = 21.5 seconds.
    const auto& sections = file.photo.getExifTags();
    EXPECT_EQ(3u, sections.size());
    EXPECT_EQ("Exif - main info", sections.at(1).title);
    EXPECT_TRUE(sections.at(1).table.contains("&lt;b&gt;ACME&amp;")) << qPrintable(sections.at(1).table);
    EXPECT_EQ("One", file.photo.getModel());
    EXPECT_EQ(400, file.photo.camera().iso);
    EXPECT_EQ("S8.80597305", file.photo.getGPSLatitude());

    for (const char* const path : {"/nowhere.jpg", "/dev/ptmx"}) { // the latter would never end
        CExposure missing;
        missing.setFilePath(path);
        EXPECT_TRUE(missing.getExifTags().empty());
    }
}

// A maker's note with values of no type, and thousands of millions of them, ends the library that reads it.
TEST(Exif, ANoteMadeToDoHarmCostsOnlyTheCameraData)
{
    // The length is given because the text contains zero bytes, and without it the array would end
    // at the first one.
    const QByteArray note("\x01\0"
                          "\x01\0\0\0"
                          "\0\0\0\xf0"
                          "\0\0\0\0",
                          14);
    std::vector<uint32_t> bytes(note.begin(), note.end());
    bytes.resize(200);
    PhotoFile file({{{Make, ExifTag::Text, "Canon"}}, {{0x927c, ExifTag::Byte, {}, bytes}}, {}});
    // Even the maker's name, which is harmless by itself, is given up together with the note,
    // while the pixels below still load.
    EXPECT_TRUE(file.photo.getExifTags().empty());
    EXPECT_EQ(QSize(16, 16), loadPhoto(file.photo.m_sFilePath, false, {}).pixels.size);
}
