/*
 * Paints, erases and smooths brush dabs in a signed 16 bit weight map and compares the weights
 * pixel by pixel, then does the same for the image of the cursor. The type of the brush and the
 * panorama mode are settings of the program that the calls read, so a test sets them before it
 * paints. The maps themselves belong to the tests and are passed in as plain pointers with their
 * width and height.
 */
#include "core/scratch.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "fusion/weights/brush_cursor.h"
#include "fusion/weights/weight_brush.h"

#include <algorithm>
#include <cmath>
#include <gtest/gtest.h>
#include <limits>

namespace {

constexpr int width = 120, height = 90;
using Map = std::vector<int16_t>;

int16_t at(const Map& map, int x, int y)
{
    return map[y * width + x];
}

// Counts the weights that aren't 0, which is the area of a dab on an empty map.
int touched(const Map& map)
{
    return int(map.size() - std::count(map.begin(), map.end(), 0));
}

} // namespace

TEST(WeightBrush, EveryShapePaintsErasesAndSmooths)
{
    MP_UI_Init("", 8);
    struct
    {
        BrushType type;
        int middle, right, below; // weights in the middle, 8 pixels to its right and 8 below it
        // Pixels with a weight other than 0. A soft brush of radius 20 has already reached 0 at
        // distance 20, so it covers 39 * 39, while the hard square keeps its rim and covers 41 *
        // 41. The weights fit a linear fall for the soft square, 32767 * (1 - 8 / 20) = 19660, and
        // a quadratic one for the circle, 32767 * (1 - 64 / 400) = 27524.
        int area;
    } const cases[] = {
        {BrushTypeCircle, 32767, 27524, 27524, 1245},     {BrushTypeSquareSoft, 32767, 19660, 19660, 39 * 39},
        {BrushTypeSquareHard, 8191, 8191, 8191, 41 * 41}, {BrushTypeRaute, 16383, 9830, 9830, 761},
        {BrushTypeBlock1, 32767, 19660, 6553, 39 * 19},   {BrushTypeBlock2, 32767, 6553, 19660, 39 * 19},
        {BrushTypeDreieck1, 8191, 8191, 8191, 400},       {BrushTypeDreieck2, 8191, 8191, 8191, 440},
        {BrushTypeStab1, 32767, 19660, 0, 39 * 5},        {BrushTypeStab2, 32767, 0, 19660, 39 * 5},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.type);
        MP_UI_SetBrushType(c.type);
        Map map(width * height);
        // The fractions are dropped: 60.9 and 45.5 mean pixel 60, 45, and the areas are counted
        // from there.
        MP_paintBrushToWeightMap(width, height, 60.9f, 45.5f, map.data(), 20, 1);
        EXPECT_NEAR(c.middle, at(map, 60, 45), 1);
        EXPECT_NEAR(c.right, at(map, 68, 45), 1);
        EXPECT_NEAR(c.below, at(map, 60, 53), 1);
        EXPECT_EQ(c.area, touched(map));

        // Smoothing takes weight from under the brush, and nowhere else.
        Map smooth = map;
        MP_smoothBrushArea(width, height, 60.9f, 45.5f, smooth.data(), 20);
        EXPECT_LT(at(smooth, 60, 45), at(map, 60, 45));
        EXPECT_GT(at(smooth, 60, 45), 0);
        for (int i = 0; i < width * height; ++i) {
            // Outside the square of 41 * 41 pixels around the middle, where smoothing mustn't
            // change a weight.
            const bool isFar = std::abs(i % width - 60) > 20 || std::abs(i / width - 45) > 20;
            ASSERT_TRUE(map[i] == smooth[i] || !isFar);
        }

        // Erasing with the same place and radius must reach all that the dab has painted, rim
        // included.
        MP_clearBrushInWeightMap(width, height, 60.9f, 45.5f, map.data(), 20);
        EXPECT_EQ(0, touched(map));
    }
}

TEST(WeightBrush, DabsEndAtTheEdgesOfTheMapAndOfTheirRange)
{
    MP_UI_Init("", 8);
    // The types 10 and -1 belong to none of the ten shapes; they too must stay within the map. The
    // places lie on the edges, a little outside, and so far outside that a radius of 15 doesn't
    // reach the map.
    for (const int type : {0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, -1})
        for (const auto& [x, y] :
             {std::pair(0, 0), {60, -5}, {119, 89}, {-8, 40}, {125, 95}, {60, 300}, {-200, 40}}) {
            SCOPED_TRACE(testing::Message() << "brush " << type << " at " << x << ", " << y);
            MP_UI_SetBrushType(type);
            // The same dab in the middle of a larger map shows what the edges must leave.
            Map map(width * height), large(9 * width * height);
            for (int i = 0; i < 100; ++i) {
                // Negative strengths lower the weights. A hundred of them, by turns weak and
                // strong, push the weights against their lower end.
                MP_paintBrushToWeightMap(width, height, float(x), float(y), map.data(), 15, i % 2 ? -2 : -0.4f);
                MP_paintBrushToWeightMap(3 * width, 3 * height, float(x + width), float(y + height), large.data(),
                                         15, i % 2 ? -2 : -0.4f);
            }
            for (int row = 0; row < height; ++row)
                for (int column = 0; column < width; ++column)
                    ASSERT_EQ(large[(row + height) * 3 * width + column + width], at(map, column, row));
            // The range is symmetric: -32768 would fit into the type but mustn't occur.
            EXPECT_GE(*std::min_element(map.begin(), map.end()), -32767);
        }
    MP_UI_SetBrushType(BrushTypeCircle);
    Map map(width * height);
    // At the upper end the sum must stop at 32767 and not wrap round to negative weights. Pixel 70
    // lies off the middle, where a dab of the circle is weaker, and still gets there after enough
    // dabs.
    for (int i = 0; i < 100; ++i)
        MP_paintBrushToWeightMap(width, height, 60, 45, map.data(), 30, 1);
    EXPECT_EQ(32767, at(map, 60, 45));
    EXPECT_EQ(32767, at(map, 70, 45));
}

TEST(WeightBrush, SmoothingGoesOnAcrossTheSeamOfAPanorama)
{
    MP_UI_Init("", 8);
    for (const bool panorama : {false, true}) {
        MP_UI_SetDeGhostPanorama(panorama);
        Map map(width * height);
        // Weight stands in columns 111 to 119 alone, at the right edge. A brush of radius 10 at
        // column 2 reaches it just by going on to the left across the edge, which it may do in a
        // panorama.
        for (int i = 0; i < width * height; ++i)
            map[i] = i % width > 110 ? 20000 : 0;
        MP_smoothBrushArea(width, height, 2, 45, map.data(), 10);
        EXPECT_EQ(panorama, at(map, 2, 45) > 0);
    }
    // The mode outlasts the test, so it is switched off for those that follow.
    MP_UI_SetDeGhostPanorama(0);
}

TEST(WeightBrush, SenselessBrushesChangeNothing)
{
    MP_UI_Init("", 8);
    const float nan = std::numeric_limits<float>::quiet_NaN(), infinity = std::numeric_limits<float>::infinity();
    for (int type = 0; type < 10; ++type) {
        MP_UI_SetBrushType(type);
        // Weights other than 0, so that an unwanted erasing would show as well.
        const Map before(width * height, 1000);
        Map map = before;
        // No radius, a negative one, values that aren't numbers, an infinite place, and 3e9, which
        // is beyond the range of a 32 bit integer.
        for (const auto& [x, y, radius] : {std::tuple(60.0f, 45.0f, 0.0f),
                                           {60.0f, 45.0f, -5.0f},
                                           {60.0f, 45.0f, nan},
                                           {nan, 45.0f, 9.0f},
                                           {60.0f, -infinity, 9.0f},
                                           {3e9f, 45.0f, 9.0f}}) {
            MP_paintBrushToWeightMap(width, height, x, y, map.data(), radius, 1);
            MP_clearBrushInWeightMap(width, height, x, y, map.data(), radius);
            MP_smoothBrushArea(width, height, x, y, map.data(), radius);
        }
        MP_paintBrushToWeightMap(width, height, 60, 45, map.data(), 10, nan);
        MP_paintBrushToWeightMap(width, height, 60, 45, nullptr, 10, 1);
        // Has the smoothing go without its scratch memory; it must then leave the map as it was.
        // The 0 afterwards ends this.
        failScratchRequest(1);
        MP_smoothBrushArea(width, height, 60, 45, map.data(), 10);
        failScratchRequest(0);
        EXPECT_EQ(before, map) << type;
    }
}

TEST(WeightBrush, TheCursorShowsTheBrush)
{
    MP_UI_Init("", 8);
    // A cursor one pixel wide isn't drawn, and the caller gets null.
    EXPECT_EQ(nullptr, MP_UI_calcBrushCursor(1, 40, 1, 2, 3, 1));
    struct
    {
        BrushType type;
        // The hard square alone reaches the rim, with the same alpha as in its middle.
        unsigned middle, corner, edge; // alpha in the middle, in the corner and in the middle of the left edge
    } const cases[] = {
        {BrushTypeCircle, 31, 0, 0}, {BrushTypeSquareSoft, 32, 0, 0}, {BrushTypeSquareHard, 16, 16, 16},
        {BrushTypeRaute, 32, 0, 0},  {BrushTypeBlock1, 32, 0, 0},     {BrushTypeDreieck1, 16, 0, 0},
        {BrushTypeStab2, 32, 0, 0},
    };
    for (const auto& c : cases) {
        MP_UI_SetBrushType(c.type);
        const uint32_t* pixels = MP_UI_calcBrushCursor(40, 40, 0x11, 0x22, 0x33, 1);
        ASSERT_NE(nullptr, pixels);
        // Alpha is in the top byte and the three colour values follow in the order of the
        // arguments, not scaled by the alpha.
        EXPECT_EQ(c.middle << 24 | 0x112233, pixels[20 * 40 + 20]) << c.type;
        EXPECT_EQ(c.corner, pixels[0] >> 24) << c.type;
        EXPECT_EQ(c.edge, pixels[20 * 40] >> 24) << c.type;
        // The same address comes back, so the function keeps the buffer and the next call
        // overwrites it. Pixels must be read before that, as above.
        EXPECT_EQ(pixels, MP_UI_calcBrushCursor(40, 40, 0x11, 0x22, 0x33, 1));
        // A hundredfold strength must stop at the full alpha of 255 and not spill over the byte.
        EXPECT_EQ(255u, MP_UI_calcBrushCursor(40, 40, 0x11, 0x22, 0x33, 100)[20 * 40 + 20] >> 24);
    }
}
