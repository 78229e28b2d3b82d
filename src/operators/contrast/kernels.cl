// How far a value is pushed away from the mean around it, by its difference to it.
float contrastPush(float d) { return powerWithSign(d, 1 + 4 * cut(fabs(d))); }

OPERATOR(LocalContrast, 4)
{
    const float d = -similarLight(call, p, window(call, p, radius(call, 0, 500)), 0.01f);
    if (isnan(d))
        return p.colour;
    const float light = p.luminance + contrastPush(d) * ((slider(call, 1) - 0.25f) * 5);
    return mix(p.colour, clamp01(p.colour * (light / (p.luminance + 0.001f))), curve(call, p.luminance));
}

OPERATOR(LocalContour, 4)
{
    const float d = similarLight(call, p, window(call, p, radius(call, 0, 500)), 0.01f);
    if (isnan(d))
        return p.colour;
    const Colour c = p.colour + p.colour * p.colour * ((slider(call, 1) - 0.5f) * 3 * 20 * fabs(d));
    return mix(p.colour, clamp01(c), curve(call, p.luminance));
}

OPERATOR(ColorContrast, 4)
{
    const SimilarMean mean = similarMean(call, p, window(call, p, radius(call, 0, 500)), 0.01f);
    if (mean.isEmpty)
        return p.colour;
    const float strength = (slider(call, 1) - 0.25f) * 8;
    const Colour d = mean.difference, push = (Colour)(contrastPush(d.x), contrastPush(d.y), contrastPush(d.z));
    const Colour light = mix(p.luminance, p.colour + d, strength / 7) - push * strength;
    return mix(p.colour, clamp01(p.colour * light / (p.luminance + 0.001f)), curve(call, p.luminance));
}

OPERATOR(VeilingGlare, 4)
{
    const SimilarMean mean = similarMean(call, p, window(call, p, radius(call, 0, 500)), 0.01f);
    const float strength = slider(call, 1);
    const Colour pushed = p.colour - powersWithSign(mean.difference, 1 - strength / 2) * strength;
    return mix(p.colour, clamp01(pushed), curve(call, p.luminance));
}

OPERATOR(BalanceChroma, 4)
{
    const float strength = slider(call, 0) * 0.1f, share = fmin(15 * p.luminance, 1.0f);
    const int steps = clamp(convert_int_sat(slider(call, 1) * 19 + 0.1f), 0, 19) + 1;
    Colour c = p.colour;
    for (int i = 0; i < steps; ++i) {
        const float luminance = luminanceOf(call, c);
        const Colour squares = c * c + 0.001f;
        const Colour paler =
            fmax(c - squares * (strength * sqrt(fmax(1 - luminance, 0.0f) / sum(squares * squares))), 0.001f);
        c = clamp01(mix(c, paler * (luminance / luminanceOf(call, paler)), share));
    }
    return mix(p.colour, clamp01(vivid((0.125f + 1.5f * strength * steps / 20) * 10, c)), curve(call, p.luminance));
}

OPERATOR(ImageBloom, 5)
{
    float count = 0, total = 0;
    FOR_NEIGHBOURS(n, windowWith(call, p, radius(call, 0, 500), FLAT, BY_RADIUS)) {
        count += 1;
        total += lightAt(call, n.x, n.y);
    }
    if (count == 0)
        return p.colour;
    const float around = total / count;
    const Colour lamp = lightColour(slider(call, 2)), tint = 1 + sum(lamp) * 0.33333f - lamp;
    const Colour light = tint * mix(around, p.colour * (around / (p.luminance + 0.001f)), sqrt(p.luminance));
    return clamp01(mix(p.colour, light * light * 1.7f, slider(call, 1) * 0.5f * curve(call, p.luminance)));
}
