#pragma once

// The curve of six points that users draw: a natural cubic spline whose first and last point lie just outside 0..1.

#include "core/params.h"

float MP_cubicSpline(float x, float x1, float x2, float x3, float x4, float x5, float x6, float y1, float y2,
                     float y3, float y4, float y5, float y6, int clamp);
void MP_cubicSplineTable(int start, int end, float* table, float x1, float x2, float x3, float x4, float x5,
                         float x6, float y1, float y2, float y3, float y4, float y5, float y6);
// table[0..65535] from a control's row: x and y of each point in turn. Solves the spline once.
void curveTable(const float* points, float* table);

// A spline through n points (at most 500) at count + 1 even steps from xlow to xhigh.
void MP_calcSplineCoefficients(float xlow, float xhigh, int count, float* out, int n, const float* xs,
                               const float* ys);

// The curve as cubic pieces in the operator's record, and its value from there.
void MP_prepareSplineCoefficients(float x1, float x2, float x3, float x4, float x5, float x6, float y1, float y2,
                                  float y3, float y4, float y5, float y6, MP_Params* params);
float MP_cubicSplineFromCoefficients(float x, const MP_Params* params);
