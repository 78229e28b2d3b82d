// Detail brightens dark pixels more than bright ones, the more so the higher the slider in row 2.
float detailGain(Call call, Colour c, float detail, float macroStrength)
{
    return 1 + detail * mix(macroStrength, 5 / (sqrt(sum(c * c)) + 0.001f), slider(call, 2));
}

// By how much a luminance exceeds those in the window, each difference raised to a power. Similar ones count most.
float detailAgainst(Call call, Window around, float light, float exponent)
{
    float weights = 0, detail = 0;
    FOR_NEIGHBOURS(n, around) {
        const float difference = light - lightAt(call, n.x, n.y), weight = n.weight / (fabs(difference) + 0.001f);
        weights += weight;
        detail += weight * powerWithSign(difference, exponent);
    }
    return weights > 0 ? detail / weights : 0;
}

OPERATOR(Enhance, 5)
{
    const float detail = detailAgainst(call, window(call, p, radius(call, 0, 500)), lightAt(call, p.x, p.y), 0.5f);
    return p.colour * mix(1, detailGain(call, p.colour, detail, 1.3f), slider(call, 1) * curve(call, p.luminance));
}

OPERATOR(ColorEnhance, 5)
{
    float weights = 0, detail = 0;
    Colour colours = 0;
    FOR_NEIGHBOURS(n, window(call, p, radius(call, 0, 500))) {
        const Pixel other = pixelAt(call, n.x, n.y);
        const float difference = p.luminance - other.luminance, weight = n.weight / (fabs(difference) + 0.001f);
        weights += weight;
        detail += weight * powerWithSign(difference, 1 - slider(call, 1) * 0.5f);
        colours += weight * other.colour;
    }
    if (weights == 0)
        return p.colour;
    const Colour around = colours / weights, hue = hueOf(colour(call, 3));
    const float apart = sum(fabs(hue - around / (sqrt(sum(around * around)) + 0.001f))) * 0.333333f;
    return p.colour * mix(1, detailGain(call, p.colour, detail / weights, 1), power(1 - apart, 24));
}

OPERATOR(ArtworkEnhance, 3)
{
    const Window around = windowWith(call, p, radius(call, 0, 500), NARROW_BELL, BY_RADIUS);
    const float difference = similarLight(call, p, around, 0.001f);
    if (isnan(difference))
        return p.colour;
    const float mean = fromChannel((int)round((lightAt(call, p.x, p.y) + difference) * 65535));
    return p.colour * (1 + detailAgainst(call, around, mean, 0.5f - slider(call, 1) * 0.5f + 0.001f));
}

OPERATOR(LocalWhitebalance, 3)
{
    float weights = 0;
    Colour colours = 0;
    FOR_NEIGHBOURS(n, stoppedAtRadius(window(call, p, radius(call, 0, 500)))) {
        const Pixel other = pixelAt(call, n.x, n.y);
        const float weight = n.weight / (fabs(p.luminance - other.luminance) + 0.001f);
        weights += weight;
        colours += weight * other.colour;
    }
    if (weights == 0)
        return p.colour;
    const Colour mean = colours / weights, squares = mean * mean;
    const Colour light = squares * (largest(squares) > 0 ? 1 / largest(squares) : 1);
    const Colour gain = 1 + sum(light) * 0.33333f - light;
    return p.colour * mix(1, gain * gain, slider(call, 1) * 0.45f);
}

OPERATOR(Oilpaint, 2)
{
    const float own = floor(p.luminance * 65535 + 1 / 64.0f);
    int count = 0, darker = 0;
    Colour differences = 0;
    FOR_NEIGHBOURS(n, windowWith(call, p, radius(call, 0, 500), FLAT, BY_RADIUS)) {
        const Colour other = colourAt(call, n.x, n.y);
        ++count;
        darker += 3 * own - sum(other) * 65535 > 0.5f;
        differences += other - p.colour;
    }
    const bool isEven = darker >= count * 3 / 4 || darker <= count / 4;
    return isEven && count > 0 ? p.colour + differences / (float)count : p.colour;
}
