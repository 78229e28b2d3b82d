#include "operators/frame/histogram.h"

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
    forRows(height, [&](int first, int end) {
        std::vector<uint32_t> counters(65536);
        count(first, end, counters.data());
        const std::lock_guard lock(mutex);
        std::transform(counters.begin(), counters.end(), sum.begin(), sum.begin(), std::plus<uint64_t>());
    }, width, std::max((height + bands - 1) / bands, 1));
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
