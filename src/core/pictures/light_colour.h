#pragma once

// The colour of light. Every out-pointer may be null.

#include <cstdint>

// By what a black body's light of this temperature multiplies the channels, squared, 0..1.
void MP_calcColorTemperatureGains(float kelvin, float* red, float* green, float* blue);
// The same for the light of a photo; a negative temperature takes it from the photo's mean colour.
void MP_GetWhiteValue(float kelvin, float width, float height, const uint16_t* picture, float* red, float* green,
                      float* blue);
