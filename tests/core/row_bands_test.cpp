/*
 * Splits rows among different numbers of threads and checks that each row is visited once, that
 * exceptions leave no band running, and that an abort takes effect between stripes. The second
 * half covers scratch blocks: when a large one is refused, which freed ones are reused, and how a
 * failed request shows. Thread count, abort flag, memory budget and kept blocks are shared by the
 * whole program, so the tests set them back or clear them.
 */
#include "core/machine_room.h"
#include "core/row_bands.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/start_up.h"

#include <algorithm>
#include <atomic>
#include <gtest/gtest.h>
#include <stdexcept>
#include <vector>

class RowBands : public testing::Test
{
protected:
    const int m_threads = MP_UI_GetThreadCount();
    void TearDown() override { MP_UI_Init("", m_threads); }
};

TEST_F(RowBands, EveryRowOnce)
{
    for (int threads : {1, 2, 3, 8, 32}) {
        MP_UI_Init("", threads);
        for (int height : {0, 1, 2, 7, 64, 1000, 4099}) {
            std::vector<std::atomic<int>> rows(height), stripes(height), single(height);
            const auto count = [](std::vector<std::atomic<int>>& visits) {
                return [&visits](int first, int end) {
                    // A band is never handed over empty, so for a height of 0 the function must
                    // not be called.
                    EXPECT_LT(first, end);
                    for (int y = first; y < end; ++y)
                        ++visits[y];
                };
            };
            forRows(height, count(rows));
            EXPECT_TRUE(forStripes(height, count(stripes), nullptr));
            forEach(height, [&](int i) { ++single[i]; });
            for (int y = 0; y < height; ++y) {
                ASSERT_EQ(rows[y], 1) << threads << " threads, row " << y << " of " << height;
                ASSERT_EQ(stripes[y], 1) << threads << " threads, row " << y << " of " << height;
                ASSERT_EQ(single[y], 1) << threads << " threads, row " << y << " of " << height;
            }
        }
    }
}

TEST_F(RowBands, ExceptionsAndNestedCallsEndWell)
{
    for (int threads : {1, 8}) {
        MP_UI_Init("", threads);
        for (int round = 0; round < 50; ++round) {
            std::atomic<int> busy = 0, inner = 0;
            // Just one band holds row 250, so there is one throw, however many bands there are. It
            // comes after that band's inner run, which is why inner can't be 0.
            EXPECT_THROW(forRows(500,
                                 [&](int first, int end) {
                                     ++busy;
                                     forRows(100, [&](int from, int to) { inner += to - from; });
                                     --busy;
                                     if (first <= 250 && 250 < end)
                                         throw std::runtime_error("band");
                                 }),
                         std::runtime_error);
            EXPECT_EQ(busy, 0); // nobody still works with what the caller is about to leave
            EXPECT_EQ(inner % 100, 0);
            EXPECT_GT(inner, 0);
        }
    }
}

TEST_F(RowBands, StripesStopAndReport)
{
    MP_UI_Init("", 2);
    std::atomic<int> rows = 0;
    std::vector<float> reports;
    const auto band = [&](int first, int end) { rows += end - first; };
    EXPECT_TRUE(forStripes(1000, band, [&](float done) { reports.push_back(done); }));
    EXPECT_EQ(reports.back(), 1);

    rows = 0;
    EXPECT_FALSE(forStripes(
        1000,
        [&](int first, int end) {
            band(first, end);
            MP_UI_SetAbort(1);
        },
        nullptr));
    EXPECT_EQ(rows, 128); // the stripe that had begun
    // forRows pays no heed to the abort that is still set, so all 1000 rows are added to the 128.
    forRows(1000, band);
    EXPECT_EQ(rows, 1128);
    MP_UI_SetAbort(0);
}

// The system grants a large block also when it hasn't got the memory, and ends the program when that is written.
TEST(ScratchMemory, LargeBlocksAreTakenOnlyWhereTheyHaveRoom)
{
    const auto take = [](size_t megabytes) { return Scratch<uint8_t>(megabytes << 20); };
    MP_freeTempBuffer();
    take(10);
    // Beyond the share of the reserve this leaves room for 50 megabytes, so 51 are refused and 30
    // are granted.
    setMemoryBudget(8000, float(memoryReserve / 2 / bytesPerMegabyte) + 50); // the idle 10 among them
    EXPECT_THROW(take(51), std::bad_alloc);
    {
        const Scratch<uint8_t> block = take(30);
        EXPECT_THROW(take(30), std::bad_alloc); // the first one's room only seems free
        // Once written, the block no longer counts as promised but untouched, and the fixed budget
        // doesn't shrink by it, so another 30 fit into the 50.
        std::fill_n(block.data(), block.size(), uint8_t(1));
        EXPECT_NO_THROW(take(30));
    }
    setMemoryBudget(8000, 1);
    EXPECT_NO_THROW(take(1)); // nobody asks for each small one
    setMemoryBudget(0, 0);
}

TEST(ScratchMemory, IsKeptWarm)
{
    MP_freeTempBuffer();
    const size_t before = scratchBytes();
    const void* first;
    {
        const Scratch<uint16_t> block(100000), other(100000);
        first = block.data();
        EXPECT_NE(first, other.data());
        EXPECT_GE(scratchBytes(), before + 400000);
    }
    EXPECT_GE(idleScratchBytes(), 400000u);
    // 45000 floats are 180000 bytes and fit a freed block of 200000; a new one would bring the sum
    // to 580000.
    const Scratch<float> again(45000);
    EXPECT_LT(scratchBytes(), before + 500000); // no third block
    MP_freeTempBuffer();
    EXPECT_EQ(idleScratchBytes(), 0u);
    again[44999] = 1;

    // The twenty sizes add up to 21 million bytes. Staying below 2.1 million means that outgrown
    // blocks are given up.
    for (size_t bytes = 100000; bytes <= 2000000; bytes += 100000) // as a brush that enters the picture
        const Scratch<uint8_t> growing(bytes);
    EXPECT_LT(idleScratchBytes(), 2100000u);

    // Times 4 bytes the first count overflows size_t; the second doesn't, but is far beyond what
    // can be allocated.
    EXPECT_THROW(Scratch<float>(SIZE_MAX / 2), std::bad_alloc);
    EXPECT_THROW(Scratch<float>(SIZE_MAX / 8), std::bad_alloc);
    // The failure strikes the second request from here, and only that one.
    failScratchRequest(2);
    EXPECT_NO_THROW(Scratch<float>(1));
    EXPECT_THROW(Scratch<float>(1), std::bad_alloc);
    EXPECT_NO_THROW(Scratch<float>(1));
}
