#pragma once

// The record with which every image operator is called, and what all of the image core agrees on.
//
// Pictures are interleaved 16-bit R, G, B rows from top to bottom without gaps; maps hold one 16-bit value a pixel.

#include <cstddef>
#include <cstdint>
#include <type_traits>

enum MP_CALCMODE { MP_CALCMODE_NONE, MP_CALCMODE_CPU, MP_CALCMODE_OPENCL_CPU, MP_CALCMODE_OPENCL_GPU };

enum MP_RESULT : int {
    MP_SUCCESS = 0,
    MP_OUTOFMEMORY = -1,
    MP_ZEROPOINTER = -2,
    MP_NORESOLUTION = -7, // a width or height that is not positive, or does not fit
    MP_NOPATH = -8,
    MP_NOOPERATOR = -9 // nobody has registered that name
};

constexpr int MP_MAX_PARAMETER = 10;      // rows of MP_Params::p
constexpr int MP_MAX_PARAMETERSETS = 256; // values a row
constexpr int MP_MAX_GEOMETRYSETS = 32;   // shapes that limit an operator to parts of the picture
constexpr int MP_MAX_KERNEL_HEIGHT = 500; // largest radius of a neighbourhood, in rows

constexpr size_t maxImagePixels = (size_t(1) << 29) - 1; // the largest picture
constexpr bool isPictureSize(int width, int height)
{
    return width >= 1 && height >= 1 && size_t(width) * size_t(height) <= maxImagePixels;
}

struct MP_Params
{
    int32_t loopstep = 0;               // sampling step in a neighbourhood: 1 = every pixel
    float lumr = 0, lumg = 0, lumb = 0; // weights of the channels in the luminance
    float lummin = 0, lummax = 0;
    float previewscalingfactor = 0; // size of the picture relative to the original, 0..1
    float kernel_exponent = 0;      // shape of neighbourhoods: 1 disc, 2 diamond, towards 0 a square
    float anim_count = 0;
    float gpu_loopstep_mulitplier = 0;
    float cpu_loopstep_mulitplier = 0; // the sampling step grows by 1 every so many pixels of radius
    float unit_kernel_multiplier = 0;  // the quality setting: scales every radius
    float tmedgeprotectexp = 0;
    float tmedgeprotectmul = 0;
    int32_t panoramamode = 0;    // the picture's left and right edges meet
    int32_t geometry_needed = 0; // 1 + the last shape in use, 0 without any
    int32_t geometry_addidx[MP_MAX_GEOMETRYSETS] = {};
    int32_t geometry_addam = 0;
    int32_t geometry_subidx[MP_MAX_GEOMETRYSETS] = {};
    int32_t geometry_subam = 0;
    int32_t width = 0, height = 0;
    int32_t y_offset = 0;
    float a[7] = {}, b[7] = {}, c[7] = {}, d[7] = {}, xp[7] = {}; // the operator's curve as cubic pieces
    float p[MP_MAX_PARAMETER][MP_MAX_PARAMETERSETS] = {};         // row k: the operator's k-th control
    int16_t lx[2 * MP_MAX_KERNEL_HEIGHT + 1] = {};                // half-width of the neighbourhood in each row

    // A graphics device gets the record up to here.
    int32_t depthmapwidth = 0, depthmapheight = 0;
    const uint16_t* depthmap = nullptr;
};

static_assert(std::is_standard_layout_v<MP_Params>);
static_assert(offsetof(MP_Params, geometry_addidx) == 64 && offsetof(MP_Params, width) == 328);
static_assert(offsetof(MP_Params, a) == 340 && offsetof(MP_Params, p) == 480 && offsetof(MP_Params, lx) == 10720);
static_assert(offsetof(MP_Params, depthmapwidth) == 12724);
