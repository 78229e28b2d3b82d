/*
 * Measures milliseconds on a steady clock, which changes of the system time do not move, against
 * one start mark shared by all threads.
 */
#include "core/stopwatch.h"

#include <atomic>
#include <chrono>

static std::atomic<double> start = MP_getTime();

double MP_getTime()
{
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now().time_since_epoch()).count();
}
double MP_getElapsedSince(double mark)
{
    return MP_getTime() - mark;
}
void MP_startTimer()
{
    start = MP_getTime();
}
double MP_getTimerElapsed()
{
    return MP_getElapsedSince(start);
}
