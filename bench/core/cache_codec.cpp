// The cosine transform of the project cache on one thread, as a multiple of the speed of the plain steps: at
// least 3.

#include "core/pictures/cache_codec.h"
#include "core/stopwatch.h"
#include "support/plain_cache_codec.h"
#include "support/report.h"

#include <functional>

// Six routines, encoding and decoding by the plain steps and in two layouts, take turns on a
// synthetic picture of 4000 x 3000 pixels. They work in place on two buffers, so each decode must
// directly follow its encode. The best of eight rounds is set against the plain routine of the
// same direction.
int main()
{
    constexpr int width = 4000, height = 3000;
    std::vector<uint16_t> picture(size_t(width) * height * 3), plainly;
    // The largest sum is 31992 + 11996 + 511 = 44499, so the ramps never wrap around in 16 bits.
    for (size_t i = 0; i < picture.size(); ++i)
        picture[i] = uint16_t(i / 3 % width * 8 + i / 3 / width * 4 + i * 7919 % 512);
    plainly = picture;

    const struct
    {
        const char* name;
        std::function<void()> run;
        // Index of the row to compare with: 0 for encoding, 1 for decoding. Moving the plain rows
        // breaks the ratios.
        int plain;
    } routines[] = {
        {"plain steps, encode", [&] { plain::encode(plainly, width, height); }, 0},
        {"plain steps, decode", [&] { plain::decode(plainly, width, height); }, 1},
        {"planes, encode", [&] { MP_encodeBlockDCT(picture.data(), width, height, BlockCosines); }, 0},
        {"planes, decode", [&] { MP_decodeBlockDCT(picture.data(), width, height, BlockCosines); }, 1},
        {"grouped, encode", [&] { MP_encodeBlockDCT(picture.data(), width, height, GroupedCosines); }, 0},
        {"grouped, decode", [&] { MP_decodeBlockDCT(picture.data(), width, height, GroupedCosines); }, 1},
    };
    std::vector<double> best(std::size(routines), 1e9);
    for (int round = 0; round < 8; ++round)
        for (size_t i = 0; i < best.size(); ++i) {
            const double start = MP_getTime();
            routines[i].run();
            best[i] = std::min(best[i], MP_getElapsedSince(start));
        }
    for (size_t i = 0; i < best.size(); ++i)
        report("%-22s %8.2f ms  %5.2f x as fast\n", routines[i].name, best[i], best[routines[i].plain] / best[i]);
}
