#include "operators/filter/flat_areas.h"

namespace {

// A square of at most 8 x 8 samples around a pixel
struct Scale
{
    int radius, step;
    float weight; // of one sample
};

// Squares of doubling size, of which the larger count less. The weights of all samples add up to 1.
std::vector<Scale> scalesOf(const OperatorCall& call)
{
    const int last = int(clamp01(call.slider(1)) * 8 + 1);
    std::vector<Scale> scales;
    float total = 0;
    for (int j = 0; j <= last && (1 << j) - 1 < call.width; ++j) {
        const int radius = (1 << j) - 1, step = std::max((radius + 1) / 4, 1), side = 2 * radius / step + 1;
        const float weight = std::pow(1 - float(j) / float(2 * last + 1), 8 * (1 - call.slider(0)) + 1);
        scales.push_back({radius, step, weight / float(side * side)});
        total += weight;
    }
    for (Scale& scale : scales)
        scale.weight /= total;
    return scales;
}

// How the samples around the pixels of a run differ from them
struct Differences
{
    PixelRun mean{};
    float squares[runLength]{}; // of the brightness, summed
    int count = 0;
};

VECTORISED void addSamples(const PixelRun& __restrict centre, const float* __restrict r, const float* __restrict g,
                           const float* __restrict b, int count, float weight, Differences& __restrict sums)
{
    for (int i = 0; i < count; ++i) {
        const Colour d{r[i] - centre.r[i], g[i] - centre.g[i], b[i] - centre.b[i]};
        sums.mean.r[i] += d.r * weight;
        sums.mean.g[i] += d.g * weight;
        sums.mean.b[i] += d.b * weight;
        sums.squares[i] += sum(d) * sum(d) * (0.3333f * 0.3333f);
    }
    ++sums.count;
}

// `count` values of a row from column x on, where the edges repeat: the row itself, or a copy in `spare`.
const float* withEdges(const float* row, int width, int x, int count, float* spare)
{
    if (x >= 0 && x + count <= width)
        return row + x;
    for (int i = 0; i < count; ++i)
        spare[i] = row[std::clamp(x + i, 0, width - 1)];
    return spare;
}

} // namespace

void smoothFlatAreas(const OperatorCall& call, uint16_t* flatness)
{
    const std::vector<Scale> scales = scalesOf(call);
    const TonePlane tones = call.tonePlane();
    call.forRuns([&](int x, int y, int count, const PixelRun& from, const float*, PixelRun& to) {
        Differences sums;
        for (const Scale& scale : scales)
            for (int dy = -scale.radius; dy <= scale.radius; dy += scale.step)
                for (int dx = -scale.radius; dx <= scale.radius; dx += scale.step) {
                    const auto samples = [&](int channel, float* spare) {
                        const float* row = tones.row(std::clamp(y + dy, 0, call.height - 1), channel);
                        return withEdges(row, call.width, x + dx, count, spare);
                    };
                    addSamples(from, samples(0, to.r), samples(1, to.g), samples(2, to.b), count, scale.weight,
                               sums);
                }
        for (int i = 0; i < count; ++i) {
            const float deviation = sums.squares[i] / float(sums.count);
            const float smoothing = clamp01(1 - 1.5f * std::sqrt(deviation));
            flatness[call.indexOf(x + i, y)] = uint16_t(toChannel(1 - deviation));
            to.r[i] = from.r[i] + sums.mean.r[i] * smoothing;
            to.g[i] = from.g[i] + sums.mean.g[i] * smoothing;
            to.b[i] = from.b[i] + sums.mean.b[i] * smoothing;
        }
    });
}
