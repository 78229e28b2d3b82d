/*
 * Re-exposes a photo together with its smaller preview and checks that both reach the target
 * luminance. The search starts from the preview's measured luminance and changes both pictures in
 * place, so the tests keep copies to compare with.
 */
#include "fusion/alignment/brightness_search.h"

#include "core/pictures/image_statistics.h"
#include "core/scratch.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>

namespace {

float luminance(const Picture& picture)
{
    return MP_getAverageLuminanceFull(float(picture.width), float(picture.height), picture.pixels.data());
}

int expose(Picture& photo, Picture& preview, float target)
{
    return MP_findReExposureFactor(photo.width, photo.height, preview.width, preview.height, luminance(preview),
                                   target, photo.pixels.data(), nullptr, preview.pixels.data());
}

} // namespace

TEST(BrightnessSearch, MeetsTheTarget)
{
    for (const float target : {0.4f, 0.5f, 0.65f, 0.8f}) {
        Picture photo = testPhoto(400, 300), preview = testPhoto(200, 150);
        EXPECT_EQ(MP_SUCCESS, expose(photo, preview, target));
        EXPECT_NEAR(target, luminance(preview), 0.01);
        EXPECT_NEAR(target, luminance(photo), 0.01);
    }
}

TEST(BrightnessSearch, LeavesAPhotoThatCannotOrNeedNotChange)
{
    const Picture black = uniformPicture(40, 30, 0, 0, 0), small = testPhoto(5, 3);
    // Black stays black under any factor, and the small photo's target is the luminance it already
    // has. Both count as success.
    for (const auto& [picture, target] : {std::pair(black, 0.5f), {small, luminance(small)}}) {
        Picture photo = picture, preview = picture;
        EXPECT_EQ(MP_SUCCESS, expose(photo, preview, target));
        EXPECT_EQ(picture.pixels, photo.pixels);
        EXPECT_EQ(picture.pixels, preview.pixels);
    }
    const Picture before = testPhoto(40, 30);
    Picture photo = before, preview = before;
    // Lets the second or the third scratch request fail. The photo must be unchanged after the
    // error, which also lets the next round use it again.
    for (const int request : {2, 3}) {
        failScratchRequest(request);
        EXPECT_EQ(MP_OUTOFMEMORY, expose(photo, preview, 0.9f));
        failScratchRequest(0);
        EXPECT_EQ(before.pixels, photo.pixels);
    }
}
