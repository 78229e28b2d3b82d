// Weights of an exposure series that look at each pixel alone: how much its brightness or its colour tells.

#include "fusion/weights/exposure_weights.h"

namespace {

int mostOf(const uint16_t* pixel)
{
    return std::max({pixel[0], pixel[1], pixel[2]});
}

// The weight is a function of one value of the pixel, 0..65535.
template <typename ValueOfPixel>
int weighByTable(const OperatorCall& call, const Table& weights, const ValueOfPixel& valueOfPixel)
{
    return weighRows(call, [&](int y, uint16_t* map) {
        const uint16_t* const row = call.input + size_t(y) * call.width * 3;
        for (int x = 0; x < call.width; ++x)
            map[x] = uint16_t(weights[valueOfPixel(row + 3 * x)]);
    });
}

// Dark pixels count most.
Table darkness(const OperatorCall& call)
{
    const ExposureControls c(call);
    return call.table(
        [](float light, float photo, float preferred, float exponent) {
            const float middle = 1 + preferred / 2;
            return float(
                toWeight(photo * preference(preferred, light) * exponent * std::abs(middle - light) / middle));
        },
        c.photo, c.preferred, c.exponent);
}

} // namespace

// The same weight for every pixel: the mean of the photos.
OPERATOR(HDRaverage)
{
    const uint16_t weight = toWeight(call.slider(2));
    return weighRows(call, [&](int, uint16_t* map) { std::fill_n(map, call.width, weight); });
}

OPERATOR(FastHDRabsdist, .onlyCPU = true)
{
    const PixelLuminance light(call, 16383);
    return weighByTable(call, darkness(call), [=](const uint16_t* pixel) { return light.whole(pixel); });
}

OPERATOR(FastHDRrgbabsdist, .onlyCPU = true)
{
    return weighByTable(call, darkness(call), mostOf);
}

OPERATOR(FastHDRentropy, .onlyCPU = true)
{
    const ExposureControls c(call);
    const Table weights = call.table(
        [](float light, float photo, float preferred, float exponent) {
            const float d = std::pow(light, exponent);
            return float(toWeight(exponent * photo * std::abs(1 - d) * preference(preferred, d)));
        },
        c.photo, c.preferred, c.exponent);
    const PixelLuminance light(call, 16383);
    return weighByTable(call, weights, [=](const uint16_t* pixel) { return light.whole(pixel); });
}

// The entropy of the brightest channel: highest in the mid-tones.
OPERATOR(FastHDRmaxentropy, .onlyCPU = true)
{
    const ExposureControls c(call);
    const Table weights = call.table(
        [](float most, float photo, float preferred, float exponent) {
            const float share = std::pow(0.999f * most + 0.001f / 65535, exponent),
                        entropy = -share * std::log2(share);
            return float(toWeight(photo * entropy * preference(preferred, entropy)));
        },
        c.photo, c.preferred, c.exponent);
    return weighByTable(call, weights, mostOf);
}

// The distance from black and white.
OPERATOR(FastHDRdistance, .onlyCPU = true)
{
    const ExposureControls c(call);
    const Table weights = call.table(
        [](float light, float photo, float preferred, float exponent, float contrast) {
            const float distance = std::log2(2 - 2 * std::abs(0.5f - std::pow(light, exponent)));
            const float middle = std::pow(std::max(distance, 0.0f), contrast);
            return float(toWeight(photo * middle * preference(preferred, middle)));
        },
        c.photo, c.preferred, c.exponent, c.contrast);
    const PixelLuminance light(call, 16383);
    return weighByTable(call, weights, [=](const uint16_t* pixel) { return light.whole(pixel); });
}

// Strong colours count, grey does not.
OPERATOR(FastHDRrgrbgb, .onlyCPU = true)
{
    const ExposureControls c(call);
    const Table contrast = powerTable(c.contrast), tone = call.table(toneOf, c.exponent);
    const PixelLuminance light(call);
    return weighRows(call, [&](int y, uint16_t* map) {
        const uint16_t* const row = call.input + size_t(y) * call.width * 3;
        for (int x = 0; x < call.width; ++x) {
            const uint16_t* const p = row + 3 * x;
            // Each difference counts as much as the channel that it leaves out.
            const int colour = light.weights({std::abs(p[1] - p[2]), std::abs(p[0] - p[2]), std::abs(p[0] - p[1])});
            map[x] = toWeight(c.photo * preference(c.preferred, tone[light.whole(p)]) * contrast[colour]);
        }
    });
}
