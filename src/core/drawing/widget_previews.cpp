#include "core/drawing/widget_previews.h"

#include "core/colour.h"
#include "core/drawing/colour_wheel.h"
#include "core/params.h"
#include "core/pictures/image_statistics.h"

#include <algorithm>
#include <cmath>

namespace {

uint32_t pixelOf(Colour colour)
{
    const auto byte = [](float value) { return uint32_t(255 * clamp01(value)); };
    return 0xff000000 | byte(colour.r) << 16 | byte(colour.g) << 8 | byte(colour.b);
}

// Asks the rule for the pixel of each column and row.
template <typename Rule> int draw(uint32_t* pixels, int width, int height, int stride, Rule rule)
{
    if (!pixels)
        return MP_ZEROPOINTER;
    for (int row = 0; row < height; ++row)
        for (int column = 0; column < width; ++column)
            pixels[int64_t(row) * stride + column] = rule(column, row);
    return 0;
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
    constexpr uint32_t background = 0xff2e2e2e, shape = 0xffffffff;
    const float middle = float(height) * 0.5f;
    return draw(pixels, width, height, stride, [=](int column, int row) {
        const float distance = std::fabs(float(row) - middle) / middle;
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
    return drawWheel(pixels, width, height, stride, [=](Colour colour) {
        const float luminance = dot(colour, {red, green, blue});
        return Colour{luminance, luminance, luminance};
    });
}

float MP_UI_drawTemperatureStrip(uint32_t* pixels, int width, int height, int stride, float kelvinLeft,
                                 float kelvinRight, float mark)
{
    const bool isMarked = mark >= 0;
    const int marked = int(std::min(float(width) * mark, float(width - 1)));
    const auto kelvinAt = [=](float share) { return kelvinLeft + share * (kelvinRight - kelvinLeft); };
    const int drawn = draw(pixels, width, height, stride, [=](int column, int) {
        Colour light;
        MP_calcColorTemperatureGains(kelvinAt(float(column) / float(width)), &light.r, &light.g, &light.b);
        const int distance = column - marked;
        if (isMarked && distance == 0)
            light = 1 - light;
        else if (isMarked && std::abs(distance) <= 2)
            light = (light + (distance < 0 ? 0.7f : 0.3f)) * 0.5f;
        return pixelOf(light);
    });
    return drawn == 0 ? kelvinAt(mark) : float(MP_ZEROPOINTER);
}
