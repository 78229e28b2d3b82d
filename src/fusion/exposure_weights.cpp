// Weights of an exposure series that look at each pixel alone.

#include "fusion/weight_map.h"

// The same weight for every pixel: the mean of the photos.
OPERATOR(HDRaverage)
{
    const uint16_t weight = toWeight(call.slider(2));
    return weighRows(call, [&](int, uint16_t* weights) { std::fill_n(weights, call.width, weight); });
}
