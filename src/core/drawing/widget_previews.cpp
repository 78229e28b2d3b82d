/*
 * Paints small previews for controls, mostly by giving `draw` a rule that turns a column and a row
 * into a pixel. The rules work on colours with channels from 0 to 1, which `pixelOf` limits and
 * converts at the end. The style colour field also works in reverse: the search for a position
 * evaluates the same colour function as the drawing, so a change to that function affects both.
 */
#include "core/drawing/widget_previews.h"

#include "core/colour.h"
#include "core/drawing/colour_wheel.h"
#include "core/drawing/display_pixels.h"
#include "core/params.h"
#include "core/pictures/light_colour.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr uint32_t background = 0xff2e2e2e;

uint32_t pixelOf(Colour colour)
{
    // Limiting comes before the conversion, so rules may overshoot 0..1. The fraction is cut off:
    // 0.5 becomes 127.
    const auto byte = [](float value) { return int(255 * clamp01(value)); };
    return displayPixel(byte(colour.r), byte(colour.g), byte(colour.b));
}

// Asks the rule for the pixel of each column and row.
template <typename Rule> int draw(uint32_t* pixels, int width, int height, int stride, Rule rule)
{
    if (!pixels)
        return MP_ZEROPOINTER;
    for (int row = 0; row < height; ++row)
        for (int column = 0; column < width; ++column)
            pixels[int64_t(row) * stride + column] = rule(column, row);
    return MP_SUCCESS;
}

template <typename Rule> int drawWheel(uint32_t* pixels, int width, int height, int stride, Rule rule)
{
    return draw(pixels, width, height, stride, [=](int column, int row) {
        Colour colour;
        MP_UI_wheelToRGB(float(column) / float(width), float(row) / float(height), &colour.r, &colour.g, &colour.b);
        return pixelOf(rule(colour));
    });
}

} // namespace

int MP_UI_drawKernelShape(uint32_t* pixels, int width, int height, int stride, float exponent)
{
    constexpr uint32_t shape = 0xffffffff;
    const float middle = float(height) * 0.5f;
    return draw(pixels, width, height, stride, [=](int column, int row) {
        const float distance = std::fabs(float(row) - middle) / middle;
        // The exponent sets the outline: 1 gives an ellipse and 2 a diamond. For 2, with 100 x 100
        // pixels, row 25 has distance 0.5 and share 0.5, so columns 25 to 74 are filled.
        const float share = std::pow(1 - std::pow(distance, 2 / exponent), exponent / 2);
        const int half = int(share * float(width) * 0.5f);
        const bool isInside = column >= width / 2 - half && column < width / 2 + half;
        const bool isOnCross = column == width / 2 || (row == height / 2 && column < width - 1);
        return isInside || isOnCross ? shape : background;
    });
}

int MP_UI_drawHueSaturationPlane(uint32_t* pixels, int width, int height, int stride)
{
    return drawWheel(pixels, width, height, stride, [](Colour colour) { return colour; });
}

int MP_UI_drawLuminancePlane(uint32_t* pixels, int width, int height, int stride, float red, float green,
                             float blue)
{
    // The wheel's colour is replaced by a grey of its weighted sum, so the weights decide how
    // bright each hue appears.
    return drawWheel(pixels, width, height, stride, [=](Colour colour) {
        const float luminance = dot(colour, {red, green, blue});
        return Colour{luminance, luminance, luminance};
    });
}

float MP_UI_drawTemperatureStrip(uint32_t* pixels, int width, int height, int stride, float kelvinLeft,
                                 float kelvinRight, float mark)
{
    const bool isMarked = mark >= 0;
    // A mark of 1 would fall just behind the last column, so it is moved onto it. A negative mark
    // draws none.
    const int marked = int(std::min(float(width) * mark, float(width - 1)));
    const auto kelvinAt = [=](float share) { return kelvinLeft + share * (kelvinRight - kelvinLeft); };
    const int drawn = draw(pixels, width, height, stride, [=](int column, int) {
        Colour light;
        MP_calcColorTemperatureGains(kelvinAt(float(column) / float(width)), &light.r, &light.g, &light.b);
        // The marked column is inverted to stand out on any light. The two columns to its left are
        // mixed with 0.7 and the two to its right with 0.3.
        const int distance = column - marked;
        if (isMarked && distance == 0)
            light = 1 - light;
        else if (isMarked && std::abs(distance) <= 2)
            light = (light + (distance < 0 ? 0.7f : 0.3f)) * 0.5f;
        return pixelOf(light);
    });
    // The temperature comes from `mark` itself, not from the drawn column: 0.25 between 2000 and
    // 10000 gives 4000.
    return drawn == MP_SUCCESS ? kelvinAt(mark) : float(MP_ZEROPOINTER);
}

int MP_UI_drawPowerCurve(uint32_t* pixels, int width, int height, int stride, float power)
{
    return draw(pixels, width, height, stride, [=](int column, int row) {
        const float value = float(column) / float(width);
        // Rows count downwards, hence the 1 - power. In the middle column, a power of 2 leaves
        // 0.75 of the height empty and fills the lowest quarter.
        const int top = int((1 - std::pow(value, power)) * float(height));
        return row >= top ? pixelOf({value, value, value}) : background;
    });
}

// `x` has to stay below 1, as the entry after `stop` is read too; the callers divide a column by
// the width. The last hue repeats the first, so the field closes in a circle. An `x` of 0.25 lies
// halfway between entries 1 and 2, which gives 77, 100, 54 before the division, and `y` then fades
// towards grey.
static Colour styleColourAt(float x, float y, bool light)
{
    constexpr Colour hues[] = {{100, 54, 54}, {100, 100, 54}, {54, 100, 54}, {54, 100, 100},
                               {54, 54, 100}, {100, 54, 100}, {100, 54, 54}};
    const int stop = int(x * 6);
    const Colour hue = mix(hues[stop], hues[stop + 1], x * 6 - float(stop)) / 256;
    return mix(hue, Colour{0.4f, 0.4f, 0.4f}, y) * (light ? 1.9f : 1);
}

int MP_UI_drawStyleColorField(uint32_t* pixels, int width, int height, int stride, float markerX, float markerY,
                              int light)
{
    const int markedColumn = int(float(width) * markerX), markedRow = int(float(height) * markerY);
    // The answer if no pixel is the marked one, as with a marker outside the field or no buffer.
    int marked = 0x5f5f5f;
    draw(pixels, width, height, stride, [&](int column, int row) {
        const uint32_t pixel =
            pixelOf(styleColourAt(float(column) / float(width), float(row) / float(height), light));
        const int distance = std::max(std::abs(column - markedColumn), std::abs(row - markedRow));
        // The colour is taken before the marker covers it, so the caller gets that of the field.
        if (distance == 0)
            marked = int(pixel & 0xffffff);
        const float marker = distance < 3 ? 0.9f : 0.1f; // a light square with a dark rim
        return distance < 4 ? pixelOf({marker, marker, marker}) : pixel;
    });
    return marked;
}

void MP_UI_findStyleColorPosition(int gridWidth, int gridHeight, int colour, int light, float* x, float* y)
{
    if (!x || !y)
        return;
    const Colour wanted = Colour{float(colour >> 16 & 0xff), float(colour >> 8 & 0xff), float(colour & 0xff)} / 256;
    // Larger than any distance that can occur, so the first cell is always accepted. Of equally
    // near cells the first one wins, and an empty grid leaves the centre.
    float nearest = 100;
    *x = *y = 0.5f;
    for (int row = 0; row < gridHeight; ++row)
        for (int column = 0; column < gridWidth; ++column) {
            const float u = float(column) / float(gridWidth), v = float(row) / float(gridHeight);
            const Colour off = styleColourAt(u, v, light) - wanted;
            if (const float distance = std::fabs(off.g) + std::fabs(off.r) + std::fabs(off.b); distance < nearest) {
                nearest = distance;
                *x = u;
                *y = v;
            }
        }
}
