// The statistics: what the user does is counted once, in its own line and in no other.

#include "mainwindow/document/documents.h"
#include "mainwindow/input/incoming_files.h"
#include "mainwindow/open_window.h"
#include "mainwindow/output/external_editors.h"
#include "mainwindow/output/result_saving.h"
#include "model/files/image_writer.h"
#include "postprocessing/presets/preset_tile.h"
#include "postprocessing/presets/presets_dock.h"
#include "ui/options/program_options.h"
#include "ui/user_paths.h"
#include "ui/windows/progress_window.h"

#include <gtest/gtest.h>
#include <map>
#include <QApplication>
#include <QFileDialog>
#include <QInputDialog>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QSettings>

namespace {

using Counts = std::map<std::string, int>;

// Compares the stored counters before and after an action. The timer that handles the dialogs is
// the last member and so is destroyed first, before the file name that its function uses.
class Usage : public testing::Test
{
protected:
    const TemporaryHome home;
    OpenWindow program;
    Answers answers{"Ja"};
    QString chosenFile; // in a file dialog
    const QStringList photos = writeSlices(home.path(), focusSlices(3, 240, 220));

    // Names and files are accepted; any other window is closed again.
    Usage()
    {
        // A modal dialog runs its own event loop, in which this timer still fires. That lets the
        // tests open dialogs with a plain call and carry on once they are closed. Message boxes
        // and progress windows are left alone, as the former have their answers and the latter end
        // with their work.
        m_Watch.callOnTimeout([this] {
            auto* const dialog = qobject_cast<QDialog*>(QApplication::activeModalWidget());
            if (!dialog || qobject_cast<QMessageBox*>(dialog) || qobject_cast<HDRProgressWindow*>(dialog))
                return;
            auto* const files = qobject_cast<QFileDialog*>(dialog);
            if (files)
                files->findChild<QLineEdit*>("fileNameEdit")->setText(chosenFile);
            // A name dialog is accepted with the text it suggests. The file dialog needs its name
            // set beforehand.
            if (files || qobject_cast<QInputDialog*>(dialog))
                dialog->accept();
            else
                dialog->close();
        });
        m_Watch.start(5);
    }

    // Reads the file anew at each call, so a counter that has risen in memory but has not been
    // written does not count.
    static Counts stored()
    {
        const QSettings file(userDataPath() + "statistic.ini", QSettings::IniFormat);
        Counts counts;
        for (const QString& key : file.allKeys())
            if (key != "m_iHighestPPCalcTime") // which depends on the machine
                counts[key.toStdString()] = file.value(key).toInt();
        return counts;
    }

    // The counters that have changed, and by how much.
    template <typename Action> Counts countedBy(const Action& action)
    {
        // A counter has to be in the file before the action, even as 0, since at() throws for an
        // unknown one.
        const Counts before = stored();
        action();
        // Some counters rise only during the calculation that the action starts.
        program.waitUntilIdle();
        Counts rise;
        for (const auto& [key, count] : stored())
            if (count != before.at(key))
                rise[key] = count - before.at(key);
        return rise;
    }
    // The whole map is compared with this one, so a second counter that rises as well makes the
    // test fail.
    static Counts once(const char* counter) { return {{counter, 1}}; }

    // Clicks the first button with this icon, whose name stays the same in each language. A
    // missing button fails the test, as otherwise it would look like an action that counts
    // nothing.
    static void clickIcon(const QWidget& parent, const char* icon)
    {
        for (QPushButton* const button : parent.findChildren<QPushButton*>())
            if (button->icon().name() == icon)
                return button->click();
        ADD_FAILURE() << "no button " << icon;
    }

private:
    QTimer m_Watch;
};

TEST_F(Usage, WindowsAndButtons)
{
    // Opening the window in the fixture is the one start. Arranging its docks at that moment must
    // not count as a reset by the user.
    EXPECT_EQ(stored().at("m_iProgramStarted"), 1);
    EXPECT_EQ(stored().at("m_iWindowsResetted"), 0);
    program.load(photos);

    // The order of the rows matters: getUndo needs the level that setUndo has saved just before.
    // Both batch windows share one counter.
    const struct
    {
        const char *action, *counter;
        bool isSwitch = false; // switching off counts nothing
    } menus[] = {
        {"properties", "m_iOptionsOpened"},
        {"About", "m_iAboutOpened"},
        {"imageBrowser", "m_iImageBrowserOpened"},
        {"batch", "m_iBatchProcessingOpened"},
        {"floatBatch", "m_iBatchProcessingOpened"},
        {"benchmark", "m_iBenchmarkOpened"},
        {"panorama", "m_iPanoramaViewerOpened"},
        {"cropSeries", "m_iOriginalImageCropOpened"},
        {"setUndo", "m_iUndoSaved"},
        {"getUndo", "m_iUndoLoaded"},
        {"resetWindow", "m_iWindowsResetted"},
        {"help", "m_iHelpOpened", true},
        {"exif", "m_iExifViewed", true},
        {"editWeightMaps", "m_iHDRPainterOpened", true},
    };
    for (const auto& menu : menus) {
        const auto click = [&] { program.click(menu.action); };
        EXPECT_EQ(countedBy(click), once(menu.counter)) << menu.action;
        // The second click also puts the switch back, so the following rows find the window as it
        // was.
        if (menu.isSwitch) {
            EXPECT_EQ(countedBy(click), Counts()) << menu.action;
        }
    }

    const std::pair<const char*, const char*> buttons[] = {{"DepthMap", "m_iLuminanceMapViewed"},
                                                           {"Mirror", "m_iHMirrorClicked"},
                                                           {"Flip", "m_iVMirrorClicked"},
                                                           {"RotateLeft", "m_iRotateLeftClicked"},
                                                           {"RotateRight", "m_iRotateRightClicked"}};
    clickIcon(program.window, "Geometrie"); // shows the last four
    for (const auto& button : buttons)
        EXPECT_EQ(countedBy([&] { clickIcon(program.window, button.first); }), once(button.second));
}

TEST_F(Usage, WhatTheDocksOpen)
{
    program.load(photos);
    EXPECT_EQ(countedBy([&] { program.window.findChild<QPushButton*>("openStencilPainter")->click(); }),
              once("m_iStencilWindowOpened"));
    EXPECT_EQ(countedBy([&] { program.window.m_pPresets->combineButtonClicked(); }),
              once("m_iPresetCombinerOpened"));

    // The command ends at once with success, so the export runs to its end without opening a real
    // editor.
    ProgramOptions options = programOptions();
    options.editors[0] = "/bin/true";
    options.exportToSource = true;
    applyProgramOptions(options);
    EXPECT_EQ(countedBy([&] { program.window.m_pExternalEditors->sendTo(0); }), once("m_iImagesExported"));
}

TEST_F(Usage, PhotosAndProjects)
{
    const auto drop = [&](const QStringList& files) {
        return countedBy([&] { program.window.m_pIncomingFiles->addHandedOver(files); });
    };
    // "Nein" declines the questions that come up when new photos take the place of the open ones.
    answers.button = "Nein";
    // The largest image is a maximum and not a sum: it rises from 0 to 240 x 220 = 52,800 pixels.
    // The series below has photos of the same size, so this counter is missing there.
    EXPECT_EQ(drop({photos[0]}), (Counts{{"m_iDragDropLoadImage", 1},
                                         {"m_iSingleImagesLoaded", 1},
                                         {"m_iLargestImageLoaded", 240 * 220},
                                         {"m_iRawDevMotiv0", 1}}));
    EXPECT_EQ(drop(photos), (Counts{{"m_iDragDropLoadSeries", 1},
                                    {"m_iExposureSeriesLoaded", 1},
                                    {"m_iExposureSeriesImagesLoaded", 3},
                                    {"m_iSeriesHighestImageAmount", 3},
                                    {"m_iRawDevMotiv0", 1}}));
    // The folder counts as dropped, but no series is loaded from it, so the counters for photos
    // stay.
    EXPECT_EQ(drop({home.path()}), once("m_iDragDropLoadFolder"));

    const auto savePicture = [&](const QString& folder) {
        return countedBy(
            [&] { program.window.m_pResultSaving->savePicture(folder + "/a.tif", pictureFormats()[0]); });
    };
    EXPECT_EQ(savePicture(home.path()), once("m_iImagesSaved"));
    // The folder does not exist, so saving fails, and a failure is not counted.
    EXPECT_EQ(savePicture(home.path() + "/missing"), Counts());

    // The watch types this name into the dialog. The later save goes to the same file without a
    // dialog, and the last drop opens it.
    chosenFile = home.path() + "/a.lumetraProject";
    EXPECT_EQ(countedBy([&] { program.click("saveProjectAs"); }), once("m_iProjectsSaved"));
    EXPECT_EQ(countedBy([&] { program.window.m_pDocuments->saveProject(); }), Counts()); // it is no new one
    EXPECT_EQ(drop({chosenFile}), (Counts{{"m_iDragDropLoadProject", 1}, {"m_iProjectsLoaded", 1}}));
}

TEST_F(Usage, Presets)
{
    program.load(photos);
    const HDRPresetsDockWidget& presets = *program.window.m_pPresets;
    // The selected preset is asked for at each click, as copying or deleting can change which one
    // that is.
    const auto onTile = [&](const char* icon) {
        return countedBy([&] { clickIcon(*presets.getSelectedPreset(), icon); });
    };
    // Finds the button by its translated text. If there is none, nothing is clicked and the result
    // is empty.
    const auto inDock = [&](const QString& text) {
        return countedBy([&] {
            for (QPushButton* const button : presets.findChildren<QPushButton*>())
                if (button->text() == HDRPresetsDockWidget::tr(qPrintable(text)))
                    return button->click();
        });
    };
    chosenFile = home.path() + "/look.ini";
    EXPECT_EQ(onTile("PresetCopy"), once("m_iPresetCreated"));
    EXPECT_EQ(onTile("PresetEdit"), once("m_iPresetRenamed"));
    EXPECT_EQ(inDock("Preset Export"), once("m_iPresetsExported"));
    // The order is needed: the exported preset must first be still there, which makes the import
    // count nothing, and then be deleted, so that the same file brings a new one.
    EXPECT_EQ(inDock("Preset Import"), Counts()); // it is still there
    EXPECT_EQ(onTile("PresetDelete"), once("m_iPresetDeleted"));
    EXPECT_EQ(inDock("Preset Import"), once("m_iPresetsImported"));
}

} // namespace
