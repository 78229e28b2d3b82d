/*
 * Holds the ready-made curves as a constant table, one block for gradations and one for effects,
 * and looks them up in both directions. splinePreset() turns a number counted from 1 into a curve,
 * and findSplinePreset() goes through the same numbers to recognise a curve. The position in the
 * table is therefore the preset's number, and reordering rows would change what a number means.
 */
#include "postprocessing/chain/spline_presets.h"

#include <algorithm>
#include <cmath>
#include <span>

// clang-format off
static constexpr std::array<std::array<SplineCurve, splinePresetCount>, 2> presets = {{
    {{
        {0, 0, 0.2f, 0.2f, 0.4f, 0.4f, 0.6f, 0.6f, 0.8f, 0.8f, 1, 1},               // linear
        {0, 0, 0.2f, 0.27f, 0.4f, 0.52f, 0.6f, 0.74f, 0.8f, 0.9f, 1, 1},            // over exposed
        {0, 0, 0.2f, 0.08f, 0.4f, 0.2f, 0.6f, 0.39f, 0.8f, 0.7f, 1, 1},             // under exposed
        {0, 0, 0.2f, 0.26f, 0.4f, 0.45f, 0.6f, 0.55f, 0.8f, 0.75f, 1, 1},           // compress
        {0, 0, 0.2f, 0.1f, 0.4f, 0.35f, 0.6f, 0.65f, 0.8f, 0.9f, 1, 1},             // expand
        {0, 0, 0.2f, 0.4f, 0.4f, 0.49f, 0.6f, 0.51f, 0.8f, 0.6f, 1, 1},             // compress intense
        {0, 0.2f, 0.2f, 0, 0.4f, 0.3f, 0.6f, 0.7f, 0.8f, 1, 1, 0.8f},               // overexpand
        {0, 0, 0.2f, 0.2f, 0.4f, 0.4f, 0.6f, 0.65f, 0.8f, 0.88f, 1, 1},             // bright light
        {0, 0, 0.2f, 0.12f, 0.4f, 0.35f, 0.6f, 0.6f, 0.8f, 0.8f, 1, 1},             // deep shadow
        {0, 0, 0.2f, 0.16f, 0.27f, 0.33f, 0.73f, 0.67f, 0.8f, 0.84f, 1, 1},         // artwork
        {0, 1, 0.2f, 0.8f, 0.4f, 0.6f, 0.6f, 0.4f, 0.8f, 0.2f, 1, 0},               // inverted
    }},
    {{
        {0, 1, 0.2f, 1, 0.4f, 1, 0.6f, 1, 0.8f, 1, 1, 1},                           // flat
        {0, 0, 0.2f, 0.02f, 0.4f, 0.04f, 0.6f, 0.2f, 0.8f, 0.8f, 1, 1},             // lights
        {0, 0, 0.2f, 0.15f, 0.4f, 0.85f, 0.6f, 0.85f, 0.8f, 0.15f, 1, 0},           // midtones
        {0, 1, 0.2f, 0.8f, 0.4f, 0.2f, 0.6f, 0.04f, 0.8f, 0.02f, 1, 0},             // shadows
        {0, 1, 0.15f, 0.8f, 0.3f, 0.3f, 0.7f, 0.3f, 0.85f, 0.8f, 1, 1},             // extremes
        {0, 0, 0.2f, 0.1f, 0.4f, 0.35f, 0.6f, 0.65f, 0.8f, 0.9f, 1, 1},             // constant low
        {0, 1, 0.2f, 0.9f, 0.4f, 0.65f, 0.6f, 0.35f, 0.8f, 0.1f, 1, 0},             // cut extremes
        {0, 1, 0.2f, 1, 0.4f, 1, 0.6f, 1, 0.8f, 0.8f, 1, 0},                        // protect light
        {0, 0, 0.2f, 0.8f, 0.4f, 1, 0.6f, 1, 0.8f, 1, 1, 1},                        // protect shadow
        {0, 0, 0.2f, 0.8f, 0.4f, 1, 0.6f, 1, 0.8f, 0.8f, 1, 0},                     // protect light and shadow
        {0, 0.5f, 0.2f, 0.9f, 0.4f, 1, 0.6f, 1, 0.8f, 0.9f, 1, 0.5f},               // centred
    }},
}};
// clang-format on

const SplineCurve& splinePreset(int category, int preset)
{
    // Checked before 1 is subtracted, so 0, negative numbers and those above splinePresetCount
    // fall back to the first row. Any category other than GradationCurves takes the second block.
    const bool exists = preset >= 1 && preset <= splinePresetCount;
    return presets[category == GradationCurves ? 0 : 1][exists ? preset - 1 : 0];
}

// Needs twelve readable floats at points. Each x and y may differ by up to 0.05 from the preset.
// Tolerances can overlap, and then the lower number wins: a gradation through 0.2/0.2, 0.4/0.4,
// 0.6/0.62 and 0.8/0.84 fits presets 1 and 8 and gives 1.
int findSplinePreset(int category, const float* points)
{
    for (int preset = 1; preset <= splinePresetCount; ++preset) {
        const SplineCurve& curve = splinePreset(category, preset);
        if (std::ranges::equal(curve, std::span(points, curve.size()),
                               [](float a, float b) { return std::abs(a - b) <= 0.05f; }))
            return preset;
    }
    return 0;
}
