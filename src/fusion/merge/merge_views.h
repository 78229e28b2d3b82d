#pragma once

// What the program shows about a fusion beside its result.

#include <cstdint>

struct SeriesFusionData;

// How far the photos reach beyond one another: 1 / low to 1, where `low` tells the darkest as a share of the range.
// Both results are written when their pointers are not null.
float MP_calcExposureRatio(const SeriesFusionData& data, float* low, float* high);

// Lowest, highest and reference luminance that the ratio compares. A fusion begins with a range that holds nothing.
struct ExposureRange
{
    float lowest = 1e10f, highest = 1e-8f, reference = 1e10f;
};
void setExposureRange(const ExposureRange& range);

// The S-shaped weighting curve of a slider value 0..1: steepness, offset, and its lowest and highest value.
void MP_calcWeightCurveParams(float value, float& steepness, float& offset, float& low, float& high);
// Draws it over a grid into an image 0xAARRGGBB with rows of `stride` pixels. 0, or -2 without an image.
int MP_UI_drawWeightCurve(uint32_t* image, int width, int height, int stride, float value);

// The mean brightness of the photos in false colours, from magenta over blue, green and yellow to red, as the
// result.
void MP_calcFalseColorMeanRows(const SeriesFusionData& data, int first, int end);
