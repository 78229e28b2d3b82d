#include "operators/frame/nine_pixels.h"

// A curve whose six points all lie at the top lets everything through.
static bool isFull(const float* curve)
{
    for (int point = 0; point < 6; ++point)
        if (!(curve[2 * point + 1] >= 1))
            return false;
    return true;
}

// Replaces each channel by the median of the nine pixels: what stands out alone disappears, edges stay.
OPERATOR(DeNoiseMedian, .radius = 1, .curve = 1, .geometry = 3, .neutral = whenZero<0>)
{
    const float strength = call.slider(0);
    const uint16_t* source = call.source();
    const bool wraps = call.isPanorama();
    const auto median = [=, &call](int x, int y, int count, uint16_t* result) {
        medianOfNine(NineRows<3>(source, call.width, call.height, wraps, x, y, count), count, result);
    };

    // Hot pixels leave every loaded photo this way: no need for anything but whole numbers.
    if (strength == 1 && isFull(call.params.p[1]))
        return call.perStoredRun(median);

    const Table mask = call.curve(1);
    return call.forRuns([&](int x, int y, int count, const PixelRun& from, const float* luminance, PixelRun& to) {
        uint16_t middle[runLength * 3];
        median(x, y, count, middle);
        loadRun(middle, count, to);
        for (int i = 0; i < count; ++i) {
            const float share = strength * mask(luminance[i]);
            to.r[i] = mix(from.r[i], to.r[i], share);
            to.g[i] = mix(from.g[i], to.g[i], share);
            to.b[i] = mix(from.b[i], to.b[i], share);
        }
    });
}
