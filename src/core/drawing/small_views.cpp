/*
 * Holds three independent renderers: a faded sequence frame with its weights, a window that
 * compares two pictures, and a shadow around text. The first two write finished display pixels
 * from sources they only read, while the shadow changes a 16-bit picture in place. The frame and
 * the shadow hand their rows to the row helpers, which works because a row never reads what
 * another row writes. The comparison goes through Radar, where later steps mix with the pixels of
 * earlier ones.
 */
#include "core/drawing/small_views.h"

#include "core/drawing/display_pixels.h"
#include "core/drawing/line_colours.h"
#include "core/row_bands.h"
#include "core/samplers.h"
#include "core/tone_tables.h"

#include <algorithm>
#include <vector>

namespace {

// A 16-bit channel of the checkerboard that shows through where a photo has no weight.
int checkerboard(uint32_t background, int channel, int x, int y)
{
    const int value = int(background >> (16 - 8 * channel) & 0xfe) << 8;
    // Bit 3 of x ^ y changes every 8 pixels in either direction, which makes the squares.
    return (x ^ y) & 8 ? value / 2 : value;
}

uint32_t differenceOf(const uint16_t* before, const uint16_t* after)
{
    // The shift leaves -256 to 255, so after adding 128 the clamp is needed at both ends; no
    // change is 128.
    const auto channel = [&](int c) { return std::clamp(((after[c] - before[c]) >> 8) + 128, 0, 255); };
    return displayPixel(channel(0), channel(1), channel(2));
}

// A view of the caller's buffer, valid only as long as that buffer. Rows lie `stride` pixels
// apart, so pixels beyond `width` stay untouched.
struct Radar
{
    uint32_t* pixels;
    int width, height, stride;

    uint32_t& at(int x, int y) const { return pixels[ptrdiff_t(y) * stride + x]; }
    bool isTooSmall() const { return width < 2 || height < 2; }

    void clear() const
    {
        for (int y = 0; y < height; ++y)
            std::fill_n(&at(0, y), width, backgroundPixel());
    }

    void drawFrame() const
    {
        // The four corners belong to both loops and are darkened twice. With a width or height of
        // 1, both edges would be the same pixels; the callers rule that out first.
        for (int y = 0; y < height; ++y)
            for (const int x : {0, width - 1})
                at(x, y) = halfAsBright(at(x, y));
        for (int x = 0; x < width; ++x)
            for (const int y : {0, height - 1})
                at(x, y) = halfAsBright(at(x, y));
    }

    void drawCentreLine() const
    {
        const uint32_t bright = MP_UI_GetLineColor(2);
        for (int y = 0; y < height; ++y)
            at(width / 2, y) = averageOf(at(width / 2, y), bright);
    }

    void drawDashedBorder() const
    {
        const uint32_t strong = opaqueBlack | MP_UI_GetLineColor(3);
        // The border is 3 pixels wide. Bit 2 of x + y switches every 4 pixels, so dashes and gaps
        // are equally long and slanted, and the gaps keep the picture.
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x)
                if (std::min({x, y, width - 1 - x, height - 1 - y}) < 3 && ((x + y) & 4) == 0)
                    at(x, y) = strong;
    }
};

// Where a window around `centre` begins. In a picture that is smaller, it begins before the picture.
int windowOrigin(int pictureSize, float centre, int size)
{
    // For a picture of 1000 and a window of 200, a centre of 0.5 gives 400 and one of 0.05 gives 0
    // instead of -50. If the picture is smaller than the window, the result is negative and the
    // picture ends up at the right or lower edge.
    return std::min(std::max(int(float(pictureSize) * clamp01(centre) - float(size) * 0.5f), 0),
                    pictureSize - size);
}

} // namespace

int MP_UI_renderSequenceFrame(int srcW, int srcH, const uint16_t* imageA, const uint16_t* weightA,
                              const int16_t* manualA, const uint16_t* imageB, const uint16_t* weightB,
                              const int16_t* manualB, int dstW, int dstH, uint32_t* dst, float blend, float overlay,
                              int mode, int blendOn)
{
    if (!imageA || !weightA || !manualA || !imageB || !weightB || !manualB || !dst)
        return MP_ZEROPOINTER;
    // An unknown mode or an empty size counts as success, but the buffer is not written.
    if (mode < WeightsAsTransparency || mode > WeightsBothWays || std::min({srcW, srcH, dstW, dstH}) < 1)
        return MP_SUCCESS;

    // Shares of B run from 0 to 256, where 256 is B alone: a blend of 0.25 gives 64. When not
    // blending, exactly 0.5 already selects B.
    const int shareOfB = blendOn == 1 ? int(clamp01(blend) * 256) : blend < 0.5f ? 0 : 256;
    const int shareOfWeights = int(clamp01(overlay) * 255);
    // Columns left of this limit show weights as transparency, the others as brightness, so one
    // comparison per pixel covers all three modes.
    const int transparentColumns = mode == WeightsAsTransparency ? dstW : mode == WeightsBothWays ? dstW / 2 : 0;
    const auto curve = MP_signedCurveTable();
    const CorrectedWeight a = {weightA, manualA, curve->data()}, b = {weightB, manualB, curve->data()};
    const uint32_t background = backgroundPixel();
    const float stepX = float(srcW) / float(dstW);

    const auto pixelAt = [&](int x, int y, size_t source) {
        const int weight = fade(a.at(source), b.at(source), shareOfB) >> 8;
        const auto channel = [&](int c) {
            const int value = fade(imageA[source * 3 + c], imageB[source * 3 + c], shareOfB);
            // A weight of 171 gives the factor 256 and leaves the value as it is. 128 gives 192,
            // three quarters, while higher weights brighten, which is why the sum is limited
            // afterwards.
            const int weighted = x < transparentColumns ? fade(checkerboard(background, c, x, y), value, weight)
                                                        : (weight * 3 / 2 * value) >> 8;
            return std::min(fade(value, weighted, shareOfWeights), 65535);
        };
        return toARGB(channel(0), channel(1), channel(2));
    };
    forEachRow(dstW, dstH, [&](int y) {
        const int row = nearestOf(srcH, y, dstH);
        for (int x = 0; x < dstW; ++x)
            dst[ptrdiff_t(y) * dstW + x] =
                pixelAt(x, y, size_t(row) * size_t(srcW) + size_t(std::min(int(stepX * float(x)), srcW - 1)));
    });
    return MP_SUCCESS;
}

int MP_UI_renderSplitThumbnail(uint32_t* dst, int width, int height, int stride, float cx, float cy, int srcW,
                               int srcH, const uint16_t* before, const uint16_t* after, int mode, int highlight)
{
    const Radar radar = {dst, width, height, stride};
    // The background function also answers for a missing buffer, so this one test covers both
    // cases.
    if (!dst || radar.isTooSmall())
        return MP_UI_fillThumbnailBackground(dst, width, height, stride);

    const int left = windowOrigin(srcW, cx, width), top = windowOrigin(srcH, cy, height);
    const auto pixelAt = [&](int x, int y) {
        const int column = left + x, row = top + y;
        if (column < 0 || row < 0 || !before || !after)
            return opaqueBlack;
        const uint16_t *const was = sampling::pixel(before, column, row, srcW), *const is = sampling::pixel(
                                                                                    after, column, row, srcW);
        return x < width / 2 ? toARGB(was) : mode == RadarShowsAfter ? toARGB(is) : differenceOf(was, is);
    };
    if (mode == RadarShowsAfter || mode == RadarShowsDifference)
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x)
                radar.at(x, y) = pixelAt(x, y);

    radar.drawFrame();
    radar.drawCentreLine();
    if (highlight)
        radar.drawDashedBorder();
    return MP_SUCCESS;
}

int MP_UI_fillThumbnailBackground(uint32_t* dst, int width, int height, int stride)
{
    if (!dst)
        return MP_ZEROPOINTER;
    const Radar radar = {dst, width, height, stride};
    radar.clear();
    // With a width of 0, the centre column would lie outside the row, so the line needs the size
    // test.
    if (!radar.isTooSmall())
        radar.drawCentreLine();
    return MP_SUCCESS;
}

// A pixel darkens by the share of text among its 11 x 11 neighbours.
void MP_UI_paintTextShadow(uint16_t* image, const uint16_t* mask, int imageW, int maskW, int maskH, int textL,
                           int textR, int textT, int textB, int areaL, int areaR, int areaT, int areaB)
{
    // 5 pixels to each side and the pixel itself make the window of 11. Beyond this distance from
    // the text's box nothing needs to be visited.
    constexpr int reach = 5;
    // From here on, positions are those of the mask.
    const int left = std::max({textL - reach, areaL, 0}) - areaL, top = std::max({textT - reach, areaT, 0}) - areaT;
    const int right = std::min(std::min({textR + reach, areaR, imageW}) - areaL, maskW);
    // The image's height is not known here, so `areaB` has to stay within it.
    const int bottom = std::min(std::min(textB + reach, areaB) - areaT, maskH);
    if (!image || !mask || left >= right || top >= bottom)
        return;
    const auto isText = [&](int x, int y) { return *sampling::pixel(mask, x, y, maskW) != 0; };

    forRows(
        bottom - top,
        [&](int first, int end) {
            // Entry x counts the text pixels in columns 0 to x - 1, so entry 0 stays 0 and the
            // difference of two entries counts any span of columns. Each band of rows has its own
            // counts.
            std::vector<int> textLeftOf(size_t(maskW) + 1); // in the rows around y
            for (int y = top + first; y < top + end; ++y) {
                const int y0 = std::max(y - reach, 0), y1 = std::min(y + reach + 1, maskH);
                for (int x = 0; x < maskW; ++x) {
                    int count = textLeftOf[size_t(x)];
                    for (int row = y0; row < y1; ++row)
                        count += isText(x, row);
                    textLeftOf[size_t(x) + 1] = count;
                }
                for (int x = left; x < right; ++x) {
                    if (isText(x, y))
                        continue;
                    const int x0 = std::max(x - reach, 0), x1 = std::min(x + reach + 1, maskW);
                    const int area = (x1 - x0) * (y1 - y0), text = textLeftOf[size_t(x1)] - textLeftOf[size_t(x0)];
                    // With 30 text pixels among 121, light is 256 * 91 / 121 = 192, and a channel
                    // of 40000 becomes 30000.
                    const int light = 256 * (area - text) / area;
                    uint16_t* const pixel = image + (ptrdiff_t(areaT + y) * imageW + areaL + x) * 3;
                    for (int c = 0; c < 3; ++c)
                        pixel[c] = uint16_t(pixel[c] * light >> 8);
                }
            }
        },
        maskW);
}
