#pragma once

// Chance for operators. Each has a generator of its own, so the same settings give the same picture and nobody
// disturbs the core's state, which the film grain reads.

#include "core/random_numbers.h"

// The generator of a variant: it starts from a fixed seed and seeds itself `rounds` times with two of its own
// draws, the first one `shift` bits up.
inline Random randomOfVariant(int rounds, int shift = 16)
{
    Random random{0x12345678};
    for (int round = 0; round < rounds; ++round) {
        const uint32_t high = uint32_t(random.next()), low = uint32_t(random.next());
        random.state = (high << shift) + low;
    }
    return random;
}
