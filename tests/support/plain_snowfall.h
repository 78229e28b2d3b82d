/*
 * Lets the flakes fall one by one through the depth map until their z comes near the ground, and
 * then scatters them a little around that place. The flakes share one sequence of random numbers
 * and the map of taken places, so their order decides the result.
 */
#pragma once

// The snowfall without its short cuts: every flake looks at the ground in every row.

#include "core/random_numbers.h"
#include "core/settings.h"
#include "operators/depth/snowfall.h"

inline std::vector<Flake> plainSnowfall(const DepthMap& scene, int width, int height, int count)
{
    std::vector<uint16_t> columns(size_t(width) * height); // one after the other, as the flakes go down them
    for (int y = 0; y < height; ++y) {
        const DepthMap::Row row = scene.row(y);
        for (int x = 0; x < width; ++x)
            columns[size_t(x) * height + y] = uint16_t(row.height(x));
    }
    std::vector<bool> isTaken(columns.size());
    std::vector<Flake> flakes;
    Random random{0x12345678};
    for (int i = 0; i < count; ++i) {
        // A call of next() more or less, or in another order, changes the flakes that follow. x
        // has 14 fractional bits.
        int x = random.next() % width << 14, y = 0, z = 2 * random.next();
        z += z >> 3;
        // With a width of 1000 the drift is at most 511 * 17, about half a pixel per row; odd
        // flakes go left.
        const int drift = (random.next() & 0x1ff) * (0x3fff / width + 1) * (i % 2 ? -1 : 1);
        const int speed = 0xffff / ((random.next() & 0x1f) + height + 1) >> 3, sprite = random.next() & 15;
        const auto isInside = [&] { return x >= 0 && x >> 14 < width && y < height; };
        for (; isInside(); ++y, x += drift, z -= speed)
            if (const int ground = columns[size_t(x >> 14) * height + y]; z >= ground - 2560 && z <= ground + 256)
                break;
        if (y == 0 || !isInside() || z <= 256)
            continue;
        x = std::clamp((random.next() & 7) + (x >> 14) - 3, 0, width - 1);
        y = std::min(y + (random.next() & 3), height - 1);
        if (!isTaken[size_t(y) * width + x] && z < 65536)
            flakes.push_back({x, y, z, sprite});
        // Taken even if a z of 65536 or more kept the flake out.
        isTaken[size_t(y) * width + x] = true;
    }
    return flakes;
}
