#include "operators/frame/histogram.h"

#include "core/row_bands.h"
#include "core/settings.h"

#include <algorithm>
#include <mutex>

std::vector<uint64_t> channelHistogram(const uint16_t* pixels, int width, int height)
{
    std::vector<uint64_t> sum(65536);
    std::mutex mutex;
    const int bands = MP_UI_GetThreadCount();
    forRows(height, [&](int first, int end) {
        std::vector<uint32_t> counts(65536);
        const uint16_t* stop = pixels + size_t(end) * width * 3;
        for (const uint16_t* value = pixels + size_t(first) * width * 3; value < stop; ++value)
            ++counts[*value];
        const std::lock_guard lock(mutex);
        std::transform(counts.begin(), counts.end(), sum.begin(), sum.begin(), std::plus<uint64_t>());
    }, width, std::max((height + bands - 1) / bands, 1));
    return sum;
}
