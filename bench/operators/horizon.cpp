// Levelling the horizon of a large picture: against a map that takes each pixel's angle from atan2 and a table.

#include "core/dispatcher.h"
#include "core/row_bands.h"
#include "core/samplers.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "core/stopwatch.h"
#include "support/report.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <cmath>

// Turns a large photo with the horizon operator and with a simple map, in turn, and reports how
// many times faster the operator is. turnByTable works in bands of rows, each writing only its own
// part of the result. For each target pixel it takes distance and angle from the centre, adds the
// turn and reads the source at that place, between its pixels.
static void turnByTable(const Picture& source, uint16_t* result, float angle)
{
    // Filled at the first call only. That falls into the first round, and the smallest of seven
    // times leaves it out.
    static const std::vector<float> sines = [] {
        std::vector<float> table(65536);
        for (int i = 0; i < 65536; ++i)
            table[i] = std::sin(float(i) * 2 * float(M_PI) / 65536);
        return table;
    }();
    const float centreX = source.width / 2.0f, centreY = source.height / 2.0f;
    forRows(source.height, [&](int first, int end) {
        uint16_t* pixel = result + size_t(first) * source.width * 3;
        for (int y = first; y < end; ++y)
            for (int x = 0; x < source.width; ++x, pixel += 3) {
                const float dx = x - centreX, dy = y - centreY, distance = std::sqrt(dx * dx + dy * dy) * 0.9995f;
                // 10430.378 is 65536 / (2 * pi) and turns radians into steps of the table: a right
                // angle gives 16384.
                const int i = int((std::atan2(dy, dx) + angle) * 10430.378f);
                // The cosine is the sine a quarter turn further on, hence 16384 steps more. The
                // mask wraps the index round the circle, negative ones too: -1 becomes 65535.
                const float atX = centreX + distance * sines[(i + 16384) & 65535],
                            atY = centreY + distance * sines[i & 65535];
                // Black is set first, because places outside the source are not sampled and would
                // keep the pixel of an earlier run.
                pixel[0] = pixel[1] = pixel[2] = 0;
                if (atX >= 0 && atX < source.width && atY >= 0 && atY < source.height)
                    MP_tex2D16intBilinearShort(atX, atY, source.width, source.height, source.pixels.data(),
                                               &pixel[0], &pixel[1], &pixel[2]);
            }
    });
}

int main()
{
    MP_UI_Init("", 8);
    MP_UI_SetTimingLog(0);
    const Picture photo = testPhoto(6000, 4000);
    Picture result = photo;
    MP_Params params = operatorParams({{0.55f}, {0}, {0.5f, 0.5f}, {0, 100}});
    double byTable = 1e9, byLine = 1e9;
    for (int round = 0; round < 7; ++round) {
        double start = MP_getTime();
        // The angle is -0.05 * 180 / 9 degrees, which is one degree.
        turnByTable(photo, result.pixels.data(), -0.05f * float(M_PI) / 9);
        byTable = std::min(byTable, MP_getElapsedSince(start));
        start = MP_getTime();
        OpenCLManager::instance()->executeKernel(
            {"MP_calcPixelHorizon", photo.width, photo.height, photo.pixels.data(), result.pixels.data(), params});
        byLine = std::min(byLine, MP_getElapsedSince(start));
    }
    report("Horizon: %.1f times as fast as with atan2 and a table (%.0f ms; aim: at least 2)\n", byTable / byLine,
           byLine);
}
