/*
 * Writes small TIFFs of many kinds with libtiff and checks what loadPhoto and metadataOfFile make
 * of them. A Kind describes a file, writeKind writes it to the fixture's one path, and valueAt
 * gives the samples, so a test can work out the expected value of a pixel by itself. Further tests
 * cover files that are refused, a stop by the user and a decoder that fails for a while. Failures
 * are also judged by the messages that the fixture collects.
 */
#include "core/drive_reading.h"
#include "core/progress.h"
#include "decoder/metadata_bytes.h"
#include "model/files/decoder_process.h"
#include "model/files/image_decoding.h"
#include "model/files/image_writer.h"
#include "model/photo_files.h"
#include "model/series/exposure_series.h"
#include "support/series_of_pictures.h"
#include "support/shown_messages.h"
#include "support/whole_files.h"

#include <FreeImage.h>
#include <gtest/gtest.h>
#include <QColorSpace>
#include <QTemporaryDir>
#include <tiffio.h>

namespace {

// TIFFs as RAW developers and editors write them.
struct Kind
{
    // The defaults make a plain 16-bit RGB file, so a test names just what differs. Designated
    // initialisers have to follow the order of these fields.
    int colours = PHOTOMETRIC_RGB, channels = 3, bits = 16;
    int orientation = ORIENTATION_TOPLEFT, layout = PLANARCONFIG_CONTIG;
    bool isBigEndian = false, hasExif = false;
    QByteArray profile = {}, texts = {};
};

constexpr int width = 240, height = 210;

// Tells its place and its channel.
uint16_t valueAt(int x, int y, int channel)
{
    // The largest value still fits into 16 bits: 239 * 100 + 209 * 7 + 4 * 10000 = 65363 in the
    // last pixel of a fifth channel. A larger picture or a sixth channel would wrap round.
    return uint16_t(x * 100 + y * 7 + channel * 10000);
}

void writeKind(const QString& path, const Kind& kind)
{
    // The second letter of the mode forces the byte order of the file, whatever the machine uses.
    TIFF* const file = TIFFOpen(QFile::encodeName(path), kind.isBigEndian ? "wb" : "wl");
    for (const auto& [tag, value] : {std::pair(TIFFTAG_IMAGEWIDTH, width),
                                     {TIFFTAG_IMAGELENGTH, height},
                                     {TIFFTAG_BITSPERSAMPLE, kind.bits},
                                     {TIFFTAG_SAMPLESPERPIXEL, kind.channels},
                                     {TIFFTAG_PHOTOMETRIC, kind.colours},
                                     {TIFFTAG_PLANARCONFIG, kind.layout},
                                     {TIFFTAG_ORIENTATION, kind.orientation}})
        TIFFSetField(file, uint32_t(tag), value);
    // TIFFSetField is variadic and converts nothing, so the counts have to be cast to the 32 bits
    // that it reads.
    if (!kind.profile.isEmpty())
        TIFFSetField(file, TIFFTAG_ICCPROFILE, uint32_t(kind.profile.size()), kind.profile.constData());
    if (!kind.texts.isEmpty())
        TIFFSetField(file, TIFFTAG_RICHTIFFIPTC, uint32_t(kind.texts.size()), kind.texts.constData());
    const bool isApart = kind.layout == PLANARCONFIG_SEPARATE;
    // Separate planes are written one after another, with rows of one channel each. Otherwise
    // there is a single pass, whose rows hold all channels of a pixel side by side.
    for (int plane = 0; plane < (isApart ? kind.channels : 1); ++plane)
        for (int y = 0; y < height; ++y) {
            std::vector<uint16_t> row;
            for (int x = 0; x < width; ++x)
                for (int c = isApart ? plane : 0; c <= (isApart ? plane : kind.channels - 1); ++c)
                    row.push_back(valueAt(x, y, c));
            // An 8-bit file gets the high byte: 1000 is 0x03e8 and is stored as 0x03.
            std::vector<uint8_t> bytes;
            for (const uint16_t value : row)
                bytes.push_back(uint8_t(value >> 8));
            // libtiff may swap the bytes within the buffer it is given, which does no harm as the
            // row is built anew for each line.
            TIFFWriteScanline(file, kind.bits == 16 ? static_cast<void*>(row.data()) : bytes.data(), uint32_t(y),
                              uint16_t(plane));
        }
    if (kind.hasExif) {
        // The main directory has to be written first, as a file handle holds one directory at a
        // time. Writing the Exif directory yields its place in the file; then the main one is
        // loaded again to point to it, and TIFFClose writes it once more.
        uint64_t place = 0;
        TIFFWriteDirectory(file);
        TIFFCreateEXIFDirectory(file);
        TIFFSetField(file, EXIFTAG_DATETIMEORIGINAL, "2020:01:02 03:04:05");
        TIFFWriteCustomDirectory(file, &place);
        TIFFSetDirectory(file, 0);
        TIFFSetField(file, TIFFTAG_EXIFIFD, place);
    }
    TIFFClose(file);
}

// Meanwhile nothing can be read that lumetra_decoder reads.
struct DecoderFails
{
    // Processes started while this object lives inherit the variable, and the dynamic linker then
    // lists their libraries instead of running them. The test itself is already loaded and goes on
    // as usual.
    DecoderFails() { qputenv(variable, "1"); }
    ~DecoderFails() { qunsetenv(variable); }
    static constexpr char variable[] = "LD_TRACE_LOADED_OBJECTS"; // it only tells which libraries it would need
};

class TiffPhoto : public testing::Test
{
protected:
    const QTemporaryDir folder;
    const QString path = folder.filePath("photo.tif");
    const QByteArray profile = QColorSpace(QColorSpace::ProPhotoRgb).iccProfile();
    const ShownMessages messages;
};

} // namespace

TEST_F(TiffPhoto, KeepsItsProfileAndItsTexts)
{
    // The length is given because the text contains zero bytes. The two entries take 19 bytes, and
    // the last zero makes 20, which can be divided into fours.
    const QByteArray texts = QByteArray("\x1c\2\x78\0\6beetle\x1c\2\x19\0\3dew", 19) + '\0';
    // Both describe the same 20 bytes, first as 20 single bytes and then as 5 numbers of four
    // bytes. A reader that swaps such numbers to the machine's order would scramble the texts.
    const QByteArray entry = QByteArray::fromHex("83bb000700000014"),
                     ofEditors = QByteArray::fromHex("83bb000400000005");
    const struct
    {
        const char* story;
        Kind kind;
    } cases[] = {{"nothing but a profile", {.profile = profile}},
                 {"an Exif directory", {.hasExif = true, .profile = profile}},
                 {"texts", {.profile = profile, .texts = texts}},
                 {"selections", {.channels = 5, .profile = profile, .texts = texts}},
                 {"texts, big-endian", {.isBigEndian = true, .profile = profile, .texts = texts}},
                 {"texts in fours", {.isBigEndian = true, .hasExif = true, .profile = profile, .texts = texts}}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.story);
        writeKind(path, c.kind);
        if (c.kind.isBigEndian && c.kind.hasExif) {
            QByteArray bytes = contentOf(path);
            // Without this check a different entry from libtiff would leave the file unpatched,
            // and the case would pass without testing anything.
            ASSERT_TRUE(bytes.contains(entry));
            writeFile(path, bytes.replace(entry, ofEditors));
        }
        const PhotoMetadata metadata = metadataOfFile(path);
        EXPECT_EQ(metadata.profile, profile);
        QByteArrayList found;
        for (const PhotoTag& tag : metadata.tags)
            if (tag.group == FIMD_IPTC)
                found << tag.value;
        EXPECT_EQ(found, c.kind.texts.isEmpty() ? QByteArrayList() : QByteArrayList({"beetle", "dew"}));
    }
}

TEST_F(TiffPhoto, LoadsItsColoursWhateverElseItHolds)
{
    constexpr int white = PHOTOMETRIC_MINISWHITE, black = PHOTOMETRIC_MINISBLACK;
    const struct
    {
        const char* story;
        Kind kind;
    } cases[] = {
        {"transparency", {.colours = black, .channels = 2}},
        {"transparency, held upright", {.colours = black, .channels = 2, .orientation = ORIENTATION_RIGHTTOP}},
        {"white is zero", {.colours = white, .channels = 1}},
        {"selections", {.channels = 5}}};
    for (const auto& c : cases)
        for (const int bits : {8, 16}) {
            SCOPED_TRACE(c.story + std::to_string(bits));
            Kind kind = c.kind;
            kind.bits = bits;
            writeKind(path, kind);
            const Picture photo = toPicture(loadPhoto(path, true, {}).pixels);
            // A picture held upright comes out turned, 210 wide and 240 high.
            const bool isTurned = kind.orientation != ORIENTATION_TOPLEFT;
            ASSERT_EQ(photo.width, isTurned ? height : width) << messages.all();
            int wrong = 0;
            for (int y = 0; y < height; ++y)
                for (int x = 0; x < width; ++x)
                    for (int channel = 0; channel < 3; ++channel) {
                        // Grey files give their first channel to all three colours. Transparency
                        // and the channels after the third must leave no trace.
                        const int value = valueAt(x, y, kind.colours == PHOTOMETRIC_RGB ? channel : 0);
                        // The turn is clockwise: (x, y) goes to row x and column height - 1 - y,
                        // so the first pixel lands at 209, the top right corner.
                        const int at = isTurned ? x * height + height - 1 - y : y * width + x;
                        // Where white is zero, 1000 is expected as 0xffff - 0x03e8 = 0xfc17, and
                        // as 0xfc00 from 8 bits, whose low byte is lost.
                        wrong += photo.pixels[size_t(at) * 3 + channel] !=
                                 ((kind.colours == white ? 0xffff - value : value) & (bits == 8 ? 0xff00 : 0xffff));
                    }
            EXPECT_EQ(wrong, 0);
        }
}

TEST_F(TiffPhoto, IsRefusedRatherThanTakenForAnotherPicture)
{
    for (const Kind& kind :
         {Kind{.colours = PHOTOMETRIC_CIELAB},
          Kind{.colours = PHOTOMETRIC_MINISBLACK, .channels = 2, .layout = PLANARCONFIG_SEPARATE}}) {
        writeKind(path, kind);
        EXPECT_FALSE(loadPhoto(path, true, {}).pixels);
    }
    writeKind(path, {.colours = PHOTOMETRIC_SEPARATED, .channels = 4});
    EXPECT_TRUE(loadPhoto(path, true, {}).pixels);

    // The sides of a tile have to be multiples of 16, and 240 is 15 * 16.
    constexpr uint32_t side = 240; // CMYK in a single tile, which would become a negative
    writeTiff(path,
              {{TIFFTAG_IMAGEWIDTH, ExifTag::Long, {}, {side}},
               {TIFFTAG_IMAGELENGTH, ExifTag::Long, {}, {side}},
               {TIFFTAG_BITSPERSAMPLE, ExifTag::Short, {}, {8, 8, 8, 8}},
               {TIFFTAG_PHOTOMETRIC, ExifTag::Short, {}, {PHOTOMETRIC_SEPARATED}},
               {TIFFTAG_SAMPLESPERPIXEL, ExifTag::Short, {}, {4}},
               {TIFFTAG_TILEWIDTH, ExifTag::Long, {}, {side}},
               {TIFFTAG_TILELENGTH, ExifTag::Long, {}, {side}},
               {TIFFTAG_TILEBYTECOUNTS, ExifTag::Long, {}, {side * side * 4}},
               {TIFFTAG_TILEOFFSETS, ExifTag::Long, {}}},
              QByteArray(side * side * 4, 'x'));
    EXPECT_FALSE(loadPhoto(path, true, {}).pixels);
    // Two refusals come from the loop and one from the tile; the CMYK file in strips loads without
    // such a message.
    EXPECT_EQ(messages.count("photo.tif: Diese Art von TIFF"), 3) << messages.all();
}

TEST_F(TiffPhoto, IsDecodedNoFurtherOnceTheUserHasStoppedIt)
{
    writeKind(path, {});
    const StopOffer stop;
    StopOffer::take();
    // The path is copied into the lambda, so that it needs nothing of the fixture wherever it
    // runs. The same lambda fails through readFromDrive and succeeds when called directly, so the
    // stop concerns just the first way.
    const auto isLoaded = [path = path] { return bool(loadPhoto(path, true, {}).pixels); };
    EXPECT_FALSE(readFromDrive(isLoaded).get());
    EXPECT_TRUE(isLoaded()); // for other work
    EXPECT_EQ(messages.all(), "");
}

// "There is none" and "it couldn't be read" are two answers.
TEST_F(TiffPhoto, DoesNotKeepThatItsProfileCouldNotBeRead)
{
    writeKind(path, {.profile = profile});
    CExposureSeries series;
    {
        // The fault ends with this block. The photo still loads, but its profile and tags are
        // missing, and asking for them again within the block must add no second message.
        const DecoderFails fault;
        ASSERT_TRUE(series.addExposure(loadPhoto(path, true, {}))) << messages.all();
        series.chooseMaster();
        EXPECT_TRUE(series.m_pMaster->getExifTags().empty());
        EXPECT_TRUE(originOf(series).metadata.profile.isEmpty());
        EXPECT_EQ(messages.count("photo.tif: Farbprofil und Kameradaten"), 1) << messages.all();
        EXPECT_FALSE(series.m_pMaster->m_CameraBytes); // which a project would keep
    }
    // Asked once more without the fault, the series reads the profile from the file, which
    // therefore has to be there still.
    EXPECT_EQ(originOf(series).metadata.profile, profile);
    EXPECT_EQ(messages.texts.size(), 1);
}
