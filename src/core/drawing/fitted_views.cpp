/*
 * Places pictures in a view of another shape without distorting them, and draws the crop, geometry
 * and texture views. Each renderer gets its area from fitArea and hands a row function to
 * drawFitted, which fills the margins with the background and has that function write the
 * picture's rows. Two further functions answer the placement as fractions of the view, one from
 * whole pixels and the other uncut.
 */
#include "core/drawing/fitted_views.h"

#include "core/drawing/display_pixels.h"
#include "core/geometry_mask.h"
#include "core/optional_result.h"
#include "core/row_bands.h"
#include "core/samplers.h"
#include "core/settings.h"
#include "core/texture_table.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <vector>

namespace {

bool hasArea(int dstW, int dstH, int srcW, int srcH)
{
    // scaledSide divides by the source's sides and the fractions by the view's, so none of them
    // may be 0.
    return std::min({dstW, dstH, srcW, srcH}) > 0;
}

// One side of a picture whose other side grows from `from` to `to`.
float scaledSide(int side, int from, int to)
{
    // In double, because the product of two sides can exceed an int.
    return float(double(side) * to / from);
}

void answer(const FractionRect& sides, float* left, float* top, float* right, float* bottom)
{
    tell(left, sides.left);
    tell(top, sides.top);
    tell(right, sides.right);
    tell(bottom, sides.bottom);
}

// The pixels that a crop keeps lie strictly between these two.
struct CropLines
{
    int before, after;

    CropLines(int size, float from, float to)
        : before(int(std::lround(float(size - 1) * from)) - (from >= 0.5f)),
          after(int(std::lround(float(size - 1) * to)) + (to <= 0.5f))
    {
    }
    bool keep(int i) const { return i > before && i < after; }
};

uint32_t dimmedGrey(const uint16_t* pixel)
{
    const int grey = ((pixel[0] >> 8) + 2 * (pixel[1] >> 8) + (pixel[2] >> 8)) >> 2;
    return displayGrey((grey + 32) >> 1);
}

template <typename T>
void drawTexture(int dstW, int dstH, uint32_t* dst, int srcW, int srcH, const T* src, int kind)
{
    const FittedArea area = fitArea(dstW, dstH, srcW, srcH);
    drawFitted(dstW, dstH, dst, area, [&](int y, uint32_t* out) {
        // Dividing by the height + 1 keeps v below srcH even in the last row, so int(v) is a valid
        // row. The same goes for u and the columns.
        const float v = float(y) / float(area.height() + 1) * float(srcH);
        for (int x = 0; x < area.width(); ++x) {
            const float u = float(x) * float(srcW) / float(area.width() + 1);
            int r, g, b;
            sampling::writePixel(sampling::pixel(src, int(u), int(v), srcW), &r, &g, &b);
            // That is a high byte of 255 in red and blue, and no green at all. A ColourTexture
            // shows such pixels as a checkerboard of 8-pixel squares in two greys.
            const bool isMagenta = r > 65279 && g == 0 && b > 65279;
            if (kind == GreenTexture)
                out[x] = displayGrey(sampling::clampedCorners(u, v, srcW, srcH, src)[1] >> 8);
            else if (kind == ColourTexture)
                out[x] = isMagenta ? displayGrey((x ^ y) & 8 ? 0x4f : 0x2f) : toARGB(r, g, b);
            else if (kind == PaleTexture)
                out[x] = toARGB((r + 0x7fff) / 2, (g + 0x7fff) / 2, (b + 0x7fff) / 2);
            else if (kind == SlopeTexture)
                out[x] = displayGrey((r + g) >> 9);
        }
    });
}

} // namespace

FittedArea fitArea(int dstW, int dstH, int srcW, int srcH)
{
    if (!hasArea(dstW, dstH, srcW, srcH))
        return {};
    // Full height is tried first. In a view of 800 by 600 a square picture gets columns 100 to
    // 700; one of 1600 by 900 would be 1066 wide, so it takes the full width and rows 75 to 525.
    if (const float width = std::trunc(scaledSide(srcW, srcH, dstH)); width <= float(dstW)) {
        const int left = (dstW - int(width)) / 2;
        return {left, 0, left + int(width), dstH};
    }
    const int height = std::min(int(scaledSide(srcH, srcW, dstW)), dstH), top = (dstH - height) / 2;
    return {0, top, dstW, top + height};
}

FractionRect fitFractions(int dstW, int dstH, int srcW, int srcH)
{
    const FittedArea area = fitArea(dstW, dstH, srcW, srcH);
    const float width = float(std::max(dstW, 1)), height = float(std::max(dstH, 1));
    return {float(area.left) / width, float(area.top) / height, float(area.right) / width,
            float(area.bottom) / height};
}

void fillMargins(int dstW, int dstH, uint32_t* dst, const FittedArea& area)
{
    const uint32_t margin = backgroundPixel();
    for (int y = 0; y < dstH && dstW > 0; ++y, dst += dstW) {
        const bool besidePicture = y >= area.top && y < area.bottom;
        // Rows above and below the picture are filled whole, the others only beside it; the
        // picture's own pixels are left to the draw function.
        std::fill(dst, dst + (besidePicture ? area.left : dstW), margin);
        if (besidePicture)
            std::fill(dst + area.right, dst + dstW, margin);
    }
}

void drawFitted(int dstW, int dstH, uint32_t* dst, const FittedArea& area,
                const std::function<void(int, uint32_t*)>& draw)
{
    fillMargins(dstW, dstH, dst, area);
    // draw gets the row counted from the top of the area and a pointer to that row's first picture
    // pixel. It must stay within area.width() pixels, or it overwrites the margin.
    forEachRow(area.width(), area.height(),
               [&](int y) { draw(y, dst + ptrdiff_t(area.top + y) * dstW + area.left); });
}

int MP_UI_calcFitRect(int dstW, int dstH, int srcW, int srcH, float* left, float* top, float* right, float* bottom)
{
    answer(fitFractions(dstW, dstH, srcW, srcH), left, top, right, bottom);
    return 1;
}

int MP_UI_calcGeometryFitRect(int dstW, int dstH, int srcW, int srcH, float* left, float* top, float* right,
                              float* bottom)
{
    FractionRect sides = {0, 0, 0, 0};
    if (hasArea(dstW, dstH, srcW, srcH)) {
        // Not cut to whole pixels as in fitArea. The limit of 1 takes effect on the side that
        // would overshoot the view.
        const float width = std::min(scaledSide(srcW, srcH, dstH) / float(dstW), 1.0f);
        const float height = std::min(scaledSide(srcH, srcW, dstW) / float(dstH), 1.0f);
        sides = {(1 - width) / 2, (1 - height) / 2, (1 + width) / 2, (1 + height) / 2};
    }
    answer(sides, left, top, right, bottom);
    return 1;
}

int MP_UI_renderCropView(int dstW, int dstH, uint32_t* dst, int srcW, int srcH, const uint16_t* src, float cropL,
                         float cropT, float cropR, float cropB, float* left, float* top, float* right,
                         float* bottom)
{
    if (!dst || !src) {
        answer({-1, -1, -1, -1}, left, top, right, bottom);
        return 0;
    }
    // With these three given, only the rectangle is answered and nothing is drawn, yet dst and src
    // must not be null.
    if (!left || !top || !right) {
        const FittedArea area = fitArea(dstW, dstH, srcW, srcH);
        const CropLines columns(area.width(), cropL, cropR), rows(area.height(), cropT, cropB);
        drawFitted(dstW, dstH, dst, area, [&](int y, uint32_t* out) {
            const int row = nearestOf(srcH, y, area.height());
            for (int x = 0; x < area.width(); ++x) {
                const uint16_t* const pixel = sampling::pixel(src, nearestOf(srcW, x, area.width()), row, srcW);
                out[x] = rows.keep(y) && columns.keep(x) ? toARGB(pixel) : dimmedGrey(pixel);
            }
        });
    }
    return MP_UI_calcFitRect(dstW, dstH, srcW, srcH, left, top, right, bottom);
}

int MP_UI_renderGeometryView(int dstW, int dstH, uint32_t* dst, int srcW, int srcH, const uint16_t* src,
                             const float* shapes, int valueCount, float opacity)
{
    if (MP_UI_GetCalculating() || !dst || !src)
        return 0;
    const FittedArea area = fitArea(dstW, dstH, srcW, srcH);
    const int width = area.width(), height = area.height();

    // A shorter list is followed by zeros, a longer one is cut off, and a negative count copies
    // nothing.
    std::array<float, MP_MAX_PARAMETERSETS> values = {};
    if (shapes)
        std::copy_n(shapes, std::clamp(valueCount, 0, MP_MAX_PARAMETERSETS), values.begin());
    const GeometryMask mask(width, height, values.data());
    const int share = int(clamp01(opacity) * 256);

    drawFitted(dstW, dstH, dst, area, [&](int y, uint32_t* out) {
        // Starts at 0, so without an active mask the shapes add no light.
        std::vector<float> reach(size_t(width), 0.0f);
        if (mask.isActive())
            mask.row(0, y, width, reach.data());
        const float sourceY = float(y) / float(height + 1) * float(srcH);
        for (int x = 0; x < width; ++x) {
            const auto pixel =
                sampling::clampedCorners(float(x) * float(srcW) / float(width + 1), sourceY, srcW, srcH, src);
            const int light = int(reach[size_t(x)] * 65535);
            const auto shown = [&](int c) {
                // The shift by 9 blends in 256ths and halves the result: at opacity 0.5 a value of
                // 40000 under full reach becomes 26383. Without shapes the picture keeps its
                // brightness.
                return shapes ? ((256 - share) * pixel[c] + share * light) >> 9 : pixel[c];
            };
            out[x] = toARGB(shown(0), shown(1), shown(2));
        }
    });
    return 1;
}

int MP_UI_renderTextureThumbnail(int dstW, int dstH, uint32_t* dst, int slot)
{
    const void* const src = MP_getTextureData(slot);
    if (!dst || !src)
        return 0;
    const int width = MP_getTextureWidth(slot), height = MP_getTextureHeight(slot), kind = MP_getTextureKind(slot);
    // Three bytes a pixel mean 8-bit channels; every other texture is read as 16-bit values.
    if (MP_getTextureBytesPerPixel(slot) == 3)
        drawTexture(dstW, dstH, dst, width, height, static_cast<const uint8_t*>(src), kind);
    else
        drawTexture(dstW, dstH, dst, width, height, static_cast<const uint16_t*>(src), kind);
    return 1;
}
