/*
 * Paints the picture behind a picker's handles, and the handles themselves, in 16-bit channels and
 * converts the result to display pixels at the end. MP_UI_drawPickerOverlay provides the scratch
 * picture, and draw first covers it with the photo or the background, because later steps blend
 * with what is there. The shape then decides which function reads `values` and in what layout;
 * positions are shares of the width and height. Everything is drawn through Canvas, whose plot
 * drops what lies outside, so shapes may run over the edges. The fractal and the wheel are
 * computed once, on first use, and scaled to the canvas.
 */
#include "core/drawing/picker_overlay.h"

#include "core/dispatcher.h"
#include "core/drawing/colour_wheel.h"
#include "core/drawing/display_pixels.h"
#include "core/params.h"
#include "core/pictures/display_rendering.h"
#include "core/pictures/resampling.h"
#include "core/scratch.h"
#include "core/spline.h"
#include "core/whole_luminance.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <vector>

namespace {

struct Point
{
    float x, y;
};

using Ink = std::array<float, 3>; // 16-bit channels
constexpr Ink grey(float value)
{
    return {value, value, value};
}
constexpr Ink white = grey(65535), lineInk = grey(52000);

// A 16-bit RGB picture. What lies outside isn't drawn.
struct Canvas
{
    uint16_t* pixels;
    int width, height;

    // The row may equal `height`: at(0, height) is the end of the picture, where the fills and
    // loops stop.
    uint16_t* at(int x, int y) const { return pixels + (size_t(y) * width + x) * 3; }

    void plot(int x, int y, const Ink& ink, float opacity = 1) const
    {
        if (x < 0 || y < 0 || x >= width || y >= height)
            return;
        uint16_t* const pixel = at(x, y);
        // Half opaque white over black gives 32767. Opacity must stay within 0..1 and ink within
        // 0..65535, or the result doesn't fit the channel.
        for (size_t c = 0; c < 3; ++c)
            pixel[c] = uint16_t(opacity * ink[c] + (1 - opacity) * pixel[c]);
    }

    void line(Point from, Point to, const Ink& ink, float opacity = 1, int halfWidth = 0) const
    {
        // Each step stamps a square, 3 x 3 for a halfWidth of 1. Neighbouring squares overlap, so
        // a thick line that isn't opaque would blend several times into the same pixel.
        stepAlongLine(from.x, from.y, to.x, to.y, [&](int x, int y) {
            for (int dy = -halfWidth; dy <= halfWidth; ++dy)
                for (int dx = -halfWidth; dx <= halfWidth; ++dx)
                    plot(x + dx, y + dy, ink, opacity);
        });
    }

    // Every second pixel; those inside the picture let it show through.
    void grid(int divisions) const
    {
        const Ink dots = grey(49151.25f);
        for (int i = 0; i <= divisions; ++i) {
            // Rows are counted from the bottom: 4 divisions of a height of 101 give 100, 75, 50,
            // 25 and 0.
            const int row = int(float(height - 1) - float(i) * float(height - 1) / float(divisions));
            const int column = int(float(width - 1) * float(i) / float(divisions));
            for (int x = 0; x < width; x += 2)
                plot(x, row, dots, row == 0 || row == height - 1 ? 1 : 0.5f);
            for (int y = 0; y < height; y += 2)
                plot(column, y, dots, column == 0 || column == width - 1 ? 1 : 0.5f);
        }
    }

    // A point to drag: a white square with a dark edge.
    void marker(Point centre, float opacity = 1) const
    {
        constexpr int halfSize = 4;
        // Keeps the centre a pixel inside the edges, so that a handle at or beyond the border can
        // still be seen. The inner max keeps the bounds in order for pictures below 3 pixels.
        const int x = std::clamp(int(centre.x), 1, std::max(width - 2, 1));
        const int y = std::clamp(int(centre.y), 1, std::max(height - 2, 1));
        for (int dy = -halfSize; dy <= halfSize; ++dy)
            for (int dx = -halfSize; dx <= halfSize; ++dx) {
                const bool isEdge = std::max(std::abs(dx), std::abs(dy)) == halfSize;
                plot(x + dx, y + dy, isEdge ? grey(16383) : white, opacity);
            }
    }

    void crossedMarker(Point centre) const
    {
        line({centre.x, centre.y - 8}, {centre.x, centre.y + 8}, white);
        line({centre.x - 8, centre.y}, {centre.x + 8, centre.y}, white);
        marker(centre);
    }

    Point point(const float* values, int i) const
    {
        return {float(width) * values[2 * i], float(height) * values[2 * i + 1]};
    }
};

// The set in which a position lies that is drawn over it.
void showFractal(const Canvas& canvas)
{
    constexpr int size = 250;
    // Should an allocation fail in here, the picture counts as not yet made, and the next call
    // tries again.
    static const std::vector<uint16_t> picture = [] {
        std::vector<uint16_t> pixels(size_t(size) * size * 3);
        MP_Params params;
        const float iterations = 0.0241f, colourOffset = 0.25f;
        params.p[0][0] = iterations;
        params.p[2][0] = colourOffset;
        std::fill_n(params.p[3], 2, 0.5f);
        std::ranges::copy(std::array{0.5f, 0.7f, 0.7f}, &params.p[4][2]);
        params.p[5][1] = 100;
        MP_calcPixelCPU({"MP_calcPixelMandelbrot", size, size, pixels.data(), pixels.data(), params});
        return pixels;
    }();
    MP_UI_zoomPreviewPicture(ZoomArea::whole(canvas.width, canvas.height, size, size), picture.data(),
                             canvas.pixels);
}

void drawPosition(const Canvas& canvas, const float* values, int marker)
{
    canvas.grid(4);
    const Point centre = canvas.point(values, 0);
    if (marker == SunMarker) {
        // The 16 yellow rays fall on every fourth of the 64 black ones, so they must come second;
        // the black left between them sets them off.
        const auto drawRays = [&](int count, const Ink& ink) {
            for (int ray = 0; ray < count; ++ray) {
                const float angle = float(ray) * 6.2831853f / float(count);
                canvas.line(
                    {centre.x + std::trunc(9 * std::sin(angle)), centre.y + std::trunc(9 * std::cos(angle))},
                    centre, ink);
            }
        };
        drawRays(64, grey(0));
        drawRays(16, {65535, 65535, 0});
    }
    if (marker == FractalMarker)
        showFractal(canvas);
    if (marker == HorizonMarker)
        canvas.line({0, centre.y}, {float(canvas.width), centre.y}, lineInk, 1, 1);
    if (marker == CrossMarker || marker == FractalMarker || marker == HorizonMarker)
        canvas.crossedMarker(centre);
}

void drawTriangle(const Canvas& canvas, const float* values)
{
    for (int i = 0; i < 3; ++i)
        canvas.line(canvas.point(values, i), canvas.point(values, (i + 1) % 3), lineInk);
    // A loop of its own, so that no side is drawn over a handle.
    for (int i = 0; i < 3; ++i)
        canvas.marker(canvas.point(values, i));
}

void drawLine(const Canvas& canvas, const float* values)
{
    canvas.grid(4);
    const Point a = canvas.point(values, 0), b = canvas.point(values, 1);
    const Point d = {b.x - a.x, b.y - a.y};
    if (const float length = std::hypot(d.x, d.y); length > 0) { // on to both edges
        // Moves each end 1000 pixels outwards: for d = (30, 40) the length is 50, f is 20 and the
        // shift (600, 800). Two equal points have no direction and get their markers alone.
        const float f = 1000 / length;
        canvas.line({a.x - f * d.x, a.y - f * d.y}, {b.x + f * d.x, b.y + f * d.y}, lineInk, 1, 1);
    }
    canvas.marker(a);
    canvas.marker(b);
}

float curveAt(const float* p, float x, bool clamped)
{
    // The values are six points as x, y pairs, while the spline takes the six x first and then the
    // six y. drawCurve passes false for `clamped`, because it has to see where the curve leaves
    // 0..1.
    return MP_cubicSpline(x, p[0], p[2], p[4], p[6], p[8], p[10], p[1], p[3], p[5], p[7], p[9], p[11], clamped);
}

// The photo in half bright greys, as the curve changes them.
void showThroughCurve(const Canvas& canvas, const float* values)
{
    // The spline is worked out 256 times here rather than once for each pixel.
    std::array<float, 256> curve;
    for (size_t i = 0; i < curve.size(); ++i)
        curve[i] = curveAt(values, float(i) / 255, true);
    const ChannelWeights luminanceOf(luminanceWeights());
    for (uint16_t* pixel = canvas.pixels; pixel != canvas.at(0, canvas.height); pixel += 3) {
        const int luminance = luminanceOf(pixel);
        // The table knows only the upper 8 bits of a luminance; the tenth taken from the full
        // value brings finer steps back. With a straight curve 32768 reads entry 128, about 0.502,
        // and comes out as 16441.
        const double light = 0.9 * double(curve[size_t(luminance) >> 8]) + 0.1 * luminance / 65535;
        std::fill_n(pixel, 3, uint16_t(32767 * float(light)));
    }
}

// Below the curve: the brightnesses from black to white, with a scale.
void drawBrightnessBar(const Canvas& canvas, int channel)
{
    constexpr int barHeight = 12, parts = 11;
    constexpr Ink channels[] = {grey(255), {255, 96, 64}, {96, 255, 96}, {96, 96, 255}};
    const Ink& colour = channels[channel >= 1 && channel <= 3 ? channel : 0];
    const int top = canvas.height - barHeight;
    const auto drawColumn = [&](int x, bool isTick) {
        const float brightness = std::floor(float(x) / float(canvas.width) * 65535);
        const Ink bar = {brightness * colour[0] / 256, brightness * colour[1] / 256, brightness * colour[2] / 256};
        // The scale runs against the bar: at the left it is 38911 on black, near the right about
        // 6144 on the brightest colour.
        for (int y = top; y < canvas.height; ++y)
            canvas.plot(x, y, isTick || y == top ? grey((77823 - brightness) / 2) : bar);
    };
    for (int x = 0; x < canvas.width; ++x)
        drawColumn(x, false);
    // Ticks replace whole columns, so they follow the bar: a width of 220 has them at 20, 40 and
    // so on to 200.
    for (int tick = 1; tick < parts; ++tick)
        drawColumn(int(float(canvas.width) / parts * float(tick)), true);
}

// Where the curve leaves the range it runs along the edge, blue below and red above.
void drawCurve(const Canvas& canvas, const float* values, int channel)
{
    canvas.grid(5);
    for (int x = 0; x < canvas.width; ++x) {
        const float y = curveAt(values, float(x) / float(canvas.width), false);
        Ink ink = y < 0 ? Ink{16000, 16000, 52000} : y > 1 ? Ink{52000, 22000, 16000} : lineInk;
        // Channel 1 turns the line's 52000, 52000, 52000 into 52000, 26000, 26000; any other
        // number than 1 to 3 leaves the ink alone.
        if (channel >= 1 && channel <= 3)
            for (int c = 0; c < 3; ++c)
                if (c != channel - 1)
                    ink[size_t(c)] /= 2;
        const int last = canvas.height - 1;
        // The curve's y grows upwards, the rows downwards: 0.25 in a height of 200 is row 150. For
        // y = 0 the row would be 200, so the clamp is needed inside the range too.
        const int row = std::clamp(canvas.height - int(y * float(canvas.height)), 0, last);
        for (const int thick : {row - 1, row, row + 1})
            canvas.plot(x, std::clamp(thick, 0, last), ink);
    }
    for (int i = 0; i < 6; ++i) {
        // Canvas::point counts y from the top, so it is turned over here to lie on the curve.
        const Point point = canvas.point(values, i);
        canvas.marker({point.x, float(canvas.height - int(point.y))}, 0.5f);
    }
}

constexpr int wheelSize = 80;

const uint16_t* wheelPicture()
{
    static const std::vector<uint16_t> picture = [size = wheelSize] {
        std::vector<uint16_t> pixels;
        for (int y = 0; y < size; ++y)
            for (int x = 0; x < size; ++x) {
                float colour[3];
                // Takes shares of the side, just as the first two values are shares of the canvas,
                // so the marker sits on the colour it stands for.
                MP_UI_wheelToRGB(float(x) / float(size), float(y) / float(size), &colour[0], &colour[1],
                                 &colour[2]);
                for (const float channel : colour)
                    pixels.push_back(uint16_t(channel * 65535));
            }
        return pixels;
    }();
    return picture.data();
}

// The wheel, with the picked colour in the corners around it.
void drawColour(const Canvas& canvas, const float* values)
{
    constexpr int cornerSize = 30;
    MP_UI_zoomPreviewPicture(ZoomArea::whole(canvas.width, canvas.height, wheelSize, wheelSize), wheelPicture(),
                             canvas.pixels);
    const auto channel = [&](int i) { return std::clamp(values[i], 0.f, 1.f) * 65535; };
    const Ink colour = {channel(2), channel(3), channel(4)};
    // The distances to the nearest upright and level edge are added, which cuts off triangles: x =
    // 10, y = 20 is still in the corner, x = 10, y = 21 is not.
    for (int y = 0; y < canvas.height; ++y)
        for (int x = 0; x < canvas.width; ++x)
            if (std::min(x, canvas.width - x) + std::min(y, canvas.height - y) <= cornerSize)
                canvas.plot(x, y, colour);
    canvas.crossedMarker(canvas.point(values, 0));
}

void draw(const PickerOverlay& overlay, const Canvas& canvas)
{
    if (overlay.photo && overlay.shape != ColourShape)
        MP_UI_zoomPreviewPicture(
            ZoomArea::whole(canvas.width, canvas.height, overlay.photoWidth, overlay.photoHeight), overlay.photo,
            canvas.pixels);
    else
        std::fill(canvas.pixels, canvas.at(0, canvas.height), overlay.background);

    switch (overlay.shape) {
    case NoShape:
        break;
    case PositionShape:
        drawPosition(canvas, overlay.values, overlay.marker);
        break;
    case LineShape:
        drawLine(canvas, overlay.values);
        break;
    case TriangleShape:
        drawTriangle(canvas, overlay.values);
        break;
    case CurveShape:
        // Has to come first, since it rewrites every pixel of the canvas; the bar, the diagonal
        // and the curve go on top.
        showThroughCurve(canvas, overlay.values);
        drawBrightnessBar(canvas, overlay.curveChannel);
        if (overlay.showDiagonal)
            canvas.line({0, float(canvas.height)}, {float(canvas.width), 0}, white, 0.4f);
        drawCurve(canvas, overlay.values, overlay.curveChannel);
        break;
    case ColourShape:
        drawColour(canvas, overlay.values);
        break;
    }
}

} // namespace

int MP_UI_drawPickerOverlay(const PickerOverlay& overlay, int width, int height, uint32_t* argb)
{
    if (!argb || width < 1 || height < 1)
        return MP_ZEROPOINTER;
    try {
        // The size is multiplied as size_t, so large pictures don't overflow int. The display
        // pixels are written last: if memory runs out while drawing, they stay as they were, and
        // the answer is the same as for a missing target.
        const Scratch<uint16_t> picture(size_t(width) * size_t(height) * 3);
        draw(overlay, {picture.data(), width, height});
        return MP_UI_convertRGB48ToARGB32(width, height, picture.data(), argb);
    } catch (const std::bad_alloc&) {
        return MP_ZEROPOINTER;
    }
}
