#include "operators/frame/slope.h"

// All pixels of a window's column have one weight across, and a pixel's weight down is that of its row. So the
// window is summed column by column, from its rim inwards: a column nearer to the middle holds the rows of the one
// before and some more. The work grows with the radius, not with its square.

namespace {

// Sums down the columns that a run and its windows reach.
struct Columns
{
    std::vector<float> inside; // 1, or 0 beside the picture
    std::vector<float> plain, weighted;
    float rows, weights, absoluteWeights; // of the rows in them
};

struct Sums
{
    alignas(64) float across[runLength], down[runLength], total[runLength];
    alignas(64) float acrossWeights[runLength], downWeights[runLength], neighbours[runLength];
};

VECTORISED void addRow(const float* __restrict heights, float weight, int count, float* __restrict plain,
                       float* __restrict weighted)
{
    for (int i = 0; i < count; ++i) {
        plain[i] += heights[i];
        weighted[i] += heights[i] * weight;
    }
}

// Adds to each pixel's sums one column of its window: the first pixel's is `column`.
VECTORISED void addColumn(const Columns& columns, int column, float weight, const float* __restrict centre,
                          int count, Sums& __restrict sums)
{
    const float* __restrict inside = &columns.inside[column], * __restrict plain = &columns.plain[column];
    const float* __restrict weighted = &columns.weighted[column];
    const float rows = columns.rows, weights = columns.weights, absoluteWeights = columns.absoluteWeights;
    for (int i = 0; i < count; ++i) {
        const float own = centre[i] * inside[i], difference = own * rows - plain[i];
        sums.across[i] += difference * weight;
        sums.down[i] += own * weights - weighted[i];
        sums.total[i] += difference;
        sums.acrossWeights[i] += inside[i] * rows * std::fabs(weight);
        sums.downWeights[i] += inside[i] * absoluteWeights;
        sums.neighbours[i] += inside[i] * rows;
    }
}

VECTORISED void takeMeans(const Sums& __restrict sums, int count, ValueRun<Slope>& __restrict slopes)
{
    const auto mean = [](float sum, float weights) { return weights > 0 ? sum / weights : 0; };
    for (int i = 0; i < count; ++i)
        slopes.set(i, {mean(sums.across[i], sums.acrossWeights[i]), mean(sums.down[i], sums.downWeights[i]),
                       mean(sums.total[i], sums.neighbours[i])});
}

} // namespace

Slopes::Slopes(const Window& window, SlopeWeight weight, const Plane& heights)
    : m_window(window), m_heights(heights), m_weights(std::max(window.radius(), window.reach()) + 1)
{
    const float radius = float(window.radius());
    for (size_t i = 1; i < m_weights.size(); ++i)
        m_weights[i] =
            weight == SlopeWeight::Hyperbolic ? 1 / float(i + 1) : std::exp(-float(i * i) / (radius * radius));
}

void Slopes::ofRun(int x, int y, int count, const float* centre, ValueRun<Slope>& slopes) const
{
    const int width = m_heights.width(), reach = m_window.reach(), left = x - reach, length = count + 2 * reach;
    // Calls visit(place among the columns, column of the picture, count) for each stretch that lies in the picture.
    const auto forStretches = [&](const auto& visit) {
        const int end = m_window.wraps() ? length : std::min(length, width - left);
        for (int place = m_window.wraps() ? 0 : std::max(-left, 0); place < end;) {
            const int column = sampling::wrapped(left + place, width);
            const int stretch = std::min(end - place, width - column);
            visit(place, column, stretch);
            place += stretch;
        }
    };

    static thread_local Columns columns;
    columns.inside.assign(length, 0);
    columns.plain.assign(length, 0);
    columns.weighted.assign(length, 0);
    columns.rows = columns.weights = columns.absoluteWeights = 0;
    forStretches([&](int place, int, int stretch) { std::fill_n(&columns.inside[place], stretch, 1.0f); });
    const auto takeRow = [&](int dy) {
        if (y + dy < 0 || y + dy >= m_heights.height())
            return;
        const float weight = std::copysign(m_weights[std::abs(dy)], float(dy));
        forStretches([&](int place, int column, int stretch) {
            addRow(m_heights.row(y + dy) + column, weight, stretch, &columns.plain[place],
                   &columns.weighted[place]);
        });
        columns.rows += 1;
        columns.weights += weight;
        columns.absoluteWeights += std::fabs(weight);
    };

    Sums sums{};
    takeRow(0);
    for (int dx = reach, dy = 1; dx >= 0; --dx) {
        for (; dy <= m_window.radius() && m_window.halfWidth(dy) >= dx; ++dy) {
            takeRow(-dy);
            takeRow(dy);
        }
        addColumn(columns, reach + dx, m_weights[dx], centre, count, sums);
        if (dx > 0)
            addColumn(columns, reach - dx, -m_weights[dx], centre, count, sums);
    }
    takeMeans(sums, count, slopes);
}

Window slopeWindow(const OperatorCall& call, int radius, bool wrapsInPanorama)
{
    Window window = call.window(std::max(radius, 1), Window::flat, Window::everyPixel);
    if (!wrapsInPanorama)
        window.stopAtEdges();
    return window;
}

Planes<Slope> slopePlanes(const OperatorCall& call, const Slopes& slopes, SlopeCentre centre)
{
    Planes<Slope> planes(call.width, call.height);
    forEachRun(call.width, call.height, [&](int x, int y, int count) {
        float own[runLength]{};
        for (int i = 0; i < count; ++i)
            own[i] = centre == SlopeCentre::Heights ? slopes.heights().row(y)[x + i]
                                                    : dot(colourOf(call.inputAt(x + i, y)), call.weights());
        ValueRun<Slope> run;
        slopes.ofRun(x, y, count, own, run);
        for (int k = 0; k < run.planes; ++k)
            std::copy_n(run.values[k], count, planes.row(y, k) + x);
    });
    return planes;
}
