// The mean that keeps detail in proportion to the contrast around a pixel.
SimilarMean smoothMean(Call call, Pixel p)
{
    const float keepExponent = (slider(call, 1) * 0.999f + 0.001f) * 2;
    return similarMeanKeeping(call, p, window(call, p, radius(call, 0, 500)), 0.05f, keepExponent);
}

OPERATOR(ImageSmooth, 4)
{
    const SimilarMean mean = smoothMean(call, p);
    return p.colour + mean.difference * ((1 - mean.kept) * curve(call, p.luminance));
}

OPERATOR(ChannelSmooth, 5)
{
    const SimilarMean mean = similarMean(call, p, window(call, p, radius(call, 0, 500)), 0.05f);
    return p.colour + mean.difference * sliders(call, 1, 2, 3);
}

Colour smoothedHue(Call call, Pixel p)
{
    const SimilarMean mean = smoothMean(call, p);
    const Colour around = clamp01(p.colour + mean.difference) + 1e-8f;
    const float apart = sum(fabs(direction(around) - hueOf(colour(call, 2)))) / 3;
    return p.colour + mean.difference * ((1 - mean.kept) * power(1 - apart, 24));
}

OPERATOR(SkySmooth, 4)
{
    return smoothedHue(call, p);
}

OPERATOR(ColorSmooth, 4)
{
    return smoothedHue(call, p);
}

OPERATOR(ChromaticAberration, 3)
{
    float weights = 0, differences = 0;
    FOR_NEIGHBOURS(n, windowWith(call, p, radius(call, 0, 30), FLAT, EVERY_PIXEL)) {
        const Pixel other = pixelAt(call, n.x, n.y);
        const float weight = 1 / (fabs(other.luminance - p.luminance) + 0.05f);
        weights += weight;
        differences += weight * sum(fabs(other.colour - p.colour));
    }
    if (weights == 0)
        return p.colour;
    return mix(p.colour, p.luminance, limit01((differences / weights * 0.3333f - 0.02f) * (slider(call, 1) * 20)));
}
