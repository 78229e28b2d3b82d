/*
 * Drives the weight brushes of a focus stack with mouse events on the preview's label, then judges
 * either the shown picture or the manual weight maps in g_pExposureSeries. Each test starts with
 * three loaded slices and painting turned on. A stroke runs along the row at 5/6 of the height,
 * and the helpers that measure pictures and maps look at that same place, so these heights must
 * change together. Several tests emit a widget's signal by hand after changing its state, because
 * they bypass the user's own input.
 */
#include "core/dispatcher.h"
#include "core/settings.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "model/series/exposure_series.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "support/test_pictures.h"
#include "ui/kit/parameter_slider.h"
#include "ui/windows/progress_window.h"
#include "views/photos/exposure_box.h"
#include "views/photos/exposure_dock.h"
#include "views/preview/image_preview.h"

#include <atomic>
#include <gtest/gtest.h>
#include <QElapsedTimer>
#include <QLabel>
#include <QMouseEvent>
#include <QPushButton>
#include <QSpinBox>
#include <QTest>
#include <QToolBar>

namespace {

// The lower third is sharp only in the last photo. A brush for the first one, which is marked red, goes along its
// middle.
class PaintedWeights : public testing::Test
{
protected:
    // Members are built in this order and destroyed in reverse: the folder outlives the program
    // that reads photos from it, and the two references need a finished window.
    const TemporaryHome home;
    OpenWindow program;
    HDRImagePreview& preview = *program.window.m_pPreview;
    HDRExposureDockWidget& list = *program.window.m_pExposures;

    void SetUp() override
    {
        program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
        // A fatal failure in SetUp skips the test body, so the tests can use the series without
        // asking again.
        ASSERT_TRUE(g_pExposureSeries);
        // The action is a toggle. A test that clicks it once more turns painting off.
        program.click("editWeightMaps");
    }

    void stroke(const char* tool, int from = 30, int to = 70) const // percent of the width
    {
        program.click(tool);
        QLabel* const label = preview.label();
        // Percent to pixels of the label: in one of 400 x 300, 30 percent is the point (120, 250).
        const auto place = [label](int percent) {
            return QPoint(label->width() * percent / 100, label->height() * 5 / 6);
        };
        QTest::mousePress(label, Qt::LeftButton, {}, place(from));
        // One move for each percent, so the default stroke sends 40 moves and passes the middle,
        // where the helpers measure.
        for (int percent = from + 1; percent <= to; ++percent)
            QTest::mouseMove(label, place(percent));
        QTest::mouseRelease(label, Qt::LeftButton, {}, place(to));
    }

    static Picture rows(const Picture& picture, double from, double to)
    {
        // The row at `end` is left out. With 360 rows, 0.8 to 0.86 gives rows 288 to 308.
        const int first = int(from * picture.height), end = int(to * picture.height), row = picture.width * 3;
        const auto pixels = picture.pixels.begin();
        return {picture.width, end - first, {pixels + first * row, pixels + end * row}};
    }
    // How much neighbours differ in the middle of the stroke.
    static double sharpness(const Picture& picture)
    {
        // The band encloses the stroke's row, as 5/6 is about 0.833.
        const Picture part = rows(picture, 0.8, 0.86);
        double sum = 0;
        for (int y = 0; y < part.height; ++y)
            for (int x = part.width * 2 / 5; x < part.width * 3 / 5; ++x) {
                // Compares the second of three channels with that of the left neighbour, three
                // values before. x starts at 2/5 of the width, so there is always a neighbour in
                // the same row.
                const uint16_t* const pixel = &part.pixels[(size_t(y) * part.width + x) * 3 + 1];
                sum += std::abs(pixel[0] - pixel[-3]);
            }
        // A sum, not a mean: only pictures of the same size can be compared by it.
        return sum;
    }

    static int weight(int photo, int percent = 50) // painted in the middle of the stroke
    {
        const CExposure& each = *g_pExposureSeries->m_Exposures.at(size_t(photo));
        // The map has one signed value per pixel, row after row. At 480 x 360 the default is row
        // 300, column 240, index 144240.
        return each.m_pManualWeightMap
            .get()[size_t(each.m_iHeight * 5 / 6) * each.m_iWidth + each.m_iWidth * percent / 100];
    }
};

} // namespace

TEST_F(PaintedWeights, TakeAPlaceFromAnotherPhotoAndGiveItBack)
{
    const Picture stack = program.shown();
    // The slider is found by its German name, so the test depends on the language of the
    // interface.
    for (HDRSlider* const slider : program.window.findChildren<HDRSlider*>())
        if (slider->getName() == "Deckkraft")
            slider->setRelativeValue(1);
    emit preview.brushOpacitySliderUpdated();
    stroke("weightTakeOver");
    EXPECT_LT(sharpness(program.shown()), 0.2 * sharpness(stack));
    constexpr int tone = 100; // of 65535: black and white point are those of the whole stack
    EXPECT_LT(largestDifference(rows(stack, 0, 0.7), rows(program.shown(), 0, 0.7)), tone);
    stroke("weightErase");
    // Erasing has to restore the exact pixels, so no tolerance is granted here.
    EXPECT_EQ(0, largestDifference(stack, program.shown()));
}

// A stroke leaves what it doesn't touch as it was. That is the picture that a whole calculation gives.
TEST_F(PaintedWeights, AreMixedInWithoutWeighingThePhotosAgain)
{
    for (const bool previews : {true, false}) {
        program.window.m_pCalculation->setPreviewMode(previews);
        std::atomic<int> maps = 0;
        // Runs with bppOut 2 are counted as weighing. Returning nullopt for each run, the observer
        // only counts.
        observeOperators([&](const OperatorRun& run) {
            maps += run.bppOut == 2;
            return std::nullopt;
        });
        for (const char* tool : {"weightPaint", "weightSmooth", "weightErase", "weightTakeOver"})
            stroke(tool);
        // The observer holds a reference to `maps`, which ends with this pass of the loop, so it
        // must be gone before that.
        observeOperators({});
        EXPECT_EQ(0, maps);
        const Picture painted = program.shown();
        program.window.m_pCalculation->recalculate();
        EXPECT_EQ(0, largestDifference(painted, program.shown()));
    }
}

// Whoever paints quickly begins the next stroke while this one is calculated. A window would take it.
TEST_F(PaintedWeights, ShowNoProgressAtOnce)
{
    struct : QObject
    {
        QElapsedTimer time;
        // Stays at 1000 if no progress window appears, which passes the check below. Otherwise the
        // earliest time counts: 620 passes, 200 fails.
        qint64 shown = 1000; // milliseconds
        bool eventFilter(QObject* window, QEvent* event) override
        {
            if (event->type() == QEvent::Show && qobject_cast<HDRProgressWindow*>(window))
                shown = std::min(shown, time.elapsed());
            // False lets the event go on to its receiver. The filter sits on the application and
            // sees the events of every widget.
            return false;
        }
    } watcher;
    program.window.m_pCalculation->setPreviewMode(false);
    qApp->installEventFilter(&watcher);
    watcher.time.start();
    stroke("weightPaint");
    // Without this check a stroke that paints nothing would pass too, as it shows no window
    // either.
    EXPECT_GT(weight(0), 0);
    EXPECT_GE(watcher.shown, 500);
}

TEST_F(PaintedWeights, BelongToTheCheckedPhotos)
{
    stroke("weightPaint");
    const int painted = weight(0);
    EXPECT_GT(painted, 0);
    EXPECT_EQ(0, weight(1));

    program.click("weightGreen"); // as well
    // The third photo is switched off for this stroke, so taking over must not lower its weight.
    // Once it is on again, the same tool brings it below 0.
    emit list.activateExposure(g_pExposureSeries->m_Exposures[2].get(), false);
    stroke("weightTakeOver");
    EXPECT_GT(weight(0), painted);
    EXPECT_GT(weight(1), 0);
    EXPECT_EQ(0, weight(2));
    emit list.activateExposure(g_pExposureSeries->m_Exposures[2].get(), true);

    program.click("weightGreen");
    // Green is off by now, so this click would leave no colour. Red stays on, and the next strokes
    // still work for the first photo.
    program.click("weightRed"); // the last colour stays
    stroke("weightTakeOver");
    EXPECT_LT(weight(2), 0);
    const int lowered = weight(2), before = weight(0);
    stroke("weightSmooth");
    EXPECT_LT(weight(0), before);
    // Smoothing changes the marked photo, while the third one, which has no colour, keeps its
    // value.
    EXPECT_EQ(lowered, weight(2));

    // In a panorama the edges meet.
    const ScopedSetting panorama(MP_UI_GetDeGhostPanorama, MP_UI_SetDeGhostPanorama, 1);
    stroke("weightPaint", 0, 1);
    // The stroke lies at the left edge, yet column 99 percent gets weight. The earlier strokes ran
    // only from 30 to 70 percent.
    EXPECT_GT(weight(0, 99), 0);
}

// The window was hidden while the button was held.
TEST_F(PaintedWeights, EndWhereAStrokeIsCutOff)
{
    QLabel* const label = preview.label();
    const auto send = [&](QEvent::Type type, int percent, Qt::MouseButton button, Qt::MouseButtons held) {
        const QPoint place(label->width() * percent / 100, label->height() * 5 / 6);
        QMouseEvent event(type, place, label->mapToGlobal(place), button, held, {});
        QCoreApplication::sendEvent(label, &event);
    };
    send(QEvent::MouseButtonPress, 20, Qt::LeftButton, Qt::LeftButton);
    send(QEvent::MouseMove, 30, Qt::NoButton, Qt::LeftButton);
    // A move with no button held shows that the release was missed. The stroke has to end at 30
    // percent and not be drawn on to 80.
    send(QEvent::MouseMove, 80, Qt::NoButton, {});
    EXPECT_GT(weight(0, 25), 0);
    send(QEvent::MouseButtonPress, 80, Qt::LeftButton, Qt::LeftButton);
    send(QEvent::MouseButtonRelease, 80, Qt::LeftButton, {});
    EXPECT_GT(weight(0, 80), 0);
    // 55 percent lies between the two strokes. Any line that joined them would have crossed it.
    EXPECT_EQ(weight(0, 55), 0);
}

TEST_F(PaintedWeights, GoToThePhotoThatWasJustMarked)
{
    HDRExposureGroupBox* const box = list.findChildren<HDRExposureGroupBox*>().at(1);
    // The colour is taken away first, so that giving it back counts as a new mark.
    for (const int colour : {int(HDRExposureGroupBox::NoColour), 1}) {
        box->setWeightColorState(colour);
        emit list.weightColorSelected();
    }
    EXPECT_TRUE(program.action("weightGreen")->toolTip().contains("Grün 10.tiff"));
    stroke("weightPaint");
    EXPECT_EQ(0, weight(0));
    EXPECT_GT(weight(1), 0);
}

// The photos of the next series may lie where those of the former one lay.
TEST_F(PaintedWeights, BeginWithTheFirstColourInEachSeries)
{
    // Leaves green as the only chosen colour and painting off, so red can't be checked afterwards
    // by mere chance.
    for (const char* const name : {"weightGreen", "weightRed", "editWeightMaps"})
        program.click(name);
    // Only the signal is sent. The exposures stay at their addresses, so comparing pointers
    // wouldn't reveal a new series.
    emit program.window.m_pDocuments->documentReset();
    program.click("editWeightMaps");
    EXPECT_TRUE(program.action("weightRed")->isChecked());
    EXPECT_FALSE(program.action("weightGreen")->isChecked());
}

// Their tools have numbers as keys, which a number box would take.
TEST_F(PaintedWeights, HaveTheKeyboardAlsoAfterANumberWasTyped)
{
    program.click("editWeightMaps");
    program.window.m_pOperators->findChild<QSpinBox*>()->setFocus();
    program.click("editWeightMaps");
    EXPECT_TRUE(preview.isAncestorOf(program.window.focusWidget()));
}

TEST_F(PaintedWeights, OnlyWhilePaintingIsOn)
{
    const auto* const bar = program.window.findChild<QToolBar*>("paintToolBar");
    const auto picture = [this] { return preview.label()->pixmap().toImage(); };
    EXPECT_TRUE(bar->isVisible());
    EXPECT_EQ(Stage::Stacking, program.window.stage());

    // With real time off, a stroke is kept but not calculated. The picture changes only with the
    // refresh.
    program.click("realTime");
    const Picture stack = program.shown();
    stroke("weightTakeOver");
    EXPECT_EQ(0, largestDifference(stack, program.shown()));
    program.click("refresh");
    EXPECT_NE(0, largestDifference(stack, program.shown()));
    program.click("realTime");

    const QImage plain = picture();
    const auto mixing = bar->findChildren<QPushButton*>(); // the picture alone, the weights alone
    mixing.last()->click();
    EXPECT_NE(plain, picture());
    mixing.first()->click();
    EXPECT_EQ(plain, picture());

    program.click("showFinish");
    EXPECT_FALSE(bar->isVisible());
    EXPECT_FALSE(program.action("editWeightMaps")->isChecked());
    // Coming back to the stack doesn't turn painting on again, so the stroke must leave the weight
    // as it was.
    program.click("showStack");
    const int painted = weight(0);
    stroke("weightTakeOver");
    EXPECT_EQ(painted, weight(0));

    // Without a marked photo there is nothing to paint for.
    program.click("editWeightMaps");
    list.resetFrames();
    emit list.weightColorSelected();
    EXPECT_FALSE(program.action("weightTakeOver")->isEnabled());
    stroke("weightTakeOver");
    EXPECT_EQ(painted, weight(0));
}
