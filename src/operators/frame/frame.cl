// The frame of every kernel. A kernel is the twin of an operator: the same controls, the same pixel rule, the same
// picture. Whoever changes one changes the other.
//
//   OPERATOR(Negative, 1)   // the row of its shapes; -1: neither shapes nor blend mode
//   {
//       return 1 - p.colour;
//   }
//
// Coordinates and sizes are those of the whole picture; only loading and storing know of stripes.

typedef struct
{
    __global const ushort* source;
    __global const Params* params;
    int width, height;
} Call;

typedef struct
{
    Colour colour;
    float luminance;
    int x, y;
} Pixel;

// ---- Controls, by their row

float slider(Call call, int row) { return call.params->p[row][0]; }
float signedSlider(Call call, int row) { return 2 * slider(call, row) - 1; }
Colour colour(Call call, int row) { return vload3(0, call.params->p[row] + 2); }
float2 position(Call call, int row) { return vload2(0, call.params->p[row]); }

// One value for each channel, from three rows.
Colour sliders(Call call, int red, int green, int blue)
{
    return (Colour)(slider(call, red), slider(call, green), slider(call, blue));
}

// The curve that the operator's record names.
float curve(Call call, float x) { return recordedSpline(call.params, cut(x)); }

// What a pixel of this luminance is multiplied with to reach another. Black stays black.
float gainTo(float target, float luminance) { return toChannel(luminance) > 0 ? target / cut(luminance) : 0; }

// The gain that brings luminances down to steps of this width.
float stepGain(float width, float luminance)
{
    const float x = cut(luminance);
    return x > 0 ? (x - fmod(x, width)) / x * 0.99f + 0.005f : 0;
}

int scaledRadius(Call call, float atFullSize)
{
    const float pixels = atFullSize * call.params->previewscalingfactor * call.params->unit_kernel_multiplier;
    return pixels >= 1 ? (int)fmin(pixels, 32767.0f) : 0;
}
int radius(Call call, int row, float most) { return scaledRadius(call, slider(call, row) * most); }

// ---- The picture

bool isPanorama(Call call) { return call.params->panoramamode == 1; }
float2 sizeOf(Call call) { return (float2)(call.width, call.height); }
float2 placeOf(Pixel p) { return (float2)(p.x, p.y); }
int wrapped(int i, int size) { return (i % size + size) % size; }

Colour channelShares(Call call) { return (Colour)(call.params->lumr, call.params->lumg, call.params->lumb); }
float luminanceOf(Call call, Colour c) { return sum(c * channelShares(call)); }

// In whole numbers, with weights in units of 1 / one.
int wholeLuminance(Call call, Channels c, int one)
{
    const int3 weighed = c * max(convert_int3(channelShares(call) * (float)one), (int3)(0));
    return min((weighed.x + weighed.y + weighed.z) >> 14, 65535);
}

size_t indexOf(Call call, int x, int y) { return (size_t)(y - call.params->y_offset) * call.width + x; }
Channels channelsAt(Call call, int x, int y) { return convert_int3(vload3(indexOf(call, x, y), call.source)); }
Colour colourAt(Call call, int x, int y) { return fromChannels(channelsAt(call, x, y)); }
float lightAt(Call call, int x, int y) { return fromChannel(wholeLuminance(call, channelsAt(call, x, y), 16384)); }

Pixel pixelAt(Call call, int x, int y)
{
    const Colour c = colourAt(call, x, y);
    const Pixel p = {c, luminanceOf(call, c), x, y};
    return p;
}

// ---- From a rule to a kernel

// The effect over the picture, by the blend mode and opacity that stand one row before the shapes.
Colour laidOver(Call call, int shapesRow, Colour below, Colour effect, float mask)
{
    if (shapesRow < 0)
        return effect;
    const float2 layer = position(call, shapesRow - 1);
    const Colour c = blendLayer(below, effect, convert_int_sat(layer.x), layer.y * 0.01f);
    return mask < 1 ? mix(below, c, mask) : c;
}

#define KERNEL(Name)                                                                                               \
    __kernel void MP_calcPixel##Name(int width, int rows, __global const ushort* source, __global ushort* result,  \
                                     __global const Params* params)

#define OPERATOR(Name, shapesRow)                                                                                  \
    Colour rule##Name(Call call, Pixel p);                                                                         \
    KERNEL(Name)                                                                                                   \
    {                                                                                                              \
        const Call call = {source, params, width, params->height};                                                 \
        const Pixel p = pixelAt(call, get_global_id(0), get_global_id(1) + params->y_offset);                      \
        const float mask = shapesRow < 0 ? 1 : geometryMask(params, shapesRow, p.x, p.y);                          \
        const Colour c = mask > 0 ? laidOver(call, shapesRow, p.colour, rule##Name(call, p), mask) : p.colour;     \
        vstore3(convert_ushort3(toChannels(c)), indexOf(call, p.x, p.y), result);                                  \
    }                                                                                                              \
    Colour rule##Name(Call call, Pixel p)
