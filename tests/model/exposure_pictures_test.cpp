/*
 * Checks the sizes and colours of the pictures shown for a photo and its weights. The first test
 * fits sizes into boxes; the second asks one photo for its picture, its weights and a tinted
 * mixture. The border colour is shared between these calls, so their order matters.
 */
#include "model/photo/exposure_pictures.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>

TEST(ExposurePictures, FitIntoTheirBox)
{
    // 4000 x 3000 in a box of 100 x 30 is bound by the height: 30 * 4 / 3 = 40. With 0 x 0 there
    // is no box, and the full size comes back with false.
    const struct
    {
        int boxWidth, boxHeight, width, height;
        bool boxGiven;
    } cases[] = {{400, 400, 400, 300, true},
                 {100, 30, 40, 30, true},
                 {0, 0, 4000, 3000, false},
                 {5000, 100, 4000, 3000, true},
                 {200, 0, 4000, 3000, true}};
    for (const auto& c : cases) {
        // The box is passed in and the fitted size comes back in the same two variables.
        int width = c.boxWidth, height = c.boxHeight;
        EXPECT_EQ(c.boxGiven, fitSizeToAspect(width, height, 4000, 3000));
        EXPECT_EQ(QSize(c.width, c.height), QSize(width, height)) << c.boxWidth << ' ' << c.boxHeight;
    }
}

// The frame around a picture goes with it, but not with a thumbnail or with tinted weights.
TEST(ExposurePictures, ShowPhotosAndTheirWeights)
{
    CExposureSeries series;
    addPictures(series, {uniformPicture(400, 300, 65280, 0, 0)});
    CExposure& photo = *series.m_Exposures[0];
    std::fill_n(photo.currentWeightMap(), photo.current().size(), uint16_t(32768));

    const QPixmap whole = photo.getPixmap(0, 0);
    EXPECT_EQ(QSize(400, 300), whole.size());
    EXPECT_EQ(qRgb(255, 0, 0), whole.toImage().pixel(200, 150));
    EXPECT_EQ(qRgb(255, 0, 0), pictureBorderColour());

    const QImage weights = photo.getMapPixmap(100, 100).toImage();
    EXPECT_EQ(QSize(100, 75), weights.size());
    EXPECT_TRUE(qIsGray(weights.pixel(50, 30)));
    // Still the red from getPixmap, because asking for the weights leaves the border alone.
    EXPECT_EQ(qRgb(255, 0, 0), pictureBorderColour());

    const QImage tinted = photo.getWeightOverlayPixmap(100, 100, 1, nullptr, &photo, nullptr).toImage();
    // The photo is pure red, so green in the mixture can come from the tint alone.
    EXPECT_GT(qGreen(tinted.pixel(50, 30)), 50);
    EXPECT_EQ(0, qBlue(tinted.pixel(50, 30)));
    EXPECT_EQ(qRgb(46, 46, 46), pictureBorderColour());
}
