/*
 * Measures a short sleep to check that a restart resets the timer but leaves a separately kept
 * time mark valid.
 */
#include "core/stopwatch.h"

#include <gtest/gtest.h>
#include <thread>

TEST(Stopwatch, CountsMillisecondsFromItsLastStart)
{
    const double mark = MP_getTime();
    MP_startTimer();
    std::this_thread::sleep_for(std::chrono::milliseconds(5));
    EXPECT_GE(MP_getTimerElapsed(), 4.9);

    MP_startTimer();
    const double sinceStart = MP_getTimerElapsed();
    EXPECT_GE(MP_getElapsedSince(mark), sinceStart + 4.9);
}
