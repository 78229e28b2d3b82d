// The whole road from the photos of a series to its sharp picture and depth map.

#include "core/start_up.h"
#include "core/value_tables.h"
#include "fusion/alignment/level_map.h"
#include "fusion/alignment/placement.h"
#include "fusion/alignment/shift_alignment.h"
#include "fusion/alignment/zoom_alignment.h"
#include "stack.h"

#include <cmath>
#include <gtest/gtest.h>

namespace {

// The margin keeps the outermost 20 pixels on each side out of the comparisons.
constexpr int width = 1000, height = 750, margin = 20;

// Changes the photos in place, all but the master, whose blurred level map is the reference for
// the others.
void alignToMaster(std::vector<Pixels>& photos, int master)
{
    std::vector<uint8_t> reference(size_t(width) * height), temp(reference.size());
    MP_calcLevelMap(photos[master].data(), reference.data(), width, height);
    MP_blurLevelMap(2, width, height, reference.data(), temp.data());
    for (int i = 0; i < int(photos.size()); ++i) {
        if (i == master)
            continue;
        const AlignJob job{photos[i].data(), width, height, reference.data(), 1, 0.5f, 0.5f};
        // The shift comes first; the zoom then works on the photo as the shift left it.
        MP_alignShift(job);
        MP_alignZoom(job);
    }
}

// The weights start at 0, since stackFocusSeries() calculates them itself.
Stack stackOf(const std::vector<Pixels>& photos)
{
    Stack stack(width, height);
    for (const Pixels& photo : photos)
        stack.add(photo, 0);
    stack.stackFocusSeries();
    return stack;
}

} // namespace

TEST(Stacking, ASeriesBecomesItsSharpSceneAndDepth)
{
    MP_UI_Init("", 8);
    MP_UI_CalcZoomTable(1);
    const SeriesOptions options{.width = width, .height = height};
    const Series series = makeSeries(options);
    std::vector<Pixels> photos, movedBack;
    for (int i = 0; i < options.photos; ++i) {
        photos.push_back(series.photos[i].pixels);
        const Move back = options.move(i).inverse();
        // The copy gives the target its size; drawPlaced() then writes the photo into it, moved
        // back by the inverse of the known move. This has to happen before alignToMaster() changes
        // the photos.
        movedBack.push_back(photos[i]);
        drawPlaced({width, height, back.zoom, 0, back.x, back.y}, photos[i].data(), 1, movedBack[i].data());
    }
    alignToMaster(photos, options.master());
    const Stack aligned = stackOf(photos), known = stackOf(movedBack);

    const auto sharpness = [&](const Pixels& pixels) {
        return closeness({width, height, pixels}, series.scene.sharp, margin);
    };
    double best = 0;
    for (const Pixels& photo : movedBack)
        best = std::max(best, sharpness(photo));
    // The alignment found from the pictures may cost at most 0.5 against the known moves, and the
    // stack must beat the best single photo by more than 3.
    EXPECT_GT(sharpness(aligned.result), sharpness(known.result) - 0.5);
    EXPECT_GT(sharpness(aligned.result), best + 3);

    MP_UI_Init("", 1);
    // The same photos on one thread instead of eight must give identical weights, picture and
    // depth, to the last bit.
    const Stack onOneThread = stackOf(photos);
    EXPECT_EQ(onOneThread.weights, aligned.weights);
    EXPECT_EQ(onOneThread.result, aligned.result);
    EXPECT_EQ(onOneThread.depth, aligned.depth);

    double error = 0;
    for (int y = margin; y < height - margin; ++y)
        for (int x = margin; x < width - margin; ++x) {
            const size_t i = size_t(y) * width + x;
            // Brings the 16 bit depth to the scene's scale from 0 to 1. The mean is taken over 960
            // * 710 pixels.
            error += std::abs(aligned.depth[i] / 65535.0 - series.scene.depth[i]);
        }
    error /= (width - 2 * margin) * (height - 2 * margin);
    EXPECT_LT(error, 0.08);
}
