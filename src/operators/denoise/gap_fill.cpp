// Fills noise with the median of the nine pixels, some of it with their mean, several times over with falling
// strength. Only where the luminance varies: real edges and even areas stay.

#include "core/settings.h"
#include "operators/frame/nine_pixels.h"

namespace {

struct Pass
{
    float least, most; // a pixel is filled when its luminance differs so much from a neighbour's
    float softness;    // the share of the mean
};

// Neighbours are read from `from` while results go to `to`, so the two must be different pictures:
// otherwise a pixel would take in neighbours that are already filled.
void fillGaps(const OperatorCall& call, const Pass& pass, const uint16_t* from, uint16_t* to)
{
    const Table mask = call.curve(3);
    const Colour weights = call.weights();
    forEachRun(call.width, call.height, [&](int x, int y, int count) {
        const NineRows<3> rows(from, call.width, call.height, call.isPanorama(), x, y, count);
        uint16_t median[runLength * 3];
        int sum[runLength * 3];
        medianOfNine(rows, count, median);
        sumOfNine(rows, count, sum);

        // One pixel more on each side than the run has, so pixel i has its centre in column i + 1
        // and its neighbours in columns i to i + 2.
        float light[3][runLength + 2];
        const uint16_t* const colours[3]{rows.above, rows.middle, rows.below};
        for (int row = 0; row < 3; ++row)
            for (int i = 0; i < count + 2; ++i)
                light[row][i] = dot(colourOf(colours[row] + 3 * i), weights);

        const uint16_t* const own = rows.middle + 3;
        uint16_t* const result = to + call.indexOf(x, y) * 3;
        for (int i = 0; i < count; ++i) {
            const float centre = light[1][i + 1];
            float variation = 0;
            for (const auto& row : light)
                for (int column = i; column < i + 3; ++column)
                    variation = std::max(variation, std::abs(row[column] - centre));
            // The upper bound is exclusive: at threshold 0 both bounds are 0 and nothing is
            // filled.
            const bool fills = variation < pass.most && variation >= pass.least && call.mask(x + i, y) > 0;
            const float share = fills ? mask(centre) : 0;
            for (int k = 3 * i; k < 3 * i + 3; ++k) {
                const float filled = mix(float(median[k]), float(sum[k]) / 9, pass.softness);
                // The cast cuts off fractions; the 1/64 keeps a value that float rounding left
                // just below a whole number from losing a step.
                result[k] = uint16_t(mix(float(own[k]), filled, share) + 1 / 64.0f);
            }
        }
    });
}

} // namespace

OPERATOR(DeNoiseGapfill, .radius = 1, .curve = 3, .geometry = 5, .onlyCPU = true)
{
    const float threshold = call.slider(0), softness = call.slider(2);
    // Slider 0 gives 1 pass, 0.5 gives int(4.6) + 1 = 5, and 1 gives 10.
    const int passes = std::clamp(int(call.slider(1) * 9 + 0.1f) + 1, 1, 10);
    const Scratch<uint16_t> pictures[2]{call.newPicture(), call.newPicture()};

    const uint16_t* from = call.input;
    for (int pass = 0; pass < passes && !MP_UI_GetAbort(); ++pass) {
        // With threshold 0.1 and two passes, `most` is 0.1, then 0.05, and `least` is 0.02, then
        // 0.0125.
        const float falling = float(passes - pass) / float(passes), most = threshold * falling;
        uint16_t* const to = pictures[pass % 2].data();
        fillGaps(call, {.least = std::min(most * 0.25f, 0.02f), .most = most, .softness = softness * falling}, from,
                 to);
        // The next pass reads this result and writes to the other of the two pictures.
        from = to;
        call.progress(float(pass + 1) / float(passes));
    }
    // After an abort this is the last finished pass, or the input if none ran.
    return call.blendOver(from);
}
