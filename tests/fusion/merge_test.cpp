/*
 * Checks the steps that turn a stack of photos and weights into one picture: making the weights of
 * a pixel comparable, mixing the photos by them, and writing a depth map of the photo that counts
 * most. Many cases use a stack of one pixel, so that each result can be worked out by hand.
 * Weights combine with painted corrections from the manual maps, and the least share keeps each
 * photo slightly in the mix. The last test scales such signed maps.
 */
#include "core/start_up.h"
#include "core/tone_tables.h"
#include "fusion/weights/map_scaling.h"
#include "stack.h"

#include <gtest/gtest.h>

TEST(Merge, CopiesOfOnePhotoGiveThatPhoto)
{
    MP_UI_Init("", 8);
    const Pixels photo = grain(300, 5, 1);
    for (const int copies : {1, 10, 300})
        for (const bool focusStack : {false, true}) {
            SCOPED_TRACE(testing::Message() << copies << " copies, focus stack " << focusStack);
            Stack stack(300, 5);
            // The weights differ from copy to copy, from 65535 down to 11535. However the shares
            // are rounded, equal photos have to give back each value exactly.
            for (int i = 0; i < copies; ++i)
                stack.add(photo, uint16_t(65535 - i % 7 * 9000));
            stack.fuse(focusStack);
            EXPECT_EQ(photo, stack.result);
        }
}

TEST(Merge, WeightsOfOnePixelBecomeComparable)
{
    MP_UI_Init("", 8);
    // The first result fits a factor in whole 256ths: 65536 / 80000 is 209.7 of them, and 209 turn
    // 60000 into 48984 and 20000 into 16328. In a focus stack the sharpest photos get the full
    // weight, ties included, and the others 0. A best weight of 200 still counts as not sharp,
    // while 255 is enough.
    struct
    {
        bool focusStack;
        int invert;
        Pixels before, after;
    } const cases[] = {
        {false, 0, {60000, 20000}, {48984, 16328}},
        {false, 0, {32768, 0}, {65535, 0}}, // a full weight does not wrap around
        {false, 0, {0, 0}, {0, 0}},
        {false, 0, Pixels(300, 65535), Pixels(300, 218)}, // more weight than the factor can express
        {true, 0, {10, 40000, 500, 40000}, {0, 65535, 0, 65535}},
        {true, 0, {100, 200, 200}, {0, 0, 65535}}, // nothing is sharp: the last photo,
        {true, 1, {200, 100, 200}, {65535, 0, 0}}, // or the first,
        {true, 0, {100, 200, 100}, {0, 0, 0}},     // if it is among the sharpest
        {true, 0, {255, 100}, {65535, 0}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(testing::PrintToString(c.before));
        Stack stack(1, 1);
        for (const uint16_t weight : c.before)
            stack.add({0, 0, 0}, weight);
        MP_UI_SetFocusStackMode(c.focusStack);
        MP_normalizeWeightMapRows(stack.record(), 0, 1, c.invert);
        for (size_t i = 0; i < c.after.size(); ++i)
            EXPECT_EQ(c.after[i], stack.weights[i][0]) << i;
    }
}

TEST(Merge, PhotosMixByTheirWeights)
{
    MP_UI_Init("", 8);
    MP_buildSignedCurveTable(0.5f);
    struct
    {
        std::vector<int> weights, painted;
        int expected; // of photos with 0, 30000 and 60000
    } const cases[] = {
        {{65535, 0, 0}, {0, 0, 0}, 43}, // the others keep the least share, 32 of 65599
        {{0, 0, 65535}, {0, 0, 0}, 59955},
        {{30000, 30000, 30000}, {0, 0, 0}, 30000},
        {{5, 31, 0}, {0, 0, 0}, 30000}, // all below the least share: the plain mean
        {{20000, 0, 20000}, {0, 0, 0}, 30000},
        {{65535, 0, 0}, {-32768, 0, 32767}, 59955}, // painting moves the pixel from the first photo to the last
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(testing::PrintToString(c.weights));
        Stack stack(1, 1);
        for (int i = 0; i < 3; ++i)
            stack.add(Pixels(3, uint16_t(30000 * i)), uint16_t(c.weights[i]), int16_t(c.painted[i]));
        MP_fuseExposureRows(stack.record(), 0, 1);
        // One step of 1 / 8192 moves a value of 60000 by about 7, so a tolerance of 20 leaves room
        // for the rounded shares.
        EXPECT_NEAR(c.expected, stack.result[0], 20); // shares are whole numbers of 8192
        EXPECT_EQ(stack.result[0], stack.result[2]);
    }
}

TEST(Merge, PaintingMovesARegionToAnotherPhoto)
{
    MP_UI_Init("", 8);
    MP_buildSignedCurveTable(0.5f);
    const int width = 700, height = 40;
    Stack stack(width, height);
    stack.add(evenPicture(width, height, 1000, 2000, 3000), 65535);
    stack.add(evenPicture(width, height, 50000, 40000, 30000), 0);
    for (int y = 10; y < 20; ++y)
        for (int x = 300; x < 600; ++x) {
            stack.manual[0][y * width + x] = -32767;
            stack.manual[1][y * width + x] = 32767;
        }
    MP_fuseExposureRows(stack.record(), 0, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const bool painted = y >= 10 && y < 20 && x >= 300 && x < 600;
            // The photo that loses keeps its least share: 32 parts of 50000 against 65535 parts of
            // 1000 lift the result to about 1024. The tolerance of 40 allows for that and for
            // rounding.
            ASSERT_NEAR(painted ? 50000 : 1000, stack.result[(size_t(y) * width + x) * 3], 40) << x << ' ' << y;
        }
}

TEST(Merge, DepthFollowsThePhotoThatCountsMost)
{
    MP_UI_Init("", 8);
    // Depth falls evenly from the first photo to the last, which has 0: the second of five gets 3
    // / 4 of 65535, or 49151. A single photo is also the last. In the final case painting takes
    // the first photo out, and a painted 2 is enough to lift the second above the third.
    struct
    {
        std::vector<int> weights, painted;
        int depth;
    } const cases[] = {
        {{9}, {0}, 0},
        {{9, 0, 0, 0, 0, 0, 0, 0, 0, 0}, {}, 65534},
        {{0, 0, 9}, {}, 0},
        {{0, 50, 0, 50, 0}, {}, 49151}, // equal: the first
        {{65535, 0, 0}, {-32768, 2, 0}, 32767},
    };
    for (const auto& c : cases)
        for (const int invert : {0, 1}) {
            SCOPED_TRACE(testing::PrintToString(c.weights));
            Stack stack(1, 1);
            for (size_t i = 0; i < c.weights.size(); ++i)
                stack.add({0, 0, 0}, uint16_t(c.weights[i]), int16_t(c.painted.empty() ? 0 : c.painted[i]));
            MP_createDepthMapRows(stack.record(), 0, 1, invert);
            EXPECT_EQ(invert ? 65535 - c.depth : c.depth, stack.depth[0]);
        }
}

TEST(Merge, OnlyTheAskedRowsOfCompletePhotosCount)
{
    MP_UI_Init("", 8);
    Stack stack(3, 4);
    stack.add(evenPicture(3, 4, 100, 100, 100), 65535);
    stack.add(evenPicture(3, 4, 60000, 100, 100), 65535);
    // Without its manual map the second photo is incomplete and drops out, so row 1 shows 100 and
    // not a mix with 60000.
    stack.record().manualMaps[1] = nullptr;
    // The end row is not included, so this fuses row 1 alone. The depth call asks for rows up to 9
    // and must stop at the 4 there are; one remaining photo has the depth 0, inverted 65535.
    MP_fuseExposureRows(*stack.data, 1, 2);
    MP_createDepthMapRows(*stack.data, 2, 9, 1);
    EXPECT_EQ(0, stack.result[2 * 3]);
    EXPECT_EQ(100, stack.result[3 * 3]);
    EXPECT_EQ(0, stack.result[6 * 3]);
    EXPECT_EQ(Pixels({0, 0, 0, 0, 0, 0, 65535, 65535, 65535, 65535, 65535, 65535}), stack.depth);

    // Without a result buffer neither call may write. Had the depth map been made again, now not
    // inverted, its 65535 would have become 0.
    stack.data->result = nullptr;
    MP_fuseExposureRows(*stack.data, 0, 4);
    MP_createDepthMapRows(*stack.data, 0, 4, 0);
    EXPECT_EQ(65535, stack.depth[6]);
}

TEST(Merge, MapsScaleByMeans)
{
    const int width = 12, height = 8;
    std::vector<int16_t> map(width * height);
    // The value tells where it came from: -1990 is row 2, column 1. "Larger" repeats each source
    // column twice, and a target pixel beyond the map gets 0, as column 12 does in "over the
    // edge".
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            map[y * width + x] = int16_t(-1000 * y + 10 * x);
    struct
    {
        const char* name;
        float dstW, dstH, x0, y0, x1, y1;
        std::vector<int16_t> expected;
    } const cases[] = {
        {"copy of a part", 2, 2, 3, 1, 5, 3, {-970, -960, -1970, -1960}},
        {"a quarter", 3, 2, 0, 0, 12, 8, {-990, -960, -920, -3990, -3960, -3920}},
        {"larger", 4, 1, 1, 2, 3, 2.5f, {-1990, -1990, -1980, -1980}},
        {"over the edge", 3, 1, 10, 7, 13, 8, {-6900, -6890, 0}},
        {"far outside", 1, 1, 1e20f, -50, 2e20f, -49, {0}},
        {"nothing", -3, 2, 0, 0, 12, 8, {}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // The extra element at the end must keep its 4711, which shows that nothing is written
        // past the target, or at all for a negative width.
        std::vector<int16_t> result(c.expected.size() + 1, 4711);
        MP_scaleMapRect(c.dstW, c.dstH, c.dstW, width, height, c.x0, c.y0, c.x1, c.y1, map.data(), result.data());
        std::vector<int16_t> expected = c.expected;
        expected.push_back(4711);
        EXPECT_EQ(expected, result);
    }
}
