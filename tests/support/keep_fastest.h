#pragma once

// For benchmarks: the time of the fastest of several runs, in milliseconds. Others use the machine as well.

#include "core/stopwatch.h"

#include <algorithm>

template <typename Work> void keepFastest(double& least, const Work& work)
{
    const double start = MP_getTime();
    work();
    least = std::min(least, MP_getElapsedSince(start));
}
