/*
 * Drives a whole main window through its actions and signals and checks what the docks around the
 * picture then show. Most tests start from WindowWithDocks, which has three photos loaded and
 * holds references to the docks; the test of the next start builds its windows itself, because it
 * needs two in turn. Expected pictures are rendered afresh by the same label class or histogram
 * function and compared as images, so no reference files are needed. The photos are reached
 * through the global g_pExposureSeries. Pending events must run after a dock is opened or raised,
 * as docks out of sight put off their work.
 */
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/photo/exposure_pictures.h"
#include "model/series/exposure_series.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "ui/kit/input_capture.h"
#include "ui/options/program_options.h"
#include "ui/windows/dialog_base.h"
#include "views/docks/compare_dock.h"
#include "views/docks/dock_sight.h"
#include "views/docks/exif_dock.h"
#include "views/docks/histogram_dock.h"
#include "views/photos/exposure_dock.h"
#include "views/players/sequence_player.h"
#include "views/preview/image_preview.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QSettings>
#include <QSignalSpy>
#include <QTest>

namespace {

struct WindowWithDocks
{
    // The photos are loaded here and not in a member initialiser, so the references to the docks
    // are bound before a document is open. The docks must therefore exist from the construction of
    // the window.
    WindowWithDocks() { program.load(photos); }

    // Lets pending events run after the action, so that a dock that was just opened has its place
    // and its content before the test looks at it.
    void open(const char* name) const
    {
        program.click(name);
        QCoreApplication::processEvents();
    }
    // Goes round the operator list: the entry is put straight into the chain of the selected
    // preset. The chain has to be marked as dirty before the signal goes out, since the signal
    // carries no word of what has changed. A second call appends a second negative.
    void addNegative()
    {
        CPostProcessing& chain = *window.m_pPresets->getSelectedPreset()->m_pPostProcessing;
        chain.m_vOperators.push_back(OperatorCatalogue::instance().defaultEntry("MP_calcPixelNegative"));
        chain.m_bDirty = true;
        emit window.m_pPostProcessing->updateCurrentPostProcessing();
    }
    QImage preview() const { return window.m_pPreview->label()->pixmap().toImage(); }
    // Tells the large histogram from a photo by two opaque grey pixels (96, 96, 96) at the left
    // edge, in rows 0 and 2.
    bool showsGraph() const { return preview().pixel(0, 0) == 0xff606060 && preview().pixel(0, 2) == 0xff606060; }
    void clickGraph() const { QTest::mouseClick(&graph, Qt::LeftButton); }

    // The order of these members counts. The photos are written into the home, the program starts
    // after that, and the references lead into its window. Destruction runs the other way, so the
    // window is gone before its folder.
    const TemporaryHome home;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 480, 360));
    OpenWindow program;
    HDRMainWindow& window = program.window;
    CCompareDockWidget& compareDock = *window.findChild<CCompareDockWidget*>();
    HDRExifDockwidget& exif = *window.findChild<HDRExifDockwidget*>();
    CCompareLabel& compare = *window.findChild<CCompareLabel*>();
    QLabel& graph = *window.findChild<QLabel*>("histogramGraph");
};

// Whether the compare label has these pictures on the two sides of its line.
bool compares(const CCompareLabel& label, const uint16_t* before, const uint16_t* after, QSize size)
{
    // Draws the expected picture in a second label of the same size, because the pixmap is made to
    // fit the label.
    CCompareLabel expected(nullptr);
    expected.resize(label.size());
    expected.showPictures({before, after, size}, false, false, {});
    // A label without a pixmap is no match, whatever was expected.
    return !label.pixmap().isNull() && expected.pixmap().toImage() == label.pixmap().toImage();
}

// Goes through the stages with the docks open. At the finished stage the stack is compared with
// the finished picture, at the stack stage the master photo with the stack, and for a single photo
// that photo with the stack.
TEST(PictureDocks, FollowEditsStagesAndThePreviewSwitch)
{
    WindowWithDocks w;
    w.open("histogram");
    w.open("compare");
    const CExposureSeries& series = *g_pExposureSeries;
    // The first argument gives the left side and the size for all three pictures. The histogram is
    // checked apart from the right side, because the two differ when a single photo is on show.
    const auto expectPictures = [&](const IExposure& before, const uint16_t* shown, const uint16_t* after) {
        const auto [pixels, width, height] = before.current();
        EXPECT_TRUE(compares(w.compare, pixels, after, {width, height}));
        EXPECT_EQ(w.graph.pixmap().toImage(), renderHistogramPixmap(shown, width, height, 270, 160, {}).toImage());
    };
    w.addNegative();
    // Fetched after the edit, so that it is the buffer of the new result.
    const uint16_t* const finished = w.window.m_pCalculation->finished().view().pixels;
    expectPictures(series, finished, finished);
    w.open("showStack");
    expectPictures(*series.m_pMaster, series.current().pixels, series.current().pixels);
    // Without the preview mode the docks have to change over to the pixels of full().
    w.window.setPreviewMode(false);
    expectPictures(*series.m_pMaster, series.full().pixels, series.full().pixels);

    CExposure* const first = series.m_Exposures[0].get();
    emit w.window.m_pExposures->displayExposureColour(first);
    // Here the histogram follows the single photo, while the right side of the comparison stays
    // with the stack.
    expectPictures(*first, first->full().pixels, series.full().pixels);
    w.open("exif");
    // The photos were handed over in a wrong order. Number 9 is the first of the series, though a
    // plain comparison of text would put 10 before it.
    EXPECT_TRUE(w.exif.heading().endsWith(": Grün 9.tiff"));
    // The photo on show is taken away, and the docks have to fall back on the master photo. The
    // pointer to it is not used after this.
    emit w.window.m_pExposures->deleteExposure(first);
    EXPECT_TRUE(w.exif.heading().endsWith(series.m_pMaster->getFileName()));
    // The EXIF dock was opened last and may cover the comparison, which is brought up to date only
    // when it is in sight.
    w.compareDock.raise();
    QCoreApplication::processEvents();
    expectPictures(*series.m_pMaster, series.full().pixels, series.full().pixels);
}

TEST(PictureDocks, BehindAnotherTabOrInACalculationTheyWait)
{
    WindowWithDocks w;
    for (const char* const name : {"exif", "compare", "histogram"})
        w.open(name);
    w.open("showStack");
    // A pixmap that is drawn anew gets another cache key, so an equal key later on proves that
    // nothing was drawn in between.
    const qint64 former = w.compare.pixmap().cacheKey();
    CExposure* const first = g_pExposureSeries->m_Exposures[0].get();
    // Takes the camera data away as a trap: if the EXIF dock worked behind its tab, it would read
    // them again and the value would be back.
    first->m_Camera.reset();
    emit w.window.m_pExposures->displayExposureColour(first);
    EXPECT_FALSE(first->m_Camera.has_value());
    {
        // Pretends that a calculation is running. The dock comes into sight with a new size, which
        // would be two reasons to draw, and still has to keep its former picture.
        const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating, 1);
        w.compareDock.setFloating(true);
        w.compareDock.resize(500, 400);
        QTest::qWait(30);
        EXPECT_EQ(w.compare.pixmap().cacheKey(), former);
    }
    // With the setting back, the label has to catch up by itself; a pixmap of the label's new size
    // shows that it did.
    EXPECT_TRUE(QTest::qWaitFor([&] { return w.compare.pixmap().size() == w.compare.size(); }, 60'000));
}

TEST(PictureDocks, GoWithTheDocumentAndReturnWithTheNext)
{
    WindowWithDocks w;
    for (const char* const name : {"histogram", "exif", "compare"})
        w.open(name);
    // Closed by the user, unlike the other two docks, which only go because the document does.
    // This difference decides which of them come back with the next photos.
    w.window.findChild<HDRHistogramDockWidget*>()->close();
    EXPECT_FALSE(w.program.action("histogram")->isChecked());

    w.window.m_pDocuments->resetDocument();
    EXPECT_FALSE(w.compareDock.isVisible() || w.exif.isVisible());
    // The pictures must be dropped as well, not only hidden, since their photos are gone.
    EXPECT_TRUE(w.compare.pixmap().isNull() && w.graph.pixmap().isNull());
    EXPECT_FALSE(w.exif.heading().contains("Grün"));
    w.program.load(w.photos);
    EXPECT_TRUE(w.compareDock.isVisible() && w.exif.isVisible() && !w.graph.isVisible());

    w.open("help");
    w.open("resetWindow");
    const auto& help = *w.window.findChild<QDockWidget*>("m_pInfoDockWidget");
    EXPECT_FALSE(w.compareDock.isVisible() || help.isVisible());
    // The actions have to follow although the docks were closed by the reset and not through them.
    for (const char* const name : {"compare", "help"})
        EXPECT_FALSE(w.program.action(name)->isChecked()) << name;
}

TEST(PictureDocks, AreOpenAgainAtTheNextStart)
{
    // Stays outside the loop, so that the second start finds the settings that the first one left
    // in the same home.
    const TemporaryHome home;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    for (const bool isFirstStart : {true, false}) {
        OpenWindow program;
        const auto& dock = *program.window.findChild<CCompareDockWidget*>();
        const auto& exif = *program.window.findChild<HDRExifDockwidget*>();
        const auto& help = *program.window.findChild<QDockWidget*>("m_pInfoDockWidget");
        // Holds for the second start too: a dock that was open last time still waits for photos.
        EXPECT_FALSE(dock.isVisible());
        program.load(photos);
        if (isFirstStart)
            for (const char* const name : {"help", "compare", "exif"}) {
                program.click(name);
                QCoreApplication::processEvents(); // brings it to the front
            }
        EXPECT_TRUE(help.isVisible() && dock.isVisible());
        // The EXIF dock was clicked last in the first round. The second round clicks nothing, so
        // the tab in front must come from the settings.
        EXPECT_TRUE(isInSight(exif) && !isInSight(dock)) << "the tab in front";
        // Closing the document hides the docks before the window closes. What is kept for the next
        // start must then be the user's choice and not what was visible at the end.
        program.window.m_pDocuments->resetDocument();
        EXPECT_TRUE(program.window.close());
    }
}

// While it is open the help text stands in it instead of the main window.
struct HelpfulWindow : HDRInfoDialog
{
    explicit HelpfulWindow(QWidget* parent) : HDRInfoDialog(parent) { createInfoPanel(); }
};

TEST(PictureDocks, HelpPanelComesBackInFrontOfTheOtherTabs)
{
    WindowWithDocks w;
    auto& help = *w.window.findChild<QDockWidget*>("m_pInfoDockWidget");
    for (const char* const name : {"exif", "help"}) {
        w.open(name);
        QCoreApplication::processEvents(); // brings it to the front
    }
    ASSERT_TRUE(isInSight(help) && !isInSight(w.exif));
    HelpfulWindow dialog(&w.window);
    dialog.show();
    QCoreApplication::processEvents();
    // While the dialog has the help text, the tab behind the panel moves up. After closing it is
    // not enough that the panel is visible again: it must be in front, as before.
    EXPECT_TRUE(!help.isVisible() && isInSight(w.exif));
    dialog.close();
    QCoreApplication::processEvents();
    EXPECT_TRUE(isInSight(help) && !isInSight(w.exif));
}

TEST(PictureDocks, LargeHistogramFollowsEditsUntilTheUserWantsThePicture)
{
    // Claims every event. Installing such a receiver is already enough to make the large graph
    // give way to the picture.
    struct Picker : IGlobalStateReceiver
    {
        bool globalStateEvent(QObject*, QEvent*) override { return true; }
    };
    WindowWithDocks w;
    w.open("histogram");
    w.clickGraph();
    const QImage graph = w.preview();
    w.addNegative();
    EXPECT_TRUE(w.showsGraph());
    EXPECT_NE(w.preview(), graph);
    w.clickGraph();
    EXPECT_EQ(w.preview(), w.window.m_pDisplay->picture().toImage());

    HDRImagePreview& preview = *w.window.m_pPreview;
    // An enlarged view away from the middle. The graph is shown fitted, and the way back has to
    // restore 400 percent and the same middle, even after an edit in between.
    preview.setView({400, false, {0.6, 0.4}});
    w.clickGraph();
    EXPECT_TRUE(preview.view().isFitted);
    w.addNegative();
    w.clickGraph();
    EXPECT_EQ(preview.view().percent, 400);
    EXPECT_LT((preview.view().middle - QPointF(0.6, 0.4)).manhattanLength(), 0.01);

    // Counts strokes of the brush. The click that brings the picture back must not paint as well.
    const QSignalSpy strokes(w.window.m_pPreview, &HDRImagePreview::drawEnded);
    // The order counts: editing weight maps comes right before the click on the preview, which
    // needs the brush, and closing the dock comes last, because every round begins with a click on
    // the graph inside it.
    const std::function<void()> waysBack[] = {
        [&] {
            Picker picker;
            CGlobalState::install(&picker);
        },
        [&] { w.open("showStack"); },
        [&] { emit w.window.m_pExposures->displayExposureColour(g_pExposureSeries->m_pMaster); },
        [&] { w.open("editWeightMaps"); },
        [&] { QTest::mouseClick(w.window.m_pPreview->label(), Qt::LeftButton); }, // with the brush
        [&] { w.window.findChild<HDRHistogramDockWidget*>()->close(); }};
    for (const auto& wayBack : waysBack) {
        w.clickGraph();
        EXPECT_TRUE(w.showsGraph()) << &wayBack - waysBack;
        wayBack();
        EXPECT_FALSE(w.showsGraph()) << &wayBack - waysBack;
    }
    EXPECT_TRUE(strokes.isEmpty());
}

TEST(PictureDocks, DisplayGammaDarkensTheStackButNotTheFinishedPicture)
{
    WindowWithDocks w;
    // Shrinking the picture to a single pixel gives its mean brightness. Option and stage are set
    // in every call, so it does not matter which argument of an EXPECT is evaluated first.
    const auto brightness = [&](const char* stage, bool gamma) {
        ProgramOptions options = programOptions();
        options.gammaView = gamma;
        applyProgramOptions(options);
        w.open(stage);
        return qGray(w.preview().scaled(1, 1, Qt::IgnoreAspectRatio, Qt::SmoothTransformation).pixel(0, 0));
    };
    EXPECT_LT(brightness("showStack", true), brightness("showStack", false) - 20);
    EXPECT_EQ(brightness("showFinish", true), brightness("showFinish", false));

    w.open("compare");
    // Cuts out the left or the right third and leaves out the middle with the line. In a label 300
    // wide, half 1 begins at 1 * 300 * 2 / 3 = 200 and is 100 wide. The brightness itself is of no
    // interest here, only that the call sets stage and option.
    const auto side = [&](int half, const char* stage, bool gamma) { // before or after
        brightness(stage, gamma);
        const QSize size = w.compare.size();
        return w.compare.pixmap().toImage().copy(half * size.width() * 2 / 3, 0, size.width() / 3, size.height());
    };
    EXPECT_NE(side(1, "showStack", true), side(1, "showStack", false));
    // At the finished stage the left side is still the stack, so the gamma shows there and only
    // there.
    EXPECT_NE(side(0, "showFinish", true), side(0, "showFinish", false));
    EXPECT_EQ(side(1, "showFinish", true), side(1, "showFinish", false));
}

TEST(Viewers, ProjectsKeepWhatWasChosenInThePlayer)
{
    WindowWithDocks w;
    Documents& documents = *w.window.m_pDocuments;
    const auto play = [&](const std::function<void(CSequencePlayer&)>& use) {
        // Has to be queued before the action, which does not return until the player is closed.
        // The timer then fires inside the player's own event loop, and accept() lets the action
        // return.
        QTimer::singleShot(0, [&] {
            auto& player = *w.window.findChild<CSequencePlayer*>();
            use(player);
            player.accept();
        });
        w.open("sequencePlayer");
    };
    documents.setModified(false);
    // Accepting without any choice must not mark the project as modified.
    play([](CSequencePlayer&) {});
    EXPECT_FALSE(w.program.isModified());
    play([](CSequencePlayer& player) {
        player.OnModeChanged(ePM_BACKWARD);
        player.OnEnableImageBlend(false);
        player.OnSequencePosRel(0.3f);
    });
    EXPECT_TRUE(w.program.isModified());

    const auto saved = [&](const QString& name) {
        const QString path = w.home.path() + name;
        EXPECT_TRUE(documents.saveAs(path));
        return SSequenceSettings::load(QSettings(path, QSettings::IniFormat));
    };
    // The mode, the blending and the position were chosen above; 1.2 and -1 were not touched in
    // the player and have to be kept as they are.
    const SSequenceSettings chosen = {ePM_BACKWARD, false, 1.2f, -1, 0.3f};
    EXPECT_EQ(saved("/a.lumetraProject"), chosen);
    documents.resetDocument();
    EXPECT_FALSE(w.program.action("sequencePlayer")->isEnabled() || w.program.action("panorama")->isEnabled());
    w.program.load(w.photos);
    // A new document starts with the defaults and must not inherit the choice of the one before.
    EXPECT_EQ(saved("/b.lumetraProject"), SSequenceSettings());
    ASSERT_TRUE(documents.openProject(w.home.path() + "/a.lumetraProject"));
    EXPECT_EQ(saved("/c.lumetraProject"), chosen);
}

} // namespace
