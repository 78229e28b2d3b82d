#pragma once

// The mean around a pixel in which neighbours of similar luminance count most, so that edges stay.
//
//   call.perPixel(window, call.tonePlane(), addSimilar(0.05f, keep), [=](Pixel p, SimilarMean mean) { ... });

#include "operators/frame/operator_call.h"

struct SimilarMean
{
    float weight;
    float keptSum;
    Colour differenceSum; // to the pixel in the centre: an even area stays exactly as it is

    Colour difference() const { return differenceSum / weight; }
    float kept() const { return keptSum / weight; } // the mean of keep(difference of the luminances)
};

// The smaller the softness, the less do neighbours of other luminance count.
template <typename Keep> auto addSimilar(float softness, const Keep& keep)
{
    return [=](SimilarMean& mean, const Tone& centre, const Tone& neighbour, Offset at) {
        const float difference = std::abs(neighbour.luminance - centre.luminance);
        const float weight = at.weight / (difference + softness);
        mean.weight += weight;
        mean.keptSum += weight * keep(difference);
        mean.differenceSum += weight * (neighbour.colour - centre.colour);
    };
}
inline auto addSimilar(float softness)
{
    return addSimilar(softness, [](float) { return 0.0f; });
}

// The same for the luminance alone
struct SimilarLight
{
    float weight, differenceSum;

    float difference() const { return differenceSum / weight; } // of the mean to the pixel in the centre
};
inline auto addSimilarLight(float softness)
{
    return [=](SimilarLight& mean, float centre, float neighbour, Offset at) {
        const float difference = neighbour - centre, weight = at.weight / (std::abs(difference) + softness);
        mean.weight += weight;
        mean.differenceSum += weight * difference;
    };
}
