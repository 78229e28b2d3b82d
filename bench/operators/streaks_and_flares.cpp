// Kirlian and the lens flare against their plain loops, and slopes against the window that visits every neighbour.

#include "core/start_up.h"
#include "operators/frame/slope.h"
#include "support/keep_fastest.h"
#include "support/plain_light.h"
#include "support/report.h"

// Compares fast operators with simple loops for the same task and reports how their times relate.
// The main function measures Kirlian and the lens flare, switching the number of threads within
// each round, and then hands the photo to the slope comparison. That one calculates slopes twice
// from the same heights and window: once by visiting the neighbours of each pixel, once through
// the prepared slopes.
static void slopesAgainstWindow(const Picture& photo, int radius)
{
    Picture result = photo;
    MP_Params params = operatorParams({});
    // Carries the pictures, their size and the parameters for the functions below; it has neither
    // a name nor a routine, since no operator is run through it.
    const OperatorCall call({.name = "", .routine = nullptr}, photo.width, photo.height, photo.pixels.data(),
                            result.pixels.data(), 6, 6, &params);
    const Plane heights = call.luminancePlane();
    const Window window = slopeWindow(call, radius);
    struct Sums
    {
        float across, down, acrossWeights, downWeights;
    };
    double byWindow = 1e9, byColumns = 1e9;
    for (int round = 0; round < 2; ++round) {
        keepFastest(byWindow, [&] {
            call.perPixel(
                window, heights,
                [](Sums& s, float centre, float neighbour, Offset at) {
                    // The sign of the offset divided by its distance plus one: 0 in the pixel's
                    // own column or row, 1/2 one step further, 1/3 after two steps, and the same
                    // values negative on the other side.
                    const auto weight = [](int i) { return float((i > 0) - (i < 0)) / float(std::abs(i) + 1); };
                    s.across += (centre - neighbour) * weight(at.dx);
                    s.down += (centre - neighbour) * weight(at.dy);
                    // The sizes of the weights are added, because the signed ones would cancel
                    // each other out in a symmetric window and leave nothing to divide by.
                    s.acrossWeights += std::fabs(weight(at.dx));
                    s.downWeights += std::fabs(weight(at.dy));
                },
                [](Pixel, Sums s) {
                    return Colour{s.across / s.acrossWeights, 0, s.down / s.downWeights};
                });
        });
        keepFastest(byColumns, [&] {
            // The slopes are constructed inside the timed work, so their preparation counts as
            // well.
            perSlopePixel(call, Slopes(window, SlopeWeight::Hyperbolic, heights), SlopeCentre::Heights,
                          [](Pixel, Slope s) {
                              return Colour{s.across, 0, s.down};
                          });
        });
    }
    report("Slopes of radius %d: %.1f times as fast as over every neighbour (%.0f ms)\n", radius,
           byWindow / byColumns, byColumns);
}

int main()
{
    const Picture photo = testPhoto(2048, 1536);
    const Rows kirlian{{0.4f}, {0.5f}, {0.35f}, {1}, {1}, {0.5f}, {0}, {0, 0, 1, 1, 1}, fullOpacity};
    const Rows flare{{0.6f}, {0.5f}, {0.45f}, {0.15f}, {0.2f}, {0.75f, 0.35f}, {0, 0, 1, 1, 1}, fullOpacity};
    double plain = 1e9, alone = 1e9, together = 1e9, plainFlare = 1e9, fastFlare = 1e9;
    for (int round = 0; round < 2; ++round) {
        // Eight threads serve the first measurement alone. The next initialisation goes back to
        // one, so that the comparisons with the plain loops show the method and not the number of
        // threads.
        MP_UI_Init("", 8);
        keepFastest(together, [&] { runOperator("Kirlian", photo, kirlian); });
        MP_UI_Init("", 1);
        keepFastest(plain, [&] { plainKirlian(photo, kirlian); });
        keepFastest(alone, [&] { runOperator("Kirlian", photo, kirlian); });
        keepFastest(plainFlare, [&] { plainLensFlare(photo, flare); });
        keepFastest(fastFlare, [&] { runOperator("LensFlare", photo, flare); });
    }
    // Here a larger figure is worse: 150 ms against 100 ms for the plain loop give 1.50. The
    // reports after it divide the other way round, so there larger is better.
    report("Kirlian on one thread: %.2f times the plain loop's time (%.0f ms; aim: at most 1.5)\n", alone / plain,
           alone);
    report("Kirlian on 8 threads: %.1f times as fast as on one (%.0f ms; aim: at least 3)\n", alone / together,
           together);
    report("LensFlare: %.1f times as fast as with two powers a pixel and element (%.0f ms; aim: at least 3)\n",
           plainFlare / fastFlare, fastFlare);
    // Runs on the one thread that the last round has left set.
    slopesAgainstWindow(photo, 12);
}
