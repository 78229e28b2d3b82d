#pragma once

// Ready-made curves of six points. They say how strongly an operator acts on each brightness, or, as a gradation,
// which brightness becomes which.

#include <array>

using SplineCurve = std::array<float, 12>; // x and y of each point in turn

enum SplineCategory { GradationCurves, EffectCurves };
constexpr int splinePresetCount = 11;

const SplineCurve& splinePreset(int category, int preset); // from 1; any other number gives the first

// The first preset that runs close to these points; 0: none, the curve is the user's own.
int findSplinePreset(int category, const float* points);
