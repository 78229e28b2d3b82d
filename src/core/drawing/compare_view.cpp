/*
 * Draws two pictures on the sides of a seam, and the grey scale for choosing limits. For the
 * pictures, fitArea finds the place, Seam gives each row the column where the second side begins,
 * and each pixel is sampled, converted for display, hatched and perhaps greyed, in that order.
 * Marks decides for both drawings which levels are hatched, on 0..65535 for pictures and 0..255
 * for the scale.
 */
#include "core/drawing/compare_view.h"

#include "core/drawing/display_pixels.h"
#include "core/drawing/fitted_views.h"
#include "core/samplers.h"

#include <algorithm>
#include <cmath>

namespace {

// The marked ones among the levels 0..white.
struct Marks
{
    int mode;
    float lo, hi, white;

    int levelOf(float brightness) const { return int(brightness * white); }
    bool isAround(float limit, int level) const
    {
        // The band is twice this wide, one of the scale's 11 parts. A limit of 0.5 on 0..255 marks
        // the levels 116 to 138, as both ends are excluded.
        constexpr float reach = 1 / 22.0f;
        return levelOf(limit - reach) < level && level < levelOf(limit + reach);
    }
    bool cover(int level, bool withLowerLimit) const
    {
        const int low = levelOf(lo), high = levelOf(hi);
        switch (mode) {
        case MarksAroundLimits:
            return isAround(lo, level) || isAround(hi, level);
        case MarksBetweenLimits:
            return (level == low ? withLowerLimit : level > low) && level <= high;
        case MarksOutsideLimits:
            // The pictures include the lower limit, so limits of 0 and 1 mark pure black and white
            // there, while the scale leaves its level 0 plain.
            return (level == low ? withLowerLimit : level < low) || level >= high;
        default:
            return false;
        }
    }
};

// Where the second picture begins in each row of the area.
class Seam
{
public:
    Seam(const FittedArea& area, float x1, float y1, float x2, float y2)
        : m_width(area.width()), m_isLevel(std::abs(y2 - y1) <= 0.01f), m_isUpright(std::abs(x2 - x1) <= 0.01f)
    {
        // The upper point must come first, since at() counts its rows from m_topY.
        if (y1 > y2) {
            std::swap(x1, x2);
            std::swap(y1, y2);
        }
        const float lastColumn = float(area.width() - 1), lastRow = float(area.height() - 1);
        m_topX = std::trunc(x1 * lastColumn);
        m_bottomX = std::trunc(x2 * lastColumn);
        m_topY = int(y1 * lastRow);
        // At least 1, because at() divides by it.
        m_rows = std::max(int(y2 * lastRow) - m_topY - 1, 1);
    }

    int at(int y) const
    {
        // Level is tested first, so two points that coincide split the picture by rows. A slanted
        // line runs on beyond its two points, hence the limits below.
        const float column = m_isLevel     ? float(y < m_topY ? m_width : 0)
                             : m_isUpright ? m_topX
                                           : mix(m_topX, m_bottomX, float(y - m_topY) / float(m_rows));
        return int(std::min(std::max(column, 0.0f), float(m_width - 1)));
    }

private:
    int m_width;
    bool m_isLevel, m_isUpright;
    float m_topX, m_bottomX;
    int m_topY, m_rows;
};

struct Side
{
    const uint16_t* picture;
    const uint16_t* gamma; // null: none
};

uint32_t inGrey(uint32_t pixel)
{
    return displayGrey(int((pixel >> 16 & 0xff) + (pixel >> 8 & 0xff) + (pixel & 0xff)) / 3);
}

} // namespace

int MP_UI_renderCompareView(int dstW, int dstH, uint32_t* dst, int srcW, int srcH, const uint16_t* imageA,
                            const uint16_t* imageB, int gammaA, int gammaB, float x1, float y1, float x2, float y2,
                            int swap, float clipLo, float clipHi, int clipMode, int colourA)
{
    if (!dst || !imageA || !imageB)
        return 0;
    const FittedArea area = fitArea(dstW, dstH, srcW, srcH);
    const Seam seam(area, clamp01(x1), clamp01(y1), clamp01(x2), clamp01(y2));
    const Marks marks = {clipMode, clamp01(clipLo), clamp01(clipHi), 65535};
    // Held until the drawing ends, because Side keeps only bare pointers into the table.
    const GammaTable gamma = gammaA || gammaB ? displayGammaTable() : nullptr;
    Side first = {imageA, gammaA ? gamma->data() : nullptr}, second = {imageB, gammaB ? gamma->data() : nullptr};
    if (swap)
        std::swap(first, second);

    drawFitted(dstW, dstH, dst, area, [&](int y, uint32_t* out) {
        const int split = seam.at(y), row = nearestOf(srcH, y, area.height());
        for (int x = 0; x < area.width(); ++x) {
            const Side& side = x < split ? first : second;
            const uint16_t* const pixel =
                sampling::pixel(side.picture, nearestOf(srcW, x, area.width()), row, srcW);
            uint32_t shown = side.gamma ? toARGB(side.gamma[pixel[0]], side.gamma[pixel[1]], side.gamma[pixel[2]])
                                        : toARGB(pixel);
            const int viewX = area.left + x, viewY = area.top + y;
            // Crossed diagonals that repeat every four pixels, counted from the view's corner.
            // What is marked depends on the stored values, before any gamma.
            const bool isOnHatching = (viewX & 3) == (viewY & 3) || ((viewX + viewY) & 3) == 2;
            if (isOnHatching && marks.cover((pixel[0] + 2 * pixel[1] + pixel[2]) >> 2, true))
                shown ^= 0xffffff;
            out[x] = x < split && !colourA ? inGrey(shown) : shown;
        }
    });
    return 1;
}

int MP_UI_drawRangeScale(int width, int height, uint32_t* dst, float lo, float hi, int mode, int phase)
{
    if (!dst || width < 1 || height < 1)
        return 0;
    constexpr int parts = 11;
    const Marks marks = {mode, clamp01(lo), clamp01(hi), 255};
    const auto isTick = [&](int x) {
        for (int k = 1; k < parts; ++k)
            if (x == k * width / parts)
                return x >= 1 && x < width - 1;
        return false;
    };
    for (int x = 0; x < width; ++x) {
        const int level = x * 255 / width;
        // Ticks run against the scale: at level 23 they are 140, at level 231 they are 36. With
        // MarksNone the rest is squeezed into 63..126.
        const int plain = isTick(x) ? (303 - level) >> 1 : mode == MarksNone ? level / 4 + 63 : level;
        // Moves the grey 80/256 of the way towards the opposite of its level: a plain 200 becomes
        // 154.
        const int hatched = marks.cover(level, false) ? (176 * plain + 80 * (255 - level)) >> 8 : plain;
        for (int y = 0; y < height; ++y) {
            const int shift = (phase + y) % 6;
            const bool isOnHatching = x % 6 == shift || 5 - (x + 1) % 6 == shift;
            dst[ptrdiff_t(y) * width + x] = displayGrey(isOnHatching ? hatched : plain);
        }
    }
    return 1;
}
