/*
 * Sorts the pixels of a photo into dark, bright and undecided by their rank in brightness, with a
 * gap between ranks 45 and 55 of a hundred. One function takes the ranks from a histogram of the
 * picture and compares all pixels with the same two thresholds. The other counts, tile by tile,
 * how many pixels in a small diamond are darker or no brighter than the centre. Without an image
 * or a map, both return before they write anything.
 */
#include "fusion/weights/ghost_maps.h"

#include "core/optional_result.h"
#include "core/row_bands.h"
#include "core/vectorised.h"
#include "fusion/alignment/brightness.h"

#include <algorithm>
#include <cstdlib>

using namespace GhostMap;

namespace {

// Of a hundred pixels, ordered by brightness, those below the first are dark and those above the second bright.
constexpr int darkRank = 45, brightRank = 55;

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
        // Reached when step 0 alone holds the wanted share, or when there are no samples. The
        // fallbacks 0 and the top step then mark no pixel as dark or as bright respectively.
        return otherwise;
    };
    const int dark = stepBelow(darkRank, 0), bright = stepBelow(brightRank, brightnessSteps - 1);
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
    // The shift by 6 maps 0..16383 to 0..255; larger values would wrap in the byte.
    for (int i = 0; i < count; ++i)
        levels[i] = uint8_t(brightness(pixels + 3 * i) >> 6);
}

// How many samples of the surroundings are there, are darker, and are at most as bright as the pixel.
struct Counts
{
    // Bytes are enough: a diamond with a reach of 4 has 41 samples, the pixel itself included.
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

// Near black and white there is no telling.
VECTORISED void compareWithSurroundings(const uint8_t* __restrict pixel, const Counts& __restrict counts, int count,
                                        uint8_t* __restrict map)
{
    for (int i = 0; i < count; ++i) {
        // With all 41 samples, dark means that at most 18 are no brighter, bright that at least 23
        // are darker. On an even area these counts are 41 and 0, so it stays undecided.
        const bool isDark = counts.notBrighter[i] * 100 <= counts.samples[i] * darkRank && pixel[i] > 8;
        const bool isBright = counts.darker[i] * 100 > counts.samples[i] * brightRank && pixel[i] < 248;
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
        // Stays uninitialised where the surroundings leave the photo. The limits of dy and the
        // clamped column ranges below keep addSamples away from those cells.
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
        // Tiles start at the band's first row, not at multiples of 32. The map is the same either
        // way, since a tile reads its surroundings from the image.
        for (int y = first; y < end; y += Tile::rows)
            for (int x = 0; x < width; x += Tile::columns)
                compareTile(x, y, std::min(Tile::columns, width - x), std::min(Tile::rows, end - y));
    };
    forRows(height, compareRows, width);
    tell(lower, darkRank / 100.0);
    tell(upper, brightRank / 100.0);
}
