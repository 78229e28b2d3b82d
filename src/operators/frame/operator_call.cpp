#include "operators/frame/operator_call.h"

#include "core/kernel_shape.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "core/tone_tables.h"

OperatorCall::OperatorCall(const OperatorRecord& record, int width, int height, const uint16_t* src, uint16_t* dst,
                           int bppIn, int bppOut, MP_Params* params)
    : width(width), height(height), params(*params), input(record.needsOriginal ? dst : src), original(src),
      output(dst), bppIn(bppIn), bppOut(bppOut), m_layer(record, width, height, *params),
      m_progress(operatorProgress())
{
    if (record.pixelLuminance.factor >= 0 && MP_UI_GetLuminanceFlags() > 0) {
        const Extent factor = record.pixelLuminance;
        m_pixelWeights = Scratch<uint16_t>(size_t(width) * height * 3);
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
      output(to), bppIn(whole.bppIn), bppOut(whole.bppOut), m_layer(std::move(layer)),
      m_progress(whole.m_progress.part(0, until))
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

bool OperatorCall::isLeftOut(int x, int y, int columns, int rows) const
{
    if (!m_layer.mask().isActive())
        return false;
    alignas(64) float opacity[runLength];
    for (int row = y; row < y + rows; ++row)
        for (int column = x; column < x + columns; column += runLength)
            if (m_layer.touches(column, row, std::min(runLength, x + columns - column), opacity))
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

VECTORISED static void luminanceOfPixels(const uint16_t* __restrict pixels, const uint16_t* __restrict weights,
                                         int count, float* __restrict luminance)
{
    for (int i = 0; i < count; ++i)
        luminance[i] =
            float(int((unsigned(pixels[3 * i]) * weights[3 * i] + unsigned(pixels[3 * i + 1]) * weights[3 * i + 1] +
                       unsigned(pixels[3 * i + 2]) * weights[3 * i + 2]) >>
                      15)) *
            (1 / 65535.0f);
}

void OperatorCall::luminanceOfRun(int x, int y, int count, const PixelRun& source, float* luminance) const
{
    const size_t at = (size_t(y) * width + x) * 3;
    if (m_pixelWeights)
        luminanceOfPixels(input + at, m_pixelWeights.data() + at, count, luminance);
    else
        luminanceByWeights(source, count, params.lumr, params.lumg, params.lumb, luminance);
}

Plane OperatorCall::luminancePlane(int one) const
{
    Plane plane(width, height);
    const ChannelWeights weights = channelWeights(one);
    forRows(
        height,
        [&](int first, int end) {
            for (int y = first; y < end; ++y) {
                const size_t at = size_t(y) * width * 3;
                if (m_pixelWeights)
                    luminanceOfPixels(input + at, m_pixelWeights.data() + at, width, plane.row(y));
                else
                    luminanceOfPixels(input + at, width, weights, plane.row(y));
            }
        },
        width);
    return plane;
}

void OperatorCall::keepLonelyPixels(const Window& window, int x, int y, int count, const PixelRun& source,
                                    PixelRun& effect) const
{
    std::vector<Offset> offsets;
    window.offsetsOfRow(y, height, offsets);
    for (int i = 0; i < count; ++i) {
        const bool hasNeighbour = std::any_of(offsets.begin(), offsets.end(), [&](const Offset& at) {
            return window.wraps() || (x + i + at.dx >= 0 && x + i + at.dx < width);
        });
        if (!hasNeighbour) {
            effect.r[i] = source.r[i];
            effect.g[i] = source.g[i];
            effect.b[i] = source.b[i];
        }
    }
}

// ---- Copies of the picture

VECTORISED static void splitPixels(const uint16_t* __restrict pixels, int count, float* __restrict r,
                                   float* __restrict g, float* __restrict b)
{
    for (int i = 0; i < count; ++i) {
        r[i] = fromChannel(pixels[3 * i]);
        g[i] = fromChannel(pixels[3 * i + 1]);
        b[i] = fromChannel(pixels[3 * i + 2]);
    }
}

TonePlane OperatorCall::tonePlane() const
{
    TonePlane planes(width, height);
    forRows(
        height,
        [&](int first, int end) {
            PixelRun run;
            for (int y = first; y < end; ++y) {
                splitPixels(input + size_t(y) * width * 3, width, planes.row(y, 0), planes.row(y, 1),
                            planes.row(y, 2));
                for (int x = 0; x < width; x += runLength) {
                    const int count = std::min(runLength, width - x);
                    loadRun(input + (size_t(y) * width + x) * 3, count, run);
                    luminanceOfRun(x, y, count, run, planes.row(y, 3) + x);
                }
            }
        },
        width);
    return planes;
}

const uint16_t* OperatorCall::source() const
{
    if (input != output)
        return input;
    if (!m_source) {
        m_source = Scratch<uint16_t>(size_t(width) * height * 3);
        forRows(
            height,
            [&](int first, int end) {
                const size_t at = size_t(first) * width * 3;
                std::memcpy(m_source.data() + at, input + at, size_t(end - first) * width * 6);
            },
            width);
    }
    return m_source.data();
}

// ---- Whole pictures

int OperatorCall::blendOver(const uint16_t* effect) const
{
    return forRuns([&](int x, int y, int count, const PixelRun&, const float*, PixelRun& to) {
        loadRun(effect + (size_t(y) * width + x) * 3, count, to);
    });
}
