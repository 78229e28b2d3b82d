/*
 * One seed is shared by the whole process; advancing it stores the drawn value itself, so the next
 * seed is 0..32767.
 */
#include "core/random_numbers.h"

#include <atomic>

static std::atomic<uint32_t> randomState = 0x7f3dcb49;

void MP_setRandomSeed(int seed)
{
    randomState = uint32_t(seed);
}
int MP_getRandomSeed()
{
    return int(randomState.load());
}
int MP_nextRandom()
{
    Random random{randomState};
    const int value = random.next();
    randomState = random.state;
    return value;
}
void MP_advanceRandomSeed()
{
    randomState = uint32_t(MP_nextRandom());
}
