#include "core/params.h"
#include "core/pictures/stencil_retouch.h"
#include "support/plain_stencils.h"
#include "support/test_pictures.h"
#include "support/thread_count.h"

#include <gtest/gtest.h>

namespace {

uint16_t* pixelOf(Picture& picture, int x, int y)
{
    return &picture.pixels[size_t(y * picture.width + x) * 3];
}

SStencil stencil(float radius, double dstx, double dsty, double srcx = 0.5, double srcy = 0.5)
{
    return {true, radius, 1, dstx, dsty, srcx, srcy};
}

int search(const Picture& picture, const SStencilList& stencils, float& x, float& y, float quality = 1)
{
    return MP_StencilFindBestMatch(quality, stencils, 0, picture.width, picture.height, picture.pixels.data(), &x,
                                   &y);
}

// Asks every pixel of the picture whether the stencil covers it.
void paintPlainly(Picture& picture, const SStencil& s)
{
    const int w = picture.width, h = picture.height;
    const float radius = s.radius == 0 ? 0.001f : s.radius * float(std::min(w, h));
    for (int y = 0; y < h; ++y)
        for (int x = 0; x < w; ++x) {
            const int dx = x - int(w * s.dstx), dy = y - int(h * s.dsty);
            const int fromX = int(w * s.srcx) + dx, fromY = int(h * s.srcy) + dy;
            const double far = (dx * dx + dy * dy) / (double(radius) * radius);
            if (far >= 1 || fromX < 0 || fromX >= w || fromY < 0 || fromY >= h)
                continue;
            const int weight = int((1 - far * far * far) * 4096);
            for (int c = 0; c < 3; ++c) {
                uint16_t& value = pixelOf(picture, x, y)[c];
                value = uint16_t((pixelOf(picture, fromX, fromY)[c] * weight + value * (4096 - weight)) >> 12);
            }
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
        EXPECT_LE(largestDifference(painted, expected), 16) << what; // one step of a weight
        EXPECT_GT(largestDifference(painted, original), 1000) << what;
    }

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
    while (int(float(width) * (float(from) / width)) == from)
        ++from;
    ASSERT_LT(from, width - reach);
    Picture picture = randomPicture(width, height);
    for (int dy = -reach; dy <= reach; ++dy)
        std::copy_n(pixelOf(picture, 100 - reach, 60 + dy), (2 * reach + 1) * 3,
                    pixelOf(picture, from - reach, 131 + dy));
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

TEST(StencilRetouch, TheSearchFindsWhatThePlainLoopFinds)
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
                EXPECT_EQ(QPoint(int(x * 301), int(y * 220)), plainBestMatch(picture, stencils, 0))
                    << "picture " << &picture - pictures << ", case " << &stencils - cases;
            }
}

TEST(StencilRetouch, ALowerQualityFindsACoarseCopy)
{
    Picture tiles = randomPicture(20, 30), picture = uniformPicture(320, 240, 0, 0, 0);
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
    EXPECT_EQ(search(picture, {stencil(0.3f, 0.5, 0.5)}, x, y), MP_NOMATCH);
    EXPECT_TRUE(x < 0 && y < 0);
    EXPECT_EQ(search(picture, {stencil(0.05f, 1.5, 0.5)}, x, y), MP_NOMATCH);
    for (const int request : {1, 2}) {
        failScratchRequest(request);
        EXPECT_EQ(search(picture, {stencil(0.05f, 0.5, 0.5)}, x, y), MP_OUTOFMEMORY);
    }
    failScratchRequest(0);
}
