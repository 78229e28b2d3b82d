#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "mainwindow/output/result_saving.h"
#include "model/files/image_writer.h"
#include "model/series/exposure_series.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>
#include <QPushButton>

namespace {

// How much neighbours differ in the rows of a band.
double contrast(const Picture& picture, double from, double to)
{
    double sum = 0;
    const int first = int(from * picture.height), end = int(to * picture.height);
    for (int y = first; y < end; ++y)
        for (int x = 1; x < picture.width; ++x) {
            const uint16_t* const pixel = &picture.pixels[(size_t(y) * picture.width + x) * 3 + 1];
            sum += std::abs(pixel[0] - pixel[-3]);
        }
    return sum / (end - first) / picture.width;
}

} // namespace

// Photos come as arguments in any order, are seen sharp from top to bottom, and are saved in full size while the
// user works with a smaller picture. The project brings the same pixels back.
TEST(WholeRoad, FromPhotosToFilesAndBack)
{
    const TemporaryHome home;
    const FocusSlices slices = focusSlices(3, 480, 360);
    const QStringList photos = writeSlices(home.path(), slices);
    const QString saved = home.path() + "/Ergebnis.tiff", project = home.path() + "/Mein Stück.lumetraProject";
    const QString plain = home.path() + "/Ohne Optimierung.tiff";
    const QString depthFile = home.path() + "/Tiefe.tiff";
    Picture before;
    {
        OpenWindow program({}, OpenWindow::AsInstalled);
        program.load(photos);
        ASSERT_TRUE(g_pExposureSeries);
        EXPECT_EQ("Grün 9.tiff", g_pExposureSeries->getExposureFileName(0));
        EXPECT_EQ("Grün 11.tiff", g_pExposureSeries->getExposureFileName(2));
        EXPECT_EQ(Stage::Finishing, program.window.stage());
        EXPECT_TRUE(program.isModified());

        before = program.shown();
        EXPECT_LT(before.width, 400);
        ASSERT_TRUE(program.window.m_pResultSaving->savePicture(saved, pictureFormats()[2]));
        EXPECT_EQ(0, largestDifference(before, program.shown())); // what the user sees stays
        ASSERT_TRUE(program.window.m_pResultSaving->saveDepthMap(depthFile, pictureFormats()[2]));
        ASSERT_TRUE(program.window.m_pDocuments->saveAs(project));
        EXPECT_FALSE(program.isModified());
        EXPECT_EQ(0, largestDifference(before, program.shown()));

        // The optimizers take the fine grain of these photos for noise. Without them the stack can be judged.
        program.window.findChild<QPushButton*>("allOptimizersOff")->click();
        program.waitUntilIdle();
        ASSERT_TRUE(program.window.m_pResultSaving->savePicture(plain, pictureFormats()[2]));
    }
    const Picture result = readPicture(plain);
    EXPECT_GT(largestDifference(result, readPicture(saved)), 1000);
    ASSERT_GT(result.width, 440); // but for the borders that alignment cuts off
    for (int band = 0; band < 3; ++band) {
        const double from = band / 3. + 0.05, to = (band + 1) / 3. - 0.05;
        EXPECT_GT(contrast(result, from, to), 0.8 * contrast(slices.sharp, from, to)) << band;
        EXPECT_LT(contrast(slices.photos[size_t(band + 1) % 3], from, to), 0.5 * contrast(slices.sharp, from, to));
    }

    // The depth map has the full size too, and falls from the first photo's band to the last one's.
    const Picture depth = readPicture(depthFile);
    ASSERT_EQ(QSize(result.width, result.height), QSize(depth.width, depth.height));
    const auto depthOfBand = [&](int band) {
        return int(depth.pixels[(size_t(depth.height * (2 * band + 1) / 6) * depth.width + depth.width / 2) * 3]);
    };
    EXPECT_GT(depthOfBand(0) - depthOfBand(1), 15000);
    EXPECT_GT(depthOfBand(1) - depthOfBand(2), 15000);

    OpenWindow again(project, OpenWindow::AsInstalled);
    EXPECT_EQ(0, largestDifference(before, again.shown()));
    EXPECT_FALSE(again.isModified());
    EXPECT_TRUE(again.window.windowTitle().endsWith("Mein Stück")) << again.window.windowTitle().toStdString();
}
