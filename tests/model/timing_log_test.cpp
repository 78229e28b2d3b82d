/*
 * Checks what the user can follow of the work on a series: the timing log on standard output and
 * the reports to a ProgressReceiver. The first test runs the same series with the log on and off,
 * and looks for known lines in their order. The second writes a photo to a file, loads it three
 * times and compares the titles, texts and progress values that arrived.
 */
#include "core/settings.h"
#include "model/files/image_writer.h"
#include "model/progress_phases.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"

#include <cmath>
#include <gtest/gtest.h>
#include <QTemporaryDir>

namespace {

// Three photos go the whole way. The first is so dark that its details are compared with another exposure, and the
// last shows something else than the master, so it is laid on that one by itself.
QString logOfASeries(int timingLog)
{
    const ScopedSetting log(MP_UI_GetTimingLog, MP_UI_SetTimingLog, timingLog);
    const ScopedSetting exponent(MP_UI_GetHDROptimizeExponent, MP_UI_SetHDROptimizeExponent, 2.5f);
    testing::internal::CaptureStdout();
    CExposureSeries series;
    Picture upsideDown = testPhoto(240, 200);
    // Reversing the flat list of values turns the picture by 180 degrees and also swaps red and
    // blue.
    std::ranges::reverse(upsideDown.pixels);
    addPictures(series, {uniformPicture(240, 200, 100, 100, 100), testPhoto(240, 200), upsideDown});
    chooseFocusStacking(series);
    series.m_Import.deGhost = true;
    series.m_Import.searchRadius = 0.25f;
    series.m_Import.detail = true;
    series.prepareSeries(nullptr, true);
    // The turn makes 200 x 240 out of 240 x 200, which the log has to show as the resolution of
    // the result.
    series.RotateLeft();
    series.calculateResult(true, true);
    // This also ends the capture. GoogleTest allows one at a time, so the second call could not
    // start its own without it.
    return QString::fromStdString(testing::internal::GetCapturedStdout());
}

TEST(TimingLog, TellsTheStepsOfASeriesInTheirOrderUnlessItIsOff)
{
    const QString log = logOfASeries(1), quiet = logOfASeries(0);
    qsizetype at = 0;
    for (const char* const line :
         {"Masterindex: 1", "Alignment -> Radius: 0.35", "2 Pictures found for alignment", "ms AlignLight Gesamt",
          "Umbelichtung von", "ms AlignZoom Gesamt", "ms AlignScroll Gesamt", "Alignment Pass 2",
          "OptimizeLatitude -> Exponent: 2.5", "Bilder:3 Min: 0.001", "Best Exposure is 1",
          "ms CalcDeGhostBlur()-Preview", "ms RotateLeft", "Resolution (200,240)", "Megapixel/s)"}) {
        // The search starts at the previous hit, so a line that comes too early is not found. The
        // assertion has to stop the test then, as Qt takes a start of -1 for the last character.
        at = log.indexOf(line, at);
        ASSERT_GE(at, 0) << line << " is missing in\n" << log.toStdString();
        EXPECT_FALSE(quiet.contains(line)) << line;
    }
    EXPECT_FALSE(log.contains("ReExposePicture")) << "which only served the alignment";
}

TEST(Progress, FollowsPhotosFromTheirFileToTheStack)
{
    struct Listener : ProgressReceiver
    {
        std::vector<float> exposures;
        QStringList titles, texts;
        void receive(const SMessage& message, float) override
        {
            // Rounding to three places lets the values be compared exactly with literals: a third
            // of 0.1 becomes 33 / 1000, which is 0.033f.
            if (message.phase == PhaseOptimize && message.progress > 0)
                exposures.push_back(std::round(message.progress * 1000) / 1000);
            texts << message.text;
        }
        void setTitle(const QString& title) override { titles << title; }
        void finish() override {}
    } heard;
    listenToProgress(&heard, 6);
    const ScopedSetting oneByOne(MP_UI_GetParallelJobs, MP_UI_SetParallelJobs, 0);
    const QTemporaryDir folder;
    const QString path = folder.filePath("a.pfm");
    // The last format has to be the one for .pfm, to match the path and the text expected below.
    const PictureFormat& floats = pictureFormats().back();
    ASSERT_TRUE(writePicture(path, floats, bitmapOfPicture(floats, 240, 200, testPhoto(240, 200).pixels.data())));
    CExposureSeries series;
    series.m_Import.deGhost = true;
    series.loadImages({path, path, path});

    // The first occurrence of each title stays, so the list tells in which order the phases began.
    heard.titles.removeDuplicates();
    EXPECT_EQ(heard.titles.join(", ").toStdString(),
              "Ladevorgang, Bilder laden, Bildvorbereitung, Bildausrichtung, Belichtungsoptimierung, "
              "Geisterbildkorrektur, Focus-Stack Erzeugung");
    EXPECT_EQ(heard.exposures, (std::vector{0.033f, 0.067f, 0.1f, 0.45f, 0.8f, 1.f}));
    for (const char* const text : {"a.pfm wird als HDR .pfm gespeichert.", "Glätte Geisterbildbereiche"})
        EXPECT_EQ(heard.texts.count(text), 1) << text;
}

} // namespace
