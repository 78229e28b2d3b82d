/*
 * Checks the covering of specks with stencils, from the painter window to the main picture and the
 * saved project. The fixture loads one even grey photo with a black speck, so a single comparison
 * of the darkest and the brightest value tells whether the speck is covered. retouch() opens the
 * painter, runs the test's work in it and waits until the main window is idle again. Other tests
 * set stencils directly in the window and watch through observeOperators() how often the chain
 * really runs.
 */
#include "core/dispatcher.h"
#include "core/settings.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "mainwindow/painter_session.h"
#include "model/series/exposure_series.h"
#include "model/series/import_options.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/dock/active_stack.h"
#include "postprocessing/dock/operator_list.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "support/test_pictures.h"
#include "support/user_input.h"
#include "ui/kit/kit_slider.h"
#include "ui/kit/thumbnail_label.h"
#include "views/preview/image_preview.h"
#include "views/stencil/stencil_overview.h"
#include "views/stencil/stencil_painter.h"
#include "views/stencil/stencil_view.h"

#include <atomic>
#include <QScopedValueRollback>
#include <QSettings>

namespace {

// In shares of the width and height. In the photo of 480 by 360 it is the pixel (216, 144), the
// middle of the black square from 214 to 218 and from 142 to 146.
constexpr QPointF speck(0.45, 0.4);

// One photo of an even wall with a black speck.
class Retouch : public testing::Test
{
protected:
    const TemporaryHome home;
    OpenWindow program;
    HDRMainWindow& window = program.window;
    Answers answers{"Ja"};

    void SetUp() override
    {
        Picture wall = uniformPicture(480, 360, 30000, 30000, 30000);
        // Three values for each pixel: five rows of five black pixels.
        for (int y = 142; y <= 146; ++y)
            std::fill_n(&wall.pixels[size_t(y * 480 + 214) * 3], 5 * 3, 0);
        // Automatic cropping is off only while loading. A cut edge would shift the speck away from
        // its known place.
        const QScopedValueRollback whole(importOptions().autoCrop, false);
        program.load(writeSlices(home.path(), {wall, {wall}}));
        click("finishMode");
        ASSERT_TRUE(showsSpeck());
    }

    bool showsSpeck() const
    {
        const auto [darkest, brightest] = std::ranges::minmax(program.shown().pixels);
        // The wall is even, so once the speck is covered the two values lie close together. With
        // the wall at 30000 anything below 21000 counts as a speck.
        return darkest < brightest * 0.7;
    }
    // Searches below the main window, which finds the buttons of the painter too while it is open.
    // Hidden buttons of the same name are passed over.
    void click(const char* button) const { shownButton(window, button)->click(); }

    template <typename Work> void retouch(const Work& work)
    {
        // The click does not return before the painter is closed, so the work is done by the timer
        // in workIn().
        workIn<CStencilPainter>(
            [this] { click("openStencilPainter"); },
            [&](CStencilPainter& painter) { work(painter, *painter.findChild<CStencilLabel*>()); });
        program.waitUntilIdle();
    }
    void coverSpeck()
    {
        retouch([this](CStencilPainter&, CStencilLabel& view) {
            click("StencilNew");
            QTest::mouseClick(&view, Qt::LeftButton, {}, view.toLabel(speck).toPoint());
        });
    }
};

} // namespace

TEST_F(Retouch, AProgramThatEndsWithTheWindowOpenKnowsOfTheWork)
{
    // Both states matter: taking the work back must restore the former one and not simply clear
    // the mark.
    for (const bool wasModified : {true, false}) {
        window.m_pDocuments->setModified(wasModified);
        retouch([&](CStencilPainter&, CStencilLabel& view) {
            EXPECT_EQ(program.isModified(), wasModified);
            click("StencilNew");
            QTest::mouseClick(&view, Qt::LeftButton, {}, view.toLabel(speck).toPoint());
            // Already set while the painter is still open, and not first when it closes.
            EXPECT_TRUE(program.isModified());
            click("StencilDelete");
        });
        EXPECT_EQ(program.isModified(), wasModified) << "after taking it back";
    }
}

TEST_F(Retouch, MouseAndKeysEditAStencil)
{
    retouch([&](CStencilPainter& painter, CStencilLabel& view) {
        const auto stencil = [&] { return window.getStencil(0); };
        const auto point = [&](double x, double y) { return view.toLabel({x, y}).toPoint(); };
        // Looks into the painter's own picture, not the main one. The speck is black and the wall
        // far brighter than 40.
        const auto seesSpeck = [&] {
            const QImage picture = view.picture().toImage();
            return qGreen(picture.pixel(int(speck.x() * picture.width()), int(speck.y() * picture.height()))) < 40;
        };
        ASSERT_TRUE(view.isEditable());
        EXPECT_TRUE(seesSpeck());
        QTest::keyClick(&painter, Qt::Key_N);
        dragMouse(&view, point(0.5, 0.5), point(speck.x(), speck.y()));
        ASSERT_EQ(window.getStencilCount(), 1);
        EXPECT_FALSE(seesSpeck());
        // Shows the picture without the stencils, which stay in the list; the same key brings them
        // back.
        QTest::keyClick(&painter, Qt::Key_A);
        EXPECT_TRUE(seesSpeck());
        QTest::keyClick(&painter, Qt::Key_A);

        const double before = stencil().dstx;
        QTest::keyClick(&painter, Qt::Key_Right, Qt::ShiftModifier);
        // Places are kept as shares of the picture, so the step is multiplied by the width: Shift
        // and an arrow key move by five pixels.
        EXPECT_NEAR((stencil().dstx - before) * view.picture().width(), 5, 0.001);

        // The source: found by the overview, dragged away, set free by a double click
        QTest::mouseClick(painter.findChild<CStencilPainterRadarLabel*>(), Qt::LeftButton, {}, {1, 1});
        EXPECT_LT(view.visibleRect().topLeft().manhattanLength(), 0.001);
        // There is nothing to reset as long as the source is the one that the search found.
        EXPECT_FALSE(shownButton(painter, "StencilBestMatch")->isEnabled());
        const SStencil found = stencil();
        dragMouse(&view, point(found.srcx, found.srcy), point(0.3, 0.2));
        EXPECT_NEAR(stencil().srcx, 0.3, 0.005);
        EXPECT_TRUE(shownButton(painter, "StencilBestMatch")->isEnabled());
        QTest::mouseDClick(&view, Qt::LeftButton, {}, point(0.3, 0.2));
        // The double click gives the source back to the search, which has to arrive at the very
        // same stencil.
        EXPECT_EQ(stencil(), found);

        QTest::keyClick(&painter, Qt::Key_G);
        EXPECT_GT(stencil().radius, found.radius);
        // The last slider in the window is the one for the size. Its handle is dragged to the far
        // right, which must give the largest radius and no more.
        auto* const size = painter.findChildren<GUI::CSlider*>().last()->findChild<QSlider*>();
        dragMouse(size, handleOf(size), {size->width(), size->height() / 2});
        EXPECT_EQ(stencil().radius, largestStencilRadius);
        EXPECT_GT(stencil().srcy, 0.05) << "a new source, with room for the ring around it";

        // Too small to edit
        QTest::mouseDClick(&view, Qt::LeftButton, {}, point(0.2, 0.4));
        // In this state the key for deleting must do nothing, while the button for all stencils
        // still works.
        ASSERT_FALSE(view.isEditable());
        QTest::keyClick(&painter, Qt::Key_Delete);
        EXPECT_EQ(window.getStencilCount(), 1);
        click("StencilDeleteAll");
        EXPECT_EQ(window.getStencilCount(), 0);
        EXPECT_TRUE(seesSpeck());
    });
}

TEST_F(Retouch, RecalculatingAndAnotherLookFindNewSourcesButForThoseThatTheUserPlaced)
{
    // The source was chosen by the user, so no search may replace it.
    const SStencil placed{.findbestmatch = false, .dstx = 0.8, .srcx = 0.7};
    const auto recalculate = [this] { retouch([this](auto&, auto&) { click("StencilRecalcAll"); }); };
    const auto addOperator = [this] {
        window.findChild<ActiveStack*>()->addOperator("MP_calcPixelSharpen");
        program.waitUntilIdle();
    };
    const auto switchItOff = [this] {
        window.findChild<ActiveStack*>()->findChild<OperatorList*>()->item(0)->setCheckState(Qt::Unchecked);
        program.waitUntilIdle();
    };
    const auto chooseLook = [this] {
        QTest::mouseClick(window.m_pPresets->getPreset(3)->findChild<HDRExposureLabel*>(), Qt::LeftButton);
    };
    // The order counts: an operator has to be added before the first one in the list can be
    // switched off.
    for (const std::function<void()>& renew :
         {std::function(recalculate), {addOperator}, {switchItOff}, {chooseLook}}) {
        window.setStencil(0, placed);
        // The source lies on the speck itself, so this stencil covers nothing. The speck can only
        // vanish if the renewal looks for another source.
        window.setStencil(1, {.dstx = speck.x(), .dsty = speck.y(), .srcx = speck.x(), .srcy = speck.y()});
        renew();
        EXPECT_FALSE(showsSpeck());
        EXPECT_EQ(window.getStencil(0), placed);
    }
}

TEST_F(Retouch, AnotherLookIsCalculatedOnceInFullSizeToo)
{
    window.setPreviewMode(false);
    std::atomic<int> runs = 0;
    const auto runsFor = [&](int look) {
        // Counts only runs over the full width of 480 and leaves out smaller pictures. The empty
        // answer lets the operator go on as usual.
        observeOperators([&](const OperatorRun& run) { return runs += run.width == 480, std::nullopt; });
        const int before = runs;
        QTest::mouseClick(window.m_pPresets->getPreset(look)->findChild<HDRExposureLabel*>(), Qt::LeftButton);
        observeOperators({});
        return runs - before;
    };
    const int uncovered = runsFor(3);
    // Goes to another look in between, so that choosing the first one again is a real change.
    runsFor(4);
    window.setStencil(0, {.dstx = speck.x(), .dsty = speck.y(), .srcx = 0.8, .srcy = 0.8});
    EXPECT_GT(uncovered, 0);
    // With a stencil that needs a new source, the chain must not run a second time for it.
    EXPECT_EQ(uncovered, runsFor(3));
}

TEST_F(Retouch, TheVariationViewShowsARingAroundTheSpeck)
{
    retouch([&](CStencilPainter&, CStencilLabel& view) {
        click("StencilShowVariation");
        const QImage map = view.picture().toImage();
        const QPoint centre(int(speck.x() * map.width()), int(speck.y() * map.height()));
        // In a picture 480 wide, two pixels right of the middle is the last black column, 218,
        // where speck and wall meet. Forty pixels away there is only even wall.
        EXPECT_GT(qGreen(map.pixel(centre + QPoint(2, 0))), qGreen(map.pixel(centre + QPoint(40, 0))) + 30);
    });
}

TEST_F(Retouch, OnlyAChangeMarksTheProjectAndNoOperatorRunsAgain)
{
    // Two negatives cancel each other: the picture looks as before, with a dark speck, but there
    // are operators that could run again.
    window.findChild<ActiveStack*>()->addOperator("MP_calcPixelNegative");
    window.findChild<ActiveStack*>()->addOperator("MP_calcPixelNegative");
    program.waitUntilIdle();
    int calls = 0;
    observeOperators([&](const OperatorRun& run) {
        // A run counts when it writes into the finished picture.
        calls += run.dst == window.m_pCalculation->finished().view().pixels; // the others are for tiles
        return std::nullopt;
    });
    window.m_pDocuments->setModified(false);
    coverSpeck();
    EXPECT_TRUE(program.isModified());
    EXPECT_FALSE(showsSpeck());
    const Picture covered = program.shown();
    const SStencilList stencils = window.applyStencils();

    window.m_pDocuments->setModified(false);
    // Opening and closing the painter without any work must change neither the mark nor the
    // stencils.
    retouch([](auto&, auto&) {});
    EXPECT_FALSE(program.isModified());
    EXPECT_EQ(window.applyStencils(), stencils);
    // The first click takes the cover away, the second puts it back.
    for (const bool isShown : {true, false}) {
        click("StencilView");
        program.waitUntilIdle();
        EXPECT_EQ(showsSpeck(), isShown);
    }
    observeOperators({});
    EXPECT_EQ(calls, 0);

    // The observer is gone by now, as the chain is meant to run here. A full new calculation has
    // to give the same pixels as the covering alone did.
    window.m_pCalculation->reset();
    window.m_pCalculation->runChain();
    EXPECT_EQ(program.shown().pixels, covered.pixels);
    // In batch mode the stencils are left out, so the speck is back.
    const ScopedSetting batch(MP_UI_GetBatchMode, MP_UI_SetBatchMode, 1);
    window.m_pCalculation->runChain();
    EXPECT_TRUE(showsSpeck());
}

TEST_F(Retouch, TheSpeckStaysGoneInFullSizeTurnedAndInTheProject)
{
    window.setPreviewMode(false);
    window.m_pPreview->fitToScreen();
    // Switches the automatic calculation off; the covering has to appear all the same.
    program.click("realTime");
    coverSpeck();
    EXPECT_TRUE(window.m_pPreview->view().isFitted);
    EXPECT_EQ(program.shown().width, 480);
    EXPECT_FALSE(showsSpeck());

    ASSERT_EQ(g_pExposureSeries->RotateLeft(), MP_SUCCESS);
    const QString project = home.path() + "/wall.lumetraProject";
    window.m_pCalculation->refresh();
    ASSERT_TRUE(window.m_pDocuments->saveAs(project));
    window.m_pDocuments->resetDocument();
    EXPECT_EQ(window.getStencilCount(), 0);
    // Edited while the project is closed. A radius beyond all bounds must be cut down to the
    // largest one when the project is opened.
    QSettings(project, QSettings::IniFormat).setValue("PostProcessingDock/Stencil0/radius", "1e30");
    ASSERT_TRUE(window.m_pDocuments->openProject(project));
    program.waitUntilIdle();
    // The turned photo is upright, and the stencil must have turned with it to cover the speck
    // still.
    EXPECT_GT(program.shown().height, program.shown().width);
    EXPECT_EQ(window.getStencil(0).radius, largestStencilRadius);
    EXPECT_FALSE(showsSpeck());
}

TEST_F(Retouch, TheUserIsToldOnceWhatCropsHaveCutOff)
{
    // In a width of 480 they lie at 48, 144 and 384. The first crop cuts 100 off the left, which
    // removes the first and moves the others to 44 and 284. The second cuts off another 100 and
    // removes the next, so only the last one stays.
    for (unsigned i = 0; const double x : {0.1, 0.3, 0.8})
        window.setStencil(i++, {.dstx = x, .srcx = 0.9});
    {
        // As long as this scope lasts the work counts as unfinished, and the message has to wait.
        const CalculationScope cropping(CalculationScope::stackPhases);
        ASSERT_EQ(g_pExposureSeries->Resize(100, 0, 480, 360, true), MP_SUCCESS);
        ASSERT_EQ(g_pExposureSeries->Resize(100, 0, 380, 360, true), MP_SUCCESS);
        window.m_pCalculation->recalculate();
        QTest::qWait(60);
        EXPECT_TRUE(answers.questions.isEmpty()) << "not in the middle of the work";
    }
    EXPECT_EQ(window.getStencilCount(), 1);
    ASSERT_TRUE(QTest::qWaitFor([&] { return !answers.questions.isEmpty(); }, 30'000));
    // Gives a second message the time to appear. Both losses must be told in one.
    QTest::qWait(60);
    ASSERT_EQ(answers.questions.size(), 1);
    EXPECT_TRUE(answers.questions[0].contains("2 Korrektur")) << qPrintable(answers.questions[0]);
}

TEST_F(Retouch, WithoutMemoryTheWindowStaysClosed)
{
    const SStencil atTheEdge{.dstx = 1};
    window.setStencil(0, atTheEdge);
    const Picture picture = program.shown();
    // Lets a request for working memory fail while the window is being prepared. It must then not
    // open, say so once and leave the stencils as they were.
    failScratchRequest(3);
    EXPECT_FALSE(window.openForImage(picture.pixels.data(), picture.width, picture.height));
    EXPECT_EQ(answers.questions.filter("Arbeitsspeicher").size(), 1);
    EXPECT_EQ(window.applyStencils(), SStencilList{atTheEdge});
}
