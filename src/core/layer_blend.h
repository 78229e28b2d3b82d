#pragma once

// Lays a colour over another as image editors do with layers: 42 blend modes and an opacity.

#include "core/colour.h"

constexpr int layerBlendModes = 42; // 0 is normal

// The blend alone, not clamped. Modes outside 1..42 give the upper colour.
Colour MP_calcLayerMethodColor(Colour below, Colour above, int mode);
// The blend, mixed with the lower colour by the opacity 0..1, then clamped to 0..1.
Colour MP_calcLayerMethodOpacity(Colour below, Colour above, int mode, float opacity);

// The same for a run of pixels in separate planes; the result replaces `above`. The mode is chosen once.
struct ColourPlanes
{
    float *r, *g, *b;
};
void blendLayer(const ColourPlanes& below, const ColourPlanes& above, int count, int mode, float opacity);
