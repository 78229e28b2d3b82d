// Filters that look at a window around each pixel, on one thread: against the rule as it reads, pixel by pixel, and
// by the radius.

#include "core/settings.h"
#include "core/start_up.h"
#include "support/keep_fastest.h"
#include "support/plain_windows.h"
#include "support/report.h"

// Times four window filters against a plain version of their rule, and against themselves with the
// first parameter raised from 0.5 to 1. The first quotient shows what the engine gains, the second
// how much its time grows with the radius. The same parameter rows feed the plain version and the
// engine, so both do the same task.
int main()
{
    MP_UI_Init("", 1);
    const Picture photo = testPhoto(900, 600);
    const std::vector<float> layer{0, 100};
    const struct
    {
        const char* name;
        // A pointer to the member function with the plain rule, so that one loop can serve all
        // filters; it is called on the object that holds the photo and the parameters.
        Picture (PlainWindows::*plain)() const;
        int samples;
        Rows rows;
    } filters[] = {
        {"LocalContrast", &PlainWindows::localContrast, 11, {{0.5f}, {0.5f}, evenCurve, layer}},
        {"TMfattal", &PlainWindows::fattal, 10, {{0.5f}, {0.65f}, {0.25f}, {0.5f}, {0}, evenCurve, layer}},
        {"ColorContrast", &PlainWindows::colourContrast, 11, {{0.5f}, {0.5f}, evenCurve, layer}},
        {"ImageBloom", &PlainWindows::bloom, 11, {{0.5f}, {0.5f}, {0.387097f}, evenCurve, layer}},
    };
    for (const auto& filter : filters) {
        const MP_Params params = operatorParams(filter.rows);
        const PlainWindows windows(photo, params, filter.samples, MP_UI_GetQuality(), false);
        Rows large = filter.rows;
        large[0][0] = 1;
        double plain = 1e9, engine = 1e9, atFullRadius = 1e9;
        for (int round = 0; round < 5; ++round) {
            keepFastest(plain, [&] { (windows.*filter.plain)(); });
            // The engine gets three tries for each run of the plain rule, fifteen in all.
            for (int i = 0; i < 3; ++i) {
                keepFastest(engine, [&] { runOperator(filter.name, photo, filter.rows); });
                keepFastest(atFullRadius, [&] { runOperator(filter.name, photo, large); });
            }
        }
        // Times of 300, 60 and 66 ms would give 5.0 times as fast and 1.10 times the time of the
        // smaller radius.
        report(
            "%-14s %4.1f times as fast as the plain rule (%.0f ms; aim: at least 3); radius 100 %%: %.2f times the "
            "time of 50 %%\n",
            filter.name, plain / engine, engine, atFullRadius / engine);
    }
}
