/*
 * Shows a window of two equally wide pictures without scaling, the first left of the centre line
 * and the second, or the difference, right of it. A Radar only wraps the caller's buffer during a
 * call: it owns nothing, and its stride counts pixels, not bytes. The picture or the background
 * has to be drawn first, because the frame and the centre line are mixed from the pixels already
 * there.
 */
#include "core/drawing/radar.h"

#include "core/drawing/display_pixels.h"
#include "core/drawing/line_colours.h"
#include "core/samplers.h"

#include <algorithm>

namespace {

uint32_t differenceOf(const uint16_t* before, const uint16_t* after)
{
    // Equal values give the middle grey 128. A channel that rises from 20000 to 30720 differs by
    // 41 whole steps of 256 and shows as 169; large changes end at 0 or 255.
    const auto channel = [&](int c) { return std::clamp(((after[c] - before[c]) >> 8) + 128, 0, 255); };
    return displayPixel(channel(0), channel(1), channel(2));
}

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
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x)
                if (std::min({x, y, width - 1 - x, height - 1 - y}) < 3 && ((x + y) & 4) == 0)
                    at(x, y) = strong;
    }
};

// Where a window around `centre` begins. In a picture that is smaller, it begins before the picture.
int windowOrigin(int pictureSize, float centre, int size)
{
    // The upper limit is applied last, so it wins: with 1000 pixels, a centre of 1 and a window of
    // 200, 900 becomes 800. A picture of only 100 pixels gives -100.
    return std::min(std::max(int(float(pictureSize) * clamp01(centre) - float(size) * 0.5f), 0),
                    pictureSize - size);
}

} // namespace

int MP_UI_renderSplitThumbnail(uint32_t* dst, int width, int height, int stride, float cx, float cy, int srcW,
                               int srcH, const uint16_t* before, const uint16_t* after, int mode, int highlight)
{
    const Radar radar = {dst, width, height, stride};
    if (!dst || radar.isTooSmall())
        return MP_UI_fillThumbnailBackground(dst, width, height, stride);

    const int left = windowOrigin(srcW, cx, width), top = windowOrigin(srcH, cy, height);
    const auto pixelAt = [&](int x, int y) {
        const int column = left + x, row = top + y;
        // The origin already keeps the window from passing the right and lower ends, so only
        // negative positions, those of a smaller picture, are left to catch here.
        if (column < 0 || row < 0 || !before || !after)
            return opaqueBlack;
        const uint16_t* const was = sampling::pixel(before, column, row, srcW);
        const uint16_t* const is = sampling::pixel(after, column, row, srcW);
        return x < width / 2 ? toARGB(was) : mode == RadarShowsAfter ? toARGB(is) : differenceOf(was, is);
    };
    // With any other mode the buffer keeps its pixels, and only the lines below are drawn over
    // them.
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
    if (!radar.isTooSmall())
        radar.drawCentreLine();
    return MP_SUCCESS;
}
