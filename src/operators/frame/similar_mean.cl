// The mean around a pixel in which neighbours of similar luminance count most, as in similar_mean.h. The smaller
// the softness, the less do the others count. Without neighbours all is 0.

typedef struct
{
    Colour difference; // to the pixel in the centre
    float kept;        // the mean of the luminances' differences, each raised to a power
    bool isEmpty;
} SimilarMean;

SimilarMean similarMeanKeeping(Call call, Pixel p, Window around, float softness, float keepExponent)
{
    float weights = 0, kept = 0;
    Colour differences = 0;
    FOR_NEIGHBOURS(n, around) {
        const Pixel other = pixelAt(call, n.x, n.y);
        const float difference = fabs(other.luminance - p.luminance), weight = n.weight / (difference + softness);
        weights += weight;
        kept += weight * (keepExponent == 1 ? difference : power(difference, keepExponent));
        differences += weight * (other.colour - p.colour);
    }
    const bool isEmpty = weights == 0;
    const SimilarMean mean = {isEmpty ? differences : differences / weights, isEmpty ? 0 : kept / weights, isEmpty};
    return mean;
}

// With the differences as they are
SimilarMean similarMean(Call call, Pixel p, Window around, float softness)
{
    return similarMeanKeeping(call, p, around, softness, 1);
}

// The same for the luminance alone: the mean's difference to the pixel. Not a number without neighbours.
float similarLight(Call call, Pixel p, Window around, float softness)
{
    const float centre = lightAt(call, p.x, p.y);
    float weights = 0, differences = 0;
    FOR_NEIGHBOURS(n, around) {
        const float difference = lightAt(call, n.x, n.y) - centre;
        const float weight = n.weight / (fabs(difference) + softness);
        weights += weight;
        differences += weight * difference;
    }
    return weights > 0 ? differences / weights : NAN;
}
