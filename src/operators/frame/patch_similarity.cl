// The look-alikes of a pixel, as in patch_similarity.cpp: pixels nearby whose patches are like its own.

typedef struct
{
    bool byChannel;                // each channel has look-alikes of its own; else the luminance is compared
    int patchRadius, searchRadius; // both are diamonds
    float width;
} PatchSearch;

PatchSearch patchSearch(Call call, bool byChannel)
{
    const int quality = clamp(convert_int_sat(slider(call, 1) * 9 + 0.1f), 0, 9);
    const float size = limit01(call.params->previewscalingfactor), strength = square(slider(call, 0)) * size;
    const PatchSearch search = {byChannel, quality < 2 ? 1 : 2, quality + 1,
                                0.000001f + (byChannel ? 0.27f : 0.09f) * strength * (1 - sqrt(1 - size))};
    return search;
}

PatchSearch farPatchSearch(Call call)
{
    PatchSearch search = patchSearch(call, false);
    search.patchRadius = 2;
    search.searchRadius += 10;
    return search;
}

Colour comparedAt(Call call, PatchSearch search, int2 at)
{
    const Colour c = colourAt(call, at.x, at.y);
    return search.byChannel ? c : (Colour)(luminanceOf(call, c));
}

// e^-squared, by the squared distance from the centre of the patch
float patchWeight(int squared)
{
    return squared == 0 ? 1 : squared == 1 ? 0.36787944f : squared == 2 ? 0.13533528f : 0.01831564f;
}

// How much a candidate counts. The patches reach from `first` to `last` around both.
Colour similarity(Call call, PatchSearch search, int2 own, int2 candidate, int2 first, int2 last)
{
    Colour squares = 0;
    float weights = 0;
    for (int dy = first.y; dy <= last.y; ++dy) {
        const int columns = search.patchRadius - (int)abs(dy);
        for (int dx = max(first.x, -columns); dx <= min(last.x, columns); ++dx) {
            const int2 d = (int2)(dx, dy);
            const float weight = patchWeight(dx * dx + dy * dy);
            const Colour difference = comparedAt(call, search, candidate + d) - comparedAt(call, search, own + d);
            squares += weight * difference * difference;
            weights += weight;
        }
    }
    const Colour apart = floor(squares * 65535 / weights) / (65535 * search.width);
    return exp(-apart * apart);
}

// Toward the mean of the look-alikes by `amount` and the curve; below 0 away from it. The picture's edge cuts the
// patch, and only those are candidates around which the same patch lies in the picture.
Colour movedToLookAlikes(Call call, Pixel p, PatchSearch search, float amount)
{
    const int2 own = (int2)(p.x, p.y), beyond = (int2)(call.width, call.height) - 1 - own;
    const int2 patch = search.patchRadius, first = max(-own, -patch), last = min(beyond, patch);
    const int2 from = -own - first, to = beyond - last;
    Colour differences = 0, weights = 1;
    for (int dy = max(-search.searchRadius, from.y); dy <= min(search.searchRadius, to.y); ++dy) {
        const int columns = search.searchRadius - (int)abs(dy);
        for (int dx = max(-columns, from.x); dx <= min(columns, to.x); ++dx) {
            if (dx == 0 && dy == 0)
                continue;
            const Colour weight = similarity(call, search, own, own + (int2)(dx, dy), first, last);
            differences += weight * (colourAt(call, p.x + dx, p.y + dy) - p.colour);
            weights += weight;
        }
    }
    return p.colour + amount * curve(call, p.luminance) * (differences / weights);
}
