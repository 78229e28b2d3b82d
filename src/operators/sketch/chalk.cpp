// A drawing in chalk on coloured paper: each pixel on an edge leaves a dab, the larger the stronger the edge is.

#include "core/settings.h"
#include "operators/frame/nine_pixels.h"
#include "operators/frame/operator_chain.h"
#include "operators/frame/texture.h"
#include "operators/textures/library.h"

namespace {

using Levels = Scratch<uint16_t>; // one for each pixel

// How much each pixel differs from its eight neighbours. A small exponent brings out faint edges too.
Levels edgesOf(const OperatorCall& call, const uint16_t* picture, float exponent)
{
    const Table strength =
        call.table([](float x, float e) { return std::max(std::pow(x, e) - 0.2f, 0.0f) / 0.8f; }, exponent);
    Levels edges(call.pixelCount());
    const auto light = [](const uint16_t* row, int i) { return row[3 * i] + row[3 * i + 1] + row[3 * i + 2]; };
    forEachRun(call.width, call.height, [&](int x, int y, int count) {
        const NineRows<3> rows(picture, call.width, call.height, false, x, y, count);
        for (int i = 0; i < count; ++i) {
            int differences = 0;
            for (const uint16_t* row : {rows.above, rows.middle, rows.below})
                for (int k = 0; k < 3; ++k)
                    differences += std::abs(light(rows.middle, i + 1) - light(row, i + k));
            edges[call.indexOf(x + i, y)] = uint16_t(toChannel(strength[differences / (8 * 3)]));
        }
    });
    return edges;
}

// The radius of each pixel's dab. One whose neighbour is two pixels larger lies wholly under that, and gets none.
Levels radiiOf(const OperatorCall& call, const Levels& edges, float largest)
{
    Levels radii(edges.size());
    const auto radius = [=](uint16_t edge) { return int(fromChannel(edge) * largest); };
    forEachRun(call.width, call.height, [&](int x, int y, int count) {
        const NineRows<1> rows(edges.data(), call.width, call.height, false, x, y, count);
        for (int i = 0; i < count; ++i) {
            uint16_t strongest = 0;
            for (const uint16_t* row : {rows.above, rows.middle, rows.below})
                strongest = std::max({strongest, row[i], row[i + 1], row[i + 2]});
            const int own = radius(rows.middle[i + 1]);
            radii[call.indexOf(x + i, y)] = uint16_t(radius(strongest) < own + 2 ? own : 0);
        }
    });
    return radii;
}

// One row of a dab, dy rows from its centre in column x. It is thickest in its middle.
VECTORISED void dabRow(uint16_t* row, int width, int x, int dy, int radius, float thickness)
{
    const float scale = 1 / float(radius * radius);
    const int half = int(std::sqrt(float(radius * radius - dy * dy)));
    for (int dx = std::max(-half, -x), last = std::min(half, width - 1 - x); dx <= last; ++dx)
        row[x + dx] = uint16_t(std::max(int(row[x + dx]), int((1 - float(dx * dx + dy * dy) * scale) * thickness)));
}

// The thickest dab over each pixel. Each band of rows draws the dabs that reach it.
Levels dabsOf(const OperatorCall& call, const Levels& edges, float largest)
{
    const Levels radii = radiiOf(call, edges, largest);
    Levels chalk(edges.size());
    const size_t width = size_t(call.width);
    const auto drawBand = [&](int first, int end) {
        std::fill(chalk.data() + first * width, chalk.data() + end * width, 0);
        for (int y = std::max(first - int(largest), 0); y < std::min(end + int(largest), call.height); ++y) {
            const int distance = std::max({first - y, y - (end - 1), 0});
            for (int x = 0; x < call.width; ++x)
                if (const int radius = radii[y * width + x]; radius > distance)
                    for (int row = std::max(y - radius + 1, first); row < std::min(y + radius, end); ++row)
                        dabRow(&chalk[row * width], call.width, x, row - y, radius, edges[y * width + x]);
        }
    };
    forStripes(
        call.height, drawBand, [&](float done) { call.progress(0.1f + 0.75f * done); }, call.width);
    return chalk;
}

// Only the grain of the paper takes chalk.
void rubIntoGrain(const OperatorCall& call, const Levels& chalk, const Texture& grain, float repeats)
{
    const float side = call.longerSide();
    const auto along = [=](int size) {
        return [=](int i) { return (float(i) / side - 0.5f) * float(size) * repeats; };
    };
    const TextureMap map(call, grain, TextureMap::Again, along(grain.width()), along(grain.height()));
    forEachRun(call.width, call.height, [&](int x, int y, int count) {
        ValueRun<Colour> texels;
        map.read(x, y, count, texels);
        uint16_t* run = &chalk[call.indexOf(x, y)];
        for (int i = 0; i < count; ++i)
            run[i] = uint16_t(float(run[i]) * texels.at(i).g);
    });
}

} // namespace

OPERATOR(ChalkPaint, .geometry = 7, .wholeImage = true, .onlyCPU = true)
{
    const Texture grain = call.texture(0, textures::chalk);
    OperatorChain smooth(call);
    smooth.run("DeNoiseMedian", 0.1f, {{1}, evenCurve});
    if (smooth.result() != MP_SUCCESS || MP_UI_GetAbort())
        return smooth.result();

    const float fineness = call.slider(2);
    const float largestDab = std::max(call.longerSide() * 0.02f, 7.0f) * (1 - fineness / 2);
    const Levels chalk =
        dabsOf(call, edgesOf(call, smooth.picture(), (1 - std::sqrt(call.slider(1))) * 0.65f + 0.25f), largestDab);
    const int kind = chosenSlot(0, textures::chalk.count, call.slider(0));
    const bool hasStrokes = kind == 1 || kind == 2;
    rubIntoGrain(call, chalk, grain, (fineness * 20 + 2) * (hasStrokes ? 0.4f : 1));
    const float thickest = std::max<float>(*std::max_element(chalk.data(), chalk.data() + chalk.size()), 1);
    call.startMainPassAt(0.9f);

    const float bleach = call.slider(3), photo = call.slider(4);
    const Colour paper = call.colour(5);
    return call.perPixel(smooth.picture(), [&](Pixel p, Colour hue) {
        const Colour pale = mix(hue, 1, bleach) + 1 / 65535.0f; // black draws in white
        return mix(mix(paper, p.colour, photo), pale / largest(pale),
                   float(chalk[call.indexOf(p.x, p.y)]) / thickest);
    });
}
