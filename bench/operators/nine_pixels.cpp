// The filters that every loaded and stacked picture passes, on one thread, in copies of the picture.

#include "core/start_up.h"
#include "core/stopwatch.h"
#include "support/report.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <cstring>

// Puts the time of each filter in relation to a plain memcpy of the same picture, so that the
// figures say less about the machine and more about the filter. The photo remains the untouched
// source: a round copies it into the working picture, filters that in place, and the shortest of
// five times counts for both steps.
int main()
{
    MP_UI_Init("", 1);
    const Picture photo = testPhoto(4000, 3000);
    const std::vector<float> identity{1, 0, 0, 0, 1, 0, 0, 0, 1};
    const struct
    {
        const char* name;
        double most; // copies that a user does not notice
        Rows rows;
    } filters[] = {
        {"DeNoiseMedian", 5, {{1}, evenCurve, {0, 100}}},
        {"DeNoiseMinMax", 15, {{0.3f}, evenCurve, {0, 100}}},
        {"CombinedPrePass", 15, {{0.3f}, {0}, {1, 1, 1}, identity, identity}},
        {"Sharpen", 15, {{0.5f}, evenCurve, {0, 100}}},
    };
    Picture copy = photo;
    for (const auto& filter : filters) {
        double copying = 1e9, filtering = 1e9;
        for (int round = 0; round < 5; ++round) {
            double start = MP_getTime();
            // The yardstick and the reset in one: without this copy a filter would work on its own
            // output from the round before. Each channel value takes two bytes, so 4000 x 3000
            // pixels with three channels make 72 MB.
            std::memcpy(copy.pixels.data(), photo.pixels.data(), photo.pixels.size() * 2);
            copying = std::min(copying, MP_getElapsedSince(start));
            start = MP_getTime();
            runOperatorInPlace(filter.name, copy, filter.rows);
            filtering = std::min(filtering, MP_getElapsedSince(start));
        }
        report("%-16s %5.1f copies (%.0f ms; aim: at most %.0f)\n", filter.name, filtering / copying, filtering,
               filter.most);
    }
}
