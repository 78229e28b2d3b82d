#pragma once

// The innermost loops of an operator's pass. They go along a run of pixels whose values lie in separate planes,
// with the operator's rule inside, and so become vectors.

#include "core/row_bands.h"
#include "core/whole_luminance.h"
#include "operators/frame/effect_layer.h"
#include "operators/frame/plane.h"
#include "operators/frame/window.h"

#include <type_traits>

struct Pixel
{
    Colour colour;
    float luminance;
    int x, y;
};

// At most runLength pixels of the input, from (x, y) on
struct InputRun
{
    int x, y, count;
    const PixelRun& pixels;
    const float* luminance;
};

// work(x, y, count) for the runs that row y is made of
template <typename Work> void forRunsOfRow(int width, int y, const Work& work)
{
    for (int x = 0; x < width; x += runLength)
        work(x, y, std::min(runLength, width - x));
}

// The same for all rows, side by side. For preparations: it knows nothing of shapes, progress and the abort flag.
template <typename Work> void forEachRun(int width, int height, const Work& work)
{
    forEachRow(width, height, [&](int y) { forRunsOfRow(width, y, work); });
}

// A value for each pixel of a run. It is made of floats only, and each has a plane of its own.
template <typename Value> struct ValueRun
{
    static constexpr int planes = sizeof(Value) / sizeof(float);
    using Floats = std::array<float, planes>;
    alignas(64) float values[planes][runLength];

    Value at(int i) const
    {
        Floats each;
        for (int k = 0; k < planes; ++k)
            each[k] = values[k][i];
        return std::bit_cast<Value>(each);
    }
    void set(int i, const Value& value)
    {
        const Floats each = std::bit_cast<Floats>(value);
        for (int k = 0; k < planes; ++k)
            values[k][i] = each[k];
    }
};

namespace frame {

// The compiler makes each loop twice, for processors with and without wide vectors, and puts the rule inside.
#define FRAME_LOOP VECTORISED [[gnu::flatten]]

template <typename Rule>
FRAME_LOOP void applyRule(const Rule& rule, int x, int y, int count, const PixelRun& __restrict source,
                          const float* __restrict luminance, PixelRun& __restrict effect)
{
#pragma GCC ivdep
    for (int i = 0; i < count; ++i) {
        const Colour colour{source.r[i], source.g[i], source.b[i]};
        Colour result;
        if constexpr (std::is_invocable_v<Rule, Channels>) {
            result = rule(Channels{toChannel(colour.r), toChannel(colour.g), toChannel(colour.b)}).colour();
        } else {
            result = rule(Pixel{colour, luminance[i], x + i, y});
        }
        effect.r[i] = result.r;
        effect.g[i] = result.g;
        effect.b[i] = result.b;
    }
}

// For rules that also get a value that was found for each pixel
template <typename Value, typename Rule>
FRAME_LOOP void applyRule(const Rule& rule, int x, int y, int count, const PixelRun& __restrict source,
                          const float* __restrict luminance, const ValueRun<Value>& __restrict found,
                          PixelRun& __restrict effect, int first = 0)
{
#pragma GCC ivdep
    for (int i = first; i < count; ++i) {
        const Colour result =
            rule(Pixel{{source.r[i], source.g[i], source.b[i]}, luminance[i], x + i, y}, found.at(i));
        effect.r[i] = result.r;
        effect.g[i] = result.g;
        effect.b[i] = result.b;
    }
}

// ---- Neighbourhoods

// A run's values where they lie in the planes of a picture
template <typename Value> struct PlaneRows
{
    const float* channel[sizeof(Value) / sizeof(float)];

    Value at(int i) const
    {
        std::array<float, sizeof(Value) / sizeof(float)> each;
        for (size_t k = 0; k < each.size(); ++k)
            each[k] = channel[k][i];
        return std::bit_cast<Value>(each);
    }
};
template <typename Value> PlaneRows<Value> rowsAt(const Planes<Value>& planes, int x, int y)
{
    PlaneRows<Value> rows;
    for (int k = 0; k < Planes<Value>::channels; ++k)
        rows.channel[k] = planes.row(y, k) + x;
    return rows;
}

// One offset of the window for a run of pixels: each keeps the order of its neighbours.
template <typename Sums, typename Value, typename Add>
FRAME_LOOP void addNeighbours(const Add& add, Offset at, int first, int end, PlaneRows<Value> centre,
                              PlaneRows<Value> neighbour, ValueRun<Sums>& sums)
{
#pragma GCC ivdep
    for (int i = first; i < end; ++i) {
        Sums s = sums.at(i);
        add(s, centre.at(i), neighbour.at(i), at);
        sums.set(i, s);
    }
}

// The type that add(Sums&, ...) adds to
template <typename Add> struct SumsOf;
template <typename Class, typename Sums, typename... Rest> struct SumsOf<void (Class::*)(Sums&, Rest...) const>
{
    using Type = Sums;
};

} // namespace frame
