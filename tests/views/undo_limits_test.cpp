/*
 * Runs a table of cases through levelsToDrop, with 1 as the last argument each time.
 */
#include "views/docks/undo_timeline.h"

#include <gtest/gtest.h>

TEST(UndoLimits, TellHowManyLevelsGo)
{
    const struct
    {
        const char* name;
        int levels;
        // size spans all levels: 2 over 8 levels is 0.25 each, so 0.4 short of 1 makes 1.6,
        // expected as 1.
        double size, free;
        int most, toDrop;
    } cases[] = {
        {"too many", 12, 2, 50, 10, 2},
        {"just enough", 10, 2, 50, 10, -1},
        {"too little space", 8, 2, 0.6, 10, 1},
        {"less than a level is missing", 8, 2, 0.9, 10, 0},
        {"both", 8, 2, 0.6, 5, 3},
        {"a full drive", 8, 2, 0, 10, 4},
        {"tiny levels", 8, 1e-12, 0, 10, 7},
        {"a single one", 1, 2, 0, 1, -1},
        {"the drive doesn't tell", 12, 2, -1, 10, -1},
    };
    for (const auto& c : cases)
        EXPECT_EQ(levelsToDrop(c.levels, c.size, c.free, c.most, 1), c.toDrop) << c.name;
}
