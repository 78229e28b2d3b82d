#pragma once

// How an operator's result comes onto the picture: blend mode, opacity and the shapes that limit it. Works on runs
// of pixels of one row, in separate planes.

#include "core/geometry_mask.h"
#include "core/layer_blend.h"
#include "core/operator_registry.h"
#include "core/vectorised.h"

struct PixelRun
{
    alignas(64) float r[runLength];
    alignas(64) float g[runLength];
    alignas(64) float b[runLength];

    ColourPlanes planes() { return {r, g, b}; }
};

void loadRun(const uint16_t* pixels, int count, PixelRun& run);  // interleaved 16-bit pixels as floats
void storeRun(const PixelRun& run, int count, uint16_t* pixels); // limited to 0..1

struct LayerMode
{
    int blend = 0; // 0 normal
    float opacity = 1;
};

class EffectLayer
{
public:
    EffectLayer() = default; // the effect as it is
    EffectLayer(const OperatorRecord& record, int width, int height, const MP_Params& params);

    bool isPlain() const { return m_mode == 0 && m_opacity >= 1 && !m_mask.isActive(); }
    const GeometryMask& mask() const { return m_mask; }     // what limits the layer
    const GeometryMask& shapes() const { return m_shapes; } // the same, but also where they act inside the operator
    LayerMode mode() const { return {m_mode, m_opacity}; }
    EffectLayer with(LayerMode mode) const; // under the same shapes

    // False: the shapes leave these pixels out, and the effect need not be calculated.
    bool touches(int x, int y, int count, float* opacity) const;
    // Lays the effect over the source; the result replaces the effect.
    void lay(PixelRun& source, PixelRun& effect, int count, const float* opacity) const;
    Colour blend(Colour source, Colour effect) const
    {
        return MP_calcLayerMethodOpacity(source, effect, m_mode, m_opacity);
    }

private:
    int m_mode = 0;
    float m_opacity = 1;
    GeometryMask m_shapes, m_mask;
};
