#include "operators/frame/operator_call.h"

#include "core/dispatcher.h"
#include "core/kernel_shape.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "core/tone_tables.h"

#include <utility>

OperatorCall::OperatorCall(const OperatorRecord& record, int width, int height, const uint16_t* src, uint16_t* dst,
                           int bppIn, int bppOut, MP_Params* params)
    : width(width), height(height), params(*params), input(record.needsOriginal ? dst : src), original(src),
      output(dst), bppIn(bppIn), bppOut(bppOut), m_shapesRow(record.geometry),
      m_layer(record, width, height, *params), m_progress(operatorProgress())
{
    if (record.pixelLuminance.factor >= 0 && MP_UI_GetLuminanceFlags() > 0) {
        const Extent factor = record.pixelLuminance;
        m_pixelWeights = newPicture();
        if (MP_calcPreFilterImage(factor.factor * (factor.scaledBy == Extent::Slider ? slider(0) : 1), input,
                                  m_pixelWeights.data(), width, height) != MP_SUCCESS)
            throw std::bad_alloc();
    }
    if (record.readsDisplaced)
        source();
}

OperatorCall::OperatorCall(const OperatorCall& whole, const uint16_t* from, uint16_t* to, EffectLayer layer,
                           float until)
    : width(whole.width), height(whole.height), params(whole.params), input(from), original(whole.original),
      output(to), bppIn(whole.bppIn), bppOut(whole.bppOut), m_shapesRow(whole.m_shapesRow),
      m_layer(std::move(layer)), m_progress(whole.m_progress.part(0, until))
{
    whole.startMainPassAt(until);
}

OperatorCall OperatorCall::pass(const uint16_t* from, uint16_t* to, LayerMode layer, float until) const
{
    return {*this, from, to, m_layer.with(layer), until};
}

OperatorCall OperatorCall::step(const uint16_t* from, uint16_t* to, float until) const
{
    return {*this, from, to, EffectLayer(), until};
}

bool OperatorCall::goesOn(float part) const
{
    if (MP_getElapsedSince(m_reportedAt) >= 50) {
        progress(part);
        m_reportedAt = MP_getTime();
    }
    return !MP_UI_GetAbort();
}

int OperatorCall::scaledRadius(float atFullSize) const
{
    return radiusInPixels(atFullSize, params);
}

bool OperatorCall::isLeftOut(const Area& pixels) const
{
    if (!m_layer.mask().isActive())
        return false;
    alignas(64) float opacity[runLength];
    for (int y = pixels.top; y < pixels.bottom; ++y)
        for (int x = pixels.left; x < pixels.right; x += runLength)
            if (m_layer.touches(x, y, std::min(runLength, pixels.right - x), opacity))
                return false;
    return true;
}

// ---- Luminance

VECTORISED static void luminanceByWeights(const PixelRun& __restrict source, int count, float red, float green,
                                          float blue, float* __restrict luminance)
{
    for (int i = 0; i < count; ++i)
        luminance[i] = source.r[i] * red + source.g[i] * green + source.b[i] * blue;
}

// Of whole channel values
VECTORISED static void luminanceOfPixels(const uint16_t* __restrict pixels, int count, ChannelWeights weights,
                                         float* __restrict luminance)
{
    for (int i = 0; i < count; ++i)
        luminance[i] = float(weights(pixels + 3 * i)) * (1 / 65535.0f);
}

// With weights of 15 bits that each pixel has of its own
VECTORISED static void luminanceOfPixels(const uint16_t* __restrict pixels, const uint16_t* __restrict weights,
                                         int count, float* __restrict luminance)
{
    for (int i = 0; i < count; ++i) {
        const auto weighed = [&](int channel) {
            return unsigned(pixels[3 * i + channel]) * weights[3 * i + channel];
        };
        luminance[i] = float(int((weighed(0) + weighed(1) + weighed(2)) >> 15)) * (1 / 65535.0f);
    }
}

void OperatorCall::luminanceOfRun(int x, int y, int count, const PixelRun& source, float* luminance) const
{
    const size_t at = indexOf(x, y) * 3;
    if (m_pixelWeights)
        luminanceOfPixels(input + at, m_pixelWeights.data() + at, count, luminance);
    else
        luminanceByWeights(source, count, params.lumr, params.lumg, params.lumb, luminance);
}

Plane OperatorCall::luminancePlane(int one) const
{
    Plane plane(width, height);
    const ChannelWeights weights = channelWeights(one);
    forEachRow(width, height, [&](int y) {
        if (m_pixelWeights)
            luminanceOfPixels(inputAt(0, y), &m_pixelWeights[indexOf(0, y) * 3], width, plane.row(y));
        else
            luminanceOfPixels(inputAt(0, y), width, weights, plane.row(y));
    });
    return plane;
}

void OperatorCall::keepLonelyPixels(const Window& window, int x, int y, int count, const PixelRun& source,
                                    PixelRun& effect, const std::function<void(int, int)>& apply) const
{
    std::vector<Offset> offsets;
    window.offsetsOfRow(y, height, offsets);
    int first = 0;
    for (int i = 0; i < count; ++i) {
        const bool hasNeighbour = std::any_of(offsets.begin(), offsets.end(), [&](const Offset& at) {
            return window.wraps() || (x + i + at.dx >= 0 && x + i + at.dx < width);
        });
        if (!hasNeighbour) {
            effect.r[i] = source.r[i];
            effect.g[i] = source.g[i];
            effect.b[i] = source.b[i];
            apply(std::exchange(first, i + 1), i);
        }
    }
    apply(first, count);
}

// ---- Copies of the picture

TonePlane OperatorCall::tonePlane() const
{
    TonePlane planes(width, height);
    forEachRun(width, height, [&](int x, int y, int count) {
        PixelRun run;
        loadRun(inputAt(x, y), count, run);
        std::copy_n(run.r, count, planes.row(y, 0) + x);
        std::copy_n(run.g, count, planes.row(y, 1) + x);
        std::copy_n(run.b, count, planes.row(y, 2) + x);
        luminanceOfRun(x, y, count, run, planes.row(y, Tone::luminancePlane) + x);
    });
    return planes;
}

Scratch<uint16_t> OperatorCall::copyOfInput() const
{
    Scratch<uint16_t> copy = newPicture();
    forEachRow(width, height, [&](int y) { std::copy_n(inputAt(0, y), width * 3, &copy[indexOf(0, y) * 3]); });
    return copy;
}

const uint16_t* OperatorCall::source() const
{
    if (input != output)
        return input;
    if (!m_source)
        m_source = copyOfInput();
    return m_source.data();
}

// ---- Whole pictures

int OperatorCall::blendOver(const uint16_t* effect) const
{
    return forRuns([&](int x, int y, int count, const PixelRun&, const float*, PixelRun& to) {
        loadRun(effect + indexOf(x, y) * 3, count, to);
    });
}
