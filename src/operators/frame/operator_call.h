#pragma once

// The frame of every image operator. An operator is its controls and its pixel rule:
//
//   OPERATOR(Sepia, .curve = 0, .geometry = 3)
//   {
//       const Table mask = call.curve(0);
//       return call.perPixel([=](Pixel p) { ... the new colour ... });
//   }
//
// Threads, stripes, progress, blend mode, opacity, selective shapes and calls in place belong to the frame. Rules
// are plain arithmetic without branches on data where that can be had: the loops around them become vectors.

#include "core/operator_registry.h"
#include "core/progress_share.h"
#include "core/row_bands.h"
#include "core/samplers.h"
#include "core/scratch.h"
#include "operators/frame/area.h"
#include "operators/frame/colours.h"
#include "operators/frame/histogram.h"
#include "operators/frame/line.h"
#include "operators/frame/neutral.h"
#include "operators/frame/pixel_loops.h"
#include "operators/frame/sliders.h"
#include "operators/frame/tables.h"

#include <cstring>

class Texture;
struct TextureSlots;

class OperatorCall
{
public:
    OperatorCall(const OperatorRecord& record, int width, int height, const uint16_t* src, uint16_t* dst, int bppIn,
                 int bppOut, MP_Params* params);

    const int width, height;
    MP_Params& params;              // the controls; a few operators leave findings there for their caller
    const uint16_t* const input;    // may be the same as output
    const uint16_t* const original; // for operators that need it: the picture before the first operator
    uint16_t* const output;
    const int bppIn, bppOut;

    // ---- The picture

    Area area() const { return {0, 0, width, height}; }
    float longerSide() const { return float(std::max(width, height)); }
    float shorterSide() const { return float(std::min(width, height)); }
    float previewScale() const { return params.previewscalingfactor; } // 1 for the picture in full size
    bool isPanorama() const { return params.panoramamode == 1; }       // its left and right edges meet

    size_t pixelCount() const { return size_t(width) * height; }
    size_t indexOf(int x, int y) const { return size_t(y) * width + x; } // among the pixels
    const uint16_t* inputAt(int x, int y) const { return input + indexOf(x, y) * 3; }
    Scratch<uint16_t> newPicture() const { return Scratch<uint16_t>(pixelCount() * 3); } // without content
    Scratch<uint16_t> copyOfInput() const;

    // ---- Controls, by their row

    float slider(int row) const { return params.p[row][0]; }          // 0..1
    float signedSlider(int row) const { return 2 * slider(row) - 1; } // -1..1
    Colour colour(int row) const { return {params.p[row][2], params.p[row][3], params.p[row][4]}; }
    Point position(int row) const { return {params.p[row][0], params.p[row][1]}; }
    Line line(int row) const { return {position(row), {params.p[row][2], params.p[row][3]}, width, height}; }
    Texture texture(int row, TextureSlots choice) const; // the one that a slider chooses; see texture.h
    Table curve(int row) const { return curveOf(params.p[row]); }
    Table curveGain(int row) const { return curveGainOf(params.p[row]); }
    // A radius slider in pixels of the working picture; `most` is its right end at full size.
    int radius(int row, float most) const { return scaledRadius(slider(row) * most); }
    int scaledRadius(float atFullSize) const;
    // A control as it stands, to hand it on to another operator
    std::vector<float> control(int row) const { return {std::begin(params.p[row]), std::end(params.p[row])}; }
    std::vector<float> shapes() const { return control(m_shapesRow); } // only of operators that have them

    // How much the channels count in the luminance
    Colour weights() const { return {params.lumr, params.lumg, params.lumb}; }
    ChannelWeights channelWeights(int one = 16384) const
    {
        return ChannelWeights({params.lumr, params.lumg, params.lumb}, one);
    }

    // How many pixels have each value(Channels), 0..65535
    template <typename Value> std::vector<uint64_t> histogram(const Value& value) const;

    // function(x, numbers...) for all channel values; the function may capture nothing.
    template <typename Function, typename... Numbers> Table table(Function function, Numbers... numbers) const
    {
        return tableOf(function, numbers...);
    }

    // ---- Neighbourhoods

    Window window(int radius, float spread = Window::bell, int step = Window::byRadius) const
    {
        return Window(radius, params, spread, step);
    }
    // The luminance as whole channel values / 65535, with weights in units of 1 / one.
    Plane luminancePlane(int one = 16384) const;
    TonePlane tonePlane() const;
    // The picture as it was. Copied only for a call in place.
    const uint16_t* source() const;
    // The same between its pixels, for rules of operators whose record says `readsDisplaced`. The edge repeats.
    Colour sourceAt(float x, float y) const
    {
        const auto corners = sampling::clampedCorners(x, y, width, height, m_source ? m_source.data() : input);
        return Channels{corners[0], corners[1], corners[2]}.colour();
    }

    // ---- The main pass. All return an MP_RESULT.

    // rule(Pixel) gives the new Colour, or rule(Channels) the new Channels.
    template <typename Rule> int perPixel(const Rule& rule) const;

    // rule(Pixel, Colour) also gets the pixel of another picture of this size.
    template <typename Rule> int perPixel(const uint16_t* other, const Rule& rule) const;

    // add(Sums&, Value centre, Value neighbour, Offset) sees every neighbour in the order of the window, then
    // rule(Pixel, Sums) gives the new colour. Sums holds floats only and starts as Sums{}.
    template <typename Value, typename Add, typename Rule>
    int perPixel(const Window& window, const Planes<Value>& neighbours, const Add& add, const Rule& rule) const;

    // find(InputRun, ValueRun<Value>&) works something out for all pixels of a run together, then
    // rule(Pixel, Value) gives their new colours.
    template <typename Value, typename Find, typename Rule>
    int perPixelWith(const Find& find, const Rule& rule) const;

    // fill(x, y, count, pixels) writes the new pixels of a run as the picture stores them. In a call in place it
    // reads the picture from source().
    template <typename Fill> int perStoredRun(const Fill& fill) const;

    // Lays a finished picture over the input.
    int blendOver(const uint16_t* effect) const;

    // One of several passes: a call from one picture to another, which may be the same, under this call's shapes
    // but with a layer of its own. It takes the share `until` of the progress that is left. Only the last pass
    // goes to the output.
    OperatorCall pass(const uint16_t* from, uint16_t* to, LayerMode layer, float until = 1) const;
    OperatorCall step(const uint16_t* from, uint16_t* to, float until) const; // the same without layer and shapes
    LayerMode layer() const { return m_layer.mode(); }

    // ---- For operators with an engine of their own

    // The main pass over runs of pixels, without those that the shapes leave out: effect(x, y, count, source,
    // luminance, effect) writes the new colours.
    template <typename Effect> int forRuns(const Effect& effect) const;
    // One such run of at most runLength pixels, for passes that go over the picture in an order of their own.
    template <typename Effect> void run(int x, int y, int count, const Effect& effect) const;
    bool isLeftOut(const Area& pixels) const; // by the shapes, altogether
    // The sums of add() over the window around each pixel of a run; `centre` is what its neighbours are compared
    // with.
    template <typename Value, typename Add, typename Sums>
    void sumUp(const Window& window, const Planes<Value>& neighbours, const frame::PlaneRows<Value>& centre,
               const Add& add, int x, int y, int count, ValueRun<Sums>& sums) const;

    float mask(int x, int y) const { return m_layer.shapes().isActive() ? m_layer.shapes()(x, y) : 1; }
    Colour blend(Colour source, Colour effect) const { return m_layer.blend(source, effect); }
    bool isPlain() const { return m_layer.isPlain(); } // neither blend mode nor opacity nor shapes
    void progress(float part) const { m_progress.report(part); }
    // For long loops outside forStripes: reports every 50 milliseconds. False: the abort flag is set.
    bool goesOn(float part) const;
    void startMainPassAt(float part) const { m_progress = m_progress.part(part, 1); } // after long preparations
    const ProgressShare& progressShare() const { return m_progress; }

private:
    OperatorCall(const OperatorCall& whole, const uint16_t* from, uint16_t* to, EffectLayer layer, float until);

    // In a picture smaller than its window a pixel may have no neighbour at all. It keeps its colour.
    // apply(first, end) is called for the other pixels of the run.
    void keepLonelyPixels(const Window& window, int x, int y, int count, const PixelRun& source, PixelRun& effect,
                          const std::function<void(int first, int end)>& apply) const;
    void luminanceOfRun(int x, int y, int count, const PixelRun& source, float* luminance) const;
    template <typename Work> int mainPass(const Work& work) const; // work(x, y, count) for all runs

    int m_shapesRow;
    EffectLayer m_layer;
    mutable ProgressShare m_progress;
    mutable double m_reportedAt = 0;
    Scratch<uint16_t> m_pixelWeights;   // of the channels in the luminance, when each pixel has its own
    mutable Scratch<uint16_t> m_source; // see source()
};

// Makes the routine MP_calcPixel<Name> and its record in the registry; the fields are those of OperatorRecord.
#define OPERATOR(Name, ...)                                                                                        \
    static int runOperator##Name(const OperatorCall& call);                                                        \
    int MP_calcPixel##Name(int width, int height, const uint16_t* src, uint16_t* dst, int bppIn, int bppOut,       \
                           MP_Params* params);                                                                     \
    static const OperatorRecord operatorRecord##Name{.name = "MP_calcPixel" #Name,                                 \
                                                     .routine = MP_calcPixel##Name __VA_OPT__(, ) __VA_ARGS__};    \
    static const OperatorRegistration operatorRegistration##Name(operatorRecord##Name);                            \
    int MP_calcPixel##Name(int width, int height, const uint16_t* src, uint16_t* dst, int bppIn, int bppOut,       \
                           MP_Params* params)                                                                      \
    {                                                                                                              \
        return runOperator##Name({operatorRecord##Name, width, height, src, dst, bppIn, bppOut, params});          \
    }                                                                                                              \
    static int runOperator##Name([[maybe_unused]] const OperatorCall& call)

// ---- How the passes are built

template <typename Value> std::vector<uint64_t> OperatorCall::histogram(const Value& value) const
{
    return histogramOfRows(width, height, [&](int first, int end, uint32_t* counters) {
        const uint16_t* stop = input + size_t(end) * width * 3;
        for (const uint16_t* pixel = input + size_t(first) * width * 3; pixel < stop; pixel += 3)
            ++counters[value(channelsOf(pixel))];
    });
}

template <typename Effect> void OperatorCall::run(int x, int y, int count, const Effect& effect) const
{
    PixelRun from, to;
    alignas(64) float luminance[runLength], opacity[runLength];
    const size_t at = indexOf(x, y) * 3;
    if (!m_layer.touches(x, y, count, opacity)) {
        if (input != output)
            std::memcpy(output + at, input + at, size_t(count) * 6);
        return;
    }
    loadRun(input + at, count, from);
    luminanceOfRun(x, y, count, from, luminance);
    effect(x, y, count, from, luminance, to);
    m_layer.lay(from, to, count, opacity);
    storeRun(to, count, output + at);
}

template <typename Work> int OperatorCall::mainPass(const Work& work) const
{
    const auto band = [&](int first, int end) {
        for (int y = first; y < end; ++y)
            forRunsOfRow(width, y, work);
    };
    forStripes(
        height, band, [this](float done) { progress(done); }, width);
    return MP_SUCCESS;
}

template <typename Effect> int OperatorCall::forRuns(const Effect& effect) const
{
    return mainPass([&](int x, int y, int count) { run(x, y, count, effect); });
}

template <typename Fill> int OperatorCall::perStoredRun(const Fill& fill) const
{
    if (isPlain())
        return mainPass([&](int x, int y, int count) { fill(x, y, count, output + indexOf(x, y) * 3); });
    return forRuns([&](int x, int y, int count, const PixelRun&, const float*, PixelRun& to) {
        uint16_t pixels[runLength * 3];
        fill(x, y, count, pixels);
        loadRun(pixels, count, to);
    });
}

template <typename Rule> int OperatorCall::perPixel(const Rule& rule) const
{
    return forRuns([&](int x, int y, int count, const PixelRun& from, const float* luminance, PixelRun& to) {
        frame::applyRule(rule, x, y, count, from, luminance, to);
    });
}

template <typename Rule> int OperatorCall::perPixel(const uint16_t* other, const Rule& rule) const
{
    return perPixel([&rule, other, width = size_t(width)](Pixel p) {
        return rule(p, colourOf(other + (p.y * width + p.x) * 3));
    });
}

template <typename Value, typename Find, typename Rule>
int OperatorCall::perPixelWith(const Find& find, const Rule& rule) const
{
    return forRuns([&](int x, int y, int count, const PixelRun& from, const float* luminance, PixelRun& to) {
        ValueRun<Value> found;
        find(InputRun{x, y, count, from, luminance}, found);
        frame::applyRule(rule, x, y, count, from, luminance, found, to);
    });
}

template <typename Value, typename Add, typename Sums>
void OperatorCall::sumUp(const Window& window, const Planes<Value>& neighbours,
                         const frame::PlaneRows<Value>& centre, const Add& add, int x, int y, int count,
                         ValueRun<Sums>& sums) const
{
    static thread_local std::vector<Offset> offsets;
    window.offsetsOfRow(y, height, offsets);
    for (int i = 0; i < count; ++i)
        sums.set(i, Sums{});
    const bool startsAtBorder = window.startsAtBorder() && !window.wraps();
    for (const Offset at : offsets) {
        // Columns x + i + dx inside the picture; a panorama goes on with those beyond its edge.
        const int dx = window.wraps() ? sampling::wrapped(at.dx, width) : at.dx;
        int first = std::clamp(-dx - x, 0, count);
        const int end = std::clamp(width - dx - x, 0, count);
        if (startsAtBorder) {
            // Where the left border cuts this row of the window, its n-th sample lies n steps from the border.
            const int halfWidth = window.halfWidth(at.dy), column = halfWidth + dx;
            first = std::clamp(halfWidth - x, 0, count);
            for (int i = std::max(dx - x, 0); i < first && column < width; ++i) {
                const int aside = column - x - i;
                frame::addNeighbours(add, {aside, at.dy, window.weight(aside, at.dy)}, i, i + 1, centre,
                                     frame::rowsAt(neighbours, x + aside, y + at.dy), sums);
            }
        }
        frame::addNeighbours(add, at, first, end, centre, frame::rowsAt(neighbours, x + dx, y + at.dy), sums);
        if (window.wraps())
            frame::addNeighbours(add, at, end, count, centre, frame::rowsAt(neighbours, x + dx - width, y + at.dy),
                                 sums);
    }
}

template <typename Value, typename Add, typename Rule>
int OperatorCall::perPixel(const Window& window, const Planes<Value>& neighbours, const Add& add,
                           const Rule& rule) const
{
    using Sums = typename frame::SumsOf<decltype(&Add::operator())>::Type;
    return forRuns([&](int x, int y, int count, const PixelRun& from, const float* luminance, PixelRun& to) {
        ValueRun<Sums> sums;
        sumUp(window, neighbours, frame::rowsAt(neighbours, x, y), add, x, y, count, sums);
        const auto apply = [&](int first, int end) {
            frame::applyRule(rule, x, y, end, from, luminance, sums, to, first);
        };
        if (!window.startsAtBorder() &&
            (width <= window.reach() || height <= window.radius() || window.step() > window.radius()))
            keepLonelyPixels(window, x, y, count, from, to, apply);
        else
            apply(0, count);
    });
}
