#include "core/drawing/picker_overlay.h"
#include "core/params.h"
#include "core/scratch.h"

#include <gtest/gtest.h>
#include <vector>

namespace {

// Each shape over an even grey photo, told by single pixels of the result.
TEST(PickerOverlay, ShapesStandWhereTheirValuesSay)
{
    constexpr int width = 120, height = 100;
    const std::vector<uint16_t> photo(30 * 25 * 3, 0x8000);
    const float position[] = {0.5f, 0.5f}, corner[] = {0, 0}, line[] = {0.25f, 0.5f, 0.75f, 0.5f, 0.5f, 1},
                colour[] = {0.5f, 0.5f, 1, 0.5f, 0},
                straight[] = {0, 0, 0.2f, 0.2f, 0.4f, 0.4f, 0.6f, 0.6f, 0.8f, 0.8f, 1, 1},
                beyond[] = {0, 1.5f, 0.2f, 1.5f, 0.4f, 1.5f, 0.6f, 1.5f, 0.8f, 1.5f, 1, 1.5f};
    const struct
    {
        const char* what;
        PickerShape shape;
        const float* values;
        int x, y;
        uint32_t colour;
        int marker = CrossMarker;
    } cases[] = {
        {"marker", PositionShape, position, 60, 50, 0xffffffff},
        {"its edge", PositionShape, position, 64, 50, 0xff3f3f3f},
        {"its cross", PositionShape, position, 60, 43, 0xffffffff},
        {"the photo", PositionShape, position, 71, 51, 0xff808080},
        {"pushed inside", PositionShape, corner, 5, 5, 0xff3f3f3f},
        {"sun", PositionShape, position, 60, 45, 0xffffff00, SunMarker},
        {"horizon", PositionShape, position, 20, 51, 0xffcbcbcb, HorizonMarker},
        {"no marker", PositionShape, position, 61, 51, 0xff808080, 4},
        {"side of a triangle", TriangleShape, line, 45, 50, 0xffcbcbcb},
        {"the line goes on to the edge", LineShape, line, 1, 50, 0xffcbcbcb},
        {"photo below the curve", CurveShape, straight, 31, 30, 0xff3f3f3f},
        {"the curve", CurveShape, straight, 36, 70, 0xffcbcbcb},
        {"scale", CurveShape, straight, 3, 88, 0xff949494},
        {"too high", CurveShape, beyond, 31, 0, 0xffcb553e},
        {"picked colour", ColourShape, colour, 2, 2, 0xffff7f00},
        {"the wheel", ColourShape, colour, 60, 25, 0xff7f3f3f},
    };
    for (const auto& test : cases) {
        std::vector<uint32_t> result(width * height);
        const PickerOverlay overlay{test.shape, test.values, photo.data(), 30, 25, 0, test.marker};
        ASSERT_EQ(MP_UI_drawPickerOverlay(overlay, width, height, result.data()), MP_SUCCESS);
        EXPECT_EQ(result[size_t(test.y) * width + size_t(test.x)], test.colour) << test.what;
    }
}

TEST(PickerOverlay, WithoutMemoryNothingIsDrawn)
{
    uint32_t pixel = 7;
    failScratchRequest(1);
    EXPECT_EQ(MP_UI_drawPickerOverlay({}, 1, 1, &pixel), MP_ZEROPOINTER);
    failScratchRequest(0);
    EXPECT_EQ(pixel, 7u);
}

} // namespace
