/*
 * Checks the coding of pictures for the cache by sending them through MP_encodeBlockDCT and
 * MP_decodeBlockDCT with the same steps and measuring what comes back. Other tests look at the
 * coded values themselves, either against a plain codec or against numbers worked out by hand.
 * Cosine steps work on full blocks of 8 x 8 pixels, so most sizes are chosen to leave an edge that
 * must return exactly. The last tests cover arbitrary input, failing memory and the transforms of
 * a single plane.
 */
#include "core/pictures/cache_codec.h"
#include "core/random_numbers.h"

#include "core/params.h"
#include "core/pictures/block_cosines.h"
#include "core/scratch.h"
#include "support/plain_cache_codec.h"

#include <cstdlib>
#include <gtest/gtest.h>
#include <vector>

namespace {

using Picture = std::vector<uint16_t>;

// A slope with a little noise, as photos have.
Picture photo(int width, int height)
{
    // The generator starts from the same number in each call, so a failure can be repeated. At the
    // largest size, 85 x 41, values reach at most 20000 + 16800 + 12000 + 10000 + 511 = 59311 and
    // never overflow.
    Random random{5};
    Picture picture;
    for (int i = 0; i < width * height; ++i)
        for (int c = 0; c < 3; ++c)
            picture.push_back(uint16_t(20000 + i % width * 200 + i / width * 300 + c * 5000 + random.next() % 512));
    return picture;
}

// Codes in place on its own copy, so the caller can still compare with the original.
Picture thereAndBack(Picture picture, int width, int height, int steps)
{
    EXPECT_EQ(MP_SUCCESS, MP_encodeBlockDCT(picture.data(), width, height, steps));
    EXPECT_EQ(MP_SUCCESS, MP_decodeBlockDCT(picture.data(), width, height, steps));
    return picture;
}

} // namespace

TEST(CacheCodec, PicturesReturn)
{
    const struct
    {
        int steps, tolerance; // inside full blocks; outside them everything returns exactly
    } cases[] = {{0, 0}, {SplitBytes, 0}, {BlockCosines, 100}, {GroupedCosines, 100}};
    // 13 x 20 has two full blocks and an edge, 7 x 9 has none and must return exactly with all
    // steps, 85 x 17 has a row of ten.
    for (const auto& [width, height] : {std::pair{13, 20}, {7, 9}, {85, 17}})
        for (const auto& c : cases) {
            SCOPED_TRACE(testing::Message() << width << " x " << height << ", steps " << c.steps);
            const Picture picture = photo(width, height), result = thereAndBack(picture, width, height, c.steps);
            for (int i = 0; i < width * height * 3; ++i) {
                // The integer division cuts to whole blocks: at width 13 the columns 0 to 7 belong
                // to a block, 8 to 12 do not.
                const bool isInBlock = i / 3 % width < width / 8 * 8 && i / 3 / width < height / 8 * 8;
                ASSERT_LE(std::abs(result[i] - picture[i]), isInBlock ? c.tolerance : 0) << i;
            }
        }
}

TEST(CacheCodec, DifferencesLoseTheLowestBit)
{
    // Only red changes. Halved, it is 500, 1000 and 1000, so the differences 500 and 0 are stored
    // around 32768. Decoding adds them doubled to 1001, which makes 2001 out of 2000.
    Picture row{1001, 5, 5, 2000, 5, 5, 2001, 5, 5};
    MP_encodeBlockDCT(row.data(), 3, 1, HalvedDifferences);
    EXPECT_EQ(1001, row[0]);
    EXPECT_EQ(33268, row[3]);
    EXPECT_EQ(32768, row[6]);
    MP_decodeBlockDCT(row.data(), 3, 1, HalvedDifferences);
    EXPECT_EQ((Picture{1001, 5, 5, 2001, 5, 5, 2001, 5, 5}), row);

    const Picture picture = photo(13, 20), result = thereAndBack(picture, 13, 20, HalvedDifferences | SplitBytes);
    // Only the lowest bit may differ, however many differences were added up before.
    for (size_t i = 0; i < picture.size(); ++i)
        ASSERT_EQ(picture[i] >> 1, result[i] >> 1);
}

// The files of saved projects depend on it.
TEST(CacheCodec, StoresTheSameBytesAsThePlainSteps)
{
    constexpr int width = 85, height = 41;
    // The second picture is white throughout and tests the upper end of the range.
    for (Picture picture : {photo(width, height), Picture(width * height * 3, 65535)}) {
        Picture plainly = picture;
        MP_encodeBlockDCT(picture.data(), width, height, BlockCosines);
        plain::encode(plainly, width, height);
        // Stored values must agree exactly. It also means that both decoders below start from the
        // same data.
        ASSERT_EQ(plainly, picture);
        MP_decodeBlockDCT(picture.data(), width, height, BlockCosines);
        plain::decode(plainly, width, height);
        for (size_t i = 0; i < picture.size(); ++i)
            ASSERT_NEAR(plainly[i], picture[i], 1); // the sums run in another order
    }
}

TEST(CacheCodec, GroupsEqualFrequencies)
{
    // Two blocks side by side and below them a row of single pixels; red is even in each block.
    constexpr int width = 17, height = 9;
    Picture picture(width * height * 3, 4711);
    for (int y = 0; y < 8; ++y)
        for (int x = 0; x < 16; ++x)
            picture[(y * width + x) * 3] = x < 8 ? 800 : 65535;
    Picture planes = picture;
    MP_encodeBlockDCT(planes.data(), width, height, GroupedCosines);
    // The first coefficient of an even block is its value / 8, stored above 32767: 800 / 8 = 100
    // for the left block, 65535 / 8 = 8192 rounded for the right one.
    EXPECT_EQ(32867, planes[0]);
    EXPECT_EQ(40959, planes[1]);
    // The other 63 frequencies of the two blocks are zero, which is stored as 32767.
    for (int i = 2; i < 128; ++i)
        ASSERT_EQ(32767, planes[i]) << i;
    // The 153 - 128 = 25 pixels outside the blocks follow unchanged, then the next colour begins.
    for (int i = 128; i < width * height; ++i)
        ASSERT_EQ(4711, planes[i]) << i;
    EXPECT_EQ(32767 + 589, planes[width * height]); // green: 4711 / 8

    // A slope downwards has only vertical frequencies: the third place in zig-zag order, not the second.
    for (int i = 0; i < width * height; ++i)
        picture[i * 3] = uint16_t(10000 + i / width * 1000);
    MP_encodeBlockDCT(picture.data(), width, height, GroupedCosines);
    // With two blocks, frequency f of block b lies at 2 * f + b, so 2 and 4 are the second and
    // third frequency of the left block.
    EXPECT_EQ(32767, picture[2]);
    EXPECT_LT(picture[4], 32767 - 100);
}

TEST(CacheCodec, EvenAreasOfEightBitPhotosReturnExactly)
{
    // In steps of 8 the first coefficient, value / 8, is a whole number, so rounding loses
    // nothing.
    for (int value = 0; value < 65536; value += 8) {
        const Picture block(64 * 3, uint16_t(value));
        ASSERT_EQ(block, thereAndBack(block, 8, 8, GroupedCosines));
    }
}

TEST(CacheCodec, AnyBytesDecode)
{
    constexpr int width = 21, height = 19;
    Random random{9};
    for (int steps = 0; steps < 16; ++steps) {
        // Decoding must accept values that no encoder wrote, and still not write past the picture
        // into the last 8 values.
        Picture bytes(width * height * 3 + 8); // guards behind
        for (uint16_t& value : bytes)
            value = uint16_t(random.next() * 4);
        const Picture guards(bytes.end() - 8, bytes.end());
        EXPECT_EQ(MP_SUCCESS, MP_decodeBlockDCT(bytes.data(), width, height, steps));
        EXPECT_EQ(guards, Picture(bytes.end() - 8, bytes.end()));
    }
}

TEST(CacheCodec, WithoutMemoryThePictureStays)
{
    const Picture picture = photo(16, 16);
    Picture copy = picture;
    // The first scratch request fails, and the picture must not have been touched by then.
    failScratchRequest(1);
    EXPECT_EQ(MP_OUTOFMEMORY, MP_encodeBlockDCT(copy.data(), 16, 16, HalvedDifferences | SplitBytes));
    EXPECT_EQ(picture, copy);
    EXPECT_EQ(MP_ZEROPOINTER, MP_encodeBlockDCT(nullptr, 16, 16, GroupedCosines));
    EXPECT_EQ(MP_NORESOLUTION, MP_decodeBlockDCT(copy.data(), 0, 16, GroupedCosines));
}

// One full block and an edge.
TEST(CacheCodec, TransformsOnlyTheFullBlocksOfAPlane)
{
    const Picture plane(11 * 9, 8000);
    // Filled with 1 to show which places the transforms leave alone.
    Picture coefficients(plane.size(), 1), back(plane.size(), 1);
    MP_forwardBlockDCT(plane.data(), coefficients.data(), 11, 9);
    MP_inverseBlockDCT(coefficients.data(), back.data(), 11, 9);
    for (int i = 0; i < 11 * 9; ++i) {
        const bool inBlock = i % 11 < 8 && i / 11 < 8;
        // The first coefficient is 32767 + 1000, the others in the block are zero, and the edge
        // keeps its 1.
        EXPECT_EQ(i == 0 ? 32767 + 8000 / 8 : inBlock ? 32767 : 1, coefficients[i]) << i;
        EXPECT_NEAR(inBlock ? 8000 : 1, back[i], inBlock ? 1 : 0) << i;
    }
}
