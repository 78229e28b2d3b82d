/*
 * Draws the weight brush as a picture of one colour whose alpha follows the brush's shape. The
 * opacity of each pixel comes from a level computed for the brush type that the settings name. The
 * last picture is kept in static storage along with the values it was made from, and an equal
 * request returns it unchanged. That storage has no lock, so calls must come from one thread.
 */
#include "fusion/weights/brush_cursor.h"

#include "core/settings.h"
#include "fusion/weights/weight_brush.h"

#include <algorithm>
#include <cmath>
#include <vector>

// Opacity of the brush in a pixel of its picture, up to 32; negative outside the brush.
static int cursorLevel(int brushType, int width, int height, int column, int row)
{
    const int middleX = width / 2, middleY = height / 2, quarter = height / 4, threeQuarters = 3 * height / 4;
    const int along = std::abs(column - middleX), across = std::abs(row - middleY);
    // 32 at the middle, falling to 0 at half the width and negative further out: with a width of
    // 64, a distance of 16 gives 24.
    const auto slope = [&](int distance) { return int((1 - float(distance) / float(middleX)) * 32); };
    const auto isWithin = [](int i, int size, int first, int last, int parts) {
        return i >= first * size / parts && i <= last * size / parts;
    };
    switch (brushType) {
    case BrushTypeCircle: {
        const float radius = float(std::max(width, height)) * 0.5f;
        const float dx = float(width) * 0.5f - float(column), dy = float(height) * 0.5f - float(row);
        const float share = 1 - (dx * dx + dy * dy) / (radius * radius);
        // 31 at the middle. The minimum of 1 keeps the rim apart from the outside, which is -1.
        return share <= 0 ? -1 : std::max(1, (255 - int(255 * (1 - share))) >> 3);
    }
    case BrushTypeSquareSoft:
        return slope(std::max(along, across));
    case BrushTypeSquareHard:
        return 16;
    case BrushTypeRaute:
        return slope(along + across);
    case BrushTypeBlock1:
        return isWithin(row, height, 1, 3, 4) ? slope(std::max(along, 2 * across)) : 0;
    case BrushTypeBlock2:
        return isWithin(column, width, 1, 3, 4) ? slope(std::max(2 * along, across)) : 0;
    case BrushTypeDreieck1:
        // The tip is at a quarter of the height, and each row below is one pixel wider on either
        // side.
        return row >= quarter && row < threeQuarters && along <= row - quarter ? 16 : 0;
    case BrushTypeDreieck2:
        return row >= quarter && row < threeQuarters && along <= threeQuarters - row ? 16 : 0;
    case BrushTypeStab1:
        return isWithin(row, height, 7, 9, 16) ? slope(std::max(along, 8 * across)) : 0;
    case BrushTypeStab2:
        return isWithin(column, width, 7, 9, 16) ? slope(std::max(8 * along, across)) : 0;
    default:
        return 0;
    }
}

const uint32_t* MP_UI_calcBrushCursor(int width, int height, int red, int green, int blue, float opacity)
{
    struct Key
    {
        int width, height, type, red, green, blue;
        float opacity;
        bool operator==(const Key&) const = default;
    };
    static Key shown{};
    static std::vector<uint32_t> pixels;

    // NaN is unequal to itself, so such a key would never match the stored one.
    if (width < 2 || height < 2 || std::isnan(opacity))
        return nullptr;
    const Key key{width, height, MP_UI_GetBrushType(), red, green, blue, opacity};
    if (key == shown)
        return pixels.data();
    // Empty until the new pixels are complete; its width of 0 matches no request that gets this
    // far.
    shown = {};
    pixels.resize(size_t(width) * height);
    const uint32_t colour = uint32_t(red & 255) << 16 | uint32_t(green & 255) << 8 | uint32_t(blue & 255);
    for (int row = 0; row < height; ++row)
        for (int column = 0; column < width; ++column) {
            const int level = cursorLevel(key.type, width, height, column, row);
            const uint32_t alpha = uint32_t(std::clamp(opacity * float(level), 0.0f, 255.0f));
            // Outside the brush the whole pixel is 0, while a level of 0 keeps the colour with an
            // alpha of 0.
            pixels[size_t(row) * width + column] = level < 0 ? 0 : alpha << 24 | colour;
        }
    shown = key;
    return pixels.data();
}
