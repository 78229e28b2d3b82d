/*
 * Checks photos of a batch by themselves and as candidates for a series. A helper takes a made
 * picture through the two steps of loading, first name and size, then the bitmap, and gives null
 * if either refuses. The first test looks at what a photo keeps in preview mode and at full size,
 * the second at the score by which a photo belongs to a series, made of its name, size, time and
 * content.
 */
#include "model/photo/batch_exposure.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"

#include <cmath>
#include <gtest/gtest.h>
#include <QScopedValueRollback>

namespace {

// A time of -1 stands for a photo without one, which costs nothing in the score below.
std::unique_ptr<CExposure> batchPhoto(const Picture& picture, const QString& name = "a.jpg", int64_t time = -1)
{
    auto photo = std::make_unique<CExposureBatch>();
    Bitmap bitmap = toBitmap(picture);
    if (!photo->setImageFile(name, sizeOf(bitmap.get())) || !photo->takeBitmap(std::move(bitmap), -1, {}, {}))
        return nullptr;
    photo->m_iCaptureTime = time;
    return photo;
}

} // namespace

TEST(Batch, PhotosKeepWhatTheModeNeeds)
{
    const Picture picture = uniformPicture(400, 400, 30000, 30000, 30000);
    for (const bool isPreview : {true, false}) {
        // The mode is shared by the whole program, so it is put back at the end of each round,
        // also when an ASSERT leaves the test.
        const QScopedValueRollback mode(getProgramState()->m_bPreviewMode, isPreview);
        const auto photo = batchPhoto(picture);
        ASSERT_TRUE(photo);
        EXPECT_EQ(isPreview, !photo->m_pImage);
        EXPECT_EQ(isPreview, !photo->m_pWeightMap);
        EXPECT_NEAR(30000 / 65535.0, photo->m_fAvgLuminance, 0.02);
        EXPECT_LE(photo->preview().size(), 50000u);
        EXPECT_TRUE(photo->currentWeightMap() && photo->currentManualWeightMap().get());
    }
    // 200 pixels is the shortest side taken; at 199 the photo is refused, even if the other side
    // is long.
    EXPECT_TRUE(batchPhoto(uniformPicture(200, 200, 0, 0, 0)));
    EXPECT_FALSE(batchPhoto(uniformPicture(199, 400, 0, 0, 0)));
    EXPECT_FALSE(CExposureBatch().setImageFile("a.jpg", {}));
}

TEST(Batch, PhotosOfOneSceneAndTimeBelongTogether)
{
    const Picture scene = testPhoto(320, 240), other = randomPicture(320, 240);
    CExposureSeries series;
    for (const int64_t time : {1000, 1010, 1020}) {
        auto photo = batchPhoto(scene, "a.jpg", time);
        ASSERT_TRUE(series.appendExposure(photo));
    }
    // One case refers to a picture made on the spot. It lives as long as the array only because
    // the braces bind it directly to the reference.
    const struct
    {
        const char* name;
        const Picture& picture;
        int64_t time;
        double score;
    } cases[] = {
        {"b.jpg", scene, -1, 1},
        {"b.jpg", scene, 1015, 1},
        {"b.jpg", scene, 1620, std::sqrt(0.5)}, // ten minutes later
        {"b.jpg", scene, 700, std::sqrt(0.75)},
        {"b.jpg", scene, 9000, 0},
        {"b.JPG", scene, 1015, 0},
        {"b.jpg", testPhoto(320, 241), 1015, 0},
    };
    for (const auto& c : cases)
        EXPECT_NEAR(c.score, series.matchBatchSequence(*batchPhoto(c.picture, c.name, c.time)), 1e-4)
            << c.name << ' ' << c.time;
    // Name and time say nothing against this photo, so only its content can bring the score down.
    EXPECT_LT(series.matchBatchSequence(*batchPhoto(other)), 0.6);
}
