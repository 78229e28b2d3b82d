#pragma once

// Curves of the tone mappers as tables over all 16-bit values, and the smoothed copy of a picture from which they take
// the luminance while it is measured per pixel.

#include "core/colour.h"

#include <memory>
#include <vector>

using ToneTable = std::shared_ptr<const std::vector<float>>;   // 65536 entries; kept while its numbers stay the same

// 1 - multiplier * x^exponent: how much of the result a pixel takes, by its distance from the surrounding luminance.
ToneTable MP_buildEdgeProtectTable(float exponent, float multiplier);
// x^q with q from the strength, for MP_calcTMtonecompression.
ToneTable MP_buildToneCompressionTable(float strength);
// What a manual weight of -32768..32767 (index + 32768) adds to a weight.
std::shared_ptr<const std::vector<int16_t>> MP_buildSignedCurveTable(float strength);
// The one built last, for whoever shows the weights; that of strength 0.5, a straight line, until then.
std::shared_ptr<const std::vector<int16_t>> MP_signedCurveTable();

// Compresses bright surroundings (lum0).
Colour MP_calcTMtonecompression(const ToneTable& table, Colour colour, float lum0, float strength);
// Damps what got too bright, and keeps the source where the surroundings are very dark or bright.
Colour MP_calcTMdarkcompressionDampbrightness(Colour source, Colour result, float lumr, float lumg, float lumb,
                                              float damp, float lum0);

// `dst` becomes the blurred picture of the colours alone, without their brightness, as MP_UI_GetLuminanceFlags says.
// -1 without memory.
int MP_calcPreFilterImage(float factor, const uint16_t* src, uint16_t* dst, int width, int height, int bppIn = 6,
                          int bppOut = 6);
