/*
 * Writes JPEG files with FreeImage, damages or alters their bytes, and checks what readJpeg()
 * makes of them. Intact files are compared pixel by pixel with FreeImage's own decoding; for the
 * others the reason carried by UnusablePhoto is compared. The fixture gives each test a temporary
 * folder, and saved() reuses one name in it, so a new photo replaces the one before.
 */
#include "core/drive_reading.h"
#include "core/pictures/bitmap_conversion.h"
#include "core/progress.h"
#include "model/files/jpeg_file.h"
#include "model/files/unusable_photo.h"
#include "model/photo_files.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "support/whole_files.h"

#include <FreeImage.h>
#include <gtest/gtest.h>
#include <QTemporaryDir>
#include <sys/stat.h>

namespace {

struct JpegFile : testing::Test
{
    // Neither side is a whole number of blocks.
    QString saved(int flags, const Bitmap& bitmap = bitmapOf24(testPhoto(203, 150))) const
    {
        // With sides of 203 and 150, blocks of 8 leave 3 columns and 6 rows over, so the decoder
        // has to cut the last blocks at both edges.
        const QString path = folder.filePath("photo.jpg");
        // An ASSERT would not compile here, since it returns without a value.
        EXPECT_TRUE(FreeImage_Save(FIF_JPEG, bitmap.get(), QFile::encodeName(path), flags));
        return path;
    }
    static Bitmap bitmapOf24(const Picture& picture)
    {
        Bitmap bitmap(FreeImage_Allocate(picture.width, picture.height, 24));
        MP_convertRGB16ToBitmap24(picture.width, picture.height, bitmap.get(), picture.pixels.data());
        return bitmap;
    }
    // Turns the outcome into a text that can be compared: empty if the photo was read, otherwise
    // the reason. Exceptions of other types pass through and fail the test.
    static QString obstacle(const QString& path)
    {
        try {
            readJpeg(path);
            return {};
        } catch (const UnusablePhoto& photo) {
            return photo.reason;
        }
    }

    const QTemporaryDir folder;
};

} // namespace

// The image-file library decodes our own files in the same way.
TEST_F(JpegFile, EveryKindHasItsPixels)
{
    const Picture photo = testPhoto(203, 150);
    Bitmap inks(FreeImage_ConvertTo32Bits(bitmapOf24(photo).get()));
    // The flag makes FreeImage take the four channels for inks instead of colours with
    // transparency.
    FreeImage_GetICCProfile(inks.get())->flags = FIICC_COLOR_IS_CMYK;
    const struct
    {
        const char* name;
        int flags;
        Bitmap bitmap;
    } kinds[] = {{"colours", JPEG_SUBSAMPLING_420, bitmapOf24(photo)},
                 {"in several scans", JPEG_PROGRESSIVE | JPEG_SUBSAMPLING_444, bitmapOf24(photo)},
                 {"grey", 0, Bitmap(FreeImage_ConvertTo8Bits(bitmapOf24(photo).get()))},
                 {"inks", 0, std::move(inks)}};
    // Exif defines orientations 1 to 8; 0 and 9 check that values just outside are treated as
    // FreeImage treats them.
    for (const auto& kind : kinds)
        for (uint32_t orientation = 0; orientation <= 9; ++orientation) {
            SCOPED_TRACE(testing::Message() << kind.name << " held " << orientation);
            // Saved anew in each pass, because addExif() inserts a block without removing an
            // earlier one.
            const QString path = saved(kind.flags, kind.bitmap);
            const ExifData held{{{0x112, ExifTag::Short, {}, {orientation}}}, {}, {}};
            addExif(path, exifBlock(held));
            const Picture expected = toPicture(PhotoPixels(
                Bitmap(FreeImage_Load(FIF_JPEG, QFile::encodeName(path), JPEG_ACCURATE | JPEG_EXIFROTATE))));
            const Picture loaded = toPicture(readJpeg(path));
            ASSERT_EQ(expected.width, loaded.width);
            // The header has to report the size after turning: with orientation 6, a photo of 203
            // by 150 is 150 wide and 203 high.
            EXPECT_EQ(QSize(loaded.width, loaded.height), readJpegHeader(path).size);
            EXPECT_EQ(expected.pixels, loaded.pixels);
        }
}

TEST_F(JpegFile, AMissingPartIsNoticedAndAMissingEndMarkForgiven)
{
    // The end mark is the last two bytes.
    const auto withoutEnd = [](const QByteArray& file) { return file.chopped(2); };
    const auto half = [](const QByteArray& file) { return file.first(file.size() / 2); };
    // Coded data puts a zero byte behind each 0xff, so this pair is found at the start of a scan
    // and not within its data.
    const auto withoutLastScan = [](const QByteArray& file) { return file.first(file.lastIndexOf("\xff\xda")); };
    // The result is longer than the intact file, 19000 bytes instead of 10000, so its length gives
    // nothing away.
    const auto filledUp = [](const QByteArray& file) {
        return file.first(file.size() * 9 / 10) + QByteArray(file.size(), '\0');
    };
    // Of 10000 bytes, 5000 to 7499 disappear. The end mark stays, so the loss must be noticed in
    // the data itself.
    const auto withoutMiddle = [](const QByteArray& file) {
        return QByteArray(file).remove(file.size() / 2, file.size() / 4);
    };
    const struct
    {
        const char* name;
        int flags;
        std::function<QByteArray(const QByteArray&)> change;
        bool isWhole;
    } cases[] = {{"no end mark", 0, withoutEnd, true},
                 {"several scans, no end mark", JPEG_PROGRESSIVE, withoutEnd, true},
                 {"something behind the end", 0, [](const QByteArray& file) { return file + "more"; }, true},
                 {"half", 0, half, false},
                 {"half of the scans", JPEG_PROGRESSIVE, half, false},
                 {"no last scan", JPEG_PROGRESSIVE, withoutLastScan, false},
                 {"zeros", 0, filledUp, false},
                 {"a gap", 0, withoutMiddle, false}};
    for (const auto& c : cases) {
        const QString path = saved(c.flags);
        writeFile(path, c.change(contentOf(path)));
        EXPECT_EQ(c.isWhole ? QString() : incompleteText(), obstacle(path)) << c.name;
    }
}

// Also before the first row of a photo in several scans, or the gap would be noticed.
TEST_F(JpegFile, ADecoderEndsOnceTheUserHasStoppedItsWork)
{
    // Has a name so that it lasts for the whole test and not just for this statement.
    const StopOffer stop;
    StopOffer::take();
    for (const int flags : {0, JPEG_PROGRESSIVE}) {
        const QString path = saved(flags);
        const QByteArray file = contentOf(path);
        writeFile(path, QByteArray(file).remove(file.size() / 2, file.size() / 4));
        // The same damaged file gets two answers: the stop ends the work done through
        // readFromDrive(), while the direct call below reads on and meets the gap. Waiting with
        // get() also keeps the next pass from replacing the file during the reading.
        EXPECT_EQ(unreadableText(), readFromDrive([=] { return obstacle(path); }).get());
        EXPECT_EQ(incompleteText(), obstacle(path)); // for other work
    }
}

// None takes long, or the memory that it asks for.
TEST_F(JpegFile, FilesThatAskForTooMuchAreRefused)
{
    QByteArray file = contentOf(saved(JPEG_PROGRESSIVE));
    // Cuts out the first scan up to the next Huffman table. This relies on a table following that
    // scan; otherwise end would be -1 and the length negative.
    const qsizetype first = file.indexOf("\xff\xda"), end = file.indexOf("\xff\xc4", first);
    const QByteArray scan = file.sliced(first, end - first);
    const QString scans =
        writeFile(folder.filePath("scans.jpg"), QByteArray(file).insert(first, scan.repeated(200)));
    EXPECT_EQ(unreadableText(), obstacle(scans));

    // The mark and the segment length take two bytes each and the sample depth one, which makes 5.
    // Height and width follow, two bytes each, so four bytes are replaced.
    const qsizetype frame = file.indexOf("\xff\xc2") + 5; // where the height stands
    // The sides become 65000 and 16384. The second array needs its length given, as it contains
    // zero bytes that would end it early.
    for (const QByteArray& size : {QByteArray("\xfd\xe8\xfd\xe8"), QByteArray("\x40\x00\x40\x00", 4)}) {
        const QString path = writeFile(folder.filePath("huge.jpg"), QByteArray(file).replace(frame, 4, size));
        EXPECT_NE(QString(), obstacle(path));
    }

    // Opening a pipe for reading normally waits for a writer, and there is none, so a reader that
    // did so would hang here.
    const QString pipe = folder.filePath("pipe.jpg");
    ASSERT_EQ(0, mkfifo(QFile::encodeName(pipe), 0600));
    EXPECT_FALSE(isJpeg(pipe));
    EXPECT_EQ(unreadableText(), obstacle(pipe));
}
