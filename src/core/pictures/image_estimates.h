#pragma once

// Cheap measures by which the automatic settings and the import judge a photo. 0 without a picture or for one of a
// few pixels. Each prints a line with its time, except while a slider is animated.

#include <cstdint>

float MP_estimateDeNoise(int width, int height, const uint16_t* picture,
                         int step);                                     // noise; looks at every step-th pixel
float MP_estimateColor(int width, int height, const uint16_t* picture); // colourfulness
float MP_estimateGamma(int width, int height, const uint16_t* picture); // mean brightness 0..1
float MP_estimateSharpen(int width, int height, int step, const uint16_t* picture); // sharpness
float MP_estimateContrast(int width, int height, const uint16_t* picture);          // contrast of fine structures
