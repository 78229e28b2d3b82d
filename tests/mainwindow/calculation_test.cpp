/*
 * Checks when the main window recalculates the stack and the finishing chain, and which pictures
 * it shows, keeps and saves when memory runs out or a preset or document goes. The tests load
 * small focus series into a real window and count passes in the timing log or watch the operators.
 * Through observeOperators they can also make a step fail, by returning MP_OUTOFMEMORY in its
 * place. Observer and memory budget hold for the whole program, so a test has to reset them before
 * it goes on normally.
 */
#include "core/dispatcher.h"
#include "core/machine_room.h"
#include "core/settings.h"
#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "mainwindow/output/result_saving.h"
#include "mainwindow/painter_session.h"
#include "model/files/image_decoding.h"
#include "model/files/image_writer.h"
#include "model/series/exposure_series.h"
#include "postprocessing/assistants/colour_space_group.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/active_stack.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "postprocessing/stacking/fusion_dock.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "support/window_check.h"
#include "ui/kit/thumbnail_label.h"
#include "ui/program_state.h"
#include "ui/user_paths.h"
#include "views/crop/crop_window.h"
#include "views/preview/image_preview.h"

#include <FreeImage.h>
#include <gtest/gtest.h>
#include <QComboBox>
#include <QDir>
#include <QFileDialog>
#include <QLineEdit>
#include <QTest>

namespace {

// Writes a preset of two steps into the user's folder. The tests call it after creating their
// TemporaryHome and before opening the window, so that its tile is there from the start. A failed
// ASSERT in here leaves just this function, not the test.
void writeUserPreset()
{
    CPostProcessing chain;
    chain.setFilePath(userDataPath() + "lumetrapp_vu_000000.ini");
    chain.setDisplayName("Eigenes");
    chain.setCategory("user");
    for (const char* const kernel : {"MP_calcPixelNegative", "MP_calcPixel3ddepthfog"})
        chain.m_vOperators.push_back(OperatorCatalogue::instance().defaultEntry(kernel));
    QDir().mkpath(userDataPath());
    ASSERT_TRUE(chain.writePreset(true));
}

// The first tile of that kind, the user's or a supplied one. One has to exist, as nothing else
// ends the search.
HDRPresetGroupBox* tileOf(const OpenWindow& program, bool user)
{
    int i = 0;
    while (program.window.m_pPresets->getPreset(i)->m_bUserPreset != user)
        ++i;
    return program.window.m_pPresets->getPreset(i);
}

// Goes to the picture in the tile with a real mouse click, so that the selection takes the same
// way as a user's.
void click(HDRPresetGroupBox* tile)
{
    QTest::mouseClick(tile->findChild<HDRExposureLabel*>(), Qt::LeftButton);
}

} // namespace

// The passes of series and chain that each action costs.
TEST(Calculation, RunsOnlyWhatIsOld)
{
    const TemporaryHome home;
    writeUserPreset();
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
    HDRMainWindow& window = program.window;
    const auto save = [&] {
        EXPECT_TRUE(window.m_pResultSaving->savePicture(home.path() + "/a.jpg", pictureFormats()[1]));
    };
    // Changes the chain as an edit in the dock does: first the mark, then the signal that makes
    // the window look at it.
    const auto edit = [&] {
        CPostProcessing& chain = *window.m_pPresets->getSelectedPreset()->m_pPostProcessing;
        chain.m_bDirty = true;
        emit window.m_pPostProcessing->updateCurrentPostProcessing();
    };
    // Each action starts from what the one before has left, so the order of the rows belongs to
    // the test. "save", for example, costs one pass of the series and two of the chain; "save
    // again" right after it costs none, as the picture is still there.
    const struct
    {
        const char* name;
        std::function<void()> act;
        int stacks, chains;
        bool modifies = false;
    } actions[] = {
        {"stacking stage", [&] { program.click("showStack"); }, 0, 0},
        {"and back", [&] { program.click("showFinish"); }, 0, 0},
        {"save", save, 1, 2},
        {"save again", save, 0, 0},
        {"other preset", [&] { click(tileOf(program, true)); }, 0, 1, true},
        {"same preset", [&] { click(tileOf(program, true)); }, 0, 0},
        {"edit", edit, 0, 1, true},
        {"other luminance",
         [&] {
             window.m_pPostProcessing->group<ColourSpaceGroup>().findChild<QComboBox*>()->setCurrentIndex(0);
             program.waitUntilIdle();
         },
         1, 1, true},
        {"edit of an entry that is off", [&] { emit window.findChild<ActiveStack*>()->edited(false); }, 0, 0, true},
        {"full size", [&] { window.setPreviewMode(false); }, 2, 1},
        {"save what is there", save, 0, 0},
        {"real time off in full size", [&] { program.click("realTime"); }, 0, 0},
        {"edit for the file", edit, 0, 0, true},
        {"save with it", save, 1, 1},
        {"real time on in full size", [&] { program.click("realTime"); }, 2, 1, true},
        {"preview size", [&] { window.setPreviewMode(true); }, 1, 1},
        {"real time off", [&] { program.click("realTime"); }, 0, 0},
        {"edit for later", edit, 0, 0, true},
        {"refresh", [&] { program.click("refresh"); }, 1, 1, true},
        {"edit for the next stage", edit, 0, 0, true},
        {"which is finished", [&] { program.click("showFinish"); }, 1, 1},
        {"real time on", [&] { program.click("realTime"); }, 0, 0},
        {"other operator", [&] { window.m_pOperators->applyPreset(0), window.m_pOperators->applyPreset(5); }, 1, 0,
         true},
        {"its stack finished", [&] { program.click("showFinish"); }, 0, 1},
    };
    for (const auto& [name, act, stacks, chains, modifies] : actions) {
        // Cleared before each action, so that the flag tells about this one alone.
        window.m_pDocuments->setModified(false);
        // With the timing log on, each pass leaves its text on the standard output, and the passes
        // are counted by these texts. If their wording changes, the counts here fall to 0.
        const ScopedSetting steps(MP_UI_GetTimingLog, MP_UI_SetTimingLog, 1);
        testing::internal::CaptureStdout();
        act();
        const QString log = QString::fromStdString(testing::internal::GetCapturedStdout());
        EXPECT_EQ(stacks, log.count("HDR calculation time")) << name;
        EXPECT_EQ(chains, log.count("BEGIN\n")) << name;
        EXPECT_EQ(modifies, program.isModified()) << name;
    }
}

// Closes the window and sends it a photo in the middle of a calculation. Neither may act at once,
// but the photo has to become the document afterwards.
TEST(Calculation, WhatComesMeanwhileWaits)
{
    const TemporaryHome home;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    OpenWindow program;
    Answers answers("Nein");
    QTimer outside;
    int arrivals = 0;
    outside.callOnTimeout([&] {
        // Acts once, at the first tick during a calculation. Outside of one the left side is
        // already true and arrivals isn't counted; inside, the first tick finds 0 and goes on,
        // later ones find 1 or more and return.
        if (!MP_UI_GetCalculating() || arrivals++)
            return;
        program.window.close();
        EXPECT_TRUE(program.window.isVisible());
        program.window.receiveMessage(photos[0]);
        // A series of one photo would mean that the message had replaced the document under the
        // running calculation.
        EXPECT_FALSE(g_pExposureSeries && g_pExposureSeries->m_Exposures.size() == 1);
    });
    outside.start(1);
    program.load(photos);
    program.waitUntilIdle();
    // Without this, the test would pass even if no tick had met a calculation.
    ASSERT_GT(arrivals, 0);
    ASSERT_TRUE(g_pExposureSeries);
    EXPECT_EQ(1u, g_pExposureSeries->m_Exposures.size());
    EXPECT_EQ(1, answers.questions.size()); // the first document was not saved
}

// If the full size doesn't fit into memory, one error appears, and both the mode and the picture
// go back to the preview.
TEST(Calculation, WithoutMemoryForTheFullSizeThePreviewStays)
{
    const TemporaryHome home;
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
    const Picture before = program.shown();
    Answers answers("OK");
    setMemoryBudget(8000, 100); // the program needs that for itself
    program.window.setPreviewMode(false);
    // Lifts the limit again; the same switch then succeeds, so the failure has left nothing behind
    // that blocks it.
    setMemoryBudget(0, 0);
    EXPECT_EQ(1, answers.errors);
    EXPECT_TRUE(getProgramState()->m_bPreviewMode);
    EXPECT_EQ(0, largestDifference(before, program.shown()));
    program.window.setPreviewMode(false);
    EXPECT_GT(program.shown().width, before.width);
}

// The preview's picture takes its place anyway.
TEST(Calculation, ThePictureForTheFileIsTheOneThatTheChainMade)
{
    const TemporaryHome home;
    writeUserPreset();
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
    click(tileOf(program, true));
    const Picture before = program.shown();
    const uint16_t* made = nullptr;
    // Notes where the finished picture lies whenever an operator runs while that picture has the
    // full width of the series. At preview width it is passed over.
    observeOperators([&](const OperatorRun&) {
        const PictureView finished = program.window.m_pCalculation->finished().view();
        if (finished.width == g_pExposureSeries->m_iWidth)
            made = finished.pixels;
        return std::nullopt;
    });
    const PictureView saved = program.window.m_pResultSaving->finishedPicture();
    observeOperators({});
    EXPECT_TRUE(made);
    EXPECT_EQ(made, saved.pixels);
    // Saving must not show: the screen still has the preview of before.
    EXPECT_EQ(0, largestDifference(before, program.shown()));
}

// Where photos fill the memory, a second picture of their size would have the system end the program.
TEST(Calculation, ThePictureOfAFileGivesWayToTheSameOneOnTheScreen)
{
    const TemporaryHome home;
    writeUserPreset();
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
    click(tileOf(program, true));
    const auto isKept = [&] {
        return program.window.m_pCalculation->freshness().copyOf(Stage::Finishing).pixels != nullptr;
    };
    // Copies the pixels, as the view just points to memory that is given up below.
    const Picture saved = toPicture(program.window.m_pResultSaving->finishedPicture());
    EXPECT_TRUE(isKept());
    bool isKeptMeanwhile = false;
    observeOperators([&](const OperatorRun&) {
        // Collects over all operators, so that a copy still there during a single one is enough to
        // fail.
        isKeptMeanwhile |= isKept();
        return std::nullopt;
    });
    program.window.setPreviewMode(false);
    observeOperators({});
    EXPECT_FALSE(isKeptMeanwhile);
    // The picture now on the screen serves for the file and has the same pixels as the one given
    // up.
    EXPECT_EQ(toPicture(program.window.m_pResultSaving->finishedPicture()).pixels, saved.pixels);
}

TEST(Freshness, ACopyIsKeptOnlyWhereThereIsRoom)
{
    Freshness freshness;
    // A million pixels of three channels with two bytes each.
    Picture picture = uniformPicture(1000, 1000, 1, 2, 3); // 6 megabytes
    setMemoryBudget(8000, 117);                            // the program needs 114 for itself
    // 114 and 6 make 120 megabytes: 117 is too little, 122 is enough.
    EXPECT_FALSE(freshness.keepCopy(Stage::Stacking, viewOf(picture)));
    setMemoryBudget(8000, 122);
    EXPECT_TRUE(freshness.keepCopy(Stage::Stacking, viewOf(picture)));
    setMemoryBudget(0, 0);
}

// A change whose calculation fails leaves the old picture and one error. The change itself isn't
// forgotten: a refresh carries it out once there is memory.
TEST(Calculation, AChangeThatFoundNoMemoryIsMadeByARefresh)
{
    const TemporaryHome home;
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 240, 220)));
    program.click("showStack");
    const std::pair<const char*, std::function<void()>> changes[] = {
        {"other method", [&] { program.window.m_pOperators->applyPreset(9); }},
        {"turned photos", [&] { emit program.window.m_pPreview->mirrorClicked(); }}};
    // The second change starts from the result of the first, so the picture to compare with is
    // taken anew each time.
    for (const auto& [name, change] : changes) {
        const Picture before = program.shown();
        Answers answers("OK");
        // Lets every operator fail while the change is made. It is removed before the refresh,
        // which then finds the new setting but the old picture.
        observeOperators([](const OperatorRun&) { return MP_OUTOFMEMORY; });
        change();
        observeOperators({});
        EXPECT_EQ(1, answers.errors) << name;
        EXPECT_EQ(0, largestDifference(before, program.shown())) << name;
        program.click("refresh");
        EXPECT_NE(0, largestDifference(before, program.shown())) << name;
    }
}

// Of the look, of the stack, and of the depth that the look reads. The memory may be there again the next time.
TEST(Calculation, APictureThatLacksAStepIsNeitherSavedNorKept)
{
    const TemporaryHome home;
    writeUserPreset();
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
    click(tileOf(program, true));
    const QString path = home.path() + "/a.tiff";
    const auto save = [&] { return program.window.m_pResultSaving->savePicture(path, pictureFormats()[2]); };
    ASSERT_TRUE(save());
    const Picture whole = readPicture(path);

    Answers answers("OK");
    for (const bool previews : {true, false})
        for (const QString step : {"MP_calcPixelNegative", "MP_calcPixelSharpen", "MP_calcPixel3duv"}) {
            SCOPED_TRACE(step.toStdString() + (previews ? " in preview size" : " in full size"));
            // Removes the file of the case before, or its existence would say nothing about this
            // save.
            QFile::remove(path);
            program.window.setPreviewMode(true);
            answers.errors = 0;
            answers.questions.clear();
            observeOperators([&](const OperatorRun& run) {
                // Just the named step fails; nullopt lets the others run as usual.
                return run.name == step ? std::optional(MP_OUTOFMEMORY) : std::nullopt;
            });
            program.window.setPreviewMode(previews);
            program.window.noteDocumentModified(); // no copy is left
            // In full size the switch has already failed, so the screen lacks a step and a refresh
            // is offered. In preview size nothing was calculated anew, and the picture shown is
            // still whole.
            EXPECT_EQ(!previews, program.action("refresh")->isEnabled());
            EXPECT_FALSE(save());
            // Saving reports one error. In full size the switch before it has already reported
            // another, which makes two.
            EXPECT_EQ(previews ? 1 : 2, answers.errors);
            EXPECT_EQ(1, answers.questions.filter("nicht gespeichert").size());
            EXPECT_FALSE(QFile::exists(path));

            observeOperators({});
            // Succeeds without any further action, so the incomplete picture was not kept as a
            // valid one.
            EXPECT_TRUE(save());
            EXPECT_EQ(0, largestDifference(whole, readPicture(path)));
            program.click("refresh");
            EXPECT_FALSE(program.action("refresh")->isEnabled());
            // In full size the screen has to match the saved file exactly; the preview has another
            // size and isn't compared.
            EXPECT_TRUE(previews || largestDifference(whole, program.shown()) == 0);
        }
}

// After its preset is deleted, the look has to go from the screen, and a picture saved afterwards
// still has to come out in full size.
TEST(Calculation, TheLookOfADeletedPresetIsNotSaved)
{
    const TemporaryHome home;
    writeUserPreset();
    OpenWindow program;
    program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
    const Picture neutral = program.shown();
    HDRPresetGroupBox* const own = tileOf(program, true);
    program.window.m_pPresets->findChild<QLineEdit*>()->setText("Eigenes");
    click(own);
    // Sends the signal of the tile directly. The tile may be gone afterwards, so the pointer isn't
    // used again.
    emit own->deletePresetClicked(own);
    EXPECT_EQ(0, largestDifference(neutral, program.shown()));
    const QString saved = home.path() + "/a.tiff";
    ASSERT_TRUE(program.window.m_pResultSaving->savePicture(saved, pictureFormats()[2]));
    EXPECT_EQ(g_pExposureSeries->m_iWidth, readPicture(saved).width);
}

// Follows the format that the file dialog offers first through three saves: 0 before the first, 2
// after "a.tif", 1 after "a.jpg". Filter 2 is picked each time, so what is remembered and written
// goes by the ending of the name.
TEST(ResultSaving, StartsBesideThePhotosAndFollowsFilterAndName)
{
    const TemporaryHome home;
    const TranslatedProgram german("de_DE");
    OpenWindow program;
    QDir folder;
    const auto filter = [](size_t format) { return pictureFormats()[format].shownFilter(); };
    for (const auto& [series, name, bits, lastFormat] :
         {std::tuple("first", "a.tif", 48u, 0u), {"first", "a.jpg", 24u, 2u}, {"second", "b.jpg", 24u, 1u}}) {
        // The second row belongs to the same folder and keeps the document; a new one is loaded
        // just when the folder changes.
        if (folder.dirName() != series) {
            folder.setPath(home.path() + '/' + series);
            folder.mkpath(".");
            // An unsaved document would bring up a question before the next one is loaded.
            program.window.m_pDocuments->setModified(false);
            program.load(writeSlices(folder.path(), focusSlices(3, 240, 220)));
        }
        // Name and format are captured by new variables, as not every compiler lets a lambda
        // capture structured bindings directly.
        const auto choose = [&, name = name, lastFormat = lastFormat] {
            auto* const dialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
            ASSERT_TRUE(dialog);
            EXPECT_EQ(filter(lastFormat), dialog->selectedNameFilter());
            dialog->selectNameFilter(filter(2));
            dialog->findChild<QLineEdit*>("fileNameEdit")->setText(name);
            // QFileDialog declares accept as protected, while it is public in QDialog.
            static_cast<QDialog*>(dialog)->accept();
        };
        workIn<CCropWindow>([&] { program.click("saveResult"); },
                            [&](CCropWindow& crop) {
                                // The crop window comes before the file dialog. The timer fires in
                                // the event loop once this callback has returned, when the file
                                // dialog is the active one and can be filled in.
                                crop.accept();
                                QTimer::singleShot(0, &program.window, choose);
                            });
        // 48 bits are three channels of 16, as in the TIFF; 24 are three of 8, as in the JPEG.
        EXPECT_EQ(bits, loadImageHeader(folder.filePath(name)).bits) << name;
    }
}

// What is shown may go at any time.
TEST(Calculation, NothingIsLeftOfWhatWasDeleted)
{
    const TemporaryHome home;
    writeUserPreset();
    OpenWindow program;
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));
    program.load(photos);
    const auto clickAll = [&] {
        // "realTime" stands here twice, so that the switch ends where it began and the next round
        // starts alike.
        for (const char* const name : {"showStack", "refresh", "showFinish", "realTime", "realTime", "frameColor"})
            program.click(name);
        emit program.window.m_pPostProcessing->updateCurrentPostProcessing();
        for (const bool source : {true, false})
            emit program.window.m_pPreview->OnSwapImage(source);
        QApplication::processEvents();
    };
    HDRPresetGroupBox* const own = tileOf(program, true);
    click(own);
    Answers answers("Ja");
    emit own->deletePresetClicked(own);
    // Objects marked by deleteLater are destroyed now. Ordinary event processing may leave them
    // alive, and a stale pointer would then go unnoticed in clickAll.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    clickAll();
    EXPECT_FALSE(program.window.m_pPresets->getSelectedPreset()->m_bUserPreset);

    program.window.m_pDocuments->resetDocument();
    EXPECT_EQ(Stage::Start, program.window.stage());
    clickAll();
    // Without a document there is nothing that these actions could have changed.
    EXPECT_FALSE(program.isModified());
    // Loading the same photos again shows that the window works on after the reset and reaches the
    // finishing stage.
    program.load(photos);
    EXPECT_EQ(Stage::Finishing, program.window.stage());
}
