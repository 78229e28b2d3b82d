/*
 * Runs the real main window on a small focus series and checks what surrounds a finished picture:
 * the magnifier, the browser of variants, stencils, learned trends and the way to external
 * editors. A fixture writes the photos into a temporary home, loads them and gives access to the
 * window and its dock. The tests press buttons and actions, wait until the calculation rests, and
 * compare pictures or settings. A second fixture adds a shell script as editor, which reports the
 * argument it was given. Modal dialogs are worked through a callback while they are open.
 */
#include "core/pictures/stencil_retouch.h"
#include "core/settings.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "mainwindow/output/external_editors.h"
#include "mainwindow/output/result_saving.h"
#include "mainwindow/painter_session.h"
#include "model/series/exposure_series.h"
#include "postprocessing/assistants/colour_space_group.h"
#include "postprocessing/assistants/film_group.h"
#include "postprocessing/assistants/learned_trends.h"
#include "postprocessing/assistants/magnifier.h"
#include "postprocessing/assistants/optimizer_group.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "support/full_disk.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "ui/kit/collapsible.h"
#include "ui/kit/thumbnail_label.h"
#include "ui/options/options_window.h"
#include "ui/options/program_options.h"
#include "ui/program_state.h"
#include "ui/windows/variant_browser.h"
#include "views/preview/image_preview.h"
#include "views/stencil/stencil_painter.h"

#include <gtest/gtest.h>
#include <QApplication>
#include <QComboBox>
#include <QFileDialog>
#include <QLabel>
#include <QMenu>
#include <QMouseEvent>
#include <QPushButton>
#include <QSettings>
#include <QTest>

namespace {

// The members are built in the order of their declaration: the home before the program that runs
// in it, and the window before the dock taken from it. They go in reverse order, so the home
// outlives the program.
class FinishedPicture : public testing::Test
{
protected:
    FinishedPicture()
    {
        QDir().mkpath(photos);
        program.load(writeSlices(photos, focusSlices(3, 480, 360)));
    }

    // The name is the object name of a button that must exist in the dock. Waiting until the
    // program is idle lets the caller look at the new picture at once.
    void click(const char* button)
    {
        dock.findChild<QPushButton*>(button)->click();
        program.waitUntilIdle();
    }

    const TemporaryHome home;
    // Blanks, quotes, a dollar sign and brackets mean something to a shell. A path with them
    // reaches an editor whole only if it is passed on as one argument.
    const QString photos = home.path() + "/Fotos \"alt\" $(neu)";
    OpenWindow program{{}, OpenWindow::AsInstalled};
    HDRMainWindow& window = program.window;
    HDRPostProcessingDockWidget& dock = *window.m_pPostProcessing;
};

TEST_F(FinishedPicture, TheMagnifierShowsBeforeAndAfterWhereThePointerIs)
{
    // At actual size a place on the label is a pixel of the picture, which pointAt() relies on.
    window.m_pPreview->actualSizeClicked();
    QLabel* const preview = window.m_pPreview->label();
    const QLabel* const view = dock.findChild<QLabel*>("magnifierView");
    const auto pointAt = [&](QPoint pixel) {
        // Half a pixel further is the middle of the pixel, so that rounding can't lead to its
        // neighbour.
        const QPointF place = QPointF(pixel) + QPointF(0.5, 0.5);
        QMouseEvent move(QEvent::MouseMove, place, preview->mapToGlobal(place), Qt::NoButton, {}, {});
        QApplication::sendEvent(preview, &move);
    };
    // Compares four places of the magnifier with the pictures behind it. Left of column 115 it
    // shows the stack before finishing, right of it the finished picture, and its point 115, 86 is
    // the centre. With the centre 140, 100, place 200, 150 shows pixel 225, 164. Both pictures are
    // read with one width, so they must be of the same size.
    const auto shows = [&](QPoint centre) {
        int width, height;
        const quint16* const pictures[] = {window.getStackImage(&width, &height),
                                           window.getPostProcessedImage(&width, &height)};
        const QImage image = view->pixmap().toImage();
        for (const QPoint place : {QPoint(20, 30), {110, 86}, {120, 86}, {200, 150}}) {
            const QPoint pixel = centre + place - QPoint(115, 86);
            // The comparison gives 0 or 1 and so picks the picture; 110 and 120 test both sides
            // close to the dividing line.
            const quint16* const p = pictures[place.x() > 115] + (pixel.y() * width + pixel.x()) * 3;
            if (image.pixel(place) != qRgb(p[0] >> 8, p[1] >> 8, p[2] >> 8))
                return false;
        }
        return true;
    };
    const QPoint here(140, 100), there(200, 150); // far enough from the edges
    pointAt(here);
    EXPECT_TRUE(shows(here));
    // Shows that the comparison can tell the two places apart; without this the checks below would
    // prove little.
    EXPECT_FALSE(shows(there));

    const Picture before = program.shown();
    QTest::mouseClick(window.m_pPresets->getPreset(3)->findChild<HDRExposureLabel*>(), Qt::LeftButton);
    program.waitUntilIdle();
    // Makes sure that the preset has changed the picture, so that the magnifier has something new
    // to show.
    ASSERT_GT(largestDifference(before, program.shown()), 1000);
    EXPECT_TRUE(QTest::qWaitFor([&] { return shows(here); }, 60'000)); // when the calculation has ended

    // The lock counts when the pointer is over the picture. The attribute pretends this, since no
    // real pointer moves here.
    const auto pressKey = [&](bool overPicture) {
        preview->setAttribute(Qt::WA_UnderMouse, overPicture);
        program.click("magnifierLock");
    };
    pressKey(false); // which doesn't count
    pressKey(true);
    // While it is locked the magnifier stays where it was, even when a new calculation redraws it.
    // Unlocked, it goes to where the pointer is by now.
    pointAt(there);
    click("Farbtonung1");
    EXPECT_TRUE(QTest::qWaitFor([&] { return shows(here); }, 60'000));
    pointAt(there);
    pressKey(true);
    EXPECT_TRUE(shows(there));

    HDRCollapsible* const section = dock.group<Magnifier>().findChild<HDRCollapsible*>();
    section->setExpanded(false);
    pointAt(here);
    EXPECT_TRUE(shows(there)); // folded, it draws nothing
    section->setExpanded(true);
    // Unfolding draws the place that the pointer reached in the meantime, without another move.
    EXPECT_TRUE(shows(here));

    window.m_pDocuments->resetDocument();
    const QImage empty = view->pixmap().toImage();
    // Without a document both halves have the same plain colour.
    EXPECT_EQ(empty.pixel(20, 30), empty.pixel(200, 150));
    EXPECT_EQ(1, finishingSettings().toneType); // which outlasts the document
}

TEST_F(FinishedPicture, VariantsDifferWithoutRealTimeAndOnlyAChoiceIsAnEdit)
{
    window.setPreviewMode(false);
    program.click("realTime");
    window.m_pDocuments->setModified(false);
    const Picture before = program.shown();
    // Both modes were off before. The browser works with the small preview, as the narrower
    // picture below shows, and must switch them off again when it closes.
    const auto modesAreBack = [] {
        return !getProgramState()->m_bPreviewMode && !getProgramState()->m_bRealTimeMode;
    };
    const auto browse = [](DockGroup& group) {
        return [&group] { group.findChild<QPushButton*>("HDRBrowser")->click(); };
    };

    workIn<HDRAlgorithmBrowser>(browse(dock.group<OptimizerGroup>()), [&](QDialog&) {
        EXPECT_EQ(0, finishingSettings().optimizeType);
        EXPECT_LT(program.shown().width, before.width);
    });
    // Closed without a choice, the browser leaves the picture as it was and the document
    // unmodified.
    EXPECT_TRUE(modesAreBack());
    EXPECT_EQ(0, largestDifference(before, program.shown()));
    EXPECT_FALSE(program.isModified());

    std::vector<Picture> seen;
    workIn<HDRAlgorithmBrowser>(
        [&] {
            // The callback is called four times for three names. Each call stores the picture that
            // the call before it led to, so seen[1] to seen[3] belong to the first three calls.
            // The factor 3 takes types 0, 3 and 6.
            window.chooseVariant({"one", "two", "three"}, [&](std::optional<int> variant) {
                seen.push_back(program.shown()); // that of the call before
                editFinishingSettings(
                    [&](FinishingSettings& settings) { settings.optimizeType = 3 * variant.value_or(0); });
            });
        },
        [](QDialog&) {});
    ASSERT_EQ(4u, seen.size());
    EXPECT_GT(largestDifference(seen[1], seen[2]), 500);
    EXPECT_GT(largestDifference(seen[2], seen[3]), 500);

    const auto choose = [](QDialog& browser) {
        // Starts at the middle of the view and moves on by 10, 5 at each try, back to the start
        // after 20, because the tiles appear late and there are gaps. The browser closes when a
        // tile is hit, which ends the loop.
        QWidget* const view = browser.childAt(browser.rect().center());
        for (int tries = 0; browser.isVisible() && tries < 1000; ++tries) { // until a tile is there and is hit
            const QPoint place = view->rect().center() + QPoint(10, 5) * (tries % 20);
            QTest::qWait(20);
            QTest::mouseMove(view, place);
            QTest::mouseDClick(view, Qt::LeftButton, {}, place);
        }
    };
    QComboBox* const types = dock.group<OptimizerGroup>().findChild<QComboBox*>();
    constexpr int farFromTheMiddle = 2;
    // Sets a type that the middle tile doesn't stand for, so that a choice there must change it.
    // This is itself an edit, hence the flag is cleared once more before the browser opens.
    types->setCurrentIndex(farFromTheMiddle);
    program.waitUntilIdle();
    window.m_pDocuments->setModified(false);
    workIn<HDRAlgorithmBrowser>(browse(dock.group<OptimizerGroup>()), choose);
    EXPECT_NE(farFromTheMiddle, types->currentIndex());
    EXPECT_EQ(finishingSettings().optimizeType, types->currentIndex());
    EXPECT_TRUE(program.isModified());

    window.m_pDocuments->setModified(false);
    workIn<HDRAlgorithmBrowser>(browse(dock.group<FilmGroup>()), choose);
    EXPECT_NE(0, finishingSettings().filmType);
    EXPECT_TRUE(modesAreBack());
    EXPECT_GT(largestDifference(before, program.shown()), 1000);
    EXPECT_TRUE(program.isModified());

    const int film = finishingSettings().filmType;
    // The document goes away while the browser is open. Closing it then mustn't bring back the old
    // modes: both stay on, the film is kept and nothing counts as modified.
    workIn<HDRAlgorithmBrowser>(browse(dock.group<FilmGroup>()),
                                [&](QDialog&) { window.m_pDocuments->resetDocument(); });
    EXPECT_EQ(film, finishingSettings().filmType);
    EXPECT_TRUE(getProgramState()->m_bPreviewMode && getProgramState()->m_bRealTimeMode);
    EXPECT_FALSE(program.isModified());
}

TEST_F(FinishedPicture, StencilsGoIntoTheProjectAndThePainterSeesThePictureWithoutThem)
{
    const Picture plain = program.shown();
    const SStencil stencil{false, 0.04f, 1, 0.3, 0.2, 0.7, 1 / 3.};
    // An empty stencil before the real one: the list must come back from the project with both, in
    // their places.
    window.setStencil(0, {});
    window.setStencil(1, stencil);
    const QString project = home.path() + "/a.lumetraProject";
    ASSERT_TRUE(window.m_pDocuments->saveAs(project));
    ASSERT_TRUE(window.m_pDocuments->openProject(project));
    EXPECT_EQ((SStencilList{{}, stencil}), window.applyStencils());
    const Picture retouched = program.shown();
    EXPECT_GT(largestDifference(plain, retouched), 1000);

    program.click("realTime");
    // While the painter is open the picture is shown without stencils, though real time is off.
    // Afterwards the retouched picture is back, and neither the mode nor the document has changed.
    workIn<CStencilPainter>([&] { click("openStencilPainter"); },
                            [&](QDialog&) { EXPECT_EQ(0, largestDifference(plain, program.shown())); });
    EXPECT_EQ(0, largestDifference(retouched, program.shown()));
    EXPECT_FALSE(getProgramState()->m_bRealTimeMode);
    EXPECT_FALSE(program.isModified());

    QSettings damaged(project, QSettings::IniFormat);
    // The number is read from the file and limited to 200, so a damaged one can't ask for
    // thousands of millions of stencils.
    damaged.setValue("PostProcessingDock/StencilAmount", 2'000'000'000);
    dock.loadFromProject(&damaged, {});
    EXPECT_EQ(200, window.getStencilCount());
}

TEST_F(FinishedPicture, SavingTeachesTheOptimizersAndTheDockFollowsTheOptions)
{
    // A settings file stands in for a project and brings the trend 0.25 into the dock. Saving the
    // result stores it, where loadOptimizerTrend() finds it.
    QSettings project(home.path() + "/trend.ini", QSettings::IniFormat);
    project.setValue("PostProcessingDock/OptimizerColorTrend", 0.25);
    project.setValue("PostProcessingDock/ColourSpaceIndex", 0);
    dock.loadFromProject(&project, {});
    workIn<QDialog>([&] { program.click("saveResult"); }, [](QDialog&) {});
    EXPECT_EQ(0.25f, loadOptimizerTrend("Color"));

    workIn<HDROptionsWindow>([&] { program.click("properties"); },
                             [](QDialog& options) {
                                 // Puts the calculation page back to its defaults while the window
                                 // is open. Once it is accepted, the dock must show the colour
                                 // space from there, though the project had set index 0.
                                 ProgramOptions chosen = programOptions();
                                 setDefaults(chosen, CalculationPage);
                                 applyProgramOptions(chosen);
                                 options.accept();
                             });
    EXPECT_EQ("Bildmittelwert", dock.group<ColourSpaceGroup>().findChild<QComboBox*>()->currentText());
}

class Sending : public FinishedPicture
{
protected:
    // The script writes the number of its arguments and the first of them to a new file and then
    // renames it. The renaming happens in one step, so received() never finds a file that is half
    // written.
    Sending() { setEditor("#!/bin/sh\nprintf '%s' \"$#:$1\" > \"$0.new\"; mv \"$0.new\" \"$0.got\"\n"); }

    // An empty script keeps the one from before and just applies the options. The editor takes
    // index 2, the same as the menu entry below, and the preview size is carried over so that
    // applying the options doesn't change it.
    void setEditor(const QByteArray& script, bool toSource = true)
    {
        QFile file(editor);
        if (!script.isEmpty() && file.open(QIODevice::WriteOnly))
            file.write(script);
        file.setPermissions(QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
        ProgramOptions options = programOptions();
        options.editors[2] = editor;
        options.previewSize = MP_UI_GetPreviewSize();
        options.exportPrefix = "fertig";
        options.exportToSource = toSource;
        applyProgramOptions(options);
    }

    // Waits for the script's answer and removes it, so that the next call waits for a new one. The
    // result is empty unless there was exactly one argument: "1:/a b.tiff" gives "/a b.tiff".
    QString received() // the one argument
    {
        QFile file(editor + ".got");
        EXPECT_TRUE(QTest::qWaitFor([&] { return file.exists(); }, 60'000) && file.open(QIODevice::ReadOnly));
        const QString arguments = file.readAll();
        file.remove();
        return arguments.startsWith("1:") ? arguments.mid(2) : QString();
    }

    const QString editor = home.path() + "/my editor";
    QAction* const entry = window.findChild<QMenu*>("sendResultImageTo")->actions()[2];
};

TEST_F(Sending, TheEditorGetsTheWholePictureInAFileOfItsOwn)
{
    const QString name = photos + "/fertig_" + ResultSaving::proposedName() + "_Lumetra";
    // The second sending finds the name taken and gets "_2", so the first file isn't overwritten.
    for (const char* const ending : {".tiff", "_2.tiff"}) {
        entry->trigger();
        EXPECT_EQ(name + ending, received());
    }
    const Picture sent = readPicture(name + ".tiff");
    // The window shows a smaller preview, but the file holds the picture in full size, with the
    // very values of the finished one.
    EXPECT_GT(sent.width, program.shown().width);
    const PictureView whole = window.m_pResultSaving->finishedPicture();
    EXPECT_TRUE(std::ranges::equal(sent.pixels, std::span(whole.pixels, whole.size() * 3)));
    EXPECT_EQ(2, programOptions().editor);
    // The names of the editors get into the menu when it is about to open; the signal does this
    // without showing it.
    emit window.findChild<QMenu*>("sendResultImageTo")->aboutToShow();
    EXPECT_TRUE(entry->text().endsWith(": my editor")) << qPrintable(entry->text());

    // Among the user's pictures, where it stays: when it isn't wanted beside the photos, or those are the samples
    const QString pictures = home.path() + "/Pictures";
    QDir().mkdir(pictures);
    // Away from the photos the file name has neither the prefix nor the ending.
    setEditor({}, false);
    entry->trigger();
    EXPECT_EQ(pictures + '/' + ResultSaving::proposedName() + ".tiff", received());
    setEditor({});
    // Makes the first photo seem to be one of the program's samples. The path is put back below,
    // because the next sending needs the real folder.
    const QString photo = std::exchange(g_pExposureSeries->m_pMaster->m_sFilePath,
                                        QCoreApplication::applicationDirPath() + "/samples/1.jpg");
    entry->trigger();
    EXPECT_EQ(pictures + "/fertig_" + ResultSaving::proposedName() + "_Lumetra.tiff", received());
    g_pExposureSeries->m_pMaster->m_sFilePath = photo;

    window.m_pExternalEditors->setImportApplication("Lightroom");
    setEditor({});
    // This way of sending ends the work on the series: after a success the document is closed, the
    // entry is disabled and the source application forgotten.
    window.m_pExternalEditors->sendToEditorByName();
    EXPECT_TRUE(QFile::exists(received()));
    EXPECT_FALSE(g_pExposureSeries || entry->isEnabled());
    EXPECT_EQ("none", window.getSourceApplication());
}

TEST_F(Sending, AfterAFailureTheDocumentStays)
{
    window.m_pExternalEditors->setImportApplication("Photoshop"); // whose program isn't known
    // With an unknown program the user is asked for it in a file dialog. Left without a choice,
    // nothing is written: the folder still holds just the three photos.
    workIn<QFileDialog>([&] { window.m_pExternalEditors->sendToEditorByName(); }, [](QDialog&) {});
    EXPECT_EQ(3, QDir(photos).entryList(QDir::Files).size());

    // Answers the message boxes with OK and keeps their texts, so it has to live as long as the
    // sendings below.
    Answers answers("OK");
    window.m_pExternalEditors->setImportApplication("Lightroom");
    // The interpreter in the first line doesn't exist, so the editor can't be started; the first
    // message names it.
    setEditor("#!/no/such/shell\n");
    window.m_pExternalEditors->sendToEditorByName();
    const QString photo = std::exchange(g_pExposureSeries->m_pMaster->m_sFilePath, "/proc/photo.jpg");
    window.m_pExternalEditors->sendToEditorByName(); // nobody can write there
    // Put back before the next attempts, so that these fail for want of room and not because of
    // the folder.
    g_pExposureSeries->m_pMaster->m_sFilePath = photo;
    // The pixels alone take 480 * 360 * 6 = 1,036,800 bytes before any compression.
    for (const int room : {1000, 100'000}) { // for nothing, or for less than the picture
        const FullDisk disk(room);
        window.m_pExternalEditors->sendToEditorByName();
    }
    EXPECT_EQ(1, answers.errors); // in the window that tells how the saving goes
    // Four sendings have failed: one is reported as an error, three as messages. None of them may
    // close the document.
    ASSERT_EQ(3, answers.questions.size());
    EXPECT_TRUE(answers.questions[0].contains(editor));
    EXPECT_TRUE(answers.questions[2].contains("Das Laufwerk ist voll.")) << qPrintable(answers.questions[2]);
    EXPECT_TRUE(answers.questions[1].contains("/proc/") && answers.questions[1].endsWith(":\n" + home.path()));
    EXPECT_TRUE(g_pExposureSeries);
}

} // namespace
