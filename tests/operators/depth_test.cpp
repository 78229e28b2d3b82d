// Operators that read or make the depth map of a scene.

#include "core/kernel_shape.h"
#include "core/scratch.h"
#include "core/start_up.h"
#include "support/test_pictures.h"

#include <cmath>
#include <gtest/gtest.h>

// Builds a map with the depth in the second channel, where the operators expect it. The other two
// hold 1 as a filler that 3duv replaces by slopes. z has to stay within 0 to 65535.
static Picture depthMap(int width, int height, const std::function<double(int x, int y)>& z)
{
    Picture map = uniformPicture(width, height, 1, 0, 1);
    for (int i = 0; i < width * height; ++i)
        map.pixels[3 * i + 1] = uint16_t(z(i % width, i / width));
    return map;
}

static int greenAt(const Picture& picture, int x, int y)
{
    return picture.pixels[(size_t(y) * picture.width + x) * 3 + 1];
}

// ---- Slopes

static std::pair<double, double> plainSlopes(const Picture& map, int x, int y, int radius)
{
    // Takes the outline of the window from the program: lx holds the half width of each of its
    // rows, with the middle row at MP_MAX_KERNEL_HEIGHT.
    MP_Params shape = operatorParams({});
    MP_calcKernelWidths(radius, &shape);
    double right = 0, down = 0, rightWeights = 0, downWeights = 0;
    for (int dy = -radius; dy <= radius; ++dy)
        for (int dx = -shape.lx[MP_MAX_KERNEL_HEIGHT + dy]; dx <= shape.lx[MP_MAX_KERNEL_HEIGHT + dy]; ++dx) {
            // Neighbours outside the map are left out along with their weights, so the average at
            // an edge is taken over what remains.
            if (x + dx < 0 || x + dx >= map.width || y + dy < 0 || y + dy >= map.height)
                continue;
            const auto z = [&](int x, int y) { return map.pixels[(size_t(y) * map.width + x) * 3 + 1] / 65535.0; };
            const double rise = z(x, y) - z(x + dx, y + dy);
            // Near neighbours count more, and the two sides count with opposite signs: 1/2 at
            // distance 1, 1/3 at 2, negative to the left or above. Where the ground rises to the
            // right, both sides therefore add to a negative slope.
            const auto weight = [](int d) { return d == 0 ? 0 : (d > 0 ? 1.0 : -1.0) / (std::abs(d) + 1); };
            right += weight(dx) * rise;
            down += weight(dy) * rise;
            rightWeights += std::abs(weight(dx));
            downWeights += std::abs(weight(dy));
        }
    // Scales the weighted average by 10. A map one pixel wide or high has no neighbour in that
    // direction, so its weights add up to 0 and the slope is set to 0 instead of dividing.
    return {rightWeights > 0 ? 10 * right / rightWeights : 0, downWeights > 0 ? 10 * down / downWeights : 0};
}

TEST(Slopes, OfLevelAndRisingGround)
{
    // The map is taken by value because the operator overwrites it. What comes back is the middle
    // pixel: slope to the right, depth, slope downwards.
    const auto middle = [](Picture map) {
        EXPECT_EQ(0, runOperatorInPlace("3duv", map, {{0.1f}}));
        const uint16_t* pixel = &map.pixels[(size_t(map.height / 2) * map.width + map.width / 2) * 3];
        return std::array<int, 3>{pixel[0], pixel[1], pixel[2]};
    };
    Picture level = uniformPicture(30, 20, 0, 41234, 9);
    EXPECT_EQ(0, runOperatorInPlace("3duv", level, {{0.1f}}));
    // No slope is stored as 32767, half of the range, and the depth is left as it was.
    EXPECT_EQ(0, largestDifference(level, uniformPicture(30, 20, 32767, 41234, 32767)));

    // The middle is column 20, so its depth is 2000. In a window row reaching two pixels to each
    // side, steps of 100 average to -140, times 10 is -1400, which puts the slope near 31367.
    const auto right = middle(depthMap(40, 30, [](int x, int) { return 100 * x; }));
    EXPECT_LT(right[0], 32000);
    EXPECT_EQ(2000, right[1]);
    EXPECT_EQ(32767, right[2]);
    const auto down = middle(depthMap(40, 30, [](int, int y) { return 100 * y; }));
    EXPECT_EQ(32767, down[0]);
    EXPECT_LT(down[2], 32000);
}

TEST(Slopes, LeaveTheMapAloneWithoutMemory)
{
    const Picture map = randomPicture(30, 20);
    Picture result = map;
    failScratchRequest(1);
    EXPECT_EQ(MP_OUTOFMEMORY, runOperatorInPlace("3duv", result, {{0.1f}}));
    // Switched off again before anything else asks for memory.
    failScratchRequest(0);
    EXPECT_EQ(0, largestDifference(map, result));
}

TEST(Slopes, AgreeWithAPlainLoop)
{
    // The last number is the window radius that the slider has to give for this size. The narrow
    // map is smaller than its window, and the single pixel has no neighbours at all.
    for (const auto& [width, height, slider, radius] :
         {std::tuple{40, 30, 0.1f, 2}, {7, 60, 0.9f, 22}, {1, 1, 0.0f, 1}}) {
        Picture map = randomPicture(width, height);
        // Slopes are multiplied by 10, so differences over the full range would mostly be cut off
        // at 0 or 1 and hide errors. An eighth of the range keeps more of them between.
        for (uint16_t& value : map.pixels)
            value /= 8;
        const Picture result = runOperator("3duv", map, {{slider}});
        for (int i = 0; i < width * height; ++i) {
            const auto [right, down] = plainSlopes(map, i % width, i / width, radius);
            // A slope of 0.1 is stored as 0.6 * 65535, about 39321. Steeper than 0.5 either way is
            // cut off.
            EXPECT_NEAR(std::clamp(right + 0.5, 0.0, 1.0) * 65535, result.pixels[3 * i], 2);
            EXPECT_EQ(map.pixels[3 * i + 1], result.pixels[3 * i + 1]);
            EXPECT_NEAR(std::clamp(down + 0.5, 0.0, 1.0) * 65535, result.pixels[3 * i + 2], 2);
        }
    }
}

// ---- What is done with the depth

// One pixel of a picture of 40 x 20. Its cell in a map of 7 x 3 stands out from the others. The results are worked
// out by hand.
TEST(DepthOperators, FollowTheirRules)
{
    const std::vector<float> centre{0.5f, 0.5f}, white{0, 0, 1, 1, 1};
    const struct
    {
        const char* name;
        // The pixel and the map cell that belongs to it: column x * 7 / 40 and row y * 3 / 20,
        // rounded down. Pixel 10, 6 falls into column 1 and row 0.
        int x, y, column, row;
        std::array<uint16_t, 3> cell;
        Rows rows;
        std::array<uint16_t, 3> result;
    } cases[] = {
        {"3dlight",
         10,
         6,
         1,
         0,
         {30000, 40000, 36000},
         {{0.5f}, {0.5f}, {0.2f}, centre, {0, 0, 1, 0.5f, 0}},
         {8947, 6868, 1700}},
        {"3dlight", 20, 10, 3, 1, {32767, 40000, 32767}, {{1}, {0.45f}, {0.8f}, centre, white}, {8989, 8989, 5843}},
        {"3dlight", 39, 0, 6, 0, {32767, 0, 32767}, {{0.1f}, {0.5f}, {0.2f}, {0, 1}, white}, {9750, 0, 4875}},
        {"3ddepthfog",
         10,
         6,
         1,
         0,
         {0, 40000, 0},
         {{0.8f}, {0.8f}, {0, 0, 0.5f, 0.6f, 0.7f}},
         {13454, 16144, 12728}},
        {"3ddepthfog", 10, 6, 1, 0, {0, 10000, 0}, {{0}, {0.5f}, white}, {37767, 38767, 36167}},
        {"3dstereo", 10, 6, 1, 0, {0, 20000, 0}, {{1}, {1}, {1}, {0}}, {19890, 12000, 6591}},
        {"3dstereo", 10, 6, 1, 0, {0, 60000, 0}, {{1}, {0}, {0.5f}, {0.4f}}, {14118, 11149, 8194}},
        {"3dfocallength", 10, 6, 1, 0, {0, 20000, 0}, {{0}, {1}, {0.4f, 0.4f}}, {9929, 11906, 6750}},
        {"3dfocallength", 30, 16, 5, 2, {0, 60000, 0}, {{1}, {0.2f}, {0.1f, 0.2f}}, {29400, 30892, 19334}},
        {"3dshowz", 10, 6, 1, 0, {10000, 60000, 20000}, {{0}}, {60000, 60000, 60000}},
        {"3dshowz", 10, 6, 1, 0, {10000, 60000, 20000}, {{1}}, {10000, 32767, 20000}},
    };
    Picture ramps = uniformPicture(40, 20, 0, 0, 0);
    for (int i = 0; i < 40 * 20; ++i) {
        const int x = i % 40, y = i / 40;
        // The three channels differ, so mixed-up channels or neighbouring pixels show. Pixel 10, 6
        // is 10000, 12000, 6800, and the largest value, 39000, still fits.
        const int colour[3]{1000 * x, 2000 * y, 500 * x + 300 * y};
        std::copy_n(colour, 3, &ramps.pixels[3 * i]);
    }
    for (const auto& c : cases) {
        // The other cells share one different value, so reading the wrong cell gives another
        // result.
        Picture map = uniformPicture(7, 3, 5000, 30000, 5000);
        std::copy_n(c.cell.begin(), 3, &map.pixels[(c.row * 7 + c.column) * 3]);
        Rows rows = c.rows;
        rows.push_back({0, 100});
        Picture inPlace = ramps;
        EXPECT_EQ(0, runOperatorInPlace(c.name, inPlace, rows, &map));
        // Both ways of calling have to agree, which fails if an operator reads pixels that it has
        // already overwritten in place.
        EXPECT_EQ(0, largestDifference(inPlace, runOperator(c.name, ramps, rows, nullptr, &map)));
        const uint16_t* pixel = &inPlace.pixels[(c.y * 40 + c.x) * 3];
        for (int i = 0; i < 3; ++i)
            EXPECT_NEAR(c.result[i], pixel[i], 8) << c.name << " at " << c.x << ", " << c.y << ", channel " << i;
    }
}

TEST(DepthOperators, AWallThrowsAShadow)
{
    const std::vector<float> light{0, 0, 1, 0.8f, 0.6f}, layer{0, 100};
    Picture picture = uniformPicture(40, 20, 0, 0, 0);
    // The same colour as pixel 10, 6 has in the ramps above, here alone on black.
    std::copy_n(std::array{10000, 12000, 6800}.begin(), 3, &picture.pixels[(6 * 40 + 10) * 3]);
    const auto lit = [&](const Rows& rows, const Picture& map) {
        const Picture result = runOperator("3draytrace", picture, rows, nullptr, &map);
        const uint16_t* pixel = &result.pixels[(6 * 40 + 10) * 3];
        return std::array<int, 3>{pixel[0], pixel[1], pixel[2]};
    };
    const auto expectNear = [](std::array<int, 3> expected, std::array<int, 3> colour) {
        for (int i = 0; i < 3; ++i)
            EXPECT_NEAR(expected[i], colour[i], 4);
    };
    // On level ground all the light arrives, as worked out by hand.
    const Picture level = uniformPicture(40, 20, 30000, 40000, 36000);
    expectNear({11576, 11849, 5558},
               lit({{1}, {0.4f}, {0.2f}, {0}, {0.5f}, {0.5f}, {0.3f, 0.6f}, light, layer}, level));
    expectNear({3069, 3683, 2087},
               lit({{0.02f}, {0.4f}, {0.2f}, {0}, {0.5f}, {0.5f}, {0.9f, 0.9f}, light, layer}, level));

    // The lamp is far to the right. A wall between it and the pixel takes some of the light, a low one none.
    const auto behindWall = [&](uint16_t height) {
        // The map is ten times as large as the picture, so the pixel lies near column 100 and the
        // wall, from 110 to 149, stands just to its right. The lamp at 0.9, 0.3 is in the pixel's
        // own row, as 0.3 * 20 is 6, and its light has to cross the wall.
        Picture map = uniformPicture(400, 200, 32767, 10000, 32767);
        for (int y = 0; y < 200; ++y)
            for (int x = 110; x < 150; ++x)
                map.pixels[(size_t(y) * 400 + x) * 3 + 1] = height;
        return lit({{1}, {0.8f}, {0.2f}, {1}, {0.5f}, {1}, {0.9f, 0.3f}, light, layer}, map)[0];
    };
    EXPECT_EQ(behindWall(10000), behindWall(10500));
    EXPECT_LT(behindWall(60000), behindWall(10000) * 0.8);
    EXPECT_GE(behindWall(60000), 2500); // a quarter is left in the shadow
}

TEST(DepthOperators, SmoothingLeavesLevelGround)
{
    // Here the picture is itself the depth map. The depth goes into all three channels, and even
    // at opacity 70 the old 7 and 9 must not shine through.
    Picture map = uniformPicture(30, 20, 7, 41235, 9);
    for (const float opacity : {100.0f, 70.0f})
        EXPECT_EQ(0, largestDifference(uniformPicture(30, 20, 41235, 41235, 41235),
                                       runOperator("3dsmooth", map, {{0.02f}, {}, {0, opacity}})));
    // A single hole: smoothing has to fill most of it and lower its neighbour a little, but not
    // reach the pixel twelve columns away.
    map.pixels[(10 * 30 + 15) * 3 + 1] = 0;
    const Picture smooth = runOperator("3dsmooth", map, {{0.02f}, {}, {0, 100}});
    EXPECT_GT(greenAt(smooth, 15, 10), 30000);
    EXPECT_LT(greenAt(smooth, 16, 10), 41235);
    EXPECT_EQ(41235, greenAt(smooth, 3, 3));
}

TEST(DepthOperators, KeepEvenAreas)
{
    const Picture map = testDepthMap(30, 20);
    const std::vector<float> middle{0.5f};
    for (int level = 0; level < 256; level += 15) {
        // 257 spreads 0 to 255 over the full range, so 255 becomes 65535.
        const uint16_t grey = uint16_t(level * 257);
        const Picture picture = uniformPicture(40, 30, grey, grey, grey);
        // Moving or averaging equal pixels gives the same grey. The comparison is exact, so a
        // rounding loss in blending at opacity 70 would show at one of the levels.
        for (const float opacity : {100.0f, 70.0f}) {
            const std::vector<float> layer{0, opacity};
            const std::pair<const char*, Rows> calls[]{
                {"3ddepthfog", {{0.8f}, {0}, {}, layer}},
                {"3dstereo", {{0.5f}, {1}, {0}, {0.5f}, layer}},
                {"3ddof", {{0}, {0.3f}, middle, {0.2f}, middle, {0.25f}, middle, middle, layer}},
            };
            for (const auto& [name, rows] : calls)
                EXPECT_EQ(0, largestDifference(picture, runOperator(name, picture, rows, nullptr, &map)))
                    << name << " at " << grey;
        }
    }
}

static const char* const readers[] = {"3dlight",    "3ddepthfog", "3dstereo",   "3dfocallength", "3ddof",
                                      "3drotation", "3dshowz",    "3draytrace", "3dstructure",   "3dsnowcover"};

TEST(DepthOperators, WriteNothingWithoutADepthMap)
{
    const Picture photo = testPhoto(20, 10);
    // Has data but no width, so checking the pointer alone would not be enough.
    const Picture noColumn{0, 4, std::vector<uint16_t>(12)};
    for (const char* name : readers)
        for (const Picture* map : {static_cast<const Picture*>(nullptr), &noColumn}) {
            Picture picture = photo;
            // The code for missing memory also stands for a missing or empty map, and the photo
            // has to stay as it was.
            EXPECT_EQ(MP_OUTOFMEMORY, runOperatorInPlace(name, picture, {{0.7f}, {0.2f}}, map)) << name;
            EXPECT_EQ(0, largestDifference(photo, picture)) << name;
        }
}

// ---- The turned relief

struct View
{
    // Settings of 3drotation in units that suit the tests. Initialisers that name the members have
    // to keep this order.
    float horizontal = 0, vertical = 0; // degrees
    float perspective = 0.5f, anaglyph = 0, body = 0, light = 0;

    Rows rows() const
    {
        // A full turn spans the whole slider and 0.5 means no turn: 180 degrees gives 1, and -20
        // gives about 0.444.
        return {{0.5f + horizontal / 360},
                {0.5f + vertical / 360},
                {0.5f},
                {perspective},
                {0.5f},
                {anaglyph},
                {body},
                {light},
                {0, 100}};
    }
};

TEST(Relief, ShowsItsFrontAndItsBack)
{
    Picture picture = uniformPicture(120, 80, 20000, 20000, 20000);
    for (int y = 0; y < 80; ++y)
        std::fill_n(&picture.pixels[size_t(y) * 120 * 3], 60 * 3, 8000);
    // A factor with 14 bits after the point: 17203 / 16384 is about 1.05, so 8000 comes out near
    // 8400.
    const int light = int(0.7f * 1.5f * 16384); // of points in the plane that the picture turns about
    // A map of one cell gives the whole picture the same depth.
    const Picture front = uniformPicture(1, 1, 0, 24576, 0), back = uniformPicture(1, 1, 0, 24576 + 3071, 0);
    const Picture ahead = runOperator("3drotation", picture, View{}.rows(), nullptr, &front);
    EXPECT_NEAR(8000 * light >> 14, greenAt(ahead, 45, 40), 1);
    EXPECT_NEAR(20000 * light >> 14, greenAt(ahead, 75, 40), 1);
    // The picture is drawn smaller than the frame, so this far to the left there is nothing but
    // black.
    EXPECT_EQ(0, greenAt(ahead, 5, 40));
    const Picture behind = runOperator("3drotation", picture, View{.vertical = 180}.rows(), nullptr, &back);
    // From behind, left and right change places: column 45 now shows the bright half. The back
    // keeps three quarters of the colour and adds 4095, so 20000 becomes 19095 before the light.
    EXPECT_NEAR((15000 + 4095) * light >> 14, greenAt(behind, 45, 40), 1);
    EXPECT_NEAR((6000 + 4095) * light >> 14, greenAt(behind, 75, 40), 1);
}

// Ground that leans to the right shines most where the camera sees it from that side.
TEST(Relief, ShinesWhereItFacesTheLight)
{
    const Picture grey = uniformPicture(400, 300, 20000, 20000, 20000);
    const Picture leaning = uniformPicture(1, 1, 32768 + 492, 24576, 32768); // its normal is (0.3, 0, 1)
    const Picture lit = runOperator("3drotation", grey, View{.light = 1}.rows(), nullptr, &leaning);
    for (const double x : {-0.25, 0.0, 0.25}) {
        // The cosine of the angle between the normal (0.3, 0, 1) and the direction (x, 0, 1). Its
        // sixth power makes the shine narrow: the expected greys are about 22065 at -0.25, 29444
        // at 0 and 33871 at 0.25.
        const double facing = (0.3 * x + 1) / std::hypot(0.3, 1) / std::hypot(x, 1);
        EXPECT_NEAR(20000 * (0.7 + std::pow(facing, 6)), greenAt(lit, 200 + int(x * 400 * 0.65), 150), 150) << x;
    }
}

TEST(Relief, WhatIsNearLiesFurtherRightForTheRedEye)
{
    Picture halves = uniformPicture(800, 60, 0, 0, 0);
    for (int y = 0; y < 60; ++y)
        std::fill_n(&halves.pixels[(size_t(y) * 800 + 400) * 3], 400 * 3, 30000);
    const Picture high = uniformPicture(1, 1, 32768, 65535, 32768);
    const Picture result =
        runOperator("3drotation", halves, View{.anaglyph = 1, .light = 1}.rows(), nullptr, &high);
    // Walks right along the middle row to the first pixel that is lit in this channel. If there is
    // none it stops at 420, which fails the checks below.
    const auto edgeOf = [&](int channel) {
        int x = 380;
        while (x < 420 && result.pixels[size_t(30 * 800 + x) * 3 + channel] == 0)
            ++x;
        return x;
    };
    // The edge at column 400 moves three pixels to the right for red and three to the left for
    // green and blue.
    EXPECT_NEAR(403, edgeOf(0), 1);
    EXPECT_EQ(edgeOf(0) - 6, edgeOf(1));
    EXPECT_EQ(edgeOf(1), edgeOf(2));
}

TEST(Relief, IsTheSameWithAnyNumberOfThreads)
{
    const Picture photo = testPhoto(600, 530), map = testDepthMap(200, 150);
    for (const View& view :
         {View{.horizontal = 30, .vertical = -20, .light = 1}, View{.vertical = 40, .anaglyph = 1, .body = 1}}) {
        Picture results[2];
        for (const int threads : {1, 8}) {
            MP_UI_Init("", threads);
            // 1 / 8 is 0 and 8 / 8 is 1, so each thread count gets its own place.
            results[threads / 8] = runOperator("3drotation", photo, view.rows(), nullptr, &map);
        }
        EXPECT_EQ(0, largestDifference(results[0], results[1]));
        // Makes sure that the operator did something; two untouched photos would be equal as well.
        EXPECT_GT(largestDifference(results[0], photo), 10000);
    }
}

// A corner of the body points at the camera and reaches behind it. There the picture is green: drawn, it would lie
// mirrored over everything else.
TEST(Relief, ShowsNothingFromBehindTheCamera)
{
    constexpr int size = 200;
    Picture picture = uniformPicture(size, size, 60000, 0, 0);
    const Picture map = uniformPicture(1, 1, 32767, 65535, 32767);
    // The angles are the 60 and 30 degrees of the view below. The test repeats the projection on
    // its own to find out which pixels end up behind the camera.
    const double turn = M_PI / 3, tilt = M_PI / 6, camera = 0.6, zoom = 0.65, z = 0.35;
    int wouldShow = 0;
    for (int i = 0; i < size * size; ++i) {
        const double x = i % size / double(size) - 0.5, y = i / size / double(size) - 0.5;
        // Turns the point first in the plane of y and z, then in that of x and z. nearness is how
        // far it then reaches towards the camera: about 0.15 at the centre, but about 0.78 at the
        // corner x = y = 0.5, which is beyond the camera at 0.6.
        const double turnedY = y * std::cos(turn) - z * std::sin(turn),
                     turnedZ = z * std::cos(turn) + y * std::sin(turn);
        const double tiltedX = x * std::cos(tilt) - turnedZ * std::sin(tilt);
        const double nearness = turnedZ * std::cos(tilt) + x * std::sin(tilt);
        // The small margin also counts points just in front of the camera as hidden.
        if (nearness < camera - 0.009)
            continue;
        std::swap(picture.pixels[3 * i], picture.pixels[3 * i + 1]);
        // Beyond the camera the difference is negative, and so is the scale, which is what would
        // mirror the point.
        const double scale = zoom * camera / (camera - nearness);
        wouldShow += std::max(std::fabs(tiltedX * scale), std::fabs(turnedY * scale)) < 0.5;
    }
    // Enough green pixels would land inside the frame if they were drawn; without them the test
    // would prove nothing.
    EXPECT_GT(wouldShow, 50);
    const View view{.horizontal = 60, .vertical = 30, .perspective = 1, .body = 1};
    const Picture result = runOperator("3drotation", picture, view.rows(), nullptr, &map);
    int red = 0;
    for (int i = 0; i < size * size; ++i) {
        const uint16_t* pixel = &result.pixels[3 * i];
        // Red pixels have more red than green and the background has equal amounts, so more green
        // than red means that a hidden point was drawn.
        EXPECT_LE(pixel[1], pixel[0]) << i % size << ", " << i / size;
        red += pixel[0] > pixel[1];
    }
    // An entirely black result would pass the check above, so part of the body has to be visible.
    EXPECT_GT(red, 1000);
}
