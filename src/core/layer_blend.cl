// The blend modes of layer_blend.cpp: the colour from the lower one (a) and the upper one (b).

#define TINY 0.001f

float layerGrey(Colour c) { return sum(c) * 0.333f; }
float colourfulness(Colour c) { return sum(fabs(layerGrey(c) - c)) * 0.333f; }
Colour screen(Colour a, Colour b, float strength) { return 1 - strength * (1 - a) * (1 - b); }

Colour vividLight(Colour a, Colour b)
{
    return a <= 0.5f ? 1 - (1 - b) / (2 * a + TINY) : b / (2 * (1 - a) + TINY);
}

Colour softLight(Colour a, Colour b)
{
    b = fmax(b, 0.0f);
    return b + (2 * a - 1) * (a <= 0.5f ? b - b * b : sqrt(b) - b);
}

Colour blended(Colour a, Colour b, int mode)
{
    switch (mode) {
    case 1: return fmax(a, b);                                              // lighten
    case 2: return fmin(a, b);                                              // darken
    case 3: return a * b;                                                   // multiply
    case 4: return (a + b) * 0.5f;                                          // average
    case 5: return sqrt(a * b * (a + b) * 0.5f);                            // length
    case 6: return a + 2 * (b - a);                                         // double distance
    case 7: return fabs(b - a);                                             // difference
    case 8: return 1 - fabs(1 - b - a);                                     // negation
    case 9: return screen(a, b, 1);                                         // screen
    case 10: return a + b - 2 * a * b;                                      // exclusion
    case 11: return a < b ? a * a / (b + TINY) : b * b / (a + TINY);        // square divide
    case 12: return softLight(a, b);                                        // soft light
    case 13: return a <= 0.5f ? 2 * a * b : screen(a, b, 2);                // hard light
    case 14: return b / (1 - a + TINY);                                     // colour dodge
    case 15: return 1 - (1 - b) / (a + TINY);                               // colour burn
    case 16: return a + b;                                                  // linear dodge
    case 17: return a + b - 1;                                              // linear burn
    case 18: return b + 2 * a - 1;                                          // linear light
    case 19: return vividLight(a, b);                                       // vivid light
    case 20: return fmin(fmax(b, 2 * a - 1), 2 * a);                        // pin light
    case 21: return step(0.5f, vividLight(a, b));                           // hard mix
    case 22: return b * b / (1 - a + TINY);                                 // reflect
    case 23: return a * a / (fmax(1 - b, 0.0f) + TINY);                     // glow
    case 24: return 1 - fabs(a - b);                                        // phoenix
    case 25: return b / (a + TINY);                                         // divide
    case 26: return sqrt(a * a * a + b * b * b);                            // cubic
    case 27: return sqrt((a * a + b * b) * 0.5f);                           // euclidean
    case 28: return b - 0.5f * (layerGrey(b) - a);                          // colour expand
    case 29: return b + 0.5f * (layerGrey(b) - a);                          // colour compress
    case 30: return sum(b) * 0.33333f < 0.5f ? 2 * a * b : screen(a, b, 2); // overlay
    case 31: return a + b * (1 - b);                                        // inverse add
    case 32: return mix(a, b, 1 - layerGrey(a));                            // shadows dominate
    case 33: return mix(a, b, 1 - fabs(0.5f - layerGrey(a)) * 2);           // midtones dominate
    case 34: return mix(a, b, layerGrey(a));                                // highlights dominate
    case 35: return mix(a, b, square(square(1 - colourfulness(a))));        // greys dominate
    case 36: return mix(a, b, sqrt(sqrt(colourfulness(a))));                // colours dominate
    case 37: return (Colour)(b.x, a.y, a.z);                                // red channel
    case 38: return (Colour)(a.x, b.y, a.z);                                // green channel
    case 39: return (Colour)(a.x, a.y, b.z);                                // blue channel
    case 40: return (Colour)(a.x, b.y, b.z);                                // no red
    case 41: return (Colour)(b.x, a.y, b.z);                                // no green
    case 42: return (Colour)(b.x, b.y, a.z);                                // no blue
    default: return b;                                                      // normal
    }
}

Colour blendLayer(Colour below, Colour above, int mode, float opacity)
{
    const Colour c = blended(below, above, mode);
    return clamp01(opacity < 1 ? mix(below, c, opacity) : c);
}
