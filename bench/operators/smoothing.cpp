// Smoothing with a large neighbourhood on one thread: what a user of the sky and smoothing operators waits for.

#include "core/start_up.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/test_pictures.h"

// Runs five smoothing operators on one small photo and reports the shortest of three times, scaled
// to a megapixel. The operators write into a separate result, so the photo stays the same input
// for all rounds and no reset is needed between them.
int main()
{
    MP_UI_Init("", 1);
    const Picture photo = testPhoto(1200, 800);
    Picture result = photo;
    const std::vector<float> layer{0, 100}, sky{0, 0, 0.39f, 0.50f, 0.74f};
    const struct
    {
        const char* name;
        Rows rows;
    } operators[] = {
        {"LocalContrast", {{0.5f}, {0.5f}, evenCurve, layer}},
        {"ImageSmooth", {{0.5f}, {0.25f}, evenCurve, layer}},
        {"SkySmooth", {{0.25f}, {0.5f}, sky, layer}},
        {"ChromaticAberration", {{0.4f}, {0.5f}, layer}},
        {"DeNoiseVariance", {{0.2f}, {0.25f}, evenCurve, layer}},
    };
    for (const auto& [name, rows] : operators) {
        double least = 1e9;
        for (int round = 0; round < 3; ++round)
            keepFastest(least, [&] { runOperatorInto(name, photo, result, rows); });
        // 1200 x 800 pixels are 0.96 megapixels, so a run of 480 ms is reported as 500 ms per
        // megapixel.
        report("%-20s %5.0f ms per megapixel\n", name, least / 0.96);
    }
}
