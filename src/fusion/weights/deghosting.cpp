#include "fusion/weights/deghosting.h"

#include "core/optional_result.h"
#include "core/row_bands.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/vectorised.h"
#include "fusion/alignment/brightness.h"
#include "fusion/weights/weight_brush.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <vector>

enum GhostCode : uint8_t { Dark, Bright, Undecided };

namespace {

VECTORISED void compareWithThresholds(const uint16_t* __restrict pixels, int count, Brightness brightness, int dark,
                                      int bright, uint8_t* __restrict map)
{
    for (int i = 0; i < count; ++i) {
        const int light = brightness(pixels + 3 * i);
        map[i] = light < dark ? Dark : light > bright ? Bright : Undecided;
    }
}

} // namespace

void MP_calcDeGhostMTB(const uint16_t* image, uint8_t* map, int width, int height, float* lower, float* upper)
{
    if (!image || !map)
        return;
    const Brightness brightness;
    Histogram histogram{};
    const int64_t samples = countBrightness(image, width, height, brightness, histogram);
    // The last step that less than this percentage of the pixels reach.
    const auto stepBelow = [&](int percentage, int otherwise) {
        const int64_t wanted = samples * percentage / 100;
        int64_t darker = 0;
        for (int step = 0; step < brightnessSteps - 1; ++step) {
            darker += histogram[step];
            if (darker < wanted && darker + histogram[step + 1] >= wanted)
                return step;
        }
        return otherwise;
    };
    const int dark = stepBelow(45, 0), bright = stepBelow(55, brightnessSteps - 1);
    forEachRow(width, height, [&](int y) {
        compareWithThresholds(image + size_t(y) * width * 3, width, brightness, dark, bright,
                              map + size_t(y) * width);
    });
    tell(lower, float(dark) / (brightnessSteps - 1));
    tell(upper, float(bright) / (brightnessSteps - 1));
}

namespace {

constexpr int reach = 4; // of the diamond around a pixel whose brightness it is compared with

// A part of the picture with its surroundings, as levels 0..255.
struct Tile
{
    static constexpr int rows = 32, columns = 256, stride = columns + 2 * reach;
    uint8_t levels[(rows + 2 * reach) * stride];

    uint8_t* at(int x, int y) { return levels + (y + reach) * stride + x + reach; }
};

VECTORISED void readLevels(const uint16_t* __restrict pixels, int count, Brightness brightness,
                           uint8_t* __restrict levels)
{
    for (int i = 0; i < count; ++i)
        levels[i] = uint8_t(brightness(pixels + 3 * i) >> 6);
}

// How many samples of the surroundings are there, are darker, and are at most as bright as the pixel.
struct Counts
{
    alignas(64) uint8_t samples[Tile::columns], darker[Tile::columns], notBrighter[Tile::columns];
};

VECTORISED void addSamples(const uint8_t* __restrict pixel, const uint8_t* __restrict sample, int first, int end,
                           Counts& __restrict counts)
{
    for (int i = first; i < end; ++i) {
        counts.samples[i] += 1;
        counts.darker[i] += sample[i] < pixel[i];
        counts.notBrighter[i] += sample[i] <= pixel[i];
    }
}

// Dark pixels lie below the 45th of 100 samples, bright ones above the 55th. Near black and white there is no
// telling.
VECTORISED void compareWithSurroundings(const uint8_t* __restrict pixel, const Counts& __restrict counts, int count,
                                        uint8_t* __restrict map)
{
    for (int i = 0; i < count; ++i) {
        const bool isDark = counts.notBrighter[i] * 100 <= counts.samples[i] * 45 && pixel[i] > 8;
        const bool isBright = counts.darker[i] * 100 > counts.samples[i] * 55 && pixel[i] < 248;
        map[i] = isDark ? Dark : isBright ? Bright : Undecided;
    }
}

} // namespace

void MP_calcDeGhostLevelMap(const uint16_t* image, uint8_t* map, int width, int height, float* lower, float* upper)
{
    if (!image || !map)
        return;
    const Brightness brightness;
    const auto compareTile = [&](int left, int top, int columns, int rows) {
        Tile tile;
        const int from = std::max(left - reach, 0), to = std::min(left + columns + reach, width);
        for (int y = std::max(top - reach, 0); y < std::min(top + rows + reach, height); ++y)
            readLevels(image + (size_t(y) * width + from) * 3, to - from, brightness,
                       tile.at(from - left, y - top));

        for (int y = top; y < top + rows; ++y) {
            const uint8_t* const pixel = tile.at(0, y - top);
            Counts counts{};
            for (int dy = std::max(-reach, -y); dy <= std::min(reach, height - 1 - y); ++dy)
                for (int dx = std::abs(dy) - reach; dx <= reach - std::abs(dy); ++dx)
                    addSamples(pixel, pixel + dy * Tile::stride + dx, std::clamp(-dx - left, 0, columns),
                               std::clamp(width - dx - left, 0, columns), counts);
            compareWithSurroundings(pixel, counts, columns, map + size_t(y) * width + left);
        }
    };
    const auto compareRows = [&](int first, int end) {
        for (int y = first; y < end; y += Tile::rows)
            for (int x = 0; x < width; x += Tile::columns)
                compareTile(x, y, std::min(Tile::columns, width - x), std::min(Tile::rows, end - y));
    };
    forRows(height, compareRows, width);
    tell(lower, 0.45f);
    tell(upper, 0.55f);
}

// ---- Weights

namespace {

// How far two maps disagree in a block, as shares of its pixels.
struct Disagreement
{
    float contrary, undecided;
};

Disagreement compareBlock(const uint8_t* reference, const uint8_t* map, int width, int columns, int rows)
{
    int contrary = 0, undecided = 0;
    for (int y = 0; y < rows; ++y, reference += width, map += width)
        for (int x = 0; x < columns; ++x) {
            const bool open = reference[x] == Undecided || map[x] == Undecided;
            undecided += open;
            contrary += !open && reference[x] != map[x];
        }
    const float pixels = float(columns * rows);
    return {float(contrary) / pixels, float(undecided) / pixels};
}

// In a panorama they go on at the other edge.
std::vector<Dab> dabsOnMap(const std::vector<Dab>& dabs, float scale, int width)
{
    std::vector<Dab> scaled;
    for (const float shift : {0.0f, -float(width), float(width)})
        if (shift == 0 || MP_UI_GetDeGhostPanorama() == 1)
            for (const Dab& dab : dabs)
                scaled.push_back({dab.x / scale + shift, dab.y / scale, dab.radius / scale, dab.strength});
    return scaled;
}

} // namespace

int MP_calcDeGhostWeights(int previewWidth, int previewHeight, int fullWidth, int fullHeight,
                          const uint16_t* previewImage, const uint8_t* reference, int16_t* previewMap,
                          int16_t* fullMap, float sharpness)
try {
    if (!previewImage || !reference || previewWidth < 1 || previewHeight < 1)
        return 0;
    const Scratch<uint8_t> map(size_t(previewWidth) * previewHeight);
    const bool local = MP_UI_GetDeGhostLocal();
    float lower = 0, upper = 0;
    (local ? MP_calcDeGhostLevelMap : MP_calcDeGhostMTB)(previewImage, map.data(), previewWidth, previewHeight,
                                                         &lower, &upper);
    const float minimumError = (local ? 0.18f : 0.14f) - 0.06f * sharpness;
    std::printf("DeGhost MinError: %f - mtb45: %f / mtb55: %f \r\n", minimumError, lower, upper);
    const auto isUsable = [](float threshold) { return threshold > 0.02f && threshold < 0.98f; };
    if (!isUsable(lower) || !isUsable(upper))
        return 0;

    // Large blocks first: what they have settled, the smaller ones leave alone.
    std::vector<Dab> dabs;
    for (const int size : {16, 14, 12, 10, 8, 6, 4})
        for (int y = 0; y < previewHeight; y += size)
            for (int x = 0; x < previewWidth; x += size) {
                const size_t at = size_t(y) * previewWidth + x;
                const int columns = std::min(size, previewWidth - x), rows = std::min(size, previewHeight - y);
                const auto [contrary, undecided] =
                    compareBlock(reference + at, map.data() + at, previewWidth, columns, rows);
                if (!(contrary > minimumError && undecided < 0.65f))
                    continue;
                for (int row = 0; row < rows; ++row)
                    std::fill_n(map.data() + at + size_t(row) * previewWidth, columns, uint8_t(Undecided));
                dabs.push_back({float(x + size / 2), float(y + size / 2), 66 * std::pow(float(size) / 16, 0.8f),
                                -sharpness * std::sqrt(std::sqrt(contrary))});
            }
    if (dabs.empty())
        return 0;

    const float scale = MP_UI_GetPreviewScalingFactor();
    const std::vector<Dab> previewDabs = dabsOnMap(dabs, 1, previewWidth);
    const std::vector<Dab> fullDabs = dabsOnMap(dabs, scale > 0 ? scale : 1, fullWidth);
    paintCircles(previewDabs, previewWidth, previewHeight, previewMap);
    paintCircles(fullDabs, fullWidth, fullHeight, fullMap);
    return 1;
} catch (const std::bad_alloc&) {
    return -1;
}
