/*
 * Converts runs of pixels between interleaved 16-bit channels and float planes, and lays an effect
 * over its source. The constructor takes blend mode, opacity and shapes from the operator's
 * parameters; for each run, touches() then supplies the opacities with which lay() limits the
 * blended result.
 */
#include "operators/frame/effect_layer.h"

#include "core/vectorised.h"

VECTORISED void loadRun(const uint16_t* __restrict pixels, int count, PixelRun& __restrict run)
{
    for (int i = 0; i < count; ++i) {
        run.r[i] = fromChannel(pixels[3 * i]);
        run.g[i] = fromChannel(pixels[3 * i + 1]);
        run.b[i] = fromChannel(pixels[3 * i + 2]);
    }
}

VECTORISED void storeRun(const PixelRun& __restrict run, int count, uint16_t* __restrict pixels)
{
    for (int i = 0; i < count; ++i) {
        pixels[3 * i] = uint16_t(toChannel(run.r[i]));
        pixels[3 * i + 1] = uint16_t(toChannel(run.g[i]));
        pixels[3 * i + 2] = uint16_t(toChannel(run.b[i]));
    }
}

VECTORISED static void mixPlane(const float* __restrict source, float* __restrict effect,
                                const float* __restrict opacity, int count)
{
    for (int i = 0; i < count; ++i)
        effect[i] = mix(source[i], effect[i], opacity[i]);
}

EffectLayer::EffectLayer(const OperatorRecord& record, int width, int height, const MP_Params& params)
{
    const int row = record.geometry;
    // Without a geometry row the defaults stay, and the layer is plain.
    if (row < 0)
        return;
    if (record.layer && row > 0) {
        const float mode = params.p[row - 1][0], percent = params.p[row - 1][1];
        // Compared before the cast, so that NaN or a number out of range becomes 0, while 3.7
        // becomes 3.
        m_mode = mode >= 1 && mode < layerBlendModes + 1 ? int(mode) : 0;
        m_opacity = percent * 0.01f;
    }
    m_shapes = GeometryMask(width, height, params.p[row], params.panoramamode == 1);
    // Shapes that act inside the operator stay out of m_mask, or lay() would apply them a second
    // time.
    if (!record.shapesActInside)
        m_mask = m_shapes;
}

EffectLayer EffectLayer::with(LayerMode mode) const
{
    EffectLayer layer = *this;
    layer.m_mode = mode.blend;
    layer.m_opacity = mode.opacity;
    return layer;
}

bool EffectLayer::touches(int x, int y, int count, float* opacity) const
{
    // Without an active mask `opacity` stays unwritten; lay() does not read it then either.
    return !m_mask.isActive() || m_mask.row(x, y, count, opacity);
}

void EffectLayer::lay(PixelRun& source, PixelRun& effect, int count, const float* opacity) const
{
    if (isPlain())
        return;
    blendLayer(source.planes(), effect.planes(), count, m_mode, m_opacity);
    if (m_mask.isActive()) {
        mixPlane(source.r, effect.r, opacity, count);
        mixPlane(source.g, effect.g, opacity, count);
        mixPlane(source.b, effect.b, opacity, count);
    }
}
