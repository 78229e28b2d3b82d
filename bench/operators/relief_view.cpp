// The picture as a turned relief: with one thread and with eight.

#include "core/dispatcher.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <cstdio>

int main()
{
    MP_UI_Init("", 8);
    MP_UI_SetTimingLog(0);
    const Picture photo = testPhoto(6000, 4000), map = testDepthMap(3000, 2000);
    Picture result = photo;
    const std::vector<float> middle {0.5f};
    double times[2] {1e9, 1e9};
    for (int round = 0; round < 8; ++round) {
        const int threads = round % 2 == 0 ? 1 : 8;
        MP_UI_Init("", threads);
        MP_UI_SetTimingLog(0);
        MP_Params params = operatorParams({{0.55f}, {0.58f}, middle, middle, middle, {0}, {0}, {1}, {0, 100}}, &map);
        const double start = MP_getTime();
        OpenCLManager::instance()->executeKernel("MP_calcPixel3drotation", photo.width, photo.height, photo.pixels.data(),
                                                 result.pixels.data(), 6, 6, &params);
        times[round % 2] = std::min(times[round % 2], MP_getElapsedSince(start));
    }
    std::printf("3D rotation with 8 threads: %.1f times as fast as with one (%.0f ms; aim: at least 3)\n", times[0] / times[1], times[1]);
}
