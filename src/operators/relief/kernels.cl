// The position in a row moves the lamp by `reach` from one side to the other, at this height above the picture.
float3 lampAt(Call call, int row, float reach, float height)
{
    return (float3)((position(call, row) - 0.5f) * reach, height);
}

float facing(float3 lamp, float3 normal) { return fabs(dot(normalize(lamp), normalize(normal))); }

// What a slope does to the brightness of a pixel. The gloss is in row 1.
float shading(Call call, float3 lamp, float2 slope)
{
    const float gloss = slider(call, 1) * 2 + 0.001f;
    return power(facing(lamp, (float3)(slope, 1)), gloss) * (gloss * 0.5f + 1);
}

float crispShading(Call call, Pixel p)
{
    return shading(call, lampAt(call, 2, 1, 0.1f), 10 * slopeAt(call, p, radius(call, 0, 50), false));
}

OPERATOR(LightTuner, 4)
{
    return p.colour * shading(call, lampAt(call, 2, 0.5f, 0.1f), slopeAt(call, p, radius(call, 0, 50), true));
}

OPERATOR(WaxPaint, 4)
{
    return p.colour * crispShading(call, p);
}

OPERATOR(Plastics, 4)
{
    return fmax(p.colour, crispShading(call, p));
}

OPERATOR(AddReflector, 3)
{
    const float gloss = 8.001f;
    const float3 lamp = lampAt(call, 0, 0.5f, 0.15f);
    const float2 slope = slopeAt(call, p, scaledRadius(call, 50), true);
    const float shine = pow(facing(lamp, (float3)(slope, 0.125f)), gloss) * (gloss * 0.5f + 1);
    const Colour card = colour(call, 1) / (largest(colour(call, 1)) + 0.001f);
    return p.colour + card * (p.luminance * 0.95f * shine * length(lamp));
}
