// ---- Toning

OPERATOR(Negative, 1)
{
    return 1 - p.colour;
}

OPERATOR(Sepia, 3)
{
    const Colour tone = colour(call, 1), tint = tone - sum(tone) / 3 + 1;
    return mix(p.colour, tint * p.luminance, curve(call, p.luminance));
}

OPERATOR(GammaColor, 4)
{
    return powers(p.colour, gammaExponents(sliders(call, 0, 1, 2)));
}

Colour logistic(Colour t) { return 1 / (1 + exp(-t)); }

OPERATOR(SigmoidColor, 7)
{
    const Colour bent = powers(p.colour, 1.5f - sliders(call, 0, 2, 4)), strength = 3 * sliders(call, 1, 3, 5) + 1;
    const Colour lowest = logistic(-strength);
    return (logistic(strength * (2 * bent - 1)) - lowest) / (logistic(strength) - lowest);
}

// ---- One hue keeps its colour, or loses it

float distanceFromKey(Call call, Pixel p)
{
    return sum(fabs(hueOf(colour(call, 1)) - hueOf(p.colour))) * 0.333333f;
}

Colour keptColour(Call call, Pixel p, float share)
{
    const float grey = curve(call, p.luminance);
    return mix(grey, clamp01(vivid(3, p.colour)), share);
}

OPERATOR(SinCity, 3)
{
    return keptColour(call, p, pown(1 - distanceFromKey(call, p), 8));
}

OPERATOR(InvSinCity, 3)
{
    return keptColour(call, p, 1 - pown(1 - fmax(distanceFromKey(call, p) * 1.2f - 0.2f, 0.0f), 4));
}

// ---- Hue, saturation and brightness of all colours

float hueTurn(Call call, int row) { return (slider(call, row) - 0.5f) * 6; }

Colour shifted(Colour before, float hue, float saturation, float value)
{
    const Hsv c = hsvOf(before);
    return fromHsv(wrapHue(c.hue + hue), changedSaturation(c.saturation, c.saturation + saturation),
                   limit01(c.value + value));
}

OPERATOR(HSL, 5)
{
    const Colour c = shifted(p.colour, hueTurn(call, 0), signedSlider(call, 1), signedSlider(call, 2));
    return mix(p.colour, c, curve(call, p.luminance));
}

OPERATOR(Psycho, 5)
{
    const float hue = hueTurn(call, 0) + (p.luminance - 0.5f) * (slider(call, 2) * 10 * 6);
    return mix(p.colour, shifted(p.colour, hue, signedSlider(call, 1), 0), curve(call, p.luminance));
}

OPERATOR(Popart, 6)
{
    const int copies = clamp(convert_int_sat(slider(call, 0) * 9.01f + 1), 1, 10);
    const int x = p.x * copies, y = p.y * copies, copy = x / call.width + copies * (y / call.height);
    const float apart = (slider(call, 3) * 10 + 1) * 0.8f * 6 / (copies * copies);
    const Pixel shown = pixelAt(call, x % call.width, y % call.height);
    const Colour c = shifted(shown.colour, hueTurn(call, 1) - 0.4f * 6 + copy * apart, signedSlider(call, 2), 0);
    return clamp01(c * stepGain(stepWidth(slider(call, 4), 0.5f), shown.luminance));
}

// ---- Eight families of colours

// The tone of each, and how fast the weight of other colours falls.
__constant float4 colourFamilies[8] = {
    (float4)(1, 0.01f, 0.01f, 4), // red
    (float4)(1, 0.5f, 0.01f, 12), // orange
    (float4)(1, 1, 0.01f, 12),    // yellow
    (float4)(0.01f, 1, 0.01f, 3), // green
    (float4)(0.01f, 1, 1, 7),     // sky blue
    (float4)(0.01f, 0.01f, 1, 2), // blue
    (float4)(1, 0.01f, 1, 12),    // purple
    (float4)(1, 0.05f, 0.5f, 12), // magenta
};

float paletteChange(Call call, Colour c)
{
    const Colour hue = hueOf(c);
    float total = 0;
    for (int k = 0; k < 8; ++k) {
        const float4 family = colourFamilies[k];
        total += signedSlider(call, k) * pown(1 - 0.3333f * sum(fabs(hue - direction(family.xyz))), (int)family.w);
    }
    return total;
}

float saturatedBy(Hsv c, float amount)
{
    return changedSaturation(c.saturation, c.saturation + amount * sqrt(c.saturation));
}

OPERATOR(ColorPalette, 9)
{
    const Hsv c = hsvOf(p.colour);
    return fromHsv(c.hue, saturatedBy(c, paletteChange(call, p.colour)), c.value);
}

OPERATOR(ColorSpectrum, 9)
{
    const Hsv c = hsvOf(p.colour);
    const float amount = paletteChange(call, p.colour);
    return fromHsv(c.hue, saturatedBy(c, amount), clamp(c.value - 0.5f * amount, 0.001f, 1.0f));
}

// ---- Six sectors of the circle

// 1 at one of the six hues, 0 halfway between two.
float nearness(float hue) { return fmax(1 - 2 * fabs(hue - floor(hue + 0.5f)), 0.0f); }

OPERATOR(HueExpose, 7)
{
    const Hsv c = hsvOf(p.colour * p.colour);
    const int sector = nearestHue(c.hue);
    const float amount = sector < 0 ? 0 : signedSlider(call, sector) * c.saturation * sqrt(nearness(c.hue));
    return clamp01(p.colour * ((1 + amount) * p.luminance / (p.luminance + 0.001f)));
}

// Some hues reach further towards their neighbours than others.
__constant float sectorExponents[6] = {1, 1, 0.8f, 0.6f, 0.5f, 0.6f};

OPERATOR(HueShift, 7)
{
    const Hsv c = hsvOf(p.colour * p.colour);
    const int sector = nearestHue(c.hue);
    if (sector < 0)
        return p.colour;
    const float saturation = changedSaturation(c.saturation, c.saturation);
    const Colour moved = fromHsv(wrapHue(c.hue + hueTurn(call, sector)), saturation, c.value);
    return mix(p.colour, sqrt(moved), power(nearness(c.hue), sectorExponents[sector]) * power(saturation, 0.1f));
}

// ---- The Mandelbrot set. Floats draw its very border otherwise than the processor's doubles.

int stepsToEscape(float2 c, int most)
{
    float2 z = 0, seen = 1;
    for (int i = 0, sinceSeen = 0, patience = 1; i < most; ++i) {
        if (z.x * z.x + z.y * z.y >= 4)
            return i;
        z = (float2)(z.x * z.x - z.y * z.y, 2 * z.x * z.y) + c;
        if (all(z == seen))
            break;
        if (++sinceSeen == patience) {
            sinceSeen = 0;
            ++patience;
            seen = z;
        }
    }
    return most;
}

OPERATOR(Mandelbrot, 6)
{
    const int most = clamp(convert_int_sat(9984 * slider(call, 0) + 16), 16, 10000);
    const float2 extent = (float2)(3.3f, 2.6f), shown = extent / fmax((9900 * slider(call, 1) + 100) / 100, 1.0f);
    float2 c = extent * position(call, 3) - (float2)(2.3f, 1.3f) + (placeOf(p) / sizeOf(call) - 0.5f) * shown;
    if (fabs(c.y) < shown.y / call.height / 2)
        c.y = 0;
    const int steps = stepsToEscape(c, most);
    const Colour tone = colour(call, 4) + 0.001f;
    return tone / largest(tone) * (steps < most ? fabs(1 - fmod(steps / 256.0f + 2 * slider(call, 2), 2.0f)) : 0);
}
