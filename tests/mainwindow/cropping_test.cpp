/*
 * Tests the crop window in its two uses, cutting the loaded photos themselves and choosing
 * section, helplines and text for the saved picture, and what cutting or turning the photos does
 * to shapes and lights set by position. SetUp loads three slices of 480 x 360, inWindowOf opens
 * the window through an action and hands it to the test's own code, and a timer answers the file
 * dialogs. The tests then compare shown, saved or stored pixels with sections cut by partOf, or
 * look at what the document keeps. Cutting the series changes the photos behind g_pExposureSeries,
 * while a choice for the file leaves them whole.
 */
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "mainwindow/output/result_saving.h"
#include "mainwindow/painter_session.h"
#include "model/series/import_options.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/dock/active_stack.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"
#include "views/crop/crop_label.h"
#include "views/crop/crop_window.h"
#include "views/preview/image_preview.h"

#include <numeric>
#include <QFileDialog>
#include <QLineEdit>
#include <QPushButton>
#include <QScopedValueRollback>

namespace {

class Cropping : public testing::Test
{
protected:
    // Declared before the window, so it is built first and destroyed last: the program starts and
    // ends while the folder exists.
    const TemporaryHome home;
    OpenWindow program;
    Answers answers{"Nein"};
    QString file; // for the picture; while it is empty, the file dialog is cancelled
    QTimer fileDialogs;

    void SetUp() override
    {
        // A modal dialog blocks the call that opened it, so the test cannot answer it on its next
        // line. The timer also ticks in the dialog's own event loop, and it leaves other modal
        // windows alone.
        fileDialogs.callOnTimeout([&] {
            auto* const dialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
            if (dialog && !file.isEmpty())
                dialog->findChild<QLineEdit*>("fileNameEdit")->setText(file);
            // QFileDialog makes done() protected, so the call goes through QDialog, where it is
            // public. With a name the result is 1, accepted, and without one it is 0, rejected.
            if (dialog)
                static_cast<QDialog*>(dialog)->done(!file.isEmpty());
        });
        fileDialogs.start(5);
        EXPECT_FALSE(program.action("cropSeries")->isEnabled());
        // Both options are off for this import alone and get their old values back when SetUp
        // ends. Aligning or trimming could shift or shrink the slices, and the tests count on 480
        // x 360 and on fixed pixel positions.
        const QScopedValueRollback whole(importOptions().align, false);
        const QScopedValueRollback uncut(importOptions().autoCrop, false);
        program.load(writeSlices(home.path(), focusSlices(3, 480, 360)));
    }

    // The window and its label are handed to work while the window is open, so work should copy
    // what is needed later instead of keeping references.
    template <typename Work> void inWindowOf(const char* action, const Work& work)
    {
        workIn<CCropWindow>([&] { program.click(action); },
                            [&](CCropWindow& window) { work(window, *window.findChild<CCropLabel*>()); });
    }
};

// Copies the section row by row, with three values for each pixel. For the part (120, 0, 360, 360)
// of a picture 480 wide, row 10 begins at value (10 * 480 + 120) * 3 = 14760 and gives 360 * 3 =
// 1080 values. The part must lie inside the picture, as nothing is clipped.
Picture partOf(const Picture& picture, QRect part)
{
    Picture cut{part.width(), part.height(), {}};
    for (int y = part.top(); y <= part.bottom(); ++y) {
        const auto row = picture.pixels.begin() + (y * picture.width + part.left()) * 3;
        cut.pixels.insert(cut.pixels.end(), row, row + part.width() * 3);
    }
    return cut;
}

} // namespace

TEST_F(Cropping, TheSeriesKeepsItsWeightsAndIsStackedEvenWithoutRealTime)
{
    CExposure& first = *g_pExposureSeries->m_Exposures[0];
    // Fills rows 300 to 359 over the whole width, so that the stack takes on the blurred pixels
    // there. Had the weights been lost in the crop, the new stack would differ in these rows.
    std::fill_n(first.m_pManualWeightMap.edit() + 300 * 480, 60 * 480, 32767); // where it is blurred
    // A single mark in column 200 of row 10. Once 120 columns are cut off at the left it has to be
    // found in column 80, with rows now 360 long.
    first.m_pManualWeightMap.edit()[10 * 480 + 200] = 7;
    program.click("showStack");
    program.window.setPreviewMode(false);
    // Both are taken before the crop, which replaces the pixels they are compared with later.
    const Picture photo = toPicture(first.full()), stack = program.shown();
    program.click("showFinish");
    program.click("realTime");

    inWindowOf("cropSeries", [&](CCropWindow& window, CCropLabel& view) {
        EXPECT_EQ(program.window.stage(), Stage::Stacking);
        EXPECT_FALSE(shownButton(window, "acceptCrop")->isEnabled());
        shownButton(window, "CropAspect_1_1")->click();
        const qint64 rendered = view.pixmap().cacheKey();
        // Merely pointing at the edge of the frame must not render the picture again; the cache
        // key of a pixmap changes with its contents.
        QTest::mouseMove(&view, view.frame().position(FrameLeft));
        EXPECT_EQ(view.pixmap().cacheKey(), rendered);
        // Dragging from the centre to the corner pushes the square as far right as it goes. It is
        // as high as the picture, so it ends at x = 480 - 360 = 120 and y = 0, which is the
        // section expected below.
        dragMouse(&view, view.rect().center(), view.rect().bottomRight());
        EXPECT_NE(view.pixmap().cacheKey(), rendered);
        shownButton(window, "acceptCrop")->click();
    });
    const QRect kept(120, 0, 360, 360);
    EXPECT_EQ(largestDifference(toPicture(first.full()), partOf(photo, kept)), 0);
    EXPECT_EQ(first.m_pManualWeightMap.get()[10 * 360 + 80], 7);
    ASSERT_EQ(QSize(program.shown().width, program.shown().height), kept.size());
    // Given in the cropped picture: rows 320 to 349 lie inside the weighted ones, and columns 100
    // to 259 were columns 220 to 379 before, hence the shift by 120 for the old stack.
    const QRect painted(100, 320, 160, 30);
    EXPECT_LT(largestDifference(partOf(program.shown(), painted), partOf(stack, painted.translated(120, 0))), 1500);
    EXPECT_FALSE(program.action("refresh")->isEnabled());

    // A cut of the series is done once it is accepted, so the next window starts with a free ratio
    // and no frame.
    inWindowOf("cropSeries", [](CCropWindow& window, CCropLabel& view) {
        EXPECT_TRUE(shownButton(window, "CropAspect_free")->isChecked());
        EXPECT_FALSE(view.frame().isActive());
    });
}

// What is saved next is the picture that is shown.
TEST_F(Cropping, TheSeriesLeadsBackToTheFinishedPicture)
{
    program.window.findChild<ActiveStack*>()->addOperator("MP_calcPixelNegative");
    program.waitUntilIdle();
    program.window.m_pDocuments->setModified(false);
    // The cancelled round has to come first, as the accepted one makes the photos square for good.
    // It also shows that opening and leaving the window does not mark the document as modified.
    for (const bool isCancelled : {true, false}) {
        inWindowOf("cropSeries", [=](CCropWindow& window, CCropLabel&) {
            shownButton(window, "CropAspect_1_1")->click();
            if (!isCancelled)
                shownButton(window, "acceptCrop")->click();
        });
        // The only operator added turns v into 65535 - v, so inverting the current stack gives the
        // expected finished picture. The comparison fails if the program still shows the bare
        // stack or a picture from before the cut.
        Picture negative = toPicture(g_pExposureSeries->current());
        EXPECT_EQ(negative.width == negative.height, !isCancelled);
        for (uint16_t& value : negative.pixels)
            value = 65535 - value;
        EXPECT_LT(largestDifference(program.shown(), negative), 100) << isCancelled;
        EXPECT_EQ(program.isModified(), !isCancelled);
    }
}

TEST_F(Cropping, TheFrameIsReachedMovedAndSizedWithTheKeyboard)
{
    inWindowOf("cropSeries", [](CCropWindow& window, CCropLabel& view) {
        for (int i = 0; i < 3; ++i) // behind the ratios and the help lines
            QTest::keyClick(window.focusWidget(), Qt::Key_Tab);
        ASSERT_TRUE(view.hasFocus());
        const QRect whole = view.frame().crop().toRect();
        // The shifted keys make the frame smaller, the plain ones move it. Shift+Left takes 1 off
        // the right edge and Shift+Up 1 off the bottom; Right and Down then move it by 1 each, and
        // Left goes back. That leaves left +0, top +1, right -1, bottom +0. Shrinking comes first
        // because a frame that fills the picture has no room to move.
        for (const Qt::Key key : {Qt::Key_Left, Qt::Key_Up})
            QTest::keyClick(&view, key, Qt::ShiftModifier);
        for (const Qt::Key key : {Qt::Key_Right, Qt::Key_Down, Qt::Key_Left})
            QTest::keyClick(&view, key);
        EXPECT_EQ(view.frame().crop().toRect(), whole.adjusted(0, 1, -1, 0));
        EXPECT_TRUE(shownButton(window, "acceptCrop")->isEnabled());
    });
}

TEST_F(Cropping, TheWindowShowsEditsThatWaitForARefresh)
{
    // Switches real time off, so the optimizers below change the chain but not yet the shown
    // picture, which the ASSERT makes sure of.
    program.click("realTime");
    const Picture before = program.shown();
    program.window.findChild<QPushButton*>("allOptimizersOn")->click();
    program.waitUntilIdle();
    ASSERT_EQ(largestDifference(program.shown(), before), 0);
    // Cleared after the edit, so the last check tells what the window alone does to the document.
    program.window.m_pDocuments->setModified(false);
    inWindowOf("saveResult",
               [&](CCropWindow&, CCropLabel&) { EXPECT_GT(largestDifference(program.shown(), before), 1000); });
    EXPECT_FALSE(program.isModified());
}

TEST_F(Cropping, TheWindowsShowThePhotoWhileThePreviewShowsItsDepth)
{
    program.click("showStack");
    const Picture photo = program.shown();
    // The button has no object name to search for, so it is found by its icon.
    for (QPushButton* const button : program.window.findChildren<QPushButton*>())
        if (button->icon().name() == "DepthMap")
            button->click();
    program.waitUntilIdle();
    const Picture depth = program.shown();
    ASSERT_GT(largestDifference(depth, photo), 10000);
    program.window.m_pDocuments->setModified(false);
    // While either window is open the photo has to be shown, and the depth has to be back as soon
    // as it closes.
    for (const char* const action : {"saveResult", "cropSeries"}) {
        inWindowOf(action,
                   [&](CCropWindow&, CCropLabel&) { EXPECT_EQ(largestDifference(program.shown(), photo), 0); });
        EXPECT_EQ(largestDifference(program.shown(), depth), 0) << action;
    }
    EXPECT_FALSE(program.isModified());

    program.window.setPreviewMode(false);
    program.window.noteDocumentModified(); // so that the photo is calculated again
    const Picture large = program.shown();
    // The result is not needed here. What counts is that calculating the finished photo leaves the
    // shown depth picture as it was.
    program.window.m_pResultSaving->finishedPicture();
    EXPECT_EQ(largestDifference(program.shown(), large), 0);
}

TEST_F(Cropping, TheSavedPictureGetsWhatTheWindowKeepsUntilThePhotosTurn)
{
    file = home.path() + "/signed.png";
    program.window.m_pDocuments->setModified(false);
    // The first round leaves with Escape, the second with Return. The checks at the start of the
    // second round therefore prove that the cancelled choice was dropped and that no file was
    // written for it.
    for (const bool isCancelled : {true, false})
        inWindowOf("saveResult", [&](CCropWindow& window, CCropLabel& view) {
            EXPECT_EQ(window.chosen(), SCropData());
            EXPECT_FALSE(view.frame().isActive());
            EXPECT_FALSE(QFile::exists(file) || program.isModified());
            for (const char* const button : {"CropAspect_16_9", "CropHelplines_Drittel", "CropTextLarge"})
                shownButton(window, button)->click();
            window.findChild<QLineEdit*>()->setText("Fossil");
            QTest::keyClick(&window, isCancelled ? Qt::Key_Escape : Qt::Key_Return);
        });
    program.window.setPreviewMode(false);
    const Picture saved = readPicture(file), whole = program.shown();
    // At full width, 16:9 gives 480 * 9 / 16 = 270 rows.
    ASSERT_EQ(QSize(saved.width, saved.height), QSize(480, 270));
    // Compares one half of the saved picture, 135 rows, with the same rows of the uncut one. The
    // cut leaves out 360 - 270 = 90 rows, 45 of them above; 44 is accepted too, for rounding, and
    // the better match counts.
    const auto difference = [&](int top) {
        const auto at = [&](int offset) { return partOf(whole, {0, offset + top, 480, 135}); };
        const Picture half = partOf(saved, {0, top, 480, 135});
        return std::min(largestDifference(half, at(44)), largestDifference(half, at(45)));
    };
    // The upper half has to be identical, so the helplines chosen in the window are not saved with
    // it. The text stands in the lower half, which must differ clearly.
    EXPECT_EQ(difference(0), 0);
    EXPECT_GT(difference(135), 10000);

    inWindowOf("saveResult", [](CCropWindow&, CCropLabel& view) {
        // The left edge is dragged to the middle, fraction 0.5, and a double click on the move
        // handle takes it back to 0.
        dragMouse(&view, view.frame().position(FrameLeft), view.rect().center());
        EXPECT_NEAR(view.frame().fractions().left, 0.5, 0.01);
        QTest::mouseDClick(&view, Qt::LeftButton, {}, view.frame().position(CropFrame::MoveHandle));
        EXPECT_EQ(view.frame().fractions().left, 0);
    });
    // Turning the photos makes the kept section and text meaningless, so the window starts afresh
    // with a picture now higher than wide.
    emit program.window.m_pPreview->rotateLeftClicked();
    inWindowOf("saveResult", [](CCropWindow& window, CCropLabel& view) {
        EXPECT_FALSE(view.frame().isActive());
        EXPECT_LT(view.frame().picture().width(), view.frame().picture().height());
        EXPECT_EQ(window.findChild<QLineEdit*>()->text(), "");
    });
}

TEST_F(Cropping, WhatIsChosenForTheFileBelongsToTheDocument)
{
    // Opens the window, reads what it offers and leaves without accepting, so asking does not
    // change the choice.
    const auto choice = [&] {
        SCropData chosen;
        inWindowOf("saveResult", [&](CCropWindow& window, CCropLabel&) { chosen = window.chosen(); });
        return chosen;
    };
    program.window.m_pDocuments->setModified(false);
    inWindowOf("saveResult", [](CCropWindow& window, CCropLabel& view) {
        dragMouse(&view, view.frame().position(FrameLeft), view.rect().center());
        for (const char* const button : {"CropTextLarge", "CropTextTop", "CropTextBackground"})
            shownButton(window, button)->click();
        window.findChild<QLineEdit*>()->setText("Ammonit, 3 cm");
        shownButton(window, "acceptCrop")->click();
    });
    // The file name is still empty, so the file dialog was cancelled. The choice is kept all the
    // same and marks the document.
    EXPECT_TRUE(program.isModified());
    const SCropData before = choice();
    EXPECT_TRUE(before.cropEnabled && before.background && !before.subtitleAtBottom);

    answers.button = "Ja";
    // The undo point holds the choice made above; going back to it has to replace the empty one
    // that is accepted in between.
    program.click("setUndo");
    inWindowOf("saveResult", [](CCropWindow& window, CCropLabel&) {
        shownButton(window, "resetCrop")->click();
        shownButton(window, "acceptCrop")->click();
    });
    EXPECT_EQ(choice(), SCropData());
    program.click("getUndo");
    EXPECT_EQ(choice(), before);

    const QString project = home.path() + "/Ammonit.lumetraProject";
    ASSERT_TRUE(program.window.m_pDocuments->saveAs(project));
    ASSERT_TRUE(program.window.m_pDocuments->openProject(project));
    EXPECT_EQ(choice(), before);
    EXPECT_FALSE(program.isModified());
}

// Its centre is cut off.
TEST_F(Cropping, AShapeStaysOnWhatItLimitsAlsoAfterAnUndo)
{
    answers.button = "Ja";
    program.window.setPreviewMode(false);
    program.window.findChild<ActiveStack*>()->addOperator("MP_calcPixelNegative");
    CPostProcessing& chain = *program.window.m_pPresets->getSelectedPreset()->m_pPostProcessing;
    chain.m_vOperators.back().vParameters.back().pfValues = {1, 0.3f, 0.2f, 1, 1, 1, 0.2f, 0.5f};
    // The parameters were written straight into the chain, past the controls, so it has to be
    // marked and the signal sent by hand before the picture is calculated with them.
    chain.m_bDirty = true;
    emit program.window.m_pPostProcessing->updateCurrentPostProcessing();

    // Decides for each value whether it is closer to the inverted stack or to the stack itself.
    // With a former value of 20000 the inverse is 45535, so a shown 45000 is 535 away from it but
    // 25000 from the former, and becomes 1. Values near the middle of the range can fall on either
    // side, which is why the checks below allow 1 %.
    const auto negative = [&] { // 1 where the picture is one
        const PictureView stack = g_pExposureSeries->current();
        Picture shown = program.shown();
        for (size_t i = 0; i < shown.pixels.size(); ++i) {
            const int value = shown.pixels[i], former = stack.pixels[i];
            shown.pixels[i] = std::abs(value - (65535 - former)) < std::abs(value - former);
        }
        return shown;
    };
    // The inner product adds up 1 for each pair that is unequal; divided by the number of values
    // this gives 0 for equal masks and 1 for wholly different ones.
    const auto differing = [](const Picture& a, const Picture& b) { // share of the values
        EXPECT_EQ(a.pixels.size(), b.pixels.size());
        return std::inner_product(a.pixels.begin(), a.pixels.end(), b.pixels.begin(), 0., std::plus(),
                                  std::not_equal_to()) /
               double(a.pixels.size());
    };
    const Picture before = negative();
    program.click("setUndo");
    inWindowOf("cropSeries", [&](CCropWindow& window, CCropLabel& view) {
        shownButton(window, "CropAspect_1_1")->click();
        dragMouse(&view, view.rect().center(), view.rect().bottomRight());
        shownButton(window, "acceptCrop")->click();
    });
    program.click("showFinish");
    program.waitUntilIdle();
    EXPECT_LT(differing(negative(), partOf(before, {120, 0, 360, 360})), 0.01);

    // The undo has to bring back the uncut photos together with the place of the shape, or the
    // masks would not match.
    program.click("getUndo");
    program.waitUntilIdle();
    EXPECT_LT(differing(negative(), before), 0.01);
}

TEST_F(Cropping, TheLightOfALookStaysWhereItFallsFrom)
{
    const HDRPresetsDockWidget& presets = *program.window.m_pPresets;
    const auto tiles = presets.findChildren<HDRPresetGroupBox*>();
    // Looks for a preset by the kernel in its chain and not by its name, so the test does not
    // depend on how the presets are called.
    const auto found = std::ranges::find_if(tiles, [](const HDRPresetGroupBox* tile) {
        const auto& chain = tile->m_pPostProcessing->m_vOperators;
        return std::ranges::find(chain, "MP_calcPixel3dlight", &SPPOperator::sKernel) != chain.end();
    });
    ASSERT_NE(found, tiles.end());
    emit(*found)->labelClicked(*found);
    ASSERT_EQ(presets.getSelectedPreset(), *found);
    // A copy, as a reference would follow any change made by the turn and compare equal to itself.
    const std::vector<SPPOperator> before = (*found)->m_pPostProcessing->m_vOperators;
    emit program.window.m_pPreview->rotateLeftClicked();
    EXPECT_EQ((*found)->m_pPostProcessing->m_vOperators, before);
    EXPECT_FALSE((*found)->isChanged());
}
