/*
 * The tests check two steps that follow each other: the search for a place whose surroundings
 * resemble those of a flaw, and the painting that copies this place over the flaw. paintPlainly()
 * is a slow second painter with which the real one is compared. The search gets pictures with
 * built-in traps, such as smooth strips, lines or spots, and is judged by where it lands. Since
 * search() returns the source for a stencil, the test with a planted copy runs through both steps
 * and demands the clean picture back.
 */
#include "core/params.h"
#include "core/pictures/stencil_search.h"
#include "support/plain_stencils.h"
#include "support/test_pictures.h"
#include "support/thread_count.h"

#include <gtest/gtest.h>

namespace {

uint16_t* pixelOf(Picture& picture, int x, int y)
{
    return &picture.pixels[size_t(y * picture.width + x) * 3];
}

// Places are fractions of the width and height, the radius is a fraction of the shorter side. A
// caller that needs a certain pixel passes its middle, such as 100.5 / width, so that cutting off
// the fraction doesn't land on the pixel before.
SStencil stencil(float radius, double dstx, double dsty, double srcx = 0.5, double srcy = 0.5)
{
    return {true, radius, 1, dstx, dsty, srcx, srcy};
}

int search(const Picture& picture, const SStencilList& stencils, float& x, float& y, float quality = 1)
{
    return MP_StencilFindBestMatch(quality, stencils, 0, picture.width, picture.height, picture.pixels.data(), &x,
                                   &y);
}

// Asks every pixel of the picture whether the stencil covers it, or lies so close to the rim that it tells how the
// light differs.
void paintPlainly(Picture& picture, const SStencil& s)
{
    const int w = picture.width, h = picture.height;
    const int toX = int(w * s.dstx), toY = int(h * s.dsty), fromX = int(w * s.srcx), fromY = int(h * s.srcy);
    // The lower limit lets a radius of 0 still cover the middle pixel and keeps the divisions
    // below away from zero. A radius of 0.2 in a picture of 61 x 43 becomes 8.6, and its ring
    // reaches from 8.17 to 10.03.
    const double radius = std::max(s.radius * std::min(w, h), 0.001f), outside = 1.05 * radius + 1;
    // Pixels whose source lies outside the picture are left out of both the ring and the painting.
    // The order of rows and columns matters, because source and target are in the same picture: in
    // "source and target overlap" the source is 3 columns to the left and 2 rows up, so pixels
    // already painted are read again.
    const auto forPixels = [&](const auto& work) {
        for (int y = 0; y < h; ++y)
            for (int x = 0; x < w; ++x) {
                const int dx = x - toX, dy = y - toY;
                if (fromX + dx >= 0 && fromX + dx < w && fromY + dy >= 0 && fromY + dy < h)
                    work(dx, dy, std::hypot(dx, dy), pixelOf(picture, x, y),
                         pixelOf(picture, fromX + dx, fromY + dy));
            }
    };
    for (int c = 0; c < 3; ++c) {
        double count = 0, x = 0, y = 0, light = 0;
        const auto forRing = [&](const auto& work) {
            forPixels([&](int dx, int dy, double far, const uint16_t* to, const uint16_t* from) {
                if (far >= 0.95 * radius && far < outside)
                    work(dx, dy, to[c] - from[c]);
            });
        };
        forRing([&](int dx, int dy, int change) { ++count, x += dx, y += dy, light += change; });
        x /= std::max(count, 1.0), y /= std::max(count, 1.0), light /= std::max(count, 1.0);
        // Starting with the squared radius keeps xx * yy - xy * xy above zero, even if the ring is
        // empty or its pixels lie in one line, and it flattens slopes that rest on few pixels.
        // With an empty ring light and slopes are 0, and the piece is copied as it is.
        double xx = radius * radius, yy = xx, xy = 0, right = 0, down = 0;
        forRing([&](int dx, int dy, int change) {
            xx += (dx - x) * (dx - x), xy += (dx - x) * (dy - y), yy += (dy - y) * (dy - y);
            right += change * (dx - x), down += change * (dy - y);
        });
        // These two lines solve a pair of linear equations for the plane that follows the
        // difference of light around the ring. The sums above needn't subtract light, since the
        // distances from the mean place add up to 0.
        const double slopeX = (right * yy - down * xy) / (xx * yy - xy * xy);
        const double slopeY = (down * xx - right * xy) / (xx * yy - xy * xy);
        forPixels([&](int dx, int dy, double far, uint16_t* to, const uint16_t* from) {
            if (far >= radius)
                return;
            const double lit = from[c] + light + slopeX * (dx - x) + slopeY * (dy - y);
            // The weight is 1 in the middle, still 0.98 at half the radius and 0 at the rim, so
            // the piece fades into its surroundings. lit is clamped before it is mixed in, which
            // keeps the sum within 16 bits.
            const double weight = 1 - std::pow(far / radius, 6);
            to[c] = uint16_t(std::clamp(lit, 0.0, 65535.0) * weight + to[c] * (1 - weight));
        });
    }
}

} // namespace

TEST(StencilRetouch, PaintsAsThePlainRuleSays)
{
    const struct
    {
        const char* what;
        SStencilList stencils;
    } cases[] = {
        {"inside", {stencil(0.2f, 0.26, 0.31, 0.71, 0.61)}},
        {"the second reads the first",
         {stencil(0.2f, 0.26, 0.31, 0.71, 0.61), stencil(0.15f, 0.81, 0.21, 0.31, 0.31)}},
        {"source and target overlap", {stencil(0.2f, 0.51, 0.51, 0.46, 0.46)}},
        {"target over the edge", {stencil(0.2f, 1, 0, 0.41, 0.51)}},
        {"source over the edge", {stencil(0.2f, 0.51, 0.51, 0.02, 0.98)}},
        {"one pixel", {stencil(0, 0.26, 0.31, 0.71, 0.61)}},
        {"larger than the picture", {stencil(1e12f, 0.26, 0.31, 0.71, 0.61)}},
    };
    const Picture original = randomPicture(61, 43);
    for (const auto& [what, stencils] : cases) {
        Picture painted = original, expected = original;
        MP_StencilApply(stencils, 61, 43, painted.pixels.data(), painted.pixels.data());
        for (const SStencil& each : stencils)
            paintPlainly(expected, each);
        EXPECT_LE(largestDifference(painted, expected), 64) << what; // a few steps of the weight, copied again
        EXPECT_GT(largestDifference(painted, original), 1000) << what;
    }

    // A negative radius, a radius or source that is not a number and a target beyond 1 each have
    // to leave the picture untouched.
    Picture spared = original;
    MP_StencilApply(SStencilList{stencil(-0.1f, 0.2, 0.2), stencil(NAN, 0.2, 0.2), stencil(0.1f, 1.01, 0.2),
                                 stencil(0.1f, 0.2, 0.2, NAN, 0.5)},
                    61, 43, spared.pixels.data(), original.pixels.data());
    EXPECT_EQ(spared.pixels, original.pixels);
}

// At this width x / width, multiplied again, falls short of x for some columns.
TEST(StencilRetouch, APlantedCopyIsFoundAndPaintedToThePixel)
{
    constexpr int width = 1224, height = 200, reach = 12;
    int from = 600;
    // This looks for a column that comes out too small when it is stored as a fraction and
    // multiplied back. If the search returned just from / width, the painting would read beside
    // the copy.
    while (int(float(width) * (float(from) / width)) == from)
        ++from;
    ASSERT_LT(from, width - reach);
    Picture picture = randomPicture(width, height);
    for (uint16_t& channel : picture.pixels)
        channel /= 2;
    // Columns 88 to 112 and rows 48 to 72 are copied. The stencil below has a radius of 10 and its
    // ring ends at 11.5, so whatever the painting compares lies inside the copy. The halved
    // channels are at most 32767, so adding 20000 doesn't overflow.
    for (int dy = -reach; dy <= reach; ++dy) // in another light
        std::transform(pixelOf(picture, 100 - reach, 60 + dy), pixelOf(picture, 101 + reach, 60 + dy),
                       pixelOf(picture, from - reach, 131 + dy), [](int channel) { return channel + 20000; });
    const Picture clean = picture;
    std::fill_n(pixelOf(picture, 100, 60), 3, 0);

    for (const int threads : {1, 8}) {
        const WithThreads count(threads);
        SStencilList stencils = {stencil(0.05f, 100.5 / width, 60.5 / height)};
        float x, y;
        ASSERT_EQ(search(picture, stencils, x, y), MP_SUCCESS);
        stencils[0].srcx = x;
        stencils[0].srcy = y;
        Picture painted = picture;
        MP_StencilApply(stencils, width, height, painted.pixels.data(), painted.pixels.data());
        EXPECT_EQ(largestDifference(painted, clean), 0) << threads;
    }
}

// A smooth place differs less from grain than other grain does, and yet would show there. Grain in another light
// wouldn't: the piece takes on the light.
TEST(StencilRetouch, GrainIsCoveredWithGrainAndAGoodSourceStaysInAnotherLook)
{
    constexpr int size = 300;
    Picture picture = randomPicture(size, size);
    for (uint16_t& channel : picture.pixels)
        channel /= 4;
    // From the left there are a smooth strip at about the mean of the grain, which runs from 0 to
    // 16383, then grain up to column 179, grain whose light rises by up to 41400, and stripes from
    // column 250 on.
    for (int y = 0; y < size; ++y) {
        std::fill_n(pixelOf(picture, 0, y), 50 * 3, 8192); // smooth
        for (int x = 180; x < 250; ++x)                    // the light rises
            std::for_each_n(pixelOf(picture, x, y), 3, [&](uint16_t& channel) { channel += 600 * (x - 180); });
        std::fill_n(pixelOf(picture, 250, y), 50 * 3, y % 2 ? 65535 : 0); // glaring stripes
    }
    for (int y = 236; y < 248; ++y)
        std::fill_n(pixelOf(picture, 50, y), 130 * 3, 0); // a black bar
    const StencilSearch search(size, size, picture.pixels.data());
    // The first source is column 210, in the rising light. In the case with the bar the source is
    // row 250 and the target row 0: the bar, 3 to 14 rows higher, would land above the picture and
    // must not count. "The flaw itself" has the target's own column, 150, as its source.
    const struct
    {
        const char* what;
        SStencil stencil;
        bool keepsGood, stays;
    } cases[] = {
        {"grain in another light", stencil(0.07f, 0.5, 0.5, 0.703, 0.5), true, true},
        {"grain that is like the target's only by chance", stencil(0.03f, 0.5, 0.5, 0.703, 0.5), true, true},
        {"a bar that falls beyond the edge", stencil(0.03f, 0.5, 0, 0.403, 0.835), true, true},
        {"nothing is to be kept", stencil(0.07f, 0.5, 0.5, 0.703, 0.5), false, false},
        {"stripes", stencil(0.07f, 0.5, 0.5, 0.917, 0.5), true, false},
        {"the flaw itself", stencil(0.07f, 0.5, 0.5, 0.503, 0.5), true, false},
    };
    for (const auto& [what, stencil, keepsGood, stays] : cases) {
        float x, y;
        const SStencilList stencils = {stencil, {.dstx = 1e300}}; // a damaged one is in nobody's way
        ASSERT_EQ(search.findBestMatch(stencils, 0, &x, &y, keepsGood), MP_SUCCESS);
        EXPECT_EQ(x == float(stencil.srcx), stays) << what;
        // These limits are columns 51 and 249, which rules out the smooth strip and the stripes,
        // whether the source stays or not.
        EXPECT_TRUE(x > 0.17f && x < 0.83f) << x << " is not on the grain: " << what;
    }
}

// Lines differ as much from their mean, but a round piece of them would show.
TEST(StencilRetouch, GrainIsNotCoveredWithLines)
{
    constexpr int size = 300;
    Picture picture = randomPicture(size, size);
    // Two rows of 49152 alternate with two of 16384, so their mean, 32768, is about that of the
    // grain.
    for (int y = 0; y < size; ++y)
        for (int x = 100; x < size; ++x)
            std::fill_n(pixelOf(picture, x, y), 3, y / 2 % 2 ? 49152 : 16384);
    for (const int at : {30, 50, 70, 110, 150, 190, 230, 270}) {
        float x, y;
        ASSERT_EQ(search(picture, {stencil(0.025f, 50.5 / size, (at + 0.5) / size)}, x, y), MP_SUCCESS);
        EXPECT_LT(x * size, 100) << at;
    }
}

// To any grain a smooth piece is nearer than other grain is. So its rim fits best, and yet it would show as a blot.
TEST(StencilRetouch, GrainIsNotCoveredWithASmoothPieceWhoseRimFits)
{
    constexpr int size = 300;
    const Picture grain = randomPicture(size / 2, size);
    Picture picture = uniformPicture(size, size, 32768, 32768, 32768);
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < 200; ++x)
            std::copy_n(&grain.pixels[size_t(y * grain.width + x / 2) * 3], 3, pixelOf(picture, x, y));
    for (const int at : {30, 70, 110, 150, 190, 230, 270}) {
        float x, y;
        ASSERT_EQ(search(picture, {stencil(0.05f, 100.5 / size, (at + 0.5) / size)}, x, y), MP_SUCCESS);
        EXPECT_LT(x * size, 200) << at;
    }
}

// Rings alone would choose a place with a spot in it: they are clean everywhere. A spot beside the target is no
// reason for another one on it.
TEST(StencilRetouch, APieceBringsNoOtherFlaw)
{
    constexpr int size = 300;
    const std::array<uint16_t, 3> spots[] = {{0, 0, 0}, {42000, 42000, 42000}, {26000, 32000, 26000}};
    for (const auto& spot : spots) {
        Picture picture = randomPicture(size, size);
        for (uint16_t& channel : picture.pixels)
            channel = uint16_t(30000 + channel / 32);
        // Spots of 5 x 5 pixels stand 19 apart, and the stencil's ring runs from 12.8 to 15.2
        // pixels, so around the middle of a spot it passes between that spot and its neighbours.
        // The target at 101, 101 and its nearest neighbours are left free, except for the spot at
        // 101, 82.
        for (int y = 6; y < size; y += 19)
            for (int x = 6; x < 200; x += 19) // on the right there are none
                if (std::hypot(x - 101, y - 101) > 26 || (x == 101 && y == 82))
                    for (int dy = -2; dy <= 2; ++dy)
                        for (int dx = -2; dx <= 2; ++dx)
                            std::ranges::copy(spot, pixelOf(picture, x + dx, y + dy));
        float x, y;
        ASSERT_EQ(search(picture, {stencil(0.045f, 101.5 / size, 101.5 / size)}, x, y), MP_SUCCESS);
        EXPECT_GT(x * size, 200) << spot[0];
    }
}

// The same texture everywhere, but another look has darkened the corners since the sources were chosen.
TEST(StencilRetouch, ThePieceTakesOnTheLightOfItsNewSurroundings)
{
    constexpr int width = 300, height = 200;
    const Picture texture = randomPicture(20, 20);
    Picture lit = uniformPicture(width, height, 0, 0, 0);
    // The light is quadratic in x and y, so between two places it differs by a plane, which the
    // painting can level out. The sum is at most 40441 and fits into 16 bits.
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            for (int c = 0; c < 3; ++c)
                pixelOf(lit, x, y)[c] = uint16_t(texture.pixels[size_t(y % 20 * 20 + x % 20) * 3 + c] / 8 +
                                                 x * x / 4 + y * y / (4 + c));
    const auto pixel = [](int x, int y) { return std::pair((x + 0.5) / width, (y + 0.5) / height); };
    // Source and target are multiples of 20 apart, 160 and 80 in the first case, so the texture
    // matches and just the light differs.
    const struct
    {
        const char* what;
        std::pair<double, double> target, source;
    } cases[] = {{"inside", pixel(75, 60), pixel(235, 140)},
                 {"half of it beyond the edge", pixel(0, 160), pixel(20, 80)}};
    for (const auto& [what, target, source] : cases) {
        const SStencilList stencils = {stencil(0.05f, target.first, target.second, source.first, source.second)};
        Picture covered = lit;
        std::fill_n(pixelOf(covered, int(width * target.first), int(height * target.second)), 3, 0);
        MP_StencilApply(stencils, width, height, covered.pixels.data(), covered.pixels.data());
        EXPECT_LE(largestDifference(covered, lit), 40) << what;
    }
}

// No other place in the picture has surroundings that are much more alike.
TEST(StencilRetouch, TheSearchFindsAPlaceAsGoodAsThePlainLoopDoes)
{
    const SStencilList cases[] = {
        {stencil(0.05f, 0.4, 0.6)},
        {stencil(0.009f, 0.7, 0.1)},
        {stencil(0.04f, 0.003, 0.99)}, // most of its ring lies outside
        {stencil(0.03f, 0.05, 0.05), stencil(0.05f, 0.2, 0.08), stencil(0.02f, 0.1, 0.2)},
    };
    const Picture pictures[] = {testPhoto(301, 220), randomPicture(301, 220), uniformPicture(301, 220, 9, 9, 9)};
    for (const int threads : {1, 8})
        for (const Picture& picture : pictures)
            for (const SStencilList& stencils : cases) {
                const WithThreads count(threads);
                float x, y;
                ASSERT_EQ(search(picture, stencils, x, y), MP_SUCCESS);
                // The plain search runs once on the single pixel found, which gives the error
                // there, and once on the whole picture for the best one. The factor 1.5 allows
                // another choice as long as it is nearly as good.
                const QRect found(int(x * 301), int(y * 220), 1, 1);
                EXPECT_LE(double(plainBestMatch<true>(picture, stencils, 0, found).error),
                          1.5 * double(plainBestMatch<true>(picture, stencils, 0, {0, 0, 301, 220}).error))
                    << "picture " << &picture - pictures << ", case " << &stencils - cases;
            }
}

TEST(StencilRetouch, ALowerQualityFindsACoarseCopy)
{
    Picture tiles = randomPicture(20, 30), picture = uniformPicture(320, 240, 0, 0, 0);
    // Tiles of 8 x 8 pixels repeat after 20 tiles, or 160 columns. So the target at column 64 has
    // its copy at column 224, and 224 / 320 = 0.7.
    for (int y = 0; y < 240; ++y)
        for (int x = 0; x < 320; ++x) // the right half repeats the left one
            std::copy_n(pixelOf(tiles, x / 8 % 20, y / 8), 3, pixelOf(picture, x, y));
    float x, y;
    ASSERT_EQ(search(picture, {stencil(0.05f, 0.2, 0.3)}, x, y, 0), MP_SUCCESS);
    EXPECT_NEAR(x, 0.7, 0.01);
    EXPECT_NEAR(y, 0.3, 0.01);
}

TEST(StencilRetouch, AFailedSearchSaysWhy)
{
    const Picture picture = randomPicture(40, 40);
    float x = 0, y = 0;
    // A radius of 12 in a picture of 40 x 40 pixels finds no match, and the search then sets both
    // coordinates below zero.
    EXPECT_EQ(search(picture, {stencil(0.3f, 0.5, 0.5)}, x, y), MP_NOMATCH);
    EXPECT_TRUE(x < 0 && y < 0);
    EXPECT_EQ(search(picture, {stencil(0.05f, 1.5, 0.5)}, x, y), MP_NOMATCH);
    EXPECT_EQ(search(picture, {stencil(0.001f, 1, 1)}, x, y), MP_SUCCESS); // nothing around it to compare
    for (const int request : {1, 2}) {
        failScratchRequest(request);
        EXPECT_EQ(search(picture, {stencil(0.05f, 0.5, 0.5)}, x, y), MP_OUTOFMEMORY);
    }
    // This ends the forced failures, so that later requests aren't affected.
    failScratchRequest(0);
}
