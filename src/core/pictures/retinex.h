#pragma once

// Multi-scale retinex with colour restoration (Jobson, Rahman and Woodell, 1997): every channel is compared with
// how it looks in its surroundings, near and far, so that shadows and lights show their detail at once.

#include <cstddef>
#include <cstdint>

// 1 to 16 scales; a larger dynamic keeps more of the range and looks softer. 0, or a code when nothing was written.
int MP_calcMultiScaleRetinex(const uint16_t* source, uint16_t* destination, int width, int height, float dynamic,
                             int scaleCount);

// The radii of the surroundings in pixels.
void MP_calcRetinexScales(float* scales, int count, int largest);

// A Gaussian blur that costs the same for every radius (Young and van Vliet, 1995): each value follows from three
// before it, once forwards and once backwards.
struct RecursiveGauss
{
    double input, first, second, third; // what counts of the value itself and of those before it
};
RecursiveGauss MP_calcRecursiveGaussCoefs(float sigma);
// `buffer` has room for `length` values; input and output may be the same.
void MP_recursiveGaussLine(const float* input, ptrdiff_t inputStep, float* output, ptrdiff_t outputStep,
                           double* buffer, int length, const RecursiveGauss& gauss);
