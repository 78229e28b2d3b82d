#include "core/settings.h"
#include "operators/frame/nine_pixels.h"

// Fills noise with the median of the nine pixels, some of it with their mean, several times over with falling
// strength. Only where the luminance varies: real edges and even areas stay.
OPERATOR(DeNoiseGapfill, .radius = 1, .curve = 3, .geometry = 5, .onlyCPU = true)
{
    const float threshold = call.slider(0), softness = call.slider(2);
    const int passes = std::clamp(int(call.slider(1) * 9 + 0.1f) + 1, 1, 10);
    const Table mask = call.curve(3);
    const Colour weights = call.weights();
    const bool wraps = call.params.panoramamode == 1;
    const int width = call.width, height = call.height;
    const size_t values = size_t(width) * height * 3;
    Scratch<uint16_t> pictures[2]{Scratch<uint16_t>(values), Scratch<uint16_t>(values)};

    const uint16_t* from = call.input;
    for (int pass = 0; pass < passes && !MP_UI_GetAbort(); ++pass) {
        const float falling = float(passes - pass) / float(passes);
        const float most = threshold * falling, least = std::min(most * 0.25f, 0.02f), mean = softness * falling;
        uint16_t* const to = pictures[pass % 2].data();
        forRows(
            height,
            [&](int first, int end) {
                uint16_t median[runLength * 3];
                int sum[runLength * 3];
                float light[3][runLength + 2];
                for (int y = first; y < end; ++y)
                    for (int x = 0; x < width; x += runLength) {
                        const int count = std::min(runLength, width - x);
                        const NineRows<3> rows(from, width, height, wraps, x, y, count);
                        medianOfNine(rows, count, median);
                        sumOfNine(rows, count, sum);
                        const uint16_t* const of[3]{rows.above, rows.middle, rows.below};
                        for (int row = 0; row < 3; ++row)
                            for (int i = 0; i < count + 2; ++i)
                                light[row][i] = dot(colourOf(of[row] + 3 * i), weights);
                        for (int i = 0; i < count; ++i) {
                            const uint16_t* own = rows.middle + 3 * (i + 1);
                            uint16_t* result = to + (size_t(y) * width + x + i) * 3;
                            float variation = 0;
                            for (const auto& row : light)
                                for (int column = i; column < i + 3; ++column)
                                    variation = std::max(variation, std::abs(row[column] - light[1][i + 1]));
                            const bool fills = variation < most && variation >= least && call.mask(x + i, y) > 0;
                            const float share = fills ? mask(light[1][i + 1]) : 0;
                            for (int channel = 0; channel < 3; ++channel) {
                                const float middle = median[3 * i + channel];
                                const float filled = mix(middle, float(sum[3 * i + channel]) / 9, mean);
                                result[channel] = uint16_t(mix(float(own[channel]), filled, share) + 1 / 64.0f);
                            }
                        }
                    }
            },
            width);
        from = to;
        call.progress(float(pass + 1) / float(passes));
    }
    return call.blendOver(from);
}
