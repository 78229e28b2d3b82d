// Soft light and shade that come from the contours or from the edges of a picture.

#include "operators/frame/soft_plane.h"

#include <numeric>

// Lays the light over the picture; its luminance is the rough one.
static int layLight(const OperatorCall& call, SoftPlane& light, float share, bool wraps, float strength,
                    int maskRow)
{
    light.blurOver(share, wraps);
    const Table mask = call.curve(maskRow);
    return call.perPixel([=, &light](Pixel p) {
        const float luminance = (p.colour.r + 2 * p.colour.g + p.colour.b) * 0.25f;
        const float gain = overlayGain(luminance, light(p.x, p.y), std::fabs(strength));
        return mix(p.colour, clamp01(p.colour * gain), mask(luminance));
    });
}

// Each of the four edges shines or darkens into the picture.
OPERATOR(SoftBorderlight, .curve = 6, .geometry = 8, .onlyCPU = true)
{
    const float strength = call.slider(1) * 8 - 4;
    const auto stored = [=](int value) { return int16_t(strength < 0 ? 32767 - value : value); };
    const auto edge = [&](int row) { return stored(int(clamp01(1 - call.slider(row)) * 32767)); };
    const int16_t left = edge(2), right = edge(3), top = edge(4), bottom = edge(5);
    SoftPlane light(call.width, call.height, [&](int y, int16_t* row) {
        const bool isBottom = y == call.height - 1;
        std::fill_n(row, call.width, isBottom ? bottom : y == 0 ? top : stored(16384));
        if (y > 0 && !isBottom) {
            row[0] = left;
            row[call.width - 1] = right;
        }
    });
    return layLight(call, light, call.slider(0) * 0.25f + 0.05f, false, strength, 6);
}

// Bands of light and shade along contours, by whether a pixel is brighter or darker than the 7 x 7 pixels around
// it.
OPERATOR(SoftContour, .curve = 2, .geometry = 4, .onlyCPU = true)
{
    const int width = call.width, height = call.height;
    const float strength = call.slider(1) * 6 - 3;
    SoftPlane light(width, height, [&](int y, int16_t* row) {
        const int top = std::max(y - 3, 0), bottom = std::min(y + 3, height - 1);
        std::vector<int> columns(width); // sums over the seven rows
        for (int k = top; k <= bottom; ++k)
            for (int x = 0; x < width; ++x)
                columns[x] += roughLuminance(call.inputAt(x, k));
        for (int x = 0; x < width; ++x) {
            const int left = std::max(x - 3, 0), right = std::min(x + 3, width - 1);
            const int pixels = (right - left + 1) * (bottom - top + 1);
            const int around = std::accumulate(&columns[left], &columns[right] + 1, 0);
            const int difference = pixels * roughLuminance(call.inputAt(x, y)) - around;
            const int others = std::max(pixels - 1, 1), sign = (difference >= others) - (difference <= -others);
            row[x] = int16_t(strength < 0 ? 16383 - 16383 * sign : 16384 + 16383 * sign);
        }
    });
    return layLight(call, light, call.slider(0) * 0.05f + 0.05f, call.isPanorama(), strength, 2);
}
