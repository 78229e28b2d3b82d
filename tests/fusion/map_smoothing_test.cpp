/*
 * Smooths weight maps and pictures through the kernel call and compares them with a slow version
 * that sums each window sample by sample. The slow version goes along the rows first, then down
 * the columns, and rounds after each step; as the results must match exactly, that order counts.
 * Panorama mode is global state that joins the left and right edges, so the tests that set it
 * switch it off at the end.
 */
#include "core/dispatcher.h"
#include "core/start_up.h"
#include "photos.h"

#include <algorithm>
#include <gtest/gtest.h>

namespace {

int smooth(const Pixels& map, Pixels& result, int width, int height, float radius, float passes, int channels = 1)
{
    MP_Params params;
    params.p[0][0] = radius;
    params.p[1][0] = passes;
    const int bytes = 2 * channels;
    return OpenCLManager::instance()->executeKernel(
        {"MP_calcPixelHDRlinBlurHorVer", width, height, map.data(), result.data(), params, {}, bytes, bytes});
}

// One step along the rows and one down the columns, sample by sample.
Pixels plainlySmoothed(const Pixels& map, int width, int height, int radius, bool panorama)
{
    Pixels rows(map.size()), result(map.size());
    const auto mean = [=](unsigned sum) { return uint16_t(float(sum) * (0.5f / float(radius)) + 0.5f); };
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            unsigned sum = 0;
            // The window has 2 * radius samples, one more behind the pixel than before it. Adding
            // the width once is enough to wrap while the radius stays below the width. Columns
            // repeat their end pixels in either mode.
            for (int i = x - radius + 1; i <= x + radius; ++i)
                sum += map[y * width + (panorama ? (i + width) % width : std::clamp(i, 0, width - 1))];
            rows[y * width + x] = mean(sum);
        }
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            unsigned sum = 0;
            for (int i = y - radius + 1; i <= y + radius; ++i)
                sum += rows[std::clamp(i, 0, height - 1) * width + x];
            result[y * width + x] = mean(sum);
        }
    return result;
}

} // namespace

TEST(MapSmoothing, EveryWeightBecomesTheMeanOfItsWindow)
{
    MP_UI_Init("", 8);
    // The expected radius is the share of one pass, limited to width - 1: 12.9 in 3 passes gives
    // 4, and 200 in 2 passes gives 100, cut to 49.
    struct
    {
        int width, height;
        float radius, passes;
        int expectedRadius;
    } const cases[] = {
        {300, 40, 12, 1, 12}, {300, 40, 12.9f, 3, 4}, {50, 30, 200, 2, 49}, {2, 9, 5, 1, 1}, {7, 1, 3, 1, 3}};
    for (const auto& c : cases)
        for (const bool panorama : {false, true}) {
            SCOPED_TRACE(testing::Message() << c.width << " x " << c.height << ", panorama " << panorama);
            MP_UI_SetPanoramaMode(panorama);
            Pixels map = grain(c.width, c.height, 2);
            // `grain` makes three values per pixel and a map needs one, so the rest is cut off.
            map.resize(size_t(c.width) * c.height);
            Pixels expected = map, elsewhere(map.size());
            // Into another buffer the call makes a single pass, whatever `passes` says; in place
            // it makes all of them. The second call overwrites `map`, so the first comparison has
            // to come before it.
            EXPECT_EQ(0, smooth(map, elsewhere, c.width, c.height, c.radius, c.passes));
            EXPECT_EQ(plainlySmoothed(map, c.width, c.height, c.expectedRadius, panorama), elsewhere);
            EXPECT_EQ(0, smooth(map, map, c.width, c.height, c.radius, c.passes));
            for (int pass = 0; pass < int(c.passes); ++pass)
                expected = plainlySmoothed(expected, c.width, c.height, c.expectedRadius, panorama);
            EXPECT_EQ(expected, map);
        }
    MP_UI_SetPanoramaMode(0);
}

TEST(MapSmoothing, PicturesAreSmoothedChannelByChannel)
{
    MP_UI_Init("", 8);
    const int width = 50, height = 30;
    const Pixels picture = grain(width, height, 3);
    for (const bool panorama : {false, true}) {
        MP_UI_SetPanoramaMode(panorama);
        Pixels result(picture.size());
        EXPECT_EQ(0, smooth(picture, result, width, height, 6, 1, 3));
        for (int c = 0; c < 3; ++c) {
            Pixels plane, smoothed;
            for (size_t i = c; i < picture.size(); i += 3) {
                plane.push_back(picture[i]);
                smoothed.push_back(result[i]);
            }
            EXPECT_EQ(plainlySmoothed(plane, width, height, 6, panorama), smoothed) << c;
        }
    }
    MP_UI_SetPanoramaMode(0);
}

TEST(MapSmoothing, NothingToSmooth)
{
    const Pixels map = {1, 50000, 3, 60000, 5, 6};
    // Nothing is left to do in these cases: the radius 0.5 is cut to 0, as is 1 shared by two
    // passes, and a width of 1 allows none. The call still succeeds, but it does not copy the map
    // into the result.
    for (const auto& [width, radius, passes] :
         {std::tuple(3, 0.5f, 1.0f), {3, 5.0f, 0.0f}, {3, 1.0f, 2.0f}, {1, 5.0f, 1.0f}}) {
        Pixels result(6, 4711);
        EXPECT_EQ(0, smooth(map, result, width, 6 / width, radius, passes));
        EXPECT_EQ(Pixels(6, 4711), result);
    }
}
