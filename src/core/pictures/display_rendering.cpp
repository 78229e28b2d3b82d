/*
 * Turns 16-bit pictures, weight maps and masks into 32-bit screen pixels. The zooming functions
 * share one path: the area checks the pointers, Stepping maps output rows and columns to the
 * nearest source pixels, and drawRows hands out the destination rows to be filled. Tables for
 * gamma and weight correction are fetched once before the rows and only read while drawing. The
 * loupe and the mask rendering do without Stepping and check their own arguments.
 */
#include "core/pictures/display_rendering.h"

#include "core/colour.h"
#include "core/drawing/display_pixels.h"
#include "core/row_bands.h"
#include "core/tone_tables.h"
#include "core/vectorised.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace {

VECTORISED
void convertRow(const uint16_t* __restrict in, int width, uint32_t* __restrict out)
{
    for (int x = 0; x < width; ++x)
        out[x] = toARGB(in[x * 3], in[x * 3 + 1], in[x * 3 + 2]);
}

// The nearest source pixels of a zoomed area; columns advance in steps of 1 / `one`.
class Stepping
{
public:
    // Fixed point with 14 fractional bits: a step of 0.5 becomes 8192, so column 3 from start 0 is
    // 24576 >> 14 = 1. The cast cuts the step down to a multiple of 1/16384.
    explicit Stepping(const ZoomArea& area)
        : m_area(area), m_start(int64_t(area.left * one)), m_step(int64_t(area.stepX() * one))
    {
    }
    int column(int i) const
    {
        // Clamped after the shift, so that an area reaching beyond the picture repeats its edge
        // column.
        return int(std::clamp<int64_t>((m_start + m_step * i) >> fractionBits, 0, lastColumn()));
    }
    size_t rowStart(int j) const // as the number of a pixel
    {
        // Clamped while still a float, as a negative one has no defined conversion to size_t.
        const float row = std::clamp(m_area.top + m_area.stepY() * j, 0.0f, m_area.sourceHeight - 1);
        return size_t(row) * size_t(m_area.sourceWidth);
    }
    bool showsColumnsAsTheyAre() const
    {
        // Holds for an unscaled view that starts on a whole column and lies inside the source from
        // left to right. Then no column needs clamping and a row can be converted in one run.
        return m_step == one && m_start % one == 0 && m_start >= 0 &&
               (m_start >> fractionBits) + int64_t(m_area.width) <= int64_t(m_area.sourceWidth);
    }

private:
    static constexpr int fractionBits = 14, one = 1 << fractionBits;

    int64_t lastColumn() const { return int64_t(m_area.sourceWidth) - 1; }
    ZoomArea m_area;
    int64_t m_start, m_step;
};

// draw(j, destination row) for every row.
template <typename Draw> void drawRows(const ZoomArea& area, uint32_t* dst, const Draw& draw)
{
    // The stride counts pixels of dst, not bytes.
    forEachRow(int(area.width), int(area.height), [&](int j) { draw(j, dst + size_t(j) * size_t(area.stride)); });
}

} // namespace

int MP_UI_convertRGB48ToARGB32(int width, int height, const uint16_t* src, uint32_t* dst)
{
    return MP_UI_zoomToARGBLinear(ZoomArea::whole(width, height, width, height), src, dst);
}

int MP_UI_zoomToARGBLinear(const ZoomArea& area, const uint16_t* src, uint32_t* dst)
{
    return MP_UI_zoomToARGB(area, src, dst, false);
}

int MP_UI_zoomToARGB(const ZoomArea& area, const uint16_t* src, uint32_t* dst, int useGamma)
{
    if (const int code = area.check(src, dst))
        return code;
    const int width = int(area.width);
    const Stepping source(area);
    // Has to live until the last row is drawn, since gamma points into its data.
    const GammaTable table = useGamma ? displayGammaTable() : nullptr;
    const uint16_t* const gamma = table ? table->data() : nullptr;
    drawRows(area, dst, [&](int j, uint32_t* out) {
        const uint16_t* row = src + source.rowStart(j) * 3;
        if (!gamma && source.showsColumnsAsTheyAre())
            return convertRow(row + source.column(0) * 3, width, out);
        for (int i = 0; i < width; ++i) {
            const uint16_t* pixel = row + ptrdiff_t(source.column(i)) * 3;
            out[i] = gamma ? toARGB(gamma[pixel[0]], gamma[pixel[1]], gamma[pixel[2]])
                           : toARGB(pixel[0], pixel[1], pixel[2]);
        }
    });
    return MP_SUCCESS;
}

int MP_UI_renderWeightMap(const ZoomArea& area, const uint16_t* weightMap, const int16_t* manualMap, uint32_t* dst)
{
    // One argument stands for both maps: if manualMap is missing, the check gets null just as for
    // a missing weightMap.
    if (const int code = area.check(manualMap ? weightMap : nullptr, dst))
        return code;
    const Stepping source(area);
    const auto curve = MP_signedCurveTable();
    const CorrectedWeight weight{weightMap, manualMap, curve->data()};
    drawRows(area, dst, [&](int j, uint32_t* out) {
        const size_t row = source.rowStart(j);
        for (int i = 0; i < int(area.width); ++i) {
            const int grey = weight.at(row + source.column(i));
            out[i] = toARGB(grey, grey, grey);
        }
    });
    return MP_SUCCESS;
}

int MP_UI_renderWeightOverlay(const ZoomArea& area, const uint16_t* src, float opacity,
                              const WeightLayer (&redGreenBlue)[3], uint32_t* dst, int useGamma)
{
    if (const int code = area.check(src, dst))
        return code;
    const auto curve = MP_signedCurveTable();
    const auto corrected = [&](const WeightLayer& layer) {
        return CorrectedWeight{layer.computed, layer.painted, curve->data()};
    };
    const auto& [red, green, blue] = redGreenBlue;
    const CorrectedWeight weights[] = {corrected(red), corrected(green), corrected(blue)};
    const GammaTable gamma = useGamma ? displayGammaTable() : nullptr;
    // The opacity as a whole number of parts of wholeShare, clamped so that 1.5 counts as 1.
    const int share = int(clamp01(opacity) * wholeShare);
    const float stepX = area.stepX();
    const Stepping source(area);
    drawRows(area, dst, [&](int j, uint32_t* out) {
        const size_t row = source.rowStart(j);
        for (int i = 0; i < int(area.width); ++i) {
            const size_t pixel = row + size_t(std::clamp(area.left + stepX * i, 0.0f, area.sourceWidth - 1));
            int channels[3];
            for (int c = 0; c < 3; ++c) {
                const int value = src[pixel * 3 + c];
                // Gamma goes on the picture's value only; the weight is mixed in as it is.
                channels[c] = mixWhole(gamma ? (*gamma)[value] : value, weights[c].at(pixel), share);
            }
            out[i] = toARGB(channels[0], channels[1], channels[2]);
        }
    });
    return MP_SUCCESS;
}

int MP_UI_renderLoupe(int outW, int outH, int gridW, int gridH, const uint32_t* srcPixels, uint32_t* dst)
{
    if (!srcPixels || !dst)
        return MP_ZEROPOINTER;
    // At least one output pixel for each cell, so that cellW and cellH can't be 0 in the divisions
    // below.
    if (gridW < 1 || gridH < 1 || outW < gridW || outH < gridH)
        return MP_NORESOLUTION;
    constexpr uint32_t white = 0xffffffff, grey = 0xff2e2e2e;
    const int cellW = outW / gridW, cellH = outH / gridH;
    // Where a cell begins; what the division leaves over goes to the last one.
    const auto isBorder = [](int x, int cell, int size, int count, int all) {
        return x == cell * size || x == (cell + 1 == count ? all : (cell + 1) * size) - 1;
    };
    for (int y = 0; y < outH; ++y)
        for (int x = 0; x < outW; ++x) {
            // 100 pixels for 7 cells make them 14 wide; x = 99 would fall into column 7 and is
            // brought back to 6, whose cell spans 84 to 99.
            const int column = std::min(x / cellW, gridW - 1), row = std::min(y / cellH, gridH - 1);
            uint32_t colour = srcPixels[row * gridW + column] | opaqueBlack;
            // Both ends of a cell count as border, so neighbours each draw their own line and the
            // lines between cells are two pixels thick.
            if (isBorder(x, column, cellW, gridW, outW) || isBorder(y, row, cellH, gridH, outH))
                colour = column == gridW / 2 && row == gridH / 2 ? white : grey;
            // Comes last, so that the white outer frame covers the cell borders.
            if (x == 0 || y == 0 || x == outW - 1 || y == outH - 1)
                colour = white;
            dst[size_t(y) * outW + x] = colour;
        }
    return MP_SUCCESS;
}

void MP_UI_renderMaskPlane(int width, int height, int x0, int y0, int x1, int y1, int outWidth, int outHeight,
                           const uint16_t* plane, uint32_t* out, bool withAlpha, float gamma)
{
    if (!plane || !out || width < 1 || height < 1 || outWidth < 1 || outHeight < 1)
        return;
    // Only the high byte of a mask value is shown, so 256 entries cover them all and the power
    // isn't computed for each pixel.
    std::array<uint32_t, 256> greys;
    for (size_t i = 0; i < greys.size(); ++i) {
        // The tiny addend keeps a result that rounding left just under a whole number from being
        // cut to the one below. A gamma that is too small, negative or NaN counts as 0.001.
        const auto grey = uint32_t(std::pow(double(i) / 255, gamma > 0.001f ? gamma : 0.001f) * 255 + 1e-9);
        // The product repeats the grey in all four bytes, 0x80 as 0x80808080: white premultiplied
        // by its opacity.
        greys[i] = withAlpha ? grey * 0x01010101 : displayGrey(int(grey));
    }
    x0 = std::clamp(x0, 0, width);
    y0 = std::clamp(y0, 0, height);
    // x1 is kept at or right of x0, so a reversed area or one outside the mask gives 0 columns.
    // Output pixels beyond the copied part keep what they held.
    const int columns = std::min(std::clamp(x1, x0, width) - x0, outWidth);
    const int rows = std::min(std::clamp(y1, y0, height) - y0, outHeight);
    for (ptrdiff_t y = 0; y < rows; ++y)
        for (ptrdiff_t x = 0; x < columns; ++x)
            out[y * outWidth + x] = greys[plane[(y0 + y) * width + x0 + x] >> 8];
}
