/*
 * Finds where a photo's preview disagrees with the reference map and lowers the photo's manual
 * weights there. The preview is turned into a map of the chosen kind, which is then compared with
 * the reference in blocks of shrinking size. Each block that disagrees enough yields a dab of
 * negative strength. The list of dabs is painted twice, at preview size and, divided by the
 * preview scale, at full size, so both manual maps carry the same correction.
 */
#include "fusion/weights/deghosting.h"

#include "core/log.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "fusion/weights/weight_brush.h"

#include <algorithm>
#include <cmath>
#include <vector>

using GhostMap::Undecided;

namespace {

// How far two maps disagree in a block, as shares of its pixels.
struct Disagreement
{
    float contrary, undecided;
};

// A pixel that is undecided in either map counts as undecided and not as contrary, so the two
// shares add up to at most 1. The block must hold at least one pixel.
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

// One for each block in which the maps disagree. Large blocks first: what they have settled becomes undecided in
// `map`, so that the smaller ones leave it alone.
std::vector<Dab> dabsOnGhosts(const uint8_t* reference, uint8_t* map, int width, int height, float minimumError,
                              float sharpness)
{
    std::vector<Dab> dabs;
    for (const int size : {16, 14, 12, 10, 8, 6, 4})
        for (int y = 0; y < height; y += size)
            for (int x = 0; x < width; x += size) {
                const size_t at = size_t(y) * width + x;
                const int columns = std::min(size, width - x), rows = std::min(size, height - y);
                const auto [contrary, undecided] = compareBlock(reference + at, map + at, width, columns, rows);
                // Blocks that larger ones have settled are mostly undecided by now and drop out
                // here, so a ghost does not collect dabs of every size.
                if (!(contrary > minimumError && undecided < 0.65f))
                    continue;
                for (int row = 0; row < rows; ++row)
                    std::fill_n(map + at + size_t(row) * width, columns, uint8_t(Undecided));
                // The radius is 66 for blocks of 16 and about 38 for blocks of 8. The fourth root
                // lifts small shares: 0.0625 contrary pixels already give half of `sharpness`. The
                // centre is that of a full block, even where the edge cuts it short.
                dabs.push_back({float(x + size / 2), float(y + size / 2), 66 * std::pow(float(size) / 16, 0.8f),
                                -sharpness * std::sqrt(std::sqrt(contrary))});
            }
    return dabs;
}

// In a panorama they go on at the other edge.
std::vector<Dab> dabsOnMap(const std::vector<Dab>& dabs, float scale, int width)
{
    std::vector<Dab> scaled;
    // A dab near one edge reaches past it; its copies, moved by a full width, paint that part at
    // the opposite edge.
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
    // More sharpness means more dabs as well as stronger ones: at 1 the limit falls from 0.18 to
    // 0.12, or from 0.14 to 0.08.
    const float minimumError = (local ? 0.18f : 0.14f) - 0.06f * sharpness;
    logLine("DeGhost MinError: %f - mtb45: %f / mtb55: %f", minimumError, lower, upper);
    const auto isUsable = [](float threshold) { return threshold > 0.02f && threshold < 0.98f; };
    if (!isUsable(lower) || !isUsable(upper))
        return 0;

    // This also changes `map`, which is no longer the plain map of the photo afterwards.
    const std::vector<Dab> dabs =
        dabsOnGhosts(reference, map.data(), previewWidth, previewHeight, minimumError, sharpness);
    if (dabs.empty())
        return 0;

    const float scale = MP_UI_GetPreviewScalingFactor();
    const std::vector<Dab> previewDabs = dabsOnMap(dabs, 1, previewWidth);
    // A preview scale of 0.25 takes a dab from x = 100 to x = 400 and makes its radius four times
    // as large. Both lists exist before the first map is painted, so running out of memory while
    // building them leaves the maps untouched.
    const std::vector<Dab> fullDabs = dabsOnMap(dabs, scale > 0 ? scale : 1, fullWidth);
    paintCircles(previewDabs, previewWidth, previewHeight, previewMap);
    paintCircles(fullDabs, fullWidth, fullHeight, fullMap);
    return 1;
} catch (const std::bad_alloc&) {
    return -1;
}
