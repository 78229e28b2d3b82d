#pragma once

// For benchmarks: their figures go to the error output, since the program's own log fills the standard output.

#include <cstdarg>
#include <cstdio>

[[gnu::format(printf, 1, 2)]] inline void report(const char* format, ...)
{
    va_list values;
    va_start(values, format);
    std::vfprintf(stderr, format, values);
    va_end(values);
}
