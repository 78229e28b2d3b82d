/*
 * Drives the batch window through its own controls, as a user would, and compares its lists,
 * messages and files with what is expected. A test opens the window with in(), whose callback gets
 * a BatchUser that finds controls by object name. Setting a field or pressing a button may start
 * work in the background, so wait() has to come before titles, info or results are read. Where the
 * moment matters, a test hooks into the running operators with observeOperators, which is shared
 * by the whole program and has to be cleared again.
 */
#include "batch/batch_window.h"
#include "batch/series_box.h"
#include "core/dispatcher.h"
#include "core/random_numbers.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/input/incoming_files.h"
#include "mainwindow/open_window.h"
#include "mainwindow/output/result_saving.h"
#include "mainwindow/painter_session.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "raw/import_window.h"
#include "support/scene_files.h"
#include "support/test_pictures.h"
#include "ui/kit/thumbnail_label.h"
#include "ui/program_state.h"
#include "ui/windows/progress_window.h"

#include <csignal>
#include <fcntl.h>
#include <QAccessible>
#include <QCheckBox>
#include <QComboBox>
#include <QContextMenuEvent>
#include <QDir>
#include <QLineEdit>
#include <QMenu>
#include <QSemaphore>
#include <QSettings>
#include <unistd.h>

namespace {

// The batch window in the hands of a user.
struct BatchUser
{
    HDRBatchWindow& window;

    // The name has to belong to an existing child of that type, as the pointer is dereferenced
    // without a check.
    template <typename Control> Control& find(const char* name) const { return *window.findChild<Control*>(name); }
    // Replaces the whole text at once. setText emits textChanged but not textEdited, and nothing
    // if the text stays the same; where real typing matters, the tests send key clicks instead.
    void type(const char* field, const QString& text) const { find<QLineEdit>(field).setText(text); }
    // A disabled button ignores click(), so a press at the wrong time shows up later as a missing
    // effect and not here.
    void click(const char* name) const { find<QAbstractButton>(name).click(); }
    void wait() const
    {
        // Keeps the event loop going for up to two minutes and returns at once if the window is
        // idle. A timeout is recorded as a failure, but the test goes on.
        EXPECT_TRUE(QTest::qWaitFor([this] { return !window.isBusy(); }, 120'000));
    }
    // The change of the source text sets off the scan, so the folder has to differ in writing from
    // what the field holds.
    void scan(const QString& folder) const
    {
        type("source", folder);
        wait();
    }
    // Presses start without waiting for the scan, so the start itself may have to wait for the
    // list. The one wait() at the end covers both scan and run.
    void run(const QString& source, const QString& target) const
    {
        type("source", source);
        type("target", target);
        click("start");
        wait();
    }

    // The series that aren't hidden, by title. The map sorts them by title, whatever their order
    // on the screen, and two series of the same title would count as one.
    QMap<QString, HDRBatchExposureWidget*> boxes() const
    {
        QMap<QString, HDRBatchExposureWidget*> shown;
        for (auto* const box : window.findChildren<HDRBatchExposureWidget*>())
            if (!box->isHidden())
                shown[box->title()] = box;
        return shown;
    }
    // Sorted titles with a space between them; an empty string means that no series is shown.
    std::string titles() const { return boxes().keys().join(' ').toStdString(); }

    // From the menu of a series, with the mouse over one of its photos or over none. False: it isn't offered.
    bool choose(const char* entry, const QString& series, const QString& photo = {},
                QContextMenuEvent::Reason reason = QContextMenuEvent::Mouse) const
    {
        HDRBatchExposureWidget* const box = boxes().value(series);
        if (!box)
            throw std::runtime_error("No such series among " + titles());
        // Stays at the corner of the box if no photo is named or none has that accessible name;
        // otherwise it becomes the centre of the photo's label, in coordinates of the box.
        QPoint place;
        for (const QLabel* const label : box->findChildren<QLabel*>())
            if (!photo.isEmpty() && label->accessibleName() == photo)
                place = label->mapTo(box, label->rect().center());
        QContextMenuEvent event(reason, place, box->mapToGlobal(place));
        // sendEvent returns after the box has handled the event, and the menu has to be open by
        // then: the next line takes it from the active popup.
        QCoreApplication::sendEvent(box, &event);
        QWidget* const menu = QApplication::activePopupWidget();
        auto* const action = menu->findChild<QAction*>(entry);
        // An entry that is there but disabled counts as not offered, just like a missing one.
        const bool isOffered = action && action->isEnabled();
        menu->close();
        if (isOffered)
            action->trigger();
        QCoreApplication::sendPostedEvents(); // an entry acts when the menu has gone
        return isOffered;
    }
};

// Gives each test its own folders and main window. The order of the members matters: source and
// target are built from the path of home, and as members are destroyed in reverse, the window goes
// before the folders.
struct Batches : testing::Test
{
    const TemporaryHome home;
    const QString source = home.path() + "/photos", target = home.path() + "/results";
    OpenWindow program;
    Answers answers{"Nein"};

    Batches()
    {
        QDir().mkpath(source);
        QDir().mkpath(target);
    }
    // An observer holds references to locals of its test. If a failed ASSERT or an exception skips
    // the test's own clearing, this removes it while the window still exists.
    ~Batches() override { observeOperators({}); }

    // Opens the window by the named action of the main window and hands it to work. A failed
    // ASSERT in work leaves that callback alone; what follows in() still runs.
    template <typename Work> void in(const char* action, const Work& work)
    {
        workIn<HDRBatchWindow>([&] { program.click(action); },
                               [&](HDRBatchWindow& window) { work(BatchUser{window}); });
    }
    // Names of all entries at the top of the target folder, sorted, hidden ones and folders
    // included, so that a temporary file left behind would show up too. What lies in subfolders
    // isn't listed.
    std::string results() const
    {
        return QDir(target)
            .entryList(QDir::AllEntries | QDir::Hidden | QDir::NoDotAndDotDot)
            .join(' ')
            .toStdString();
    }
};

// Saves the stack and the finished picture from the main window, lets both kinds of batch make the
// same from the same photos, and compares the files. In between, the main window gets settings
// that the batch must not take over.
TEST_F(Batches, SaveWhatTheMainWindowSaves)
{
    HDRMainWindow& window = program.window;
    program.load(writeSlices(source, focusSlices(3, 480, 360)));
    program.click("showStack");
    ASSERT_TRUE(window.m_pResultSaving->savePicture(home.path() + "/stack.pfm", pictureFormats()[8]));

    program.click("showFinish");
    // Position of the preset whose file name contains the text; such a preset has to exist, as
    // nothing else ends the search. The same number later finds the entry in the list of the batch
    // window, which carries it as its data.
    int fog = 0;
    while (!window.m_pPresets->getPreset(fog)->m_pPostProcessing->getFilePath().contains("tiefennebel"))
        ++fog;
    QTest::mouseClick(window.m_pPresets->getPreset(fog)->findChild<HDRExposureLabel*>(), Qt::LeftButton);
    ASSERT_TRUE(window.m_pPresets->getPreset(fog)->isSelected());
    window.findChild<QPushButton*>("allOptimizersOn")->click();
    ASSERT_TRUE(window.m_pResultSaving->savePicture(home.path() + "/picture.tiff", pictureFormats()[2]));
    // Off again, so that the batch gets its optimizers from its own "optimize" button and not from
    // what the main window has left on.
    window.findChild<QPushButton*>("allOptimizersOff")->click();
    window.setStencil(0, {.dstx = 0.4}); // which is the document's alone
    program.waitUntilIdle();
    const ScopedSetting depthView(MP_UI_GetShowHeatmap, MP_UI_SetShowHeatmap, 1); // as is this

    in("batch", [&](const BatchUser& user) {
        user.find<QComboBox>("preset").setCurrentIndex(user.find<QComboBox>("preset").findData(fog));
        user.find<QComboBox>("format").setCurrentIndex(2);
        user.click("optimize");
        user.run(source, target);
    });
    // No preset is chosen here: the result is compared with the stack, not with the finished
    // picture.
    in("floatBatch", [&](const BatchUser& user) {
        user.find<QComboBox>("format").setCurrentIndex(3);
        user.run(source, target);
    });
    ASSERT_EQ("Grün 10_11_9_tiff.pfm Grün 10_11_9_tiff.tiff", results());
    EXPECT_EQ(0, answers.errors);
    EXPECT_EQ(0, largestDifference(readPicture(home.path() + "/picture.tiff"),
                                   readPicture(target + "/Grün 10_11_9_tiff.tiff")));
    // The finished pictures above are compared by their pixels, the float files byte for byte.
    QFile seen(home.path() + "/stack.pfm"), saved(target + "/Grün 10_11_9_tiff.pfm");
    ASSERT_TRUE(seen.open(QIODevice::ReadOnly) && saved.open(QIODevice::ReadOnly));
    EXPECT_TRUE(seen.readAll() == saved.readAll());
}

// Applies each preset behind the custom one to the dock and compares the outcome with kernelOf and
// parametersOf, which work from the table entry alone. If the two ways drift apart, the same
// preset gives different stacks in dock and batch.
TEST_F(Batches, TakeEachStackingPresetAsTheDockDoes)
{
    HDROperatorDockWidget& dock = *program.window.m_pOperators;
    for (size_t i = customFusionPreset + 1; i < fusionPresets().size(); ++i) {
        dock.applyPreset(int(i));
        EXPECT_EQ(dock.getCurrentKernel(), kernelOf(fusionPresets()[i]));
        EXPECT_TRUE(dock.getParameters() == parametersOf(fusionPresets()[i])) << fusionPresets()[i].text;
    }
}

// Opens the window in its three modes and compares the visible controls, the file format before
// and after "defaults", and the height, which has to fit on the screen.
TEST_F(Batches, EachModeHasItsControls)
{
    const struct
    {
        const char *action, *shown, *format, *defaultFormat;
    } cases[] = {{"floatBatch", "source target operator start", "*.hdr", "*.exr"},
                 {"imageBrowser", "source", "", ""},
                 {"batch", "source target resort operator preset optimize start", "*.tif)", "*.jpg"}};
    for (const auto& c : cases)
        in(c.action, [&](const BatchUser& user) {
            QStringList shown;
            // The visible names are joined in this order, so the "shown" texts of the cases have
            // to keep to it.
            for (const char* const name : {"source", "target", "resort", "operator", "preset", "optimize", "start"})
                if (user.find<QWidget>(name).isVisible())
                    shown << name;
            EXPECT_EQ(c.shown, shown.join(' ').toStdString());
            EXPECT_TRUE(user.find<QComboBox>("format").currentText().contains(c.format)) << c.action;
            user.click("defaults");
            EXPECT_TRUE(user.find<QComboBox>("format").currentText().contains(c.defaultFormat)) << c.action;
            EXPECT_LT(user.window.height(), user.window.screen()->availableSize().height());
            auto& start = user.find<QPushButton>("start");
            EXPECT_EQ(QAccessible::queryAccessibleInterface(&start)->text(QAccessible::Name), start.text());
        });
}

// Regroups photos by the context menu and shows that neither Return in a field nor a new target
// folder brings the old grouping back, and that the run uses the new one.
TEST_F(Batches, TheUserRegroupsAndKeepsThat)
{
    writeScene(source + "/a", 1, 3);
    writeScene(source + "/b", 2, 2);
    writeScene(source + "/c", 3, 2);
    in("batch", [&](const BatchUser& user) {
        user.scan(source);
        // A title is the common beginning of the file names, then the rest of each, then the type.
        // a10, a11 and a9 share "a" and leave 10, 11 and 9: a10_11_9_jpg.
        ASSERT_EQ("a10_11_9_jpg b10_9_jpg c10_9_jpg", user.titles());
        // Cutting needs a photo under the mouse. Without one, or with the menu opened by the
        // keyboard although the place lies on a photo, it isn't offered.
        EXPECT_FALSE(user.choose("BatchImageCut", "a10_11_9_jpg"));
        EXPECT_FALSE(user.choose("BatchImageCut", "a10_11_9_jpg", "a11.jpg", QContextMenuEvent::Keyboard));
        EXPECT_TRUE(user.choose("BatchImageCut", "a10_11_9_jpg", "a11.jpg"));
        EXPECT_TRUE(user.choose("BatchImageDelete", "a10_11_9_jpg", "a9.jpg"));
        // The cut photo stays in its series until it is pasted. With a9 deleted, a10 and a11
        // remain; they share "a1" and leave 0 and 1, hence a10_1_jpg. Pasting into the series it
        // comes from isn't offered.
        EXPECT_FALSE(user.choose("BatchImagePaste", "a10_1_jpg"));
        EXPECT_TRUE(user.choose("BatchImagePaste", "b10_9_jpg"));
        // Takes c9 out into a series of its own and leaves c10 behind. The next line shows that a
        // series of one photo can't be divided further.
        EXPECT_TRUE(user.choose("BatchSeriesNew", "c10_9_jpg", "c9.jpg"));
        EXPECT_FALSE(user.choose("BatchSeriesNew", "c9_jpg", "c9.jpg"));
        EXPECT_TRUE(user.choose("BatchSeriesDelete", "c10_jpg"));
        // Deactivated, not deleted: the series is still in the list before the run, but it is
        // neither counted in "2 von 2" nor does it get a file.
        EXPECT_TRUE(user.choose("BatchSeriesDeactivate", "a10_jpg"));

        for (const char* const field : {"textFilter", "source", "target"})
            QTest::keyClick(&user.find<QLineEdit>(field), Qt::Key_Return);
        user.type("target", target);
        user.wait();
        // a11 has moved to the series of b. Its names have no common beginning, so they stand in
        // full: a11_b10_b9_jpg.
        EXPECT_EQ("a10_jpg a11_b10_b9_jpg c9_jpg", user.titles());
        user.click("start");
        user.wait();
        EXPECT_EQ("", user.titles());
        EXPECT_TRUE(user.find<QLabel>("info").text().startsWith("2 von 2 "));
        EXPECT_TRUE(user.find<QComboBox>("format").currentText().contains("*.tif)")) << "as before the run";
    });
    EXPECT_EQ("a11_b10_b9_jpg.tif c9_jpg.tif", results());
}

// Changes one filter after the other and takes it back before the next, so that each expected list
// comes from a single filter.
TEST_F(Batches, FiltersAndButtonsActOnTheList)
{
    QDir().mkpath(source + "/below");
    writeScene(source + "/a", 1, 2);
    writeScene(source + "/below/b", 2, 2);
    writePhoto(source + "/c.png", scenePhoto(3, 0));
    in("batch", [&](const BatchUser& user) {
        // Waits before it reads, as a changed filter may first have to bring in a new list.
        const auto titles = [&] { return user.wait(), user.titles(); };
        user.scan(source);
        ASSERT_EQ("a10_9_jpg b10_9_jpg c_png", titles());
        // Subfolders are included at first. This click leaves them out, and b, which lies in one,
        // disappears; the second click brings it back.
        user.click("recursive");
        EXPECT_EQ("a10_9_jpg c_png", titles());
        user.click("recursive");

        auto& types = user.find<QComboBox>("fileType");
        types.setCurrentIndex(types.findData(PngPhotos));
        EXPECT_EQ("c_png", titles());
        types.setCurrentIndex(types.findData(AllPhotos));

        // A capital B finds b10 and b9, so the filter doesn't distinguish upper and lower case.
        user.type("textFilter", "B");
        QTest::keyClick(&user.find<QLineEdit>("textFilter"), Qt::Key_Return);
        EXPECT_EQ("b10_9_jpg", titles());
        user.click("resetFilter");
        ASSERT_EQ("a10_9_jpg b10_9_jpg c_png", titles());

        // Drops series of a single photo, here c_png.
        user.click("removeSingles");
        EXPECT_EQ("a10_9_jpg b10_9_jpg", titles());
        // Unchecks first, so that "checkAll" then has unchecked boxes to change.
        for (const bool all : {false, true}) {
            user.click(all ? "checkAll" : "checkNone");
            for (const HDRBatchExposureWidget* const box : user.boxes())
                EXPECT_EQ(all, box->isChecked());
        }
    });
}

// Sends enter and leave events straight to the label, as no real mouse takes part, and follows the
// popup that they show and hide.
TEST_F(Batches, APhotoUnderTheMouseIsShownLargerAboveIt)
{
    writeScene(source + "/a", 1, 2);
    in("batch", [&](const BatchUser& user) {
        user.scan(source);
        ASSERT_EQ(1, user.boxes().size());
        QLabel* const photo = user.boxes().first()->findChild<QLabel*>("preview");
        for (const QLabel* const each : user.boxes().first()->findChildren<QLabel*>())
            EXPECT_GT(each->height(), 100); // two have much room
        const QLabel& popup = user.find<QLabel>("popup");
        QEnterEvent enter({}, {}, {});
        QCoreApplication::sendEvent(photo, &enter);
        EXPECT_TRUE(popup.isVisible());
        EXPECT_GT(popup.pixmap().width(), photo->width());
        // Both sides are in screen coordinates: the popup's lower edge has to lie above the top
        // left corner of the photo, or the popup would cover what the mouse points at.
        EXPECT_LT(popup.geometry().bottom(), photo->mapToGlobal(QPoint()).y());
        QEvent leave(QEvent::Leave);
        QCoreApplication::sendEvent(photo, &leave);
        EXPECT_FALSE(popup.isVisible());
    });
}

// Stops a run during its first series: that series is still finished, the others keep their
// grouping, check marks and previews, and a second start completes them.
TEST_F(Batches, EscapeEndsTheRunAfterItsSeriesAndTheOthersStay)
{
    writeScene(source + "/a", 1, 2);
    writeScene(source + "/b", 2, 3);
    writeScene(source + "/c", 3, 2);
    in("batch", [&](const BatchUser& user) {
        user.scan(source);
        // Changes the grouping first, so that a list read anew from the folder would give itself
        // away: it would show b10_11_9_jpg instead of b10_1_jpg.
        ASSERT_TRUE(user.choose("BatchImageDelete", "b10_11_9_jpg", "b9.jpg"));
        user.wait();
        // Looks the box up again on each call, so that it doesn't matter whether the window has
        // replaced it in the meantime.
        const auto preview = [&] {
            return user.boxes()["b10_1_jpg"]->findChild<QLabel*>("preview")->pixmap().toImage();
        };
        const QImage before = preview();
        QSemaphore hasBegun, mayGoOn;
        // Holds the calculation at its first operator until the test allows it to go on. Acquire
        // and release in turn leave the one permit in place: once it is given, each later operator
        // takes it, returns it and passes. Returning nullopt lets the operator run as usual. It
        // has to run outside the thread of the window, which would otherwise block itself here.
        observeOperators([&](const OperatorRun&) {
            hasBegun.release();
            mayGoOn.acquire();
            mayGoOn.release();
            return std::nullopt;
        });
        user.type("target", target);
        user.click("start");
        EXPECT_TRUE(QTest::qWaitFor([&] { return hasBegun.available() > 0; }, 120'000));
        QTest::keyClick(&user.window, Qt::Key_Escape);
        // Escape has been pressed while the first series was held, so the run knows of it before
        // that series can end. Without this permit it would stand still for good.
        mayGoOn.release();
        user.wait();
        observeOperators({});
        ASSERT_EQ("b10_1_jpg c10_9_jpg", user.titles());
        EXPECT_TRUE(user.boxes().first()->isChecked());
        // The stopped run has left no trace in the preview of a series it didn't reach.
        EXPECT_TRUE(before == preview());
        EXPECT_TRUE(user.find<QLabel>("info").text().startsWith("1 von 3 "));
        EXPECT_EQ("a10_9_jpg.tif", results());
        // With no run left to stop, the second press must not close the window, and the list has
        // to stay as it is.
        QTest::keyClick(&user.window, Qt::Key_Escape); // pressed twice
        EXPECT_TRUE(user.window.isVisible());
        ASSERT_EQ("b10_1_jpg c10_9_jpg", user.titles());
        // Does the remaining two. The file of b bears the title of the changed grouping,
        // b10_1_jpg.
        user.click("start");
        user.wait();
        EXPECT_EQ("", user.titles());
    });
    EXPECT_EQ("a10_9_jpg.tif b10_1_jpg.tif c10_9_jpg.tif", results());
}

// Ends the event loop with the batch window still open and expects the batch mode, a setting of
// the whole program, to be back at 0.
TEST_F(Batches, TheProgramMayEndWhileTheWindowIsOpen)
{
    // Both timers are set before the loop starts, so that the second one fires even if the click
    // is held up in an event loop of the window.
    QTimer::singleShot(0, [&] { program.click("batch"); });
    QTimer::singleShot(100, [] { QCoreApplication::exit(); }); // as a signal makes it
    QApplication::exec();
    EXPECT_EQ(0, MP_UI_GetBatchMode());
}

// Chooses the last entry of each list and then the former one again. The preview has to change
// with the first choice and be the same, pixel for pixel, after the second.
TEST_F(Batches, PreviewsFollowOperatorAndPreset)
{
    writeSlices(source, focusSlices(3, 480, 360));
    in("batch", [&](const BatchUser& user) {
        user.scan(source);
        ASSERT_EQ(1, user.boxes().size());
        const QLabel& preview = *user.boxes().first()->findChild<QLabel*>("preview");
        for (const char* const name : {"operator", "preset"}) {
            const QImage before = preview.pixmap().toImage();
            auto& list = user.find<QComboBox>(name);
            const int former = list.currentIndex();
            for (const int choice : {list.count() - 1, former}) {
                list.setCurrentIndex(choice);
                user.wait();
                // Compares two truth values: with 10 entries and former 2, choice 9 demands a
                // different picture and choice 2 the same one. The last entry therefore must not
                // be the one already chosen.
                EXPECT_EQ(choice == former, before == preview.pixmap().toImage()) << name << ' ' << choice;
            }
        }
    });
}

// Mixes good photos with three that give no series: one cut off, one dark, one that looks like an
// earlier result. The info names the first and the last, and the broken one alone counts as an
// error.
TEST_F(Batches, WhatCannotBeReadIsNamedUntilTheEnd)
{
    writeScene(source + "/a", 1, 2);
    // 100 bytes are too few for a readable photo, but the name still looks like one.
    QFile::resize(writePhoto(source + "/cut.jpg", scenePhoto(1, 2)), 100);
    writePhoto(source + "/dark.jpg", uniformPicture(320, 240, 200, 200, 200)); // left out on purpose
    writePhoto(source + "/a10_9_jpg.jpg", scenePhoto(1, 3, 300, 230));         // of an earlier run, cropped
    in("batch", [&](const BatchUser& user) {
        const auto info = [&] { return user.find<QLabel>("info").text(); };
        user.scan(source);
        // The dark photo is neither counted nor named: two are left out, not three.
        EXPECT_TRUE(info().endsWith("2 ausgelassen: a10_9_jpg.jpg, cut.jpg")) << qPrintable(info());
        EXPECT_EQ("a10_9_jpg", user.titles());
        user.type("target", target);
        user.click("start");
        user.wait();
        // The unreadable photo is reported once, by the run. The scan alone shows no error, and
        // the info still names the photo after the run.
        EXPECT_EQ(1, answers.errors);
        EXPECT_TRUE(info().startsWith("1 von 1 ") && info().endsWith(", cut.jpg")) << qPrintable(info());

        QFile::remove(source + "/cut.jpg");
        // The fields already hold these texts, so they report no change; the info still has to
        // lose cut.jpg.
        user.run(source, target); // what is left out on purpose is no error
        EXPECT_EQ(1, answers.errors);
        EXPECT_TRUE(info().startsWith("1 von 1 ") && info().endsWith(": a10_9_jpg.jpg")) << qPrintable(info());
    });
}

// A start pressed before the list is ready waits for it. If another source is entered meanwhile,
// the start is dropped with the old list, and nothing is saved.
TEST_F(Batches, AWaitingStartGoesWithItsList)
{
    writeScene(source + "/a", 1, 2);
    in("batch", [&](const BatchUser& user) {
        const auto& start = user.find<QPushButton>("start");
        // Without photos there is nothing to run, and the button has to come back instead of
        // waiting for a list with content.
        user.run(target, target); // no photos
        EXPECT_TRUE(start.isEnabled());

        user.type("source", source);
        user.click("start");
        EXPECT_EQ("starte...", start.text());
        // The slash makes the text a different one, though the folder is the same, and so sets off
        // a new scan. The series it finds stays in the list, as no run follows.
        user.scan(source + '/');
        EXPECT_TRUE(start.isEnabled());
        EXPECT_EQ("a10_9_jpg", user.titles());
    });
    EXPECT_EQ("", results());
}

// A key typed into a field drops a waiting start as well, or the run would begin with a half-typed
// target or filter.
TEST_F(Batches, AWaitingStartEndsWhenTheUserTypes)
{
    writeScene(source + "/a", 1, 2);
    QDir().mkpath(target + "/b"); // half of it is a folder, too
    in("batch", [&](const BatchUser& user) {
        for (const auto& [field, key] :
             {std::pair("target", Qt::Key_Backspace), std::pair("textFilter", Qt::Key_A)}) {
            // Empties the field first. In the second round it already holds the source, and
            // setting the same text again would start no scan for the start to wait for.
            user.type("source", {});
            user.type("source", source);
            user.type("target", target + "/b");
            user.click("start");
            // Backspace shortens the target by "b" to the folder above it, which exists. A start
            // still waiting could therefore write there.
            QTest::keyClick(&user.find<QLineEdit>(field), key);
            user.wait();
            // A run would have emptied the list. This also covers files written into "b", which
            // results() wouldn't show.
            EXPECT_EQ("a10_9_jpg", user.titles()) << field;
        }
    });
    EXPECT_EQ("b", results());
}

// Start and Cancel, while a preview of what a stopped run has left is calculated.
TEST_F(Batches, NoRunBeginsBehindTheQuestionWhetherToClose)
{
    writeScene(source + "/a", 1, 2);
    writeScene(source + "/b", 2, 2);
    writeScene(source + "/c", 3, 2);
    in("batch", [&](const BatchUser& user) {
        user.scan(source);
        bool isRunning = true;
        observeOperators([&](const OperatorRun&) {
            // The operators of the run come from another thread, those of the preview from the
            // thread of the window. A key may be pressed in the window's thread alone, so Escape
            // is queued for it; the pause gives it time to arrive before the series ends.
            if (QThread::currentThread() != user.window.thread()) {
                QMetaObject::invokeMethod(&user.window, [&] { QTest::keyClick(&user.window, Qt::Key_Escape); });
                QThread::msleep(100);
            } else if (std::exchange(isRunning, false)) {
                answers.button.clear(); // the user reads
                user.click("start");
                user.window.reject();
                // Leaves the question open for a second, time enough for a wrongly accepted start
                // to begin, and then has it answered with "Nein".
                QTimer::singleShot(1000, &answers, [&] { answers.button = "Nein"; });
            }
            return std::nullopt;
        });
        user.type("target", target);
        user.click("start");
        EXPECT_TRUE(QTest::qWaitFor([&] { return answers.button == "Nein" && !isRunning; }, 120'000));
        user.wait();
        observeOperators({});
        EXPECT_TRUE(answers.questions.join(' ').contains("Soll das Fenster trotzdem geschlossen"));
        EXPECT_EQ("b10_9_jpg c10_9_jpg", user.titles());
        answers.button = "Ja"; // the window may go
    });
    EXPECT_EQ("a10_9_jpg.tif", results());
}

// Switching to "resort", which moves the photos into the target, drops a start that was pressed
// before. Moving begins with a new press, after the warning.
TEST_F(Batches, NoPhotoMovesByAStartFromBeforeTheWarning)
{
    writeScene(source + "/a", 1, 2);
    in("batch", [&](const BatchUser& user) {
        user.type("source", source);
        user.type("target", target);
        user.click("start");
        user.click("resort");
        user.wait();
        EXPECT_EQ(1, answers.questions.size());
        ASSERT_EQ("", results()); // without series, a start would ask for a folder
        user.click("start");
        user.wait();
    });
    // The photos are now in a folder named after their series, and the source folder is empty.
    EXPECT_EQ("a10_9_jpg", results());
    EXPECT_TRUE(QDir(source).isEmpty());
}

// Raises the program's calculating flag by hand, as if another calculation were running, and
// expects scan and preview to be put off but not lost.
TEST_F(Batches, ScanAndPreviewsWaitForTheEndOfACalculation)
{
    writeScene(source + "/a", 1, 2);
    in("batch", [&](const BatchUser& user) {
        user.type("source", source);
        {
            const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating, 1);
            QTest::qWait(800); // longer than the pause after typing
            EXPECT_EQ("", user.titles());
        }
        // Stands behind the block, as the flag is lowered at its end. Inside, the scan would go on
        // waiting and this would run into its timeout.
        user.wait();
        EXPECT_EQ("a10_9_jpg", user.titles());
        {
            const ScopedSetting calculating(MP_UI_GetCalculating, MP_UI_SetCalculating, 1);
            auto& operators = user.find<QComboBox>("operator");
            operators.setCurrentIndex(operators.count() - 1);
            QTest::qWait(300); // longer than a preview takes
            // The put-off preview counts as work, so wait() below doesn't return before it is
            // done.
            EXPECT_TRUE(user.window.isBusy());
        }
        user.wait();
    });
}

// Takes a write lease on a photo, which the system breaks as soon as anybody else opens the file.
// If the lease is still whole after the preset has changed, the preview was made from what is in
// memory.
TEST_F(Batches, ReadNoPhotoToShowAnotherPreset) // its drive may have gone
{
    program.load(writeScene(source + "/a", 1, 2));
    in("batch", [&](const BatchUser& user) {
        user.scan(source);
        // The system announces a broken lease by SIGIO, which ends a program by default. Ignored,
        // it leaves the judgement to the check below.
        std::signal(SIGIO, SIG_IGN);
        const int photo = open(QFile::encodeName(source + "/a9.jpg"), O_RDONLY);
        if (fcntl(photo, F_SETLEASE, F_WRLCK) != 0) // or else whoever opens it waits
            GTEST_SKIP() << "This drive lends no files";
        user.find<QComboBox>("preset").setCurrentIndex(1);
        user.wait();
        // While a lease is being broken, F_GETLEASE reports the kind it is to become, and after
        // that none, so F_WRLCK means that nobody has tried to open the photo.
        EXPECT_EQ(F_WRLCK, fcntl(photo, F_GETLEASE));
        close(photo);
    });
}

// Records the state of the document as text, opens and closes the batch window once without and
// once with a run, and expects the same text and the same picture each time.
TEST_F(Batches, LeaveTheDocumentAsItWas)
{
    HDRMainWindow& window = program.window;
    writeScene(source + "/a", 1, 2);
    program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
    window.findChild<QPushButton*>("allOptimizersOn")->click();
    program.waitUntilIdle();
    window.m_pOperators->applyPreset(9);
    window.setPreviewMode(false);
    const ScopedSetting depthView(MP_UI_GetShowHeatmap, MP_UI_SetShowHeatmap, 1);
    window.m_pCalculation->recalculate();
    const ScopedSetting panorama(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, 1);

    // Has the docks write themselves into a project file and adds its keys, the settings of the
    // program and some further values, one to a line, so that a failure shows which value has
    // changed.
    const auto state = [&] {
        const QString project = home.path() + "/state.lumetraProject";
        QSettings keys(project, QSettings::IniFormat);
        // The list names its type, as the two docks are of different classes and the compiler
        // couldn't find a common one by itself.
        for (IProject* const dock : std::initializer_list<IProject*>{window.m_pOperators, window.m_pPostProcessing})
            dock->saveToProject(&keys, home.path() + '/');
        QStringList lines;
        for (const QString& key : keys.allKeys())
            lines << key + '=' + keys.value(key).toString();
// The included list expands to one line "name=value" for each of its entries, so a setting added
// there is compared without a change here. The limits that SETTING_IN carries are dropped.
#define SETTING(type, name, initial) lines << #name "=" + QString::number(MP_UI_Get##name());
#define SETTING_IN(type, name, initial, low, high) SETTING(type, name, initial)
#include "core/settings.def"
        const LuminanceWeights weights = luminanceWeights();
        lines << QString::asprintf("%d %g %g %d %d %d", MP_getRandomSeed(), weights.red, weights.blue,
                                   getProgramState()->m_bPreviewMode, finishingSettings().optimizes(),
                                   program.isModified());
        return lines.join('\n').toStdString();
    };
    // The modified flag is part of the state. It has to be clear beforehand, or a batch that marks
    // the document as changed would go unnoticed.
    window.m_pDocuments->setModified(false);
    const std::string before = state();
    const Picture picture = program.shown();

    for (const bool runs : {false, true}) {
        in("batch", [&](const BatchUser& user) {
            user.find<QComboBox>("operator").setCurrentIndex(0);
            user.scan(source);
            user.click("prepare");
            const auto* const options = user.window.findChild<HDRRAWDevelopmentWindow*>();
            EXPECT_TRUE(options->isVisible() && !options->isModal());
            if (runs) {
                QSemaphore hasTried;
                // Holds the operators until the test has tried to close the window. The permit is
                // given back each time, so one release lets all of them pass.
                observeOperators(
                    [&](const OperatorRun&) { return hasTried.acquire(), hasTried.release(), std::nullopt; });
                user.type("target", target);
                user.click("start");
                // Closing during a run must leave the window open. The run is still held here, so
                // it can't have ended before the check.
                user.window.reject();
                EXPECT_TRUE(user.window.isVisible());
                hasTried.release();
                user.wait();
                observeOperators({});
            }
            // With nothing running, Escape closes the window, and the options opened by "prepare"
            // have to go with it.
            QTest::keyClick(&user.window, Qt::Key_Escape);
            EXPECT_FALSE(user.window.isVisible()) << runs;
            EXPECT_FALSE(options->isVisible()) << runs;
        });
        EXPECT_EQ(before, state());
        EXPECT_EQ(0, largestDifference(picture, program.shown()));
    }
    EXPECT_EQ("a10_9_jpg.tif", results());
}

// Loading a folder instead of photos opens the window for browsing. The list can be reached by
// keyboard, and a double click on a photo closes the window and makes its series the document.
TEST_F(Batches, AFolderOpensTheBrowserAndItsSeriesBecomesTheDocument)
{
    writeScene(source + "/a", 1, 3);
    writeScene(source + "/b", 2, 2);
    workIn<HDRBatchWindow>([&] { program.load({source}); },
                           [&](HDRBatchWindow& window) {
                               const BatchUser user{window};
                               user.wait();
                               // The series is there, or choose would throw; this mode doesn't
                               // offer to delete it.
                               EXPECT_FALSE(user.choose("BatchSeriesDelete", "b10_9_jpg"));
                               user.find<QPushButton>("resetFilter").setFocus();
                               QTest::keyClick(window.focusWidget(), Qt::Key_Tab); // to the list
                               for (const char* const next : {"a10_11_9_jpg", "b10_9_jpg"}) {
                                   QTest::keyClick(window.focusWidget(), Qt::Key_Tab);
                                   EXPECT_EQ(user.boxes()[next], window.focusWidget()) << next;
                               }
                               QTest::mouseDClick(user.boxes()["a10_11_9_jpg"]->findChild<QLabel*>("preview"),
                                                  Qt::LeftButton);
                               EXPECT_TRUE(QTest::qWaitFor([&] { return !window.isVisible(); }, 60'000));
                           });
    ASSERT_TRUE(g_pExposureSeries);
    // The name is built from all three photos, so the whole series has been taken over and not
    // just the photo that was clicked.
    EXPECT_EQ("a10_11_9", g_pExposureSeries->buildResultFileName(80));
    EXPECT_TRUE(program.isModified());
}

} // namespace
