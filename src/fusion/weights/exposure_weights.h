#pragma once

// What the weight operators of an exposure series have in common.

#include "fusion/weights/weight_map.h"

#include <cmath>

struct ExposureControls
{
    float photo;     // weight of the whole photo
    float preferred; // brightness, 0..1
    float exponent;  // follows the photo's exposure
    float contrast;  // exponent of differences

    explicit ExposureControls(const OperatorCall& call)
        : photo(photoWeight(call)), preferred(call.slider(3)), exponent(call.slider(5)),
          contrast((1 - call.slider(1)) * 1.99f + 0.001f)
    {
    }
};

// 1 at the preferred brightness, less away from it.
inline float preference(float preferred, float brightness)
{
    return 1 - std::abs(preferred - brightness);
}

// For tables: x to a power, cut down to a whole channel value.
inline constexpr auto toneOf = [](float x, float exponent) {
    return std::floor(std::pow(x, exponent) * 65535) / 65535;
};
