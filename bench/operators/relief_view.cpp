// The picture as a turned relief: with one thread and with eight. What pure arithmetic gains in the same run tells
// how many processors were free.

#include "core/dispatcher.h"
#include "core/row_bands.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "core/stopwatch.h"
#include "support/report.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <atomic>
#include <cmath>

// Measures the rotation kernel and a load that hardly touches memory in turn, with one thread in
// even rounds and eight in odd ones. Both loads run in the same round under the same thread
// setting, so their gains can be compared even if other programs take processors meanwhile. The
// index round % 2 selects the place for the shortest time, which leaves four rounds for each
// setting.
static void calculate()
{
    // Tasks on several threads add to this at once, so it has to be atomic.
    std::atomic<int> odd = 0;
    forEach(64, [&](int i) {
        double sum = 0;
        for (int k = 0; k < 3000000; ++k)
            sum += std::sqrt(double(k + i));
        odd += int(sum) & 1;
    });
}

int main()
{
    MP_UI_Init("", 8);
    MP_UI_SetTimingLog(0);
    const Picture photo = testPhoto(6000, 4000), map = testDepthMap(3000, 2000);
    Picture result = photo;
    const std::vector<float> middle{0.5f};
    double times[2]{1e9, 1e9}, arithmetic[2]{1e9, 1e9};
    for (int round = 0; round < 8; ++round) {
        const int threads = round % 2 == 0 ? 1 : 8;
        MP_UI_Init("", threads);
        MP_UI_SetTimingLog(0);
        MP_Params params =
            operatorParams({{0.55f}, {0.58f}, middle, middle, middle, {0}, {0}, {1}, {0, 100}}, &map);
        double start = MP_getTime();
        OpenCLManager::instance()->executeKernel({"MP_calcPixel3drotation", photo.width, photo.height,
                                                  photo.pixels.data(), result.pixels.data(), params});
        times[round % 2] = std::min(times[round % 2], MP_getElapsedSince(start));
        start = MP_getTime();
        calculate();
        arithmetic[round % 2] = std::min(arithmetic[round % 2], MP_getElapsedSince(start));
    }
    // Index 0 holds the times with one thread, index 1 those with eight: 900 ms and 250 ms are
    // reported as 3.6 times as fast.
    report("3D rotation with 8 threads: %.1f times as fast as with one (%.0f ms; aim: at least 3), "
           "arithmetic: %.1f times\n",
           times[0] / times[1], times[1], arithmetic[0] / arithmetic[1]);
}
