/*
 * Checks that a decoder's answer and the stored metadata of a photo come back as they were
 * written, and that altered bytes are refused. The first test writes an honest answer to a memory
 * file, changes copies of its bytes and has readAnswer judge each copy. The others hold the byte
 * format of the metadata fixed and limit what a small input may unfold to.
 */
#include "decoder/metadata_bytes.h"
#include "model/files/photo_pixels.h"
#include "support/test_pictures.h"

#include <FreeImage.h>
#include <gtest/gtest.h>
#include <QtEndian>
#include <sys/mman.h>
#include <unistd.h>

namespace {

// Four bytes for each number with the highest first, which is how the answer stores them. In
// another order the search for the format below would find nothing to replace.
QByteArray asBytes(std::initializer_list<qint32> numbers)
{
    QByteArray bytes;
    for (const qint32 number : numbers) {
        const qint32 stored = qToBigEndian(number);
        bytes.append(reinterpret_cast<const char*>(&stored), sizeof(stored));
    }
    return bytes;
}

} // namespace

// A file that has taken over the decoder can answer whatever it likes.
TEST(DecoderAnswer, CountsOnlyWhenItFitsTogether)
{
    DecoderAnswer answer;
    answer.messages << "%s%n";
    answer.bitmap.reset(FreeImage_Allocate(64, 48, 24));
    const int honest = memfd_create("answer", MFD_ALLOW_SEALING);
    ASSERT_TRUE(writeAnswer(honest, answer));
    // Seeking to the end gives the size. pread then reads from the start, wherever the position
    // stands.
    QByteArray bytes(lseek(honest, 0, SEEK_END), '\0');
    ASSERT_EQ(bytes.size(), pread(honest, bytes.data(), size_t(bytes.size()), 0));
    close(honest);

    // Kind, width, height, bits per pixel and bytes per row: 64 pixels of 24 bits are 192 bytes.
    const QByteArray format = asBytes({FIT_BITMAP, 64, 48, 24, 192});
    const auto with = [&](std::initializer_list<qint32> other) {
        return QByteArray(bytes).replace(format, asBytes(other));
    };
    // The answer begins with the length of its description, eight bytes in the machine's own
    // order. Changing it moves the place where the pixels are expected.
    const auto describedBy = [&](quint64 size) {
        return QByteArray(reinterpret_cast<const char*>(&size), sizeof(size)) + bytes.sliced(sizeof(size));
    };
    // The bad cases aim at single checks. 49 rows need 9408 bytes where 9216 are present; -64
    // times -48 is positive again; and 2^28 pixels of 16 bytes make a row of 2^32 bytes, which is
    // 0 in 32 bits.
    const struct
    {
        const char* story;
        QByteArray bytes;
        bool hasPixels;
    } cases[] = {{"honest", bytes, true},
                 {"no rows", with({FIT_BITMAP, 64, 0, 24, 192}), false},
                 {"negative", with({FIT_BITMAP, -64, -48, 24, 192}), false},
                 {"one row too many", with({FIT_BITMAP, 64, 49, 24, 192}), false},
                 {"rows that overlap", with({FIT_BITMAP, 64, 48, 24, 4}), false},
                 {"a row whose length has more than 32 bits", with({FIT_RGBAF, 1 << 28, 1, 128, 192}), false},
                 {"rows that begin anywhere", with({FIT_BITMAP, 60, 48, 24, 181}), false},
                 {"an unknown kind", with({99, 64, 48, 24, 192}), false},
                 {"pixels that begin anywhere", describedBy(193), false},
                 {"a description beyond the end", describedBy(~0ull), false},
                 {"cut", bytes.chopped(1), false},
                 {"empty", {}, false}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.story);
        const int memory = memfd_create("answer", MFD_ALLOW_SEALING);
        ASSERT_EQ(c.bytes.size(), write(memory, c.bytes.constData(), size_t(c.bytes.size())));
        std::optional<DecoderAnswer> read = readAnswer(memory);
        close(memory);
        // A refused case may give no answer at all or an answer without a bitmap.
        EXPECT_EQ(c.hasPixels, read && read->bitmap);
        if (read && read->bitmap) {
            // The memory file is closed by now, so the bitmap must remain usable without its
            // descriptor.
            EXPECT_TRUE(pictureOf(std::move(read->bitmap)));
        }
    }
}

// Projects keep them for years.
TEST(PhotoMetadata, KeepTheFormatOfTheirBytes)
{
    const PhotoMetadata metadata{FIF_JPEG, {{FIMD_EXIF_MAIN, 0x10f, "Make", "\u00c4", {}, "a"}}, "icc", 1, 2};
    // Compared after unpacking, so another compression may pass, but a change in the order, width
    // or byte order of the fields fails. Metadata in existing projects could then no longer be
    // read.
    EXPECT_EQ("0000000100000001010f00000008004d0061006b00650000000200c4ffffffff000000"
              "016100000002000000036963630000000100000002",
              qUncompress(toBytes(metadata)).toHex().toStdString());
}

// Projects keep them, and come from others too. Few bytes may unfold to many.
TEST(PhotoMetadata, UnfoldToWhatTheyAnnounce)
{
    const PhotoMetadata metadata{.format = FIF_JPEG, .profile = QByteArray(40 << 20, '\0')};
    QByteArray bytes = toBytes(metadata);
    EXPECT_EQ(metadata.profile, metadataFrom(bytes).profile);
    // The first four bytes of what qCompress makes announce the unpacked size. Here they promise 9
    // bytes while about 40 megabytes follow. A format of -1 means refused.
    bytes.replace(0, 4, asBytes({9}));
    EXPECT_EQ(-1, metadataFrom(bytes).format);
    EXPECT_EQ(-1, metadataFrom("xyz").format);

    // Empty tags take far more memory than bytes.
    const auto withEmptyTags = [](int count) {
        // 22 zero bytes are one empty tag: 4 for its group, 2 for its number and 4 for each of
        // four lengths. Two million of them make 44 million bytes, which pack into very little.
        return metadataFrom(qCompress(asBytes({count}) + QByteArray(qsizetype(count) * 22 + 100, '\0')));
    };
    EXPECT_EQ(9, withEmptyTags(9).tags.size());
    EXPECT_TRUE(withEmptyTags(2'000'000).tags.isEmpty());
}
