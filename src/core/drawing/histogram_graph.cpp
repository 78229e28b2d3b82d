/*
 * Counts a sparse sample of a 16-bit picture into bins and paints the counts as filled curves over
 * a grid. MP_UI_calcHistogram leads: countSamples counts the three channels and the luminance,
 * smoothed evens out the shown ones, and peakBetweenEnds finds the one scale that the curves
 * share. Graph then paints in layers, each over the last. A bin is a column throughout, so a
 * curve's index is also its x, and a curve must hold as many counts as the graph is wide.
 */
#include "core/drawing/histogram_graph.h"

#include "core/drawing/display_pixels.h"
#include "core/luminance_weights.h"
#include "core/params.h"
#include "core/row_bands.h"

#include <algorithm>
#include <array>
#include <new>
#include <numeric>
#include <vector>

namespace {

// The order matters: the first three are offsets into an RGB pixel, and all four index
// curveColours, the counts, `shown` and the tops in fillBelow.
enum Channel { Red, Green, Blue, Luminance };
constexpr uint32_t curveColours[] = {0xffff0000, 0xff00ff00, 0xff0000ff, 0xffffffff};
constexpr uint32_t graphBackground = 0xff202020, gridColour = 0xff606060;
constexpr int gridDivisions = 5;

using Counts = std::vector<int>;

std::array<Counts, 4> countSamples(const uint16_t* src, int width, int height, int bins)
{
    std::array<Counts, 4> counts;
    counts.fill(Counts(size_t(bins)));
    const auto count = [&](Channel channel, int value) {
        // With 256 bins the value 32768 lands in bin 128 and 65535 in bin 255. Beyond 32768 bins
        // the product no longer fits 32 bits.
        ++counts[channel][size_t(std::clamp<int64_t>(int64_t(bins) * value >> 16, 0, bins - 1))];
    };

    // Weights in 256ths are enough, unless there are nearly as many bins as values.
    const LuminanceWeights weights = luminanceWeights();
    const int red = int(weights.red * 256), green = int(weights.green * 256), blue = int(weights.blue * 256);
    const auto luminanceOf = [&](const uint16_t* pixel) {
        return bins < 16384 ? (red * pixel[0] + green * pixel[1] + blue * pixel[2]) >> 8
                            : int(weights.red * pixel[0] + weights.green * pixel[1] + weights.blue * pixel[2]);
    };

    // A side of 3000 pixels is sampled at every 20th, which makes 150 samples; one below 750 keeps
    // the step of 4.
    const int stepX = std::max(4, width / 150), stepY = std::max(4, height / 150);
    for (int y = 0; y < height; y += stepY)
        for (int x = 0; x < width; x += stepX) {
            const uint16_t* const pixel = src + (ptrdiff_t(y) * width + x) * 3;
            for (const Channel channel : {Red, Green, Blue})
                count(channel, pixel[channel]);
            count(Luminance, luminanceOf(pixel));
        }
    return counts;
}

// The mean of the neighbours, times 64 so that small counts keep their fractions.
Counts smoothed(const Counts& counts, int radius)
{
    const int bins = int(counts.size());
    Counts result(counts.size());
    for (int bin = 0; bin < bins; ++bin) {
        int64_t sum = 0;
        // Past the ends the outermost bin counts again, so the divisor holds everywhere: with
        // radius 1 the counts 0, 1, 0 become 21, 21, 21.
        for (int i = bin - radius; i <= bin + radius; ++i)
            sum += counts[size_t(std::clamp(i, 0, bins - 1))];
        result[size_t(bin)] = int(64 * sum / (2 * radius + 1));
    }
    return result;
}

struct Curve
{
    Channel channel;
    Counts counts;
};

// Clipped pixels pile up at both ends; they would flatten all the rest.
int peakBetweenEnds(const std::vector<Curve>& curves, int margin)
{
    int peak = 1;
    for (const Curve& curve : curves) {
        const auto first = curve.counts.begin() + margin;
        // At least one bin is looked at, however few there are: 5 bins with a margin of 2 leave
        // the middle one. The peak starts from 1, so it can be divided by even when no curve is
        // shown.
        peak = std::max(peak, *std::max_element(first, std::max(first + 1, curve.counts.end() - margin)));
    }
    return peak;
}

struct Graph
{
    uint32_t* pixels;
    int stride, width, height;

    uint32_t& at(int x, int y) const { return pixels[ptrdiff_t(y) * stride + x]; }

    void clear() const
    {
        for (int y = 0; y < height; ++y)
            std::fill_n(&at(0, y), width, graphBackground);
    }

    void drawGrid(bool full) const
    {
        // 256 columns give lines at 0, 51 and so on to 255. A side below gridDivisions would make
        // the step 0 and the loop endless, so the caller returns before that.
        for (int y = height - 1; y >= 0; y -= height / gridDivisions)
            if (full || y == 0 || y == height - 1)
                for (int x = 0; x < width; x += 2)
                    at(x, y) = gridColour;
        for (int x = 0; x < width; x += width / gridDivisions)
            if (full || x == 0 || x == width - 1)
                for (int y = 0; y < height; y += 2)
                    at(x, y) = gridColour;
    }

    // Below each curve, the brightness that the column stands for: in the channel's colour, or as a grey.
    void fillBelow(const std::vector<Curve>& curves, int peak) const
    {
        std::vector<std::array<int, 4>> tops(size_t(width), {height, height, height, height});
        // A curve at half the peak in a graph 100 high has its top in row 50. One that isn't shown
        // keeps `height`, which is below the last row, and lights nothing.
        for (const Curve& curve : curves)
            for (size_t x = 0; x < tops.size(); ++x)
                tops[x][curve.channel] -= int(std::min(float(curve.counts[x]) / float(peak), 2.0f) * float(height));

        const auto pixelAt = [&](int x, int y) {
            const std::array<int, 4>& top = tops[size_t(x)];
            const int brightness = int(float(x) / float(width) * 255);
            const auto lit = [&](Channel channel) {
                return std::min(int(graphBackground & 0xff) + (y > top[channel] ? brightness : 0), 255);
            };
            // Luminance wins where it reaches. Elsewhere each channel adds to the background's 32,
            // so above the curves the plain background comes out.
            return y >= top[Luminance] ? displayGrey(brightness) : displayPixel(lit(Red), lit(Green), lit(Blue));
        };
        forEachRow(width, height, [&](int y) {
            for (int x = 0; x < width; ++x)
                at(x, y) = pixelAt(x, y);
        });
    }

    void drawCurves(const std::vector<Curve>& curves, int peak) const
    {
        const auto rowOf = [&](int count) {
            // An empty bin rises by -0.9, which truncates to 0 and gives the row `height`; plot
            // drops it, so empty stretches show no line. The cap keeps the conversion to int in
            // range.
            const double rise = std::min(double(height) * count / peak - 0.9, 1e9);
            return float(height - int(rise));
        };
        for (int bin = 0; bin + 1 < width; ++bin)
            for (const Curve& curve : curves) {
                const auto plot = [&](int x, int y) {
                    if (x >= 0 && x < width && y >= 0 && y < height)
                        at(x, y) = curveColours[curve.channel];
                };
                stepAlongLine(float(bin), rowOf(curve.counts[size_t(bin)]), float(bin + 1),
                              rowOf(curve.counts[size_t(bin) + 1]), plot, height);
            }
    }
};

} // namespace

int MP_UI_calcHistogram(const uint16_t* src, uint32_t* dst, int stride, int srcW, int srcH, int bins, int height,
                        int showLuminance, int showRed, int showGreen, int showBlue, int cumulative, int fullGrid)
{
    if (!dst)
        return MP_ZEROPOINTER;
    const Graph graph = {dst, stride, bins, height};
    graph.clear();
    if (std::min(bins, height) < gridDivisions)
        return src ? MP_SUCCESS : MP_ZEROPOINTER;
    // This grid stays when there is no picture or no memory; otherwise fillBelow paints over it,
    // and it is drawn again at the end.
    graph.drawGrid(fullGrid == 1);
    if (!src)
        return MP_ZEROPOINTER;

    const int shown[] = {showRed, showGreen, showBlue, showLuminance};
    const int radius = std::max(bins / 150, 1);
    std::vector<Curve> curves;
    try {
        const std::array<Counts, 4> counted = countSamples(src, srcW, srcH, bins);
        for (const Channel channel : {Red, Green, Blue, Luminance})
            if (shown[channel])
                curves.push_back({channel, bins < 50 ? counted[channel] : smoothed(counted[channel], radius)});
    } catch (const std::bad_alloc&) {
        return MP_OUTOFMEMORY;
    }
    if (cumulative)
        for (Curve& curve : curves) {
            curve.counts[0] *= 2; // the sums start from the first bin, and add it once more
            std::partial_sum(curve.counts.begin(), curve.counts.end(), curve.counts.begin());
        }

    // Smoothing spreads a pile in the first bin over the bins 0 to radius, so radius + 1 bins are
    // left out at each end.
    const int peak = peakBetweenEnds(curves, radius + 1);
    graph.fillBelow(curves, peak);
    graph.drawCurves(curves, peak);
    graph.drawGrid(fullGrid == 1);
    return MP_SUCCESS;
}
