#pragma once

#include <cstdint>

// A small generator of random numbers: the same seed gives the same picture.
struct Random
{
    uint32_t state;
    int next() { return int((state = state * 214013u + 2531011u) >> 16) & 0x7fff; } // 0..32767
};

// The core's own, which the film grain reads
void MP_setRandomSeed(int seed);
int MP_getRandomSeed();
int MP_nextRandom();
void MP_advanceRandomSeed();
