#pragma once

// How much red, green and blue count in the luminance of a pixel.

#include <cstdint>

struct LuminanceWeights
{
    float red = 0.3333f, green = 0.3334f, blue = 0.3333f;
    bool operator==(const LuminanceWeights&) const = default;
};

// The weights of the whole program. A calculation reads them once, at its start.
LuminanceWeights luminanceWeights();
void setLuminanceWeights(const LuminanceWeights& weights);

void MP_UI_SetLuminanceWeights(float red, float green, float blue);               // scaled to a sum of 1
void MP_UI_GetLuminanceWeights(float* red, float* green, float* blue);            // each pointer may be null
void MP_UI_GetLuminancePreset(int preset, float* red, float* green, float* blue); // 1 even, 2 HDTV, 3 television

// Weights from the colours of a picture's mid-tones; even ones without a picture or without mid-tones. The serial
// form looks at fewer pixels.
LuminanceWeights autoLuminanceWeights(const uint16_t* picture, int width, int height, bool parallel = true);
void MP_calcAutoLuminanceWeights(const uint16_t* picture, int width, int height, int parallel); // for the program
