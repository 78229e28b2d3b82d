OPERATOR(ColorBalance, 4)
{
    const Colour own = gammaExponents(sliders(call, 0, 1, 2)), bend = fabs(1 - own);
    const Colour exponents = clamp(own - (bend.yxx - bend.zzy) / 2, 0.0f, 4.0f);
    return p.colour > 0 ? powers(p.colour, exponents) : p.colour;
}

OPERATOR(ColorIntensity, 3)
{
    const Colour c = p.colour * 0.999f + 0.001f;
    const Colour changed = clamp01(vivid(vividnessExponent(slider(call, 0)), c));
    return mix(c, changed, curve(call, p.luminance * 0.999f + 0.001f));
}

Colour turnedToTone(Call call, Pixel p, Colour from)
{
    const Colour both = from + colour(call, 1);
    const Colour hue = sum(both * both) > 0 ? direction(both) : (Colour)(0.57735f);
    return mix(p.colour, hue * (luminanceOf(call, from) / (luminanceOf(call, hue) + 0.001f)), slider(call, 0));
}

OPERATOR(ColorMix, 3)
{
    return turnedToTone(call, p, turnedToTone(call, p, p.colour));
}

OPERATOR(UnderWater, 2)
{
    const float depth = p.y * (0.2f / call.height) + slider(call, 0);
    return p.colour * (1 - clamp01(1.5f * (depth - (Colour)(0, 0.25f, 0.5f))));
}

OPERATOR(ColorSolarize, 2)
{
    const float height = (5 * slider(call, 0) + 0.999f) * p.luminance, wave = height - 2 * floor(height / 2);
    return p.colour * (height > 0 ? (wave > 1 ? 2 - wave : wave) / largest(p.colour) : 1);
}

OPERATOR(RedEyes, 2)
{
    const float threshold = 5 * (1 - slider(call, 0)), mean = (p.colour.y + p.colour.z) / 2;
    const float redness = p.colour.x / fmax(mean, 0.001f / 65535);
    return (Colour)(mix(p.colour.x, mean, limit01((redness - threshold) * 0.75f)), p.colour.yz);
}

OPERATOR(ColorTint, 3)
{
    return mix(p.colour, 1, slider(call, 0) * curve(call, p.luminance));
}

// The matrix in a row of the record, in whole numbers with 10 bits after the point, times a colour.
int3 matrixTimes(Call call, int row, int3 c)
{
    int products[3];
    for (int i = 0; i < 3; ++i) {
        const int3 terms = convert_int3(vload3(i, call.params->p[row]) * 1024) * c;
        products[i] = terms.x + terms.y + terms.z;
    }
    return vload3(0, products);
}

OPERATOR(ColorSpaceConversion, -1)
{
    const int3 xyz = matrixTimes(call, 3, toChannels(p.colour)) >> 8;
    return fromChannels(matrixTimes(call, 4, xyz) >> 12);
}

OPERATOR(ColorTemperature, 3)
{
    const Colour light = lightColour(slider(call, 0));
    const int3 factor = (int)(sum(light) / 3 * 16384) + 16384 - convert_int3(light * 16384);
    const Channels own = toChannels(p.colour), corrected = clamp((own * factor) >> 14, 0, 65535);
    return mix(p.colour, fromChannels(corrected), curve(call, fromChannel(wholeLuminance(call, own, 16384))));
}

OPERATOR(Greyscale, 7)
{
    const Hsv c = hsvOf(p.colour);
    float brightness = 0;
    for (int hue = 0; hue < 6; ++hue)
        brightness += 2 * slider(call, hue) * fmax(1 - hueDistance(c.hue, hue), 0.0f);
    return sum(p.colour) * 0.3333f * mix(1, brightness, c.saturation);
}

OPERATOR(Whitebalance, 2)
{
    const Colour white = colour(call, 0);
    const float grey = sum(white) / 3;
    return grey > 0 ? p.colour * (grey / fmax(white, grey / 4)) : p.colour;
}

OPERATOR(BleachBypass, 4)
{
    const float dark = pow(0.2f, slider(call, 0) + 1), dim = pow(0.4f, slider(call, 0) + 1);
    const float contrast[12] = {0, 0, 0.2f, dark, 0.4f, dim, 0.6f, 1 - dim, 0.8f, 1 - dark, 1, 1};
    const Colour c = clamp01(p.colour * gainTo(splineThrough(contrast, cut(p.luminance)), p.luminance));
    return mix(p.colour, mix(c, luminanceOf(call, c), slider(call, 1)), curve(call, p.luminance));
}
