/*
 * Checks how 16 bit pictures become 32 bit screen pixels: zoomed parts, display gamma, painted
 * weights and the loupe. The zoom test works out the nearest pixel for each place on the screen by
 * itself, while the others compare with colours calculated by hand. Gamma and the curve for
 * painted weights are set by separate calls before rendering, so those tests depend on that order.
 */
#include "core/pictures/display_rendering.h"
#include "core/start_up.h"

#include "core/params.h"
#include "core/settings.h"
#include "core/tone_tables.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <utility>
#include <vector>

namespace {

constexpr int width = 37, height = 23;

uint32_t shown(const uint16_t* pixel)
{
    // Opaque, with the high byte of each channel: 0x8000, 0x1234 and 0xffff become 0xff8012ff.
    return 0xff000000 | pixel[0] >> 8 << 16 | pixel[1] >> 8 << 8 | pixel[2] >> 8;
}

} // namespace

TEST(DisplayRendering, ShowsTheNearestPixel)
{
    const std::vector<uint16_t> picture = randomPicture(width, height).pixels;
    // Each case gives the screen size and the part of the picture to show, whose corners may lie
    // between pixels or outside.
    const struct
    {
        const char* name;
        int dstW, dstH;
        float x0, y0, x1, y1;
    } cases[] = {{"as it is", width, height, 0, 0, width, height},
                 {"a part", 20, 10, 5, 3, 25, 13},
                 {"between the pixels", 20, 10, 5.5f, 3.5f, 25.5f, 13.5f},
                 {"larger", 600, 400, 3, 2, 9, 6},
                 {"smaller", 9, 7, 0, 0, width, height},
                 {"over the edge", width, height, -4, 5, width - 4, height + 5}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // Screen rows are three pixels longer than the image. These must keep their 4711, or the
        // renderer writes too far.
        const int stride = c.dstW + 3;
        std::vector<uint32_t> screen(size_t(stride) * c.dstH, 4711);
        ASSERT_EQ(MP_SUCCESS, MP_UI_zoomToARGBLinear({float(c.dstW), float(c.dstH), float(stride), width, height,
                                                      c.x0, c.y0, c.x1, c.y1},
                                                     picture.data(), screen.data()));
        for (int j = 0; j < c.dstH; ++j)
            for (int i = 0; i < stride; ++i) {
                // A column may come out one too low, since its step is cut to 14 bits.
                const float x = c.x0 + (c.x1 - c.x0) / c.dstW * i, y = c.y0 + (c.y1 - c.y0) / c.dstH * j;
                const auto at = [&](float column) {
                    // Places outside the picture show its nearest edge: in the last case the first
                    // columns, from -4 on, repeat column 0.
                    const int row = std::clamp(int(y), 0, height - 1);
                    return shown(&picture[(row * width + std::clamp(int(column), 0, width - 1)) * 3]);
                };
                const uint32_t pixel = screen[size_t(j) * stride + i];
                if (i < c.dstW)
                    ASSERT_TRUE(pixel == at(x) || pixel == at(x - 0.05f)) << i << ' ' << j;
                else
                    ASSERT_EQ(4711u, pixel);
            }
    }
}

TEST(DisplayRendering, AChangedGammaShowsAtOnce)
{
    MP_UI_Init("", 8);
    const uint16_t pixel[] = {32768, 0x1234, 65535};
    uint32_t screen;
    // Red is half of full: 65535 * 0.5^2.2 is about 14263, whose high byte is 55. Gamma 2.2 comes
    // back at the end to show that an earlier value takes effect again.
    for (const auto& [gamma, red] : {std::pair{2.2f, 55u}, {1.0f, 128u}, {0.5f, 181u}, {2.2f, 55u}}) {
        MP_UI_SetDisplayGamma(gamma);
        ASSERT_EQ(MP_SUCCESS, MP_UI_zoomToARGB(ZoomArea::whole(1, 1, 1, 1), pixel, &screen, 1));
        EXPECT_EQ(red, screen >> 16 & 255) << gamma;
        EXPECT_EQ(255u, screen & 255);
        // With the last argument 0 the gamma set before must not matter, and the plain high bytes
        // appear.
        MP_UI_zoomToARGB(ZoomArea::whole(1, 1, 1, 1), pixel, &screen, 0);
        EXPECT_EQ(0xff8012ffu, screen);
    }
}

TEST(DisplayRendering, WeightsTintThePicture)
{
    MP_buildSignedCurveTable(0.5f); // a painted weight counts twice
    const uint16_t picture[] = {0x4000, 0x8000, 0xc000, 0x4000, 0x8000, 0xc000, 0x4000, 0x8000, 0xc000};
    const uint16_t full[] = {65535, 65535, 65535}, half[] = {0x8000, 0x8000, 0x8000};
    // Added to the half weight, doubled by the curve, these give 0x80, a value below 0 and one
    // above the maximum. The last two are cut to 0 and 0xff.
    const int16_t painted[] = {0, -30000, 30000};
    const auto overlay = [&](float opacity, const uint16_t* w1, const int16_t* m1, const uint16_t* w2,
                             const uint16_t* w3) {
        std::vector<uint32_t> screen(3);
        EXPECT_EQ(MP_SUCCESS, MP_UI_renderWeightOverlay(ZoomArea::whole(3, 1, 3, 1), picture, opacity,
                                                        {{w1, m1}, {w2}, {w3}}, screen.data(), 0));
        return screen;
    };
    const std::vector<uint32_t> plain(3, 0xff4080c0), white(3, 0xffffffff);
    EXPECT_EQ(plain, overlay(0, full, nullptr, full, full));
    // Opacities outside 0 to 1 act like the nearer end.
    EXPECT_EQ(plain, overlay(-1, full, nullptr, full, full));
    EXPECT_EQ(white, overlay(1, full, nullptr, full, full));
    EXPECT_EQ(white, overlay(2, full, nullptr, full, full));
    // The three weights are shown as red, green and blue, and a missing one counts as 0.
    EXPECT_EQ((std::vector<uint32_t>{0xff800000, 0xff000000, 0xffff0000}),
              overlay(1, half, painted, nullptr, nullptr));
    // Halfway between picture and weights: red is (0x40 + 0x80) / 2 = 0x60, then 0x20 and 0x9f;
    // green is 0x80 / 2 and blue 0xc0 / 2.
    EXPECT_EQ((std::vector<uint32_t>{0xff604060, 0xff204060, 0xff9f4060}),
              overlay(0.5f, half, painted, nullptr, nullptr));

    std::vector<uint32_t> map(3);
    ASSERT_EQ(MP_SUCCESS, MP_UI_renderWeightMap(ZoomArea::whole(3, 1, 3, 1), half, painted, map.data()));
    EXPECT_EQ((std::vector<uint32_t>{0xff808080, 0xff000000, 0xffffffff}), map);
    // Unlike the overlay, the map does not accept a missing painted plane.
    EXPECT_EQ(MP_ZEROPOINTER, MP_UI_renderWeightMap(ZoomArea::whole(3, 1, 3, 1), half, nullptr, map.data()));
}

TEST(DisplayRendering, LoupeFramesItsCentre)
{
    std::vector<uint32_t> grid(49), screen(105 * 105);
    // Each cell has its own grey, so a mixed up cell shows.
    for (int i = 0; i < 49; ++i)
        grid[i] = 0x010101 * i;
    ASSERT_EQ(MP_SUCCESS, MP_UI_renderLoupe(105, 105, 7, 7, grid.data(), screen.data()));
    // Drops the alpha, which the grid leaves at 0.
    const auto at = [&](int x, int y) { return screen[y * 105 + x] & 0xffffff; };
    for (int i = 0; i < 105; ++i)
        EXPECT_TRUE(at(i, 0) == 0xffffff && at(0, i) == 0xffffff && at(i, 104) == 0xffffff &&
                    at(104, i) == 0xffffff);
    // 105 / 7 gives cells of 15 pixels, so the centre cell, number 24, covers 45 to 59 in both
    // directions.
    EXPECT_EQ(0xffffffu, at(45, 50)); // frame of the centre
    EXPECT_EQ(0xffffffu, at(59, 59));
    EXPECT_EQ(0x2e2e2eu, at(44, 50)); // of its neighbour
    EXPECT_EQ(grid[24], at(52, 52));
    // Column 97 / 15 = 6 and row 22 / 15 = 1 make cell 1 * 7 + 6 = 13.
    EXPECT_EQ(grid[13], at(97, 22));
    EXPECT_EQ(MP_NORESOLUTION, MP_UI_renderLoupe(105, 105, 0, 7, grid.data(), screen.data()));
}
