#pragma once

// Curves of the tone mappers as tables over all 16-bit values, and the smoothed copy of a picture from which they
// take the luminance while it is measured per pixel. Tables are kept while their numbers stay the same.

#include "core/colour.h"

#include <memory>
#include <vector>

using ToneTable = std::shared_ptr<const std::vector<float>>; // 65536 entries

// 1 - multiplier * x^exponent: how much of the result a pixel takes, by its distance from the surrounding
// luminance. Null when the multiplier is below 0.001: then nothing is protected.
ToneTable MP_buildEdgeProtectTable(float exponent, float multiplier);
// x^q with q from the strength, for MP_calcTMtonecompression.
ToneTable MP_buildToneCompressionTable(float strength);
// What a manual weight of -32768..32767 (index + 32768) adds to a weight.
std::shared_ptr<const std::vector<int16_t>> MP_buildSignedCurveTable(float strength);
// The one built last, for whoever shows the weights; that of strength 0.5, a straight line, until then.
std::shared_ptr<const std::vector<int16_t>> MP_signedCurveTable();

// Compresses bright surroundings (lum0). The table holds the entries of the one of the same strength.
inline Colour MP_calcTMtonecompression(const float* compressed, Colour colour, float lum0, float strength)
{
    const float range = strength * 0.99f + 0.01f, above = (lum0 - (1 - range)) / range;
    // Limits on the integer let loops become vectors.
    const auto at = [=](float x) {
        return compressed[std::min(std::max(int(x * 65535.0f + 1 / 64.0f), 0), 65535)];
    };
    return mix(colour, {at(colour.r), at(colour.g), at(colour.b)}, above > 0 ? above : 0);
}

// Damps what got too bright, and keeps the source where the surroundings are very dark or bright.
inline Colour MP_calcTMdarkcompressionDampbrightness(Colour source, Colour result, float lumr, float lumg,
                                                     float lumb, float damp, float lum0)
{
    const float luminance = clamp01(lumr * result.r + lumg * result.g + lumb * result.b);
    const float extreme = (0.5f - lum0) * 2, cube = extreme * extreme * extreme;
    return mix(source, result, (1 - cube * cube) * (1 - luminance * damp));
}

// `dst` becomes the blurred picture of the colours alone, without their brightness, as MP_UI_GetLuminanceFlags
// says: the share of each channel, together about 32767. -1 without memory.
int MP_calcPreFilterImage(float factor, const uint16_t* src, uint16_t* dst, int width, int height, int bppIn = 6,
                          int bppOut = 6);
