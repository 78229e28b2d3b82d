/*
 * Darkens the picture in place around text, with the mask deciding both where and how much. The
 * affected rectangle is first cut to the area and the mask, then each band of rows counts text
 * with running sums over columns, so a pixel needs one subtraction instead of 121 tests. The mask
 * is never written, so the order of the bands does not matter.
 */
#include "core/drawing/text_shadow.h"

#include "core/row_bands.h"
#include "core/samplers.h"

#include <algorithm>
#include <vector>

// A pixel darkens by the share of text among its 11 x 11 neighbours.
void MP_UI_paintTextShadow(uint16_t* image, const uint16_t* mask, int imageW, int maskW, int maskH, int textL,
                           int textR, int textT, int textB, int areaL, int areaR, int areaT, int areaB)
{
    constexpr int reach = 5;
    // From here on, positions are those of the mask.
    const int left = std::max({textL - reach, areaL, 0}) - areaL, top = std::max({textT - reach, areaT, 0}) - areaT;
    const int right = std::min(std::min({textR + reach, areaR, imageW}) - areaL, maskW);
    const int bottom = std::min(std::min(textB + reach, areaB) - areaT, maskH);
    if (!image || !mask || left >= right || top >= bottom)
        return;
    // Only the first channel of a mask pixel is tested, and any value but 0 counts as text.
    const auto isText = [&](int x, int y) { return *sampling::pixel(mask, x, y, maskW) != 0; };

    forRows(
        bottom - top,
        [&](int first, int end) {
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
                    // Text pixels keep their colour; only their surroundings darken.
                    if (isText(x, y))
                        continue;
                    const int x0 = std::max(x - reach, 0), x1 = std::min(x + reach + 1, maskW);
                    // At the mask's edges the window shrinks and the share is taken of what
                    // remains: in a corner that is 6 x 6 = 36 pixels.
                    const int area = (x1 - x0) * (y1 - y0), text = textLeftOf[size_t(x1)] - textLeftOf[size_t(x0)];
                    const int light = 256 * (area - text) / area;
                    uint16_t* const pixel = image + (ptrdiff_t(areaT + y) * imageW + areaL + x) * 3;
                    for (int c = 0; c < 3; ++c)
                        pixel[c] = uint16_t(pixel[c] * light >> 8);
                }
            }
        },
        maskW);
}
