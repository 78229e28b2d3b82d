// ---- Nine pixels

OPERATOR(DeNoiseAverage, 3)
{
    const Channels own = toChannels(p.colour);
    const int centre = wholeLuminance(call, own, 16383);
    Channels differences = 0;
    float different = 0;
    for (int i = 0; i < 9; ++i) {
        const Channels c = oneOfNine(call, p, i);
        differences += c - own;
        different += pow(fromChannel(abs(wholeLuminance(call, c, 16383) - centre)), slider(call, 0) + 0.005f);
    }
    return p.colour + fromChannels(differences) * ((1 - different / 9) * curve(call, p.luminance) / 9);
}

// At the picture's edge rows repeat and columns are left out; in a panorama rows are left out.
OPERATOR(SubDeNoiseAverage, -1)
{
    const float intensity = slider(call, 0), scale = slider(call, 1);
    Channels total = 0;
    float n = 0;
    for (int i = 0; i < 9; ++i) {
        const int x = p.x + i % 3 - 1, y = p.y + i / 3 - 1;
        if (isPanorama(call) ? y >= 0 && y < call.height : x >= 0 && x < call.width) {
            total += oneOfNine(call, p, i);
            ++n;
        }
    }
    const Colour around = fromChannels(total);
    const float difference = fabs(p.luminance - mix(p.luminance, luminanceOf(call, around) / n, scale) / n);
    return p.colour + (around - p.colour * n) * (intensity * scale / n * (1 - difference / n));
}

OPERATOR(DeNoiseMinMax, 3)
{
    const float strength = pow(slider(call, 0), 0.25f) * 0.99f, edges = (1 + (1 - pown(strength, 4)) * 10) / 65535;
    const Nine nine = nineLuminances(call, p);
    const float even = 1 - fmin((nine.highest - nine.lowest) * edges, 1.0f);
    const float gain = nine.centre >= 1 ? nine.mean / nine.centre - 1 : 0;
    return p.colour + p.colour * (gain * even * pow(strength, 0.25f) * curve(call, p.luminance));
}

OPERATOR(DeNoiseMedian, 3)
{
    return mix(p.colour, fromChannels(medianOfNine(call, p)), slider(call, 0) * curve(call, p.luminance));
}

// ---- Calm areas

Colour atLuminance(Call call, Colour c, float luminance)
{
    return clamp01(c * (luminance / fmax(luminanceOf(call, c), 1e-6f)));
}

OPERATOR(ColorClouds, 4)
{
    const SimilarMean mean = similarMean(call, p, window(call, p, radius(call, 0, 500)), 0.01f);
    const float kept = power(32 * mean.kept, 0.05f + 1.95f * slider(call, 1));
    const Colour mixed = p.colour + mean.difference * (1 - kept * kept);
    return mix(p.colour, atLuminance(call, mixed, p.luminance), curve(call, p.luminance));
}

OPERATOR(DeNoiseBanding, 4)
{
    const SimilarMean mean = similarMean(call, p, window(call, p, radius(call, 0, 500)), 0.01f);
    const float kept = power(32 * mean.kept, 0.05f + 1.45f * slider(call, 1));
    return p.colour + mean.difference * ((1 - kept) * curve(call, p.luminance));
}

OPERATOR(DeNoiseColor, 4)
{
    const Window sparse = windowWith(call, p, radius(call, 0, 50 / 3.0f), BELL, EVERY_FOURTH);
    const SimilarMean mean = similarMean(call, p, sparse, 0.001f);
    const Colour around = atLuminance(call, p.colour + mean.difference, p.luminance);
    return mix(p.colour, around, slider(call, 1) * curve(call, p.luminance));
}

OPERATOR(DeNoiseFlatten, 4)
{
    const float centre = lightAt(call, p.x, p.y);
    float count = 0, differences = 0, deviations = 0;
    FOR_NEIGHBOURS(n, windowWith(call, p, radius(call, 0, 50), FLAT, BY_RADIUS)) {
        const float difference = lightAt(call, n.x, n.y) - centre;
        count += 1;
        differences += difference;
        deviations += fabs(difference);
    }
    if (count == 0)
        return p.colour;
    const float kept = power(16 * deviations / count, 0.01f + 1.49f * slider(call, 1));
    const float gain = differences / count / fmax(p.luminance, 1e-6f) * (1 - kept);
    return mix(p.colour, clamp01(p.colour + p.colour * gain), curve(call, p.luminance));
}

OPERATOR(DeNoiseVariance, 4)
{
    const Window around = windowWith(call, p, radius(call, 0, 50), BELL, EVERY_PIXEL);
    const SimilarMean mean = similarMeanKeeping(call, p, around, 0.05f, slider(call, 1) * 0.999f + 0.001f);
    return p.colour + mean.difference * ((1 - mean.kept) * curve(call, p.luminance));
}

// ---- Look-alikes

OPERATOR(DeNoiseHD, 4)
{
    return movedToLookAlikes(call, p, patchSearch(call, true), 1);
}

OPERATOR(DeNoiseLumHD, 4)
{
    return movedToLookAlikes(call, p, patchSearch(call, false), 1);
}

OPERATOR(DeNoiseLumIterHD, 5)
{
    PatchSearch search = patchSearch(call, false);
    search.patchRadius = 1;
    return movedToLookAlikes(call, p, search, 1);
}

OPERATOR(DeNoiseLumUHD, 4)
{
    return movedToLookAlikes(call, p, farPatchSearch(call), 1);
}
