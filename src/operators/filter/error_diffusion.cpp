// Fewer levels, where what a pixel loses is handed on to those that come after it.

#include "operators/frame/canvas.h"

namespace {

// From 65535 at the slider's left end down to `fewest`.
double levelsOf(float slider, int fewest)
{
    return (1 - std::pow(double(slider), 0.001)) * (65535 - fewest) + fewest;
}

// Each pixel depends on all before it, so this is one thread's work. Errors are whole numbers of 1 / errorScale;
// takes(i) says how much of them the picture's i-th channel value takes, 0..65535.
template <typename Takes>
void diffuse(const OperatorCall& call, uint16_t* picture, double levels, int errorScale, const Takes& takes)
{
    const size_t row = size_t(call.width) * 3;
    const double levelWidth = 65535 / levels;
    for (int y = 0; y < call.height && call.goesOn(0.9f * float(y) / float(call.height)); ++y)
        for (int x = 0; x < call.width; ++x) {
            if (call.mask(x, y) <= 0)
                continue;
            const bool right = x + 1 < call.width, below = y + 1 < call.height;
            for (size_t i = y * row + 3 * size_t(x), end = i + 3; i < end; ++i) {
                const double level = int(picture[i] * levels / 65535) * levelWidth;
                const int error = int((picture[i] - level) * (errorScale / 65535.0));
                picture[i] = uint16_t(level + 1 / 64.0);
                const auto handOn = [&](bool exists, size_t to, int sixteenths) {
                    if (exists)
                        brighten(picture[to], error * takes(to) * sixteenths >> 11);
                };
                handOn(right, i + 3, 7);
                handOn(below && x > 0, i + row - 3, 3);
                handOn(below, i + row, 5);
                handOn(below && right, i + row + 3, 1);
            }
        }
    call.startMainPassAt(0.9f);
}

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

// Flat areas take the mean over all scales; what differs from its surroundings stays. Notes how flat each pixel is.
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
            flatness[size_t(y) * call.width + x + i] = uint16_t(toChannel(1 - deviation));
            to.r[i] = from.r[i] + sums.mean.r[i] * smoothing;
            to.g[i] = from.g[i] + sums.mean.g[i] * smoothing;
            to.b[i] = from.b[i] + sums.mean.b[i] * smoothing;
        }
    });
}

} // namespace

// Against the blocks and bands of compressed files: smooths them away and dithers what has become flat.
OPERATOR(RemoveArtifacts, .geometry = 4, .onlyCPU = true)
{
    const size_t pixels = size_t(call.width) * call.height;
    const Scratch<uint16_t> picture(pixels * 3), flatness(pixels);
    smoothFlatAreas(call.step(call.input, picture.data(), 0.6f), flatness.data());
    diffuse(call, picture.data(), levelsOf(call.slider(2), 14), 128,
            [&](size_t i) { return int(flatness[i / 3]); });
    return call.blendOver(picture.data());
}

// Bright pixels take more of the error than dark ones.
OPERATOR(DitherFS, .geometry = 2, .onlyCPU = true)
{
    const Canvas canvas(call, Canvas::Photo);
    diffuse(call, canvas.picture(), levelsOf(call.slider(0), 32), 512,
            [&](size_t i) { return int(call.input[i]); });
    return canvas.blendOver();
}
