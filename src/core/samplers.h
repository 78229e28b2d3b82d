/*
 * Turns a position into neighbouring pixels and weights, and those into channel values. A clamped
 * or wrapped Between is made for each axis, Corners joins the two into four pointers, and its
 * index operator mixes one channel when asked; write() then converts to the type of the output.
 * The inline MP_ functions are thin combinations of these steps that differ in edge rule, pixel
 * depth and output. Images are interleaved, three channels to a pixel, with no gap between rows,
 * and sizes must be at least 1.
 */
#pragma once

// Reads pictures between their pixels. Positions are in pixels, with the centres at whole numbers; weights have 14
// bits. "Seemless" samplers take the picture as one tile of an endless pattern, the others repeat its edge. What is
// not a number counts as position 0.

#include "core/colour.h"
#include "core/params.h"

#include <cfloat>

namespace sampling {

// Two neighbouring columns (or rows) and the weight of the second, 0..wholeShare.
struct Between
{
    // At the last pixel second is the same as first when clamped, and 0 when wrapped.
    int first, second, weight;
};

inline float limited(float x, int size)
{
    // Both comparisons fail for what is not a number. Infinity becomes 0 too, while 250 in a width
    // of 100 becomes 99.
    x = x > 0 && x <= FLT_MAX ? x : 0;
    return std::min(x, float(size - 1));
}

inline int wrapped(int i, int size)
{
    // As unsigned, a negative index is huge, so one comparison tests both ends and an index inside
    // skips the division.
    if (unsigned(i) < unsigned(size))
        return i;
    // The remainder keeps the sign: for size 100, -250 gives -50 and then 50.
    i %= size;
    return i < 0 ? i + size : i;
}

inline Between clampedBetween(float x, int size)
{
    x = limited(x, size);
    const int first = int(x);
    return {first, std::min(first + 1, size - 1), int((x - float(first)) * wholeShare)};
}

inline Between wrappedBetween(float x, int size)
{
    // The bound keeps the conversion to int below in range.
    x = std::abs(x) < 1e9f ? x : 0;
    // Rounding down rather than toward zero keeps the weight from going negative: -0.25 in a width
    // of 100 gives first 99, second 0 and three quarters of wholeShare.
    const float whole = std::floor(x);
    const int first = wrapped(int(whole), size);
    return {first, first + 1 < size ? first + 1 : 0, int((x - whole) * wholeShare)};
}

inline int value(uint16_t channel)
{
    return channel;
}
inline int value(uint8_t channel)
{
    // The largest result is 255 * 256 = 65280, so 8-bit white stays just below the 65535 of a
    // 16-bit picture.
    return channel * 256;
}

template <typename T> const T* pixel(const T* image, int x, int y, int w)
{
    // The row is widened before the multiplication, since y * w * 3 may exceed an int in large
    // pictures.
    return image + (ptrdiff_t(y) * w + x) * 3;
}

// The four pixels around a position; [k] is what their channel k gives there, 0..65535.
template <typename T> struct Corners
{
    const T *leftTop, *leftBottom, *rightTop, *rightBottom;
    int right, bottom; // weights

    Corners(const Between& x, const Between& y, int w, const T* image)
        : leftTop(pixel(image, x.first, y.first, w)), leftBottom(pixel(image, x.first, y.second, w)),
          rightTop(pixel(image, x.second, y.first, w)), rightBottom(pixel(image, x.second, y.second, w)),
          right(x.weight), bottom(y.weight)
    {
    }
    int operator[](int k) const
    {
        // Mixes down each side first, then across: with 100 over 200 on the left, 300 over 400 on
        // the right, bottom at half and right at a quarter, 150 and 350 give 200.
        return mixWhole(mixWhole(value(leftTop[k]), value(leftBottom[k]), bottom),
                        mixWhole(value(rightTop[k]), value(rightBottom[k]), bottom), right);
    }
};

template <typename T> Corners<T> clampedCorners(float x, float y, int w, int h, const T* image)
{
    return {clampedBetween(x, w), clampedBetween(y, h), w, image};
}
template <typename T> Corners<T> wrappedCorners(float x, float y, int w, int h, const T* image)
{
    return {wrappedBetween(x, w), wrappedBetween(y, h), w, image};
}

// The output type picks the scale: float goes through fromChannel(), while int and uint16_t keep
// 0..65535.
inline void write(int channel, float* out)
{
    *out = fromChannel(uint16_t(channel));
}
inline void write(int channel, int* out)
{
    *out = channel;
}
inline void write(int channel, uint16_t* out)
{
    *out = uint16_t(channel);
}
template <typename T, typename Out> void write(const Corners<T>& corners, Out* r, Out* g, Out* b)
{
    write(corners[0], r);
    write(corners[1], g);
    write(corners[2], b);
}
template <typename T, typename Out> void writePixel(const T* pixel, Out* r, Out* g, Out* b)
{
    // No mixing here, but value() still lifts 8-bit channels to the 16-bit scale.
    write(value(pixel[0]), r);
    write(value(pixel[1]), g);
    write(value(pixel[2]), b);
}

} // namespace sampling

// ---- 16-bit pictures

inline void MP_tex2D16intBilinear(float x, float y, int w, int h, const uint16_t* image, float* r, float* g,
                                  float* b)
{
    sampling::write(sampling::clampedCorners(x, y, w, h, image), r, g, b);
}
inline void MP_tex2D16intBilinearInt(float x, float y, int w, int h, const uint16_t* image, int* r, int* g, int* b)
{
    sampling::write(sampling::clampedCorners(x, y, w, h, image), r, g, b);
}
inline void MP_tex2D16intBilinearShort(float x, float y, int w, int h, const uint16_t* image, uint16_t* r,
                                       uint16_t* g, uint16_t* b)
{
    sampling::write(sampling::clampedCorners(x, y, w, h, image), r, g, b);
}
inline int MP_tex2D16intBilinearChannel(float x, float y, int w, int h, const uint16_t* image) // green
{
    return sampling::clampedCorners(x, y, w, h, image)[1];
}
inline void MP_tex2D16intPoint(float x, float y, int w, int h, const uint16_t* image, int* r, int* g, int* b)
{
    // The fraction is cut off, not rounded: position 2.9 reads pixel 2.
    sampling::writePixel(sampling::pixel(image, int(sampling::limited(x, w)), int(sampling::limited(y, h)), w), r,
                         g, b);
}
inline void MP_tex2D16intSeemless(float x, float y, int w, int h, const uint16_t* image, float* r, float* g,
                                  float* b)
{
    const auto nearest = [](float at, int size) {
        // Cuts toward zero before wrapping, so -0.7 and 0.7 both read pixel 0, and -1.7 reads the
        // last one.
        return sampling::wrapped(std::abs(at) < 1e9f ? int(at) : 0, size);
    };
    sampling::writePixel(sampling::pixel(image, nearest(x, w), nearest(y, h), w), r, g, b);
}
inline void MP_tex2D16intBilinearSeemless(float x, float y, int w, int h, const uint16_t* image, float* r, float* g,
                                          float* b)
{
    sampling::write(sampling::wrappedCorners(x, y, w, h, image), r, g, b);
}
inline void MP_tex2D16intBilinearSeemlessInt(float x, float y, int w, int h, const uint16_t* image, int* r, int* g,
                                             int* b)
{
    sampling::write(sampling::wrappedCorners(x, y, w, h, image), r, g, b);
}
inline float MP_tex2D16intBilinearSeemlessChannel(float x, float y, int w, int h, const uint16_t* image) // green
{
    return fromChannel(uint16_t(sampling::wrappedCorners(x, y, w, h, image)[1]));
}

// ---- 8-bit textures; a value counts 256 times as much

inline void MP_tex2D8intBilinear(float x, float y, int w, int h, const uint8_t* image, float* r, float* g, float* b)
{
    sampling::write(sampling::clampedCorners(x, y, w, h, image), r, g, b);
}
inline void MP_tex2D8intBilinear2(float x, float y, int w, int h, const uint8_t* image, float* r, float* g)
{
    // Blue is never mixed, because a channel is worked out only when indexed.
    const auto corners = sampling::clampedCorners(x, y, w, h, image);
    sampling::write(corners[0], r);
    sampling::write(corners[1], g);
}
inline int MP_tex2D8intBilinearChannel(float x, float y, int w, int h, const uint8_t* image) // green
{
    return sampling::clampedCorners(x, y, w, h, image)[1];
}
inline void MP_tex2D8intPoint(float x, float y, int w, int h, const uint8_t* image, int* r, int* g, int* b)
{
    sampling::writePixel(sampling::pixel(image, int(sampling::limited(x, w)), int(sampling::limited(y, h)), w), r,
                         g, b);
}
inline void MP_tex2D8intBilinearSeemless(float x, float y, int w, int h, const uint8_t* image, float* r, float* g,
                                         float* b)
{
    sampling::write(sampling::wrappedCorners(x, y, w, h, image), r, g, b);
}
inline float MP_tex2D8intBilinearSeemlessChannel(float x, float y, int w, int h, const uint8_t* image) // green
{
    return fromChannel(uint16_t(sampling::wrappedCorners(x, y, w, h, image)[1]));
}
// Two textures of one size. Red and blue of the second go into elements 0 and 2.
inline void MP_tex2D8intBilinearSeemlessPair(float x, float y, int w, int h, const uint8_t* first,
                                             const uint8_t* second, float* r, float* g, float* b,
                                             float* secondRedAndBlue)
{
    // The positions are worked out once for both textures. Element 1 of secondRedAndBlue is not
    // written, yet the array needs three elements.
    const sampling::Between column = sampling::wrappedBetween(x, w), row = sampling::wrappedBetween(y, h);
    sampling::write(sampling::Corners(column, row, w, first), r, g, b);
    const sampling::Corners corners(column, row, w, second);
    sampling::write(corners[0], secondRedAndBlue);
    sampling::write(corners[2], secondRedAndBlue + 2);
}

// ---- With the interpolation that the user chose (MP_zoomTable)

// Fill a row of w pixels from the positions (x0 + i * step, y). "Inside" leaves pixels alone whose position lies
// beside the picture.
void MP_sampleRowZoomTable(float x0, float step, float y, int w, int h, const uint16_t* src, uint16_t* dst);
// Only x decides what is left alone; y is clamped to the edge rows. dst must already hold what
// should show beside the picture.
void MP_sampleRowZoomTableInside(float x0, float step, float y, int w, int h, const uint16_t* src, uint16_t* dst);
void MP_samplePixelZoomTable(float x, float y, int w, int h, const uint16_t* src, uint16_t* dst);
