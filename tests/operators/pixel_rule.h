#pragma once

#include "support/test_pictures.h"

#include <array>

// What an operator makes of a single colour.
struct PixelRule
{
    const char* name; // without MP_calcPixel
    Rows controls;    // the rows before blend mode and shapes
    std::array<uint16_t, 3> before, after;
    int tolerance = 2; // units of 65535
};

// Runs each rule on a small picture of that colour: plain, in place, and as a layer under a shape that covers the
// whole picture. All channels count alike in the luminance.
void checkPixelRules(const std::vector<PixelRule>& rules);

const std::vector<float> emptyCurve{0, 0, 0.2f, 0, 0.4f, 0, 0.6f, 0, 0.8f, 0, 1, 0}; // acts on no luminance
