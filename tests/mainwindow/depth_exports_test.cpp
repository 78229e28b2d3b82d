/*
 * Tests the exports made from the depth map: a web animation, a video and a VRML scene. A timer
 * stands in for the user, noting and accepting message boxes and filling in file dialogs, so each
 * export runs through within the call that starts it. The tests then look at the files in the
 * target folder, the messages, the stored counters and the state of the document. Besides the good
 * case they cover a stop, a full disk and missing pictures, programs or depth maps, after which no
 * files may be left and no counter raised.
 */
#include "core/dispatcher.h"
#include "core/machine_room.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "model/series/exposure_series.h"
#include "postprocessing/assistants/web_animation_group.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "support/full_disk.h"
#include "support/test_pictures.h"
#include "ui/user_paths.h"
#include "ui/windows/progress_window.h"

#include <atomic>
#include <gtest/gtest.h>
#include <QApplication>
#include <QDirIterator>
#include <QFileDialog>
#include <QImage>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QSettings>

namespace {

class DepthExporting : public testing::Test
{
protected:
    DepthExporting()
    {
        // The folder must exist before any dialog names it. The members declared further down are
        // already built when this body runs.
        QDir().mkpath(target);
        answer.callOnTimeout([this] {
            // Message boxes are noted and closed first; the timer comes back for a file dialog on
            // a later tick.
            if (auto* const box = qobject_cast<QMessageBox*>(QApplication::activeModalWidget())) {
                messages << box->text();
                return box->accept();
            }
            auto* const dialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
            if (!dialog)
                return;
            ++dialogs;
            // When saving, the name has a dot and an umlaut but no suffix: the video must become
            // "Käfer v1.2.mov", with nothing after the dot taken for a suffix and replaced.
            // Otherwise the folder itself is entered.
            dialog->findChild<QLineEdit*>("fileNameEdit")
                ->setText(dialog->acceptMode() == QFileDialog::AcceptSave ? target + "/Käfer v1.2" : target);
            static_cast<QDialog*>(dialog)->accept();
        });
        answer.start(5);
    }

    void load() { program.load(writeSlices(home.path(), focusSlices(3, 480, 360))); }
    // Starts the three exports one after the other. Animation and video are requested through the
    // signals of the dock, so the number of frames can be set here; the scene goes through its
    // button.
    void exportAll(int frames)
    {
        const AnimationSettings animation{.frameCount = frames, .width = 200};
        emit dock.webPageWanted(animation);
        emit dock.videoWanted(animation);
        dock.findChild<QPushButton*>("VrmlExport")->click();
    }
    // Also lists folders and hidden entries, so an empty result proves that no temporary file or
    // empty folder was left either. Entries of the same name in different folders would replace
    // each other.
    QMap<QString, QString> exported() const // the paths by their names
    {
        QMap<QString, QString> paths;
        const auto all = QDir::AllEntries | QDir::Hidden | QDir::NoDotAndDotDot;
        for (QDirIterator each(target, all, QDirIterator::Subdirectories); each.hasNext();) {
            const QFileInfo file = each.nextFileInfo();
            paths[file.fileName()] = file.filePath();
        }
        return paths;
    }
    static std::vector<int> counters() // as they are stored
    {
        const QSettings statistic(userDataPath() + "statistic.ini", QSettings::IniFormat);
        return {statistic.value("m_iWebAnimCreated").toInt(), statistic.value("m_iVideoCreated").toInt(),
                statistic.value("m_iVrmlCreated").toInt()};
    }

    // The order matters: target is built from home, and dock refers into program, so each must
    // come after what it uses.
    const TemporaryHome home;
    const QString target = home.path() + "/Export";
    OpenWindow program{{}, OpenWindow::AsInstalled};
    HDRPostProcessingDockWidget& dock = *program.window.m_pPostProcessing;
    QTimer answer;
    int dialogs = 0;
    QStringList messages;
};

TEST_F(DepthExporting, WorksFromTheFullSizeAndLeavesTheDocumentAlone)
{
    load();
    program.window.m_pDocuments->setModified(false);
    const Picture before = program.shown();
    // The shown picture is smaller than the photos, so an export that simply took it would be
    // found out by the size of texture.jpg below.
    ASSERT_LT(before.width, g_pExposureSeries->m_iWidth);
    setMemoryBudget(8000, 118); // no picture is kept for the next file
    exportAll(2);
    setMemoryBudget(0, 0);
    program.waitUntilIdle();

    for (const char* const name : {"Web.html", "0001.jpg", "Käfer v1.2.mov", "vrml.wrl"})
        EXPECT_TRUE(exported().contains(name)) << name;
    // Each export has to name the path of its result in exactly one message.
    for (const char* const name : {"Web.html", "Käfer v1.2.mov", "vrml.wrl"})
        EXPECT_EQ(1, messages.filter(exported()[name]).size()) << name;
    EXPECT_EQ(QSize(g_pExposureSeries->m_iWidth, g_pExposureSeries->m_iHeight),
              QImage(exported()["texture.jpg"]).size());
    EXPECT_EQ(0, largestDifference(before, program.shown()));
    EXPECT_FALSE(program.isModified());
    EXPECT_EQ(std::vector({1, 1, 1}), counters());
}

TEST_F(DepthExporting, AnotherChoiceMarksTheProjectAndKeepsTheFinishedPicture)
{
    load();
    // The first export leaves a finished picture in full size, which the second one is meant to
    // use again.
    dock.findChild<QPushButton*>("VrmlExport")->click();
    program.waitUntilIdle();
    program.window.m_pDocuments->setModified(false);

    // Atomic, so that the count stays right even if runs are reported from several threads.
    std::atomic<int> fullSizeRuns = 0;
    observeOperators([&](const OperatorRun& run) {
        fullSizeRuns += run.width == g_pExposureSeries->m_iWidth;
        return std::optional<int>();
    });
    dock.findChild<QPushButton*>("CameraMove_LR")->click();
    dock.findChild<QPushButton*>("VrmlExport")->click();
    // Taken away before the checks, because the observer refers to the local counter.
    observeOperators({});
    EXPECT_TRUE(program.isModified());
    EXPECT_EQ(0, fullSizeRuns);
    EXPECT_EQ(std::vector({0, 0, 2}), counters());
}

TEST_F(DepthExporting, ATitleIsOfOneDocumentAndTheAuthorOfAll)
{
    load();
    const auto texts = dock.group<WebAnimationGroup>().findChildren<QLineEdit*>();
    // The fields are told apart by their order: first the title, then the author.
    texts[0]->setText("Fossil");
    texts[1]->setText("Ada");
    program.window.m_pDocuments->setModified(false);
    load();
    EXPECT_EQ("", texts[0]->text());
    EXPECT_EQ("Ada", texts[1]->text());
}

TEST_F(DepthExporting, AStopLeavesNothingBehind)
{
    load();
    QTimer user;
    user.callOnTimeout([] {
        if (auto* const progress = qobject_cast<HDRProgressWindow*>(QApplication::activeModalWidget()))
            for (QPushButton* const stop : progress->findChildren<QPushButton*>())
                if (stop->isVisible())
                    stop->click();
    });
    // With an interval of 0 it fires whenever the event loop gets a turn, and the 200 frames give
    // it time to press stop while an export is running.
    user.start(0);
    exportAll(200);
    // A stop ends just the export it belongs to: the next one still asks for its own target.
    EXPECT_EQ(3, dialogs);
    EXPECT_EQ(QStringList(), exported().keys());
    EXPECT_EQ(std::vector({0, 0, 0}), counters());
}

TEST_F(DepthExporting, AFullDiskIsToldAndLeavesNothingBehind)
{
    load();
    // Set up after loading, so that the slices could still be written and only the exports meet
    // the full disk.
    const FullDisk full(2000);
    exportAll(3);
    EXPECT_EQ(3, messages.size());
    EXPECT_EQ(QStringList(), exported().keys());
    EXPECT_EQ(std::vector({0, 0, 0}), counters());
}

TEST_F(DepthExporting, WhatIsMissingIsToldBeforeAnyDialog)
{
    // Nothing is loaded yet, so each of the three exports has to refuse for lack of a picture.
    exportAll(1);
    EXPECT_EQ(3, messages.filter("kein Bild").size());
    load();
    const QByteArray programs = qgetenv("PATH");
    // The path leads to the empty export folder alone, so no program is found there. It is put
    // back right after the click, before the later steps.
    qputenv("PATH", QFile::encodeName(target));
    dock.findChild<QPushButton*>("AnimVideo")->click();
    qputenv("PATH", programs);
    EXPECT_EQ(1, messages.filter("Paket").size());
    g_pExposureSeries->m_pDepthMap.reset();
    exportAll(1);
    EXPECT_EQ(3, messages.filter("keine Tiefenkarte").size());
    EXPECT_EQ(0, dialogs);
}

} // namespace
