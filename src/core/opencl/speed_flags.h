#pragma once

// Which operators this machine's processor calculates faster than its graphics card. Set while the program starts.

#include <span>
#include <string_view>

struct SpeedFlag
{
    const char* name; // after "MP_calcPixel", as kernel.ini spells it
    bool forceCPU = false;
};
std::span<SpeedFlag> speedFlags();     // in the order of kernel.ini
constexpr size_t flagsWithKernel = 36; // the first ones

SpeedFlag* speedFlagOf(std::string_view operatorName); // by its full name; null for one that has none
