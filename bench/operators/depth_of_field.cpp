// Depth of field on one thread: against a plain loop over every pixel of every shape, and by the strength of the
// blur.

#include "core/dispatcher.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "core/stopwatch.h"
#include "support/plain_depth_of_field.h"
#include "support/report.h"

// Times the depth of field operator at three strengths of blur and a plain loop at the middle one,
// and reports the gain in speed and the growth with the blur. keepFastest runs the work once and
// lowers the figure if this run was quicker; the figure must therefore start above any real time,
// as 1e9 does. The strengths take turns within a round, so that other load on the machine meets
// them alike.
template <typename Work> static void keepFastest(double& least, const Work& work)
{
    const double start = MP_getTime();
    work();
    least = std::min(least, MP_getElapsedSince(start));
}

int main()
{
    MP_UI_Init("", 1);
    MP_UI_SetTimingLog(0);
    const Picture photo = testPhoto(3000, 2000), map = testDepthMap(3000, 2000);
    Picture result = photo;
    const auto sliders = [](float blur) {
        return Rows{{0}, {0}, {0.5f}, {blur}, {0.5f}, {0.25f}, {0.5f}, {0.5f}, {0, 100}};
    };
    // Each is twice the one before, so neighbouring times can be divided directly. Index 1 is the
    // 0.5 that the plain loop gets too.
    constexpr float blurs[]{0.25f, 0.5f, 1};
    double times[]{1e9, 1e9, 1e9}, plain = 1e9;
    for (int round = 0; round < 8; ++round)
        for (int i = 0; i < 3; ++i)
            keepFastest(times[i], [&] {
                MP_Params params = operatorParams(sliders(blurs[i]), &map);
                OpenCLManager::instance()->executeKernel({"MP_calcPixel3ddof", photo.width, photo.height,
                                                          photo.pixels.data(), result.pixels.data(), params});
            });
    for (int round = 0; round < 2; ++round)
        keepFastest(plain, [&] { result = PlainDepthOfField(photo, map, sliders(0.5f)).run(); });

    report("Depth of field: %.0f ms, %.1f times as fast as the plain loop (aim: at least 8)\n", times[1],
           plain / times[1]);
    report("Twice the blur takes %.1f and %.1f times as long (aim: at most 2)\n", times[1] / times[0],
           times[2] / times[1]);
}
