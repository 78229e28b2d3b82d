/*
 * Moves pictures between FreeImage bitmaps and the core's 16-bit RGB rows. Before a row is
 * touched, check tests pointers and sizes; then convertRows pairs each picture row with its scan
 * line and hands both to a function for one row, chosen by the bitmap's type. Float pictures are
 * read twice, since the curve needs the range of the whole picture before the first pixel can be
 * converted. MP_accumulateFrames stands apart: it needs no bitmap and adds frames to sums that the
 * caller keeps.
 */
#include "core/pictures/bitmap_conversion.h"

#include "core/kept_tables.h"
#include "core/log.h"
#include "core/pictures/measure_rows.h"
#include "core/settings.h"
#include "core/vectorised.h"

#include <cmath>
#include <cstring>
#include <FreeImage.h>

namespace {

// --- One function for a row of each type ---

template <int bytes> inline void fromBytes(const uint8_t* __restrict in, int width, uint16_t* __restrict out)
{
    for (int x = 0; x < width; ++x) {
        // The value goes into the high byte, so toBytes gets it back: 255 becomes 65280, then 255
        // again. Where each channel lies in the pixel depends on the platform, hence the FI_RGBA
        // constants.
        out[x * 3] = uint16_t(in[x * bytes + FI_RGBA_RED] << 8);
        out[x * 3 + 1] = uint16_t(in[x * bytes + FI_RGBA_GREEN] << 8);
        out[x * 3 + 2] = uint16_t(in[x * bytes + FI_RGBA_BLUE] << 8);
    }
}
VECTORISED void from24(const uint8_t* in, int width, uint16_t* out)
{
    fromBytes<3>(in, width, out);
}
VECTORISED void from32(const uint8_t* in, int width, uint16_t* out)
{
    fromBytes<4>(in, width, out);
}

// 1, 3 or 4 values a pixel; grey goes to all channels, alpha is dropped.
template <int values> void from16(const uint8_t* line, int width, uint16_t* out)
{
    const auto* in = reinterpret_cast<const uint16_t*>(line);
    for (int x = 0; x < width; ++x, in += values, out += 3)
        for (int c = 0; c < 3; ++c)
            out[c] = in[values == 1 ? 0 : c];
}
void from48(const uint8_t* in, int width, uint16_t* out)
{
    std::memcpy(out, in, size_t(width) * 6);
}

// The range of a float picture and the curve that brings it to 16 bits.
struct FloatRange
{
    // Starts as an empty range, min above max. A row without finite values stays so, and merging
    // it changes nothing.
    float min = 100000000.0f, max = 0;
    float exponent = 1;

    bool isEmpty() const { return max <= min; }
    uint16_t convert(float value) const // what is not a number becomes 0
    {
        // The negated comparison also catches NaN. isEmpty matters for an infinite value in an
        // otherwise even picture, where the division below would be by 0.
        if (!(value > min) || isEmpty())
            return 0;
        // With min 0, max 4 and exponent 0.5, the value 1 gives 0.25, then 0.5, then 32767 once
        // the fraction is cut. The limit catches infinite values, which would not fit the cast.
        return uint16_t(std::min(std::pow((value - min) / (max - min), exponent) * 65535.0f, 65535.0f));
    }
};

// Grey is converted once and copied to the other two channels, which saves two powers a pixel.
template <int values> void fromFloat(const uint8_t* line, int width, uint16_t* out, const FloatRange& range)
{
    const auto* in = reinterpret_cast<const float*>(line);
    for (int x = 0; x < width; ++x, in += values, out += 3)
        for (int c = 0; c < 3; ++c)
            out[c] = c && values == 1 ? out[0] : range.convert(in[c]);
}

// --- The whole picture ---

int check(int width, int height, FIBITMAP* bitmap, const void* picture)
{
    // The pointers come first, as the questions after them need a bitmap.
    if (!picture || !bitmap || !FreeImage_HasPixels(bitmap))
        return MP_ZEROPOINTER;
    if (!isPictureSize(width, height))
        return MP_NORESOLUTION;
    return int(FreeImage_GetWidth(bitmap)) == width && int(FreeImage_GetHeight(bitmap)) == height ? MP_SUCCESS
                                                                                                  : MP_NORESOLUTION;
}

bool isType(FIBITMAP* bitmap, FREE_IMAGE_TYPE type, unsigned bits)
{
    return FreeImage_GetImageType(bitmap) == type && FreeImage_GetBPP(bitmap) == bits;
}

// row(line of the bitmap, row of the picture) for all rows, top to bottom.
template <typename Pixel, typename Row>
int convertRows(int width, int height, FIBITMAP* bitmap, Pixel* picture, const Row& row)
{
    forEachRow(width, height,
               [&](int y) { row(FreeImage_GetScanLine(bitmap, height - 1 - y), picture + size_t(y) * width * 3); });
    return MP_SUCCESS;
}

// Sets negative values to 0 on the way. Infinite ones lie at the end of the range.
FloatRange findRange(int width, int height, FIBITMAP* bitmap, int values)
{
    FloatRange range;
    // Each row fills a range of its own, and the loop merges them afterwards. Mind the order:
    // measureRows takes the height first, forEachRow the width.
    for (const FloatRange& row : measureRows(height, width, [=](int y) {
             auto* pixel = reinterpret_cast<float*>(FreeImage_GetScanLine(bitmap, y));
             FloatRange found;
             for (int x = 0; x < width; ++x, pixel += values)
                 for (int c = 0; c < std::min(values, 3); ++c) {
                     if (pixel[c] < 0)
                         pixel[c] = 0;
                     if (std::isfinite(pixel[c])) {
                         found.min = std::min(found.min, pixel[c]);
                         found.max = std::max(found.max, pixel[c]);
                     }
                 }
             return found;
         })) {
        range.min = std::min(range.min, row.min);
        range.max = std::max(range.max, row.max);
    }
    const float difference = range.max - range.min;
    // At a difference of 1 the logarithms give 0, so the curve does not jump there. A difference
    // of 100 gives log(4.6 + 1), about 1.72; with a display gamma of 2.2 the exponent is 1 / 3.92,
    // about 0.25. An empty range skips the logarithms, as its difference is not positive.
    const float bend = difference > 1 ? std::log(std::log(difference) + 1) : 0;
    logLine("Min: %f | Max: %f -> add: %f", range.min, range.max, bend);
    range.exponent = 1 / (MP_UI_GetDisplayGamma() + bend);
    return range;
}

template <int values> int convertFloat(int width, int height, FIBITMAP* bitmap, uint16_t* picture)
{
    const FloatRange range = findRange(width, height, bitmap, values);
    return convertRows(width, height, bitmap, picture,
                       [&](const uint8_t* in, uint16_t* out) { fromFloat<values>(in, width, out, range); });
}

VECTORISED
void toBytes(const uint16_t* __restrict in, int width, uint8_t* __restrict out)
{
    for (int x = 0; x < width; ++x) {
        out[x * 3 + FI_RGBA_RED] = uint8_t(in[x * 3] >> 8);
        out[x * 3 + FI_RGBA_GREEN] = uint8_t(in[x * 3 + 1] >> 8);
        out[x * 3 + FI_RGBA_BLUE] = uint8_t(in[x * 3 + 2] >> 8);
    }
}

} // namespace

int convertBitmapToRGB16(int width, int height, FIBITMAP* bitmap, uint16_t* picture)
{
    if (const int code = check(width, height, bitmap, picture))
        return code;
    const auto rows = [=](void (*row)(const uint8_t*, int, uint16_t*)) {
        return convertRows(width, height, bitmap, picture,
                           [=](const uint8_t* in, uint16_t* out) { row(in, width, out); });
    };
    switch (FreeImage_GetImageType(bitmap)) {
    case FIT_BITMAP: {
        const unsigned bits = FreeImage_GetBPP(bitmap);
        if (bits == 24)
            return rows(from24);
        // CMYK has 32 bits too, but no R, G and B to copy, so FreeImage converts it below.
        if (bits == 32 && FreeImage_GetColorType(bitmap) != FIC_CMYK)
            return rows(from32);
        // This copy must be unloaded here. As it has 24 bits, the call below does not convert
        // again; if the conversion failed, check meets the null pointer and answers
        // MP_ZEROPOINTER.
        FIBITMAP* plain = FreeImage_ConvertTo24Bits(bitmap);
        const int code = convertBitmapToRGB16(width, height, plain, picture);
        FreeImage_Unload(plain);
        return code;
    }
    case FIT_UINT16:
        return rows(from16<1>);
    case FIT_RGB16:
        return rows(from48);
    case FIT_RGBA16:
        return rows(from16<4>);
    case FIT_FLOAT:
        return convertFloat<1>(width, height, bitmap, picture);
    case FIT_RGBF:
        return convertFloat<3>(width, height, bitmap, picture);
    case FIT_RGBAF:
        return convertFloat<4>(width, height, bitmap, picture);
    default:
        return MP_NORESOLUTION;
    }
}

static int convertOnly(FREE_IMAGE_TYPE type, int width, int height, FIBITMAP* bitmap, uint16_t* picture)
{
    // A null bitmap is let through, so that check answers it with MP_ZEROPOINTER and not with the
    // code for a wrong type.
    if (bitmap && FreeImage_GetImageType(bitmap) != type)
        return MP_NORESOLUTION;
    return convertBitmapToRGB16(width, height, bitmap, picture);
}

int MP_convertBitmap24ToRGB16(int width, int height, FIBITMAP* bitmap, uint16_t* picture)
{
    // Refuses the depths that would otherwise go through a 24-bit copy. Deeper bitmaps of other
    // types pass here and fail in convertOnly.
    if (bitmap && FreeImage_GetBPP(bitmap) < 24)
        return MP_NORESOLUTION;
    return convertOnly(FIT_BITMAP, width, height, bitmap, picture);
}

int MP_convertBitmap48ToRGB16(int width, int height, FIBITMAP* bitmap, uint16_t* picture)
{
    return convertOnly(FIT_RGB16, width, height, bitmap, picture);
}

int MP_convertBitmapFloatToRGB16(int width, int height, FIBITMAP* bitmap, uint16_t* picture)
{
    return convertOnly(FIT_RGBF, width, height, bitmap, picture);
}

// The ways back: `row` writes one row of a bitmap of the wanted type.
template <typename Row>
static int convertBack(int width, int height, FIBITMAP* bitmap, const uint16_t* picture, FREE_IMAGE_TYPE type,
                       unsigned bits, const Row& row)
{
    if (const int code = check(width, height, bitmap, picture))
        return code;
    return isType(bitmap, type, bits) ? convertRows(width, height, bitmap, picture, row) : MP_NORESOLUTION;
}

int MP_convertRGB16ToBitmap24(int width, int height, FIBITMAP* bitmap, const uint16_t* picture)
{
    return convertBack(width, height, bitmap, picture, FIT_BITMAP, 24,
                       [=](uint8_t* out, const uint16_t* in) { toBytes(in, width, out); });
}

int MP_convertRGB16ToBitmap48(int width, int height, FIBITMAP* bitmap, const uint16_t* picture)
{
    return convertBack(width, height, bitmap, picture, FIT_RGB16, 48,
                       [=](uint8_t* out, const uint16_t* in) { std::memcpy(out, in, size_t(width) * 6); });
}

int MP_convertRGB16ToBitmapFloat(int width, int height, FIBITMAP* bitmap, const uint16_t* picture)
{
    const float gamma = MP_UI_GetDisplayGamma();
    // Needs one power for each 16-bit value, not for each sample. With a gamma of 2, 65535 becomes
    // 1 and 32768 about 0.25. The range and bend of convertFloat are not undone, so a float
    // picture does not get its former values back.
    const auto linear = tableOfChannels<float>([=](int i) { return std::pow(float(i) / 65535, gamma); });
    return convertBack(width, height, bitmap, picture, FIT_RGBF, 96, [&](uint8_t* line, const uint16_t* in) {
        auto* out = reinterpret_cast<float*>(line);
        for (int i = 0; i < width * 3; ++i)
            out[i] = linear[in[i]];
    });
}

// A sum holds 32768 frames of the largest value: 32768 x 65535 is 2147450880, just within int32_t.
VECTORISED
static void addRow(int32_t* __restrict sum, const uint16_t* __restrict frame, size_t values)
{
    for (size_t i = 0; i < values; ++i)
        sum[i] += frame[i];
}

// Adds to what `sum` already holds, so the caller has to clear it before the first frame of a
// stack.
int MP_accumulateFrames(int width, int height, int32_t* sum, const uint16_t* frame)
{
    if (!sum || !frame)
        return MP_ZEROPOINTER;
    if (width < 1 || height < 1)
        return MP_NORESOLUTION;
    const size_t row = size_t(width) * 3;
    forEachRow(width, height, [=](int y) { addRow(sum + y * row, frame + y * row, row); });
    return MP_SUCCESS;
}
