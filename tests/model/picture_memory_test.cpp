#include "core/machine_room.h"
#include "core/scratch.h"
#include "model/photo/exposure_pictures.h"
#include "model/photo/picture_memory.h"

#include <gtest/gtest.h>
#include <vector>

// New pages come beside idle working memory, which serves the next step warm as long as there is room for both.
TEST(PictureMemory, IdleWorkingMemoryGivesWayWhenItsPlaceIsNeeded)
{
    const auto isAvailable = [](double megabytes) { return isMemoryAvailable(megabytes * bytesPerMegabyte); };
    const Scratch<uint8_t> inUse(1 << 20);
    MP_freeTempBuffer();
    Scratch<uint8_t>(10 << 20);
    setMemoryBudget(8000, float(memoryReserve / bytesPerMegabyte) + 30); // the idle 10 among them
    EXPECT_TRUE(isAvailable(19));
    EXPECT_FALSE(isAvailable(31));
    EXPECT_GE(idleScratchBytes(), 10u << 20);
    EXPECT_TRUE(isAvailable(21));
    EXPECT_EQ(idleScratchBytes(), 0u);
    EXPECT_GE(scratchBytes(), 1u << 20);

    Scratch<uint8_t>(10 << 20);
    const std::vector<uint16_t> picture(1500 * 1000 * 3);
    EXPECT_FALSE(renderRGB48ToPixmap(picture.data(), 1500, 1000, 1500, 1000).isNull()); // 6 megabytes
    EXPECT_GE(idleScratchBytes(), 10u << 20);
    setMemoryBudget(8000, 12); // less than the program's reserve
    EXPECT_FALSE(renderRGB48ToPixmap(picture.data(), 1500, 1000, 1500, 1000).isNull());
    EXPECT_EQ(idleScratchBytes(), 0u);
    setMemoryBudget(0, 0);
}
