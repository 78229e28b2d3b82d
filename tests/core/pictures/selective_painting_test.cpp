/*
 * The tests cover painting a mask with a brush and applying effects through such masks. A brush
 * first calculates a stroke around its centre, which can stop at edges in the picture, and then
 * adds it to a mask or subtracts it. The effect tests share a fixture: a test sets layers,
 * textures or composites in the context, and expectPixel() runs the calculation through result()
 * and looks at one pixel of the last painted row. The rows below it have to come out as the
 * source.
 */
#include "core/params.h"
#include "core/pictures/display_rendering.h"
#include "core/pictures/selective_brush.h"
#include "core/pictures/selective_effects.h"
#include "core/texture_table.h"
#include "support/test_pictures.h"
#include "support/thread_count.h"

#include <cstdlib>
#include <gtest/gtest.h>

namespace {

using Context = SSePaContext;
using Rgb = std::array<int, 3>;

int strokeAt(const SelectiveBrush& brush, int dx, int dy)
{
    return brush.stroke()[(SelectiveBrush::middle + dy) * SelectiveBrush::side + SelectiveBrush::middle + dx];
}

void fillColumns(Picture& picture, int first, int end, uint16_t value)
{
    for (int y = 0; y < picture.height; ++y)
        std::fill_n(&picture.pixels[size_t(y * picture.width + first) * 3], (end - first) * 3, value);
}

Rgb rgbAt(const Picture& picture, int x, int y)
{
    const uint16_t* const pixel = &picture.pixels[size_t(y * picture.width + x) * 3];
    return {pixel[0], pixel[1], pixel[2]};
}

// A picture of 100 x 60 under a mask of twice that size whose upper half is painted.
class SelectiveEffects : public testing::Test
{
protected:
    Picture unedited = uniformPicture(100, 60, 40000, 20000, 12000), source = unedited;
    std::vector<uint16_t> mask = std::vector<uint16_t>(200 * 120);
    // This points into mask, so mask has to be declared before it and must not be resized
    // afterwards.
    const Context::Layer painted{mask.data(), true, 1};
    Context context;

    SelectiveEffects() { std::fill_n(mask.begin(), 200 * 60, 65535); }
    ~SelectiveEffects() override { MP_UI_FreeTexture(7); }

    Picture result(int expectedCode = MP_SUCCESS)
    {
        // A pixel that isn't written keeps 1, 2, 3, by which the tests recognise it. Sizes and
        // pointers are set on each call, because tests replace the context by an empty one and the
        // previous target has gone to the caller.
        Picture target = uniformPicture(100, 60, 1, 2, 3);
        context.width = 100;
        context.height = 60;
        context.maskWidth = 200;
        context.maskHeight = 120;
        context.unedited = unedited.pixels.data();
        context.source = source.pixels.data();
        context.target = target.pixels.data();
        EXPECT_EQ(MP_UI_CalcSPEffects(&context), expectedCode);
        return target;
    }

    void expectPixel(int x, Rgb expected, int tolerance = 4)
    {
        // Row 29 is the last one under the painted half of the mask. The values from 30 * 100 * 3
        // = 9000 on belong to the rows below and must equal the source exactly.
        const Picture target = result();
        for (size_t c = 0; c < 3; ++c)
            EXPECT_NEAR(rgbAt(target, x, 29)[c], expected[c], tolerance) << "column " << x << ", channel " << c;
        EXPECT_TRUE(std::equal(source.pixels.begin() + 9000, source.pixels.end(), target.pixels.begin() + 9000))
            << "beside the mask";
    }

    // 32 x 32, green; its right half has this grey in place of the green.
    static void makeTexture(int rightHalf = -1, int bytesPerPixel = 3)
    {
        // calloc leaves red and blue at 0. The loop steps 3 bytes per texel whatever bytesPerPixel
        // is, so with 6 it fills the first half of the buffer.
        auto* const texels = static_cast<uint8_t*>(std::calloc(32 * 32, size_t(bytesPerPixel)));
        for (int i = 0; i < 32 * 32; ++i)
            if (rightHalf >= 0 && i % 32 >= 16)
                std::fill_n(texels + 3 * i, 3, rightHalf);
            else
                texels[3 * i + 1] = 64;
        MP_UI_FreeTexture(7);
        MP_UI_SetTexture(7, 32, 32, texels, bytesPerPixel);
    }
};

} // namespace

TEST(SelectiveBrush, AStrokeStopsAtAnEdge)
{
    Picture picture = uniformPicture(400, 300, 9000, 9000, 9000);
    fillColumns(picture, 230, 400, 60000);
    SelectiveBrush brush;
    // halfWay is the part of the full strength that is left at offset 50, about half the radius:
    // 0.8 * 65535 = 52428 drops to about 26214 with Rays and 39321 with Flood.
    for (const auto& [mode, halfWay] : {std::pair(SelectiveBrush::Rays, 0.5), {SelectiveBrush::Flood, 0.75}}) {
        SCOPED_TRACE(mode);
        const auto stroke = [&](float sensitivity, float softness = 0) {
            EXPECT_EQ(brush.calcStroke(mode, 200, 150, 400, 300, picture.pixels.data(),
                                       {100.5f / 510, 0.8f, sensitivity, softness}),
                      MP_SUCCESS);
        };
        // With sensitivity 0 the edge at column 230 counts for nothing: offset 50 is column 250,
        // behind it, and still gets its paint.
        stroke(0);
        EXPECT_NEAR(strokeAt(brush, 0, 0), 0.8 * 65535, 4);
        EXPECT_NEAR(strokeAt(brush, 50, 0), 0.8 * 65535 * halfWay, 1000);
        EXPECT_EQ(strokeAt(brush, 0, 103), 0);
        stroke(0, 1);
        EXPECT_GT(strokeAt(brush, 0, 103), 0);
        // Now column 220 before the edge is painted and column 240 behind it isn't, while the left
        // side, where the picture is even, keeps its strength.
        stroke(0.9f);
        EXPECT_NEAR(strokeAt(brush, -50, 0), 0.8 * 65535 * halfWay, 1000);
        EXPECT_GT(strokeAt(brush, 20, 0), 30000);
        EXPECT_EQ(strokeAt(brush, 40, 0), 0);
    }
}

TEST(SelectiveBrush, TheLargestBrushIsTheSameWithAnyNumberOfThreads)
{
    const Picture picture = testPhoto(700, 500);
    for (const int mode : {SelectiveBrush::Rays, SelectiveBrush::Flood})
        for (const float sensitivity : {0.f, 0.01f}) {
            std::vector<uint16_t> masks[2];
            for (const int threads : {1, 8}) {
                const WithThreads count(threads);
                SelectiveBrush brush;
                brush.calcStroke(mode, 690, 20, 700, 500, picture.pixels.data(), {1, 1, sensitivity, 0});
                masks[threads / 8].resize(700 * 500);
                brush.addStroke(690, 20, 700, 500, masks[threads / 8].data());
                if (sensitivity == 0) {
                    EXPECT_GT(strokeAt(brush, 0, 505), 0);
                    EXPECT_EQ(strokeAt(brush, -512, 1), 0) << "a write beyond the end of the row above";
                }
            }
            EXPECT_EQ(masks[0], masks[1]);
        }
}

TEST(SelectiveBrush, StrokesBuildAMaskUpAndWearItOff)
{
    const Picture picture = uniformPicture(50, 40, 0, 0, 0);
    SelectiveBrush brush;
    brush.calcStroke(SelectiveBrush::Flood, 45, 2, 50, 40, picture.pixels.data(), {0.02f, 1, 0, 0});
    std::vector<uint16_t> mask(50 * 40);
    const uint16_t& centre = mask[2 * 50 + 45];
    brush.addStroke(45, 2, 50, 40, mask.data());
    // One stroke of full strength goes about half the way to 65535. The second does the same with
    // the rest, about 32763 + 16384 = 49147, and subtracting halves that to 24576.
    EXPECT_EQ(centre, 32763);
    brush.addStroke(45, 2, 50, 40, mask.data());
    EXPECT_NEAR(centre, 49147, 1);
    brush.subtractStroke(45, 2, 50, 40, mask.data());
    EXPECT_NEAR(centre, 24576, 1);
    EXPECT_EQ(mask[3 * 50], 0) << "nothing wraps into the next row";

    uint32_t shown[2 * 2] = {1, 1, 1, 1};
    // One mask row is asked for, from 2 up to 3, so the second row of shown keeps its 1. The upper
    // byte of the centre is 95 by now, and the power 0.5 turns it into 255 * sqrt(95 / 255) =
    // 155.6, cut to 0x9B.
    MP_UI_renderMaskPlane(50, 40, 45, 2, 99, 3, 2, 2, mask.data(), shown, true, 0.5f);
    EXPECT_EQ(shown[0], 0x9B9B9B9Bu); // the root of 95 / 255
    EXPECT_EQ(shown[2], 1u);
    MP_UI_renderMaskPlane(50, 40, -5, -5, 99, 99, 2, 2, mask.data(), shown, false, 1);
    EXPECT_EQ(shown[3], 0xFF000000u);
}

TEST_F(SelectiveEffects, EachEffectMovesAPixelAsItsNameSays)
{
    // Some results can be followed by hand. The mean of 40000, 20000 and 12000 is 24000;
    // ColorIntensity at 0.25 multiplies each distance from it by 1.5, and ColorIntensity_Neg at 1
    // leaves just the mean. ColorShift at 0.5 turns the hue half round: each channel becomes
    // 52000, the largest plus the smallest, minus itself.
    const struct
    {
        Context::Effect effect;
        float intensity;
        Rgb expected;
    } cases[] = {
        {Context::Expose, 7, {51216, 36245, 28106}}, // more than 1 counts as 1
        {Context::Expose_Neg, 0.5f, {27428, 10928, 6200}},
        {Context::ColorIntensity, 0.25f, {48000, 18000, 6000}},
        {Context::ColorIntensity_Neg, 1, {24000, 24000, 24000}},
        {Context::ColorShift, 0.5f, {12000, 32000, 40000}},
        {Context::Expose, 0, {40000, 20000, 12000}},
    };
    for (const auto& [effect, intensity, expected] : cases) {
        SCOPED_TRACE(effect);
        context = {};
        context.effects[effect] = {mask.data(), true, intensity};
        expectPixel(50, expected);
    }

    // The source differs from the unedited picture now, and half of each gives 20000, 30000,
    // 12000. The Expose layer is switched off by its false and must not add anything.
    context.effects[Context::OriginalBlend] = {mask.data(), true, 0.5f};
    context.effects[Context::Expose] = {mask.data(), false, 1};
    source = uniformPicture(100, 60, 0, 40000, 12000);
    expectPixel(50, {20000, 30000, 12000});
}

TEST_F(SelectiveEffects, EffectsOnDetailActAtAStep)
{
    fillColumns(unedited, 0, 50, 20000);
    fillColumns(unedited, 50, 90, 40000);
    fillColumns(unedited, 90, 100, 0);
    source = unedited;
    // Blur and Details_Neg bring the two sides of the step closer, Details and Sharpen drive them
    // apart. Column 20 is 30 columns away from the step and must keep its grey.
    const struct
    {
        Context::Effect effect;
        int dark, bright; // the greys on both sides of the step
    } cases[] = {{Context::Blur, 31000, 32800},
                 {Context::Details, 16064, 44173},
                 {Context::Details_Neg, 21968, 37914},
                 {Context::Sharpen, 12986, 48954}};
    for (const auto& [effect, dark, bright] : cases) {
        SCOPED_TRACE(effect);
        context = {};
        context.effects[effect] = painted;
        expectPixel(49, {dark, dark, dark}, 12);
        expectPixel(50, {bright, bright, bright}, 12);
        expectPixel(20, {20000, 20000, 20000});
    }
    fillColumns(source, 90, 100, 5000); // where the unedited picture is black, sharpening has no measure
    expectPixel(90, {5000, 5000, 5000}, 0);
}

TEST_F(SelectiveEffects, ATextureLendsItsColourOrOnlyItsRelief)
{
    makeTexture();
    Context::Texture& texture = context.textures[3] = {painted, 7};
    // A flat texture faces the light: 1.5 x its green, a quarter x (the brightest channel + 1.5 x the luminance)
    texture.colourSource = 1;
    expectPixel(50, {0, 28512, 0}, 12);
    texture.colourSource = 0;
    expectPixel(50, {15840, 7920, 4752}, 12);

    makeTexture(250);
    texture.specularity = 200;
    const Picture relief = result();
    EXPECT_LT(rgbAt(relief, 46, 5)[0], rgbAt(relief, 25, 5)[0] / 2) << "the slope before the bright half is dark";

    makeTexture(-1, 6);
    expectPixel(50, {40000, 20000, 12000}, 0);
}

TEST_F(SelectiveEffects, ACompositeShowsAnotherPicture)
{
    Picture other = uniformPicture(200, 120, 16384, 16384, 16384);
    fillColumns(other, 100, 200, 60000);
    Context::Composite& composite = context.composites[1] = {painted, other.pixels.data()};
    expectPixel(40, {16384, 16384, 16384});
    expectPixel(60, {60000, 60000, 60000});
    // The other picture moves 25 columns to the right: column 60 now shows its column (60 - 25) *
    // 2 = 70, and column 5 falls before its left edge. With tiling, column 5 wraps round to column
    // 160, in the bright half.
    composite.scrollH = 0.25f;
    expectPixel(60, {16384, 16384, 16384});
    expectPixel(5, {40000, 40000, 40000}); // the chequerboard
    expectPixel(20, {20000, 20000, 20000});
    composite.tiling = true;
    expectPixel(5, {60000, 60000, 60000});
    composite.luminance = 0;
    expectPixel(60, {256, 256, 256});
    composite.scale = 0;
    expectPixel(60, {40000, 20000, 12000}, 0);
}

TEST_F(SelectiveEffects, TheSquareAroundTheBrushIsAPieceOfTheWhole)
{
    source = unedited = testPhoto(100, 60);
    makeTexture(250);
    context.effects.fill({mask.data(), true, 0.3f});
    context.textures[0] = {{mask.data(), true, 0.3f}, 7};
    context.textures[0].imageStructure = 1;
    const Picture whole = result();

    // The brush is placed in mask pixels: 120, 40 is pixel 60, 20 of the picture. The window
    // reaches 20 mask pixels, or 10 picture pixels, to each side, hence columns 50 to 69 and rows
    // 10 to 29.
    context.brushX = 120;
    context.brushY = 40;
    context.windowScale = 20.5f / 512;
    const Picture part = result();
    for (int y = 0; y < 60; ++y)
        for (int x = 0; x < 100; ++x)
            ASSERT_EQ(rgbAt(part, x, y),
                      (x >= 50 && x < 70 && y >= 10 && y < 30 ? rgbAt(whole, x, y) : Rgb{1, 2, 3}))
                << x << ", " << y;

    for (const int request : {1, 2, 6}) {
        failScratchRequest(request);
        EXPECT_EQ(result(MP_OUTOFMEMORY).pixels, uniformPicture(100, 60, 1, 2, 3).pixels);
    }
    failScratchRequest(0);
}
