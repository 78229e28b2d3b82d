// Depth of field on one thread: against a plain loop over every pixel of every shape, and by the strength of the blur.

#include "core/dispatcher.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "support/plain_depth_of_field.h"

#include <cstdio>

static double fastest(int rounds, const auto& work)
{
    double least = 1e9;
    for (int round = 0; round < rounds; ++round) {
        const double start = MP_getTime();
        work();
        least = std::min(least, MP_getElapsedSince(start));
    }
    return least;
}

int main()
{
    MP_UI_Init("", 1);
    MP_UI_SetTimingLog(0);
    const Picture photo = testPhoto(3000, 2000), map = testDepthMap(3000, 2000);
    Picture result = photo;
    double before = 0;
    for (const float blur : {0.25f, 0.5f, 1.0f}) {
        const Rows rows {{0}, {0}, {0.5f}, {blur}, {0.5f}, {0.25f}, {0.5f}, {0.5f}, {0, 100}};
        const double fast = fastest(3, [&] {
            MP_Params params = operatorParams(rows, &map);
            OpenCLManager::instance()->executeKernel("MP_calcPixel3ddof", photo.width, photo.height, photo.pixels.data(),
                                                     result.pixels.data(), 6, 6, &params);
        });
        std::printf("Blur %3.0f %%: %5.0f ms", blur * 100, fast);
        if (before > 0)
            std::printf(", %.1f times as long as half the blur (aim: at most 2)", fast / before);
        before = fast;
        if (blur == 0.5f)
            std::printf(", %.1f times as fast as the plain loop (aim: at least 8)",
                        fastest(1, [&] { result = PlainDepthOfField(photo, map, rows).run(); }) / fast);
        std::printf("\n");
    }
}
