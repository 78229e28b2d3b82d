#include "operators/frame/nine_pixels.h"

// Takes the mean of the nine pixels where they are alike. The more the eight around differ from a pixel, the more
// it keeps of itself.
OPERATOR(DeNoiseAverage, .radius = 2, .curve = 1, .geometry = 3, .neutral = whenZero<0>)
{
    const Table mask = call.curve(1);
    const Table difference = powerTable(call.slider(0) + 0.005f);
    const NineLuminances light(call, 16383);
    const uint16_t* source = call.source();
    const bool wraps = call.isPanorama();
    return call.forRuns([&](int x, int y, int count, const PixelRun& from, const float* luminance, PixelRun& to) {
        const NineRows<1> lights = light.rows(x, y, count);
        const NineRows<3> colours(source, call.width, call.height, wraps, x, y, count);
        int sum[runLength * 3];
        sumOfNine(colours, count, sum);
        for (int i = 0; i < count; ++i) {
            const int centre = lights.middle[i + 1];
            const auto ofThree = [&](const uint16_t* row) {
                return difference[std::abs(row[i] - centre)] + difference[std::abs(row[i + 1] - centre)] +
                       difference[std::abs(row[i + 2] - centre)];
            };
            const float different = (ofThree(lights.above) + ofThree(lights.middle) + ofThree(lights.below)) / 9;
            const float share = (1 - different) * mask(luminance[i]) / (9 * 65535.0f);
            const uint16_t* own = &colours.middle[3 * i + 3];
            to.r[i] = from.r[i] + float(sum[3 * i] - 9 * own[0]) * share;
            to.g[i] = from.g[i] + float(sum[3 * i + 1] - 9 * own[1]) * share;
            to.b[i] = from.b[i] + float(sum[3 * i + 2] - 9 * own[2]) * share;
        }
    });
}

// A light smoothing between the steps of repeated sharpening. Row 0 says how far a pixel moves toward the pixels
// around, row 1 how much these count. The scale may exceed 1 when there are many repetitions.
OPERATOR(SubDeNoiseAverage, .radius = 2)
{
    const float intensity = call.slider(0), scale = call.slider(1);
    const int width = call.width, height = call.height;
    const uint16_t* source = call.source();
    const bool wraps = call.isPanorama();
    const Colour weights = call.weights();

    // `around` is the sum of the n pixels.
    const auto smoothed = [=](Colour own, Colour around, float n) {
        const float light = dot(own, weights);
        const float difference = std::abs(light - mix(light, dot(around, weights) / n, scale) / n);
        return own + (around - own * n) * (intensity * scale / n * (1 - difference / n));
    };
    // At the picture's edge rows repeat and columns are left out; in a panorama rows are left out.
    const auto atEdge = [=](int x, int y) {
        Colour around{0, 0, 0};
        int n = 0;
        for (int row = y - 1; row <= y + 1; ++row)
            for (int column = x - 1; column <= x + 1; ++column) {
                if (wraps ? row < 0 || row >= height : column < 0 || column >= width)
                    continue;
                const size_t at = size_t(std::clamp(row, 0, height - 1)) * width + (column + width) % width;
                around += colourOf(source + 3 * at);
                ++n;
            }
        return std::pair(around, float(n));
    };
    return call.forRuns([&](int x, int y, int count, const PixelRun& from, const float*, PixelRun& to) {
        int sum[runLength * 3];
        sumOfNine(NineRows<3>(source, width, height, wraps, x, y, count), count, sum);
        for (int i = 0; i < count; ++i) {
            Colour around =
                Colour{float(sum[3 * i]), float(sum[3 * i + 1]), float(sum[3 * i + 2])} * (1 / 65535.0f);
            float n = 9;
            if (y == 0 || y == height - 1 || x + i == 0 || x + i == width - 1)
                std::tie(around, n) = atEdge(x + i, y);
            const Colour result = smoothed({from.r[i], from.g[i], from.b[i]}, around, n);
            to.r[i] = result.r;
            to.g[i] = result.g;
            to.b[i] = result.b;
        }
    });
}
