/*
 * Counts 16-bit values band by band, each band with 32-bit counters of its own, which are then
 * added to shared 64-bit sums. From such counts tonePoints() finds where to cut off dark and
 * bright tones.
 */
#include "operators/frame/histogram.h"

#include "core/colour.h"
#include "core/row_bands.h"
#include "core/settings.h"

#include <algorithm>
#include <mutex>

std::vector<uint64_t> histogramOfRows(int width, int height,
                                      const std::function<void(int first, int end, uint32_t* counters)>& count)
{
    std::vector<uint64_t> sum(65536);
    std::mutex mutex;
    const int bands = MP_UI_GetThreadCount();
    const auto countBand = [&](int first, int end) {
        std::vector<uint32_t> counters(65536);
        count(first, end, counters.data());
        const std::lock_guard lock(mutex);
        std::transform(counters.begin(), counters.end(), sum.begin(), sum.begin(), std::plus<uint64_t>());
    };
    // Rows per thread, rounded up: 1080 rows on 16 threads give 68. At least 1, even where there
    // are no rows.
    forRows(height, countBand, width, std::max((height + bands - 1) / bands, 1));
    return sum;
}

std::vector<uint64_t> channelHistogram(const uint16_t* pixels, int width, int height)
{
    return histogramOfRows(width, height, [=](int first, int end, uint32_t* counters) {
        const uint16_t* stop = pixels + size_t(end) * width * 3;
        for (const uint16_t* value = pixels + size_t(first) * width * 3; value < stop; ++value)
            ++counters[*value];
    });
}

TonePoints tonePoints(const std::vector<uint64_t>& counts, double dark, double bright)
{
    int black = 0, white = 0;
    // `upTo` includes the count at `white`. With counts 5, 3, 2, dark 5 and bright 8, black stays
    // 0 and white stops at 2, where 10 exceeds 8.
    for (uint64_t upTo = counts[0]; white < 65535 && double(upTo) <= bright; upTo += counts[++white])
        if (double(upTo) <= dark)
            black = white;
    return {fromChannel(uint16_t(black)), fromChannel(uint16_t(white))};
}
