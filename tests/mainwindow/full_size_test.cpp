// In preview mode, full-size results are there only while somebody needs them.

#include "batch/batch_settings.h"
#include "core/dispatcher.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/open_window.h"
#include "mainwindow/output/result_saving.h"
#include "model/files/image_writer.h"
#include "model/series/exposure_series.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"

#include <gtest/gtest.h>
#include <QFile>
#include <QPushButton>

namespace {

// Members are built from top to bottom and destroyed in reverse, so the folder exists before the
// window starts and outlives it.
class FullSize : public testing::Test
{
protected:
    FullSize() { program.load(writeSlices(home.path(), focusSlices(3, 480, 360))); }

    QByteArray saved(const char* extension)
    {
        const auto format = std::ranges::find(pictureFormats(), QString(extension), &PictureFormat::extension);
        QFile file(home.path() + "/saved." + extension);
        // Without this, a save that fails could leave an earlier picture to be read as if it were
        // new.
        file.remove();
        EXPECT_TRUE(program.window.m_pResultSaving->savePicture(file.fileName(), *format)) << extension;
        EXPECT_TRUE(file.open(QIODevice::ReadOnly));
        return file.readAll();
    }

    // Of the results in full size, the copy for another file apart.
    static double heldBytes()
    {
        // Memory counts in pages of 4096 bytes: a buffer of 5000 bytes is rounded up to 8192
        // before the result of untouchedBytes is taken off. The sum can thus be 0 while a buffer
        // is still allocated.
        const auto held = [](const PixelBuffer& buffer) {
            const size_t bytes = buffer.get_deleter().bytes;
            return double((bytes + 4095) / 4096 * 4096) - untouchedBytes(buffer.get(), bytes);
        };
        double sum = held(g_pExposureSeries->m_pImage);
        for (const auto& photo : g_pExposureSeries->m_Exposures)
            sum += held(photo->m_pWeightMap);
        return sum;
    }

    const TemporaryHome home;
    OpenWindow program;
    HDRMainWindow& window = program.window;
};

TEST_F(FullSize, GivesWayToWhateverComesNext)
{
    // Full-size results have to exist in between, or the check for 0 afterwards would prove
    // nothing.
    const auto lookAround = [&] {
        window.setPreviewMode(false);
        EXPECT_GT(heldBytes(), 0);
        window.setPreviewMode(true);
    };
    const std::pair<const char*, std::function<void()>> works[] = {
        {"saving", [&] { saved("tiff"); }},
        {"saving the depth",
         [&] { window.m_pResultSaving->saveDepthMap(home.path() + "/depth.tiff", pictureFormats()[2]); }},
        {"a look", lookAround},
        {"a look at the stack", [&] { program.click("showStack"), lookAround(); }},
    };
    const CExposureSeries& series = *g_pExposureSeries;
    // The works share one window, so each starts from what the one before has left.
    for (const auto& [name, work] : works) {
        work();
        EXPECT_EQ(0, heldBytes()) << name;
        EXPECT_EQ(series.preview().size(), series.m_iDepthMapPixels) << name;
        EXPECT_LE(window.m_pCalculation->finished().view().size(), series.preview().size()) << name;
    }

    // Except for the picture of a file, while there is room to spare.
    saved("tiff");
    const Freshness& freshness = window.m_pCalculation->freshness();
    EXPECT_TRUE(freshness.hasCopy());
    setMemoryBudget(8000, 118); // the program needs 114 for itself, and a RAW development 5 more
    // The scope is a temporary that ends with this statement; opening it under the tight budget is
    // enough to drop the copy.
    CalculationScope(1);
    setMemoryBudget(0, 0);
    EXPECT_FALSE(freshness.hasCopy());
}

TEST_F(FullSize, FilesDoNotDependOnWhatIsLeftOfIt)
{
    for (const char* const stage : {"showStack", "showFinish"}) {
        program.click(stage);
        window.setPreviewMode(false);
        const QByteArray picture = saved("tiff"), lights = saved("exr");
        window.setPreviewMode(true);
        // The first round saves right after the switch to previews, the second after two savings
        // in preview mode. Both have to give the very bytes of full-size mode.
        for (int i = 0; i < 2; ++i) {
            EXPECT_TRUE(picture == saved("tiff")) << stage << i;
            EXPECT_TRUE(lights == saved("exr")) << stage << i;
        }
    }
}

TEST_F(FullSize, HasTheEditThatWaitsForItsTurn)
{
    window.setPreviewMode(false);
    const QByteArray before = saved("tiff");
    window.findChild<QPushButton*>("allOptimizersOn")->click();
    // Nothing waits for the click to take effect, so saving itself has to bring in the pending
    // edit. The last comparison shows that it was the whole edit.
    const QByteArray after = saved("tiff");
    EXPECT_FALSE(before == after);
    program.waitUntilIdle();
    EXPECT_TRUE(after == saved("tiff"));
}

TEST_F(FullSize, StaysWhileItIsShown)
{
    program.click("showStack");
    window.setPreviewMode(false);
    const Picture before = program.shown();
    {
        const BatchSettings previewsOfItsOwn;
        CalculationScope(1);
    }
    EXPECT_EQ(0, largestDifference(before, program.shown()));

    Answers answers("OK");
    // Operator runs report a lack of memory from here on, so the switch to previews fails. It has
    // to tell one error, stay in full-size mode and leave the shown picture as it was.
    observeOperators([](const OperatorRun&) { return MP_OUTOFMEMORY; });
    window.setPreviewMode(true);
    observeOperators({});
    EXPECT_EQ(1, answers.errors);
    EXPECT_FALSE(getProgramState()->m_bPreviewMode);
    EXPECT_EQ(0, largestDifference(before, program.shown()));
}

} // namespace
